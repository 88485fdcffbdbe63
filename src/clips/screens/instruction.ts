import { words } from '../../generated/words.ts';
import { babyducknormal } from '../animals/ducklings.ts';
import { duckeye, duckmouth } from '../animals/ducks.ts';
import { clip, place } from '../clip.ts';
import { lettering } from '../families.ts';
import { dleg01, dleg02, duckbody, duckhead, duckneck, duckwings } from '../shared/animal-leaves.ts';
import { linkBar } from '../shared/link-bar.ts';
import { mc_uncleeyeblink } from '../shared/uncle-face.ts';
import { standingUncle } from '../shared/uncle-standing.ts';
import { bodyBabyinstruction } from './baby-greeting.ts';
import { Symbol159 } from './icon-buttons.ts';

const ducklings = [
  [701.1, 441.2],
  [689.9, 448.9],
  [710.7, 450.3],
].map(([x, y]) => place(babyducknormal, { x, y, scale: 0.196, turn: 5.2 }));

const size = { scale: 1.276 };
const bowed = { ...size, turn: 29.7 };
/** The duck looks up to the board. */
const duck = [
  place(duckwings, { x: 757.1, y: 413.7, scale: [1.276, 1.085], skew: [-35.5, -27.7], pivot: [0.1, -10.4] }),
  place(duckeye, { x: 724.3, y: 369.7, ...bowed }),
  place(duckmouth, { x: 714.2, y: 382.5, ...bowed, held: 0 }),
  place(duckhead, { x: 726.8, y: 374.2, ...bowed }),
  place(dleg01, { x: 759.1, y: 444.6, ...size }),
  place(dleg02, { x: 755.7, y: 455.7, ...size }),
  place(duckbody, { x: 750.1, y: 422, ...size }),
  place(dleg02, { x: 741.2, y: 449.3, ...size, turn: 12 }),
  place('_67', { x: 723, y: 449.2, scale: [0.245, 0.268] }),
  place('_67', { x: 686, y: 452.3, scale: [0.146, 0.225] }),
  place(duckneck, { x: 733.5, y: 406.2, scale: [1.276, 1.362], skew: [-10, 10.5], pivot: [-0.8, 10.7] }),
];

const uncle = clip({ layers: Object.values(standingUncle(mc_uncleeyeblink)) });

export const Instruction = clip({
  layers: [
    ...linkBar(),
    place(Symbol159, { x: 681.2, y: 111.1 }).as('BtnBack'),
    place(lettering(words.instructions, '#FF6600'), { x: 432.6, y: 146.5 }),
    place(lettering(words.aboutTheGame, '#003333'), { x: 201, y: 191.1 }),
    ...ducklings,
    ...duck,
    place('Bitmap5', { x: 159, y: 85, scale: [0.631, 0.684] }),
    place(bodyBabyinstruction, { x: 98, y: 340.2, scale: 0.5, pivot: [0, -0.3] }),
    place(uncle, { x: 86, y: 258, scale: 1.108, mirror: true }),
    place('_67', { x: 23.3, y: 419.9, scale: [0.451, 0.282] }),
    place('instbg', { x: -8, y: -5, scale: 1.02 }),
  ],
});
