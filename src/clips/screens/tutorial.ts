import { words } from '../../generated/words.ts';
import { clip, place } from '../clip.ts';
import { lettering } from '../families.ts';
import { linkBar } from '../shared/link-bar.ts';
import { level_2, MC_Tutorial_Patchcopy } from '../shared/scenery-leaves.ts';
import { Symbol158 } from './icon-buttons.ts';

/** One frame a level: what it is called and what there is to do. The game holds the frame. */
export const Tutorial = clip({
  frames: 3,
  layers: [
    ...linkBar(),
    place(Symbol158, { x: 736.9, y: 428.4 }).as('BtnStart'),
    place('Bitmap2_1', { x: 307, y: 108, scale: 0.48 }).during([0, 0]),
    place('Bitmap3', { x: 306, y: 104, scale: 0.48 }).during([1, 1]),
    place('Bitmap4_1', { x: 297, y: 98, scale: 0.48 }).during([2]),
    place(lettering(words.tutorial1, '#003333'), { x: 145.2, y: 206.7 }).during([0, 0]),
    place(lettering(words.tutorial2, '#003333'), { x: 148.7, y: 205.9 }).during([1, 1]),
    place(lettering(words.tutorial3, '#003333'), { x: 146.5, y: 191.1 }).during([2]),
    place('Bitmap5', { x: 109, y: 85, scale: 0.684 }),
    place(MC_Tutorial_Patchcopy, { x: -25.7, y: -9.8, scale: 1.04, alpha: 0.5 }),
    place('step01', { x: -11, y: -5.8, scale: 1.03 }).during([0, 0]),
    place(level_2, { x: 401, y: 241.4, scale: 1.02 }).during([1]),
  ],
});
