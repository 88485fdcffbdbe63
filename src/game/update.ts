import { growImpatient } from './moods.ts';
import { act, child } from './rules.ts';
import type { Asker, State } from './state.ts';

/** Ticks from the start of a level to its first request. */
const FIRST = 30;

/** Each tick, after all clips have moved: whatever waits for its time. */
export function update(game: State): void {
  if (!game.currentStep || game.levelupDone) return;
  if (game.canShow && ++game.orderWait === FIRST) {
    game.canShow = false;
    game.orderWait = 0;
    act(game, game.level.first);
  }
  openBubble(game, 'H');
  openBubble(game, 'U');
  takeDelayedSteps(game);
  letAnimalsBe(game);
  growImpatient(game);
}

/** A request shows a little after it is posted, once the bubble has closed over the last one. */
function openBubble(game: State, asker: Asker): void {
  const { bubbles, delays } = game.level;
  const bubble = child(game, bubbles[asker]);
  if (!game[`showBubble${asker}`] || bubble.currentFrame !== 0) return;
  if (++game[`bubbleCnt${asker}`] < delays[asker]) return;
  child(game, `${bubbles[asker]}.hint`).gotoAndStop(game.nextAction);
  bubble.gotoAndPlay(1);
  game[`showBubble${asker}`] = false;
  game[`bubbleCnt${asker}`] = 0;
}

/** What was put off happens when its time has come. */
function takeDelayedSteps(game: State): void {
  for (const step of game.coming) step.ticks--;
  const due = game.coming.filter(({ ticks }) => ticks <= 0);
  game.coming = game.coming.filter(({ ticks }) => ticks > 0);
  for (const { next } of due) act(game, next);
}

function letAnimalsBe(game: State): void {
  for (const [name, ticks] of Object.entries(game.alone)) {
    game.alone[name] = ticks + 1;
    const next = game.level.alone?.[name]?.[child(game, name).currentLabel ?? ''];
    if (!next || ticks < next.ticks) continue;
    game.alone[name] = 0;
    act(game, next);
  }
}
