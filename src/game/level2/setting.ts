import type { Setting } from '../rules.ts';

/** The farm yard: they arrive on the tractor. */
export const setting: Setting = {
  bubbles: { H: 'hintH', U: 'hintU' },
  delays: { H: 30, U: 25 },
  places: {
    H: ['baby1', 'baby2', 'baby3', 'baby4', 'baby5', 'baby6', 'baby7', 'swing', 'baby9'],
    U: ['uncle1', 'uncle2'],
  },
  restless: true,
  hidden: [
    ...['baby1', 'baby2', 'baby3', 'baby4', 'baby5', 'baby6', 'baby7', 'baby9', 'uncle1', 'uncle2', 'uncle3'],
    ...['pig2', 'apple1', 'duck', 'hen', 'seed', 'bucket_tap', 'soap_drop', 'water'],
  ],
  untouchable: [
    ...['hintH', 'hintU', 'hand', 'bighand', 'tractor'],
    ...['hitMirel1', 'hitMirel2', 'hitMirel3', 'hitMirel4', 'hitMirel5', 'hitMirel6', 'hitMirel7', 'hitMirel9'],
    ...['hitUncle0', 'hitUncle1', 'hitUncle2', 'hitUncle3', 'hitTapB', 'hitPig2', 'hitTractor', 'hitDoor2'],
  ],
  start: { set: { randomArray1: ['sheep_h', 'pig_h'], isCan1: true, isCan12: true, isCan13: true } },
};
