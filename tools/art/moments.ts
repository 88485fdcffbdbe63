// npx tsx tools/art/moments.ts     plays the built game and draws art/moments/ anew
import { readdirSync, rmSync } from 'node:fs';
import sharp from 'sharp';
import type { State } from '../../src/game/state.ts';
import { startSite } from '../../tests/browser.ts';
import { roads } from '../../tests/roads/index.ts';
import { playOn, type Road, setChance } from '../../tests/roads/road.ts';
import { inProject } from '../files.ts';

declare const game: State;

/** What a level shows so many ticks after a request was answered. */
const MOMENTS: Readonly<Record<number, Readonly<Record<string, readonly [answered: string, ticks: number]>>>> = {
  1: {
    'doll-magazine': ['comb_h', 60],
    crib: ['crib_h', 18],
    clapping: ['crib1_h', 15],
    'apple-omelette': ['apple1_h', 60],
    water: ['glass_u', 60],
    hat: ['hat_h', 45],
    'tractor-waits': ['btn_go', 85],
    'tractor-leaves': ['tractor_u', 60],
  },
  2: {
    arrival: ['mirel0', 15],
    'pouring-for-the-cow': ['filledB_u', 35],
    straw: ['grass_h', 40],
    brushing: ['brush_u', 45],
    foam: ['sponge_u', 25],
    washing: ['filledB1_u', 38],
    sweeping: ['broom_u', 25],
    shovel: ['shovel_h', 40],
    'pouring-for-the-sheep': ['filledB_h', 25],
    'hen-house-open': ['open_door', 90],
    praise: ['uncle09', 60],
  },
  3: {
    breakfast: ['bun_u', 60],
    soup: ['spoon_h', 70],
    'bucket-for-the-cow': ['bucket_u', 12],
    shearing: ['woolR_u', 40],
    hatching: ['duck_u', 25],
    ducklings: ['seed_h', 200],
    dusk: ['uncle_h', 60],
    lamp: ['lamp_u', 40],
  },
};

const folder = inProject('art/moments');
for (const file of readdirSync(folder)) rmSync(`${folder}/${file}`);
const site = await startSite();
const { page } = await site.open('style.css', { deviceScaleFactor: 2 });
await page.clock.install();
await page.goto(site.url);
await page.waitForFunction(() => 'game' in window);
await page.clock.pauseAt(Date.now() + 3_600_000);

const save = async (name: string) =>
  sharp(await page.screenshot())
    .resize(800)
    .jpeg({ quality: 80 })
    .toFile(`${folder}/${name}.jpg`);
async function click(x: number, y: number, wait = 2000) {
  await page.mouse.click(x, y);
  await page.clock.runFor(400);
  await page.waitForFunction(() => !game.isLeaving);
  await page.clock.runFor(wait);
}

await page.clock.runFor(2000);
await save('title');
for (const [name, menu, back] of [
  ['instructions', 290, [682, 110]],
  ['credits', 353, [735, 424]],
] as const) {
  await click(752, 431);
  await click(750, menu);
  await save(name);
  await click(back[0], back[1]);
}
await click(575, 364);
for (const [level, moments] of Object.entries(MOMENTS)) {
  await save(`level${level}`);
  const road = roads.find((road) => road.level === Number(level)) as Road;
  await page.evaluate(setChance, road.draws);
  await click(737, 428, 0);
  let next = 0;
  for (const [name, [answered, ticks]] of Object.entries(moments)) {
    next = await page.evaluate(playOn, { steps: road.steps, next, answered });
    await page.evaluate((ticks) => {
      for (let i = 0; i < ticks; i++) game.stage.tick();
    }, ticks);
    await save(`level${level}-${name}`);
  }
  await page.evaluate(() => {
    game.levelupDone = true;
  });
  await page.clock.runFor(2000);
  if (level === '1') await save('level-done');
  await page.mouse.click(528, 378);
  await click(528, 378);
}
await save('win');
await site.close();
