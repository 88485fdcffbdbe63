import { plays, stops } from '../scripts.ts';
import { Eyefrontblinklookathat } from '../shared/baby-eyes-front.ts';
import { lean, speaking, swing } from '../shared/baby-on-swing.ts';
import { tex007copy2 } from './baby-balloons.ts';

/** Mirel thinks of the ducks. */
export const Mc_Swingmirelthinkcopy = speaking(
  Eyefrontblinklookathat,
  [16, 44],
  { balloon: tex007copy2, pages: [{ page: 2, opens: [16, 20], closes: [40, 44] }] },
  (part) => part.from(lean(-7.2)).to(4, lean(8.2)).back(9).to(14, lean(8.2)),
  {
    20: plays('TalkSound', true),
    40: stops('TalkSound'),
    44: (baby, game) => {
      baby.stop();
      game.loopCnt1 = 0;
      game.thinkSwingDone();
    },
  },
);

export const Mc_Swing = swing(['think', Mc_Swingmirelthinkcopy]);
