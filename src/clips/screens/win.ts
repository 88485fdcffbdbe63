import { Mc_Cowstandnomud } from '../animals/cow-standing.ts';
import { babyduckeating, babyduckeatingcopy, babywalkforfoodcopy2 } from '../animals/ducklings.ts';
import { pigeatingapple } from '../animals/pig.ts';
import { movinginwater, pond } from '../animals/pond.ts';
import { Mc_Sheepnormal } from '../animals/sheep.ts';
import { clip, ellipse, halo, place, Shape } from '../clip.ts';
import { Mc_Swingblank } from '../shared/baby-on-swing.ts';
import { apple1, door1, door2, Mc_AppleBasket, Mc_strawbushes, tablefold } from '../shared/farm-props.ts';
import { linkBar } from '../shared/link-bar.ts';
import { grass2frgggh, nmcykv, sheepkupcopy } from '../shared/scenery-leaves.ts';
import { Mc_blanktractor } from '../shared/tractor.ts';
import { mc_unclestandlaugh } from '../shared/uncle-standing.ts';
import { cowbucket, sheepbucketbucketcopy } from '../shared/water.ts';
import { cowFence, henHouse, sheepkup1, waterTap } from '../shared/yard.ts';
import { bodyBabyclapinghatcopy } from './baby-greeting.ts';
import { Symbol116 } from './icon-buttons.ts';

const shadow = (x: number, y: number, width: number, height: number, alpha: number) =>
  place(new Shape([{ path: ellipse(x, y, width / 2, height / 2), fill: `rgba(0,0,0,${alpha})` }]));

const family = [
  place(mc_unclestandlaugh, { x: 252.7, y: 212.3, scale: 1.043, mirror: true }),
  place(door2, { x: 705.3, y: 320, scale: 0.962, held: 0 }),
  place(door1, { x: 656.6, y: 291.2, scale: 0.962, held: 0 }),
  place(henHouse, { x: 751.6, y: 311.6, scale: 0.962 }),
  place(babyduckeating, { x: 275.5, y: 395.4, scale: 0.286 }),
  place(babywalkforfoodcopy2, { x: 232.5, y: 440.2, scale: 1.32 }),
  place(babyduckeatingcopy, { x: 331.4, y: 406.1, scale: 0.286 }),
  place(bodyBabyclapinghatcopy, { x: 365.3, y: 254.4, scale: 0.587, pivot: [0, -0.3] }),
  shadow(368.1, 394.2, 85, 24.3, 0.302),
];

/** Tufts where the ground of the pen and of the yard meet. */
const GRASS = [
  [39, 386],
  [79, 379],
  [108, 396],
  [152, 398],
] as const;

const sheepPen = [
  place(waterTap, { x: -24.7, y: -4.2, scale: 1.12 }),
  place(sheepkup1, { x: 68.4, y: 429, scale: 1.057 }),
  place(Mc_Sheepnormal, { x: 33, y: 350.6, scale: 1.1 }),
  shadow(10.6, 397.7, 90, 38, 0.302),
  place(sheepbucketbucketcopy, { x: 106.4, y: 411.7, scale: [1.323, 1.352], held: 0 }),
  ...GRASS.map(([x, y]) => place(grass2frgggh, { x, y, scale: [0.317, 0.634] })),
  place(sheepkupcopy, { x: 73.3, y: 363.8, scale: 1.057 }),
];

type Post = readonly [x: number, y: number, height: number];
const posts = (width: number, turn: number, ...places: readonly Post[]) =>
  places.map(([x, y, height]) => place(nmcykv, { x, y, scale: [width, height], skew: [0, turn] }));
/** Posts in even steps from the first to the last. */
const row = (count: number, [x, y, height]: Post, [toX, toY, toHeight]: Post) =>
  Array.from({ length: count }, (_, i): Post => {
    const part = i / (count - 1);
    return [x + (toX - x) * part, y + (toY - y) * part, height + (toHeight - height) * part];
  });

const pigPen = [
  ...posts(0.979, 0, ...row(4, [572.7, 285, 1.166], [670.4, 273.7, 1.166])),
  place('_256', { x: 544.8, y: 282.2, scale: 0.616 }),
  place('_256', { x: 543.8, y: 251.9, scale: 0.616 }),
  place('_255', { x: 659.8, y: 180.9, scale: 0.306 }),
  place('_255', { x: 755.9, y: 232.1, scale: 0.325 }),
  place('_255', { x: 534.4, y: 250.9, scale: 0.365 }),
  ...posts(0.722, -143.6, ...row(5, [463.4, 234.8, 0.9], [519.2, 272.7, 1.064])),
  place('_256', { x: 537.9, y: 256, scale: [0.463, 0.448], skew: [0, -150.8] }),
  place('_256', { x: 537.7, y: 282, scale: [0.463, 0.448], skew: [0, -150.8] }),
  ...posts(0.765, -147.4, ...row(6, [675.6, 212.1, 0.9], [748, 257.2, 1.106])),
  place('_256', { x: 757.8, y: 226.8, scale: [0.474, 0.481], skew: [0, -156.1] }),
  place('_256', { x: 757.6, y: 254.6, scale: [0.474, 0.481], skew: [0, -156.1] }),
  place(apple1, { x: 544.7, y: 270.9, scale: 1.03 }),
  place(pigeatingapple, { x: 586.3, y: 225.7, scale: 0.363 }).cached([-127, -109, 256, 226]),
  ...posts(0.772, 1.4, ...row(8, [475, 223.5, 0.92], [647.6, 207, 0.872])),
  place('_231', { x: 455, y: 209.1, scale: [0.818, 0.864] }),
  place('_231', { x: 455, y: 184, scale: [0.818, 0.864] }),
];

const cowPen = [
  place(cowFence, { x: 217.7, y: 181.6, scale: 1.077 }),
  place(cowbucket, { x: 233, y: 198.4, scale: 1.1, held: 0 }),
  place(Mc_Cowstandnomud, { x: 133.9, y: 150.9, scale: 0.404, mirror: true }),
  shadow(132.1, 217.2, 99, 34, 0.2),
  place('Bitmap4', { x: -65.4, y: -35.7, scale: 0.503 }),
];

export const YouWin = clip({
  layers: [
    ...linkBar(),
    place(Symbol116, { x: 735.2, y: 417.9 }).as('BtnPlayAgain'),
    place('you_winNew', { x: 463, y: 128, scale: 0.592 }),
    place(movinginwater, { x: 610.1, y: 431.7, pivot: [1.7, 6.5] }),
    place(pond, { x: 608.6, y: 446.4, scale: [1, 1.005], pivot: [0.1, 0.1], held: 0 }),
    ...family,
    ...sheepPen,
    place('Bitmap21', { x: 232, y: 396, scale: 0.219 }),
    ...pigPen,
    place(Mc_blanktractor, { x: 663.6, y: 125.9, scale: 0.621, mirror: true }),
    ...cowPen,
    place(Mc_Swingblank, { x: 533.8, y: 110.8, held: 0 }),
    place(Mc_AppleBasket, { x: 435.9, y: 181.6, scale: 1.1, held: 0 }),
    place(tablefold, { x: 481.2, y: 132.2, scale: [0.329, 0.558], skew: [-9.5, -53.8], held: 0 }).cached(
      [-119, -50, 235, 94],
      halo([0, 0, 0], 0, { dx: 1, dy: 2 }),
    ),
    place(Mc_strawbushes, { x: 505.3, y: 135.8, scale: 1.158, held: 0 }),
    place('_67', { x: 204.1, y: 360.1, scale: 0.387 }),
    place('bg02', { x: -6.9, y: -3.7, scale: 1.02 }),
  ],
});
