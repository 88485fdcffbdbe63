// npm run bench     what a tick and a new scene cost, and how much there is to load
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { build as bundle } from 'esbuild';
import { startSite } from '../tests/browser.ts';
import type { measure } from './bench/page.ts';
import { build } from './build.ts';
import { inProject } from './files.ts';

type Measured = NonNullable<Awaited<ReturnType<typeof measure>>>;

await build();
const [site, script] = await Promise.all([
  startSite(),
  bundle({ entryPoints: [inProject('tools/bench/page.ts')], bundle: true, minify: true, write: false }),
]);

/** In a new page each time: clips work out their frames only once. */
async function measured(scene: number, slower: number): Promise<Measured | undefined> {
  const { page } = await site.open('manifest');
  await page.addScriptTag({ content: script.outputFiles[0].text });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  const result = await page.evaluate(
    (scene) => (globalThis as unknown as { measure: typeof measure }).measure(scene),
    scene,
  );
  await page.close();
  return result;
}

for (const slower of [1, 4]) {
  console.log(slower === 1 ? 'At full speed' : `On a processor ${slower} times slower`);
  for (let scene = 0; ; scene++) {
    const found = await measured(scene, slower);
    if (!found) break;
    const { made, pictures, script, painted } = found;
    const against = ({ tick, bare }: Measured['script']) =>
      `${tick.toFixed(2)} ms, ${(tick / bare).toFixed(2)} times the bare drawing`;
    console.log(`  ${scene ? `Level ${scene}` : 'Title'}: made in ${made.toFixed(0)} ms, draws ${pictures} pictures`);
    console.log(`    a tick ${against(script)}; painted by the processor too ${against(painted)}`);
  }
}
await site.close();

const sizeOf = (folder: string) =>
  readdirSync(inProject(`dist/${folder}`)).reduce(
    (sum, file) => sum + statSync(inProject(`dist/${folder}/${file}`)).size,
    0,
  );
const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
const [images, sounds] = [sizeOf('images'), sizeOf('sounds')];
const code = gzipSync(readFileSync(inProject('dist/main.js'))).length;
console.log(`To load before the first screen: ${megabytes(images + sounds + code)}`);
console.log(
  `  pictures ${megabytes(images)}, sounds ${megabytes(sounds)}, code ${(code / 1000).toFixed(0)} KB compressed`,
);
