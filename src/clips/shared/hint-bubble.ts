import type { Definition } from '../../stage/index.ts';
import { clip, type Layer, place } from '../clip.ts';
import type { Game } from '../game.ts';

/** The picture is faint and small until the bubble opens. Presses go through to what lies under it. */
export function hintBubble(
  picture: Definition,
  open: { x: number; y: number; scale: number },
  opened: (game: Game) => void,
  canAct = 2,
) {
  return clip({
    frames: canAct + 1,
    labels: { canAct },
    layers: [
      place(picture, { x: -80.1, y: 56.4, scale: 0.24, alpha: 0 })
        .to(canAct, { ...open, alpha: 1 })
        .as('hint'),
    ],
    scripts: {
      0: (bubble) => {
        bubble.stop();
        bubble.mouseEnabled = false;
      },
      [canAct]: (bubble, game) => {
        bubble.stop();
        opened(game);
      },
    },
  });
}

/** What is asked for, before a cloud. Requests that show the same picture are written in one row, between blanks. */
export function requestPictures(cloud: Layer, rows: Readonly<Record<string, Layer | readonly Layer[]>>) {
  const labels: Record<string, number> = {};
  let frame = 0;
  const pictures = Object.entries(rows).flatMap(([requests, picture]) => {
    const first = frame;
    for (const request of requests.split(' ')) labels[request] = frame++;
    const last = frame - 1;
    return [picture].flat().map((layer) => layer.during([first, last]));
  });
  return clip({ frames: frame, labels, layers: [...pictures, cloud], scripts: { 0: (hint) => hint.stop() } });
}
