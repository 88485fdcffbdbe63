// npx tsx tools/art/sheet.ts OUT.png ID ...     draws pictures side by side, each with its name and size
import { writeFileSync } from 'node:fs';
import { draw, pictureSize, render } from './draw.ts';

const CELL = 170;
const [out, ...ids] = process.argv.slice(2);
const columns = Math.min(10, ids.length);
const cells = ids.map((id, i) => {
  const [width, height] = pictureSize(id);
  const picture = draw([{ pic: id, s: Math.min(150 / width, 130 / height) }]);
  const caption = `<text y="152" font-size="11" font-family="sans-serif">${id} ${width}x${height}</text>`;
  const [x, y] = [(i % columns) * CELL + 10, Math.floor(i / columns) * CELL + 8];
  return `<g transform="translate(${x} ${y})">${picture}${caption}</g>`;
});
writeFileSync(out, render(cells.join(''), [0, 0, columns * CELL, Math.ceil(ids.length / columns) * CELL]));
