import { Stage } from '../stage/index.ts';
import { child } from './rules.ts';
import { createWelcome, showLevelUp } from './screens.ts';
import type { Game, Shell } from './shell.ts';
import { callPause, callUnpause } from './sound.ts';
import type { State } from './state.ts';
import { update } from './update.ts';

/** Makes the game out of what the page already knows, and shows its title. */
export function start(context: CanvasRenderingContext2D, shell: Shell): Game {
  const game = shell.page as State;
  const stage = new Stage(context, game);
  Object.assign(game, {
    stage,
    shell,
    tweens: stage.tweens,
    sounding: {},
    playSound: (id, loop) => {
      const sound = shell.playSound(id, loop);
      game.sounding[id] = sound;
      return sound;
    },
    stopSound: (id) => shell.stopSound(game.sounding[id]),
    callPause: () => callPause(game),
    callUnpause: () => callUnpause(game),
    levelupLockUnlock: () => game.levelUp?.mc.lockMC.gotoAndStop('unlock'),
    actHint() {
      const hint = game.level.hints[game.nextAction];
      const spot = typeof hint === 'function' ? hint(game) : hint;
      if (spot) child(game, 'hand').gotoAndStop(spot);
    },
  } satisfies Partial<State>);

  stage.onTick = () => {
    update(game);
    if (game.levelupDone && !game.levelUp) showLevelUp(game);
  };
  createWelcome(game);
  return game;
}
