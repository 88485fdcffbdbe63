import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype from 'opentype.js';
import type { Lettering } from '../art/words.ts';

const file = createRequire(import.meta.url).resolve('@fontsource/baloo-2/files/baloo-2-latin-800-normal.woff');
const font = opentype.parse(new Uint8Array(readFileSync(file)).buffer);

function wrap(text: string, size: number, width: number) {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = lines.length ? `${lines.at(-1)} ${word}` : word;
    if (!lines.length || font.getAdvanceWidth(longer, size) > width) lines.push(word);
    else lines[lines.length - 1] = longer;
  }
  return lines;
}

/** Path.toPathData of opentype.js joins some numbers ("-68.60" for -68.6 and 0), so the data are written here. */
const pathData = ({ commands }: opentype.Path) =>
  commands
    .map(
      ({ type, ...points }) =>
        type +
        Object.values(points)
          .map((value) => Math.round(value * 10) / 10)
          .join(' '),
    )
    .join('');

/** The outlines of some words: path data, one path a line, the first baseline at y = 0. */
export function outline({ lines, size, width = Infinity, leading = size * 1.1, align = 'center' }: Lettering) {
  const rows = lines.flatMap((line) => wrap(line, size, width));
  const widths = rows.map((row) => font.getAdvanceWidth(row, size));
  const paths = rows.map((row, i) => {
    const x = align === 'left' ? 0 : -(widths[i] ?? 0) / 2;
    return pathData(font.getPath(row, x, i * leading, size));
  });
  return { lines: paths, width: Math.ceil(Math.max(...widths)), height: Math.ceil(rows.length * leading) };
}
