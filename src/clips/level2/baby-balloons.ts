import { clip, place } from '../clip.ts';
import { saying } from '../shared/balloon.ts';

// What Mirel says in the yard.

export const tex18 = clip({
  layers: saying('noWater', [356.4, -37], { x: 356.4, y: 5.4, scale: [1.189, 1.355], skew: [0, 0.6] }),
});
/** For the pigpen, where all of her is mirrored. */
export const tex18copy = clip({ layers: [place(tex18, { x: 350.7, y: 1.4, mirror: true })] });
export const tex15 = clip({
  layers: saying('cleanedUp', [-1.3, -18], { x: -1.3, y: 6.5, scale: [1.562, 1.323], skew: [0, 179.4] }),
});
export const tex15copy = clip({
  layers: saying('ok', [-1.3, 3], { x: -1.3, y: 6.5, scale: [1.015, 0.951], skew: [0, 179.4] }),
});
export const tex12 = clip({
  layers: saying('seeTheAnimals', [34.8, -30], { x: 34.8, y: -8, scale: [1.352, 1.243], skew: [0, 179.4] }),
});
