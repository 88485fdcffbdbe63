// Puts the whole game into one folder of plain files, which run from any path.
import { cpSync, existsSync, mkdtempSync, readdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { parse } from 'node:path';
import { build as bundle } from 'esbuild';
import { inProject, isMain } from './files.ts';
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
  const workshop = mkdtempSync(inProject('build/game-'));
  const game = `${workshop}/game`;
  cpSync(inProject('www'), game, { recursive: true });
  // The game's licence has to go with every copy, and the recordings' licence asks for their makers' names.
  for (const text of ['LICENSE', 'NOTICE']) cpSync(inProject(text), `${game}/${text}`);
  for (const made of ['images', 'page', 'sounds']) {
    cpSync(inProject(`build/${made}`), `${game}/${made}`, { recursive: true });
  }
  writeFileSync(`${game}/manifest`, JSON.stringify({ manifest: assets() }));
  writeFileSync(`${game}/main.js`, scripts.outputFiles[0].contents);
  putInPlace(game, folder);
  rmSync(workshop, { recursive: true });
}

/** At once, since another server may be showing what was there, or building it anew as well. */
function putInPlace(made: string, folder: string, tries = 10) {
  try {
    if (existsSync(folder)) renameSync(folder, `${made}-${tries}`);
    renameSync(made, folder);
  } catch (error) {
    if (!tries) throw error;
    putInPlace(made, folder, tries - 1);
  }
}

if (isMain(import.meta)) {
  await build();
  console.log('The game is in dist/');
}
