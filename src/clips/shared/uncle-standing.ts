import type { Definition } from '../../stage/index.ts';
import { clip, type Placing, place } from '../clip.ts';
import { each, type Moves, type State, swaying } from '../families.ts';
import {
  mc_uncleeyeblink,
  mc_uncleeyeblinkclosemirel,
  mc_uncleeyeblinktense,
  mc_unclelips,
  OUT_OF_STEP,
} from './uncle-face.ts';
import { mc_unclerightpalm, mcuncleleftpalm } from './uncle-hands.ts';
import {
  mc_uncleface,
  mc_uncleleftarm,
  mc_unclelefthand,
  mc_unclerightarm,
  mc_unclerighthand,
  Symbol11,
} from './uncle-leaves.ts';

// The uncle standing in the yard: one endless loop a mood.

/** The standing figure at rest. He is drawn mirrored, so his parts' left and right are the other way on the stage. */
export function standingUncle(eyes: Definition, mouth = 0) {
  const head = { scale: 0.64, mirror: true, turn: 4 };
  const rightHand = { scale: [0.629, 0.591], skew: [-24, 160.3] } as const;
  return {
    rightForearm: place(mc_unclerighthand, { x: 34.8, y: -47.4, ...rightHand, pivot: [-8.8, -40.9] }),
    rightPalm: place(mc_unclerightpalm, { x: 34.8, y: 7.3, ...rightHand, held: 0 }),
    rightArm: place(mc_unclerightarm, { x: 31.6, y: -93.1, scale: 0.64, mirror: true, pivot: [9.6, -44.6] }),
    eyes: place(eyes, { x: -6.8, y: -132, ...head, ...OUT_OF_STEP }),
    mouth: place(mc_unclelips, { x: -5.9, y: -115.6, ...head, held: mouth }),
    face: place(mc_uncleface, { x: -5, y: -135.7, ...head, pivot: [0, -0.1] }),
    body: place(Symbol11, { x: 0, y: 22.6 }),
    leftForearm: place(mc_unclelefthand, {
      x: -31.1,
      y: -53.5,
      scale: [0.641, 0.639],
      mirror: true,
      turn: -32.4,
      pivot: [-28.3, -25.1],
    }),
    leftArm: place(mc_uncleleftarm, { x: -31.6, y: -90, scale: 0.64, mirror: true, turn: -2.3, pivot: [-2, -37.9] }),
    leftPalm: place(mcuncleleftpalm, { x: -43.3, y: -5.5, scale: 0.64, mirror: true, turn: -27.7, held: 3 }),
  };
}

type Parts = ReturnType<typeof standingUncle>;
type Away = Moves<keyof Parts>;

/** Front to back. */
export const STANDING = [
  ...(['rightForearm', 'rightPalm', 'rightArm', 'eyes', 'mouth', 'face', 'body'] as const),
  ...(['leftForearm', 'leftArm', 'leftPalm'] as const),
] as const satisfies (keyof Parts)[];

const nod = (up: number): Away => ({
  face: { dx: 1.8, dy: -up, dturn: 3.5 },
  eyes: { dx: 1.6, dy: -up - 0.1, dturn: 3.5 },
  mouth: { dx: 0.6, dy: -up - 0.1, dturn: 3.5 },
});

/** `steps` tells of the parts that jump to their place at the peak, and back at rest. */
function mood(parts: Parts, [peak, rest]: [number, number], away: Away, steps: Away = {}) {
  each(parts, steps, (part, how) =>
    part
      .set(peak, how)
      .wait(rest - 1)
      .back(rest),
  );
  return swaying(parts, STANDING, [peak, rest], away);
}

/** He lifts his head and breathes in. */
export const BREATH: Away = {
  ...nod(1),
  rightArm: { dy: -0.3 },
  leftArm: { dy: -0.2 },
  leftForearm: { dy: -0.3, dturn: 0.1 },
  leftPalm: { dy: -0.2, dturn: 0.1 },
};
const RIGHT_HAND = {
  rightForearm: { dy: -0.3, scale: [0.63, 0.59] },
  rightPalm: { dy: -0.1, scale: [0.63, 0.59] },
} as const;

export const mc_unclestandnormal = mood(standingUncle(mc_uncleeyeblink), [14, 29], BREATH, RIGHT_HAND);

/** He stands and looks at somebody. */
export const watching = (eyes: Definition, body: Placing = { dx: 0.4, dy: -0.1, skew: [0.2, 0] }) =>
  mood(standingUncle(eyes), [11, 24], { ...BREATH, ...RIGHT_HAND, body });

export const mc_unclestandnormallookdown = watching(mc_uncleeyeblinkclosemirel);

export const mc_unclestandtense = mood(
  standingUncle(mc_uncleeyeblinktense),
  [14, 29],
  {
    ...nod(1),
    body: { dx: 0.4, dy: -0.4, skew: [0.2, 0] },
    rightArm: { dy: -0.9, scaleY: 0.65 },
    leftArm: { dy: -0.8, scaleY: 0.65 },
    leftForearm: { dy: -0.6, dturn: 0.2 },
    leftPalm: { dy: -0.3, dturn: 0.2 },
  },
  {
    rightForearm: { dy: -0.6, scale: [0.63, 0.6], dturn: 0.1 },
    rightPalm: { dy: -0.2, scale: [0.63, 0.6], dturn: 0.1 },
  },
);

export const laughing = (eyes: Definition) =>
  mood(
    standingUncle(eyes, 2),
    [8, 17],
    {
      ...nod(2),
      body: { dx: 0.4, dy: -0.8, scaleY: 1.01, skew: [0.2, 0] },
      rightArm: { dy: -1.6, scaleY: 0.65 },
      rightPalm: { dx: 0.3, dy: -0.6, scale: [0.63, 0.6], dturn: 0.2 },
      leftArm: { dy: -1.5, scaleY: 0.65 },
      leftForearm: { dy: -1.1, scaleY: 0.65, dturn: 0.4 },
      leftPalm: { dy: -0.5, scaleY: 0.65, dturn: 0.3 },
    },
    { rightForearm: { dy: -1, scale: [0.63, 0.6], dturn: 0.2 } },
  );
export const mc_unclestandlaugh = laughing(mc_uncleeyeblink);

/** His states in the yard, before those of a place. Until the game shows him there he only stands. */
export const MOODS: readonly State[] = [
  ['', mc_unclestandnormal],
  ['normal', mc_unclestandnormal],
  ['tense', mc_unclestandtense],
  ['laugh', mc_unclestandlaugh],
];
export const SPOT = { x: 0.5, y: 6.9 } as const;

/** The uncle as he is carried. */
export const Symbol34 = clip({
  layers: [
    place(mc_uncleeyeblink, { x: -6.3, y: -125.1, scale: 0.64, mirror: true, turn: 4 }),
    place('Bitmap15', { x: -49.4, y: -160.5, scale: 0.402 }),
  ],
});
