import { type Clip, Definition } from '../stage/index.ts';
import { clip, type Layer, type Placing, place, Shape } from './clip.ts';
import type { Game } from './game.ts';
import { rests, type Scripts } from './scripts.ts';

/** A library of pictures to choose from by frame. Each shows from its frame up to the next one given. */
export function poses(
  frames: number,
  pictures: Readonly<Record<number, Layer | readonly Layer[]>>,
  scripts: Scripts = {},
) {
  const starts = Object.keys(pictures).map(Number);
  const layers = Object.values(pictures).flatMap((shown, i) =>
    [shown].flat().map((layer) => layer.during([starts[i] ?? 0, (starts[i + 1] ?? frames) - 1])),
  );
  return clip({ frames, layers, scripts });
}

/** A thing that shows its states as frames. */
export const prop = (frames: number, pictures: Parameters<typeof poses>[1]) => poses(frames, pictures, { 0: rests });

/** For `poses` of a layer: a child's frames in turn, over and over, one from each of these frames on. */
export const inTurn = (held: readonly number[], frames: readonly number[]) =>
  Object.fromEntries(frames.map((frame, i) => [frame, held[i % held.length] as number]));

/** Two of a kind, the right one mirrored. */
export const pair = (
  what: Definition,
  left: readonly [x: number, y: number],
  right: readonly [x: number, y: number],
  how: Placing = {},
) => [place(what, { x: left[0], y: left[1], ...how }), place(what, { x: right[0], y: right[1], ...how, mirror: true })];

/** Where some of a figure's parts go. */
export type Moves<Part extends string> = Readonly<Partial<Record<Part, Placing>>>;

/** All parts that move alike. With the same joint they turn as one. */
export const alike = <Part extends string>(how: Placing, ...parts: readonly Part[]) =>
  Object.fromEntries(parts.map((part) => [part, how])) as Record<Part, Placing>;

/** All parts that rise by as much. */
export const rise = <Part extends string>(up: number, ...parts: readonly Part[]) => alike({ dy: -up }, ...parts);

/** Changes some of a figure's parts, each by its own move: `each(parts, away, (part, how) => part.to(9, how))`. */
export function each<Part extends string>(
  parts: Readonly<Partial<Record<Part, Layer>>>,
  moves: Moves<Part>,
  change: (part: Layer, how: Placing) => void,
) {
  for (const [name, how] of Object.entries<Placing>(moves as Record<string, Placing>)) {
    const part = parts[name as Part];
    if (part) change(part, how);
  }
}

/** A figure some of whose parts begin otherwise than it has them. */
export function posed<Parts extends Readonly<Record<string, Layer>>>(
  parts: Parts,
  changes: Moves<string & keyof Parts>,
): Parts {
  each(parts, changes, (part, how) => part.from(how));
  return parts;
}

/**
 * A body that goes from rest to one peak and back, for ever. `order` lists its parts front to back, `peak` tells how
 * far each goes; the last frame repeats the first.
 */
export function swaying<Part extends string>(
  parts: Readonly<Record<Part, Layer>>,
  order: readonly Part[],
  [peak, rest]: readonly [peak: number, rest: number],
  away: Moves<Part>,
  scripts: Scripts = {},
) {
  for (const part of order) if (away[part]) parts[part].to(peak, away[part]).back(rest);
  return clip({ frames: rest + 1, layers: order.map((part) => parts[part]), scripts });
}

/** Walks to a far point in 59 frames, turns there, and walks back. */
export const thereAndBack = (walker: Definition, home: Placing, far: Placing) =>
  place(walker, { ...home, synched: 0 })
    .to(59, { ...far, synched: 0 })
    .set(60, { mirror: true, synched: 0 })
    .to(119, { ...home, synched: 0 });

/** Lettering as one drawing; several lines lie below each other. */
export const lettering = (words: { readonly lines: readonly string[] }, fill: string) =>
  new Shape(words.lines.map((path) => ({ path, fill })));

/** What a character can be up to: a label and the body that plays meanwhile. No label leads to ''. */
export type State = readonly [label: string, body: Definition | Layer];

/**
 * A character that rests on one frame a state. It takes a press as one piece. Bodies stand at `spot` if they are not
 * placed already, and go on undisturbed where the next state has the same layer; what lies `behind` them stays.
 * `entered` runs whenever the game sends the character to a state.
 */
export function states(
  rows: readonly State[],
  spot: Placing,
  behind: readonly Layer[] = [],
  entered: (label: string, game: Game) => void = () => {},
) {
  const bodies = rows.map(([, body]) => (body instanceof Definition ? place(body, spot) : body));
  const frames = (body: Layer) => bodies.flatMap((shown, frame) => (shown === body ? [[frame, frame] as const] : []));
  return clip({
    frames: rows.length,
    labels: Object.fromEntries(rows.flatMap(([label], frame) => (label ? [[label, frame]] : []))),
    layers: [...[...new Set(bodies)].map((body) => body.during(...frames(body))), ...behind],
    scripts: Object.fromEntries(
      rows.map(([label], frame) => [
        frame,
        (character: Clip, game: Game) => {
          if (frame === 0) rests(character);
          entered(label, game);
        },
      ]),
    ),
  });
}
