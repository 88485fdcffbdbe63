import { clip, place } from '../clip.ts';
import { posed } from '../families.ts';
import { ends, lastPass } from '../scripts.ts';
import { Eyefrontblink } from '../shared/baby-eyes-front.ts';
import { figure, HEAD } from '../shared/baby-figure.ts';
import { Babyface1copy } from '../shared/baby-front.ts';
import { Symbol53 } from '../shared/baby-leaves.ts';
import { mc_apple_001copy } from '../shared/prop-leaves.ts';
import { SOFA } from './baby-outfits.ts';

// Mirel eats a slice of apple and drinks her milk on the sofa.

/** She bends down to the slice as it comes up, and chews when it has gone down again. */
function eating() {
  const parts = figure(SOFA, Eyefrontblink, 1);
  for (const part of HEAD) parts[part].to(9, { dy: 7.5 }).back(17);
  parts.mouth.poses({ 9: 9, 13: 8, 17: 1, 22: 8, 27: 1, 33: 8, 38: 1, 44: 8, 49: 1 });
  parts.body.to(9, { dy: 4.5, scaleY: 0.96 }).back(17);
  parts.rightForearm.to(9, { dy: 4.2, scaleY: 0.97 }).back(17);
  parts.rightHand.to(9, { dy: 2.8, scaleY: 0.97 }).back(17);
  parts.rightArm.to(9, { dy: 5.4, scaleY: 0.97 }).back(17);
  parts.leftArm.to(9, { x: -32.7, dy: 5.7, scaleY: 0.89, skew: [6.1, 13.8] }).back(17);
  parts.leftForearm
    .from({ x: -71.2, y: 72, turn: -48.2 })
    .to(4, { x: -67.4, y: 78.5, scaleY: 1.06, turn: -79.9 })
    .to(9, { x: -59.7, y: 82.6, scaleY: 1.15, turn: -118.3 })
    .to(13, { x: -66.8, y: 79.8, scaleY: 1.07, turn: -84 })
    .back(17);
  parts.leftHand
    .from({ x: -34.9, y: 100.2, turn: -83.3, held: 10 })
    .to(4, { x: -17.2, y: 80.8, turn: -102.8 })
    .to(9, { x: -16.2, y: 49.8, turn: -127.6 })
    .to(13, { x: -17.6, y: 78.4, turn: -105.3 })
    .back(17);
  const slice = place(mc_apple_001copy, {
    x: -23.2,
    y: 96.2,
    scale: [0.42, 0.42],
    mirror: true,
    turn: -73.9,
    pivot: [113.6, 7.7],
  })
    .to(4, { x: -10.8, y: 74 })
    .to(9, { x: -16.9, y: 34.3 })
    .to(13, { x: -11.4, y: 71.2 })
    .back(17);
  const { leftHand, rightHand, leftForearm, rightForearm, eyes, mouth, face, body, rightArm, leftArm } = parts;
  return [leftHand, slice, rightHand, leftForearm, rightForearm, eyes, mouth, face, body, rightArm, leftArm];
}

export const bodyBabyeatingapple = clip({
  frames: 50,
  layers: eating(),
  scripts: {
    13: (_, game) => {
      game.playSound('EatSound', true);
    },
    49: (meal, game) => {
      game.stopSound('EatSound');
      if (lastPass(meal, game, 3)) game.appleDone1();
    },
  },
});

const gripping = () => [place('_124', { x: 7, y: -26, scale: 0.363 }), place('_123', { x: -45, y: -24, scale: 0.345 })];
/** Her hands with the bottle, and without it. */
export const Symbol31 = clip({ layers: [...gripping(), place('_122', { x: -34, y: -41, scale: [0.591, 0.63] })] });
export const Symbol31copy = clip({ frames: 11, layers: gripping().map((grip) => grip.during([2, 9])) });

/** The bottle at her mouth. A gulp lifts her up to the sixth frame. */
function gulping() {
  const { eyes, mouth, body, rightForearm, leftForearm, rightArm, leftArm } = posed(figure(SOFA, Eyefrontblink, 8), {
    mouth: { scale: 1.063 },
    rightForearm: { x: 72.2, y: 77.6, scaleY: 1.187, turn: 142.7, held: 3 },
    leftForearm: { x: -75.7, y: 83.6, scaleY: 1.187, turn: -142.7, held: 3 },
    rightArm: { x: 38.4, y: 36.4, scaleY: 0.79, skew: [-26.3, -18.3] },
    leftArm: { x: -34.2, scaleY: 0.958, skew: [25.4, 13.8] },
  });
  return {
    eyes: eyes.to(6, { dy: -0.7 }),
    bottle: place(Symbol31, { x: -0.7, y: 25 }).to(6, { dy: -1.8 }),
    mouth: mouth.to(6, { scaleY: 0.99, dy: -2.2 }),
    chin: place(Symbol53, { x: -1.1, y: -41, pivot: [0, -33] }),
    face: place(Babyface1copy, { x: 0, y: -81.5, scale: 0.966, held: 0 }).to(6, { dy: -1 }),
    rightForearm: rightForearm.to(6, { dy: -2.4 }),
    leftForearm: leftForearm.to(6, { dy: -2.3 }),
    body: body.to(6, { dy: -0.7 }),
    rightArm: rightArm.to(6, { dy: -0.6 }),
    leftArm: leftArm.to(6, { dy: -0.8 }),
  };
}

export const bodyBabymilkdrinksitinsofa = clip({
  frames: 13,
  layers: Object.values(gulping()).map((part) => part.back(12)),
  scripts: {
    12: (gulp, game) => {
      if (!lastPass(gulp, game, 5)) return;
      game.stopSound('DrinkSound');
      game.currentStep.baby3.gotoAndStop('milk_remove');
    },
  },
});

/** After a last gulp the bottle sinks into her lap, and from there to the table. */
function lowering() {
  const { bottle, eyes, mouth, chin, face, rightForearm, leftForearm, body, rightArm, leftArm } = gulping();
  const lap = { x: -0.9, y: 75.8 };
  return [
    bottle.to(16, lap).during([0, 15]),
    place(Symbol31copy, { ...lap, once: 2 }).during([16]),
    place('_122', { x: -35, y: 34.8, scale: [0.591, 0.63] })
      .during([16])
      .wait(16)
      .to(23, { x: -72, y: 106, scale: 0.78 }),
    eyes,
    mouth.to(11, { dy: 0, scale: 0.97, held: 1 }),
    chin.to(6, { scaleY: 0.95 }).back(16),
    face.back(16),
    rightForearm.to(16, { x: 72.1, y: 84.1, scaleY: 0.76, skew: [104.1, -78.2] }),
    leftForearm.to(16, { x: -75.7, y: 83.5, scale: [1.04, 0.77], skew: [-91.2, -86.5] }),
    body.back(16),
    rightArm.to(16, { x: 35.7, y: 36.5, scaleY: 1, skew: [-21.6, -18.3] }),
    leftArm.to(16, { x: -34.9, y: 30.2, scaleY: 1, skew: [18.1, 13.8] }),
  ];
}

export const bodyBabymilkremovesitinsofa = clip({
  frames: 24,
  layers: lowering(),
  scripts: {
    23: ends('milkDone1'),
  },
});
