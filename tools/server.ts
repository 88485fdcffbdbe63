import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, relative } from 'node:path';

const TYPES: Readonly<Record<string, string>> = {
  '': 'application/json',
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.png': 'image/png',
};

/** What lies at a path such as "images/_1.png"; a folder's path ends in "index.html". */
export type Find = (
  path: string,
  request: IncomingMessage,
) => Buffer | string | undefined | Promise<Buffer | string | undefined>;

/** The files of a folder, and none from outside it. */
export const filesOf =
  (folder: string): Find =>
  async (path) => {
    const file = join(folder, path);
    return relative(folder, file).startsWith('..') ? undefined : readFile(file).catch(() => undefined);
  };

/** Serves files on this computer alone. Port 0 is any that is free. */
export async function startServer(find: Find, port = 0) {
  const server = createServer(async (request, response) => {
    try {
      const path = decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname).slice(1);
      const file = path === '' || path.endsWith('/') ? `${path}index.html` : path;
      const found = await find(file, request);
      response.writeHead(found === undefined ? 404 : 200, {
        'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
        'cache-control': 'no-cache',
      });
      response.end(found);
    } catch (error) {
      response.writeHead(500, { 'content-type': 'text/plain; charset=utf-8' }).end(String(error));
    }
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, 'localhost', resolve);
  });
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}/`,
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
