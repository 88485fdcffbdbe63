import type { Definition } from '../../stage/index.ts';
import { blur, place } from '../clip.ts';
import { type Moves, rise, swaying } from '../families.ts';
import { wool } from '../shared/animal-leaves.ts';
import {
  looking,
  mc_uncleeyeblink,
  mc_uncleeyeblinktense,
  mc_unclelips,
  OUT_OF_STEP,
  uncleEyes,
} from '../shared/uncle-face.ts';
import { mc_unclerightpalm, mcuncleleftpalm } from '../shared/uncle-hands.ts';
import {
  mc_uncleface,
  mc_uncleleftarm,
  mc_unclelefthand,
  mc_unclerightarm,
  mc_unclerighthand,
  Tween7,
} from '../shared/uncle-leaves.ts';

const HEAD_LIES = { scale: 0.563, mirror: true } as const;
const RIGHT_HAND = { scale: [0.56, 0.52], mirror: true, turn: 4 } as const;

/** The uncle on his stool by the sheep, at rest. Front to back; his left is on the left. */
export const uncleBySheep = (eyes: Definition = mc_uncleeyeblink) => ({
  leftForearm: place(mc_unclelefthand, {
    x: -6.7,
    y: -63.6,
    scale: [0.557, 0.535],
    mirror: true,
    turn: 7.6,
    pivot: [-28.3, -25.1],
  }),
  leftPalm: place(mcuncleleftpalm, { x: -40.2, y: -39.4, scale: 0.56, mirror: true, turn: 12.3, held: 3 }),
  rightForearm: place(mc_unclerighthand, { x: 55.6, y: -70.8, ...RIGHT_HAND, pivot: [-8.8, -40.9] }),
  rightPalm: place(mc_unclerightpalm, { x: 33, y: -28.6, ...RIGHT_HAND, held: 0 }),
  rightArm: place(mc_unclerightarm, {
    x: 48.6,
    y: -105.1,
    scale: [0.56, 0.5],
    mirror: true,
    turn: -7.5,
    pivot: [9.6, -44.6],
  }),
  eyes: place(eyes, { x: 13.3, y: -134.9, ...HEAD_LIES, ...OUT_OF_STEP }),
  mouth: place(mc_unclelips, { x: 14.9, y: -120.5, ...HEAD_LIES, held: 0 }),
  face: place(mc_uncleface, { x: 14.6, y: -138.3, ...HEAD_LIES }),
  body: place(Tween7, { x: 13.2, y: 15.9, pivot: [5.4, 59.7] }),
  leftArm: place(mc_uncleleftarm, {
    x: -7.3,
    y: -98.8,
    scale: [0.56, 0.6],
    mirror: true,
    turn: -2.3,
    pivot: [-2, -37.9],
  }),
});

const HEAD = ['eyes', 'mouth', 'face'] as const;
const HANDS = ['leftForearm', 'leftPalm', 'rightForearm', 'rightPalm'] as const;

/** He moves his head a little; a tuft of wool lies by his hand. */
function sitting(eyes: Definition, moves: Moves<keyof ReturnType<typeof uncleBySheep>>) {
  const tuft = place(wool, { x: -36.3, y: -14.5, scale: [0.173, 0.138], turn: -20.3 });
  const parts = { ...uncleBySheep(eyes), tuft: tuft.cached([-35, -23, 70, 46], blur(3)) };
  const order = ['tuft', ...HANDS, 'rightArm', ...HEAD, 'body', 'leftArm'] as const;
  return swaying<keyof typeof parts>(parts, order, [12, 24], moves);
}
const CALM = {
  face: { dx: 1.1, dy: -0.2, dturn: 2.2 },
  eyes: { dx: 1, dy: -0.3, dturn: 2.2 },
  mouth: { dx: 0.4, dy: -0.3, dturn: 2.2 },
};

/** He looks over to the yard, where Mirel stands. */
export const mc_uncleeyeblinklookatmirelcopy = uncleEyes(looking(-1.7, -0.7));

export const unclesittingnormal = sitting(mc_uncleeyeblink, CALM);
export const unclesittingnormallookH = sitting(mc_uncleeyeblinklookatmirelcopy, CALM);
export const unclesittingtense = sitting(mc_uncleeyeblinktense, {
  ...rise(0.5, ...HANDS, 'rightArm', 'leftArm'),
  face: { dx: 1, dy: -0.9, dturn: 1.9 },
  eyes: { dx: 0.8, dy: -1, dturn: 1.9 },
  mouth: { dx: 0.4, dy: -1, dturn: 1.9 },
});
