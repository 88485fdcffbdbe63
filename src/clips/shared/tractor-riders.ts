import type { Definition } from '../../stage/index.ts';
import { type Layer, place } from '../clip.ts';
import { prop, swaying } from '../families.ts';
import { Eyefrontblink } from './baby-eyes-front.ts';
import { ELBOW, WRIST } from './baby-figure.ts';
import { Babyhand01copy, Babymouth01, babyhand02copy, c_finger, hand } from './baby-front.ts';
import { c_body, Symbol9, Symbol24, swimdress02 } from './baby-leaves.ts';
import { standingLegs } from './baby-legs.ts';
import { Symbol3 } from './scenery-leaves.ts';
import { mc_uncleeyeblink, mc_uncleeyeblinklookatmirel, mc_unclelips } from './uncle-face.ts';
import { mc_unclerightpalm, mcuncleleftpalm } from './uncle-hands.ts';
import {
  mc_uncleface,
  mc_uncleleftarm,
  mc_unclelefthand,
  mc_unclerightarm,
  mc_unclerighthand,
  Symbol2,
} from './uncle-leaves.ts';

// Who sits on the tractor: the uncle at the wheel, and Mirel, who waves.

const atTheWheel = (eyes: Definition) => ({
  rightForearm: place(mc_unclerighthand, { x: -86.4, y: -12.3, turn: -52.7, pivot: [-5.9, -39.6] }),
  rightPalm: place(mc_unclerightpalm, { x: 1.9, y: 12.8, turn: -52.7, held: 2 }),
  leftPalm: place(mcuncleleftpalm, { x: 92.6, y: -16.1, skew: [135.2, -44.8], held: 1 }),
  wheel: place(Symbol3, { x: 44, y: 1.8 }),
  rightArm: place(mc_unclerightarm, { x: -74.5, y: -88.8, scaleY: 1.122, skew: [-4.3, 0], pivot: [11.9, -43] }),
  eyes: place(eyes, { x: -20.9, y: -147.7, turn: -5.2 }),
  mouth: place(mc_unclelips, { x: -21.6, y: -122, turn: -5.2, held: 0 }),
  face: place(mc_uncleface, { x: -23.7, y: -153.3, turn: -5.2 }),
  leftForearm: place(mc_unclelefthand, {
    ...{ x: 26.8, y: -13.5, scale: [1.369, 0.549], skew: [-23.9, -27.9], pivot: [-29.4, -30.9] },
  }),
  body: place(Symbol2, { x: 3.9, y: 183.8, pivot: [-2.1, 144.2] }),
  leftArm: place(mc_uncleleftarm, { x: 23.7, y: -89.5, turn: 9.5, pivot: [-2, -37.9] }),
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
    leftForearm: { y: -13.9, scale: [1.37, 0.55], skew: [-23.8, -28] },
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
    leftPalm: { x: 88, y: -27.1, skew: [105.8, -74.2] },
    rightArm: { scaleY: 1.13, skew: [-12, -7.7] },
    leftForearm: { x: 26.7, y: -13.8, skew: [-33, -37.3] },
  },
);

const hat = (face: Layer) => [
  place('_38', { x: -123, y: -130, scale: 0.986 }),
  face,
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
export const bodyBabybyebye = swaying(
  {
    leftHand: place(c_finger, { x: -57, y: 118.1, mirror: true, turn: -14.1, pivot: WRIST, held: 0 }),
    wavingHand: place(c_finger, { x: 111, y: 31.2, turn: 177.7, pivot: WRIST, held: 2 }),
    leftForearm: place(hand, { x: -63.9, y: 71.6, pivot: ELBOW, held: 1 }),
    wavingForearm: place(hand, { x: 67.6, y: 58, turn: -112, pivot: ELBOW, held: 1 }),
    eyes: place(Eyefrontblink, { x: 4.3, y: -56.9, scale: 1.387 }),
    mouth: place(Babymouth01, { x: -1.9, y: -4.3, scale: 0.966, held: 1 }),
    face: place(Babyface1copytractor, { x: 0, y: -81.5, scale: 0.966, held: 2 }),
    frock: place(swimdress02, { x: -0.4, y: 64.4, scale: 0.99 }),
    wavingArm: place(Babyhand01copy, { x: 35.7, y: 36.5, skew: [-57, -53.8], pivot: [-8, -25.9], held: 1 }),
    leftArm: place(babyhand02copy, { x: -34.9, y: 30.2, skew: [18.1, 13.8], pivot: [9.7, -27.9], held: 1 }),
    torso: place(c_body, { x: -4.1, y: 41.4, scale: [1.172, 1.051] }),
    legs: place(standingLegs(5)),
  },
  [
    ...(['leftHand', 'wavingHand', 'leftForearm', 'wavingForearm', ...HEAD, 'frock'] as const),
    ...(['wavingArm', 'leftArm', 'torso', 'legs'] as const),
  ],
  [12, 24],
  {
    leftHand: { y: 117.4 },
    wavingHand: { x: 100.1, y: 18.6, turn: 139.8 },
    leftForearm: { y: 70.6 },
    wavingForearm: { x: 69.6, y: 59.4, turn: -133.7 },
    eyes: { dx: -5.5, dy: 0.5, turn: -4 },
    mouth: { dx: -1.8, dy: 0.8, turn: -4 },
    face: { x: -7.2, y: -80.6, turn: -4 },
    frock: { y: 63.9 },
    wavingArm: { skew: [-59.8, -56.5] },
    leftArm: { y: 29.7 },
    torso: { y: 41.1, scale: [1.18, 1.06] },
  },
);
