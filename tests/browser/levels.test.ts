import assert from 'node:assert/strict';
import { after, before, describe, test } from 'node:test';
import type { State } from '../../src/game/state.ts';
import type { Clip } from '../../src/stage/index.ts';
import type { SoundPlayer } from '../../src/stage/sound.ts';
import { type Site, startSite } from '../browser.ts';
import { roads } from '../roads/index.ts';
import { type Road, setChance } from '../roads/road.ts';

declare const game: State & { shell: { sounds: SoundPlayer } };

let site: Site;
before(async () => {
  site = await startSite();
});
after(() => site.close());

/** Sounds that go on until something ends them. */
const LOOPS = [
  ...new Set(
    roads.flatMap(({ level, steps }) => [`IngameSound${level}`, ...steps.flatMap(({ sounds = [] }) => sounds)]),
  ),
  'SobSound',
];

/** Runs in the page: what a player sees and hears. */
function look(loops: readonly string[]) {
  const scene = game.currentStep as unknown as Record<string, Clip & { hint: Clip }>;
  const open = Object.values(game.level.bubbles)
    .map((name) => scene[name])
    .find((bubble) => bubble?.currentLabel === 'canAct');
  return {
    asked: open?.hint.currentLabel,
    hand: scene.hand?.currentLabel,
    held: game.dragObject?.name,
    sounds: game.shell.sounds.playing.filter((id) => loops.includes(id)).sort(),
    isOver: game.levelUp !== null,
  };
}

/** Runs in the page: the states of some figures. */
const states = (names: readonly string[]) =>
  names.map((name) => {
    const clip = (game.currentStep as unknown as Record<string, Clip>)[name];
    return [clip?.currentLabel, clip?.currentFrame];
  });

async function play(road: Road) {
  const { level, steps } = road;
  const { page, errors } = await site.open('style.css');
  await page.clock.install({ time: 0 });
  await page.goto(site.url);
  await page.waitForFunction(() => 'game' in window);
  await page.evaluate((level) => {
    game.currentLevel = level;
  }, level);
  await page.evaluate(setChance, road.draws);
  // From here on time passes only where the test says so.
  await page.clock.pauseAt(3_600_000);
  const see = () => page.evaluate(look, LOOPS);
  const wait = async (isReady: () => Promise<boolean>) => {
    for (let tries = 0; !(await isReady()); tries++) {
      assert.ok(tries < 200, 'the game stands still');
      await page.clock.runFor(250);
    }
  };

  await page.mouse.click(575, 364);
  await wait(() => page.evaluate(() => game.tutorial !== null));
  await page.mouse.click(737, 428);
  await wait(() => page.evaluate(() => game.currentStep !== null));
  for (const { asked, hand = 'empty', press, drop, shows, sounds = [] } of steps) {
    const name = asked ?? hand;
    await wait(async () => {
      const seen = await see();
      return seen.asked === asked && seen.hand === hand;
    });
    await page.mouse.click(press[1], press[2]);
    if (drop) {
      assert.ok((await see()).held, `${name} cannot be picked up`);
      await page.mouse.click(drop[1], drop[2]);
    }
    const seen = await see();
    assert.deepEqual([seen.asked, seen.held], [undefined, undefined], `${name} is not answered`);
    assert.deepEqual(seen.sounds, [...sounds, `IngameSound${level}`].sort(), name);
    const now = await page.evaluate(states, Object.keys(shows));
    Object.entries(shows).forEach(([figure, state], i) => {
      assert.ok(now[i]?.includes(state), `${name}: ${figure} is at ${now[i]}, not ${state}`);
    });
  }
  await wait(async () => (await see()).isOver);
  await page.clock.runFor(1500);
  await page.mouse.click(528, 378);
  await page.mouse.click(528, 378);
  await wait(() => page.evaluate((level) => game.tutorial?.currentFrame === level || game.youWin !== null, level));
  assert.deepEqual(errors, []);
  await page.close();
}

describe('played with the pointer from the title to what comes next', { concurrency: 3 }, () => {
  for (const road of roads) test(`level ${road.level}: ${road.name}`, () => play(road));
});
