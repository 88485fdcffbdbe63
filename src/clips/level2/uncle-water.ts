import { clip, place } from '../clip.ts';
import { ends, plays, stops } from '../scripts.ts';
import type { Stop } from '../shared/reach.ts';
import { Symbol78, Symbol79, water } from '../shared/scenery-leaves.ts';
import { mc_uncleeyeblinkdown, mc_uncleeyeblinklookatmirel } from '../shared/uncle-face.ts';
import { putAway, stepping, workingUncle } from '../shared/uncle-working.ts';
import { cowbucket, filling, pipewaterani_1 } from '../shared/water.ts';
import { cowFence } from '../shared/yard.ts';
import { Mc_Bucket002copy, Mc_broom } from './props.ts';

// The uncle's work with water: he fills the cow's bucket, washes her and sweeps the puddle away.

const CARRIES: Stop = [16, -25.5, 60];
const CARRIES_TOO: Stop = [-46, -30, 20];

/** He lifts a full bucket, empties it until a frame, and puts it away. `under` is his left hand then. */
function emptying(pours: Stop, under: Stop, upright: number) {
  const back = 59;
  const bucket = place(Mc_Bucket002copy, { held: 0 }).set(9, { once: 0 }).set(upright, { held: 38 });
  return workingUncle({
    frames: 70,
    right: { 0: CARRIES, 9: CARRIES, 19: pours, [upright]: pours, [back]: CARRIES, 63: CARRIES, 69: 'rest' },
    left: {
      0: CARRIES_TOO,
      9: CARRIES_TOO,
      19: under,
      [upright]: under,
      [back]: CARRIES_TOO,
      63: CARRIES_TOO,
      69: 'rest',
    },
    holds: [putAway(bucket, 65, { x: 12.6, y: 25.3, scale: 0.8, turn: -60 })],
    palms: { right: { 0: 0 }, left: { 0: 1, 65: 3 } },
    looks: [mc_uncleeyeblinklookatmirel, 19, 58],
    head: { 9: 0, 19: -13, [upright]: -13, [back]: 0 },
  });
}

const stream = place(pipewaterani_1, { x: 29.5, y: -50, scale: [0.16, 0.26], skew: [-2.8, -5], pivot: [24.7, -47.1] })
  .to(8, { scale: [0.38, 0.83], skew: [6.6, 4.4] })
  .wait(22)
  .to(28, { scale: [0.15, 0.62] });

export const mc_unclewaterpouringinbucket = clip({
  frames: 70,
  layers: [
    place(cowFence, { x: -147.8, y: -17.3, scale: 1.403, mirror: true }),
    place(filling(stream), { once: 0, x: -193.6, y: 1.6, scale: 1.403 }).during([19, 50]),
    ...stepping(emptying([1.7, -68.7, 2], [-38, -34, 40], 51), {
      to: { x: -102.6, y: 75, scale: 0.9 },
      frames: [9, 59, 69],
    }),
    place(cowbucket, { x: -193.6, y: 1.6, scale: 1.403 }).poses({ 0: 0, 51: 1 }),
  ],
  scripts: {
    19: plays('WaterPour', true),
    51: stops('WaterPour'),
    69: ends('pouredWaterU'),
  },
});

export const water_fall = clip({
  frames: 6,
  layers: [
    place(Symbol78, { x: -4.5, y: 16 })
      .set(2, { x: -4.3, y: 23.2 })
      .set(4, { x: -4.7, y: 24.7, scale: [0.98, 1.15] }),
    place(Symbol79, { x: -1.4, y: 16 })
      .set(2, { x: -1.2, y: 28.7, scale: [1.01, 1.1] })
      .set(4, { x: 1, y: 25.2, scale: [1.04, 1.1] }),
    place('_264', { x: -69, y: -88 })
      .set(2, { x: -71, scale: [1.03, 1.04] })
      .set(4, { x: -72, y: -86, scale: [1.05, 1.06] }),
  ],
});

/** The puddle at the cow's feet. */
export const puddle = () =>
  place(water, { x: -98, y: 34, scale: [0.86, 0.25], pivot: [63, 71], mirror: true, alpha: 0.8 });

export const mc_unclewashingcow = clip({
  frames: 70,
  layers: [
    place(pipewaterani_1, {
      x: -59.1,
      y: -102.5,
      scale: [0.992, 0.434],
      skew: [-25.9, -14.5],
      pivot: [24.7, -47.3],
      synched: 0,
    }).during([19, 45]),
    ...stepping(emptying([-20.7, -92.7, 2], [-55, -45, 90], 46), {
      to: { x: 13.4, y: 66.3, scale: 0.88 },
      frames: [9, 59, 69],
    }),
    place(water_fall, {
      x: -90,
      y: -79.7,
      scale: [0.4, 0.12],
      skew: [-4.5, 165.6],
      pivot: [-2.8, -83.3],
      alpha: 0.672,
      synched: 0,
    })
      .during([19, 53])
      .wait(19)
      .to(25, { scale: [0.78, 0.61] })
      .wait(46)
      .to(54, { x: -81, y: 32, scaleY: 0.03 }),
    puddle()
      .during([25])
      .set(25, { scale: [0.15, 0.04], alpha: 0.5 })
      .back(46),
  ],
  scripts: {
    19: (_, game) => {
      game.currentStep.soap_drop.gotoAndStop(2);
      game.playSound('WaterPour');
    },
    46: stops('WaterPour'),
    69: ends('washedCowU'),
  },
});

const sweeping = workingUncle({
  frames: 53,
  right: { 0: [6.6, -47.4, 80], 12: [4, -49, 90], 25: [9, -46, 76], 39: [4, -49, 90], 47: [9, -46, 76], 52: 'rest' },
  left: {
    0: [-34.2, -10.9, 40],
    12: [-43.5, -21.4, 44],
    25: [-28.7, -6.3, 38],
    39: [-43.5, -21.4, 44],
    47: [-28.7, -6.3, 38],
    52: 'rest',
  },
  holds: [putAway(place(Mc_broom), 48, { x: 81.2, y: 59.2, scale: [1.005, 1.5], turn: -42 })],
  both: true,
  palms: { right: { 0: 1, 48: 0 }, left: { 0: 1, 48: 3 } },
  looks: [mc_uncleeyeblinkdown, 0, 52],
  head: { 12: -6, 25: 0, 39: -6, 52: 0 },
});

export const mc_unclecleanwithbroom = clip({
  frames: 53,
  layers: [
    ...stepping(sweeping, { to: { x: 2, y: 67.7, scale: 0.875 }, frames: [9, 43, 52] }),
    puddle().to(52, { alpha: 0 }),
  ],
  scripts: { 52: ends('waterDone') },
});
