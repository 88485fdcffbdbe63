/** A point of the stage on a child of the scene, or on a child of that one. */
type Spot = readonly [child: string, x: number, y: number];

/** Something asked for, and how a player answers it. */
export interface Step {
  /** The request in the open bubble, or none where only the hand tells. */
  readonly asked?: string;
  readonly hand?: string;
  readonly press: Spot;
  /** Where the picked copy is put down; a tap has none. */
  readonly drop?: Spot;
  /** What the answer shows at once, and the loops that sound then besides the music. */
  readonly shows: Readonly<Record<string, string | number>>;
  readonly sounds?: readonly string[];
  /** Ticks from the answer to the next request, or to the panel at the end. */
  readonly ticks: number;
}

/** All that a player does in a level, from its start to the panel. */
export interface Road {
  readonly level: number;
  /** What tells it from the level's other roads. */
  readonly name: string;
  /** What chance gives, one after another; the last one from then on. */
  readonly draws: readonly number[];
  /** Ticks from the start to the first request. */
  readonly begins: number;
  readonly steps: readonly Step[];
}

/** Makes chance give what a road needs. Runs in a page as well. */
export function setChance(draws: readonly number[]): void {
  let drawn = 0;
  Math.random = () => draws[Math.min(drawn++, draws.length - 1)] as number;
}
