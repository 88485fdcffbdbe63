import { clip, type Layer, type Placing, place } from '../clip.ts';
import { ends } from '../scripts.ts';
import { Eyefrontblink, Eyefrontblinklookathat } from '../shared/baby-eyes-front.ts';
import { figure, HANGING, speaker } from '../shared/baby-figure.ts';
import { hat852 } from '../shared/baby-leaves.ts';
import { speech, tex007copy } from '../shared/balloon.ts';
import { SHOES } from './baby-outfits.ts';

// Mirel puts her hat on and says that she is ready.

/** Under the hat she ducks, deepest at frame 8. */
const duck = (layer: Layer, half: Placing, deep: Placing) => layer.to(4, half).to(8, deep).to(12, half).back(16);

function puttingOn() {
  const parts = figure(SHOES, Eyefrontblink, 1);
  const lookingUp = figure(SHOES, Eyefrontblinklookathat, 1).eyes;
  for (const eyes of [parts.eyes, lookingUp]) duck(eyes, { dy: 12.8, scaleY: 1.33 }, { dy: 19.3, scaleY: 1.292 });
  duck(parts.face, { dy: 13.8, scaleY: 0.93 }, { dy: 21, scaleY: 0.9 }).poses({ 8: 1 });
  duck(parts.mouth, { dy: 10.7, scaleY: 0.93 }, { dy: 15.8, scaleY: 0.9 });
  duck(parts.body, { scaleY: 0.97 }, { scaleY: 0.94 });
  for (const part of ['rightHand', 'rightForearm', 'rightArm'] as const) duck(parts[part], { dy: 5 }, { dy: 10 });
  return [
    parts.leftHand.from({ x: -114.7, y: 28, turn: 106, held: 4 }).through({
      4: { x: -130.7, y: -23, turn: 118 },
      5: { x: -126, y: -42, turn: 124 },
      6: { x: -116, y: -52, turn: 131 },
      7: { x: -106, y: -40, turn: 134 },
      8: { x: -96.9, y: -8.6, turn: 137 },
      12: { x: -101.2, y: 35.5, turn: 107 },
      13: { x: -108, y: 52, turn: 85 },
      14: { x: -107, y: 81, turn: 50 },
      15: { x: -90, y: 103, turn: 16 },
      16: { x: -57, y: 118.1, turn: -14.1, held: 0 },
    }),
    place(hat852, { x: -132.2, y: 4.4, scale: 3.375, turn: -71.7, pivot: [-31.7, 8.2] })
      .through({
        4: { x: -142.8, y: -45.7, turn: -48.8 },
        6: { x: -132, y: -86, turn: -26 },
        7: { x: -117.2, y: -121.8, turn: -9 },
      })
      .during([0, 7]),
    parts.rightHand,
    parts.leftForearm
      .from({ x: -77.9, y: 59.5, skew: [120, -60] })
      .through({
        4: { x: -79.8, y: 23.6, scaleY: 1.47, turn: 132.5 },
        5: { x: -78, y: 20, scaleY: 1.66, turn: 142.3 },
        6: { x: -76, y: 18, scaleY: 1.71, turn: 150.3 },
        7: { x: -73, y: 28, scaleY: 1.6, turn: 154 },
        8: { x: -70.8, y: 39.3, scaleY: 1.16, turn: 151.4 },
        12: { x: -68.4, y: 66.4, scaleY: 0.93, turn: 121.4 },
        13: { x: -67, y: 61, turn: 91.4 },
        14: { x: -71, y: 63, turn: 52.4 },
        15: { x: -73, y: 66, turn: 16.4 },
      })
      .set(16, { x: -63.9, y: 71.6, scaleY: 1, skew: [0, 0] }),
    parts.rightForearm,
    lookingUp.during([0, 7]),
    parts.eyes.during([8]),
    parts.mouth,
    parts.face,
    parts.body,
    parts.rightArm,
    parts.leftArm.from({ x: -32.4, y: 38.2, skew: [55.3, 51.1] }).through({
      4: { skew: [101.4, 94.9] },
      8: { y: 46, skew: [95.7, 95] },
      12: { y: 40, skew: [50.7, 50] },
      16: { x: -34.9, y: 30.2, skew: [18.1, 13.8] },
    }),
  ];
}

export const bodyBabywearinghat = clip({
  frames: 17,
  layers: puttingOn(),
  scripts: {
    16: ends('hatDone'),
  },
});

/** A nod, then a pose that she keeps while she talks. */
const pose = (layer: Layer, nod: Placing, held: Placing) => layer.to(8, nod).to(13, held).wait(65).back(73);

function speaking() {
  const parts = speaker(Eyefrontblink, [17, 62]);
  pose(parts.face, { dx: 10.8, dy: 11.1, scaleY: 0.93, turn: 4 }, { dx: 3.3, dy: 1.2, scaleY: 0.966, turn: 2 });
  pose(parts.eyes, { dx: 9.1, dy: 10.5, turn: 4 }, { dx: 2.4, dy: 1.3, turn: 2 });
  pose(parts.mouth, { dx: 5.4, dy: 8.2, turn: 4 }, { dx: 0.6, dy: 1.1, turn: 2 });
  pose(parts.leftForearm, { dx: 4, dy: 2, turn: -80.9 }, { dx: -5, dy: -4, turn: -69.4 });
  pose(parts.leftHand, { x: -12.8, y: 80.9, turn: -94.8 }, { x: -26.7, y: 83.2, turn: -83.5 });
  parts.body.to(8, { scaleY: 0.99, skew: [1.3, 0] }).back(13);
  for (const part of ['rightHand', 'rightForearm', 'rightArm'] as const) parts[part].to(8, { dx: 3, dy: 2.9 }).back(13);
  return HANGING.flatMap((part) => parts[part] ?? []);
}

export const bodyBabynormalhat_iAmReady = clip({
  frames: 74,
  layers: [
    speech({
      balloon: tex007copy,
      pages: [{ page: 3, opens: [8, 16], closes: [65, 73] }],
      small: { x: 120, y: -101.4, scale: 0.212, mirror: true },
      large: { x: 252.6, y: -151.3, scale: 0.86 },
    }),
    ...speaking(),
  ],
  scripts: {
    73: ends('IMReady'),
  },
});
