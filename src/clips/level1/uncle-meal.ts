import { clip, type Layer, Mask, place, rectangle } from '../clip.ts';
import { mc_plate, mc_platecopy5, OMLETE } from '../shared/prop-leaves.ts';
import { mc_uncleeyeblinkdown } from '../shared/uncle-face.ts';
import { CALM, HANDS, HEAD, IMPATIENT, sitting, sittingUncle } from '../shared/uncle-sitting.ts';

// The uncle on the sofa with his omelette.

/** The omelette is eaten from right to left; he always holds it whole. */
function omelettePlate(plate: typeof mc_plate, ...shadow: Layer[]) {
  const left = (edge: number) => rectangle(-25, -13, edge + 25, 26);
  const eaten = new Mask(undefined).outline(2, left(10)).outline(3, left(4)).outline(4, left(-3));
  return clip({
    frames: 6,
    layers: [
      place(OMLETE, { x: -0.7, y: -1.4, scale: [1.038, 0.671] })
        .during([0, 4])
        .within(eaten),
      place(plate, { y: -0.9, scale: 0.81 }),
      ...shadow,
    ],
    scripts: { 0: (held) => held.stop() },
  });
}

export const Mc_omletplatecopy3 = omelettePlate(mc_platecopy5);
export const Mc_omletplatecopy = omelettePlate(mc_plate, place('_67', { x: -25, y: -9, scale: [0.201, 0.29] }));

const omelette = (plate = Mc_omletplatecopy3, y = -12.6) => place(plate, { x: 8.9, y, scale: 1.733 });
const RAISED_ARM = { x: 2.4, y: -82.7, turn: -39.1, pivot: [-12.7, -36.4] } as const;
const FORK_HAND = {
  x: 23.9,
  y: -35.4,
  scale: [0.903, 0.867],
  skew: [28.8, -126.6],
  pivot: [-6.9, -12.3],
  held: 6,
} as const;
const FORK_FOREARM = { scale: [0.883, 0.888], skew: [16.2, -139.2] } as const;

const WAITING = {
  leftForearm: { x: 44, y: -39, ...FORK_FOREARM },
  leftPalm: FORK_HAND,
  rightForearm: { x: -59.2, y: -2.5, scaleY: 0.944, skew: [-47.6, -49] },
  rightPalm: { x: -9.1, y: 8.3, turn: -44.8, held: 2 },
  leftArm: RAISED_ARM,
} as const;

export const Mc_Unclenormalcopy2 = sitting(CALM, {
  pose: WAITING,
  holds: { plate: omelette() },
  order: [...HANDS, 'plate', 'rightArm', ...HEAD, 'body', 'leftArm'],
});

export const Mc_Uncletenseum = sitting(IMPATIENT, {
  pose: WAITING,
  holds: {
    plate: omelette().to(14, { y: -13.2 }).during([0, 13]),
    shadedPlate: omelette(Mc_omletplatecopy, -13.2).wait(14).to(29, { y: -12.6 }).during([14]),
  },
  order: ['eyes', 'mouth', ...HANDS, 'plate', 'shadedPlate', 'rightArm', 'face', 'body', 'leftArm'],
  moves: {
    leftForearm: { y: -39.6 },
    leftPalm: { y: -36.1 },
    rightForearm: {},
    rightPalm: { y: 7.7 },
    rightArm: { y: -45.6 },
    leftArm: { y: -83.3 },
    body: { y: 183.7 },
  },
});

/** One bite, and then he chews. */
function eating() {
  const halfway = { x: 37.1, y: -44.9, scale: [0.75, 0.85], skew: [71.7, -90.7] } as const;
  const uncle = sittingUncle(mc_uncleeyeblinkdown);
  const bows = (what: Layer, x: number, y: number) => what.away([0, 14], [20, 37], { x, y, turn: 7.5 });
  return clip({
    frames: 85,
    layers: [
      uncle.leftForearm
        .from({ x: 45.9, y: -36.6, ...FORK_FOREARM })
        .to(7, halfway)
        .to(14, { x: 29.2, y: -58.1, scale: [0.94, 0.96], skew: [95.2, -75.5] })
        .wait(20)
        .to(28, halfway)
        .back(37),
      uncle.rightForearm.from({ x: -55, y: -0.2, turn: -49 }),
      uncle.rightPalm.from({ x: -2.6, y: 11.4, turn: -44.8, held: 2 }),
      uncle.leftPalm
        .from(FORK_HAND)
        .to(1, { x: 23.4, y: -39.2, scale: [0.91, 0.88], skew: [33.4, -123.6] })
        .to(7, { x: 23.9, y: -59, scale: [0.94, 0.87], skew: [64.2, -102.3] })
        .to(14, { x: 16.7, y: -79.8, scale: [0.99, 0.85], skew: [100.1, -77.5] })
        .wait(20)
        .to(28, { x: 23, y: -58.1, scale: [0.95, 0.86], skew: [66.7, -100.5] })
        .back(37)
        .poses({ 1: 7, 20: 6 }),
      omelette(),
      uncle.rightArm,
      bows(uncle.eyes, -15.2, -143.2),
      bows(uncle.mouth, -21.5, -118.4).poses({ 14: 1, 20: 0, 28: 1, 37: 0, 46: 1, 56: 0, 65: 1, 74: 0 }),
      bows(uncle.face, -16.7, -149.3),
      uncle.body,
      uncle.leftArm.from(RAISED_ARM).away([0, 14], [20, 37], { x: 9, y: -82.6, scaleY: 0.84, skew: [-19.4, -25.2] }),
    ],
  });
}
export const Mc_Uncleeatingomlet = eating();
