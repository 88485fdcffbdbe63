// npx tsx tools/art/compose.ts NAME OUT.png|OUT.jpg [ZOOM]     draws art/scenes/NAME.json as the game would show it
// A .png has the scene's size times ZOOM (1 if not given), a .jpg is 800 pixels wide.
import { writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { draw, readScene, render } from './draw.ts';

const [name, out, zoom = '1'] = process.argv.slice(2);
const { view, bg, items } = readScene(`scenes/${name}.json`);
const small = out.endsWith('.jpg');
const png = render(draw(items), view, small ? 1600 / view[2] : Number(zoom), bg);
writeFileSync(out, small ? await sharp(png).resize(800).jpeg({ quality: 80 }).toBuffer() : png);
