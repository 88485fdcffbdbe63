import type { Game, Shell } from '../game/shell.ts';
import { whenSettled } from './phone.ts';

/** The app goes into the background. */
function onPause(shell: Shell, game: Game) {
  const { page } = shell;
  page.active = false;
  shell.updateSound();
  if (!page.isAdPlaying && !page.lockGame) game.callPause();
}

function onResume(shell: Shell) {
  shell.page.active = true;
  shell.updateSound();
}

/** Goes along as the app leaves the screen and comes back. */
export function followApp(shell: Shell, game: Game) {
  let resuming: ReturnType<typeof setTimeout> | undefined;
  document.addEventListener('pause', () => {
    clearTimeout(resuming);
    onPause(shell, game);
  });
  document.addEventListener('resume', () => {
    clearTimeout(resuming);
    resuming = whenSettled(() => onResume(shell), 500);
  });
  if (document.hidden) onPause(shell, game);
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
  const wasLocked = page.lockGame;
  page.lockGame = isPortrait ? 1 : null;
  shell.updateSound();
  if (isPortrait) shell.showBlackPatch(1);
  else if (wasLocked && page.Paused) shell.showBlackPatch(2);
}
