import { clip, place } from '../clip.ts';
import type { Game } from '../game.ts';
import { ends, heard } from '../scripts.ts';
import { spongecopy } from '../shared/prop-leaves.ts';
import { Symbol82 } from '../shared/scenery-leaves.ts';
import { mc_uncleeyeblinkclosemirel, mc_uncleeyeblinklookatmirel } from '../shared/uncle-face.ts';
import { putAway, stepping, workingUncle } from '../shared/uncle-working.ts';

// The uncle cleans the cow: with the brush, with soap and with the sponge.

/** By her side. */
const COW = { x: 2, y: 67.7, scale: 0.875 };

const HIGH = [-30, -66, 45] as const;
const LOW = [-25, -16, 40] as const;
const ON_HER_BACK = [-46, -54, 62] as const;

const brushing = workingUncle({
  frames: 75,
  right: {
    0: [10, -22, 30],
    9: [10, -22, 30],
    14: [-10, -30, 40],
    19: HIGH,
    28: LOW,
    37: HIGH,
    46: LOW,
    55: HIGH,
    60: [-15, -20, 30],
    65: [25, -12, 0],
    74: 'rest',
  },
  left: { 0: 'rest', 9: 'rest', 19: ON_HER_BACK, 55: ON_HER_BACK, 65: 'rest' },
  palms: { right: { 0: 10, 60: 0 }, left: { 14: 0, 60: 3 } },
  looks: [mc_uncleeyeblinklookatmirel, 19, 64],
  head: { 9: 0, 19: -8, 28: -14, 37: -6, 46: -14, 55: -6, 65: 0 },
});

/** A patch of mud crumbles off the cow. */
const crumbles = (patch: 'm1' | 'm2' | 'm3' | 'm4') => (_: unknown, game: Game) =>
  game.currentStep.cow.c1[patch].gotoAndPlay(1);

export const mc_unclerubbingwithbrush = clip({
  frames: 75,
  layers: stepping(brushing, {
    to: COW,
    frames: [9, 65, 74],
    leans: { 9: 0, 19: 4, 28: 10, 37: 4, 46: 10, 55: 4, 65: 0 },
  }),
  scripts: {
    19: (uncle, game) => {
      game.playSound('MudRemove');
      crumbles('m1')(uncle, game);
    },
    28: crumbles('m2'),
    37: crumbles('m3'),
    46: crumbles('m4'),
    60: (_, game) => {
      game.currentStep.brush.visible = true;
      game.stopSound('MudRemove');
    },
    74: ends('brushDone'),
  },
});

/** The bottle of soap. A puff comes out of it and is gone again. */
export const Mc_Shampoocopy2 = clip({
  frames: 13,
  layers: [
    place(Symbol82, { x: 5.7, y: -19.1 }).through({
      3: { x: 20, y: -15.9, scale: 10.65, turn: -7.3 },
      4: { x: 22.8, y: -15.2, scale: 13.86, turn: -9.8 },
      5: { x: 26.9, scale: 17.08, turn: -12.3 },
      6: { x: 41.9, y: -21, scale: 20.31, turn: -15 },
      8: { x: 30.4, y: -19, scale: 13.87, turn: -9.8 },
      12: { x: 5.8, y: -19.4, scale: 1.02, turn: 0 },
    }),
    place('_279', { x: 6.5, y: -23, scale: 0.355, mirror: true }),
  ],
});

const SQUEEZES = [16, 29, 42];
const SPRAYS = [-28, -42, 45] as const;
const SQUEEZED = [-25, -40, 45] as const;

/** He sprays three times and puts the bottle away. */
const spraying = workingUncle({
  frames: 72,
  right: {
    0: [12, -26, 70],
    9: [12, -26, 70],
    16: SPRAYS,
    22: SQUEEZED,
    28: SPRAYS,
    35: SQUEEZED,
    41: SPRAYS,
    47: SQUEEZED,
    54: SPRAYS,
    62: 'rest',
  },
  holds: [
    putAway(place(Mc_Shampoocopy2, { held: 0 }).set(16, { synched: 0 }).set(54, { held: 12 }), 57, {
      x: 36,
      y: 8,
      pivot: [0, 6],
      mirror: true,
      turn: -70,
    }),
  ],
  palms: { right: { 0: 1, 55: 0 } },
  looks: [mc_uncleeyeblinkclosemirel, 16, 61],
  head: { 9: 0, 16: -8, 54: -8, 62: 0 },
});

export const mc_uncledrop_soap_on_cow111 = clip({
  frames: 72,
  layers: stepping(spraying, { to: COW, frames: [9, 62, 71], leans: { 9: 0, 16: 4, 54: 4, 62: 0 } }),
  scripts: {
    ...heard(
      'SpraySound',
      SQUEEZES.map((start) => [start, start + 12]),
    ),
    22: (_, game) => {
      const { soap_drop } = game.currentStep;
      soap_drop.visible = true;
      soap_drop.gotoAndStop(3);
    },
    71: ends('soapDropped'),
  },
});

const rubbing = workingUncle({
  frames: 101,
  right: {
    0: [10, -22, 30],
    7: [10, -22, 30],
    12: [-10, -30, 50],
    17: HIGH,
    28: [-30, -40, 45],
    37: LOW,
    46: HIGH,
    56: LOW,
    65: HIGH,
    84: HIGH,
    89: [-10, -30, 50],
    94: [10, -22, 30],
    100: 'rest',
  },
  left: { 0: 'rest', 7: 'rest', 17: ON_HER_BACK, 84: ON_HER_BACK, 94: 'rest' },
  holds: [putAway(place(spongecopy), 97, { x: 28, y: 11, scale: [0.74, 0.98], turn: 7 })],
  palms: { left: { 12: 0, 89: 3 } },
  looks: [mc_uncleeyeblinklookatmirel, 17, 93],
  head: { 7: 0, 17: -6, 37: -14, 46: -6, 56: -14, 65: -6, 84: -6, 94: 0 },
});

export const mc_unclerubbingwithsponge = clip({
  frames: 101,
  labels: { startRub: 17 },
  layers: stepping(rubbing, {
    to: COW,
    frames: [7, 94, 100],
    leans: { 7: 0, 17: 4, 37: 11, 46: 4, 56: 11, 65: 4, 84: 4, 94: 0 },
  }),
  scripts: {
    16: (_, game) => game.startedRubbing(),
    // He goes on until Mirel has shut the tap.
    74: (uncle, game) => {
      if (!game.tapDone) uncle.gotoAndPlay('startRub');
    },
    100: ends('spongeDone'),
  },
});
