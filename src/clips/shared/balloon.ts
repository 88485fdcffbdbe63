import { words } from '../../generated/words.ts';
import { type Placing, place } from '../clip.ts';
import { lettering, poses } from '../families.ts';
import { textbox } from './scenery-leaves.ts';

type Say = 'thankYou' | 'dirtyGrass' | 'ok' | 'iAmReady';

/** Mirel's bodies show the balloon mirrored, so the words are written mirrored as well. */
const saying = (say: Say, at: readonly [x: number, y: number], balloon: Placing) => [
  place(lettering(words[say], '#330000'), { x: at[0], y: at[1], mirror: true }),
  place(textbox, balloon),
];

/** What Mirel says, one phrase a frame. */
export const tex007copy = poses(4, {
  0: saying('thankYou', [16.7, -12], { x: 16.7, y: -2.2, scale: [1.884, 1.784], skew: [0, 179.4] }),
  1: saying('dirtyGrass', [-8.2, 5], { x: -8.2, y: 43.6, scale: [1.884, 1.92], skew: [0, 179.4] }),
  2: saying('ok', [510.9, 59.4], { x: 510.9, y: 79.9, scale: [1.51, 1.43], skew: [0, 0.6] }),
  3: saying('iAmReady', [16.7, -12], { x: 16.7, y: -2.2, scale: [1.88, 1.78], skew: [0, 179.4] }),
});
