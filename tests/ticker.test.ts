import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startTicker } from '../src/stage/ticker.ts';

/** The number of ticks within frames at the given times. */
function ticks(times: Iterable<number>) {
  let count = 0;
  let next: (now: number) => void = () => {};
  startTicker(
    () => count++,
    (frame) => {
      next = frame;
    },
  );
  for (const time of times) next(time);
  return count;
}

const frames = (rate: number, from: number, to: number) =>
  Array.from({ length: Math.round(((to - from) * rate) / 1000) }, (_, i) => from + (i * 1000) / rate);

for (const [rate, expected] of [
  [30, 240],
  [60, 240],
  [90, 240],
  [120, 240],
  [144, 240],
  [20, 200],
] as const) {
  test(`ten seconds at ${rate} frames a second`, () => {
    const count = ticks(frames(rate, 0, 10_000));
    assert.ok(Math.abs(count - expected) <= 1, `${count} ticks`);
  });
}

test('a minute in the background is one tick, not a race', () => {
  const count = ticks([...frames(60, 0, 1000), ...frames(60, 61_000, 62_000)]);
  assert.ok(Math.abs(count - 48) <= 1, `${count} ticks`);
});
