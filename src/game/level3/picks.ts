import type { PickRule } from '../rules.ts';
import { startBreakfast } from './breakfast.ts';
import type { Child } from './child.ts';

/** In the evening the two watch what is put away. */
const WATCHED = { uncle3: 'look_mirel2', baby2: 'look_hen' } as const;

export const picks: readonly PickRule<Child>[] = [
  {
    press: 'hitMachine',
    request: 'machine_u',
    show: ['bucket_cow'],
    go: { cow: 'start_machine', unclesit: 'normal' },
    run: startBreakfast,
  },
  { press: 'banana', request: 'banana_h', hold: 'Dbanana', go: { banana: 1 } },
  { press: 'plate', request: 'bun_u', hold: 'Dplate', go: { plate: 1 } },
  { press: 'spoonH', request: 'spoon_h', hold: 'DspoonH' },
  { press: 'spoonU', request: 'spoon_u', hold: 'DspoonU' },
  { press: 'bottle', request: 'bottle_h', hold: 'Dbottle' },
  { press: 'glass', request: 'glass_u', hold: 'Dglass' },
  // Her clip draws the table too, so another one stands there when she has left.
  { press: 'baby1', request: 'swing_h', hold: 'Dbaby1', size: 0.61, show: ['table'], hand: 'drop_swing' },
  { press: 'unclesit', request: 'cow_u', hold: 'Duncle1', size: 0.96, hand: 'uncle2' },
  { press: 'all_obj', request: 'foodD_u', go: { s1: 1, s2: 1 }, play: { all_obj: 1 } },
  { press: 'table', request: 'table_u', hold: 'Dtable', hide: ['shodow'], hand: 'drop_table' },
  { press: 'hitBucket1', request: 'bucket_u', hold: 'Dbucket', hide: ['bucket'], go: { Dbucket: 4 } },
  {
    press: 'hitMachine',
    request: 'machine1_u',
    show: ['bucket_cow'],
    go: { cow: 'collect_milk', uncle2: 'normal' },
  },
  {
    press: 'hitBucket2',
    request: 'milk_u',
    hold: 'Dbucket',
    go: { Dbucket: 2, cow: 'normal' },
    hand: 'drop_bucket1',
  },
  { press: 'uncle2', request: 'sheep_u', hold: 'Duncle1', size: 0.71, hand: 'sheep' },
  { press: 'machineS', request: 'woolR_u', hold: 'DmachineS' },
  { press: 'swing', request: 'duck_h', hold: 'Dbaby1', size: 0.47, go: { swing: 'blank' }, hand: 'drop_baby2' },
  { press: 'hitHen', request: 'egg_h', hold: 'Degg', go: { nest_h: 'blank' } },
  { press: 'hitDuck1', request: 'duck_u', hold: 'Dduck', go: { nest_d: 'ducking_come_out' }, hand: 'duck' },
  { press: 'bowl', request: 'seed_h', hold: 'Dbowl' },
  { press: 'hitPickWool', request: 'wool1_u', hold: 'Dwool', hide: ['wool'], hand: 'drop_wool1' },
  { press: 'hitSheep', request: 'uncle_h', hold: 'Duncle1', size: 0.88, hide: ['uncle5'], hand: 'uncle3' },
  { press: 'hitEgg', request: 'egg1_h', go: { baby2: 'normal', nest_d: 'disappear' } },
  { press: 'hitduckk', request: 'duck1_h', hold: 'Dduck', hide: ['duck'], go: WATCHED, hand: 'duck1' },
  {
    press: 'hitduckk',
    request: 'duck11_h',
    hold: 'Dduckling',
    hide: ['duck1', 'duck2', 'duck3'],
    go: WATCHED,
    hand: 'duck1',
  },
  { press: 'hithenv', request: 'hen_h', hold: 'Dhen', hide: ['hen'], go: WATCHED, hand: 'hen' },
  { press: 'hitBaskett', request: 'eggB_h', hold: 'Dbasket1', hide: ['basket2'], go: { Dbasket1: 2 } },
  {
    press: 'hitDoor',
    request: 'door_h',
    go: { baby2: 'normal_basket', door1: 0, door2: 0 },
    once: ['DoorClose'],
    askU: 'lamp_u',
  },
  {
    press: 'hitLamp',
    request: 'lamp_u',
    show: ['glow'],
    go: { uncle3: 'normal', lamp: 1 },
    once: ['SwichonSound'],
    askU: 'milk1_u',
  },
  {
    press: 'hitBucket1',
    request: 'milk1_u',
    hold: 'Dbucket',
    hide: ['bucket'],
    go: { Dbucket: 2 },
    hand: 'drop_milk',
  },
  {
    press: 'hitWool',
    request: 'wool_u',
    hold: 'Dbucket',
    hide: ['bucket_wool'],
    go: { Dbucket: 3 },
    hand: 'drop_wool',
  },
];
