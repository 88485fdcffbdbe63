import type { Definition } from '../../stage/index.ts';
import { type Layer, place } from '../clip.ts';
import { posed } from '../families.ts';
import { Eyefrontblink } from './baby-eyes-front.ts';
import { figure, HEAD, leftArm, type Outfit } from './baby-figure.ts';
import { Babyface1copy } from './baby-front.ts';
import { Symbol53 } from './baby-leaves.ts';
import { type Path, reach } from './reach.ts';

// Mirel eats and drinks, seen from the front.

const CHEWING = { 9: 9, 13: 8, 17: 1, 22: 8, 27: 1, 33: 8, 38: 1, 44: 8, 49: 1 };

interface Meal {
  readonly food: Layer;
  /** Where her wrist is while she chews. */
  readonly rest: readonly [x: number, y: number];
  /** The frames on which she begins to take it to her mouth, and how much higher than the first time. */
  readonly bites: Readonly<Record<number, number>>;
  /** When she lowers her hand with what is left, which fades. Such a meal also begins with her hand at rest. */
  readonly ends?: number;
}

/** She bends down to the food as it comes up, and chews. */
export function eating(outfit: Outfit, { food, rest, bites, ends }: Meal) {
  const parts = figure(outfit, Eyefrontblink, 1);
  const { leftHand, rightHand, leftForearm, rightForearm, eyes, mouth, face, body, rightArm, leftArm: sleeve } = parts;
  const way: Record<number, Path[number]> = {};
  const down = { dx: -57 - rest[0], dy: 118 - rest[1] };
  if (ends) food.set(0, down);
  for (const [frame, higher] of Object.entries(bites)) {
    const start = Number(frame);
    const bite = [
      [start, start + 9],
      [start + 9, start + 17],
    ] as const;
    for (const part of HEAD) parts[part].away(...bite, { dy: 7.5 });
    for (const part of [rightHand, rightForearm, rightArm]) part.away(...bite, { dy: 4 });
    body.away(...bite, { dy: 4.5, scaleY: 0.96 });
    food.away(...bite, { dx: -22 - rest[0], dy: 40 - higher - rest[1] });
    mouth.poses(Object.fromEntries(Object.entries(CHEWING).map(([after, shape]) => [start + Number(after), shape])));
    way[start] = way[start + 17] = [...rest, -31];
    way[start + 9] = [-9, 50 - higher, 3, 4];
  }
  if (ends) {
    food.wait(ends).to(ends + 11, { ...down, alpha: 0 });
    way[0] = 'rest';
    way[ends] = [...rest, -31];
    way[ends + 12] = 'rest';
  }
  leftHand.from({ held: 10 });
  reach(leftArm(parts), way);
  return [leftHand, food, rightHand, leftForearm, rightForearm, eyes, mouth, face, body, rightArm, sleeve];
}

/** Her fingers on a bottle. */
export const gripping = () => [
  place('_124', { x: 7, y: -26, scale: 0.363 }),
  place('_123', { x: -45, y: -24, scale: 0.345 }),
];

/** The bottle in her hands is at her mouth. A gulp lifts her up to the sixth frame. */
function gulping(outfit: Outfit, bottle: Definition) {
  const { eyes, mouth, body, rightForearm, leftForearm, rightArm, leftArm } = posed(figure(outfit, Eyefrontblink, 8), {
    mouth: { scale: 1.063 },
    rightForearm: { x: 72.2, y: 77.6, scaleY: 1.187, turn: 142.7, held: 3 },
    leftForearm: { x: -75.7, y: 83.6, scaleY: 1.187, turn: -142.7, held: 3 },
    rightArm: { x: 38.4, y: 36.4, scaleY: 0.79, skew: [-26.3, -18.3] },
    leftArm: { x: -34.2, scaleY: 0.958, skew: [25.4, 13.8] },
  });
  return {
    eyes: eyes.to(6, { dy: -0.7 }),
    bottle: place(bottle, { x: -0.7, y: 25 }).to(6, { dy: -1.8 }),
    mouth: mouth.to(6, { scaleY: 0.99, dy: -2.2 }),
    chin: place(Symbol53, { x: -1.1, y: -41, pivot: [0, -33] }).to(6, { scaleY: 0.95 }),
    face: place(Babyface1copy, { x: 0, y: -81.5, scale: 0.966, held: outfit.hat ? 1 : 0 }).to(6, { dy: -1 }),
    rightForearm: rightForearm.to(6, { dy: -2.4 }),
    leftForearm: leftForearm.to(6, { dy: -2.3 }),
    body: body.to(6, { dy: -0.7 }),
    rightArm: rightArm.to(6, { dy: -0.6 }),
    leftArm: leftArm.to(6, { dy: -0.8 }),
  };
}

/** One gulp in thirteen frames. */
export const drinking = (outfit: Outfit, bottle: Definition) =>
  Object.values(gulping(outfit, bottle)).map((part) => part.back(12));

export const LAP = { x: -0.9, y: 75.8 } as const;

/** After a last gulp the bottle sinks into her lap, where she lets go of it: then `released` is there instead. */
export function lowering(outfit: Outfit, bottle: Definition, released: readonly Layer[]) {
  const parts = gulping(outfit, bottle);
  const { eyes, mouth, chin, face, rightForearm, leftForearm, body, rightArm, leftArm } = parts;
  return [
    parts.bottle.to(16, LAP).during([0, 15]),
    ...released.map((layer) => layer.during([16])),
    eyes,
    mouth.to(11, { dy: 0, scale: 0.97, held: 1 }),
    chin.back(16),
    face.back(16),
    rightForearm.to(16, { x: 72.1, y: 84.1, scaleY: 0.76, skew: [104.1, -78.2] }),
    leftForearm.to(16, { x: -75.7, y: 83.5, scale: [1.04, 0.77], skew: [-91.2, -86.5] }),
    body.back(16),
    rightArm.to(16, { x: 35.7, y: 36.5, scaleY: 1, skew: [-21.6, -18.3] }),
    leftArm.to(16, { x: -34.9, y: 30.2, scaleY: 1, skew: [18.1, 13.8] }),
  ];
}
