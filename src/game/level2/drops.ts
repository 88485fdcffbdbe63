import type { DropRule, Effect } from '../rules.ts';
import type { Child } from './child.ts';

/** Mirel is put down beside something. */
const arrives = (request: string, on: Child, baby: Child, then: Effect<Child>): DropRule<Child> => ({
  held: 'Dbaby1',
  request,
  on,
  show: [baby],
  ...then,
  go: { [baby]: 'normal' },
});
/** The uncle washes the cow with something. */
const washes = (held: Child, request: string, state: string, more: Effect<Child> = {}): DropRule<Child> => ({
  held,
  request,
  on: 'uncle2',
  show: ['bucket_cow'],
  calm: ['cow'],
  ...more,
  go: { uncle2: state, cow: 'normal', ...more.go },
});
const underTap = { held: 'Dbucket', on: 'hitTapB', show: ['bucket_tap'] } as const;

export const drops: readonly DropRule<Child>[] = [
  {
    held: 'Duncle',
    request: '',
    on: 'hitUncle2',
    hide: ['uncle2.floor_water'],
    show: ['uncle2'],
    go: { uncle2: 'normal' },
    move: { hintU: [234, 104.25, -1, -1] },
    set: { posU2: true, nextAction: 'cow_h' },
    after: { 15: { hand: 'mirel0' } },
  },
  arrives('cow_h', 'hitMirel3', 'baby3', {
    move: { hintH: [449.2, 214.85, 1, -1] },
    set: { posH3: true },
    askU: 'bucket_u',
  }),
  { ...underTap, request: 'bucket_u', go: { Dbucket: 1 }, askU: 'tapO1_u' },
  { held: 'Dbucket', request: 'filledB_u', on: 'uncle2', hide: ['bucket_cow'], go: { uncle2: 'pour_water' } },
  {
    held: 'Dgrass',
    request: 'grass_h',
    on: 'baby3',
    show: ['bucket_cow'],
    calm: ['cow'],
    go: { baby3: 'hold_grass', cow: 'grass_mud', bucket_cow: 1 },
    move: { hintH: [449.2, 134.85, 1, 1] },
  },
  washes('Dbrush', 'brush_u', 'brush_cow', { go: { cow: 'remove_mud' } }),
  washes('Dsoap', 'soap_u', 'drop_soap'),
  washes('Dsponge', 'sponge_u', 'rub_cow', { move: { hintH: [450, 90, 1, 1] }, askH: 'bucket_h' }),
  { ...underTap, request: 'bucket_h', go: { Dbucket: 1, bucket_tap: 0 }, askH: 'tapO_h' },
  washes('Dbucket', 'filledB1_u', 'wash_cow'),
  { held: 'Dbroom', request: 'broom_u', on: 'uncle2', hide: ['uncle2.floor_water'], go: { uncle2: 'broom' } },
  {
    held: 'Dbaby1',
    request: 'swing_h',
    on: 'hitMirel1',
    go: { swing: 'swing' },
    move: { hintH: [668.15, 145, 1, -1] },
    set: { posH8: true },
    askU: 'tractor_u',
  },
  {
    held: 'Duncle',
    request: 'tractor_u',
    on: 'tractor',
    go: { tractor: 'uncle0' },
    after: { 15: { hand: 'tractor' } },
  },
  arrives('dGrass_h', 'hitMirel2', 'baby2', {
    move: { hintH: [620, 110, 1, 1] },
    set: { posH2: true },
    after: { 20: { go: { baby2: 'think' } } },
  }),
  { held: 'Dshovel', request: 'shovel_h', on: 'baby2', hide: ['grass1'], go: { baby2: 'remove_grass' } },
  arrives('pig_h', 'hitMirel9', 'baby9', { move: { hintH: [320, 120, -1, 1] }, set: { posH9: true }, askH: 'apple_h' }),
  { held: 'Dapple', request: 'apple_h', on: 'baby9', go: { baby9: 'throw_apple' } },
  arrives('sheep_h', 'hitMirel5', 'baby5', {
    move: { hintH: [375, 90, 1, 1] },
    set: { posH5: true },
    askH: 'bucket1_h',
  }),
  { ...underTap, request: 'bucket1_h', go: { Dbucket: 1, bucket_tap: 0 }, askH: 'tapO1_h' },
  {
    held: 'Dbucket',
    request: 'filledB_h',
    on: 'baby5',
    hide: ['gate11'],
    go: { baby5: 'pour_water', bucket_sheep: 1 },
    loop: ['WaterPour'],
  },
  arrives('house_h', 'hitMirel4', 'baby4', {
    move: { hintH: [570, 150, 1, 1] },
    set: { posH4: true },
    askH: 'open_door',
  }),
  { held: 'Dbowl', request: 'seed_h', on: 'baby4', go: { Dbowl: 1, baby4: 'throw_seed' } },
  {
    held: 'Duncle',
    request: 'uncle3_u',
    on: 'hitUncle3',
    show: ['uncle3'],
    go: { uncle3: 'normal' },
    after: { 15: { go: { uncle3: 'talk_mirel4', baby4: 'look_uncle3' } } },
  },
];
