import assert from 'node:assert/strict';
import { afterEach, mock, test } from 'node:test';
import { startLevel } from './playing.ts';

afterEach(() => {
  mock.restoreAll();
  mock.timers.reset();
});

test('each throw of seed brings one duckling out of the nest, and the fourth ends the shearing', () => {
  const { game, child, run } = startLevel(3);
  const woolDone = mock.method(game, 'woolDone');
  const out = () => ['duck1', 'duck2', 'duck3'].filter((duckling) => child(duckling).visible).length;
  const inNest = () =>
    child('nest_d').currentLabel === 'noraml_ducking'
      ? ['d1', 'd2', 'd3'].filter((duckling) => child(`nest_d.${duckling}`).visible).length
      : 0;
  child('nest_d').gotoAndStop('noraml_ducking');
  child('baby2').visible = true;
  child('baby2').gotoAndStop('throw_seed');
  run(39);
  for (const thrown of [0, 1, 2, 3]) {
    assert.deepEqual([out(), inNest(), woolDone.mock.callCount()], [thrown, 3 - thrown, 0]);
    run(41);
  }
  run(41);
  assert.equal(woolDone.mock.callCount(), 1);
});
