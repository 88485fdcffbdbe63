import type { Gallery } from './gallery.ts';
import type { SoundPlayer } from './sound.ts';

const CONNECTIONS = 20;
/** Where nothing arrives for so long, nothing will. */
const SILENCE = 15_000;
/** How long to wait before what failed is tried again. */
const PAUSES = [300, 1000, 4000, 10_000];

type Load<T> = (item: T, signal: AbortSignal) => Promise<void>;

/** Tries each item once, some at a time. Gives back those that failed, and why. */
async function tryAll<T>(items: IterableIterator<T>, load: Load<T>, loaded: () => void): Promise<Map<T, unknown>> {
  const failed = new Map<T, unknown>();
  const control = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const listen = () => {
    clearTimeout(timer);
    timer = setTimeout(() => control.abort(), SILENCE);
  };
  listen();
  const worker = async () => {
    for (const item of items) {
      await load(item, control.signal).then(loaded, (error) => failed.set(item, error));
      listen();
    }
  };
  await Promise.all(Array.from({ length: CONNECTIONS }, worker));
  clearTimeout(timer);
  return failed;
}

/**
 * Loads all items and tells the part done, from 0 to 1. What fails is tried again after the others, once the network is
 * there. In the end it counts as done: a missing picture or sound must not keep the game from starting.
 */
export async function loadAll<T>(
  items: readonly T[],
  load: Load<T>,
  progress: (done: number) => void,
  network: () => Promise<unknown> = async () => {},
) {
  let done = 0;
  const count = () => progress(++done / items.length);
  let failed = await tryAll(items.values(), load, count);
  for (const pause of PAUSES) {
    if (!failed.size) return;
    await new Promise((resolve) => setTimeout(resolve, pause));
    await network();
    failed = await tryAll(failed.keys(), load, count);
  }
  for (const error of failed.values()) {
    console.warn(String(error));
    count();
  }
}

export interface Asset {
  readonly src: string;
  readonly id: string;
}

/** The list of all files. Without it there is no game, so it is asked for until it comes. */
export async function loadManifest(): Promise<readonly Asset[]> {
  let assets: readonly Asset[] | undefined;
  const load: Load<string> = async (src, signal) => {
    // Asked for again, it shows that the network is back; a kept copy would not.
    assets = (await (await fetch(src, { signal, cache: 'no-cache' })).json()).manifest;
  };
  while (!assets) await loadAll(['manifest'], load, () => {});
  return assets;
}

export async function loadAsset(pictures: Gallery, sounds: SoundPlayer, { src, id }: Asset, signal: AbortSignal) {
  const file = await fetch(src, { signal });
  // Asking again would not help.
  if (file.status === 404) return console.warn(`There is no ${src}`);
  if (!file.ok) throw new Error(`${src} could not be loaded: ${file.status}`);
  if (src.startsWith('sounds/')) await sounds.add(id, await file.arrayBuffer());
  else pictures.add(id, await file.blob());
}
