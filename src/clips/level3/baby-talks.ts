import type { Definition } from '../../stage/index.ts';
import { ends, plays, type Scripts, stops } from '../scripts.ts';
import { Eyefrontblink, Eyefrontblinklookathat, Eyefrontblinklookathouse } from '../shared/baby-eyes-front.ts';
import { type Figure, figure, HAT, HEAD, leftArm, rightArm, speaker, tilt } from '../shared/baby-figure.ts';
import { ABOVE_HER, talk } from '../shared/baby-talks.ts';
import { reach } from '../shared/reach.ts';
import { tex007copy2 } from './baby-balloons.ts';
import { holdingBasket } from './baby-moods.ts';

// Mirel says something short by the hen house.

interface Remark {
  /** The last frame. */
  readonly last: number;
  readonly page: number;
  readonly eyes: Definition;
  readonly scripts: Scripts;
  readonly pose?: (figure: Figure) => Figure;
}

function remark({ last, page, eyes, scripts, pose = (figure) => figure }: Remark) {
  const closes = [last - 8, last] as const;
  const parts = pose(speaker(eyes, [12, last]));
  const ahead = figure(HAT, Eyefrontblink, 1).eyes;
  for (const part of HEAD) parts[part].away([0, 8], closes, tilt(3.2)[part]);
  // Her eyes move in a blink.
  parts.eyes.set(closes[0], { once: 1 }).during([0, last - 1]);
  return talk(
    parts,
    {
      frames: last + 1,
      says: { balloon: tex007copy2, pages: [{ page, opens: [0, 8], closes }], ...ABOVE_HER },
      scripts,
    },
    ahead.during([last]),
  );
}

export const bodyBabyclaping_so_cute = remark({
  last: 59,
  page: 1,
  eyes: Eyefrontblinklookathouse,
  // Next she claps.
  pose(her) {
    reach(leftArm(her), { 51: 'rest', 59: [-20, 62] });
    reach(rightArm(her), { 51: 'rest', 59: [26, 68] });
    return her;
  },
  scripts: {
    17: plays('TalkSound', true),
    46: stops('TalkSound'),
    59: ends('soCute'),
  },
});

const saysOk = (ending: 'mirel2SaidOk' | 'mirel2SaidOkB', pose?: Remark['pose']) =>
  remark({
    last: 49,
    page: 0,
    eyes: Eyefrontblinklookathat,
    ...(pose && { pose }),
    scripts: {
      17: plays('OkSound'),
      49: ends(ending),
    },
  });
export const bodyBabynormallookatUncle3_ok_L3 = saysOk('mirel2SaidOk');
export const bodyBabynormallookatUncle3_ok_L3copy = saysOk('mirel2SaidOkB', holdingBasket);
