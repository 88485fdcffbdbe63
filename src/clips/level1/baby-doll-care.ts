import { clip, type Layer, place } from '../clip.ts';
import { each, swaying } from '../families.ts';
import { lastPass, type Scripts } from '../scripts.ts';
import { EYES, HEAD, LEANING, LEGS, nearArm, turned } from '../shared/baby-turned.ts';
import { Mc_comb01, milkbottle, xfghfxghfgh } from '../shared/prop-leaves.ts';
import { type Path, reach, type Stop } from '../shared/reach.ts';
import { withDoll } from './baby-high-chair-doll.ts';
import { Mc_Doll01 } from './doll.ts';

// Mirel in her high chair feeds her doll and combs its hair.

/** Her near arm reaches across to the doll with what she holds. Front to back. */
function reaching(tool: Layer, way: Path) {
  const her = turned(EYES.plain, 0, false);
  const nearHand = her.nearHand.from({ held: 3 });
  const { pieces, ...arm } = nearArm(her);
  reach({ ...arm, pieces: [...pieces, tool], steady: true }, way);
  return { nearHand, nearForearm: her.nearForearm, tool, nearArm: her.nearArm };
}

const BEHIND_HEAD = ['farHand', 'farForearm', 'table', 'farArm', 'dress', ...LEGS] as const;

const LIFTED = { dx: -0.1, dy: -1 };
export const bodyBaby34feedingmilk = swaying(
  {
    ...withDoll(Mc_Doll01, EYES.atDoll),
    ...reaching(place(milkbottle, { x: 20, y: 135, turn: -80 }), {
      0: [-45, 50, 80],
      11: [-45, 49, 80],
      23: [-45, 50, 80],
    }),
  },
  ['nearHand', 'nearForearm', 'tool', 'nearArm', 'doll', ...HEAD, ...BEHIND_HEAD],
  [11, 23],
  {
    ...LEANING,
    dress: { dx: -0.1, dy: 0.1 },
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
  tuft: Layer;
  scripts?: Scripts;
}

const BESIDE = [-21, 48, 88] as const;
const IN_HAIR = [-54, 14, 79] as const;

function combing({ strokes, tuft, scripts = {} }: Combing) {
  const { doll, ...baby } = withDoll(Mc_Doll01, EYES.plain);
  const way: Record<number, Stop> = { 0: BESIDE };
  for (const [out, back] of strokes) {
    each(baby, TOWARDS_DOLL, (part, how) => part.to(out, how).back(back));
    Object.assign(way, { [out]: IN_HAIR, [back]: BESIDE });
  }
  const comb = place(Mc_comb01, { x: 23.1, y: 133.3, scale: [0.716, 0.9], skew: [-11.6, 174.1] }).as('comb');
  return clip({
    frames: (strokes[strokes.length - 1]?.[1] ?? 0) + 1,
    layers: [
      ...Object.values(reaching(comb, way)),
      tuft,
      doll,
      ...HEAD.map((part) => baby[part]),
      ...BEHIND_HEAD.map((part) => baby[part]),
    ],
    scripts,
  });
}

export const bodyBaby34combinghair = combing({
  strokes: [
    [9, 25],
    [39, 54],
  ],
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
  tuft: place(xfghfxghfgh, { x: -92.5, y: 1.9, turn: -31.3 }),
});
