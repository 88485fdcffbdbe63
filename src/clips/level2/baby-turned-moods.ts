import { clip, place } from '../clip.ts';
import { alike, type Moves, posed, rise, swaying } from '../families.ts';
import {
  crying,
  DRESSED,
  dressed,
  EYES,
  type Eyes,
  FAR_ARM,
  farArm,
  HEAD,
  LEANING,
  NEAR_ARM,
  ORDER,
  SHAKING,
  THIGHS_AND_LEGS,
  tilt,
  turned,
} from '../shared/baby-turned.ts';
import { risingHearts } from '../shared/effects.ts';
import { wtrbuket } from '../shared/farm-props.ts';
import { reach } from '../shared/reach.ts';

// Mirel in her hat, turned to the left, beside the pens: one endless loop a mood.

type Part = (typeof ORDER)[number];

interface Mood {
  readonly eyes: Eyes;
  readonly lips: number;
  readonly beats: readonly [peak: number, rest: number];
  readonly pose?: Moves<Part>;
  readonly moves: Moves<Part>;
}

const STRETCH = { dress: { scaleY: 1.01 } };

const CALM: Mood = {
  eyes: EYES.plain,
  lips: 0,
  beats: [11, 23],
  moves: { ...LEANING, ...rise(0.5, ...NEAR_ARM, 'farArm'), ...rise(1, 'farHand', 'farForearm') },
};

/** Her head rocks between him and where it sways to. */
const AT_UNCLE: Mood = {
  ...CALM,
  eyes: EYES.atUncle,
  pose: tilt(5.5),
  moves: { ...CALM.moves, ...tilt(-3.5) },
};

const OPEN = { mouth: { scale: [1.403, 1.232] } } as const;

const WATCHING: Mood = {
  eyes: EYES.watching,
  lips: 1,
  beats: [12, 24],
  pose: OPEN,
  moves: { ...tilt(1, 0, -2), ...rise(1.8, ...NEAR_ARM, ...FAR_ARM), ...STRETCH },
};
const TENSE: Mood = { ...WATCHING, eyes: EYES.tense, lips: 3 };

/** With each sob her mouth is squeezed. */
const SOBBING: Mood = {
  eyes: EYES.sobbing,
  lips: 3,
  beats: [12, 24],
  pose: OPEN,
  moves: {
    ...tilt(2.4, 2.7, -3.4),
    mouth: { dx: 5.1, dy: -4.7, dturn: 2.4, scale: [1.42, 1.08] },
    ...rise(2.1, 'nearForearm', 'farForearm', 'farHand'),
    ...rise(1.5, 'nearHand'),
    ...alike({ dy: -2.8, scaleY: 1.25 }, 'nearArm', 'farArm'),
    ...STRETCH,
  },
};

const LAUGHING: Mood = {
  eyes: EYES.plain,
  lips: 1,
  beats: [6, 12],
  pose: OPEN,
  moves: {
    ...tilt(3.2, 0.8, -2.8),
    ...alike({ dx: 1.4, dy: -2 }, ...NEAR_ARM),
    ...alike({ dx: 1.4, dy: -3.1 }, ...FAR_ARM),
    dress: { scaleY: 1.01, skew: [0.6, 0] },
  },
};

/** One clap a loop, in front of her chest. */
const CLAPPING: Mood = {
  eyes: EYES.atUncle,
  lips: 1,
  beats: [5, 10],
  pose: {
    nearHand: { x: 6, y: 50, scale: 1.222, skew: [135.4, -44.6], held: 16 },
    farHand: { x: -37, y: 49.5, scale: 1.045, skew: [98.3, -81.7], held: 5 },
    nearForearm: { x: 53, y: 90, scale: [1.036, 1.486], skew: [125.4, -51.3], held: 1 },
    nearArm: { x: 34.6, y: 29, scaleY: 1.288, skew: [-6.1, 173.2] },
    farForearm: { x: -65.5, y: 84.9, scale: [1.009, 1.063], skew: [-137.5, -138.3], held: 1 },
    farArm: { x: -39, y: 29.9, scaleY: 1.191, skew: [22.8, 17.2] },
  },
  moves: {
    ...tilt(2.2, -0.4, -2.7),
    nearHand: { x: -2, y: 57.7, scale: 1.16, skew: [120.1, -59.9] },
    farHand: { x: -18, y: 65, skew: [106.5, -73.5] },
    nearForearm: { x: 48.8, y: 87.1, skew: [111.4, -64.9] },
    nearArm: { x: 38.8, y: 27.6, skew: [3.2, 183.2] },
    farForearm: { x: -61.1, y: 84.2, skew: [-118.5, -119.3] },
    farArm: { x: -38.1, y: 28.4, skew: [16.4, 10.8] },
    ...STRETCH,
  },
};
/** Front to back. */
const HANDS_FIRST = ['nearHand', 'farHand', 'nearForearm', ...HEAD, 'nearArm', 'farForearm'] as const;

const body = ({ eyes, lips, pose = {}, beats, moves }: Mood, order: readonly Part[] = ORDER) =>
  swaying(posed(turned(eyes, lips), pose), order, beats, moves);

export const bodyBaby34normal = body(CALM);
export const bodyBaby34lookingatuncle = body({ ...CALM, eyes: EYES.upwards });
export const bodyBaby34normallookathenhouse = body({ ...CALM, eyes: EYES.atHenHouse });
export const bodyBaby34normallookatuncle = body(AT_UNCLE);
export const bodyBaby34normalwatch = body(WATCHING);
export const bodyBaby34watch = body(WATCHING);
export const bodyBaby34tense_ = body(TENSE);
export const bodyBaby34sobing = body(SOBBING);
export const bodyBaby34laugh = body(LAUGHING);
export const bodyBaby34clapingatcow = body(CLAPPING, [...HANDS_FIRST, 'dress', 'farArm']);
export const bodyBaby34claping = body({ ...CLAPPING, eyes: EYES.plain }, [...HANDS_FIRST, 'dress', 'farArm']);

const hearty = posed(turned(EYES.plain, 1), { mouth: { scale: [1.403, 1.152] } });
export const bodyBaby34happyhart = swaying(
  { ...hearty, hearts: place(clip({ layers: risingHearts() })) },
  [...ORDER, 'hearts'],
  LAUGHING.beats,
  {
    ...LAUGHING.moves,
    ...tilt(5.8, 1.6, -5.3),
    mouth: { dx: 4.5, dy: -6, dturn: 5.8, scaleY: 1.33 },
    dress: { scaleY: 1.02, skew: [0.6, 0] },
  },
);

export const bodyBaby34cry = swaying(crying(), ORDER, [4, 8], SHAKING);

/** By the pigs her clothes are in pieces. */
const byPigs = (
  { eyes, lips, pose = {}, beats, moves }: Mood,
  clothes: Moves<'dress' | 'torso'>,
  order: readonly (typeof DRESSED)[number][] = DRESSED,
) => swaying(posed(dressed(eyes, lips), pose), order, beats, { ...moves, ...clothes });

const GROWING = { dress: { dy: -1.4, scaleY: 1.53 }, torso: { dy: -1.3, scaleY: 1.2 } };

export const bodyBaby34normalcopy = byPigs(CALM, { dress: { dx: -0.1, dy: 0.1 }, torso: { dy: -0.5 } });
export const bodyBaby34normalwatchcopy = byPigs(WATCHING, rise(1.7, 'dress', 'torso'));
export const bodyBaby34watchcopy = byPigs(WATCHING, GROWING);
export const bodyBaby34tense_copy = byPigs(TENSE, rise(1.7, 'dress', 'torso'));
export const bodyBaby34sobingcopy = byPigs({ ...SOBBING, beats: [9, 19] }, GROWING);
export const bodyBaby34laughcopy = byPigs(LAUGHING, {
  dress: { dx: 1, dy: -2, scaleY: 1.53, skew: [1.9, 1.5] },
  torso: { dx: 0.8, dy: -1.6 },
});
export const bodyBaby34clapingatcowcopy = byPigs(
  CLAPPING,
  { dress: { dx: 1, dy: -2.2, scaleY: 1.52, skew: [2, 1.5] }, torso: { dx: 0.9, dy: -1.9 } },
  [...HANDS_FIRST, 'dress', 'torso', 'farArm', ...THIGHS_AND_LEGS],
);

/** She holds a bucket of water with both hands. */
const withBucket = ({ eyes, lips, pose, beats, moves }: Mood, arms: Moves<Part | 'bucket'> = {}) =>
  swaying(
    {
      ...posed(turned(eyes, lips), {
        ...pose,
        nearHand: { x: 18.9, y: 99, dturn: 48 },
        nearForearm: { x: 59.5, y: 79.7, dturn: 48, held: 1 },
        nearArm: { dturn: 4 },
        farHand: { x: -90.7, y: 76.5, held: 7 },
        farForearm: { x: -53.1, y: 84.4, dturn: 57 },
        farArm: { dturn: 15 },
      }),
      bucket: place(wtrbuket, { x: -45.8, y: 100.2 }),
    },
    [...HEAD, 'nearHand', 'nearForearm', 'bucket', 'nearArm', 'dress', ...FAR_ARM],
    beats,
    { ...moves, ...alike({}, ...NEAR_ARM, ...FAR_ARM), ...arms },
  );

export const bodyBaby34normalbasket = withBucket(CALM);
export const bodyBaby34tense_basket = withBucket(TENSE, {
  nearForearm: { dy: -2.1, dturn: -2 },
  nearArm: { dy: -1.7 },
});
export const bodyBaby34sobingbasket = withBucket(
  { ...SOBBING, beats: [9, 19] },
  {
    ...alike({ dx: 0.8, dy: -3 }, 'bucket', ...FAR_ARM),
    nearHand: { dx: 0.8, dy: -1.7 },
    nearForearm: { dy: -3.4, dturn: -2 },
    nearArm: { dy: -2.6, dturn: -1.2 },
  },
);

/** She thinks, a finger at her cheek. */
function thinking() {
  const baby = turned(EYES.upwards, 0);
  for (const part of HEAD) baby[part].set(0, tilt(7)[part]).to(11, tilt(2)[part]).to(23, tilt(7)[part]);
  reach(farArm(baby), { 0: [-60, 28], 11: [-63, 25], 23: [-60, 28] });
  baby.farHand.poses({ 0: 17 });
  return clip({
    frames: 24,
    layers: ['farHand', 'farForearm', ...HEAD, ...NEAR_ARM, 'dress', 'farArm'].map((part) => baby[part as Part]),
  });
}
export const bodyBaby34thinkingathenhouse = thinking();
