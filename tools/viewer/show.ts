// Brings any clip of the library to any frame and draws it by itself. Runs in the browser.
import { type Clip, type Definition, images, picturesOf, Stage } from '../../src/stage/index.ts';

/** Frame scripts talk to the game. Here whatever they ask for is there, and nothing comes of it. */
export const standIn: unknown = new Proxy(() => {}, {
  get: (_, key) => (key === Symbol.toPrimitive ? () => 0 : standIn),
  set: () => true,
  apply: () => standIn,
});

/** Loads the pictures that a clip is made of. They must be there before it is first drawn. */
export async function loadPictures(definition: Definition) {
  const missing = [...picturesOf(definition)].filter((id) => !images.has(id));
  await Promise.all(
    missing.map(async (id) => {
      const file = await fetch(`/pictures/${id}`);
      if (file.ok) images.set(id, await createImageBitmap(await file.blob()));
      else console.warn(`There is no picture ${id}`);
    }),
  );
}

export interface Area {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export const SCREEN: Area = { x: 0, y: 0, width: 800, height: 480 };

/** Wide enough for every clip, whether its origin is in its middle or in a corner. */
const FIELD: Area = { x: -1200, y: -800, width: 2400, height: 1600 };

/** One clip on a stage and a canvas of its own. */
export class Show {
  readonly canvas = document.createElement('canvas');
  readonly clip: Clip;
  private readonly stage: Stage;

  constructor(readonly definition: Definition) {
    const context = this.canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
    this.stage = new Stage(context, standIn);
    this.clip = this.stage.add(definition);
  }

  /** Goes to "12", to the label ":happy", or on by "+10" ticks; "12+10" does both. */
  go(to: string) {
    const [, frame, label, ticks] = /^(\d+)?(?::([^+]+))?(?:\+(\d+))?$/.exec(to) ?? [];
    const target = label ?? (frame === undefined ? undefined : Number(frame));
    if (label !== undefined && this.definition.frameOf(label) === undefined) throw new Error(`no label "${label}"`);
    if (Number(frame) >= this.definition.frames) throw new Error(`no frame ${frame} of ${this.definition.frames}`);
    if (target !== undefined) this.clip.gotoAndStop(target);
    for (let i = 0; i < Number(ticks ?? 0); i++) this.stage.tick();
  }

  tick() {
    this.stage.tick();
  }

  /** Shows an area of the clip's own units. */
  draw({ x, y, width, height }: Area, zoom: number) {
    this.canvas.width = Math.ceil(width * zoom);
    this.canvas.height = Math.ceil(height * zoom);
    this.clip.x = -x;
    this.clip.y = -y;
    this.stage.resize(zoom, zoom);
  }

  /** The smallest area that holds all that is drawn; nothing if nothing is. */
  bounds(): Area | undefined {
    const roughly = this.drawnIn(FIELD, 1 / 8);
    return roughly && this.drawnIn(roughly, 1);
  }

  private drawnIn(area: Area, zoom: number): Area | undefined {
    this.draw(area, zoom);
    const { width, height } = this.canvas;
    const context = this.canvas.getContext('2d') as CanvasRenderingContext2D;
    const pixels = new Uint32Array(context.getImageData(0, 0, width, height).data.buffer);
    let [left, top, right, bottom] = [width, height, -1, -1];
    for (let y = 0, i = 0; y < height; y++) {
      for (let x = 0; x < width; x++, i++) {
        if (!pixels[i]) continue;
        if (x < left) left = x;
        if (x > right) right = x;
        if (top > y) top = y;
        bottom = y;
      }
    }
    if (right < 0) return undefined;
    const size = { width: (right - left + 1) / zoom, height: (bottom - top + 1) / zoom };
    return { x: area.x + left / zoom, y: area.y + top / zoom, ...size };
  }
}

export const union = (areas: readonly Area[]): Area => {
  const x = Math.min(...areas.map((area) => area.x));
  const y = Math.min(...areas.map((area) => area.y));
  const right = Math.max(...areas.map((area) => area.x + area.width));
  const bottom = Math.max(...areas.map((area) => area.y + area.height));
  return { x, y, width: right - x, height: bottom - y };
};

/** A small cross at the clip's origin. */
export function markOrigin(context: CanvasRenderingContext2D, { x, y }: Area, zoom: number) {
  context.setTransform(1, 0, 0, 1, Math.round(-x * zoom) + 0.5, Math.round(-y * zoom) + 0.5);
  context.globalAlpha = 1;
  context.strokeStyle = '#e0007a';
  context.stroke(new Path2D('M-6 0H6M0-6V6'));
}
