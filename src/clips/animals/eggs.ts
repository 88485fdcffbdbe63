import { clip, place } from '../clip.ts';
import { ends } from '../scripts.ts';
import { EGG } from '../shared/animal-leaves.ts';

type Shell = '_435' | '_436' | '_437' | '_438' | '_439';

/** The egg that will hatch, whole. */
export const EGGbreak = clip({
  layers: [place('_436', { x: -41, y: -50, scale: 0.597 }), place('_435', { x: -70, y: -47, scale: 0.604 })],
});

const small = { scale: [0.084, 0.062], skew: [-142.7, 22.5] } as const;

/** A piece of its shell jumps off and falls, and it opens. */
export const eggbreaking = clip({
  frames: 10,
  layers: [
    place('_436', { ...small, x: -18.7, y: 5.4 })
      .set(3, { x: -18, y: 3.8, skew: [-134.5, 30.7] })
      .set(6, { x: -17.3, y: 2.2, skew: [-126.2, 38.8] })
      .set(9, { x: -16.6, y: 0.5, skew: [-118, 47] }),
    place('_435', { ...small, x: -22.2, y: 3.6 })
      .set(3, { x: -25, y: -4.4 })
      .set(6, { x: -53, y: -3.1 })
      .set(9, { x: -67.6, y: 10 }),
  ],
});

export const eggbreakingcopy = clip({
  layers: [
    place('_435', { ...small, x: -23.2, y: 0.9 }),
    place(EGG, { x: 7.7, y: 4.9, scale: [0.127, 0.116], skew: [-40.4, 161.3] }),
    place('_436', { ...small, x: -16.5, y: 0.8, skew: [-120.7, 44.5] }),
    place(EGG, { x: 0.8, y: -3.8, scale: [0.101, 0.139], skew: [-69.3, 123.9] }),
  ],
});

const SHELLS: readonly (readonly [shell: Shell, x: number, y: number, scale: number, skew: number])[] = [
  ['_437', -4.9, 0, 0.048, -37.2],
  ['_439', 2.5, -1.7, 0.082, -14.2],
  ['_438', -20, -0.1, 0.073, -52.2],
  ['_437', 13.3, -4.5, 0.048, -37.2],
  ['_439', 20.6, -6.2, 0.082, -14.2],
  ['_438', -1.9, -4.6, 0.073, -52.2],
  ['_437', 2.6, -9, 0.042, -2],
  ['_439', 8.7, -6.4, 0.072, 21],
  ['_438', -8.1, -16.8, 0.065, -17],
];
/** What three ducklings leave behind. */
export const mc_eggcracked_sghdjfj = clip({
  layers: [
    ...SHELLS.map(([shell, x, y, scale, turn]) => place(shell, { x, y, scale, mirror: true, turn })),
    place('_435', { x: -22.7, y: -3.8, scale: [0.101, 0.075], skew: [-157.5, 22.5] }),
  ],
});

export const mc_eggdispar123_s = clip({
  frames: 15,
  layers: [place(mc_eggcracked_sghdjfj).to(14, { alpha: 0 })],
  scripts: {
    14: ends('eggDisappeared'),
  },
});
