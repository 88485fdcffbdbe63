import { clip, ellipse, place } from '../clip.ts';
import { poses, states, swaying } from '../families.ts';
import {
  Symbol60,
  Symbol61,
  Symbol62,
  Symbol63,
  Symbol64,
  sheepear1,
  sheepear2,
  sheepface,
  sheepleg,
  sheepleg02,
  sheeptail,
  wool,
  wool01,
} from '../shared/animal-leaves.ts';
import { blinking, HALF, OPEN, SHUT } from './eyes.ts';

const eyes = (timing: Pick<Parameters<typeof blinking>[0], 'frames' | 'lids' | 'browsUntil'>, pupils = pupilPair()) =>
  blinking({
    ...timing,
    pupils,
    brows: [place(Symbol64, { x: -3.5, y: -8.9 }), place(Symbol64, { x: 12.3, y: -7.9, scaleX: 0.8 })],
    dips: [0.9, 2.5],
    eyes: [eyePair(Symbol60), eyePair(Symbol61), eyePair(Symbol62)],
    openings: [
      ellipse(-8.5, 3.1, 6.2, 7.2) + ellipse(12.7, 3.8, 3.9, 6.5),
      'M-14.7 3.5Q-8.5-1.9-2.3 3.5a6.2 6.8 0 0 1-12.4 0ZM8.8 4.2Q12.7-.8 16.6 4.2a3.9 6.1 0 0 1-7.8 0Z',
    ],
  });

function pupilPair() {
  return [
    place(Symbol63, { x: -8.5, y: 4.2, scale: 0.953 }),
    place(Symbol63, { x: 10.3, y: 4.7, scale: [0.74, 0.873] }),
  ] as const;
}

const eyePair = (eye: typeof Symbol60) => [
  place(eye, { x: -8.5, y: 3.1 }),
  place(eye, { x: 12.7, y: 3.8, scale: [0.63, 0.9], mirror: true }),
];

export const sheepeyeblink = eyes({ frames: 40, lids: { 0: OPEN, 18: HALF, 20: SHUT, 24: OPEN } });

const [near, far] = pupilPair();
/** She blinks, looks ahead of her, blinks again and looks back. */
export const sheepeyeblinklooking = eyes(
  { frames: 72, lids: { 0: OPEN, 4: HALF, 6: SHUT, 10: OPEN, 39: HALF, 41: SHUT, 45: OPEN }, browsUntil: 10 },
  [
    near.set(14, { x: -6.8 }).set(19, { x: -3.9 }).set(62, { x: -6.8 }).set(67, { x: -8.5 }),
    far.set(14, { x: 11.4 }).set(19, { x: 12.4 }).set(62, { x: 11.4 }).set(67, { x: 10.3 }),
  ],
);

export const sheepmouth = poses(3, {
  0: place('_217', { x: -11, y: -6, scale: 0.121 }),
  1: [],
  2: place('_224', { x: -10, y: -3, scale: 0.118 }),
});

const TUFTS = [
  [31.4, 4.1, -52.9],
  [10.5, 12.6, -8.9],
  [-12.2, 13.6, 5.8],
  [-24.7, 1.1, 37.8],
  [16.5, -1.7, -10.9],
  [-4.7, 1.3, 12],
  [5, -11, -12.4],
  [-17.7, -12.2, 25.3],
] as const;
/** Shorn, and in her wool. */
export const sheepbody = clip({
  frames: 2,
  layers: [
    ...TUFTS.map(([x, y, turn]) => place(wool, { x, y, scale: [0.396, 0.47], turn }).during([1])),
    place('_210', { x: -44, y: -28, scale: 0.349 }),
  ],
});

export const SHORN = 0;
const WOOLLY = 1;

/** The sheep at rest. */
export const sheep = (eyes = sheepeyeblink, coat = WOOLLY) => ({
  tuft: place(wool01, { x: 13.1, y: -3.6 }),
  backEar: place(sheepear2, { x: -5.3, y: -38.2 }),
  mouth: place(sheepmouth, { x: 42.3, y: -6.1, held: 0 }),
  eyes: place(eyes, { x: 33.5, y: -31 }),
  face: place(sheepface, { x: 29.5, y: -27.9 }),
  frontEar: place(sheepear1, { x: 53.1, y: -43.4 }),
  body: place(sheepbody, { x: -11.2, y: 5.8, held: coat }),
  tail: place(sheeptail, { x: -46, y: -14 }),
  frontLeg: place(sheepleg, { x: 11.2, y: 39.2 }),
  hindLeg: place(sheepleg, { x: -30.5, y: 27.4 }),
  farHindLeg: place(sheepleg02, { x: -49.1, y: 22.6 }),
  farFrontLeg: place(sheepleg, { x: -12, y: 43.3 }),
});
const ORDER = Object.keys(sheep()) as (keyof ReturnType<typeof sheep>)[];

const standing = (...look: Parameters<typeof sheep>) =>
  swaying(sheep(...look), ORDER, [14, 29], {
    tuft: { x: 13.6, y: -4.7, scale: 1.02 },
    backEar: { x: -7.8, y: -36.2, turn: -11.7 },
    mouth: { x: 41.9, y: -9.1, turn: -4 },
    eyes: { x: 31.5, y: -33.3, turn: -4 },
    face: { x: 27.7, y: -30, turn: -4 },
    frontEar: { x: 50.7, y: -45.5, turn: 8 },
    body: { x: -11.3, y: 4.8, scale: 1.02 },
    tail: { x: -44.4, y: -15, turn: 10.4 },
  });

export const Mc_Sheepnormal = standing();
export const Mc_Sheeplookingherethere = standing(sheepeyeblinklooking);
export const Mc_Sheepnormalcopy2 = standing(sheepeyeblink, SHORN);

function drinking() {
  const { tuft, body, tail, frontLeg, hindLeg, farHindLeg, farFrontLeg, ...head } = sheep();
  // Where the head is when it is down in the bucket, and when it comes up a little between two draughts.
  const draughts = {
    face: [54.9, 2.3, 53, -2],
    eyes: [59.6, 0.6, 57.5, -4.4],
    mouth: [60.3, 27, 62.3, 21.5],
    frontEar: [82.1, -5.2, 78.7, -13.8],
    backEar: [25, -18.2, 20.3, -17.5],
  } as const;
  for (const part of Object.keys(draughts) as (keyof typeof draughts)[]) {
    const [x, y, upX, upY] = draughts[part];
    for (let down = 9; down < 72; down += 18) {
      head[part].to(down, { x, y, turn: 18 }).to(down + 9, { x: upX, y: upY, turn: 8.8 });
    }
    head[part].back(82);
  }
  for (let down = 9; down < 72; down += 18) {
    head.mouth.poses({ [down]: 2, [down + 9]: 0 });
    tail.to(down, { turn: -15.5 }).to(down + 9, { turn: 0 });
  }
  const leaning = [
    [tuft, { x: 26.4, y: 6.5, turn: 46.4 }],
    [body, { x: -6.6, y: 8.6, scale: [1.13, 1.02], skew: [15.2, 3.8] }],
    [frontLeg, { dx: 2, skew: [7.7, 0] }],
    [hindLeg, { dx: 1.5, skew: [5.6, 0] }],
    [farHindLeg, { dx: 1, skew: [2.7, 0] }],
    [farFrontLeg, { dx: 2.6, skew: [11.7, 0] }],
  ] as const;
  for (const [part, lean] of leaning) part.to(9, lean).wait(72).back(82);
  const parts = { ...head, tuft, body, tail, frontLeg, hindLeg, farHindLeg, farFrontLeg };
  return clip({ frames: 90, layers: ORDER.map((part) => parts[part]) });
}
export const Mc_Sheepdrinkingwater = drinking();

/** The sheep of the second level. */
export const Mc_Sheepins2 = states(
  [
    ['normal', Mc_Sheepnormal],
    ['look', Mc_Sheeplookingherethere],
    ['drink', Mc_Sheepdrinkingwater],
  ],
  { y: 0.2 },
  [place('_223', { x: -61, y: 26, scale: 0.347 })],
);
