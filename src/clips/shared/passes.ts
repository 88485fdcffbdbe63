import type { Clip } from '../../stage/index.ts';
import type { Game } from '../game.ts';

/** For the last frame of a loop that ends after so many passes: counts one, and stops the clip on the last. */
export function lastPass(clip: Clip, game: Game, passes: number): boolean {
  game.loopCnt1++;
  if (game.loopCnt1 < passes) return false;
  clip.stop();
  game.loopCnt1 = 0;
  return true;
}
