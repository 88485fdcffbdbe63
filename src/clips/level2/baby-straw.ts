import { clip, place } from '../clip.ts';
import { EYES, FAR_ARM, farArm, HEAD, nearArm, tilt, turned } from '../shared/baby-turned.ts';
import { reach } from '../shared/reach.ts';
import { straw } from './baby-props.ts';

/** Mirel holds out straw to the cow, who takes it in two bites, on frames 23 and 89. */
function feeding() {
  const baby = turned(EYES.plain, 0);
  const looking = turned(EYES.atUncle, 0);
  for (const eye of ['farEye', 'nearEye'] as const) {
    baby[eye].during([0, 5]);
    looking[eye].during([6]);
  }
  for (const part of HEAD)
    for (const layer of new Set([baby[part], looking[part]])) layer.away([6, 18], [93, 106], tilt(10.8)[part]);
  reach(nearArm(baby), {
    0: [-5.8, 99.2],
    6: [-5.8, 99.2],
    18: [-66, 34],
    93: [-66, 34],
    106: 'rest',
  });
  reach(farArm(baby), {
    0: [-73.7, 102.1],
    6: [-73.7, 102.1],
    18: [-104.6, 16.1],
    93: [-104.6, 16.1],
    106: 'rest',
  });
  baby.nearHand.poses({ 0: 3, 106: 0 });
  baby.farHand.poses({ 12: 1, 106: 14 });
  baby.mouth.poses({ 119: 1 });
  return clip({
    frames: 139,
    layers: [
      baby.nearHand,
      baby.nearForearm,
      place(straw, { x: -55.1, y: 103.6, turn: 9 })
        .wait(6)
        .to(18, { x: -128, y: -10, turn: 29.4 })
        .set(23, { x: -112, y: 5, scale: 0.65 })
        .during([0, 88]),
      looking.farEye,
      looking.nearEye,
      ...HEAD.map((part) => baby[part]),
      baby.nearArm,
      baby.dress,
      ...FAR_ARM.map((part) => baby[part]),
    ],
  });
}
export const bodyBaby34holdingstraw = feeding();
