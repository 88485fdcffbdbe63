import type { Definition } from '../../stage/index.ts';
import { place } from '../clip.ts';
import { posed, swaying } from '../families.ts';
import { EYES, type Eyes, HEAD, HEAVING, LEANING, LEGS, mouth, turned } from '../shared/baby-turned.ts';
import { Mc_comb01 } from '../shared/prop-leaves.ts';
import { seated } from './baby-high-chair.ts';
import { Mc_Doll01, Mc_Doll01copy } from './doll.ts';

// Mirel in her high chair with the doll in her far hand: one endless loop a mood.

const DOLL = { x: -60.9, y: 51.3, turn: -31.3, synched: 0 };

export const withDoll = (doll: Definition, eyes: Eyes, lips = mouth(0)) => ({
  ...posed(turned(eyes, 0, false), {
    nearHand: { x: 16.6, y: 87.5, skew: [44.6, -135.4], held: 16 },
    nearForearm: { x: 62.5, y: 75.4, skew: [59.6, -119.6] },
    farHand: { x: -84.9, y: 63.4, skew: [11.7, -168.3], held: 4 },
    farForearm: { x: -51.5, y: 71.4, skew: [81.8, -97.4] },
    farArm: { scaleY: 0.991, skew: [27.6, 22] },
  }),
  ...seated(),
  mouth: lips,
  doll: place(doll, DOLL),
});

/** Her arms and what they hold go up and down with a breath. */
const HOLDING = {
  nearHand: { dx: -0.2, dy: -2 },
  nearForearm: { dx: -0.2, dy: -2 },
  doll: { dx: 0.3, dy: -2 },
  farHand: { dx: -0.1, dy: -1.5 },
  farForearm: { dx: -0.2, dy: -1.5 },
  farArm: { dx: -0.1, dy: -1.5 },
};
const SAD_ORDER = [
  ...['nearHand', 'doll'],
  ...HEAD,
  ...['nearForearm', 'farHand', 'table', 'dress', 'nearArm', 'farForearm', 'farArm'],
  ...LEGS,
] as const;

const tense = (doll: Definition) =>
  swaying(withDoll(doll, EYES.tense, mouth(3, [1.403, 1.232])), SAD_ORDER, [12, 24], {
    ...HOLDING,
    farEye: { dx: 1.5, dy: -3.6, dturn: 0.7 },
    nearEye: { dx: 1.5, dy: -2.7, dturn: 0.7 },
    hair: { dx: 2.2, dy: -3.8, dturn: 0.5, scaleY: 0.95 },
    mouth: { dx: 1.9, dy: -4.5, dturn: -0.5, scale: [1.43, 1.11] },
    face: { dx: 1.9, dy: -3.6, dturn: 0.5, scaleY: 1.53 },
    dress: { dy: -1.4, scaleY: 1.53 },
    nearArm: { dx: 0.1, dy: -2.5, scale: [1.08, 1.24] },
  });
export const bodyBaby34tense_incribincribwithdoll = tense(Mc_Doll01copy);
export const bodyBaby34tense_incribincribwithdollcopy = tense(Mc_Doll01);

const sobbing = (doll: Definition) =>
  swaying(withDoll(doll, EYES.sobbing, mouth(3, [1.455, 1.278])), SAD_ORDER, [9, 19], {
    ...HOLDING,
    ...HEAVING,
    dress: { dy: -2.3, scaleY: 1.54 },
  });
export const bodyBaby34sobingincribwithdoll = sobbing(Mc_Doll01copy);
export const bodyBaby34sobingincribwithdollcopy = sobbing(Mc_Doll01);

const CALM = {
  ...LEANING,
  nearHand: { dx: -0.2, dy: -2 },
  doll: { dx: -0.1, dy: -1 },
  farHand: { dx: -0.1, dy: -1 },
  farForearm: { dx: -0.1, dy: -1 },
  dress: { dx: -0.1, dy: 0.1 },
};
export const bodyBaby34normalincribwithdoll01 = swaying(
  withDoll(Mc_Doll01copy, EYES.plain),
  [
    ...['nearHand', 'nearForearm', 'doll'],
    ...HEAD,
    ...['farHand', 'table', 'farForearm', 'dress', 'farArm', 'nearArm'],
    ...LEGS,
  ] as const,
  [11, 23],
  { ...CALM, nearForearm: { dx: 0.4, dy: -0.1, dturn: 2.1 } },
);

const AFTER_HANDS = [
  'doll',
  ...HEAD,
  ...['farHand', 'farForearm', 'table', 'farArm', 'dress', 'nearArm'],
  ...LEGS,
] as const;
export const bodyBaby34normalincribwithdoll01copy = swaying(
  withDoll(Mc_Doll01, EYES.plain),
  ['nearHand', 'nearForearm', ...AFTER_HANDS],
  [11, 23],
  { ...CALM, nearForearm: { dx: -0.2, dy: -2 }, nearArm: { dy: -0.5 } },
);

/** She holds the comb in her near hand. */
export const withComb = (eyes: Eyes) => ({
  ...posed(withDoll(Mc_Doll01copy, eyes), {
    nearHand: { x: 9.2, y: 83.4, skew: [87.3, -92.7], held: 13 },
    nearForearm: { x: 63.4, y: 77.9, skew: [74.3, -104.9] },
  }),
  comb: place(Mc_comb01, { x: -12, y: 69.3, scale: [0.716, 0.9], skew: [72.7, -101.9], synched: 0 }),
});
export const bodyBaby34normallookuncle = swaying(
  withComb(EYES.atUncle),
  ['nearHand', 'comb', 'nearForearm', ...AFTER_HANDS],
  [11, 23],
  {
    ...CALM,
    nearHand: { dx: 0.8, dy: -0.5 },
    comb: { dx: 0.8, dy: -0.5 },
    nearForearm: { dx: 0.7, dy: -0.5 },
    nearArm: { dx: 0.4, dy: -0.1 },
  },
);
