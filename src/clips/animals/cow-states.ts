import { place } from '../clip.ts';
import { states } from '../families.ts';
import {
  Mc_Cowdrinking,
  Mc_Cowdrinkingins3,
  Mc_Cowdrinkingins3withmilk,
  Mc_Cowdrinkingwithnomud,
} from './cow-drinking.ts';
import { Mc_Coweatinggrass, Mc_Cowgrasseat } from './cow-grazing.ts';
import { Mc_cowawake, Mc_cowsitsleep } from './cow-lying.ts';
import {
  Mc_Cowcollectmilkinbucket,
  Mc_Cowstand,
  Mc_Cowstand01,
  Mc_Cowstandgivingmilk,
  Mc_Cowstandgivingmilkwithbucket,
  Mc_Cowstandnomud,
  Mc_Cowstandnormalins3,
  Mc_milkcollected,
} from './cow-standing.ts';

const LYING = { x: -24.4, y: 33.7 };

/** The cow of the second level. The uncle's brush reaches the mud on her by her name, `c1`. */
export const cowins2 = states(
  [
    ['sleep', place(Mc_cowsitsleep, LYING)],
    ['get_up', place(Mc_cowawake, LYING)],
    ['normal_mud', Mc_Cowstand01],
    ['drink_mud', Mc_Cowdrinking],
    ['grass_mud', Mc_Coweatinggrass],
    ['remove_mud', place(Mc_Cowstand).as('c1')],
    ['normal', Mc_Cowstandnomud],
    ['drink', Mc_Cowdrinkingwithnomud],
  ],
  {},
  [
    place('_296', { x: -155, y: 112 })
      .during([0, 0], [2])
      .set(2, { x: -112.6, y: 127.2, scale: [0.86, 1.25], turn: -1 }),
  ],
);

/** The cow of the third level, by the milking machine. */
export const Cowins3 = states(
  [
    ['normal', Mc_Cowstandnormalins3],
    ['drink', Mc_Cowdrinkingins3],
    ['start_machine', place(Mc_Cowstandgivingmilk).as('c1')],
    ['machine_bucket', Mc_Cowstandgivingmilkwithbucket],
    ['collect_milk', Mc_Cowcollectmilkinbucket],
    ['full_milk', Mc_milkcollected],
    ['drink_with_milk', Mc_Cowdrinkingins3withmilk],
    ['eat', Mc_Cowgrasseat],
  ],
  {},
  [place('_296', { x: -109.6, y: 140.4, scale: [0.842, 1.013], turn: -5.2 })],
);
