import assert from 'node:assert/strict';
import { test } from 'node:test';
import { pictures } from '../src/generated/pictures.ts';
import { Definition, images, Stage } from '../src/stage/index.ts';
import { library } from '../tools/library.ts';
import { standIn } from '../tools/viewer/show.ts';

const clips = Object.entries(library);

/** These hold a place or take presses, and draw nothing. */
const EMPTY = ['MC_BtnFacebook', 'MC_BtnYouTube', 'MC_OrvoURL', 'Symbol87', 'handcursor', 'hitarea', 'nose01'];

// What the browser makes for the painter; nobody looks at the pixels here.
// biome-ignore lint/complexity/useArrowFunction: it is called with new
const make = function () {
  return standIn;
};
Object.assign(globalThis, { document: standIn, Path2D: make, ImageData: make });
for (const id of Object.keys(pictures)) images.set(id, {} as CanvasImageSource);

/** Wide enough for every clip, wherever its origin is. */
const PAPER = { width: 8000, height: 8000 };

/** A clip in the middle of the paper, and how much was drawn so far. */
function show(definition: Definition) {
  const shown = { drawn: 0 };
  const draw = () => void shown.drawn++;
  const drawing: Record<PropertyKey, unknown> = { canvas: PAPER, drawImage: draw, fill: draw, stroke: draw };
  const context = new Proxy(drawing, { get: (_, word) => drawing[word] ?? standIn }) as never;
  const stage = new Stage(context, standIn);
  const clip = stage.add(definition);
  clip.x = clip.y = PAPER.width / 2;
  return Object.assign(shown, { stage, clip });
}

test('every clip plays twice through and draws each of its frames', () => {
  const empty = [];
  for (const [name, definition] of clips) {
    const shown = show(definition);
    try {
      for (let tick = 0; tick < 2 * definition.frames; tick++) shown.stage.tick();
      for (let frame = 0; frame < definition.frames; frame++) {
        shown.clip.gotoAndStop(frame);
        shown.stage.draw();
      }
    } catch (error) {
      throw new Error(name, { cause: error });
    }
    if (!shown.drawn) empty.push(name);
  }
  assert.deepEqual(empty.sort(), EMPTY);
});

test('every label leads to its frame, and clips ask their children only for frames that these have', () => {
  for (const [name, definition] of clips) {
    const { clip } = show(definition);
    for (const [label] of definition.labelled) {
      clip.gotoAndStop(label);
      assert.equal(clip.currentLabel, label, name);
    }
    for (const layer of definition.layers) {
      const { content } = layer;
      if (!(content instanceof Definition)) continue;
      for (let frame = 0; frame < definition.frames; frame++)
        assert.ok((layer.at(frame)?.frame ?? 0) < content.frames, `${name}, frame ${frame}`);
    }
  }
});
