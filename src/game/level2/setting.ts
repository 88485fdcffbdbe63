import { child, type Effect, type Setting } from '../rules.ts';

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
  start: {
    go: { nest_h: 'hen', nest_d: 'sit_no_egg' },
    set: { hintArray: ['sheep_h', 'pig_h'], isCan1: true, isCan12: true, isCan13: true },
  },
};

/** Nobody asks yet: the tractor can be pressed. */
export const first: Effect = {
  go: { pig1: 'normal' },
  run: (game) => {
    child(game, 'tractor').mouseEnabled = true;
  },
};

/** Ticks from a flag to what follows. The animals' flags stay set, with counters of their own. */
export const timing = {
  delayed: {
    isCan1: [15],
    isCan2: [15],
    isCan3: [15, 20],
    isCan4: [20],
    isCan6: [30],
    isCan7: [60],
    isCan8: [15],
    isCan14: [50],
    isCan15: [100],
  },
  animals: { isCan11: ['cowCnt'], isCan12: ['sheepCnt'], isCan13: ['pigCnt', 'henCnt'] },
  happy: 60,
};
