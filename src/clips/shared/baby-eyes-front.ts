import type { Definition } from '../../stage/index.ts';
import { clip, Mask, place } from '../clip.ts';
import { pair } from '../families.ts';
import { eyedropshspe01, Symbol43, Symbol44, Symbol48, Symbol49, Symbol50, Symbol51 } from './baby-leaves.ts';

// Mirel's eyes from the front. All blink alike; they differ in where they look, in their brows and in tears.

const OPEN =
  'M-39.8 9.8C-39.8 2.8 -34.8 -1.2 -28 -1.2C-21.2 -1.2 -16.5 2.8 -16.5 9.3C-16.5 15.8 -21.8 19.3 -28 19.3C-34.2 19.3 -39.8 15.8 -39.8 9.8ZM33.1 9.8C33.1 2.8 28.1 -1.2 21.3 -1.2C14.5 -1.2 9.8 2.8 9.8 9.3C9.8 15.8 15.1 19.3 21.3 19.3C27.5 19.3 33.1 15.8 33.1 9.8Z';
const HALF_SHUT =
  'M-39.2 11.7C-38 5.3 -33.8 2.9 -27.4 2.9C-21.2 2.9 -17.4 5.3 -16 10.1C-16.4 15.9 -21.2 19.1 -27.4 19.1C-33.6 19.1 -39.2 15.9 -39.2 11.7ZM32.6 11.8C31.4 5.4 27.2 3 20.8 3C14.6 3 10.8 5.4 9.4 10.2C9.8 16 14.6 19.2 20.8 19.2C27 19.2 32.6 16 32.6 11.8Z';

const eye = (
  lids: '_47' | '_50' | '_51',
  x: number,
  y: number,
  scale: number,
  strip: [x: number, y: number, scale: number],
) => clip({ layers: [place('_48', { x: strip[0], y: strip[1], scale: strip[2] }), place(lids, { x, y, scale })] });

export const Symbol5 = eye('_47', -17.8, -18, 0.203, [-7.8, 13, 0.077]);
export const Symbol16 = eye('_50', -17.3, -17.8, 0.203, [-7.3, 13.2, 0.072]);
export const Symbol35 = eye('_51', -17.7, -18.5, 0.207, [-8.7, 13.5, 0.074]);

/** Where the two eyeballs are from a frame on. */
type Look = readonly [left: readonly [x: number, y: number], right: readonly [x: number, y: number]];

const level = (left: number, right: number): Look => [
  [left, 9.3],
  [right, 9.3],
];
const AHEAD = level(-28, 21.4);

interface Eyes {
  frames: number;
  look: Look;
  /** Later looks, by their first frame. */
  glances?: Readonly<Record<number, Look>>;
  tense?: boolean;
  /** The frames at which the lids are half shut, shut and open again. */
  blink?: readonly [half: number, shut: number, open: number];
  tears?: boolean;
}

function eyes({ frames, look, glances = {}, tense = false, blink = [4, 7, 10], tears = false }: Eyes) {
  const [half, shut, open] = blink;
  const openings = new Mask(OPEN).outline(half, HALF_SHUT).outline(shut, undefined).outline(open, OPEN);
  const lids = (what: Definition, left: [number, number], right: [number, number], ...spans: [number, number?][]) =>
    pair(what, left, right).map((lid) => lid.during(...spans));
  const eyeballs = ([0, 1] as const).map((side) => {
    const ball = place(Symbol43, { x: look[side][0], y: look[side][1] })
      .during([0, shut - 1], [open])
      .within(openings);
    for (const [frame, to] of Object.entries(glances)) ball.set(Number(frame), { x: to[side][0], y: to[side][1] });
    return ball;
  });
  // Brows dip with the lids, tense ones hardly.
  const [dip, deep] = tense ? [0.3, 0.6] : [1.7, 4.2];
  const brows = tense
    ? [
        place(Symbol44, { x: -29.8, y: -19, flip: true, turn: -15.7 }),
        place(Symbol44, { x: 25.2, y: -17.9, turn: -166 }),
      ]
    : [place(Symbol44, { x: -29.4, y: -21.9 }), place(Symbol44, { x: 22.9, y: -21.9, mirror: true })];
  return clip({
    frames,
    layers: [
      ...(tears
        ? [
            place(teardrop, { x: -27.2, y: 20.5, scale: 0.57 }),
            place(teardrop, { x: 21.1, y: 20.4, scale: 0.57, mirror: true }),
          ]
        : []),
      ...brows.map((brow) => brow.set(half, { dy: dip }).set(shut, { dy: deep }).set(open, { dy: 0 })),
      ...eyeballs,
      ...lids(Symbol5, [-30.8, 4.3], [24.1, 4.3], [0, half - 1], [open]),
      ...lids(Symbol16, [-30.2, 4.1], [23.6, 4.2], [half, shut - 1]),
      ...lids(Symbol35, [-30.3, 4.5], [23.6, 4.7], [shut, open - 1]),
    ],
  });
}

/** The tear swells and shrinks in place. */
export const teardrop = clip({
  frames: 13,
  layers: [place(eyedropshspe01, { x: 0.1, y: 0.7 }).to(6, { y: -0.5, scaleY: 0.69 }).back(12)],
});

export const Eyefrontblink = eyes({ frames: 40, look: AHEAD });

const lookingAt = (...look: Look) => eyes({ frames: 35, look });
export const Eyefrontblinklookatsheep = lookingAt([-33.3, 9], [16.1, 8.8]);
export const Eyefrontblinklookathat = lookingAt([-34.4, 5.4], [14.8, 5.5]);
export const Eyefrontblinklookatbottle01 = lookingAt([-27.9, 12], [21.3, 12]);
export const Eyefrontblinklookatuncle = lookingAt([-23.1, 5.3], [26.1, 5.3]);
const HOUSE: Look = [
  [-23.5, 10.8],
  [25.7, 10.8],
];
export const Eyefrontblinklookathouse = lookingAt(...HOUSE);
/** Down at the basket beside her feet. */
export const Eyefrontblinklookathousecopy = lookingAt([-30.5, 12.6], [18.9, 12.6]);

/** A glance to the left and one to the right, each by way of a half one. */
const GLANCES: Readonly<Record<number, Look>> = {
  16: level(-29.4, 19.2),
  19: level(-31.8, 17.7),
  29: level(-29.4, 19.2),
  32: AHEAD,
  42: level(-25.9, 22.6),
  46: level(-24.6, 25.3),
  57: level(-25.9, 22.6),
  60: AHEAD,
};
export const Babyst4happy = eyes({ frames: 73, look: AHEAD, glances: GLANCES });
export const Babyst4tense = eyes({ frames: 73, look: AHEAD, glances: GLANCES, tense: true });
/** Startled by what comes out of the hen house. */
export const Babyst4tensecopy = eyes({ frames: 40, look: HOUSE, tense: true });
export const Babycrysobing = eyes({ frames: 25, look: AHEAD, tense: true, blink: [3, 5, 8], tears: true });

/** The drops of each frame: place and turn. */
const STREAM = [
  [0, 28.1, -18.4, 24],
  [0, 51.4, -4.4, 42.2],
  [0, 70.4, 13.9, 52.4],
  [1, 29.5, -15.1, 24],
  [1, 52, 2.8, 52.6],
  [1, 66.8, 20.7, 62.6],
  [1, 80.7, 38.6, 66.6],
  [2, 27.4, -16.8, 25.5],
  [2, 50.4, -2.2, 43.6],
  [2, 69, 16.6, 53.8],
  [2, 85.9, 39.4, 61.1],
  [3, 34, -20.8, 19.8],
  [3, 57.9, -5.7, 45.7],
  [3, 79.4, 7.1, 48.2],
  [3, 95.5, 29.8, 62.2],
  [3, 110.1, 57.8, 75.3],
] as const;

/** Tears that run down the cheek. */
export const eyedrops = clip({
  frames: 4,
  layers: STREAM.map(([frame, x, y, turn]) =>
    place('_363', { x, y, scale: [0.145, 0.131], mirror: true, turn }).during([frame, frame]),
  ),
});

export const Eyelid = clip({
  frames: 4,
  layers: [
    place(eyedrops, { x: -15.6, y: 17.8, scale: 0.774, mirror: true, turn: 20.3 }).during([3]),
    place(Symbol48, { x: 2.9, y: 0.3 }).during([3]),
  ],
});

export const Babycryexpression = clip({
  layers: [
    ...pair(Symbol51, [-26, -12.1], [20.7, -12.1]),
    ...pair(Eyelid, [-30.4, 4.5], [25.1, 4.6], { scale: 0.678, held: 3 }),
    ...pair(Symbol50, [-27.7, 9.3], [22.5, 9.4]),
    ...pair(Symbol49, [-30.1, 3.7], [24.6, 3.8], { scale: 0.978 }),
  ],
});
