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

/** The bottle in her hands is at her mouth. One gulp in thirteen frames lifts her up to the sixth. */
export function drinking(outfit: Outfit, bottle: Definition) {
  const { eyes, mouth, body, rightForearm, leftForearm, rightArm, leftArm } = posed(figure(outfit, Eyefrontblink, 8), {
    mouth: { scale: 1.063 },
    rightForearm: { x: 72.2, y: 77.6, scaleY: 1.187, turn: 142.7, held: 3 },
    leftForearm: { x: -75.7, y: 83.6, scaleY: 1.187, turn: -142.7, held: 3 },
    rightArm: { x: 38.4, y: 36.4, scaleY: 0.79, skew: [-26.3, -18.3] },
    leftArm: { x: -34.2, scaleY: 0.958, skew: [25.4, 13.8] },
  });
  return [
    eyes.to(6, { dy: -0.7 }),
    place(bottle, { x: -0.7, y: 25 }).to(6, { dy: -1.8 }),
    mouth.to(6, { scaleY: 0.99, dy: -2.2 }),
    place(Symbol53, { x: -1.1, y: -41, pivot: [0, -33] }).to(6, { scaleY: 0.95 }),
    place(Babyface1copy, { x: 0, y: -81.5, scale: 0.966, held: outfit.hat ? 1 : 0 }).to(6, { dy: -1 }),
    rightForearm.to(6, { dy: -2.4 }),
    leftForearm.to(6, { dy: -2.3 }),
    body.to(6, { dy: -0.7 }),
    rightArm.to(6, { dy: -0.6 }),
    leftArm.to(6, { dy: -0.8 }),
  ].map((part) => part.back(12));
}
