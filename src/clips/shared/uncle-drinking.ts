import { clip, type Layer, type Placing, place } from '../clip.ts';
import type { Ending } from '../game.ts';
import { ends } from '../scripts.ts';
import { mc_uncleeyeblinkdown } from './uncle-face.ts';
import { glass_juicing } from './uncle-hands.ts';
import { sittingUncle } from './uncle-sitting.ts';

/** The half swings by which he empties the glass: each purses his lips in the middle. */
const SWINGS = [
  { middle: 19, end: 29, lips: 0.89 },
  { middle: 39, end: 49, lips: 0.88 },
  { middle: 59, end: 69, lips: 0.94 },
  { middle: 78, end: 88, lips: 0.89 },
  { middle: 98, end: 108, lips: 0.92 },
  { middle: 118, end: 128, lips: 0.89 },
];
const LAST = 138;

/** The uncle sits and drinks a glass. `table` is what lies in front of him. */
export function drinkingUncle(done: Ending, table: readonly Layer[] = []) {
  /** Up to the mouth, to and fro between two poses, and down. */
  const drinks = (what: Layer, deep: Placing, shallow: Placing) => {
    what.to(9, deep);
    for (const [i, { end }] of SWINGS.entries()) what.to(end, i % 2 ? deep : shallow);
    return what.back(LAST);
  };
  const uncle = sittingUncle(mc_uncleeyeblinkdown);
  const mouth = uncle.mouth.from({ x: -23.6, y: -123.2, turn: -8 }).to(9, {
    x: -23.9,
    y: -125.8,
    turn: -14.4,
  });
  for (const [i, { middle, end, lips }] of SWINGS.entries()) {
    mouth
      .to(middle, { x: -23, y: -126, turn: -11.5, scaleX: lips })
      .to(
        end,
        i % 2 ? { x: -23.9, y: -125.8, turn: -14.4, scaleX: 1 } : { x: -22.2, y: -126.1, turn: -8.7, scaleX: 1 },
      );
  }
  const layers: Layer[] = [
    ...table,
    drinks(
      uncle.rightForearm.from({ x: -42.4, y: -41.2, turn: -100.2 }),
      { x: -49.3, y: -49.6, turn: -119.9 },
      { x: -50.6, y: -49.8, turn: -116.5 },
    ),
    drinks(
      uncle.rightPalm.from({ x: -16.6, y: -67.3, turn: -82, pivot: [-8, -17.1], held: 2 }),
      { x: -33.8, y: -82.9, turn: -101.6 },
      { x: -33.1, y: -82.1, turn: -98.2 },
    ),
    drinks(
      uncle.rightArm.from({ x: -76.2, y: -49.5, scaleY: 0.889, skew: [-18.1, -11.2] }),
      { x: -75, y: -49.7, scaleY: 0.889, skew: [-19.8, -11.2] },
      { x: -76.8, y: -50.4, scaleY: 0.88, skew: [-17.4, -7.5] },
    ),
    drinks(
      place(glass_juicing, { x: 6.1, y: -86.5, scale: [0.792, 0.98], turn: -2.7 }),
      { x: -18.5, y: -108.8, turn: -15 },
      { x: -16.2, y: -107, turn: -11.5 },
    ),
    drinks(
      uncle.eyes.from({ x: -24.1, y: -148.8, turn: -8 }),
      { x: -27.3, y: -151.2, turn: -14.4 },
      { x: -23, y: -151.6, turn: -8.7 },
    ),
    mouth.back(LAST),
    drinks(
      uncle.face.from({ x: -27.1, y: -154.3, turn: -8 }),
      { x: -31, y: -156.4, turn: -14.4 },
      { x: -26.1, y: -157.2, turn: -8.7 },
    ),
    uncle.leftForearm,
    uncle.leftPalm,
    uncle.body,
    uncle.leftArm,
  ];
  return clip({ frames: LAST + 1, layers, scripts: { [LAST]: ends(done) } });
}
