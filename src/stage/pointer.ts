type Act = (x: number, y: number) => void;

export interface Listener {
  /** Gives back what is to be done when the same finger is lifted. */
  press(x: number, y: number): Act;
  move: Act;
}

/**
 * Tells of the pointer in the stage's units. Every finger can press, so that a hand resting on the edge of the screen
 * does not make the game deaf; only the newest one moves things.
 */
export function listen(canvas: HTMLCanvasElement, listener: Listener) {
  const releases = new Map<number, Act>();
  let newest: number | undefined;
  const at = (event: PointerEvent) => {
    const shown = canvas.getBoundingClientRect();
    const x = ((event.clientX - shown.left) / shown.width) * 800;
    const y = ((event.clientY - shown.top) / shown.height) * 480;
    return [x, y] as const;
  };
  canvas.addEventListener('pointerdown', (event) => {
    newest = event.pointerId;
    releases.set(newest, listener.press(...at(event)));
  });
  canvas.addEventListener('pointermove', (event) => {
    // Upright, the canvas is hidden, but a finger that is still down goes on telling of its moves.
    if (!canvas.clientWidth) return;
    const hovers = event.buttons === 0;
    if (hovers || newest === event.pointerId) listener.move(...at(event));
  });
  canvas.addEventListener('pointerup', (event) => {
    releases.get(event.pointerId)?.(...at(event));
    releases.delete(event.pointerId);
  });
  canvas.addEventListener('pointercancel', (event) => releases.delete(event.pointerId));
}
