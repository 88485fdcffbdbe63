import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { SoundSlot } from '../src/clips/game.ts';
import { Mc_Baby34inS1, Mc_BabystandinS1, Mc_BabystandinS1copy2 } from '../src/clips/level1/baby-states.ts';
import { type Definition, Stage } from '../src/stage/index.ts';

const MOODS = ['watchSND', 'tenseSND', 'crySND', 'sobbingSND', 'clapSND', 'laughSND'] as const;

/** The moods that still sound after Mirel was sent to a state while all of them did. */
function soundingAfter(places: Definition, label: string) {
  const sounding = new Set<SoundSlot>(MOODS);
  const game = {
    ...Object.fromEntries(MOODS.map((mood) => [mood, mood])),
    stopSound: (mood: SoundSlot) => sounding.delete(mood),
  };
  const mirel = new Stage({} as CanvasRenderingContext2D, game).add(places);
  for (const mood of MOODS) sounding.add(mood);
  mirel.gotoAndStop(label);
  assert.equal(mirel.currentLabel, label);
  return [...sounding];
}

test('a new state of Mirel silences every mood but its own', () => {
  for (const [places, label, left] of [
    [Mc_Baby34inS1, 'tense_doll1', ['tenseSND']],
    [Mc_Baby34inS1, 'comb', []],
    [Mc_Baby34inS1, 'blank', MOODS],
    [Mc_BabystandinS1, 'sob_dress_shoe', ['sobbingSND']],
    [Mc_BabystandinS1, 'clap_hat', ['clapSND']],
    [Mc_BabystandinS1, 'normal_hat', []],
    [Mc_BabystandinS1copy2, 'tense', MOODS],
  ] as const)
    assert.deepEqual(soundingAfter(places, label), [...left], label);
});
