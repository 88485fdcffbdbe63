import { clip, type Placing, place } from '../clip.ts';

// The mud on the cow's side. The uncle's brush sends each patch falling, once.

const DROPS = [
  { x: -11, y: 46, scale: 0.354 },
  { x: 0, y: 98, scale: 0.22 },
  { x: 6, y: 165, scale: 0.18 },
  { x: 12, y: 205, scale: 0.11 },
];

const patch = (
  splotch: '_310' | '_313' | '_314',
  how: Placing,
  clump: Placing = { x: -30, y: 1, scale: 0.569 },
  drops: readonly Placing[] = DROPS,
) =>
  clip({
    frames: 13,
    layers: [
      place(splotch, how).during([0, 1]),
      place('_311', clump).during([2, 3]),
      ...drops.map((drop, i) => place('_312', drop).during([4 + 2 * i, 5 + 2 * i])),
    ],
    scripts: { 0: (mud) => mud.stop(), 12: (mud) => mud.stop() },
  });

export const mud02 = patch('_310', { x: -21, y: -16, scale: 0.343 });
export const mud4 = patch('_313', { x: -15, y: -19, scale: 0.348 });
export const mud3 = patch('_310', { x: -21, y: -16, scale: 0.343 });
/** It lies turned on her chest, and so falls along its own side. */
export const mud1 = patch('_314', { x: -25, y: -15, scale: 0.344 }, { x: -7.9, y: 29.4, scale: 0.366, turn: -66.3 }, [
  { x: 24.9, y: 29.5, scale: 0.224, turn: -66.8 },
  { x: 56.9, y: 37.4, scale: 0.14, turn: -65.8 },
  { x: 98.1, y: 52.6, scale: 0.11, turn: -67.4 },
  { x: 122.2, y: 59.3, scale: 0.07, turn: -60.8 },
]);
