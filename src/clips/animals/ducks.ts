import type { Clip } from '../../stage/index.ts';
import { clip, place } from '../clip.ts';
import { pair, poses, swaying } from '../families.ts';
import type { Game } from '../game.ts';
import {
  dleg01,
  dleg02,
  duckbody,
  duckhead,
  duckneck,
  duckwings,
  Symbol93,
  Symbol94,
  Symbol95,
  Symbol96,
  Symbol97,
} from '../shared/animal-leaves.ts';
import { blinking, HALF, OPEN, SHUT } from './eyes.ts';

const eyePair = (eye: typeof Symbol93, how: Parameters<typeof place>[1] = {}) => [
  place(eye, { x: -5.2, y: 1.2 }),
  place(eye, { x: 5.2, y: 0.4, mirror: true, ...how }),
];
const slanted = { scale: 1.04, turn: -5 };

export const duckeye = blinking({
  frames: 35,
  lids: { 0: OPEN, 4: HALF, 7: SHUT, 10: OPEN },
  brows: pair(Symbol97, [-4.7, -4.4], [4.3, -5.3], { scale: [1.014, 1.218] }),
  pupils: [place(Symbol96, { x: -4.3, y: 2, scale: 0.894 }), place(Symbol96, { x: 6.1, y: 1.2, scale: 0.894 })],
  eyes: [eyePair(Symbol93, slanted), eyePair(Symbol94, slanted), eyePair(Symbol95)],
  openings: [
    'M-9.5 1.2a4 4.9 0 1 0 8 0a4 4.9 0 1 0-8 0ZM1.3 .4a4.2 5.1 0 1 0 8.4 0a4.2 5.1 0 1 0-8.4 0Z',
    'M-9.5 1.5Q-5.5-2.2-1.5 1.5a4 4.6 0 0 1-8 0ZM1.3 .7Q5.5-3.2 9.7 .7a4.2 4.8 0 0 1-8.4 0Z',
  ],
});

/** The bill shut, and open. */
export const duckmouth = poses(2, {
  0: place('_339', { x: -13, y: -7, scale: 0.205 }),
  1: place('_352', { x: -13, y: -7, scale: 0.202 }),
});

/** The duck on her feet. */
export const duck = () => ({
  wing: place(duckwings, { x: 10.8, y: 8.9, scale: [1, 0.843], skew: [3.3, 1.5], pivot: [0.1, -10.4] }),
  eyes: place(duckeye, { x: -20.2, y: -24.6, turn: 19.2 }),
  bill: place(duckmouth, { x: -26.3, y: -13.3, turn: 19.2, held: 0 }),
  head: place(duckhead, { x: -17.8, y: -21.5, turn: 19.2 }),
  thigh: place(dleg01, { x: 13.9, y: 32.5, turn: -15.4 }),
  foot: place(dleg02, { x: 15.5, y: 41.7, turn: -27.2 }),
  body: place(duckbody, { x: 5.3, y: 15.3 }),
  farFoot: place(dleg02, { x: -7.2, y: 35.6, turn: 19.4 }),
  neck: place(duckneck, { x: -8, y: 2.3, scale: [1, 1.068], skew: [-20.5, 0], pivot: [-0.8, 10.8] }),
});

/** The duck in her nest or on the water, where her feet are not seen. */
export const sittingDuck = () => ({
  wing: place(duckwings, { x: 9.3, y: 14.7 }),
  eyes: place(duckeye, { x: -16.7, y: -21.1 }),
  bill: place(duckmouth, { x: -18.7, y: -8.5, held: 0 }),
  head: place(duckhead, { x: -13.3, y: -19 }),
  body: place(duckbody, { x: 5.3, y: 15.3 }),
  neck: place(duckneck, { x: -7.3, y: -8.5 }),
});

const nodding = { dx: 1, dturn: 3.7 };
export const Mc_ducknormal_1 = swaying(sittingDuck(), ['wing', 'eyes', 'bill', 'head', 'body', 'neck'], [9, 19], {
  ...{ eyes: nodding, bill: nodding, head: nodding },
  body: { x: 4.8, y: 15.5, scaleY: 1.02, skew: [0, -2.7] },
  wing: { skew: [0, -4.3] },
  neck: { x: -6.8, skew: [2.5, 0] },
});

/** On her eggs, rising a little and settling again. */
export const layingegg = clip({
  frames: 10,
  layers: [place(Mc_ducknormal_1).to(4, { x: -0.5, y: -3 }).back(9)],
});

/** She bends to the ground once, and chews: `bites` are the frames at which her bill opens and shuts in turn. */
export function peckingDuck(
  frames: number,
  [down, up]: readonly [down: number, up: number],
  bites: readonly number[],
  chewed: (duck: Clip, game: Game) => void = () => {},
) {
  const parts = duck();
  const bent = [
    [parts.wing, { x: -6.4, y: 4.1, scale: [0.97, 0.89], skew: [-29.1, -40.8], pivot: [0, -10.5] }],
    [parts.eyes, { x: -58.2, y: 12.1, turn: -33.4 }],
    [parts.bill, { x: -56.5, y: 28.2, turn: -33.4 }],
    [parts.head, { x: -54.2, y: 12.1, turn: -33.4 }],
    [parts.thigh, { x: 11.7, scaleY: 1.02, skew: [-31, -18.6] }],
    [parts.foot, { x: 14.2, y: 42.3, scaleY: 1.01, skew: [-35.6, -27.2] }],
    [parts.body, { x: -4.6, y: 18.6, scaleY: 1.01, skew: [-34, -25.3] }],
    [parts.neck, { x: -22.7, y: 14.5, scaleY: 1.59, skew: [-80.8, -53.6], pivot: [-0.8, 10.9] }],
  ] as const;
  for (const [part, how] of bent) part.to(down, how).back(up);
  parts.bill.poses(Object.fromEntries(bites.map((frame, i) => [frame, 1 - (i % 2)])));
  return clip({ frames, layers: Object.values(parts), scripts: { [frames - 1]: chewed } });
}

/** The duck of the title screen. */
export const Mc_duckeatingcopy = peckingDuck(35, [5, 9], [5, 13, 17, 21, 25]);
