// npm start     builds what has changed and serves the game.
// npm run dev   builds it anew whenever the page is loaded, and serves the clip viewer as well.
import { build } from './build.ts';
import { inProject } from './files.ts';
import { type Find, filesOf, startServer } from './server.ts';
import { findViewer } from './viewer/serve.ts';

const PORT = 8080;
const dev = process.argv.includes('--dev');

const game = filesOf(inProject('dist'));

const find: Find = async (path, request) => {
  if (dev && path === 'index.html') await build();
  return (dev && (await findViewer(path))) || game(path, request);
};

await build();
const { url } = await startServer(find, PORT).catch(() => startServer(find));
console.log(`Mirel's Farm Day: ${url}`);
if (dev) console.log(`All its clips:    ${url}clips/`);
