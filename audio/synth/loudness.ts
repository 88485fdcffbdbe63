// Loudness as people hear it (ITU-R BS.1770), and bringing a sound to a wanted loudness.
import { RATE, type Signal } from './signal.ts';

// The two filters of the standard, for 48000 samples a second: the head's lift of the treble, then a bass cut.
const WEIGHTING = [
  { b: [1.53512485958697, -2.69169618940638, 1.19839281085285], a: [-1.69065929318241, 0.73248077421585] },
  { b: [1, -2, 1], a: [-1.99004745483398, 0.99007225036621] },
];

function weighted(signal: Signal) {
  return WEIGHTING.reduce((input, { b, a }) => {
    const out = new Float32Array(input.length);
    let [x1, x2, y1, y2] = [0, 0, 0, 0];
    for (let i = 0; i < input.length; i++) {
      const y = b[0] * input[i] + b[1] * x1 + b[2] * x2 - a[0] * y1 - a[1] * y2;
      [x2, x1, y2, y1] = [x1, input[i], y1, y];
      out[i] = y;
    }
    return out;
  }, signal);
}

/**
 * Loudness in LUFS of one or two channels.
 * `whole` is the standard's value for the whole piece; `top` that of the loudest 0.4 seconds, which suits short sounds.
 */
export function loudness(channels: readonly Signal[]) {
  const block = 0.4 * RATE;
  const heard = channels.map(weighted);
  const powers: number[] = [];
  for (let start = 0; start === 0 || start + block <= heard[0].length; start += block / 4) {
    let sum = 0;
    for (const channel of heard) for (const sample of channel.subarray(start, start + block)) sum += sample * sample;
    powers.push(sum / block);
  }
  const level = (power: number) => -0.691 + 10 * Math.log10(power);
  const mean = (list: readonly number[]) => list.reduce((sum, power) => sum + power, 0) / list.length;
  const sounding = powers.filter((power) => level(power) > -70);
  if (!sounding.length) return { whole: -Infinity, top: -Infinity };
  const gate = level(mean(sounding)) - 10;
  return { whole: level(mean(sounding.filter((power) => level(power) > gate))), top: level(Math.max(...powers)) };
}

export const peak = (channels: readonly Signal[]) =>
  20 * Math.log10(channels.reduce((most, channel) => channel.reduce((m, s) => Math.max(m, Math.abs(s)), most), 0));

const CEILING = 0.78; // leaves room for what the MP3 coding adds
const KNEE = 0.5;

/** Rounds off what rises above the knee, so that nothing passes the ceiling. */
function soften(sample: number) {
  const over = Math.abs(sample) - KNEE;
  if (over <= 0) return sample;
  const room = CEILING - KNEE;
  return Math.sign(sample) * (KNEE + room * Math.tanh(over / room));
}

/** Brings channels to a loudness. Rounding off peaks costs a little, so it tries again. */
export function master(channels: readonly Signal[], target: number, measure: 'whole' | 'top') {
  let gain = 1;
  let out = channels;
  for (let pass = 0; pass < 5; pass++) {
    const missing = target - loudness(out)[measure];
    if (Math.abs(missing) < 0.1) break;
    gain *= 10 ** (missing / 20);
    out = channels.map((channel) => channel.map((sample) => soften(sample * gain)));
  }
  return out;
}
