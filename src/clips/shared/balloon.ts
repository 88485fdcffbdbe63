import { words } from '../../generated/words.ts';
import type { Definition } from '../../stage/index.ts';
import { type Placing, place } from '../clip.ts';
import { lettering, poses } from '../families.ts';
import { textbox } from './scenery-leaves.ts';

export type Saying = keyof typeof words;
export const spoken = (say: Saying) => lettering(words[say], '#330000');

type Span = readonly [first: number, last: number];

/** One text of a speech: the balloon's frame, and when it opens and closes. A last one can stay open. */
interface Page {
  readonly page?: number;
  readonly opens: Span;
  /** When the next text takes its place while the balloon stays open. */
  readonly turns?: number | undefined;
  readonly closes?: Span;
}

export interface Speech {
  readonly balloon: Definition;
  readonly pages: readonly Page[];
  /** Beside the mouth, from where it comes. */
  readonly small: Placing;
  readonly large: Placing;
}

/** A balloon that grows out of nothing with every page and shrinks away after it. It is gone between. */
export function speech({ balloon, pages, small, large }: Speech) {
  const away = { ...small, pivot: [-0.4, 0.4], alpha: 0 } as const;
  const shown = place(balloon, away);
  for (const { page = 0, opens, turns, closes } of pages) {
    shown.set(opens[0], { ...away, held: page }).to(opens[1], { ...large, alpha: 1 });
    if (turns) shown.poses({ [turns]: page + 1 });
    if (closes) shown.wait(closes[0]).to(closes[1], away);
  }
  return shown.during(
    ...pages.map(({ opens: [first], closes }) => (closes ? ([first, closes[1]] as const) : ([first] as const))),
  );
}

/** Who speaks is drawn mirrored on the stage, balloon and all, so the words are written mirrored as well. */
export const saying = (say: Saying, at: readonly [x: number, y: number], balloon: Placing) => [
  place(spoken(say), { x: at[0], y: at[1], mirror: true }),
  place(textbox, balloon),
];

/** What Mirel says, one phrase a frame. */
export const tex007copy = poses(4, {
  0: saying('thankYou', [16.7, -6], { x: 16.7, y: -2.2, scale: [1.884, 1.784], skew: [0, 179.4] }),
  1: saying('dirtyGrass', [-8.2, 1], { x: -8.2, y: 43.6, scale: [1.884, 1.92], skew: [0, 179.4] }),
  2: saying('okInWideBalloon', [510.9, 82], { x: 510.9, y: 79.9, scale: [1.51, 1.43], skew: [0, 0.6] }),
  3: saying('iAmReady', [16.7, -6], { x: 16.7, y: -2.2, scale: [1.88, 1.78], skew: [0, 179.4] }),
});
