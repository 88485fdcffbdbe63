import { Mc_Cowstandnomud } from '../animals/cow-standing.ts';
import { babyduckeatingcopy2, babyduckeatingcopy3, babyduckeatingcopy4 } from '../animals/ducklings.ts';
import { Mc_duckeatingcopy } from '../animals/ducks.ts';
import { Mc_Henreatingcopy } from '../animals/hen.ts';
import { pigeatingapple } from '../animals/pig.ts';
import { Mc_Sheepnormal } from '../animals/sheep.ts';
import { clip, ellipse, place, Shape, tint } from '../clip.ts';
import { Mc_Bucket001 } from '../shared/farm-props.ts';
import { linkBar } from '../shared/link-bar.ts';
import { Grasspatch, nmcykv } from '../shared/scenery-leaves.ts';
import { Mc_blanktractor } from '../shared/tractor.ts';
import { cowbucket } from '../shared/water.ts';
import { cowFence, henHouse, sheepkup1, waterTap } from '../shared/yard.ts';
import { bodyBabythrowseedwel } from './baby-feeding.ts';
import { Symbol151, Symbol152, Symbol153, Symbol154, Symbol155 } from './icon-buttons.ts';
import { mc_unclerubbingwithspongecopy, shampoofolmcopy } from './uncle-sponging.ts';

const WHITE = '#FFFFFF';
const rays = (length: number, half: number) =>
  `M0-${length}L${half}-${half}L${length} 0L${half} ${half}L0 ${length}L-${half} ${half}L-${length} 0L-${half}-${half}Z`;

export const starring = clip({
  layers: [
    place(
      new Shape([
        { path: rays(47, 1), fill: 'rgba(255,255,255,0.498)' },
        { path: rays(34, 0.5), fill: WHITE },
        { path: ellipse(0, 0, 17.2), stroke: WHITE, width: 0.5 },
        {
          path: ellipse(0, 0, 10.3),
          fill: {
            circles: [0, 0, 0, 0, 0, 10.5],
            stops: [
              [0, WHITE],
              [1, 'rgba(255,255,255,0)'],
            ],
          },
        },
      ]),
    ),
  ],
});

/** The sparkle on the title turns to and fro. */
export const starwin = clip({
  frames: 60,
  layers: [place(starring, { scale: 0.489, turn: 90 }).to(29, { turn: 180 }).back(59)],
});

const birds = [
  place(Mc_Henreatingcopy, { x: 241.2, y: 372.1, scale: 1.05, mirror: true }),
  place('_334', { x: 385, y: 396, scale: 1.572 }),
  place(babyduckeatingcopy4, { x: 343.2, y: 401, scale: 0.216 }),
  place(babyduckeatingcopy2, { x: 371.2, y: 381.5, scale: 0.216 }),
  place(babyduckeatingcopy3, { x: 398.6, y: 396, scale: 0.216 }),
  place(Mc_duckeatingcopy, { x: 433.6, y: 343.1, scale: 0.992, pivot: [0, -0.1] }),
];

/** The posts behind the pig, from the far one to the near one. */
const PIG_POSTS = [
  [646.5, 211.6, 0.86],
  [623.2, 213.8, 0.868],
  [601.1, 216.1, 0.879],
  [576.9, 217.8, 0.881],
  [551.9, 220.9, 0.884],
  [527.8, 223.4, 0.888],
  [501, 225.6, 0.892],
  [476.3, 228, 0.907],
] as const;
const pigPen = [
  place('Bitmap39', { x: 449.6, y: 181.9, scale: 0.581 }),
  place('_255', { x: 535, y: 256, scale: 0.351 }),
  place(pigeatingapple, { x: 589.1, y: 224.5, scale: 0.363 }),
  place('_256', { x: 456.2, y: 220.7, scale: [0.972, 0.598], turn: -2 }),
  place('_256', { x: 455.6, y: 195, scale: [0.972, 0.649], turn: -2 }),
  ...PIG_POSTS.map(([x, y, height]) => place(nmcykv, { x, y, scale: [0.762, height], skew: [0, 1.4] })),
];

const tap = [
  place(Mc_Bucket001, { x: 129.9, y: 451.1, scale: 0.93, held: 1 }),
  place(Grasspatch, { x: 217.3, y: 506, scale: [0.586, 0.76], skew: [-21.2, -31.5] }).cached(
    [-72, -25, 144, 49],
    tint([0, 0, 0, 1], [153, 204, 51, 0]),
  ),
  place(waterTap),
];

const sheepPen = [
  place(sheepkup1, { x: 70.6, y: 378.1 }),
  place(cowbucket, { x: 105.9, y: 360.3, scale: [1.338, 1.314], held: 1 }),
  place(Mc_Sheepnormal, { x: 40.6, y: 304.1 }),
  place('Bitmap40', { x: -58.8, y: 229.4, scale: 0.527 }),
  place('_67', { x: -20.9, y: 322.1, scale: [0.337, 0.441], skew: [0, 11.9] }),
  place('Bitmap31', { x: -215.7, y: 271.4, scale: 0.694 }),
];

const people = [
  place(mc_unclerubbingwithspongecopy, { x: 108.1, y: 177.2, scale: 0.638, mirror: true }),
  place('_67', { x: 410, y: 377, scale: [0.248, 0.265] }),
  place(bodyBabythrowseedwel, { x: 302, y: 206, scale: 0.64, pivot: [0, -0.3] }),
];

const shovel = [
  place('_234', { x: 20.9, y: 224, scale: [0.426, 0.32] }),
  place('_233', { x: 45.9, y: 245.1, scale: [0.27, 0.44], turn: -90 }),
  place('_316', { x: 16, y: 138, scale: 0.596 }),
];

const cowPen = [
  place(cowFence, { x: 212.1, y: 185.4 }),
  place('Bitmap28', { x: 158, y: 196.2, scale: 0.344 }),
  place(cowbucket, { x: 244.9, y: 198.9, mirror: true, held: 1 }),
  place(shampoofolmcopy, { x: 173.1, y: 125.4, scale: 0.235, mirror: true }),
  place(Mc_Cowstandnomud, { x: 152.3, y: 155.5, scale: 0.367, mirror: true }),
  place('_327', { x: 196.1, y: 200.8, scale: [0.747, 0.34], skew: [-9.7, -178.1] }),
];

export const Mc_blanktractorcopyjjjyyj = Mc_blanktractor;

export const Welcome = clip({
  layers: [
    ...linkBar(),
    place(Symbol152, { x: 752.7, y: 431 }).as('BtnSetting'),
    // The menu waits under the button that opens it.
    place(Symbol154, { x: 750.7, y: 426.1 }).as('BtnCredit'),
    place(Symbol153, { x: 750.6, y: 426 }).as('BtnInstruction'),
    place(Symbol155, { x: 750.7, y: 426.4 }).as('BtnSound'),
    place(Symbol151, { x: 574.7, y: 363.8, pivot: [0.1, 0.1] }).as('BtnPlay'),
    place(starwin, { x: 580.3, y: 92.2, scale: 1.288 }),
    place('cgnfhy', { x: 353.3, y: 56.6, scale: 0.771 }),
    ...birds,
    place('_455', { x: 630, y: 227 }),
    place(henHouse, { x: 750.5, y: 311.5, scale: 0.97 }),
    ...pigPen,
    ...tap,
    ...sheepPen,
    ...people,
    ...shovel,
    ...cowPen,
    place('Bitmap4', { x: -50.5, y: -16.3, scale: 0.467 }),
    place('Bitmap11', { x: 256.3, y: 356, scale: 0.349 }),
    place('Bitmap37', { x: 391.3, y: 24.1, scale: 0.52 }),
    place(Mc_blanktractorcopyjjjyyj, { x: 730.4, y: 107.8, scale: 0.45, mirror: true }),
    place('bg03', { x: -8, y: -4, scale: 1.02 }),
  ],
});
