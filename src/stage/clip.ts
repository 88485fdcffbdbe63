import type { Definition, Frame, Living } from './definition.ts';
import { type Matrix, matrixOf, multiply, type Pose, REST } from './pose.ts';
import type { Stage } from './stage.ts';
import type { Track } from './track.ts';

/** A press, click or move of the pointer, in units of the stage. */
export interface Pointing {
  readonly x: number;
  readonly y: number;
  /** The frontmost clip at this point that takes input. */
  readonly target: Clip;
}

/** A definition come to life: it plays its frames, and keeps the children that live on their own. */
export class Clip {
  /** Empty until the game gives one. */
  name = '';
  visible = true;
  /** Whether presses can land on the clip at all, and whether they land on its children or on itself. */
  mouseEnabled = true;
  mouseChildren = true;
  onPress: ((event: Pointing) => void) | undefined;
  onClick: ((event: Pointing) => void) | undefined;

  paused = false;
  /** Where the clip was last drawn on the stage. */
  readonly world: Matrix = [1, 0, 0, 1, 0, 0];

  private frame = 0;
  private shown: Frame;
  private readonly children: (Clip | undefined)[] = [];
  private pose: Pose = REST;
  private matrix: Matrix | undefined;
  /** The pose that the parent's timeline gave last; the game may have moved the clip since. */
  private placed: Pose | undefined;
  /** The frame that the parent asks for, if the clip does not run on its own clock. */
  private led: number | undefined;
  /** Counts the parent's changes of children; a child is on stage while it has its parent's number. */
  private round = 0;
  private arrivedIn = -1;
  /** The tick in which the clip was sent to its frame, if the clips were just advancing. */
  private sentIn = -1;

  constructor(
    readonly definition: Definition,
    readonly stage: Stage,
    readonly parent?: Clip,
    /** Given if the clip shows one cached picture of itself. */
    readonly still?: Track,
  ) {
    this.shown = definition.at(0);
    for (const [slot, { name }] of definition.layers.entries()) if (name) this.child(slot);
  }

  get currentFrame(): number {
    return this.frame;
  }

  get currentLabel(): string | undefined {
    return this.definition.labelAt(this.frame);
  }

  gotoAndStop(target: number | string): void {
    this.goto(target, true);
  }

  gotoAndPlay(target: number | string): void {
    this.goto(target, false);
  }

  play(): void {
    this.paused = false;
  }

  stop(): void {
    this.paused = true;
  }

  get x(): number {
    return this.pose.x;
  }
  set x(x: number) {
    this.change({ x });
  }
  get y(): number {
    return this.pose.y;
  }
  set y(y: number) {
    this.change({ y });
  }
  get scaleX(): number {
    return this.pose.scaleX;
  }
  set scaleX(scaleX: number) {
    this.change({ scaleX });
  }
  get scaleY(): number {
    return this.pose.scaleY;
  }
  set scaleY(scaleY: number) {
    this.change({ scaleY });
  }
  get alpha(): number {
    return this.pose.alpha;
  }
  set alpha(alpha: number) {
    this.change({ alpha });
  }

  /** Whether the clip draws anything at this point of the stage, whatever lies over it. */
  covers(x: number, y: number): boolean {
    return this.stage.painter.find(this, this.place(), x, y, false) !== undefined;
  }

  get onStage(): boolean {
    return this.parent
      ? this.arrivedIn === this.parent.round && this.parent.onStage
      : this.stage.screens.includes(this);
  }

  /** One tick: the clip's own step, then its children's. */
  advance(): void {
    if (this.still) return;
    const { frames } = this.definition;
    const free = !this.paused && this.led === undefined && frames > 1;
    // Whoever was sent somewhere in this very tick is to be seen there first.
    if (free && this.sentIn !== this.stage.ticks) this.enter((this.frame + 1) % frames);
    // A child's script may send this clip on; then only the children that stay go on.
    for (const { slot } of this.shown.living) {
      const child = this.children[slot];
      if (child?.arrivedIn === this.round) child.advance();
    }
  }

  /** The current frame's items and the children they show, for whoever draws them. */
  get items(): Frame['items'] {
    return this.shown.items;
  }

  childOf(item: Living): Clip {
    return this.child(item.slot);
  }

  /** The clip's own matrix in its parent. */
  get local(): Matrix {
    this.matrix ??= matrixOf(this.pose);
    return this.matrix;
  }

  /** Starts afresh: from its first frame, with children that start afresh as well. */
  restart(frame = 0): void {
    this.paused = false;
    this.led = undefined;
    this.enter(frame, true);
  }

  private goto(target: number | string, paused: boolean): void {
    const frame = typeof target === 'string' ? this.definition.frameOf(target) : target;
    if (frame === undefined || !(frame >= 0 && frame < this.definition.frames)) return;
    this.paused = paused;
    if (frame !== this.frame) this.enter(frame);
  }

  private enter(frame: number, afresh = false): void {
    this.sentIn = this.stage.advancing ? this.stage.ticks : -1;
    this.arrange(frame, afresh);
    const script = this.definition.scripts[frame];
    if (script && this.led === undefined && this.onStage) script(this, this.stage.game);
  }

  /** Shows a frame's children: those who stay go on undisturbed, the others start afresh. */
  private arrange(frame: number, afresh: boolean): void {
    const shown = this.definition.at(frame);
    this.frame = frame;
    if (shown === this.shown && !afresh) return;
    this.shown = shown;
    const before = afresh ? undefined : this.round;
    this.round++;
    const { round } = this;
    for (const item of shown.living) {
      const child = this.child(item.slot);
      const stayed = child.arrivedIn === before;
      child.arrivedIn = round;
      child.follow(item, stayed);
      // The child's first script may already have sent this clip elsewhere.
      if (this.round !== round) return;
    }
  }

  /** Takes the place and, unless the clip runs on its own clock, the frame that the parent gives. */
  private follow({ cell }: Living, stayed: boolean): void {
    if (this.placed !== cell.pose) {
      this.placed = cell.pose;
      this.pose = cell.pose;
      this.matrix = undefined;
    }
    if (cell.mode === 'starts') {
      if (!stayed) this.restart(cell.frame);
      this.led = undefined;
    } else if (!stayed || this.led !== cell.frame) {
      this.led = cell.frame;
      this.arrange(Math.min(cell.frame, this.definition.frames - 1), !stayed);
    }
  }

  private child(slot: number): Clip {
    const known = this.children[slot];
    if (known) return known;
    const track = this.definition.layers[slot] as Track;
    const child = new Clip(track.content as Definition, this.stage, this, track.cache && track);
    this.children[slot] = child;
    if (track.name) Object.assign(this, { [track.name]: child });
    return child;
  }

  private change(pose: Partial<Pose>): void {
    this.pose = { ...this.pose, ...pose };
    this.matrix = undefined;
  }

  private place(): Matrix {
    return this.parent ? multiply(this.parent.place(), this.local) : this.local;
  }
}
