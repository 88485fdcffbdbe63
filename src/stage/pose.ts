/** How a child lies in its parent. Angles are in degrees and turn clockwise. */
export interface Pose {
  readonly x: number;
  readonly y: number;
  readonly scaleX: number;
  readonly scaleY: number;
  /** The turn of the child's vertical direction; of its horizontal direction. Equal skews are a rotation. */
  readonly skewX: number;
  readonly skewY: number;
  /** The child's own point that lies at (x, y), and about which it turns and grows. */
  readonly pivotX: number;
  readonly pivotY: number;
  readonly alpha: number;
}

/** a, b, c, d, tx, ty as a canvas takes them. */
export type Matrix = [number, number, number, number, number, number];

type Pair = readonly [number, number];

/** What an author writes of a pose. All that is left out holds its former value. */
export interface Placing {
  x?: number;
  y?: number;
  /** Away from the rest pose, which is the first one that the child was given. */
  dx?: number;
  dy?: number;
  dturn?: number;
  /** The point of the parent about which dturn swings the child: parts that share it turn as one. */
  about?: Pair;
  scale?: number | Pair;
  scaleX?: number;
  scaleY?: number;
  /** So many times as large as at rest. */
  grown?: number | Pair;
  turn?: number;
  skew?: Pair;
  /** Flipped left to right, top to bottom. A turn is added after the flip. */
  mirror?: boolean;
  flip?: boolean;
  pivot?: Pair;
  alpha?: number;
}

export const REST: Pose = {
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  skewX: 0,
  skewY: 0,
  pivotX: 0,
  pivotY: 0,
  alpha: 1,
};

/** The same angle, written so that a tween from the former one takes the short way. */
const near = (angle: number, former: number) => angle + 360 * Math.round((former - angle) / 360);

const pair = (both: number | Pair = 1): Pair => (typeof both === 'number' ? [both, both] : both);

/** The pose after the changes; `rest` is what dx, dy and dturn count from. */
export function posed(from: Pose, changes: Placing, rest: Pose = from): Pose {
  const { grown, pivot = [from.pivotX, from.pivotY] } = changes;
  const [across, down] = pair(grown);
  const { scale = grown && [across * rest.scaleX, down * rest.scaleY] } = changes;
  const [scaleX, scaleY] = scale === undefined ? [] : pair(scale);
  let { skewX, skewY } = from;
  if (changes.mirror) skewY = skewX + 180;
  if (changes.flip) skewX = skewY + 180;
  if (changes.turn !== undefined) {
    // The direction that a flip leaves alone is the one that shows the turn.
    const upright = changes.flip ? skewY : skewX;
    skewX += changes.turn - upright;
    skewY += changes.turn - upright;
  }
  if (changes.dturn !== undefined) {
    skewX = rest.skewX + changes.dturn;
    skewY = rest.skewY + changes.dturn;
  }
  if (changes.skew) {
    skewX = near(changes.skew[0], from.skewX);
    skewY = near(changes.skew[1], from.skewY);
  }
  const { dx = changes.about && 0, dy = changes.about && 0 } = changes;
  const [x, y] = changes.about ? swung(rest, changes.about, changes.dturn) : [rest.x, rest.y];
  return {
    x: changes.x ?? (dx === undefined ? from.x : x + dx),
    y: changes.y ?? (dy === undefined ? from.y : y + dy),
    scaleX: changes.scaleX ?? scaleX ?? from.scaleX,
    scaleY: changes.scaleY ?? scaleY ?? from.scaleY,
    skewX,
    skewY,
    pivotX: pivot[0],
    pivotY: pivot[1],
    alpha: changes.alpha ?? from.alpha,
  };
}

function swung({ x, y }: Pose, [jointX, jointY]: Pair, turn = 0): Pair {
  const [cos, sin] = [Math.cos(turn * RADIAN), Math.sin(turn * RADIAN)];
  return [jointX + cos * (x - jointX) - sin * (y - jointY), jointY + sin * (x - jointX) + cos * (y - jointY)];
}

export function between(from: Pose, to: Pose, part: number): Pose {
  const mix = (a: number, b: number) => a + (b - a) * part;
  return {
    x: mix(from.x, to.x),
    y: mix(from.y, to.y),
    scaleX: mix(from.scaleX, to.scaleX),
    scaleY: mix(from.scaleY, to.scaleY),
    skewX: mix(from.skewX, to.skewX),
    skewY: mix(from.skewY, to.skewY),
    pivotX: mix(from.pivotX, to.pivotX),
    pivotY: mix(from.pivotY, to.pivotY),
    alpha: mix(from.alpha, to.alpha),
  };
}

const RADIAN = Math.PI / 180;

/** The pivot to the origin, then the scale, then the skews, then the way to the position. */
export function matrixOf(pose: Pose): Matrix {
  const a = Math.cos(pose.skewY * RADIAN) * pose.scaleX;
  const b = Math.sin(pose.skewY * RADIAN) * pose.scaleX;
  const c = -Math.sin(pose.skewX * RADIAN) * pose.scaleY;
  const d = Math.cos(pose.skewX * RADIAN) * pose.scaleY;
  return [a, b, c, d, pose.x - a * pose.pivotX - c * pose.pivotY, pose.y - b * pose.pivotX - d * pose.pivotY];
}

/**
 * `inner` seen through `outer`, written into `result`. This runs for every child in every tick, hence by index: taking
 * arrays apart costs several times as much.
 */
export function multiply(outer: Matrix, inner: Matrix, result: Matrix = [0, 0, 0, 0, 0, 0]): Matrix {
  const a = outer[0];
  const b = outer[1];
  const c = outer[2];
  const d = outer[3];
  result[0] = a * inner[0] + c * inner[1];
  result[1] = b * inner[0] + d * inner[1];
  result[2] = a * inner[2] + c * inner[3];
  result[3] = b * inner[2] + d * inner[3];
  result[4] = a * inner[4] + c * inner[5] + outer[4];
  result[5] = b * inner[4] + d * inner[5] + outer[5];
  return result;
}

/** Where a point seen through the matrix lies in the child's own units; undefined where the child is flat. */
export function unproject(matrix: Matrix, x: number, y: number): [number, number] | undefined {
  const [a, b, c, d, tx, ty] = matrix;
  const size = a * d - b * c;
  if (Math.abs(size) < 1e-9) return undefined;
  return [(d * (x - tx) - c * (y - ty)) / size, (a * (y - ty) - b * (x - tx)) / size];
}
