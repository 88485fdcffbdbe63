import type { Definition } from '../../stage/index.ts';
import { clip, type Layer, place } from '../clip.ts';
import { alike, type Moves } from '../families.ts';
import type { Scripts } from '../scripts.ts';
import {
  B_leg3,
  Babyface1,
  Babyhand01copy,
  Babymouth01,
  babyhand02copy,
  c_finger,
  hand,
  lipsing1,
} from './baby-front.ts';
import { B_leg1copy, B_leg2copy_1, c_body, Symbol81, swimdress02 } from './baby-leaves.ts';
import type { Arm } from './reach.ts';

// Mirel from the front: one figure, dressed by her outfit and moved by her mood.

const ELBOW = [-0.1, -26.7] as const;
const WRIST = [6.3, -14.2] as const;

/** What she wears. Its layers are made anew for each body, as each moves them its own way. */
export interface Outfit {
  readonly hat?: boolean;
  readonly sleeves?: boolean;
  /** In front of her upper arms. */
  readonly body: () => Layer;
  /** Behind them, if the body's picture has none. */
  readonly torso?: () => Layer;
  readonly legs?: () => Layer;
}

export const HAT: Outfit = {
  hat: true,
  sleeves: true,
  body: () => place(Symbol81, { x: 2.4, y: 233.4, pivot: [2, 99.6] }),
};

/** One leg at rest. `foot` is a frame of `B_leg3`: 1 bare, 5 in a boot. */
export const restingLeg = (foot: 1 | 5) => ({
  foot: place(B_leg3, { x: -37, y: 211.4, scale: 1.255, turn: 22, held: foot }),
  shin: place(B_leg2copy_1, {
    x: -40,
    y: 162,
    scale: [1.3, 1.048],
    skew: [-6, -10.1],
    pivot: [-9.5, -28.4],
    held: 0,
  }),
  thigh: place(B_leg1copy, {
    x: -24,
    y: 105.6,
    scale: [1.193, 1.113],
    skew: [-40.7, -46.7],
    pivot: [23.3, -22.6],
    held: 0,
  }),
});

/** Both legs as she stands still. */
export function standingLegs(foot: 1 | 5) {
  const leg = clip({ layers: Object.values(restingLeg(foot)) });
  return clip({ layers: [place(leg, { x: 0.7, mirror: true }), place(leg)] });
}

/** The same clothes in pieces, for when she is seen from near. */
export const FROCK = {
  ...HAT,
  body: () => place(swimdress02, { x: -0.1, y: 64.4, scale: 0.99 }),
  torso: () => place(c_body, { x: -4.1, y: 41.4, scale: [1.172, 1.051] }),
  legs: () => place(standingLegs(5)),
} satisfies Outfit;

/** The figure at rest. */
export function figure(outfit: Outfit, eyes: Definition, mouth: number) {
  const held = outfit.sleeves ? 1 : 0;
  return {
    eyes: place(eyes, { x: 4.3, y: -56.9, scale: 1.387 }),
    mouth: place(Babymouth01, { x: -1.9, y: -4.3, scale: 0.966, held: mouth }),
    face: place(Babyface1, { x: 0, y: -81.5, scale: 0.966, held: outfit.hat ? 1 : 0 }),
    rightHand: place(c_finger, { x: 55.3, y: 112.9, pivot: WRIST, held: 0 }),
    leftHand: place(c_finger, { x: -57, y: 118.1, mirror: true, turn: -14.1, pivot: WRIST, held: 0 }),
    rightForearm: place(hand, { x: 61.7, y: 71.6, mirror: true, pivot: ELBOW, held: 1 }),
    leftForearm: place(hand, { x: -63.9, y: 71.6, pivot: ELBOW, held: 1 }),
    body: outfit.body(),
    rightArm: place(Babyhand01copy, {
      x: 35.7,
      y: 36.5,
      scale: [0.998, 0.997],
      skew: [-21.6, -18.3],
      pivot: [-8, -25.9],
      held,
    }),
    leftArm: place(babyhand02copy, { x: -34.9, y: 30.2, scale: 0.999, skew: [18.1, 13.8], pivot: [9.7, -27.9], held }),
    ...(outfit.torso && { torso: outfit.torso() }),
    ...(outfit.legs && { legs: outfit.legs() }),
  };
}

export type Figure = ReturnType<typeof figure>;
type Part = keyof Figure;

/** Her arms, to reach out with. */
export const leftArm = ({ leftArm, leftForearm, leftHand }: Figure): Arm => ({
  pieces: [leftArm, leftForearm, leftHand],
  joints: [
    [-34.9, 30.2],
    [-63.9, 71.6],
    [-57, 118.1],
  ],
  outward: true,
});
export const rightArm = ({ rightArm, rightForearm, rightHand }: Figure): Arm => ({
  pieces: [rightArm, rightForearm, rightHand],
  joints: [
    [35.7, 36.5],
    [61.7, 71.6],
    [55.3, 112.9],
  ],
});

export const HEAD = ['eyes', 'mouth', 'face'] as const;
export const DRESSED = ['body', 'rightArm', 'leftArm', 'torso', 'legs'] as const;
/** Front to back, while her arms hang. */
export const HANGING = ['leftHand', 'rightHand', 'leftForearm', 'rightForearm', ...HEAD, ...DRESSED] as const;

/** Her head leans on her neck. */
export const tilt = (dturn: number, dx = 0, dy = 0) => alike({ dturn, dx, dy, about: [0, 25] }, ...HEAD);

/** The figure in her hat with a mouth that talks from one frame to another. */
export const speaker = (eyes: Definition, [from, to]: readonly [from: number, to: number]) => ({
  ...figure(HAT, eyes, 1),
  mouth: place(lipsing1, { x: -1.6, y: -4.6, held: 0 }).set(from, { synched: 0 }).set(to, { held: 1 }),
});

/** A loop in which every part goes from rest to a peak and back. */
export interface Mood {
  readonly eyes: Definition;
  readonly mouth: number;
  readonly beats: readonly [peak: number, rest: number];
  readonly moves: Moves<Part>;
  /** What goes there and back twice in a loop. */
  readonly quick?: Moves<Part>;
  /** Makes parts lie otherwise than at rest. */
  readonly pose?: (figure: Figure, outfit: Outfit) => Figure;
  readonly order?: readonly Part[];
}

/** What the outfit or the place makes different. */
export interface Change extends Partial<Mood> {
  /** What lies before her. */
  readonly front?: readonly Layer[];
  readonly behind?: readonly Layer[];
  readonly scripts?: Scripts;
}

/** Her body in a mood. */
export function body(mood: Mood, outfit: Outfit, change: Change = {}) {
  const {
    eyes,
    mouth,
    pose = (figure) => figure,
    order = HANGING,
    beats,
    quick = {},
    front = [],
    behind = [],
    scripts = {},
  }: Mood & Change = { ...mood, ...change };
  const moves = { ...mood.moves, ...change.moves };
  const [peak, rest] = beats;
  const parts = pose(figure(outfit, eyes, mouth), outfit);
  const layers = order.flatMap((part) => {
    const layer = parts[part];
    const [often, once] = [quick[part], moves[part]];
    if (often) {
      layer?.to(peak / 2, often).back(peak);
      layer?.to((peak + rest) / 2, often).back(rest);
    } else if (once) layer?.to(peak, once).back(rest);
    return layer ?? [];
  });
  return clip({ frames: rest + 1, layers: [...front, ...layers, ...behind], scripts });
}
