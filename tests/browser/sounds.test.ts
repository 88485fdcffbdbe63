import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { sounds } from '../../audio/index.ts';
import { type Site, startSite } from '../browser.ts';

let site: Site;
before(async () => {
  site = await startSite();
});
after(() => site.close());

/** Runs in the page. A seam is clean when the line bends there no more sharply than around it. */
async function decode(name: string) {
  const file = await (await fetch(`/sounds/${name}.mp3`)).arrayBuffer();
  const samples = (await new OfflineAudioContext(1, 1, 48000).decodeAudioData(file)).getChannelData(0);
  const at = (i: number) => samples[(i + samples.length) % samples.length];
  let [seam, around] = [0, 0.001];
  for (let i = -2400; i < 2400; i++) {
    const bend = Math.abs(at(i + 1) - 2 * at(i) + at(i - 1));
    if (Math.abs(i) <= 2) seam = Math.max(seam, bend);
    else around = Math.max(around, bend);
  }
  return { length: samples.length, seam: seam / around, peak: samples.reduce((m, s) => Math.max(m, Math.abs(s)), 0) };
}

test('sounds decode to their very samples, so that loops go round without a gap or a click', async () => {
  const { page } = await site.open('style.css');
  for (const group of Object.values(sounds)) {
    for (const [name, { kind, loop, make }] of Object.entries(group)) {
      const heard = await page.evaluate(decode, name);
      assert.ok(heard.peak > 0.05 && heard.peak < 1, `${name} peaks at ${heard.peak}`);
      if (loop) assert.ok(heard.seam < 1.5, `${name} clicks where it repeats: ${heard.seam}`);
      if (kind !== 'music') assert.equal(heard.length, make()[0].length, `${name} is longer or shorter than made`);
    }
  }
});
