import { body, type Mood } from '../shared/baby-figure.ts';
import { CALM, CLAPPING, CRYING, LAUGHING, SOBBING, TENSE, WATCHING } from '../shared/baby-moods.ts';
import { SOFA } from './baby-outfits.ts';

// Mirel's moods on the sofa.

/** Her frock rises with her. */
const seated = (mood: Mood, up: number) => body(mood, SOFA, { moves: { body: { dy: -up, scaleY: 1 } } });

export const bodyBabynormalsitinsofa = seated(CALM, 0.5);
export const bodyBabycrysitinsofa = body(CRYING, SOFA, { quick: { ...CRYING.quick, body: { dy: -1.2 } } });
export const bodyBabysitinsofa = seated(LAUGHING, 1.9);
export const bodyBabyhappysitinsofa = seated(WATCHING, 1.2);
export const bodyBabywatchtensesitinsofa = seated(TENSE, 1.2);
export const bodyBabysobbingsitinsofa = seated(SOBBING, 2.4);
export const bodyBabyclapingsitinsofa = seated(CLAPPING, 1.2);
