import { clip, place } from '../clip.ts';
import { posed, poses } from '../families.ts';
import { Eyefrontblink, Eyefrontblinklookatbottle01 } from '../shared/baby-eyes-front.ts';
import { body, FROCK, figure } from '../shared/baby-figure.ts';
import { B_leg3 } from '../shared/baby-front.ts';
import { B_leg1copy, B_leg2copy_1, c_body } from '../shared/baby-leaves.ts';
import { CLAPPING } from '../shared/baby-moods.ts';

// Mirel on the instruction screen and on the win screen.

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

const waving = posed(figure(FROCK, Eyefrontblink, 7), {
  leftHand: { x: -61.3, y: 123.9, turn: 0 },
  rightHand: { x: 90.7, y: 54.5, turn: -162.3, held: 3 },
  rightForearm: { x: 59.3, y: 82.3, scale: [0.933, 0.962], skew: [-125, -131] },
  leftForearm: { x: -64, y: 76, turn: 6.8 },
  rightArm: { scaleY: 1.032 },
  leftArm: { scaleY: 1.078 },
});

/** She waves to whoever reads the instructions. */
export const bodyBabyinstruction = clip({
  layers: [
    waving.leftHand,
    waving.rightHand,
    waving.eyes,
    place(Babymouth01copy, { x: -1.9, y: -4.3, scale: 0.966, held: 7 }),
    waving.face,
    waving.rightForearm,
    waving.leftForearm,
    waving.body,
    place(c_bodycopy2, { x: -5.1, y: 41.4, scale: [1.172, 1.051] }),
    waving.rightArm,
    waving.leftArm,
    place(B_leg3, { x: 39.5, y: 211.4, scale: 1.255, mirror: true, turn: -16.7, held: 5 }),
    place(legfull01, { x: 28.8, y: 166.6, mirror: true, turn: 1.4 }),
    place(B_leg3, { x: -39, y: 211.8, scale: 1.254, turn: 18.1, held: 5 }),
    place(legfull01, { x: -27.2, y: 166.6 }),
    place('_67', { x: -83, y: 213.3, scale: [0.567, 0.59] }),
  ],
});

/** She claps for whoever has won. */
export const bodyBabyclapinghatcopy = body(CLAPPING, FROCK, {
  eyes: Eyefrontblinklookatbottle01,
  moves: { body: { dy: -1.2 } },
});
