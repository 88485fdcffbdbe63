// Noises of things, shared by several sounds: bubbles, rubbing, creaking wood, gulps.
import { type Curve, curve, dice, hit, mix, mixLoop, RATE, scale, silence, toLoop } from './signal.ts';
import { filter, noise, tone } from './sources.ts';

/**
 * How long an MP3 frame lasts. Steady noises last a whole number of frames: then even the small errors
 * of the coding meet at the seam, where nothing else would hide a step.
 */
export const FRAME = 0.024;

/** One bubble: a tiny tone that rises as the bubble closes. */
export function bubble(pitch: number, seconds = 0.06) {
  return scale(
    tone(seconds, (t) => pitch * (1 + 5 * t)),
    hit(0.003, seconds),
  );
}

interface Stream {
  /** How many a second, between the pitches `low` and `high`. */
  bubbles: number;
  low: number;
  high: number;
  /** Loudness and pitch of the soft rush under them. */
  rush: number;
  rushPitch: number;
  seed: number;
}

/** A loop of running water: so many bubbles a second between two pitches, over a soft rush. */
export function water(seconds: number, { bubbles, low, high, rush, rushPitch, seed }: Stream) {
  const random = dice(seed);
  const hiss = filter(filter(noise(seconds + 0.3, seed), 'band', rushPitch, 0.5), 'low', 4500);
  const out = scale(toLoop(hiss, seconds), rush);
  for (let i = 0; i < bubbles * seconds; i++) {
    const pitch = low * (high / low) ** random();
    mixLoop(out, bubble(pitch, random(0.03, 0.08)), random(0, seconds), random(0.05, 0.3) * Math.sqrt(low / pitch));
  }
  return out;
}

/** Something rubbed or brushed: noise that swells and fades while its colour moves from one pitch to another. */
export function rub(seconds: number, from: number, to: number, { seed = 1, sharp = 0.8, grain = 0 } = {}) {
  const random = dice(seed);
  let grit = 1;
  const rough = noise(seconds, seed).map((sample) => {
    if (random() < 0.004) grit = random(1 - grain, 1 + grain);
    return sample * grit;
  });
  const colour = curve([0, from], [seconds * 0.6, to], [seconds, from]);
  return scale(
    filter(filter(rough, 'band', colour, sharp), 'low', (t) => 1.7 * colour(t)),
    (t) => Math.sin(Math.PI * Math.min(1, t / seconds) ** 0.7) ** 1.5,
  );
}

/** Wood that sticks and slips: small knocks whose rate follows a curve, ringing in a board. */
export function creak(seconds: number, rate: Curve, { board = 520, seed = 1 } = {}) {
  const random = dice(seed);
  const knocks = silence(seconds);
  for (let t = 0.005; t < seconds; t += random(0.85, 1.15) / rate(t)) {
    knocks[Math.floor(t * RATE)] = random(0.6, 1) * Math.sin((Math.PI * t) / seconds);
  }
  const out = silence(seconds);
  for (const [times, loudness] of [
    [1, 1],
    [2.3, 0.6],
    [3.9, 0.25],
  ])
    mix(out, filter(knocks, 'band', board * times, 9), 0, loudness);
  return scale(out, 20);
}

/** A dull knock on something of a given pitch. */
export function thud(pitch: number, seconds = 0.16) {
  const out = scale(
    tone(seconds, (t) => pitch * (1 + 0.5 * Math.exp(-t * 70)), [1, 0.4, 0.2]),
    hit(0.002, seconds),
  );
  return mix(out, scale(filter(noise(0.03, 4), 'low', pitch * 6), hit(0.001, 0.03)), 0, 0.5);
}

/** A swallow: "glp". `size` above 1 is a smaller throat. */
export function gulp(size = 1) {
  const rise = curve([0, 230 * size], [0.05, 260 * size], [0.13, 520 * size]);
  const out = scale(tone(0.15, rise, [1, 0.5, 0.25, 0.1]), curve([0, 0], [0.02, 1], [0.08, 0.6], [0.14, 0]));
  return mix(out, bubble(900 * size, 0.04), 0.11, 0.35);
}
