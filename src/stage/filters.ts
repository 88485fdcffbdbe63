/** Changes a cached picture's pixels in place. `scale` tells how many pixels make one unit of the picture. */
export type Filter = (pixels: ImageData, scale: number) => void;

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
  return ({ data }) => {
    for (let i = 0; i < data.length; i += 4) {
      const colour = [data[i], data[i + 1], data[i + 2]] as number[];
      for (const [to, [r = 0, g = 0, b = 0]] of matrix.entries()) {
        data[i + to] = r * (colour[0] ?? 0) + g * (colour[1] ?? 0) + b * (colour[2] ?? 0) + offset;
      }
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
    // Three plain averages in a row come close to a bell curve.
    for (let pass = 0; pass < 3; pass++) {
      average(soft, width, height, 4, width * 4, Math.round((across * scale) / 4));
      average(soft, height, width, width * 4, 4, Math.round((down * scale) / 4));
    }
    for (let i = 0; i < data.length; i++) {
      const alpha = soft[i | 3] ?? 0;
      data[i] = i % 4 === 3 ? alpha : alpha && ((soft[i] ?? 0) * 255) / alpha;
    }
  };
}

/** Averages each pixel of each line with its neighbours up to `reach` away. */
function average(values: Float32Array, length: number, lines: number, step: number, line: number, reach: number) {
  if (reach < 1) return;
  const former = new Float32Array(length);
  for (let n = 0; n < lines * 4; n++) {
    const start = Math.floor(n / 4) * line + (n % 4);
    for (let i = 0; i < length; i++) former[i] = values[start + i * step] ?? 0;
    let sum = 0;
    for (let i = 0; i <= reach; i++) sum += former[i] ?? 0;
    for (let i = 0; i < length; i++) {
      values[start + i * step] = sum / (2 * reach + 1);
      sum += (former[i + reach + 1] ?? 0) - (former[i - reach] ?? 0);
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
    const around = new ImageData(width, height);
    const moveX = Math.round(dx * scale);
    const moveY = Math.round(dy * scale);
    for (let y = Math.max(0, moveY); y < Math.min(height, height + moveY); y++) {
      for (let x = Math.max(0, moveX); x < Math.min(width, width + moveX); x++) {
        const i = (y * width + x) * 4;
        around.data.set([...colour, data[((y - moveY) * width + x - moveX) * 4 + 3] ?? 0], i);
      }
    }
    blur(size)(around, scale);
    for (let i = 0; i < data.length; i += 4) {
      const front = (data[i + 3] ?? 0) / 255;
      const back = Math.min(1, ((around.data[i + 3] ?? 0) / 255) * strength) * alpha * (1 - front);
      const whole = front + back;
      for (let c = 0; c < 3 && whole; c++) data[i + c] = ((data[i + c] ?? 0) * front + (colour[c] ?? 0) * back) / whole;
      data[i + 3] = whole * 255;
    }
  };
}
