import type { State } from '../families.ts';
import { body, HAT } from './baby-figure.ts';
import { CALM, CLAPPING, CRYING, EAGER, LAUGHING, SOBBING, TENSE, WATCHING } from './baby-moods.ts';
import { risingHearts } from './effects.ts';

// Mirel's moods while she stands in her hat.

export const bodyBabynormalhat = body(CALM, HAT);
export const bodyBabynormalwatch = body(WATCHING, HAT);
export const bodyBabyhappyhat = body(EAGER, HAT);
export const bodyBabywatchtensehat = body(TENSE, HAT);
export const bodyBabysobbinghat = body(SOBBING, HAT);
export const bodyBabycryhat = body(CRYING, HAT);
export const bodyBabyclapinghat = body(CLAPPING, HAT);

export const bodyBabylaughhart = body(LAUGHING, HAT, { behind: risingHearts() });

export const IN_HAT: readonly State[] = [
  ['normal', bodyBabynormalhat],
  ['watch', bodyBabynormalwatch],
  ['cry', bodyBabycryhat],
  ['tense', bodyBabywatchtensehat],
  ['sob', bodyBabysobbinghat],
];
