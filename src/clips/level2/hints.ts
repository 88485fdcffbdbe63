import { pignormalcopy } from '../animals/pig.ts';
import { sheep } from '../animals/sheep.ts';
import { adjust, clip, place } from '../clip.ts';
import { Mc_AppleBasketcopy } from '../shared/farm-props.ts';
import { hintBubble, requestPictures } from '../shared/hint-bubble.ts';
import { fgfjjhuuii0p0, shovel01, shovel02 } from '../shared/prop-leaves.ts';
import { cloudshape, grass2frgggh } from '../shared/scenery-leaves.ts';
import { waternormal_1 } from '../shared/water.ts';

// What Mirel and her uncle ask for in the yard, in their bubbles.

const tap = () => [
  place('_329', { x: -9, y: -53.8, scale: 0.214 }),
  place('_328', { x: -2, y: -42.8, scale: 0.348 }),
  place('_330', { x: -66.8, y: -47, scale: [0.437, 0.572], turn: -2.8 }),
];
const water = () => place('_392', { x: 19.4, y: -3.6, scale: 0.324 });
const bucket = (scale = 0.339) => [
  place('_202', { x: -37.6, y: -39.9, scale }),
  place('_203', { x: 32.1, y: -55.6, scale: [scale - 0.002, scale + 0.028], mirror: true }),
];
const filled = () => [
  place('_202', { x: -36.8, y: -40.2, scale: 0.328 }),
  place(waternormal_1, { x: -2.7, y: -35, scale: [0.205, 0.163] }),
  place('_203', { x: -34.7, y: -54.2, scale: 0.326 }),
];
const dark = Array.from({ length: 14 }, (_, i) =>
  place(grass2frgggh, {
    x: -45 + 7 * i,
    y: i % 2 ? -30 : -8,
    scale: [0.149, 0.421],
    skew: i % 2 ? [130.7, 140.3] : [-44.8, -35.2],
  }).cached([-173, -47, 315, 74], adjust({ brightness: -35, saturation: 7 })),
);
const still = clip({ layers: Object.values(sheep()) });

export const hint102 = requestPictures(place(cloudshape, { x: 0.3, y: 0.7, mirror: true, pivot: [-0.3, 0.3] }), {
  blank: [],
  dGrass_h: dark,
  shovel_h: [
    place(shovel02, { x: -31.5, y: -19.3, scale: [0.434, 0.38], skew: [-7.7, -5.5], pivot: [-110.9, -2.9] }),
    place(shovel01, { x: -40.5, y: -13.4, scale: [0.358, 0.264], skew: [51.2, 49.5] }),
  ],
  grass_h: place(fgfjjhuuii0p0, { x: -10.5, y: -16.2, scale: [0.545, 0.592], skew: [-14.2, -3.4] }),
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
  apple_h: place(Mc_AppleBasketcopy, { y: -14, scale: 1.4, mirror: true, held: 1 }),
  swing_h: place('_394', { x: -39, y: -66, scale: 0.59 }),
});

export const hint102uncle = requestPictures(place('_391', { x: -102, y: -81 }), {
  blank: [],
  bucket_u: bucket(0.307),
  tapO1_u: tap(),
  tapC1_u: [...tap(), water()],
  'filledB_u filledB1_u': filled(),
  brush_u: place('_276', { x: 40.3, y: -33.6, scale: [0.615, 0.603], skew: [0, -168.8] }),
  soap_u: place('_279', { x: -14, y: -52, scale: 0.586 }),
  sponge_u: place('_261', { x: -35, y: -37, scale: 0.534 }),
  broom_u: place('_266', { x: 69.7, y: -30.7, scale: [0.623, 0.79], turn: 91.7 }),
  tractor_u: place('Bitmap38', { x: -50, y: -60, scale: 0.1 }),
});

export const Mc_HintinS2 = hintBubble(hint102, { x: -18, y: 14.4, scale: 0.8 }, (game) => game.actHint());
export const Mc_HintinS2uncle = hintBubble(hint102uncle, { x: -30, y: 17.4, scale: 0.72 }, (game) => game.actHint());
