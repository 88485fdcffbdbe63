import { place } from '../clip.ts';
import { states } from '../families.ts';
import { hitarea } from '../shared/pointers.ts';
import { Symbol120 } from '../shared/scenery-leaves.ts';
import { mc_uncleeyeblinkclosemirel } from '../shared/uncle-face.ts';
import { laughing, MOODS, mc_unclestandnormallookdown, SPOT } from '../shared/uncle-standing.ts';
import * as breakfast from './uncle-breakfast.ts';
import { mc_unclekeepingbucket, mc_unclestandnormalwithbucket, mc_unclestandtensewithbucket } from './uncle-bucket.ts';
import { unclesittingnormal, unclesittingnormallookH, unclesittingtense } from './uncle-by-sheep.ts';
import { Mc_Unclebuneating, Mc_Uncledrinkingwater01copy, Mc_Unclesoupeating } from './uncle-meals.ts';
import * as talks from './uncle-talks.ts';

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

export const Mc_uncleins3position1 = states(MOODS, SPOT);

/** By the cow. */
export const Mc_uncleins3position2 = states(
  [
    ...MOODS,
    ['normal_bucket', mc_unclestandnormalwithbucket],
    ['tense_bucket', mc_unclestandtensewithbucket],
    ['put_bucket', mc_unclekeepingbucket],
  ],
  SPOT,
  [place('_67', { x: -46.5, y: 140.9, scale: [0.414, 0.526] }).during([0, 5])],
);

export const mc_unclestandlaughlookdown = laughing(mc_uncleeyeblinkclosemirel);

/** Beside Mirel, in the evening. */
export const Mc_uncleins3position3 = states(
  [
    ...MOODS,
    ['look_mirel2', mc_unclestandnormallookdown],
    ['talk_mirel2', talks.mc_unclestandtalk],
    ['laugh_mirel2', mc_unclestandlaughlookdown],
    ['talk_mirel3', talks.mc_unclestandtalkcopy],
    ['talk2', talks.mc_unclestandtalk_go_back_L3],
  ],
  SPOT,
  [place(Symbol120, { x: 4.1, y: 159.9 })],
);

/** By the sheep. */
export const Mc_unclesitting = states(
  [
    ['', unclesittingnormal],
    ['normal', unclesittingnormal],
    ['tense', unclesittingtense],
    ['look_mirel2', unclesittingnormallookH],
  ],
  { x: 0, y: 0.2 },
);
