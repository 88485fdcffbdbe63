import type { Definition } from '../../stage/index.ts';
import { clip, place } from '../clip.ts';
import { ends } from '../scripts.ts';
import { Mc_Bucket002copy2 } from '../shared/prop-leaves.ts';
import { mc_uncleeyeblinkclosemirel } from '../shared/uncle-face.ts';
import { mc_unclestandnormal, mc_unclestandtense } from '../shared/uncle-standing.ts';
import { stepping, workingUncle } from '../shared/uncle-working.ts';

// The uncle carries the bucket for the milk.

const bucket = () => place(Mc_Bucket002copy2, { x: -39.5, y: 46.2, scale: 0.64 });

const carrying = (mood: Definition) =>
  clip({ frames: 30, layers: [place(mood, { synched: 0 }), bucket().to(14, { dy: -0.5 }).back(29)] });
export const mc_unclestandnormalwithbucket = carrying(mc_unclestandnormal);
export const mc_unclestandtensewithbucket = carrying(mc_unclestandtense);

/** The cow has the bucket from this frame on. */
const STANDS = 14;

const puttingDown = workingUncle({
  frames: 25,
  right: { 0: 'rest', 9: [26, -12, 0, 5, -40], [STANDS]: [26, -12, 0, 5, -40], 22: 'rest' },
  left: { 0: 'rest', 9: [-84, 12, 0, 39, -31], [STANDS]: [-84, 16, 0, 39, -31], 22: 'rest' },
  carries: [bucket().during([0, STANDS - 1])],
  looks: [mc_uncleeyeblinkclosemirel, 7, 18],
  bends: { 0: 0, 9: -30, [STANDS]: -30, 22: 0 },
});

/** He steps up to the cow, bends down and puts the bucket under her. */
export const mc_unclekeepingbucket = clip({
  frames: 25,
  layers: stepping(puttingDown, { to: { x: -43, y: 146 }, frames: [9, STANDS, 22] }),
  scripts: {
    [STANDS]: (_, game) => game.currentStep.cow.gotoAndStop('machine_bucket'),
    24: ends('putBucketC'),
  },
});
