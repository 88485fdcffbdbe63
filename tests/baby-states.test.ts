import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Mc_Baby34inS1, Mc_BabystandinS1, Mc_BabystandinS1copy2 } from '../src/clips/level1/baby-states.ts';
import { Mc_Babystanding34_Rposition3, Mc_BabystandinS2position4 } from '../src/clips/level2/baby-states.ts';
import type { SoundId } from '../src/generated/sounds.ts';
import { type Definition, Stage } from '../src/stage/index.ts';

const MOODS = ['WatchSound', 'TensedSound', 'CrySound', 'SobSound', 'ClapSound', 'LaughSound'] as const;

/** The moods that still sound after Mirel was sent to a state while all of them did. */
function soundingAfter(places: Definition, label: string) {
  const sounding = new Set<SoundId>(MOODS);
  const game = { stopSound: (mood: SoundId) => sounding.delete(mood) };
  const mirel = new Stage({} as CanvasRenderingContext2D, game).add(places);
  for (const mood of MOODS) sounding.add(mood);
  mirel.gotoAndStop(label);
  assert.equal(mirel.currentLabel, label);
  return [...sounding];
}

test('a new state of Mirel silences every mood but its own', () => {
  for (const [places, label, left] of [
    [Mc_Baby34inS1, 'tense_doll1', ['TensedSound']],
    [Mc_Baby34inS1, 'comb', []],
    [Mc_Baby34inS1, 'blank', MOODS],
    [Mc_BabystandinS1, 'sob_dress_shoe', ['SobSound']],
    [Mc_BabystandinS1, 'clap_hat', ['ClapSound']],
    [Mc_BabystandinS1, 'normal_hat', []],
    [Mc_BabystandinS1copy2, 'tense', MOODS],
    [Mc_BabystandinS2position4, 'clap1', ['ClapSound']],
    [Mc_Babystanding34_Rposition3, 'normal', MOODS],
  ] as const)
    assert.deepEqual(soundingAfter(places, label), [...left], label);
});
