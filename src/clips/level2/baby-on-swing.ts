import { posed, swaying } from '../families.ts';
import { Eyefrontblinklookathat, Eyefrontblinklookatsheep } from '../shared/baby-eyes-front.ts';
import { BREATH, lean, onSwing, SWING_ORDER, speaking, tilt } from '../shared/baby-on-swing.ts';
import { tex007copy } from '../shared/balloon.ts';

// Mirel sits on the swing in the yard and looks about, thinks and answers.

export const Mc_Swingmirelnormalcopy = swaying(onSwing(Eyefrontblinklookatsheep, 1), SWING_ORDER, [12, 25], {
  ...BREATH,
  ...tilt(5.2),
});

export const Mc_Swingmirelthink = swaying(
  posed(onSwing(Eyefrontblinklookathat, 1), tilt(-7.2)),
  SWING_ORDER,
  [12, 25],
  { ...BREATH, ...tilt(8.2) },
);

export const Mc_Swingmirel_say_ok_LEVEL2 = speaking(
  Eyefrontblinklookatsheep,
  [12, 32],
  { balloon: tex007copy, pages: [{ page: 2, opens: [0, 8], closes: [37, 44] }] },
  (part) => part.away([0, 8], [37, 44], lean(1.4)),
);
