import { clip, place } from '../clip.ts';
import { rests } from '../scripts.ts';
import { linkBar } from '../shared/link-bar.ts';
import { pressArea } from '../shared/pointers.ts';
import { Symbol158 } from './icon-buttons.ts';

export const MC_OrvoURL = clip({
  layers: [pressArea(-68.9, -129.9, 137.9, 259.9)],
  scripts: { 0: rests },
});

export const CreditScreen = clip({
  layers: [
    place(Symbol158, { x: 735.3, y: 424.6, mirror: true }).as('BtnBack'),
    ...linkBar(),
    place(MC_OrvoURL, { x: 401.7, y: 240.5, scale: [2.171, 0.712], pivot: [0.1, 0.1] }).as('orvoURL'),
    place('credit_screen800X480', { x: -8, y: -4.8, scale: 1.02 }),
  ],
});
