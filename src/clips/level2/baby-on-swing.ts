import { clip, place } from '../clip.ts';
import { alike, posed, swaying } from '../families.ts';
import { Eyefrontblinklookathat, Eyefrontblinklookatsheep } from '../shared/baby-eyes-front.ts';
import { lipsing1 } from '../shared/baby-front.ts';
import { BREATH, onSwing, SWING_ORDER } from '../shared/baby-on-swing.ts';
import { speech, tex007copy } from '../shared/balloon.ts';

// Mirel sits on the swing in the yard and looks about, thinks and answers.

const HEAD = ['eyes', 'mouth', 'face'] as const;
const tilt = (dturn: number) => alike({ dturn, about: [0, 21] }, ...HEAD);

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

function saysOk() {
  const baby = {
    ...onSwing(Eyefrontblinklookatsheep, 1),
    mouth: place(lipsing1, { x: -0.2, y: 14.1, scale: 0.3, held: 0 }).set(12, { synched: 0 }).set(32, { held: 0 }),
  };
  for (const part of HEAD) baby[part].away([0, 8], [37, 44], tilt(1.4)[part]);
  return clip({
    frames: 45,
    layers: [
      speech({
        balloon: tex007copy,
        pages: [{ page: 2, opens: [0, 8], closes: [37, 44] }],
        small: { x: 43.4, y: -14, scale: 0.08, mirror: true },
        large: { x: 97.1, y: -23.7, scale: 0.34 },
      }),
      ...SWING_ORDER.map((part) => baby[part]),
    ],
  });
}
export const Mc_Swingmirel_say_ok_LEVEL2 = saysOk();
