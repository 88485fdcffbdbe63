// Runs in the browser, for sound-player.test.ts.
import { SoundPlayer } from '../../src/stage/sound.ts';

/** A player on a context of the test's own. */
function playerOn<C extends BaseAudioContext>(context: C, sound: AudioBuffer) {
  const real = AudioContext;
  context.decodeAudioData = async () => sound;
  Object.assign(window, {
    AudioContext: class {
      constructor() {
        // biome-ignore lint/correctness/noConstructorReturn: the player is to get this very context
        return context;
      }
    },
  });
  const player = new SoundPlayer();
  window.AudioContext = real;
  return player;
}

/** What is heard of a hum that starts, gets quieter, is muted for a moment and stops; and of one that plays once. */
export async function hum() {
  const context = new OfflineAudioContext(1, 48000, 48000);
  // Twenty waves in a tenth of a second, each starting at its loudest.
  const waves = new AudioBuffer({ length: 4800, sampleRate: 48000 });
  waves.copyToChannel(
    Float32Array.from({ length: 4800 }, (_, i) => 0.5 * Math.cos((2 * Math.PI * i) / 240)),
    0,
  );
  const player = playerOn(context, waves);
  await player.add('Hum', new ArrayBuffer(1));

  const at = (time: number, act: () => void) =>
    context.suspend(time).then(() => {
      act();
      context.resume();
    });
  at(0.1, () => {
    player.play('Hum', true);
    const humming = player.play('Hum', true);
    at(0.4, () => {
      humming.volume = 0.2;
    });
    at(0.7, () => humming.stop());
  });
  at(0.5, () => {
    player.volume = 0.0001;
  });
  at(0.6, () => {
    player.volume = 1;
  });
  at(0.8, () => {
    player.play('Hum').volume = 4.5;
  });
  const samples = (await context.startRendering()).getChannelData(0);
  const loudest = (from: number) => Math.max(...samples.subarray(from * 48000, (from + 0.05) * 48000));
  const looping = samples.subarray(0, 0.79 * 48000);
  return {
    loudness: [0, 0.15, 0.35, 0.45, 0.55, 0.65, 0.75, 0.84, 0.95].map((time) => loudest(time).toFixed(1)),
    jump: looping.reduce((most, sample, i) => Math.max(most, Math.abs(sample - (looping[i - 1] ?? 0))), 0),
  };
}

/** How many sounds play after many at once, during a phone call, and after it. */
export async function beeps() {
  const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
  const context = new AudioContext();
  const player = playerOn(context, new AudioBuffer({ length: 9600, sampleRate: 48000 }));
  await player.add('Beep', new ArrayBuffer(1));

  for (let i = 0; i < 9; i++) player.play('Beep');
  const atOnce = player.playing.length;
  while (player.playing.length) await wait(20);

  await context.suspend();
  player.play('Beep', true);
  player.play('Beep');
  await wait(600);
  player.play('Beep');
  const inCall = player.playing.length;
  window.dispatchEvent(new Event('pointerdown'));
  while (context.state !== 'running') await wait(5);
  await wait(0);
  return { atOnce, inCall, afterwards: player.playing.length };
}

/** Which pieces of music are decoded, in order. */
export async function decoded() {
  const pieces = ['Title', 'Level', 'Win'];
  const context = new AudioContext();
  const player = playerOn(context, new AudioBuffer({ length: 1, sampleRate: 48000 }));
  const done: string[] = [];
  const { decodeAudioData } = context;
  context.decodeAudioData = (file) => {
    done.push(pieces[file.byteLength - 200_000] ?? '');
    return decodeAudioData.call(context, file);
  };
  for (const [i, piece] of pieces.entries()) await player.add(piece, new ArrayBuffer(200_000 + i));
  await player.prepare('Title');
  player.play('Title', true);
  await player.prepare('Level');
  player.play('Level', true);
  player.play('Title', true);
  await player.prepare('Win');
  player.play('Level', true);
  return done;
}
