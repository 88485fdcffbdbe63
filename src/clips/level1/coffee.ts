import { clip, ellipse, type Layer, Mask, place, Shape } from '../clip.ts';
import { poses, prop } from '../families.ts';
import { ends, plays, stops } from '../scripts.ts';
import { backpart, coffee, upperpart } from '../shared/prop-leaves.ts';

// The coffee: a jug that is tapped, a cup that fills and is carried.

const JUG = 'M-29.1-29.4Q-43-3.9-39.5 19.3Q-37.2 40.2-8.2 40.2Q20.8 40.2 23.1 19.3Q25.4-3.9 11.5-29.4Z';
const POURING_JUG = 'M14.1 18.9Q0 44.7 3.5 68.1Q5.9 89.3 35.2 89.3Q64.5 89.3 66.9 68.1Q69.2 44.7 55.1 18.9Z';
const CARRIED_JUG = 'M-20.8-31Q-35-4.9-31.4 18.8Q-29.1 40.1 .6 40.1Q30.2 40.1 32.6 18.8Q35-4.9 20.7-31Z';

const jugShadow = () => place('_67', { x: -42, y: 31, scale: [0.23, 0.214] });
const jug = (...behind: Layer[]) => [place('_103', { x: -43, y: -48, scale: 0.58 }), ...behind];
/** Full, after pouring, and empty. */
export const mugsasasasa = prop(3, {
  0: jug(place(coffee, { x: -8.2, y: 12.8 }).within(new Mask(JUG)), jugShadow()),
  1: jug(place(coffee, { x: -8.2, y: 22.8, scale: [1.03, 0.88] }).within(new Mask(JUG)), jugShadow()),
  2: jug(),
});

export const mugsasasasacopy2 = clip({
  frames: 2,
  layers: [
    place('_103', { x: -35, y: -50, scale: 0.593 }),
    place('_102', { x: -33, y: -12, scale: 0.581 })
      .set(1, { x: -35, y: -1, scale: [0.62, 0.53] })
      .within(new Mask(CARRIED_JUG)),
  ],
});

/** Four poses with nothing between them; the coffee stays level while the jug tilts. */
export const mugsasasasacopy = clip({
  frames: 50,
  layers: [
    place('_13_1', { x: 0, y: 0.1, scale: 0.341 }),
    place(coffee, { x: 34.7, y: 60.9 })
      .set(9, { x: 29.3, y: 56.8, scale: [1.33, 1.07], turn: 42.2, pivot: [0.1, 0.1] })
      .set(40, { x: 21.7, y: 70, scale: [1.57, 1], turn: 49.5 })
      .set(49, { x: 34.7, y: 70.9, scale: [1.03, 0.88], turn: 0 })
      .within(new Mask(POURING_JUG)),
  ].map((part) => part.during([0, 4], [9, 27], [40, 43], [49])),
});

/** Coffee with light on its middle. */
const coffeeShape = (path: string, halfWidth: number) =>
  new Shape([
    {
      path,
      fill: {
        line: [-halfWidth, 0, halfWidth, 0],
        stops: [
          [0, '#5B3216'],
          [0.506, '#D9A873'],
          [1, '#5B3216'],
        ],
      },
    },
  ]);
const surface = coffeeShape(ellipse(0, 0, 11.5, 4), 11.5);
/** Falls one unit, one unit wide, to be drawn out. */
const stream = coffeeShape('M-.3 0H.3Q.5 .2 .5 1H-.5Q-.5 .2-.3 0Z', 0.5);

const FULL = { x: 5.4, y: -10.9 };
const cupFront = () => place(upperpart, { x: -0.1, y: 0.4 });
const cupBack = () => [place(backpart, { x: 5.5, y: -13.1 }), place('_67', { x: -10, y: 8, scale: [0.112, 0.133] })];

export const mug = clip({ layers: [cupFront(), ...cupBack()] });
export const mugwithcoffee = clip({ layers: [cupFront(), place(surface, FULL), ...cupBack()] });

export const Coffeepouring = clip({
  frames: 30,
  layers: [
    cupFront(),
    place(stream, { x: 7, y: -40, scale: [1, 6] })
      .during([5, 23])
      .wait(5)
      .to(9, { scale: [3.3, 32.4] })
      .to(13, { scaleX: 2.9 })
      .to(18, { scaleX: 3.3 })
      .to(23, { scaleX: 1 }),
    place(mugsasasasacopy, { x: 47.3, y: -42.8, scale: 0.574, pivot: [43.1, 46.1], once: 0 })
      .during([0, 28])
      .to(5, { x: 37.9, y: -43.9, turn: -48.7, pivot: [43.2, 46.1], once: 9 })
      .wait(24)
      .set(24, { once: 40 })
      .back(28)
      .set(28, { once: 49 }),
    place(surface, { ...FULL, y: 5.1 })
      .during([5])
      .wait(5)
      .to(24, FULL),
    ...cupBack(),
  ],
  scripts: {
    5: plays('WaterPour'),
    24: stops('WaterPour'),
    29: ends('cupFilled'),
  },
});

/** Empty, filling and full. */
export const Mc_Coffeemug = prop(4, { 0: place(mug), 1: place(Coffeepouring), 2: place(mugwithcoffee), 3: [] });

const carriedCup = (...inside: Layer[]) => [
  place(upperpart, { x: -0.1, y: 0.6, scale: 1.1 }),
  ...inside,
  place(backpart, { x: 6, y: -14.3, scale: 1.1 }),
];
export const Mc_Coffeemugcopy = poses(2, {
  0: carriedCup(),
  1: carriedCup(place(surface, { x: 6, y: -11.9, scale: 1.08 })),
});
