import type { State } from './state.ts';

const MUSIC = {
  welcomeMSC: 'WelcomeSound',
  ingame1MSC: 'IngameSound1',
  ingame2MSC: 'IngameSound2',
  ingame3MSC: 'IngameSound3',
  winMSC: 'WinSound',
} as const;
export type Music = keyof typeof MUSIC;

export const LEVEL_MUSIC: readonly Music[] = ['ingame1MSC', 'ingame2MSC', 'ingame3MSC'];

/** Takes the wait out of what is likely to come next. */
export const prepareMusic = ({ shell }: State, music: Music) => shell.prepareMusic(MUSIC[music]);

/** There is one piece of music at a time, over and over. */
export function playMusic(game: State, music: Music, volume = 1): void {
  stopOtherMusic(game);
  const playing = game.shell.playSound(MUSIC[music], true);
  playing.volume = volume;
  game[music] = playing;
}

export function stopOtherMusic(game: State): void {
  for (const music of Object.keys(MUSIC) as Music[]) {
    game.shell.stopSound(game[music]);
    game[music] = null;
  }
}

/** The music of the level in play. */
export function decideMusic(game: State): void {
  const music = LEVEL_MUSIC[game.currentLevel - 1];
  if (music) playMusic(game, music, 0.4);
}

/** Stops all that sounds on a screen, whatever was going on there. */
export function silence({ shell, sounding }: State): void {
  for (const sound of Object.values(sounding)) shell.stopSound(sound);
}

export function setSound({ shell, welcome, isSound }: State): void {
  shell.updateSound();
  if (!welcome) return;
  welcome.BtnSound.s1.visible = isSound;
  welcome.BtnSound.s2.visible = !isSound;
}

/** Only a level in play is covered; elsewhere silence is enough. The ticks go on under the cover. */
export function callPause(game: State): void {
  const { shell, currentStep, levelupDone, Paused } = game;
  if (!currentStep || levelupDone || Paused) return;
  game.Paused = true;
  game.showHand = false;
  shell.showMouse();
  shell.showBlackPatch(2);
  shell.updateSound();
}

export function callUnpause(game: State): void {
  game.Paused = false;
  game.showHand = !game.levelupDone;
  setSound(game);
}
