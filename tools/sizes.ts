// npm run sizes     works out from the clips how large the game shows each picture, and writes it to art/sizes.json
import shownSizes from '../art/sizes.json' with { type: 'json' };
import { Definition } from '../src/stage/index.ts';
import { matrixOf } from '../src/stage/pose.ts';
import { inProject, writeWhole } from './files.ts';
import { generate } from './generate.ts';

await generate();
const { library } = await import('./library.ts');

/** What the game puts on its stage. */
const SCREENS = [
  'Welcome',
  'Instruction',
  'CreditScreen',
  'Tutorial',
  'Level1',
  'Level2',
  'Level3',
  'Levelup',
  'YouWin',
];

type Sizes = Map<string, number>;
const known = new Map<Definition, Sizes>();

/** The pictures inside a clip and the largest scale at which any frame shows them. */
function sizesIn(definition: Definition): Sizes {
  const found = known.get(definition) ?? new Map();
  if (known.has(definition)) return found;
  known.set(definition, found);
  for (const track of definition.layers) {
    const { content } = track;
    if (!content || !('id' in content || content instanceof Definition)) continue;
    let scale = 0;
    for (let frame = 0; frame < definition.frames; frame++) {
      const cell = track.at(frame);
      // The game can bring a named child to light.
      if (!cell || !(cell.pose.alpha || track.name)) continue;
      const [a, b, c, d] = matrixOf(cell.pose);
      scale = Math.max(scale, Math.hypot(a, b), Math.hypot(c, d));
    }
    const inner = content instanceof Definition ? sizesIn(content) : new Map([[content.id, 1]]);
    for (const [id, size] of inner) found.set(id, Math.max(found.get(id) ?? 0, size * scale));
  }
  return found;
}

const sizes: Record<string, number> = { ...shownSizes };
const shown: Sizes = new Map();
for (const name of SCREENS) {
  const screen = library[name];
  if (!screen) throw new Error(`There is no clip ${name}`);
  for (const [id, size] of sizesIn(screen)) shown.set(id, Math.max(shown.get(id) ?? 0, size));
}
for (const [id, size] of shown) sizes[id] = Math.max(0.1, Math.ceil(size * 20 - 0.5) / 20);
writeWhole(inProject('art/sizes.json'), `${JSON.stringify(sizes, null, 2)}\n`);
console.log(`${shown.size} pictures are shown; the others keep their numbers`);
