import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { loadAll, loadManifest } from '../src/stage/preload.ts';

/** Lets the page's time run, a tenth of a second at a step, until the loading is over. Gives back how long it took. */
async function passed(t: TestContext, loading: Promise<unknown>) {
  let over = false;
  void loading.finally(() => {
    over = true;
  });
  for (let time = 0; ; time += 100) {
    for (let i = 0; i < 5; i++) await new Promise(setImmediate);
    if (over) return time;
    assert.ok(time < 600_000, 'it takes for ever');
    t.mock.timers.tick(100);
  }
}

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Never answers; the page can only hang up. */
const silence = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    if (signal.aborted) reject(signal.reason);
    signal.addEventListener('abort', () => reject(signal.reason));
  });

function setUp(t: TestContext) {
  t.mock.timers.enable({ apis: ['setTimeout'] });
  return t.mock.method(console, 'warn', () => {});
}

test('files load 20 at a time, and one that always fails does not keep the game from starting', async (t) => {
  const warn = setUp(t);
  const progress: number[] = [];
  let open = 0;
  let most = 0;
  const load = async (file: number) => {
    most = Math.max(most, ++open);
    await pause(100 * (file % 5));
    open--;
    if (file === 7) throw new Error(`${file} is broken`);
  };
  const files = Array.from({ length: 50 }, (_, i) => i);
  await passed(
    t,
    loadAll(files, load, (done) => progress.push(done)),
  );
  assert.equal(most, 20);
  assert.deepEqual(
    warn.mock.calls.map((call) => call.arguments),
    [['Error: 7 is broken']],
  );
  assert.deepEqual(
    progress,
    files.map((file) => (file + 1) / 50),
  );
});

for (const gap of [300, 10_000, 60_000]) {
  test(`a network that fails for ${gap} ms costs no file`, async (t) => {
    const warn = setUp(t);
    const loaded = new Set<number>();
    let online = true;
    setTimeout(() => {
      online = false;
    }, 150);
    setTimeout(() => {
      online = true;
    }, 150 + gap);
    const load = async (file: number) => {
      if (online) await pause(100);
      if (!online) throw new TypeError('Failed to fetch');
      loaded.add(file);
    };
    const network = async () => {
      while (!online) await pause(100);
    };
    const files = Array.from({ length: 600 }, (_, i) => i);
    await passed(
      t,
      loadAll(files, load, () => {}, network),
    );
    assert.equal(loaded.size, 600);
    assert.equal(warn.mock.callCount(), 0);
  });
}

test('a request that is never answered is made again, and in the end done without', async (t) => {
  const warn = setUp(t);
  const tries = [0, 0, 0];
  const load = async (file: number, signal: AbortSignal) => {
    const tried = ++tries[file];
    if (file === 2 || (file === 1 && tried === 1)) await silence(signal);
  };
  const time = await passed(
    t,
    loadAll([0, 1, 2], load, () => {}),
  );
  assert.deepEqual(tries.slice(0, 2), [1, 2]);
  assert.equal(warn.mock.callCount(), 1);
  assert.ok(time < 120_000, `${time} ms`);
});

test('the list of files is asked for until it comes', async (t) => {
  setUp(t);
  const manifest = [{ src: 'images/_1.png', id: '_1' }];
  let tries = 0;
  t.mock.method(globalThis, 'fetch', async (_: string, { signal }: { signal: AbortSignal }) => {
    tries++;
    if (tries === 1) return silence(signal);
    if (tries === 2) return new Response('Try later', { status: 503 });
    if (tries < 12) throw new TypeError('Failed to fetch');
    return Response.json({ manifest });
  });
  const list = loadManifest();
  await passed(t, list);
  assert.deepEqual(await list, manifest);
});
