import { words } from '../../generated/words.ts';
import { clip, place } from '../clip.ts';
import { lettering } from '../families.ts';
import { linkBar } from '../shared/link-bar.ts';
import { Symbol159 } from './icon-buttons.ts';

export const Instruction = clip({
  layers: [
    ...linkBar(),
    place(Symbol159, { x: 681.2, y: 111.1 }).as('BtnBack'),
    place(lettering(words.instructions, '#FF6600'), { x: 415.6, y: 146.5 }),
    place(lettering(words.aboutTheGame, '#003333'), { x: 196.5, y: 191.1 }),
    place('Bitmap5', { x: 159, y: 85, scale: [0.631, 0.684] }),
    place('instbg', { x: -8, y: -5, scale: 1.02 }),
  ],
});
