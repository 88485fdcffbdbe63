import { clip, place } from '../clip.ts';
import { poses } from '../families.ts';
import { Eyefrontblink } from '../shared/baby-eyes-front.ts';
import { figure, HAT, WRIST } from '../shared/baby-figure.ts';
import { B_leg3, c_finger, hand } from '../shared/baby-front.ts';
import { B_leg1copy, B_leg2copy_1, c_body, swimdress02 } from '../shared/baby-leaves.ts';

/** Her mouth wide open with laughter, on one frame alone. */
export const Babymouth01copy = poses(17, { 0: [], 7: place('_54', { x: -42, y: -19, scale: 0.35 }), 8: [] });

/** Her torso, of which the frock leaves only the neck to be seen. */
export const c_bodycopy2 = c_body;

export const legfull01 = clip({
  layers: [
    place(B_leg2copy_1, { x: -10.7, y: -4.6, scale: 1.054, skew: [-8.7, -10.2], pivot: [-9.4, -28.4], held: 0 }),
    place(B_leg1copy, { x: 8.4, y: -60.5, scale: [1.165, 1.14], skew: [-37.1, -43], pivot: [23.3, -22.6], held: 0 }),
  ],
});

const { eyes, face, rightArm, leftArm } = figure(HAT, Eyefrontblink, 7);

/** Mirel waves to whoever reads the instructions. */
export const bodyBabyinstruction = clip({
  layers: [
    place(c_finger, { x: -61.3, y: 123.9, mirror: true, pivot: WRIST, held: 0 }),
    place(c_finger, { x: 90.7, y: 54.5, turn: -162.3, pivot: WRIST, held: 3 }),
    eyes,
    place(Babymouth01copy, { x: -1.9, y: -4.3, scale: 0.966, held: 7 }),
    face,
    place(hand, { x: 59.3, y: 82.3, scale: [0.933, 0.962], skew: [-125, -131], pivot: [0, -26.8], held: 1 }),
    place(hand, { x: -64, y: 76, turn: 6.8, pivot: [0.1, -26.7], held: 1 }),
    place(swimdress02, { x: -0.6, y: 64.4, scale: 0.99 }),
    place(c_bodycopy2, { x: -5.1, y: 41.4, scale: [1.172, 1.051] }),
    rightArm,
    leftArm,
    place(B_leg3, { x: 39.5, y: 211.4, scale: 1.255, mirror: true, turn: -16.7, held: 5 }),
    place(legfull01, { x: 28.8, y: 166.6, mirror: true, turn: 1.4 }),
    place(B_leg3, { x: -39, y: 211.8, scale: 1.254, turn: 18.1, held: 5 }),
    place(legfull01, { x: -27.2, y: 166.6 }),
    place('_67', { x: -83, y: 213.3, scale: [0.567, 0.59] }),
  ],
});
