import { clip, type Layer, Mask, place, rectangle } from '../clip.ts';
import { poses } from '../families.ts';
import { ends, heard } from '../scripts.ts';
import { Eyefrontblink, Eyefrontblinklookatbottle01 } from '../shared/baby-eyes-front.ts';
import { figure, HANGING, HAT, HEAD, leftArm, rightArm } from '../shared/baby-figure.ts';
import { drinking, eating, gripping } from '../shared/baby-meals.ts';
import { Symbol32copy } from '../shared/prop-leaves.ts';
import { type Path, reach } from '../shared/reach.ts';
import { breakfastTable } from './baby-breakfast.ts';
import { mashedbananabowlcopy, mashedbananabowlcopy2cvbff } from './table-props.ts';

// Mirel has breakfast: a banana, soup, and a bottle of water.

const BITTEN = [
  'M-20 34V-14Q-14-10-8-13Q-2-9 3-13Q9-9 20-14V34Z',
  'M-20 34V-8H-7Q-3-3 0-6Q4-2 8-8H20V34Z',
  'M-20 34V-6H-10L-7 0Q-3 4 0 1Q4 5 8 0L10-6H20V34Z',
];
const peeled = () => place('_427', { x: -18, y: -31, scale: 0.348 });
/** Whole, and after each bite. */
export const banana = poses(4, {
  0: peeled(),
  ...Object.fromEntries(BITTEN.map((left, i) => [i + 1, peeled().within(new Mask(left))])),
});

/** The less is left, the higher it has to go. */
const BITES = { 0: 0, 54: 14, 108: 19 };
export const bodyBabyeatingbanana = clip({
  frames: 170,
  layers: [
    breakfastTable(),
    ...eating(HAT, {
      food: place(banana, { x: -30, y: 56, scale: 0.9, turn: -9.3 }).poses({ 0: 0, 13: 1, 67: 2, 121: 3 }),
      rest: [-48, 78],
      bites: BITES,
      ends: 157,
    }),
  ],
  scripts: {
    ...heard(
      'EatSound',
      Object.keys(BITES).map((bite) => [Number(bite) + 17, Number(bite) + 49]),
    ),
    169: ends('bananaDone'),
  },
});

/** Her hands with the bottle, and as they let go of it. */
export const Symbol31copy2 = clip({ layers: [...gripping(), place('_426', { x: -35, y: -41, scale: 0.587 })] });
export const Symbol31copy3 = clip({
  frames: 11,
  layers: [...gripping(), place(Symbol32copy, { x: -0.7, alpha: 0.781 }).wait(2).to(9, { alpha: 0 })].map((layer) =>
    layer.during([2, 9]),
  ),
});

/** Her hands go where the bottle goes. */
function moving(right: Path, left: Path, bottle: Layer) {
  const parts = figure(HAT, Eyefrontblink, 1);
  reach(rightArm(parts), right);
  reach(leftArm(parts), left);
  const layers = [bottle, breakfastTable(), ...HANGING.flatMap((part) => parts[part] ?? [])];
  return place(clip({ frames: 24, layers }), { synched: 0 });
}
const gulps = clip({ frames: 13, layers: [breakfastTable(), ...drinking(HAT, Symbol31copy2)] });
const BOTTLE = { x: -33.3, y: 0, scale: [0.587, 0.289] } as const;

/** She lifts it to her mouth. */
const lifting = moving(
  { 0: 'rest', 5: [22, 48] },
  { 0: 'rest', 5: [-24, 48] },
  place('_416', { ...BOTTLE, y: 50 }).to(5, BOTTLE),
);
export const bodyBabywaterdrinkcopy = clip({
  frames: 13,
  layers: [lifting.during([0, 4]), place(gulps, { synched: 5 }).during([5])],
  scripts: {
    12: (gulp, game) => {
      gulp.stop();
      game.stopSound('DrinkSound');
      game.currentStep.baby1.gotoAndStop('remove_bottle');
    },
  },
});

/** She stands it where it was. */
const settingDown = moving(
  { 7: [22, 48], 11: [38, 76], 17: [90, 88], 18: [90, 88], 23: 'rest' },
  { 7: [-24, 48], 11: [-38, 78], 15: 'rest' },
  place('_416', BOTTLE)
    .wait(7)
    .to(11, { x: -12, y: 44, scale: [0.52, 0.35] })
    .to(17, { x: 71.2, y: 79.9, scale: 0.427 }),
);
export const bodyBabywaterremove = clip({
  frames: 24,
  layers: [place(gulps, { synched: 0 }).during([0, 6]), settingDown.from({ synched: 7 }).during([7])],
  scripts: { 23: ends('drinkHDone') },
});

const SPOONFULS = [0, 80, 160];
/** When she leaves the spoon in the bowl. */
const LEAVES = 226;

/** Into the bowl, to her mouth and back. */
function eatingSoup() {
  const parts = figure(HAT, Eyefrontblinklookatbottle01, 1);
  const { leftHand, rightHand, leftForearm, rightForearm, eyes, mouth, face, body, rightArm, leftArm: sleeve } = parts;
  const stands = { x: -10.2, y: 103.7, scale: 0.515, pivot: [-11.2, 5] } as const;
  const bowl = place(mashedbananabowlcopy, { ...stands, held: 0 });
  const emptyBowl = place(mashedbananabowlcopy2cvbff, { ...stands, held: 3 });
  const inSoup = new Mask(undefined);
  inSoup.outline(LEAVES - 5, rectangle(-150, -100, 300, 192));
  const way: Record<number, Path[number]> = {};
  const [empty, full] = [13, 14];
  leftHand.from({ held: empty });
  for (const [i, r] of SPOONFULS.entries()) {
    for (const part of HEAD)
      parts[part].away([r, r + 9], [r + 15, r + 21], { dy: 5 }).away([r + 21, r + 29], [r + 38, r + 47], { dy: 8.7 });
    for (const part of [rightHand, rightForearm]) part.away([r, r + 9], [r + 15, r + 21], { dy: 2.5 });
    body.away([r, r + 9], [r + 15, r + 21], { scaleY: 0.99 });
    mouth.poses({ [r + 29]: 8, [r + 38]: 1 });
    for (const chews of [47, 63])
      mouth
        .wait(r + chews)
        .to(r + chews + 8, { scaleX: 0.87 })
        .back(r + chews + 16);
    way[r] = way[r + 47] = [-36, 62, -43];
    way[r + 9] = [-33, 66, -25];
    way[r + 15] = [-30, 74, -25];
    way[r + 21] = [-36, 60, -50];
    way[r + 29] = way[r + 38] = [-26, 66, -116];
    leftHand.poses({ [r + 15]: full, [r + 38]: empty });
    inSoup.outline(r + 9, rectangle(-150, -100, 300, 192)).outline(r + 21, undefined);
    bowl.poses({ [r + 21]: i + 1 });
  }
  way[0] = way[LEAVES + 10] = 'rest';
  way[5] = way[LEAVES - 9] = [-36, 62, -43];
  way[LEAVES] = [-30, 74, -25];
  // At first and at last her hand is behind the table.
  const lowered = figure(HAT, Eyefrontblinklookatbottle01, 1);
  for (const her of [parts, lowered]) reach({ ...leftArm(her), steady: true }, way);
  const [raised, rests] = [
    [5, LEAVES - 1],
    [[0, 4], [LEAVES]],
  ] as const;
  const above = [leftHand.within(inSoup), leftForearm].map((part) => part.during(raised));
  const below = [lowered.leftHand, lowered.leftForearm].map((part) => part.during(...rests));
  const bowls = [bowl.during([0, LEAVES - 1]), emptyBowl.during([LEAVES])];
  const behind = [...below, rightHand, rightForearm, body, rightArm, sleeve];
  return [...above, eyes, mouth, face, ...bowls, breakfastTable(), ...behind];
}
export const bodyBabysoupeating = clip({
  frames: 240,
  layers: eatingSoup(),
  scripts: {
    ...heard(
      'EatSound1',
      SPOONFULS.map((spoonful) => [spoonful + 47, spoonful + 78]),
    ),
    239: ends('soupHDone'),
  },
});
