import { cowins2 } from '../animals/cow-states.ts';
import { Mc_Duck } from '../animals/duck-nest.ts';
import { Mc_Duckall } from '../animals/duck-yard.ts';
import { Symbol38 } from '../animals/ducks.ts';
import { Symbol39 } from '../animals/hen.ts';
import { Mc_henall, Mc_henoutside } from '../animals/hen-yard.ts';
import { Mc_Pig, Mc_Pigins2, pignormalcopy } from '../animals/pig.ts';
import { pond } from '../animals/pond.ts';
import { Mc_Sheepins2 } from '../animals/sheep.ts';
import { clip, place } from '../clip.ts';
import { Symbol36, Symbol37 } from '../shared/carried-baby.ts';
import { Symbol15copy } from '../shared/effects.ts';
import {
  apple1,
  door1,
  door2,
  Mc_AppleBasket,
  Mc_AppleBasketcopy,
  Mc_Bucket001,
  Mc_Bucket001copy,
  Mc_strawbushes,
  Mc_Tap,
  saucebowlcopy,
  saucebowlcopy3,
} from '../shared/farm-props.ts';
import { linkBar } from '../shared/link-bar.ts';
import { bighandprog, gr_hand_cursor, hitarea } from '../shared/pointers.ts';
import { Mc_gardenshovelcopy } from '../shared/prop-leaves.ts';
import { sheepkupcopy } from '../shared/scenery-leaves.ts';
import { Symbol34 } from '../shared/uncle-standing.ts';
import { cowbucket, sheepbucketbucketcopy } from '../shared/water.ts';
import { cowFence, HEN_HOUSE, henHouseBack, henHouseFront, pigFence, sheepkup1, sheepMeadow } from '../shared/yard.ts';
import {
  Mc_Babystanding34_Rposition3,
  Mc_Babystanding34_Rposition5,
  Mc_Babystanding34_Rposition6,
  Mc_Babystanding34_Rposition7,
  Mc_Babystanding34_Rposition9Level,
  Mc_BabystandinS2position1,
  Mc_BabystandinS2position2,
  Mc_BabystandinS2position4,
  Mc_SwingLEVEL2,
} from './baby-states.ts';
import { handCursor_level2 } from './hand.ts';
import { Mc_HintinS2, Mc_HintinS2uncle } from './hints.ts';
import {
  brush,
  brushcopy,
  buckett,
  bushescopy2,
  MC_APPLE_drag_L2,
  Mc_broom,
  Mc_broomcopy,
  Mc_gardenshovel,
  Symbol42,
  soapspray,
  soapspraycopy,
  sponge,
  spongecopy2,
  water_broom_anim,
} from './props.ts';
import { Mc_Babyshampooani } from './soap.ts';
import { Mc_Tractorins2 } from './tractor.ts';
import { Mc_uncleins2_position3, Mc_uncleins2position1, Mc_uncleins2position2 } from './uncle-states.ts';

// The farm yard. All of it is there all the time; the game shows and hides it.

const copies = [
  place(MC_APPLE_drag_L2, { x: 883.9, y: 216.2 }).as('Dapple'),
  place(gr_hand_cursor, { x: 957, y: 482.5 }).as('bigHand'),
  place(Symbol42, { x: 1193.8, y: 36.9, scale: 1.44, turn: 46.7 }).as('Dgrass'),
  place(Mc_AppleBasketcopy, { x: 1097.7, y: 25.6 }).as('Dbasket'),
  place(Symbol39, { x: 991.4, y: -92.6 }).as('Dhen'),
  place(Symbol38, { x: 1078.7, y: -91.7 }).as('Dduck'),
  place(Symbol37, { x: 1090.4, y: 317.1 }).as('Dbaby2'),
  place(pignormalcopy, { x: 1196.1, y: -86.1, scale: 0.41 }).as('Dpig1'),
  place(Mc_Bucket001copy, { x: 1025, y: 38.1, scale: 0.729 }).as('Dbucket'),
  place(Symbol36, { x: 1233.8, y: 319.9, scale: 0.81 }).as('Dbaby1'),
  place(Symbol34, { x: 1398.2, y: 262 }).as('Duncle'),
  place(saucebowlcopy3, { x: 1142.9, y: 86.2, scale: [0.629, 0.697] }).as('Dbowl'),
  place(brushcopy, { x: 1209.3, y: 135.4, scale: 1.1 }).as('Dbrush'),
  place(spongecopy2, { x: 1173.5, y: 191.2 }).as('Dsponge'),
  place(soapspraycopy, { x: 1058.7, y: 116.3 }).as('Dsoap'),
  place(Mc_broomcopy, { x: 944.5, y: 276.6, scale: [0.581, 0.9], turn: 0.1 }).as('Dbroom'),
  place(Mc_gardenshovelcopy, { x: 985.9, y: 320, mirror: true }).as('Dshovel'),
] as const;

const targets = [
  place(hitarea, { x: 726.1, y: 132.1, scale: [0.73, 0.231] }).as('hitTractor'),
  place(hitarea, { x: 467, y: 217.6, scale: [0.647, 0.754] }).as('hitMirel9'),
  place(hitarea, { x: 701.4, y: 172.5, scale: [0.647, 0.754] }).as('hitUncle0'),
  place(hitarea, { x: 226.3, y: 319.3, scale: [0.817, 0.921] }).as('hitMirel7'),
  place(hitarea, { x: -130.5, y: 254.8, scale: [0.817, 0.512] }).as('hitPig2'),
  place(hitarea, { x: 532.4, y: 170.5, scale: [0.647, 0.754] }).as('hitMirel1'),
  place(hitarea, { x: 310.8, y: 202, scale: [0.817, 1.299] }).as('hitUncle3'),
  place(hitarea, { x: 651, y: 301, scale: [0.75, 0.464], skew: [0, 26.9] }).as('hitDoor2'),
  place(hitarea, { x: 157, y: 403.3, scale: [0.69, 0.511] }).as('hitTapB'),
  place(hitarea, { x: 183.4, y: 207.6, scale: [0.634, 0.727] }).as('hitMirel6'),
  place(hitarea, { x: 219.5, y: 230.9, scale: [0.793, 0.966] }).as('hitMirel5'),
  place(hitarea, { x: 311.5, y: 207.3, scale: [0.793, 0.856] }).as('hitMirel3'),
  place(hitarea, { x: 463.4, y: 199.9, scale: [0.793, 0.954] }).as('hitMirel2'),
  place(hitarea, { x: 412.6, y: 250.9, scale: [0.793, 0.966] }).as('hitMirel4'),
  place(hitarea, { x: 111.3, y: 172.8, scale: [0.634, 0.788] }).as('hitUncle2'),
  place(hitarea, { x: -141.5, y: 154.8, scale: [0.634, 0.727] }).as('hitUncle1'),
] as const;

const byTap = [
  place(buckett, { x: 154.7, y: 417.4 }).as('bucket_tap'),
  place(saucebowlcopy, { x: 310.7, y: 457.4, scale: [0.678, 0.751] }).as('bowl'),
  place(brush, { x: 243.3, y: 446.8, scale: 1.186 }).as('brush'),
  place(Mc_Tap, { x: 148.1, y: 338.7, scale: 0.98 }).as('tap'),
  place('Bitmap34', { x: 19.9, y: 322.4, scale: 0.71 }),
  place(sponge, { x: 367.7, y: 440.3, scale: 1.078 }).as('sponge'),
  place(soapspray, { x: 289.9, y: 403.8, scale: 1.078 }).as('soap'),
] as const;

const henHouse = [
  place(Mc_henoutside, { x: 647.6, y: 345.7 }).as('hen'),
  place(Mc_Duckall, { x: 584.2, y: 327.6 }).as('duck'),
  place(door2, { x: 673.7, y: 311.7 }).as('door2'),
  place(door1, { x: 623.1, y: 281.9 }).as('door1'),
  place(henHouseFront, HEN_HOUSE),
  place(Mc_henall, { x: 745, y: 326.1 }).as('nest_h'),
  place(Mc_Duck, { x: 682.7, y: 294.5 }).as('nest_d'),
  place(henHouseBack, HEN_HOUSE),
  place(pond, { x: 608.9, y: 446.5 }).as('pond'),
] as const;

const sheepPen = [
  place(sheepkup1, { x: 90.6, y: 361.1 }),
  place(Mc_Sheepins2, { x: 60.6, y: 286.9 }).as('sheep'),
  place(sheepbucketbucketcopy, { x: 125.6, y: 342.8, scale: [1.251, 1.279] }).as('bucket_sheep'),
  place(sheepMeadow),
  place(sheepkupcopy, { x: 94.3, y: 297.4 }).as('gate11'),
] as const;

const pigPen = [
  place(pigFence),
  place(Mc_Pigins2, { x: 583.1, y: 206.1, scale: 0.352 }).as('pig1'),
  place(apple1, { x: 546.5, y: 251.5 }).as('apple1'),
  place('Bitmap29', { x: 453.9, y: 167.3, scale: 0.458 }),
] as const;

export const Level2 = clip({
  layers: [
    place(bighandprog, { x: 893.4, y: 308.4, scale: 1.441, turn: 2.5 }).as('bighand'),
    ...copies,
    place(handCursor_level2, { x: 835.9, y: -55.8, scale: 1.5 }).as('hand'),
    place(Mc_HintinS2uncle, { x: 171.3, y: 147.6, turn: 180 }).as('hintU'),
    place(Mc_HintinS2, { x: 505.9, y: 108.7 }).as('hintH'),
    ...linkBar(),
    ...targets,
    ...byTap,
    ...henHouse,
    place(Symbol15copy, { x: 430.2, y: 345.3, scale: 0.562 }).as('seed'),
    place(Mc_BabystandinS2position4, { x: 418.1, y: 264.5, scale: 0.513 }).as('baby4'),
    place(Mc_Babystanding34_Rposition9Level, { x: 460.2, y: 225.3, scale: 0.396, mirror: true }).as('baby9'),
    place(Mc_Babystanding34_Rposition7, { x: 242.2, y: 334.7, scale: 0.519 }).as('baby7'),
    ...sheepPen,
    place(Mc_uncleins2_position3, {
      x: 319.8,
      y: 208.7,
      scale: 0.896,
      mirror: true,
    }).as('uncle3'),
    place(Mc_BabystandinS2position2, { x: 465.7, y: 206.4, scale: 0.511 }).as('baby2'),
    place(Mc_Babystanding34_Rposition5, { x: 218.9, y: 250.6, scale: 0.529 }).as('baby5'),
    place(Mc_Babystanding34_Rposition6, { x: 184.2, y: 211.5, scale: 0.356 }).as('baby6'),
    place(Mc_Babystanding34_Rposition3, { x: 312.7, y: 203.8, scale: 0.388 }).as('baby3'),
    // Mirel reaches over the pen; what is behind her stays while she hides the rest.
    place(sheepkupcopy, { x: 94.3, y: 297.4 }),
    place(Mc_Pig, { x: 311.6, y: 262.4, scale: 0.447 }).as('pig2'),
    ...pigPen,
    place(Mc_uncleins2position1, { x: 295, y: 176.2, scale: 0.713, mirror: true }).as('uncle1'),
    place(cowFence, { x: 212.1, y: 185.4 }),
    place(Mc_uncleins2position2, { x: 107.1, y: 192.8, scale: 0.713, mirror: true }).as('uncle2'),
    place(Mc_BabystandinS2position1, { x: 496.2, y: 162.9, scale: 0.323 }).as('baby1'),
    place(Mc_Babyshampooani, { x: 156.2, y: 139.1, scale: 0.235, mirror: true }).as('soap_drop'),
    place(cowbucket, { x: 244.9, y: 198.9, scale: 1.003, mirror: true }).as('bucket_cow'),
    place(cowins2, { x: 152.3, y: 155.5, scale: 0.367, mirror: true }).as('cow'),
    place('Bitmap4', { x: -50.5, y: -16.3, scale: 0.467 }),
    place(Mc_Bucket001, { x: 389, y: 203.1, scale: 0.538 }).as('bucket'),
    place(Mc_broom, { x: 415.8, y: 130, scale: [0.611, 0.945], turn: 0.1 }).as('broom'),
    place(Mc_gardenshovel, { x: 367.9, y: 139.7, scale: 1.05, turn: 23.6 }).as('shovel'),
    place(Mc_SwingLEVEL2, { x: 532.7, y: 101.8 }).as('swing'),
    place(bushescopy2, { x: 451, y: 369.1, scale: 0.511 }).as('grass1'),
    place(Mc_AppleBasket, { x: 586.4, y: 150.3, scale: 0.68 }).as('apple'),
    place(Mc_strawbushes, { x: 489.3, y: 135.8, scale: 1.158 }).as('grass'),
    place(water_broom_anim, { x: 168.6, y: 275.6 }).as('water'),
    place(Mc_Tractorins2, {
      x: 739.7,
      y: 138,
      scale: 0.445,
      mirror: true,
    }).as('tractor'),
    place('bg02', { x: -7, y: -4, scale: 1.02 }),
  ],
});
