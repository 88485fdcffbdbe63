import { clip, place } from '../clip.ts';
import { Eyefrontblink } from '../shared/baby-eyes-front.ts';
import { Eyebkink001, Eyeblink002 } from '../shared/baby-eyes-side.ts';
import { bclbodycopy } from '../shared/baby-leaves.ts';
import { barm, bhand, bpaw, leaps34 } from '../shared/baby-side.ts';
import { Mc_Doll01 } from './doll.ts';

// Mirel as she is carried about the room.

const foot = (picture: '_15' | '_16', x: number, y: number, skew: [number, number]) =>
  place(picture, { x, y, scale: 0.376, skew });

/** With her doll in her arms. */
export const Symbol30 = clip({
  layers: [
    place('_31', { x: -19, y: 58.4, scale: [0.357, 0.348], turn: -27.6 }),
    place('_12', { x: -47.3, y: 43.1, scale: [0.395, 0.437], skew: [-44.6, -45.6] }),
    place(Mc_Doll01, { x: 22.3, y: 42.4, scale: 0.585, mirror: true, turn: 19.8 }),
    place(bpaw, { x: 37, y: 41.5, scale: 0.743, turn: -10.9, pivot: [-10.2, -10.8], held: 4 }),
    place(Eyebkink001, { x: 34.9, y: -44.6, scale: [0.589, 0.628], skew: [9.1, -173.8] }),
    place(Eyeblink002, { x: -13.8, y: -46, scale: [0.678, 0.661], turn: -1.9 }),
    place('_2', { x: -12.2, y: -126.5, scale: [0.583, 0.493], skew: [3.7, -175.1] }),
    place('_4', { x: -56.3, y: -134, scale: [0.644, 0.558], skew: [8.2, 7.8] }),
    place('_2', { x: 62.4, y: -58.6, scale: [0.459, 0.501], skew: [121.1, -54.8] }),
    place(leaps34, { x: 10, y: -18.6, scale: [0.868, 0.762], skew: [-16.9, -15], held: 0 }),
    place('_5', { x: 56.6, y: -124, scale: [0.77, 0.75], skew: [-1.5, 178.5] }),
    place('_9', { x: 33, y: 0.7, scale: [0.837, 0.812], skew: [-2.1, 178.5] }),
    place('_11', { x: -32.7, y: 4.4, scale: [0.391, 0.444], turn: 17.9 }),
    place(bclbodycopy, { x: -12.2, y: 71.6, scale: [0.774, 0.769], skew: [13.7, -3.3], pivot: [-1.7, 57.1] }),
    place(bhand, { x: 23.9, y: 38.7, scale: [0.646, 0.432], skew: [-50.7, -51.5], pivot: [-2, -25.5], held: 0 }),
    place(barm, { x: 22.2, y: 9.2, scale: [0.612, 0.798], skew: [-6.2, 179.4], pivot: [0.1, -25.4], held: 4 }),
    foot('_15', -6.9, 114.1, [-16.7, 163.3]),
    place('_14', { x: -2.8, y: 88.7, scale: 0.454, skew: [8.9, -169.6] }),
    foot('_16', 28.9, 112.8, [-16.3, 160.4]),
    place('_14', { x: 32.9, y: 85.9, scale: 0.468, skew: [9.2, -169.3] }),
  ],
});

export const Symbol33 = clip({
  layers: [
    place('_37', { x: 83.7, y: -140, scale: 0.368, mirror: true }),
    place('_37', { x: -84, y: -140, scale: 0.368 }),
    place(Eyefrontblink, { x: 3.3, y: -57.4, scale: 0.887 }),
    place('_40', { x: -19, y: -32, scale: 0.212 }),
    place('_36', { x: -60, y: -131, scale: 0.622 }),
    place('Bitmap20', { x: -49.3, y: -23.1, scale: 0.333 }),
  ],
});
