import { handPointer } from '../shared/pointers.ts';

/** How the scene places the hand. */
export const HAND = { x: 915.9, y: -55.8, scale: 1.5 } as const;

/** The point of the stage that the finger taps. */
const at = (x: number, y: number, turn: number) =>
  ({
    x: (x - HAND.x) / HAND.scale,
    y: (y - HAND.y) / HAND.scale,
    pivot: [38.1, -10.45],
    skew: [turn, turn],
  }) as const;
/** The same with the other hand, which comes from the right. */
const mirrored = (x: number, y: number, turn: number) => ({ ...at(x, y, turn), skew: [turn, turn + 180] }) as const;

const TRACTOR = at(670, 127, 7.8);

export const handCursor_level3 = handPointer({
  empty: mirrored(897, -59, 14.2),
  spoon_h: mirrored(492, 289, 14.2),
  spoon_u: mirrored(484, 275, -90.8),
  mirel1: mirrored(450, 218, 14.2),
  drop_swing: mirrored(560, 120, -30.8),
  swing: at(512, 138, 0.8),
  uncle1: at(290, 195, -9.3),
  uncle2: mirrored(302, 181, 14.2),
  table: mirrored(476, 258, -45.8),
  drop_table: at(457, 131, -14.2),
  machineC: at(116, 205, 45.8),
  sheep: mirrored(112, 219, -45.8),
  drop_baby2: at(386, 278, 30.8),
  basket2: null,
  mirel2: null,
  uncle3: at(288, 287, 30.8),
  duck: at(538, 329, 37.8),
  duck1: at(672, 282, 82.8),
  hen: at(736, 320, 37.8),
  egg_h: at(742, 338, 39),
  egg1_h: at(670, 299, 30.8),
  door: at(716, 368, -22.2),
  drop_bucket1: at(275, 412, 45.8),
  pick_milkB: null,
  drop_milk: TRACTOR,
  drop_egg: null,
  drop_wool: TRACTOR,
  drop_baby: null,
  drop_uncle: null,
  lamp: at(260, 94, -22.7),
  duck14: null,
  all_obj: mirrored(457, 238, -45.8),
  machineS: mirrored(234, 342, -0.8),
  wool1: mirrored(152, 300, -30.8),
  drop_wool1: mirrored(230, 267, -30.8),
});
