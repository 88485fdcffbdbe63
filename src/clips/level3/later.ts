import { clip, place } from '../clip.ts';
import { hitarea } from '../shared/pointers.ts';

const load = clip({
  layers: (['egg', 'wool', 'baby', 'uncle', 'milk'] as const).map((name) => place(hitarea, { scale: 0.1 }).as(name)),
});
const part = clip({ frames: 90, layers: [place(load).as('t2')], scripts: { 0: (inner) => inner.stop() } });

/** Stands in for a clip that is still to be drawn. */
export const later = (...labels: readonly string[]) =>
  clip({
    frames: labels.length,
    labels: Object.fromEntries(labels.map((label, i) => [label, i])),
    layers: [
      place(hitarea, { scale: 0.5 }),
      ...(['t1', 'hit1', 'd4', 'h1', 'd1'] as const).map((name) => place(part).as(name)),
      place(load).as('t2'),
    ],
    scripts: { 0: (resting) => resting.stop() },
  });
