import type { Gradient } from '../../stage/index.ts';
import { clip, place, Shape } from '../clip.ts';
import { poses } from '../families.ts';
import { Symbol9, Symbol24 } from './baby-leaves.ts';
import { mashed, soup952 } from './prop-leaves.ts';

// The pieces of Mirel's front view. Bodies hold them at a frame and bend the arms about the joints.

/** Her bunches, tied low enough for the hat. */
export const lowBunches = clip({
  layers: [
    place(Symbol9, { x: -107, y: 50, scale: 0.78, turn: -18 }),
    place(Symbol24, { x: 107, y: 50, scale: 0.78, turn: 18 }),
  ],
});

export const Babyface1 = poses(2, {
  0: [
    place(Symbol9, { x: -100.4, y: -60.7 }),
    place(Symbol24, { x: 96.5, y: -63.8 }),
    place('_36', { x: -97, y: -92 }),
  ],
  1: [
    place('_38', { x: -123, y: -130, scale: 0.986 }),
    place('_36', { x: -97, y: -92 }),
    place(lowBunches),
    place('_39', { x: -122, y: -49 }),
  ],
});

/** Her face as she drinks. */
export const Babyface1copy = poses(2, {
  0: place('_118', { x: -136, y: -107 }),
  1: [place('_119', { x: -125, y: -131 }), place(lowBunches)],
});

export const Babymouth01 = poses(12, {
  0: place('_63', { x: -23, y: -12, scale: 0.209 }),
  1: place('_40', { x: -30, y: -13, scale: 0.339 }),
  2: [],
  4: place('_55', { x: -23, y: -12, scale: 0.204 }),
  5: place('_433', { x: -23, y: -11, scale: 0.205 }),
  6: place('_257', { x: -19, y: -12, scale: 0.202 }),
  7: place('_54', { x: -42, y: -19, scale: 0.35 }),
  8: place('_121', { x: -20, y: -12, scale: 0.203 }),
  9: place('_200', { x: -29, y: -13, scale: 0.346 }),
  10: [],
});

/** Her mouth as she talks. */
export const lipsing1 = poses(22, {
  0: place('_40', { x: -29, y: -13, scale: 0.334 }),
  4: place('_322', { x: -27, y: -12, scale: 0.322 }),
  8: place('_32', { x: 25, y: -10, scale: [0.571, 0.503], mirror: true }),
  12: place('_40', { x: -29, y: -13, scale: 0.334 }),
  16: place('_32', { x: 21.2, y: -12, scale: [0.502, 0.556], mirror: true }),
});

const spoonInHand = () => [
  place('_428', { x: -11.3, y: -21.4, scale: 0.207 }),
  place('_415', { x: -5.5, y: -19.8, scale: 0.345, skew: [-43.5, 136.5] }),
  place('_429', { x: -11.3, y: -21.4, scale: 0.207 }),
];

const THUMB = 'M-5.5 5.5L-11 6.7A2.3 2.3 0 0 0-11 11.3L-6.5 11.6';
const FINGERS =
  'L-9.6 18.9A2.3 2.3 0 0 0-5.4 21.1L-2.7 16L-2.8 22A2.3 2.3 0 0 0 1.8 22L1.9 16L4.3 20.9A2.3 2.3 0 0 0 8.6 19L6.2 13.6L9.8 16.9A2.3 2.3 0 0 0 12.8 13.3L7 8';
const roundly = (x: number, y: number, r: number, light: string, middle: string): Gradient => ({
  circles: [x, y, 0, x, y, r],
  stops: [
    [0, light],
    [0.329, middle],
    [1, '#F5B2A9'],
  ],
});
const downwards = (from: number, to: number, last = '#F5B2A9'): Gradient => ({
  line: [0, from, 0, to],
  stops: [
    [0, '#FDE7DA'],
    [1, last],
  ],
});
const line = { stroke: 'rgba(102,0,0,0.302)', width: 1, fixedWidth: true };

/** A hand opened to throw: palm, wrist, thumb and fingers, and the balls of the hand over them. */
const openHand = new Shape([
  { path: `M-5.5 5.5L-6.5 11.6${FINGERS}L5.5 3Z`, fill: roundly(0, 9, 22, '#FCE2D5', '#FBDBCF') },
  { path: 'M-5.5 7V-2C-5-6 5-6 5.5-2V7Z', fill: roundly(0, 1, 16, '#FDE7DA', '#FDE7DA') },
  { path: `${THUMB}Z`, fill: downwards(4, 16) },
  { path: `M-6.5 11.6${FINGERS}Z`, fill: downwards(8, 26, '#FAD5C9') },
  { path: `M-5.5-2V5.5${THUMB.slice(8)}${FINGERS}C6 5 5.5 2 5.5-2`, ...line },
  { path: 'M-5 6C-2 6-1 10-4 13C-6 12-7 8-5 6Z', fill: downwards(2, 20) },
  { path: 'M1 7C5 6 6 10 3 13C0 13-1 9 1 7Z', fill: roundly(3, 10, 12, '#FCE2D5', '#FBDBCF') },
  { path: 'M-3 13.5C0 15 3 14 4.5 12', ...line },
]);

export const c_finger = poses(16, {
  0: place('_44', { x: -9.9, y: -20, scale: 0.358 }),
  1: place('_75', { x: -15.8, y: -24.7, scale: 0.207 }),
  2: place('_126', { x: -14.1, y: -21, scale: 0.207 }),
  3: place('_57', { x: -14, y: -20.9, scale: 0.207 }),
  4: place('_70', { x: -12, y: -21.1, scale: 0.207 }),
  5: place('_74', { x: -14.1, y: -25.3, scale: 0.207 }),
  6: [],
  7: place('_195', { x: -12.3, y: -21.3, scale: 0.207 }),
  8: place('_235', { x: -13.3, y: -20.2, scale: 0.156, turn: -1 }),
  9: [],
  10: place('_125', { x: -12.2, y: -22.3, scale: 0.207 }),
  11: [],
  13: spoonInHand(),
  14: [
    place(soup952, { x: -11.8, y: 38.1, scale: [0.21, 0.184], turn: -49.3 }).cached([-71, -56, 138, 71], mashed),
    ...spoonInHand(),
  ],
  15: place(openHand, { x: 4.5, y: -11, turn: 18 }),
});

const forearm = () => place('_43', { x: -13, y: -27, scale: 0.355 });
/** Closes the forearm where it is bent, away from the upper arm. */
const elbow = new Shape([{ path: 'M-2.2-25.4Q.8-26.8 3.8-25.7', stroke: '#a5583a', width: 3 }]);
export const hand = poses(7, {
  0: [],
  1: forearm(),
  2: [],
  3: place('_117', { x: -14, y: -28, scale: 0.365 }),
  4: place('_56', { x: -15, y: -28, scale: 0.369 }),
  5: [],
  6: [place(elbow), forearm()],
});

/** The upper arms: bare, and with the sleeve of her dress. */
export const Babyhand01copy = clip({
  frames: 2,
  layers: [place('_65', { x: -17, y: -32, scale: 0.348 }).during([1]), place('_42', { x: -14, y: -30, scale: 0.356 })],
});
export const babyhand02copy = clip({
  frames: 2,
  layers: [
    place('_65', { x: 17.7, y: -27.7, scale: 0.348, mirror: true, turn: 1 }).during([1]),
    place('_42', { x: 14.1, y: -23.2, scale: 0.346, mirror: true, turn: 2.7 }),
  ],
});

export const B_leg3 = poses(6, {
  0: [],
  1: place('_53', { x: -5, y: -8, scale: 0.204 }),
  2: [],
  5: place('_71', { x: -13, y: -26, scale: 0.348 }),
});
