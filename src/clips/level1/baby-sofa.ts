import { posed } from '../families.ts';
import { lastPass } from '../scripts.ts';
import { Eyefrontblink, Eyefrontblinklookatuncle } from '../shared/baby-eyes-front.ts';
import { body, type Change, leftArm, type Mood, rightArm } from '../shared/baby-figure.ts';
import { CALM, CLAPPING, CRYING, LAUGHING, SOBBING, TENSE, WATCHING } from '../shared/baby-moods.ts';
import { reach } from '../shared/reach.ts';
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
  pose(figure) {
    posed(figure, { mouth: { scaleY: 0.82 }, rightHand: { held: 2 }, leftHand: { held: 2 } });
    reach({ ...rightArm(figure), outward: true }, { 0: [97, 16], 6: [102, 4], 12: [97, 16] });
    reach({ ...leftArm(figure), outward: false }, { 0: [-97, 16], 6: [-102, 4], 12: [-97, 16] });
    return figure;
  },
  moves: {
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
