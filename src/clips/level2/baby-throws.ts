import { clip, type Placing, place } from '../clip.ts';
import { ends } from '../scripts.ts';
import { DRESSED, dressed, EYES, HEAD, nearArm, tilt } from '../shared/baby-turned.ts';
import { APPLEDSDSDScopy } from '../shared/prop-leaves.ts';
import { reach } from '../shared/reach.ts';

type Flight = readonly [held: Placing, leaves: Placing, above: Placing, lies: Placing];

/** Out of her hand, through the air, and where the apples of the yard lie afterwards. */
const FLIGHTS: readonly Flight[] = [
  [
    { x: -3.4, y: 79.8, turn: -6 },
    { x: -54.7, y: 57.3, turn: 7.7 },
    { x: -158.3, y: 51.1 },
    { x: -178, y: 138.6, turn: -12 },
  ],
  [
    { x: -16.3, y: 73.7, turn: -51.7 },
    { x: -65.8, y: 48.3, turn: -38 },
    { x: -195.3, y: 16.8 },
    { x: -251.5, y: 152.7, turn: -53.2 },
  ],
  [
    { x: 5.3, y: 71.6, turn: 0 },
    { x: -44.4, y: 51.4, turn: 13.8 },
    { x: -137.1, y: 14.1 },
    { x: -230, y: 68.1, turn: -30.5 },
  ],
];

/** Mirel throws three apples to the pig. */
function throwing() {
  const baby = dressed(EYES.plain, 0);
  for (const part of HEAD) baby[part].away([0, 5], [18, 25], tilt(6.8, -7, -4)[part]);
  reach(nearArm(baby), {
    0: [17.3, 86.7],
    5: [-48, 62],
    9: [-56, 50],
    18: [-56, 50],
    25: 'rest',
  });
  baby.nearHand.poses({ 5: 6, 25: 0 });
  baby.mouth.poses({ 5: 1, 25: 0 });
  const apples = FLIGHTS.map(([held, leaves, above, lies]) =>
    place(APPLEDSDSDScopy, { ...held, scale: 0.922 })
      .to(5, leaves)
      .to(9, above)
      .to(14, lies),
  );
  const { nearHand, ...others } = baby;
  const behind = DRESSED.filter((part) => part !== 'nearHand');
  return clip({
    frames: 26,
    layers: [nearHand, ...apples, ...behind.map((part) => others[part])],
    scripts: { 25: ends('appleThrown') },
  });
}
export const bodyBaby34Throw_apple_L2 = throwing();
