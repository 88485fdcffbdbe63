// What kind of sound a definition makes, and how loud its kind is (LUFS).
// Short sounds are measured at their loudest 0.4 seconds, music as a whole.
import { mix, overLoop, RATE, type Signal, silence } from '../synth/signal.ts';
import { room } from '../synth/sources.ts';

export const VOICE = -18;
export const EFFECT = -19;
export const GENTLE = -22; // what would tire the ear at full strength: claps, sobs, animals that call every few seconds
export const QUIET = -24; // small sounds that are heard often or lie under others
const MUSIC = -18;

/** The definition of a sound. */
export interface Sound {
  kind: 'once' | 'loop' | 'music';
  level: number;
  /** What has this level: the loudest 0.4 seconds, or the whole. */
  measure: 'top' | 'whole';
  loop: boolean;
  /** One channel or two. */
  make: () => Signal[];
}

// All voices and effects stand in the same small, soft room.
const ROOM = { seconds: 0.35, dark: 2800 };
const ROOM_LEVEL = 0.16;

/** A sound that plays once; `make` gives its signal. */
export const once = (level: number, make: () => Signal): Sound => ({
  kind: 'once',
  level,
  measure: 'top',
  loop: false,
  make() {
    const dry = make();
    const out = mix(silence(dry.length / RATE + 0.15), dry);
    return [mix(out, room(out, ROOM), 0, ROOM_LEVEL)];
  },
});

/** A sound that repeats: the end of its signal must flow into its beginning. */
export const loop = (level: number, make: () => Signal): Sound => ({
  kind: 'loop',
  level,
  measure: 'top',
  loop: true,
  make() {
    const dry = make();
    return [
      mix(
        dry,
        overLoop(dry, (signal) => room(signal, ROOM)),
        0,
        ROOM_LEVEL,
      ),
    ];
  },
});

/** A piece of music: two channels that repeat. */
export const music = (make: () => Signal[]): Sound => ({
  kind: 'music',
  level: MUSIC,
  measure: 'whole',
  loop: true,
  make,
});
