import { clip, place } from '../clip.ts';
import { Symbol36 } from '../shared/carried-baby.ts';
import { Mc_Waterglass } from '../shared/farm-props.ts';
import { linkBar } from '../shared/link-bar.ts';
import { bighandprog, hitarea } from '../shared/pointers.ts';
import { chairbaby, Mc_Chairtable, Symbol110, tableonst1 } from '../shared/prop-leaves.ts';
import { Blackpacth } from '../shared/scenery-leaves.ts';
import { Symbol34 } from '../shared/uncle-standing.ts';
import { Mc_appleplate, Mc_appleplatecopy2, mc_apple_001copy2 } from './apple-plate.ts';
import { bodyBabyfrontwalk } from './baby-front-walk.ts';
import {
  Mc_Baby34inS1,
  Mc_Babysitinsofains1,
  Mc_Babystanding34ins1,
  Mc_BabystandinS1,
  Mc_BabystandinS1copy2,
  MIRELWALK,
} from './baby-states.ts';
import { Symbol30, Symbol33 } from './carried-baby.ts';
import { Mc_Coffeemug, Mc_Coffeemugcopy, mugsasasasa, mugsasasasacopy2 } from './coffee.ts';
import { Mc_Dollcopy, Mc_dollSwing } from './doll.ts';
import {
  bag119,
  dress,
  dressdrag,
  Mc_Cupboard,
  Mc_comb,
  Mc_combcopy,
  Mc_MirelHat,
  Mc_MirelHatdrag,
  Mc_Shoes,
  Mc_Shoescopy,
} from './dressing-props.ts';
import { Symbol10 } from './go-sign.ts';
import { handCursor_level1 } from './hand.ts';
import { Mc_HintinS1, Mc_HintinS1_uncle } from './hints.ts';
import {
  Mc_Cornplate,
  Mc_knife,
  Mc_knifecopy,
  Mc_omletplate,
  Mc_omletplatecopy2,
  Mc_Waterglasscopy2,
  Milk_bottle,
  milkbottle01,
  milkbottle01copy,
  PRISTORYBOOK1,
  PRISTORYBOOK1copy,
} from './table-props.ts';
import { Mc_Tractor } from './tractor.ts';
import { Mc_UnclesittinginS1, unclegoingout } from './uncle-states.ts';

// Mirel and her uncle in the room; then she walks out, and the picture fades to the yard with the tractor.

const PLAY = [0, 0] as const;
const WALK_OUT = [1, 43] as const;
const ROOM = [0, 43] as const;
const YARD = [44] as const;
/** The last frame, where Mirel has come up to the tractor. */
const ARRIVED = 75;

/** What is carried: parked to the right of the stage until the game puts it under the pointer. */
const copies = [
  place(Symbol110, { x: 1177, y: 86.9 }).as('Dmilk'),
  place(Mc_MirelHatdrag, { x: 960.1, y: -78.3 }).as('Dhat'),
  place(dressdrag, { x: 1381.2, y: 136.8, scale: 1.32 }).as('Ddress'),
  place(Symbol36, { x: 1285.7, y: 417.1 }).as('Dbaby5'),
  place(Symbol34, { x: 1428.2, y: 374.9 }).as('Duncle1'),
  place(Symbol33, { x: 1128.8, y: 415.3 }).as('Dbaby2'),
  place(Symbol30, { x: 973.9, y: 418.4 }).as('Dbaby1'),
  place(mc_apple_001copy2, { x: 1024.5, y: 4.5, scale: [0.428, 0.39], skew: [46.3, 47.2], pivot: [58.5, 25.2] }).as(
    'Dslice',
  ),
  place(Mc_Waterglasscopy2, { x: 1010.4, y: 100.7, scale: 1.1 }).as('Dglass'),
  place(Mc_appleplatecopy2, { x: 1284.3, y: 5.4, scale: 1.32 }).as('Dplate'),
  place(milkbottle01copy, { x: 1225.6, y: 84.8, scale: 1.21 }).as('Dbottle'),
  place(Mc_knife, { x: 908.3, y: 85, scale: 0.9, mirror: true, turn: 52.3 }).as('Dknife'),
  place(Mc_omletplatecopy2, { x: 1263.4, y: 175.9, scale: 1.2 }).as('Domlet'),
  place(Mc_Coffeemugcopy, { x: 1313.7, y: 85.6, scale: 0.95, mirror: true }).as('Dcup'),
  place(mugsasasasacopy2, { x: 1148.8, y: 177.5, scale: 0.702 }).as('Djug'),
  place(PRISTORYBOOK1copy, { x: 1089.6, y: 95.9, scale: [0.754, 0.593] }).as('Dmagazine'),
  place(Mc_Shoescopy, { x: 1050.9, y: 209.2 }).as('Dshoe'),
  place(Mc_combcopy, { x: 1140.2, y: -12, scale: 1.1, turn: 24.5 }).as('Dcomb'),
  place(Mc_Dollcopy, { x: 950.8, y: 176.6 }).as('Ddoll'),
] as const;

/** Where things and people can be put down. */
const targets = [
  place(hitarea, { x: 640.1, y: 254.1 }).as('hitMirel2').during(PLAY),
  place(hitarea, { x: 411.8, y: 167.1, scale: [0.671, 0.86] })
    .as('hitMirel3')
    .during(PLAY),
  place(hitarea, { x: 375.8, y: 288.9 }).as('hitMirel4').during(PLAY),
  place(hitarea, { x: 418.8, y: 297.5, scale: [0.5, 0.212] })
    .as('hitApple')
    .during(PLAY),
  place(hitarea, { x: 106.5, y: 238, scale: [0.768, 1.364] })
    .as('hitUncle2')
    .during(PLAY),
  place(hitarea, { x: -325.1, y: 264.1, scale: [0.603, 0.439] })
    .as('hitDress')
    .during(PLAY),
  place(hitarea, { x: -285.6, y: 237.1, scale: [0.5, 0.212] })
    .as('hitPlate')
    .during(PLAY),
] as const;

const onFloor = [
  place(Mc_Shoes, { x: 749.6, y: 257.9, scale: 0.857 }).as('shoe').during(ROOM),
  place(Mc_dollSwing, { x: 691, y: 407.4, scale: 0.997 }).as('crib').during(ROOM),
  place(Mc_comb, { x: 459.5, y: 452.1, scale: 1.2 }).as('comb').during(ROOM),
  place(Milk_bottle, { x: 544.5, y: 432, scale: 0.285 }).as('milk').during(ROOM),
] as const;

const onTable = [
  place(Mc_Waterglass, { x: 626.8, y: 244.4, scale: 1.155 }).as('glass').during(ROOM),
  place(Mc_appleplate, { x: 409.5, y: 304.4, scale: 1.455 }).as('plate').during(ROOM),
  place(milkbottle01, { x: 401.5, y: 259.5, scale: 1.155 }).as('bottle').during(ROOM),
  place(Mc_Cornplate, { x: 485.4, y: 303.5, scale: 1.386 }).as('corn').during(ROOM),
  place(Mc_knifecopy, { x: 563.5, y: 294.1, scale: 0.987, turn: -16.8 }).as('knife').during(ROOM),
  place(Mc_omletplate, { x: 559.5, y: 268.2, scale: 1.386 }).as('omlet').during(ROOM),
  place(Mc_Coffeemug, { x: 445.3, y: 264.2, scale: 1.1 }).as('cup').during(ROOM),
  place(mugsasasasa, { x: 505.1, y: 241.4, scale: 0.702 }).as('jug').during(ROOM),
  place(PRISTORYBOOK1, { x: 344.2, y: 304.1, scale: [0.58, 0.456] })
    .as('magazine')
    .during(ROOM),
] as const;

const onShelf = [
  place(Mc_Cupboard, { x: 50.9, y: 279, scale: [0.997, 1] })
    .as('door')
    .during(ROOM),
  place(dress, { x: 20.7, y: 219.4, scale: [1.33, 1.319], skew: [-43.4, -47.4] })
    .as('dress')
    .during(ROOM),
  place(Mc_MirelHat, { x: 82.5, y: 204.1, scale: 0.714, turn: -60.3, pivot: [0.1, 0.1] })
    .as('hat')
    .during(ROOM),
  place(bag119, { x: 43.7, y: 288.9, scale: [0.503, 0.497], skew: [-12.7, -11.1] })
    .as('bag')
    .during(ROOM),
] as const;

const highChair = () => [
  place(chairbaby, { x: 196, y: 373.7, scale: [0.839, 0.795], skew: [-2, 178.2] }),
  place('_94', { x: 73, y: 422, scale: 1.088 }),
];

export const Level1 = clip({
  frames: ARRIVED + 1,
  layers: [
    place(bighandprog, { x: 869.4, y: 307.3, scale: 1.441, turn: 2.5 }).as('bighand'),
    ...copies,
    place(handCursor_level1, { x: 894.9, y: 57.3, scale: 1.5 }).as('hand'),
    ...linkBar(),
    place(Mc_HintinS1_uncle, { x: 658, y: 114, scale: 0.9 }).as('hintU'),
    place(Mc_HintinS1, { x: 349.4, y: 125.5, scale: 0.9 }).as('hint'),
    place(Symbol10, { x: 122.5, y: 100.3, scale: 0.9 }).as('btnGo').during([0, 15]),
    place(Blackpacth, { x: 400, y: 240, alpha: 0 })
      .during([34, 52])
      .wait(34)
      .to(43, { alpha: 1 })
      .wait(44)
      .to(52, { alpha: 0 }),
    ...[place(Mc_Chairtable, { x: 227.5, y: 362.7, scale: [0.781, 0.776], skew: [-2, 179.5] }), ...highChair()].map(
      (part) => part.during(WALK_OUT),
    ),
    ...targets,
    ...onFloor,
    place(Mc_BabystandinS1, { x: 377.8, y: 284.6, scale: 0.655 }).as('baby4').during(PLAY),
    place(MIRELWALK, { x: 342.1, y: 253.6, mirror: true }).during(WALK_OUT),
    place(bodyBabyfrontwalk, { x: 410.9, y: 269.2, scale: 0.165 })
      .during([44, ARRIVED - 1])
      .wait(44)
      .to(56, { x: 408.5, y: 276.2, scale: 0.24 })
      .to(74, { x: 404.9, y: 286.7, scale: 0.34 }),
    place(Mc_Babystanding34ins1, { x: 637.9, y: 280.6, scale: 0.648, mirror: true }).as('baby2').during(PLAY),
    place('_460', { x: -43, y: 373, scale: 1.239 }).during(YARD),
    place(Mc_Baby34inS1, { x: 200.5, y: 305.8, scale: 0.701, skew: [-7, 173] })
      .as('baby1')
      .during(PLAY),
    ...highChair().map((part) => part.during(PLAY)),
    ...onTable,
    place(unclegoingout, { x: 114.6, y: 221.3 }).as('uncle2').during(PLAY),
    place(Mc_Tractor, { x: 164.8, y: 318.1, scale: 0.945 }).as('tractor').during(YARD),
    ...onShelf,
    place(tableonst1, { x: 446.7, y: 336.3, pivot: [222.4, 82.6] }).during(ROOM),
    place(Mc_BabystandinS1copy2, { x: 405.7, y: 304.6, scale: 0.339 }).as('baby5').during([ARRIVED]),
    place(Mc_Babysitinsofains1, { x: 414.7, y: 190.6, scale: 0.411 }).as('baby3').during(PLAY),
    place(Mc_UnclesittinginS1, { x: 540, y: 219.3, scale: 0.628, mirror: true }).as('uncle1').during(PLAY),
    place('_bg01').during(ROOM),
    place('bg04', { x: -6, y: -5, scale: 1.02 }).during(YARD),
  ],
  scripts: {
    0: (scene) => scene.stop(),
    44: (scene, game) => {
      scene.tractor.gotoAndStop('uncle');
      game.playSound('TractorMSound', true).volume = 0.3;
    },
    [ARRIVED]: (scene, game) => {
      scene.stop();
      scene.tractor.gotoAndStop('uncle');
      game.atTractor();
    },
  },
});
