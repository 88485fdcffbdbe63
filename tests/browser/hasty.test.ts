import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { CDPSession, Page } from 'playwright-core';
import type { State } from '../../src/game/state.ts';
import type { Clip } from '../../src/stage/index.ts';
import type { SoundPlayer } from '../../src/stage/sound.ts';
import { type Site, startSite } from '../browser.ts';
import { roads } from '../roads/index.ts';
import { playOn, type Road, setChance } from '../roads/road.ts';
import { playerAt } from './player.ts';

declare const game: State & { shell: { sounds: SoundPlayer } };

let site: Site;
before(async () => {
  site = await startSite();
});
after(() => site.close());

/** Runs in the page: the middle of everything with a name on the screen in front. */
const things = () => {
  const screen = game.levelUp?.mc ?? (game.stage.screens[0] as Clip);
  return screen.definition.layers
    .map(({ name }) => (name ? (screen as never)[name] : undefined) as Clip | undefined)
    .filter((clip) => clip?.visible && clip.onStage)
    .map((clip) => [clip?.world[4] ?? 0, clip?.world[5] ?? 0] as const);
};

/** Runs in the page: some figure of the level is in the middle of something. */
const act = (draw: number) => {
  const states = game.level.scene.layers.flatMap(({ name }) => {
    const clip = name && (game.currentStep as unknown as Record<string, Clip>)[name];
    return clip && name !== 'tractor' ? clip.definition.labelled.map(([label]) => [clip, label] as const) : [];
  });
  const [clip, label] = states[Math.floor(draw * states.length)] as (typeof states)[0];
  clip.visible = true;
  clip.gotoAndStop(label);
};

/** Shows the title. From then on time passes only where the test says so. */
async function begin(page: Page) {
  await page.clock.install();
  await page.goto(site.url);
  await page.waitForFunction(() => 'game' in window);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  await page.clock.pauseAt(Date.now() + 3_600_000);
  return devtools;
}

/** What is alive after all garbage is gone. */
async function alive(page: Page, devtools: CDPSession) {
  const count = async (example: string) => {
    const { result } = await devtools.send('Runtime.evaluate', { expression: `Object.getPrototypeOf(${example})` });
    const { objects } = await devtools.send('Runtime.queryObjects', { prototypeObjectId: result.objectId as string });
    const { result: found } = await devtools.send('Runtime.callFunctionOn', {
      objectId: objects.objectId as string,
      functionDeclaration: 'function () { return this.length; }',
    });
    await devtools.send('Runtime.releaseObject', { objectId: objects.objectId as string });
    return found.value as number;
  };
  const clips = await count('game.currentStep');
  const sounds = await count('game.ingame1MSC');
  const tweens = await page.evaluate(() => (game.tweens as unknown as { running: Set<object> }).running.size);
  const { metrics } = await devtools.send('Performance.getMetrics');
  const listeners = metrics.find(({ name }) => name === 'JSEventListeners')?.value;
  const { usedSize: heap } = await devtools.send('Runtime.getHeapUsage');
  return { clips, sounds, tweens, listeners, heap };
}
type Alive = Awaited<ReturnType<typeof alive>>;

function assertNoMore(few: Alive, many: Alive) {
  // The last clicks may still be sounding.
  const allowed = { clips: 0, tweens: 0, sounds: 4, listeners: 4, heap: 500_000 };
  for (const [what, more] of Object.entries(allowed) as [keyof typeof allowed, number][]) {
    assert.ok((many[what] ?? 0) <= (few[what] ?? 0) + more, `${what}: ${few[what]}, then ${many[what]}`);
  }
}

test('hasty fingers neither break nor stop the game, and twenty replays leave nothing behind', async () => {
  const { page, errors } = await site.open('style.css', { hasTouch: true, isMobile: true, userAgent: 'An Android' });
  const { look, spot } = await playerAt(page);
  const devtools = await begin(page);

  let seed = 1;
  const random = (below: number) => {
    seed = (seed * 48271) % 0x7fffffff;
    return (seed / 0x7fffffff) * below;
  };
  const touch = (type: 'touchStart' | 'touchEnd', ...points: (readonly [number, number])[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y], id) => ({ x, y, id })) });

  const endLevel = () =>
    page.evaluate(() => {
      game.levelupDone = true;
    });

  /** Gives the pressed button time to act. Pictures are made ready in real time, not by the page's clock. */
  const arrive = async () => {
    await page.clock.runFor(400);
    await page.waitForFunction(() => !game.isLeaving);
  };

  const seen = new Set<string>();
  for (let moments = 0; moments < 90; moments++) {
    const { screen = '', screens, music } = await look();
    seen.add(screen);
    assert.equal(screens, screen === 'levelUp' ? 2 : 1, screen);
    // It is silent only for the moment before a level begins again.
    assert.ok(music.length === 1 || (screen === 'levelUp' && !music.length), `${screen} ${music}`);
    if (screen === 'currentStep' && random(8) < 1) await endLevel();
    const spots = await page.evaluate(things);
    const finger = () =>
      (random(2) < 1 && spots[Math.floor(random(spots.length))]) || ([random(800), random(480)] as const);
    // Together, so that the browser does not wait for a frame in between.
    await Promise.all([
      touch('touchStart', finger(), finger()),
      touch('touchEnd'),
      touch('touchStart', finger()),
      touch('touchEnd'),
    ]);
    await page.clock.runFor(random(400));
    if (moments % 4 === 3) await arrive();
  }
  assert.ok(seen.has('levelUp'), [...seen].join());

  // A careful player goes on from wherever that led.
  const way = {
    youWin: 'BtnPlayAgain',
    levelUp: 'mc.BtnHome',
    instruction: 'BtnBack',
    creditScreen: 'BtnBack',
    tutorial: 'BtnStart',
    welcome: 'BtnPlay',
  };
  for (let taps = 0; ; taps++) {
    await arrive();
    // The win screen takes a while to offer its button.
    await page.clock.runFor(2000);
    const { screen } = await look();
    if (!screen || screen === 'currentStep') break;
    assert.ok(taps < 5, `nothing leads on from ${screen}`);
    const [x, y] = await spot(`${screen}.${way[screen]}`);
    await page.touchscreen.tap(x, y);
  }

  const replay = async (times: number) => {
    for (let i = 0; i < times; i++) {
      await page.evaluate(act, (i % 5) / 5);
      await page.clock.runFor(600);
      await endLevel();
      await page.clock.runFor(1100);
      await page.touchscreen.tap(...(await spot('levelUp.mc.BtnReplay')));
      await arrive();
      assert.equal((await look()).screen, 'currentStep');
    }
    return alive(page, devtools);
  };
  const few = await replay(5);
  const many = await replay(20);
  assertNoMore(few, many);
  assert.deepEqual(errors, []);
});

test('after the third level the day can begin again, and four days leave nothing behind', async () => {
  const { page, errors } = await site.open('style.css');
  const devtools = await begin(page);
  const click = async (x: number, y: number) => {
    await page.mouse.click(x, y);
    await page.clock.runFor(400);
    await page.waitForFunction(() => !game.isLeaving);
  };
  const live = async (days: number) => {
    for (let day = 0; day < days; day++) {
      assert.ok(await page.evaluate(() => game.welcome !== null));
      await click(575, 364);
      for (const level of [1, 2, 3]) {
        const ways = roads.filter((road) => road.level === level);
        const road = ways[day % ways.length] as Road;
        await page.evaluate(setChance, road.draws);
        await click(737, 428);
        await page.evaluate(playOn, { steps: road.steps });
        await page.clock.runFor(1500);
        await page.mouse.click(528, 378);
        await click(528, 378);
      }
      assert.ok(await page.evaluate(() => game.youWin !== null));
      await page.clock.runFor(2000);
      await click(735, 418);
    }
    await page.waitForFunction(() => game.shell.sounds.playing.length === 1);
    return alive(page, devtools);
  };
  assertNoMore(await live(2), await live(2));
  assert.deepEqual(errors, []);
});
