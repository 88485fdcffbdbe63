import type { Definition } from '../../stage/index.ts';
import { clip, halo, type Layer, place } from '../clip.ts';
import { alike, type Moves, type State, states, swaying } from '../families.ts';
import { plays, type Scripts, stops } from '../scripts.ts';
import { Babycrysobing, Babyst4tense, Eyefrontblink } from './baby-eyes-front.ts';
import { Babyface1, Babyhand01copy, Babymouth01, babyhand02copy, c_finger, hand, lipsing1 } from './baby-front.ts';
import { Symbol123 } from './baby-leaves.ts';
import { type Speech, speech } from './balloon.ts';
import { hitarea } from './pointers.ts';
import { Symbol92, swingplate, swingthread01, swingthread02 } from './prop-leaves.ts';

// The swing in the yard, empty and with Mirel on it.

const ropes = () => ({
  knots: place(knots),
  leftRope: place(swingthread02, { x: -25.6, y: 3 }),
  rightRope: place(swingthread01, { x: 22.6, y: -9.4 }),
  seat: place(swingplate, { x: -1, y: 60.7 }),
});
/** Where the ropes hang from. */
const knots = clip({
  layers: [
    place('_319', { x: 19.9, y: -86.4, scale: [0.123, 0.082], turn: -2.8 }),
    place('_319', { x: -29, y: -68, scale: 0.121 }),
  ],
});

export const Mc_Swingblank = swaying(
  { ...ropes(), rightRope: place(swingthread01, { x: 22.6, y: -8.5 }) },
  ['knots', 'leftRope', 'rightRope', 'seat'],
  [14, 29],
  {
    leftRope: { dx: 1, dy: 1.4, scaleY: 1.02, skew: [-0.7, 0] },
    rightRope: { dx: 0.9, dy: 1.2, scaleY: 1.02, skew: [-0.7, 0] },
    seat: { dx: 1.6, dy: 2.4, scaleY: 1.02, skew: [-0.7, 0] },
  },
);

/**
 * She is smaller here than anywhere else: a rim keeps her outline as clear as the ropes'. `area` has room for the part
 * and its rim.
 */
const rimmed = (part: Definition, held: number, scale: number, area: Parameters<Layer['cached']>[0]) =>
  clip({ layers: [place(part, { held }).cached(area, halo([120, 60, 36], 1.1 / scale, { strength: 8 }))] });
const limb = (part: Definition, held: number) => rimmed(part, held, 0.3, [-24, -40, 48, 80]);
/** Made once for all that she does there, since rims take time to draw. */
const rims = {
  hand: limb(c_finger, 7),
  forearm: limb(hand, 1),
  face: rimmed(Babyface1, 1, 0.3, [-138, -138, 276, 260]),
  frock: rimmed(Symbol123, 0, 1, [-22, -40, 44, 80]),
  rightArm: limb(Babyhand01copy, 1),
  leftArm: limb(babyhand02copy, 1),
};

/** She holds on to both ropes. */
export const onSwing = (eyes: Definition, mouth: number) => ({
  ...ropes(),
  leftHand: place(rims.hand, { x: -28.7, y: 24.1, scale: 0.299, mirror: true, turn: -85.6, pivot: [6, -13.8] }),
  rightHand: place(rims.hand, { x: 29.3, y: 25.3, scale: 0.299, turn: 88.7, pivot: [6.4, -14.8] }),
  leftForearm: place(rims.forearm, {
    x: -17.4,
    y: 39.8,
    scale: [0.302, 0.377],
    skew: [141.5, -48.1],
    pivot: [-0.1, -26.9],
  }),
  rightForearm: place(rims.forearm, {
    x: 18.2,
    y: 40.1,
    scale: [0.274, 0.359],
    skew: [-141.6, -134.7],
    pivot: [0.1, -26.6],
  }),
  eyes: place(eyes, { x: 1.6, y: -1.4, scale: 0.415 }),
  mouth: place(Babymouth01, { x: -0.3, y: 14.3, scale: 0.289, held: mouth }),
  face: place(rims.face, { x: 0.2, y: -8.8, scale: 0.289 }),
  frock: place(rims.frock, { x: 2.5, y: 80.6, pivot: [1.5, 30.8] }),
  rightArm: place(rims.rightArm, { x: 10.9, y: 26.5, scale: 0.298, skew: [-21.6, -18.3], pivot: [-7.9, -25.8] }),
  leftArm: place(rims.leftArm, { x: -10.2, y: 24.6, scale: 0.299, skew: [18.1, 13.8], pivot: [9.5, -27.6] }),
  lap: place(Symbol92, { x: 0.3, y: 59.1 }),
});
export const SWING_ORDER = [
  ...['knots', 'leftHand', 'leftRope', 'rightHand', 'rightRope', 'leftForearm', 'rightForearm'],
  ...['eyes', 'mouth', 'face', 'frock', 'rightArm', 'leftArm', 'lap', 'seat'],
] as const;

export const BREATH = {
  leftHand: { dy: -0.7 },
  rightHand: { dy: -0.6 },
  leftForearm: { dy: -0.4 },
  rightForearm: { dy: -0.4 },
  rightArm: { dy: -0.6 },
  leftArm: { dy: -0.6 },
};
export const Mc_Swingmirelnormal = swaying(onSwing(Eyefrontblink, 1), SWING_ORDER, [12, 25], {
  ...BREATH,
  face: { dturn: 5.2, dx: 2.7, dy: -0.5 },
  eyes: { dturn: 5.2, dx: 2.1, dy: -0.4 },
  mouth: { dturn: 5.2, dx: 0.6, dy: -0.6 },
});

const RISING = { ...BREATH, face: { dy: -1 }, eyes: { dy: -1 }, mouth: { dy: -1 }, frock: { scaleY: 1.01 } };
export const Mc_Swingmireltense = swaying(onSwing(Babyst4tense, 0), SWING_ORDER, [12, 25], RISING);
export const Mc_Swingmirelsobing = swaying(onSwing(Babycrysobing, 0), SWING_ORDER, [9, 19], {
  ...RISING,
  mouth: { dy: -1.4, scale: [0.28, 0.26] },
});

type Swing = Moves<(typeof SWING_ORDER)[number]>;

const AWAY: Swing = {
  seat: { scale: 0.9, dy: -12.5 },
  lap: { scale: [0.88, 0.93], dy: -12.2 },
  frock: { scale: [0.89, 0.9], dy: -14 },
  face: { scale: 0.26, dy: -5.7 },
  eyes: { scale: 0.37, dy: -6.5 },
  mouth: { scale: 0.26, dy: -8 },
  leftHand: { scale: 0.27, dx: 2.8, dy: -9 },
  rightHand: { scale: 0.27, dx: -2.8, dy: -9 },
  leftForearm: { scale: [0.27, 0.34], dx: 1.7, dy: -10.4 },
  rightForearm: { scale: [0.25, 0.32], dx: -1.8, dy: -10.5 },
  leftArm: { scale: 0.27, dx: 1, dy: -8.9 },
  rightArm: { scale: 0.27, dx: -1, dy: -9.2 },
  leftRope: { scaleY: 0.89, skew: [-1.6, 0] },
  rightRope: { scale: 0.94, turn: 0.9, dx: -1.7, dy: -8.1 },
};
const TOWARDS: Swing = {
  seat: { scale: 1.1, dy: 6.6 },
  lap: { scale: [1.09, 1.08], dx: -0.8, dy: 6.2 },
  frock: { scale: 1.1, dy: 9.1 },
  face: { scale: 0.32, dy: -0.4 },
  eyes: { scale: 0.46, dy: 0.3 },
  mouth: { scale: 0.32, dy: 1.9 },
  leftHand: { scale: 0.33, dx: -2.9, dy: 2.8 },
  rightHand: { scale: 0.33, dx: 3, dy: 3.1 },
  leftForearm: { scale: [0.33, 0.41], dx: -1.7, dy: 4.5 },
  rightForearm: { scale: [0.3, 0.39], dx: 1.8, dy: 4.4 },
  leftArm: { scale: 0.33, dx: -1, dy: 3 },
  rightArm: { scale: 0.33, dx: 1.2, dy: 3.1 },
  leftRope: { scaleY: 1.06, skew: [1.1, 5.9] },
  rightRope: { scale: 1.08, turn: -0.8, dx: 0.9, dy: 1.9 },
};
const swinging = {
  ...onSwing(Eyefrontblink, 1),
  leftRope: place(swingthread02, { x: -24.6, y: -58.8, pivot: [1, -61.8] }),
};

/** She swings away from us and back. */
export const Mc_Swingmirel = clip({
  frames: 34,
  layers: SWING_ORDER.map((part) =>
    swinging[part]
      .to(9, AWAY[part] ?? {})
      .back(17)
      .to(25, TOWARDS[part] ?? {})
      .back(33),
  ),
  scripts: {
    16: stops('SwingSound'),
    17: plays('SwingSound'),
  },
});

const HEAD = ['eyes', 'mouth', 'face'] as const;
/** Her head leans on her neck. */
export const lean = (dturn: number) => ({ dturn, about: [0, 21] }) as const;
export const tilt = (dturn: number) => alike(lean(dturn), ...HEAD);

/** She says what a balloon shows. Her mouth talks from one frame to another, and `nod` moves the parts of her head. */
export function speaking(
  eyes: Definition,
  [from, to]: readonly [from: number, to: number],
  says: Pick<Speech, 'balloon' | 'pages'>,
  nod: (part: Layer) => void,
  scripts: Scripts = {},
) {
  const baby = {
    ...onSwing(eyes, 1),
    mouth: place(lipsing1, { x: -0.2, y: 14.1, scale: 0.3, held: 0 }).set(from, { synched: 0 }).set(to, { held: 0 }),
  };
  for (const part of HEAD) nod(baby[part]);
  return clip({
    frames: 45,
    layers: [
      speech({
        ...says,
        small: { x: 43.4, y: -14, scale: 0.08, mirror: true },
        large: { x: 112.8, y: -34.5, scale: 0.43 },
      }),
      ...SWING_ORDER.map((part) => baby[part]),
    ],
    scripts,
  });
}

/** The swing and who sits on it. She can be lifted off while she sits still. */
export const swing = (...more: readonly State[]) =>
  states(
    [
      ['blank', Mc_Swingblank],
      ['normal', Mc_Swingmirelnormal],
      ['tense', Mc_Swingmireltense],
      ['sob', Mc_Swingmirelsobing],
      ['swing', Mc_Swingmirel],
      ...more,
    ],
    { x: 1.1, y: 9 },
    [
      place(hitarea, { x: 2.9, y: 26, scale: [0.409, 0.485] })
        .as('hitS')
        .during([1, 3]),
    ],
  );
