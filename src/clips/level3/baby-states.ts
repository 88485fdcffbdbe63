import { place } from '../clip.ts';
import {
  bodyBabycryhat,
  bodyBabyhappyhat,
  bodyBabynormalhat,
  bodyBabysobbinghat,
  bodyBabywatchtensehat,
} from '../shared/baby-in-hat.ts';
import { babyStates } from '../shared/baby-states.ts';
import { hitarea } from '../shared/pointers.ts';
import * as breakfast from './baby-breakfast.ts';
import { bodyBabycollectingeggs, bodyBabykeepingduckling } from './baby-errands.ts';
import * as meals from './baby-meals.ts';
import * as moods from './baby-moods.ts';
import * as talks from './baby-talks.ts';
import * as works from './baby-works.ts';

const TO_NESTS = { x: 0.4, y: -51.3, pivot: [0, -0.3], scale: 1.02, mirror: true } as const;

/** Mirel by the hen house. */
export const Mc_BabystandinS3position1 = babyStates(
  [
    ['', bodyBabynormalhat],
    ['normal', bodyBabynormalhat],
    ['watch', bodyBabyhappyhat],
    ['cry', bodyBabycryhat],
    ['tense', bodyBabywatchtensehat],
    ['sob', bodyBabysobbinghat],
    ['put_egg', works.bodyBabykeepinginbasket],
    ['look_hen', moods.bodyBabynormallookathenhousecopy],
    ['shock', works.bodyBabygettingshocked],
    ['clap_hen', moods.bodyBabyclapingathouse],
    ['so_cute', talks.bodyBabyclaping_so_cute],
    ['throw_seed', works.bodyBabythrowseedst3],
    ['normal_basket', moods.bodyBabynormalholdbasket],
    ['look_hen_basket', moods.bodyBabynormallookathenhouse],
    ['tense_basket', moods.bodyBabywatchtensewithbasket],
    ['sob_basket', moods.bodyBabysobbingwithbasket],
    ['look_uncle3', moods.bodyBabynormallookatUncle3_L3],
    ['ok', talks.bodyBabynormallookatUncle3_ok_L3],
    ['ok_basket', talks.bodyBabynormallookatUncle3_ok_L3copy],
    ['end_laugh', moods.bodyBabylaughharttt],
    ['look_uncle_egg', moods.bodyBabynormalholdbasket_look_uncle_L3],
    ['look_down', moods.bodyBabynormallookbasketlook],
    ['', talks.bodyBabynormallookatUncle3_ok_L3],
    ['put_duckling', place(bodyBabykeepingduckling, TO_NESTS)],
    ['call_uncle', works.bodyBabycallinguncle],
    ['laugh_hen', moods.bodyBabylaughathouse],
    ['collect_egg', place(bodyBabycollectingeggs, TO_NESTS)],
    ['basket look', moods.bodyBabynormallookbasketlook],
    ['', moods.bodyBabynormallookatfloor__L333],
  ],
  [place('_67', { x: -71, y: 161, scale: 0.588 }).during([0, 27])],
);

/** Mirel behind the breakfast table. */
export const Mc_Babystandintables3 = babyStates(
  [
    ['normal', breakfast.bodyBabynormalhatcopy2],
    ['watch', breakfast.bodyBabyhappyhatcopy],
    ['cry', breakfast.bodyBabycryhatcopy],
    ['laugh', breakfast.bodyBabylaughhatcopy],
    ['tense', breakfast.bodyBabywatchtensehatcopy],
    ['sob', breakfast.bodyBabysobbinghatcopy],
    ['clap', breakfast.bodyBabyclapinghatcopy2],
    ['drink', meals.bodyBabywaterdrinkcopy],
    ['remove_bottle', meals.bodyBabywaterremove],
    ['banana', meals.bodyBabyeatingbanana],
    ['soup', meals.bodyBabysoupeating],
    ['ok', breakfast.bodyBabynormal_say_ok_L3copy],
    ['look_uncle', breakfast.bodyBabynormal_look_uncle_L3copy],
  ],
  [
    place(hitarea, { x: -8, y: -103.1, scale: [1.302, 1.179] }).as('hit1'),
    place('_67', { x: -72, y: 162, scale: 0.595 }),
  ],
);
