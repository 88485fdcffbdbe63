import { clip, type Layer, Mask, place } from '../clip.ts';
import { poses } from '../families.ts';
import { Fork, mashed, soup952 } from './prop-leaves.ts';

// The uncle's hands, open or closed on what they hold.

const fork = () => [
  place('_160', { x: -10, y: -13, scale: 0.114 }),
  place(Fork, { x: 12.1, y: 12.5, scale: [2.268, 1.953], skew: [61.3, -134.3] }),
  place('_159', { x: -14.3, y: -12.2, scale: 0.203, turn: -5.1 }),
];

export const mcuncleleftpalm = poses(8, {
  0: place('_135', { x: -17, y: -17, scale: 0.346 }),
  1: place('_153', { x: -15, y: -16, scale: 0.208 }),
  2: [],
  3: place('_158', { x: -11, y: -11, scale: 0.209 }),
  4: [],
  6: fork(),
  7: [place('_161', { x: 9, y: 32, scale: 0.123 }), ...fork()],
});

/** The bun, whole, with one bite and with two. */
export const buncopy = clip({
  frames: 3,
  layers: [
    place('_417', { x: -12, y: -7, scale: 0.12 }).within(
      new Mask(undefined)
        .outline(1, 'M16-10V10H-3Q0 7-4 4Q0 1-4-2Q1-5-3-10Z')
        .outline(2, 'M16-10V10H5Q8 7 4 4Q8 1 4-2Q9-5 5-10Z'),
    ),
  ],
});

const gripping = (...held: Layer[]) => [
  place('_431', { x: -17, y: -20, scale: 0.34 }),
  ...held,
  place('_432', { x: 1, y: -16, scale: 0.121 }),
];
const bun = (bites: number, x = 26.9, y = -3.7) => place(buncopy, { x, y, scale: 1.728, turn: 159.6, held: bites });
const spoon = () => place('_415', { x: 17.9, y: -9.7, scale: 0.265, turn: 60 });
const soup = place(soup952, { x: 9.6, y: 34.6, scale: [0.162, 0.142], skew: [65, -115] }).cached(
  [-71, -56, 138, 71],
  mashed,
);

export const mc_unclerightpalm = poses(12, {
  0: place('_135', { x: -15.8, y: -21.6, scale: 0.375, skew: [-82.9, 97.1] }),
  1: place('_154', { x: -17, y: -20, scale: 0.348 }),
  2: place('_157', { x: -17, y: -21, scale: 0.207 }),
  3: gripping(bun(0)),
  4: gripping(bun(1)),
  // He holds the last piece by its end, or his fist would hide it.
  5: gripping(bun(2, 32.5, -5.8)),
  6: gripping(spoon()),
  7: gripping(soup, spoon()),
  8: [],
  9: place('_268', { x: -17, y: -22, scale: 0.344 }),
  10: [place('_277', { x: -18, y: -21, scale: 0.366 }), place('_276', { x: -24, y: -1, scale: 0.593 })],
  11: place('_278', { x: -19, y: -22, scale: 0.382 }),
});

/** The glass that he drinks from, full. */
export const glass_juicing = clip({
  layers: [place('_164', { x: -13, y: -24, scale: 0.218 }), place('_163', { x: -14, y: -16, scale: 0.348 })],
});
