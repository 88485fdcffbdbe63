import { clip, type Layer, place } from '../clip.ts';
import { FROCK } from '../shared/baby-figure.ts';
import { babyPortrait } from '../shared/baby-portrait.ts';
import { APPLEDSDSDS } from '../shared/farm-props.ts';
import { hintBubble, requestPictures } from '../shared/hint-bubble.ts';
import {
  backpart,
  Fork,
  Glass,
  Mc_comb01,
  mc_plate,
  mc_platecopy,
  OMLETE,
  Symbol5b,
  Symbol43_1,
  Symbol58a,
  swingbackpart,
  swingupperpart,
  upperpart,
} from '../shared/prop-leaves.ts';
import { cloudshape } from '../shared/scenery-leaves.ts';
import { Mc_blanktractor } from '../shared/tractor.ts';
import { dadmaskcopy, mc_uncle02 } from '../shared/uncle-portraits.ts';
import { Mc_appleplate1 } from './apple-plate.ts';
import { SOFA } from './baby-outfits.ts';
import { mugsasasasacopy2 } from './coffee.ts';
import { Mc_Doll01 } from './doll.ts';
import { Mc_Cupboard } from './dressing-props.ts';
import { dsdfjbvbsaa, NBCVC } from './request-flowers.ts';

// What Mirel and her uncle ask for at home, in their bubbles.

const portrait = () => babyPortrait({ ...SOFA, torso: FROCK.torso });
export const mirelhint = portrait();
export const mirelhintcopy3 = portrait();

/** Flowers around the belly of the jug. */
const BELLY = [
  [-35, -7, 0.7],
  [-30, -3.5, 1],
  [-23, -2.3, 1.2],
  [-15, -2.5, 1.3],
  [-7, -2.3, 1.2],
  [1, -3.5, 1],
  [7, -7, 0.7],
] as const;

/** A small thing, as large as the cloud takes it. */
const larger = (scale: number, ...layers: readonly Layer[]) => place(clip({ layers }), { y: 18 * (scale - 1), scale });

const TILTED = { turn: 66.3, scale: 0.279 } as const;

const forMirel = () => ({
  doll_h: [
    place(Symbol58a, { x: 20.1, y: -32.7, ...TILTED }),
    place(Symbol58a, { x: 25.9, y: -19.5, ...TILTED }),
    place(Symbol43_1, { x: 14.3, y: -29.9, ...TILTED }),
    place(Symbol43_1, { x: 19.8, y: -17.3, ...TILTED }),
    place(Symbol5b, { x: 14.6, y: -30.8, mirror: true, ...TILTED }),
    place(Symbol5b, { x: 20.8, y: -16.8, ...TILTED }),
    place('_25', { x: 49.7, y: -16.8, scale: 0.471, mirror: true, turn: 59 }),
  ],
  comb_h: place(Mc_comb01, { x: 0, y: -13.3, scale: [1.485, 1.866], mirror: true, turn: 8 }),
  magazine_u: [],
  milk_h: place('_81', { x: -20, y: -65, scale: 0.517 }),
  jug_u: place(mugsasasasacopy2, { x: 13.6, y: -15, scale: 0.702, mirror: true, held: 0 }),
  cup_u: larger(
    1.5,
    place(upperpart, { x: 3.3, y: -11.6, scale: 1.44, mirror: true }),
    place('_155', { x: -22, y: -34, scale: 0.176 }),
    place(backpart, { x: -4.6, y: -31.2, scale: 1.44, mirror: true }),
  ),
  'crib_h crib1_h': larger(
    1.4,
    place(swingupperpart, { x: -4.1, y: -16.4, scale: 0.333, mirror: true }),
    place(swingbackpart, { x: 3.3, y: -28.9, scale: 0.333, mirror: true }),
  ),
  'uncle_h uncle_u': place(dadmaskcopy, { x: -0.6, y: 2, pivot: [-0.3, 1.6] }),
  mirel_h: place(mirelhint, { y: 8, scale: 0.9 }),
  mirel1_h: place(mirelhintcopy3, { y: 8, scale: 0.9, mirror: true }),
  apple_u: place('_109', { x: -23, y: -36, scale: 0.352 }),
  apple_h: [
    place(APPLEDSDSDS, { x: -0.7, y: -26.5, scale: 1.327 }),
    place(mc_platecopy, { x: -0.5, y: -15.8, scale: 1.68 }),
  ],
  knife_u: place('_96', { x: -65.8, y: -16.6, scale: 0.354, flip: true, turn: 12 }),
  'plate1_u apple1_h apple2_h': place(Mc_appleplate1, { x: -1.7, y: -17.8, scale: 2.074, held: 2 }),
  omlet_u: [
    place(OMLETE, { x: -1.7, y: -19.8, scale: [2.153, 1.39] }),
    place(mc_platecopy, { x: -0.3, y: -18.8, scale: 1.68 }),
  ],
  bottle_h: place('_106', { x: -27, y: -51, scale: 0.363 }),
  glass_u: place(Glass, { x: 10.7, y: -17.9, scale: 0.896 }),
  door_u: place(Mc_Cupboard, { x: -1.6, y: -17.2, scale: 0.64, held: 0 }),
  bag_u: place('_178', { x: -51, y: -43, scale: 0.301 }),
  dress_u: [
    place('_179', { x: -47.6, y: -46.3, scale: 0.353 }),
    place('_182', { x: -41.6, y: -37.9, scale: 0.206 }),
    place('_183', { x: 2.7, y: -35.5, scale: 0.21 }),
    place('_180', { x: -57.1, y: -46.9, scale: 0.36 }),
  ],
  dress_h: [
    place('_175', { x: 65, y: -16, scale: 0.7, mirror: true, turn: 37 }),
    place('_176', { x: 74, y: -10.5, scale: 0.68, mirror: true, turn: 37 }),
  ],
  shoe_h: [
    place('_185', { x: -4, y: -44, scale: 0.361 }),
    place('_68', { x: -42.8, y: -48, scale: 0.409, turn: -1.7 }),
  ],
  hat_h: place('_72', { x: -58.1, y: -37.8, scale: 0.301, turn: -3.7 }),
  'tractor_h tractor_u': place('Bitmap8_1', { x: -35, y: -69.9, scale: 0.308 }),
});

export const hint101 = requestPictures(place('_184', { x: -102, y: -81 }), { blank: [], ...forMirel() });

type Pictures = ReturnType<typeof forMirel>;

/** The uncle's bubble shows the same from the other side, but for these. */
const forUncle: Partial<Record<keyof Pictures, Layer | readonly Layer[]>> = {
  doll_h: place(Mc_Doll01, { x: 7.8, y: -13.4, scale: 0.521, turn: -59, once: 0 }),
  magazine_u: place('Bitmap7', { x: -51, y: -55, scale: 0.54 }),
  jug_u: larger(
    1.4,
    ...BELLY.map(([x, y, scale]) => place(dsdfjbvbsaa, { x, y, scale })),
    place(mugsasasasacopy2, { x: -13.6, y: -15, scale: 0.702, held: 0 }),
  ),
  'uncle_h uncle_u': place(mc_uncle02, { x: -2.6, y: 16.3, mirror: true }),
  knife_u: place('_96', { x: -67, y: -10, scale: 0.354, turn: -12 }),
  omlet_u: [
    place(Fork, { x: 20, y: -16, scale: 2.2 }),
    place(OMLETE, { x: -7, y: -14.8, scale: [2.28, 1.473] }),
    place(mc_plate, { x: -5.5, y: -13.7, scale: 1.779 }),
  ],
  bag_u: [
    place(NBCVC, { x: 2, y: -14, scale: 0.374, turn: -99.5, pivot: [17.5, 91], alpha: 0.801 }),
    place(NBCVC, { x: 14, y: -6, scale: 0.212, turn: -85.2, pivot: [16.4, 90.4], alpha: 0.801 }),
    place('_178', { x: -35, y: -43, scale: 0.301 }),
  ],
  dress_h: place('_11_1', { x: -26.4, y: -57.4, scale: 0.342 }),
  'tractor_h tractor_u': place(Mc_blanktractor, { x: 1.1, y: -13.6, scale: 0.21 }),
};

const mirrored = (layers: Layer | readonly Layer[]) => place(clip({ layers: [layers].flat() }), { mirror: true });

export const hint101copy = requestPictures(place(cloudshape, { x: 0.3, y: 0.7, mirror: true, pivot: [-0.3, 0.3] }), {
  blank: [],
  ...Object.fromEntries(Object.entries(forMirel()).map(([request, picture]) => [request, mirrored(picture)])),
  ...forUncle,
});

export const Mc_HintinS1 = hintBubble(hint101, { x: -9, y: 7.4, scale: 0.9 }, (game) => game.actHint());
export const Mc_HintinS1_uncle = hintBubble(hint101copy, { x: -9, y: 7.4, scale: 0.66 }, (game) => game.actHint());
