import { clip, place, tint } from '../clip.ts';
import { backnest, uppernest } from './animal-leaves.ts';
import { Mc_Tap } from './farm-props.ts';
import {
  bottompart,
  frontpart01,
  grass2frgggh,
  Landpatchcopy,
  nmcykv,
  nmcykvsasa,
  sidepart,
  tent,
} from './scenery-leaves.ts';

// What stands in the yard, in the levels as on the title and the win screen.

/** Where it stands in the levels. */
export const HEN_HOUSE = { x: 721.9, y: 303.1 } as const;
/** Before the nests, and behind them. */
export const henHouseFront = clip({
  layers: [place(frontpart01, { x: 1.8, y: 8.6 }), place(tent, { x: 0.6, y: -89.8 })],
});
export const henHouseBack = clip({ layers: [place(sidepart, { x: -66.2, y: -53.9 }), place(bottompart)] });
export const henHouse = clip({
  layers: [
    place(henHouseFront),
    place(uppernest, { x: 20.2, y: 48.4 }),
    place(backnest, { x: 23.1, y: 39.8 }),
    place(uppernest, { x: -42.1, y: 11.6 }),
    place(backnest, { x: -39.3, y: 3 }),
    place(henHouseBack),
  ],
});

const lighter = tint([0.9, 0.9, 0.9, 1], [25.5, 25.5, 25.5, 0]);

/** In front of the cow's bucket. */
export const cowFence = clip({
  layers: [
    ...[
      { x: 84.3, y: 26.1 },
      { x: 50.9, y: 29.5 },
      { x: 13.6, y: 33.4 },
    ].map((post) => place(nmcykv, { ...post, scale: 1.051 }).cached([-5, -34, 12, 71], lighter)),
    place('_256', { x: 1, y: 30.9, scale: 0.511, skew: [0, -0.5] }),
    place('_256', { scale: 0.511, skew: [0, 0.4] }),
  ],
});

/** In front of the sheep. */
export const sheepkup1 = clip({
  layers: [
    ...[
      { x: 89.1, y: -7.3 },
      { x: 47.3, y: -3 },
      { x: 5, y: 1 },
      { x: -36.5, y: 5.2 },
      { x: -83.4, y: 9.3 },
    ].map((post) => place(nmcykvsasa, { ...post, scale: 1.145 })),
    place('_231', { x: -130.5, y: 0.9, turn: -1 }),
    place('_231', { x: -130, y: -32 }),
  ],
});

/** The grass under the sheep. */
export const sheepMeadow = clip({
  layers: [
    ...[
      { x: 62, y: 318 },
      { x: 100, y: 312 },
      { x: 130, y: 330 },
      { x: 75, y: 352 },
      { x: 118, y: 356 },
    ].map((tuft) => place(grass2frgggh, { ...tuft, scale: [0.3, 0.6] })),
    place(Landpatchcopy, { x: -22.4, y: 331.5, scale: [0.377, 1.497], skew: [83.9, 26] }),
  ],
});

/** In front of the pig. */
export const pigFence = clip({
  layers: [
    place('_255', { x: 455.3, y: 186, scale: [0.29, 0.259] }),
    place('Bitmap33', { x: 457.3, y: 192.8, scale: 0.5 }),
    place('_255', { x: 537, y: 235, scale: 0.347 }),
    ...[
      { x: 573.7, y: 268.7 },
      { x: 604.2, y: 265 },
      { x: 636.8, y: 261 },
      { x: 667.2, y: 257.8 },
    ].map((post) => place(nmcykv, { ...post, scale: [0.937, 1.116] })),
    place('_256', { x: 547, y: 233, scale: 0.594 }),
    place('_256', { x: 546.9, y: 264.3, scale: 0.594 }),
  ],
});

/** The tap with its pipe over the trough. */
export const waterTap = clip({
  layers: [
    place(Mc_Tap, { x: 118, y: 357, scale: 0.98, held: 0 }),
    place('_331', { x: 57.9, y: 352.7, scale: 0.347 }),
    place('_330', { x: 57.9, y: 352.7, scale: 0.35 }),
    place('_332', { x: -10.1, y: 412.7 }),
  ],
});
