import assert from 'node:assert/strict';
import { test } from 'node:test';
import { inProject } from '../tools/files.ts';
import { filesOf, startServer } from '../tools/server.ts';

test('no address ends the server or leads out of its folder', async () => {
  const { url, close } = await startServer(filesOf(inProject('www')));
  const status = async (path: string) => (await fetch(url + path)).status;
  assert.deepEqual(
    [await status('%'), await status('..%2Fpackage.json'), await status('images'), await status('')],
    [500, 404, 404, 200],
  );
  close();
});
