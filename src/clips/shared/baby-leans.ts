import { clip, type Layer, place } from '../clip.ts';
import { EYES, FEET, farArm, nearArm, ORDER, turned } from './baby-turned.ts';
import { type Path, reach } from './reach.ts';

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

/** Mirel leans over to the left and handles something there. */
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
