// Turns written notes into a piece of music that repeats without a seam.
//
// Notes are written bar by bar between "|". The signs of a bar share its time evenly:
//   c5  a note (also bb4, f#5)     -  the note goes on     .  silence     x  a stroke of a drum
// Chords are written the same way: "F | Gm C7 | F".
import { dice, mix, mixLoop, overLoop, type Signal, silence } from './signal.ts';
import { room } from './sources.ts';

const LETTERS: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };
const shift = (sign: string) => (sign === '#' ? 1 : sign === 'b' ? -1 : 0);

/** The number of half tones above c0 of a name such as "bb4". */
function key(name: string) {
  const [, letter, sign, octave] = name.match(/^([a-g])([#b]?)(\d)$/) ?? [];
  if (!letter) throw new Error(`"${name}" is no note`);
  return LETTERS[letter] + shift(sign) + 12 * Number(octave);
}

const hertz = (key: number) => 440 * 2 ** ((key - 57) / 12);

/** The bars of a text, each a list of signs. */
const readBars = (text: string) =>
  text
    .split('|')
    .map((bar) => bar.trim().split(/\s+/))
    .filter(([first]) => first);

/** Keys that sound together; place and length are counted in bars. */
interface Note {
  at: number;
  length: number;
  keys: number[];
}

export function notes(text: string) {
  const events: Note[] = [];
  readBars(text).forEach((signs, bar) => {
    signs.forEach((sign, i) => {
      const length = 1 / signs.length;
      if (sign === '-') events[events.length - 1].length += length;
      else if (sign !== '.') events.push({ at: bar + i * length, length, keys: sign === 'x' ? [0] : [key(sign)] });
    });
  });
  return events;
}

const CHORDS: Record<string, number[]> = { '': [0, 4, 7], m: [0, 3, 7], 7: [0, 4, 10] };

/**
 * Plays a pattern over written chords, once in every bar. In the pattern R is the chord's root and F its fifth (for
 * basses), 1, 2 and 3 are its notes from the lowest up, and * is all of them. No note lies below `lowest`.
 */
export function chords(text: string, pattern: string, lowest: string) {
  const bottom = key(lowest);
  const signs = pattern.match(/[RF123*]/g) ?? [];
  return readBars(text).flatMap((names, bar) =>
    notes(pattern.replace(/[RF123*]/g, 'x')).map(({ at, length }, i) => {
      const name = names[Math.floor(at * names.length)];
      const [, letter, accidental, kind] = name.match(/^([A-G])([#b]?)(m|7|)$/) ?? [];
      if (!letter) throw new Error(`"${name}" is no chord`);
      const root = LETTERS[letter.toLowerCase()] + shift(accidental);
      const above = (interval: number) => bottom + ((((root + interval - bottom) % 12) + 12) % 12);
      const spread = CHORDS[kind].map(above).sort((a, b) => a - b);
      const keys: Record<string, number[]> = { R: [above(0)], F: [above(7)], '*': spread };
      return { at: bar + at, length, keys: keys[signs[i]] ?? [spread[Number(signs[i]) - 1]] };
    }),
  );
}

/** Repeats a text of bars. */
export const repeat = (text: string, times: number) => Array(times).fill(text).join('|');

interface Part {
  play: (frequency: number, seconds: number) => Signal;
  notes: Note[];
  loud: number;
  /** From -1 (left) to 1 (right). */
  side?: number;
  /** Seconds between the notes of a chord. */
  strum?: number;
}

interface Song {
  bars: number;
  /** In a bar. */
  beats: number;
  /** Beats a minute. */
  tempo: number;
  /** How late half beats come, as a part of a beat. */
  swing?: number;
  parts: Part[];
}

/** Plays a song; gives the left and the right channel. */
export function song({ bars, beats, tempo, swing = 0, parts }: Song) {
  const barSeconds = (beats * 60) / tempo;
  const left = silence(bars * barSeconds);
  const right = silence(bars * barSeconds);
  for (const { play, notes, loud, side = 0, strum = 0 } of parts) {
    const random = dice(notes.length);
    const played = new Map<string, Signal>();
    for (const { at, length, keys } of notes) {
      if (at >= bars) throw new Error(`A part of ${play.name} is longer than ${bars} bars`);
      const place = (at * beats) % 1;
      const late = place === 0.5 ? swing * (60 / tempo) : 0;
      const accent = at % 1 === 0 ? 1 : place === 0 ? 0.92 : 0.84;
      keys.forEach((key, i) => {
        const name = `${key} ${length.toFixed(4)}`;
        const sound = played.get(name) ?? play(hertz(key), length * barSeconds);
        played.set(name, sound);
        const when = at * barSeconds + late + i * strum;
        const gain = loud * accent * random(0.92, 1);
        mixLoop(left, sound, when, gain * Math.sqrt((1 - side) / 2));
        mixLoop(right, sound, when, gain * Math.sqrt((1 + side) / 2));
      });
    }
  }
  return [left, right].map((channel, i) =>
    mix(
      channel,
      overLoop(channel, (signal) => room(signal, { seconds: 1.1, dark: 3200, offset: 97 * i })),
      0,
      0.2,
    ),
  );
}
