import { clip, type Layer, type Placing, place } from '../clip.ts';
import { each, posed, swaying } from '../families.ts';
import { lastPass, type Scripts } from '../scripts.ts';
import { EYES, HEAD, LEANING, LEGS } from '../shared/baby-turned.ts';
import { Mc_comb01, milkbottle, xfghfxghfgh } from '../shared/prop-leaves.ts';
import { withDoll } from './baby-high-chair-doll.ts';
import { Mc_Doll01 } from './doll.ts';

// Mirel in her high chair feeds her doll and combs its hair.

type Steps = Readonly<Record<number, Placing>>;

const BEHIND_HEAD = ['farHand', 'farForearm', 'table', 'farArm', 'dress', ...LEGS] as const;

const LIFTED = { dx: -0.1, dy: -1 };
export const bodyBaby34feedingmilk = swaying(
  {
    ...posed(withDoll(Mc_Doll01, EYES.atDoll), {
      nearHand: { x: -39.5, y: 31, skew: [22, -158] },
      nearForearm: { x: 18.2, y: 68.3, scaleY: 1.48, skew: [114, -66] },
      nearArm: { x: 48.8, y: 32.2, scaleY: 1.06, skew: [46, -134], held: 1 },
    }),
    bottle: place(milkbottle, { x: -68.5, y: 42.3 }),
  },
  ['nearHand', 'nearForearm', 'nearArm', 'bottle', 'doll', ...HEAD, ...BEHIND_HEAD],
  [11, 23],
  {
    ...LEANING,
    dress: { dx: -0.1, dy: 0.1 },
    nearHand: LIFTED,
    nearForearm: LIFTED,
    nearArm: LIFTED,
    doll: LIFTED,
    farHand: LIFTED,
    farForearm: LIFTED,
  },
  {
    // She goes on for as long as the uncle waits for his omelette.
    23: (baby, game) => {
      if (game.currentStep.uncle1.currentLabel === 'omlet' && lastPass(baby, game, 2)) game.milkDone3();
    },
  },
);

/** With each stroke her head turns to the doll. */
const TOWARDS_DOLL = {
  face: { dx: -14.4, dturn: -6.9 },
  farEye: { x: -68.6, y: -43.1, dturn: -6.9 },
  nearEye: { x: 5.7, y: -54.2, dturn: -6.9 },
  hair: { x: -22.6, y: -98.9, dturn: -7 },
  mouth: { x: -25.6, y: -8.1, dturn: -6.9 },
  dress: { x: 0.3, skew: [0.3, 0.8] },
} as const;

interface Combing {
  /** When the comb is at the doll's hair, and when it is back. */
  strokes: readonly (readonly [out: number, back: number])[];
  hand: Steps;
  comb: Steps;
  forearm: Steps;
  arm: Steps;
  tuft: Layer;
  scripts?: Scripts;
}

function combing({ strokes, hand, comb, forearm, arm, tuft, scripts = {} }: Combing) {
  const { doll, ...baby } = withDoll(Mc_Doll01, EYES.plain);
  for (const [out, back] of strokes) each(baby, TOWARDS_DOLL, (part, how) => part.to(out, how).back(back));
  return clip({
    frames: (strokes[strokes.length - 1]?.[1] ?? 0) + 1,
    layers: [
      baby.nearHand.from({ held: 3 }).through(hand),
      baby.nearForearm.through(forearm),
      place(Mc_comb01, { scale: [0.716, 0.9] })
        .through(comb)
        .as('comb'),
      baby.nearArm.from({ held: 1 }).through(arm),
      tuft,
      doll,
      ...HEAD.map((part) => baby[part]),
      ...BEHIND_HEAD.map((part) => baby[part]),
    ],
    scripts,
  });
}

const HAND_NEAR = [106.5, -73.5] as const;
const HAND_FAR = [98.2, -81.8] as const;
const COMB_NEAR = [76, -98.3] as const;
const COMB_FAR = [67.8, -106.5] as const;
/** Her forearm rises as the comb goes up: `lift` is 1 when it is at the doll's hair. */
const forearm = (x: number, y: number, scaleY: number, lift: number) => ({
  x: x + 6 * lift,
  y: y - 8 * lift,
  scaleY,
  skew: [108 + 13 * lift, -71.2 + 13 * lift] as const,
});
/** Her upper arm reaches out and grows with it. */
const arm = (turn: number, scaleY: number, reach: number) => ({
  x: 44.6 + 3.1 * reach,
  y: 29.6 + 7.4 * reach,
  scaleY,
  skew: [turn, turn - 180] as const,
});

export const bodyBaby34combinghair = combing({
  strokes: [
    [9, 25],
    [39, 54],
  ],
  hand: {
    0: { x: -21.7, y: 46.4, skew: HAND_NEAR },
    9: { x: -54, y: 14, skew: HAND_FAR },
    25: { x: -21.7, y: 51.4, skew: HAND_NEAR },
    39: { x: -55, y: 13, skew: HAND_FAR },
    54: { x: -21.7, y: 46.4, skew: HAND_NEAR },
  },
  comb: {
    0: { x: -41.5, y: 26.8, skew: COMB_NEAR },
    9: { x: -76.3, y: -6, skew: COMB_FAR },
    25: { x: -41.5, y: 31.9, skew: COMB_NEAR },
    39: { x: -77.3, y: -7, skew: COMB_FAR },
    54: { x: -41.5, y: 26.8, skew: COMB_NEAR },
  },
  forearm: {
    0: forearm(25.3, 71.3, 1.17, 0),
    9: forearm(-8.9, 53.3, 1.34, 1),
    16: forearm(5.8, 67.3, 1.28, 0.5),
    25: forearm(27.3, 76.9, 1.21, 0),
    32: forearm(6.7, 67.6, 1.27, 0.5),
    39: forearm(-12.4, 53.7, 1.34, 1),
    47: forearm(8.1, 65.7, 1.27, 0.5),
    54: forearm(25.3, 71.3, 1.17, 0),
  },
  arm: {
    0: arm(33.3, 1.03, 0),
    4: arm(56.6, 1.19, 0.5),
    9: arm(77, 1.33, 1),
    16: arm(54.9, 1.22, 0.5),
    25: arm(29, 1.07, 0),
    32: arm(55.6, 1.2, 0.5),
    39: arm(77, 1.33, 1),
    47: arm(57.2, 1.18, 0.5),
    54: arm(33.3, 1.03, 0),
  },
  tuft: place(xfghfxghfgh, { x: -92.2, y: 1.9, turn: -31.3 })
    .set(9, { x: -115.9, y: -4.2, pivot: [-17.1, -17.5] })
    .to(25, { skew: [-35.5, -34.2], scaleY: 1.05 })
    .wait(39)
    .to(54, { skew: [-38.2, -36.9], scaleY: 1.11 }),
  scripts: {
    // While the uncle reads, he gets thirsty.
    54: (_, game) => {
      if (game.currentStep.uncle1.currentLabel !== 'magazine') return;
      game.loopCnt1++;
      if (game.loopCnt1 < 3) return;
      game.loopCnt1 = 0;
      game.orderUncle();
    },
  },
});

export const bodyBaby34combinghaircopy = combing({
  strokes: [[16, 36]],
  hand: {
    0: { x: -21.7, y: 51.4, skew: HAND_NEAR },
    16: { x: -55, y: 13, skew: HAND_FAR },
    36: { x: -21.7, y: 51.4, skew: HAND_NEAR },
  },
  comb: {
    0: { x: -41.5, y: 31.9, skew: COMB_NEAR },
    16: { x: -77.3, y: -7, skew: COMB_FAR },
    36: { x: -41.5, y: 31.9, skew: COMB_NEAR },
  },
  forearm: {
    0: forearm(27.3, 76.9, 1.21, 0),
    8: forearm(6.7, 67.6, 1.27, 0.5),
    16: forearm(-12.4, 53.7, 1.34, 1),
    26: forearm(8.1, 67.6, 1.27, 0.5),
    36: forearm(27.3, 76.9, 1.21, 0),
  },
  arm: {
    0: arm(33.3, 1.07, 0),
    8: arm(56.9, 1.18, 0.5),
    16: arm(77, 1.33, 1),
    26: arm(59.2, 1.2, 0.5),
    36: arm(33.3, 1.07, 0),
  },
  tuft: place(xfghfxghfgh, { x: -92.5, y: 1.9, turn: -31.3 }),
});
