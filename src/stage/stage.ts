import { Clip, type Pointing } from './clip.ts';
import type { Definition } from './definition.ts';
import { Painter } from './painter.ts';
import type { Matrix } from './pose.ts';
import { Tweens } from './tweens.ts';

/** The clip that a definition makes, with its named children. */
export type Made<D> = D extends Definition<infer Children> ? Clip & Children : never;

/** The root of all that shows: it ticks its screens, draws them, and finds what the pointer meets. */
export class Stage {
  /** Back to front. */
  readonly screens: Clip[] = [];
  readonly painter: Painter;
  readonly tweens = new Tweens();
  /** Runs in every tick after the clips have moved and before they are drawn. */
  onTick: (() => void) | undefined;
  /** Hears every move of the pointer, whatever lies under it. */
  onMove: ((x: number, y: number) => void) | undefined;
  /** How carefully pictures are made smaller. */
  smoothing: ImageSmoothingQuality = 'low';
  ticks = 0;
  advancing = false;

  private readonly view: Matrix = [1, 0, 0, 1, 0, 0];

  constructor(
    private readonly context: CanvasRenderingContext2D,
    /** What frame scripts get to talk to. */
    readonly game: unknown,
  ) {
    this.painter = new Painter(context, (definition) => new Clip(definition, this));
  }

  /** Puts a new clip in front of all others and starts it. */
  add<D extends Definition>(definition: D): Made<D> {
    const clip = new Clip(definition, this);
    this.screens.push(clip);
    clip.restart();
    return clip as Made<D>;
  }

  remove(clip: Clip): void {
    const at = this.screens.indexOf(clip);
    if (at >= 0) this.screens.splice(at, 1);
  }

  /** How many of the canvas' pixels a unit of the stage takes, across and down. */
  resize(scaleX: number, scaleY: number): void {
    this.view[0] = scaleX;
    this.view[3] = scaleY;
    this.draw();
  }

  /** Tweens go by the clock, so that they take their time also where ticks are missed. */
  tick(now = ((this.ticks + 1) * 1000) / 24): void {
    this.ticks++;
    this.advancing = true;
    for (const screen of [...this.screens]) if (this.screens.includes(screen)) screen.advance();
    this.advancing = false;
    this.tweens.advance(now);
    this.onTick?.();
    this.draw();
  }

  draw(): void {
    const { context } = this;
    context.setTransform(1, 0, 0, 1, 0, 0);
    // A canvas forgets this with each new size.
    context.imageSmoothingQuality = this.smoothing;
    context.clearRect(0, 0, context.canvas.width, context.canvas.height);
    for (const screen of this.screens) this.painter.paint(screen, this.view);
  }

  /** The frontmost clip at a point that takes input. */
  at(x: number, y: number): Clip | undefined {
    for (const screen of [...this.screens].reverse()) {
      if (!screen.visible || !screen.mouseEnabled) continue;
      const found = this.painter.find(screen, screen.local, x, y);
      if (found) return found;
    }
    return undefined;
  }

  /** Gives back what is to be done on release: over the clip that was pressed, it is a click. */
  press(x: number, y: number): (x: number, y: number) => void {
    const pressed = this.at(x, y);
    this.tell('onPress', pressed, x, y);
    return (x, y) => {
      if (pressed && this.at(x, y) === pressed) this.tell('onClick', pressed, x, y);
    };
  }

  move(x: number, y: number): void {
    this.onMove?.(x, y);
  }

  /** Tells the clip and all that hold it. */
  private tell(event: 'onPress' | 'onClick', target: Clip | undefined, x: number, y: number): void {
    if (!target) return;
    const pointing: Pointing = { x, y, target };
    for (let clip: Clip | undefined = target; clip; clip = clip.parent) clip[event]?.(pointing);
  }
}
