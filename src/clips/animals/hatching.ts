import { clip, place } from '../clip.ts';
import { ends, plays } from '../scripts.ts';
import { backnest, EGG, uppernest } from '../shared/animal-leaves.ts';
import { babyduck, babyducknormal } from './ducklings.ts';
import { layingegg, Mc_ducknormal_1 } from './ducks.ts';
import { EGGbreak, eggbreaking, eggbreakingcopy, mc_eggcracked_sghdjfj, mc_eggdispar123_s } from './eggs.ts';

/** A whole egg, out of which a duckling breaks. */
export const EGGcopy = clip({
  frames: 15,
  layers: [
    place('_438', { x: -20, y: -73, scale: 0.543 })
      .during([4])
      .wait(4)
      .to(13, { x: 59.5, y: -66.7, scale: [0.694, 0.555], skew: [34.2, 26.7] }),
    place('_437', { x: -58, y: -32, scale: 0.355 }).during([4]).wait(4).to(13, { x: -16.7, y: -16.1 }),
    place('_439', { x: -73, y: -83, scale: 0.604 }).during([4]).wait(4).to(13, { x: -53.9, y: 21.9, turn: -23 }),
    place(babyduck, { x: -33.4, y: -41.1, scale: [0.711, 0.809], skew: [-37.7, 141.8] })
      .during([4, 12])
      .wait(4)
      .to(7, { scale: [0.853, 0.971] })
      .to(10, { x: -36.7, y: -47.4, scale: [1.032, 1.175] }),
    place(babyducknormal, { x: -34.9, y: -98.3, scale: [1.332, 1.493], skew: [-37.7, 152.5] }).during([13]),
    place('_377', { x: -69, y: -50 }).during([0, 3]),
  ],
});

/** Three ducklings hatch, one after the other, as soon as it plays. */
export const eggbreakingcopy2 = clip({
  frames: 72,
  layers: [
    place('_436', { x: -15.3, y: 1, scale: [0.08, 0.058], skew: [-129.3, 50.7] }).during([0, 4]),
    place('_438', { x: -11, y: 0, scale: 0.073, skew: [-52.2, 127.8] })
      .during([5])
      .wait(5)
      .to(14, { x: -19.9, y: 2.8 }),
    place('_437', { x: -9, y: 1, scale: 0.048, skew: [-37.2, 142.8] })
      .during([5])
      .wait(5)
      .to(14, { x: -4.8, y: 3 }),
    place('_439', { x: -5.4, y: -6.7, scale: 0.082, skew: [-14.2, 165.8] })
      .during([5])
      .wait(5)
      .to(14, { x: 2.6, y: 1.3 }),
    place(babyduck, { x: -8.5, y: -1, scale: 0.093 }).during([5, 13]).wait(5).to(14, { x: -12.7, y: -5, scale: 0.171 }),
    place(babyducknormal, { x: -12.7, y: -5, scale: 0.171 }).during([14]),
    place(EGGcopy, { x: 7.7, y: 4.9, scale: [0.127, 0.116], skew: [-40.4, 161.3], held: 0 }).set(24, { once: 0 }),
    place(EGGcopy, { x: 0.8, y: -3.8, scale: [0.101, 0.139], skew: [-69.3, 123.9], held: 0 }).set(44, {
      x: -3.2,
      y: -3.3,
      scale: [0.11, 0.13],
      skew: [-23.9, 173.5],
      once: 0,
    }),
    place('_435', { x: -23.3, y: 0.7, scale: [0.084, 0.062], skew: [-142.7, 22.5] }),
  ],
  scripts: {
    0: (eggs) => eggs.stop(),
    14: plays('BabyDuck'),
    71: ends('duckingCame'),
  },
});

/** The duck's nest in the third level. */
export const Mc_Duckins3 = clip({
  frames: 13,
  labels: {
    blank: 0,
    with_egg: 1,
    normal: 2,
    sit_with_egg: 3,
    hatching: 4,
    ducking_come_out: 5,
    noraml_ducking: 6,
    normal01: 7,
    normal11: 8,
    normal1: 9,
    normal2: 10,
    normal3: 11,
    disappear: 12,
  },
  layers: [
    place(babyducknormal, { x: 6.3, y: 23.5, scale: 0.238 }).during([9, 11]),
    place(babyducknormal, { x: -21, y: 19.7, scale: 0.238 }).during([10, 11]),
    place(babyducknormal, { x: -6.5, y: 34, scale: 0.238 }).during([11, 11]),
    place(uppernest, { x: -2.8, y: 20.2 }),
    place(Mc_ducknormal_1, { x: -2.9, y: -8.2 }).during([2, 2], [8, 11]),
    place(layingegg, { x: -2.9, y: -8.2 }).during([3, 4]),
    place(babyducknormal, { x: -18.6, y: 7.4, scale: 0.188 }).as('d1').during([6, 6]),
    place(babyducknormal, { x: 0.4, y: 7.2, scale: [0.208, 0.157], skew: [8.6, 1.9] })
      .as('d2')
      .during([6, 6]),
    place(babyducknormal, { x: -9.8, y: -4.2, scale: [0.188, 0.174], skew: [13, 20.4] })
      .as('d3')
      .during([6, 6]),
    place(EGG, { x: 2.1, y: 7.8, scale: [0.111, 0.153], skew: [-69.3, 123.9] }).during([1, 2]),
    place(EGGbreak, { x: -10.3, y: 15.8, scale: [0.152, 0.113], skew: [-142.7, 22.5] }).during([1, 2]),
    place(EGG, { x: 9.8, y: 17.4, scale: [0.14, 0.128], skew: [-40.4, 161.3] }).during([1, 2]),
    place(eggbreaking, { x: -3.9, y: 12, scale: 1.102 }).during([3, 3]),
    place(eggbreakingcopy, { x: -3.9, y: 12, scale: 1.102 }).during([4, 4]),
    place(eggbreakingcopy2, { x: -4.6, y: 12.9, scale: 1.102 }).as('d4').during([5, 5]),
    // The child clears them away before the duck comes back.
    place(mc_eggcracked_sghdjfj, { x: -6.7, y: 18.9 }).during([6, 7]),
    place(mc_eggdispar123_s, { x: -7, y: 16.8 }).during([12]),
    place(backnest, { y: 11.7 }),
  ],
  scripts: { 0: (nest) => nest.stop() },
});
