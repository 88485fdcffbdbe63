const TICK = 1000 / 24;

/**
 * Calls `tick` 24 times a second, with the clock's time in milliseconds. Ticks that a slow or sleeping page misses are
 * dropped: the game goes on where it was and never races to catch up.
 */
export function startTicker(
  tick: (now: number) => void,
  nextFrame: (frame: (now: number) => void) => void = (frame) => requestAnimationFrame(frame),
) {
  let due = Number.NEGATIVE_INFINITY;
  const frame = (now: number) => {
    nextFrame(frame);
    // Frame times jitter by fractions of a millisecond.
    if (now < due - 1) return;
    due = due + TICK > now ? due + TICK : now + TICK;
    tick(now);
  };
  nextFrame(frame);
}
