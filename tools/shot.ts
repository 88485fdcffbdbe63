// npm run shot -- NAME [FRAME ...] [NAME [FRAME ...] ...] OUT.png     draws clips side by side into a picture
import { spawn } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { build } from 'esbuild';
import { browserCommand } from './chromium.ts';
import { inProject } from './files.ts';
import { generate } from './generate.ts';
import { makePictures } from './pictures.ts';
import { startServer } from './server.ts';
import { readPicture } from './viewer/serve.ts';
import type { Look, Wish } from './viewer/sheet.ts';

const USAGE = `npm run shot -- NAME [FRAME ...] [NAME [FRAME ...] ...] OUT.png
  FRAME         12, 0-10 (all of them), 0-40/8 (every eighth), :happy (a label);
                +10 lets the clip play on for 10 ticks, 12+10 lets its children play while it stands on frame 12
  --zoom N      pixels to a unit; chosen by size if not given
  --bg COLOR    behind the clips
  --stage       framed as the game's screen of 800 by 480`;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { zoom: { type: 'string' }, bg: { type: 'string', default: '#dfeee0' }, stage: { type: 'boolean' } },
});
const out = positionals.pop();
const wishes = readWishes(positionals);
if (!out?.endsWith('.png') || !wishes.length) stop(USAGE);

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

function readWishes(words: readonly string[]) {
  const found: { name: string; frames: string[] }[] = [];
  for (const word of words) {
    const last = found.at(-1);
    const range = /^(\d+)-(\d+)(?:\/(\d+))?$/.exec(word);
    if (range) {
      const [, first, end, step] = range;
      for (let i = Number(first); i <= Number(end); i += Number(step ?? 1)) last?.frames.push(String(i));
    } else if (/^[\d:+]/.test(word)) last?.frames.push(word);
    else found.push({ name: word, frames: [] });
  }
  return found.map(({ name, frames }): Wish => ({ name, frames: frames.length ? frames : ['0'] }));
}

/** The file that defines a clip. Only this one is loaded, so that a mistake elsewhere does not get in the way. */
function fileOf(name: string) {
  const files = readdirSync(inProject('src/clips'), { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .map((file) => `src/clips/${file}`);
  const defined = new RegExp(`^export const ${name}\\b`, 'm');
  return files.find((file) => defined.test(readFileSync(inProject(file), 'utf8'))) ?? stop(`There is no clip ${name}`);
}

async function bundle() {
  const names = [...new Set(wishes.map(({ name }) => name))];
  const look: Look = {
    zoom: values.zoom ? Number(values.zoom) : undefined,
    background: values.bg,
    screen: !!values.stage,
  };
  const imports = names.map((name) => `import { ${name} } from './${fileOf(name)}';`);
  const contents = `${imports.join('\n')}
    import { sheet } from './tools/viewer/sheet.ts';
    const send = (path, body) => fetch(path, { method: 'POST', body });
    sheet({ ${names.join()} }, ${JSON.stringify(wishes)}, ${JSON.stringify(look)})
      .then((picture) => send('/done', picture), (error) => send('/failed', error.message));`;
  const { outputFiles } = await build({
    stdin: { contents, resolveDir: inProject('') },
    bundle: true,
    write: false,
    format: 'esm',
    sourcemap: 'inline',
    logLevel: 'error',
  }).catch(() => process.exit(1));
  return outputFiles[0].text;
}

await generate();
const [script, command] = await Promise.all([bundle(), browserCommand(), makePictures()]);

const page = `<!doctype html><meta charset="utf-8"><script>
  const fail = (error) => fetch('/failed', { method: 'POST', body: error });
  onerror = (message, file, line, column, error) => fail(error?.stack ?? message);
  onunhandledrejection = ({ reason }) => fail(reason?.stack ?? String(reason));
  console.warn = console.error = (...words) => fetch('/said', { method: 'POST', body: words.join(' ') });
</script><script type="module" src="script.js"></script>`;

const server = await startServer(async (path, request) => {
  if (path === 'index.html') return page;
  if (path === 'script.js') return script;
  if (path.startsWith('pictures/')) return readPicture(path.slice('pictures/'.length));
  if (request.method !== 'POST') return undefined;
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part);
  const body = Buffer.concat(parts);
  if (path === 'done') {
    writeFileSync(out as string, body);
    end(0);
  } else {
    console.error(body.toString());
    if (path === 'failed') end(1);
  }
  return '';
});
const browser = spawn(command.path, [...command.args, server.url], { env: command.env, stdio: 'ignore' });
browser.on('error', (error) => stop(String(error)));
setTimeout(() => {
  console.error(`No picture of ${wishes.map(({ name }) => name).join(', ')} within two minutes`);
  end(1);
}, 120_000);

function end(code: number) {
  browser.kill('SIGKILL');
  process.exit(code);
}
