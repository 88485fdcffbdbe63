// Writes what the game's code needs to know about its pictures, sounds and words.
import { readdirSync, readFileSync } from 'node:fs';
import { inProject, isMain, isStale, writeWhole } from './files.ts';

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

const rows = (entries: Iterable<readonly [string, unknown]>) =>
  [...entries].map(([name, value]) => `  ${name}: ${JSON.stringify(value)},\n`).join('');

const picturesFile = () => `/** Width and height of every picture, in its own units. */
export const pictures = {\n${rows(pictureSizes())}} as const satisfies Record<string, readonly [number, number]>;
export type PictureId = keyof typeof pictures;\n`;

async function soundsFile() {
  const { sounds } = await import('../audio/index.ts');
  const names = Object.values(sounds).flatMap(Object.keys).sort();
  return `export const sounds = ${JSON.stringify(names)} as const;\nexport type SoundId = (typeof sounds)[number];\n`;
}

async function wordsFile() {
  const [{ words }, { outline }] = await Promise.all([import('../art/words.ts'), import('./lettering.ts')]);
  return `export interface Words {
  /** Path data, one path a line; the first baseline is y = 0. */
  readonly lines: readonly string[];
  readonly width: number;
  readonly height: number;
}
export const words = {\n${rows(Object.entries(words).map(([name, word]) => [name, outline(word)]))}} as const satisfies Record<string, Words>;
export type WordsId = keyof typeof words;\n`;
}

/** Quick when nothing has changed, since every tool calls it. */
export async function generate() {
  const make = async (name: string, sources: readonly string[], text: () => string | Promise<string>) => {
    const path = inProject(`src/generated/${name}.ts`);
    if (isStale(path, [...sources, 'tools/generate.ts'].map(inProject))) {
      writeWhole(path, `// Made by tools/generate.ts; changes here are lost.\n${await text()}`);
    }
  };
  const pictures = byName('art/pictures', '.svg').map((file) => `art/pictures/${file}`);
  const sounds = byName('audio/sounds', '.ts').map((file) => `audio/sounds/${file}`);
  await make('pictures', ['art/pictures', ...pictures], picturesFile);
  await make('sounds', ['audio/index.ts', ...sounds], soundsFile);
  await make('words', ['art/words.ts', 'tools/lettering.ts'], wordsFile);
}

if (isMain(import.meta)) await generate();
