import { clip, place } from '../clip.ts';
import { Eyefrontblinklookatbottle01 } from '../shared/baby-eyes-front.ts';
import { body, HAT } from '../shared/baby-figure.ts';
import { c_body, swimdress02 } from '../shared/baby-leaves.ts';
import { standingLegs } from '../shared/baby-legs.ts';
import { CLAPPING } from '../shared/baby-moods.ts';

const legs = clip({
  layers: [place(c_body, { x: -4.1, y: 41.4, scale: [1.172, 1.051] }), place(standingLegs(5))],
});

/** Mirel claps on and on. */
export const bodyBabyclapinghatcopy = body(
  CLAPPING,
  { ...HAT, body: () => place(swimdress02, { x: -0.1, y: 64.4, scale: 0.99 }), legs: () => place(legs) },
  { eyes: Eyefrontblinklookatbottle01, moves: { body: { dy: -1.2 } } },
);
