import { clip, Mask, place } from '../clip.ts';
import { Eyefrontblink } from './baby-eyes-front.ts';
import { DRESSED, figure, HEAD, type Outfit } from './baby-figure.ts';

/** Mirel's head and shoulders in the thought bubbles, inside a cloud. */
export function babyPortrait(outfit: Outfit) {
  const parts = figure(outfit, Eyefrontblink, 1);
  parts.eyes.from({ held: 0 });
  const cloud = new Mask('M-56-80H56V14C52 27 40 36 28 32C18 39 4 38-3 33C-13 39-28 37-33 31C-46 33-54 25-56 14Z');
  const bust = clip({ layers: [...HEAD, ...DRESSED].flatMap((part) => parts[part] ?? []) });
  return clip({ layers: [place(bust, { x: 0.3, scale: 0.4 }).within(cloud)] });
}
