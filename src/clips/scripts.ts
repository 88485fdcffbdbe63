import type { Clip } from '../stage/index.ts';
import type { Ending, Game } from './game.ts';

// What clips do on the frames where they stop.

export type Scripts = Readonly<Record<number, (clip: Clip, game: Game) => void>>;

/** For a clip's first frame: it waits there to be sent on, and takes a press as one piece. */
export function rests(clip: Clip) {
  clip.stop();
  clip.mouseChildren = false;
}

/** For a last frame: the clip stays there and tells the game. */
export const ends = (ending: Ending) => (clip: Clip, game: Game) => {
  clip.stop();
  game[ending]();
};

/** For the last frame of a loop that ends after so many passes: counts one, and stops the clip on the last. */
export function lastPass(clip: Clip, game: Game, passes: number): boolean {
  game.loopCnt1++;
  if (game.loopCnt1 < passes) return false;
  clip.stop();
  game.loopCnt1 = 0;
  return true;
}
