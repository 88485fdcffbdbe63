import { clip, place } from '../clip.ts';
import { ends, lastPass } from '../scripts.ts';
import { EGG } from '../shared/animal-leaves.ts';
import { Babyst4tensecopy, Eyefrontblinklookatbottle01, Eyefrontblinklookathat } from '../shared/baby-eyes-front.ts';
import { DRESSED, figure, HANGING, HAT, HEAD, leftArm, rightArm, tilt } from '../shared/baby-figure.ts';
import { throwingSeed } from '../shared/baby-throws-seed.ts';
import { Mc_eggbasket, saucebowlcopy6 } from '../shared/farm-props.ts';
import { reach } from '../shared/reach.ts';

// What Mirel does by the hen house, seen from the front.

/** The three eggs in her hand. */
export const egg02 = clip({
  layers: [
    place(EGG, { x: -14, y: 1, scale: 0.18, turn: -14 }),
    place(EGG, { x: 1, y: -6, scale: 0.17, turn: 5 }),
    place(EGG, { x: 14, y: 2, scale: 0.18, turn: 18 }),
  ],
});

/** Every throw calls a duckling out of the nest. */
export const bodyBabythrowseedst3 = throwingSeed(saucebowlcopy6, 'right', (_, game) => {
  const { duck, duck1, duck2, duck3, nest_d } = game.currentStep;
  const comes = (duckling: typeof duck) => {
    duckling.visible = true;
    duckling.gotoAndStop('walk_food');
  };
  switch (++game.loopCnt1) {
    case 1:
      duck.gotoAndStop('walk1');
      nest_d.d1.visible = false;
      return comes(duck1);
    case 2:
      nest_d.d2.visible = false;
      return comes(duck2);
    case 3:
      nest_d.gotoAndStop('normal01');
      return comes(duck3);
    case 4:
      game.woolDone();
  }
});

/** She throws up her hands, twice. */
function startled() {
  const parts = figure(HAT, Babyst4tensecopy, 5);
  for (const part of HEAD) parts[part].to(8, tilt(-3.5, 0, -4.5)[part]).back(17);
  parts.mouth.from({ scale: 1.063 });
  // She has just blinked.
  parts.eyes.from({ starts: 10 });
  for (const [arm, side] of [
    [leftArm(parts), -1],
    [rightArm(parts), 1],
  ] as const) {
    // Her arms are stretched when their elbows change sides.
    const aside = [90 * side, 102] as const;
    reach(arm, { 0: 'rest', 2: aside });
    reach(
      { ...arm, outward: side > 0 },
      { 2: aside, 5: [96 * side, 18], 8: [104 * side, 4], 14: [96 * side, 18], 16: aside },
    );
    reach(arm, { 16: aside, 17: 'rest' });
  }
  for (const hand of [parts.leftHand, parts.rightHand]) hand.poses({ 3: 1, 16: 0 });
  return clip({
    frames: 18,
    layers: HANGING.flatMap((part) => parts[part] ?? []),
    scripts: {
      17: (baby, game) => {
        if (lastPass(baby, game, 2)) game.mirelShocked();
      },
    },
  });
}
export const bodyBabygettingshocked = startled();

/** She lays the eggs into the basket beside her. */
function layingEggs() {
  const parts = figure(HAT, Eyefrontblinklookatbottle01, 1);
  for (const part of HEAD) parts[part].away([0, 11], [15, 25], tilt(-7, -36, 16)[part]);
  parts.body.away([0, 11], [15, 25], { skew: [-10, 0], scaleY: 0.93 });
  reach(leftArm(parts), {
    0: 'rest',
    11: [-110, 150, 0, 14, -36],
    15: [-110, 150, 0, 14, -36],
    25: 'rest',
  });
  reach(rightArm(parts), { 0: 'rest', 11: [25, 120, 0, 14, -36], 15: [25, 120, 0, 14, -36], 25: 'rest' });
  parts.leftHand.poses({ 0: 7, 11: 2, 18: 0 });
  // They come towards us.
  const eggs = place(egg02, { x: -55, y: 136, scale: 1.2 })
    .to(11, { x: -112, y: 174, scale: 1.35 })
    .to(14, { x: -147, y: 226, scale: 1.5 })
    .during([0, 14]);
  const basket = place(Mc_eggbasket, { x: -149.9, y: 234.9, scale: 1.721, held: 0 }).poses({ 15: 1 });
  return clip({
    frames: 26,
    layers: [
      parts.leftHand,
      eggs,
      basket,
      parts.rightHand,
      parts.leftForearm,
      parts.rightForearm,
      ...[...HEAD, ...DRESSED].flatMap((part) => parts[part] ?? []),
    ],
    scripts: {
      15: (_, game) => game.currentStep.basket2.gotoAndStop(1),
      25: ends('placedEgg'),
    },
  });
}
export const bodyBabykeepinginbasket = layingEggs();

/** Her arm raised, she calls her uncle. */
function calling() {
  const parts = figure(HAT, Eyefrontblinklookathat, 5);
  for (const part of HEAD) parts[part].set(0, tilt(8.2)[part]).to(7, tilt(12.1)[part]).to(15, tilt(8.2)[part]);
  reach({ ...leftArm(parts), outward: false }, { 0: [-92, 8], 7: [-98, 0], 15: [-92, 8] });
  parts.leftHand.poses({ 0: 3 });
  return clip({
    frames: 16,
    layers: HANGING.flatMap((part) => parts[part] ?? []),
  });
}
export const bodyBabycallinguncle = calling();
