import { execFile } from 'node:child_process';
import { existsSync, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { promisify } from 'node:util';
import { devDependencies } from '../package.json' with { type: 'json' };
import { inProject } from './files.ts';

/** Each version has its own folder, so that a new one never meets what an older one left. */
const home = inProject(`build/chromium-${devDependencies['@sparticuz/chromium']}`);

/** The package unpacks its browser into the system's folder for temporary files; here several tools may want it at once. */
async function unpack() {
  const own = `${home}.${process.pid}`;
  mkdirSync(own, { recursive: true });
  const script = "import('@sparticuz/chromium').then(({ default: packed }) => packed.executablePath())";
  await promisify(execFile)(process.execPath, ['--eval', script], {
    cwd: inProject(''),
    // The second makes it unpack the libraries as well that a bare system lacks.
    env: { ...process.env, TMPDIR: own, VERCEL: '1' },
  });
  // The package looks for its font in the system's folders too, and without a font no text shows.
  writeFileSync(`${own}/fonts/fonts.conf`, '<fontconfig><dir prefix="relative">fonts</dir></fontconfig>');
  try {
    renameSync(own, home);
  } catch {
    // Another tool was faster.
    rmSync(own, { recursive: true });
  }
}

/** How to start the browser without a window. */
export async function browserCommand() {
  if (!existsSync(home)) await unpack();
  return {
    path: `${home}/chromium`,
    // Fewer processes, quicker start.
    args: [
      '--headless',
      '--no-sandbox',
      '--no-zygote',
      '--in-process-gpu',
      '--disable-gpu',
      '--disable-software-rasterizer',
      '--autoplay-policy=no-user-gesture-required',
    ],
    env: {
      ...process.env,
      FONTCONFIG_FILE: `${home}/fonts/fonts.conf`,
      LD_LIBRARY_PATH: `${home}/al2023/lib`,
    },
  };
}
