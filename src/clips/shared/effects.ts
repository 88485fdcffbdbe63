import type { Definition } from '../../stage/index.ts';
import { clip, leaf, place } from '../clip.ts';
import { b1, Mc_Baloon11, sg10, sg12, sg061, sg071, sg081, sg091, sg101, sg111, sg121 } from './scenery-leaves.ts';

// Smoke, flying seed and hearts.

export const sg06 = leaf('_113', 0.336, { x: -25, y: -33 });
export const sg07 = leaf('_112', 0.41, { x: -31, y: -31 });
export const sg08 = leaf('_113', [0.287, 0.338], { x: 32.7, y: -23.1, turn: 91.8 });
export const sg09 = leaf('_112', 0.368, { x: -27, y: -27 });
export const sg11 = leaf('_113', 0.317, { x: -38.5, y: -7.5, turn: -33.7 });

type Puff = '06' | '07' | '08' | '09' | '10' | '11' | '12';
type Key = readonly [beat: number, x: number, y: number, scale: number, alpha: number];

const OVER = -165;
/** Front to back. A puff swells and drifts outward while it fades; some then come back small. */
const PUFFS: readonly (readonly [puff: Puff, turn: number, start: Key, ...later: Key[]])[] = [
  [
    '07',
    OVER,
    [0, 43, -21.9, 0.944, 0.879],
    [6, 49.3, -23.8, 1.56, 0],
    [7, 28.7, -18, 0.36, 0.199],
    [11, 32.9, -19.1, 0.54, 0],
  ],
  ['08', OVER, [0, 20.3, 35.3, 0.761, 1], [3, 21.5, 38.1, 0.91, 1], [9, 24, 43.6, 1.56, 0], [11, 16.9, 27.9, 0.36, 0]],
  [
    '09',
    OVER,
    [0, -10.9, 31.2, 0.944, 0.879],
    [6, -12.5, 34.5, 1.56, 0],
    [7, -7.1, 24, 0.36, 0.199],
    [11, -8.3, 26.1, 0.54, 0],
  ],
  [
    '10',
    OVER,
    [0, -37.2, 24.1, 0.761, 1],
    [3, -39.4, 25, 0.91, 1],
    [5, -39.9, 25.2, 0.94, 0.879],
    [9, -43.8, 26.8, 1.56, 0],
    [11, -31.1, 21.5, 0.36, 0],
  ],
  ['12', OVER, [0, 32.5, 11.7, 0.761, 1], [3, 31.9, 13.5, 0.91, 1], [11, 31.3, 17, 1.56, 0]],
  [
    '11',
    OVER,
    [0, 5.5, -19.4, 1.314, 0.379],
    [2, 5.1, -19.9, 1.56, 0],
    [3, 9.3, -15.6, 0.36, 0.199],
    [8, 8.2, -16.7, 0.58, 1],
    [11, 7.7, -17.3, 0.69, 0],
  ],
  [
    '06',
    OVER,
    [0, -36.3, -10.5, 0.761, 1],
    [3, -41.8, -11.4, 0.91, 1],
    [9, -47.6, -13, 1.2, 0],
    [11, -4.5, -0.7, 0.36, 0],
  ],
  ['08', 0, [0, -15.3, -22.6, 0.616, 1], [7, -25, -32.6, 0.91, 1], [11, -29.5, -37.7, 1.28, 0]],
  ['12', 0, [0, -28.2, 0.7, 0.36, 0.199], [6, -31.4, -1.3, 0.58, 1], [11, -35, -3.4, 0.83, 0]],
  ['06', 0, [0, 29.4, 1, 0.36, 0.199], [6, 34, 1, 0.58, 1], [11, 39.2, 0.9, 0.83, 0]],
];

/** `frameOf` tells the frame of each of the twelve beats. */
const billows = (parts: Readonly<Record<Puff, Definition>>, frameOf: (beat: number) => number) =>
  PUFFS.map(([puff, turn, [, x, y, scale, alpha], ...later]) => {
    const layer = place(parts[puff], { x, y, scale, turn, alpha });
    for (const [beat, x, y, scale, alpha] of later) layer.to(frameOf(beat), { x, y, scale, alpha });
    return layer;
  });

const puffs = billows(
  { '06': sg06, '07': sg07, '08': sg08, '09': sg09, '10': sg10, '11': sg11, '12': sg12 },
  (beat) => beat,
);
export const Smoke = clip({
  frames: 12,
  layers: [
    ...puffs.slice(0, 4),
    place('_113', { x: 0.3, y: -7.9, scale: 0.309, turn: -26.7 }).during([0, 2]),
    ...puffs.slice(4),
  ],
});

/** The same at a slower pace. */
const SLOWER = [0, 1, 3, 4, 6, 7, 8, 9, 10, 12, 13, 14];
export const Smoke1 = clip({
  frames: 15,
  layers: billows(
    { '06': sg061, '07': sg071, '08': sg081, '09': sg091, '10': sg101, '11': sg111, '12': sg121 },
    (beat) => SLOWER[beat] ?? 0,
  ),
});

/** Numbers from 0 to 1 that lie apart from each other without a pattern that the eye could find. */
const spread = (i: number, step: number) => (i * step) % 1;

/** Seed thrown from the hand: the grains fan out and fall. */
export const Symbol15 = clip({
  frames: 30,
  layers: Array.from({ length: 36 }, (_, i) => {
    const across = spread(i, 0.618);
    const down = spread(i * i, 0.377);
    return place(b1, { x: 82.2, y: -126.3, scale: 0.729 })
      .to(9, { x: 31.8 + 37.9 * across, y: -78.8 + 33.4 * down })
      .to(29, { x: -80.2 + 121.9 * across, y: 27 + 107.4 * down });
  }),
});

/** Seed on the ground. */
export const Symbol15copy = clip({
  layers: [place('Bitmap21', { x: -178.4, y: 36.5, scale: 0.354 }), place('_325', { x: -83, y: 386, scale: 0.603 })],
});

const heart = () => place(Mc_Baloon11, { x: -1, y: 0.7, scale: [0.145, 0.111], skew: [-21, -30.4] });
const GONE = { x: -161, y: -243.3, scale: [0.14, 0.11], skew: [-51, -49.1], alpha: 0 } as const;

/** Two hearts rise and fade, one after the other. */
export const Heart001 = clip({
  frames: 83,
  layers: [
    heart()
      .during([10])
      .wait(10)
      .to(31, { x: -30.9, y: -42.1, scale: [0.26, 0.2], skew: [-64, -61.3] })
      .to(51, { x: -100.3, y: -81, scale: [0.28, 0.22], skew: [-46.7, -43.1] })
      .to(69, { x: -96.8, y: -167.8, skew: [9.5, 2.6], alpha: 0.512 })
      .to(82, GONE),
    heart()
      .to(20, { x: -50.3, y: -50.6, scale: [0.26, 0.2], skew: [-64, -61.3] })
      .to(43, { x: -106.6, y: -116.7, scale: [0.42, 0.33], skew: [-1.7, -4.1] })
      .to(62, { x: -101.5, y: -193.4, scale: [0.28, 0.22], skew: [-11.5, -17.3], alpha: 0.512 })
      .to(82, GONE),
  ],
});

export const Heart01 = Heart001;

/** Behind a laughing head: they come up on both sides of it. */
export const risingHearts = () => [
  place(Heart001, { x: -40, y: -85, scale: 0.9 }),
  place(Heart001, { x: 35, y: -95, scale: 0.8, mirror: true, starts: 12 }),
  place(Heart001, { x: -20, y: -120, scale: 0.6, turn: 15, starts: 18 }),
  place(Heart001, { x: 45, y: -60, scale: 0.65, mirror: true, turn: -12, starts: 5 }),
];
