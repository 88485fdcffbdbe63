// Drinking and eating, in time with the bodies' movements.
import { curve, dice, hit, mix, mixLoop, scale, silence, TICK } from '../synth/signal.ts';
import { filter, noise } from '../synth/sources.ts';
import { bubble, gulp, rub } from '../synth/textures.ts';
import { speak } from '../synth/voice.ts';
import { EFFECT, loop, once, QUIET } from './kinds.ts';

const mouth = { size: 1.2, bright: 1, breath: 0.1 };

// A gulp in every 13 ticks, as the drinking baby tilts her head.
export const DrinkSound = loop(EFFECT, () => {
  const out = silence(52 * TICK);
  [1, 1.08, 0.96, 1.04].forEach((size, i) => {
    mixLoop(out, rub(0.2, 700, 1300, { seed: i + 1 }), (13 * i + 1) * TICK, 0.12);
    mixLoop(out, gulp(size), (13 * i + 6) * TICK);
  });
  return out;
});

// The doll's bottle: the same, tiny and slow, two sips in 24 ticks.
export const DollDrink = loop(QUIET, () => {
  const out = silence(48 * TICK);
  [1.7, 1.85, 1.65, 1.95].forEach((size, i) => {
    mixLoop(out, gulp(size), (12 * i + 4) * TICK, i % 2 ? 0.7 : 1);
  });
  return out;
});

/** The crunch of one bite: a handful of small cracks. */
function bite(seed: number) {
  const random = dice(seed);
  const out = silence(0.2);
  for (let i = 0; i < 16; i++) {
    const crack = scale(filter(noise(0.02, seed * 50 + i), 'band', random(900, 2400), 2), hit(0.001, 0.018));
    mix(out, crack, random(0, 0.13) ** 1.2, random(0.5, 1.2));
  }
  return out;
}

// A bite, then "nyam, nyam, nyam"; silent again after 32 ticks.
export const EatSound = loop(EFFECT, () => {
  const out = silence(36 * TICK);
  mixLoop(out, bite(1), 0.01, 1);
  [0.3, 0.62, 0.94].forEach((at, i) => {
    mixLoop(out, bite(i + 2), at, 0.3);
    const nyam = speak(mouth, 'n:50:300 y:40 a:90:320/350 m:100:330/290:.6/.1', i + 1);
    mixLoop(out, nyam, at, 0.28);
  });
  return out;
});

// Soup: a slurp, a swallow, "mmm!"
export const EatSound1 = once(EFFECT, () => {
  const out = silence(1.28);
  mix(out, rub(0.42, 600, 1900, { sharp: 2.5, grain: 0.7 }), 0, 0.8);
  for (let i = 0; i < 7; i++) mix(out, bubble(500 + i * 90, 0.05), 0.05 + i * 0.045, 0.2);
  mix(out, gulp(1.1), 0.48, 0.7);
  return mix(out, speak(mouth, 'm:500:340/430/330:.7/1/.1', 5), 0.72, 0.9);
});

// Three laps of a tongue.
export const LickSound = once(EFFECT, () => {
  const out = silence(0.85);
  [0, 0.27, 0.54].forEach((at, i) => {
    mix(out, rub(0.16, 700, 1700, { seed: i + 1, sharp: 1.8, grain: 0.5 }), at, 0.8);
    mix(out, bubble(620 + 60 * i, 0.07), at + 0.12, 0.5);
  });
  return out;
});

// An egg cracks: a few small cracks, a big one, crumbs.
export const EggCrack = once(EFFECT, () => {
  const out = silence(1);
  const tap = (seed: number) =>
    scale(filter(noise(0.05, seed), 'band', 1500 + 150 * seed, 2.5), curve([0, 1], [0.006, 0.6], [0.045, 0]));
  [
    [0, 0.5],
    [0.2, 0.7],
    [0.27, 0.4],
    [0.5, 1.2],
  ].forEach(([at, strength], i) => {
    mix(out, tap(i), at, strength);
  });
  mix(out, bubble(420, 0.09), 0.5, 0.5);
  return mix(out, bite(9), 0.52, 0.7);
});
