import type { Clip } from '../../stage/index.ts';
import { clip, ellipse, type Placing, place } from '../clip.ts';
import { inTurn, pair, poses, swaying } from '../families.ts';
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

const eyePair = (eye: typeof Symbol93, how: Placing = {}) => [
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
    ellipse(-5.5, 1.2, 4, 4.9) + ellipse(5.5, 0.4, 4.2, 5.1),
    'M-9.5 1.5Q-5.5-2.2-1.5 1.5a4 4.6 0 0 1-8 0ZM1.3 .7Q5.5-3.2 9.7 .7a4.2 4.8 0 0 1-8.4 0Z',
  ],
});

/** The bill shut, and open. */
export const duckmouth = poses(2, {
  0: place('_339', { x: -13, y: -7, scale: 0.205 }),
  1: place('_352', { x: -13, y: -7, scale: 0.202 }),
});

/** The duck on her feet. */
const duck = () => ({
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
const sittingDuck = () => ({
  wing: place(duckwings, { x: 9.3, y: 14.7 }),
  eyes: place(duckeye, { x: -16.7, y: -21.1 }),
  bill: place(duckmouth, { x: -18.7, y: -8.5, held: 0 }),
  head: place(duckhead, { x: -13.3, y: -19 }),
  body: place(duckbody, { x: 5.3, y: 15.3 }),
  neck: place(duckneck, { x: -7.3, y: -8.5 }),
});

const STANDING = Object.keys(duck()) as (keyof ReturnType<typeof duck>)[];
const SITTING = Object.keys(sittingDuck()) as (keyof ReturnType<typeof sittingDuck>)[];

export const Mc_ducknormal = swaying(duck(), STANDING, [10, 20], {
  head: { x: -15.1, y: -21.2, turn: 24.4 },
  eyes: { x: -17.2, y: -24.6, turn: 24.4 },
  bill: { x: -24.3, y: -13.9, turn: 24.4 },
  neck: { scaleY: 1.03, skew: [-13.9, 0] },
});

export const Mc_duckhappy = swaying(duck(), STANDING, [7, 15], {
  head: { x: -16, y: -22.8, turn: 15.7 },
  eyes: { x: -18.6, y: -25.8, turn: 15.7 },
  bill: { x: -24, y: -14.2, turn: 15.7 },
  neck: { y: 2, scaleY: 1.11, skew: [-11.5, 0] },
  body: { skew: [0, 2.9] },
});

function walking() {
  const parts = duck();
  const nod = { scale: [0.98, 1.02], skew: [14.2, 11] } as const;
  const up = [
    [parts.head, { x: -14.4, y: -24, ...nod }],
    [parts.eyes, { x: -17.2, y: -26.7, ...nod }],
    [parts.bill, { x: -22.3, y: -14.6, ...nod }],
    [parts.neck, { y: 0.5, scaleY: 1.03, skew: [-9.5, 3.5] }],
    [parts.body, { dy: -2 }],
    [parts.wing, { dy: -2 }],
  ] as const;
  for (const [part, how] of up) part.to(5, how).back(10).to(15, how).back(20);
  const steps = [
    [parts.thigh, [8.1, 29.3, 18.5], [0.1, 29.3, 40.3], [7, 31.2, 13.1]],
    [parts.foot, [4.2, 37.8, 6.8], [-7.3, 35.7, 19.8], [4, 40.1, 1.4]],
    [parts.farFoot, [-1.7, 36.8, 1.7], [15.8, 39.4, -35.3], [1.7, 33.6, 18.7]],
  ] as const;
  for (const [leg, ...stride] of steps) {
    for (const [i, [x, y, turn]] of stride.entries()) leg.to(5 * (i + 1), { x, y, turn });
    leg.back(20);
  }
  return clip({ frames: 21, layers: Object.values(parts) });
}
export const Mc_duckwalk = walking();

const wing = (height: number, skew: readonly [number, number]) =>
  place(duckwings, { x: 10.8, y: 9, scale: [1, height], skew, pivot: [0.1, -10.4] });
const beat = { scaleY: 0.85, skew: [-35.5, -27.7] } as const;
export const Mc_duckflying = swaying(
  {
    ...duck(),
    wing: wing(2.13, [-147.2, -27.7]),
    thigh: place(dleg01, { x: 12.3, y: 33 }),
    foot: place(dleg02, { x: 9.7, y: 41.7 }),
    farWing: wing(1.702, [-178.6, -27.7]),
    farFoot: place(dleg02, { x: -1.7, y: 36.7, turn: 12 }),
  },
  ['wing', 'eyes', 'bill', 'head', 'thigh', 'foot', 'body', 'farWing', 'farFoot', 'neck'],
  [2, 4],
  {
    wing: beat,
    farWing: beat,
    head: { x: -12.9, y: -22.2, turn: 29.7 },
    eyes: { x: -14.9, y: -25.8, turn: 29.7 },
    bill: { x: -22.9, y: -15.7, turn: 29.7 },
    neck: { skew: [-10, 10.5] },
  },
);

const nodding = { dx: 1, dturn: 3.7 };
export const Mc_ducknormal_1 = swaying(sittingDuck(), SITTING, [9, 19], {
  eyes: nodding,
  bill: nodding,
  head: nodding,
  body: { x: 4.8, y: 15.5, scaleY: 1.02, skew: [0, -2.7] },
  wing: { skew: [0, -4.3] },
  neck: { x: -6.8, skew: [2.5, 0] },
});

/** On the water. */
export const Mc_duckupanddown = swaying(sittingDuck(), SITTING, [9, 19], {
  body: { y: 11.3 },
  wing: { y: 10.7 },
  head: { x: -11.3, y: -23.2, turn: 5 },
  eyes: { x: -14.4, y: -25.6, turn: 5 },
  bill: { x: -17.6, y: -13.3, turn: 5 },
  neck: { x: -6.1, y: -12.3, turn: 5 },
});

/** On her eggs, rising a little and settling again. */
export const layingegg = clip({
  frames: 10,
  layers: [place(Mc_ducknormal_1).to(4, { x: -0.5, y: -3 }).back(9)],
});

/** She bends to the ground once, and chews: `bites` are the frames at which her bill opens and shuts in turn. */
function peckingDuck(
  frames: number,
  [down, up]: readonly [down: number, up: number],
  bites: readonly number[],
  chewed: (duck: Clip, game: Game) => void = () => {},
) {
  const parts = duck();
  const bent = [
    [parts.wing, { x: -6.4, y: 4.1, scale: [0.97, 0.89], skew: [-29.1, -40.8], pivot: [0, -10.5] }],
    [parts.eyes, { x: -48.2, y: 30.1, turn: -33.4 }],
    [parts.bill, { x: -46.5, y: 46.2, turn: -33.4 }],
    [parts.head, { x: -44.2, y: 30.1, turn: -33.4 }],
    [parts.thigh, { x: 11.7, scaleY: 1.02, skew: [-31, -18.6] }],
    [parts.foot, { x: 14.2, y: 42.3, scaleY: 1.01, skew: [-35.6, -27.2] }],
    [parts.body, { x: -4.6, y: 18.6, scaleY: 1.01, skew: [-34, -25.3] }],
    [parts.neck, { x: -21.9, y: 15.6, scaleY: 1.4, skew: [-116, -88], pivot: [-0.8, 10.9] }],
  ] as const;
  for (const [part, how] of bent) part.to(down, how).back(up);
  parts.bill.poses(inTurn([1, 0], bites));
  return clip({ frames, layers: Object.values(parts), scripts: { [frames - 1]: chewed } });
}

/** The duck of the title screen. */
export const Mc_duckeatingcopy = peckingDuck(35, [5, 9], [5, 13, 17, 21, 25]);

export const Mc_duckeating = peckingDuck(50, [7, 13], [7, 18, 23, 28, 33], (duck, game) => {
  if (game.currentLevel !== 2 || ++game.eatDuck < 3) return;
  duck.stop();
  game.eatDuck = 0;
  game.eatDuckDone();
});

/** The duck as she is carried: still, but for her eyes. */
export const Symbol38 = clip({
  layers: [place(clip({ layers: Object.values(duck()) }), { x: 4.3, y: -6.2, scale: 0.945 })],
});
