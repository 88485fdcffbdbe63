// Draws clips side by side into one picture. Runs in the browser, for tools/shot.ts.
import type { Definition } from '../../src/stage/index.ts';
import { type Area, loadPictures, markOrigin, SCREEN, Show, union } from './show.ts';

export interface Wish {
  readonly name: string;
  /** As Show.go takes them. */
  readonly frames: readonly string[];
}

export interface Look {
  /**
   * Left undefined, it becomes 1 for the screen view, and otherwise a scale from 1 to 6 chosen by
   * the clip's size.
   */
  readonly zoom: number | undefined;
  readonly background: string;
  /** Frame the clip as the 800 by 480 screen does, instead of by what it draws. */
  readonly screen: boolean;
}

const GAP = 10;
const CAPTION = 16;
/**
 * A limit for wrapping rows, not the final width: a single cell wider than this still gets a row
 * to itself and widens the picture.
 */
const WIDTH = 1600;

const caption = ({ clip }: Show, name: string, frame: string, area: Area | undefined) => {
  const label = clip.currentLabel ? ` "${clip.currentLabel}"` : '';
  // The frame reached is added when it differs from the text asked for. "12" at frame 12 stays
  // "12", while ":happy" is NaN as a number and so reads like ":happy (30)".
  const at = clip.currentFrame === Number(frame) ? frame : `${frame} (${clip.currentFrame})`;
  const size = area ? `${area.width}x${area.height} at ${area.x},${area.y}` : 'draws nothing';
  return [`${name} ${at}${label}`, size];
};

/** The picture of some clips at some frames, each with its name, frame, label, size and place around its origin. */
export async function sheet(definitions: Readonly<Record<string, Definition>>, wishes: readonly Wish[], look: Look) {
  const cells: { canvas: HTMLCanvasElement; lines: string[]; width: number }[] = [];
  // Captions must be measured before the final canvas can be sized, so this needs the same font as
  // arrange uses.
  const ruler = new OffscreenCanvas(1, 1).getContext('2d') as OffscreenCanvasRenderingContext2D;
  ruler.font = '12px sans-serif';
  for (const { name, frames } of wishes) {
    try {
      const definition = definitions[name] as Definition;
      await loadPictures(definition);
      // Each frame gets a new Show, so nothing carries over from the frame before. All are
      // measured first, because they share one area and zoom and so can be compared side by side.
      const shows = frames.map((frame) => {
        const show = new Show(definition);
        show.go(frame);
        return { show, frame, bounds: show.bounds() };
      });
      const drawn = shows.flatMap(({ bounds }) => bounds ?? []);
      // Frames that draw nothing drop out above. If none is left, a 40 by 40 box around the origin
      // stands in, as union of an empty list would be infinite.
      const { x, y, width, height } = union(drawn.length ? drawn : [{ x: -20, y: -20, width: 40, height: 40 }]);
      const area = look.screen ? SCREEN : { x: x - 4, y: y - 4, width: width + 8, height: height + 8 };
      // The longer side aims at 300 pixels: 100 by 50 gives 3, 20 by 20 would give 15 but stops at
      // 6, and 600 by 200 would give 0.5 but stays at 1.
      const zoom = look.zoom ?? (look.screen ? 1 : Math.min(6, Math.max(1, 300 / Math.max(width, height))));
      for (const { show, frame, bounds } of shows) {
        // bounds() left the canvas at its own measuring size, so this must come before the canvas
        // width is read below.
        show.draw(area, zoom);
        const lines = caption(show, name, frame, bounds);
        const needed = Math.max(...lines.map((line) => ruler.measureText(line).width));
        const { canvas } = show;
        if (!look.screen) markOrigin(canvas.getContext('2d') as CanvasRenderingContext2D, area, zoom);
        cells.push({ canvas, lines, width: Math.max(canvas.width, Math.ceil(needed)) });
      }
    } catch (error) {
      throw new Error(`${name}: ${error instanceof Error ? error.stack : error}`);
    }
  }
  return arrange(cells, look.background);
}

function arrange(cells: readonly { canvas: HTMLCanvasElement; lines: string[]; width: number }[], background: string) {
  let [x, y, row, right] = [GAP, GAP, 0, 0];
  const places = cells.map(({ canvas, lines, width }) => {
    // With widths 700, 700 and 300, x goes 10, 720, 1430; the third would end at 1740, so it
    // starts a new row. The test x > GAP keeps an overwide cell from leaving an empty row.
    if (x > GAP && x + width + GAP > WIDTH) [x, y, row] = [GAP, y + row + GAP, 0];
    const place = { x, y };
    x += width + GAP;
    right = Math.max(right, x);
    row = Math.max(row, canvas.height + lines.length * CAPTION);
    return place;
  });
  // right already includes the gap after the widest row; the last row's height and gap still have
  // to be added.
  const result = new OffscreenCanvas(right, y + row + GAP);
  const context = result.getContext('2d') as OffscreenCanvasRenderingContext2D;
  context.fillStyle = '#fff';
  context.fillRect(0, 0, result.width, result.height);
  context.font = '12px sans-serif';
  for (const [i, { canvas, lines }] of cells.entries()) {
    const place = places[i] ?? { x: 0, y: 0 };
    context.fillStyle = background;
    context.fillRect(place.x, place.y, canvas.width, canvas.height);
    context.drawImage(canvas, place.x, place.y);
    context.fillStyle = '#333';
    for (const [n, line] of lines.entries())
      context.fillText(line, place.x, place.y + canvas.height + CAPTION * (n + 0.8));
  }
  return result.convertToBlob();
}
