import type { Definition } from '../../stage/index.ts';
import { type Layer, place } from '../clip.ts';
import { type Moves, posed, swaying } from '../families.ts';
import { mc_uncleeyeblink, mc_uncleeyeblinktense, mc_unclelips, OUT_OF_STEP } from './uncle-face.ts';
import { mc_unclerightpalm, mcuncleleftpalm } from './uncle-hands.ts';
import {
  mc_uncleface,
  mc_uncleleftarm,
  mc_unclelefthand,
  mc_unclerightarm,
  mc_unclerighthand,
  Symbol2,
} from './uncle-leaves.ts';

// The uncle sitting, on the sofa and at the breakfast table: how he rests, and his moods.

/** His parts at rest. His body leans and stretches from its foot. */
export const sittingUncle = (eyes: Definition, mouth = 0) => ({
  leftForearm: place(mc_unclelefthand, { x: 53, y: 7.2, turn: 3.2 }),
  leftPalm: place(mcuncleleftpalm, { x: 84.8, y: 40.8, held: 0 }),
  rightForearm: place(mc_unclerighthand, { x: -77.6, y: 14.8 }),
  rightPalm: place(mc_unclerightpalm, { x: -50.8, y: 61.4, held: 0 }),
  rightArm: place(mc_unclerightarm, { x: -87.5, y: -44.9 }),
  eyes: place(eyes, { x: -17.1, y: -147.6, ...OUT_OF_STEP }),
  mouth: place(mc_unclelips, { x: -20.1, y: -122.1, held: mouth }),
  face: place(mc_uncleface, { x: -19.4, y: -153.4 }),
  body: place(Symbol2, { x: 3.9, y: 183.8, pivot: [-2.1, 144.2] }),
  leftArm: place(mc_uncleleftarm, { x: 29.4, y: -46.7 }),
});

export type SittingPart = keyof ReturnType<typeof sittingUncle>;

export const HANDS = ['leftForearm', 'leftPalm', 'rightForearm', 'rightPalm'] as const;
export const HEAD = ['eyes', 'mouth', 'face'] as const;
/** Front to back. */
export const SITTING = [...HANDS, 'rightArm', ...HEAD, 'body', 'leftArm'] as const;

export interface Mood {
  readonly eyes: Definition;
  readonly mouth: number;
  readonly beats: readonly [peak: number, rest: number];
  readonly moves: Moves<SittingPart>;
}

export const CALM: Mood = {
  eyes: mc_uncleeyeblink,
  mouth: 0,
  beats: [12, 24],
  moves: {
    face: { x: -21.3, turn: -2.2 },
    eyes: { x: -18.8, turn: -2.2 },
    mouth: { x: -20.8, y: -122, turn: -2.2 },
  },
};

export const IMPATIENT: Mood = {
  eyes: mc_uncleeyeblinktense,
  mouth: 3,
  beats: [14, 29],
  moves: {
    face: { x: -21.3, y: -155.1, turn: -2.7 },
    eyes: { x: -18.8, y: -149.4, turn: -2.7 },
    mouth: { x: -20.7, y: -123.9, turn: -2.7 },
    leftForearm: { y: 6.5, scaleY: 1.01 },
    rightForearm: { y: 14.2, scaleY: 1.01 },
    rightArm: { y: -45.8 },
    leftArm: { y: -47.5 },
  },
};

export const LAUGHING: Mood = {
  eyes: mc_uncleeyeblink,
  mouth: 2,
  beats: [7, 16],
  moves: {
    face: { x: -24.2, y: -156.4, turn: -6 },
    eyes: { x: -21.3, y: -150.9, turn: -6 },
    mouth: { x: -21.6, y: -125.2, turn: -6 },
    leftForearm: { y: 6.2, scaleY: 1.02 },
    rightForearm: { y: 13.9, scaleY: 1.02 },
    leftPalm: { y: 40.6 },
    rightPalm: { y: 61.3 },
    rightArm: { y: -47, scaleY: 1.02 },
    leftArm: { y: -48.8, scaleY: 1.02 },
    body: { y: 183.6, scaleY: 1.01 },
  },
};

interface Change<Held extends string> {
  /** Parts that lie otherwise than at rest. */
  readonly pose?: Moves<SittingPart>;
  /** What he holds. */
  readonly holds?: Readonly<Record<Held, Layer>>;
  readonly order?: readonly (Held | SittingPart)[];
  readonly moves?: Moves<Held | SittingPart>;
}

/** He sits in a mood; `change` tells what is different. */
export function sitting<Held extends string = never>(mood: Mood, change: Change<Held> = {}) {
  const { pose = {}, holds, order = SITTING, moves } = change;
  const parts = { ...posed(sittingUncle(mood.eyes, mood.mouth), pose), ...holds } as Record<Held | SittingPart, Layer>;
  return swaying(parts, order, mood.beats, { ...mood.moves, ...moves } as Moves<Held | SittingPart>);
}
