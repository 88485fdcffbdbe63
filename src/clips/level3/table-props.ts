import { clip, Mask, place } from '../clip.ts';
import { prop } from '../families.ts';
import { soup } from '../shared/prop-leaves.ts';

/** The soup sinks with every frame. */
export const mashedbananabowl = clip({
  frames: 4,
  layers: [
    place(soup, { x: 0, y: -21, scale: 0.7 })
      .within(new Mask('M-74.5-21a74 24 0 1 0 148 0a74 24 0 1 0-148 0Z'))
      .set(1, { y: -17 })
      .set(2, { y: -13 })
      .set(3, { y: -9 }),
    place('_414', { x: -92, y: -63 }),
  ],
  scripts: { 0: (bowl) => bowl.stop() },
});

const shadow = () => place('_67', { x: -13, y: 21, scale: [0.094, 0.113] });
export const Mc_waterbottle = prop(2, { 0: [place('_416', { x: -10, y: -30, scale: 0.207 }), shadow()], 1: [] });
