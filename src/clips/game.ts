import type { SoundId } from '../generated/sounds.ts';
import type { SoundHandle } from '../stage/sound.ts';

/** What frame scripts may ask of the game and tell it. */
export interface Game {
  playSound(id: SoundId, loop?: boolean): SoundHandle;
  stopSound(sound: SoundHandle | null | undefined): void;
  swingSND: SoundHandle | null;
}
