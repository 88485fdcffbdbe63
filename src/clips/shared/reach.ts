import type { Layer, Placing } from '../clip.ts';

// Arms that follow their hands.

type Spot = readonly [x: number, y: number];

/** Where a wrist is, how far the hand is turned in it, and how far the shoulder has sunk and gone aside. */
export type Stop = readonly [x: number, y: number, turn?: number, sunk?: number, aside?: number];
export type Path = Readonly<Record<number, Stop | 'rest'>>;

export interface Arm {
  /** Last the hand with all that it holds. */
  readonly pieces: readonly [upper: Layer, forearm: Layer, ...hand: Layer[]];
  /** Where they hang from at rest. */
  readonly joints: readonly [shoulder: Spot, elbow: Spot, wrist: Spot];
  /** The elbow is on the other side. */
  readonly outward?: boolean;
  /** The hand does not turn with the forearm. */
  readonly steady?: boolean;
}

const span = ([x1, y1]: Spot, [x2, y2]: Spot) => Math.hypot(x2 - x1, y2 - y1);
const direction = ([x1, y1]: Spot, [x2, y2]: Spot) => (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;

/** Where the elbow is when shoulder and wrist are there. An arm that is too short grows by `stretch`. */
function bend({ joints: [hung, elbow, wrist], outward }: Arm, shoulder: Spot, to: Spot) {
  const [upper, lower, far] = [span(hung, elbow), span(elbow, wrist), span(shoulder, to)];
  const stretch = Math.max(1, far / (upper + lower));
  const near = (far ** 2 + (stretch * upper) ** 2 - (stretch * lower) ** 2) / (2 * far);
  const aside = Math.sqrt(Math.max(0, (stretch * upper) ** 2 - near ** 2)) * (outward ? -1 : 1);
  const [dx, dy] = [(to[0] - shoulder[0]) / far, (to[1] - shoulder[1]) / far];
  const bent: Spot = [shoulder[0] + near * dx + aside * dy, shoulder[1] + near * dy - aside * dx];
  return { bent, stretch };
}

/** A piece goes where its joint goes, and turns about it. */
const along = (joint: Spot, to: Spot, dturn: number): Placing => ({
  dturn,
  about: joint,
  dx: to[0] - joint[0],
  dy: to[1] - joint[1],
});

/** The hand goes straight from spot to spot, and the arm follows. */
export function reach(arm: Arm, path: Path): void {
  const [upper, forearm, ...hand] = arm.pieces;
  const [shoulder, elbow, wrist] = arm.joints;
  const hangs: Stop = wrist;
  const stops = Object.entries(path).map(
    ([frame, stop]) => [Number(frame), ...(stop === 'rest' ? hangs : stop)] as const,
  );
  stops.forEach(([start, x1, y1, turn1 = 0, sunk1 = 0, aside1 = 0], i) => {
    const [end, x2, y2, turn2 = 0, sunk2 = 0, aside2 = 0] = stops[i + 1] ?? [start + 1, x1, y1, turn1, sunk1, aside1];
    for (let frame = start; frame < end; frame++) {
      const part = (frame - start) / (end - start);
      const to: Spot = [x1 + part * (x2 - x1), y1 + part * (y2 - y1)];
      const from: Spot = [
        shoulder[0] + aside1 + part * (aside2 - aside1),
        shoulder[1] + sunk1 + part * (sunk2 - sunk1),
      ];
      const { bent, stretch } = bend(arm, from, to);
      const lifted = direction(from, bent) - direction(shoulder, elbow);
      const turned = direction(bent, to) - direction(elbow, wrist);
      upper.set(frame, { ...along(shoulder, from, lifted), grown: [1, stretch] });
      forearm.set(frame, { ...along(elbow, bent, turned), grown: [1, stretch] });
      const inHand = along(wrist, to, (arm.steady ? 0 : turned) + turn1 + part * (turn2 - turn1));
      for (const layer of hand) layer.set(frame, inHand);
    }
  });
}
