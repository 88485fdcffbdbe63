import type { State } from '../../src/game/state.ts';
import type { Clip } from '../../src/stage/index.ts';

declare const game: State;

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

interface Play {
  readonly steps: readonly Step[];
  /** The step that comes next. */
  readonly next?: number;
  /** Where to stop; without it, at the panel. */
  readonly answered?: string;
}

/** Runs in the page: plays a level on, as fast as the page can. Gives back which step then comes next. */
export function playOn({ steps, next = 0, answered }: Play): number {
  const { stage } = game;
  const draw = stage.draw;
  const scene = game.currentStep as unknown as Record<string, Clip & { hint: Clip }>;
  const bubbles = Object.values(game.level.bubbles).map((name) => scene[name]);
  const until = (isReady: () => boolean, what = 'the panel') => {
    stage.draw = () => {};
    for (let ticks = 0; !isReady(); ticks++) {
      if (ticks > 2000) throw new Error(`${what} does not come`);
      stage.tick();
    }
    stage.draw = draw;
    stage.draw();
  };
  for (const [i, { asked, hand = 'empty', press, drop }] of steps.entries()) {
    if (i < next) continue;
    const name = asked ?? hand;
    until(() => {
      const open = bubbles.find((bubble) => bubble?.currentLabel === 'canAct');
      return open?.hint.currentLabel === asked && scene.hand?.currentLabel === hand;
    }, name);
    stage.press(press[1], press[2]);
    if (drop) stage.press(drop[1], drop[2]);
    if (name === answered) return i + 1;
  }
  until(() => game.levelUp !== null);
  return steps.length;
}
