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

const round = (value: number) => Math.round(value * 100) / 100;

/** A letter in relative coordinates, so that a line is made of letters by putting "M x y" before each. */
function letter(glyph: opentype.Glyph, size: number) {
  let [x, y] = [0, 0];
  let start = [0, 0];
  return glyph
    .getPath(0, 0, size)
    .commands.map(({ type, ...points }) => {
      if (type === 'Z') {
        [x, y] = start;
        return 'z';
      }
      const absolute = Object.values(points).map(round);
      const relative = absolute.map((value, i) => round(value - (i % 2 ? y : x)));
      [x, y] = absolute.slice(-2);
      if (type === 'M') start = [x, y];
      return type.toLowerCase() + relative.join(' ').replaceAll(' -', '-');
    })
    .join('');
}

/** The outlines of all letters in one size, by their number in the font. Texts share them. */
export class Letters {
  readonly outlines: Record<number, string> = {};
  constructor(readonly size: number) {}

  /** The letters of a line, each with its place across. */
  place(text: string, x: number) {
    const placed: number[] = [];
    font.forEachGlyph(text, x, 0, this.size, undefined, (glyph, at) => {
      this.outlines[glyph.index] ??= letter(glyph, this.size);
      if (this.outlines[glyph.index]) placed.push(glyph.index, round(at));
    });
    return placed;
  }
}

/** The lines of some words, each with where it starts; the first baseline is y = 0. */
export function layOut({ lines, size, width = Infinity, leading = size * 1.1, align = 'center' }: Lettering) {
  const rows = lines.flatMap((line) => wrap(line, size, width));
  const widths = rows.map((row) => font.getAdvanceWidth(row, size));
  return {
    rows: rows.map((text, i) => ({ text, x: align === 'left' ? 0 : -widths[i] / 2, y: round(i * leading) })),
    width: Math.ceil(Math.max(...widths)),
    height: Math.ceil(rows.length * leading),
  };
}
