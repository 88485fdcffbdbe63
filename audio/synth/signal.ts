// Sound as plain sample arrays: time, mixing, curves and repeatable chance.

/** Mono samples between about -1 and 1. */
export type Signal = Float32Array;

/** A value that changes with time, in seconds. */
export type Curve = (t: number) => number;

/** Samples per second. */
export const RATE = 48000;

/** One tick of the game (a 24th of a second), in seconds. */
export const TICK = 1 / 24;

export const silence = (seconds: number): Signal => new Float32Array(Math.round(seconds * RATE));

/** Adds a signal into another from a time on; what sticks out at the end is cut off. */
export function mix(target: Signal, signal: Signal, at = 0, gain = 1) {
  const start = Math.round(at * RATE);
  const end = Math.min(signal.length, target.length - start);
  for (let i = Math.max(0, -start); i < end; i++) target[start + i] += signal[i] * gain;
  return target;
}

/** Adds a signal into a loop: what sticks out at the end goes on at the beginning. */
export function mixLoop(loop: Signal, signal: Signal, at = 0, gain = 1) {
  let position = Math.round(at * RATE) % loop.length;
  if (position < 0) position += loop.length;
  for (const sample of signal) {
    loop[position] += sample * gain;
    if (++position === loop.length) position = 0;
  }
  return loop;
}

/**
 * Runs a process that has a memory (a filter, a reverb) over a loop so that its end flows into its beginning:
 * the process first hears the loop's last two seconds.
 */
export function overLoop(loop: Signal, process: (signal: Signal) => Signal) {
  const lead = 2 * RATE;
  const rounds = Math.ceil(lead / loop.length);
  const heard = new Float32Array(lead + loop.length);
  for (let i = 0; i < heard.length; i++) heard[i] = loop[(i - lead + rounds * loop.length) % loop.length];
  return process(heard).subarray(lead);
}

/** Makes a loop of a steady signal by fading its surplus end into its beginning. */
export function toLoop(signal: Signal, seconds: number) {
  const loop = signal.slice(0, Math.round(seconds * RATE));
  const overlap = signal.length - loop.length;
  for (let i = 0; i < overlap; i++) {
    const angle = (i / overlap) * (Math.PI / 2);
    loop[i] = signal[i] * Math.sin(angle) + signal[loop.length + i] * Math.cos(angle);
  }
  return loop;
}

/** A curve through points [seconds, value], straight between them and level outside. */
export function curve(...points: readonly (readonly [seconds: number, value: number])[]): Curve {
  return (t) => {
    if (t <= points[0][0]) return points[0][1];
    for (let i = 1; i < points.length; i++) {
      const [from, a] = points[i - 1];
      const [to, b] = points[i];
      if (t < to) return a + ((b - a) * (t - from)) / (to - from);
    }
    return points[points.length - 1][1];
  };
}

/** A hit's loudness: up within `attack` seconds, then down to a thousandth after `decay` seconds. */
export const hit =
  (attack: number, decay: number): Curve =>
  (t) =>
    t < attack ? t / attack : Math.exp((-6.9 * (t - attack)) / decay);

/** Scales a signal by a number or by a curve of time. */
export function scale(signal: Signal, gain: number | Curve): Signal {
  if (typeof gain === 'number') return signal.map((sample) => sample * gain);
  return signal.map((sample, i) => sample * gain(i / RATE));
}

/** Chance that falls the same way in every build: a function that draws a number between two. */
export function dice(seed: number) {
  let state = seed * 0x9e3779b9;
  return (low = 0, high = 1) => {
    state = (state + 0x6d2b79f5) | 0;
    let x = Math.imul(state ^ (state >>> 15), 1 | state);
    x = (x + Math.imul(x ^ (x >>> 7), 61 | x)) ^ x;
    return low + (((x ^ (x >>> 14)) >>> 0) / 4294967296) * (high - low);
  };
}

/** The value of a list of evenly spread values at a point between 0 and 1. */
export function along(values: readonly number[], point: number) {
  if (values.length === 1) return values[0];
  const place = point * (values.length - 1);
  const i = Math.min(Math.floor(place), values.length - 2);
  return values[i] + (values[i + 1] - values[i]) * (place - i);
}

/** Plays a signal faster (and higher) or slower: each sample out is `step` samples further in. */
export function resample(signal: Signal, step: number): Signal {
  const reach = 16;
  const cut = Math.min(1, 1 / step);
  return new Float32Array(Math.floor(signal.length / step)).map((_, i) => {
    const at = i * step;
    let sum = 0;
    for (let j = Math.ceil(at - reach); j <= at + reach; j++) {
      const x = Math.PI * (at - j);
      const wave = x ? Math.sin(x * cut) / x : cut;
      sum += (signal[j] ?? 0) * wave * Math.cos(x / reach / 2) ** 2;
    }
    return sum;
  });
}
