import { poses } from '../families.ts';
import { saying } from '../shared/balloon.ts';

/** What Mirel says in the third level, one phrase a frame. */
export const tex007copy2 = poses(3, {
  0: saying('okInWideBalloon', [16.7, -2], { x: 16.7, y: -2.2, scale: [1.884, 1.784], skew: [0, 179.4] }),
  1: saying('soCute', [16.7, -5], { x: 16.7, y: -2.2, scale: [1.884, 1.784], skew: [0, 179.4] }),
  2: saying('seeTheDucks', [18.3, 40], { x: 18.3, y: 64.6, scale: [1.884, 1.784], skew: [0, 179.4] }),
});
