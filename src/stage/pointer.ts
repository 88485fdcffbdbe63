export interface Listener {
  press(x: number, y: number): void;
  move(x: number, y: number): void;
  release(x: number, y: number): void;
}

/**
 * Tells of one pointer at a time, in the stage's units. The newest touch counts, so that a hand resting on the edge of
 * the screen does not make the game deaf.
 */
export function listen(canvas: HTMLCanvasElement, listener: Listener) {
  let pressed: number | undefined;
  const tell = (what: keyof Listener, event: PointerEvent) => {
    const shown = canvas.getBoundingClientRect();
    listener[what](
      ((event.clientX - shown.left) / shown.width) * 800,
      ((event.clientY - shown.top) / shown.height) * 480,
    );
  };
  canvas.addEventListener('pointerdown', (event) => {
    pressed = event.pointerId;
    tell('press', event);
  });
  canvas.addEventListener('pointermove', (event) => {
    const hovers = event.buttons === 0;
    if (hovers || pressed === event.pointerId) tell('move', event);
  });
  canvas.addEventListener('pointerup', (event) => {
    if (pressed !== event.pointerId) return;
    pressed = undefined;
    tell('release', event);
  });
  canvas.addEventListener('pointercancel', (event) => {
    if (pressed === event.pointerId) pressed = undefined;
  });
}
