import { clip, place } from '../clip.ts';
import { states } from '../families.ts';
import {
  Mc_Swingblank,
  Mc_Swingmirel,
  Mc_Swingmirelnormal,
  Mc_Swingmirelsobing,
  Mc_Swingmireltense,
} from '../shared/baby-on-swing.ts';
import { babyStates } from '../shared/baby-states.ts';
import { hitarea } from '../shared/pointers.ts';
import { bodyBaby34normalpour_water_in_bucket } from './baby-pours.ts';
import * as turned from './baby-turned-moods.ts';

/** Mirel by the sheep. */
export const Mc_Babystanding34_Rposition5 = babyStates(
  [
    ['', turned.bodyBaby34normal],
    ['normal', turned.bodyBaby34normal],
    ['watch', turned.bodyBaby34normalwatch],
    ['cry', turned.bodyBaby34cry],
    ['tense', turned.bodyBaby34normalwatch],
    ['sob', turned.bodyBaby34sobing],
    ['pour_water', bodyBaby34normalpour_water_in_bucket],
    ['laugh', turned.bodyBaby34laugh],
  ],
  [place('_67', { x: -66, y: 162, scale: [0.506, 0.433] })],
);

const SWING_STATES = states(
  [
    ['blank', Mc_Swingblank],
    ['normal', Mc_Swingmirelnormal],
    ['tense', Mc_Swingmireltense],
    ['sob', Mc_Swingmirelsobing],
    ['swing', Mc_Swingmirel],
  ],
  { x: 1.1, y: 9 },
  [
    place(hitarea, { x: 2.9, y: 26, scale: [0.409, 0.485] })
      .as('hitS')
      .during([1, 3]),
  ],
);
export const Mc_SwingLEVEL2 = SWING_STATES;

const inner = clip({
  frames: 90,
  layers: [place(clip({ layers: [place(hitarea).as('baby')] })).as('t2')],
  scripts: { 0: (c) => c.stop() },
});
/** Stands in for a clip that is still to be drawn. */
export const later = (...labels: readonly string[]) =>
  clip({
    frames: labels.length,
    labels: Object.fromEntries(labels.map((label, i) => [label, i])),
    layers: [
      place(hitarea, { scale: 0.5 }),
      ...(['t1', 'b1', 'b2', 'b3', 'h1', 'd1'] as const).map((name) => place(inner).as(name)),
    ],
    scripts: { 0: (c) => c.stop() },
  });
