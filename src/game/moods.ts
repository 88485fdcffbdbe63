import type { SoundId } from '../generated/sounds.ts';
import { child } from './rules.ts';
import { type Asker, placeFlag, type State } from './state.ts';

/** Ticks between two steps of impatience. */
const PATIENCE = 150;

const SOUNDS: readonly SoundId[] = ['WatchSound', 'TensedSound', 'SobSound'];

function silenceMoods(game: State): void {
  for (const sound of SOUNDS) game.stopSound(sound);
}

/** Whoever waited impatiently is calm again, in whatever clothes. */
export function calmDown(game: State): void {
  silenceMoods(game);
  for (const place of Object.values(game.level.places).flat()) {
    const figure = child(game, place);
    figure.gotoAndStop((figure.currentLabel ?? '').replace(/^(watch|tense|sob)/, 'normal'));
  }
}

/** Each tick: whoever waits for an answer shows it more and more. */
export function growImpatient(game: State): void {
  if (game.level.restless || !game.isWaitingH) wait(game, 'H', babyStep);
  if (!game.isWaitingU) wait(game, 'U', uncleStep);
}

function wait(game: State, asker: Asker, step: (game: State, place: string) => void): void {
  const count = `responseTime${asker}` as const;
  if (game[count] >= PATIENCE) {
    const places = game.level.places[asker];
    const place = places.find((_, i) => game[placeFlag(asker, i)]);
    if (place) step(game, place);
    game[count] = 0;
  }
  game[count]++;
}

/** From calm to watching, tense and sobbing, then tense again. In each of her clothes she has a state for each mood. */
function babyStep(game: State, place: string): void {
  const baby = child(game, place);
  const [, mood, clothes] = /^(normal|watch|tense|sob)(.*)$/.exec(baby.currentLabel ?? '') ?? [];
  const asks = child(game, game.level.bubbles.H).currentFrame > 0;
  const has = (next: string) => baby.definition.frameOf(next + clothes) !== undefined;
  const turn = (next: string) => {
    silenceMoods(game);
    baby.gotoAndStop(next + clothes);
  };
  if (mood === 'normal' && has('watch')) {
    turn('watch');
    game.playSound('WatchSound');
  } else if (mood === 'watch' && !asks) turn('normal');
  else if (mood === 'tense') {
    turn('sob');
    game.playSound('SobSound', true);
  } else if (mood === 'sob' || (mood && (asks || baby.definition.frameOf('watch') === undefined))) {
    // Where she can't look about, on a swing, she is tense even when she has asked for nothing.
    turn('tense');
    game.playSound('TensedSound');
  }
}

function uncleStep(game: State, place: string): void {
  const uncle = child(game, place);
  uncle.gotoAndStop((uncle.currentLabel ?? '').replace(/^normal/, 'tense'));
}
