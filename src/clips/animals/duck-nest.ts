import { clip, type Layer, type Placing, place } from '../clip.ts';
import { states } from '../families.ts';
import { ends, type Scripts } from '../scripts.ts';
import { backnest, EGG, uppernest } from '../shared/animal-leaves.ts';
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

const nest = (eggs: number, ...sitting: Layer[]) =>
  clip({
    layers: [
      place(uppernest, { x: -2.8, y: 20.2 }),
      ...sitting,
      ...EGGS.slice(0, eggs)
        .reverse()
        .map((egg) => place(EGG, egg)),
    ],
  });
/** The duck flies in front of the nest. */
const flown = (eggs: number, flight: typeof duckflytowardspond) => clip({ layers: [place(flight), place(nest(eggs))] });
const duck = () => place(Mc_ducknormal_1, SEAT);
export const Mc_Duck = states(
  [
    ['empty', nest(2)],
    ['with_egg', nest(3)],
    ['sit_no_egg', nest(0, duck())],
    ['run_no_egg', flown(2, duckflytowardspond)],
    ['run_with_egg', flown(3, duckflytowardspondcopy3)],
    ['go_from_pond', flown(2, duckflytowardspondcopy)],
    ['sit_on_egg', flown(3, duckflytowardspondcopy2)],
    ['normal', nest(3, duck())],
  ],
  {},
  [place(backnest, { y: 11.7 })],
);
