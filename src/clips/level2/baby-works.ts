import { clip, place } from '../clip.ts';
import { ends, heard, lastPass } from '../scripts.ts';
import { Eyefrontblinklookatbottle01 } from '../shared/baby-eyes-front.ts';
import { figure, HAT, HEAD, leftArm, rightArm, tilt } from '../shared/baby-figure.ts';
import { throwingSeed } from '../shared/baby-throws-seed.ts';
import { saucebowlcopy2 } from '../shared/farm-props.ts';
import { Mc_gardenshovelcopy } from '../shared/prop-leaves.ts';
import { reach } from '../shared/reach.ts';
import { bushes, bushescopy } from './baby-props.ts';

// Mirel works in the yard, seen from the front.

/** Twice. */
export const bodyBabythrowseed = throwingSeed(saucebowlcopy2, 'left', (baby, game) => {
  if (lastPass(baby, game, 2)) game.seedDone();
  else {
    game.currentStep.seed.visible = true;
    game.henShow = true;
  }
});

/** Where the end of the shovel's handle is, and how far it leans. */
type Held = readonly [x: number, y: number, turn: number];
const UPRIGHT: Held = [20, 35, 15];
type Stroke = readonly [start: number, there: number, pull: number, back: number, end: number];
/** She bends and pushes the blade out, each time to another side, pulls it back and stands a while. */
const STROKES: readonly { frames: Stroke; out: Held }[] = [
  { frames: [0, 7, 11, 26, 32], out: [5, 112, 38] },
  { frames: [32, 39, 44, 59, 65], out: [5, 112, 10] },
  { frames: [65, 72, 77, 92, 103], out: [5, 112, -18] },
];

/** A wrist on the handle, so far from its end. */
const gripping = ([x, y, turn]: Held, along: number) => {
  const angle = (turn * Math.PI) / 180;
  return [x - along * Math.sin(angle), y + along * Math.cos(angle), 0, y > 100 ? 23 : 0] as const;
};

function shovelling() {
  const parts = figure(HAT, Eyefrontblinklookatbottle01, 1);
  const shovel = place(Mc_gardenshovelcopy, { scale: 2.4, pivot: [0, -61] });
  const holds: Record<number, Held> = {};
  const [bent, up] = [tilt(0, 0, 42.6), tilt(-4.2)];
  for (const { frames, out } of STROKES) {
    const [start, there, pull, back, end] = frames;
    Object.assign(holds, { [start]: UPRIGHT, [there]: out, [pull]: out, [back]: UPRIGHT, [end]: UPRIGHT });
    for (const part of HEAD) parts[part].to(there, bent[part]).wait(pull).to(back, up[part]).wait(end);
    parts.body.to(there, { scaleY: 0.9 }).wait(pull).back(back).wait(end);
  }
  for (const part of HEAD) parts[part].back(111);
  for (const [frame, [x, y, turn]] of Object.entries(holds)) shovel.to(Number(frame), { x, y, turn });
  shovel.to(111, { alpha: 0 });
  const grips = (along: number) =>
    Object.fromEntries(Object.entries(holds).map(([frame, held]) => [frame, gripping(held, along)]));
  reach(leftArm(parts), { ...grips(75), 111: 'rest' });
  reach(rightArm(parts), { ...grips(20), 111: 'rest' });
  for (const hand of [parts.leftHand, parts.rightHand]) hand.poses({ 0: 4, 111: 0 });
  for (const forearm of [parts.leftForearm, parts.rightForearm]) forearm.poses({ 0: 6, 111: 1 });
  return clip({
    frames: 112,
    layers: [
      parts.leftHand,
      parts.rightHand,
      shovel,
      parts.leftForearm,
      parts.rightForearm,
      ...HEAD.map((part) => parts[part]),
      parts.leftArm,
      parts.rightArm,
      parts.body,
      place(bushes, { x: -26.2, y: 373.7, once: 0 }).during([0, 91]),
      place(bushescopy, { x: -26.2, y: 373.7 }).during([92, 103]).wait(92).to(103, { alpha: 0 }),
    ],
    scripts: {
      ...heard(
        'BroomSound',
        STROKES.map(({ frames: [, , pull, , end] }) => [pull, end]),
        true,
      ),
      111: ends('grassCleaned'),
    },
  });
}
export const bodyBabyremovedirtygrass = shovelling();
