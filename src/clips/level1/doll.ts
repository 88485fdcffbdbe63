import { clip, ellipse, Mask, place } from '../clip.ts';
import { pair, prop } from '../families.ts';
import {
  Symbol5b,
  Symbol16_1,
  Symbol35_1,
  Symbol43_1,
  Symbol58a,
  swingbackpart,
  swingupperpart,
  xfghfxghfghcopy,
} from '../shared/prop-leaves.ts';
import { Symbol52 } from '../shared/scenery-leaves.ts';

// Mirel's doll, and the little swing where it sleeps.

const OPEN = ellipse(-27.8, 6.5, 14, 13.5) + ellipse(21.7, 6.5, 14, 13.5);
const HALF_SHUT =
  'M-42.6 4.6Q-29.7-7.8-16.8 4.6C-17.4 11-23 13.6-29.7 13.6S-42 11-42.6 4.6ZM10.7 4.6Q23.6-7.8 36.5 4.6C35.9 11 30.3 13.6 23.6 13.6S11.3 11 10.7 4.6Z';
const openings = new Mask(OPEN).outline(4, HALF_SHUT).outline(10, OPEN);

export const dollblink___copy = clip({
  frames: 40,
  layers: [
    ...pair(Symbol58a, [22.7, -17.2], [-29.4, -17.2]),
    place(Symbol43_1, { x: -27.8, y: 5.7 }).during([0, 6], [10]).within(openings),
    place(Symbol43_1, { x: 21.7, y: 5.7 }).during([0, 6], [10]).within(openings),
    ...pair(Symbol5b, [24.1, 3.5], [-30.7, 3.1], { scale: 1.005 }).map((eye) => eye.during([0, 3], [10])),
    ...pair(Symbol16_1, [23.7, 3.4], [-29.8, 3.6], { scale: 1.069 }).map((eye) => eye.during([4, 6])),
    ...pair(Symbol35_1, [24, 4.2], [-29.8, 4.2]).map((eye) => eye.during([7, 9])),
  ],
});

/** They blink neither with Mirel's nor with her uncle's. */
const eyes = () => place(dollblink___copy, { x: -7.1, y: -55.2, scale: 0.534, turn: -7.3, starts: 14 });
export const Mc_Doll01 = clip({ layers: [eyes(), place('_12_1', { x: -52.6, y: -98.4, scale: 0.445 })] });
/** With its fringe combed forward. */
export const Mc_Doll01copy = clip({
  layers: [
    place(xfghfxghfghcopy, { x: -2.3, y: -59.5, scale: [1.007, 1.011], skew: [0.4, 0.6], pivot: [-0.8, -1.2] }),
    eyes(),
    place('_12_1', { x: -52.5, y: -98.4, scale: [0.446, 0.445] }),
  ],
});
export const Mc_Dollcopy = clip({
  layers: [place(Mc_Doll01copy, { x: -3.2, y: 23.9, scale: 0.59, mirror: true, turn: -6.2, pivot: [-0.3, 0.1] })],
});

/** The swing about whatever lies in it; `x`, `y` is where its back is. */
const swing = (x: number, y: number, doll?: typeof Mc_Doll01) => [
  place(swingupperpart, { x: x - 14.5, y: y + 24.3, scale: 0.65, mirror: true }),
  ...(doll ? [place(doll, { x: x - 1.1, y: y + 17.8, scale: 0.474, mirror: true, turn: 59 })] : []),
  place(swingbackpart, { x, y, scale: 0.65, mirror: true }),
];

export const cribani = clip({ layers: swing(6.5, -16.2, Mc_Doll01) });
const shadow = () => place(Symbol52, { x: -5, y: 40.9 });
/** The swing rocks. */
export const crib = clip({
  frames: 20,
  layers: [
    place(cribani, { x: 4.8, y: -4.4 }).to(9, { x: 8.1, y: -3.7, turn: 2.9 }).back(19),
    shadow()
      .to(9, { x: -1.7, y: 40.7, skew: [4.9, 4.1], pivot: [-0.1, 0] })
      .to(19, { x: -3.5, skew: [4.9, -0.4] }),
  ],
});

/** With the doll, empty, rocking, and with the doll again. */
export const Mc_dollSwing = prop(4, {
  0: [...swing(11.3, -20.7, Mc_Doll01copy), shadow()],
  1: [...swing(11.3, -20.7), shadow()],
  2: place(crib),
  3: [...swing(11.3, -20.7, Mc_Doll01), shadow()],
});
