import type { Setting } from '../rules.ts';
import type { Child } from './child.ts';

/** The farm yard: they arrive on the tractor. */
export const setting: Setting<Child> = {
  bubbles: { H: 'hintH', U: 'hintU' },
  delays: { H: 30, U: 25 },
  places: {
    H: ['baby1', 'baby2', 'baby3', 'baby4', 'baby5', 'baby6', 'baby7', 'swing', 'baby9'],
    U: ['uncle1', 'uncle2'],
  },
  restless: true,
  hidden: [
    ...(['baby1', 'baby2', 'baby3', 'baby4', 'baby5', 'baby6', 'baby7', 'baby9'] as const),
    ...(['uncle1', 'uncle2', 'uncle3', 'pig2', 'apple1', 'duck', 'hen', 'seed'] as const),
    ...(['bucket_tap', 'soap_drop', 'water'] as const),
  ],
  start: {
    go: { nest_h: 'hen', nest_d: 'sit_no_egg' },
    set: { hintArray: ['sheep_h', 'pig_h'] },
    free: ['sheep', 'pig1', 'nest_h', 'hen'],
    after: { 15: { play: { 'tractor.t1': 1 }, loop: ['TractorMSound'] } },
  },
};
