import type { Definition } from '../../stage/index.ts';
import { place, rectangle, Shape } from '../clip.ts';
import { swaying } from '../families.ts';
import { Babycrysobing, Babyst4happy, Babyst4tense, Eyefrontblink } from './baby-eyes-front.ts';
import { Babyface1, Babyhand01copy, Babymouth01, babyhand02copy, c_finger, hand, lipsing1 } from './baby-front.ts';
import { Symbol81 } from './baby-leaves.ts';

// Mirel standing in her hat and dress: one endless loop a mood. Every part goes from rest to a peak and back.

const ELBOW = [-0.1, -26.7] as const;
const WRIST = [6.3, -14.2] as const;

/** The standing figure at rest. A mood takes the parts it needs, moves them and puts them in order. */
export function standing(eyes: Definition, mouth: number) {
  return {
    eyes: place(eyes, { x: 4.3, y: -56.9, scale: 1.387 }),
    mouth: place(Babymouth01, { x: -1.9, y: -4.3, scale: 0.966, held: mouth }),
    face: place(Babyface1, { x: 0, y: -81.5, scale: 0.966, held: 1 }),
    dress: place(Symbol81, { x: 2.4, y: 233.4, pivot: [2, 99.6] }),
    rightArm: place(Babyhand01copy, {
      ...{ x: 35.7, y: 36.5, scale: [0.998, 0.997], skew: [-21.6, -18.3], pivot: [-8, -25.9] },
      held: 1,
    }),
    leftArm: place(babyhand02copy, {
      ...{ x: -34.9, y: 30.2, scale: 0.999, skew: [18.1, 13.8], pivot: [9.7, -27.9] },
      held: 1,
    }),
    rightForearm: place(hand, { x: 61.7, y: 71.6, mirror: true, pivot: ELBOW, held: 1 }),
    leftForearm: place(hand, { x: -63.9, y: 71.6, pivot: ELBOW, held: 1 }),
    rightHand: place(c_finger, { x: 55.3, y: 112.9, pivot: WRIST, held: 0 }),
    leftHand: place(c_finger, { x: -57, y: 118.1, mirror: true, turn: -14.1, pivot: WRIST, held: 0 }),
  };
}

const HEAD = ['eyes', 'mouth', 'face'] as const;
const ARMS_BEHIND = ['dress', 'rightArm', 'leftArm'] as const;
/** Her head in front of her hands. */
const HEAD_FIRST = [...HEAD, 'rightHand', 'leftHand', 'rightForearm', 'leftForearm', ...ARMS_BEHIND] as const;
const HANDS_FIRST = ['leftHand', 'rightHand', 'leftForearm', 'rightForearm', ...HEAD, ...ARMS_BEHIND] as const;

/** All parts that rise by as much. */
const rise = <Part extends string>(up: number, ...parts: readonly Part[]) =>
  Object.fromEntries(parts.map((part) => [part, { dy: -up }])) as Record<Part, { dy: number }>;

const STRETCH = { dress: { scaleY: 1.01 } };

// A fill too faint to see or to touch.
const veil = new Shape([{ path: rectangle(-213.4, -308.3, 432.8, 686.4), fill: 'rgba(0,0,0,0.004)' }]);

export const bodyBabynormalhat = swaying(
  {
    ...standing(Eyefrontblink, 1),
    veil: place(veil),
    mouth: place(lipsing1, { x: -1.6, y: -4.6, held: 1 }),
    dress: place('Bitmap18', { x: -70.4, y: -3.9, scale: 0.476 }),
  },
  ['veil', ...HANDS_FIRST],
  [12, 24],
  {
    face: { dturn: 2.7, dx: 5.1, dy: 0.2 },
    eyes: { dturn: 2.7, dx: 3.9, dy: 0.4 },
    mouth: { dturn: 2.7, dx: 1.1, dy: 0.3, scale: 0.97 },
    ...rise(0.7, 'rightHand', 'leftHand', 'rightForearm'),
    ...rise(1, 'leftForearm'),
    ...rise(0.4, 'rightArm'),
    ...rise(0.5, 'leftArm'),
  },
);

const BREATH = {
  ...STRETCH,
  ...rise(1.2, ...HEAD),
  ...rise(0.8, 'rightHand'),
  ...rise(0.9, 'leftHand', 'rightArm', 'leftArm'),
  ...rise(1, 'rightForearm', 'leftForearm'),
};
export const bodyBabynormalwatch = swaying(standing(Babyst4happy, 7), HEAD_FIRST, [12, 24], BREATH);
export const bodyBabywatchtensehat = swaying(standing(Babyst4tense, 0), HEAD_FIRST, [12, 24], BREATH);

export const bodyBabysobbinghat = swaying(
  {
    ...standing(Babycrysobing, 0),
    mouth: place(Babymouth01, { x: -1.9, y: -2.5, scale: [1.014, 1.036], held: 0 }),
  },
  [...HEAD, 'leftHand', 'rightHand', 'rightForearm', 'leftForearm', ...ARMS_BEHIND],
  [9, 18],
  {
    face: { dx: -2.1, dy: -4.8 },
    eyes: { dx: -2.1, dy: -4.7 },
    mouth: { dx: -2.1, dy: -8.2, scaleY: 0.87 },
    ...STRETCH,
    ...rise(2.1, 'rightHand', 'leftHand', 'rightForearm', 'leftForearm', 'rightArm', 'leftArm'),
  },
);
