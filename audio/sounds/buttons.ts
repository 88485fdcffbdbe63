// Taps on buttons and small things that snap.

import { glockenspiel, marimba } from '../synth/instruments.ts';
import { curve, hit, mix, scale, silence } from '../synth/signal.ts';
import { tone } from '../synth/sources.ts';
import { thud } from '../synth/textures.ts';
import { EFFECT, once, QUIET } from './kinds.ts';

// A wooden "pop" that hops upwards.
export const ClickSound = once(QUIET, () => {
  const pop = scale(tone(0.09, curve([0, 420], [0.05, 780]), [1, 0.25]), hit(0.004, 0.09));
  const bar = scale(marimba(784), curve([0.02, 1], [0.2, 0]));
  return mix(mix(silence(0.2), pop), bar, 0, 0.35);
});

// The lamp: a switch, then a warm little glow.
export const SwichonSound = once(QUIET, () => {
  const out = silence(0.75);
  mix(out, thud(620, 0.04), 0, 0.6);
  mix(out, thud(880, 0.05), 0.05, 0.8);
  return mix(out, glockenspiel(1046.5), 0.08, 0.3);
});

// Something is put down: a soft knock and a smaller one after it.
export const DropSound = once(EFFECT, () => {
  const out = silence(0.32);
  mix(out, thud(240), 0, 1);
  return mix(out, thud(300, 0.1), 0.13, 0.35);
});

// The uncle comes into view: a run upwards, as of a small harp of wood.
export const AppearSound = once(EFFECT, () => {
  const out = silence(1);
  [523.3, 659.3, 784, 1046.5, 1318.5].forEach((pitch, i) => {
    mix(out, marimba(pitch), i * 0.07, 0.6 + i * 0.1);
  });
  return mix(out, glockenspiel(1568), 0.35, 0.4);
});
