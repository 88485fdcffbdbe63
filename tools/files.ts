import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

/** A path inside the project, wherever the tool was started from. */
export const inProject = (path: string) => fileURLToPath(new URL(`../${path}`, import.meta.url));

export function readOrNothing(path: string) {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return undefined;
  }
}

/** Leaves an unchanged file alone, so that nothing which watches it starts over. */
export function writeIfChanged(path: string, text: string) {
  if (readOrNothing(path) === text) return;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, text);
}

/** Whether this module is the one that node was started with. */
export const isMain = (module: ImportMeta) => module.url === pathToFileURL(process.argv[1] ?? '').href;

/** Runs a task for each item, `limit` at a time. */
export async function forEachParallel<T>(items: readonly T[], limit: number, task: (item: T) => Promise<void>) {
  const left = items.values();
  const worker = async () => {
    for (const item of left) await task(item);
  };
  await Promise.all(Array.from({ length: limit }, worker));
}
