import { clip, type Layer } from '../clip.ts';
import type { Scripts } from '../scripts.ts';
import { type Figure, HANGING } from './baby-figure.ts';
import { type Speech, speech } from './balloon.ts';

interface Talk {
  readonly frames: number;
  readonly says: Speech;
  readonly scripts?: Scripts;
}

/** Mirel talks, seen from the front. `more` lies before her. */
export const talk = (parts: Figure, { frames, says, scripts = {} }: Talk, ...more: Layer[]) =>
  clip({ frames, layers: [speech(says), ...more, ...HANGING.flatMap((part) => parts[part] ?? [])], scripts });

/** Where the balloon of a short phrase grows to. */
export const ABOVE_HER = {
  small: { x: 120, y: -148.7, scale: 0.235, mirror: true },
  large: { x: 252.7, y: -198.6, scale: 0.95 },
} as const;
