import { clip, type Layer, place } from '../clip.ts';
import { alike, each } from '../families.ts';
import { cowbucket, splash } from '../shared/water.ts';
import { mc_cowface, mc_cowface_1 } from './cow-parts.ts';
import { CLEAN, EATING_HEAD, eatingCow, MUDDY, nod } from './cow-standing.ts';
import { FULL, idleMachine, milkBucket } from './milking.ts';

// The cow leans forward, drinks from her bucket in three bursts of two draughts each, and stands up again.

/** Her bucket, where the yard's own stands. */
export const waterBucket = () => place(cowbucket, { x: -252.3, y: 118.2, scale: 2.734, held: 1 });

const BURSTS = [6, 51, 95];
const DIPS = BURSTS.flatMap((start) => [start, start + 21]);
const UP = 129;

/** The muzzle in the water, and lifted for a draught. */
const DIPPED = nod(-22.3, -71.6, 90.4);
const LIFTED = nod(-15.1, -78.5, 87.6);

const LEANING = {
  ...alike(nod(-16.4, -66, 61.9), ...EATING_HEAD),
  body: { x: 135.9, y: -13.3, pivot: [139.6, 5.4], scaleX: 1.06, turn: -7.7 },
} as const;
/** Her neck lowered, her front legs stretched ahead. */
export const BENT = {
  body: { x: -6.1, y: -9.2, pivot: [0, 0], scaleX: 0.97, skew: [0, -4] },
  nearShin: { x: -39, y: 151, pivot: [0, 0], scaleY: 1.12, skew: [-26.3, 0] },
  nearLeg: { x: -50, y: 98, pivot: [0, 0], scaleY: 1.01, skew: [4.6, 12.4] },
  farShin: { x: -71, y: 136, pivot: [0, 0], scaleY: 1.03, skew: [-13, 0] },
  farLeg: { x: -89.5, y: 83.4, pivot: [0, 0], scaleY: 1.03, skew: [-13, 0] },
  tail: { dx: -5.7 },
} as const;

function drinking(coat: number, face = mc_cowface_1, machine: readonly Layer[] = []) {
  const parts = eatingCow([6, UP - 1], coat, face);
  each(parts, LEANING, (part, how) => part.set(3, how));
  each(parts, BENT, (part, how) => part.set(6, how));
  for (const part of EATING_HEAD) {
    for (const start of BURSTS) {
      parts[part]
        .set(start, DIPPED)
        .to(start + 10, LIFTED)
        .to(start + 21, DIPPED)
        .to(start + 31, LIFTED);
    }
  }
  // She gets up as she leant down.
  for (const part of Object.values(parts)) part.wait(UP - 4);
  for (const leg of ['nearShin', 'nearLeg', 'farShin', 'farLeg', 'tail'] as const) parts[leg].back(UP - 3);
  each(parts, LEANING, (part, how) => part.set(UP - 3, how));
  for (const part of Object.values(parts)) part.wait(UP - 1).back(UP);
  parts.body.poses({ 3: coat + 6, 6: coat + 4, [UP - 3]: coat + 6, [UP]: coat });
  for (const dip of DIPS) parts.face.poses({ [dip]: 2, [dip + 10]: 1 });
  parts.face.poses({ [UP]: 0 });
  return clip({
    frames: 135,
    layers: [
      ...machine,
      place(splash, { x: -241.4, y: 76.1, scale: [0.74, 0.734], turn: 3.6, alpha: 0.699 }).during(
        ...DIPS.map((dip) => [dip, dip + 9] as const),
      ),
      ...Object.values(parts),
      waterBucket(),
    ],
  });
}

export const Mc_Cowdrinking = drinking(MUDDY);
export const Mc_Cowdrinkingwithnomud = drinking(CLEAN);
export const Mc_Cowdrinkingins3 = drinking(CLEAN, mc_cowface_1, [idleMachine()]);
export const Mc_Cowdrinkingins3withmilk = drinking(CLEAN, mc_cowface, [idleMachine(), milkBucket(FULL)]);
