import { clip, place } from '../clip.ts';
import { ends, rests } from '../scripts.ts';
import { Mc_blanktractor, Symbol11copy, shaking, tractor } from '../shared/tractor.ts';
import {
  bodyBabybyebye,
  Mc_Unclesitintractorgoing,
  Mc_Unclesitintractorlookathouse,
} from '../shared/tractor-riders.ts';

// The tractor that waits in the yard, takes Mirel on and drives off with her and her uncle.

export const slincer = clip({
  layers: [place(Symbol11copy, { x: 6.2, y: -82.5 }), place('_385', { x: -10, y: -76, scale: 0.594 })],
});

const SHAKE = {
  front: { dy: -2.4, skew: [0.1, 0] },
  pipe: { dx: 0.8, dy: -2.4 },
  canopy: { dy: -2.4, skew: [-0.2, 0] },
} as const;

export const Mc_tractorwithuncle = shaking(
  {
    ...tractor({
      held: 0,
      riders: { uncle: place(Mc_Unclesitintractorlookathouse, { x: -54, y: -50.3, scale: 0.479 }) },
    }),
    pipe: place(slincer, { x: 76.2, y: -65.2 }),
  },
  [3, 6],
  2.4,
  {
    ...SHAKE,
    nearSmallWheel: { x: 77.1, y: 28.7, scaleY: 0.64 },
    nearLargeWheel: { dy: -2.7, scaleY: 0.76 },
    farSmallWheel: { x: 200.4, y: 23, scaleY: 0.59 },
    farLargeWheel: { dy: -5.6, scaleY: 0.67 },
  },
);

const riders = (x = 0, y = 0) => ({
  uncle: place(Mc_Unclesitintractorgoing, { x: x - 54, y: y - 50.3, scale: 0.479 }),
  baby: place(bodyBabybyebye, { x: x - 20, y: y - 86.8, scale: 0.27 }),
});

export const Mc_tractorwithuncleandmirel = shaking(tractor({ riders: riders() }), [3, 6], 2.4, {
  ...SHAKE,
  baby: { dy: -3 },
});

const standing = tractor({ held: 0, riders: riders(-1.7, 55.5), x: -1.7, y: 55.5 });
/** Stands until the game lets it drive off the stage. */
export const tractorgoing = clip({
  frames: 130,
  layers: [
    ...Object.values(standing).map((part) => part.during([0, 0])),
    place(Mc_tractorwithuncleandmirel, { x: -1.7, y: 55.5 })
      .during([1])
      .wait(1)
      .to(129, { x: 942.9, y: 153.3, scale: 1.1 }),
  ],
  scripts: {
    0: (tractor) => tractor.stop(),
    129: ends('driven'),
  },
});

export const Mc_Tractor = clip({
  frames: 3,
  labels: { blank: 0, uncle: 1, uncle_mirel: 2 },
  layers: [
    place(Mc_blanktractor).during([0, 0]),
    place(Mc_tractorwithuncle).during([1, 1]),
    place(tractorgoing, { x: 1.7, y: -51.4, pivot: [0, 4.1] })
      .as('t1')
      .during([2]),
  ],
  scripts: { 0: rests },
});
