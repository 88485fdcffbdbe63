import { readdirSync, readFileSync } from 'node:fs';
import { parse } from 'node:path';
import { build } from 'esbuild';
import { inProject } from '../files.ts';
import { generate } from '../generate.ts';
import { makePictures } from '../pictures.ts';

/** A picture of the game by its identifier, whatever the kind of its file. */
export function readPicture(id: string) {
  const file = readdirSync(inProject('build/images')).find((name) => parse(name).name === id);
  return file && readFileSync(inProject(`build/images/${file}`));
}

/** The clip viewer's page. Its script is made anew each time, so that loading the page shows every change. */
export async function findViewer(path: string) {
  if (path.startsWith('pictures/')) return readPicture(path.slice('pictures/'.length));
  if (path === 'clips/index.html') return readFileSync(inProject('tools/viewer/index.html'));
  if (path !== 'clips/viewer.js') return undefined;
  await Promise.all([generate(), makePictures()]);
  const { outputFiles } = await build({
    entryPoints: [inProject('tools/viewer/viewer.ts')],
    bundle: true,
    write: false,
    format: 'esm',
    sourcemap: 'inline',
    logLevel: 'error',
    logLimit: 10,
  });
  return outputFiles[0].text;
}
