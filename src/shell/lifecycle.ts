import type { Game, Shell } from '../game/shell.ts';

/** Gives sound back if nothing else wants silence. */
export function unmuteIfHeard({ page, unmute }: Pick<Shell, 'page' | 'unmute'>) {
  const { isSound, isAdPlaying, active, lockGame, Paused } = page;
  if (isSound && !isAdPlaying && active && !lockGame && !Paused) unmute();
}

/** The app goes into the background. */
export function onPause(shell: Shell, game: Game) {
  const { page } = shell;
  page.active = false;
  shell.mute();
  if (!page.isAdPlaying && !page.lockGame) game.callPause();
}

export function onResume(shell: Shell) {
  shell.page.active = true;
  unmuteIfHeard(shell);
}

/** A tap on the pause cover. */
export function onTap(shell: Shell, game: Game) {
  shell.page.active = true;
  shell.playSound('ClickSound');
  shell.showBlackPatch(1);
  game.callUnpause();
}

/** Held upright, the screen is locked under the hint to turn it; the game itself goes on. */
export function checkOrientation(shell: Shell, isPortrait: boolean) {
  const { page } = shell;
  if (isPortrait) {
    shell.showBlackPatch(1);
    if (!page.lockGame) shell.mute();
    page.lockGame = 1;
  } else if (page.lockGame) {
    page.lockGame = null;
    shell.mute();
    unmuteIfHeard(shell);
    if (page.Paused) shell.showBlackPatch(2);
  }
}
