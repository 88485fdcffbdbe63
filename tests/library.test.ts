import assert from 'node:assert/strict';
import { test } from 'node:test';
import * as library from '../src/clips/all.ts';
import { pictures } from '../src/generated/pictures.ts';
import { Definition, images, Stage } from '../src/stage/index.ts';
import { standIn } from '../tools/viewer/show.ts';

const clips = Object.entries(library).filter((entry): entry is [string, Definition] => entry[1] instanceof Definition);

/** These hold a place and draw nothing. */
const EMPTY = ['MC_BtnFacebook', 'MC_BtnYouTube', 'Symbol87', 'handcursor', 'nose01'];

// What the browser makes for the painter; nobody looks at the pixels here.
// biome-ignore lint/complexity/useArrowFunction: it is called with new
const make = function () {
  return standIn;
};
Object.assign(globalThis, { document: standIn, Path2D: make, ImageData: make });
for (const id of Object.keys(pictures)) images.set(id, {} as CanvasImageSource);

/** Counts what is drawn. */
function canvas() {
  const canvas = { drawn: 0 };
  const draw = () => void canvas.drawn++;
  const drawing: Record<PropertyKey, unknown> = { drawImage: draw, fill: draw, stroke: draw };
  const context = new Proxy(drawing, { get: (_, word) => drawing[word] ?? standIn }) as never;
  return Object.assign(canvas, { context });
}

test('every clip plays twice through and draws each of its frames', () => {
  const empty = [];
  for (const [name, definition] of clips) {
    const paper = canvas();
    const stage = new Stage(paper.context, standIn);
    try {
      const clip = stage.add(definition);
      for (let tick = 0; tick < 2 * definition.frames; tick++) stage.tick();
      for (let frame = 0; frame < definition.frames; frame++) {
        clip.gotoAndStop(frame);
        stage.draw();
      }
    } catch (error) {
      throw new Error(name, { cause: error });
    }
    if (!paper.drawn) empty.push(name);
  }
  assert.deepEqual(empty.sort(), EMPTY);
});

test('every label leads to its frame, and clips ask their children only for frames that these have', () => {
  for (const [name, definition] of clips) {
    const clip = new Stage(canvas().context, standIn).add(definition);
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
