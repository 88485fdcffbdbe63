import { clip, type Layer, type Placing, place } from '../clip.ts';
import { Eyefrontblink } from '../shared/baby-eyes-front.ts';
import {
  B_leg3,
  Babyface1,
  Babyhand01copy,
  Babymouth01,
  babyhand02copy,
  c_finger,
  hand,
} from '../shared/baby-front.ts';
import { B_leg2copy_1, c_body, swimdress02 } from '../shared/baby-leaves.ts';
import { strides } from '../shared/baby-walk.ts';

/** Up and down with each of the two steps. */
const twice = (piece: Layer, up: Placing) => piece.to(4, up).back(8).to(12, up).back(16);

/** Mirel walks towards us, in place. */
export const bodyBabyfrontwalk = clip({
  frames: 17,
  layers: [
    // left hand
    strides(c_finger, { pivot: [6.2, -14.3], held: 0 }, [
      [-52.1, 120.7, 1, 1, 13.9, -166.1],
      [-61.9, 110.3, 0.98, 0.97, 23.4, -162.7],
      [-59.7, 102.1, 0.97, 0.76, 16.2, -178.9],
      [-61.9, 110.3, 0.98, 0.97, 23.4, -162.7],
    ]),
    // right hand
    strides(c_finger, { pivot: [6.3, -14.1], held: 0 }, [
      [57.3, 107.2, 0.926, 0.907, -58.8, -51.1],
      [60.5, 106, 0.95, 0.94, -57.6, -54.4],
      [48.5, 118.4, 1.01, 0.94, -39.4, -38.7],
      [60.5, 106, 0.95, 0.94, -57.6, -54.4],
    ]),
    // left lower arm
    strides(hand, { pivot: [-0.1, -26.7], held: 1 }, [
      [-50.3, 73.8, 1, 1, 10.6, 10.6],
      [-53.2, 66.6, 0.98, 0.96, 20, 14.1],
      [-59.4, 68.6, 0.98, 0.74, 12, -1.4],
      [-53.2, 66.6, 0.98, 0.96, 20, 14.1],
    ]),
    // right lower arm
    strides(hand, { pivot: [-0.1, -26.7], held: 1 }, [
      [53.3, 68.1, 0.986, 0.85, -23, 163.3],
      [54.9, 64.1, 0.98, 0.91, -23.4, 161.9],
      [56.9, 74.5, 1, 0.95, -4.4, 177.1],
      [54.9, 64.1, 0.98, 0.91, -23.4, 161.9],
    ]),
    twice(place(Eyefrontblink, { x: 4.3, y: -56.9, scale: 1.387 }), { dy: -8, scaleY: 1.4 }),
    twice(place(Babymouth01, { x: -1.9, y: -4.3, scale: 0.966, held: 1 }), { dy: -7.4, scaleY: 0.98 }),
    twice(place(Babyface1, { x: 0, y: -81.5, scale: 0.966, held: 1 }), { dy: -8.3, scaleY: 0.98 }),
    twice(place(swimdress02, { x: -0.1, y: 64.4, scale: 0.99 }), { dy: -6.7, scaleY: 1 }),
    // right upper arm
    strides(Babyhand01copy, { pivot: [-8, -25.9], held: 1 }, [
      [34.8, 35.2, 1.006, 0.882, -14.2, -11.4],
      [35.1, 28.7, 1, 0.95, -15.2, -12.2],
      [35, 37, 1.01, 1, -16.5, -16.8],
      [35.1, 28.7, 1, 0.95, -15.2, -12.2],
    ]),
    // left upper arm
    strides(babyhand02copy, { pivot: [9.8, -27.9], held: 1 }, [
      [-35.4, 29.1, 0.999, 0.999, 6.9, 2.6],
      [-35.1, 22.8, 0.999, 1.01, 10.8, 6.6],
      [-35.4, 30.2, 0.999, 0.87, 16.4, 10.7],
      [-35.1, 22.8, 0.999, 1.01, 10.8, 6.6],
    ]),
    twice(place(c_body, { x: -4.1, y: 41.4, scale: [1.172, 1.051] }), { dy: -7, scaleY: 1.06 }),
    // right foot
    strides(B_leg3, { held: 5 }, [
      [40.8, 229.4, 1.45, 1.45, -22, 158],
      [38.3, 216.9, 1.45, 1.45, -22, 158],
      [31, 205.3, 1.45, 1.178, -14.8, 165.2],
      [29.5, 195.3, 1.47, 1.086, -21.2, 163.9],
    ]),
    // right shin
    strides(B_leg2copy_1, { pivot: [-9.5, -28.4], held: 0 }, [
      [39.5, 163, 1.3, 1.18, 6, -169.9],
      [38.2, 159.5, 1.3, 1.048, 6, -169.9],
      [35.7, 152, 1.3, 1.048, 6, -169.9],
      [35, 150.3, 1.26, 0.81, 16.3, -172.2],
    ]),
    // left foot
    strides(B_leg3, { held: 5 }, [
      [-29.4, 203.8, 1.45, 1.262, 18, 18],
      [-24.6, 186.7, 1.47, 0.982, 16.5, 13.9],
      [-35.1, 221.9, 1.44, 1.444, 22, 22],
      [-29.6, 211.9, 1.48, 1.421, 19.3, 21.6],
    ]),
    // left shin
    strides(B_leg2copy_1, { pivot: [-9.5, -28.4], held: 0 }, [
      [-32.5, 149.5, 1.3, 1.048, -6, -10.1],
      [-31.9, 142.3, 1.27, 0.85, -14.1, -8.1],
      [-34, 158, 1.3, 1.15, -6, -10.1],
      [-32.1, 154.5, 1.29, 1.06, -9, -10.2],
    ]),
    place('_67', { x: -69, y: 218, scale: 0.614 }),
  ],
});
