import type { Road, Step } from './road.ts';

const baby1 = ['baby1', 192, 216] as const;
const baby3 = ['baby3', 413, 134] as const;
const baby4 = ['baby4', 376, 195] as const;
const uncle1 = ['uncle1', 525, 165] as const;
const crib = ['crib', 691, 405] as const;
const plate = ['plate', 409, 304] as const;
const tractor = ['tractor', 222, 318] as const;

const doll: Step = {
  asked: 'doll_h',
  hand: 'pick_doll',
  press: crib,
  drop: baby1,
  shows: { crib: 1, baby1: 'normal_doll' },
  ticks: 6,
};
const magazine: Step = {
  asked: 'magazine_u',
  press: ['magazine', 340, 304],
  drop: uncle1,
  shows: { uncle1: 'magazine' },
  ticks: 6,
};
const glass: Step = {
  asked: 'glass_u',
  press: ['glass', 627, 244],
  drop: uncle1,
  shows: { uncle1: 'water' },
  sounds: ['DrinkSound'],
  ticks: 143,
};
const bottle: Step = {
  asked: 'bottle_h',
  press: ['bottle', 401, 259],
  drop: baby3,
  shows: { baby3: 'milk' },
  sounds: ['DrinkSound'],
  ticks: 92,
};
/** After the second drink they talk about going out. */
const TALK = 390;

/** Two pairs of requests come in an order drawn at random. */
const steps = (first: 'doll' | 'magazine', drink: 'glass' | 'bottle'): readonly Step[] => [
  ...(first === 'doll' ? [doll, magazine] : [magazine, doll]),
  { asked: 'comb_h', press: ['comb', 459, 452], drop: baby1, shows: { baby1: 'comb' }, ticks: 169 },
  { asked: 'jug_u', hand: 'jug', press: ['jug', 505, 241], shows: { cup: 1 }, ticks: 34 },
  { asked: 'cup_u', press: ['cup', 445, 266], drop: uncle1, shows: { uncle1: 'coffee' }, ticks: 676 },
  {
    asked: 'milk_h',
    press: ['milk', 544, 432],
    drop: baby1,
    shows: { baby1: 'milk', uncle1: 'normal' },
    sounds: ['DollDrink'],
    ticks: 6,
  },
  {
    asked: 'omlet_u',
    press: ['omlet', 556, 266],
    drop: uncle1,
    shows: { baby1: 'milk', uncle1: 'omlet' },
    sounds: ['DollDrink'],
    ticks: 46,
  },
  {
    asked: 'crib_h',
    hand: 'mirel1',
    press: baby1,
    drop: ['hitMirel2', 640, 254],
    shows: { baby1: 'blank', baby2: 'keep_doll' },
    ticks: 155,
  },
  {
    asked: 'crib1_h',
    hand: 'crib',
    press: crib,
    shows: { baby2: 'clap', crib: 2 },
    sounds: ['ClapSound', 'CribSound'],
    ticks: 36,
  },
  {
    asked: 'uncle_h',
    hand: 'pick_baby2',
    press: ['baby2', 640, 197],
    drop: ['hitMirel3', 411, 167],
    shows: { baby3: 'normal', uncle1: 'normal_omlet', crib: 3 },
    ticks: 6,
  },
  { asked: 'knife_u', press: ['knife', 570, 293], drop: ['hitApple', 418, 297], shows: { plate: 4 }, ticks: 38 },
  { asked: 'apple1_h', press: plate, drop: baby3, shows: { baby3: 'apple', plate: 2, uncle1: 'omlet' }, ticks: 154 },
  { asked: 'apple2_h', press: plate, drop: baby3, shows: { baby3: 'apple', plate: 3 }, ticks: 154 },
  ...(drink === 'glass'
    ? [glass, { ...bottle, ticks: bottle.ticks + TALK }]
    : [bottle, { ...glass, ticks: glass.ticks + TALK }]),
  {
    asked: 'uncle_u',
    press: uncle1,
    drop: ['hitUncle2', 106, 238],
    shows: { baby3: 'normal', uncle2: 1 },
    ticks: 18,
  },
  { asked: 'mirel1_h', press: baby3, drop: ['hitMirel4', 375, 289], shows: { baby4: 'normal' }, ticks: 6 },
  { asked: 'dress_h', press: ['dress', 20, 219], drop: baby4, shows: { baby4: 'normal_dress' }, ticks: 6 },
  { asked: 'shoe_h', press: ['shoe', 749, 258], drop: baby4, shows: { baby4: 'shoe' }, ticks: 40 },
  { asked: 'hat_h', press: ['hat', 82, 204], drop: baby4, shows: { baby4: 'hat' }, ticks: 107 },
  { hand: 'btn_go', press: ['btnGo', 116, 168], shows: { btnGo: 6 }, ticks: 94 },
  {
    asked: 'tractor_h',
    press: ['baby5', 405, 258],
    drop: tractor,
    shows: { tractor: 'uncle_mirel' },
    sounds: ['TractorMSound'],
    ticks: 6,
  },
  {
    asked: 'tractor_u',
    hand: 'tractor_u',
    press: tractor,
    shows: { tractor: 'uncle_mirel' },
    sounds: ['TractorMSound'],
    ticks: 162,
  },
];

export const level1: readonly Road[] = [
  { level: 1, name: 'the doll first', draws: [0], begins: 35, steps: steps('doll', 'glass') },
  { level: 1, name: 'the magazine first', draws: [0.99], begins: 35, steps: steps('magazine', 'bottle') },
];
