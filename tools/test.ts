// Checks types and style, builds the game afresh and runs every test.
import { spawn } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { build } from './build.ts';
import { browserCommand } from './chromium.ts';
import { inProject } from './files.ts';
import { generate } from './generate.ts';

/** Runs a command from node_modules or node itself; tells whether it was content. */
function run(command: string, args: readonly string[], env = process.env) {
  // Failure comes back as false, not as a rejection: a non-zero code, a null code after a signal,
  // or a command that cannot start. One failed check therefore doesn't cut the others short.
  return new Promise<boolean>((resolve) => {
    spawn(command, args, { cwd: inProject(''), env, stdio: 'inherit' })
      .on('exit', (code) => resolve(code === 0))
      .on('error', () => resolve(false));
  });
}

const bin = (name: string) => inProject(`node_modules/.bin/${name}`);
const testFiles = readdirSync(inProject('tests'), { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.test.ts'))
  .map((file) => `tests/${file}`);

await generate();
mkdirSync(inProject('build'), { recursive: true });
/**
 * mkdtempSync needs its parent folder to exist, and adds random characters to the name, so two
 * runs at once don't share a build.
 */
const game = mkdtempSync(inProject('build/game-'));
try {
  // Only the three checks give results to keep. If build or browserCommand rejects, the tests are
  // skipped and the finally block still removes the folder.
  const [types, olderWebViews, style] = await Promise.all([
    run(bin('tsc'), []),
    run(bin('tsc'), ['--project', 'src']),
    run(bin('biome'), ['check']),
    build(game),
    browserCommand(),
  ]);
  const reporter = process.stdout.isTTY ? 'spec' : 'tap';
  const tests = await run(
    process.execPath,
    ['--import', 'tsx', '--test', `--test-reporter=${reporter}`, ...testFiles],
    { ...process.env, GAME: game },
  );
  for (const [what, good] of Object.entries({ types, olderWebViews, style, tests }))
    if (!good) console.error(`FAILED: ${what}`);
  // Setting exitCode, unlike calling process.exit, lets the finally block run.
  process.exitCode = types && olderWebViews && style && tests ? 0 : 1;
} finally {
  rmSync(game, { recursive: true });
}
