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
  let giveUp = () => {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stalled = new Promise<void>((resolve) => {
    giveUp = resolve;
  });
  // Files that come later are still used.
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, LATE);
  };
  wait();
  const worker = async () => {
    for (const item of waiting) {
      await persist(() => load(item)).catch((error) => console.warn(String(error)));
      done += 1;
      progress(done / items.length);
      wait();
    }
  };
  await Promise.race([stalled, Promise.all(Array.from({ length: CONNECTIONS }, worker))]);
  clearTimeout(timer);
}

const LATE = 30_000;
const PAUSES = [0, 1000, 2000, 4000, 8000];
const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
async function persist(load: () => Promise<void>) {
  for (const ms of PAUSES) {
    try {
      return await load();
    } catch (error) {
      // Only a failing network is worth the wait.
      if (ms && !(error instanceof TypeError)) throw error;
      await pause(ms);
    }
  }
  return load();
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
