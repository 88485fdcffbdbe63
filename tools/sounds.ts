// Writes the game's MP3s. With names (npm run sounds -- CowSound PigSound) it makes those and prints what they measure.
import { fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { sounds } from '../audio/index.ts';
import { loudness, master, peak } from '../audio/synth/loudness.ts';
import { encodeMp3 } from '../audio/synth/mp3.ts';
import { curve, RATE, type Signal, scale } from '../audio/synth/signal.ts';
import { inProject, isMain, readOrNothing, writeWhole } from './files.ts';

const QUALITY = { once: 5, loop: 5, music: 7 };

/** Sounds that play once start and end in silence, without a click. */
function soften(signal: Signal) {
  const seconds = signal.length / RATE;
  return scale(signal, curve([0, 0], [0.002, 1], [seconds - 0.02, 1], [seconds, 0]));
}

function makeSound(name: string) {
  const sound = Object.values(sounds).find((group) => name in group)?.[name];
  if (!sound) throw new Error(`There is no sound ${name}`);
  const { kind, level, measure, loop, make } = sound;
  const raw = make();
  const channels = master(loop ? raw : raw.map(soften), level, measure);
  const file = encodeMp3(channels, { loop, quality: QUALITY[kind] });
  writeWhole(inProject(`build/sounds/${name}.mp3`), file);
  const seconds = (channels[0].length / RATE).toFixed(3);
  const heard = `${loudness(channels)[measure].toFixed(1)} LUFS, peak ${peak(channels).toFixed(1)} dB`;
  console.log(`${name.padEnd(16)} ${kind.padEnd(5)} ${seconds.padStart(7)} s, ${heard}, ${file.length} bytes`);
}

/** Makes the sounds whose definitions or instruments have changed since the last time. */
export async function makeSounds() {
  mkdirSync(inProject('build/sounds'), { recursive: true });
  const source = (path: string) => readFileSync(inProject(path), 'utf8');
  const shared = readdirSync(inProject('audio/synth')).map((file) => source(`audio/synth/${file}`));
  shared.push(source('audio/sounds/kinds.ts'), source('tools/sounds.ts'));

  const record = inProject('build/sounds.json');
  const before: Record<string, string> = JSON.parse(readOrNothing(record) ?? '{}');
  const now: Record<string, string> = {};
  // Music first: it takes longest, and so falls to different helpers.
  for (const [file, group] of Object.entries(sounds).sort(([a], [b]) => +(b === 'music') - +(a === 'music'))) {
    const print = createHash('sha1')
      .update([source(`audio/sounds/${file}.ts`), ...shared].join())
      .digest('base64');
    for (const name of Object.keys(group)) now[name] = print;
  }
  const changed = Object.keys(now).filter(
    (name) => before[name] !== now[name] || !existsSync(inProject(`build/sounds/${name}.mp3`)),
  );
  const helpers = Math.min(availableParallelism(), changed.length);
  await Promise.all(
    Array.from({ length: helpers }, (_, helper) => makeElsewhere(changed.filter((_, i) => i % helpers === helper))),
  );
  if (changed.length) writeWhole(record, JSON.stringify(now));
  return changed.length;
}

function makeElsewhere(names: string[]) {
  return new Promise<void>((resolve, reject) => {
    const helper = fork(fileURLToPath(import.meta.url), names, { stdio: ['ignore', 'ignore', 'inherit', 'ipc'] });
    helper.on('exit', (code) => (code === 0 ? resolve() : reject(new Error(`No sound from ${names.join(', ')}`))));
  });
}

if (isMain(import.meta)) {
  const names = process.argv.slice(2);
  if (names.length) names.forEach(makeSound);
  else console.log(`${await makeSounds()} sounds made`);
}
