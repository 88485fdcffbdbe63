import { handPointer } from '../shared/pointers.ts';

const PLATE = { x: -379.1, y: 146.4, skew: [24, 23.8] } as const;
const DOLL_SWING = { x: -110.3, y: 171.4, skew: [-84, 96.2] } as const;

export const handCursor_level1 = handPointer({
  empty: { x: 35.2, y: -12.2, skew: [-39, 141.2] },
  jug: { x: -214.2, y: 131.6, skew: [-1.5, 178.7] },
  mirel1: { x: -368.1, y: 169, skew: [-1.5, 178.7] },
  mirel2: { x: -111.4, y: 123.7, skew: [-53.5, 126.7] },
  mirel3: { x: -258.3, y: 67.4, skew: [-31.5, 148.7] },
  mirel4: { x: -417.2, y: 149.6, skew: [32, 31.7] },
  pick_baby2: { x: -220.3, y: 178.1, skew: [-21, -21.2] },
  uncle1: null,
  pick_plate: null,
  drop_plate: PLATE,
  drop_knife: PLATE,
  door_u: null,
  drop_drs: null,
  drop_uncle: { x: -494.2, y: 77.3, skew: [-39, 141.2] },
  mirel5: { x: -450.3, y: 131.1, skew: [-31.5, 148.7] },
  btn_go: { x: -462.1, y: 88.8, skew: [-1.5, 178.7] },
  pick_doll: DOLL_SWING,
  crib: DOLL_SWING,
  tractor_u: { x: -379.5, y: 137.4, skew: [-31.5, 148.7] },
});
