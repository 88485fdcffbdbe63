import { clip, place } from '../clip.ts';
import { type Saying, spoken } from '../shared/balloon.ts';
import { litTextbox, textbox } from '../shared/scenery-leaves.ts';

// What Mirel says at home.

interface Balloon {
  x: number;
  y: number;
  scale: readonly [across: number, down: number];
  /** Where the first line stands. */
  baseline: number;
}

/** A balloon with its tail at the lower right. */
const saying = (say: Saying, { baseline, ...placing }: Balloon) =>
  clip({
    layers: [place(spoken(say), { x: placing.x, y: baseline }), place(litTextbox, { ...placing, mirror: true })],
  });

export const tex01 = clip({
  layers: [
    place(spoken('feedingMyDoll'), { x: 14.3, y: -53 }),
    place(textbox, { x: 14.3, y: -1.6, scale: [1.553, 1.685] }),
  ],
});
/** She says it by the doll's swing, where all of her is mirrored; so are the words, to be read as usual. */
export const tex02 = clip({
  layers: [
    place(spoken('sleepMyDoll'), { x: 1.5, y: -10, mirror: true }),
    place(litTextbox, { x: 1.5, y: 9.2, scale: [0.994, 1.079] }),
  ],
});
export const tex07 = saying('thankYouUncle', { x: 21.6, y: 35.8, scale: [1.527, 1.56], baseline: 27 });
export const tex007 = saying('comeAlong', { x: 16.7, y: 46.4, scale: [1.745, 1.829], baseline: 15.4 });
export const tex09 = saying('okUncle', { x: 31.3, y: 40.6, scale: [1.527, 1.56], baseline: 39 });
