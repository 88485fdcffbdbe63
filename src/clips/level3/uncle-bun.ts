import { clip, Mask, place, rectangle } from '../clip.ts';
import { ends } from '../scripts.ts';
import { mc_uncleeyeblinkdown } from '../shared/uncle-face.ts';
import { HEAD, sittingUncle } from '../shared/uncle-sitting.ts';
import { mashedbananabowl } from './table-props.ts';

/** The near part of the breakfast table, which hides his lap. */
export const tableFront = () =>
  place('_425', { x: -37.7, y: 23.3, scale: 1.616 }).within(
    new Mask('M-90.3 300V23.3Q-9 19.7 84.9 21.8Q120.3 3.2 104.9 300Z'),
  );

/** When he begins to dip, to bite and to chew; and what he then has in his hand. */
const CYCLES = [
  [0, 4],
  [79, 5],
  [160, 1],
] as const;
const LAST = 240;

/** Three times he dips the bun into his soup, bites and chews. */
function eatingBun() {
  const uncle = sittingUncle(mc_uncleeyeblinkdown);
  const arm = uncle.rightForearm.from({ x: -57.3, y: -17.1, scaleY: 0.958, skew: [-72.2, -73.5] });
  const hand = uncle.rightPalm.from({ x: -26.6, y: -28.6, turn: -51.2, pivot: [-8, -17.1], held: 3 });
  const inBowl = new Mask(undefined);
  const accelerating = (part: number) => part * (0.48 + 0.52 * part);
  const over = {
    face: { x: -18.4, y: -144.4 },
    eyes: { x: -16.7, y: -138.6 },
    mouth: { x: -22.2, y: -114.3 },
  };
  for (const [r, bitten] of CYCLES) {
    const dips = [
      [r, r + 8],
      [r + 12, r + 22],
    ] as const;
    const bites = [
      [r + 22, r + 33],
      [r + 41, r + 52],
    ] as const;
    for (const part of HEAD)
      uncle[part].away(...dips, { ...over[part], turn: 5.7, scaleY: 0.97 }).away(...bites, { dy: 5.4 });
    uncle.mouth.poses({
      [r + 33]: 1,
      [r + 42]: 0,
      [r + 47]: 1,
      [r + 52]: 0,
      [r + 56]: 1,
      [r + 61]: 0,
      [r + 66]: 1,
      [r + 75]: 0,
    });
    uncle.body.away(...dips, { dy: 0.3, scaleY: 0.99 });
    uncle.leftArm.away(...dips, { dy: 3.3, scaleY: 0.97 });
    uncle.rightArm
      .away(...dips, { dx: 7.2, scaleY: 0.91, skew: [-10.4, 0] })
      .away(...bites, { x: -85.3, y: -48, scaleY: 0.93, skew: [-3.2, -0.2] });
    arm
      .away(...dips, { x: -45.6, y: -7.8, scale: [0.97, 0.98], skew: [-51.7, -50.7] })
      .away(...bites, { x: -54.6, y: -40.2, scale: [1.06, 1.04], skew: [-99.6, -97.2] });
    hand
      .wait(r)
      .to(r + 4, { x: -17.2, y: -15.2 })
      .set(r + 5, { x: -15.5, y: -7.4, skew: [-128.8, 51.2] })
      .to(r + 8, { x: -11.8, y: 2.6 }, accelerating)
      .wait(r + 12)
      .to(r + 16, { x: -14.6, y: -5.6 })
      .set(r + 17, { x: -16.3, y: -14.3, skew: [-51.2, -51.2] })
      .back(r + 22)
      .away(...bites, { x: -28.9, y: -65.8, turn: -86.6 })
      .poses({ [r + 41]: bitten });
    inBowl.outline(r + 5, rectangle(-40, -52.2, 120.5, 80.1)).outline(r + 17, undefined);
  }
  return clip({
    frames: LAST + 1,
    layers: [
      arm,
      hand.within(inBowl),
      uncle.rightArm,
      ...HEAD.map((part) => uncle[part]),
      place(mashedbananabowl, { x: 21.5, y: 37.4, scale: 0.394, pivot: [-11.3, 5.2], held: 0 }),
      tableFront(),
      uncle.leftForearm,
      uncle.body,
      uncle.leftPalm,
      uncle.leftArm,
    ],
    scripts: { [LAST]: ends('bunDone') },
  });
}
export const Mc_Unclebuneating = eatingBun();
