// Writes what the game's code needs to know about its pictures, sounds and words.
import { readdirSync, readFileSync } from 'node:fs';
import type { Lettering } from '../art/words.ts';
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
  const [{ words }, { layOut, Letters }] = await Promise.all([import('../art/words.ts'), import('./lettering.ts')]);
  const sizes = new Map<number, InstanceType<typeof Letters>>();
  const entries = Object.entries<Lettering>(words).map(([name, word]) => {
    const letters = sizes.get(word.size) ?? new Letters(word.size);
    sizes.set(word.size, letters);
    const { rows, width, height } = layOut(word);
    const lines = rows.map(({ text, x, y }) => `line(${word.size}, ${y}, ${JSON.stringify(letters.place(text, x))})`);
    return `  ${name}: { lines: [${lines.join(', ')}], width: ${width}, height: ${height} },\n`;
  });
  return `export interface Words {
  /** Path data, one path a line; the first baseline is y = 0. */
  readonly lines: readonly string[];
  readonly width: number;
  readonly height: number;
}

/** Outlines of letters by size and number. */
const letters: Readonly<Record<number, Readonly<Record<number, string>>>> = {
${rows([...sizes].map(([size, { outlines }]) => [String(size), outlines]))}};

function line(size: number, y: number, placed: readonly number[]) {
  let path = '';
  for (let i = 0; i < placed.length; i += 2) path += \`M\${placed[i + 1]} \${y}\${letters[size][placed[i]]}\`;
  return path;
}

export const words = {\n${entries.join('')}} satisfies Record<string, Words>;\n`;
}

const CLIPS = 'src/clips';
const clipFolders = () =>
  readdirSync(inProject(CLIPS), { withFileTypes: true }).flatMap((entry) =>
    entry.isDirectory() ? `${CLIPS}/${entry.name}` : [],
  );

const clipsFile = () => {
  const files = clipFolders().flatMap((folder) => byName(folder, '.ts').map((file) => `${folder}/${file}`));
  const imports = files.map((file, i) => `import * as file${i} from '${file.replace('src', '..')}';\n`).join('');
  return `${imports}\n/** What every file of clips exports. */\nexport const files = [${files.map((_, i) => `file${i}`)}];\n`;
};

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
  await make('clips', [CLIPS, ...clipFolders()], clipsFile);
  await make('words', ['art/words.ts', 'tools/lettering.ts'], wordsFile);
}

if (isMain(import.meta)) await generate();
