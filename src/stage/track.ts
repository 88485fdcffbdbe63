import { Definition } from './definition.ts';
import type { Filter } from './filters.ts';
import type { Picture } from './pictures.ts';
import { between, type Placing, type Pose, posed, REST } from './pose.ts';
import type { Shape } from './shape.ts';

export type Content = Picture | Shape | Definition;
export type Ease = (part: number) => number;

/**
 * How a child clip's frames run. With none of these it plays on its own clock, from `starts` (0 if not given).
 * `held`: it shows that one frame. `synched`, `once`: it starts there and follows its parent's frames,
 * over and over or up to its last frame.
 */
export interface Running {
  held?: number;
  synched?: number;
  once?: number;
  starts?: number;
}

type Mode = keyof Running;
type Span = readonly [first: number, last: number];

/** What a track shows on one frame. Frames that look the same share one cell. */
export interface Cell {
  readonly pose: Pose;
  readonly mode: Mode;
  /** The child's frame: the one to show, or to start at on its own clock. */
  readonly frame: number;
  readonly outline: string | undefined;
}

/** The steps of a value that holds from one frame to the next change. */
class Steps<T> {
  private readonly list: { readonly frame: number; readonly value: T }[];

  constructor(first: T) {
    this.list = [{ frame: 0, value: first }];
  }

  add(frame: number, value: T): void {
    const after = this.list.findIndex((step) => step.frame >= frame);
    const step = { frame, value };
    if (after < 0) this.list.push(step);
    else this.list.splice(after, this.list[after]?.frame === frame ? 1 : 0, step);
  }

  at(frame: number): { readonly frame: number; readonly value: T } {
    let found = 0;
    while (found + 1 < this.list.length && (this.list[found + 1]?.frame ?? 0) <= frame) found++;
    return this.list[found] as { frame: number; value: T };
  }

  after(frame: number): { readonly frame: number; readonly value: T } | undefined {
    return this.list.find((step) => step.frame > frame);
  }

  get last(): T {
    return this.list[this.list.length - 1]?.value as T;
  }
}

interface Move {
  readonly pose: Pose;
  /** How the child gets here from the move before; a jump if not given. */
  readonly ease: Ease | undefined;
}

const linear: Ease = (part) => part;

/** One child of a clip and what becomes of it, frame by frame. Each word returns the track, so that they chain. */
export class Track<Name extends string = never, Children = unknown> {
  /** Names and children live in the types alone; they make `scene.baby1` known to the compiler. */
  declare readonly named: { [K in Name]: Children };
  name: string | undefined;
  mask: Mask | undefined;
  cache:
    | {
        readonly area: readonly [x: number, y: number, width: number, height: number];
        readonly filters: readonly Filter[];
      }
    | undefined;

  private rest: Pose;
  private readonly moves: Steps<Move>;
  private readonly running: Steps<Running>;
  private readonly shown = new Steps<boolean>(true);
  protected readonly outlines = new Steps<string | undefined>(undefined);
  private former: Cell | undefined;

  constructor(
    public content: Content | undefined,
    placing: Placing & Running = {},
  ) {
    this.rest = posed(REST, placing);
    this.moves = new Steps<Move>({ pose: this.rest, ease: undefined });
    this.running = new Steps<Running>(runningOf(placing) ?? {});
  }

  /** The name by which scripts and the game reach the child. */
  as<N extends string>(name: N): Track<N, Children> {
    this.name = name;
    // Only a clip can be spoken to.
    if (this.content && !(this.content instanceof Definition)) {
      this.content = new Definition({ frames: 1, labels: {}, layers: [new Track(this.content)], scripts: {} });
    }
    return this as unknown as Track<N, Children>;
  }

  /** Begins otherwise than it was placed; moves back lead here as well. */
  from(changes: Placing & Running): this {
    this.rest = posed(this.rest, changes);
    this.moves.add(0, { pose: this.rest, ease: undefined });
    const running = runningOf(changes);
    if (running) this.running.add(0, running);
    return this;
  }

  /** Moves steadily from the change before to this one. Which frame a child clip shows changes at the end. */
  to(frame: number, changes: Placing & Running, ease: Ease = linear): this {
    return this.move(frame, changes, ease);
  }

  /** Moves steadily through many changes, each at its frame. */
  through(changes: Readonly<Record<number, Placing & Running>>): this {
    for (const [frame, change] of Object.entries(changes)) this.to(Number(frame), change);
    return this;
  }

  /** Jumps to a new pose, or changes how the child runs, on this frame. */
  set(frame: number, changes: Placing & Running): this {
    return this.move(frame, changes, undefined);
  }

  /** Moves back to the pose of the beginning. */
  back(frame: number, ease: Ease = linear): this {
    this.moves.add(frame, { pose: this.rest, ease });
    return this;
  }

  /** Goes to a pose over the first span, stays there, and is back at rest at the end of the second. */
  away([leaves, there]: Span, [turns, home]: Span, changes: Placing & Running): this {
    return this.wait(leaves).to(there, changes).wait(turns).back(home);
  }

  /** Holds the pose reached up to this frame, from which the next move then starts. */
  wait(frame: number): this {
    // It is there already: a move that ends on this frame stays a move.
    if (this.moves.at(frame).frame === frame) return this;
    this.moves.add(frame, { pose: this.moves.last.pose, ease: undefined });
    return this;
  }

  /** Shows the child clip's frames one after another: { at this frame: that one }. */
  poses(frames: Readonly<Record<number, number>>): this {
    for (const [frame, held] of Object.entries(frames)) this.running.add(Number(frame), { held });
    return this;
  }

  /** On stage from frame to frame, both included, and on no other; a span without an end lasts. */
  during(...spans: readonly (readonly [first: number, last?: number])[]): this {
    this.shown.add(0, false);
    for (const [first, last] of spans) {
      this.shown.add(first, true);
      if (last !== undefined) this.shown.add(last + 1, false);
    }
    return this;
  }

  /** Seen only inside the mask. */
  within(mask: Mask): this {
    this.mask = mask;
    return this;
  }

  /** Drawn once, through the filters, into a picture of this area of its own units. The child then stands still. */
  cached(area: readonly [x: number, y: number, width: number, height: number], ...filters: readonly Filter[]): this {
    this.cache = { area, filters };
    return this;
  }

  /** What shows on a frame; undefined where the child is off stage. */
  at(frame: number): Cell | undefined {
    const shown = this.shown.at(frame);
    if (!shown.value) return undefined;
    const { mode, frame: child } = this.childFrame(frame, shown.frame);
    const pose = this.pose(frame);
    const outline = this.outlines.at(frame).value;
    const { former } = this;
    const same = former?.pose === pose && former.mode === mode && former.frame === child && former.outline === outline;
    if (!same) this.former = { pose, mode, frame: child, outline };
    return this.former;
  }

  private pose(frame: number): Pose {
    const from = this.moves.at(frame);
    const to = this.moves.after(frame);
    if (!to?.value.ease || to.value.pose === from.value.pose) return from.value.pose;
    if (frame === from.frame) return from.value.pose;
    return between(from.value.pose, to.value.pose, to.value.ease((frame - from.frame) / (to.frame - from.frame)));
  }

  private childFrame(frame: number, shownSince: number): { mode: Mode; frame: number } {
    const { value, frame: since } = this.running.at(frame);
    if (value.held !== undefined) return { mode: 'held', frame: value.held };
    const length = this.content instanceof Definition ? this.content.frames : 1;
    const passed = frame - Math.max(since, shownSince);
    if (value.synched !== undefined) return { mode: 'synched', frame: (value.synched + passed) % length };
    if (value.once !== undefined) return { mode: 'once', frame: Math.min(value.once + passed, length - 1) };
    return { mode: 'starts', frame: value.starts ?? 0 };
  }

  private move(frame: number, changes: Placing & Running, ease: Ease | undefined): this {
    const running = runningOf(changes);
    if (running) this.running.add(frame, running);
    // A change of the child's frames alone leaves a move that is under way undisturbed.
    if (running && Object.keys(changes).length === 1) return this;
    this.moves.add(frame, { pose: posed(this.moves.last.pose, changes, this.rest), ease });
    return this;
  }
}

function runningOf({ held, synched, once, starts }: Running): Running | undefined {
  if (held !== undefined) return { held };
  if (synched !== undefined) return { synched };
  if (once !== undefined) return { once };
  return starts === undefined ? undefined : { starts };
}

/** An outline that is never drawn; the tracks set on it are seen only inside it. Without an outline they are whole. */
export class Mask extends Track {
  constructor(outline: string | undefined, placing: Placing = {}) {
    super(undefined, placing);
    this.outlines.add(0, outline);
  }

  /** The outline from this frame on. */
  outline(frame: number, outline: string | undefined): this {
    this.outlines.add(frame, outline);
    return this;
  }
}
