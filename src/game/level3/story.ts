import type { Effect, Level } from '../rules.ts';
import { eaten } from './breakfast.ts';
import type { Child } from './child.ts';

/** The uncle wants the milking machine to run. */
export const first: Effect<Child> = {
  go: { baby1: 'normal', unclesit: 'normal' },
  move: { hintU: [450, 60, -1] },
  set: { posH1: true, posU1: true },
  askU: 'machine_u',
};

export const endings: Level<Child>['endings'] = {
  bananaDone: eaten('H'),
  soupHDone: eaten('H', { show: ['bowlH'], go: { bowlH: 3 } }),
  bunDone: eaten('U', { show: ['bowlU'] }),
  soupUDone: eaten('U', { show: ['bowlU'], go: { bowlU: 3 } }),
  drinkHDone: { show: ['bottle'], go: { baby1: 'normal' } },
  drinkUDone: {
    show: ['glass'],
    go: { unclesit: 'normal', baby1: 'normal', glass: 1, Dglass: 1 },
    after: { 15: { go: { unclesit: 'talk', baby1: 'look_uncle' } } },
  },
  talkDone3: { go: { unclesit: 'normal', baby1: 'ok' } },
  mirelSaidOk: { go: { unclesit: 'normal', baby1: 'normal' }, askH: 'swing_h' },
  objDisappeared: { hide: ['all_obj'], askU: 'table_u' },
  putBucketC: { go: { uncle2: 'normal', cow: 'machine_bucket' }, askU: 'machine1_u' },
  milkCollected: { go: { uncle2: 'normal', cow: 'full_milk' }, askU: 'milk_u' },
  thinkSwingDone: {
    go: { swing: 'normal' },
    move: { hintH: [670, 167.95] },
    set: { henStop: true },
    askH: 'duck_h',
  },
  placedEgg: {
    show: ['basket2'],
    go: { baby2: 'normal', basket2: 1 },
    after: {
      10: { go: { nest_d: 'hatching' }, once: ['EggCrack'] },
      15: { go: { baby2: 'look_hen' } },
      40: { go: { baby2: 'shock' }, once: ['ShockSound'] },
    },
  },
  mirelShocked: { go: { baby2: 'look_hen' }, after: { 50: { go: { baby2: 'normal' }, askH: 'duck_u' } } },
  soCute: { go: { baby2: 'clap_hen' }, loop: ['ClapSound'] },
  duckingCame: {
    go: { duck: 'happy', nest_d: 'noraml_ducking' },
    after: { 60: { stop: ['ClapSound'], go: { baby2: 'normal', uncle3: 'normal', duck: 'normal' }, askH: 'seed_h' } },
  },
  eatHenDone: { go: { hen: 'walk1' }, play: { 'hen.h1': 18 } },
  woolDone: { go: { sheep: 'wool_remove' } },
  woolDone1: {
    stop: ['WoolMachine'],
    show: ['uncle5', 'machineS', 'wool'],
    go: { uncle5: 'normal', sheep: 'normal1' },
    move: { hintU: [220, 118] },
    askU: 'wool1_u',
  },
  duskFell: {
    after: {
      10: { go: { uncle5: 'look_mirel2', baby2: 'normal' } },
      40: { go: { uncle5: 'normal', baby2: 'normal' }, move: { hintU: [215, 118] }, askU: 'uncle_h' },
    },
  },
  letsGoBack: { go: { uncle3: 'look_mirel2', baby2: 'ok' } },
  mirel2SaidOk: { go: { uncle3: 'normal', baby2: 'normal' }, askH: 'egg1_h' },
  eggDisappeared: { go: { uncle3: 'normal', baby2: 'normal', nest_d: 'blank' }, askU: 'duck1_h' },
  letsGoMirel: { go: { uncle3: 'look_mirel2', baby2: 'ok_basket' } },
  mirel2SaidOkB: {
    go: { uncle3: 'laugh', baby2: 'end_laugh' },
    loop: ['LaughSound', 'LaughUSound'],
    after: { 60: { stop: ['LaughSound', 'LaughUSound'], set: { levelupDone: true } } },
  },
};

/** The cow lows while her machine runs. */
export const alone: NonNullable<Level<Child>['alone']> = {
  cow: { start_machine: { ticks: 540, once: ['CowSound'] } },
};
