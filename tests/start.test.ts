import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Shell } from '../src/game/shell.ts';
import type { Stage } from '../src/stage/index.ts';
import type { SoundPlayer } from '../src/stage/sound.ts';
import { type Site, startSite } from './browser.ts';

declare const game: { stage: Stage; shell: Shell & { sounds: SoundPlayer } };

let site: Site;
before(async () => {
  site = await startSite();
});
after(() => site.close());

test('the game starts in a plain browser, also without a picture and a sound, and fits itself to the screen', async () => {
  const page = await site.browser.newPage({ viewport: { width: 1600, height: 480 } });
  const warnings: string[] = [];
  page.on('console', (message) => message.type() === 'warning' && warnings.push(message.text()));
  for (const missing of ['**/images/_1.png', '**/sounds/CowSound.mp3']) {
    await page.route(missing, (route) => route.fulfill({ status: 404 }));
  }
  await page.goto(site.url);
  await page.waitForFunction(() => 'game' in window);
  assert.deepEqual(warnings.sort(), [
    'Error: images/_1.png could not be loaded: 404',
    'Error: sounds/CowSound.mp3 could not be loaded: 404',
  ]);
  assert.deepEqual(await page.evaluate(() => game.shell.sounds.playing), ['WelcomeSound']);

  const canvas = page.locator('#canvas');
  assert.deepEqual(await canvas.boundingBox(), { x: 400, y: 0, width: 800, height: 480 });
  await page.setViewportSize({ width: 400, height: 390 });
  await page.waitForFunction(() => document.querySelector('canvas')?.width === 400);
  assert.deepEqual(await canvas.boundingBox(), { x: 0, y: 75, width: 400, height: 240 });

  await page.setViewportSize({ width: 400, height: 800 });
  await page.getByAltText('Play in landscape mode').waitFor();
  await page.setViewportSize({ width: 800, height: 480 });
  await page.getByAltText('Play in landscape mode').waitFor({ state: 'hidden' });
  assert.equal(await page.evaluate(() => game.shell.page.lockGame), null);
});

test('on a phone the newest touch counts, wherever another hand rests', async () => {
  const context = await site.browser.newContext({
    viewport: { width: 640, height: 360 },
    deviceScaleFactor: 3,
    hasTouch: true,
    isMobile: true,
    userAgent: 'An iPhone',
  });
  const page = await context.newPage();
  await page.goto(site.url);
  await page.waitForFunction(() => 'game' in window);
  const heard = await page.evaluateHandle(() => {
    const heard: string[] = [];
    const note = (what: string) => (x: number, y: number) =>
      void heard.push(`${what} ${Math.round(x)} ${Math.round(y)}`);
    game.stage.move = note('move');
    game.stage.press = (x, y) => {
      note('press')(x, y);
      return note('release');
    };
    return heard;
  });
  const touch = await context.newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: [number, number][]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y], id) => ({ x, y, id })) });
  await send('touchStart', [8, 180]);
  await send('touchStart', [8, 180], [320, 180]);
  await send('touchMove', [16, 190], [400, 90]);
  await send('touchEnd');
  assert.deepEqual(await heard.jsonValue(), ['press 10 240', 'press 400 240', 'move 500 120', 'release 500 120']);
  const canvas = await page.evaluate(() => [
    document.querySelector('canvas')?.width,
    document.querySelector('canvas')?.height,
  ]);
  assert.deepEqual(canvas, [1920, 1080]);
});
