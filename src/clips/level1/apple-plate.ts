import { clip, type Layer, place } from '../clip.ts';
import { poses, prop } from '../families.ts';
import { ends } from '../scripts.ts';
import { Smoke1, sg06 } from '../shared/effects.ts';
import { APPLEDSDSDS } from '../shared/farm-props.ts';
import { Mc_KnifeTop1, mc_apple_001, mc_plate, mc_platecopy } from '../shared/prop-leaves.ts';

// The apple on the table: whole, cut, and taken slice by slice.

const plate = () => place(mc_plate, { y: -0.9, scale: 0.81 });
const plateShadow = () => place('_67', { x: -25, y: -9, scale: [0.2, 0.298] });

/** The places of the slices and their shadows, front to back. */
const SLICES = [
  [-5.1, 4.5, -11.7, 4.8],
  [11.4, 0.7, 5.1, 0.4],
  [-1, -1.1, -6.6, -0.8],
  [5.3, -6.2, -1, -5.7],
  [-12.8, -3, -18.3, -3.1],
  [-6.9, -8.7, -13.4, -8.7],
] as const;
/** The slices that Mirel gets, first and second. */
const TAKEN = [3, 1];
const left = (taken: number) => SLICES.filter((_, i) => !TAKEN.slice(0, taken).includes(i));

const slice = ([x, y]: (typeof SLICES)[number]) =>
  place(mc_apple_001, { x, y, scale: [0.156, 0.142], skew: [-4.9, -4.1], pivot: [58.9, 25.4] });
/** The slices that are left, without their shadows. */
export const sliced = (taken = 0) => left(taken).map(slice);
const slices = (taken = 0) => [
  ...left(taken).flatMap((at) => [slice(at), place('_67', { x: at[2], y: at[3], scale: [0.065, 0.072], turn: -9.5 })]),
  plate(),
  plateShadow(),
];

export const Mc_appleplate1 = poses(5, {
  0: [place(APPLEDSDSDS, { x: -0.1, y: -6, scale: 0.64 }), plate(), plateShadow()],
  1: [],
  2: slices(),
  3: slices(1),
  4: slices(2),
});

/** The apple falls apart behind what is in front of it. */
const cutting = (...inFront: Layer[]) =>
  clip({
    frames: 34,
    layers: [...inFront, place(Mc_appleplate1, { x: -0.3, y: 0.9, scale: 1.003 }).poses({ 0: 0, 17: 2 })],
    scripts: {
      33: ends('cutApple'),
    },
  });

const UP = { x: 9.9, y: -25.5, scale: [0.3, 0.18], skew: [-142.6, 37.4], pivot: [0.8, 112.6] } as const;
const DOWN = { x: 9.2, y: -22.2, scale: [0.29, 0.17], skew: [-139.2, 34.1], pivot: [0.5, 113] } as const;
const AWAY = { x: -1.8, y: -27.7, scale: [0.3, 0.2], skew: [-99.4, 68.6], pivot: [0.8, 112.8] } as const;
const knife = place(Mc_KnifeTop1, { ...UP, scale: [0.304, 0.183] });
for (const stroke of [0, 6, 12, 18, 24]) knife.to(stroke + 3, DOWN).to(stroke + 6, UP);
knife.to(33, AWAY);

export const apple_cutting_Anim1234 = cutting(
  place(Smoke1, { x: -1.5, y: -7.3, scale: 0.237, turn: 0.2, alpha: 0.93 })
    .during([0, 30])
    .wait(24)
    .to(30, { alpha: 0 }),
  // The thickest of the smoke, in which nobody sees the apple change.
  place(sg06, { y: -2, scale: 0.3, turn: 90, alpha: 0 })
    .during([13, 26])
    .wait(13)
    .to(16, { scale: [0.42, 0.78], alpha: 1 })
    .wait(18)
    .to(26, { scale: [0.6, 1], alpha: 0 }),
  knife,
);
export const apple_cutting_Anim1234copy = cutting();

/** Whole, cut, less one slice, less two, and the cutting. */
export const Mc_appleplate = prop(5, {
  0: place(apple_cutting_Anim1234copy, { y: -0.8, held: 0 }),
  1: place(apple_cutting_Anim1234copy, { y: -0.8, held: 30 }),
  2: place(Mc_appleplate1, { x: -0.3, scale: 1.003, held: 3 }),
  3: place(Mc_appleplate1, { x: -0.3, scale: 1.003, held: 4 }),
  4: place(apple_cutting_Anim1234, { y: -0.8 }),
});

export const mc_apple_001copy2 = clip({ layers: [place('_110', { x: 14, y: -1, scale: 0.599 })] });
export const Mc_appleplatecopy2 = poses(2, {
  0: [place(APPLEDSDSDS, { x: -0.1, y: -7, scale: 0.774 }), place(mc_platecopy, { y: -0.8, scale: 0.98 })],
  1: [...sliced(), plate()],
});
