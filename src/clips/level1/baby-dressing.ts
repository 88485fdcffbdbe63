import { body } from '../shared/baby-figure.ts';
import { CALM, CRYING, EAGER, LAUGHING, SOBBING, TENSE } from '../shared/baby-moods.ts';
import { DRESS, ROMPER, SHOES } from './baby-outfits.ts';

// Mirel's moods while she stands in the room and dresses.

export const bodyBabynormal = body(CALM, ROMPER, { moves: { body: { scaleY: 1.01 } } });
export const bodyBabyhappywatch = body(EAGER, ROMPER);
export const bodyBabycry = body(CRYING, ROMPER);
export const bodyBabywatchtense = body(TENSE, ROMPER);
export const bodyBabysobbing = body(SOBBING, ROMPER);

export const bodyBabynormalndress = body(CALM, DRESS);
export const bodyBabyhappywatch01 = body(EAGER, DRESS);
export const bodyBabycryndress = body(CRYING, DRESS);
export const bodyBabylaughndress = body(LAUGHING, DRESS);
export const bodyBabywatchtensendress = body(TENSE, DRESS);
export const bodyBabysobbingndress = body(SOBBING, DRESS);

export const bodyBabynormalndressshoe = body(CALM, SHOES);
export const bodyBabyhappyndress_shoe = body(EAGER, SHOES);
export const bodyBabycryndressshoe = body(CRYING, SHOES);
export const bodyBabylaughndressshoe = body(LAUGHING, SHOES);
export const bodyBabywatchtensendressshoe = body(TENSE, SHOES);
export const bodyBabysobbingndressshoe = body(SOBBING, SHOES);
