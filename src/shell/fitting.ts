/**
 * How large the stage of 800 by 480 is shown, in the page's pixels. A phone's screen is filled, even if that stretches
 * the picture a little; elsewhere it keeps its shape.
 */
export function fit(width: number, height: number, fill: boolean) {
  const x = width / 800;
  const y = height / 480;
  return fill ? { x, y } : { x: Math.min(x, y), y: Math.min(x, y) };
}
