import { Backdrops } from './backdrops.ts';
import type { Clip } from './clip.ts';
import type { Definition, Region, Still } from './definition.ts';
import { images, type Picture } from './pictures.ts';
import { type Matrix, multiply, unproject } from './pose.ts';
import { Shape } from './shape.ts';
import { Track } from './track.ts';

/** Less than this share of a pixel's opacity cannot be hit: one step of 255 does not count, two do. */
const HIT = 2;

const paths = new Map<string, Path2D>();

function pathOf(outline: string): Path2D {
  const path = paths.get(outline) ?? new Path2D(outline);
  paths.set(outline, path);
  return path;
}

/** Something that lies in nothing else. */
const alone = (still: Still['still']): Still => ({ still, matrix: [1, 0, 0, 1, 0, 0], alpha: 1, region: undefined });

/** How much larger a matrix draws, on the whole. */
const growth = (m: Matrix) => Math.sqrt(Math.abs(m[0] * m[3] - m[1] * m[2]));

function cut(context: CanvasRenderingContext2D, region: Region, world: Matrix): void {
  if (region.outer) cut(context, region.outer, world);
  context.setTransform(...multiply(world, region.matrix));
  context.clip(pathOf(region.outline));
}

/** Whether a picture misses the canvas. In a level half of them do: things to carry wait beside the stage. */
function outside(m: Matrix, { width, height }: Picture, canvas: HTMLCanvasElement): boolean {
  const across = (Math.abs(m[0]) * width + Math.abs(m[2]) * height) / 2;
  const down = (Math.abs(m[1]) * width + Math.abs(m[3]) * height) / 2;
  const x = (m[0] * width + m[2] * height) / 2 + m[4];
  const y = (m[1] * width + m[3] * height) / 2 + m[5];
  return x + across < 0 || y + down < 0 || x - across > canvas.width || y - down > canvas.height;
}

/** Pictures of cached children, taken at the size at which they are first shown. */
const snapshots = new WeakMap<Track, { canvas: HTMLCanvasElement; scale: number }>();

/** Draws clips, and tells which of them is at a point by drawing them into a single pixel. */
export class Painter {
  private onePixel: CanvasRenderingContext2D | undefined;
  private readonly sceneries = new WeakMap<Clip, Backdrops>();
  /** Holds the matrix of the picture being drawn, which nobody needs afterwards. */
  private readonly scratch: Matrix = [1, 0, 0, 1, 0, 0];

  constructor(
    private readonly context: CanvasRenderingContext2D,
    /** Makes a clip that no stage shows, for cached pictures. */
    private readonly make: (definition: Definition) => Clip,
  ) {}

  private get pixel(): CanvasRenderingContext2D {
    this.onePixel ??= canvas(1, 1);
    return this.onePixel;
  }

  paint(clip: Clip, outer: Matrix, opacity = 1, context = this.context): void {
    const alpha = opacity * clip.alpha;
    if (!clip.visible || alpha <= 0) return;
    const world = multiply(outer, clip.local, clip.world);
    if (clip.still) {
      this.snapshot(clip.still, context, world, alpha);
      return;
    }
    let region: Region | undefined;
    const whole = !clip.parent && context === this.context && alpha === 1;
    const items = whole ? this.backdrops(clip).of(clip.items, world, context.canvas) : clip.items;
    for (let i = items.length - 1; i >= 0; i--) {
      const item = items[i] as (typeof items)[number];
      if ('picture' in item) {
        context.setTransform(1, 0, 0, 1, 0, 0);
        context.globalAlpha = 1;
        context.drawImage(item.picture, item.x, item.y);
        continue;
      }
      if (item.region !== region) {
        if (region) context.restore();
        region = item.region;
        if (region) {
          context.save();
          cut(context, region, world);
        }
      }
      if (item.cell) this.paint(clip.childOf(item), world, alpha, context);
      else if (item.alpha > 0) this.still(item, context, world, alpha);
    }
    if (region) context.restore();
  }

  /**
   * The frontmost clip that draws at a point, seen through the given matrix. With `input` only those count that take
   * presses, and a clip whose children take none answers for them.
   */
  find(clip: Clip, matrix: Matrix, x: number, y: number, input = true): Clip | undefined {
    if (clip.still) return this.draws(alone(clip.still), matrix, x, y) ? clip : undefined;
    for (const item of clip.items) {
      if (item.cell) {
        const child = clip.childOf(item);
        if (!child.visible || child.alpha <= 0 || (input && !child.mouseEnabled)) continue;
        if (item.region && !this.inside(item.region, matrix, x, y)) continue;
        const found = this.find(child, multiply(matrix, child.local), x, y, input);
        if (found) return input && !clip.mouseChildren ? clip : found;
      } else if (this.draws(item, matrix, x, y)) return clip;
    }
    return undefined;
  }

  private backdrops(screen: Clip): Backdrops {
    const made =
      this.sceneries.get(screen) ?? new Backdrops((item, context, view) => this.still(item, context, view, 1));
    this.sceneries.set(screen, made);
    return made;
  }

  private still(item: Still, context: CanvasRenderingContext2D, world: Matrix, opacity: number): void {
    const { still } = item;
    const alpha = opacity * item.alpha;
    if (still instanceof Track) {
      this.snapshot(still, context, multiply(world, item.matrix), alpha);
      return;
    }
    if (still instanceof Shape && still.unseen && context !== this.onePixel) return;
    const matrix = multiply(world, item.matrix, this.scratch);
    if (!(still instanceof Shape) && (!images.has(still.id) || outside(matrix, still, context.canvas))) return;
    context.setTransform(matrix[0], matrix[1], matrix[2], matrix[3], matrix[4], matrix[5]);
    context.globalAlpha = alpha;
    if (still instanceof Shape) still.paint(context, growth(matrix));
    else context.drawImage(images.get(still.id) as CanvasImageSource, 0, 0, still.width, still.height);
  }

  /** Draws a child that was cached, in its own units. */
  private snapshot(track: Track, context: CanvasRenderingContext2D, matrix: Matrix, alpha: number): void {
    const [x, y, width, height] = track.cache?.area ?? [0, 0, 0, 0];
    // Half as large again is still sharp enough; a larger stage takes a new picture.
    const wanted = Math.min(growth(matrix), 4096 / Math.max(width, height));
    let taken = snapshots.get(track);
    if (!taken || wanted > taken.scale * 1.5) {
      taken = { canvas: this.take(track, wanted), scale: wanted };
      snapshots.set(track, taken);
    }
    context.setTransform(...matrix);
    context.globalAlpha = alpha;
    context.drawImage(taken.canvas, x, y, width, height);
  }

  private take(track: Track, scale: number): HTMLCanvasElement {
    const { area, filters } = track.cache as NonNullable<Track['cache']>;
    const [x, y, width, height] = area;
    const context = canvas(Math.ceil(width * scale), Math.ceil(height * scale), filters.length > 0);
    const { canvas: result } = context;
    const view: Matrix = [result.width / width, 0, 0, result.height / height, 0, 0];
    view[4] = -x * view[0];
    view[5] = -y * view[3];
    const { content } = track;
    if (content && 'layers' in content) {
      const clip = this.make(content);
      clip.restart(track.at(0)?.frame);
      this.paint(clip, view, 1, context);
    } else if (content) {
      this.still(alone(content), context, view, 1);
    }
    for (const filter of filters) {
      context.save();
      filter(context, scale);
      context.restore();
    }
    if (!filters.length) return result;
    // A canvas that was read is kept where the graphics chip cannot reach it.
    const shown = canvas(result.width, result.height);
    shown.drawImage(result, 0, 0);
    return shown.canvas;
  }

  private inside(region: Region, matrix: Matrix, x: number, y: number): boolean {
    const path = pathOf(region.outline);
    const point = unproject(multiply(matrix, region.matrix), x, y);
    this.pixel.setTransform(1, 0, 0, 1, 0, 0);
    const here = point !== undefined && this.pixel.isPointInPath(path, ...point);
    return here && (!region.outer || this.inside(region.outer, matrix, x, y));
  }

  private draws(item: Still, matrix: Matrix, x: number, y: number): boolean {
    const { still, region } = item;
    if (!(still instanceof Track || still instanceof Shape)) {
      const point = unproject(multiply(matrix, item.matrix), x, y);
      if (!point || point[0] < 0 || point[1] < 0 || point[0] > still.width || point[1] > still.height) return false;
    }
    if (region && !this.inside(region, matrix, x, y)) return false;
    const context = this.pixel;
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, 1, 1);
    const view: Matrix = [...matrix];
    view[4] += 0.5 - x;
    view[5] += 0.5 - y;
    this.still(item, context, view, 1);
    return (context.getImageData(0, 0, 1, 1).data[3] ?? 0) >= HIT;
  }
}

function canvas(width: number, height: number, read = width === 1): CanvasRenderingContext2D {
  const element = document.createElement('canvas');
  element.width = Math.max(1, width);
  element.height = Math.max(1, height);
  return element.getContext('2d', { willReadFrequently: read }) as CanvasRenderingContext2D;
}
