import type { Definition } from '../../stage/index.ts';
import { place } from '../clip.ts';
import { alike, type Moves, posed } from '../families.ts';
import {
  Eye01copy,
  Eye02copy,
  Eyebkink001,
  Eyebkink001henhouse,
  Eyebkink001lookdoll,
  Eyebkink001lookuncle,
  Eyebkink001think,
  Eyebkinksobbing,
  Eyebkinkwatch,
  Eyebkinkwatchtense,
  Eyeblink002,
  Eyeblink002athenhouse,
  Eyeblink002lookatdoll,
  Eyeblink002lookatuncle,
  Eyeblink002think,
  Eyeblinksobbing1,
  Eyeblinkwacth1,
  Eyeblinkwacthtense1,
} from './baby-eyes-side.ts';
import { B_leg1copy, B_leg2copy_1, Baby34Dress, bclbodycopy, Symbol80 } from './baby-leaves.ts';
import { baby_face, babylegL_1, barm, bhair01copy, bhand, bpaw, leaps34 } from './baby-side.ts';
import type { Arm } from './reach.ts';

// Mirel turned to the left. Her near arm is the one on the right.

export type Eyes = readonly [far: Definition, near: Definition];
export const EYES = {
  plain: [Eyebkink001, Eyeblink002],
  atDoll: [Eyebkink001lookdoll, Eyeblink002lookatdoll],
  atUncle: [Eyebkink001lookuncle, Eyeblink002lookatuncle],
  atHenHouse: [Eyebkink001henhouse, Eyeblink002athenhouse],
  upwards: [Eyebkink001think, Eyeblink002think],
  watching: [Eyebkinkwatch, Eyeblinkwacth1],
  tense: [Eyebkinkwatchtense, Eyeblinkwacthtense1],
  sobbing: [Eyebkinksobbing, Eyeblinksobbing1],
  crying: [Eye02copy, Eye01copy],
} as const;

/** `scale` tells how wide it opens. */
export const mouth = (held: number, scale: readonly [number, number] = [1.336, 1.173]) =>
  place(leaps34, { x: -19.2, y: -9.7, scale, skew: [16.9, -165], held });

/** The figure at rest. A body takes the parts it needs, moves them and puts them in order. */
export function turned([farEye, nearEye]: Eyes, lips: number, hat = true) {
  const arm = hat ? 5 : 4;
  return {
    farEye: place(farEye, { x: -57.5, y: -49.7, scale: [0.907, 0.967], skew: [-9.1, -6.2] }),
    nearEye: place(nearEye, { x: 17.5, y: -51.7, scale: [1.043, 1.017], skew: [1.9, -178.1] }),
    hair: place(bhair01copy, {
      x: -5.2,
      y: -99.5,
      scale: [1.082, 0.938],
      skew: [-8.2, 172.2],
      pivot: [0.2, 0.1],
      held: hat ? 3 : 1,
    }),
    mouth: mouth(lips),
    face: place(baby_face, { x: -1.4, y: -73.6, scale: [1.56, 1.52], turn: 1.5, held: hat ? 1 : 0 }),
    nearHand: place(bpaw, {
      x: 43.5,
      y: 114.3,
      scale: [1.204, 1.173],
      skew: [18.9, -161.1],
      pivot: [-0.5, -13.5],
      held: 0,
    }),
    nearForearm: place(bhand, {
      x: 56,
      y: 71.1,
      scale: [1.094, 1.211],
      skew: [9.1, -170.1],
      pivot: [-0.2, -24.9],
      held: 3,
    }),
    nearArm: place(barm, {
      x: 33.8,
      y: 28.8,
      scale: [1.082, 1.229],
      skew: [-17.9, 162.1],
      pivot: [0, -26.8],
      held: arm,
    }),
    dress: place(Symbol80, { x: -13.4, y: 233.2, pivot: [-10.9, 113] }),
    farHand: place(bpaw, { x: -62.2, y: 109.4, scale: 1.144, skew: [0.7, -179.3], pivot: [-10.2, -10.9], held: 14 }),
    farForearm: place(bhand, {
      x: -41,
      y: 77.9,
      scale: [0.994, 0.973],
      skew: [28.5, -150.7],
      pivot: [-1.9, -25.5],
      held: 0,
    }),
    farArm: place(barm, { x: -38, y: 33.2, scale: [0.942, 1.228], skew: [6.2, 0.6], pivot: [0, -25.4], held: arm }),
  };
}

type Figure = ReturnType<typeof turned>;
/** Her arms, to reach out with. */
export const nearArm = ({ nearArm, nearForearm, nearHand }: Figure): Arm => ({
  pieces: [nearArm, nearForearm, nearHand],
  joints: [
    [33.8, 28.8],
    [56, 71.1],
    [43.5, 114.3],
  ],
});
export const farArm = ({ farArm, farForearm, farHand }: Figure): Arm => ({
  pieces: [farArm, farForearm, farHand],
  joints: [
    [-38, 33.2],
    [-41, 77.9],
    [-62.2, 109.4],
  ],
});

/** Where she stands. */
export const FEET = [-13, 243] as const;

/** Her lower legs, near and far, in front of which a short dress hangs. */
export const legs = (foot: Definition, leg: Definition, dx = 0, dy = 0) => ({
  nearFoot: place(foot, { x: -7.6 + dx, y: 205.6 + dy, scale: 1.315, turn: 16.7, held: 4 }),
  nearLeg: place(leg, {
    x: -7.5 + dx,
    y: 154.8 + dy,
    scale: [1.04, 1.042],
    skew: [-8.9, -10.4],
    pivot: [-9.3, -28.6],
    held: 0,
  }),
  farFoot: place(foot, { x: -62.4 + dx, y: 202.4 + dy, scale: [1.277, 1.279], skew: [16.3, 19.6], held: 3 }),
  farLeg: place(leg, {
    x: -62.4 + dx,
    y: 150.6 + dy,
    scale: [1.072, 1.074],
    skew: [-9.2, -10.7],
    pivot: [-9.4, -28.4],
    held: 0,
  }),
});
export const LEGS = ['nearFoot', 'nearLeg', 'farFoot', 'farLeg'] as const;

/** Clothes and legs in pieces, for a body that bends or walks. `feet` are frames of `babylegL_1`. */
export const inPieces = (dress: Definition, [nearFoot, farFoot]: readonly [near: number, far: number]) => ({
  dress: place(dress, { x: 1.6, y: 111.4, scale: [1.56, 1.512], skew: [1.3, 0.8] }),
  torso: place(bclbodycopy, { x: 14.9, y: 129.1, scale: [1.191, 1.184], skew: [-13.7, -176.7], pivot: [-1.6, 57.1] }),
  ...posed(legs(babylegL_1, B_leg2copy_1, 18.4, 1.4), { nearFoot: { held: nearFoot }, farFoot: { held: farFoot } }),
});

const thigh = (x: number, y: number, turn: number) =>
  place(B_leg1copy, { x, y, scale: [1.198, 1.173], skew: [turn, turn - 5.9], pivot: [23.3, -22.6], held: 0 });

/** The figure in her hat whose dress, torso and legs are pieces. */
export const dressed = (eyes: Eyes, lips: number) => ({
  ...posed(turned(eyes, lips), { hair: { held: 2 } }),
  ...inPieces(Baby34Dress, [8, 9]),
  nearThigh: thigh(29.4, 95, -36.4),
  farThigh: thigh(-17.3, 93.2, -34.5),
});

type Away = Moves<keyof ReturnType<typeof turned>>;

export const HEAD = ['farEye', 'nearEye', 'hair', 'mouth', 'face'] as const;
export const NEAR_ARM = ['nearHand', 'nearForearm', 'nearArm'] as const;
export const FAR_ARM = ['farHand', 'farForearm', 'farArm'] as const;
/** Front to back. */
export const ORDER = [...HEAD, ...NEAR_ARM, 'dress', ...FAR_ARM] as const;
export const THIGHS_AND_LEGS = ['nearFoot', 'nearLeg', 'nearThigh', 'farFoot', 'farLeg', 'farThigh'] as const;
export const DRESSED = [...HEAD, ...NEAR_ARM, 'dress', 'torso', ...FAR_ARM, ...THIGHS_AND_LEGS] as const;

/** Her head turns on her neck, and moves with her shoulders. */
export const tilt = (dturn: number, dx = 0, dy = 0) => alike({ dturn, dx, dy, about: [-16, 18] }, ...HEAD);

/** Her head leans back a little. */
export const LEANING = tilt(2);

/** A sob throws her head back and squeezes her mouth. */
export const HEAVING = {
  face: { dx: 5, dy: -2.4, dturn: 2 },
  hair: { dx: 6.1, dy: -2.9, dturn: 2 },
  farEye: { dx: 4.1, dy: -4.6, dturn: 2.4 },
  nearEye: { dx: 4.1, dy: -2.4, dturn: 2.4 },
  mouth: { dx: 2.7, dy: -2.8, dturn: 0.7, scale: [1.455, 1.13] },
  nearArm: { dy: -3.7, scale: [1.08, 1.25] },
} satisfies Away;

/** She cries with her fists raised beside her. */
export const crying = (hat = true) =>
  posed(turned(EYES.crying, 2, hat), {
    farEye: { x: -56.2, y: -50.3, scale: [0.795, 0.964], skew: [-8.1, -5.3] },
    nearEye: { x: 15.2, y: -51.9, scale: [0.956, 1.017] },
    nearHand: { x: 77.5, y: 40.1, skew: [-66.2, -66.2], held: 1 },
    nearForearm: { x: 47.6, y: 87.4, scaleY: 1.106, skew: [-130.8, -131.6], held: 1 },
    farHand: { x: -81.1, y: 54.6, skew: [66.9, -113.1], held: 1 },
    farForearm: { x: -55.2, y: 87.8, skew: [127.9, -51.3], held: 1 },
    farArm: { x: -38.1, y: 33.3, scaleY: 1.184, skew: [21.3, 15.7] },
  });

/** Her fists swing in and her head shakes. */
export const SHAKING = {
  farEye: { x: -51.3, y: -54.1, scale: [0.8, 0.97], skew: [-3.4, -0.8] },
  nearEye: { x: 19.9, y: -51.6, skew: [5.1, -175.1] },
  hair: { x: 2.2, y: -100.5, skew: [-5, 175.2] },
  mouth: { x: -16.8, y: -11.1, skew: [20.6, -165] },
  face: { x: 4.5, y: -74.3, scaleY: 1.53, skew: [4.7, 4.5] },
  nearHand: { x: 63.3, y: 39, turn: -131.4 },
  nearForearm: { x: 56.1, y: 85.2, skew: [-151.7, -152.3] },
  nearArm: { x: 34.6, y: 28, skew: [-23.8, 155.8] },
  farHand: { x: -69.3, y: 48.6, skew: [132.9, -46.8] },
  farForearm: { x: -62.7, y: 86, skew: [159.4, -20.1] },
  farArm: { x: -37.3, y: 32.6, skew: [27.1, 21.6] },
} satisfies Away;
