import { clip, type Placing, place } from '../clip.ts';
import { poses } from '../families.ts';
import { Smoke } from '../shared/effects.ts';
import { Symbol8 } from '../shared/prop-leaves.ts';
import { Symbol119 } from '../shared/scenery-leaves.ts';

/** The milking machine at rest. */
export const machine01 = clip({
  layers: [
    place('_447', { x: -98, y: -100, scale: 0.385 }),
    place('_446', { x: -124, y: -123, scale: 1.227 }),
    place('_67', { x: -118, y: 46, scale: [0.666, 1.083] }),
  ],
});
/** At work it reaches up to the udder. */
export const machine02 = clip({
  layers: [
    place('_446', { x: -124, y: -112, scale: 1.227 }),
    place('_67', { x: -120, y: 55, scale: [0.674, 1.127] }),
    place('_447', { x: 16, y: -55.5, scale: 0.385, turn: -167.7 }),
  ],
});

/** The milk bucket: empty on its first frame, it fills up to frame 40. The last frame is the full one, to be held. */
export const Mc_Bucket003 = clip({
  frames: 50,
  layers: [
    place('_406', { x: -36, y: -72, scale: 0.405 }),
    place('_404', { x: -36, y: -38, scale: 0.405 }),
    place(Symbol8, { x: 0.4, y: -9, scale: 0.8 }).to(40, { y: -30.5, scale: 0.88 }),
    place('_409', { x: -36, y: -44, scale: 0.405 }),
    place('_67', { x: -40, y: 20, scale: [0.323, 0.465] }),
  ].map((layer) => layer.during([0, 40], [49])),
});

/** The stream of milk flickers. */
export const pipewateranimilk = poses(4, {
  0: place(Symbol119, { x: 4.1, y: -0.2 }),
  1: place(Symbol119, { x: 6, y: 2.3, skew: [43.8, -136.2], pivot: [0.1, -0.1] }),
  2: place(Symbol119, { x: 4.1, y: -0.2 }),
  3: place(Symbol119, { x: 6, y: 2.3, skew: [43.8, -136.2], pivot: [0.1, -0.1] }),
});

// Machine, smoke and bucket stand at the same places whatever the cow does, so that they never jump.
const UDDER = { x: 53.6, y: 110, scale: 0.69 } as const;
export const idleMachine = () => place(machine01, { ...UDDER, pivot: [-17, -119] });
export const workingMachine = () => [
  place(Smoke, { x: 53.6, y: 104.8, scale: 0.778, turn: 0.2 }),
  place(machine02, { ...UDDER, pivot: [-17, -108] }),
];
export const milkBucket = (milk: Placing) =>
  place(Mc_Bucket003, { x: -87.8, y: 243.7, scale: 1.216, mirror: true, ...milk });
export const EMPTY = { held: 0 };
export const FULL = { held: 49 };
