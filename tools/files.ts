import { mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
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

/** Puts the whole file in place at once: other tools may be reading it, or all that lies beside it. */
export function writeWhole(path: string, content: string | Buffer) {
  const part = inProject(`build/part-${process.pid}`);
  for (const file of [part, path]) mkdirSync(dirname(file), { recursive: true });
  writeFileSync(part, content);
  renameSync(part, path);
}

const changedAt = (path: string) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Whether a made file is missing or older than something it is made from. */
export const isStale = (made: string, sources: readonly string[]) =>
  sources.some((source) => changedAt(source) >= changedAt(made));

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
