import { clip, type Layer, place } from '../clip.ts';
import { prop } from '../families.ts';

// The bowl of seed for the hens: on the ground, carried, and in Mirel's hand.

const bowl = (seed: Layer, ...below: Layer[]) => [
  place('_197', { x: -43, y: -8, scale: 0.346 }),
  seed,
  place('_198', { x: -43, y: -25.5, scale: 0.344 }),
  ...below,
];
const heaped = () => place('Bitmap25', { x: -38.3, y: -21.3, scale: 0.325 });
const low = () => place('Bitmap26', { x: -38.4, y: -10.3, scale: 0.314 });
const shadow = () => place('_67', { x: -30, y: 5, scale: [0.285, 0.332] });

const onGround = () => prop(2, { 0: bowl(heaped(), shadow()), 1: bowl(low(), shadow()) });
export const saucebowlcopy = onGround();
export const saucebowlcopy4 = onGround();

const carried = () => prop(2, { 0: bowl(heaped()), 1: bowl(low()) });
export const saucebowlcopy3 = carried();
export const saucebowlcopy5 = carried();

const inHand = () => clip({ layers: bowl(heaped()) });
export const saucebowlcopy2 = inHand();
export const saucebowlcopy6 = inHand();
