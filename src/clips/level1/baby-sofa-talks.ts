import type { Definition } from '../../stage/index.ts';
import { clip, type Layer, place } from '../clip.ts';
import { ends, type Scripts } from '../scripts.ts';
import { Eyefrontblinklookatuncle } from '../shared/baby-eyes-front.ts';
import { figure, HANGING } from '../shared/baby-figure.ts';
import { tex07, tex09, tex007 } from './baby-balloons.ts';
import { SOFA } from './baby-outfits.ts';

// Mirel turns to her uncle on the sofa and speaks.

/** A balloon that grows out of her mouth. */
const grow = (
  balloon: Definition,
  [start, end]: readonly [number, number],
  from: readonly [number, number],
  x: number,
) =>
  place(balloon, { x: from[0], y: from[1], scale: 0.2, alpha: 0, pivot: [-0.4, 0.4] })
    .during([start])
    .wait(start)
    .to(end, { x, y: -143.5, scale: 1, alpha: 1 });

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
  parts.eyes.to(turned, { dx: -5.5, dy: 0.3, turn: -4.3 });
  parts.mouth.to(turned, { dx: -1.5, dy: 0.6, turn: -4.3 }).poses(mouths);
  parts.face.to(turned, { dx: -7.2, dy: 0.7, turn: -4.3 });
  const rise = {
    leftHand: 0.7,
    rightHand: 0.7,
    leftForearm: 1,
    rightForearm: 0.7,
    body: 0.5,
    rightArm: 0.4,
    leftArm: 0.5,
  };
  for (const [part, up] of Object.entries(rise)) parts[part as keyof typeof rise].to(turned, { dy: -up });
  return clip({ frames, layers: [...balloons, ...HANGING.flatMap((part) => parts[part] ?? [])], scripts });
}

const THANKS = { 18: 8, 24: 3, 30: 1, 36: 7, 42: 1 };
const thanks = () => grow(tex07, [7, 17], [-148.7, -59.2], -284);

export const bodyBabytalkwithuncle = talk({ frames: 50, turned: 12, mouths: THANKS, balloons: [thanks()] });

export const bodyBabytalkwithuncle01 = talk({
  ...{ frames: 90, turned: 12 },
  mouths: { ...THANKS, 48: 8, 54: 3, 60: 1, 66: 7, 72: 1 },
  balloons: [thanks().during([7, 16]), place(tex007, { x: -284, y: -143.5, pivot: [-0.4, 0.4] }).during([17])],
});

export const bodyBabytalkokuncle = talk({
  ...{ frames: 38, turned: 8 },
  mouths: { 13: 8, 23: 1, 28: 7, 32: 1 },
  balloons: [grow(tex09, [5, 12], [-178.4, -74.1], -307.4)],
  scripts: {
    14: (_, game) => {
      game.okSND = game.playSound('OkSound');
    },
    37: ends('mirelOk'),
  },
});
