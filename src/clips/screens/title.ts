import { clip, place } from '../clip.ts';
import { linkBar } from '../shared/link-bar.ts';
import { Symbol151, Symbol152, Symbol153, Symbol154, Symbol155 } from './icon-buttons.ts';

/** The menu's buttons wait under the one that opens it. */
export const Welcome = clip({
  layers: [
    ...linkBar(),
    place(Symbol152, { x: 752.7, y: 431 }).as('BtnSetting'),
    place(Symbol154, { x: 750.7, y: 426.1 }).as('BtnCredit'),
    place(Symbol153, { x: 750.6, y: 426 }).as('BtnInstruction'),
    place(Symbol155, { x: 750.7, y: 426.4 }).as('BtnSound'),
    place(Symbol151, { x: 574.7, y: 363.8, pivot: [0.1, 0.1] }).as('BtnPlay'),
    place('cgnfhy', { x: 353.3, y: 56.6, scale: 0.771 }),
    place('bg03', { x: -8, y: -4, scale: 1.02 }),
  ],
});
