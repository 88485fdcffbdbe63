import { clip, ellipse, place, Shape } from '../clip.ts';
import { fgfjjhuuii0p0 } from '../shared/prop-leaves.ts';

// What Mirel handles in the yard.

/** The straw that she holds out to the cow. */
export const straw = clip({ layers: [place(fgfjjhuuii0p0, { x: 20, scale: 0.8 })] });

const earth = new Shape([
  { path: ellipse(2, 17, 219, 90), fill: 'rgba(196,160,114,0.7)' },
  { path: ellipse(-6, 6, 188, 70), fill: 'rgba(217,185,140,0.8)' },
]);
const weed = new Shape([
  {
    path: 'M-20 0q-20-48-32-60 32 12 40 32 0-36 16-56 4 36 4 56 16-24 36-28-20 24-24 56-20 10-40 0z',
    fill: '#8dbb80',
    stroke: '#5f8468',
    width: 2.4,
  },
]);
const deadLeaf = (fill: string, stroke: string) =>
  new Shape([{ path: 'M-22 0q20-22 44-10-12 22-44 10z', fill, stroke, width: 2 }]);
const brown = deadLeaf('#c98a4f', '#6b3f22');
const yellow = deadLeaf('#f2ad2e', '#a8691a');
const twig = new Shape([{ path: 'M-30-4l60 14M8 4l14-14', stroke: '#6b3f22', width: 6 }]);

/** When each pull of the shovel begins and ends. */
const PULLS = [
  [11, 26],
  [44, 59],
  [77, 92],
] as const;
type Spot = readonly [x: number, y: number];

/** What lies on the dirty patch, front to back: where, which pull moves it and where to. As in the patch's picture. */
const LITTER: readonly (readonly [what: Shape, from: Spot, pull: 0 | 1 | 2, to: Spot])[] = [
  [yellow, [-35, 88], 1, [-50, -20]],
  [weed, [40, 70], 1, [5, -28]],
  [yellow, [-165, 62], 0, [-72, -30]],
  [brown, [-75, 55], 0, [-30, -30]],
  [brown, [115, 50], 2, [38, -30]],
  [twig, [-25, 45], 1, [-40, -38]],
  [yellow, [180, 45], 2, [52, -42]],
  [weed, [-140, 40], 0, [-55, -40]],
  [weed, [125, 10], 2, [45, -45]],
  [weed, [-55, 0], 0, [-25, -52]],
  [brown, [40, -35], 1, [12, -62]],
];

/** The dirty patch is shovelled into a heap. */
export const bushes = clip({
  frames: 135,
  layers: [
    ...LITTER.map(([what, [x, y], pull, [toX, toY]]) => {
      const [first, last] = PULLS[pull];
      return place(what, { x, y }).wait(first).to(last, { x: toX, y: toY });
    }),
    place(earth),
  ],
});
export const bushescopy = clip({ layers: [place(bushes, { held: 92 })] });
