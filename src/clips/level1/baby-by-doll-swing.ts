import { posed, rise, swaying } from '../families.ts';
import { Baby34Dressinright } from '../shared/baby-leaves.ts';
import {
  crying,
  EYES,
  FAR_ARM,
  HEAD,
  HEAVING,
  inPieces,
  LEANING,
  LEGS,
  mouth,
  SHAKING,
  turned,
} from '../shared/baby-turned.ts';

// Mirel beside her doll's swing, in her house dress: one endless loop a mood.

/** What she wears there. */
export const housed = () => inPieces(Baby34Dressinright, [4, 3]);

const ORDER = [...HEAD, 'nearHand', 'nearForearm', 'dress', 'nearArm', 'torso', ...FAR_ARM, ...LEGS] as const;

export const _34normalneardollswing = swaying({ ...turned(EYES.plain, 0, false), ...housed() }, ORDER, [11, 23], {
  ...LEANING,
  ...rise(0.5, 'nearHand', 'nearForearm', 'nearArm', 'torso', 'farArm'),
  ...rise(1, 'farHand', 'farForearm'),
  dress: { dx: -0.1, dy: 0.1 },
});

const RISING = {
  farEye: { dx: 1.2, dy: -2.4, dturn: 1.2 },
  nearEye: { dx: 1.3, dy: -1, dturn: 1.2 },
  hair: { dx: 2.3, dy: -1.4, dturn: 1.2 },
  mouth: { dx: 0.5, dy: -1.7, dturn: 1.2 },
  face: { dx: 1.7, dy: -1.3, dturn: 1.2 },
  ...rise(1.1, 'dress', 'nearArm', 'farHand', 'farArm'),
  ...rise(1.2, 'nearHand', 'nearForearm', 'torso', 'farForearm'),
};
export const _34watch = swaying({ ...turned(EYES.watching, 1, false), ...housed() }, ORDER, [12, 24], RISING);
export const _34tense_neardollswing = swaying(
  { ...turned(EYES.tense, 3, false), ...housed() },
  ORDER,
  [12, 24],
  RISING,
);

export const _34sobingneardollswing = swaying(
  { ...turned(EYES.sobbing, 3, false), ...housed(), mouth: mouth(3, [1.455, 1.278]) },
  ORDER,
  [9, 19],
  {
    ...HEAVING,
    nearHand: { dy: -2.3, scale: [1.21, 1.19] },
    nearForearm: { dy: -3, scaleY: 1.23 },
    dress: { dy: -2.3, scaleY: 1.54 },
    torso: { dy: -2.1, scaleY: 1.2 },
    ...rise(3, 'farHand', 'farForearm'),
    farArm: { dy: -3.7, scaleY: 1.25 },
  },
);

export const _34cryneardollswing = swaying({ ...crying(false), ...housed() }, ORDER, [4, 8], {
  ...SHAKING,
  dress: { x: 2, y: 111, scaleY: 1.52, skew: [1.6, 0.8] },
  torso: { x: 15.3, y: 128.7, scaleY: 1.19 },
});

export const _34clap = swaying(
  {
    ...posed(turned(EYES.plain, 5, false), {
      nearHand: { x: 19, y: 54, skew: [126.6, -53.4], held: 16 },
      nearForearm: { y: 87.4, scaleY: 1.3, skew: [129.4, -49.8] },
      nearArm: { skew: [-14.1, 165.9] },
      farHand: { x: -27.4, y: 53.5, skew: [151.3, -28.7], held: 11 },
      farForearm: { x: -60.9, y: 89.9, scale: [1.061, 1.133], skew: [-134.2, -135] },
      farArm: { scaleY: 1.193, skew: [18.4, 12.8] },
    }),
    ...housed(),
  },
  [
    ...HEAD,
    ...['nearHand', 'nearForearm', 'farHand', 'farForearm'],
    ...['dress', 'nearArm', 'torso', 'farArm'],
    ...LEGS,
  ] as const,
  [5, 10],
  {
    farEye: { x: -53.2, y: -55.3, skew: [-5.8, -3] },
    nearEye: { x: 21.9, y: -53.1, skew: [5.2, -174.8] },
    hair: { x: 1.9, y: -102.2, skew: [-5, 175.5] },
    mouth: { x: -17.1, y: -13.3, skew: [20.2, -161.7] },
    face: { x: 4.2, y: -76.1, turn: 4.8 },
    nearHand: { x: 10.5, y: 60, skew: [84.7, -95.3] },
    nearForearm: { x: 54.6, y: 84.7, scale: [1.1, 1.33], skew: [116.7, -62.8] },
    farHand: { x: -19.1, y: 62.6, skew: [190.9, 11] },
    farForearm: { x: -60.6, y: 87.1, scale: [1, 1.14], skew: [-117.4, -117.8] },
    dress: { y: 109.7, scaleY: 1.53 },
    nearArm: { y: 26.4, scaleY: 1.24, skew: [-10.4, 169.5] },
    torso: { y: 127.5, scaleY: 1.19 },
    farArm: { y: 30.7, scaleY: 1.2, skew: [14.3, 8.9] },
  },
);
