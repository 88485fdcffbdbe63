import type { Definition } from '../../stage/index.ts';
import { clip, type Layer, place } from '../clip.ts';
import { EYES, FEET, farArm, ORDER, turned } from './baby-turned.ts';
import { bodyBaby34normalkikballcopy } from './baby-walk.ts';
import { type Path, reach } from './reach.ts';

interface Work {
  readonly frames: number;
  readonly far: Path;
  /** When her hand is there, and when it lets go. */
  readonly grips: readonly [first: number, last: number];
  readonly lean: number;
  /** What she handles. */
  readonly thing?: Layer;
}

/** Mirel leans over to the left and handles something there. */
export function leaning({ frames, far, grips: [first, last], lean, thing }: Work) {
  const baby = turned(EYES.plain, 0);
  reach(farArm(baby), far);
  baby.farHand.poses({ [first]: 7, [last]: 14 });
  const figure = place(clip({ frames, layers: [...(thing ? [thing] : []), ...ORDER.map((part) => baby[part])] }), {
    x: FEET[0],
    y: FEET[1],
    pivot: FEET,
    synched: 0,
  });
  return clip({ frames, layers: [figure.away([0, first], [last, frames - 1], { skew: [-lean, 0] })] });
}

/** When she has walked over. */
export const THERE = 29;

interface Errand {
  /** How far to the left she goes. */
  readonly way: number;
  /** What she does there, until she turns back; and when she is home. */
  readonly leans: Definition;
  readonly back: number;
  readonly home: number;
  /** Her walks there and back, if she carries something. */
  readonly there?: Definition;
  readonly returns?: Definition;
}

/** She walks over to the left, leans over and comes back. */
export const errand = ({
  way,
  leans,
  back,
  home,
  there = bodyBaby34normalkikballcopy,
  returns = bodyBaby34normalkikballcopy,
}: Errand) => [
  place(there, { synched: 0 })
    .to(THERE, { x: -way })
    .during([0, THERE - 1]),
  place(leans, { x: -way, synched: 0 }).during([THERE, back - 1]),
  place(returns, { synched: 0 }).set(back, { x: -way }).to(home, { x: 0 }).during([back]),
];
