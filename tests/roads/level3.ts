import type { Road, Step } from './road.ts';

const machine = ['hitMachine', 135, 232] as const;
const uncle = ['unclesit.hit', 316, 170] as const;
const baby = ['baby1.hit1', 417, 180] as const;
const baby2 = ['baby2', 429, 192] as const;
const duck = ['hitduckk', 484, 391] as const;
const nest = ['hitDuck1', 676, 301] as const;
const bucket = ['hitBucket1', 293, 455] as const;
const tractor = ['tractor', 665, 153] as const;

/** Something to eat, and how long it takes until the next is asked for. */
const course =
  (asked: string, press: Step['press'], drop: Step['press'], shows: Step['shows'], hand?: string) =>
  (ticks: number): Step => ({ asked, press, drop, shows, ticks, ...(hand && { hand }) });
const bun = course('bun_u', ['plate', 407, 260], uncle, { unclesit: 'bun' });
const uncleSoup = course('spoon_u', ['spoonU', 470, 275], uncle, { unclesit: 'soup' }, 'spoon_u');
const banana = course('banana_h', ['banana', 427, 286], baby, { baby1: 'banana' });
const babySoup = course('spoon_h', ['spoonH', 492, 289], baby, { baby1: 'soup' }, 'spoon_h');

/** After breakfast Mirel swings, and the uncle milks the cow and shears the sheep. */
const morning: readonly Step[] = [
  {
    asked: 'bottle_h',
    press: ['bottle', 455, 247],
    drop: baby,
    shows: { baby1: 'drink' },
    sounds: ['DrinkSound'],
    ticks: 22,
  },
  { asked: 'glass_u', press: ['glass', 353, 266], drop: uncle, shows: { unclesit: 'drink' }, ticks: 428 },
  {
    asked: 'swing_h',
    hand: 'mirel1',
    press: ['baby1', 417, 180],
    drop: ['hitSwing', 528, 156],
    shows: { swing: 'swing' },
    ticks: 22,
  },
  {
    asked: 'cow_u',
    hand: 'uncle1',
    press: ['unclesit', 316, 170],
    drop: ['hitUncle2', 277, 175],
    shows: { uncle2: 'normal' },
    ticks: 22,
  },
  { asked: 'foodD_u', hand: 'all_obj', press: ['all_obj', 417, 267], shows: { all_obj: 1, s1: 1, s2: 1 }, ticks: 24 },
  {
    asked: 'table_u',
    hand: 'table',
    press: ['table', 414, 270],
    drop: ['hitTable', 466, 139],
    shows: { uncle2: 'normal' },
    ticks: 22,
  },
  { asked: 'bucket_u', press: bucket, drop: ['uncle2', 273, 150], shows: { uncle2: 'put_bucket' }, ticks: 45 },
  { asked: 'machine1_u', hand: 'machineC', press: machine, shows: { cow: 'collect_milk' }, ticks: 61 },
  { asked: 'milk_u', press: ['hitBucket2', 193, 236], drop: ['hitBucket1', 293, 433], shows: { bucket: 1 }, ticks: 22 },
  {
    asked: 'sheep_u',
    hand: 'uncle2',
    press: ['uncle2', 273, 150],
    drop: ['hitSheep', 87, 200],
    shows: { uncle5: 'normal' },
    ticks: 22,
  },
  {
    asked: 'woolR_u',
    hand: 'machineS',
    press: ['machineS', 223, 334],
    drop: ['uncle5', 66, 240],
    shows: { sheep: 'wool', swing: 'think' },
    ticks: 64,
  },
];

/** The ducklings hatch. */
const hatching: readonly Step[] = [
  {
    asked: 'duck_h',
    hand: 'swing',
    press: ['swing', 535, 115],
    drop: ['hitBaby2', 428, 243],
    shows: { swing: 'blank', baby2: 'normal' },
    ticks: 86,
  },
  {
    asked: 'egg_h',
    hand: 'egg_h',
    press: ['hitHen', 745, 345],
    drop: baby2,
    shows: { baby2: 'put_egg', nest_h: 'blank' },
    ticks: 169,
  },
  {
    asked: 'duck_u',
    press: ['hitDuck1', 660, 300],
    drop: ['hitDuck2', 586, 330],
    shows: { duck: 'normal', baby2: 'so_cute' },
    ticks: 151,
  },
  { asked: 'seed_h', press: ['bowl', 234, 394], drop: baby2, shows: { baby2: 'throw_seed' }, ticks: 231 },
  {
    asked: 'wool1_u',
    hand: 'wool1',
    press: ['hitPickWool', 136, 302],
    drop: ['hitWool', 199, 272],
    shows: { bucket_wool: 1, baby2: 'normal' },
    ticks: 110,
  },
];

/** At dusk everything goes to its place. */
const evening: readonly Step[] = [
  {
    asked: 'uncle_h',
    press: ['hitSheep', 60, 230],
    drop: ['hitUncle3', 336, 198],
    shows: { uncle3: 'normal', baby2: 'look_hen' },
    ticks: 234,
  },
  { asked: 'egg1_h', hand: 'egg1_h', press: ['hitEgg', 681, 309], shows: { nest_d: 'disappear' }, ticks: 35 },
  { asked: 'duck1_h', press: duck, drop: nest, shows: { nest_d: 'normal11' }, ticks: 21 },
  { asked: 'duck11_h', press: duck, drop: nest, shows: { nest_d: 'normal3' }, ticks: 22 },
  {
    asked: 'hen_h',
    press: ['hithenv', 580, 380],
    drop: ['hitHen', 745, 345],
    shows: { nest_h: 'normal', baby2: 'look_down' },
    ticks: 71,
  },
  { asked: 'eggB_h', press: ['hitBaskett', 349, 351], drop: baby2, shows: { baby2: 'look_hen_basket' }, ticks: 71 },
  { asked: 'door_h', hand: 'door', press: ['hitDoor', 726, 340], shows: { door1: 0, door2: 0 }, ticks: 22 },
  { asked: 'lamp_u', hand: 'lamp', press: ['hitLamp', 280, 83], shows: { lamp: 1 }, ticks: 22 },
  { asked: 'milk1_u', press: bucket, drop: tractor, shows: { tractor: 'stop' }, ticks: 22 },
  { asked: 'wool_u', press: ['hitWool', 199, 272], drop: tractor, shows: { uncle3: 'normal' }, ticks: 188 },
];

/** Who asks first is drawn, and so is what Mirel eats first. */
const road = (name: string, draws: readonly number[], first: number, ...breakfast: readonly Step[]): Road => ({
  level: 3,
  name,
  draws,
  begins: 50,
  steps: [
    { asked: 'machine_u', hand: 'machineC', press: machine, shows: { cow: 'start_machine' }, ticks: first },
    ...breakfast,
    ...morning,
    ...hatching,
    ...evening,
  ],
});

export const level3: readonly Road[] = [
  road('Mirel begins with her banana', [0.99, 0], 21, banana(22), bun(261), uncleSoup(21), babySoup(260)),
  road('Mirel begins with her soup', [0.99], 21, babySoup(22), bun(261), uncleSoup(21), banana(196)),
  road('the uncle begins, then a banana', [0, 0], 22, bun(21), banana(240), uncleSoup(21), babySoup(260)),
  road('the uncle begins, then soup', [0, 0.99], 22, bun(21), babySoup(260), banana(22), uncleSoup(219)),
];
