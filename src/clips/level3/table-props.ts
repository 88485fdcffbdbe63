import { clip, ellipse, type Layer, Mask, place, Shape } from '../clip.ts';
import { prop } from '../families.ts';
import { rests } from '../scripts.ts';
import { pressArea } from '../shared/pointers.ts';
import {
  buncopy6xfgf,
  Mc_Banana_1,
  mashed,
  mc_plate,
  soup,
  water3,
  water11,
  waterjug_up,
} from '../shared/prop-leaves.ts';
import { bbxcbxc } from '../shared/scenery-leaves.ts';

// The breakfast in the yard. Things without a shadow are for the thought bubble, which shows them small.

/** Full, after one and two spoonfuls, and empty. */
const bowl = (...below: Layer[]) => [
  place(soup, { x: 0.3, y: -2.1, scale: [0.789, 0.756] })
    .set(1, { y: 2.8, scale: [0.73, 0.68] })
    .set(2, { y: 10.2, scale: [0.66, 0.61] })
    .set(3, { y: 15.1, scale: [0.59, 0.55] })
    .cached([-103, -53, 206, 106], mashed)
    .within(new Mask('M-74.5-21a74 24 0 1 0 148 0a74 24 0 1 0-148 0Z')),
  place('_414', { x: -93, y: -63 }),
  ...below,
];
/** On the table, where the spoon stays in the empty bowl. */
const soupBowl = (...below: Layer[]) =>
  clip({
    frames: 4,
    layers: [
      place('_415', { x: -85, y: -50, scale: 0.589 })
        .during([3])
        .within(new Mask('M-100-80H100V-21H73.5a74 24 0 0 1-148 0H-100Z')),
      ...bowl(...below),
    ],
    scripts: { 0: rests },
  });
const unclesShadow = () => place('_67', { x: -50.5, y: 20.2, scale: [0.558, 0.716] });
const mirelsShadow = () => place('_67', { x: -89, y: 26, scale: [0.584, 0.661] });
export const mashedbananabowl = soupBowl(unclesShadow());
export const mashedbananabowlcopy2xvbf = soupBowl(unclesShadow());
export const mashedbananabowlcopy2cvbff = soupBowl(mirelsShadow());
export const mashedbananabowlcopy2xbdf = soupBowl();
/** While Mirel eats from it. */
export const mashedbananabowlcopy = clip({ frames: 4, layers: bowl(mirelsShadow()) });

const waterBottle = (...below: Layer[]) =>
  prop(2, { 0: [place('_416', { x: -10, y: -30, scale: 0.207 }), ...below], 1: [] });
export const Mc_waterbottle = waterBottle(place('_67', { x: -13, y: 21, scale: [0.094, 0.113] }));
export const Mc_waterbottlecopygffg = waterBottle();

export const Mc_Waterglasscopysffr = prop(3, { 0: [], 1: place('_98', { x: -11, y: -23, scale: 0.203 }), 2: [] });

const JUG = new Mask(
  'M-21.9-20.2L-26.8-23.7Q-8-27.2 12.2-22.3Q10.1-13.3 12.9 .6Q15.6 14.6 8.7 27.8Q-7.3 32-21.2 27.8Q-28.9 18-24.7 2Q-21.2-11.9-21.9-20.2Z',
);
const waterJug = (...below: Layer[]) =>
  clip({
    layers: [
      place(waterjug_up, { y: 2.4 }),
      place(water11, { x: -6, y: 0.1 }),
      place(water3, { x: -6.1, y: 16.4 }).within(JUG),
      ...below,
    ],
  });
export const water_juganil4copy = waterJug(place('_67', { x: -22, y: 22, scale: [0.146, 0.225] }));
export const water_juganil4copy2cvbgbg = waterJug();

const banana = () => place(Mc_Banana_1, { x: 6, y: 2.3, scale: [0.729, 0.764], skew: [50.1, 42.2] });
const secondBanana = () => place(Mc_Banana_1, { x: 22.9, y: 0.3, scale: 0.729, turn: 31.7 });
const stalk = () => place('_419', { x: -8, y: -53, scale: 0.215 });
export const twoBananas = () => [stalk(), banana(), secondBanana()];
export const Mc_Bananabunch = prop(2, {
  0: [...twoBananas(), place('Bitmap10', { x: -46.2, y: -21.6 })],
  1: [stalk(), banana(), place(new Shape([{ path: ellipse(-12.4, 15.8, 30, 10), fill: 'rgba(0,0,0,0.302)' }]))],
});

export const bun = clip({
  layers: [place('_417', { x: -12, y: -7, scale: 0.12 }), place('_67', { x: -12.2, y: -2.5, scale: [0.098, 0.144] })],
});
const plate = () => place(mc_plate, { y: -0.9, scale: 0.85 });
const threeBuns = () => [
  place(bun, { x: -11.6, y: -1.9, turn: 15 }),
  place(bun, { x: 12.5, y: -1.9, turn: -7.2 }),
  place(bun, { x: -0.1, y: -8.4, turn: -0.3 }),
  plate(),
];
const fourBuns = () => [place(bun, { x: -0.3, y: 2.6, turn: -0.3 }), ...threeBuns()];
export const Mc_bunplate = prop(2, { 0: fourBuns(), 1: threeBuns() });
export const Mc_bunplatecopydfd = prop(2, {
  0: fourBuns(),
  1: [
    place(buncopy6xfgf, { x: -11.9, y: -2.1, mirror: true, turn: 7.2 }),
    place(buncopy6xfgf, { x: 12.5, y: -1.9, turn: -7.2 }),
    place(buncopy6xfgf, { x: -1, y: -7.3, mirror: true, turn: 7.2 }),
    plate(),
  ],
});

const emptyPlate = () =>
  clip({
    layers: [
      place('nyj', { x: -32.7, y: -13.5, scale: [0.306, 0.303] }),
      place('_67', { x: -29.5, y: -8.7, scale: [0.267, 0.343] }),
    ],
  });
export const mc_platecopy6xzcvd = emptyPlate();
export const mc_platecopy6xbdff = emptyPlate();

const spoon = (reach: Layer) =>
  clip({
    layers: [
      reach,
      place('_415', { x: 21.3, y: 1.5, scale: 0.206, mirror: true, turn: 40.7 }),
      place('_67', { x: -20.8, y: 2.4, scale: [0.165, 0.084], turn: -3.4 }),
    ],
    scripts: { 0: rests },
  });
export const Mc_spoonmirel = spoon(pressArea(-41.7, -31.3, 83, 52.9));
export const Mc_spoon = spoon(pressArea(-27.9, -22.1, 55.4, 43.8));

const seat = () => [place('_430', { x: 0, y: -1, scale: 0.594 }), place(bbxcbxc, { x: 46.3, y: 111.4 })];
export const table2 = prop(3, { 0: seat(), 1: [], 2: seat() });
