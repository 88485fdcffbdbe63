import type { SoundId } from '../../generated/sounds.ts';
import { clip, type Layer } from '../clip.ts';
import type { Ending } from '../game.ts';
import { ends, plays, type Scripts } from '../scripts.ts';
import { Eyefrontblink, Eyefrontblinklookathat } from './baby-eyes-front.ts';
import { type Figure, figure, HANGING, HAT, HEAD, rightArm, speaker, tilt } from './baby-figure.ts';
import { type Speech, speech } from './balloon.ts';
import { reach } from './reach.ts';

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

/** Her hand on her heart, she looks up at her uncle and answers him. `table` lies before her. */
export function answering(balloon: Omit<Speech, 'pages'>, word: SoundId, ending: Ending, table: readonly Layer[] = []) {
  const parts = speaker(Eyefrontblink, [12, 46]);
  const lookingUp = figure(HAT, Eyefrontblinklookathat, 1).eyes;
  const leaning = tilt(7.4, 3.4);
  for (const part of HEAD) parts[part].away([0, 8], [49, 57], leaning[part]);
  lookingUp.away([0, 8], [49, 57], leaning.eyes);
  reach(rightArm(parts), { 0: 'rest', 8: [26, 62], 49: [26, 62], 57: 'rest' });
  parts.rightHand.poses({ 8: 10, 57: 0 });
  // Her eyes move in a blink.
  parts.eyes.from({ once: 1 }).during([0, 7], [57]);
  lookingUp.from({ held: 1 }).set(49, { once: 1 }).during([8, 56]);
  const says: Speech = { ...balloon, pages: [{ opens: [0, 8], closes: [49, 57] }] };
  const scripts: Scripts = {
    16: plays(word),
    57: ends(ending),
  };
  return talk(parts, { frames: 58, says, scripts }, ...table, lookingUp);
}
