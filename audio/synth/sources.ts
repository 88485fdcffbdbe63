// Raw sound: tones, noise, and the filters and reverb that shape them.
// Wherever a frequency is asked for, a number or a curve of time will do.
import { type Curve, dice, RATE, type Signal, silence } from './signal.ts';

const valueAt = (value: number | Curve, t: number) => (typeof value === 'function' ? value(t) : value);

/** A tone built of sine partials: `partials` holds the loudness of the 1st, 2nd, 3rd ... */
export function tone(seconds: number, frequency: number | Curve, partials: readonly number[] = [1]) {
  const out = silence(seconds);
  let phase = 0;
  for (let i = 0; i < out.length; i++) {
    const hertz = valueAt(frequency, i / RATE);
    phase = (phase + hertz / RATE) % 1;
    for (let n = 0; n < partials.length && hertz * (n + 1) < RATE / 2; n++) {
      if (partials[n]) out[i] += partials[n] * Math.sin(2 * Math.PI * phase * (n + 1));
    }
  }
  return out;
}

/** White noise. */
export function noise(seconds: number, seed = 1): Signal {
  const random = dice(seed);
  return silence(seconds).map(() => random(-1, 1));
}

/** A state variable filter; `q` sharpens it (0.7 is flat). */
export function filter(signal: Signal, kind: 'low' | 'high' | 'band', frequency: number | Curve, q = 0.7) {
  const out = new Float32Array(signal.length);
  const damping = 1 / q;
  let g = 0;
  let first = 0;
  let second = 0;
  for (let i = 0; i < signal.length; i++) {
    if (i % 16 === 0) g = Math.tan((Math.PI * Math.min(valueAt(frequency, i / RATE), 22000)) / RATE);
    const high = (signal[i] - (damping + g) * first - second) / (1 + g * (g + damping));
    const band = g * high + first;
    const low = g * band + second;
    first = g * high + band;
    second = g * band + low;
    out[i] = kind === 'low' ? low : kind === 'high' ? high : band * damping;
  }
  return out;
}

/** A small soft room: four damped echoes that feed each other. Gives the room's answer alone, without the sound itself. */
export function room(signal: Signal, { seconds = 0.8, dark = 3500, offset = 0 } = {}) {
  const echoes = [1433, 1867, 2251, 2713].map((length) => ({
    line: new Float32Array(length + offset),
    keep: 10 ** ((-3 * (length + offset)) / (seconds * RATE)),
    at: 0,
    heard: 0,
    damped: 0,
  }));
  const damp = 1 - Math.exp((-2 * Math.PI * dark) / RATE);
  const out = new Float32Array(signal.length);
  for (let i = 0; i < signal.length; i++) {
    let shared = 0;
    for (const echo of echoes) {
      echo.heard = echo.line[echo.at];
      shared += echo.heard / 2;
    }
    let side = 0.25;
    for (const echo of echoes) {
      out[i] += side * echo.heard;
      side = -side;
      echo.damped += damp * ((echo.heard - shared) * echo.keep - echo.damped);
      echo.line[echo.at] = signal[i] + echo.damped;
      if (++echo.at === echo.line.length) echo.at = 0;
    }
  }
  return out;
}
