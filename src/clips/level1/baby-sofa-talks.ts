import type { Definition } from '../../stage/index.ts';
import { clip, type Layer, type Placing, place } from '../clip.ts';
import { each, rise } from '../families.ts';
import { ends, plays, type Scripts } from '../scripts.ts';
import { Eyefrontblinklookatuncle } from '../shared/baby-eyes-front.ts';
import { figure, HANGING } from '../shared/baby-figure.ts';
import { speech } from '../shared/balloon.ts';
import { tex07, tex09, tex007 } from './baby-balloons.ts';
import { SOFA } from './baby-outfits.ts';

// Mirel turns to her uncle on the sofa and speaks.

/** A balloon comes out of her mouth and stays. */
const saying = (balloon: Definition, opens: readonly [first: number, last: number], small: Placing, x: number) =>
  speech({ balloon, pages: [{ opens }], small: { ...small, scale: 0.2 }, large: { x, y: -143.5, scale: 1 } });

const TO_HIM = {
  eyes: { dx: -5.5, dy: 0.3, turn: -4.3 },
  mouth: { dx: -1.5, dy: 0.6, turn: -4.3 },
  face: { dx: -7.2, dy: 0.7, turn: -4.3 },
  ...rise(0.7, 'leftHand', 'rightHand', 'rightForearm'),
  ...rise(1, 'leftForearm'),
  ...rise(0.5, 'body', 'leftArm'),
  ...rise(0.4, 'rightArm'),
};

interface Talk {
  frames: number;
  /** When her head has turned. */
  turned: number;
  mouths: Readonly<Record<number, number>>;
  balloons: readonly Layer[];
  scripts?: Scripts;
}

function talk({ frames, turned, mouths, balloons, scripts = {} }: Talk) {
  const parts = figure(SOFA, Eyefrontblinklookatuncle, 1);
  each(parts, TO_HIM, (part, how) => part.to(turned, how));
  parts.mouth.poses(mouths);
  return clip({ frames, layers: [...balloons, ...HANGING.flatMap((part) => parts[part] ?? [])], scripts });
}

const THANKS = { 18: 8, 24: 3, 30: 1, 36: 7, 42: 1 };
const thanks = () => saying(tex07, [7, 17], { x: -148.7, y: -59.2 }, -284);

export const bodyBabytalkwithuncle = talk({ frames: 50, turned: 12, mouths: THANKS, balloons: [thanks()] });

export const bodyBabytalkwithuncle01 = talk({
  frames: 90,
  turned: 12,
  mouths: { ...THANKS, 48: 8, 54: 3, 60: 1, 66: 7, 72: 1 },
  balloons: [thanks().during([7, 16]), place(tex007, { x: -284, y: -143.5, pivot: [-0.4, 0.4] }).during([17])],
});

export const bodyBabytalkokuncle = talk({
  frames: 38,
  turned: 8,
  mouths: { 13: 8, 23: 1, 28: 7, 32: 1 },
  balloons: [saying(tex09, [5, 12], { x: -178.4, y: -74.1 }, -307.4)],
  scripts: {
    14: plays('OkSound'),
    37: ends('mirelOk'),
  },
});
