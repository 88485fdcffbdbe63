// Writes what the game's code needs to know about its pictures, sounds and words.
import { readdirSync, readFileSync } from 'node:fs';
import { words } from '../art/words.ts';
import { sounds } from '../audio/index.ts';
import { inProject, isMain, writeIfChanged } from './files.ts';
import { outline } from './lettering.ts';

const byName = (folder: string, ending: string) =>
  readdirSync(inProject(folder))
    .filter((file) => file.endsWith(ending))
    .sort();

/** Width and height of a picture, as its viewBox tells them. */
export function pictureSize(svg: string) {
  const size = /viewBox="0 0 (\S+) (\S+)"/.exec(svg);
  if (!size) throw new Error(`No viewBox that starts at 0 0 in ${svg.slice(0, 100)}`);
  return [Number(size[1]), Number(size[2])] as const;
}

const pictureSizes = () =>
  byName('art/pictures', '.svg').map(
    (file) => [file.slice(0, -4), pictureSize(readFileSync(inProject(`art/pictures/${file}`), 'utf8'))] as const,
  );

const soundNames = () => Object.values(sounds).flatMap(Object.keys).sort();

export function generate() {
  const write = (name: string, text: string) =>
    writeIfChanged(
      inProject(`src/generated/${name}.ts`),
      `// Made by tools/generate.ts; changes here are lost.\n${text}`,
    );
  const rows = (entries: Iterable<readonly [string, unknown]>) =>
    [...entries].map(([name, value]) => `  ${name}: ${JSON.stringify(value)},\n`).join('');

  write(
    'pictures',
    `/** Width and height of every picture, in its own units. */
export const pictures = {\n${rows(pictureSizes())}} as const satisfies Record<string, readonly [number, number]>;
export type PictureId = keyof typeof pictures;\n`,
  );
  write(
    'sounds',
    `export const sounds = ${JSON.stringify(soundNames())} as const;\nexport type SoundId = (typeof sounds)[number];\n`,
  );
  write(
    'words',
    `export interface Words {
  /** Path data, one path a line; the first baseline is y = 0. */
  readonly lines: readonly string[];
  readonly width: number;
  readonly height: number;
}
export const words = {\n${rows(Object.entries(words).map(([name, word]) => [name, outline(word)]))}} as const satisfies Record<string, Words>;
export type WordsId = keyof typeof words;\n`,
  );
}

if (isMain(import.meta)) generate();
