import { clip, Mask, place } from '../clip.ts';
import { Eyefrontblink } from '../shared/baby-eyes-front.ts';
import { Babyface1, Babyhand01copy, Babymouth01, babyhand02copy, c_finger, hand } from '../shared/baby-front.ts';
import { c_body, swimdress02 } from '../shared/baby-leaves.ts';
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

/** Mirel looks out of the board like out of a window. */
const figure = [
  place(c_finger, { x: 373.1, y: 376.7, scale: 0.881, skew: [-14.1, 165.9], pivot: [6, -14.3], held: 0 }),
  place(c_finger, { x: 471.9, y: 372.1, scale: 0.881, pivot: [6.4, -14.3], held: 0 }),
  place(hand, { x: 367, y: 335.7, scale: 0.881, pivot: [0.1, -26.8], held: 1 }),
  place(hand, { x: 477.5, y: 335.7, scale: 0.881, mirror: true, pivot: [-0.1, -26.8], held: 1 }),
  place(Eyefrontblink, { x: 427, y: 222.5, scale: 1.222, pivot: [0.1, -0.1] }),
  place(Babymouth01, { x: 421.4, y: 268.9, scale: 0.851, held: 7 }),
  place(Babyface1, { x: 423.1, y: 200.9, scale: 0.851, held: 1 }),
  place(swimdress02, { x: 423.1, y: 329.4, scale: 0.872, pivot: [0.1, -0.1] }),
  place(Babyhand01copy, { x: 454.6, y: 304.8, scale: 0.879, skew: [-21.6, -18.3], pivot: [-7.9, -25.9], held: 1 }),
  place(babyhand02copy, { x: 392.5, y: 299.3, scale: 0.88, skew: [18.1, 13.8], pivot: [9.9, -27.9], held: 1 }),
  place(c_body, { x: 419.5, y: 309.1, scale: [1.032, 0.926] }),
].map((part) => part.within(frame));

export const Symbol109 = clip({
  layers: [
    place('_459', { x: 292, y: 5 }),
    place(MC_Lock_Next, { x: 563.2, y: 347.4 }).as('lockMC'),
    place(Symbol115, { x: 309.2, y: 380.5 }).as('BtnHome'),
    place(Symbol114, { x: 421.6, y: 412.5 }).as('BtnReplay'),
    place(Symbol113, { x: 527.7, y: 378.1 }).as('BtnNext'),
    ...figure,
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
