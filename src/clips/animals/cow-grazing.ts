import { clip, type Layer, place } from '../clip.ts';
import { alike, each } from '../families.ts';
import { ends } from '../scripts.ts';
import { grass2frgggh } from '../shared/scenery-leaves.ts';
import { BENT, waterBucket } from './cow-drinking.ts';
import { CLEAN, EATING_HEAD, eatingCow, MUDDY, nod } from './cow-standing.ts';
import { idleMachine } from './milking.ts';

const MOUTH = { x: -141, y: -70 };
const BITE = nod(-21.2, -80.6, 67.7);

/** The cow with something in her mouth. */
const eating = (parts: ReturnType<typeof eatingCow>, food: Layer) =>
  Object.values(parts).flatMap((part) => (part === parts.face ? [food, part] : part));

/** She takes two mouthfuls of the straw that Mirel holds out to her. */
function eatingStraw() {
  const parts = eatingCow([0, 139], MUDDY);
  const straw = place('_309', { ...MOUTH, pivot: [132, 44] }).during([23, 65], [89, 131]);
  parts.face.from({ held: 1 });
  for (const down of [19, 85]) {
    const up = down + 7;
    each(parts, { ...alike(BITE, ...EATING_HEAD), ...BENT }, (part, how) =>
      part
        .set(down, how)
        .wait(up - 1)
        .back(up),
    );
    parts.body.poses({ [down]: MUDDY + 4, [up]: MUDDY });
    for (const bite of [4, 11, 22, 33, 45]) parts.face.poses({ [down + bite]: 0 });
    for (const open of [7, 17, 28, 39, 51]) parts.face.poses({ [down + open]: 1 });
    straw
      .set(down + 4, { ...BITE, scale: 0.5 })
      .set(up, { ...nod(0, 0, 0), scale: 0.45 })
      .set(down + 22, { scale: 0.38 })
      .set(down + 33, { scale: [0.3, 0.26] });
  }
  return clip({
    frames: 140,
    layers: eating(parts, straw),
    scripts: { 139: ends('grassEatDone') },
  });
}
export const Mc_Coweatinggrass = eatingStraw();

const PULLS = nod(-45.7, -13.2, 158.2);
const LIFTS = nod(-16.4, -29.5, 65.7);
/** The rest of her, while her muzzle is on the ground. */
const BOWED = {
  ...BENT,
  nearLeg: { ...BENT.nearLeg, y: 112, scaleY: 0.55 },
  body: { x: -15, y: 31.6, scale: [1.1, 0.94], skew: [-10, -24.6] },
  hindLeg: { skew: [-4.9, 0] },
  farHindLeg: { skew: [-7.1, 0] },
  udder: { skew: [0, -6.1] },
  tail: { turn: -4, scaleY: 0.83 },
} as const;
/** How wide the tuft still is. */
const CHEWED = { 30: 0.24, 43: 0.21, 49: 0.18, 56: 0.15, 62: 0.11, 69: 0.09 };

/** She pulls up a tuft of grass and chews it. */
function grazing() {
  const parts = eatingCow([11, 18], CLEAN);
  for (const part of EATING_HEAD) {
    parts[part]
      .set(3, nod(-16.4, -59.5, 65.7))
      .to(11, PULLS)
      .to(19, LIFTS)
      .back(24);
  }
  parts.body.set(3, { x: -5.4, y: 0.3, scale: [1.05, 1.01], skew: [1, -7.7] });
  each(parts, BOWED, (part, how) => part.wait(3).to(11, how).back(19));
  parts.body
    .to(19, { x: 5.9, y: -1.2, scale: [0.97, 1.01], skew: [1, -7.7] })
    .set(21, { x: -0.7, y: -18.8, scale: 1, skew: [0, 0] })
    .set(23, { x: -3, y: -12.8, turn: -2.7 })
    .back(24)
    .poses({ 3: CLEAN + 6, 21: 8, 22: 9, 23: CLEAN });
  parts.face.poses({ 30: 1, 36: 0, 43: 1, 49: 0, 56: 1, 62: 0, 69: 1 });
  const tuft = place(grass2frgggh, { ...MOUTH, scale: [0.25, 0.55], flip: true, pivot: [-15, 20] })
    .during([11, 69])
    .set(11, PULLS)
    .to(19, LIFTS)
    .back(24);
  for (const [frame, wide] of Object.entries(CHEWED)) tuft.set(Number(frame), { scale: [wide, 2.2 * wide] });
  return clip({ frames: 101, layers: [idleMachine(), ...eating(parts, tuft), waterBucket()] });
}
export const Mc_Cowgrasseat = grazing();
