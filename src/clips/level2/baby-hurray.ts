import { clip, place } from '../clip.ts';
import { ends } from '../scripts.ts';
import { EYES, FEET, farArm, nearArm, ORDER, turned } from '../shared/baby-turned.ts';
import { reach } from '../shared/reach.ts';
import { Symbol65 } from '../shared/scenery-leaves.ts';

const LAST = 33;

/** Mirel throws up her arms. An elbow can only turn over while the arm is straight. */
function cheering() {
  const baby = turned(EYES.atUncle, 1);
  const [near, far] = [nearArm(baby), farArm(baby)];
  reach(near, { 0: 'rest', 3: [90, 102] });
  reach({ ...near, outward: true }, { 3: [90, 102], 6: [100, 26], 17: [100, -34], 26: [100, 26], 30: [90, 102] });
  reach(near, { 30: [90, 102], [LAST]: 'rest' });
  reach(far, { 0: 'rest', 6: [-89, 11.5], 17: [-103, -32], 26: [-89, 11.5], [LAST]: 'rest' });
  baby.nearHand.poses({ 3: 9, 30: 0 });
  baby.farHand.poses({ 3: 1, 30: 14 });
  return clip({ frames: LAST + 1, layers: ORDER.map((part) => baby[part]) });
}

/** She jumps for joy. */
export const bodyBaby34hurraytalk = clip({
  frames: LAST + 1,
  layers: [
    place(cheering(), { x: FEET[0], y: FEET[1], pivot: FEET, synched: 0 })
      .to(5, { scaleY: 0.9 })
      .to(9, { scaleY: 1 })
      .to(17, { dy: -58 })
      .to(26, { dy: 0 })
      .to(30, { scaleY: 0.9 })
      .to(LAST, { scaleY: 1 }),
    place(Symbol65, { x: -1.2, y: 232.6 }).wait(9).to(17, { scale: 0.58 }).to(26, { scale: 1 }),
  ],
  scripts: { [LAST]: ends('hurrayDone') },
});
