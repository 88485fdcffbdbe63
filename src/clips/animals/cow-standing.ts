import { clip, Mask, type Placing, place } from '../clip.ts';
import { alike, each, type Moves } from '../families.ts';
import { ends } from '../scripts.ts';
import { CowLeg2, cowear, cowhair, cowmilk, cowtail, Horn, vxzvzvz } from '../shared/animal-leaves.ts';
import {
  Cowleg,
  cowbackleg,
  cowbody,
  coweye,
  coweye02left,
  coweye02right,
  coweyecopy,
  mc_cowface,
  mud1,
  mud3,
  mud4,
  mud02,
} from './cow-parts.ts';
import { EMPTY, FULL, idleMachine, milkBucket, pipewateranimilk, workingMachine } from './milking.ts';

export const MUDDY = 0;
export const CLEAN = 1;

const EYES = { x: -121, y: -130.2 };

/** The cow on her feet. Every other body bends the same parts; the order of the parts is front to back. */
export const cow = (body: number, face = mc_cowface) => ({
  hair: place(cowhair, { x: -88.7, y: -174.5, pivot: [21.8, -0.1] }),
  nearEye: place(coweyecopy, EYES),
  farEye: place(coweye, EYES),
  nearEar: place(cowear, { x: -72.3, y: -132.5, pivot: [-27.3, -34.8] }),
  nearShin: place(CowLeg2, { x: -21.7, y: 129, pivot: [0, -22.9] }),
  nearLeg: place(Cowleg, { x: -26.9, y: 69.1, pivot: [0, -29.3], held: 0 }),
  nearHorn: place(Horn, { x: -79.2, y: -158, pivot: [-12.3, 9.6] }),
  nearHoof: place(vxzvzvz, { x: -25.2, y: 184.1 }),
  face: place(face, { x: -91.6, y: -61.3, pivot: [35.4, 54.5], held: 0 }),
  farHorn: place(Horn, { x: -136.9, y: -151.5, mirror: true, pivot: [0, 20.2] }),
  farShin: place(CowLeg2, { x: -66.7, y: 114, pivot: [0, -22.9] }),
  body: place(cowbody, { x: -0.7, y: -18.8, held: body }),
  farEar: place(cowear, { x: -127.9, y: -148.9, mirror: true, turn: 17, pivot: [-27.9, -36.1] }),
  farLeg: place(Cowleg, { x: -71.9, y: 46.4, pivot: [0, -37], held: 0 }),
  farHoof: place(vxzvzvz, { x: -70.2, y: 169.1 }),
  hindLeg: place(cowbackleg, { x: 103, y: 33.2, pivot: [0, -50.1], held: 0 }),
  hindHoof: place(vxzvzvz, { x: 101.1, y: 142.7, scale: 0.902 }),
  udder: place(cowmilk, { x: 57.4, y: 59.3, pivot: [0, -25.2] }),
  tail: place(cowtail, { x: 93.5, y: -78, pivot: [-49.1, -87.3] }),
  farHindLeg: place(cowbackleg, { x: 45.2, y: 27.2, pivot: [0, -50.1], held: 0 }),
  farHindHoof: place(vxzvzvz, { x: 43.3, y: 136.1, scale: 0.857 }),
});

/** The cow with a second pair of eyes: from the first of these frames to the last she looks down at what she eats. */
export function eatingCow([first, last]: readonly [first: number, last: number], ...look: Parameters<typeof cow>) {
  const { hair, nearEye, farEye, ...rest } = cow(...look);
  for (const eye of [nearEye, farEye]) eye.during([0, first - 1], [last + 1]);
  return {
    hair,
    nearEye,
    farEye,
    nearEyeDown: place(coweye02left, EYES).during([first, last]),
    farEyeDown: place(coweye02right, EYES).during([first, last]),
    ...rest,
  };
}

export const HEAD = ['hair', 'nearEye', 'farEye', 'nearEar', 'nearHorn', 'face', 'farHorn', 'farEar'] as const;
export const EATING_HEAD = [...HEAD, 'nearEyeDown', 'farEyeDown'] as const;
/** Her head turns as one about the place where her neck begins, and goes this far with it. */
export const nod = (dturn: number, dx: number, dy: number): Placing => ({ dturn, dx, dy, about: [-91.6, -61.3] });

/** Her parts as she breathes: all go to the peak and are back on the last frame. */
function breathing(body: number, [peak, rest]: readonly [peak: number, rest: number] = [11, 24]) {
  const parts = cow(body);
  const away: Moves<keyof typeof parts> = {
    ...alike(nod(-4.2, 1.7, -1.4), ...HEAD),
    nearEar: { x: -75.8, y: -135.2, dturn: -10.7 },
    farEar: { x: -132.6, y: -147.4, dturn: 7.3 },
    body: { y: -21, scaleY: 1.02 },
    tail: { skew: [3.9, 3.3] },
  };
  each(parts, away, (part, how) => part.to(peak, how).back(rest));
  return Object.values(parts);
}

export const Mc_Cowstand01 = clip({ frames: 25, layers: breathing(MUDDY) });
export const Mc_Cowstandnomud = clip({ frames: 25, layers: breathing(CLEAN) });

/** The mud lies on her in patches, for the uncle to brush off. */
export const Mc_Cowstand = clip({
  frames: 25,
  layers: [
    place(mud4, { x: -45.1, y: -4.2 }).as('m2').to(11, { y: -6.2, scaleY: 1.02 }).back(24),
    place(mud3, { x: -15.2, y: 39.1 }).as('m3').to(11, { y: 38.3, scaleY: 1.02 }).back(24),
    place(mud02, { x: 8.9, y: -57.8 }).as('m1').to(11, { y: -60.7, scaleY: 1.02 }).back(24),
    place(mud1, { x: -94.8, y: 36.2, turn: 64.7 })
      .as('m4')
      .to(11, { y: 35, scaleX: 1.01, skew: [64.3, 65.1] })
      .back(24),
    ...breathing(CLEAN),
  ],
});

// In the third level, by the milking machine.
export const Mc_Cowstandnormalins3 = clip({ frames: 25, layers: [idleMachine(), ...breathing(CLEAN)] });
export const Mc_Cowstandgivingmilk = clip({ frames: 25, layers: [...workingMachine(), ...breathing(CLEAN, [12, 24])] });
export const Mc_Cowstandgivingmilkwithbucket = clip({
  frames: 25,
  layers: [...workingMachine(), milkBucket(EMPTY), ...breathing(CLEAN)],
});
export const Mc_milkcollected = clip({
  frames: 16,
  layers: [idleMachine(), milkBucket(FULL), ...breathing(CLEAN, [7, 15])],
});

/** The milk runs from the machine's pipe into the bucket. */
export const Mc_Cowcollectmilkinbucket = clip({
  frames: 41,
  layers: [
    ...workingMachine(),
    place(pipewateranimilk, { x: -17, y: 131, scale: [0.72, 0.9], turn: 97, pivot: [-53, -24], held: 0 })
      .during([0, 39])
      .wait(29)
      .to(39, { alpha: 0 })
      .within(new Mask('M-124 120H0V200H-48Q-50 211 -86 212Q-122 211 -124 200Z')),
    milkBucket({ once: 0 }),
    ...Object.values(cow(CLEAN)),
  ],
  scripts: { 40: ends('milkCollected') },
});
