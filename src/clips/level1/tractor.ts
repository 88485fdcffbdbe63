import { clip, place } from '../clip.ts';
import { states } from '../families.ts';
import { ends } from '../scripts.ts';
import {
  atTheWheel,
  Mc_blanktractor,
  onTheBack,
  SHAKE,
  Symbol11copy,
  shaking,
  tractor,
  withBoth,
} from '../shared/tractor.ts';
import {
  bodyBabybyebye,
  Mc_Unclesitintractorgoing,
  Mc_Unclesitintractorlookathouse,
} from '../shared/tractor-riders.ts';

// The tractor that waits in the yard, takes Mirel on and drives off with her and her uncle.

export const slincer = clip({
  layers: [place(Symbol11copy, { x: 6.2, y: -82.5 }), place('_385', { x: -10, y: -76, scale: 0.594 })],
});

export const Mc_tractorwithuncle = shaking(
  {
    ...tractor({
      held: 0,
      riders: { uncle: atTheWheel(Mc_Unclesitintractorlookathouse) },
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

export const Mc_tractorwithuncleandmirel = withBoth(Mc_Unclesitintractorgoing, onTheBack(bodyBabybyebye));

const waiting = clip({
  layers: Object.values(
    tractor({ held: 0, riders: { uncle: atTheWheel(Mc_Unclesitintractorgoing), baby: onTheBack(bodyBabybyebye) } }),
  ),
});
/** Stands until the game lets it drive off the stage. */
export const tractorgoing = clip({
  frames: 130,
  layers: [
    place(waiting, { x: -1.7, y: 55.5 }).during([0, 0]),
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

export const Mc_Tractor = states(
  [
    ['blank', Mc_blanktractor],
    ['uncle', Mc_tractorwithuncle],
    ['uncle_mirel', place(tractorgoing, { x: 1.7, y: -51.4, pivot: [0, 4.1] }).as('t1')],
  ],
  {},
);
