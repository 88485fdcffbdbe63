import { place } from '../clip.ts';
import { Eyefrontblinklookathat } from '../shared/baby-eyes-front.ts';
import { body, type Change, HAT, type Mood } from '../shared/baby-figure.ts';
import { CALM, CLAPPING, CRYING, EAGER, LAUGHING, SOBBING, TENSE } from '../shared/baby-moods.ts';
import { answering } from '../shared/baby-talks.ts';
import { Symbol7 } from '../shared/prop-leaves.ts';
import { tex007copy2 } from './baby-balloons.ts';

// Mirel at the breakfast table: her moods, and her answer to her uncle.

/** It hides her legs. */
export const breakfastTable = () => place(Symbol7, { x: -12.4, y: 318.6, scale: 0.999 });

const atTable = (mood: Mood, change: Change = {}) => body(mood, HAT, { ...change, front: [breakfastTable()] });

export const bodyBabynormalhatcopy2 = atTable(CALM);
export const bodyBabyhappyhatcopy = atTable(EAGER);
export const bodyBabywatchtensehatcopy = atTable(TENSE);
export const bodyBabysobbinghatcopy = atTable(SOBBING);
export const bodyBabycryhatcopy = atTable(CRYING);
export const bodyBabylaughhatcopy = atTable(LAUGHING);
export const bodyBabyclapinghatcopy2 = atTable(CLAPPING);
export const bodyBabynormal_look_uncle_L3copy = atTable(CALM, { eyes: Eyefrontblinklookathat });
export const bodyBabynormal_say_ok_L3copy = answering(
  {
    balloon: tex007copy2,
    small: { x: 172.7, y: -106.5, scale: 0.235, mirror: true },
    large: { x: 305.4, y: -156.4, scale: 0.95 },
  },
  'OkSound',
  'mirelSaidOk',
  [breakfastTable()],
);
