import type { Ending } from '../clips/game.ts';
import type { SoundId } from '../generated/sounds.ts';
import type { Clip, Definition } from '../stage/index.ts';
import type { Asker, Fresh, State } from './state.ts';

/** A child of the scene, or a child of that one. */
type Path<Child extends string> = Child | `${Child}.${string}`;

/** What happens, in this order. Children go by their names in the scene; `tractor.t1` is the tractor's own child. */
export interface Effect<Child extends string = string> {
  readonly stop?: readonly SoundId[];
  readonly hide?: readonly Path<Child>[];
  readonly show?: readonly Path<Child>[];
  /** Sent to a label or frame, where they stay. */
  readonly go?: Partial<Record<Child, string | number>>;
  /** Played from a frame on. */
  readonly play?: Partial<Record<Path<Child>, number>>;
  /** Moved to x, y and, if given, to a scale across and down. */
  readonly move?: Partial<Record<Child, readonly [x: number, y: number, scaleX?: number, scaleY?: number]>>;
  /** Where the hand points. */
  readonly hand?: string;
  /** Sounds that start, once or over and over: after `go`, as a figure's new state silences its old one. */
  readonly once?: readonly SoundId[];
  readonly loop?: readonly SoundId[];
  readonly set?: Partial<Fresh>;
  /** Animals that from now on do or don't go on by themselves. */
  readonly free?: readonly Child[];
  readonly calm?: readonly Child[];
  /** The next request, and who asks. */
  readonly askH?: string;
  readonly askU?: string;
  readonly run?: (game: State) => void;
  /** What follows so many ticks later. */
  readonly after?: Readonly<Record<number, Effect<Child>>>;
}

/**
 * A press on a thing, while its request is shown or, where there is none, while the hand points there. It picks up the
 * copy to hold, and the thing itself, if it was not just a place, goes out of sight unless it is sent to another frame;
 * or it answers at once.
 */
export type PickRule<Child extends string = string> = Effect<Child> & {
  readonly press: Child;
  readonly hold?: Child;
  /** The copy's scale, for figures that are seen near and far: as large as the one who is picked up. */
  readonly size?: number;
} & ({ readonly request: string } | { readonly pointed: string });

/** Answers a request: the copy that is held is put down on a child of the scene. */
export interface DropRule<Child extends string = string> extends Effect<Child> {
  readonly held: Child;
  readonly request: string;
  readonly on: Path<Child>;
}

/** How a scene begins. */
export interface Setting<Child extends string = string> {
  readonly bubbles: Readonly<Record<Asker, Child>>;
  /** Ticks from a request to its bubble. */
  readonly delays: Readonly<Record<Asker, number>>;
  /** Where the baby and the uncle are while posH1, posH2 ... and posU1 ... are set. */
  readonly places: Readonly<Record<Asker, readonly Child[]>>;
  /** The baby looks about even when she has asked for nothing. */
  readonly restless: boolean;
  readonly hidden: readonly Child[];
  readonly start: Effect<Child>;
}

export interface Level<Child extends string = string> extends Setting<Child> {
  readonly scene: Definition;
  readonly first: Effect<Child>;
  /** Where the hand points when a request is shown. It can depend on where the baby is. */
  readonly hints: Readonly<Record<string, string | ((game: State) => string | undefined)>>;
  readonly picks: readonly PickRule<Child>[];
  readonly drops: readonly DropRule<Child>[];
  /** Animals that go on by themselves: what one does next, how many ticks after it came to a state. */
  readonly alone?: Readonly<Partial<Record<Child, Readonly<Record<string, Effect<Child> & { ticks: number }>>>>>;
  /** What follows when an animation is over. */
  readonly endings: Readonly<Partial<Record<Ending, Effect<Child>>>>;
}

/** A child of the live scene. */
export function child({ currentStep }: State, path: string): Clip {
  return path
    .split('.')
    .reduce((clip, name) => (clip as unknown as Record<string, Clip>)[name] as Clip, currentStep as Clip);
}

const entries = <T>(record: Partial<Record<string, T>> | undefined) => Object.entries(record ?? {}) as [string, T][];

export function act(game: State, effect: Effect): void {
  for (const id of effect.stop ?? []) game.stopSound(id);
  for (const name of effect.hide ?? []) child(game, name).visible = false;
  for (const name of effect.show ?? []) child(game, name).visible = true;
  for (const [name, target] of entries(effect.go)) child(game, name).gotoAndStop(target);
  // Whoever does something new is patient again.
  for (const asker of ['H', 'U'] as const)
    if (game.level.places[asker].some((place) => place in (effect.go ?? {}))) game[`responseTime${asker}`] = 0;
  for (const [name, frame] of entries(effect.play)) child(game, name).gotoAndPlay(frame);
  for (const [name, [x, y, scaleX, scaleY]] of entries(effect.move)) {
    const clip = child(game, name);
    Object.assign(clip, { x, y, scaleX: scaleX ?? clip.scaleX, scaleY: scaleY ?? clip.scaleY });
  }
  if (effect.hand) child(game, 'hand').gotoAndStop(effect.hand);
  for (const id of effect.once ?? []) game.playSound(id);
  for (const id of effect.loop ?? []) game.playSound(id, true);
  Object.assign(game, effect.set);
  for (const name of effect.free ?? []) game.alone[name] = 0;
  for (const name of effect.calm ?? []) delete game.alone[name];
  if (effect.askH) ask(game, 'H', effect.askH);
  if (effect.askU) ask(game, 'U', effect.askU);
  effect.run?.(game);
  for (const [ticks, next] of entries(effect.after)) game.coming.push({ ticks: Number(ticks), next });
}

/** A request is posted; its bubble opens a little later. */
function ask(game: State, asker: Asker, request: string): void {
  game.nextAction = request;
  game[`showBubble${asker}`] = true;
  game[`isWaiting${asker}`] = false;
  game[`responseTime${asker}`] = 0;
}

/** Asks for one of the things that may come in any order; `done` follows when none is left. */
export function draw(game: State, asks: Readonly<Record<string, Effect>>, done: Effect): void {
  const { randomArray1: left } = game;
  const drawn = left[Math.floor(Math.random() * left.length)];
  game.randomArray1 = left.filter((request) => request !== drawn);
  act(game, (drawn && asks[drawn]) || done);
}
