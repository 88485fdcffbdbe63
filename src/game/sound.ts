import type { SoundId } from '../generated/sounds.ts';
import type { Sounding, State } from './state.ts';

/** There is one piece of music at a time, over and over. */
export function playMusic(game: State, id: SoundId, volume = 1): void {
  game.stopSound(game.music);
  game.music = game.playSound(id, true);
  game.music.volume = volume;
}

/** Stops all that sounds on a screen, whatever was going on there. */
export function silence(game: State): void {
  for (const name of Object.keys(game)) if (name.endsWith('SND')) game.stopSound(game[name as Sounding]);
}

/** Applies the player's switch, unless something else wants silence. */
export function setSound({ shell, welcome }: State): void {
  const { isSound, isAdPlaying, lockGame } = shell.page;
  if (!isSound) shell.mute();
  else if (!isAdPlaying && !lockGame) shell.unmute();
  if (!welcome) return;
  welcome.BtnSound.s1.visible = isSound;
  welcome.BtnSound.s2.visible = !isSound;
}

/** Only a level in play is covered; elsewhere silence is enough. The ticks go on under the cover. */
export function callPause({ shell, currentStep, levelupDone }: State): void {
  const { page } = shell;
  shell.mute();
  if (!currentStep || levelupDone || page.Paused) return;
  page.Paused = true;
  shell.showMouse();
  shell.showBlackPatch(2);
}

export function callUnpause(game: State): void {
  game.shell.page.Paused = false;
  setSound(game);
}
