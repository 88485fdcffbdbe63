import { place } from '../clip.ts';
import { states } from '../families.ts';
import { hitarea } from '../shared/pointers.ts';
import * as breakfast from './uncle-breakfast.ts';
import { Mc_Unclebuneating, Mc_Uncledrinkingwater01copy, Mc_Unclesoupeating } from './uncle-meals.ts';

// The uncle at his places in the yard.

/** At the breakfast table. */
export const Mc_UnclesittinginS3 = states(
  [
    ['normal', breakfast.Mc_Unclenormalcopy],
    ['tense', breakfast.Mc_Uncletensecopy],
    ['laugh', breakfast.Mc_Unclelaughcopy],
    ['bun', Mc_Unclebuneating],
    ['soup', Mc_Unclesoupeating],
    ['drink', Mc_Uncledrinkingwater01copy],
    ['talk', breakfast.Mc_Unclenormal_talk_anim_L3copy],
  ],
  { x: 28.1, y: -52.5 },
  [
    place('_454', { x: -45, y: 2, scale: 0.555 }),
    place(hitarea, { x: -0.9, y: -136, scale: [0.936, 0.902] }).as('hit'),
  ],
);
