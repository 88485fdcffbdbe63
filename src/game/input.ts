import { hitarea } from '../clips/shared/pointers.ts';
import type { Clip, Pointing } from '../stage/index.ts';
import { calmDown } from './moods.ts';
import { act, child, type DropRule, type PickRule } from './rules.ts';
import { type Asker, placeFlag, type State } from './state.ts';

/**
 * A press picks a copy of a thing up, the copy follows the pointer, and a later press puts it down. Small hands need not
 * keep the finger on the screen. Where a copy can't be put down it stays held.
 */
export function press(game: State, { x, y }: Pointing): void {
  const { dragObject, level } = game;
  if (dragObject) {
    const drop = level.drops.find((rule) => fits(game, rule, dragObject, x, y));
    if (drop) putDown(game, dragObject, drop);
    return;
  }
  const pick = level.picks.find((rule) => isWanted(game, rule) && isAt(game, rule.press, x, y));
  if (pick?.hold) pickUp(game, pick, child(game, pick.hold), x, y);
  else if (pick) {
    settle(game);
    act(game, pick);
  }
}

/** The held copy follows the pointer; otherwise, where there is a mouse, a drawn hand does. */
export function move(game: State, x: number, y: number): void {
  const { dragObject, isMobile, shell, showHand } = game;
  if (dragObject) Object.assign(dragObject, { x, y });
  if (isMobile || !showHand) return;
  shell.hideMouse();
  Object.assign(child(game, 'bighand'), { x, y, visible: !dragObject });
}

/** Whatever else lies there: only what is asked for can be picked up. */
function isAt(game: State, name: string, x: number, y: number): boolean {
  const thing = child(game, name);
  return thing.visible && thing.onStage && thing.covers(x, y);
}

function isWanted(game: State, rule: PickRule): boolean {
  if ('pointed' in rule) return child(game, 'hand').currentLabel === rule.pointed;
  return Object.values(game.level.bubbles).some(
    (bubble) =>
      child(game, bubble).currentLabel === 'canAct' && child(game, `${bubble}.hint`).currentLabel === rule.request,
  );
}

const fits = (game: State, { held, request, on }: DropRule, copy: Clip, x: number, y: number) =>
  held === copy.name && request === game.nextAction && child(game, on).covers(x, y);

function pickUp(game: State, rule: PickRule, copy: Clip, x: number, y: number): void {
  const carried = /^D(baby|uncle)/.exec(copy.name)?.[1];
  if (carried) {
    settle(game);
    leave(game, carried === 'baby' ? 'H' : 'U');
  } else game.playSound('ClickSound');
  game.dragObject = copy;
  game.showHand = false;
  Object.assign(copy, { x, y }, rule.size && { scaleX: rule.size, scaleY: rule.size });
  child(game, 'bighand').visible = false;
  child(game, 'hand').gotoAndStop(0);
  const thing = child(game, rule.press);
  if (thing.definition !== hitarea && !(rule.press in (rule.go ?? {}))) thing.visible = false;
  act(game, rule);
}

/** While a figure is carried it is at none of its places. */
function leave(game: State, who: Asker): void {
  game.level.places[who].forEach((_, i) => {
    game[placeFlag(who, i)] = false;
  });
}

function putDown(game: State, copy: Clip, rule: DropRule): void {
  copy.x = -300;
  game.dragObject = null;
  game.showHand = true;
  settle(game);
  act(game, rule);
}

/** The request is answered. */
function settle(game: State): void {
  calmDown(game);
  child(game, 'hand').gotoAndStop(0);
  for (const asker of ['H', 'U'] as const) {
    child(game, game.level.bubbles[asker]).gotoAndStop(0);
    game[`isWaiting${asker}`] = true;
    game[`responseTime${asker}`] = 0;
  }
}
