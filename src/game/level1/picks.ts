import type { PickRule } from '../rules.ts';
import type { Child } from './child.ts';

export const picks: readonly PickRule<Child>[] = [
  { press: 'magazine', request: 'magazine_u', hold: 'Dmagazine' },
  { press: 'crib', request: 'doll_h', hold: 'Ddoll', go: { crib: 1, baby1: 'normal' } },
  { press: 'comb', request: 'comb_h', hold: 'Dcomb' },
  { press: 'jug', request: 'jug_u', hide: ['jug'], go: { cup: 1, uncle1: 'normal' } },
  { press: 'cup', request: 'cup_u', hold: 'Dcup' },
  { press: 'milk', request: 'milk_h', hold: 'Dmilk' },
  { press: 'omlet', request: 'omlet_u', hold: 'Domlet' },
  { press: 'baby1', request: 'crib_h', hold: 'Dbaby1', go: { baby1: 'blank' }, hand: 'mirel2' },
  {
    press: 'crib',
    request: 'crib1_h',
    go: { crib: 2, baby2: 'clap' },
    loop: ['ClapSound', 'CribSound'],
    // The doll swings, and Mirel claps.
    after: { 30: { stop: ['ClapSound', 'CribSound'], go: { baby2: 'normal' }, askH: 'uncle_h' } },
  },
  { press: 'baby2', request: 'uncle_h', hold: 'Dbaby2', size: 1, hand: 'mirel3' },
  { press: 'knife', request: 'knife_u', hold: 'Dknife', hand: 'drop_knife' },
  // Two of the slices on the plate.
  { press: 'plate', request: 'apple1_h', hold: 'Dslice', go: { plate: 2 } },
  { press: 'plate', request: 'apple2_h', hold: 'Dslice', go: { plate: 3 } },
  { press: 'glass', request: 'glass_u', hold: 'Dglass' },
  { press: 'bottle', request: 'bottle_h', hold: 'Dbottle' },
  { press: 'uncle1', request: 'uncle_u', hold: 'Duncle1', hand: 'drop_uncle' },
  { press: 'baby3', request: 'mirel1_h', hold: 'Dbaby2', size: 0.64, hand: 'mirel4' },
  { press: 'dress', request: 'dress_h', hold: 'Ddress' },
  { press: 'shoe', request: 'shoe_h', hold: 'Dshoe' },
  { press: 'hat', request: 'hat_h', hold: 'Dhat' },
  // The Go sign lifts away, and the scene walks out of the house.
  {
    press: 'btnGo',
    pointed: 'btn_go',
    play: { btnGo: 6 },
    set: { posH4: false },
    run: (game) => game.currentStep?.gotoAndPlay(1),
  },
  { press: 'baby5', request: 'tractor_h', hold: 'Dbaby5', size: 0.53, hand: 'mirel5' },
  { press: 'tractor', request: 'tractor_u', after: { 15: { play: { 'tractor.t1': 1 } } } },
];
