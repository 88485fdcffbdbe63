import { clip, place } from '../clip.ts';
import { ends, rests } from '../scripts.ts';
import { Mc_Waterglass } from '../shared/farm-props.ts';
import { Mc_Banana_1 } from '../shared/prop-leaves.ts';
import {
  Mc_Bananabunch,
  Mc_bunplate,
  Mc_bunplatecopydfd,
  Mc_Waterglasscopysffr,
  Mc_waterbottle,
  Mc_waterbottlecopygffg,
  mashedbananabowl,
  mashedbananabowlcopy2xbdf,
  water_juganil4copy,
  water_juganil4copy2cvbgbg,
} from './table-props.ts';

// What breakfast leaves behind.

const EMPTY_BOWL = 3;

export const dissobject = clip({
  layers: [
    place('nyj', { x: 39.7, y: 6.5, scale: [0.291, 0.288] }),
    place('_67', { x: 42.8, y: 11.1, scale: [0.254, 0.326] }),
    place(water_juganil4copy, { x: -39.7, y: 12.7, scale: 0.658 }),
    place(Mc_Bananabunch, { x: 4.4, y: 20.6, scale: 0.39, turn: -36.9, pivot: [-1.9, -11.4], held: 1 }),
    place(Mc_Waterglass, { x: -70.8, y: -2, scale: 0.902, held: 1 }),
    place(mashedbananabowl, { x: -78.5, y: -28, scale: 0.269, pivot: [-11.2, 5], held: EMPTY_BOWL }),
    place(Mc_waterbottle, { x: 42.3, y: -22.5, scale: 0.9 }),
    place('nyj', { x: -21.9, y: 15.6, scale: [0.303, 0.299] }),
    place('_67', { x: -18.7, y: 20.4, scale: [0.264, 0.338] }),
    place(Mc_bunplate, { x: 1.1, y: -6.2, scale: 1.108, held: 1 }),
    place('_67', { x: -29.1, y: -16.6, scale: [0.253, 0.338] }),
    place(mashedbananabowl, { x: -2.4, y: -39, scale: 0.224, pivot: [-11.2, 4.9], held: EMPTY_BOWL }),
  ],
});

/** It fades away when the table is cleared. */
export const objectall = clip({
  frames: 5,
  layers: [place(dissobject).to(4, { alpha: 0 })],
  scripts: { 0: rests, 4: ends('objDisappeared') },
});

/** The same on the table, seen from the other side, in the uncle's thought bubble. */
export const Symbol122 = clip({
  layers: [
    place('nyj', { x: -35.9, y: -15.5, scale: [0.094, 0.091] }),
    place(water_juganil4copy2cvbgbg, { x: 10.4, y: -13.6, scale: 0.216, mirror: true }),
    place('_419', { x: -0.3, y: -14.7, scale: 0.027, mirror: true, turn: 36.9 }),
    place(Mc_Banana_1, { x: -5.9, y: -10.2, scale: [0.093, 0.097], skew: [-13.2, 174.8], pivot: [0.6, -0.1] }),
    place(Mc_Waterglasscopysffr, { x: 20.6, y: -18.4, scale: 0.296, mirror: true, held: 1 }),
    place(mashedbananabowlcopy2xbdf, {
      x: 23.1,
      y: -26.9,
      scale: 0.088,
      mirror: true,
      pivot: [-10.8, 5.1],
      held: EMPTY_BOWL,
    }),
    place(Mc_waterbottlecopygffg, { x: -16.5, y: -25.1, scale: 0.295, mirror: true }),
    place(Mc_bunplatecopydfd, { x: -3, y: -19.8, scale: 0.363, mirror: true, held: 1 }),
    place(mashedbananabowl, { x: -1.8, y: -30.5, scale: 0.074, mirror: true, pivot: [-10.9, 4.8], held: EMPTY_BOWL }),
    place('nyj', { x: -15.8, y: -12, scale: [0.094, 0.091] }),
    place('_425', { x: 42.5, y: -32, scale: 0.402, mirror: true }),
  ],
});
