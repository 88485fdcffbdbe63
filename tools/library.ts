// Every clip of the game by its name, for the viewer, the measuring of pictures and the tests.
import { files } from '../src/generated/clips.ts';
import { Definition } from '../src/stage/index.ts';

export const library: Record<string, Definition> = {};
for (const file of files) {
  for (const [name, clip] of Object.entries<unknown>(file)) {
    if (!(clip instanceof Definition)) continue;
    if (library[name] && library[name] !== clip) throw new Error(`Two clips are called ${name}`);
    library[name] = clip;
  }
}
