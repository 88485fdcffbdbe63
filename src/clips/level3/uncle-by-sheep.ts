import type { Definition } from '../../stage/index.ts';
import { place } from '../clip.ts';
import { mc_uncleeyeblink, mc_unclelips } from '../shared/uncle-face.ts';
import { mc_unclerightpalm, mcuncleleftpalm } from '../shared/uncle-hands.ts';
import {
  mc_uncleface,
  mc_uncleleftarm,
  mc_unclelefthand,
  mc_unclerightarm,
  mc_unclerighthand,
  Tween7,
} from '../shared/uncle-leaves.ts';

const HEAD = { scale: 0.563, mirror: true } as const;
const RIGHT_HAND = { scale: [0.56, 0.52], mirror: true, turn: 4 } as const;

/** The uncle on his stool by the sheep, at rest. Front to back; his left is on the left. */
export const uncleBySheep = (eyes: Definition = mc_uncleeyeblink) => ({
  leftForearm: place(mc_unclelefthand, {
    x: -6.7,
    y: -63.6,
    scale: [0.557, 0.535],
    mirror: true,
    turn: 7.6,
    pivot: [-28.3, -25.1],
  }),
  leftPalm: place(mcuncleleftpalm, { x: -40.2, y: -39.4, scale: 0.56, mirror: true, turn: 12.3, held: 3 }),
  rightForearm: place(mc_unclerighthand, { x: 55.6, y: -70.8, ...RIGHT_HAND, pivot: [-8.8, -40.9] }),
  rightPalm: place(mc_unclerightpalm, { x: 33, y: -28.6, ...RIGHT_HAND, held: 0 }),
  rightArm: place(mc_unclerightarm, {
    x: 48.6,
    y: -105.1,
    scale: [0.56, 0.5],
    mirror: true,
    turn: -7.5,
    pivot: [9.6, -44.6],
  }),
  eyes: place(eyes, { x: 13.3, y: -134.9, ...HEAD }),
  mouth: place(mc_unclelips, { x: 14.9, y: -120.5, ...HEAD, held: 0 }),
  face: place(mc_uncleface, { x: 14.6, y: -138.3, ...HEAD }),
  body: place(Tween7, { x: 13.2, y: 15.9, pivot: [5.4, 59.7] }),
  leftArm: place(mc_uncleleftarm, {
    x: -7.3,
    y: -98.8,
    scale: [0.56, 0.6],
    mirror: true,
    turn: -2.3,
    pivot: [-2, -37.9],
  }),
});
