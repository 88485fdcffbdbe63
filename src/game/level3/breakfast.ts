import { act, child, type Effect } from '../rules.ts';
import type { Asker, State } from '../state.ts';
import type { Child } from './child.ts';

// Mirel and her uncle have two courses each. Who asks first is drawn; then each is asked while the other eats. At most
// one course is asked for at a time, and after the last one they drink.

const EATERS = {
  H: { seat: 'baby1', eating: /^(banana|soup)$/, other: 'U' },
  U: { seat: 'unclesit', eating: /^(bun|soup)$/, other: 'H' },
} as const satisfies Record<Asker, { seat: Child; eating: RegExp; other: Asker }>;

/** The courses that someone has not asked for yet. */
const left = (game: State, who: Asker) => game[`hintArray${who}`];
const eats = (game: State, who: Asker) => EATERS[who].eating.test(child(game, EATERS[who].seat).currentLabel ?? '');
/** Asks, or is about to. */
const asks = (game: State, who: Asker) =>
  game[`showBubble${who}`] || child(game, game.level.bubbles[who]).currentFrame > 0;
const hasEaten = (game: State, who: Asker) => left(game, who).length + (eats(game, who) ? 1 : 0) < 2;

function askForCourse(game: State, who: Asker): void {
  const courses = left(game, who);
  if (courses.length) {
    // The uncle has his bun before his soup.
    const course = courses[who === 'U' ? 0 : Math.floor(Math.random() * courses.length)] as string;
    game[`hintArray${who}`] = courses.filter((other) => other !== course);
    act(game, { go: { [EATERS[who].seat]: 'normal' }, [`ask${who}`]: course });
  } else if (!left(game, EATERS[who].other).length && !eats(game, 'H') && !eats(game, 'U')) {
    act(game, { go: { baby1: 'normal' }, askH: 'bottle_h' });
  }
}

export const startBreakfast = (game: State) => askForCourse(game, Math.random() < 0.5 ? 'U' : 'H');

/** Someone begins to eat: the other one asks meanwhile, unless busy eating. */
export const served = (who: Asker) => (game: State) => {
  const { other } = EATERS[who];
  if (!eats(game, other)) askForCourse(game, other);
};

/** Someone has eaten up, and asks for more if the other one asks for nothing. */
export const eaten = (who: Asker, effect: Effect<Child> = {}): Effect<Child> => ({
  ...effect,
  go: { ...effect.go, [EATERS[who].seat]: 'normal' },
  run: (game) => {
    const { other } = EATERS[who];
    if (!asks(game, other) && hasEaten(game, other)) askForCourse(game, who);
  },
});
