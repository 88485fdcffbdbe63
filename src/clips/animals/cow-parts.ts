import { clip, ellipse, type Placing, place } from '../clip.ts';
import { poses } from '../families.ts';
import { Symbol89, Symbol90, Symbol91 } from '../shared/animal-leaves.ts';
import { mccloud } from '../shared/scenery-leaves.ts';
import { blinking, HALF, OPEN, SHUT } from './eyes.ts';

const standing = () => place('_305', { x: -144, y: -123, scale: 2.057 });
const lowered = () => place('_306', { x: -209, y: -78, scale: 1.981 });
const turned = () => place('_306', { x: -170.3, y: -132.4, scale: 1.93, turn: 12.3 });

/** Muddy and clean in turn: standing, lying, with the neck lowered, lowered and turned; then two steps of grazing. */
export const cowbody = poses(12, {
  0: [place('_289', { x: -108.1, y: -63.3, scale: 0.643, turn: 4 }), standing()],
  1: standing(),
  2: [place('_289', { x: -110, y: -53, scale: 0.59 }), place('_290', { x: -122, y: -109, scale: 1.381 })],
  3: [],
  4: [place('_289', { x: -112, y: -70, scale: 0.64, turn: 3.4 }), lowered()],
  5: lowered(),
  6: [place('_289', { x: -79.6, y: -104.7, scale: 0.623, turn: 15.7 }), turned()],
  7: turned(),
  8: place('Bitmap0005', { x: -145.3, y: -91.7, turn: 0.4 }),
  9: place('Bitmap007', { x: -143.7, y: -120.7 }),
  10: [],
});

/** The upper legs, standing and folded. */
export const Cowleg = poses(2, {
  0: place('_304', { x: -27, y: -37, scale: 0.588 }),
  1: place('_291', { x: -26, y: -36, scale: 0.764 }),
});
export const cowbackleg = poses(2, {
  0: place('_302', { x: -30, y: -50, scale: 0.589 }),
  1: place('_294', { x: -66, y: -54, scale: 0.603 }),
});

/** At rest, and the two ways the mouth moves as she eats and drinks. */
export const mc_cowface = poses(3, {
  0: place('_285', { x: -71, y: -63 }),
  1: place('_308', { x: -71, y: -62 }),
  2: place('_307', { x: -74, y: -64, scale: 2.075 }),
});
export const mc_cowface_1 = poses(3, {
  0: place('Bitmap1_1', { x: -71.7, y: -62.7, scale: 0.5 }),
  1: place('Bitmap13', { x: -71.7, y: -62.7, scale: 0.5 }),
  2: place('Bitmap22', { x: -71.7, y: -62.8, scale: 0.5 }),
});

const blink = { frames: 35, lids: { 0: OPEN, 2: HALF, 4: SHUT, 8: OPEN } } as const;

const nearEye = (x: number, y: number) =>
  blinking({
    ...blink,
    pupils: [place(Symbol91, { x, y })],
    eyes: [
      [place(Symbol89, { x: 24.1, y: 0.7 })],
      [place(Symbol90, { x: 23.7, y: 0.7 })],
      [place('_300', { x: 2, y: -16, scale: 0.204 })],
    ],
    openings: [ellipse(19.1, 0.7, 14.5, 17), 'M4.6-1.3Q19.1 4.2 33.6-1.3a14.5 19 0 0 1-29 0Z'],
  });

const farEye = (x: number, y: number) =>
  blinking({
    ...blink,
    pupils: [place(Symbol91, { x, y, scale: [0.61, 0.904] })],
    eyes: [
      [place(Symbol89, { x: -32.1, y: -2.1, scale: [0.641, 0.966], mirror: true })],
      [place(Symbol90, { x: -32.2, y: -2.2, scale: [0.631, 0.986], mirror: true })],
      [place('_300', { x: -15.8, y: -16.1, scale: [0.131, 0.192], mirror: true })],
    ],
    openings: [ellipse(-28.9, -2.1, 9.3, 16.4), 'M-38.2-4.1Q-28.9 1.4-19.6-4.1a9.3 18.4 0 0 1-18.6 0Z'],
  });

// She looks ahead, or down at what she eats.
export const coweyecopy = nearEye(23.8, 3.4);
export const coweye = farEye(-26.2, 0.9);
export const coweye02left = nearEye(13.3, 5);
export const coweye02right = farEye(-31.1, 3);

/** A puff of breath from the sleeping cow. */
export const cownose = clip({
  frames: 25,
  layers: [
    place(mccloud, { x: -3.1, y: -1.8, scale: 0.5 })
      .during([0, 14])
      .to(7, { x: 10, y: -14.4, scale: 0.82 })
      .to(14, { x: 21.8, y: -25.8, scale: 1.1, alpha: 0 }),
  ],
});

// The mud on the cow's side. The uncle's brush sends each patch falling, once.

const DROPS = [
  { x: -5, y: 46, scale: 0.26 },
  { x: 1, y: 98, scale: 0.2 },
  { x: 6, y: 165, scale: 0.16 },
  { x: 12, y: 205, scale: 0.11 },
];

const patch = (
  splotch: '_310' | '_313' | '_314',
  how: Placing,
  clump: Placing = { x: -22, y: -4, scale: 0.42 },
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
