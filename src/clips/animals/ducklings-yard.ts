import { clip, place } from '../clip.ts';
import { states } from '../families.ts';
import { babyduckeating, babyducknormal, trippingDuckling } from './ducklings.ts';

// The ducklings hop out of their nest and walk to the seed.

type Spot = readonly [x: number, y: number];
const scale = 0.216;
const FOOD = { x: -189.5, y: 59.7 };

/** Hops to the edge of the hen house, leaps off it on the frame `leap`, and can walk on ten frames later. */
const hopping = ([fromX, fromY]: Spot, leap: number, [x, y]: Spot) =>
  place(trippingDuckling, { x: fromX, y: fromY, scale, synched: 0 })
    .to(2, { x: (fromX + x) / 2, y: Math.min(fromY, y) - 8 })
    .to(leap - 1, { x, y })
    // It crouches and stretches over its feet.
    .set(leap, { y: y + 16.6, pivot: [2.3, 76.3], scale: [scale, 0.18] })
    .to(leap + 5, { x: -38.9, y: 14.5, scale: [0.19, 0.23] })
    .to(leap + 9, { x: -40.5, y: 37.5, scale: [0.22, 0.18] })
    .set(leap + 10, { x: -41, y: 21.2, pivot: [0, 0], scale, synched: 0 });

const walkToFood = (nest: Spot) =>
  clip({
    frames: 101,
    layers: [hopping(nest, 6, [-13.3, 3.4]).to(100, FOOD)],
    scripts: {
      100: (walk) => {
        walk.stop();
        walk.parent?.gotoAndStop('eat');
      },
    },
  });
export const babywalkforfood = walkToFood([-11, -39]);

/** To the pond. */
export const babywalkforfoodcopy = clip({
  frames: 81,
  layers: [
    hopping([29.1, 9], 10, [-24, 6]).to(79, { x: -132.9, y: 70.2 }).during([0, 79]),
    place(babyducknormal, { x: -132.9, y: 70.2, scale }).during([80]),
  ],
  scripts: { 80: (walk) => walk.stop() },
});

const duckling = (walk: typeof babywalkforfood) =>
  states(
    [
      ['normal', place(babyducknormal, { scale })],
      ['walk_food', walk],
      ['eat', place(babyduckeating, { ...FOOD, scale })],
      ['walk_pond', babywalkforfoodcopy],
    ],
    {},
  );
export const Mc_Babayduck = duckling(babywalkforfood);
// They stand elsewhere in the yard, and come out of the same nest.
export const secondDuckling = duckling(walkToFood([31, -21]));
export const thirdDuckling = duckling(walkToFood([45.5, -15]));
