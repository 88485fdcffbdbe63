import { place } from '../clip.ts';
import { poses } from '../families.ts';
import { type Saying, spoken } from '../shared/balloon.ts';
import { textbox } from '../shared/scenery-leaves.ts';
import { looking, uncleEyes } from '../shared/uncle-face.ts';
import { TO_HER, talkingUncle } from '../shared/uncle-talking.ts';

// What the uncle says on the sofa.

/** He sits mirrored on the stage, so the words are written mirrored as well. */
const saying = (say: Saying, baseline: number) => [
  place(spoken(say), { x: -3.2, y: baseline, mirror: true }),
  place(textbox, { x: -3.2, y: 24.6, scale: [1.3, 1.1], mirror: true }),
];

export const tex04 = poses(5, {
  0: saying('playWithAnimals', -4),
  1: saying('littleFarmer', 6),
  2: saying('getReady', 6),
  3: saying('tractorOutside', -4),
  4: saying('eatWithUncle', -4),
});

export const mc_uncleeyeblinkcopy = uncleEyes(looking(1.8, 1));

/** The balloon opens up and to the left of his mouth. */
const fromHisMouth = (x: number) => ({
  balloon: tex04,
  small: { x, y: -87.7, scale: 0.289 },
  large: { x: x - 114.8, y: -156.7, scale: 1.26 },
});

export const Mc_Uncletalktomirelforbreakfast = talkingUncle({
  frames: 100,
  eyes: mc_uncleeyeblinkcopy,
  speech: {
    balloon: tex04,
    small: { x: -138.5, y: -92.7, scale: 0.355 },
    large: { x: -248.1, y: -156.7, scale: 1.26 },
    pages: [{ page: 4, opens: [0, 9], closes: [91, 99] }],
  },
  mouth: { 14: { synched: 0 }, 91: { synched: 18 }, 99: { held: 0 } },
  turns: [9, 91, 99],
  moves: {
    face: { x: -14, y: -152.5, turn: 4.4, scale: 1.01 },
    eyes: { x: -12.1, y: -146.4, turn: 4.4, scale: 1.01 },
    mouth: { x: -17.2, y: -121, turn: 4.4, scale: 1.01 },
    leftForearm: { x: 62.7, y: -5.6, turn: -28.3 },
    leftPalm: { x: 107.2, y: 6.5, turn: -31.5 },
    rightArm: { x: -86.4, y: -46, turn: 1 },
    leftArm: { x: 30.5, y: -45.7, turn: 1 },
    body: { x: 4, skew: [0.5, 0] },
  },
  done: 'callMirel',
});

export const Mc_Uncletalktomireltoplay = talkingUncle({
  frames: 120,
  speech: { ...fromHisMouth(-128.2), pages: [{ page: 0, opens: [0, 9], closes: [101, 110] }] },
  mouth: { 15: { synched: 0 }, 101: { held: 17 }, 119: { held: 0 } },
  turns: [9, 110, 119],
  moves: {
    face: { x: -15.1, y: -152, turn: 3 },
    eyes: { x: -13.1, y: -146, turn: 3 },
    mouth: { x: -17.5, y: -120.7, turn: 3 },
    rightArm: { x: -85.9, y: -46, turn: 1.8 },
    leftArm: { x: 30.3, y: -45.9, turn: 0.8 },
    body: { x: 4, skew: [0.4, 0] },
  },
  done: 'uPlay',
});

export const Mc_Uncletalktomirelok = talkingUncle({
  frames: 80,
  speech: { ...fromHisMouth(-125.7), pages: [{ page: 1, opens: [0, 8], closes: [71, 79] }] },
  mouth: { 14: { synched: 0 }, 71: { synched: 26 }, 79: { held: 0 } },
  turns: [8, 71, 79],
  moves: {
    face: { x: -21.8, y: -154.4, turn: -3.5 },
    eyes: { x: -19.1, y: -148.7, turn: -3.5 },
    mouth: { x: -20.6, y: -123.1, turn: -3.5 },
  },
});

export const Mc_Uncletalktomireltogetready = talkingUncle({
  frames: 183,
  speech: {
    ...fromHisMouth(-143.5),
    pages: [
      { page: 2, opens: [7, 16], closes: [76, 84] },
      { page: 3, opens: [94, 102], closes: [173, 182] },
    ],
  },
  mouth: { 16: { synched: 0 }, 80: { held: 2 }, 102: { synched: 2 }, 166: { held: 4 }, 182: { held: 0 } },
  turns: [9, 173, 182],
  moves: TO_HER,
  done: 'getReady',
});
