import type { SoundId } from '../generated/sounds.ts';
import type { Clip } from '../stage/index.ts';
import type { Ending, Game } from './game.ts';

// What clips do on their frames.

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

/** A sound begins, once or over and over. */
export const plays =
  (sound: SoundId, loop = false) =>
  (_: Clip, game: Game) =>
    void game.playSound(sound, loop);
export const stops = (sound: SoundId) => (_: Clip, game: Game) => game.stopSound(sound);

/** A sound from each of these frames to the one given with it. */
export const heard = (sound: SoundId, spans: readonly (readonly [from: number, to: number])[], loop = false): Scripts =>
  Object.fromEntries(
    spans.flatMap(([from, to]) => [
      [from, plays(sound, loop)],
      [to, stops(sound)],
    ]),
  );
