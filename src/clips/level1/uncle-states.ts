import { clip, place } from '../clip.ts';
import { states } from '../families.ts';
import { ends } from '../scripts.ts';
import { Symbol34 } from '../shared/uncle-standing.ts';
import {
  Mc_Unclecuttingapple,
  Mc_Unclenormalwithapplecut,
  Mc_Unclenormalwithplate,
  Mc_Uncletensewithapplecut,
  Mc_Uncletensewithplate,
} from './uncle-apple.ts';
import { Mc_Unclecoffeedrink, Mc_Uncledrinkingwater01 } from './uncle-drinks.ts';
import { Mc_Uncleeatingomlet, Mc_Unclenormalcopy2, Mc_Uncletenseum } from './uncle-meal.ts';
import { Mc_Unclelaugh, Mc_Unclenormal, Mc_Unclereadingmagazine, Mc_Uncletense } from './uncle-moods.ts';
import {
  Mc_Uncletalktomirelforbreakfast,
  Mc_Uncletalktomirelok,
  Mc_Uncletalktomireltogetready,
  Mc_Uncletalktomireltoplay,
} from './uncle-talks.ts';

/** The uncle on the sofa. */
export const Mc_UnclesittinginS1 = states(
  [
    ['normal', Mc_Unclenormal],
    ['tense', Mc_Uncletense],
    ['laugh', Mc_Unclelaugh],
    ['magazine', Mc_Unclereadingmagazine],
    ['coffee', Mc_Unclecoffeedrink],
    ['talk_look', Mc_Uncletalktomirelforbreakfast],
    ['normal_plate', Mc_Unclenormalwithplate],
    ['tense_plate', Mc_Uncletensewithplate],
    ['cut_apple', Mc_Unclecuttingapple],
    ['normal_apple', Mc_Unclenormalwithapplecut],
    ['tense_apple', Mc_Uncletensewithapplecut],
    ['omlet', Mc_Uncleeatingomlet],
    ['water', Mc_Uncledrinkingwater01],
    ['u_play', Mc_Uncletalktomireltoplay],
    ['ok', Mc_Uncletalktomirelok],
    ['get_ready', Mc_Uncletalktomireltogetready],
    ['normal_omlet', Mc_Unclenormalcopy2],
    ['tense_omlet', Mc_Uncletenseum],
  ],
  { x: 28.1, y: -52.5 },
  [place('_148', { x: -50, y: 2, scale: 0.595 })],
  (label, game) => {
    if (label === 'u_play') game.stopSound('DrinkSound');
  },
);

/** He rocks from one foot to the other. */
const LEFT = { dturn: -6, about: [-18, 155] } as const;
const RIGHT = { dturn: 6, about: [20, 155] } as const;

/** The uncle on his shadow: he stands, then steps out. */
export const Mc_unclestand01 = clip({
  frames: 15,
  layers: [
    place(Symbol34).to(2, RIGHT).to(6, LEFT).to(10, RIGHT).to(14, LEFT),
    place('_67', { x: -46, y: 143, scale: [0.408, 0.498] }),
  ],
});

/** He goes out on the left. */
export const unclegoingout = clip({
  frames: 15,
  layers: [place(Mc_unclestand01, { synched: 0 }).to(14, { x: -182, y: 26, scale: 1.1 })],
  scripts: {
    0: (uncle) => uncle.stop(),
    14: ends('uncleGone'),
  },
});
