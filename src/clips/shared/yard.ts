import { clip, place, tint } from '../clip.ts';
import { backnest, uppernest } from './animal-leaves.ts';
import { Mc_Tap } from './farm-props.ts';
import { bottompart, frontpart01, nmcykv, nmcykvsasa, sidepart, tent } from './scenery-leaves.ts';

// What stands in the yard, in the levels as on the title and the win screen.

export const henHouse = clip({
  layers: [
    place(frontpart01, { x: 1.8, y: 8.6 }),
    place(tent, { x: 0.6, y: -89.8 }),
    place(uppernest, { x: 20.2, y: 48.4 }),
    place(backnest, { x: 23.1, y: 39.8 }),
    place(uppernest, { x: -42.1, y: 11.6 }),
    place(backnest, { x: -39.3, y: 3 }),
    place(sidepart, { x: -66.2, y: -53.9 }),
    place(bottompart),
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

/** The tap with its pipe over the trough. */
export const waterTap = clip({
  layers: [
    place(Mc_Tap, { x: 118, y: 357, scale: 0.98, held: 0 }),
    place('_331', { x: 57.9, y: 352.7, scale: 0.347 }),
    place('_330', { x: 57.9, y: 352.7, scale: 0.35 }),
    place('_332', { x: -10.1, y: 412.7 }),
  ],
});
