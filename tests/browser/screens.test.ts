import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { State } from '../../src/game/state.ts';
import { type Site, startSite } from '../browser.ts';
import { playerAt } from './player.ts';

declare const game: State;
declare const speaker: AnalyserNode;

let site: Site;
before(async () => {
  site = await startSite(true);
});
after(() => site.close());

/** Runs in the page before the game. Tells of the start by itself, since the browser takes a test's look for a touch. */
function tellOfStart() {
  const progress: (string | undefined)[] = [];
  const watch = () => {
    const text = document.getElementById('progress_count')?.textContent;
    if (text !== progress[progress.length - 1]) progress.push(text);
    if ('game' in window) console.info(JSON.stringify({ progress, sound: speaker.context.state }));
    else requestAnimationFrame(watch);
  };
  addEventListener('DOMContentLoaded', watch);
}

test('a mouse finds its way through all screens, each with its music from the first click on', async () => {
  const { page, errors } = await site.open('style.css', {
    viewport: { width: 1200, height: 600 },
    deviceScaleFactor: 2,
  });
  const { look, spot, hear } = await playerAt(page);
  await page.addInitScript(tellOfStart);
  const [told] = await Promise.all([
    page.waitForEvent('console', (message) => message.type() === 'info'),
    page.goto(site.url),
  ]);
  const { progress, sound } = JSON.parse(told.text());
  assert.deepEqual([progress[0], sound], ['Loading...', 'suspended']);
  const percent = progress.slice(1).map(parseFloat);
  assert.ok(percent.length > 5, progress.join());
  assert.deepEqual(
    percent,
    percent.toSorted((a: number, b: number) => a - b),
  );

  const click = async (path: string) => page.mouse.click(...(await spot(path)));
  const endLevel = async (level: number) => {
    await page.evaluate((level) => {
      game.currentLevel = level;
      game.levelupDone = true;
    }, level);
    await page.waitForFunction(() => game.levelUp?.mc.y === 0);
  };
  await page.mouse.click(600, 20);
  await hear('sound');
  await click('welcome.BtnSetting');
  await page.waitForFunction(() => game.welcome?.BtnSound.y === 226.4);
  await click('welcome.BtnSound');
  await hear('silence');
  await click('welcome.BtnSound');
  await hear('sound');

  const next = async () => {
    await endLevel(3);
    await click('levelUp.mc.lockMC');
    assert.equal(await page.evaluate(() => game.levelUp?.mc.lockMC.currentLabel), 'unlock');
  };
  const menu = async () => {
    await click('welcome.BtnSetting');
    await page.waitForFunction(() => game.welcome?.BtnSound.y === 226.4);
  };
  const way: [
    before: (() => Promise<void>) | undefined,
    button: string,
    screen: string,
    music: string,
    volume: number,
  ][] = [
    [undefined, 'welcome.BtnInstruction', 'instruction', 'WelcomeSound', 0.2],
    [undefined, 'instruction.BtnBack', 'welcome', 'WelcomeSound', 0.2],
    [menu, 'welcome.BtnCredit', 'creditScreen', 'WelcomeSound', 0.2],
    [undefined, 'creditScreen.BtnBack', 'welcome', 'WelcomeSound', 0.2],
    [undefined, 'welcome.BtnPlay', 'tutorial', 'IngameSound1', 0.4],
    [undefined, 'tutorial.BtnStart', 'currentStep', 'IngameSound1', 0.4],
    [() => endLevel(1), 'levelUp.mc.BtnReplay', 'currentStep', 'IngameSound1', 0.4],
    [() => endLevel(1), 'levelUp.mc.BtnHome', 'welcome', 'WelcomeSound', 1],
    [undefined, 'welcome.BtnPlay', 'tutorial', 'IngameSound1', 0.4],
    [undefined, 'tutorial.BtnStart', 'currentStep', 'IngameSound1', 0.4],
    [next, 'levelUp.mc.BtnNext', 'youWin', 'WinSound', 1],
    [
      async () => void (await page.waitForFunction(() => game.youWin?.BtnPlayAgain.onClick)),
      'youWin.BtnPlayAgain',
      'welcome',
      'WelcomeSound',
      1,
    ],
  ];
  for (const [before, button, screen, music, volume] of way) {
    await before?.();
    await click(button);
    await page.waitForFunction((name) => game[name as 'welcome'] && !game.levelUp, screen);
    assert.deepEqual(await look(), { screen, screens: 1, music: [music], volume }, button);
    await hear('sound');
  }

  const canvas = page.locator('#canvas');
  const sizes: [window: [number, number], shown: [x: number, y: number, width: number, height: number]][] = [
    [
      [1600, 480],
      [400, 0, 800, 480],
    ],
    [
      [400, 390],
      [0, 75, 400, 240],
    ],
  ];
  for (const [[width, height], [x, y, w, h]] of sizes) {
    await page.setViewportSize({ width, height });
    await page.waitForFunction((wide) => document.querySelector('canvas')?.width === 2 * wide, w);
    assert.deepEqual(await canvas.boundingBox(), { x, y, width: w, height: h });
  }
  assert.deepEqual(errors, []);
});
