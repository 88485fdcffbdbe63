// Puts the whole game into one folder of plain files, which run from any path.
import { cpSync, readdirSync, rmSync } from 'node:fs';
import { parse } from 'node:path';
import { build as bundle } from 'esbuild';
import { inProject, isMain, writeWhole } from './files.ts';
import { generate } from './generate.ts';
import { makePictures } from './pictures.ts';
import { makeSounds } from './sounds.ts';

/** The oldest web views that the game is written for. */
const TARGET = ['chrome80', 'safari14.1'];

/** What the game loads before it starts: the sounds first, since the title's music takes a while to get ready. */
const assets = () =>
  ['sounds', 'images'].flatMap((folder) =>
    readdirSync(inProject(`build/${folder}`))
      .sort()
      .map((file) => ({ src: `${folder}/${file}`, id: parse(file).name })),
  );

export async function build(folder = inProject('dist')) {
  await generate();
  const [scripts] = await Promise.all([
    bundle({
      entryPoints: [inProject('src/main.ts')],
      bundle: true,
      minify: true,
      target: TARGET,
      legalComments: 'none',
      write: false,
      logLevel: 'error',
      logLimit: 10,
    }),
    makePictures(),
    makeSounds(),
  ]);
  rmSync(folder, { recursive: true, force: true });
  cpSync(inProject('www'), folder, { recursive: true });
  cpSync(inProject('NOTICE'), `${folder}/NOTICE`); // the recordings' licence asks for their makers' names
  for (const made of ['images', 'page', 'sounds']) {
    cpSync(inProject(`build/${made}`), `${folder}/${made}`, { recursive: true });
  }
  writeWhole(`${folder}/manifest`, JSON.stringify({ manifest: assets() }));
  writeWhole(`${folder}/main.js`, Buffer.from(scripts.outputFiles[0].contents));
}

if (isMain(import.meta)) {
  await build();
  console.log('The game is in dist/');
}
