import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { State } from '../../src/game/state.ts';
import type { Clip } from '../../src/stage/index.ts';
import { type Site, startSite } from '../browser.ts';
import { playerAt } from './player.ts';

declare const game: State;

let site: Site;
before(async () => {
  site = await startSite();
});
after(() => site.close());

test('on a phone nothing sticks or falls silent: turned, paused, asleep, with a deaf app and missing files', async () => {
  const { page } = await site.open('style.css', {
    viewport: { width: 640, height: 360 },
    deviceScaleFactor: 3,
    hasTouch: true,
    isMobile: true,
    userAgent: 'An iPhone',
  });
  const { look, spot, hear } = await playerAt(page);
  const warnings: string[] = [];
  page.on('console', (message) => message.type() === 'warning' && warnings.push(message.text()));
  for (const missing of ['**/images/_1.png', '**/sounds/ClickSound.mp3']) {
    await page.route(missing, (route) => route.fulfill({ status: 404 }));
  }
  await page.addInitScript(() => {
    const deaf = () => {};
    Object.assign(window, { device: {}, adPlugin: { initiate: deaf, load: deaf, show: deaf } });
    // As phones that cannot decode pictures in the background.
    Reflect.deleteProperty(window, 'createImageBitmap');
  });
  await page.clock.install();
  await page.goto(site.url);
  const tell = (event: string) => page.evaluate((name) => void document.dispatchEvent(new Event(name)), event);
  await tell('deviceready');
  assert.equal(await page.locator('#progress_count').innerText(), 'Loading...');
  await page.clock.fastForward(5000);
  await page.waitForFunction(() => 'game' in window);
  assert.deepEqual(warnings.sort(), ['There is no images/_1.png', 'There is no sounds/ClickSound.mp3']);

  const canvas = page.locator('#canvas');
  assert.deepEqual([await canvas.getAttribute('width'), await canvas.getAttribute('height')], ['1920', '1080']);
  const tap = async (path: string) => page.touchscreen.tap(...(await spot(path)));
  const devtools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: (readonly [number, number])[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y], id) => ({ x, y, id })) });

  // The other hand comes to rest on the edge of the screen.
  const play = await spot('welcome.BtnPlay');
  await touch('touchStart', play);
  await touch('touchStart', play, [8, 180]);
  await touch('touchEnd');
  await page.waitForFunction(() => game.tutorial);
  await tap('tutorial.BtnStart');
  await page.waitForFunction(() => game.currentStep);
  await hear('sound');
  await page.evaluate(() => {
    game.dragObject = (game.currentStep as unknown as Record<string, Clip>).Dcomb ?? null;
  });
  await touch('touchStart', [8, 180], [80, 90]);
  await touch('touchMove', [16, 190], [160, 180]);
  await touch('touchEnd');
  const held = await page.evaluate(() => [game.dragObject?.x, game.dragObject?.y]);
  assert.deepEqual(held.map(Math.round as never), [200, 240]);

  const hint = page.getByAltText('Play in landscape mode');
  const cover = page.getByText('Tap anywhere to start');
  const turn = async (upright: boolean) => {
    await page.setViewportSize(upright ? { width: 360, height: 640 } : { width: 640, height: 360 });
    await hint.waitFor({ state: upright ? 'visible' : 'hidden' });
    await hear(upright ? 'silence' : 'sound');
  };
  for (const upright of [true, false, true, false]) await turn(upright);
  await tell('pause');
  await cover.waitFor();
  await hear('silence');
  await tell('resume');
  await cover.tap();
  await cover.waitFor({ state: 'hidden' });
  await hear('sound');

  const ticks = () => page.evaluate(() => game.stage.ticks);
  const before = await ticks();
  await page.clock.fastForward(60_000);
  assert.ok((await ticks()) - before < 24);
  await page.waitForFunction(() => game.nextAction);

  await page.evaluate(() => {
    game.levelupDone = true;
  });
  await page.waitForFunction(() => game.levelUp?.mc.y === 0);
  await tap('levelUp.mc.BtnNext');
  // An advertisement that the app never says has closed.
  await tell('pause');
  await hear('silence');
  await tell('resume');
  await tap('levelUp.mc.BtnReplay');
  await hear('sound');
  await page.waitForFunction(() => !game.levelUp);
  assert.deepEqual(await look(), { screen: 'currentStep', screens: 1, music: ['IngameSound1'], volume: 0.4 });
});
