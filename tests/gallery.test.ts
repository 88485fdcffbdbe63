import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Gallery } from '../src/stage/gallery.ts';
import { images, words } from '../src/stage/index.ts';

test('only the pictures of the screens asked for are kept ready, and a broken one holds nobody up', async (t) => {
  const warn = t.mock.method(console, 'warn', () => {});
  const closed: string[] = [];
  async function createImageBitmap(file: Blob) {
    const name = await file.text();
    if (name === 'broken') throw new Error('not a picture');
    return { close: () => closed.push(name) };
  }
  Object.assign(globalThis, { createImageBitmap, window: { createImageBitmap } });
  const size = [1, 1] as const;
  const { clip, place } = words<unknown, 'house' | 'cow' | 'broken'>({ house: size, cow: size, broken: size });
  const title = clip({ layers: [place('house')] });
  const farm = clip({
    layers: [place(title), place(clip({ frames: 2, layers: [place('cow').during([1])] })), place('broken')],
  });
  const gallery = new Gallery();
  for (const id of ['house', 'cow', 'broken', 'pig']) gallery.add(id, new Blob([id]));

  void gallery.prepare([farm]);
  assert.equal(images.size, 0);
  await new Promise<void>((resolve) => gallery.whenReady(resolve));
  assert.deepEqual([...images.keys()].sort(), ['cow', 'house']);
  assert.equal(warn.mock.callCount(), 1);
  const house = images.get('house');
  await gallery.prepare([title]);
  assert.deepEqual([...images], [['house', house]], 'what is still needed is not made again');
  await new Promise((resolve) => setTimeout(resolve));
  assert.deepEqual(closed, ['cow']);
  let isAtOnce = false;
  gallery.whenReady(() => {
    isAtOnce = true;
  });
  assert.ok(isAtOnce);
});
