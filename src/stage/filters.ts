/** Changes a cached picture's pixels in place. `scale` tells how many pixels make one unit of the picture. */
export type Filter = (pixels: ImageData, scale: number) => void;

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
  return ({ data }) => {
    for (let i = 0; i < data.length; i += 4) {
      const r = data[i] as number;
      const g = data[i + 1] as number;
      const b = data[i + 2] as number;
      data[i] = rr * r + rg * g + rb * b + offset;
      data[i + 1] = gr * r + gg * g + gb * b + offset;
      data[i + 2] = br * r + bg * g + bb * b + offset;
    }
  };
}

/** Each colour and the opacity times one number, plus another on the scale of 255. */
export function tint(times: Colour, plus: Colour = [0, 0, 0, 0]): Filter {
  return ({ data }) => {
    for (let i = 0; i < data.length; i++) data[i] = (data[i] ?? 0) * (times[i % 4] ?? 1) + (plus[i % 4] ?? 0);
  };
}

/** Softens the picture over so many units across and down. */
export function blur(across: number, down = across): Filter {
  return (pixels, scale) => {
    const { data, width, height } = pixels;
    // Colours are weighed by their opacity, so that clear pixels darken no edge.
    const soft = Float32Array.from(data, (value, i) => (i % 4 === 3 ? value : (value * (data[i | 3] ?? 0)) / 255));
    soften(soft, width, height, 4, Math.round((across * scale) / 4), Math.round((down * scale) / 4));
    for (let i = 0; i < data.length; i++) {
      const alpha = soft[i | 3] ?? 0;
      data[i] = i % 4 === 3 ? alpha : alpha && ((soft[i] ?? 0) * 255) / alpha;
    }
  };
}

/** Three plain averages in a row come close to a bell curve. */
function soften(values: Float32Array, width: number, height: number, parts: number, across: number, down: number) {
  for (let pass = 0; pass < 3; pass++) {
    average(values, width, height, parts, width * parts, parts, across);
    average(values, height, width, width * parts, parts, parts, down);
  }
}

/** Averages each pixel of each line with its neighbours up to `reach` away. */
function average(
  values: Float32Array,
  length: number,
  lines: number,
  step: number,
  line: number,
  parts: number,
  reach: number,
) {
  if (reach < 1) return;
  // Clear pixels on both sides save the question whether there is a neighbour.
  const former = new Float32Array(length + 2 * reach + 1);
  for (let n = 0; n < lines * parts; n++) {
    const start = Math.floor(n / parts) * line + (n % parts);
    for (let i = 0; i < length; i++) former[i + reach] = values[start + i * step] as number;
    let sum = 0;
    for (let i = 0; i <= reach; i++) sum += former[i + reach] as number;
    for (let i = 0; i < length; i++) {
      values[start + i * step] = sum / (2 * reach + 1);
      sum += (former[i + 2 * reach + 1] as number) - (former[i] as number);
    }
  }
}

/** Light or shade of one colour around the picture, `dx` and `dy` units away, as strong as given. */
export function halo(
  colour: readonly [number, number, number],
  size: number,
  { alpha = 1, strength = 1, dx = 0, dy = 0 } = {},
): Filter {
  return (pixels, scale) => {
    const { data, width, height } = pixels;
    const around = new Float32Array(width * height);
    const moveX = Math.round(dx * scale);
    const moveY = Math.round(dy * scale);
    for (let y = Math.max(0, moveY); y < Math.min(height, height + moveY); y++) {
      for (let x = Math.max(0, moveX); x < Math.min(width, width + moveX); x++) {
        around[y * width + x] = data[((y - moveY) * width + x - moveX) * 4 + 3] as number;
      }
    }
    soften(around, width, height, 1, Math.round((size * scale) / 4), Math.round((size * scale) / 4));
    for (let i = 0; i < data.length; i += 4) {
      const front = (data[i + 3] ?? 0) / 255;
      const back = Math.min(1, ((around[i / 4] as number) / 255) * strength) * alpha * (1 - front);
      const whole = front + back;
      for (let c = 0; c < 3 && whole; c++) data[i + c] = ((data[i + c] ?? 0) * front + (colour[c] ?? 0) * back) / whole;
      data[i + 3] = whole * 255;
    }
  };
}
