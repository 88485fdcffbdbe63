import { clip, place } from '../clip.ts';

/** A board on a cord. */
export const lh = clip({
  layers: [place('_76', { x: -44, y: -43, scale: 0.601 }), place('_77', { x: -3, y: -190 })],
});

/** The sign waits above the stage, drops in, waits to be pressed and is drawn up again. */
export const Symbol10 = clip({
  frames: 11,
  layers: [
    place(lh, { x: -6.6, y: -166.2 }).to(3, { y: 14.2 }).to(5, { y: 74.6 }).to(8, { y: 14.2 }).to(10, { y: -166.2 }),
  ],
  scripts: {
    0: (sign) => sign.stop(),
    5: (sign, game) => {
      sign.stop();
      sign.mouseChildren = false;
      game.isWaitingH = false;
      game.currentStep.hand.gotoAndStop('btn_go');
      game.responseTimeH = 0;
    },
    10: (sign) => sign.stop(),
  },
});
