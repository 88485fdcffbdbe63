import { Mc_Bucket003 } from '../animals/milking.ts';
import { clip, place } from '../clip.ts';
import { poses, prop } from '../families.ts';
import { wool } from '../shared/animal-leaves.ts';
import { Mc_Bucket001copy } from '../shared/farm-props.ts';
import { pressArea } from '../shared/pointers.ts';
import { bbxcbxc } from '../shared/scenery-leaves.ts';
import { HEAP } from './sheep.ts';

// Things of the yard, and how they are carried.

/** The milk bucket, empty and full. */
export const Mc_Bucket003copy = poses(2, {
  0: place(Mc_Bucket003, { held: 0 }),
  1: place(Mc_Bucket003, { held: 49 }),
});
const bucket = (full: number) => place(Mc_Bucket003copy, { x: -1.5, y: -2.6, scale: 1.04, held: full });
export const Mc_Bucket002 = prop(2, { 0: bucket(0), 1: bucket(1) });

const basket = (held: number) => [
  place(Mc_Bucket001copy, { scale: 1.091, held }),
  place(bbxcbxc, { y: 32, scale: [0.9, 0.7] }),
];
/** The basket for the wool, empty and filled. */
export const Mc_Bucket002copy3 = prop(2, { 0: basket(5), 1: basket(3) });

/** As it lies beside the sheep. */
const heap = () => HEAP.map(({ x, y, ...how }) => place(wool, { x: x - 75.4, y: y - 15.3, ...how }));
export const Symbol17 = clip({ layers: [pressArea(-41.7, -40.8, 89, 60), ...heap()] });
export const MC_wooldrag3 = clip({ layers: heap() });

const shears = () => place('_410', { x: -7, y: -36, scale: 0.398 });
/** A thin thing that can be pressed all around it. */
export const sheepmachine = prop(2, { 0: [pressArea(-34.8, -45, 69, 97), shears()], 1: shears() });
export const sheepmachinecopy2 = clip({ layers: [place('_410', { x: -8, y: -43, scale: 0.459 })] });
