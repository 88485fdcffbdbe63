import { posed } from '../families.ts';
import { lastPass } from '../scripts.ts';
import { Eyefrontblink, Eyefrontblinklookatuncle } from '../shared/baby-eyes-front.ts';
import { body, type Change, type Mood } from '../shared/baby-figure.ts';
import { CALM, CLAPPING, CRYING, LAUGHING, SOBBING, TENSE, WATCHING } from '../shared/baby-moods.ts';
import { SOFA } from './baby-outfits.ts';

// Mirel's moods on the sofa.

/** Her frock rises with her. */
const seated = (mood: Mood, up: number, change: Change = {}) =>
  body(mood, SOFA, { ...change, moves: { body: { dy: -up, scaleY: 1 } } });

export const bodyBabynormalsitinsofa = seated(CALM, 0.5);
export const bodyBabynormallookatuncle_1 = seated(CALM, 0.5, { eyes: Eyefrontblinklookatuncle });
export const bodyBabycrysitinsofa = body(CRYING, SOFA, { quick: { ...CRYING.quick, body: { dy: -1.2 } } });
export const bodyBabysitinsofa = seated(LAUGHING, 1.9);
export const bodyBabyhappysitinsofa = seated(WATCHING, 1.2);
export const bodyBabywatchtensesitinsofa = seated(TENSE, 1.2);
export const bodyBabysobbingsitinsofa = seated(SOBBING, 2.4);
export const bodyBabyclapingsitinsofa = seated(CLAPPING, 1.2);

/** Both arms up in the air. */
const CHEERING: Mood = {
  eyes: Eyefrontblink,
  mouth: 7,
  beats: [6, 12],
  pose: (figure) =>
    posed(figure, {
      mouth: { scaleY: 0.82 },
      rightHand: { x: 96.8, y: 14.9, turn: 166.7, held: 2 },
      leftHand: { x: -98.7, y: 16.7, turn: -168.7, held: 2 },
      rightForearm: { x: 73.6, y: 58.4, skew: [-143, -143] },
      leftForearm: { x: -80.5, y: 61.5, skew: [149.4, -30.6] },
      rightArm: { x: 33.5, y: 48.6, skew: [-73.3, -70] },
      leftArm: { x: -33.6, y: 46.3, skew: [67.1, 62.9] },
    }),
  moves: {
    rightHand: { x: 102.5, y: 4.1, dturn: 5.3, scaleY: 1.02 },
    leftHand: { x: -101.8, y: 4.8, dturn: -4.3, scaleY: 1.02 },
    rightForearm: { x: 75.3, y: 46.1, dturn: 5 },
    leftForearm: { x: -77.6, y: 48.1, dturn: -7.5 },
    rightArm: { x: 35.4, y: 52, skew: [-91.2, -88.5] },
    leftArm: { x: -35.1, y: 51.2, skew: [86.7, 83.1] },
    face: { dturn: 3.2, dx: 5.9, dy: -4.6 },
    eyes: { dturn: 3.2, dx: 4.4, dy: -4 },
    mouth: { dturn: 3.2, dx: 1.5, dy: -3.5, scaleY: 0.9 },
  },
};

export const bodyBabynormalsitinsofa_hurray = seated(CHEERING, 2, {
  scripts: {
    12: (cheer, game) => {
      if (lastPass(cheer, game, 3)) game.mirelHurray();
    },
  },
});
