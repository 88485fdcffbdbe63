import type { Road, Step } from './road.ts';

const tractor = ['tractor', 712, 138] as const;
const uncle2 = ['uncle2', 107, 165] as const;
const baby2 = ['baby2', 464, 136] as const;
const baby3 = ['baby3', 311, 154] as const;
const baby4 = ['baby4', 417, 194] as const;
const baby5 = ['baby5', 217, 182] as const;
const baby9 = ['baby9', 461, 174] as const;
const bucket = ['bucket', 389, 215] as const;
const filled = ['bucket_tap', 154, 420] as const;
const underTap = ['hitTapB', 157, 403] as const;
const tap = ['tap', 148, 338] as const;
const runningTap = ['tap', 148, 415] as const;

/** The bucket is filled at the tap. `pause` is from an answer to the next request. */
const fetchWater = (
  [empty, open, shut]: readonly [string, string, string],
  pause: number,
  pointing: Pick<Step, 'hand'> = {},
  then = pause,
): readonly Step[] => [
  { asked: empty, hand: 'pick_bucket', press: bucket, drop: underTap, shows: { bucket_tap: 0 }, ticks: pause },
  { asked: open, ...pointing, press: tap, shows: { tap: 1 }, sounds: ['TapSound'], ticks: pause + 24 },
  { asked: shut, press: runningTap, shows: { tap: 0, bucket_tap: 1 }, ticks: then },
];

/** The uncle and Mirel come, and the cow gets water and straw. */
const arrival: readonly Step[] = [
  {
    hand: 'uncle0',
    press: tractor,
    drop: ['hitUncle2', 111, 173],
    shows: { uncle2: 'normal', tractor: 'mirel' },
    ticks: 15,
  },
  {
    hand: 'mirel0',
    press: tractor,
    drop: ['hitMirel3', 311, 207],
    shows: { baby3: 'normal', tractor: 'empty' },
    ticks: 26,
  },
  ...fetchWater(['bucket_u', 'tapO1_u', 'tapC1_u'], 26, { hand: 'taphand' }),
  { asked: 'filledB_u', press: filled, drop: uncle2, shows: { uncle2: 'pour_water', cow: 'sleep' }, ticks: 108 },
  {
    asked: 'grass_h',
    hand: 'pick_grass',
    press: ['grass', 488, 116],
    drop: baby3,
    shows: { baby3: 'hold_grass', cow: 'grass_mud' },
    ticks: 274,
  },
];

/** The cow is washed. */
const washing: readonly Step[] = [
  {
    asked: 'brush_u',
    press: ['brush', 243, 453],
    drop: uncle2,
    shows: { uncle2: 'brush_cow', cow: 'remove_mud' },
    ticks: 99,
  },
  {
    asked: 'soap_u',
    press: ['soap', 290, 404],
    drop: uncle2,
    shows: { uncle2: 'drop_soap', cow: 'normal' },
    ticks: 96,
  },
  { asked: 'sponge_u', press: ['sponge', 367, 440], drop: uncle2, shows: { uncle2: 'rub_cow' }, ticks: 31 },
  ...fetchWater(['bucket_h', 'tapO_h', 'tapC_h'], 31, {}, 65),
  { asked: 'filledB1_u', press: filled, drop: uncle2, shows: { uncle2: 'wash_cow' }, ticks: 94 },
  {
    asked: 'broom_u',
    hand: 'pick_broom',
    press: ['broom', 416, 130],
    drop: uncle2,
    shows: { uncle2: 'broom' },
    ticks: 303,
  },
  {
    asked: 'swing_h',
    hand: 'mirel3',
    press: baby3,
    drop: ['hitMirel1', 532, 170],
    shows: { swing: 'swing' },
    ticks: 26,
  },
  { asked: 'tractor_u', hand: 'uncle2', press: uncle2, drop: tractor, shows: { tractor: 'uncle0' }, ticks: 15 },
  {
    hand: 'tractor',
    press: ['hitTractor', 726, 132],
    shows: { tractor: 'go_back', swing: 'swing' },
    sounds: ['TractorSSound'],
    ticks: 119,
  },
  {
    asked: 'dGrass_h',
    hand: 'mirel1',
    press: ['swing', 535, 115],
    drop: ['hitMirel2', 463, 200],
    shows: { swing: 'blank', baby2: 'normal' },
    ticks: 190,
  },
];

const PLACES = { mirel2: baby2, mirel5: baby5, mirel9: baby9 };
/** Where Mirel is carried from. */
type From = keyof typeof PLACES;
/** She first says that the sheep has no water. */
const TALK = { mirel2: 99, mirel9: 79 };

/** To her next errand. */
const carried = (asked: string, from: From, drop: Step['press'], baby: string): Step => ({
  asked,
  hand: from,
  press: PLACES[from],
  drop,
  shows: { [baby]: 'normal' },
  ticks: 31,
});
const pig = (from: From, next: number): readonly Step[] => [
  carried('pig_h', from, ['hitMirel9', 467, 217], 'baby9'),
  { asked: 'apple_h', press: ['apple', 586, 152], drop: baby9, shows: { baby9: 'throw_apple' }, ticks: 164 + next },
];
const sheep = (from: From): readonly Step[] => [
  carried('sheep_h', from, ['hitMirel5', 219, 231], 'baby5'),
  ...fetchWater(['bucket1_h', 'tapO1_h', 'tapC1_h'], 31),
  {
    asked: 'filledB_h',
    press: filled,
    drop: baby5,
    shows: { baby5: 'pour_water', bucket_sheep: 1 },
    sounds: ['WaterPour'],
    ticks: 185,
  },
];

const shovel = (talk: number): Step => ({
  asked: 'shovel_h',
  hand: 'pick_shovel',
  press: ['shovel', 369, 122],
  drop: baby2,
  shows: { baby2: 'remove_grass' },
  ticks: 141 + talk,
});

/** The hens, and the uncle who comes back. */
const evening = (from: From): readonly Step[] => [
  carried('house_h', from, ['hitMirel4', 412, 251], 'baby4'),
  {
    asked: 'open_door',
    hand: 'open_door',
    press: ['hitDoor2', 677, 314],
    shows: { door1: 1, door2: 1, baby4: 'look_down' },
    ticks: 190,
  },
  { asked: 'seed_h', press: ['bowl', 310, 457], drop: baby4, shows: { baby4: 'throw_seed' }, ticks: 752 },
  {
    hand: 'uncle09',
    press: tractor,
    drop: ['hitUncle3', 311, 202],
    shows: { uncle3: 'normal', tractor: 'empty' },
    ticks: 209,
  },
];

const road = (name: string, draws: readonly number[], ...errands: readonly Step[]): Road => ({
  level: 2,
  name,
  draws,
  begins: 83,
  steps: [...arrival, ...washing, ...errands],
});

export const level2: readonly Road[] = [
  road('the pig first', [0.99], shovel(0), ...pig('mirel2', TALK.mirel9), ...sheep('mirel9'), ...evening('mirel5')),
  road('the sheep first', [0], shovel(TALK.mirel2), ...sheep('mirel2'), ...pig('mirel5', 0), ...evening('mirel9')),
  road(
    'talk of the sheep, then the pig',
    [0, 0.99],
    shovel(TALK.mirel2),
    ...pig('mirel2', TALK.mirel9),
    ...sheep('mirel9'),
    ...evening('mirel5'),
  ),
];
