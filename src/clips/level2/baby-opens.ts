import { clip } from '../clip.ts';
import { errand, leaning } from '../shared/baby-leans.ts';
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
  grips: [11, 14],
  lean: 7,
});

/** She walks up to the door and back again. */
export const bodyBabyopeningthedoor = clip({
  frames: 84,
  layers: errand({ way: 81, leans: atDoor, back: 55, home: 83 }),
});
