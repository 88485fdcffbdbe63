import { clip, place } from '../clip.ts';
import { posed, swaying } from '../families.ts';
import { PRISTORYBOOK } from '../shared/prop-leaves.ts';
import { uncleEyes } from '../shared/uncle-face.ts';
import { UNCLEEYEBALL } from '../shared/uncle-leaves.ts';
import { CALM, HEAD, IMPATIENT, LAUGHING, sitting, sittingUncle } from '../shared/uncle-sitting.ts';

// The uncle on the sofa with nothing to eat: calm, impatient, laughing, reading.

export const Mc_Unclenormal = sitting(CALM);
export const Mc_Uncletense = sitting(IMPATIENT);
export const Mc_Unclelaugh = sitting(LAUGHING);

export const eyeball01 = clip({
  layers: [
    place(UNCLEEYEBALL, { x: 13.7, y: 1.2, scale: 0.913, turn: 7.7 }),
    place(UNCLEEYEBALL, { x: -13.7, y: -1.1, scale: 0.913, turn: 7.7 }),
  ],
});

/** His eyes go along a line of print, blink and begin the next one. */
export const mc_unclereadingpaperblink = uncleEyes(
  [place(eyeball01, { x: -1.3, y: 4.9 }).to(26, { x: 1.1, y: 4.7 }).set(39, { x: -1.9, y: 4.9 }).to(52, { x: -1.3 })],
  { frames: 54, blink: [32, 35, 39] },
);

/** He looks up from the magazine and down again. */
export const Mc_Unclereadingmagazine = swaying(
  {
    ...posed(sittingUncle(mc_unclereadingpaperblink), {
      eyes: { x: -13.3, y: -145.9, turn: 5.9 },
      mouth: { x: -18.9, y: -120.9, turn: 5.9 },
      face: { x: -15, y: -152, turn: 5.9 },
      rightForearm: { x: -98.8, y: -21.5, scale: [0.996, 0.706], skew: [-89, -97.6], pivot: [-5.9, -39.6] },
      rightPalm: { x: -56.2, y: -43.7, scale: [0.805, 0.857], skew: [-84.7, -84.4], pivot: [-7.3, -18.9], held: 1 },
      leftPalm: { x: 100.9, y: -58.2, skew: [128.6, -51.4], pivot: [-14.2, -10.9], held: 1 },
      leftForearm: { x: 40.1, y: -11.7, turn: -83.5, pivot: [-29.4, -30.9] },
      leftArm: { x: 23.7, y: -88, turn: -11.7, pivot: [-5.1, -41.3] },
      rightArm: { x: -74.5, y: -88.6, turn: 0.7, pivot: [11.9, -43] },
    }),
    magazine: place(PRISTORYBOOK, { x: 27.3, y: -52.5, scale: [1.102, 1.236], skew: [-0.8, 176.1] }),
  },
  [
    ...(['rightForearm', 'rightPalm', 'leftPalm', 'magazine', ...HEAD] as const),
    ...(['leftForearm', 'leftArm', 'rightArm', 'body'] as const),
  ],
  [11, 24],
  {
    eyes: { x: -16.2, y: -146.4, turn: 2 },
    mouth: { x: -20, y: -121.1, turn: 2 },
    face: { x: -18.2, y: -152.3, turn: 2 },
    rightForearm: { y: -22.1, scale: [1.01, 0.71], skew: [-89, -97.5] },
    rightPalm: { y: -43.8, scaleX: 0.81 },
    leftPalm: { y: -58.3 },
    magazine: { y: -52.6, scaleY: 1.24 },
    leftArm: { y: -88.2 },
    rightArm: { y: -88.8 },
  },
);
