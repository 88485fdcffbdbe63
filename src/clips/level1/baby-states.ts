import { clip, place } from '../clip.ts';
import { type State, states } from '../families.ts';
import {
  bodyBabyclapinghat,
  bodyBabycryhat,
  bodyBabyhappyhat,
  bodyBabylaughhart,
  bodyBabynormalhat,
  bodyBabysobbinghat,
  bodyBabywatchtensehat,
  IN_HAT,
} from '../shared/baby-in-hat.ts';
import { babyStates, SPOT, silhouette } from '../shared/baby-states.ts';
import { bodyBaby34normalkikballcopy } from '../shared/baby-walk.ts';
import { Mc_Chairtable } from '../shared/prop-leaves.ts';
import * as swing from './baby-by-doll-swing.ts';
import { bodyBaby34combinghair, bodyBaby34combinghaircopy, bodyBaby34feedingmilk } from './baby-doll-care.ts';
import * as dressing from './baby-dressing.ts';
import { bodyBabynormalhat_iAmReady, bodyBabywearinghat } from './baby-hat.ts';
import * as chair from './baby-high-chair.ts';
import * as withDoll from './baby-high-chair-doll.ts';
import { _34keepingthedoll } from './baby-lays-doll.ts';
import { bodyBabywearingshoe } from './baby-shoes.ts';
import * as sofa from './baby-sofa.ts';
import { bodyBabyeatingapple, bodyBabymilkdrinksitinsofa, bodyBabymilkremovesitinsofa } from './baby-sofa-meals.ts';
import { bodyBabytalkokuncle, bodyBabytalkwithuncle, bodyBabytalkwithuncle01 } from './baby-sofa-talks.ts';
import { bodyBaby34talkwhilefeeding } from './baby-talks-of-doll.ts';

// Mirel at her five places of the first level, and on her way out.

const hidden = (x: number, y: number): State => ['', place(silhouette, { x, y })];

/** In the high chair. */
export const Mc_Baby34inS1 = babyStates([
  ['normal', chair.bodyBaby34normalincrib],
  ['cry', chair.bodyBaby34cryincrib],
  ['watch', chair.bodyBaby34watchincrib],
  ['tense', chair.bodyBaby34tense_incrib],
  ['sob', chair.bodyBaby34sobingincrib],
  ['blank', place(Mc_Chairtable, { x: -28.3, y: 85.3, scale: [1.113, 1.106], skew: [-5, -6.5] })],
  ['normal_doll', withDoll.bodyBaby34normalincribwithdoll01],
  ['tense_doll', withDoll.bodyBaby34tense_incribincribwithdoll],
  ['sob_doll', withDoll.bodyBaby34sobingincribwithdoll],
  ['comb', bodyBaby34combinghair],
  ['milk', bodyBaby34feedingmilk],
  ['talk', bodyBaby34talkwhilefeeding],
  ['comb_loop', bodyBaby34combinghaircopy],
  ['normal_doll1', withDoll.bodyBaby34normalincribwithdoll01copy],
  ['tense_doll1', withDoll.bodyBaby34tense_incribincribwithdollcopy],
  ['sob_doll1', withDoll.bodyBaby34sobingincribwithdollcopy],
  ['look_uncle_doll', withDoll.bodyBaby34normallookuncle],
]);

/** By the doll's swing. */
export const Mc_Babystanding34ins1 = babyStates(
  [
    hidden(7.6, 76.4),
    ['normal', swing._34normalneardollswing],
    ['clap', swing._34clap],
    ['watch', swing._34watch],
    ['cry', swing._34cryneardollswing],
    ['tense', swing._34tense_neardollswing],
    ['sob', swing._34sobingneardollswing],
    ['keep_doll', _34keepingthedoll],
  ],
  [place('_67', { x: -60, y: 162, scale: [0.509, 0.402] })],
  { ...SPOT, x: -2.6, y: -55.8 },
);

export const Mc_Babysitinsofains1 = babyStates(
  [
    hidden(-13.6, 44.9),
    ['normal', sofa.bodyBabynormalsitinsofa],
    ['cry', sofa.bodyBabycrysitinsofa],
    ['laugh', sofa.bodyBabysitinsofa],
    ['watch', sofa.bodyBabyhappysitinsofa],
    ['tense', sofa.bodyBabywatchtensesitinsofa],
    ['sob', sofa.bodyBabysobbingsitinsofa],
    ['milk', bodyBabymilkdrinksitinsofa],
    ['milk_remove', bodyBabymilkremovesitinsofa],
    ['clap', sofa.bodyBabyclapingsitinsofa],
    ['apple', bodyBabyeatingapple],
    ['look_uncle', sofa.bodyBabynormallookatuncle_1],
    ['hurray', sofa.bodyBabynormalsitinsofa_hurray],
    ['talk_wanna_come', bodyBabytalkwithuncle01],
    ['thanx', bodyBabytalkwithuncle],
    ['ok', bodyBabytalkokuncle],
  ],
  [place('_114', { x: -74, y: 77 })],
);

/** In front of the table, where she dresses. */
export const Mc_BabystandinS1 = babyStates(
  [
    hidden(-1.1, 86.6),
    ['normal', dressing.bodyBabynormal],
    ['watch', dressing.bodyBabyhappywatch],
    ['cry', dressing.bodyBabycry],
    ['tense', dressing.bodyBabywatchtense],
    ['sob', dressing.bodyBabysobbing],
    ['normal_dress', dressing.bodyBabynormalndress],
    ['watch_dress', dressing.bodyBabyhappywatch01],
    ['cry_dress', dressing.bodyBabycryndress],
    ['laugh_dress', dressing.bodyBabylaughndress],
    ['tense_dress', dressing.bodyBabywatchtensendress],
    ['sob_dress', dressing.bodyBabysobbingndress],
    ['shoe', bodyBabywearingshoe],
    ['normal_dress_shoe', dressing.bodyBabynormalndressshoe],
    ['watch_dress_shoe', dressing.bodyBabyhappyndress_shoe],
    ['cry_dress_shoe', dressing.bodyBabycryndressshoe],
    ['laugh_dress_shoe', dressing.bodyBabylaughndressshoe],
    ['tense_dress_shoe', dressing.bodyBabywatchtensendressshoe],
    ['sob_dress_shoe', dressing.bodyBabysobbingndressshoe],
    ['hat', bodyBabywearinghat],
    ['m_ready', bodyBabynormalhat_iAmReady],
    ['normal_hat', bodyBabynormalhat],
    ['watch_hat', bodyBabyhappyhat],
    ['cry_hat', bodyBabycryhat],
    ['laugh_hat', bodyBabylaughhart],
    ['tense_hat', bodyBabywatchtensehat],
    ['sob_hat', bodyBabysobbinghat],
    ['clap_hat', bodyBabyclapinghat],
  ],
  [place('_67', { x: -72, y: 162, scale: 0.595 })],
);

/** By the tractor. Her moods' sounds play to their end. */
export const Mc_BabystandinS1copy2 = states(IN_HAT, SPOT, [place('_67', { x: -70, y: 162, scale: 0.588 })]);

/** Through the room and out. */
export const MIRELWALK = clip({
  frames: 43,
  layers: [
    place(bodyBaby34normalkikballcopy, {
      x: -29.6,
      y: 1.5,
      scale: 0.64,
      mirror: true,
      pivot: [0, -0.3],
      synched: 0,
    }).to(42, { x: 424.7, y: 17.7, synched: 12 }),
  ],
});
