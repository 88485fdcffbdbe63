import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";

/** A path inside the project, wherever the tool was started from. */
export const inProject = (path: string) => fileURLToPath(new URL(`../${path}`, import.meta.url));

export function readOrNothing(path: string) {
  try {
    return readFileSync(path, "utf8");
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
