import { clip, type Layer, place } from '../clip.ts';
import { bodyBaby34normalkikballcopy } from '../level1/baby-walk.ts';
import { EYES, FEET, farArm, nearArm, ORDER, turned } from '../shared/baby-turned.ts';
import { type Path, reach, type Stop } from '../shared/reach.ts';

// Mirel leans over to the left, to open the tap and the hen house.

interface Work {
  readonly frames: number;
  readonly far: Path;
  readonly near?: Path;
  /** When her hand is there, and when it lets go. */
  readonly grips: readonly [first: number, last: number];
  readonly lean: number;
  /** What she handles. */
  readonly thing?: Layer;
}

export function leaning({ frames, far, near = {}, grips: [first, last], lean, thing }: Work) {
  const baby = turned(EYES.plain, 0);
  reach(farArm(baby), far);
  reach(nearArm(baby), near);
  baby.farHand.poses({ [first]: 7, [last]: 14 });
  const figure = place(clip({ frames, layers: [...(thing ? [thing] : []), ...ORDER.map((part) => baby[part])] }), {
    x: FEET[0],
    y: FEET[1],
    pivot: FEET,
    synched: 0,
  });
  return clip({ frames, layers: [figure.away([0, first], [last, frames - 1], { skew: [-lean, 0] })] });
}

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
