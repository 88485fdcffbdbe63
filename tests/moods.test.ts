import assert from 'node:assert/strict';
import { afterEach, mock, test } from 'node:test';
import type { Clip } from '../src/stage/index.ts';
import { startLevel } from './playing.ts';

afterEach(() => {
  mock.restoreAll();
  mock.timers.reset();
});

test('whoever waits for an answer grows impatient step by step', () => {
  mock.method(Math, 'random', () => 0);
  const { game, child, request, wait, run, sounds, asked } = startLevel(1);
  const baby = child('baby1');
  const uncle = child('uncle1');
  const steps = (clip: Clip, from: string) => {
    clip.gotoAndStop(from);
    return [1, 2, 3, 4].map(() => {
      run(150);
      return clip.currentLabel;
    });
  };
  wait(() => request() === 'doll_h');
  run(5);
  assert.deepEqual(steps(baby, 'normal'), ['watch', 'tense', 'sob', 'tense']);
  assert.deepEqual(asked.slice(-3), ['WatchSound', 'TensedSound', 'TensedSound']);
  assert.deepEqual(steps(baby, 'normal_doll1'), ['tense_doll1', 'sob_doll1', 'tense_doll1', 'sob_doll1']);
  assert.deepEqual([sounds(), uncle.currentLabel], [['IngameSound1', 'SobSound'], 'normal']);

  game.posH1 = false;
  game.posH4 = true;
  assert.deepEqual(steps(child('baby4'), 'normal_hat'), ['watch_hat', 'tense_hat', 'sob_hat', 'tense_hat']);
  // Nothing is asked for while she waits for a press on the Go sign.
  child('hint').gotoAndStop(0);
  assert.deepEqual(steps(child('baby4'), 'normal_hat'), ['watch_hat', 'normal_hat', 'watch_hat', 'normal_hat']);

  game.isWaitingH = true;
  game.isWaitingU = false;
  run(5);
  assert.deepEqual(steps(uncle, 'normal_omlet'), Array(4).fill('tense_omlet'));
  assert.equal(child('baby4').currentLabel, 'normal_hat');
});

test('Mirel stops sobbing as soon as her doll is on its way', () => {
  mock.method(Math, 'random', () => 0);
  const { game, child, press, request, wait, run, sounds } = startLevel(1);
  wait(() => request() === 'doll_h');
  wait(() => child('baby1').currentLabel === 'sob');
  run(1);
  assert.deepEqual(sounds(), ['IngameSound1', 'SobSound']);
  press('crib');
  assert.deepEqual(
    [game.dragObject?.name, child('baby1').currentLabel, sounds()],
    ['Ddoll', 'normal', ['IngameSound1']],
  );
});

test('Mirel does not look about in the moment between what she and her uncle do', () => {
  const { game, child, wait, run, asked } = startLevel(3);
  wait(() => game.posH1);
  game.responseTimeH = 140;
  game.drinkUDone();
  run(20);
  assert.equal(child('baby1').currentLabel, 'look_uncle');
  assert.ok(!asked.includes('WatchSound'));
});
