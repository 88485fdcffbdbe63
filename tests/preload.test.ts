import assert from 'node:assert/strict';
import { test } from 'node:test';
import { loadAll } from '../src/stage/preload.ts';

test('files load 20 at a time, get a second try, and a missing one does not stop the rest', async (t) => {
  const warn = t.mock.method(console, 'warn', () => {});
  const tries = new Map<number, number>();
  const progress: number[] = [];
  let open = 0;
  let most = 0;
  await loadAll(
    Array.from({ length: 50 }, (_, i) => i),
    async (file) => {
      const tried = (tries.get(file) ?? 0) + 1;
      tries.set(file, tried);
      most = Math.max(most, ++open);
      await new Promise((resolve) => setTimeout(resolve, file % 5));
      open--;
      if (file === 7 || (file === 8 && tried === 1)) throw new Error(`${file} is missing`);
    },
    (done) => progress.push(done),
  );
  assert.equal(most, 20);
  assert.deepEqual([tries.get(6), tries.get(7), tries.get(8)], [1, 2, 2]);
  assert.deepEqual(
    warn.mock.calls.map((call) => call.arguments),
    [['Error: 7 is missing']],
  );
  assert.equal(progress.length, 50);
  assert.equal(progress.at(-1), 1);
  assert.deepEqual(
    progress,
    progress.toSorted((a, b) => a - b),
  );
});
