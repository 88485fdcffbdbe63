import { Cowins3 } from '../animals/cow-states.ts';
import { Mc_Duckall } from '../animals/duck-yard.ts';
import { Symbol40 } from '../animals/ducklings.ts';
import { Mc_Babayduck, secondDuckling, thirdDuckling } from '../animals/ducklings-yard.ts';
import { Symbol38 } from '../animals/ducks.ts';
import { Mc_Duckins3 } from '../animals/hatching.ts';
import { Symbol39 } from '../animals/hen.ts';
import { henByHerHouse, MC_egg_drag_L3, Mc_henallins3 } from '../animals/hen-yard.ts';
import { pigeatingapple } from '../animals/pig.ts';
import { pond } from '../animals/pond.ts';
import { clip, place } from '../clip.ts';
import { Symbol36 } from '../shared/carried-baby.ts';
import { Symbol15copy } from '../shared/effects.ts';
import {
  apple1,
  door1,
  door2,
  Mc_AppleBasket,
  Mc_AppleBasketcopy,
  Mc_Bucket001copy,
  Mc_eggbasket,
  Mc_strawbushes,
  Mc_Tap,
  Mc_Waterglass,
  saucebowlcopy4,
  saucebowlcopy5,
  tablefold,
} from '../shared/farm-props.ts';
import { linkBar } from '../shared/link-bar.ts';
import { bighandprog, hitarea } from '../shared/pointers.ts';
import { Mc_waterbottledrag, Symbol7 } from '../shared/prop-leaves.ts';
import { shasasd, sheepkupcopy } from '../shared/scenery-leaves.ts';
import { Symbol34 } from '../shared/uncle-standing.ts';
import { cowbucket, sheepbucketbucketcopy } from '../shared/water.ts';
import { cowFence, HEN_HOUSE, henHouseBack, henHouseFront, pigFence, sheepkup1, sheepMeadow } from '../shared/yard.ts';
import { Mc_BabystandinS3position1, Mc_Babystandintables3 } from './baby-states.ts';
import { HAND, handCursor_level3 } from './hand.ts';
import { Mc_HintinS3, Mc_HintinS3uncle } from './hints.ts';
import { bluepatch, light } from './lamp.ts';
import { Mc_Sheepins3 } from './sheep.ts';
import { Mc_Swing } from './swing.ts';
import { objectall } from './table-cleared.ts';
import {
  bundrag,
  Mc_Bananabunchdrag,
  Mc_spoondragH,
  Mc_spoondragU,
  Mc_Waterglassdrag,
  Symbol41,
} from './table-copies.ts';
import {
  Mc_Bananabunch,
  Mc_bunplate,
  Mc_spoon,
  Mc_spoonmirel,
  Mc_waterbottle,
  mashedbananabowlcopy2cvbff,
  mashedbananabowlcopy2xvbf,
  mc_platecopy6xbdff,
  mc_platecopy6xzcvd,
  table2,
  water_juganil4copy,
} from './table-props.ts';
import { Mc_Tractorins3 } from './tractor.ts';
import {
  Mc_UnclesittinginS3,
  Mc_uncleins3position1,
  Mc_uncleins3position2,
  Mc_uncleins3position3,
  Mc_unclesitting,
} from './uncle-states.ts';
import {
  MC_wooldrag3,
  Mc_Bucket002,
  Mc_Bucket002copy3,
  Symbol17,
  sheepmachine,
  sheepmachinecopy2,
} from './yard-props.ts';

// The farm from breakfast to dusk. All of it is there all the time; the game shows and hides it.

/** The frame on which night has fallen. */
const DUSK = 20;
const LAMP = { x: 281.6, y: 84 } as const;

const copies = [
  place(MC_egg_drag_L3, { x: 1205.3, y: 323.1 }).as('Degg'),
  place(MC_wooldrag3, { x: 1235.7, y: 469.8 }).as('Dwool'),
  place(Mc_Waterglassdrag, { x: 1125.2, y: -17.2, scale: 0.972, pivot: [0, -0.5] }).as('Dglass'),
  place(Mc_waterbottledrag, { x: 1202.2, y: -58.4 }).as('Dbottle'),
  place(Mc_spoondragH, { x: 1334.5, y: 10.1, scale: 0.96, turn: -16.5 }).as('DspoonH'),
  place(Mc_spoondragU, { x: 1235.6, y: 14.8, scale: 1.2, turn: -15 }).as('DspoonU'),
  place(bundrag, { x: 1305.6, y: 85.1, scale: 1.44, turn: -0.3 }).as('Dplate'),
  place(Mc_Bananabunchdrag, { x: 1168.1, y: 50.3, scale: 0.419, turn: -36.9, pivot: [-1.8, -11.4] }).as('Dbanana'),
  place(Symbol41, { x: 1275.8, y: 179.5, turn: 26.2 }).as('Dtable'),
  place(sheepmachinecopy2, { x: 1170.1, y: 191.5, turn: 155.1 }).as('DmachineS'),
  place(Mc_AppleBasketcopy, { x: 1283.7, y: 363.3 }).as('Dbasket1'),
  place(Symbol40, { x: 1045.5, y: 165.7 }).as('Dduckling'),
  place(Symbol39, { x: 1036.9, y: 238.6 }).as('Dhen'),
  place(Symbol38, { x: 958.3, y: 177.3 }).as('Dduck'),
  place(Mc_Bucket001copy, { x: 1093.5, y: 109.9, scale: 0.729 }).as('Dbucket'),
  place(Symbol36, { x: 1014.7, y: 429.3, scale: 0.81 }).as('Dbaby1'),
  place(Symbol34, { x: 1119, y: 387.6 }).as('Duncle1'),
  place(saucebowlcopy5, { x: 982.2, y: 68, scale: [0.629, 0.697] }).as('Dbowl'),
] as const;

const targets = [
  place(hitarea, { x: 199.6, y: 271.9, scale: [0.466, 0.374] }).as('hitWool'),
  place(hitarea, { x: 428.6, y: 243.3, scale: [0.795, 1.033] }).as('hitBaby2'),
  place(hitarea, { x: 528.4, y: 156.4, scale: [0.795, 0.761] }).as('hitSwing'),
  place(hitarea, { x: 335.8, y: 198.1, scale: [0.769, 1.322] }).as('hitUncle3'),
  place(hitarea, { x: 87.4, y: 200.7, scale: [0.902, 0.778], pivot: [0.1, 0.1] }).as('hitSheep'),
  place(hitarea, { x: 277.2, y: 174.5, scale: [0.902, 0.966] }).as('hitUncle2'),
  place(hitarea, { x: 349.2, y: 351.5, scale: [0.62, 0.321], pivot: [0.1, 0] }).as('hitBaskett'),
  place(hitarea, { x: 484.5, y: 365, scale: [0.624, 0.492] }).as('hitduckk'),
  place(hitarea, { x: 566, y: 378, scale: [0.65, 0.36] }).as('hithenv'),
  place(hitarea, { x: 680.9, y: 309.5, scale: [0.551, 0.238] }).as('hitEgg'),
  place(hitarea, { x: 136, y: 302, scale: [0.58, 0.26] }).as('hitPickWool'),
  place(hitarea, { x: 279.9, y: 83.3, scale: [0.427, 0.267] }).as('hitLamp'),
  place(hitarea, { x: 193.3, y: 235.9, scale: [0.329, 0.32] }).as('hitBucket2'),
  place(hitarea, { x: 293.3, y: 427, scale: [0.536, 0.37] }).as('hitBucket1'),
  place(hitarea, { x: 651, y: 306, scale: [1.12, 0.55], skew: [0, 20] }).as('hitDoor'),
  place(hitarea, { x: 745.8, y: 345.7, scale: [0.686, 0.404] }).as('hitHen'),
  place(hitarea, { x: 676.4, y: 300.9, scale: [0.686, 0.404] }).as('hitDuck1'),
  place(hitarea, { x: 586.3, y: 330.3, scale: [0.686, 0.404] }).as('hitDuck2'),
  place(hitarea, { x: 135.3, y: 231.7, scale: [0.536, 0.32] }).as('hitMachine'),
  place(hitarea, { x: 466.2, y: 139, scale: [0.497, 0.503] }).as('hitTable'),
] as const;

const byTap = [
  place(Mc_Bucket002, { x: 295.4, y: 441.2, scale: 0.784 }).as('bucket'),
  place(saucebowlcopy4, { x: 244.1, y: 395.4, scale: [0.692, 0.767] }).as('bowl'),
  place(Mc_Tap, { x: 148.1, y: 338.7, scale: 0.98, held: 0 }),
  place('Bitmap34', { x: 19.9, y: 322.4, scale: 0.71 }),
] as const;

const birds = [
  place(henByHerHouse, { x: 647.6, y: 373 }).as('hen'),
  place(Mc_Babayduck, { x: 675.1, y: 341 }).as('duck1'),
  place(secondDuckling, { x: 652, y: 323 }).as('duck2'),
  place(Mc_Duckall, { x: 584.2, y: 327.6 }).as('duck'),
  place(thirdDuckling, { x: 627.4, y: 305.5 }).as('duck3'),
] as const;

const sheepPen = [
  place(Mc_eggbasket, { x: 350.9, y: 357.7, scale: 0.9 }).as('basket2'),
  place(sheepmachine, { x: 223.4, y: 333.4, scale: 1.1 }).as('machineS'),
  place(sheepkup1, { x: 90.6, y: 361.1 }),
  place(Symbol17, { x: 136, y: 302.4 }).as('wool'),
  place(Mc_Sheepins3, { x: 60.6, y: 286.9 }).as('sheep'),
  place(sheepbucketbucketcopy, { x: 125.6, y: 342.8, scale: [1.251, 1.279] }).as('bucket_sheep'),
  place(Mc_unclesitting, { x: 60.6, y: 286.9 }).as('uncle5'),
  place(sheepMeadow),
  place(sheepkupcopy, { x: 94.3, y: 297.4 }),
  place(Mc_Bucket002copy3, { x: 202.2, y: 286.1, scale: 0.67 }).as('bucket_wool'),
] as const;

const breakfast = [
  place(mashedbananabowlcopy2cvbff, { x: 415.4, y: 232.4, scale: [0.203, 0.202], pivot: [-10.9, 5] }).as('bowlH'),
  place(water_juganil4copy, { x: 381.8, y: 279, scale: 0.592, pivot: [0.1, 0.1] }).as('jug'),
  place(Mc_Bananabunch, { x: 421.4, y: 286, scale: 0.351, turn: -36.9, pivot: [-1.8, -11.4] }).as('banana'),
  place(mc_platecopy6xzcvd, { x: 426.9, y: 293.8, scale: [0.889, 0.872] }).as('p1'),
  place(Mc_Waterglass, { x: 353.7, y: 265.7, scale: 0.812 }).as('glass'),
  place(mashedbananabowlcopy2xvbf, { x: 346.9, y: 242.3, scale: 0.242, pivot: [-11.2, 5] }).as('bowlU'),
  place(Mc_waterbottle, { x: 455.5, y: 247.3, scale: 0.81 }).as('bottle'),
  place(Mc_spoonmirel, { x: 489.1, y: 288.2, scale: 0.684, turn: -16.5 }).as('spoonH'),
  place(Mc_spoon, { x: 477.3, y: 277.6, scale: 0.933, turn: -15 }).as('spoonU'),
  place(mc_platecopy6xbdff, { x: 481, y: 285.3, scale: [0.847, 0.83] }).as('p2'),
  place(Mc_bunplate, { x: 418.4, y: 261.9, scale: 0.997 }).as('plate'),
  place(Mc_UnclesittinginS3, { x: 316.4, y: 251.6, scale: 0.614, pivot: [0.1, 0] }).as('unclesit'),
  place(Symbol7, { x: 414.5, y: 316.8, scale: 0.393, pivot: [0.1, 0.3] }).as('table'),
  place(Mc_Babystandintables3, {
    x: 420.4,
    y: 213.3,
    scale: 0.393,
    pivot: [0.1, 0],
  }).as('baby1'),
  place(table2, { x: 420, y: 270.5, scale: 0.625, pivot: [50.5, 62.1] }).as('s2'),
  place(shasasd, { x: 425.8, y: 363.4, scale: 0.9 }).as('shodow'),
  place(table2, { x: 319.3, y: 293.3, scale: 0.731, pivot: [50.5, 62.1] }).as('s1'),
] as const;

const cowPen = [
  place(light, LAMP).as('lamp'),
  place(cowFence, { x: 212.1, y: 185.4 }),
  place(Cowins3, { x: 152.3, y: 155.5, scale: 0.367, mirror: true }).as('cow'),
  place('Bitmap28', { x: 158, y: 196.2, scale: 0.344 }),
  place(cowbucket, { x: 244.9, y: 198.9, scale: 1.003, mirror: true }).as('bucket_cow'),
] as const;

const bySwing = [
  place(Mc_AppleBasket, { x: 586.4, y: 150.3, scale: 0.68, held: 0 }),
  place(Mc_Swing, { x: 532.7, y: 101.8 }).as('swing'),
  place(tablefold, { x: 465.2, y: 132.2, scale: [0.329, 0.558], skew: [-9.5, -53.8] }).as('table1'),
  place(Mc_strawbushes, { x: 489.3, y: 135.8, scale: 1.158, held: 0 }),
] as const;

export const Level3 = clip({
  frames: DUSK + 1,
  layers: [
    place(bighandprog, { x: 893.4, y: 308.4, scale: 1.441, turn: 2.5 }).as('bighand'),
    ...copies,
    place(handCursor_level3, HAND).as('hand'),
    place(Mc_HintinS3uncle, { x: 162.6, y: 115.2, mirror: true }).as('hintU'),
    place(Mc_HintinS3, { x: 564.5, y: 111.9 }).as('hintH'),
    ...linkBar(),
    ...targets,
    // The lamp shines through the night.
    place(light, { ...LAMP, alpha: 0.85, held: 1 }).as('glow'),
    place(bluepatch, { x: 400, y: 240, alpha: 0 })
      .as('light')
      .during([1])
      .wait(1)
      .to(DUSK - 1, { alpha: 1 }),
    ...byTap,
    ...birds,
    place(Mc_BabystandinS3position1, { x: 430.6, y: 263.7, scale: 0.523 }).as('baby2'),
    ...sheepPen,
    place(objectall, { x: 417.4, y: 267.5, scale: 0.9 }).as('all_obj').during([0, 0]),
    ...breakfast.map((thing) => thing.during([0, 0])),
    place(Mc_uncleins3position3, {
      x: 337.2,
      y: 206.3,
      scale: 0.946,
      mirror: true,
    }).as('uncle3'),
    place(door2, { x: 673.7, y: 311.7, pivot: [0.1, 0] }).as('door2'),
    place(door1, { x: 623.1, y: 281.9 }).as('door1'),
    place(henHouseFront, HEN_HOUSE),
    place(Mc_henallins3, { x: 745, y: 326.1 }).as('nest_h'),
    place(Mc_Duckins3, { x: 682.7, y: 294.5 }).as('nest_d'),
    place(henHouseBack, HEN_HOUSE),
    place(Symbol15copy, { x: 430.2, y: 345.3, scale: 0.562 }),
    place(pigFence),
    place(pigeatingapple, { x: 586.9, y: 207.6, scale: 0.352 }),
    place(apple1, { x: 546.5, y: 251.5 }),
    place('Bitmap29', { x: 453.9, y: 167.3, scale: 0.458 }),
    place(Mc_uncleins3position1, { x: 315.4, y: 176.2, scale: 0.713, mirror: true }).as('uncle4').during([0, 0]),
    place(Mc_uncleins3position2, { x: 273.3, y: 176.2, scale: 0.713 }).as('uncle2').during([0, 0]),
    ...cowPen,
    place('Bitmap4', { x: -50.5, y: -16.3, scale: 0.467 }),
    ...bySwing,
    place(pond, { x: 622.5, y: 461, scale: 0.939, held: 0 }),
    place(Mc_Tractorins3, { x: 695.2, y: 153.3, scale: 0.495, mirror: true }).as('tractor'),
    place('bg02', { x: -6.9, y: -3.7, scale: 1.02 }),
  ],
  scripts: {
    0: (scene) => scene.stop(),
    [DUSK]: (scene, game) => {
      scene.stop();
      game.duskFell();
    },
  },
});
