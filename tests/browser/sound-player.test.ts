import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { build } from 'esbuild';
import type { Page } from 'playwright-core';
import { inProject } from '../../tools/files.ts';
import { type Site, startSite } from '../browser.ts';

declare const sounding: typeof import('./sounding.ts');

let site: Site;
let page: Page;
before(async () => {
  site = await startSite();
  const { outputFiles } = await build({
    entryPoints: [inProject('tests/browser/sounding.ts')],
    bundle: true,
    write: false,
    globalName: 'sounding',
  });
  page = await site.browser.newPage();
  await page.addScriptTag({ content: outputFiles[0]?.text ?? '' });
});
after(() => site.close());

test('loops have no gap, and nothing clicks when it starts, stops or gets quieter', async () => {
  const { loudness, jump } = await page.evaluate(() => sounding.hum());
  assert.deepEqual(loudness.map(Number), [0, 0.5, 0.5, 0.1, 0, 0.1, 0, 0.5, 0]);
  // The wave itself changes by 0.0131 from one sample to the next.
  assert.ok(jump < 0.016, `a jump of ${jump}`);
});

test('a sound overlaps itself four times at most, is forgotten when over, and never comes late', async () => {
  assert.deepEqual(await page.evaluate(() => sounding.beeps()), { atOnce: 4, inCall: 3, afterwards: 2 });
});

test('music is decoded ahead, and only what plays and what comes next is kept', async () => {
  assert.deepEqual(await page.evaluate(() => sounding.decoded()), ['Title', 'Level', 'Win', 'Level']);
});
