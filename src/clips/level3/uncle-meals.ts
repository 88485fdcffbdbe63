import { clip, type Layer, Mask, type Placing, place, rectangle } from '../clip.ts';
import type { Ending } from '../game.ts';
import { ends } from '../scripts.ts';
import { type Path, reach } from '../shared/reach.ts';
import { drinkingUncle } from '../shared/uncle-drinking.ts';
import { mc_uncleeyeblinkdown } from '../shared/uncle-face.ts';
import { glass_juicing } from '../shared/uncle-hands.ts';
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

/** His right arm on its way from where it rests, or back there. */
function armOnItsWay(way: Path, palms: Readonly<Record<number, number>>, ...holds: readonly Layer[]) {
  const { rightForearm, rightPalm, rightArm } = sittingUncle(mc_uncleeyeblinkdown);
  const joints = [
    [-87, -75],
    [-87, -14],
    [-58.8, 44.3],
  ] as const;
  const pieces = [rightArm, rightForearm, rightPalm.poses(palms), ...holds] as const;
  reach({ pieces, joints, outward: true, steady: true }, way);
  return [rightForearm, rightPalm, rightArm] as const;
}

interface Meal {
  readonly uncle: Uncle;
  readonly last: number;
  /** When his hand is in the bowl. */
  readonly dips: readonly Span[];
  /** Between these frames he eats. Before and after them his hand comes and goes. */
  readonly eats: Span;
  readonly way: Path;
  readonly palms: Readonly<Record<number, number>>;
  readonly done: Ending;
}

function meal({ uncle, last, dips, eats, way, palms, done }: Meal) {
  const { forearm, hand, rightArm, bowl, leftForearm, body, leftPalm, leftArm } = uncle;
  const inBowl = new Mask(undefined);
  for (const [first, end] of dips)
    inBowl.outline(first, rectangle(-40, -52.2, 120.5, 80.1)).outline(end + 1, undefined);
  const head = HEAD.map((part) => uncle[part]);
  const eating = [forearm, hand.within(inBowl), rightArm].map((part) => part.during(eats));
  const [comes, palm, upper] = armOnItsWay(way, palms);
  const coming = [comes, palm.within(inBowl), upper].map((part) => part.during([0, eats[0] - 1], [eats[1] + 1]));
  const layers: Layer[] = [...eating, ...coming, ...head, bowl, tableFront()];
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
  return meal({
    uncle,
    last: 240,
    dips: bun.map(([r]) => [r + 5, r + 16]),
    eats: [5, 212],
    way: { 0: 'rest', 4: [-17.2, -15.2, -51], 212: [-26.6, -28.6, -51], 224: 'rest' },
    palms: { 0: 3, 212: 1, 219: 0 },
    done: 'bunDone',
  });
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
  // At last he leaves the spoon in it.
  uncle.bowl.poses({ 9: 1, 75: 2, 178: 3 });
  return meal({
    uncle,
    last: 197,
    dips: [...spoonfuls.map((r) => [r + 4, r + 9] as const), [174, 177]],
    eats: [4, 169],
    way: { 0: 'rest', 4: [-28, -11, -40], 169: [-26.6, -28.6, -51], 178: [-19.4, -3.2, -31], 190: 'rest' },
    palms: { 0: empty, 178: 0 },
    done: 'soupUDone',
  });
}
export const Mc_Unclesoupeating = eatingSoup();

/** He takes the glass to his mouth, and stands it back on the table. */
function drinkingWater() {
  const [drinks, drunk, stands, last] = [9, 108, 121, 138];
  const full = place(glass_juicing, { x: -36.5, y: 64.5, scale: [0.792, 0.98], turn: 86.6 });
  const way: Path = {
    0: [-58.8, 44.3, -88],
    [drinks]: [-33.8, -82.9, -102],
    [drunk]: [-33.1, -82.1, -98],
    115: [-28, 30, -92, 2, 15],
    [stands]: [4, 55, -35, 4, 31],
    [last]: 'rest',
  };
  const [forearm, palm, upper] = armOnItsWay(way, { 0: 2, [stands + 1]: 0 }, full);
  const empty = place('_98', { x: -16.2, y: -107, scale: 0.2685, turn: -11.5, pivot: [54.5, 109.5] })
    .wait(drunk)
    .to(115, { x: -5, y: 22, turn: -4 })
    .to(stands, { x: 32.8, y: 74.4, turn: 0 });
  const glass = [full.during([0, drinks - 1]), empty.during([drunk + 1, stands - 1])];

  const { eyes, mouth, face, leftForearm, leftPalm, body, leftArm } = sittingUncle(mc_uncleeyeblinkdown);
  const head = [eyes, mouth, face];
  for (const part of head)
    part
      .to(drinks, { dturn: -9, about: [-20, -105] })
      .wait(drunk)
      .to(stands, { dturn: 0, dx: 32, dy: 2 })
      .back(last);
  const leans = [
    [body, { skew: [5.5, 0] }],
    [leftArm, { dx: 25 }],
    [leftForearm, { dx: 18 }],
  ] as const;
  for (const [part, over] of leans) part.away([drunk, stands], [stands, last], over);

  // Leaning, his lap would come out from under his part of the table.
  const lap = body.within(new Mask('M-100-130H95V160H130V210H-100Z'));
  const layers = [forearm, palm, ...glass, upper, ...head, tableFront(), leftForearm, leftPalm, lap, leftArm];
  return clip({
    frames: last + 1,
    layers: [
      place(drinkingUncle('drinkUDone', [tableFront()]), { synched: drinks }).during([drinks, drunk]),
      place(clip({ frames: last + 1, layers }), { synched: 0 })
        .set(drunk + 1, { synched: drunk + 1 })
        .during([0, drinks - 1], [drunk + 1]),
    ],
    scripts: {
      [stands]: (_, { currentStep: { glass } }) => {
        glass.gotoAndStop(1);
        glass.visible = true;
      },
      [last]: ends('drinkUDone'),
    },
  });
}
export const Mc_Uncledrinkingwater01copy = drinkingWater();
