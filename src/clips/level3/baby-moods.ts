import { clip, place } from '../clip.ts';
import {
  Eyefrontblinklookatbottle01,
  Eyefrontblinklookathat,
  Eyefrontblinklookathouse,
  Eyefrontblinklookathousecopy,
} from '../shared/baby-eyes-front.ts';
import { body, type Change, type Figure, HAT, type Mood } from '../shared/baby-figure.ts';
import { c_finger } from '../shared/baby-front.ts';
import { CALM, CLAPPING, LAUGHING, SOBBING, TENSE } from '../shared/baby-moods.ts';
import { risingHearts } from '../shared/effects.ts';
import { Mc_eggbasketcopy } from '../shared/farm-props.ts';

// Mirel by the hen house, seen from the front: she looks about, with and without the basket of eggs.

export const bodyBabynormallookathenhousecopy = body(CALM, HAT, { eyes: Eyefrontblinklookathouse });
export const bodyBabynormallookatUncle3_L3 = body(CALM, HAT, { eyes: Eyefrontblinklookathat });
export const bodyBabynormallookbasketlook = body(CALM, HAT, { eyes: Eyefrontblinklookathousecopy });
export const bodyBabynormallookatfloor__L333 = body(CALM, HAT, { eyes: Eyefrontblinklookatbottle01, beats: [7, 15] });
export const bodyBabylaughathouse = body(LAUGHING, HAT, { eyes: Eyefrontblinklookathouse });
export const bodyBabyclapingathouse = body(CLAPPING, HAT, { eyes: Eyefrontblinklookathouse });

const basketInHand = clip({
  layers: [
    place(c_finger, { x: -57, y: 118.1, mirror: true, turn: 10, pivot: [6.3, -14.2], held: 7 }),
    place(Mc_eggbasketcopy, { x: -54.5, y: 170, scale: 1.42 }),
  ],
});
export const holdingBasket = (figure: Figure): Figure => ({ ...figure, leftHand: place(basketInHand) });

const withBasket = (mood: Mood, change: Change = {}) =>
  body(mood, HAT, {
    ...change,
    pose: (figure, outfit) => holdingBasket(mood.pose?.(figure, outfit) ?? figure),
  });

export const bodyBabynormalholdbasket = withBasket(CALM);
export const bodyBabynormallookathenhouse = withBasket(CALM, { eyes: Eyefrontblinklookathouse });
export const bodyBabynormalholdbasket_look_uncle_L3 = withBasket(CALM, { eyes: Eyefrontblinklookathat });
export const bodyBabywatchtensewithbasket = withBasket(TENSE);
export const bodyBabysobbingwithbasket = withBasket(SOBBING);
export const bodyBabylaughharttt = withBasket(LAUGHING, { behind: risingHearts() });
