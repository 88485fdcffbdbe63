import type { Definition } from '../../stage/index.ts';
import { clip, type Layer, Mask, type Placing, place } from '../clip.ts';
import { type Arm, type Path, reach } from './reach.ts';
import { Symbol77 } from './scenery-leaves.ts';
import { mc_uncleeyeblink } from './uncle-face.ts';
import { standingUncle } from './uncle-standing.ts';

// The standing uncle at work: his hands go where they are needed, and his arms follow.

type Spot = readonly [x: number, y: number];
type Uncle = ReturnType<typeof standingUncle>;

const rightArm = ({ rightArm, rightForearm, rightPalm }: Uncle, held: readonly Layer[]): Arm => ({
  pieces: [rightArm, rightForearm, rightPalm, ...held],
  joints: [
    [37, -83],
    [37.3, -44],
    [37.8, -6.3],
  ],
  steady: true,
});
const leftArm = ({ leftArm, leftForearm, leftPalm }: Uncle, held: readonly Layer[]): Arm => ({
  pieces: [leftArm, leftForearm, leftPalm, ...held],
  joints: [
    [-32.9, -83.2],
    [-32.5, -47],
    [-41.9, -14.4],
  ],
  steady: true,
});

const NECK: Spot = [-3, -105];
/** Where he bends; this side of him stays joined. */
const WAIST: Spot = [28, -6];
/** His body, parted along the seam of his dungarees. */
const CHEST = new Mask('M-70-120H70V-8Q0 7-70-9Z');
const HIPS = new Mask('M-70 170V-9Q0 2 70-12V170Z');

interface Work {
  readonly frames: number;
  readonly right: Path;
  readonly left?: Path;
  /** What his right hand holds, as it would hang there. */
  readonly holds?: readonly Layer[];
  /** What his left hand carries. */
  readonly carries?: readonly Layer[];
  /** He holds it with both hands in front of him. */
  readonly both?: boolean;
  /** Which pictures his hands show. */
  readonly palms?: Partial<Record<'right' | 'left', Readonly<Record<number, number>>>>;
  /** The eyes with which he looks at somebody meanwhile. */
  readonly looks: readonly [eyes: Definition, first: number, last: number];
  /** How far his head turns. */
  readonly head?: Readonly<Record<number, number>>;
  /** How far he bends aside, head and all. */
  readonly bends?: Readonly<Record<number, number>>;
}

/** The uncle as he works where he stands. */
export function workingUncle(work: Work) {
  const { frames, right, left = {}, holds = [], carries = [], both, palms = {}, looks, head = {}, bends } = work;
  const uncle = standingUncle(mc_uncleeyeblink);
  const [eyes, first, last] = looks;
  const watching = standingUncle(eyes).eyes.during([first, last]);
  uncle.eyes.during([0, first - 1], [last + 1]);
  reach(rightArm(uncle, holds), right);
  reach(leftArm(uncle, carries), left);
  uncle.rightPalm.poses(palms.right ?? {});
  uncle.leftPalm.poses(palms.left ?? {});
  const heads = [uncle.eyes, watching, uncle.mouth, uncle.face];
  for (const [frame, dturn] of Object.entries(head)) {
    for (const part of heads) part.to(Number(frame), { dturn, about: NECK });
  }
  const torso = bends ? [place(clip({ layers: [uncle.body.within(CHEST)] }))] : [uncle.body];
  for (const [frame, dturn] of Object.entries(bends ?? {})) {
    for (const part of [...heads, ...torso]) part.to(Number(frame), { dturn, about: WAIST });
  }
  const leftHand = [uncle.leftForearm, uncle.leftPalm, ...carries];
  const layers = [uncle.rightForearm, uncle.rightPalm, ...holds, uncle.rightArm, ...heads, ...torso, uncle.leftArm];
  layers.splice(both ? 2 : layers.length, 0, ...leftHand);
  if (bends) layers.push(standingUncle(eyes).body.within(HIPS));
  return clip({ frames, layers });
}

/** Something in his hand that fades until it is gone on a frame. */
export const putAway = (thing: Layer, gone: number, how: Placing) =>
  place(clip({ frames: gone + 1, layers: [thing.wait(gone - 3).to(gone, { alpha: 0 })] }), { ...how, once: 0 });

const FEET: Spot = [0, 140];

interface Step {
  /** Where his feet go, and how large he is there. */
  readonly to: Placing;
  /** When he is there, turns, and is back. */
  readonly frames: readonly [there: number, turns: number, back: number];
  /** How far he leans forward. */
  readonly leans?: Readonly<Record<number, number>>;
}

const SHADOW = clip({ layers: [place(Symbol77, { x: 3.3, y: 152.6 })] });

/** He lifts one foot after the other on his ways there and back. */
function striding(uncle: Definition, [there, turns, back]: Step['frames']) {
  const walks = place(uncle, { x: FEET[0], y: FEET[1], pivot: FEET, once: 0 });
  for (const [first, last] of [
    [0, there],
    [turns, back],
  ] as const) {
    const part = (quarters: number) => Math.round(first + (quarters * (last - first)) / 4);
    walks.wait(first).to(part(1), { dy: -6, dturn: 4 }).back(part(2));
    walks.to(part(3), { dy: -6, dturn: -4 }).back(last);
  }
  return clip({ frames: back + 1, layers: [walks] });
}

/** He steps up to his work, and back when it is done. */
export function stepping(uncle: Definition, { to, frames, leans = {} }: Step): Layer[] {
  const [there, turns, back] = frames;
  const stands = (layer: Definition) => place(layer, { x: FEET[0], y: FEET[1], pivot: FEET, once: 0 }).to(there, to);
  const figure = stands(striding(uncle, frames));
  for (const [frame, lean] of Object.entries(leans)) figure.to(Number(frame), { skew: [-lean, 0] });
  return [figure, stands(SHADOW)].map((layer) => layer.wait(turns).back(back));
}
