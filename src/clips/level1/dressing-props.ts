import { clip, Mask, place } from '../clip.ts';
import { prop } from '../families.ts';
import { rests } from '../scripts.ts';
import { pressArea } from '../shared/pointers.ts';

// What Mirel puts on, the comb, and what stands about them; and the same things as they are carried.

export const Mc_comb = prop(2, {
  0: [
    pressArea(-43.4, -14.3, 86.4, 28.3),
    place('_79', { x: -35, y: -11, scale: 0.346 }),
    place('_80', { x: -36, y: -8, scale: 0.346 }),
  ],
  1: [],
});
export const Mc_combcopy = clip({ layers: [place('_28', { x: 37.7, y: -11, scale: 0.457, mirror: true })] });

export const Mc_Shoes = clip({
  layers: [pressArea(-44.1, -51.6, 109, 106), place('_78', { x: -44, y: -33, scale: 0.59 })],
  scripts: { 0: rests },
});
export const Mc_Shoescopy = clip({
  layers: [
    place('_68', { x: -46.2, y: -29.8, scale: 0.414, turn: 1.7 }),
    place('_68', { x: 47.4, y: -30, scale: 0.414, mirror: true, turn: -1.7 }),
  ],
});

export const dress = prop(2, {
  0: [place('_175', { x: -20, y: -20, scale: 0.344 }), place('_176', { x: -25, y: -20, scale: 0.34 })],
});
/** The picture of the dress has her neck in it. */
const WITHOUT_NECK = 'M-30-33H-5.2C-4.4-29.5-2.6-26-.1-25.2C2.4-26 4.2-29.5 5-33H30V34H-30Z';
export const dressdrag = clip({
  layers: [
    place('_64', { x: -21, y: -32, scale: 0.387 }).within(new Mask(WITHOUT_NECK)),
    place('_65', { x: 10.1, y: -27.4, scale: 0.148, turn: -11.5 }),
    place('_65', { x: -10.8, y: -27.2, scale: 0.143, mirror: true, turn: 8.7 }),
  ],
});

export const Mc_MirelHat = prop(2, {
  0: [
    place('_72', { x: -37.1, y: -13.6, scale: 0.21, turn: -3.4 }),
    place('_67', { x: -35.5, y: 2.6, scale: [0.289, 0.27], turn: -3.2 }),
  ],
  1: [],
});
export const Mc_MirelHatdrag = clip({ layers: [place('_72', { x: -56.7, y: -21.1, scale: 0.319, turn: -3.2 })] });

const bagInside = () => place('_181', { x: -84, y: -43, scale: 0.585 });
const lid = () => place('_179', { x: -75, y: -49, scale: 0.589 });
const open = () => place('_180', { x: -91, y: -50, scale: 0.601 });
/** Closed, open with clothes in it, and open. */
export const bag119 = prop(3, {
  0: [place('_177', { x: -266, y: -50, scale: 0.608 }), place('_178', { x: -90, y: -50, scale: 0.596 }), bagInside()],
  1: [
    lid(),
    place('_182', { x: -65, y: -35, scale: 0.343 }),
    place('_183', { x: 9, y: -31, scale: 0.351 }),
    open(),
    bagInside(),
  ],
  2: [lid(), open(), bagInside()],
});

export const Mc_Cupboard = prop(2, {
  0: place('_173', { x: -51, y: -49, scale: 0.593 }),
  1: place('_174', { x: 50, y: -49, scale: 0.595 }),
});
