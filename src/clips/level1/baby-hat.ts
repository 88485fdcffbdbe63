import { clip, type Layer, type Placing, place } from '../clip.ts';
import { ends } from '../scripts.ts';
import { Eyefrontblink, Eyefrontblinklookathat } from '../shared/baby-eyes-front.ts';
import { figure, HANGING, leftArm, speaker } from '../shared/baby-figure.ts';
import { hat852 } from '../shared/baby-leaves.ts';
import { speech, tex007copy } from '../shared/balloon.ts';
import { reach } from '../shared/reach.ts';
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
  parts.leftHand.from({ held: 4 });
  reach(
    { ...leftArm(parts), outward: false },
    { 0: [-114, 26, 0, 5], 4: [-124, -26, 0, 5], 6: [-112, -54, 0, 5], 8: [-97, -9, 0, 8], 13: [-112, 90] },
  );
  // Outstretched, her arm may bend to the other side.
  reach(leftArm(parts), { 13: [-112, 90], 16: 'rest' });
  return [
    parts.leftHand.poses({ 16: 0 }),
    place(hat852, { x: -132.2, y: 4.4, scale: 3.375, turn: -71.7, pivot: [-31.7, 8.2] })
      .through({
        4: { x: -142.8, y: -45.7, turn: -48.8 },
        6: { x: -132, y: -86, turn: -26 },
        7: { x: -117.2, y: -121.8, turn: -9 },
      })
      .during([0, 7]),
    parts.rightHand,
    parts.leftForearm,
    parts.rightForearm,
    lookingUp.during([0, 7]),
    parts.eyes.during([8]),
    parts.mouth,
    parts.face,
    parts.body,
    parts.rightArm,
    parts.leftArm,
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
