import { clip, Mask, place } from '../clip.ts';
import { HAT, type Outfit } from '../shared/baby-figure.ts';
import { B_leg3 } from '../shared/baby-front.ts';
import { B_leg1copy, B_leg2copy_1, Symbol81, Symbol125, swimdress03 } from '../shared/baby-leaves.ts';

// What Mirel wears at home, from the front.

type Placing = Parameters<typeof place>[1];

const thigh = { y: 105.6, scale: [1.193, 1.113], pivot: [23.3, -22.6], held: 0 } as const;
const shin = { scale: [1.062, 1.048], pivot: [-9.5, -28.4], held: 0 } as const;
export const RIGHT_THIGH: Placing = { ...thigh, x: 24.8, skew: [40.7, -133.3] };
export const LEFT_THIGH: Placing = { ...thigh, x: -24, skew: [-40.7, -46.7] };
export const RIGHT_SHIN: Placing = { ...shin, x: 39.3, y: 162, skew: [6, -169.9] };
export const LEFT_SHIN: Placing = { ...shin, x: -38.6, y: 162, skew: [-6, -10.1] };
export const RIGHT_FOOT: Placing = { x: 42.8, y: 211.4, scale: 1.255, skew: [-22, 158], held: 1 };
export const LEFT_FOOT: Placing = { x: -42.1, y: 211.4, scale: 1.255, turn: 22, held: 1 };

const bareLegs = clip({
  layers: [
    place(B_leg3, RIGHT_FOOT),
    place(B_leg2copy_1, RIGHT_SHIN),
    place(B_leg1copy, RIGHT_THIGH),
    place(B_leg3, LEFT_FOOT),
    place(B_leg2copy_1, LEFT_SHIN),
    place(B_leg1copy, LEFT_THIGH),
  ],
});

/** Her clothes of the morning. */
export const ROMPER: Outfit = { body: () => place(Symbol125, { x: -4.2, y: 236.9, pivot: [-4, 116.9] }) };

/** The dress without shoes. The picture has shoes on, so it is cut off at the hem. */
export const HEM = 'M-82 12H74V167C40 184 -48 184 -82 167Z';
export const DRESS: Outfit = {
  sleeves: true,
  body: () => place(Symbol81, { x: 2.4, y: 233.4, pivot: [2, 99.6] }).within(new Mask(HEM)),
  legs: () => place(bareLegs),
};

export const SHOES: Outfit = { ...HAT, hat: false };

/** Her frock on the sofa, with her legs. */
export const SOFA: Outfit = { body: () => place(swimdress03, { x: -0.1, y: 64.4, scale: 0.99 }) };
