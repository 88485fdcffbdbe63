import { leaf } from '../clip.ts';

// The single pictures that the uncle is made of.

export const mc_rightshoe = leaf('_142', 0.347);
export const mc_uncleface = leaf('_127', 0.6);
export const mc_uncleleftarm = leaf('_131', 0.592);
export const mc_unclelefthand = leaf('_133', 0.357, { x: -32, y: -33 });
export const mc_uncleleftshoe = leaf('_141', 0.594);
export const mc_unclerightarm = leaf('_132', 0.591, { x: -15, y: -45 });
export const mc_unclerighthand = leaf('_134', [0.6, 0.628], { x: -26.6, y: -44.8, skew: [-0.5, 0] });
export const Symbol11 = leaf('Bitmap23', 0.437);
export const Symbol2 = leaf('Bitmap17', 0.619);
export const Symbol54 = leaf('_143', 0.121);
export const Symbol55 = leaf('_144', 0.119);
export const Symbol56 = leaf('_145', 0.121);
export const Symbol58 = leaf('_146', 0.126);
export const Symbol59 = leaf('_147', 0.066);
export const Tween7 = leaf('Bitmap2', 0.423);
export const UNCLEEYEBALL = leaf('_147', 0.07);
