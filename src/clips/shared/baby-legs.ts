import { clip, place } from '../clip.ts';
import { B_leg3 } from './baby-front.ts';
import { B_leg1copy, B_leg2copy_1 } from './baby-leaves.ts';

/** Mirel's legs from the front, as she stands still. `foot` is a frame of `B_leg3`: 1 bare, 5 in a boot. */
export function standingLegs(foot: 1 | 5) {
  const leg = clip({
    layers: [
      place(B_leg3, { x: -42.1, y: 211.4, scale: 1.255, turn: 22, held: foot }),
      place(B_leg2copy_1, {
        x: -38.6,
        y: 162,
        scale: [1.062, 1.048],
        skew: [-6, -10.1],
        pivot: [-9.5, -28.4],
        held: 0,
      }),
      place(B_leg1copy, {
        x: -24,
        y: 105.6,
        scale: [1.193, 1.113],
        skew: [-40.7, -46.7],
        pivot: [23.3, -22.6],
        held: 0,
      }),
    ],
  });
  return clip({ layers: [place(leg, { x: 0.7, mirror: true }), place(leg)] });
}
