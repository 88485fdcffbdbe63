import { clip, type Layer, Mask } from '../clip.ts';

/** How far the lids are down. */
type Lids = 0 | 1 | 2;
export const OPEN = 0;
export const HALF = 1;
export const SHUT = 2;

interface Eyes {
  frames: number;
  /** The lids from each of these frames on. */
  lids: Readonly<Record<number, Lids>>;
  /** The eyes themselves: open, half shut, shut. */
  eyes: readonly [open: readonly Layer[], half: readonly Layer[], shut: readonly Layer[]];
  pupils: readonly Layer[];
  /** Where the pupils are seen while the eyes are open and half shut. */
  openings: readonly [open: string, half: string];
  brows?: readonly Layer[];
  /** How far the brows sink with the lids, and the blink that moves them, if not all do. */
  dips?: readonly [half: number, shut: number];
  browsUntil?: number;
}

/** The eyes of an animal, blinking for ever. */
export function blinking({ frames, lids, eyes, pupils, openings, brows = [], dips, browsUntil = frames }: Eyes) {
  const steps = Object.entries(lids).map(([frame, how]) => [Number(frame), how] as const);
  const spans = (which: (how: Lids) => boolean) =>
    steps.flatMap(([from, how], i) => (which(how) ? [[from, (steps[i + 1]?.[0] ?? frames) - 1] as const] : []));

  const opening = new Mask(undefined);
  for (const [frame, how] of steps) opening.outline(frame, [...openings][how]);
  for (const [frame, how] of steps) {
    if (!dips || frame > browsUntil) continue;
    for (const brow of brows) brow.set(frame, { dy: [0, ...dips][how] ?? 0 });
  }
  return clip({
    frames,
    layers: [
      ...brows,
      ...pupils.map((pupil) => pupil.during(...spans((how) => how !== SHUT)).within(opening)),
      ...eyes.flatMap((pictures, state) => pictures.map((eye) => eye.during(...spans((how) => how === state)))),
    ],
  });
}
