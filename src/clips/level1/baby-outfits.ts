import { Mask, place } from '../clip.ts';
import { HAT, type Outfit, standingLegs } from '../shared/baby-figure.ts';
import { Symbol81, Symbol125, swimdress03 } from '../shared/baby-leaves.ts';

// What Mirel wears at home, from the front.

/** Her clothes of the morning. */
export const ROMPER: Outfit = { body: () => place(Symbol125, { x: -4.2, y: 236.9, pivot: [-4, 116.9] }) };

/** The dress without shoes. The picture has shoes on, so it is cut off at the hem. */
export const HEM = 'M-82 12H74V166C40 182 -48 182 -82 166Z';
export const DRESS: Outfit = {
  sleeves: true,
  body: () => place(Symbol81, { x: 2.4, y: 233.4, pivot: [2, 99.6] }).within(new Mask(HEM)),
  legs: () => place(standingLegs(1)),
};

export const SHOES: Outfit = { ...HAT, hat: false };

/** Her frock on the sofa, with her legs. */
export const SOFA: Outfit = { body: () => place(swimdress03, { x: -0.1, y: 64.4, scale: 0.99 }) };
