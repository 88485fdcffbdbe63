import type { Effect, Setting } from '../rules.ts';

/** The farm from breakfast to dusk. */
export const setting: Setting = {
  bubbles: { H: 'hintH', U: 'hintU' },
  delays: { H: 20, U: 20 },
  places: { H: ['baby1', 'baby2', 'swing'], U: ['unclesit', 'uncle2', 'uncle3', 'uncle4', 'uncle5'] },
  restless: true,
  hidden: [
    ...['baby2', 'uncle2', 'uncle3', 'uncle4', 'uncle5', 'all_obj', 'duck', 'bucket_tap', 'wool'],
    ...['duck1', 'duck2', 'duck3', 'basket1', 'table1', 'table'],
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
    set: {
      hintArray: ['uncle', 'mirel'],
      hintArrayU: ['bun_u', 'spoon_u'],
      hintArrayH: ['banana_h', 'spoon_h'],
    },
  },
};

/** The uncle wants the milking machine to run. */
export const first: Effect = {
  go: { baby1: 'normal', unclesit: 'normal' },
  move: { hintU: [450, 60, -1] },
  set: { posH1: true, posU1: true },
  askU: 'machine_u',
};
