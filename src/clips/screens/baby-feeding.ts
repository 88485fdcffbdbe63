import { clip, type Layer, type Placing, place } from '../clip.ts';
import { posed } from '../families.ts';
import { Eyefrontblink, Eyefrontblinklookatbottle01 } from '../shared/baby-eyes-front.ts';
import { figure, HAT } from '../shared/baby-figure.ts';
import { saucebowlcopy2 } from '../shared/farm-props.ts';
import { fghdfghdfgh } from '../shared/prop-leaves.ts';

/** Mirel takes a handful out of her bowl, throws it to the birds and bobs for joy. */
function feeding() {
  const { face, mouth, body, eyes, rightArm, leftArm, rightHand, leftHand, rightForearm, leftForearm } = posed(
    figure(HAT, Eyefrontblink, 1),
    {
      rightHand: { x: 36.7, y: 105.8, turn: 41.1 },
      rightForearm: { x: 67.3, y: 72.5, turn: 33.2 },
      leftHand: { x: -30.2, y: 89.2, turn: -73.6, held: 7 },
      leftForearm: { x: -67.8, y: 75.3, scaleY: 0.869, turn: -60.7 },
      leftArm: { skew: [12.9, 8.6] },
    },
  );
  // She looks into the bowl until the feed has left her hand.
  const lookingDown = figure(HAT, Eyefrontblinklookatbottle01, 1).eyes;
  const leaning = [
    [face, -4.3, -77.4],
    [lookingDown, 1, -53],
    [mouth, -2.9, -0.1],
  ] as const;
  for (const [part, x, y] of leaning) part.to(3, { x, y, turn: -2.5 }).back(10);

  const bowl = place(saucebowlcopy2, { x: 6.6, y: 102.8, scale: [0.629, 0.697] });

  leftHand
    .to(3, { x: -17.4, y: 92.3, turn: -41.6 })
    .to(6, { x: -30.8, y: 87.5, turn: -73.6 })
    .to(10, { x: -61.1, y: 117.3, turn: 6.9 })
    .wait(16)
    .to(18, { x: -52, y: 109.7, turn: -22.1 })
    .back(21)
    .poses({ 10: 2, 18: 0, 21: 7 });
  leftForearm
    .to(3, { x: -67.3, y: 77.2, scaleY: 1.14, turn: -64.7 })
    .to(6, { x: -68.3, y: 76.1, scaleY: 0.87 })
    .to(10, { x: -58.1, y: 78.9, turn: 15.8 })
    .wait(16)
    .back(21);
  leftArm
    .to(3, { skew: [10.6, 6.4] })
    .back(6)
    .to(10, { scaleY: 1.07 });

  const bob = (part: Layer, up: Placing, start = 16) => {
    part.wait(start);
    for (const peak of [21, 29, 37, 45]) if (peak > start) part.to(peak, up).back(peak + 4);
  };
  bob(face, { dx: 6.4, dy: -2.5, turn: 3.9 });
  bob(eyes, { dx: 4.7, dy: -2.2, turn: 3.9 });
  bob(mouth, { dx: 1.1, dy: -2.8, turn: 3.9 });
  bob(body, { scaleY: 1.01 });
  bob(bowl, { dy: -1.7, scaleY: 0.71 });
  bob(rightHand, { dy: -1.6 });
  bob(rightForearm, { dy: -2.3, dturn: -0.6 });
  bob(rightArm, { dy: -3.1, scaleY: 1.01 });
  bob(leftArm, { dy: -3.2, scaleY: 1.02 });
  // The arm that threw is only now back at the bowl.
  bob(leftForearm, { dy: -2.1, dturn: -0.5 }, 25);
  bob(leftHand, { dx: 0.6, dy: -2.5 }, 25);

  return clip({
    frames: 55,
    layers: [
      leftHand,
      place(fghdfghdfgh, { x: -58, y: 137, scale: 0.225 })
        .during([10])
        .wait(10)
        .to(19, { x: -24.3, y: 297.5, scale: 1 })
        .to(23, { y: 301.6, alpha: 0 }),
      rightHand,
      leftForearm,
      bowl,
      rightForearm,
      lookingDown.during([0, 15]),
      eyes.during([16]),
      mouth.poses({ 10: 7, 49: 1 }),
      face,
      body,
      rightArm,
      leftArm,
      place('_67', { x: -73.2, y: 209.8, scale: [0.594, 0.72] }),
    ],
  });
}
export const bodyBabythrowseedwel = feeding();
