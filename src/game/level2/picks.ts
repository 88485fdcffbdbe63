import type { Effect, PickRule } from '../rules.ts';
import type { Child } from './child.ts';

/** Where Mirel is carried for each errand, as the hand shows it. */
const errands = { sheep_h: 'mirel5', pig_h: 'mirel9', house_h: 'mirel4' };
const carried = (press: Child, size: number) =>
  Object.entries(errands).map(([request, hand]): PickRule<Child> => ({ press, request, hold: 'Dbaby1', size, hand }));

const taps = (...requests: readonly (readonly [open: string, shut: string, then: Effect<Child>])[]) =>
  requests.flatMap(([open, shut, then]): PickRule<Child>[] => [
    {
      press: 'tap',
      request: open,
      go: { tap: 1 },
      hide: ['bucket_tap'],
      loop: ['TapSound'],
      set: { nextAction: shut },
    },
    { press: 'tap', request: shut, stop: ['TapSound'], show: ['bucket_tap'], ...then, go: { tap: 0, bucket_tap: 1 } },
  ]);
const bucket = (...requests: string[]) =>
  requests.map(
    (request): PickRule<Child> => ({ press: 'bucket', request, hold: 'Dbucket', size: 0.73, hand: 'tap_bucket' }),
  );
const filled = (...requests: string[]) =>
  requests.map(
    (request): PickRule<Child> => ({ press: 'bucket_tap', request, hold: 'Dbucket', size: 0.98, go: { Dbucket: 1 } }),
  );

export const picks: readonly PickRule<Child>[] = [
  // Off the tractor, where they are too small to be carried, and onto it.
  { press: 'tractor', pointed: 'uncle0', hold: 'Duncle', size: 0.71, go: { tractor: 'mirel' }, hand: 'drop_uncle2' },
  { press: 'tractor', pointed: 'mirel0', hold: 'Dbaby1', size: 0.61, go: { tractor: 'empty' }, hand: 'mirel3' },
  { press: 'tractor', pointed: 'uncle09', hold: 'Duncle', size: 0.9, go: { tractor: 'empty' }, hand: 'drop_uncle3' },
  { press: 'uncle2', request: 'tractor_u', hold: 'Duncle', size: 0.71, hand: 'tractor' },
  { press: 'hitTractor', pointed: 'tractor', go: { tractor: 'go_back' }, loop: ['TractorSSound'] },
  ...bucket('bucket_u', 'bucket_h', 'bucket1_h'),
  ...taps(
    ['tapO1_u', 'tapC1_u', { askU: 'filledB_u' }],
    ['tapO_h', 'tapC_h', { set: { tapDone: true } }],
    ['tapO1_h', 'tapC1_h', { askH: 'filledB_h' }],
  ),
  ...filled('filledB_u', 'filledB1_u', 'filledB_h'),
  { press: 'brush', request: 'brush_u', hold: 'Dbrush' },
  { press: 'soap', request: 'soap_u', hold: 'Dsoap' },
  { press: 'sponge', request: 'sponge_u', hold: 'Dsponge' },
  { press: 'broom', request: 'broom_u', hold: 'Dbroom' },
  { press: 'shovel', request: 'shovel_h', hold: 'Dshovel' },
  { press: 'grass', request: 'grass_h', hold: 'Dgrass', go: { grass: 1 } },
  { press: 'apple', request: 'apple_h', hold: 'Dapple', go: { apple: 1 } },
  { press: 'bowl', request: 'seed_h', hold: 'Dbowl' },
  { press: 'baby3', request: 'swing_h', hold: 'Dbaby1', size: 0.61, hand: 'drop_mirel1' },
  { press: 'swing', request: 'dGrass_h', hold: 'Dbaby1', size: 0.47, go: { swing: 'blank' }, hand: 'mirel2' },
  ...carried('baby2', 0.8),
  ...carried('baby5', 0.83),
  ...carried('baby9', 0.62),
  {
    press: 'hitDoor2',
    request: 'open_door',
    go: { baby4: 'look_down', door1: 1, door2: 1, nest_d: 'run_no_egg' },
    once: ['DoorSound'],
    after: {
      100: { go: { baby4: 'laugh' }, loop: ['LaughSound'] },
      160: { stop: ['LaughSound'], go: { baby4: 'normal' }, askH: 'seed_h' },
    },
  },
];
