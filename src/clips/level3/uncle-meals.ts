import { clip, type Layer, Mask, type Placing, place, rectangle } from '../clip.ts';
import type { Ending } from '../game.ts';
import { ends } from '../scripts.ts';
import { drinkingUncle } from '../shared/uncle-drinking.ts';
import { mc_uncleeyeblinkdown } from '../shared/uncle-face.ts';
import { HEAD, sittingUncle } from '../shared/uncle-sitting.ts';
import { mashedbananabowl } from './table-props.ts';
import { tableFront } from './uncle-breakfast.ts';

// The uncle has breakfast: a bun, soup, and a glass of water.

type Span = readonly [first: number, last: number];

/** The uncle with his bowl, and something in his hand that he dips into it. */
const diningUncle = (holds: number) => {
  const { rightForearm, rightPalm, ...uncle } = sittingUncle(mc_uncleeyeblinkdown);
  return {
    ...uncle,
    forearm: rightForearm.from({ x: -57.3, y: -17.1, scaleY: 0.958, skew: [-72.2, -73.5] }),
    hand: rightPalm.from({ x: -26.6, y: -28.6, turn: -51.2, pivot: [-8, -17.1], held: holds }),
    bowl: place(mashedbananabowl, { x: 21.5, y: 37.4, scale: 0.394, pivot: [-11.3, 5.2], held: 0 }),
  };
};
type Uncle = ReturnType<typeof diningUncle>;

/** He bends over the bowl, and sits up again. */
function bends(uncle: Uncle, down: Span, up: Span) {
  const over = { turn: 5.7, scaleY: 0.97 };
  uncle.face.away(down, up, { x: -18.4, y: -144.4, ...over });
  uncle.eyes.away(down, up, { x: -16.7, y: -138.6, ...over });
  uncle.mouth.away(down, up, { x: -22.2, y: -114.3, ...over });
  uncle.body.away(down, up, { dy: 0.3, scaleY: 0.99 });
  uncle.leftArm.away(down, up, { dy: 3.3, scaleY: 0.97 });
  uncle.rightArm.away(down, up, { dx: 7.2, scaleY: 0.91, skew: [-10.4, 0] });
}

/** He takes it to his mouth, and his hand back. */
function bites(uncle: Uncle, up: Span, down: Span, arm: Placing, forearm: Placing) {
  for (const part of HEAD) uncle[part].away(up, down, { dy: 5.4 });
  uncle.rightArm.away(up, down, arm);
  uncle.forearm.away(up, down, forearm);
}

/** `dips` are the times when his hand is in the bowl. */
function meal(uncle: Uncle, last: number, dips: readonly Span[], done: Ending) {
  const { forearm, hand, rightArm, bowl, leftForearm, body, leftPalm, leftArm } = uncle;
  const inBowl = new Mask(undefined);
  for (const [first, end] of dips)
    inBowl.outline(first, rectangle(-40, -52.2, 120.5, 80.1)).outline(end + 1, undefined);
  const head = HEAD.map((part) => uncle[part]);
  const layers: Layer[] = [forearm, hand.within(inBowl), rightArm, ...head, bowl, tableFront()];
  layers.push(leftForearm, body, leftPalm, leftArm);
  return clip({ frames: last + 1, layers, scripts: { [last]: ends(done) } });
}

/** Three times he dips the bun into his soup, bites and chews. */
function eatingBun() {
  const uncle = diningUncle(3);
  const accelerating = (part: number) => part * (0.48 + 0.52 * part);
  /** When he begins, what he has in his hand after the bite, and how far up he has to lift what there was. */
  const bun = [
    [0, 4, 0],
    [79, 5, 8],
    [160, 1, 16],
  ] as const;
  for (const [r, bitten, higher] of bun) {
    const up = [r + 22, r + 33] as const;
    const down = [r + 41, r + 52] as const;
    bends(uncle, [r, r + 8], [r + 12, r + 22]);
    uncle.forearm.away([r, r + 8], [r + 12, r + 22], { x: -45.6, y: -7.8, scale: [0.97, 0.98], skew: [-51.7, -50.7] });
    uncle.hand
      .wait(r)
      .to(r + 4, { x: -17.2, y: -15.2 })
      .set(r + 5, { x: -15.5, y: -7.4, skew: [-128.8, 51.2] })
      .to(r + 8, { x: -11.8, y: 2.6 }, accelerating)
      .wait(r + 12)
      .to(r + 16, { x: -14.6, y: -5.6 })
      .set(r + 17, { x: -16.3, y: -14.3, skew: [-51.2, -51.2] })
      .back(r + 22)
      .away(up, down, { x: -28.9, y: -65.8 - higher, turn: -86.6 })
      .poses({ [r + 41]: bitten });
    bites(
      uncle,
      up,
      down,
      { x: -85.3, y: -48, scaleY: 0.93, skew: [-3.2, -0.2] },
      { x: -54.6, y: -40.2 - 0.8 * higher, scale: [1.06, 1.04], skew: [-99.6 - 0.5 * higher, -97.2 - 0.5 * higher] },
    );
    for (const [opens, closes] of [
      [33, 42],
      [47, 52],
      [56, 61],
      [66, 75],
    ] as const)
      uncle.mouth.poses({ [r + opens]: 1, [r + closes]: 0 });
  }
  return meal(
    uncle,
    240,
    bun.map(([r]) => [r + 5, r + 16]),
    'bunDone',
  );
}
export const Mc_Unclebuneating = eatingBun();

/** Three spoonfuls. */
function eatingSoup() {
  const [empty, full] = [6, 7];
  const uncle = diningUncle(empty);
  const spoonfuls = [0, 66, 132];
  for (const r of spoonfuls) {
    bends(uncle, [r, r + 7], [r + 7, r + 12]);
    uncle.forearm
      .wait(r)
      .to(r + 3, { x: -58.4, y: -10.5, scale: [0.99, 0.87], skew: [-53.8, -63.4] })
      .to(r + 7, { x: -49.9, y: -7.4, scale: [0.97, 0.95], skew: [-44.2, -50.7] })
      .back(r + 12);
    uncle.hand
      .wait(r)
      .to(r + 3, { x: -30.7, y: -13.5, turn: -42.7 })
      .to(r + 7, { x: -19.4, y: -3.2, turn: -30.7 })
      .to(r + 10, { x: -23.6, y: -9.9, turn: -58.9 })
      .to(r + 12, { x: -27.4, y: -25.8, turn: -62.9 })
      .to(r + 18, { x: -75, y: -96, turn: -80 })
      .wait(r + 23)
      .back(r + 32)
      .poses({ [r + 7]: full, [r + 23]: empty });
    bites(
      uncle,
      [r + 12, r + 18],
      [r + 23, r + 32],
      { dx: 2, dy: -2, scaleY: 0.95 },
      { dturn: -62, about: [-97, -20] },
    );
    uncle.mouth.poses({ [r + 18]: 1, [r + 24]: 0 }).to(r + 28, { dy: 2.4, scaleX: 0.87 });
    for (const swallows of [32, 43, 54])
      uncle.mouth
        .back(r + swallows)
        .to(r + swallows + 5, { scaleX: 0.91 })
        .back(r + swallows + 11);
  }
  uncle.bowl.poses({ 9: 1, 75: 2 });
  return meal(
    uncle,
    197,
    spoonfuls.map((r) => [r + 4, r + 9]),
    'soupUDone',
  );
}
export const Mc_Unclesoupeating = eatingSoup();

export const Mc_Uncledrinkingwater01copy = drinkingUncle('drinkUDone', [tableFront()]);
