// npx tsx tools/art/sheet.ts OUT.png ID ...     draws pictures side by side, each with its name and size
import { readFileSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { inProject } from '../files.ts';
import { pictureSize } from '../generate.ts';

const CELL = 170;
const read = (file: string) => readFileSync(inProject(`art/${file}`), 'utf8');

const [out, ...ids] = process.argv.slice(2);
const columns = Math.min(10, ids.length);
const cells = ids.map((id, i) => {
  const svg = read(`pictures/${id}.svg`);
  const [width, height] = pictureSize(svg);
  const scale = Math.min(150 / width, 130 / height);
  // Every picture has its own gradients and masks, under names that others use as well.
  const picture = svg
    .replace('<svg ', `<svg width="${width * scale}" height="${height * scale}" `)
    .replace(/\bid="|url\(#|href="#/g, `$&p${i}_`);
  const caption = `<text y="152" font-size="11" font-family="sans-serif">${id} ${width}x${height}</text>`;
  const [x, y] = [(i % columns) * CELL + 10, Math.floor(i / columns) * CELL + 8];
  return `<g transform="translate(${x} ${y})">${picture}${caption}</g>`;
});
const size = `width="${columns * CELL}" height="${Math.ceil(ids.length / columns) * CELL}"`;
const page = `<svg xmlns="http://www.w3.org/2000/svg" ${size}><style>${read('palette.css')}</style>
  <rect ${size} fill="#dfeee0"/>${cells.join('')}</svg>`;
writeFileSync(out, new Resvg(page, { font: { loadSystemFonts: true } }).render().asPng());
