import { clip, type Layer, Mask, type Placing, place } from '../clip.ts';
import { ends } from '../scripts.ts';
import { Eyefrontblink, Eyefrontblinklookatbottle01 } from '../shared/baby-eyes-front.ts';
import { figure, HANGING, restingLeg } from '../shared/baby-figure.ts';
import { boot01, Symbol1, Symbol6 } from '../shared/baby-leaves.ts';
import { DRESS, HEM } from './baby-outfits.ts';

// Mirel steps into her shoes, the left one first.

/** Up with one foot, down into the shoe and to rest; then the same with the other. */
const lift = <L extends Layer>(layer: L, first: Placing, second = first) =>
  layer.to(5, first).wait(9).back(14).wait(20).to(25, second).wait(30).back(35);

/** One leg as it steps into its shoe, in which it stands from the frame `shod`. */
function stepping(shod: number) {
  const { foot, shin, thigh } = restingLeg(1);
  foot.through({
    5: { x: -23.5, y: 194, turn: 8, scale: 1.32 },
    [shod]: { x: -49, y: 229, turn: 24, scale: 1.45, held: 5 },
    [shod + 5]: { x: -38, y: 219, turn: 22 },
  });
  shin
    .through({
      5: { x: -39, y: 146.4, skew: [-21, -25.1] },
      [shod]: { x: -38, y: 165, scaleY: 1.2, skew: [5, 0.9] },
    })
    .back(shod + 5);
  thigh
    .to(5, { dy: -11 })
    .wait(shod)
    .back(shod + 5);
  return clip({ frames: shod + 6, layers: [foot, shin, thigh] });
}

const shoes = {
  left: { x: -4.2, y: 219, scale: 0.752, turn: 1.5, pivot: [22.9, -29.2] },
  right: { x: 2.3, y: 219, scale: 0.752, mirror: true, turn: -1.5, pivot: [22.9, -29.2] },
} as const;

function steppingGirl() {
  const parts = figure(DRESS, Eyefrontblink, 1);
  const hem = new Mask(HEM);
  lift(hem, { dy: -2.2 });
  // She stretches: her frock goes up with her shoulders and still covers her knees.
  lift(parts.body.within(hem), { scaleY: 1.04 });
  lift(parts.face, { dx: 6.7, dy: -10.9, turn: 3.7 }, { dx: -8.4, dy: -9.6, turn: -4.7 });
  lift(parts.mouth, { dx: 1.6, dy: -11.2, turn: 3.7 }, { dx: -2.1, dy: -9.6, turn: -4.7 });
  const lookingDown = figure(DRESS, Eyefrontblinklookatbottle01, 1).eyes;
  for (const eyes of [parts.eyes, lookingDown])
    lift(eyes, { dx: 5, dy: -10.7, turn: 3.7 }, { dx: -6.4, dy: -9.9, turn: -4.7 });
  for (const part of ['leftHand', 'rightHand', 'leftForearm', 'rightForearm', 'leftArm', 'rightArm'] as const)
    lift(parts[part], { dy: -11 }, { dy: -10 });
  parts.eyes.during([0, 4], [35]);
  const upper = HANGING.flatMap((part) => (part === 'legs' ? [] : (parts[part] ?? [])));
  return [lookingDown.during([5, 34]), ...upper];
}

export const bodyBabywearingshoe = clip({
  frames: 36,
  layers: [
    ...steppingGirl(),
    place(boot01, shoes.left).during([0, 8]),
    place(boot01, shoes.right).during([0, 29]),
    place(stepping(10), { x: 0.7, mirror: true, held: 0 }).set(20, { once: 0 }),
    place(stepping(9), { once: 0 }),
    place(Symbol1, { x: -35.8, y: 253.5 }).during([0, 8]),
    place(Symbol6, { x: 33.6, y: 253.5 }).during([0, 29]),
  ],
  scripts: {
    35: ends('shoesDone'),
  },
});
