import { clip, leaf, type Placing, place, rectangle, Shape } from '../clip.ts';
import { rests } from '../scripts.ts';
import { mc_fingercopy, mc_handcopy, mc_wave_2_handcursorcopy, mc_wave_handcursorcopy } from './scenery-leaves.ts';

// What points at things, and what tells where they may be put down.

/** Cannot be seen, yet it is hit. */
export const pressArea = (x: number, y: number, width: number, height: number) =>
  place(new Shape([{ path: rectangle(x, y, width, height), fill: '#000000' }], true));

export const hitarea = clip({ layers: [pressArea(-82, -132, 164.1, 264.1)] });

/** Stands in for the mouse pointer. */
export const bighandprog = leaf('_54444', 0.452, { x: -16, y: -14 });

/** A clear patch the size of the tapping hand. */
export const gr_hand_cursor = clip({
  layers: [place(new Shape([{ path: rectangle(-29.6, -24.1, 59.4, 48.3), fill: 'rgba(255,255,255,0)' }]))],
});

const TURNED = { mirror: true, turn: 52.2 } as const;

/** A hand that taps with its finger; rings go out from the fingertip. Presses pass through it. */
export const handCursor = clip({
  frames: 20,
  layers: [
    place(mc_handcopy, { x: 8.5, y: -24.4, scale: 0.63, ...TURNED, pivot: [20.2, -4.5] })
      .wait(1)
      .to(7, { dturn: 4.5, pivot: [20.1, -4.5] })
      .back(13),
    place(mc_fingercopy, { x: 21.9, y: -26.6, scale: 0.63, ...TURNED, pivot: [19.1, 10.5] })
      .wait(1)
      .to(7, { x: 22.7, y: -25.4, dturn: 20.2, pivot: [18.9, 10.5] })
      .back(13),
    place(mc_wave_2_handcursorcopy, { x: 38.1, y: -10.4, scale: 0.323, ...TURNED, pivot: [-0.1, 1.2] })
      .during([9, 15])
      .wait(9)
      .to(16, { y: -10.5, scale: 0.58, pivot: [0, 0.7], alpha: 0 }),
    place(mc_wave_handcursorcopy, { x: 38.2, y: -10.4, scale: 0.504, ...TURNED, pivot: [-0.1, 0.8] })
      .during([7])
      .wait(7)
      .to(14, { x: 38.1, scale: 0.91, pivot: [0, 0.5], alpha: 0 }),
  ],
  scripts: {
    0: (hand) => {
      hand.mouseEnabled = false;
      hand.mouseChildren = false;
    },
  },
});

/** A level's hand: it taps somewhere else at each label, and is away where no spot is given. */
export function handPointer(spots: Readonly<Record<string, Placing | null>>) {
  const frames = Object.values(spots);
  const hand = place(handCursor, { scale: [0.63, 0.634] }).during(
    ...frames.flatMap((spot, frame) => (spot ? [[frame, frame] as const] : [])),
  );
  for (const [frame, spot] of frames.entries()) if (spot) hand.set(frame, spot);
  return clip({
    frames: frames.length,
    labels: Object.fromEntries(Object.keys(spots).map((label, frame) => [label, frame])),
    layers: [hand],
    scripts: { 0: rests },
  });
}
