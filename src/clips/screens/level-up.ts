import { clip, Mask, place } from '../clip.ts';
import { Eyefrontblink } from '../shared/baby-eyes-front.ts';
import { FROCK, figure, HANGING } from '../shared/baby-figure.ts';
import { Symbol35bhhg } from '../shared/scenery-leaves.ts';
import { Symbol113, Symbol114, Symbol115 } from './icon-buttons.ts';

export const MC_Lock_Next = clip({
  frames: 2,
  labels: { lock: 0, unlock: 1 },
  layers: [place('MC_Lock', { x: -14, y: -17.2, scale: 0.5 }).during([0, 0])],
  scripts: { 0: (lock) => lock.stop(), 1: (lock) => lock.stop() },
});

const frame = new Mask(
  'M190 130C210 90 230 76 260 74C360 64 500 64 600 74C650 78 660 100 660 150V280C658 310 650 330 638 336C610 370 560 382 485 385.6C420 388 350 386 291 381.4C240 360 205 300 197 262C186 220 182 160 190 130Z',
);

const parts = figure(FROCK, Eyefrontblink, 7);
const mirel = clip({ layers: HANGING.flatMap((part) => (part === 'legs' ? [] : (parts[part] ?? []))) });

export const Symbol109 = clip({
  layers: [
    place('_459', { x: 292, y: 5 }),
    place(MC_Lock_Next, { x: 563.2, y: 347.4 }).as('lockMC'),
    place(Symbol115, { x: 309.2, y: 380.5 }).as('BtnHome'),
    place(Symbol114, { x: 421.6, y: 412.5 }).as('BtnReplay'),
    place(Symbol113, { x: 527.7, y: 378.1 }).as('BtnNext'),
    // She looks out of the board like out of a window.
    place(mirel, { x: 423.1, y: 272.6, scale: 0.881 }).within(frame),
    place('_458', { x: 185, y: 46, scale: [1.654, 1.803] }),
  ],
});

/** Waits above the stage; the game lets it drop over the finished level. */
export const Levelup = clip({
  layers: [
    place(Symbol109, { y: -500 }).as('mc'),
    place(Symbol35bhhg, { x: 389.9, y: 1011.9, scale: 1.02, pivot: [400, 300], alpha: 0 }).as('alphaPatch'),
  ],
});
