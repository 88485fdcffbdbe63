import { clip, place } from '../clip.ts';
import { CowLeg2, cowear, cowhair, cowmilk, cowtail, Horn, vxzvzvz } from '../shared/animal-leaves.ts';
import { Cowleg, cowbackleg, cowbody, coweye, coweyecopy, mc_cowface, mud1, mud3, mud4, mud02 } from './cow-parts.ts';
import { idleMachine, milkBucket, workingMachine } from './milking.ts';

const MUDDY = 0;
const CLEAN = 1;

/** The cow on her feet. Every other body bends the same parts; the order of the parts is front to back. */
export const cow = (body: number) => ({
  hair: place(cowhair, { x: -88.7, y: -174.5, pivot: [21.8, -0.1] }),
  nearEye: place(coweyecopy, { x: -121, y: -130.2 }),
  farEye: place(coweye, { x: -121, y: -130.2 }),
  nearEar: place(cowear, { x: -72.3, y: -132.5, pivot: [-27.3, -34.8] }),
  nearShin: place(CowLeg2, { x: -21.7, y: 129, pivot: [0, -22.9] }),
  nearLeg: place(Cowleg, { x: -26.9, y: 69.1, pivot: [0, -29.3], held: 0 }),
  nearHorn: place(Horn, { x: -79.2, y: -158, pivot: [-12.3, 9.6] }),
  nearHoof: place(vxzvzvz, { x: -25.2, y: 184.1 }),
  face: place(mc_cowface, { x: -91.6, y: -61.3, pivot: [35.4, 54.5], held: 0 }),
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

/** Her parts as she breathes: all go to the peak and are back on the last frame. */
function breathing(body: number, [peak, rest]: readonly [peak: number, rest: number] = [11, 24]) {
  const parts = cow(body);
  const peaks = [
    [parts.hair, { x: -95.3, y: -175.7, dturn: -4.2 }],
    [parts.nearEye, { x: -124.3, y: -129.2, dturn: -4.2 }],
    [parts.farEye, { x: -124.3, y: -129.2, dturn: -4.2 }],
    [parts.nearEar, { x: -75.8, y: -135.2, dturn: -10.7 }],
    [parts.nearHorn, { x: -84.7, y: -160, dturn: -4.2 }],
    [parts.face, { x: -89.9, y: -62.7, dturn: -4.2 }],
    [parts.farHorn, { x: -141.7, y: -149.2, dturn: -4.2 }],
    [parts.body, { y: -21, scaleY: 1.02 }],
    [parts.farEar, { x: -132.6, y: -147.4, dturn: 7.3 }],
    [parts.tail, { skew: [3.9, 3.3] }],
  ] as const;
  for (const [part, how] of peaks) part.to(peak, how).back(rest);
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
  layers: [...workingMachine(), milkBucket(0), ...breathing(CLEAN)],
});
export const Mc_milkcollected = clip({
  frames: 16,
  layers: [idleMachine(), milkBucket(49), ...breathing(CLEAN, [7, 15])],
});
