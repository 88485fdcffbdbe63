import { growImpatient } from './moods.ts';
import { act, child } from './rules.ts';
import type { Asker, Delayed, State } from './state.ts';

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
  endHappiness(game);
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

function takeDelayedSteps(game: State): void {
  for (const [name, steps] of Object.entries(game.level.delayed)) {
    const flag = name as Delayed;
    if (!game[flag]) continue;
    const last = Math.max(...Object.keys(steps).map(Number));
    const count = Math.min(++game.loopCnt, last);
    if (count === last) {
      game[flag] = false;
      game.loopCnt = 0;
    }
    if (steps[count]) act(game, steps[count]);
  }
}

function endHappiness(game: State): void {
  const { ticks, ends } = game.level.happy;
  if (!game.isHappy || ++game.happyCnt < ticks) return;
  const end = ends.find(({ who, at }) => child(game, who).currentLabel === at);
  if (!end) return;
  game.isHappy = false;
  game.happyCnt = 0;
  act(game, end);
}
