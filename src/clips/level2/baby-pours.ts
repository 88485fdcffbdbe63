import { clip, place } from '../clip.ts';
import { ends, stops } from '../scripts.ts';
import { EYES, FAR_ARM, farArm, HEAD, NEAR_ARM, nearArm, tilt, turned } from '../shared/baby-turned.ts';
import { reach } from '../shared/reach.ts';
import { Mc_Bucket002copy } from './props.ts';

/** The sheep pen's fence between her and the bucket. */
export const sheepkup = clip({ layers: [place('_232', { x: -133, y: -76, scale: 0.589 })] });

/** Mirel empties the bucket over the fence, and stands again as before. */
function pouring() {
  const baby = turned(EYES.plain, 0);
  for (const part of HEAD) baby[part].to(6, tilt(-2.2)[part]).to(32, tilt(-3.7)[part]).wait(39).back(46);
  reach(nearArm(baby), {
    0: [-32, 76.7, -18],
    6: [-32, 72.4, -18],
    32: [-32.5, 62.9, -25],
    39: [-32.5, 62.9, -25],
    46: 'rest',
  });
  reach(farArm(baby), { 0: [-100, 80.5], 32: [-99.6, 74.9], 39: [-99.6, 74.9], 46: 'rest' });
  baby.nearHand.poses({ 0: 13, 46: 0 });
  baby.farHand.poses({ 0: 7, 46: 14 });
  const bucket = place(Mc_Bucket002copy, { x: -87.5, y: 60.9, scale: 1.214, turn: -57.7, once: 9 })
    .during([0, 39])
    .to(6, { x: -87.7, y: 58.6, turn: -59.9, once: 15 })
    .to(32, { x: -89.5, y: 53.9, turn: -64.6 })
    .to(39, { alpha: 0 });
  const fence = place(sheepkup, { x: -233, y: 143.7, scale: 1.889 }).as('gate11');
  return clip({
    frames: 47,
    layers: [
      ...HEAD.map((part) => baby[part]),
      ...NEAR_ARM.map((part) => baby[part]),
      bucket,
      fence,
      baby.dress,
      ...FAR_ARM.map((part) => baby[part]),
    ],
    scripts: {
      32: stops('WaterPour'),
      46: ends('sheepBucektDone'),
    },
  });
}
export const bodyBaby34normalpour_water_in_bucket = pouring();
