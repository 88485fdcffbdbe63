import { clip } from '../clip.ts';
import { inTurn } from '../families.ts';
import { ends } from '../scripts.ts';
import { saying } from '../shared/balloon.ts';
import { mc_uncleeyeblinkclosemirel } from '../shared/uncle-face.ts';
import { standingTalk } from '../shared/uncle-talking.ts';

// What the uncle says in the yard.

const balloon = (...what: Parameters<typeof saying>) => clip({ layers: saying(...what) });

export const tex13 = balloon('cleanTheCow', [37, -15.5], {
  x: 34.8,
  y: -13.2,
  scale: [0.966, 0.862],
  skew: [0.3, 179.7],
});
export const tex16 = balloon('playOnTheSwing', [37, -56], { x: 38.2, y: -13.1, scale: [1.191, 1.297], mirror: true });
export const tex05copy = balloon('brilliant', [16, -43], {
  x: 16.4,
  y: -12.8,
  scale: [1.118, 1.219],
  skew: [-1.2, -0.6],
});
export const tex10 = balloon('lookAround', [32, -31], { x: 34.8, y: -8, scale: [1.127, 1.243], mirror: true });
export const tex11 = balloon('mirel', [36, -18], { x: 36.7, y: -18.7, scale: [0.499, 0.64], mirror: true });

export const mc_uncleletscleanthecow = standingTalk({
  frames: 80,
  speech: {
    balloon: tex13,
    pages: [{ opens: [8, 21] }],
    small: { x: -83.4, y: -90.4, scale: 0.233, turn: -0.5 },
    large: { x: -189.6, y: -108.1, scale: 1.11 },
  },
  mouth: inTurn([1, 3, 2, 0], [20, 27, 33, 39, 46, 53, 59, 65, 72, 77]),
  scripts: {
    8: (_, game) => game.currentStep.baby3.gotoAndStop('look_uncle2'),
    79: ends('letsCleanCow'),
  },
});

const OFFER = [25, 31, 37, 44, 51, 57, 63, 70, 75, 81, 87, 94, 101, 107, 113, 120, 128, 134, 140, 147];

export const mc_uncletalktomirel8 = standingTalk({
  frames: 150,
  speech: {
    balloon: tex16,
    pages: [{ opens: [9, 24] }],
    small: { x: -83.6, y: -49.9, scale: 0.194, turn: -0.5 },
    large: { x: -186, y: -112, scale: 1 },
  },
  mouth: inTurn([1, 0, 2, 0], OFFER),
  scripts: { 149: ends('uncle2TalkDone1') },
});

export const mc_uncletalktomirel = standingTalk({
  frames: 150,
  eyes: mc_uncleeyeblinkclosemirel,
  speech: {
    balloon: tex16,
    pages: [{ opens: [9, 24] }],
    small: { x: -89.4, y: -93.3, scale: 0.194, turn: -0.5 },
    large: { x: -196.1, y: -117.1, scale: 1, turn: 0 },
  },
  mouth: inTurn([1, 0, 2, 0], OFFER),
});

/** His praise at the end of the day's work. */
export const mc_unclestandtalk_level2 = standingTalk({
  frames: 80,
  eyes: mc_uncleeyeblinkclosemirel,
  speech: {
    balloon: tex05copy,
    pages: [{ opens: [7, 19] }],
    small: { x: 47.8, y: -110, scale: 0.232, turn: -0.5 },
    large: { x: 123, y: -67.2, scale: 0.88 },
  },
  mouth: inTurn([1, 0, 2, 0], [19, 25, 31, 37, 43, 49, 55, 61, 67, 73]),
  scripts: { 79: ends('brilliantKid') },
});

export const mc_unclestandtalktomirel = standingTalk({
  frames: 130,
  speech: {
    balloon: tex10,
    pages: [{ opens: [8, 21] }],
    small: { x: -74, y: -67.6, scale: 0.194, turn: -0.5 },
    large: { x: -180.5, y: -85.1, scale: 0.97 },
  },
  mouth: inTurn([1, 3, 2, 0], [22, 29, 35, 41, 48, 55, 61, 67, 74, 81, 87, 93, 101, 108, 114, 120]),
});

export const mc_unclestandtalktomirel02 = standingTalk({
  frames: 59,
  speech: {
    balloon: tex11,
    pages: [{ opens: [8, 21] }],
    small: { x: -62.2, y: -106.9, scale: 0.194, turn: -0.5 },
    large: { x: -127.7, y: -122.3, scale: 0.97 },
  },
  mouth: inTurn([1, 3, 2, 0], [22, 29, 35, 41, 48, 55]),
});
