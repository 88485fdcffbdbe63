/** Changes a cached picture in place. `scale` tells how many pixels make one unit of the picture. */
export type Filter = (context: CanvasRenderingContext2D, scale: number) => void;

const eachPixel =
  (change: (pixels: ImageData) => void): Filter =>
  (context) => {
    const pixels = context.getImageData(0, 0, context.canvas.width, context.canvas.height);
    change(pixels);
    context.putImageData(pixels, 0, 0);
  };

type Row = [number, number, number];
type Colour = readonly [red: number, green: number, blue: number, alpha: number];

/** Brightness is added to the colours (-255 to 255); contrast and saturation go from -100 to 100, hue is in degrees. */
export function adjust({ brightness = 0, contrast = 0, saturation = 0, hue = 0 }): Filter {
  const slope = 1 + contrast / 100;
  const offset = brightness * slope + 127.5 * (1 - slope);
  const s = 1 + saturation / 100;
  const cos = Math.cos((hue * Math.PI) / 180) * s;
  const sin = Math.sin((hue * Math.PI) / 180) * s;
  // Each colour keeps its lightness and turns about the grey axis.
  const light = [0.213, 0.715, 0.072] as const;
  const turn = [
    [-0.213, -0.715, 0.928],
    [0.143, 0.14, -0.283],
    [-0.787, 0.715, 0.072],
  ] as const;
  const matrix = turn.map((row, to) =>
    light.map((share, from) => slope * (share + cos * ((from === to ? 1 : 0) - share) + sin * (row[from] ?? 0))),
  );
  const [[rr, rg, rb], [gr, gg, gb], [br, bg, bb]] = matrix as [number[], number[], number[]] as [Row, Row, Row];
  return eachPixel(({ data }) => {
    for (let i = 0; i < data.length; i += 4) {
      const r = data[i] as number;
      const g = data[i + 1] as number;
      const b = data[i + 2] as number;
      data[i] = rr * r + rg * g + rb * b + offset;
      data[i + 1] = gr * r + gg * g + gb * b + offset;
      data[i + 2] = br * r + bg * g + bb * b + offset;
    }
  });
}

/** Each colour and the opacity times one number, plus another on the scale of 255. */
export function tint(times: Colour, plus: Colour = [0, 0, 0, 0]): Filter {
  return eachPixel(({ data }) => {
    for (let i = 0; i < data.length; i++) data[i] = (data[i] ?? 0) * (times[i % 4] ?? 1) + (plus[i % 4] ?? 0);
  });
}

/** Takes a copy of the picture, to be laid anew on its canvas. */
function lift(context: CanvasRenderingContext2D): HTMLCanvasElement {
  const { canvas } = context;
  const copy = canvas.cloneNode() as HTMLCanvasElement;
  copy.getContext('2d', { willReadFrequently: true })?.drawImage(canvas, 0, 0);
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.globalAlpha = 1;
  return copy;
}

/** How much of each neighbour is in a soft pixel. */
const BELL = [1 / 16, 4 / 16, 6 / 16, 4 / 16, 1 / 16];

/** Softens the picture over so many units across and down. */
export function blur(across: number, down = across): Filter {
  return (context, scale) => {
    for (const [x, y] of [
      [across, 0],
      [0, down],
    ] as const) {
      const picture = lift(context);
      context.clearRect(0, 0, picture.width, picture.height);
      context.globalCompositeOperation = 'lighter';
      for (const [i, share] of BELL.entries()) {
        context.globalAlpha = share;
        context.drawImage(picture, ((i - 2) * x * scale) / 4, ((i - 2) * y * scale) / 4);
      }
    }
  };
}

/** Light or shade of one colour around the picture, `dx` and `dy` units away, laid on as often as `strength` says. */
export function halo(
  [red, green, blue]: readonly [number, number, number],
  size: number,
  { strength = 1, dx = 0, dy = 0 } = {},
): Filter {
  return (context, scale) => {
    const picture = lift(context);
    const { width, height } = picture;
    context.clearRect(0, 0, width, height);
    context.shadowColor = `rgb(${red}, ${green}, ${blue})`;
    context.shadowBlur = size * scale;
    // The picture is drawn beside its canvas, so that only its shadow falls there.
    context.shadowOffsetX = dx * scale + width;
    context.shadowOffsetY = dy * scale;
    context.drawImage(picture, -width, 0);
    context.shadowColor = 'transparent';
    const shade = lift(context);
    for (let i = 1; i < strength; i++) context.drawImage(shade, 0, 0);
    context.drawImage(picture, 0, 0);
  };
}
