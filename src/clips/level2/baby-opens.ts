import { clip, place } from '../clip.ts';
import { leaning } from '../shared/baby-leans.ts';
import { bodyBaby34normalkikballcopy } from '../shared/baby-walk.ts';
import type { Stop } from '../shared/reach.ts';

// Mirel opens the tap and the hen house.

const UP: Stop = [-118, 46];
const DOWN: Stop = [-121, 54];

/** Her hand rocks twice on the tap. */
export const bodyBaby34normalswitch_on_d_tap = leaning({
  frames: 49,
  far: { 0: 'rest', 9: UP, 15: DOWN, 21: UP, 27: DOWN, 33: UP, 39: UP, 48: 'rest' },
  grips: [9, 39],
  lean: 5,
});

const atDoor = leaning({
  frames: 26,
  far: { 0: 'rest', 11: [-121, 92], 14: [-121, 92], 25: 'rest' },
  near: { 0: 'rest', 11: [-50, 88], 14: [-50, 88], 25: 'rest' },
  grips: [11, 14],
  lean: 7,
});
const steps = () => place(bodyBaby34normalkikballcopy, { synched: 0 });

/** She walks up to the door and back again. */
export const bodyBabyopeningthedoor = clip({
  frames: 84,
  layers: [
    steps().to(29, { x: -81 }).during([0, 28]),
    place(atDoor, { x: -81, synched: 0 }).during([29, 54]),
    steps().set(55, { x: -81 }).to(83, { x: 0 }).during([55]),
  ],
});
