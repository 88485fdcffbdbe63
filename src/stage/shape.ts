/** A soft change of colour: along a line from one point to another, or outward between two circles. */
export interface Gradient {
  line?: readonly [x0: number, y0: number, x1: number, y1: number];
  circles?: readonly [x0: number, y0: number, r0: number, x1: number, y1: number, r1: number];
  stops: readonly (readonly [at: number, colour: string])[];
}

/** One outline of a vector drawing, as SVG path data. */
export interface Outline {
  path: string;
  fill?: string | Gradient;
  stroke?: string;
  width?: number;
  /** The stroke's width is in units of the stage, however large the drawing is shown. */
  fixedWidth?: boolean;
}

/** A vector drawing: its outlines, back to front. */
export class Shape {
  private paths: readonly Path2D[] | undefined;
  private fills: readonly (string | CanvasGradient | undefined)[] | undefined;

  constructor(
    readonly outlines: readonly Outline[],
    /** It takes presses and is never drawn. */
    readonly unseen = false,
  ) {}

  /** Draws with the context's transform and opacity. `scale` is how large the drawing is shown on the stage. */
  paint(context: CanvasRenderingContext2D, scale: number): void {
    this.paths ??= this.outlines.map(({ path }) => new Path2D(path));
    this.fills ??= this.outlines.map(({ fill }) => (typeof fill === 'object' ? gradient(context, fill) : fill));
    for (const [i, { stroke, width = 1, fixedWidth }] of this.outlines.entries()) {
      const path = this.paths[i] as Path2D;
      const fill = this.fills[i];
      if (fill) {
        context.fillStyle = fill;
        context.fill(path);
      }
      if (stroke) {
        context.strokeStyle = stroke;
        context.lineWidth = fixedWidth ? width / scale : width;
        context.lineCap = context.lineJoin = 'round';
        context.stroke(path);
      }
    }
  }
}

function gradient(context: CanvasRenderingContext2D, { line, circles, stops }: Gradient): CanvasGradient {
  const result = circles
    ? context.createRadialGradient(...circles)
    : context.createLinearGradient(...(line ?? [0, 0, 0, 0]));
  for (const [at, colour] of stops) result.addColorStop(at, colour);
  return result;
}

/** The path data of a rectangle. */
export const rectangle = (x: number, y: number, width: number, height: number) =>
  `M${x} ${y}h${width}v${height}h${-width}Z`;

/** The path data of an ellipse about a point; a circle if one radius is given. */
export const ellipse = (x: number, y: number, across: number, down = across) =>
  `M${x - across} ${y}a${across} ${down} 0 1 0 ${2 * across} 0a${across} ${down} 0 1 0 ${-2 * across} 0Z`;
