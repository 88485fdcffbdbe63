import { existsSync, mkdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { inProject } from './files.ts';

const home = inProject('build/chromium');

/** The package unpacks its browser into the system's folder for temporary files; here several tools may want it at once. */
async function unpack() {
  const own = `${home}.${process.pid}`;
  const { TMPDIR } = process.env;
  mkdirSync(own, { recursive: true });
  process.env.TMPDIR = own;
  const { default: packed } = await import('@sparticuz/chromium');
  await packed.executablePath();
  // The package looks for its font in the system's folder too, and without a font no text shows.
  writeFileSync(`${own}/fonts/fonts.conf`, '<fontconfig><dir prefix="relative">fonts</dir></fontconfig>');
  if (TMPDIR === undefined) delete process.env.TMPDIR;
  else process.env.TMPDIR = TMPDIR;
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
    env: { ...process.env, FONTCONFIG_PATH: `${home}/fonts` },
  };
}
