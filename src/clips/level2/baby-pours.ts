import { clip, place } from '../clip.ts';
import { ends } from '../scripts.ts';
import { EYES, HEAD, tilt, turned } from '../shared/baby-turned.ts';
import { waternormal_1 } from '../shared/water.ts';

/** The bucket that is emptied, frame by frame. */
export const Mc_Bucket002copy = clip({
  frames: 39,
  layers: [
    place('_202', { x: 41, y: -29, scale: [0.41, 0.411], mirror: true }),
    place(waternormal_1, { x: 0.3, y: -26, scale: [0.234, 0.201], turn: -1 })
      .during([0, 37])
      .to(9, { x: 2.3, y: -22, scale: [0.25, 0.201], turn: 18.2 })
      .to(18, { x: -9.5, y: -18.5, scale: [0.2, 0.16], turn: 33.6 })
      .to(28, { x: -20.1, y: -19.5, scale: [0.14, 0.11], turn: 49.2 })
      .to(37, { x: -28.6, y: -25.3, scale: [0.09, 0.07], turn: 63.2 }),
    place('_203', { x: -41, y: -47.5, scale: [0.407, 0.444] }),
  ],
});

/** The sheep pen's fence between her and the bucket. */
export const sheepkup = clip({ layers: [place('_232', { x: -133.3, y: -85.8, scale: 0.531 })] });

/** Mirel empties the bucket over the fence, and stands again as before. */
function pouring() {
  const { nearHand, nearForearm, nearArm, farHand, farForearm, farArm, dress, ...head } = turned(EYES.plain, 0);
  const [first, then] = [tilt(-2.2), tilt(-3.7)];
  for (const part of HEAD) head[part].to(6, first[part]).to(32, then[part]).wait(39).back(46);
  return clip({
    frames: 47,
    layers: [
      ...HEAD.map((part) => head[part]),
      nearHand
        .set(0, { x: -32, y: 76.7, skew: [77.1, -102.9] })
        .to(6, { y: 72.4 })
        .to(32, { x: -32.5, y: 62.9, skew: [70.2, -109.8] })
        .wait(39)
        .to(43, { x: 2.5, y: 103.8 })
        .back(46)
        .poses({ 0: 13, 46: 0 }),
      nearForearm
        .set(0, { x: 15.6, y: 82, skew: [86, -93.2] })
        .to(32, { skew: [100.4, -78.8] })
        .wait(39)
        .to(43, { x: 41, y: 79.6 })
        .back(46),
      nearArm
        .set(0, { x: 42.6, y: 36.2, skew: [41.5, -138.5] })
        .wait(39)
        .back(46),
      place(Mc_Bucket002copy, { x: -87.5, y: 60.9, scale: 1.214, turn: -57.7, once: 9 })
        .during([0, 39])
        .to(6, { x: -87.7, y: 58.6, turn: -59.9, once: 15 })
        .to(32, { x: -89.5, y: 53.9, turn: -64.6 })
        .to(39, { alpha: 0 }),
      place(sheepkup, { x: -233, y: 143.7, scale: 1.889 }).as('gate11'),
      dress,
      farHand
        .set(0, { x: -100, y: 80.5, skew: [60, -120] })
        .to(32, { x: -99.6, y: 74.9 })
        .wait(39)
        .back(46)
        .poses({ 0: 7, 46: 14 }),
      farForearm
        .set(0, { x: -59.3, y: 82.7, skew: [79.5, -99.7] })
        .wait(39)
        .back(46),
      farArm
        .set(0, { skew: [26.2, 20.6] })
        .wait(39)
        .back(46),
    ],
    scripts: {
      32: (_, game) => game.stopSound('WaterPour'),
      46: ends('sheepBucektDone'),
    },
  });
}
export const bodyBaby34normalpour_water_in_bucket = pouring();
