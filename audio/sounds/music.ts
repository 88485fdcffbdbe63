// The game's five tunes. How they are written is told in synth/music.ts.
import * as band from '../synth/instruments.ts';
import { chords, notes, repeat, song } from '../synth/music.ts';
import { music } from './kinds.ts';

const rest = (bars: number) => repeat('.', bars);

// The title: sunny and bouncy, in F.
export const WelcomeSound = music(() => {
  const verse = `c5 - f5 f5 a5 - f5 - | g5 - f5 d5 c5 - - -   | c5 - f5 f5 a5 - c6 -   | a5 g5 - .
               | d6 - bb5 bb5 c6 - a5 - | bb5 - g5 g5 a5 - f5 - | g5 - a5 bb5 a5 - g5 - | `;
  const bridge = `a5 - - f5 d5 f5 a5 - | bb5 a5 g5 -     | g5 - - e5 c5 e5 g5 -    | a5 g5 f5 -
                | d6 - - a5 f5 a5 d6 - | c6 bb5 g5 -     | bb5 a5 g5 - a5 g5 e5 -  | c5 d5 e5 g5`;
  const verseChords = 'F | Bb F | F | C | Bb F | Gm F | Gm C7 | F';
  const harmony = `${verseChords} | ${verseChords} | Dm | Gm | C7 | F | Dm | Gm | C7 | C7 | ${verseChords}`;
  return song({
    bars: 32,
    beats: 4,
    tempo: 120,
    swing: 0.13,
    parts: [
      {
        play: band.flute,
        notes: notes(`${verse} f5 - - . | ${verse} f5 - f5 . | ${rest(8)} | ${verse} f5 - - .`),
        loud: 0.5,
      },
      { play: band.marimba, notes: notes(`${rest(16)} | ${bridge}`), loud: 0.6, side: -0.1 },
      {
        play: band.glockenspiel,
        notes: notes(`${rest(8)} | ${verse} f5 - f5 . | ${bridge} | ${verse} f5 - - .`),
        loud: 0.3,
        side: 0.3,
      },
      { play: band.pluck, notes: chords(harmony, '. . * . . * * .', 'a3'), loud: 0.27, side: -0.35, strum: 0.014 },
      { play: band.bass, notes: chords(harmony, 'R . F .', 'e2'), loud: 0.62 },
      { play: band.marimba, notes: chords(harmony, '. 1 2 3 . 3 2 1', 'c4'), loud: 0.16, side: 0.45 },
      { play: band.shaker, notes: notes(repeat('. x x x', 32)), loud: 0.38, side: 0.5 },
      { play: band.woodblock, notes: notes(repeat('. . . . | . . x x', 16)), loud: 0.3, side: -0.5 },
    ],
  });
});

// Level 1: morning at home, playful, in C. The marimba asks, the flute answers.
export const IngameSound1 = music(() => {
  const question = `e5 . g5 . c6 - . g5 | a5 . f5 . c5 - . . | e5 . g5 . c6 - . d6 | b5 a5 g5 . . . . .
                  | a5 . c6 . f5 - . a5 | g5 . c6 . e5 - . g5 | f5 e5 d5 . b4 . d5 . | c5 . . .`;
  const answer = `. | . | . | . . . . d5 g5 b5 - | . | . | . | . . e5 g5 e5 - c5 -`;
  const walk = `c6 - - b5 a5 - e5 - | f5 - - g5 a5 - - - | b5 - - a5 g5 - d5 - | e5 - - f5 g5 - - -
              | c6 - - b5 a5 - c6 - | d6 - - c6 a5 - - - | b5 c6 d6 b5         | g5 . f5 . e5 . d5 .`;
  const questionChords = 'C | F | C | G | F | C | Dm G7 | C';
  const harmony = `${questionChords} | ${questionChords} | Am | F | G | C | Am | Dm | G | G7 | ${questionChords}`;
  return song({
    bars: 32,
    beats: 4,
    tempo: 112,
    swing: 0.1,
    parts: [
      {
        play: band.marimba,
        notes: notes(`${question} | ${question} | ${rest(8)} | ${question}`),
        loud: 0.62,
        side: -0.15,
      },
      { play: band.flute, notes: notes(`${rest(8)} | ${answer} | ${walk} | ${answer}`), loud: 0.4, side: 0.25 },
      { play: band.pluck, notes: chords(harmony, '. * . *', 'g3'), loud: 0.27, side: 0.35, strum: 0.008 },
      { play: band.bass, notes: chords(harmony, 'R . . . F . . .', 'e2'), loud: 0.6 },
      {
        play: band.musicBox,
        notes: notes(`${rest(16)} | ${repeat('e6 . . . | . | d6 . . . | .', 2)} | ${rest(8)}`),
        loud: 0.12,
        side: -0.5,
      },
      { play: band.shaker, notes: notes(repeat('x . x x x . x .', 32)), loud: 0.22, side: -0.45 },
    ],
  });
});

// Level 2: the busy yard, a polka in D with a calmer middle in G.
export const IngameSound2 = music(() => {
  const polka = `a4 d5 f#5 d5 | a5 - f#5 - | g5 e5 c#5 e5 | f#5 - d5 - | a4 d5 f#5 d5 | b5 - g5 - | a5 g5 e5 c#5 | d5 - . .
               | a4 d5 f#5 d5 | a5 - f#5 - | g5 e5 c#5 e5 | f#5 - d5 - | b5 a5 g5 b5  | a5 - f#5 - | g5 f#5 e5 c#5 | d5 . d5 .`;
  const polkaChords = 'D | D | A7 | D | D | G | A7 | D | D | D | A7 | D | G | D | A7 | D';
  const chatter = `e5 f#5 g5 f#5 e5 - c#5 - | a4 c#5 e5 -             | f#5 g5 a5 g5 f#5 - d5 - | a4 d5 f#5 -
                 | g5 f#5 e5 f#5 g5 - e5 - | a5 g5 f#5 g5 a5 - f#5 - |`;
  const stroll = `d5 - g5 - | b5 - - a5 | g5 - e5 - | c6 - - -  | a5 - f#5 - | c6 - - b5 | a5 - g5 - | d5 - - .
                | d5 - g5 - | b5 - - a5 | g5 - e5 - | c6 - - d6 | c6 b5 a5 f#5 | e5 - f#5 - | g5 - - - | a5 . a4 .`;
  const harmony = `${polkaChords} | A7 | A7 | D | D | A7 | D | E7 | A | A7 | A7 | D | D | A7 | D | A7 | D
    | G | G | C | C | D7 | D7 | D7 | G | G | G | C | C | D7 | D7 | G | A7 | ${polkaChords}`;
  const lively = `${polka} | ${chatter} g#5 b5 e5 g#5 | a5 - . . | ${chatter} b5 a5 g5 e5 | d5 - . .`;
  return song({
    bars: 64,
    beats: 2,
    tempo: 120,
    parts: [
      { play: band.accordion, notes: notes(`${lively} | ${rest(16)} | ${polka}`), loud: 0.5, side: -0.1 },
      { play: band.marimba, notes: notes(`${rest(32)} | ${stroll} | ${polka}`), loud: 0.5, side: 0.25 },
      { play: band.flute, notes: notes(`${rest(32)} | ${stroll}`), loud: 0.28, side: 0.1 },
      { play: band.pluck, notes: chords(harmony, '. * . *', 'a3'), loud: 0.3, side: 0.35, strum: 0.006 },
      { play: band.bass, notes: chords(harmony, 'R . F .', 'e2'), loud: 0.65 },
      { play: band.brush, notes: notes(repeat('. x . x', 64)), loud: 0.26, side: 0.2 },
      { play: band.woodblock, notes: notes(repeat('. | . | . | . . x x', 16)), loud: 0.3, side: -0.5 },
    ],
  });
});

// Level 3: the day grows quiet, a slow waltz in E flat.
export const IngameSound3 = music(() => {
  const first = 'eb5 - g5 | g5 f5 eb5 | c5 - eb5 | d5 - - | eb5 - g5 | ab5 - c6 | ab5 g5 f5 | f5 - -';
  const last = 'eb5 - g5 | g5 f5 eb5 | c5 - eb5 | d5 - - | g5 - c6 | bb5 ab5 f5 | g5 - f5 | eb5 - -';
  const middle = 'c6 - ab5 | bb5 - g5 | ab5 - f5 | g5 - - | c6 - ab5 | bb5 - g5 | a5 - c6 | bb5 - -';
  const tune = `${first} | ${last} | ${middle} | ${last}`;
  const lastChords = 'Eb | Cm | Ab | Bb | Cm | Ab | Bb | Eb';
  const harmony = `Eb | Cm | Ab | Bb | Eb | Ab | Fm | Bb7 | ${lastChords} | Ab | Eb | Fm | Cm | Ab | Eb | F7 | Bb7 | ${lastChords}`;
  return song({
    bars: 32,
    beats: 3,
    tempo: 100,
    parts: [
      {
        play: band.flute,
        notes: notes(`${rest(8)} | ${last} | ${middle} | ${rest(8)}`),
        loud: 0.34,
        side: 0.15,
      },
      { play: band.musicBox, notes: notes(tune), loud: 0.42, side: -0.15 },
      { play: band.harp, notes: chords(harmony, '1 2 3 2 3 2', 'g3'), loud: 0.42, side: 0.35 },
      { play: band.bass, notes: chords(harmony, 'R - .', 'eb2'), loud: 0.5 },
      { play: band.strings, notes: chords(harmony, '* - -', 'bb3'), loud: 0.26, side: -0.3 },
    ],
  });
});

// The day is won: a little march with a trumpet, bells and clapping, in B flat.
export const WinSound = music(() => {
  const parade = `f5 . f5 f5 bb5 - - d6 | c6 - bb5 - g5 - - -   | f5 . f5 f5 bb5 - d6 - | c6 - - .
                | d6 . d6 d6 bb5 - g5 - | eb6 - d6 - c6 - bb5 - | g5 a5 bb5 c6 |`;
  const bells = `g5 bb5 eb6 - | d6 c6 bb5 - f5 - - - | a5 c6 eb6 -  | d6 c6 d6 - bb5 - - -
               | g5 bb5 eb6 d6 | d6 c6 bb5 g5        | e5 g5 bb5 c6 | a5 . c6 . f5 - - .`;
  const paradeChords = 'Bb | Eb | Bb | F | Gm | Eb | Cm F7 | Bb';
  const harmony = `${paradeChords} | Eb | Bb | F7 | Bb | Eb | Gm | C7 | F7 | ${paradeChords}`;
  const lower = (text: string) => text.replace(/\d/g, (octave) => String(Number(octave) - 1));
  return song({
    bars: 24,
    beats: 4,
    tempo: 120,
    parts: [
      {
        play: band.trumpet,
        notes: notes(lower(`${parade} bb5 - - . | ${rest(8)} | ${parade} bb5 - bb5 .`)),
        loud: 0.7,
        side: -0.15,
      },
      {
        play: band.glockenspiel,
        notes: notes(`${parade} bb5 - - . | ${bells} | ${parade} bb5 - bb5 .`),
        loud: 0.3,
        side: 0.25,
      },
      { play: band.marimba, notes: notes(`${rest(8)} | ${bells} | ${rest(8)}`), loud: 0.5, side: 0.1 },
      { play: band.pluck, notes: chords(harmony, '. * . * . * * *', 'a3'), loud: 0.26, side: 0.35, strum: 0.008 },
      { play: band.bass, notes: chords(harmony, 'R . F .', 'f2'), loud: 0.62 },
      { play: band.drum, notes: notes(repeat('x . x .', 24)), loud: 0.65 },
      { play: () => band.clap(1, 3), notes: notes(repeat('. x . x', 24)), loud: 0.52, side: -0.3 },
      { play: band.jingle, notes: notes(repeat('x . x x x . x x', 24)), loud: 0.24, side: 0.5 },
    ],
  });
});
