import { clip, place } from '../clip.ts';
import { duck } from './ducks.ts';
import { hen } from './hen.ts';

// The duck and the hen as they are carried: still, but for their eyes.

export const Symbol38 = clip({
  layers: [place(clip({ layers: Object.values(duck()) }), { x: 4.3, y: -6.2, scale: 0.945 })],
});
export const Symbol39 = clip({ layers: [place(clip({ layers: Object.values(hen()) }), { x: 0.4, y: -5.9 })] });
