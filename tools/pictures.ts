// Draws the pictures of art/ in the resolution that a good phone needs.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { parse } from 'node:path';
import shownSizes from '../art/sizes.json' with { type: 'json' };
import { forEachParallel, inProject, isMain, readOrNothing, writeWhole } from './files.ts';
import { pictureSize } from './generate.ts';

/** Pixels to a stage unit on a screen of 1920 by 1080. */
const SHARPNESS = 2.4;

/** No picture needs more pixels than such a screen has. */
const WIDEST = 1920;

/** Painted landscapes: as JPEG a tenth of their size, with nothing sharp in them that would suffer. */
const backdrops = new Set(['BG_LevelUpjpgcopy', '_bg01', 'bg02', 'bg03', 'bg04', 'instbg', 'Bitmap7_1', 'Bg_Pause']);

const recipe = readFileSync(new URL(import.meta.url), 'utf8');
const palette = readFileSync(inProject('art/palette.css'), 'utf8');

interface Job {
  readonly from: string;
  readonly to: string;
  /** Pixels to a unit of the picture. */
  readonly scale: number;
}

function jobs(): Job[] {
  const shown: Readonly<Record<string, number>> = shownSizes;
  const folder = (from: string, to: string, scale: (id: string) => number) =>
    readdirSync(inProject(from)).map((file) => {
      const id = parse(file).name;
      return { from: `${from}/${file}`, to: `${to}/${id}.${backdrops.has(id) ? 'jpg' : 'png'}`, scale: scale(id) };
    });
  return [
    ...folder('art/pictures', 'images', (id) => SHARPNESS * (shown[id] ?? 1)),
    ...folder('art/page', 'page', () => 1.5),
  ];
}

async function draw({ to, scale }: Job, svg: string) {
  // Loaded when there is something to draw: often there is not, and they take a while.
  const [{ renderAsync }, { default: sharp }] = await Promise.all([import('@resvg/resvg-js'), import('sharp')]);
  const [width] = pictureSize(svg);
  const styled = svg.replace(/<svg[^>]*>/, (tag) => `${tag}<style>${palette}</style>`);
  const drawn = await renderAsync(styled, {
    fitTo: { mode: 'width', value: Math.max(1, Math.min(WIDEST, Math.round(width * scale))) },
    font: { loadSystemFonts: false },
  });
  const image = sharp(drawn.pixels, {
    raw: { width: drawn.width, height: drawn.height, channels: 4, premultiplied: true },
  });
  const file = to.endsWith('.jpg')
    ? image.flatten({ background: '#fff' }).jpeg({ quality: 88, mozjpeg: true })
    : image.png({ palette: true, effort: 8, dither: 0.6 });
  writeWhole(inProject(`build/${to}`), await file.toBuffer());
}

/** Draws what has changed since the last time into build/images and build/page. */
export async function makePictures() {
  const record = inProject('build/pictures.json');
  const before: Record<string, string> = JSON.parse(readOrNothing(record) ?? '{}');
  const now: Record<string, string> = {};
  const changed: [Job, string][] = [];
  for (const job of jobs()) {
    const svg = readFileSync(inProject(job.from), 'utf8');
    const print = createHash('sha1').update(`${svg}${palette}${recipe}${job.scale}`).digest('base64');
    now[job.to] = print;
    if (before[job.to] !== print || !existsSync(inProject(`build/${job.to}`))) changed.push([job, svg]);
  }
  for (const folder of ['images', 'page']) {
    mkdirSync(inProject(`build/${folder}`), { recursive: true });
    for (const file of readdirSync(inProject(`build/${folder}`))) {
      if (!(`${folder}/${file}` in now)) rmSync(inProject(`build/${folder}/${file}`), { force: true });
    }
  }
  await forEachParallel(changed, availableParallelism(), ([job, svg]) => draw(job, svg));
  if (changed.length) writeWhole(record, JSON.stringify(now));
  return changed.length;
}

if (isMain(import.meta)) console.log(`${await makePictures()} pictures drawn`);
