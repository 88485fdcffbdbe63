import { clip, place, Shape } from '../clip.ts';
import { poses } from '../families.ts';
import { hair_bow, Symbol9 } from './baby-leaves.ts';

// The pieces of Mirel when she is turned: her face, the mouth, her hair, the arms and the feet.

/** With the back of her hat on frame 1. By itself it stays bare. */
export const baby_face = clip({
  frames: 2,
  layers: [
    place('dttsyu', { x: -58.7, y: -63.6, scale: 0.559 }),
    place(Symbol9, { x: -62, y: 14, scale: 0.48, turn: -12 }).during([1]),
    place('_6', { x: -87, y: -36, scale: 0.766 }).during([1]),
  ],
  scripts: { 0: (face) => face.stop() },
});

/** Her hair with bows, or under the hat. */
export const bhair01copy = clip({
  frames: 4,
  layers: [
    place('_1', { x: -124, y: -111 }).during([2]),
    place(Symbol9, { x: -86, y: 76, scale: [0.72, 0.82], turn: -12 }).during([2, 3]),
    place(hair_bow, { x: -91.7, y: -25.1, scale: [1.243, 1.211], mirror: true, turn: -3.5 }).during([0, 1]),
    place('_3', { x: -91, y: -79, scale: 0.909 }).during([0, 0], [3]),
    place('_4', { x: -92, y: -80, scale: 0.916 }).during([1, 2]),
    place(hair_bow, { x: 75.3, y: -55.5, scale: [1.095, 1.098], mirror: true, turn: 115 }).during([0, 1]),
  ],
  scripts: { 0: (hair) => hair.stop() },
});

export const leaps34 = poses(6, {
  0: place('_7', { x: -13, y: -9, scale: [0.445, 0.453], skew: [0, -2.8] }),
  1: place('_22', { x: -22, y: -13, scale: 0.448 }),
  2: place('_19', { x: -13, y: -6, scale: 0.451 }),
  3: place('_23', { x: -11, y: -5, scale: 0.3 }),
  4: place('_32', { x: 17.7, y: -1.6, scale: 0.331, mirror: true, turn: 13.5 }),
  5: place('_90', { x: -25, y: -14, scale: 0.229 }),
});

const REST = () => place('_7', { x: 21.1, y: -9.9, scale: [0.604, 0.555], mirror: true, turn: 16.6 });
const WIDE = () => place('_22', { x: 32.4, y: -10, scale: [0.598, 0.516], mirror: true, turn: 15.4 });
const NARROW = () => place('_22', { x: 30, y: -9.7, scale: [0.56, 0.46], skew: [20.4, -164.6] });
const TALK = () => place('_32', { x: -23, y: -12, scale: 0.446 });

/** Her mouth as she talks. */
export const lipsingcopy2 = poses(70, {
  0: REST(),
  4: WIDE(),
  7: TALK(),
  11: NARROW(),
  14: REST(),
  21: TALK(),
  24: WIDE(),
  27: TALK(),
  31: REST(),
  41: WIDE(),
  44: TALK(),
  48: NARROW(),
  51: REST(),
  55: TALK(),
  58: WIDE(),
  61: TALK(),
  65: REST(),
});

export const bpaw = poses(18, {
  0: place('_13', { x: -12.8, y: -18, scale: 0.447 }),
  1: place('_18', { x: -16.1, y: -16.7, scale: 0.446 }),
  2: [],
  3: place('_26', { x: -9.9, y: -21.2, scale: 0.449 }),
  4: place('_236', { x: -18.1, y: -18.9, scale: 0.209 }),
  5: place('_91', { x: -19.7, y: -4.2, scale: 0.273, turn: -65.8 }),
  6: place('_206', { x: -9.3, y: -19.7, scale: 0.121 }),
  7: place('_201', { x: -16.8, y: -18.5, scale: 0.206 }),
  8: place('_18', { x: -5.7, y: -18.2, scale: 0.463, turn: 77.2 }),
  9: place('_237', { x: -9.9, y: -19.6, scale: 0.209 }),
  10: [],
  11: place('_91', { x: -19.7, y: -16.5, scale: 0.259 }),
  12: [],
  13: place('_33_', { x: -11, y: -20.5, scale: 0.46 }),
  14: place('_17', { x: -18.7, y: -15.2, scale: 0.453, turn: -3 }),
  15: [],
  16: place('_31', { x: -9.6, y: -19.5, scale: 0.457 }),
  17: place('_92', { x: -10.6, y: -18.6, scale: 0.208 }),
});

/** Closes the forearm where it is bent, away from the upper arm. */
const elbow = new Shape([{ path: 'M-.9-23.2Q2-24.6 5-23', stroke: '#a5583a', width: 2.7 }]);
export const bhand = poses(4, {
  0: place('_12', { x: -11, y: -24, scale: 0.555 }),
  1: [place(elbow), place('_43', { x: -9.6, y: -25.9, scale: 0.319, turn: 5 })],
  2: [],
  3: place('_12', { x: -11.4, y: -23.4, scale: 0.555, turn: -0.9 }),
});

export const barm = poses(6, {
  0: [],
  1: place('_27', { x: -10, y: -25, scale: 0.445 }),
  2: [],
  4: place('_11', { x: -12, y: -26, scale: 0.556 }),
  5: [
    place('_193', { x: -14, y: -29, scale: 0.205 }),
    place('_66', { x: 11, y: -27.6, scale: [0.327, 0.285], mirror: true, turn: -2.7 }),
  ],
});

/** Her feet, far and near: bare in house shoes, and in boots. */
export const babylegL_1 = poses(10, {
  0: [],
  3: place('_16', { x: -6, y: -7, scale: 0.452 }),
  4: place('_15', { x: -6, y: -8, scale: 0.443 }),
  5: [],
  8: place('_191', { x: -6, y: -24, scale: 0.351 }),
  9: place('_192', { x: -7, y: -24, scale: 0.353 }),
});

/** Her feet in the high chair. */
export const babylegL = poses(10, {
  0: [],
  3: place('Bitmap36', { x: -5.8, y: -7.3, scale: 0.5 }),
  4: place('Bitmap16', { x: -6.4, y: -8.8, scale: 0.5 }),
  5: [],
});
