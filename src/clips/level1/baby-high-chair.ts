import { place } from '../clip.ts';
import { posed, rise, swaying } from '../families.ts';
import { B_leg2copy, Baby34Dress02 } from '../shared/baby-leaves.ts';
import { babylegL } from '../shared/baby-side.ts';
import {
  crying,
  EYES,
  type Eyes,
  FAR_ARM,
  HEAD,
  HEAVING,
  LEANING,
  LEGS,
  legs,
  mouth,
  SHAKING,
  turned,
} from '../shared/baby-turned.ts';
import { Mc_Chairtable } from '../shared/prop-leaves.ts';

// Mirel in her high chair, hands free: one endless loop a mood. Table, dress and legs are always in the same place.

export const seated = () => ({
  table: place(Mc_Chairtable, { x: -25.9, y: 140.5, scale: [1.113, 1.106], skew: [-5, -6.5] }),
  dress: place(Baby34Dress02, { x: 1.6, y: 111.4, scale: [1.56, 1.512], skew: [1.3, 0.8] }),
  ...legs(babylegL, B_leg2copy),
});

/** Her arms hang behind the table. */
const handsFree = (eyes: Eyes, lips = mouth(0)) => ({
  ...posed(turned(eyes, 0, false), {
    farHand: { x: -68.3, y: 110.2 },
    farForearm: { x: -47.1, y: 78.6 },
    farArm: { x: -44.1, y: 34 },
  }),
  ...seated(),
  mouth: lips,
});
const BEFORE_LEGS = ['table', ...HEAD, 'nearHand', 'nearForearm', 'dress', 'nearArm'] as const;
const ORDER = [...BEFORE_LEGS, ...FAR_ARM, ...LEGS] as const;

export const bodyBaby34normalincrib = swaying(handsFree(EYES.plain), ORDER, [11, 23], {
  ...LEANING,
  ...rise(0.5, 'nearHand', 'nearForearm', 'nearArm'),
  dress: { dx: -0.1, dy: 0.1 },
});

const RISING = {
  farEye: { dx: 1, dy: -3.1, dturn: 1.4, scaleY: 0.95 },
  nearEye: { dx: 1.1, dy: -1.4, dturn: 1.4, scaleY: 1 },
  hair: { dx: 2.3, dy: -2.1, dturn: 1.1, scaleY: 0.93 },
  mouth: { dx: 0.4, dy: -2.9, dturn: 1.1, scale: [1.43, 1.25] },
  face: { dx: 1.7, dy: -2.2, dturn: 1.1, scaleY: 1.51 },
  nearHand: { dy: -1.4, scale: [1.21, 1.19] },
  nearForearm: { dy: -1.9, scaleY: 1.23 },
  dress: { dy: -1.4, scaleY: 1.53 },
  nearArm: { dx: 0.1, dy: -2.5, scale: [1.08, 1.24] },
  ...rise(2, ...FAR_ARM),
} as const;
export const bodyBaby34watchincrib = swaying(
  handsFree(EYES.watching, mouth(1, [1.403, 1.232])),
  ORDER,
  [12, 24],
  RISING,
);
export const bodyBaby34tense_incrib = swaying(handsFree(EYES.tense, mouth(3, [1.403, 1.232])), ORDER, [12, 24], RISING);

export const bodyBaby34sobingincrib = swaying(
  handsFree(EYES.sobbing, mouth(3, [1.455, 1.278])),
  [...BEFORE_LEGS, ...LEGS, ...FAR_ARM],
  [9, 19],
  {
    ...HEAVING,
    farEye: { dx: 4.2, dy: -4, dturn: 1.7 },
    nearEye: { dx: 4.2, dy: -2.7, dturn: 1.7 },
    hair: { dx: 5.7, dy: -2.9, dturn: 1.3 },
    mouth: { dx: 3.5, dy: -4, scaleY: 1.13 },
    face: { dx: 4.9, dy: -2.5, dturn: 1.3 },
    nearHand: { dy: -2.3, scale: [1.21, 1.19] },
    nearForearm: { dy: -3, scaleY: 1.23 },
    dress: { dy: -2.3, scaleY: 1.54 },
    ...rise(3, ...FAR_ARM),
  },
);

export const bodyBaby34cryincrib = swaying({ ...crying(false), ...seated() }, [...BEFORE_LEGS, ...FAR_ARM], [4, 8], {
  ...SHAKING,
  dress: { dx: 0.4, dy: -0.4 },
});
