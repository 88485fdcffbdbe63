import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mc_unclerubbingwithsponge } from '../src/clips/level2/uncle-scrubs.ts';
import { Stage } from '../src/stage/index.ts';

test('the uncle rubs the cow until the tap is shut, and finishes his stroke', () => {
  const told: string[] = [];
  const game = {
    tapDone: false,
    startedRubbing: () => told.push('started'),
    spongeDone: () => told.push('done'),
  };
  const stage = new Stage({} as CanvasRenderingContext2D, game);
  stage.draw = () => {};
  stage.add(mc_unclerubbingwithsponge);
  const run = (ticks: number) => {
    for (let i = 0; i < ticks; i++) stage.tick();
    return told;
  };
  assert.deepEqual(run(500), ['started']);
  game.tapDone = true;
  assert.deepEqual(run(57 + 26), ['started', 'done']);
});
