import { clip, place } from '../clip.ts';
import { ends, lastPass, plays } from '../scripts.ts';
import { Eyefrontblink } from '../shared/baby-eyes-front.ts';
import { figure, HANGING, leftArm, rightArm } from '../shared/baby-figure.ts';
import { drinking, eating, gripping } from '../shared/baby-meals.ts';
import { mc_apple_001copy } from '../shared/prop-leaves.ts';
import { reach } from '../shared/reach.ts';
import { SOFA } from './baby-outfits.ts';

// Mirel eats a slice of apple and drinks her milk on the sofa.

export const bodyBabyeatingapple = clip({
  frames: 50,
  layers: eating(SOFA, {
    food: place(mc_apple_001copy, {
      x: -23.2,
      y: 96.2,
      scale: 0.42,
      mirror: true,
      turn: -73.9,
      pivot: [113.6, 7.7],
    }),
    rest: [-35, 100],
    bites: { 0: 0 },
  }),
  scripts: {
    13: plays('EatSound', true),
    49: (meal, game) => {
      game.stopSound('EatSound');
      if (lastPass(meal, game, 3)) game.appleDone1();
    },
  },
});

/** Her hands with the bottle, and without it. */
export const Symbol31 = clip({ layers: [...gripping(), place('_122', { x: -34, y: -41, scale: [0.591, 0.63] })] });
export const Symbol31copy = clip({ frames: 11, layers: gripping().map((grip) => grip.during([2, 9])) });

export const bodyBabymilkdrinksitinsofa = clip({
  frames: 13,
  layers: drinking(SOFA, Symbol31),
  scripts: {
    12: (gulp, game) => {
      if (!lastPass(gulp, game, 5)) return;
      game.stopSound('DrinkSound');
      game.currentStep.baby3.gotoAndStop('milk_remove');
    },
  },
});

/** From her mouth she stands the bottle on the table. */
function settingDown() {
  const parts = figure(SOFA, Eyefrontblink, 1);
  reach(leftArm(parts), { 7: [-24, 48], 14: [-24, 90], 20: [-57, 118], 23: 'rest' });
  reach(rightArm(parts), { 7: [22, 48], 14: [22, 90], 20: [8, 118], 23: 'rest' });
  const bottle = place('_122', { x: -35, y: -16, scale: [0.591, 0.63] })
    .wait(7)
    .to(14, { y: 26 })
    .to(20, { x: -72, y: 106, scale: 0.78 });
  return clip({ frames: 24, layers: [bottle, ...HANGING.flatMap((part) => parts[part] ?? [])] });
}

export const bodyBabymilkremovesitinsofa = clip({
  frames: 24,
  layers: [
    place(bodyBabymilkdrinksitinsofa, { synched: 0 }).during([0, 6]),
    place(settingDown(), { synched: 7 }).during([7]),
  ],
  scripts: {
    23: ends('milkDone1'),
  },
});
