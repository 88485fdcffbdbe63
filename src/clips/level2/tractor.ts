import { clip, place } from '../clip.ts';
import { states } from '../families.ts';
import { ends } from '../scripts.ts';
import { bodyBabynormalhat } from '../shared/baby-in-hat.ts';
import { atTheWheel, drivingAway, Mc_blanktractor, onTheBack, standing, withBoth } from '../shared/tractor.ts';
import {
  bodyBabybyebye,
  Mc_Unclesitintractorgoing,
  Mc_Unclesitintractorlookathouse,
} from '../shared/tractor-riders.ts';

// The tractor that brings Mirel and her uncle into the yard, takes him away and brings him back.

const baby = () => onTheBack(bodyBabynormalhat, true);
const uncle = () => atTheWheel(Mc_Unclesitintractorlookathouse);

export const Mc_tractorwithuncleandmirel2 = withBoth(Mc_Unclesitintractorgoing, baby().as('baby'));
export const Mc_tractorwithuncleandmirelcopy = withBoth(Mc_Unclesitintractorgoing, onTheBack(bodyBabybyebye), 0);

/** Where it then stands. */
const THERE = { x: 10.9, y: 61.8 };
/** It gathers speed beyond the edge of the stage and slows down towards its place. */
const arriving = (part: number) => 0.25 * part + 0.75 * part * part * (3 - 2 * part);

export const tractorcomingin = clip({
  frames: 70,
  layers: [
    place(Mc_tractorwithuncleandmirel2, { x: -499.9, y: -7.1, scale: 0.9 })
      .as('t2')
      .during([0, 68])
      .wait(1)
      .to(68, { ...THERE, scale: 1 }, arriving),
    place(Mc_tractorwithuncleandmirelcopy, THERE).during([69]),
  ],
  scripts: { 0: (tractor) => tractor.stop(), 69: ends('reachedFarm') },
});

export const goingbackLEVEL2 = drivingAway({ 59: ends('uncleGone2') });

export const Mc_Tractorins2 = states(
  [
    ['come', place(tractorcomingin, { x: -10.9, y: -57.7, pivot: [0, 4.1] }).as('t1')],
    ['uncle', standing(1, { uncle: uncle(), baby: baby() })],
    ['mirel', standing(1, { baby: baby() })],
    ['empty', Mc_blanktractor],
    ['uncle0', standing(1, { uncle: uncle() })],
    ['go_back', place(goingbackLEVEL2, { x: 1.7, y: 7.5, pivot: [0, 4.5] })],
  ],
  {},
);
