const OVERSHOOT = 1.7;
const backIn = (t: number) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT);

const eases = {
  linear: (t: number) => t,
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  quadInOut: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t)),
  backIn,
  backOut: (t: number) => 1 - backIn(1 - t),
};
export type Ease = keyof typeof eases;

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

interface Tween {
  readonly target: object;
  readonly to: Map<string, number>;
  readonly duration: number;
  readonly ease: Ease;
  readonly done: (() => void) | undefined;
  start?: { readonly time: number; readonly from: ReadonlyMap<string, number> };
}

/** Moves number properties of objects over milliseconds: `tweens.to(board, { y: 0 }, 1000, 'backOut')`. */
export class Tweens {
  private readonly running = new Set<Tween>();

  /** Takes over the properties named from any older tween of the same object. `done` is called if the end is reached. */
  to<T extends object>(target: T, to: Numbers<T>, duration: number, ease: Ease, done?: () => void) {
    for (const old of this.running) {
      if (old.target !== target) continue;
      for (const name of Object.keys(to)) old.to.delete(name);
      if (!old.to.size) this.running.delete(old);
    }
    this.running.add({ target, to: new Map(Object.entries(to as Record<string, number>)), duration, ease, done });
  }

  /** A tween starts at the first tick that sees it; one that `done` starts goes on in the same tick. */
  advance(now: number) {
    for (const tween of this.running) {
      const target = tween.target as Record<string, number>;
      tween.start ??= { time: now, from: new Map([...tween.to.keys()].map((name) => [name, target[name] as number])) };
      const passed = (now - tween.start.time) / tween.duration;
      for (const [name, end] of tween.to) {
        const from = tween.start.from.get(name) as number;
        target[name] = passed < 1 ? from + (end - from) * eases[tween.ease](passed) : end;
      }
      if (passed < 1) continue;
      this.running.delete(tween);
      tween.done?.();
    }
  }
}
