import { clip, type Layer, type Placing, place } from '../clip.ts';
import { ends, plays, stops } from '../scripts.ts';
import { EYES, LEGS, turned } from '../shared/baby-turned.ts';
import { speech } from '../shared/balloon.ts';
import { swingbackpart, swingupperpart } from '../shared/prop-leaves.ts';
import { Symbol52 } from '../shared/scenery-leaves.ts';
import { tex02 } from './baby-balloons.ts';
import { housed } from './baby-by-doll-swing.ts';
import { Mc_Doll01 } from './doll.ts';

// Mirel lays her doll in its swing and says good night.

const LAST = 150;
const baby = { ...turned(EYES.atDoll, 0, false), ...housed() };
const awake = turned(EYES.plain, 0, false);

/** Her head, which she turns as one. */
const head = clip({
  frames: LAST + 1,
  layers: [
    ...[baby.farEye, baby.nearEye].map((eye) => eye.during([0, LAST - 1])),
    ...[awake.farEye, awake.nearEye].map((eye) => eye.during([LAST])),
    baby.hair,
    baby.mouth.poses({ 49: 4, 55: 1, 62: 0, 68: 4, 74: 1, 81: 0, 87: 4, 93: 1, 100: 0, 107: 4, 115: 1, 122: 0 }),
    baby.face,
  ],
});

/** She bends down to the swing and comes up again. */
const bending = (layer: Layer, down: Placing) => layer.away([0, 12], [18, 26], down);

const GESTURES = [49, 75, 101];
/** She raises her arm to talk and swings it out with every phrase. */
function gesturing(layer: Layer, raised: Placing, out: Placing = raised) {
  layer.wait(34).to(43, raised);
  for (const start of GESTURES)
    layer
      .wait(start)
      .to(start + 12, out)
      .to(start + 26, raised);
  return layer.wait(138);
}

export const _34keepingthedoll = clip({
  frames: LAST + 1,
  layers: [
    speech({
      balloon: tex02,
      pages: [{ opens: [38, 49], closes: [127, 137] }],
      small: { x: 148.4, y: -99.2, scale: 0.24 },
      large: { x: 231.5, y: -119.4, scale: 1.2 },
    }),
    place(swingupperpart, { x: -74.3, y: 256.7, scale: 1.003 }),
    gesturing(
      baby.nearHand
        .from({ x: 17.8, y: 103.6, skew: [29, -151], held: 16 })
        .to(12, { x: -13, y: 141, skew: [24, -156] })
        .wait(18)
        .to(26, { x: 43.5, y: 114.3, skew: [18.9, -161.1], held: 0 }),
      { x: 11.8, y: 99.3, skew: [67, -113] },
      { x: 9, y: 90.4, skew: [79.3, -100.7] },
    )
      .to(LAST, { x: 43.5, y: 114.3, skew: [18.9, -161.1] })
      .poses({ 43: 17, [LAST]: 0 }),
    gesturing(
      baby.nearForearm
        .from({ x: 61.6, y: 75.5, scaleY: 1.4, skew: [43.8, -135.4] })
        .to(12, { x: 40.4, y: 97.1, scaleY: 1.78, skew: [38, -141.2] })
        .wait(18)
        .to(26, { x: 56, y: 71.1, scaleY: 1.211, skew: [9.1, -170.1] }),
      { x: 54.5, y: 79.4, scaleY: 1.27, skew: [57.2, -122] },
      { skew: [69.4, -109.8] },
    ).to(LAST, { x: 56, y: 71.1, scaleY: 1.211, skew: [9.1, -170.1] }),
    place(Mc_Doll01, { x: -38.1, y: 84.3, scale: 0.9, turn: -19.8, synched: 0 })
      .to(12, { x: -69.7, y: 159.6, scale: 0.81, turn: -29 })
      .to(19, { x: -94.9, y: 246.6, scale: 0.73, turn: -59 }),
    baby.farHand
      .from({ x: -60.8, y: 82.8, skew: [11.7, -168.3], held: 4 })
      .to(12, { x: -82.4, y: 146 })
      .set(13, { x: -80.6, y: 154.3, skew: [0.7, -179.3], held: 14 })
      .wait(18)
      .to(26, { x: -62.2, y: 109.4 }),
    place(swingbackpart, { x: -96.5, y: 219.3, scale: 1.003 }),
    place(Symbol52, { x: -73.4, y: 314.1, scale: 1.528, mirror: true }),
    bending(place(head, { x: -1.4, y: -73.6, pivot: [-1.4, -73.6], synched: 0 }), { x: -44.5, y: -42.3, turn: -18.2 })
      .wait(34)
      .to(43, { x: -6.6, y: -70.5, turn: -3.9 })
      .wait(138)
      .back(LAST),
    bending(baby.dress, { x: -5.7, y: 131.5, skew: [-6.9, -7.4] }),
    gesturing(bending(baby.nearArm, { x: 14.6, y: 47.5, scaleY: 1.4 }), { skew: [-9.2, 170.8] }).back(LAST),
    bending(baby.torso, { x: 10, y: 146.6, dturn: -8.5 }),
    baby.farForearm
      .from({ x: -40.6, y: 78.6, scaleY: 0.665, skew: [57, -122.2] })
      .to(12, { x: -51.9, y: 116.9, scaleY: 1.16, skew: [28, -151.2] })
      .wait(18)
      .to(26, { x: -41, y: 77.9, scaleY: 0.973, skew: [28.5, -150.7] }),
    bending(baby.farArm, { x: -56, y: 62.1, scaleY: 1.45, dturn: -7.6 }),
    ...LEGS.map((part) => baby[part]),
  ],
  scripts: {
    50: plays('TalkSound', true),
    127: stops('TalkSound'),
    [LAST]: ends('keptDoll'),
  },
});
