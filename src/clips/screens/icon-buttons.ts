import { clip, type PictureId, type Placing, place } from '../clip.ts';
import { rests } from '../scripts.ts';

// The round orange buttons: an icon over the same disc. Each is centred on its origin, so that it shrinks in place.

const DISCS = {
  play: { x: -87.6, y: -91.3, scale: 0.622 },
  large: { x: -58.5, y: -60.9, scale: 0.415 },
  middle: { x: -53.1, y: -55.4, scale: 0.377 },
  setting: { x: -44.3, y: -46.2, scale: 0.315 },
  instruction: { x: -39.7, y: -41.4, scale: 0.282 },
  menu: { x: -34.6, y: -36.1, scale: 0.247 },
} as const;

const face = (disc: keyof typeof DISCS, icon: PictureId, how: Placing) => [
  place(icon, how),
  place('_682', DISCS[disc]),
];

const button = (...layers: Parameters<typeof face>) => clip({ layers: face(...layers), scripts: { 0: rests } });

// On the title screen, from the large one to the menu of small ones.
export const Symbol151 = button('play', '_683', { x: -53.4, y: -59.2, scale: 0.463 });
export const Symbol152 = button('setting', '_685', { x: -21.2, y: -22.2, scale: 0.245 });
export const Symbol153 = button('menu', '_684', { x: -10.7, y: -18.8, scale: 0.204 });
export const Symbol154 = button('menu', '_688', { x: -14.7, y: -16.4, scale: 0.179, turn: -15 });
export const Symbol111 = clip({ layers: face('middle', '_689', { x: -27.5, y: -21.1, scale: 0.246, turn: -1.4 }) });
export const Symbol112 = clip({ layers: face('middle', '_690', { x: -29.1, y: -26.4, scale: [0.25, 0.304] }) });

/** The sound's switch: the game shows one of its two faces. */
export const Symbol155 = clip({
  layers: [place(Symbol111, { scale: 0.654 }).as('s1'), place(Symbol112, { scale: 0.654 }).as('s2')],
  scripts: { 0: rests },
});

export const Symbol158 = button('middle', '_686', { x: -26.8, y: -26, scale: 0.344 });
export const Symbol159 = button('instruction', '_687', { x: -18.1, y: -19.5, scale: 0.189 });

// After a level.
export const Symbol113 = clip({
  frames: 2,
  labels: { locked: 0, unlocked: 1 },
  layers: face('large', '_686', { x: -30.1, y: -29.4, scale: 0.393 }).map((layer) => layer.during([0, 0])),
  scripts: { 0: rests },
});
export const Symbol115 = button('large', '_698', { x: -31.9, y: -31.3, scale: 0.358 });
const again = { x: -27.9, y: -31.7, scale: 0.369 } as const;
export const Symbol114 = button('large', '_699', again);
export const Symbol116 = button('large', '_699', again);
