import type { Definition } from '../../stage/index.ts';
import { type Layer, place } from '../clip.ts';
import { type Moves, posed, prop, swaying } from '../families.ts';
import { Eyefrontblink } from './baby-eyes-front.ts';
import { body, FROCK } from './baby-figure.ts';
import { lowBunches } from './baby-front.ts';
import { Symbol9, Symbol24 } from './baby-leaves.ts';
import { Symbol3 } from './scenery-leaves.ts';
import { mc_uncleeyeblink, mc_uncleeyeblinklookatmirel } from './uncle-face.ts';
import { sittingUncle } from './uncle-sitting.ts';

// Who sits on the tractor: the uncle at the wheel, and Mirel, who waves.

const atTheWheel = (eyes: Definition) => ({
  ...posed(sittingUncle(eyes), {
    rightForearm: { x: -86.4, y: -12.3, turn: -52.7, pivot: [-5.9, -39.6] },
    rightPalm: { x: 1.9, y: 12.8, turn: -52.7, held: 2 },
    leftPalm: { x: 85.6, y: -17.1, skew: [135.2, -44.8], held: 1 },
    rightArm: { x: -74.5, y: -88.8, scaleY: 1.122, skew: [-4.3, 0], pivot: [11.9, -43] },
    eyes: { x: -20.9, y: -147.7, turn: -5.2 },
    mouth: { x: -21.6, y: -122, turn: -5.2 },
    face: { x: -23.7, y: -153.3, turn: -5.2 },
    leftForearm: { x: 14, y: -14, scale: [1.24, 0.7], skew: [-23.9, -27.9], pivot: [-29.4, -30.9] },
    leftArm: { x: 23.7, y: -89.5, turn: 9.5, pivot: [-2, -37.9] },
  }),
  wheel: place(Symbol3, { x: 44, y: 1.8 }),
});

const HANDS = ['rightForearm', 'rightPalm', 'leftPalm', 'wheel', 'rightArm'] as const;
const HEAD = ['eyes', 'mouth', 'face'] as const;

const NOD = {
  face: { x: -27, y: -154.2, turn: -8 },
  mouth: { x: -23.4, y: -123, turn: -8 },
  eyes: { x: -23.9, y: -148.7, turn: -8 },
  leftArm: { y: -90.4, scaleY: 1.01, skew: [9.4, 9.5] },
} as const;

export const Mc_Unclesitintractorlookathouse = swaying(
  atTheWheel(mc_uncleeyeblinklookatmirel),
  [...HANDS, ...HEAD, 'leftForearm', 'body', 'leftArm'],
  [13, 28],
  {
    ...NOD,
    rightForearm: { dy: -0.3, skew: [-52.6, -52.9] },
    rightPalm: { dy: -0.4, skew: [-52.6, -52.9] },
    rightArm: { y: -89.6, scaleY: 1.13 },
    leftForearm: { dy: -0.4 },
  },
);

/** His hands turn the wheel. */
export const Mc_Unclesitintractorgoing = swaying(
  atTheWheel(mc_uncleeyeblink),
  [...HANDS, ...HEAD, 'body', 'leftForearm', 'leftArm'],
  [13, 28],
  {
    ...NOD,
    rightForearm: { x: -78.2, y: -13.3, scale: [1.04, 1.05], skew: [-64.5, -60.7] },
    rightPalm: { x: 19.6, y: -4.9, scale: [1.04, 1.05], skew: [-64.5, -60.7] },
    leftPalm: { x: 82, y: -27.1, skew: [105.8, -74.2] },
    rightArm: { scaleY: 1.13, skew: [-12, -7.7] },
    leftForearm: { y: -14.3, skew: [-33, -37.3] },
  },
);

const hat = (face: Layer) => [
  place('_38', { x: -123, y: -130, scale: 0.986 }),
  face,
  place(lowBunches),
  place('_39', { x: -122, y: -49 }),
];

export const Babyface1copytractor = prop(3, {
  0: [
    place(Symbol9, { x: -100.4, y: -60.7 }),
    place(Symbol24, { x: 96.5, y: -63.8 }),
    place('_36', { x: -97, y: -92 }),
  ],
  1: hat(place('_36', { x: 93, y: -92, mirror: true })),
  2: hat(place('_36', { x: -97, y: -92 })),
});

/** Mirel waves goodbye. */
const waving = (face: Moves<'face'>, leaning: Moves<'face'>) =>
  body(
    {
      eyes: Eyefrontblink,
      mouth: 1,
      beats: [12, 24],
      pose: (figure) =>
        posed(figure, {
          ...face,
          rightHand: { x: 111, y: 31.2, turn: 177.7, held: 2 },
          rightForearm: { x: 67.6, y: 58, skew: [-112, -112] },
          rightArm: { skew: [-57, -53.8] },
        }),
      moves: {
        leftHand: { y: 117.4 },
        rightHand: { x: 100.1, y: 18.6, turn: 139.8 },
        leftForearm: { y: 70.6 },
        rightForearm: { x: 69.6, y: 59.4, turn: -133.7 },
        eyes: { dx: -5.5, dy: 0.5, turn: -4 },
        mouth: { dx: -1.8, dy: 0.8, turn: -4 },
        ...leaning,
        body: { y: 63.9 },
        rightArm: { skew: [-59.8, -56.5] },
        leftArm: { y: 29.7 },
        torso: { y: 41.1, scale: [1.18, 1.06] },
      },
    },
    FROCK,
  );
export const bodyBabybyebye = waving({}, { face: { x: -7.2, y: -80.6, turn: -4 } });
export const bodyBabybyebyecopy = waving(
  { face: { x: -3.3, mirror: true } },
  { face: { x: -10.5, y: -80.6, skew: [-4, 176] } },
);
