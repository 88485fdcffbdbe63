// Recorded notes of real instruments, from npm packages, played at any pitch.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { MPEGDecoder } from 'mpg123-decoder';
import { curve, RATE, resample, type Signal, scale } from './signal.ts';

const LOUD = 0.2; // of a note's first half second, as its root mean square
const RELEASE = 0.12; // seconds in which a note fades out
const ENOUGH = 75000; // bytes of a file: three seconds

interface Recording {
  frequency: number;
  sound: Signal;
  rate: number;
}

const decoder = new MPEGDecoder();
await decoder.ready;

/** Reads a recorded note: the silence before it is cut off, and all are made equally loud. */
async function read(file: string, frequency: number): Promise<Recording> {
  await decoder.reset();
  const bytes = readFileSync(createRequire(import.meta.url).resolve(file));
  const { channelData, sampleRate: rate } = decoder.decode(bytes.subarray(0, ENOUGH));
  const whole = channelData[0];
  const loudest = whole.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const sound = whole.slice(whole.findIndex((sample) => Math.abs(sample) > loudest / 8) - Math.round(0.01 * rate));
  const start = sound.subarray(0, rate / 2);
  const power = start.reduce((sum, sample) => sum + sample * sample, 0) / start.length;
  return { frequency, sound: scale(sound, LOUD / Math.sqrt(power)), rate };
}

/** An instrument of recorded notes: every note is played from the nearest one, run faster or slower; two seconds at most. */
export async function recorded(folder: string, notes: Readonly<Record<string, number>>) {
  const recordings: Recording[] = [];
  for (const [name, frequency] of Object.entries(notes))
    recordings.push(await read(`${folder}/${name}.mp3`, frequency));
  return (frequency: number, seconds: number) => {
    const distance = (recording: Recording) => Math.abs(Math.log(recording.frequency / frequency));
    const { frequency: own, sound, rate } = recordings.reduce((a, b) => (distance(b) < distance(a) ? b : a));
    const step = ((frequency / own) * rate) / RATE;
    const played = resample(sound.subarray(0, Math.ceil((seconds + RELEASE) * step * RATE)), step);
    return scale(played, curve([0, 0], [0.01, 1], [seconds, 1], [seconds + RELEASE, 0]));
  };
}
