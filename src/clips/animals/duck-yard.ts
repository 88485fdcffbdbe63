import { clip, place } from '../clip.ts';
import { states, thereAndBack } from '../families.ts';
import { ends, type Scripts } from '../scripts.ts';
import { dshaa } from '../shared/scenery-leaves.ts';
import { Mc_duckeating, Mc_duckhappy, Mc_ducknormal, Mc_duckwalk } from './ducks.ts';

// The duck out of her nest. She walks from the hen house's doorway to the seed and back.

const scale = 0.945;
const [DOORWAY, FOOD] = [
  { x: 53.4, y: -16.4, scale },
  { x: -107.2, y: 17.4, scale },
];
const shadowOf = ({ x, y }: typeof FOOD) => ({ x: x + 2.8, y: y + 42.6 });

const walking = (scripts: Scripts) =>
  clip({
    frames: 120,
    layers: [thereAndBack(Mc_duckwalk, DOORWAY, FOOD), thereAndBack(dshaa, shadowOf(DOORWAY), shadowOf(FOOD))],
    scripts,
  });
export const duckwalk = walking({ 119: ends('sitOnEgg') });
export const duckwalkcopy = walking({
  // In the third level she stands in the yard already.
  0: (walk, { currentLevel }) => {
    if (currentLevel === 3) walk.gotoAndPlay(18);
  },
  59: (walk, { currentStep }) => {
    walk.stop();
    currentStep.duck.gotoAndStop('eat');
  },
});

const standing = (body: typeof Mc_duckwalk, spot: typeof FOOD, mirror = false) =>
  clip({ layers: [place(body, { ...spot, mirror }), place(dshaa, shadowOf(spot))] });
const SPOT = { x: 4.7, y: -6.1, scale };
export const Mc_Duckall = states(
  [
    ['', place('_325', { x: -28, y: 10, scale: [0.61, 0.523] })],
    ['walk', place(duckwalk).as('d1')],
    ['normal', standing(Mc_ducknormal, SPOT, true)],
    ['happy', standing(Mc_duckhappy, SPOT, true)],
    ['walk1', duckwalkcopy],
    ['eat', standing(Mc_duckeating, FOOD)],
  ],
  {},
);
