import type { Clip } from '../../stage/index.ts';
import { clip, ellipse, place } from '../clip.ts';
import { inTurn, poses, swaying } from '../families.ts';
import type { Game } from '../game.ts';
import { henface, henswings, Symbol99, Symbol100, Symbol101, Symbol102, Symbol103 } from '../shared/animal-leaves.ts';
import { Symbol98 } from '../shared/scenery-leaves.ts';
import { blinking, HALF, OPEN, SHUT } from './eyes.ts';

/** Upright, and bent forward to the ground. */
export const hensbody = poses(2, {
  0: place('_355', { x: -31, y: -34, scale: 0.35 }),
  1: place('_356', { x: -66, y: -25, scale: 0.606 }),
});

/** The legs of a hen that sits have no feet. */
export const hensleg02 = clip({
  frames: 2,
  layers: [place('_360', { x: -13, y: -6, scale: 0.123 }), place('_361', { x: -13, y: 5, scale: 0.12 }).during([1])],
});
export const henleg01 = clip({
  frames: 2,
  layers: [
    place('_360', { x: -6.3, y: -7.8, scale: 0.088, skew: [23.5, 19.1] }),
    place('_361', { x: -14, y: 0.3, scale: 0.12, turn: 9.9 }).during([1]),
  ],
});

export const henbeak = poses(2, {
  0: place('_359', { x: -6, y: -5, scale: 0.073 }),
  1: place('_358', { x: -6, y: -5, scale: 0.126 }),
});

const eyePair = (eye: typeof Symbol99) => [
  place(eye, { x: -7, y: 1.9, scale: 0.95 }),
  place(eye, { x: 6.3, y: 2.2, scale: [1.18, 1], mirror: true }),
];

export const heneye = blinking({
  frames: 40,
  lids: { 0: OPEN, 21: HALF, 23: SHUT, 28: OPEN },
  brows: [
    place(Symbol103, { x: -6.3, y: -4.8 }),
    place(Symbol103, { x: 3.4, y: -5.4, scale: [1.15, 1], mirror: true }),
  ],
  dips: [0.6, 1],
  pupils: [place(Symbol102, { x: -5.6, y: 1.5 }), place(Symbol102, { x: 5.9, y: 1.7, scale: [1.287, 1] })],
  eyes: [eyePair(Symbol99), eyePair(Symbol100), eyePair(Symbol101)],
  openings: [
    ellipse(-6.2, 1.9, 4.3, 5.1) + ellipse(5.4, 2.2, 5.3, 5.4),
    'M-10.5 2.2Q-6.2-1.7-1.9 2.2a4.3 4.8 0 0 1-8.6 0ZM.1 2.5Q5.4-1.6 10.7 2.5a5.3 5.1 0 0 1-10.6 0Z',
  ],
});

/** The hen on her feet. */
const hen = () => ({
  eyes: place(heneye, { x: -20.3, y: -30.8 }),
  beak: place(henbeak, { x: -21.7, y: -21.8, held: 1 }),
  face: place(henface, { x: -18.8, y: -27.6 }),
  wings: place(henswings, { x: 8.1, y: 10.5 }),
  nearLeg: place(hensleg02, { x: 10.3, y: 35, skew: [-10.4, -6.1], held: 1 }),
  body: place(hensbody, { x: 1.3, y: 9.3, held: 0 }),
  farLeg: place(henleg01, { x: -11.7, y: 35.3, turn: 12.4, held: 1 }),
});
const ORDER = Object.keys(hen()) as (keyof ReturnType<typeof hen>)[];

const nodding = { dx: 0.5, dy: -0.5, dturn: 5.2 };
/** She sits on her nest. */
export const Mc_Hennormal = swaying(
  {
    ...hen(),
    beak: place(henbeak, { x: -21.7, y: -21.8, held: 0 }),
    nearLeg: place(hensleg02, { x: 7.5, y: 36, held: 0 }),
    farLeg: place(henleg01, { x: -9.4, y: 35.6, held: 0 }),
  },
  ORDER,
  [9, 19],
  {
    eyes: nodding,
    beak: nodding,
    face: nodding,
    wings: { x: 8.2, y: 11.2, scale: 1.02 },
    nearLeg: { x: 7.6, y: 37.3, scale: 1.02 },
    body: { y: 10, scale: 1.02 },
    farLeg: { x: -9.7, y: 36.8, scale: 1.02 },
  },
);

function walking() {
  const { nearLeg, farLeg, ...upper } = hen();
  const stride = {
    eyes: { dx: -7.5, dy: -3 },
    beak: { dx: -7.5, dy: -3 },
    face: { dx: -7.5, dy: -3 },
    body: { dy: -3, scale: [1.07, 1.02], skew: [-10, 0] },
    wings: { x: 5.5, y: 8, scale: [1.14, 1.04], skew: [-15.4, 0] },
  } as const;
  for (const part of ['eyes', 'beak', 'face', 'body', 'wings'] as const) {
    for (const step of [4, 12]) upper[part].to(step, stride[part]).back(step + 4);
  }
  upper.beak.poses({ 4: 0, 8: 1, 12: 0, 16: 1 });
  nearLeg
    .to(4, { x: 0.3, y: 30.8, skew: [25.3, 29.6] })
    .to(8, { x: -11, y: 32.9, skew: [20.3, 24.6] })
    .to(12, { x: 1.5, y: 33.8, skew: [4.6, 8.9] })
    .back(16);
  farLeg
    .to(4, { x: -1.4, y: 34.8, turn: -7.8 })
    .to(8, { x: 11.3, y: 35.9, turn: -23.8 })
    .to(12, { x: -1.4, y: 31.9, turn: 17.9 })
    .back(16);
  const shadow = place(Symbol98, { x: -2.5, y: 44.8 })
    .to(4, { scale: 0.83 })
    .to(8, { scale: 1.01 })
    .to(12, { scale: 0.8 })
    .back(16);
  return clip({
    frames: 17,
    layers: [upper.eyes, upper.beak, upper.face, upper.wings, nearLeg, upper.body, farLeg, shadow],
  });
}
/** She walks in place; who shows her moves her. */
export const Mc_Henroamingherethere = walking();

const hop = { dy: -3 };
export const Mc_Hengoingout = swaying(
  { ...hen(), beak: place(henbeak, { x: -21.7, y: -21.8, held: 1 }).poses({ 3: 0, 6: 1 }) },
  ORDER,
  [3, 6],
  {
    eyes: hop,
    beak: hop,
    face: hop,
    wings: hop,
    body: hop,
    nearLeg: { x: 0.3, y: 30.8, skew: [25.3, 29.6] },
    farLeg: { x: -1.4, y: 34.8, turn: -7.8 },
  },
);

const tipped = { scale: [0.99, 0.94], skew: [-30.4, -27.2] } as const;
/** She pecks once and chews. */
function pecking(shadow: number, chewed: (hen: Clip, game: Game) => void = () => {}) {
  const parts = hen();
  const stretched = [
    [parts.eyes, { x: -56.9, y: 33.6, ...tipped }],
    [parts.beak, { x: -54.2, y: 43.4, ...tipped, skew: [-44.1, -40.9] }],
    [parts.face, { x: -54.4, y: 34.8, ...tipped }],
    [parts.wings, { x: 1.3, y: 12.2, scale: [1.46, 1], skew: [0, -4.8] }],
  ] as const;
  for (const [part, peck] of stretched) part.set(9, peck).wait(12).back(13);
  parts.body.poses({ 9: 1, 13: 0 });
  parts.beak.poses(inTurn([0, 1], [16, 20, 24, 28, 32, 36, 40, 44, 47, 51]));
  return clip({
    frames: 70,
    layers: [...ORDER.map((part) => parts[part]), place('_67', { x: -33, y: 36, scale: [0.248, shadow] })],
    scripts: { 69: chewed },
  });
}

export const Mc_Henreating = pecking(0.257, (_, game) => {
  if (game.currentLevel < 2) return;
  game.eatHen++;
  const goesOn = game.currentLevel === 3 && (game.goHen || game.henStop);
  if (!goesOn && game.eatHen % (game.currentLevel === 2 ? 4 : 2) === 0) game.eatHenDone();
});
/** The hen of the title screen, who has all day. */
export const Mc_Henreatingcopy = pecking(0.265);

/** The hen as she is carried: still, but for her eyes. */
export const Symbol39 = clip({ layers: [place(clip({ layers: Object.values(hen()) }), { x: 0.4, y: -5.9 })] });
