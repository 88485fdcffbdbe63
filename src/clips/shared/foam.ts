import type { Definition } from '../../stage/index.ts';
import { clip, type Placing, place } from '../clip.ts';
import { Mc_Bubble1245 } from './scenery-leaves.ts';

// The foam on the cow.

/** A soap bubble. */
export const sg121245 = clip({
  frames: 9,
  layers: [place(Mc_Bubble1245, { x: 0.6, y: 0.7 }).to(4, { scale: 1.03 }).back(8)],
});

/** Bubbles drift and swell out of step. */
const bubbles = () => {
  const bubble = (x: number, y: number, how: Placing) => place(sg121245, { x, y, skew: [-1.5, 0], ...how });
  return [
    bubble(2.1, 3.3, { scale: [2.488, 2.489], skew: [-71, -69.5] })
      .to(30, { x: 6.5, y: 3.1, skew: [-71.2, -69.7] })
      .to(49, { skew: [-69.5, -68] }),
    bubble(-14.2, 25.7, { scale: [0.727, 0.763], skew: [-50, -48.5] })
      .to(23, { x: -24.6, y: 27.8, scale: [1.45, 1.53] })
      .back(49),
    bubble(-22.8, -9.4, { scale: 1.152 }).to(27, { scale: 1.44 }).back(49),
    bubble(11.6, 37, { scale: 1.152 }).to(15, { x: 17.2, y: 27.3, scale: 1.44 }).back(49),
    bubble(36.8, -6.1, { scale: 1.2 }).to(20, { x: 40.4, y: 3.4 }).back(49),
    bubble(6.9, -35.7, { scale: 1.08 }).to(23, { x: 6.4, y: -32, scale: 1.2 }).back(49),
  ];
};
export const Mc_BubbleAnim1245 = clip({ frames: 50, layers: bubbles() });
export const Mc_BubbleAnim1245copy = clip({ frames: 50, layers: bubbles().filter((_, i) => i % 2 === 0) });

type Key = readonly [frame: number, x: number, y: number];
/** The foam's clusters, front to back: when and where each begins to run down, and when and where it is gone. */
const CLUSTERS: readonly (readonly [what: Definition, scale: number, from: Key, to: Key])[] = [
  [Mc_BubbleAnim1245copy, 1.44, [0, 93.8, 68.7], [12, 117.7, 382.9]],
  [Mc_BubbleAnim1245, 1.2, [2, 8.6, 96], [14, 32.5, 381.2]],
  [Mc_BubbleAnim1245, 1.2, [4, -36.3, 183.5], [16, -12.4, 381.3]],
  [Mc_BubbleAnim1245, 1.2, [0, 71.4, 144.1], [10, 95.3, 381.2]],
  [Mc_BubbleAnim1245, 1, [7, 113.9, 196.9], [14, 137.8, 388.2]],
  [Mc_BubbleAnim1245, 1.2, [4, 37.9, 223.4], [18, 61.7, 381]],
];
const DENSE = 0.699;

/** It gathers on her and stays. */
export const gathering = (frames: number) =>
  clip({
    frames,
    layers: CLUSTERS.map(([what, scale, [, x, y]]) =>
      place(what, { x, y, scale, pivot: [0, 8.5], alpha: 0 }).to(frames - 1, { alpha: DENSE }),
    ),
    scripts: { [frames - 1]: (foam) => foam.stop() },
  });

/** It runs down her side. */
export const foamremove = clip({
  frames: 19,
  layers: CLUSTERS.map(([what, scale, [starts, x, y], [gone, endX, endY]]) =>
    place(what, { x, y, scale, pivot: [0, 8.5], alpha: DENSE })
      .wait(starts)
      .to(gone, { x: endX, y: endY, scaleY: 0.79 * scale, alpha: 0 }),
  ),
  scripts: { 18: (foam) => foam.stop() },
});
