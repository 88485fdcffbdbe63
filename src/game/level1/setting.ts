import type { Setting } from '../rules.ts';
import type { Child } from './child.ts';

export const setting: Setting<Child> = {
  bubbles: { H: 'hint', U: 'hintU' },
  delays: { H: 5, U: 5 },
  places: { H: ['baby1', 'baby2', 'baby3', 'baby4', 'baby5'], U: ['uncle1'] },
  restless: false,
  hidden: ['baby2', 'baby3', 'baby4', 'uncle2'],
  start: { set: { posH1: true, posU1: true, randomArray1: ['doll_h', 'magazine_u'] } },
};
