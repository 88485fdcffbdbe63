import { clip, type Layer, place } from '../clip.ts';
import { rests } from '../scripts.ts';
import { DSDSFCVDD } from './prop-leaves.ts';
import { Symbol71, Symbol73, Symbol74, Symbol75 } from './scenery-leaves.ts';

/** The water in every bucket swells and settles. */
export const waternormal_1 = clip({
  frames: 20,
  layers: [place(Symbol71, { x: -0.5 }).to(9, { scale: 1.05 }).wait(10).back(19)],
});

/** The same at rest. */
export const waternormal = clip({ layers: [place(Symbol71)] });

export const splash = clip({
  frames: 6,
  layers: [
    place('_267', { x: -51, y: -11, scale: 0.593 })
      .set(2, { x: -61, y: -16, scale: [0.71, 0.82] })
      .set(4, { x: -63, scale: [0.73, 0.85] }),
  ],
});

export const Tween19 = clip({
  layers: [place(Symbol73, { x: 1.4, y: 3.2, scale: [0.827, 1] }), place(Symbol73, { y: -3.2 })],
});
const broadStream = () =>
  clip({
    layers: [
      place(Symbol73, { x: 1.6, y: 3.5, scale: [0.916, 1.108], pivot: [0, -0.1] }),
      place(Symbol73, { y: -3.6, scale: 1.108, pivot: [0, -0.1] }),
    ],
  });
export const Tween20 = broadStream();
export const Tween21 = broadStream();

/** Water that falls from a spout: another drawing each frame. */
export const pipewaterani_1 = clip({
  frames: 4,
  layers: [
    place(Symbol75, { x: 5, y: -13.3, scale: [0.924, 1] })
      .set(1, { x: 3.8, y: -6.2, scale: [1.04, 1.03], turn: -3.7, pivot: [0.1, -0.1] })
      .set(2, { x: 3.4, y: -8, scale: [1.03, 1.02], turn: -1.5, pivot: [0.2, -0.4] })
      .set(3, { x: 3.5, scaleX: 0.93, turn: -0.7, pivot: [0.4, -0.4] }),
    place(Symbol73, { x: 1.4, y: -7.5, scale: [0.864, 1] }).during([0, 0]),
    place(Tween19, { x: 1.2, y: -1.3 }).during([1, 1]),
    place(Tween20, { x: 1.3, y: -2.8 }).during([2, 2]),
    place(Tween21, { x: 4, y: -5.6, scale: [0.875, 1] }).during([3]),
    place(Symbol74, { x: -0.4, y: 0.9, scale: [0.92, 1], pivot: [-0.1, 0.1] })
      .to(2, { y: 0.8, scaleX: 1.03, pivot: [-0.1, 0] })
      .set(3, { scaleX: 0.95 }),
  ],
});

export const pipewaterani = clip({
  frames: 4,
  layers: [
    place('_20_1', { x: -34.1, y: -50.1, scale: 0.481 }).during([0, 0], [2, 2]),
    place('_21_1', { x: -32.3, y: -49.7, scale: 0.461 }).during([1, 1], [3]),
  ],
});

const STUDS = [
  [-23.4, -2.3],
  [-9.5, 0.8],
  [7.7, 1.3],
  [22.3, -0.9],
  [-21.1, 15.5],
  [-7.9, 19.8],
  [8.6, 20.2],
  [20.4, 18.3],
] as const;
/** The studs on the hoops of a wooden bucket. */
const studs = () => STUDS.map(([x, y]) => place(DSDSFCVDD, { x, y, scale: [0.24, 0.155] }));

/** A bucket's inside while a stream fills it. */
export const filling = (stream: Layer) =>
  clip({
    frames: 33,
    layers: [
      ...studs(),
      place('_226', { x: -29, y: -15, scale: 0.208 }),
      stream.during([0, 28]),
      place(waternormal, { x: 0.9, y: -0.4, scale: [0.172, 0.113] })
        .during([2])
        .wait(2)
        .to(29, { y: -11.5 }),
      place('_225', { x: -29, y: -23, scale: 0.204 }),
    ],
    scripts: { 32: (bucket) => bucket.stop() },
  });

/** The sheep's bucket fills from above. */
export const pouringanimation = filling(
  place(pipewaterani, {
    x: 12.6,
    y: -63,
    scale: [0.134, 0.166],
    skew: [-8.6, -10.2],
    pivot: [24.5, -47.7],
    synched: 0,
  })
    .to(2, { y: -62.9, scale: [0.28, 0.68], skew: [-3.4, -5], pivot: [24.7, -47.5] })
    .wait(25)
    .to(28, { scale: [0.13, 0.23], pivot: [24.6, -47.4] }),
);

/** Water fills the bucket under the tap. */
export const Symbol4 = clip({
  frames: 26,
  labels: { end: 25 },
  layers: [
    place(splash, { x: 1, y: 17.7, scale: [0.37, 0.367], turn: 3.6, pivot: [-0.1, 0.1], alpha: 0.5 })
      .during([13])
      .wait(13)
      .to(25, { x: -0.1, y: 6 }),
    place(pipewaterani_1, { x: 3.4, y: -38.4, scale: [0.346, 0.698], skew: [-12.3, -14.5], pivot: [24.8, -47] })
      .wait(13)
      .to(25, { y: -38.5, scaleY: 0.53, skew: [-17, -14.5] }),
    place(waternormal_1, { x: 0.4, y: 34, scale: [0.204, 0.14] }).to(25, { x: -1, y: 5, scale: [0.25, 0.2] }),
  ],
  scripts: {
    25: (water, game) => {
      water.stop();
      if (game.nextAction === 'tapC1_u') game.giveOrderU();
      else if (game.nextAction === 'tapC_h' || game.nextAction === 'tapC1_h') game.giveOrderH();
    },
  },
});

/** A wooden bucket from which an animal drinks. What is between rim and staves is `inside` it. */
const trough = (frames: number, inside: Layer, ...inFront: readonly Layer[]) =>
  clip({
    frames,
    layers: [
      ...studs(),
      ...inFront,
      place('_226', { x: -29, y: -15, scale: 0.208 }),
      inside,
      place('_225', { x: -29, y: -23, scale: 0.204 }),
      place('_67', { x: -31, y: 7, scale: 0.234 }),
    ],
    scripts: { 0: rests },
  });

const water = () => place(waternormal_1, { x: 0.9, y: -11.5, scale: [0.172, 0.113] });

/** Empty, and full. */
export const cowbucket = trough(2, water().during([1]));
/** Empty, being filled, and full. */
export const sheepbucketbucketcopy = trough(3, water().during([2]), place(pouringanimation).during([1, 1]));
