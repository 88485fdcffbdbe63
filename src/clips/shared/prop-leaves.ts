import { leaf } from '../clip.ts';

export const soup952 = leaf('_413', 0.661, { x: -69, y: -54 });
