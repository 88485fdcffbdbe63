import { act, draw, type Effect, type Level } from '../rules.ts';
import type { State } from '../state.ts';
import type { Child } from './child.ts';

/** The requests that come in any order. */
const asks: Record<string, Effect<Child>> = {
  doll_h: { go: { baby1: 'normal' }, askH: 'doll_h' },
  magazine_u: { go: { uncle1: 'normal' }, askU: 'magazine_u' },
  glass_u: { go: { uncle1: 'normal' }, askU: 'glass_u' },
  bottle_h: { go: { baby3: 'normal' }, askH: 'bottle_h' },
};

/** The doll and the magazine, then the comb. */
export const showRandomHint1 = (game: State) =>
  draw(game, asks, {
    go: { baby1: 'normal_doll' },
    set: { randomArray1: ['glass_u', 'bottle_h'] },
    askH: 'comb_h',
  });

/** The two drinks, then the uncle has a plan. */
const showRandomHint2 = (game: State) =>
  draw(game, asks, { after: { 15: { go: { uncle1: 'u_play', baby3: 'look_uncle' } } } });

export const first: Effect<Child> = { go: { baby1: 'normal' }, run: showRandomHint1 };

/** Whatever was used comes back, as it is now. */
export const endings: Level<Child>['endings'] = {
  orderUncle: { show: ['magazine'], go: { uncle1: 'normal' }, askU: 'jug_u' },
  cupFilled: { show: ['jug'], go: { jug: 1, cup: 2, Dcup: 1, uncle1: 'normal' }, askU: 'cup_u' },
  coffeeDone: { show: ['cup'], go: { cup: 0, Dcup: 0, uncle1: 'talk_look', baby1: 'look_uncle_doll' } },
  callMirel: { go: { uncle1: 'normal' }, after: { 15: { go: { baby1: 'talk' } } } },
  mFeeding: {
    go: { baby1: 'comb' },
    after: {
      50: { show: ['comb'], go: { baby1: 'normal_doll1' }, move: { hint: [348.4, 131.15, 1, 1] }, askH: 'milk_h' },
    },
  },
  milkDone3: {
    stop: ['DollDrink'],
    show: ['milk'],
    go: { baby1: 'normal_doll1' },
    move: { hint: [356.4, 131.5, 1, 1] },
    askH: 'crib_h',
  },
  keptDoll: { show: ['crib'], go: { baby2: 'normal', crib: 3 }, askH: 'crib1_h' },
  cutApple: { show: ['knife'], go: { uncle1: 'omlet', baby3: 'normal', plate: 1 }, askH: 'apple1_h' },
  appleDone1: {
    go: { baby3: 'normal' },
    run: (game) => act(game, game.nextAction === 'apple1_h' ? { askH: 'apple2_h' } : omletDone1),
  },
  drinkUDone1: {
    stop: ['DrinkSound'],
    show: ['glass'],
    go: { uncle1: 'normal', glass: 1, Dglass: 1 },
    run: showRandomHint2,
  },
  milkDone1: { show: ['bottle'], go: { baby3: 'normal' }, run: showRandomHint2 },
  uPlay: { go: { uncle1: 'normal', baby3: 'hurray' }, once: ['HurraySound'] },
  mirelHurray: { stop: ['HurraySound'], go: { uncle1: 'get_ready', baby3: 'look_uncle' } },
  getReady: { go: { uncle1: 'normal', baby3: 'ok' } },
  mirelOk: { go: { uncle1: 'normal', baby3: 'normal' }, askU: 'uncle_u' },
  uncleGone: { stop: ['AppearSound'], go: { baby3: 'normal' }, move: { hint: [281.9, 95, -1, 1] }, askH: 'mirel1_h' },
  shoesDone: { go: { baby4: 'normal_dress_shoe' }, askH: 'hat_h' },
  hatDone: { go: { baby4: 'm_ready' } },
  // The Go sign drops in.
  IMReady: { go: { baby4: 'normal_hat' }, after: { 15: { play: { btnGo: 1 } } } },
  atTractor: { set: { posH5: true }, after: { 15: { go: { baby5: 'normal' }, askH: 'tractor_h' } } },
  driven: { after: { 20: { set: { levelupDone: true } } } },
};

const omletDone1: Effect<Child> = {
  show: ['omlet'],
  go: { uncle1: 'normal', omlet: 1, Domlet: 1 },
  run: showRandomHint2,
};
