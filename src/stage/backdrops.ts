import type { Frame, Living, Still } from './definition.ts';
import type { Matrix } from './pose.ts';
import { Shape } from './shape.ts';
import { Track } from './track.ts';

/** How many ticks a screen rests on a frame before it is worth while. */
const PATIENCE = 6;

/** Pictures that lie behind each other and never move, painted into one, in pixels of the canvas. */
export interface Backdrop {
  readonly picture: HTMLCanvasElement;
  readonly x: number;
  readonly y: number;
}

type Painted = Still | Living | Backdrop;

/** Where a picture's corners fall in the canvas: left, top, right, bottom. */
function edges({ still, matrix: [a, b, c, d, tx, ty] }: Still, [sx, , , sy]: Matrix): readonly number[] | undefined {
  if (still instanceof Shape) return undefined;
  const [x, y, width, height] =
    still instanceof Track ? (still.cache?.area ?? [0, 0, 0, 0]) : [0, 0, still.width, still.height];
  const corners = [x, x + width].flatMap((u) => [y, y + height].map((v) => [a * u + c * v + tx, b * u + d * v + ty]));
  const xs = corners.map(([u = 0]) => u * sx);
  const ys = corners.map(([, v = 0]) => v * sy);
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

/**
 * Keeps the scenery of a resting screen as a few ready pictures, so that a slow phone need not put together the whole
 * farm in every tick.
 */
export class Backdrops {
  private shown: Frame['items'] | undefined;
  private ticks = 0;
  private painted: readonly Painted[] = [];
  private scale = '';

  constructor(private readonly paint: (item: Still, context: CanvasRenderingContext2D, view: Matrix) => void) {}

  /** What to draw for a screen, front to back. */
  of(items: Frame['items'], view: Matrix, canvas: HTMLCanvasElement): readonly Painted[] {
    const scale = `${view} ${canvas.width} ${canvas.height}`;
    if (items !== this.shown || scale !== this.scale) {
      [this.shown, this.scale, this.ticks, this.painted] = [items, scale, 0, items];
    }
    this.ticks++;
    if (this.ticks === PATIENCE) this.painted = this.gather(items, view, canvas);
    return this.painted;
  }

  private gather(items: Frame['items'], view: Matrix, canvas: HTMLCanvasElement): readonly Painted[] {
    const result: Painted[] = [];
    let run: Still[] = [];
    let area = [canvas.width, canvas.height, 0, 0];
    const finish = () => {
      const [left = 0, top = 0, right = 0, bottom = 0] = area.map(Math.round);
      // What lies beside the stage is left out.
      if (right > left && bottom > top) result.push(this.merge(run, view, left, top, right - left, bottom - top));
      run = [];
      area = [canvas.width, canvas.height, 0, 0];
    };
    for (const item of items) {
      const box = item.cell || item.region ? undefined : edges(item, view);
      if (item.cell || !box) {
        finish();
        result.push(item);
        continue;
      }
      run.push(item);
      const [left = 0, top = 0, right = 0, bottom = 0] = box;
      area = [
        Math.max(0, Math.min(area[0] ?? 0, Math.floor(left))),
        Math.max(0, Math.min(area[1] ?? 0, Math.floor(top))),
        Math.min(canvas.width, Math.max(area[2] ?? 0, Math.ceil(right))),
        Math.min(canvas.height, Math.max(area[3] ?? 0, Math.ceil(bottom))),
      ];
    }
    finish();
    return result;
  }

  private merge(run: readonly Still[], view: Matrix, x: number, y: number, width: number, height: number): Backdrop {
    const picture = document.createElement('canvas');
    [picture.width, picture.height] = [width, height];
    const context = picture.getContext('2d') as CanvasRenderingContext2D;
    const moved: Matrix = [view[0], view[1], view[2], view[3], view[4] - x, view[5] - y];
    for (const item of [...run].reverse()) this.paint(item, context, moved);
    return { picture, x, y };
  }
}
