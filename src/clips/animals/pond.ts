import { adjust, clip, Mask, place } from '../clip.ts';
import { states } from '../families.ts';
import { Symbol5_1, Tween8 } from '../shared/scenery-leaves.ts';
import { splash } from '../shared/water.ts';
import { Mc_duckflying, Mc_ducknormal_1, Mc_duckupanddown } from './ducks.ts';

const softly = { out: (t: number) => t * (2 - t), in: (t: number) => t * t };

/** The ring of water that the duck throws up. */
export const mc_watersplash = clip({
  frames: 10,
  layers: [
    place(Tween8, { x: 4.3, y: -5.7 })
      .during([0, 8])
      .to(4, { y: -8.3, scale: [1.34, 1.21] }, softly.out)
      .to(8, { y: -0.5, scale: [1.67, 0.57], alpha: 0.531 }, softly.in),
  ],
});

export const waterwavesrrr = clip({
  frames: 40,
  layers: [place(Symbol5_1, { x: -9.1, y: 19.5 }).to(19, { x: -13.6, scaleX: 1.1 }).back(39)],
});

/** The duck as far as she is above the water. */
export const Symbol13 = clip({
  layers: [
    place(Mc_duckupanddown).within(new Mask('M-60-80H60V14Q30 26 0 26T-60 14Z')),
    place('_351', { x: -27, y: 12, scale: 0.21 }),
  ],
});

/** She swims out and back. In the yard she leaves the water once the hen has eaten. */
export const movinginwater = clip({
  frames: 180,
  layers: [
    place(Symbol13, { x: -2.3, y: 11.4 })
      .to(89, { x: -147.3, y: 18.4 })
      .set(90, { y: 19.4, mirror: true })
      .to(179, { x: -2.3, y: 11.4 }),
  ],
  scripts: {
    179: (duck, { currentStep, eatHen }) => {
      // On the win screen there is a duck, but no yard.
      if (!currentStep || eatHen < 1) return;
      duck.stop();
      currentStep.nest_d.gotoAndStop('go_from_pond');
      currentStep.pond.gotoAndStop(0);
    },
  },
});

/** She comes down on the water. */
export const Symbol12 = clip({
  frames: 7,
  layers: [
    place(mc_watersplash, { x: -7.9, y: 26.6, scale: [1.753, 1.567], turn: -1.2, alpha: 0.531 })
      .during([0, 5])
      .to(5, { y: 40.6 })
      .cached([-23, -20, 55, 29], adjust({ brightness: 47 })),
    place(splash, { x: -2.2, y: 32.5, scale: [0.902, 2.066], turn: 3.6, alpha: 0.699, synched: 0 }).to(6, {
      x: -1.2,
      y: 43,
      scaleY: 0.91,
    }),
    // Her feet are under water already.
    place(Mc_duckflying, { x: -3.6, y: -4.6, scale: 0.945, synched: 4 })
      .during([0, 5])
      .to(5, { y: 14.4 })
      .within(new Mask('M-60-90H60V19Q0 31-60 19Z').to(5, { y: 14 })),
    place(Mc_ducknormal_1, { x: -5.3, y: 11.1 }).during([6]),
  ],
  scripts: {
    6: (duck, game) => {
      duck.stop();
      game.currentStep.pond.gotoAndStop('roam_in_water');
    },
  },
});

const nobody = clip({ layers: [] });
export const pond = states(
  [
    ['blank', nobody],
    ['splash', place(Symbol12, { x: 2.5, y: -21 })],
    ['roam_in_water', place(movinginwater, { x: 1.2, y: -14.8, pivot: [1.7, 6.5] })],
  ],
  {},
  [
    place(waterwavesrrr, { x: 28.1, y: -14.2, scale: [0.601, 0.628], skew: [9.2, -174.5], synched: 0 }),
    place(waterwavesrrr, { x: -38.2, y: 7.6, scale: [0.979, 1], skew: [4.5, 0.3], synched: 0 }),
    place('_17_1', { x: -224, y: -49, scale: [0.636, 0.631] }),
  ],
);
