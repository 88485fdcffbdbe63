import { type Moves, posed, rise, swaying } from '../families.ts';
import { crying, EYES, type Eyes, LEANING, ORDER, SHAKING, tilt, turned } from '../shared/baby-turned.ts';

// Mirel in her hat, turned to the left, beside the pens: one endless loop a mood.

const ARMS = ['nearHand', 'nearForearm', 'nearArm', 'farHand', 'farForearm', 'farArm'] as const;

const SWAY = {
  ...LEANING,
  ...rise(0.5, 'nearHand', 'nearForearm', 'nearArm', 'farArm'),
  ...rise(1, 'farHand', 'farForearm'),
};

export const bodyBaby34normal = swaying(turned(EYES.plain, 0), ORDER, [11, 23], SWAY);

/** Her head rocks between him and where it sways to. */
export const bodyBaby34normallookatuncle = swaying(posed(turned(EYES.atUncle, 0), tilt(5.5)), ORDER, [11, 23], {
  ...SWAY,
  ...tilt(-3.5),
});

/** She opens her mouth wider, breathes in and moves her head. */
function breathing(
  eyes: Eyes,
  lips: number,
  beats: readonly [number, number],
  up: number,
  more: Moves<(typeof ORDER)[number]>,
) {
  const parts = posed(turned(eyes, lips), { mouth: { scale: [1.403, 1.232] } });
  return swaying(parts, ORDER, beats, { dress: { scaleY: 1.01 }, ...rise(up, ...ARMS), ...more });
}
export const bodyBaby34normalwatch = breathing(EYES.watching, 1, [12, 24], 1.8, tilt(1, 0, -2));
export const bodyBaby34laugh = breathing(EYES.plain, 1, [6, 12], 2.5, tilt(3.2, 0.7, -2.9));
export const bodyBaby34sobing = breathing(EYES.sobbing, 3, [12, 24], 2.1, tilt(2.4, 3.2, -3.5));

export const bodyBaby34cry = swaying(crying(), ORDER, [4, 8], SHAKING);
