import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import { type AdKind, isHeard, newPage } from '../src/game/shell.ts';
import { Ads } from '../src/shell/ads.ts';

type Callback = (text: string) => void;

/** A plugin that writes down what it is asked and answers when the test says so. */
function setUp(t: TestContext) {
  t.mock.timers.enable({ apis: ['setTimeout', 'setInterval'] });
  const log: string[] = [];
  const asked = new Map<string, { answer: Callback; error: Callback }>();
  const request = (what: string) => (name: string, answer: Callback, error: Callback) => {
    log.push(`${what} ${name}`);
    asked.set(`${what} ${name}`, { answer, error });
  };
  const plugin = { initiate: request('initiate'), load: request('load'), show: request('show') };
  const page = newPage(true);
  const phone = { online: true };
  const note = (what: string) => () => void log.push(what);
  const ads = new Ads(
    {
      page,
      updateSound: () => log.push(isHeard(page) ? 'sound' : 'silence'),
      showBlackPatch: (value) => log.push(`cover ${value}`),
    },
    () => plugin,
    () => phone.online,
    note('preload'),
    () => ({ callUnpause: note('unpause'), levelupLockUnlock: note('unlock') }),
  );
  return {
    ads,
    page,
    phone,
    /** What has happened since the last look. */
    news: () => log.splice(0),
    answer: (request: string, text: string) => asked.get(request)?.answer(text),
    error: (request: string, text: string) => asked.get(request)?.error(text),
    wait: (ms: number) => t.mock.timers.tick(ms),
  };
}

function ready(t: TestContext) {
  const scene = setUp(t);
  scene.ads.initiatePlugin('kidozSDK');
  scene.answer('initiate initkidozSDK', 'sdk initialized');
  scene.news();
  return scene;
}

test('the game loads once, at the first word about the network or when waiting gets too long', (t) => {
  const { ads, answer, error, news } = setUp(t);
  ads.initiatePlugin('kidozSDK');
  error('initiate initkidozSDK', 'something else');
  assert.deepEqual(news(), ['initiate initkidozSDK']);
  error('initiate initkidozSDK', 'Init SDK Errror');
  assert.deepEqual(news(), ['preload']);
  ads.stopWaiting();
  error('initiate initkidozSDK', 'Init SDK Errror');
  assert.deepEqual(news(), []);
  answer('initiate initkidozSDK', 'sdk initialized');
  assert.deepEqual(news(), ['load reward']);
});

test('without the network a reward is still given and nothing keeps the game silent', (t) => {
  const { ads, page, news } = setUp(t);
  ads.showAd('reward');
  ads.showAd('interstitial');
  ads.loadAd('reward');
  ads.onOnline();
  const again = 'initiate initkidozSDK';
  assert.deepEqual(news(), ['unlock', again, again, again, again]);
  assert.equal(page.isAdPlaying, false);
});

test('only one advertisement of a kind is loaded at a time', (t) => {
  const { ads, answer, news } = ready(t);
  for (const kind of ['reward', 'reward', 'interstitial', 'interstitial'] as const) ads.loadAd(kind);
  answer('load reward', 'ready');
  ads.loadAd('reward');
  assert.deepEqual(news(), ['load reward', 'load interstitial']);
});

for (const kind of ['reward', 'interstitial'] as const satisfies AdKind[]) {
  const load = `load ${kind}`;
  const init = `initiate init${kind}`;
  const loadCases: Record<string, string[]> = {
    'null adtype': [],
    'invalid adtype': [],
    'busy thread': [],
    'not initialised': [init],
    failed: [load, load],
    'no offers': [load, load],
  };
  for (const [text, then] of Object.entries(loadCases)) {
    test(`loading (${kind}) fails with "${text}"`, (t) => {
      const { ads, error, news, wait } = ready(t);
      ads.loadAd(kind);
      error(load, text);
      wait(15_000);
      error(load, 'busy thread');
      wait(15_000);
      assert.deepEqual(news(), [load, ...then]);
    });
  }

  test(`retries (${kind}) rest during a pause or an advertisement and end with "ready"`, (t) => {
    const { ads, page, answer, error, news, wait } = ready(t);
    ads.loadAd(kind);
    error(load, 'no offers');
    news();
    page.Paused = true;
    wait(15_000);
    page.Paused = false;
    page.isAdPlaying = true;
    wait(15_000);
    page.isAdPlaying = false;
    assert.deepEqual(news(), []);
    wait(15_000);
    answer(load, 'ready');
    wait(60_000);
    assert.deepEqual(news(), [load]);
  });

  const showCases: Record<string, string[]> = {
    'null adtype': [],
    'invalid adtype': [],
    'not initialised': [init],
    'not loaded': [load],
  };
  for (const [text, then] of Object.entries(showCases)) {
    test(`showing (${kind}) fails with "${text}"`, (t) => {
      const { ads, page, error, news } = ready(t);
      ads.showAd(kind);
      assert.equal(page.isAdPlaying, true);
      news();
      error(`show ${kind}`, text);
      assert.equal(page.isAdPlaying, false);
      assert.deepEqual(news(), then);
    });
  }

  test(`"init" of ${kind} answered: it is loaded`, (t) => {
    const { ads, answer, news } = ready(t);
    ads.initiatePlugin(kind);
    answer(init, kind === 'reward' ? 'initReward' : 'initInterstitial');
    assert.deepEqual(news(), [init, load]);
  });
}

test('a plugin that is never initialised, and says so at once, is asked four times a minute', (t) => {
  t.mock.timers.enable({ apis: ['setTimeout', 'setInterval'] });
  let loads = 0;
  const ads = new Ads(
    { page: newPage(true), updateSound() {}, showBlackPatch() {} },
    () => ({
      initiate: (name, answer) => answer(name === 'initreward' ? 'initReward' : 'sdk initialized'),
      load(_kind, _answer, error) {
        loads++;
        error('not initialised');
      },
      show() {},
    }),
    () => true,
    () => {},
    () => undefined,
  );
  ads.initiatePlugin('kidozSDK');
  ads.loadAd('reward');
  ads.loadAd('reward');
  for (let quarter = 0; quarter < 4; quarter++) t.mock.timers.tick(15_000);
  assert.equal(loads, 2 + 4);
});

test('a closed interstitial ends the pause; the next is loaded when asked for', (t) => {
  const { ads, page, answer, news, wait } = ready(t);
  ads.showAd('interstitial');
  answer('show interstitial', 'closed');
  wait(60_000);
  assert.deepEqual(news(), ['show interstitial', 'unpause', 'cover 1']);
  assert.equal(page.isAdPlaying, false);
});

test('a closed rewarded advertisement gives the sound back and loads the next after 20 seconds', (t) => {
  const { ads, answer, news, wait } = ready(t);
  ads.showAd('reward');
  answer('show reward', 'closed');
  assert.deepEqual(news(), ['unlock', 'show reward', 'sound']);
  wait(19_999);
  assert.deepEqual(news(), []);
  wait(1);
  assert.deepEqual(news(), ['load reward']);
});

test('an advertisement that ends otherwise only counts as over', (t) => {
  const { ads, page, answer, news, wait } = ready(t);
  ads.showAd('reward');
  news();
  answer('show reward', 'skipped');
  wait(60_000);
  assert.deepEqual(news(), []);
  assert.equal(page.isAdPlaying, false);
});

test('a rewarded load that fails offline waits for the connection', (t) => {
  const { ads, phone, error, news, wait } = ready(t);
  ads.loadAd('reward');
  phone.online = false;
  error('load reward', 'failed');
  phone.online = true;
  wait(60_000);
  assert.deepEqual(news(), ['load reward']);
  ads.onOnline();
  wait(5_000);
  assert.deepEqual(news(), ['load reward']);
});
