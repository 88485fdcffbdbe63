import { clip, place } from '../clip.ts';
import { linkBar } from '../shared/link-bar.ts';
import { Symbol116 } from './icon-buttons.ts';

export const YouWin = clip({
  layers: [
    ...linkBar(),
    place(Symbol116, { x: 735.2, y: 417.9 }).as('BtnPlayAgain'),
    place('you_winNew', { x: 463, y: 128, scale: 0.592 }),
    place('bg02', { x: -6.9, y: -3.7, scale: 1.02 }),
  ],
});
