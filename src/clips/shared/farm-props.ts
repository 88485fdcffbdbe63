import { clip, type Layer, place } from '../clip.ts';
import { prop } from '../families.ts';
import { rests } from '../scripts.ts';
import { EGG, wool } from './animal-leaves.ts';
import { pressArea } from './pointers.ts';
import { APPLEDSDSDScopy, BB, b_f, fgfjjhuuii0p0, Glass } from './prop-leaves.ts';
import { vxxvvZX } from './scenery-leaves.ts';
import { Symbol4, waternormal_1 } from './water.ts';

// Things of the farm yard. Their frames are their states.

export const door1 = prop(2, {
  0: place('_371', { x: -27, y: -67, scale: 0.592 }),
  1: place('_372', { x: -59, y: -67, scale: 0.599 }),
});
export const door2 = prop(2, {
  0: place('_369', { x: -32, y: -74, scale: 0.685 }),
  1: place('_370', { x: 28.4, y: -43.7, scale: [0.553, 0.535] }),
});

export const tablefold = prop(2, { 0: place('_449', { x: -117, y: -48 }), 1: [] });

const glassShadow = () => place(vxxvvZX, { x: 4, y: 17.5, scale: [0.396, 0.543], skew: [23.3, 0] });
export const Mc_Waterglass = prop(3, {
  0: [place(Glass, { x: 2.7, y: -0.3, scale: 0.519 }), glassShadow()],
  1: [place('_98', { x: -11, y: -23, scale: 0.203 }), glassShadow()],
  2: [],
});

/** Front to back; the last tuft lies on top of the heap and is taken first. */
const TUFTS = [
  [21, 9.8],
  [7.1, 11.6],
  [13.1, -0.3],
  [-7, 14],
  [-20.9, 15.8],
  [-14.9, 3.9],
  [4.6, -5.7],
  [-9.2, -3.8],
  [-1.2, -13.2],
] as const;
const straw = (tufts: number) =>
  TUFTS.slice(0, tufts).map(([x, y]) => place(fgfjjhuuii0p0, { x, y, scale: [0.263, 0.286], skew: [-14.2, -3.4] }));
export const Mc_strawbushes = prop(2, { 0: straw(9), 1: straw(8) });

const bucket = (...within: Layer[]) => [
  place('_202', { x: -41, y: -29, scale: 0.4 }),
  ...within,
  place('_203', { x: 41, y: -47.5, scale: [0.4, 0.436], mirror: true }),
];
const bucketWater = () => place(waternormal_1, { y: -17, scale: [0.253, 0.201] });
const bucketShadow = () => place('_67', { x: -39, y: 18, scale: [0.318, 0.481] });
export const Mc_Bucket001 = prop(3, {
  0: bucket(bucketShadow()),
  1: bucket(bucketWater(), bucketShadow()),
  2: [],
});
/** Full, in Mirel's hands. */
export const wtrbuket = clip({
  layers: [place(clip({ layers: bucket(bucketWater()) }), { x: -0.5, scale: 1.455 })],
});

const carriedBucket = (picture: '_353' | '_22_1') => place(picture, { x: -41, y: -50, scale: 0.4 });
const woolTuft = (x: number, y: number, turn: number) => place(wool, { x, y, scale: [0.765, 0.955], turn });
const woolBasket = (...tufts: Layer[]) => [
  place(b_f, { scale: [0.745, 0.907] }),
  ...tufts,
  place(BB, { scale: [0.745, 0.907] }),
];
/** What is carried from the yard's buckets and baskets. */
export const Mc_Bucket001copy = prop(6, {
  0: carriedBucket('_353'),
  1: bucket(bucketWater()),
  2: carriedBucket('_22_1'),
  3: woolBasket(woolTuft(1, -20, 170), woolTuft(-17, -24, -6), woolTuft(19, -24, 6)),
  4: place('_442', { x: -43, y: -98, scale: 1.03 }),
  5: woolBasket(),
});

/** The bowl of seed for the hens: on the ground, carried, and in Mirel's hand. */
const seedBowl = (seed: Layer, ...below: Layer[]) => [
  place('_197', { x: -43, y: -8, scale: 0.346 }),
  seed,
  place('_198', { x: -43, y: -25.5, scale: 0.344 }),
  ...below,
];
const heaped = () => place('Bitmap25', { x: -38.3, y: -21.3, scale: 0.325 });
const low = () => place('Bitmap26', { x: -38.4, y: -10.3, scale: 0.314 });
const bowlShadow = () => place('_67', { x: -30, y: 5, scale: [0.285, 0.332] });

const onGround = () => prop(2, { 0: seedBowl(heaped(), bowlShadow()), 1: seedBowl(low(), bowlShadow()) });
export const saucebowlcopy = onGround();
export const saucebowlcopy4 = onGround();

const carried = () => prop(2, { 0: seedBowl(heaped()), 1: seedBowl(low()) });
export const saucebowlcopy3 = carried();
export const saucebowlcopy5 = carried();

const inHand = () => clip({ layers: seedBowl(heaped()) });
export const saucebowlcopy2 = inHand();
export const saucebowlcopy6 = inHand();

export const APPLEDSDSDS = clip({
  layers: [place('_109', { x: -14, y: -12, scale: 0.204 }), place('_67', { x: -14.1, y: 5.5, scale: [0.1, 0.149] })],
});

/** Front to back. */
const APPLES = [
  [-18, -4, -12],
  [0, -2, 8],
  [18, -5, 16],
  [-10, -13, 10],
  [9, -14, -8],
  [-1, -22, 0],
  [22, -14, 20],
] as const;
const apples = (count: number) =>
  APPLES.slice(0, count).map(([x, y, turn]) => place(APPLEDSDSDS, { x, y, scale: 0.625, turn }));
const wicker = (...held: Layer[]) => [
  place('_270', { x: -33, y: -7, scale: 0.33 }),
  ...held,
  place('_269', { x: -33, y: -32, scale: 0.33 }),
];
const basketShadow = () => place('_323', { x: -34, y: 16, scale: 0.3 });
export const Mc_AppleBasket = prop(2, {
  0: [...wicker(...apples(7)), basketShadow()],
  1: [...wicker(...apples(4)), basketShadow()],
});
export const Mc_AppleBasket01 = clip({ layers: wicker(...apples(7)) });
export const Mc_AppleBasketcopy = prop(3, {
  0: wicker(),
  1: place('Bitmap32', { x: -35, y: -32, scale: 0.33 }),
  2: place('Bitmap1', { x: -35, y: -32, scale: 0.33 }),
});

const eggs = () => [
  place(EGG, { x: -12, y: -4, scale: 0.15 }),
  place(EGG, { x: 2, y: -6, scale: 0.15 }),
  place(EGG, { x: 14, y: -3, scale: 0.15 }),
];
export const Mc_eggbasket = prop(2, { 0: wicker(), 1: wicker(...eggs()) });
export const Mc_eggbasketcopy = clip({ layers: [place(Mc_eggbasket, { x: -0.6, y: -0.1, scale: 1.039, held: 1 })] });

/** They lie where Mirel's throw drops them. */
export const apple1 = clip({
  layers: [
    place(APPLEDSDSDScopy, { x: -14.8, y: 6.9, scale: 0.365, mirror: true, turn: 12 }),
    place(APPLEDSDSDScopy, { x: 14.3, y: 12.5, scale: 0.365, mirror: true, turn: 53.2 }),
    place(APPLEDSDSDScopy, { x: 5.8, y: -21, scale: 0.365, mirror: true, turn: 30.5 }),
  ],
});

/** The water tap: closed, and open over a bucket. */
export const Mc_Tap = clip({
  frames: 2,
  labels: { 'no bucket': 0, 'filling water': 1 },
  layers: [
    pressArea(-44.9, -36.1, 91.2, 74.4).during([0, 0]),
    place('_329', { x: -13, y: -18, scale: 0.123 }).set(1, {
      x: 16.3,
      y: -15.8,
      scale: [0.114, 0.113],
      skew: [28.9, -174.8],
    }),
    place('_328', { x: -9, y: -11, scale: 0.198 }),
    place('_202', { x: -35, y: 49, scale: 0.404 }).during([1]),
    place(Symbol4, { x: 7.8, y: 55.5 }).as('w1').during([1]),
    place('_203', { x: 47.2, y: 30.5, scale: [0.4, 0.437], mirror: true }).during([1]),
    place('_67', { x: -35, y: 96, scale: [0.318, 0.481] }).during([1]),
  ],
  scripts: { 0: rests },
});
