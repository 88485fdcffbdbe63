import { clip, type Layer, type Placing, place } from '../clip.ts';
import { ends, plays, stops } from '../scripts.ts';
import { lipsingcopy2 } from '../shared/baby-side.ts';
import { EYES, LEGS } from '../shared/baby-turned.ts';
import { speech } from '../shared/balloon.ts';
import { tex01 } from './baby-balloons.ts';
import { withComb } from './baby-high-chair-doll.ts';

const baby = withComb(EYES.atDoll);

/** Her head is turned to the uncle from frame 4 to 146, and back at the end. */
const towardsUncle = (layer: Layer, there: Placing) => layer.away([0, 4], [146, 149], there);

/** The eye that looks at the doll makes room for the one that looks at the uncle. */
const glance = (atDoll: Layer, atUncle: (typeof EYES.atUncle)[number], home: Placing, there: Placing) => [
  towardsUncle(atDoll, there).poses({ 149: 1 }).during([0, 3], [149]),
  place(atUncle, { ...home, ...there })
    .wait(146)
    .to(149, home)
    .set(146, { once: 1 })
    .during([4, 148]),
];

const figure: readonly Layer[] = [
  ...[baby.nearHand, baby.comb, baby.nearForearm, baby.doll, baby.farHand, baby.farForearm],
  ...glance(
    baby.farEye,
    EYES.atUncle[0],
    { x: -57.5, y: -49.7, scale: [0.907, 0.967], skew: [-9.1, -6.2] },
    { x: -51.8, y: -52.7, skew: [-4.1, -1.3] },
  ),
  ...glance(
    baby.nearEye,
    EYES.atUncle[1],
    { x: 17.5, y: -51.7, scale: [1.043, 1.017], skew: [1.9, -178.1] },
    { x: 23.2, y: -48.3, skew: [6.9, -173.1] },
  ),
  towardsUncle(baby.hair, { x: 4.7, y: -97.9, skew: [-3.3, 177.2] }),
  towardsUncle(place(lipsingcopy2, { x: -19.7, y: -6, scale: 0.999, skew: [-0.3, 0], held: 14 }), {
    x: -17.9,
    skew: [4.6, 5],
  })
    .set(12, { synched: 14 })
    .poses({ 145: 53, 146: 14 }),
  towardsUncle(baby.face, { x: 6.2, y: -71.7, turn: 6.5 }),
  ...[baby.table, baby.dress, baby.nearArm, baby.farArm],
  ...LEGS.map((part) => baby[part]),
];

/** She tells the uncle what she is doing. */
export const bodyBaby34talkwhilefeeding = clip({
  frames: 150,
  layers: [
    speech({
      balloon: tex01,
      pages: [{ opens: [9, 12], closes: [146, 149] }],
      small: { x: -133.5, y: -33.5, scale: 0.192, skew: [-7.3, 172.7] },
      large: { x: -221, y: -119.3, scale: 0.96 },
    }).as('thint'),
    ...figure,
  ],
  scripts: {
    15: plays('TalkSound', true),
    146: stops('TalkSound'),
    149: ends('mFeeding'),
  },
});
