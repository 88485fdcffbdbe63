import type { Setting } from '../rules.ts';
import type { Child } from './child.ts';

/** The farm from breakfast to dusk. */
export const setting: Setting<Child> = {
  bubbles: { H: 'hintH', U: 'hintU' },
  delays: { H: 20, U: 20 },
  places: { H: ['baby1', 'baby2', 'swing'], U: ['unclesit', 'uncle2', 'uncle3', 'uncle4', 'uncle5'] },
  restless: true,
  hidden: [
    ...(['baby2', 'uncle2', 'uncle3', 'uncle4', 'uncle5', 'all_obj', 'duck', 'wool'] as const),
    ...(['duck1', 'duck2', 'duck3', 'table1', 'table', 'glow'] as const),
  ],
  start: {
    go: {
      nest_h: 'with_egg',
      nest_d: 'normal',
      door1: 1,
      door2: 1,
      bucket_sheep: 2,
      bucket_cow: 1,
      hen: 'eat',
      cow: 'eat',
      sheep: 'drink',
    },
    set: { hintArrayU: ['bun_u', 'spoon_u'], hintArrayH: ['banana_h', 'spoon_h'] },
    free: ['cow'],
  },
};
