import { place } from '../clip.ts';
import { states } from '../families.ts';
import { mc_uncleeyeblinkclosemirel, mc_uncleeyeblinklookatmirel } from '../shared/uncle-face.ts';
import {
  laughing,
  MOODS,
  mc_unclestandlaugh,
  mc_unclestandnormal,
  mc_unclestandnormallookdown,
  SPOT,
  watching,
} from '../shared/uncle-standing.ts';
import { mc_unclethrowingappletopig } from './uncle-apples.ts';
import * as scrubs from './uncle-scrubs.ts';
import * as talks from './uncle-talks.ts';
import * as water from './uncle-water.ts';

// The uncle at his three places in the yard.

export const mc_unclestandnormallookatmirel = watching(mc_uncleeyeblinklookatmirel);
export const mc_unclenormallookatmirelswing = watching(mc_uncleeyeblinklookatmirel);
export const mc_unclenormallookatmirel = watching(mc_uncleeyeblinkclosemirel, {});
export const mc_unclestandlaughlookingatcow = laughing(mc_uncleeyeblinklookatmirel);

const shadow = () => place('_67', { x: -47.5, y: 140.9, scale: [0.417, 0.523] });

export const Mc_uncleins2position1 = states(
  [
    ...MOODS,
    ['talk_mirel1', talks.mc_unclestandtalktomirel],
    ['look_mirel1', mc_unclestandnormallookatmirel],
    ['talk_mirel2', talks.mc_unclestandtalktomirel02],
  ],
  SPOT,
);

/** By the cow. */
export const Mc_uncleins2position2 = states(
  [
    ...MOODS,
    ['look_cow', mc_unclestandnormallookatmirel],
    ['pour_water', water.mc_unclewaterpouringinbucket],
    ['lets_clean_cow', talks.mc_uncleletscleanthecow],
    ['laugh_look_cow', mc_unclestandlaughlookingatcow],
    ['rub_cow', scrubs.mc_unclerubbingwithsponge],
    ['wash_cow', water.mc_unclewashingcow],
    ['broom', water.mc_unclecleanwithbroom],
    ['throw_apple', mc_unclethrowingappletopig],
    ['look_mirel6', mc_unclenormallookatmirel],
    ['look_mirel8', mc_unclenormallookatmirelswing],
    ['talk_mirel6', talks.mc_uncletalktomirel],
    ['talk_mirel8', talks.mc_uncletalktomirel8],
    ['brush_cow', scrubs.mc_unclerubbingwithbrush],
    ['drop_soap', scrubs.mc_uncledrop_soap_on_cow111],
  ],
  SPOT,
  [shadow().during([0, 4], [6, 7], [11, 15]), water.puddle().from({ x: -97.5, y: 40.9 }).as('floor_water')],
);

/** By the hen house. */
export const Mc_uncleins2_position3 = states(
  [
    ['', mc_unclestandnormal],
    ['normal', mc_unclestandnormal],
    ['laugh', mc_unclestandlaugh],
    ['look_mirel4', mc_unclestandnormallookdown],
    ['talk_mirel4', talks.mc_unclestandtalk_level2],
  ],
  SPOT,
  [shadow().during([1])],
);
