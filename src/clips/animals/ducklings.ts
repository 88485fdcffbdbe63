import { clip, ellipse, type Layer, place, Shape } from '../clip.ts';
import { inTurn, pair, poses, swaying } from '../families.ts';
import {
  Symbol20,
  Symbol21,
  Symbol22,
  Symbol23,
  Symbol25,
  Symbol104,
  Symbol105,
  Symbol106,
  Symbol107,
  Symbol108,
} from '../shared/animal-leaves.ts';
import { blinking, HALF, OPEN, SHUT } from './eyes.ts';

const eyePair = (eye: typeof Symbol104) => pair(eye, [-15.5, 0.2], [14.1, 1.2]);

export const Symbol26 = blinking({
  frames: 35,
  lids: { 0: OPEN, 4: HALF, 7: SHUT, 10: OPEN },
  brows: pair(Symbol108, [-14.1, -14.8], [12.5, -13.9]),
  pupils: [place(Symbol107, { x: -18.1, y: 3.4 }), place(Symbol107, { x: 12.5, y: 4.8 })],
  eyes: [eyePair(Symbol104), eyePair(Symbol105), eyePair(Symbol106)],
  openings: [
    ellipse(-15.3, 2.6, 10.2, 12.6) + ellipse(13.9, 3.6, 10.2, 12.6),
    'M-25.5 3.4Q-15.3-6.2-5.1 3.4a10.2 11.8 0 0 1-20.4 0ZM3.7 4.4Q13.9-5.2 24.1 4.4a10.2 11.8 0 0 1-20.4 0Z',
  ],
});

/** The beak shut, and open. */
export const Symbol25copy = poses(2, {
  0: place('_407', { x: -18, y: -11, scale: 0.206 }),
  1: place('_408', { x: -19, y: -11, scale: 0.122 }),
});

const BEAK = { x: -19, y: -10 };

/** Standing; on the move the legs hang by the hips. */
const duckling = () => ({
  eyes: place(Symbol26, { x: -16.4, y: -30.9 }),
  beak: place(Symbol25, BEAK),
  nearLeg: place(Symbol22, { x: 15.5, y: 63.4 }),
  head: place(Symbol20, { x: -10, y: -36.1 }),
  body: place(Symbol21, { x: 4, y: 24.4 }),
  farLeg: place(Symbol23, { x: 0.6, y: 63.2 }),
});
const striding = () => ({
  ...duckling(),
  nearLeg: place(Symbol22, { x: 16.7, y: 47.2, scale: [1, 1.017], skew: [-10.6, 0], pivot: [1.2, -16.2] }),
  farLeg: place(Symbol23, { x: 3.2, y: 51.3, scale: [1, 1.06], skew: [19.3, 0], pivot: [2.6, -11.9] }),
});
const ORDER = Object.keys(duckling()) as (keyof ReturnType<typeof duckling>)[];
const HEAD = ['eyes', 'beak', 'head'] as const;

export const babyducknormal = swaying(duckling(), ORDER, [9, 19], {
  eyes: { x: -11.3, y: -31.3, turn: 8.5 },
  beak: { x: -17, y: -11.1, turn: 8.5 },
  head: { x: -4.3, y: -35.6, turn: 8.5 },
});

/** Four beats are two steps. */
function walking(beat: number) {
  const parts = striding();
  for (const up of [beat, 3 * beat]) {
    for (const part of HEAD) parts[part].to(up, { dx: -4.2, dy: -2.8 }).back(up + beat);
    parts.body.to(up, { dx: -4.2 }).back(up + beat);
  }
  parts.nearLeg
    .to(beat, { x: 9, scaleY: 0.87, skew: [31.2, 0] })
    .to(2 * beat, { x: 2.1, scaleY: 1.07, skew: [21.3, 0] })
    .to(3 * beat, { x: 9, scaleY: 0.95, skew: [2.4, 0] })
    .back(4 * beat);
  parts.farLeg
    .wait(beat)
    .to(2 * beat, { scaleY: 1.13, skew: [-27.3, 0] })
    .to(3 * beat, { scaleY: 0.88, skew: [42.7, 0] })
    .back(4 * beat);
  return clip({ frames: 4 * beat + 1, layers: ORDER.map((part) => parts[part]) });
}
export const babyduckwalk = walking(6);
/** With quick little steps. */
export const trippingDuckling = walking(3);

/**
 * A duckling that pecks at the ground for three frames and chews. `bites` are the frames at which its beak opens and
 * shuts in turn.
 */
function pecking(frames: number, peck: number, bites: readonly number[], ...behind: readonly Layer[]) {
  const parts = striding();
  const ahead = { dturn: -24, about: [30, 20], dx: -14, dy: 44 } as const;
  const stretched = [
    [parts.eyes, ahead],
    [parts.beak, ahead],
    [parts.head, ahead],
    // The body leans after the head from its back edge.
    [parts.body, { x: 47.3, y: 12, pivot: [43.4, -1.8], scale: [1.2, 0.95], skew: [-28, -16] }],
  ] as const;
  for (const [part, how] of stretched) {
    part
      .set(peck, how)
      .wait(peck + 2)
      .back(peck + 3);
  }
  const chewsFirst = (bites[0] ?? 0) < peck;
  parts.beak.during([chewsFirst ? peck : 0, peck + 2]);
  const chewing = place(Symbol25copy, { ...BEAK, held: 0 })
    .poses(inTurn([1, 0], bites))
    .during(...(chewsFirst ? [[0, peck - 1] as const] : []), [peck + 3]);
  return clip({
    frames,
    layers: [...ORDER.flatMap((p) => (p === 'beak' ? [parts.beak, chewing] : parts[p])), ...behind],
  });
}

export const babyduckeating = pecking(73, 4, [13, 19, 25, 31, 37, 43, 49, 55, 61, 67]);
/** The one of the win screen. */
export const babyduckeatingcopy = pecking(69, 22, [0, 6, 12, 18, 31, 37, 43, 49, 55, 61]);

const shadow = new Shape([{ path: ellipse(15, 70.2, 40.4, 10.4), fill: 'rgba(0,0,0,0.2)' }]);
/** The title screen's three, each with a rhythm of its own. */
const quick = (peck: number) =>
  pecking(
    peck + 39,
    peck,
    [9, 13, 17, 21, 25, 29, 33].map((frame) => peck + frame),
    place(shadow),
  );
export const babyduckeatingcopy2 = quick(4);
export const babyduckeatingcopy3 = quick(9);
export const babyduckeatingcopy4 = quick(7);

/** Away to the right, and back, for ever. */
export const babywalkforfoodcopy2 = clip({
  frames: 240,
  layers: [
    place(babyduckwalk, { x: 59.8, y: 3, scale: 0.216, mirror: true, synched: 0 })
      .to(119, { x: 158, y: -25.4, synched: 0 })
      .set(120, { skew: [0, 0], synched: 0 })
      .to(239, { x: 59.8, y: 3, synched: 0 }),
  ],
});

/** Just out of the egg. */
export const babyduck = clip({
  layers: [
    place('_398', { x: -7, y: 52, scale: 0.14 }),
    place('_398', { x: 4, y: 47, scale: 0.2 }),
    place('_397', { x: -36, y: -23, scale: 0.193 }),
    place('_441', { x: -43, y: -47, scale: 0.205 }),
    place('_440', { x: -12, y: -48, scale: 0.207 }),
    place('_396', { x: -46, y: -80, scale: 0.58 }),
    place('_395', { x: -38, y: -5, scale: 0.583 }),
  ],
});

const still = clip({ layers: Object.values(duckling()) });
/** All three as they are carried. */
export const Symbol40 = clip({
  layers: [
    place(still, { x: -1, y: 11, scale: 0.216 }),
    place(still, { x: 9, y: -8, scale: 0.216 }),
    place(still, { x: -10, y: -10, scale: 0.216 }),
  ],
});
