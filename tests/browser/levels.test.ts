import assert from 'node:assert/strict';
import { after, before, describe, test } from 'node:test';
import type { State } from '../../src/game/state.ts';
import type { Clip } from '../../src/stage/index.ts';
import type { SoundPlayer } from '../../src/stage/sound.ts';
import { type Site, startSite } from '../browser.ts';
import { roads } from '../roads/index.ts';
import { type Road, type Step, setChance } from '../roads/road.ts';

declare const game: State & { shell: { sounds: SoundPlayer } };

let site: Site;
before(async () => {
  site = await startSite();
});
after(() => site.close());

/** Runs in the page: what a player sees and hears. */
function look() {
  const scene = game.currentStep as unknown as Record<string, Clip & { hint: Clip }>;
  const open = Object.values(game.level.bubbles)
    .map((name) => scene[name])
    .find((bubble) => bubble?.currentLabel === 'canAct');
  return {
    asked: open?.hint.currentLabel,
    hand: scene.hand?.currentLabel,
    held: game.dragObject?.name,
    /** Those that go on until something ends them. */
    sounds: game.shell.sounds.playing.flatMap(({ id, loop }) => (loop ? id : [])).sort(),
    isOver: game.levelUp !== null,
  };
}

/** Runs in the page: the states of some figures. */
const states = (names: readonly string[]) =>
  names.map((name) => {
    const clip = (game.currentStep as unknown as Record<string, Clip>)[name];
    return [clip?.currentLabel, clip?.currentFrame];
  });

/** `patience` is for how many seconds the player looks on before each press. */
async function play({ level, draws, steps }: Road, patience: number) {
  const { page, errors } = await site.open('style.css');
  await page.clock.install({ time: 0 });
  await page.goto(site.url);
  await page.waitForFunction(() => 'game' in window);
  await page.evaluate((level) => {
    game.currentLevel = level;
    // Nobody looks: a few pictures a second are enough.
    const { stage } = game;
    const draw = stage.draw.bind(stage);
    stage.draw = () => {
      if (stage.ticks % 12 === 0) draw();
    };
  }, level);
  await page.evaluate(setChance, draws);
  // From here on time passes only where the test says so.
  await page.clock.pauseAt(3_600_000);
  const see = () => page.evaluate(look);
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
  for (const left = new Set(steps); left.size; ) {
    let step: Step | undefined;
    await wait(async () => {
      const seen = await see();
      step = [...left].find(({ asked, hand = 'empty' }) => seen.asked === asked && seen.hand === hand);
      return step !== undefined;
    });
    const { asked, hand, press, drop, shows, sounds = [] } = step as unknown as Step;
    left.delete(step as unknown as Step);
    const name = asked ?? hand;
    await page.clock.runFor(1000 * patience);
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
  for (const [i, road] of roads.entries()) {
    const patience = i % 2 ? 20 : 0;
    test(`level ${road.level}, ${patience ? 'slowly' : 'quickly'}: ${road.name}`, () => play(road, patience));
  }
});
