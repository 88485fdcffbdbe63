import { clip, place } from '../clip.ts';
import { Eyefrontblink } from './baby-eyes-front.ts';
import { lowBunches } from './baby-front.ts';
import { Symbol9, Symbol24 } from './baby-leaves.ts';
import { EYES, ORDER, turned } from './baby-turned.ts';

// Mirel in her hat as she is carried about the yard.

const frontEyes = (frame: number) => place(Eyefrontblink, { x: 3.1, y: -52.2, scale: 0.887 }).during([frame, frame]);

export const Symbol36 = clip({
  frames: 3,
  layers: [
    frontEyes(0),
    place('Bitmap6', { x: -74.6, y: -146.6, scale: 0.314 }).during([0, 0]),
    frontEyes(1),
    place('Bitmap12', { x: -78.3, y: -147.6, scale: 0.362 }).during([1, 1]),
    place(lowBunches, { x: 0.4, y: -67.7, scale: 0.615 }).during([0, 1]),
    place(EYES.plain[0], { x: -36.8, y: -40.6, scale: [0.581, 0.619], skew: [-9.1, -6.2] }).during([2]),
    place(EYES.plain[1], { x: 11.2, y: -41.9, scale: [0.668, 0.651], skew: [1.9, -178.1] }).during([2]),
    place(Symbol24, { x: 62.4, y: -35.5, scale: 0.5, turn: 8 }).during([2]),
    place('Bitmap14', { x: -96.5, y: -153.6, scale: 0.406 }).during([2]),
    place(Symbol9, { x: -63.2, y: -43.9, scale: 0.48, turn: -11 }).during([2]),
  ],
  scripts: { 0: (baby) => baby.stop() },
});

const parts = turned(EYES.plain, 0);
export const Symbol37 = clip({
  layers: [place(clip({ layers: ORDER.map((part) => parts[part]) }), { x: 1.8, y: -7.1, scale: 0.5 })],
});
