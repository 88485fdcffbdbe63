import { handPointer } from '../shared/pointers.ts';

const WAITING = { skew: [-6, -6.2] } as const;
const TURNED = { skew: [-24, 156.2] } as const;

export const handCursor_level2 = handPointer({
  empty: { x: 35.2, y: -12.2, skew: [-39, 141.2] },
  uncle0: { x: -68.6, y: 135.8, skew: [-23.4, -23.7] },
  uncle09: { x: -75.8, y: 129.9, skew: [-13.2, -13.5] },
  mirel0: { x: -84.4, y: 130.8, skew: [-36, -36.2] },
  drop_mirel1: { x: -249, y: 139.6, ...WAITING },
  mirel1: { x: -255.2, y: 137.9, ...WAITING },
  mirel2: { x: -290.2, y: 192, ...WAITING },
  mirel3: { x: -395.9, y: 175.2, ...WAITING },
  mirel4: { x: -314.5, y: 232.2, ...WAITING },
  mirel5: { x: -366.3, y: 216.7, skew: [6, -173.8] },
  drop_uncle2: { x: -507.8, y: 150.6, skew: [24, 23.8] },
  tap_bucket: { x: -410, y: 308.7, skew: [-24, -203.8] },
  uncle2: { x: -438.7, y: 191.3, skew: [21, -158.8] },
  tractor: { x: -111.3, y: 124.3, skew: [9, 8.8] },
  mirel9: { x: -281.6, y: 192, ...WAITING },
  drop_uncle3: { x: -404.7, y: 191.5, skew: [39, 38.8] },
  pick_shovel: { x: -336.1, y: 113.5, skew: [24, 23.8] },
  pick_broom: { x: -244.8, y: 120.2, ...TURNED },
  pick_bucket: { x: -254.6, y: 188.1, skew: [6, 186.2] },
  pick_grass: { x: -176.7, y: 114.8, ...TURNED },
  open_door: { x: -142.5, y: 248.2, skew: [-21, -21.2] },
  taphand: { x: -427, y: 243.2, skew: [-45.9, 134.3] },
});
