import type { Definition } from '../../stage/index.ts';
import { clip, type Layer, place, tint } from '../clip.ts';
import { type Moves, poses, swaying } from '../families.ts';
import type { Scripts } from '../scripts.ts';
import {
  eng,
  Symbol28 as FirstWheel,
  Symbol29 as SecondWheel,
  shdoftractor,
  smoke01,
  Symbol57 as ThirdWheel,
  tback,
  ttent,
} from './scenery-leaves.ts';
import { Mc_Unclesitintractorlookathouse } from './tractor-riders.ts';

// The tractor's parts, and how they are put together in every level.

export const tfront = clip({
  layers: [
    place('_381', { x: -277, y: -62 }),
    place('_380', { x: -10, y: 24, scale: 0.585 }),
    place('_379', { x: -117, y: -81 }),
  ],
});

/** The whole tractor as one picture. */
export const Mc_blanktractor = clip({
  layers: [place(tfront, { x: 78.6, y: 23.3 }), place('Bitmap38', { x: -209.7, y: -165.2, scale: 0.426 })],
});

/** A wheel that rolls forwards, and its twin that rolls backwards. */
export const tiareredsffd = poses(6, {
  0: place(FirstWheel, { x: 87.7, y: 108.5 }),
  2: place(SecondWheel, { x: 86.1, y: 109.4 }),
  4: place(ThirdWheel, { x: 85.8, y: 109.9 }),
});
export const tiareredsffdcopy = poses(6, {
  0: place('_389', { x: -2, y: 0, scale: 1.12 }),
  2: place('_388', { x: 1, y: 0, scale: 1.103 }),
  4: place('_387', { x: 1, y: -1, scale: 1.125 }),
});

const BORN = { x: 0, y: 0, scale: 0.512, alpha: 1 };
const RISING = { x: 45.6, y: -100, scale: 1.33, alpha: 0.879 };
const GONE = { x: 104, y: -241.6, scale: 2.59, alpha: 0.031 };

/** Three puffs of smoke, one behind the other. */
export const Symbol11copy = clip({
  frames: 20,
  layers: [
    place(smoke01, { x: 49.5, y: -109.4, scale: 1.411, alpha: 0.82 })
      .to(8, GONE)
      .set(9, BORN)
      .to(12, { x: 13.7, y: -30, scale: 0.76, alpha: 0.961 })
      .to(19, RISING),
    place(smoke01, { x: 86.6, y: -199.1, scale: 2.212, alpha: 0.289 })
      .to(3, GONE)
      .set(4, BORN)
      .to(8, { x: 20.3, y: -44.4, scale: 0.87, alpha: 0.949 })
      .to(13, RISING)
      .to(19, { x: 80.7, y: -185, scale: 2.09, alpha: 0.371 }),
    place(smoke01, BORN).to(9, RISING).to(19, GONE),
  ],
});

export const slincercopy = clip({
  layers: [place(Symbol11copy, { x: 6.2, y: -82.5 }), place('_385', { x: -10, y: -76, scale: 0.591 })],
});

type Layers = Readonly<Record<string, Layer>>;

/** A wheel on the far side, in the shade: each of its pictures is drawn once. */
const inShade = (wheel: Definition, held: number) =>
  place(wheel, { held }).cached([-4, -2, 177, 223], tint([0.6, 0.6, 0.6, 1]));
const farWheel = (wheel: Definition, held?: number) =>
  held === undefined
    ? poses(6, { 0: inShade(wheel, 0), 2: inShade(wheel, 2), 4: inShade(wheel, 4) })
    : clip({ layers: [inShade(wheel, held)] });

interface Build<Riders extends Layers, Load extends Layers> {
  wheel?: Definition;
  /** The frame at which the wheels stand still; they roll if it is not given. */
  held?: number | undefined;
  /** On the seat, front to back. */
  riders: Riders;
  /** Behind the seat. */
  load?: Load;
  x?: number;
  y?: number;
}

/** The parts of a tractor by name, front to back. */
export function tractor<Riders extends Layers, Load extends Layers = Record<never, Layer>>(build: Build<Riders, Load>) {
  const { wheel = tiareredsffd, held, riders, load, x = 0, y = 0 } = build;
  const far = farWheel(wheel, held);
  const running = held === undefined ? {} : { held };
  return {
    front: place(tfront, { x: x + 78.6, y: y + 23.3 }),
    nearSmallWheel: place(wheel, { x: x + 77.2, y: y + 32.6, scale: [0.622, 0.623], skew: [-2.4, 180], ...running }),
    nearLargeWheel: place(wheel, { x: x - 81.1, y: y - 17.9, scale: 0.745, mirror: true, ...running }),
    ...riders,
    back: place(tback, { x: x - 99.4, y: y - 30 }),
    ...(load as Load),
    farSmallWheel: place(far, {
      x: x + 200.5,
      y: y + 26.3,
      scale: [0.606, 0.572],
      skew: [-2, 180],
    }),
    engine: place(eng, { x: x - 1.9, y: y + 47.2 }),
    pipe: place(slincercopy, { x: x + 76.2, y: y - 65.2 }),
    farLargeWheel: place(far, { x: x + 32.4, y: y - 9.1, scale: 0.647, mirror: true }),
    canopy: place(ttent, { x: x - 77.2, y: y - 101.6 }),
    shadow: place(shdoftractor, { x: x + 23.5, y: y + 147.9, pivot: [0, 4.5] }),
  };
}

const ON_THE_GROUND = /Wheel$|^shadow$/;

/** A tractor with its engine on: all but the wheels shakes up and down. `more` tells what moves otherwise. */
export function shaking<Parts extends Layers>(
  parts: Parts,
  beats: readonly [peak: number, rest: number],
  up: number,
  more?: Moves<string & keyof Parts>,
) {
  const order = Object.keys(parts) as (string & keyof Parts)[];
  const lift = Object.fromEntries(order.filter((part) => !ON_THE_GROUND.test(part)).map((part) => [part, { dy: -up }]));
  return swaying(parts, order, beats, { ...lift, ...more } as Moves<string & keyof Parts>);
}

/** As it shakes with people on it. */
export const SHAKE = {
  front: { dy: -2.4, skew: [0.1, 0] },
  pipe: { dx: 0.8, dy: -2.4 },
  canopy: { dy: -2.4, skew: [-0.2, 0] },
} as const;

/** Where they sit on it. */
export const atTheWheel = (uncle: Definition) => place(uncle, { x: -54, y: -50.3, scale: 0.479 });
export const onTheBack = (baby: Definition, mirror = false) => place(baby, { x: -20, y: -86.8, scale: 0.27, mirror });

/** Both ride along. */
export const withBoth = (uncle: Definition, baby: Layer, held?: number) =>
  shaking(tractor({ held, riders: { uncle: atTheWheel(uncle), baby } }), [3, 6], 2.4, { ...SHAKE, baby: { dy: -3 } });

/** Its engine is off. */
export const standing = (held: number, riders: Layers, load: Layers = {}) =>
  clip({
    layers: Object.values({
      ...tractor({ held, riders, load }),
      pipe: place('_385', { x: 67, y: -142, scale: 0.603 }),
    }),
  });

/** The uncle drives away. */
export const Symbol27copy = shaking(
  tractor({
    wheel: tiareredsffdcopy,
    riders: { uncle: place(Mc_Unclesitintractorlookathouse, { x: -55.7, y: -53.3, scale: 0.479 }) },
    x: -1.7,
    y: -3,
  }),
  [4, 9],
  2,
);

export const drivingAway = (scripts: Scripts = {}) =>
  clip({
    frames: 60,
    layers: [place(Symbol27copy, { x: 0, y: 4.5, pivot: [0, 4.5] }).to(59, { x: -480.9, y: -30.9, scale: 0.9 })],
    scripts,
  });
