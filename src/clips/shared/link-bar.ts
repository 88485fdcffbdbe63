import type { Clip } from '../../stage/index.ts';
import { clip, place, Shape } from '../clip.ts';
import { MC_FullScreen1, MC_FullScreen2 } from './scenery-leaves.ts';

// The row of links along the top of every screen. The shell decides which of them are seen and can be pressed.

const inOnePiece = {
  0: (button: Clip) => {
    button.mouseChildren = false;
  },
};

// These two have no icon of their own.
export const MC_BtnFacebook = clip({ layers: [], scripts: inOnePiece });
export const MC_BtnYouTube = clip({ layers: [], scripts: inOnePiece });

export const MC_fullScreenBtn = clip({
  layers: [
    place(MC_FullScreen1, { x: 0.1, y: 0.2 }).as('fullScreen1'),
    place(MC_FullScreen2, { x: -0.5, y: 0.3 }).as('fullScreen2'),
  ],
  scripts: inOnePiece,
});

export const MC_moreBtn = clip({
  layers: [place('VoviroZazu', { x: -65.5, y: -73.4, scale: 0.462 })],
  scripts: inOnePiece,
});

const star = new Shape([{ path: 'M0-5Q1-1 5 0Q1 1 0 5Q-1 1-5 0Q-1-1 0-5Z', fill: '#FFFFFF' }]);

/** From where each speck flies, and where to. */
const FLIGHTS = [
  [-26.5, 13.2, -52.6, -19.1],
  [30.3, -29.9, 41.2, -36.4],
  [3.2, -5.3, -8, -45],
  [7.5, 29.4, -16.5, 5.1],
  [42.2, -2.2, 94.2, 10.6],
  [48.3, 41.1, 90, 87.1],
  [-9.5, 61.8, -34.9, 91.1],
  [19.5, 54.7, 23.8, 89.4],
] as const;

/** Specks of light that fly apart. */
export const mcParticleInternal_linknw = clip({
  frames: 14,
  layers: FLIGHTS.map(([x, y, toX, toY]) => place(star, { x, y }).to(13, { x: toX, y: toY })),
});

/** The sparkle sweeps over the logo and back. */
export const Mc_logoTotal_Linkcopynw = clip({
  frames: 57,
  layers: [
    place(mcParticleInternal_linknw, { x: -127, y: -3.4, scale: 0.618, turn: 11.2, pivot: [-0.1, -0.1] })
      .to(26, { x: 173.8, y: -9.4 })
      .back(56),
  ],
});

/** The logo: at rest, under the mouse, pressed, and what answers to the pointer. */
export const BtnQZT = clip({
  frames: 4,
  layers: [
    place(Mc_logoTotal_Linkcopynw, { x: -56.3, y: -2, pivot: [-12, 5.9] }).during([1, 1]),
    place('lim2', { x: -162, y: -37 }).during([1, 1]),
    place('lim1', { x: -161.5, y: -36.5 }).during([0, 0], [2]),
  ],
  scripts: { 0: (logo) => logo.stop() },
});

/** The five layers that each screen has on all its frames, front to back. */
export const linkBar = () =>
  [
    place(MC_moreBtn, { x: 48.8, y: 433.8, scale: [0.741, 0.733] }).as('moreBtn'),
    place(MC_fullScreenBtn, { x: 190.3, y: 35 }).as('fullScreenBtn'),
    place(BtnQZT, { x: 650.1, y: 35.1, scale: 0.9, pivot: [0.1, 0.1] }).as('BtnQZT'),
    place(MC_BtnYouTube, { x: 114.6, y: 35 }).as('BtnYouTube'),
    place(MC_BtnFacebook, { x: 38.8, y: 35 }).as('BtnFacebook'),
  ] as const;
