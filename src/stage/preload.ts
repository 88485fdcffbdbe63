import type { Gallery } from './gallery.ts';
import type { SoundPlayer } from './sound.ts';

const CONNECTIONS = 20;

/**
 * Loads all items, some at a time, and tells the part done, from 0 to 1. An item that fails twice counts as done: a
 * missing picture or sound must not keep the game from starting.
 */
export async function loadAll<T>(
  items: readonly T[],
  load: (item: T) => Promise<void>,
  progress: (done: number) => void,
) {
  const waiting = items.values();
  let done = 0;
  const worker = async () => {
    for (const item of waiting) {
      await load(item)
        .catch(() => load(item))
        .catch((error) => console.warn(String(error)));
      done += 1;
      progress(done / items.length);
    }
  };
  await Promise.all(Array.from({ length: CONNECTIONS }, worker));
}

export interface Asset {
  readonly src: string;
  readonly id: string;
}

export async function fetchFile(src: string) {
  const response = await fetch(src);
  if (!response.ok) throw new Error(`${src} could not be loaded: ${response.status}`);
  return response;
}

/** The list of all files. Without it there is no game, so it is asked for until it comes. */
export async function loadManifest(): Promise<readonly Asset[]> {
  try {
    return (await (await fetchFile('manifest')).json()).manifest;
  } catch (error) {
    console.warn(String(error));
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return loadManifest();
  }
}

export async function loadAsset(pictures: Gallery, sounds: SoundPlayer, { src, id }: Asset) {
  const file = await fetchFile(src);
  if (src.startsWith('sounds/')) await sounds.add(id, await file.arrayBuffer());
  else pictures.add(id, await file.blob());
}
