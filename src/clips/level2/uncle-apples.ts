import { clip, place } from '../clip.ts';
import { Mc_AppleBasket01 } from '../shared/farm-props.ts';
import { APPLEDSDSDScopy } from '../shared/prop-leaves.ts';
import { mc_uncleeyeblinkdown } from '../shared/uncle-face.ts';
import { workingUncle } from '../shared/uncle-working.ts';

// The uncle throws apples out of a basket, three at a time.

type Spot = readonly [x: number, y: number];
interface Apple {
  readonly hand: Spot;
  readonly turn: number;
  /** The last of them is where it lies. */
  readonly flight: readonly [Spot, Spot, Spot, Spot];
}

const apple = ([x, y]: Spot, turn = 0) => place(APPLEDSDSDScopy, { x, y, scale: 0.61, turn });

const APPLES: readonly Apple[] = [
  {
    hand: [2.8, 3.1],
    turn: -6,
    flight: [
      [-39.5, 34.4],
      [-67.6, 95.6],
      [-64.6, 171.3],
      [-82.6, 279.6],
    ],
  },
  {
    hand: [-5.8, -1],
    turn: -51.7,
    flight: [
      [-72, 22.1],
      [-111.6, 70.2],
      [-150.2, 131.7],
      [-146.8, 204.2],
    ],
  },
  {
    hand: [8.5, -2.4],
    turn: 0,
    flight: [
      [-55.6, 41.3],
      [-102.4, 94.9],
      [-119.3, 188],
      [-179.5, 285.9],
    ],
  },
];

export const Symbol14 = clip({ layers: APPLES.map(({ hand, turn }) => apple(hand, turn)) });

export const Symbol14copy = clip({
  frames: 31,
  layers: APPLES.map(({ hand, turn, flight }) =>
    flight.reduce((layer, [x, y], i) => layer.to([7, 14, 22, 30][i] ?? 0, { x, y }), apple(hand, turn)),
  ),
});

const landed = () => APPLES.map(({ turn, flight }) => apple(flight[3], turn));
export const Symbol14copy2 = clip({ layers: landed() });
export const Symbol14copy3 = clip({
  frames: 2,
  layers: [...landed(), apple([-23.1, 231], -6), apple([-120, 237.4]), apple([-176.9, 342.1], -51.7)],
});

const HOLDS = [12, -40, 50] as const;
const THROWS = [0, 73];

const throwing = workingUncle({
  frames: 128,
  right: Object.fromEntries(
    THROWS.flatMap((start) => [
      [start, HOLDS],
      [start + 9, [8, -26, 45]],
      [start + 16, [20, -66, 40]],
      [start + 21, [-4, -88, 90]],
      [start + 24, [-32, -78, 100]],
      [start + 33, HOLDS],
    ]),
  ),
  left: { 0: [-38, -30, 0] },
  holds: [place(Symbol14, { x: 35, y: 12 }).during([9, 24], [82, 97])],
  palms: { right: { 0: 9 }, left: { 0: 1 } },
  looks: [mc_uncleeyeblinkdown, 0, 127],
  head: Object.fromEntries(
    THROWS.flatMap((start) => [
      [start, 0],
      [start + 9, -10],
      [start + 16, 0],
      [start + 21, 10],
      [start + 24, 10],
      [start + 33, 0],
    ]),
  ),
});

const RELEASED = { x: -47.5, y: -73.8 };
export const mc_unclethrowingappletopig = clip({
  frames: 128,
  layers: [
    place(Symbol14copy, { ...RELEASED, once: 0 }).during([25, 54], [98, 123]),
    place(Mc_AppleBasket01, { x: -28.6, y: 0.8 }),
    place(throwing, { once: 0 }),
    place(Symbol14copy2, RELEASED).during([55, 123]),
    place(Symbol14copy3, RELEASED).during([124]),
  ],
});
