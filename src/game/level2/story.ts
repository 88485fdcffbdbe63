import { act, child, type Effect, type Level } from '../rules.ts';
import type { State } from '../state.ts';
import type { Child } from './child.ts';

export const first: Effect<Child> = { go: { pig1: 'normal' } };

/** Draws Mirel's next errand. That the sheep has no water she says first, and then either can come. */
function nextErrand(game: State, said = false): void {
  const { hintArray: left } = game;
  const drawn = left[Math.floor(Math.random() * left.length)] ?? 'house_h';
  if (drawn === 'sheep_h' && !said) {
    act(game, { go: { [child(game, 'baby2').visible ? 'baby2' : 'baby9']: 'no_water' } });
    return;
  }
  game.hintArray = left.filter((request) => request !== drawn);
  act(game, { askH: drawn });
}

const emptied = { bucket: 0, Dbucket: 0 };

export const endings: Level<Child>['endings'] = {
  reachedFarm: {
    stop: ['TractorMSound'],
    run: (game) =>
      act(
        game,
        child(game, 'baby4').visible
          ? {
              stop: ['ClapSound'],
              go: { baby4: 'normal', tractor: 'uncle0' },
              set: { nextAction: 'uncle3_u' },
              hand: 'uncle09',
            }
          : { go: { tractor: 'uncle' }, hand: 'uncle0' },
      ),
  },
  pouredWaterU: {
    show: ['bucket_cow', 'bucket'],
    go: { ...emptied, uncle2: 'normal', bucket_cow: 1, cow: 'get_up' },
  },
  cowGotUp: { hide: ['bucket_cow'], free: ['cow'], go: { cow: 'drink_mud', baby3: 'normal' }, askH: 'grass_h' },
  grassEatDone: { free: ['cow'], go: { baby3: 'normal', cow: 'normal_mud', uncle2: 'lets_clean_cow' } },
  letsCleanCow: { go: { baby3: 'hurray', cow: 'normal_mud', uncle2: 'look_cow' }, once: ['HurraySound'] },
  hurrayDone: { go: { baby3: 'normal', uncle2: 'normal' }, askU: 'brush_u' },
  brushDone: {
    show: ['brush', 'bucket_cow'],
    free: ['cow'],
    go: { baby3: 'normal', uncle2: 'normal', cow: 'normal' },
    askU: 'soap_u',
  },
  soapDropped: {
    show: ['soap', 'soap_drop'],
    go: { soap_drop: 3, baby3: 'normal', uncle2: 'normal' },
    askU: 'sponge_u',
  },
  startedRubbing: {
    show: ['soap_drop'],
    go: { soap_drop: 1 },
    play: { 'soap_drop.b1': 1, 'soap_drop.b2': 1, 'soap_drop.b3': 1 },
  },
  spongeDone: { show: ['sponge'], go: { uncle2: 'normal' }, askU: 'filledB1_u' },
  giveOrderU: { askU: 'tapC1_u' },
  giveOrderH: { go: { baby3: 'normal' }, run: (game) => act(game, { askH: game.nextAction }) },
  washedCowU: {
    show: ['bucket', 'uncle2.floor_water'],
    free: ['cow'],
    go: { ...emptied, cow: 'normal', uncle2: 'normal', baby3: 'normal' },
    askU: 'broom_u',
  },
  waterDone: {
    show: ['broom'],
    hide: ['uncle2.floor_water'],
    go: { uncle2: 'normal' },
    after: { 20: { go: { uncle2: 'talk_mirel8', baby3: 'look_uncle2' } } },
  },
  uncle2TalkDone1: { go: { uncle2: 'look_mirel8', baby3: 'ok' } },
  swingOkDone: { stop: ['OkSound'], go: { baby3: 'normal', uncle2: 'normal' }, askH: 'swing_h' },
  uncleGone2: {
    stop: ['TractorSSound', 'TractorMSound'],
    after: { 30: { stop: ['SwingSound'], go: { swing: 'normal' }, askH: 'dGrass_h' } },
  },
  thinkDone: { go: { baby2: 'normal' }, askH: 'shovel_h' },
  grassCleaned: { stop: ['BroomSound'], show: ['shovel'], go: { baby2: 'normal' }, run: nextErrand },
  noWaterGiven: {
    stop: ['TalkSound'],
    go: { baby2: 'normal', baby9: 'normal' },
    run: (game) => nextErrand(game, true),
  },
  appleThrown: {
    show: ['apple1'],
    go: { baby9: 'normal', pig1: 'eat' },
    after: {
      50: { go: { baby9: 'clap' }, loop: ['ClapSound'] },
      110: { stop: ['ClapSound'], go: { baby9: 'normal' }, run: nextErrand },
    },
  },
  sheepBucektDone: {
    show: ['bucket', 'gate11'],
    calm: ['sheep'],
    go: { ...emptied, bucket_sheep: 2, sheep: 'drink', baby5: 'normal' },
    after: {
      50: { go: { baby5: 'laugh' }, loop: ['LaughSound'] },
      110: { stop: ['LaughSound'], go: { baby5: 'normal' }, run: nextErrand },
    },
  },
  seedDone: { show: ['bowl'], go: { baby4: 'look_down', bowl: 1, Dbowl: 1 } },
  duckBackInNest: {
    go: { baby4: 'clap1', nest_d: 'normal' },
    loop: ['ClapSound'],
    after: { 60: { go: { nest_d: 'run_with_egg' } } },
  },
  duckGoingToEat: { show: ['duck'], go: { nest_d: 'with_egg', duck: 'walk1' } },
  sitOnEgg: { hide: ['duck'], go: { nest_d: 'sit_on_egg' } },
  eatHenDone: { go: { hen: 'walk1' }, play: { 'hen.h1': 60 } },
  eatDuckDone: {
    go: { baby4: 'clap1', duck: 'walk' },
    play: { 'duck.d1': 60 },
    after: {
      15: {
        go: { tractor: 'come' },
        hide: ['tractor.t1.t2.baby'],
        play: { 'tractor.t1': 1 },
        loop: ['TractorMSound'],
      },
    },
  },
  brilliantKid: { go: { baby4: 'thanx', uncle3: 'look_mirel4' } },
  mirelSaidThanx: {
    stop: ['ThanksSound'],
    go: { baby4: 'end_laugh', uncle3: 'laugh' },
    loop: ['LaughSound', 'LaughUSound'],
    after: { 60: { stop: ['LaughUSound'], set: { levelupDone: true } } },
  },
};

const oinks = { ticks: 179, once: ['PigSound'] } as const;
const clucks = { ticks: 209, once: ['HenSound'] } as const;

/** The cow drinks now and then, the sheep looks about; pig and hen are heard. */
export const alone: NonNullable<Level<Child>['alone']> = {
  cow: {
    normal_mud: { ticks: 150, go: { cow: 'drink_mud' }, hide: ['bucket_cow'], stop: ['CowSound'] },
    drink_mud: { ticks: 132, go: { cow: 'normal_mud' }, show: ['bucket_cow'], once: ['CowSound'] },
    normal: { ticks: 150, go: { cow: 'drink' }, hide: ['bucket_cow'], stop: ['CowSound'] },
    drink: { ticks: 132, go: { cow: 'normal' }, show: ['bucket_cow'], once: ['CowSound'] },
  },
  sheep: {
    normal: { ticks: 160, go: { sheep: 'look' }, once: ['SheepSound'] },
    look: { ticks: 160, go: { sheep: 'normal' }, stop: ['SheepSound'] },
  },
  pig1: { normal: oinks, eat: oinks },
  nest_h: { hen: clucks },
  hen: { walk: clucks, walk1: clucks },
};
