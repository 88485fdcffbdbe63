import { cowins2 } from '../animals/cow-states.ts';
import { pignormalcopy } from '../animals/pig.ts';
import { sheep } from '../animals/sheep.ts';
import { clip, type Layer, place, Shape } from '../clip.ts';
import { FROCK } from '../shared/baby-figure.ts';
import { babyPortrait } from '../shared/baby-portrait.ts';
import { Mc_AppleBasket, Mc_strawbushes } from '../shared/farm-props.ts';
import { hintBubble, requestPictures } from '../shared/hint-bubble.ts';
import { shovel01, shovel02 } from '../shared/prop-leaves.ts';
import { cloudshape } from '../shared/scenery-leaves.ts';
import { Mc_blanktractor } from '../shared/tractor.ts';
import { dadmaskcopy2 } from '../shared/uncle-portraits.ts';
import { waternormal_1 } from '../shared/water.ts';
import { bushescopy2 } from './props.ts';

// What Mirel and her uncle ask for in the yard, in their bubbles.

const tap = () => [
  place('_329', { x: -9, y: -53.8, scale: 0.214 }),
  place('_328', { x: -2, y: -42.8, scale: 0.348 }),
  place('_330', { x: -64, y: -28, scale: [0.437, 0.5] }),
];
const water = () => place('_392', { x: 19.4, y: -3.6, scale: 0.324 });
const bucket = () => [
  place('_202', { x: -37.6, y: -39.9, scale: 0.339 }),
  place('_203', { x: 32.1, y: -55.6, scale: [0.337, 0.367], mirror: true }),
];
const filled = () => [
  place('_202', { x: -36.8, y: -40.2, scale: 0.328 }),
  place(waternormal_1, { x: -2.7, y: -35, scale: [0.205, 0.163] }),
  place('_203', { x: -34.7, y: -54.2, scale: 0.326 }),
];
const still = clip({ layers: Object.values(sheep()) });

/** Where her bubble is turned over, the picture in it stands on its feet all the same. */
const turnedOver = (layer: Layer) => place(clip({ layers: [layer] }), { y: -34, flip: true });

export const mirelhintcopy2 = babyPortrait(FROCK);
const mirel = () => place(mirelhintcopy2, { y: 8, scale: 0.9 });
const uncle = () => place(dadmaskcopy2, { x: -0.6, y: 2 });
const lyingCow = (state: number) => place(cowins2, { x: -8, y: -22, scale: 0.26, mirror: true, held: state });

const LINES = [
  [4, -44.6],
  [5, -15],
  [5, 14.8],
] as const;
/** Marks like the letters of a short text. */
const letters = new Shape([
  {
    path: LINES.map(([count, y]) =>
      Array.from({ length: count }, (_, i) => `M${20 * i - 46} ${y}h9v9h-9Z`).join(''),
    ).join(''),
    fill: '#000000',
  },
]);

export const hint102 = requestPictures(place(cloudshape, { x: 0.3, y: 0.7, mirror: true, pivot: [-0.3, 0.3] }), {
  blank: [],
  'uncle1_h uncle2_h': uncle(),
  'mirel1_h baby2_h baby3_h': mirel(),
  dGrass_h: turnedOver(place(bushescopy2, { y: -17, scale: 0.33 })),
  'cow_h cow1_h': lyingCow(1),
  shovel_h: [
    place(shovel02, { x: -31.5, y: -19.3, scale: [0.434, 0.38], skew: [-7.7, -5.5], pivot: [-110.9, -2.9] }),
    place(shovel01, { x: -40.5, y: -13.4, scale: [0.358, 0.264], skew: [51.2, 49.5] }),
  ],
  grass_h: turnedOver(place(Mc_strawbushes, { y: -21, scale: 1.25, held: 0 })),
  brush_h: place('_276', { x: 46.4, y: -42.6, scale: [0.661, 0.65], skew: [0, -169.5] }),
  move_brush: place(letters),
  soap_h: place('_279', { x: -14, y: -60, scale: 0.571 }),
  'bucket_h bucket1_h': bucket(),
  'tapO_h tapO1_h': tap(),
  'tapC_h tapC1_h': [...tap(), water()],
  'filledB_h filledB1_h': filled(),
  'house_h open_door': place('_393', { x: -47, y: 26.9, scale: 0.588, flip: true }),
  seed_h: [
    place('_197', { x: -40.1, y: -17, scale: 0.346 }),
    place('Bitmap25', { x: -35.4, y: -30.4, scale: 0.325 }),
    place('_198', { x: -40.1, y: -34.5, scale: 0.344 }),
  ],
  sheep_h: place(still, { y: -14, scale: 0.76 }),
  pig_h: place(pignormalcopy, { y: -14, scale: 0.365 }),
  apple_h: place(Mc_AppleBasket, { y: -14, scale: 1.4, mirror: true, held: 0 }),
  swing_h: place('_394', { x: -39, y: -66, scale: 0.59 }),
});

export const hint102uncle = requestPictures(place('_391', { x: -102, y: -81 }), {
  blank: [],
  uncle1_h: uncle(),
  cow_u: lyingCow(0),
  bucket_u: bucket(),
  tapO1_u: tap(),
  tapC1_u: [...tap(), water()],
  'filledB_u filledB1_u': filled(),
  brush_u: place('_276', { x: 40.3, y: -33.6, scale: [0.615, 0.603], skew: [0, -168.8] }),
  soap_u: place('_279', { x: -14, y: -52, scale: 0.586 }),
  sponge_u: place('_261', { x: -35, y: -37, scale: 0.534 }),
  broom_u: place('_266', { x: 69.7, y: -30.7, scale: [0.623, 0.79], turn: 91.7 }),
  pig_u: place(pignormalcopy, { y: -14, scale: 0.368 }),
  apple_u: place(Mc_AppleBasket, { y: -14, scale: 1.4, held: 0 }),
  tractor_u: place(Mc_blanktractor, { x: 1.1, y: -13.6, scale: 0.21, mirror: true }),
});

export const Mc_HintinS2 = hintBubble(hint102, { x: -18, y: 14.4, scale: 0.8 }, (game) => game.actHint());
export const Mc_HintinS2uncle = hintBubble(hint102uncle, { x: -30, y: 17.4, scale: 0.72 }, (game) => game.actHint());
