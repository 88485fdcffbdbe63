import { adjust, clip, place, Shape } from '../clip.ts';
import { poses } from '../families.ts';
import { Symbol9, Symbol24 } from './baby-leaves.ts';
import { soup952 } from './prop-leaves.ts';

// The pieces of Mirel's front view. Bodies hold them at a frame and bend the arms about the joints.

export const Babyface1 = poses(2, {
  0: [
    place(Symbol9, { x: -100.4, y: -60.7 }),
    place(Symbol24, { x: 96.5, y: -63.8 }),
    place('_36', { x: -97, y: -92 }),
  ],
  1: [
    place('_38', { x: -123, y: -130, scale: 0.986 }),
    place('_36', { x: -97, y: -92 }),
    place('_39', { x: -122, y: -49 }),
  ],
});

/** Her face as she drinks. */
export const Babyface1copy = poses(2, {
  0: place('_118', { x: -136, y: -107 }),
  1: place('_119', { x: -125, y: -131 }),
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
  place('_428', { x: -12, y: -15, scale: 0.207 }),
  place('_415', { x: -4.1, y: -19.8, scale: 0.345, skew: [-43.5, 136.5] }),
  place('_429', { x: -13, y: -15, scale: 0.207 }),
];

/** A hand opened to throw. */
const openHand = new Shape([
  {
    path: 'M-11-13C-14-6-13 4-9 9C-4 14 6 14 10 8C14 2 13-8 9-14C3-18-7-18-11-13Z',
    fill: {
      circles: [-2, -3, 0, -2, -3, 17],
      stops: [
        [0, '#FCE2D5'],
        [0.329, '#FBDBCF'],
        [1, '#F5B2A9'],
      ],
    },
    stroke: 'rgba(102,0,0,0.302)',
    width: 1,
    fixedWidth: true,
  },
]);

export const c_finger = poses(16, {
  0: place('_44', { x: -13, y: -16, scale: 0.358 }),
  1: place('_75', { x: -21, y: -17, scale: 0.207 }),
  2: place('_126', { x: -15, y: -16, scale: 0.207 }),
  3: place('_57', { x: -17, y: -15, scale: 0.207 }),
  4: place('_70', { x: -16, y: -15, scale: 0.207 }),
  5: place('_74', { x: -16, y: -21, scale: 0.207 }),
  6: [],
  7: place('_195', { x: -17, y: -15, scale: 0.207 }),
  8: place('_235', { x: -16.8, y: -11.4, scale: 0.156, turn: -1 }),
  9: [],
  10: place('_125', { x: -17, y: -14, scale: 0.207 }),
  11: [],
  13: spoonInHand(),
  14: [
    place(soup952, { x: -10.4, y: 38.1, scale: [0.21, 0.184], turn: -49.3 }).cached(
      [-71, -56, 138, 71],
      adjust({ brightness: 41, contrast: -11, saturation: 21 }),
    ),
    ...spoonInHand(),
  ],
  15: place(openHand),
});

export const hand = poses(7, {
  0: [],
  1: place('_43', { x: -13, y: -27, scale: 0.355 }),
  2: [],
  3: place('_117', { x: -14, y: -28, scale: 0.365 }),
  4: place('_56', { x: -15, y: -28, scale: 0.369 }),
  5: [],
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
