import { child } from '../rules.ts';
import type { State } from '../state.ts';

/** By the grass, the sheep or the pigs. */
const whereMirelIs = (game: State) =>
  ['2', '5', '9'].map((place) => `mirel${place}`).find((at) => child(game, at.replace('mirel', 'baby')).visible);

export const hints = {
  dGrass_h: 'mirel1',
  swing_h: 'mirel3',
  sheep_h: whereMirelIs,
  pig_h: whereMirelIs,
  house_h: whereMirelIs,
  open_door: 'open_door',
  bucket_h: 'pick_bucket',
  bucket1_h: 'pick_bucket',
  shovel_h: 'pick_shovel',
  grass_h: 'pick_grass',
  tapO1_u: 'taphand',
  tractor_u: 'uncle2',
  broom_u: 'pick_broom',
  bucket_u: 'pick_bucket',
};
