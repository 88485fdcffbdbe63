import { clip, place } from '../clip.ts';
import { type State, states } from '../families.ts';
import {
  bodyBabyclapinghat,
  bodyBabycryhat,
  bodyBabylaughhart,
  bodyBabynormalhat,
  bodyBabynormalwatch,
  bodyBabysobbinghat,
  bodyBabywatchtensehat,
  IN_HAT,
} from '../shared/baby-in-hat.ts';
import { swing } from '../shared/baby-on-swing.ts';
import { babyStates, SPOT, silhouette } from '../shared/baby-states.ts';
import * as front from './baby-front-moods.ts';
import { bodyBaby34hurraytalk } from './baby-hurray.ts';
import { Mc_Swingmirel_say_ok_LEVEL2, Mc_Swingmirelnormalcopy, Mc_Swingmirelthink } from './baby-on-swing.ts';
import { bodyBaby34normalswitch_on_d_tap, bodyBabyopeningthedoor } from './baby-opens.ts';
import { bodyBaby34normalpour_water_in_bucket } from './baby-pours.ts';
import { bodyBaby34holdingstraw } from './baby-straw.ts';
import * as talks from './baby-talks.ts';
import { bodyBaby34Throw_apple_L2 } from './baby-throws.ts';
import * as turned from './baby-turned-moods.ts';
import * as turnedTalks from './baby-turned-talks.ts';
import { bodyBabyremovedirtygrass, bodyBabythrowseed } from './baby-works.ts';

// Mirel at her places in the yard.

const hidden: State = ['', clip({ layers: [place(silhouette)] })];
const shadow = (x: number, y: number, scale: number | readonly [number, number]) => place('_67', { x, y, scale });

const FRONT: readonly State[] = [hidden, ...IN_HAT];
const TURNED: readonly State[] = [
  hidden,
  ['normal', turned.bodyBaby34normal],
  ['watch', turned.bodyBaby34normalwatch],
  ['cry', turned.bodyBaby34cry],
  ['tense', turned.bodyBaby34tense_],
  ['sob', turned.bodyBaby34sobing],
];

/** Beside the swing. */
export const Mc_BabystandinS2position1 = babyStates(
  [
    hidden,
    ['normal', bodyBabynormalhat],
    ['watch', bodyBabynormalwatch],
    ['lokk_here_there', bodyBabynormalhat],
    ['cry', bodyBabycryhat],
    ['tense', bodyBabywatchtensehat],
    ['sob', bodyBabysobbinghat],
    ['look_uncle', front.bodyBabynormallookatuncle],
    ['talk_uncle', talks.bodyBabytalktouncleclosehand],
  ],
  [shadow(-70, 162, 0.589)],
);

/** By the dirty grass. */
export const Mc_BabystandinS2position2 = babyStates(
  [
    ...FRONT,
    ['remove_grass', bodyBabyremovedirtygrass],
    ['look_cow', front.bodyBabynormallookatuncle],
    ['think', talks.bodyBabynormalthink_L2],
    ['no_water', talks.bodyBabynormaltalknowatergiven],
  ],
  [shadow(-75, 162, 0.607)],
);

/** By the cow. Her moods' sounds play to their end, and where she jumps she has a shadow of her own. */
export const Mc_Babystanding34_Rposition3 = states(
  [
    hidden,
    ['normal', turned.bodyBaby34normal],
    ['', turned.bodyBaby34normalwatch],
    ['cry', turned.bodyBaby34cry],
    ['laugh', turned.bodyBaby34laugh],
    ['watch', turned.bodyBaby34watch],
    ['tense', turned.bodyBaby34tense_],
    ['sob', turned.bodyBaby34sobing],
    ['hold_grass', bodyBaby34holdingstraw],
    ['look_uncle2', turned.bodyBaby34normallookatuncle],
    ['hurray', bodyBaby34hurraytalk],
    ['clap', turned.bodyBaby34clapingatcow],
    ['clap1', turned.bodyBaby34clapingatcow],
    ['look_hen', turned.bodyBaby34normallookathenhouse],
    ['think', turned.bodyBaby34thinkingathenhouse],
    ['with_bucket', turned.bodyBaby34normalbasket],
    ['ok', turnedTalks.bodyBaby34lookingatunclesayok_L2copy],
  ],
  SPOT,
  [shadow(-66, 162, [0.506, 0.433]).during([0, 9], [11])],
);

/** By the hen house. */
export const Mc_BabystandinS2position4 = babyStates(
  [
    ...FRONT,
    ['open_hen_house', place(bodyBabyopeningthedoor, { ...SPOT, x: 0.4, y: -51.3, scale: 1.02, mirror: true })],
    ['laugh', front.bodyBabylaughathen],
    ['throw_seed', bodyBabythrowseed],
    ['look_sheep', front.bodyBabynormallookingatsheep],
    ['no_water', talks.bodyBabynormaltalknowatergiven],
    ['clap', bodyBabyclapinghat],
    ['clap1', front.bodyBabyclapinghat_look_down],
    ['look_down', front.bodyBabynormalhatcopy],
    ['end_laugh', bodyBabylaughhart],
    ['thanx', talks.bodyBabynormalthanku_L2],
    ['look_uncle3', front.bodyBabynormallookuncle],
  ],
  [shadow(-70, 162, 0.59)],
);

/** By the sheep. */
export const Mc_Babystanding34_Rposition5 = babyStates(
  [
    ...TURNED,
    ['clap', turned.bodyBaby34claping],
    ['pour_water', bodyBaby34normalpour_water_in_bucket],
    ['laugh', turned.bodyBaby34laugh],
  ],
  [shadow(-66, 162, [0.506, 0.433])],
);

/** Between the cow and her uncle. */
export const Mc_Babystanding34_Rposition6 = babyStates(
  [
    ...TURNED,
    ['look_uncle', turned.bodyBaby34lookingatuncle],
    ['talk', turnedTalks.bodyBaby34lookingatunclesayIcleaned],
    ['clap', turned.bodyBaby34clapingatcow],
    ['end_laugh', turned.bodyBaby34happyhart],
  ],
  [shadow(-66, 162, [0.506, 0.433])],
);

/** At the tap. */
export const Mc_Babystanding34_Rposition7 = babyStates(
  [
    ...TURNED,
    ['clap', turned.bodyBaby34claping],
    ['tap_on', bodyBaby34normalswitch_on_d_tap],
    ['normal_bucket', turned.bodyBaby34normalbasket],
    ['tense_bucket', turned.bodyBaby34tense_basket],
    ['sob_bucket', turned.bodyBaby34sobingbasket],
  ],
  [shadow(-66, 162, [0.505, 0.417])],
);

/** By the pigs. */
export const Mc_Babystanding34_Rposition9Level = babyStates(
  [
    hidden,
    ['normal', turned.bodyBaby34normalcopy],
    ['', turned.bodyBaby34normalwatchcopy],
    ['cry', turned.bodyBaby34cry],
    ['laugh', turned.bodyBaby34laughcopy],
    ['watch', turned.bodyBaby34watchcopy],
    ['tense', turned.bodyBaby34tense_copy],
    ['sob', turned.bodyBaby34sobingcopy],
    ['clap', turned.bodyBaby34clapingatcowcopy],
    ['throw_apple', bodyBaby34Throw_apple_L2],
    ['no_water', turnedTalks.bodyBaby34normallookatsheep_L2],
  ],
  [shadow(-66, 161, [0.504, 0.419]).set(8, { y: 162, scale: [0.5, 0.42] })],
);

/** On the swing. */
export const Mc_SwingLEVEL2 = swing(
  ['think', Mc_Swingmirelthink],
  ['ok', Mc_Swingmirel_say_ok_LEVEL2],
  ['look_uncle2', Mc_Swingmirelnormalcopy],
);
