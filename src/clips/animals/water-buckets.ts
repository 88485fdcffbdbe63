import { clip, type Layer, place } from '../clip.ts';
import { rests } from '../scripts.ts';
import { pouringanimation, studs, waternormal_1 } from '../shared/water.ts';

/** A wooden bucket from which an animal drinks. What is between rim and staves is `inside` it. */
const bucket = (frames: number, inside: Layer, ...inFront: readonly Layer[]) =>
  clip({
    frames,
    layers: [
      ...studs(),
      ...inFront,
      place('_226', { x: -29, y: -15, scale: 0.208 }),
      inside,
      place('_225', { x: -29, y: -23, scale: 0.204 }),
      place('_67', { x: -31, y: 7, scale: 0.234 }),
    ],
    scripts: { 0: rests },
  });

const water = () => place(waternormal_1, { x: 0.9, y: -11.5, scale: [0.172, 0.113] });

/** Empty, and full. */
export const cowbucket = bucket(2, water().during([1]));
/** Empty, being filled, and full. */
export const sheepbucketbucketcopy = bucket(3, water().during([2]), place(pouringanimation).during([1, 1]));
