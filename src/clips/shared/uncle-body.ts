import { place } from '../clip.ts';
import { poses } from '../families.ts';

// The pieces of the uncle's jointed figure, each with the pictures that it can show.

export const mc_uncleneck = poses(4, {
  0: place('_129', { x: -35, y: -31, scale: 0.341 }),
  1: [],
  2: place('_208', { x: -40, y: -32, scale: 0.346 }),
  3: [],
});

export const mc_unclebody = poses(2, {
  0: place('_130', { x: -61, y: -66 }),
  1: place('_207', { x: -60, y: -62, scale: 0.598 }),
});

export const mc_unclepelvic = poses(3, { 0: [], 1: place('_172', { x: -45, y: -35, scale: 0.588 }), 2: [] });
export const mc_leftthigh = poses(2, { 0: [], 1: place('_169', { x: -47, y: -26, scale: 0.597 }) });
export const mc_unclerightthigh = poses(2, { 0: [], 1: place('_168', { x: -26, y: -53, scale: 0.6 }) });

export const mc_uncleleftleg = poses(2, {
  0: place('_138', { x: -31, y: -56, scale: 0.593 }),
  1: place('_170', { x: -23, y: -60, scale: 0.588 }),
});

export const mc_unclerightleg = poses(2, {
  0: place('_140', { x: -21, y: -57, scale: 0.59 }),
  1: place('_171', { x: -25, y: -66, scale: 0.602 }),
});
