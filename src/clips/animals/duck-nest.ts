import { clip, type Placing, place } from '../clip.ts';
import { states } from '../families.ts';
import { ends, type Scripts } from '../scripts.ts';
import { EGG, Symbol85, Symbol117 } from '../shared/animal-leaves.ts';
import { Mc_duckflying, Mc_ducknormal_1 } from './ducks.ts';

// The duck's nest in the second level, and her flights from and to it.

const SEAT = { x: -2.9, y: -8.2, scale: 1 };
const RIM = { x: -48.9, y: 2.8, scale: 0.945 };
/** Where the duck of the yard starts and ends. */
const DOORWAY = { x: -45.1, y: 16.7, scale: 0.945 };
/** Past the open door. */
const OUTSIDE = { x: -49.1, y: 64.7, scale: 0.945 };
const POND = { x: -74.9, y: 113.8, scale: 0.945 };

function flight(from: Placing, way: Readonly<Record<number, Placing>>, done: Scripts[number], mirror = false) {
  const last = Math.max(...Object.keys(way).map(Number));
  return clip({
    frames: last + 1,
    layers: [place(Mc_duckflying, { ...from, mirror, synched: 0 }).through(way)],
    scripts: { [last]: done },
  });
}

export const duckflytowardspond = flight(SEAT, { 5: RIM, 9: OUTSIDE, 12: POND }, (duck, { currentStep }) => {
  duck.stop();
  currentStep.nest_h.gotoAndStop('go_out');
  currentStep.pond.gotoAndStop('splash');
  currentStep.nest_d.gotoAndStop('empty');
});
export const duckflytowardspondcopy = flight(POND, { 6: OUTSIDE, 17: RIM, 26: SEAT }, ends('duckBackInNest'), true);
export const duckflytowardspondcopy2 = flight(
  DOORWAY,
  { 3: RIM, 9: SEAT },
  (duck, { currentStep }) => {
    duck.stop();
    currentStep.nest_d.gotoAndStop('normal');
  },
  true,
);
export const duckflytowardspondcopy3 = flight(SEAT, { 8: RIM, 11: DOORWAY }, ends('duckGoingToEat'));

/** Back, left and right. */
const EGGS = [
  { x: 1.4, y: 8.2, scale: [0.101, 0.139], skew: [-69.3, 123.9] },
  { x: -9.9, y: 15.4, scale: [0.138, 0.102], skew: [-142.7, 22.5] },
  { x: 8.3, y: 16.9, scale: [0.127, 0.116], skew: [-40.4, 161.3] },
] as const;

/** The nest with some eggs, the duck who sits in it or the one who flies. */
const nest = (eggs: number, sits = false, flies?: typeof duckflytowardspond) =>
  clip({
    layers: [
      ...(flies ? [place(flies)] : []),
      place(Symbol85, { x: -0.4, y: 19.6 }),
      ...(sits ? [place(Mc_ducknormal_1, SEAT)] : []),
      ...EGGS.slice(0, eggs)
        .reverse()
        .map((egg) => place(EGG, egg)),
    ],
  });
export const Mc_Duck = states(
  [
    ['empty', nest(2)],
    ['with_egg', nest(3)],
    ['sit_no_egg', nest(0, true)],
    ['run_no_egg', nest(2, false, duckflytowardspond)],
    ['run_with_egg', nest(3, false, duckflytowardspondcopy3)],
    ['go_from_pond', nest(2, false, duckflytowardspondcopy)],
    ['sit_on_egg', nest(3, false, duckflytowardspondcopy2)],
    ['normal', nest(3, true)],
  ],
  {},
  [place(Symbol117, { x: -0.9, y: 12.7 })],
);
