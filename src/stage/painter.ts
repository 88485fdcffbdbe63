import type { Clip } from './clip.ts';
import type { Definition, Living, Region, Still } from './definition.ts';
import { images } from './pictures.ts';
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

/** How much larger a matrix draws, on the whole. */
const growth = ([a, b, c, d]: Matrix) => Math.sqrt(Math.abs(a * d - b * c));

function cut(context: CanvasRenderingContext2D, region: Region, world: Matrix): void {
  if (region.outer) cut(context, region.outer, world);
  context.setTransform(...multiply(world, region.matrix));
  context.clip(pathOf(region.outline));
}

/** Pictures of cached children, taken at the size at which they are first shown. */
const snapshots = new WeakMap<Track, { canvas: HTMLCanvasElement; scale: number }>();

/** Draws clips, and tells which of them is at a point by drawing them into a single pixel. */
export class Painter {
  private onePixel: CanvasRenderingContext2D | undefined;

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
    const { items } = clip;
    for (let i = items.length - 1; i >= 0; i--) {
      const item = items[i] as Still | Living;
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
    if (clip.still)
      return this.draws({ still: clip.still, matrix: [1, 0, 0, 1, 0, 0], alpha: 1, region: undefined }, matrix, x, y)
        ? clip
        : undefined;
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

  private still(item: Still, context: CanvasRenderingContext2D, world: Matrix, opacity: number): void {
    const { still, matrix: m } = item;
    const [a, b, c, d, tx, ty] = world;
    if (still instanceof Track) {
      this.snapshot(still, context, multiply(world, m), opacity * item.alpha);
      return;
    }
    context.setTransform(
      a * m[0] + c * m[1],
      b * m[0] + d * m[1],
      a * m[2] + c * m[3],
      b * m[2] + d * m[3],
      a * m[4] + c * m[5] + tx,
      b * m[4] + d * m[5] + ty,
    );
    context.globalAlpha = opacity * item.alpha;
    if (still instanceof Shape) still.paint(context, growth(multiply(world, m)));
    else {
      const image = images.get(still.id);
      if (image) context.drawImage(image, 0, 0, still.width, still.height);
    }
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
      this.still({ still: content, matrix: [1, 0, 0, 1, 0, 0], alpha: 1, region: undefined }, context, view, 1);
    }
    if (filters.length) {
      const pixels = context.getImageData(0, 0, result.width, result.height);
      for (const filter of filters) filter(pixels, scale);
      context.putImageData(pixels, 0, 0);
    }
    return result;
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
