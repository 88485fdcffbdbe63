import {
  Mc_Sheepdrinkingwater,
  Mc_Sheeplookingherethere,
  Mc_Sheepnormal,
  Mc_Sheepnormalcopy2,
  SHORN,
  sheep,
} from '../animals/sheep.ts';
import { clip, type Layer, type Placing, place } from '../clip.ts';
import { states } from '../families.ts';
import { ends, heard, plays, type Scripts, stops } from '../scripts.ts';
import { wool } from '../shared/animal-leaves.ts';
import { BACK, FLANK, LEAN, LIFT, REST, type Strokes, shearingUncle } from './uncle-shears.ts';

// The uncle shears the sheep in its pen: with every stroke of the clipper a tuft of wool falls to the ground.

/** The heap, front to back, where the fence doesn't hide it. The one that the game shows afterwards lies in the same place. */
export const HEAP = [
  { x: 85.8, y: 8.3, scale: [0.587, 0.696], turn: -6 },
  { x: 94.5, y: 22.3, scale: [0.587, 0.696], turn: -6 },
  { x: 67.2, y: 21.4, scale: [0.629, 0.601], turn: 4.4 },
  { x: 57.2, y: 8.9, scale: [0.629, 0.601], turn: 4.4 },
] as const;
const [THIRD, FIRST, SECOND, FOURTH] = HEAP;

/** A tuft gathers before the clipper, from small to large. */
const ON_BACK = [
  { x: -36.3, y: -14.5, scale: [0.17, 0.14], turn: -20.3 },
  { x: 0.6, y: 4.7, scale: [0.49, 0.58], turn: -34.2 },
] as const;
const ON_FLANK = [
  { x: -12.8, y: -8, scale: [0.17, 0.14], turn: -55.5 },
  { x: -11.3, y: 20.7, scale: [0.52, 0.5], turn: -9.3 },
] as const;

/** It gathers from the first of these frames to the second, and lies on its place in the heap on the third. */
type Tuft = readonly [
  from: typeof ON_BACK | typeof ON_FLANK,
  frames: readonly [gathers: number, falls: number, lies: number],
  to: Placing,
];
const softly = (part: number) => part * part * (3 - 2 * part);
const falling = (tufts: readonly Tuft[]) =>
  tufts.map(([[small, large], [gathers, falls, lies], to]) =>
    place(wool, small).during([gathers, lies]).wait(gathers).to(falls, large).to(lies, to, softly),
  );

interface Shearing {
  readonly strokes: Strokes;
  readonly tufts: readonly Tuft[];
  readonly heap: readonly Layer[];
  readonly scripts: Scripts;
  readonly sheared?: readonly Layer[];
}

function shearing({ strokes, tufts, heap, scripts, sheared = Object.values(sheep()) }: Shearing) {
  const uncle = shearingUncle(strokes);
  return clip({
    frames: Math.max(...Object.keys(strokes).map(Number)) + 1,
    layers: [...heap, ...falling(tufts), ...uncle.front, ...sheared, ...uncle.behind],
    scripts,
  });
}

const starts = plays('WoolMachine');
const wholeHeap = () => HEAP.map((tuft) => place(wool, tuft));

export const Mc_woolremovingfromsheep = shearing({
  strokes: {
    ...{ 0: REST, 7: LEAN, 34: BACK, 43: LIFT, 52: LIFT, 82: FLANK, 92: LIFT, 100: LIFT, 107: REST },
    ...{ 116: LEAN, 146: BACK, 155: LIFT, 165: LIFT, 194: FLANK, 204: REST },
  },
  tufts: [
    [ON_BACK, [0, 34, 51], FIRST],
    [ON_FLANK, [52, 82, 102], SECOND],
    [ON_BACK, [107, 146, 164], THIRD],
    [ON_FLANK, [165, 194, 204], FOURTH],
  ],
  heap: [place(wool, THIRD).during([165]), place(wool, FIRST).during([52]), place(wool, SECOND).during([103])],
  scripts: {
    52: starts,
    107: starts,
    165: starts,
    204: (shorn, game) => {
      shorn.stop();
      game.currentStep.sheep.gotoAndStop('wool_loop');
    },
  },
});

/** He goes on for as long as the story needs. */
export const Mc_woolremovingfromloop = shearing({
  strokes: {
    ...{ 0: REST, 7: LEAN, 33: BACK, 42: LIFT, 49: LIFT, 77: FLANK, 87: LIFT, 95: LIFT, 102: REST },
    ...{ 111: LEAN, 141: BACK, 150: LIFT, 160: LIFT, 189: FLANK, 199: REST },
  },
  tufts: [
    [ON_BACK, [0, 33, 48], FIRST],
    [ON_FLANK, [49, 77, 93], SECOND],
    [ON_BACK, [102, 141, 159], THIRD],
    [ON_FLANK, [160, 189, 199], FOURTH],
  ],
  heap: wholeHeap(),
  scripts: {
    6: stops('WoolMachine'),
    ...heard('WoolMachine', [
      [7, 48],
      [49, 101],
      [102, 159],
      [160, 199],
    ]),
  },
});

const woolly = sheep();
/** The last of the coat comes off. */
export const Mc_woolremovingfromsheephair = shearing({
  strokes: { 0: REST, 7: LEAN, 33: BACK, 42: REST, 48: REST },
  tufts: [[ON_BACK, [0, 33, 48], FIRST]],
  heap: wholeHeap(),
  scripts: { 48: ends('woolDone1') },
  sheared: Object.values(woolly).flatMap((part) =>
    part === woolly.body ? [part.to(42, { alpha: 0 }), sheep(undefined, SHORN).body] : part,
  ),
});

/** The sheep of the third level. */
export const Mc_Sheepins3 = states(
  [
    ['normal', Mc_Sheepnormal],
    ['look', Mc_Sheeplookingherethere],
    ['drink', Mc_Sheepdrinkingwater],
    ['wool', Mc_woolremovingfromsheep],
    ['normal1', Mc_Sheepnormalcopy2],
    ['wool_loop', Mc_woolremovingfromloop],
    ['wool_remove', Mc_woolremovingfromsheephair],
  ],
  { y: 0.2 },
  [place('_67', { x: -60, y: 17, scale: [0.33, 0.487], skew: [0, 11.6] })],
  (label, game) => {
    if (label === 'normal1') game.stopSound('WoolMachine');
  },
);
