import { clip, ellipse, type Layer, Mask, place, Shape } from '../clip.ts';
import { poses } from '../families.ts';
import { UNCLEEYEBALL } from './uncle-leaves.ts';

// The uncle's eyes and mouths. All eyes blink alike; they differ in where they look and in their brows.

const OPEN =
  'M-13.8 -3.1C-10.6 -2.7 -8.7 -0.5 -9 2.4C-9.4 5.3 -11.7 6.9 -14.8 6.6C-18 6.2 -19.9 4.1 -19.6 1.2C-19.3 -1.7 -16.9 -3.4 -13.8 -3.1ZM13.7 -0.2C16.9 0.2 18.8 2.4 18.5 5.3C18.1 8.2 15.8 9.8 12.7 9.5C9.5 9.1 7.6 7 7.9 4.1C8.2 1.2 10.6 -0.5 13.7 -0.2Z';
const HALF_SHUT =
  'M-19.7 1.6C-18.2 -1.6 -9.8 -0.6 -9 2.8C-9.5 5.4 -11.7 6.9 -14.8 6.6C-18 6.2 -19.8 4.2 -19.7 1.6ZM7.8 4.5C9.3 1.3 17.7 2.3 18.5 5.7C18 8.3 15.8 9.8 12.7 9.5C9.5 9.1 7.7 7.1 7.8 4.5Z';

/** For his eyes: Mirel and he begin many states together, and would always blink together. */
export const OUT_OF_STEP = { starts: 33 } as const;

interface Blink {
  frames?: number;
  /** The frames at which the lids are half shut, shut and open again. */
  blink?: readonly [half: number, shut: number, open: number];
  frowning?: boolean;
}

/** His eyes around some eyeballs, which show through the lids' openings. */
export function uncleEyes(eyeballs: readonly Layer[], { frames = 40, blink = [10, 13, 17], frowning }: Blink = {}) {
  const [half, shut, open] = blink;
  const openings = new Mask(OPEN).outline(half, HALF_SHUT).outline(shut, undefined).outline(open, OPEN);
  const awake = [[0, half - 1], [open]] as const;
  const [left, right] = frowning
    ? [
        place('_150', { x: -2, y: -7.9, scale: [0.143, 0.113], skew: [10.6, -169.4] })
          .set(half, { y: -7.5 })
          .set(shut, { y: -7 }),
        place('_150', { x: 5.2, y: -8.2, scale: 0.127, turn: 1.4 }).set(half, { y: -7.7 }).set(shut, { y: -7.3 }),
      ]
    : [
        place('_5_1', { x: -22.7, y: -11.4, scale: [0.252, 0.313], skew: [0, 1.1] })
          .set(half, { x: -23.4, y: -10.6, scaleX: 0.26, skew: [0, 0] })
          .set(shut, { y: -10.2 }),
        place('_5_1', { x: 24.8, y: -5.4, scale: [0.224, 0.301], skew: [19.4, -164] }).set(half, { y: -4.8 }),
      ];
  return clip({
    frames,
    layers: [
      ...[right, left].map((brow) => brow.wait(open - 1).back(open)),
      ...eyeballs.map((ball) => ball.during([0, shut - 1], [open]).within(openings)),
      place('_2_1', { x: -23, y: -8.7, scale: [0.199, 0.198] }).during(...awake),
      place('_6_1', { x: 4.8, y: -5.4, scale: [0.199, 0.197] }).during(...awake),
      place('_3_1', { x: -22.9, y: -8.7, scale: 0.198 }).during([half, shut - 1]),
      place('_7_1', { x: 4.8, y: -5.4, scale: [0.198, 0.197] }).during([half, shut - 1]),
      place('_4_1', { x: -22.9, y: -8.7, scale: 0.198 }).during([shut, open - 1]),
      place('_8_1', { x: 4.9, y: -5.3, scale: 0.197 }).during([shut, open - 1]),
    ],
  });
}

/** The two eyeballs of somebody who looks so far to the right and down. */
export function looking(right: number, down: number, ball = UNCLEEYEBALL) {
  const eyeball = (x: number, y: number) => place(ball, { x: x + right, y: y + down, scale: 0.913, turn: 7.7 });
  return [eyeball(-15.2, 2.2), eyeball(12.2, 4.5)];
}

/** The eyeball of the tense eyes, drawn under its picture too. */
export const UNCLEEYEBALL_1 = clip({
  layers: [
    place('_147', { x: -3.8, y: -3.8, scale: 0.072 }),
    place(
      new Shape([
        {
          path: ellipse(0, 0, 3.6),
          fill: {
            circles: [0, 0, 0, 0, 0, 6.7],
            stops: [
              [0.38, '#8E6145'],
              [0.839, '#1E7B8A'],
              [0.882, '#392402'],
            ],
          },
        },
        { path: ellipse(0, 0, 1.7), fill: '#000000' },
        {
          path: 'M-2.6-.6Q0-5.4 2.6-.6Q0 .4-2.6-.6Z',
          fill: {
            line: [0, -3.6, 0, 1.1],
            stops: [
              [0, '#FFFFFF'],
              [1, 'rgba(255,255,255,0)'],
            ],
          },
        },
        { path: 'M-1.9-1.4a.8.8 0 1 0 1.6 0a.8.8 0 1 0-1.6 0Z', fill: 'rgba(255,255,255,0.8)' },
      ]),
    ),
  ],
});

export const mc_uncleeyeblink = uncleEyes(looking(0, 0));
export const mc_uncleeyeblinklookatmirel = uncleEyes(looking(3.1, 0.1));
export const mc_uncleeyeblinkdown = uncleEyes(looking(0.6, 1.7));
export const mc_uncleeyeblinkclosemirel = uncleEyes(looking(1.9, 1.2));
export const mc_uncleeyeblinktense = uncleEyes(looking(0.6, -0.3, UNCLEEYEBALL_1), { frowning: true });

/** His mouth: at rest, open, laughing, tense. */
export const mc_unclelips = poses(5, {
  0: place('_128', { x: -14, y: -7, scale: 0.121 }),
  1: place('_162', { x: -12, y: -7, scale: 0.203 }),
  2: place('_151', { x: -14, y: -6, scale: 0.122 }),
  3: place('_149', { x: -14, y: -7, scale: 0.121 }),
  4: [],
});

const closed = () => place('_14_1', { x: -13.5, y: -7.1, scale: [0.345, 0.346] });

/** His mouth as he talks. */
export const mc_unclelipscopy = poses(31, {
  0: closed(),
  5: place('_15_1', { x: -12, y: -7, scale: [0.341, 0.343] }),
  10: place('_16_1', { x: -12.8, y: -7.5, scale: 0.34 }),
  15: closed(),
  20: place('_16_1', { x: -12.4, y: -7.5, scale: [0.33, 0.34] }),
  25: closed(),
});
