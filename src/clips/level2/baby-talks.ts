import { each, inTurn } from '../families.ts';
import { ends, plays, stops } from '../scripts.ts';
import { Eyefrontblinklookathat, Eyefrontblinklookatsheep } from '../shared/baby-eyes-front.ts';
import { figure, HAT, HEAD, leftArm, rightArm, speaker, tilt } from '../shared/baby-figure.ts';
import { CALM } from '../shared/baby-moods.ts';
import { ABOVE_HER, answering, talk } from '../shared/baby-talks.ts';
import { tex007copy } from '../shared/balloon.ts';
import { reach } from '../shared/reach.ts';
import { tex12, tex18 } from './baby-balloons.ts';

// Mirel talks in the yard, seen from the front.

/** Her hand at her chin, she thinks, and finds what is to be done. */
function thinking() {
  const parts = speaker(Eyefrontblinklookathat, [49, 128]);
  const [nod, spoken] = [tilt(2.9), tilt(3.2)];
  for (const part of HEAD)
    parts[part].to(10, nod[part]).back(20).to(30, nod[part]).back(40).to(49, spoken[part]).wait(132).back(140);
  reach(rightArm(parts), { 0: 'rest', 2: [37, 106], 4: [26, 89], 6: [27, 67] });
  // Her forearm then points at us, so the arm does not reach by itself.
  parts.rightArm.set(7, { skew: [-26.6, -23.4] }).wait(132);
  parts.rightForearm.set(7, { x: 74.3, y: 78.9, scaleY: 1.25, turn: 130 }).wait(132).poses({ 2: 6, 138: 1 });
  parts.rightHand.set(7, { x: 33, y: 36, turn: 144.7 }).poses({ 1: 10, 5: 8, 136: 10, 140: 0 });
  parts.rightHand
    .to(10, { turn: 131.7 })
    .to(20, { turn: 144.7 })
    .to(30, { turn: 131.7 })
    .to(40, { turn: 144.7 })
    .wait(132);
  reach(rightArm(parts), { 134: [27, 67], 136: [26, 89], 138: [37, 106], 140: 'rest' });
  return parts;
}
export const bodyBabynormalthink_L2 = talk(thinking(), {
  frames: 141,
  says: {
    balloon: tex007copy,
    pages: [{ page: 1, opens: [40, 49], closes: [132, 140] }],
    small: { x: 154.4, y: -100.4, scale: 0.235, mirror: true },
    large: { x: 287.1, y: -150.3, scale: 0.95 },
  },
  scripts: {
    54: plays('TalkSound', true),
    128: stops('TalkSound'),
    140: (baby, game) => {
      game.loopCnt1 = 0;
      ends('thinkDone')(baby, game);
    },
  },
});

/** She looks over at the sheep. */
function pitying() {
  const parts = figure(HAT, Eyefrontblinklookatsheep, 1);
  each(parts, CALM.moves, (part, how) => part.to(12, how));
  parts.mouth.poses({ ...inTurn([8, 1, 9, 1], [17, 23, 29, 36, 43, 49, 55, 62, 67, 73, 79, 86, 93]), 99: 1 });
  return parts;
}
export const bodyBabynormaltalknowatergiven = talk(pitying(), {
  frames: 100,
  says: {
    balloon: tex18,
    pages: [{ opens: [7, 17] }],
    small: { x: 158.7, y: -12.5, scale: [0.325, 0.358], mirror: true },
    large: { x: 278, y: -115.1, scale: [1.63, 1.79] },
  },
  scripts: { 17: plays('TalkSound', true), 99: ends('noWaterGiven') },
});

export const bodyBabynormalthanku_L2 = answering(
  { balloon: tex007copy, ...ABOVE_HER },
  'ThanksSound',
  'mirelSaidThanx',
);

/** She puts her hands together and asks. */
function asking() {
  const parts = figure(HAT, Eyefrontblinklookathat, 1);
  const leaning = tilt(6.2);
  for (const part of HEAD) parts[part].to(16, leaning[part]);
  const frames = [25, 31, 37, 43, 50, 56, 62, 68, 74, 80, 86, 92, 100, 106, 112, 118];
  parts.mouth.poses(inTurn([8, 6, 9, 1], frames));
  reach(rightArm(parts), { 0: 'rest', 16: [13, 74, 30] });
  reach(leftArm(parts), { 0: 'rest', 16: [-10, 70, -40] });
  parts.rightHand.poses({ 16: 1 });
  parts.leftHand.poses({ 16: 5 });
  for (const forearm of [parts.leftForearm, parts.rightForearm]) forearm.poses({ 8: 6 });
  return parts;
}
export const bodyBabytalktouncleclosehand = talk(asking(), {
  frames: 130,
  says: {
    balloon: tex12,
    pages: [{ opens: [11, 24] }],
    small: { x: 205.1, y: -43.6, scale: [0.361, 0.398], mirror: true },
    large: { x: 405.1, y: -65.2, scale: [1.81, 1.99] },
  },
});
