import { clip, Mask, type PictureId, type Placing, place } from '../clip.ts';
import { eyedrops } from './baby-eyes-front.ts';
import { eyedropshspe01 } from './baby-leaves.ts';

// Mirel's eyes when her face is turned: a far one and a near one, which her bodies mirror. Both blink together.

type Lid = readonly [picture: PictureId, how: Placing];
type Point = readonly [x: number, y: number];

interface Side {
  open: Lid;
  half: Lid;
  shut: Lid;
  /** What the pupil is seen through. */
  opening: string;
  halfOpening: string;
  pupil: Placing;
  tear: Placing;
  /** The brow at rest and how it dips with the lids, for a calm and a tense face. */
  calm: readonly [brow: Placing, half: Placing, shut: Placing];
  tense: readonly [brow: Placing, half: Placing, shut: Placing];
}

const NEAR_LID = { x: -34.7, y: -37.9, scale: [0.415, 0.38] } as const;
const NEAR: Side = {
  open: ['_07', NEAR_LID],
  half: ['_08', NEAR_LID],
  shut: ['_09', NEAR_LID],
  opening:
    'M-10.9 8.1C-10.9 -1.6 -3.9 -7.1 5.5 -7.1C14.9 -7.1 21.4 -1.6 21.4 7.4C21.4 16.5 14.1 21.3 5.5 21.3C-3.1 21.3 -10.9 16.5 -10.9 8.1Z',
  halfOpening:
    'M-11 11.1C-9.3 2.2 -3.4 -1.2 5.5 -1.2C14.2 -1.2 19.5 2.2 21.5 8.9C20.9 17 14.2 21.5 5.5 21.5C-3.2 21.5 -11 17 -11 11.1Z',
  pupil: { x: 6.3, y: -11.5, scale: [0.304, 0.28], turn: 45 },
  tear: { x: 4.9, y: 23.6 },
  calm: [{ x: -8.5, y: -42.2, scale: [0.163, 0.15], skew: [4.9, 4.1] }, { dy: 2.6 }, { dy: 3.8 }],
  tense: [
    { x: -7.7, y: -30.6, scale: [0.163, 0.15], flip: true, turn: -10.8 },
    { dx: -0.1, dy: 0.7 },
    { dx: 0.2, dy: 3.6 },
  ],
};

const FAR: Side = {
  open: ['_33', { x: 27.4, y: -28.3, scale: [0.528, 0.494], skew: [0.5, 179.6] }],
  half: ['_34', { x: 27.1, y: -29, scale: [0.532, 0.495], skew: [-0.2, 178.7] }],
  shut: ['_35', { x: 26.9, y: -29.4, scale: [0.537, 0.498], skew: [-1.1, 178.5] }],
  opening:
    'M-9.9 8.1C-9.9 -1.6 -4.2 -7.1 3.6 -7.1C11.4 -7.1 16.8 -1.6 16.8 7.4C16.8 16.5 10.8 21.3 3.6 21.3C-3.5 21.3 -9.9 16.5 -9.9 8.1Z',
  halfOpening:
    'M-9.5 11.1C-8.2 2.2 -3.6 -1.2 3.5 -1.2C10.3 -1.2 14.5 2.2 16 8.9C15.6 17 10.3 21.5 3.5 21.5C-3.3 21.5 -9.5 17 -9.5 11.1Z',
  pupil: { x: 6.8, y: -11.7, scale: [0.309, 0.288], skew: [-36.9, 145.8] },
  tear: { x: 4, y: 22.9 },
  calm: [
    { x: -9.1, y: -42.6, scale: [0.165, 0.169], skew: [2.4, 0.3] },
    { dx: -0.2, dy: 1.2 },
    { dx: -0.6, dy: 3.6 },
  ],
  tense: [{ x: -8.7, y: -32.5, scale: [0.165, 0.169], flip: true, turn: -3.3 }, { dy: 0.4 }, { dx: 0.7, dy: 2.4 }],
};

interface Eye {
  frames?: number;
  /** Where the pupil is, if not straight ahead, and where it goes from a frame on. */
  look?: Point;
  glances?: Readonly<Record<number, Point>>;
  tense?: boolean;
  tear?: boolean;
  /** The pupil sinks with the lid. */
  sinks?: boolean;
}

function eye(side: Side, { frames = 40, look, glances = {}, tense = false, tear = false, sinks = false }: Eye = {}) {
  const [half, shut, open] = [4, 7, 10];
  const [brow, dip, deep] = tense ? side.tense : side.calm;
  const opening = new Mask(side.opening)
    .outline(half, side.halfOpening)
    .outline(shut, undefined)
    .outline(open, side.opening);
  const pupil = place('_010', { ...side.pupil, ...(look && { x: look[0], y: look[1] }) })
    .during([0, shut - 1], [open])
    .within(opening);
  if (sinks) pupil.set(half, { dy: 1 }).set(open, { dy: 0 });
  for (const [frame, [x, y]] of Object.entries(glances)) pupil.set(Number(frame), { x, y });
  return clip({
    frames,
    layers: [
      ...(tear ? [place(eyedropshspe01, side.tear)] : []),
      place('_011', brow).set(half, dip).set(shut, deep).set(open, { dx: 0, dy: 0 }),
      pupil,
      place(...side.open).during([0, half - 1], [open]),
      place(...side.half).during([half, shut - 1]),
      place(...side.shut).during([shut, open - 1]),
    ],
  });
}

export const Eyebkink001 = eye(FAR);
export const Eyeblink002 = eye(NEAR, { sinks: true });
export const Eyebkink001lookuncle = eye(FAR, { look: [0.5, -15.8] });
export const Eyeblink002lookatuncle = eye(NEAR, { look: [11.3, -17.7] });
export const Eyebkink001think = eye(FAR, { look: [2, -23] });
export const Eyeblink002think = eye(NEAR, { look: [9.4, -22.5] });
export const Eyebkink001henhouse = eye(FAR, { look: [13.8, -7.5] });
export const Eyeblink002athenhouse = eye(NEAR, { look: [-2.7, -8.5] });
export const Eyebkink001lookdoll = eye(FAR, { look: [6.6, -9.3] });
export const Eyeblink002lookatdoll = eye(NEAR, { look: [6, -7] });
export const Eyebkinksobbing = eye(FAR, { tense: true, tear: true });
export const Eyeblinksobbing1 = eye(NEAR, { tense: true, tear: true });

/** A glance to one side and to the other, each by way of a half one. */
const glancing = (ahead: Point, halfLeft: Point, left: Point, halfRight: Point, right: Point) => ({
  frames: 75,
  glances: { 16: halfLeft, 19: left, 29: halfLeft, 32: ahead, 42: halfRight, 46: right, 57: halfRight, 60: ahead },
});
const FAR_GLANCES = glancing([6.8, -11.7], [2.4, -12.2], [-1.9, -12.6], [11.1, -11.3], [15.5, -10.8]);
const NEAR_GLANCES = glancing([6.3, -11.5], [9.6, -11.3], [15.1, -11.1], [1.9, -11.7], [-3.6, -11.9]);
export const Eyebkinkwatch = eye(FAR, FAR_GLANCES);
export const Eyeblinkwacth1 = eye(NEAR, NEAR_GLANCES);
export const Eyebkinkwatchtense = eye(FAR, { ...FAR_GLANCES, tense: true });
export const Eyeblinkwacthtense1 = eye(NEAR, { ...NEAR_GLANCES, tense: true });

/** Shut, with tears flying. */
const crying = (stream: Placing) =>
  clip({
    layers: [
      place(eyedrops, { scale: 0.774, ...stream }),
      place('_21', { x: -6, y: -28, scale: 0.313 }),
      place('_20', { x: -25, y: -27, scale: 0.446 }),
    ],
  });
export const Eye02copy = crying({ x: -15.6, y: 18.3, mirror: true, turn: 14.5 });
export const Eye01copy = crying({ x: -15.6, y: 17.8, mirror: true, turn: 20.3 });
