import { Definition } from './definition.ts';
import { images } from './pictures.ts';

/** The pictures that a clip and all its children can show. */
export function picturesOf(
  definition: Definition,
  found = new Set<string>(),
  seen = new Set<Definition>(),
): Set<string> {
  if (seen.has(definition)) return found;
  seen.add(definition);
  for (const { content } of definition.layers) {
    if (content instanceof Definition) picturesOf(content, found, seen);
    else if (content && 'id' in content) found.add(content.id);
  }
  return found;
}

/** Starting and closing hundreds of pictures at once would hold up the tick that asks for them. */
const nextTask = () => new Promise<void>((resolve) => setTimeout(resolve));

async function decode(file: Blob): Promise<CanvasImageSource> {
  await nextTask();
  if ('createImageBitmap' in window) return createImageBitmap(file);
  // iPhones before 2021.
  const image = new Image();
  image.src = URL.createObjectURL(file);
  await image.decode();
  return image;
}

/**
 * Holds the pictures' files, and makes those ready to draw that are needed soon. Ready pictures take fifty times the
 * room: all of them at once would be too much for a simple phone. Decoded only when it is drawn, a picture would make the
 * game stutter.
 */
export class Gallery {
  private readonly files = new Map<string, Blob>();
  private readonly underWay = new Map<string, Promise<void>>();

  add(id: string, file: Blob): void {
    this.files.set(id, file);
  }

  /** Makes the pictures of these screens ready and lets go of all others. */
  async prepare(screens: readonly Definition[]): Promise<void> {
    const needed = new Set<string>();
    for (const screen of screens) picturesOf(screen, needed);
    for (const [id, image] of images) {
      if (needed.has(id)) continue;
      if ('close' in image) void nextTask().then(() => image.close());
      images.delete(id);
    }
    await Promise.all([...needed].map((id) => this.ready(id)));
  }

  /** Goes on at once if no picture is awaited. */
  whenReady(then: () => void): void {
    if (this.underWay.size === 0) then();
    else void Promise.all(this.underWay.values()).then(then);
  }

  private ready(id: string): Promise<void> | undefined {
    const file = this.files.get(id);
    if (!file || images.has(id) || this.underWay.has(id)) return this.underWay.get(id);
    const made = decode(file)
      .then((image) => void images.set(id, image))
      .catch((error) => {
        console.warn(`The picture ${id} cannot be shown: ${error}`);
        this.files.delete(id);
      })
      .finally(() => this.underWay.delete(id));
    this.underWay.set(id, made);
    return made;
  }
}
