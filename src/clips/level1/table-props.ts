import { clip, halo, place, tint } from '../clip.ts';
import { prop } from '../families.ts';
import { rests } from '../scripts.ts';
import { pressArea } from '../shared/pointers.ts';
import { Fork, Glass, mc_plate, mc_platecopy, OMLETE } from '../shared/prop-leaves.ts';

// Breakfast: what stands about, and the same things as they are carried.

const plate = () => place(mc_plate, { y: -0.9, scale: 0.81 });

const omeletteShadow = () => place('_67', { x: -25, y: -7, scale: [0.198, 0.288] });
export const Mc_omletplate = prop(2, {
  0: [
    place(Fork, { x: 10.9, y: -1.7, turn: 4.5 }).cached([-16, -11, 34, 24], halo([0, 0, 0], 0, { dx: 1, dy: 1 })),
    place(OMLETE, { x: -0.7, y: -1.4, scale: [1.038, 0.671] }),
    plate(),
    omeletteShadow(),
  ],
  1: [plate(), omeletteShadow()],
});
export const Mc_omletplatecopy2 = prop(2, {
  0: [
    place(Fork, { x: 13.3, y: -2.1, scale: 1.225, turn: 4.5 }),
    place(OMLETE, { x: -0.8, y: -1.5, scale: [1.256, 0.811] }),
    place(mc_platecopy, { y: -0.9, scale: 0.98 }),
  ],
  1: place(mc_plate, { y: -0.9, scale: 0.891 }),
});

export const Mc_Cornplate = clip({
  layers: [
    place('_107', { x: -6.9, y: 4.1, scale: 0.133, turn: -29.7 }),
    place('_107', { x: -15.1, y: -4.6, scale: 0.133, turn: -17.2 }),
    place('_107', { x: -26.9, y: -1.6, scale: 0.133, turn: -29.7 }),
    place('_108', { x: -24, y: -13, scale: 0.207 }),
    plate(),
    place('_67', { x: -24, y: -9, scale: [0.197, 0.3] }),
  ],
  scripts: { 0: rests },
});

/** Mirel's bottle. */
export const milkbottle01 = prop(2, {
  0: [place('_106', { x: -17, y: -18, scale: 0.205 }), place('_67', { x: -14, y: 5, scale: [0.1, 0.179] })],
  1: [],
});
export const milkbottle01copy = clip({ layers: [place('_106', { x: -19, y: -21, scale: 0.232 })] });

/** Her doll's bottle. */
export const Milk_bottle = prop(2, {
  0: [place('_81', { x: -63, y: -147, scale: 1.705 }), place('_67', { x: -60, y: 84, scale: [0.411, 1.052] })],
  1: [],
});

export const PRISTORYBOOK1 = prop(2, { 0: place('_95', { x: -51, y: -34, scale: 0.384 }) });
export const PRISTORYBOOK1copy = clip({ layers: [place('_190', { x: -48, y: -34, scale: 0.351 })] });

const knife = (x: number, y: number) => place('_96', { x, y, scale: 0.203 });
export const Mc_knifecopy = clip({
  layers: [
    pressArea(-43.4, -14.3, 86.4, 28.3),
    knife(-38, -6),
    knife(-39.2, -4.6).cached([0, 0, 377, 59], tint([0, 0, 0, 0.447])),
  ],
  scripts: { 0: rests },
});
export const Mc_knife = clip({ layers: [place('_96', { x: -39, y: -6, scale: 0.209 })], scripts: { 0: rests } });

export const Mc_Waterglasscopy2 = prop(2, {
  0: place(Glass, { x: 2.7, y: -0.3, scale: 0.519 }),
  1: place('_98', { x: -12, y: -24, scale: 0.211 }),
});
