import { clip, place } from '../clip.ts';
import { states } from '../families.ts';
import { Mc_eggbasketcopy } from '../shared/farm-props.ts';
import { Symbol3 } from '../shared/scenery-leaves.ts';
import {
  atTheWheel,
  drivingAway,
  Mc_blanktractor,
  onTheBack,
  shaking,
  standing,
  tiareredsffdcopy,
  tractor,
} from '../shared/tractor.ts';
import { bodyBabybyebye, bodyBabybyebyecopy, Mc_Unclesitintractorlookathouse } from '../shared/tractor-riders.ts';
import { Mc_Bucket002copy3, Mc_Bucket003copy } from './yard-props.ts';

// In the evening milk and wool are loaded on the tractor.

export const Mc_Bucket003copy2 = clip({ layers: [place(Mc_Bucket003copy, { held: 1 })] });
export const Mc_Bucket002copy4 = clip({ layers: [place(Mc_Bucket002copy3, { y: -4, held: 1 })] });
export const Mc_Bucket002copy5 = clip({
  layers: [
    place('_450', { x: -41, y: -31, scale: 0.59 }),
    place('_405', { x: -37, y: -37, scale: [0.431, 0.382] }),
    place('_451', { x: -39, y: -49, scale: 0.346 }),
  ],
});

const wool = () => place(Mc_Bucket002copy4, { x: -88.1, y: -61.6, scale: 0.638 });

export const Symbol27 = standing(
  1,
  {
    wheel: place(Symbol3, { x: -32.9, y: -49.4, scale: 0.479 }),
    // On the seat, where it can be seen.
    wool: place(Mc_Bucket002copy4, { x: -84, y: -48, scale: 0.638 }).as('wool'),
  },
  { milk: place(Mc_Bucket003copy2, { x: 1.9, y: -61, scale: 0.681 }).as('milk') },
);

export const goingback = drivingAway();

export const go_back_say_bye = shaking(
  tractor({
    wheel: tiareredsffdcopy,
    held: 1,
    riders: {
      uncle: atTheWheel(Mc_Unclesitintractorlookathouse),
      waving: onTheBack(bodyBabybyebye).during([0, 8]),
      baby: onTheBack(bodyBabybyebyecopy).during([9]),
    },
    load: {
      wool: wool(),
      milk: place(Mc_Bucket002copy5, { x: 5.9, y: -58.6, scale: 0.576 }),
      eggs: place(Mc_eggbasketcopy, { x: -43.3, y: -59, scale: 0.816 }),
    },
  }),
  [4, 9],
  2,
);

export const Mc_Tractorins3 = states(
  [
    ['empty', place(Mc_blanktractor).as('t1')],
    ['stop', place(Symbol27).as('t2')],
    ['go_out', place(goingback, { x: 1.7, y: 7.5, pivot: [0, 4.5] }).as('t1_1')],
    ['say_bye', go_back_say_bye],
  ],
  {},
);
