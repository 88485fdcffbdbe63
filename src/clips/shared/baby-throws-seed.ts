import type { Definition } from '../../stage/index.ts';
import { clip, place } from '../clip.ts';
import type { Scripts } from '../scripts.ts';
import { Eyefrontblinklookatbottle01 } from './baby-eyes-front.ts';
import { DRESSED, figure, HAT, HEAD, leftArm, rightArm } from './baby-figure.ts';
import { Symbol15 } from './effects.ts';
import { reach, type Stop } from './reach.ts';

/** Where the grains fall on either side. */
const GRAINS = {
  left: { x: -100.9, y: 215.3 },
  right: { x: 69, y: 215.3, scaleX: 0.6, mirror: true },
} as const;

/** Mirel throws seed out of the bowl in her hand, again and again. */
export function throwingSeed(bowl: Definition, to: 'left' | 'right', thrown: Scripts[number]) {
  const parts = figure(HAT, Eyefrontblinklookatbottle01, 1);
  for (const part of HEAD) parts[part].to(6, { dy: 1.6 }).to(11, { dy: -0.8 }).back(18);
  parts.body.to(6, { scaleY: 0.99 }).to(11, { scaleY: 1.01 }).back(18);
  const arms = [leftArm(parts), rightArm(parts)] as const;
  const [throwing, holding] = to === 'left' ? arms : [arms[1], arms[0]];
  const at = (x: number, y: number): Stop => [to === 'left' ? -x : x, y];
  reach(holding, { 0: at(-36.7, 105.8) });
  reach(throwing, {
    0: at(31.9, 94.3),
    6: at(19, 92.9),
    11: at(30.7, 87.6),
    13: at(34, 100),
    15: at(42, 110),
    18: at(54.8, 114),
    33: at(54.8, 114),
    40: at(32.5, 95),
  });
  const [, forearm, ...hand] = throwing.pieces;
  const [, holdingForearm, ...holdingHand] = holding.pieces;
  for (const fingers of hand) fingers.poses({ 0: 7, 13: 2, 37: 7 });
  const [x, y] = at(-6.6, 102.8);
  return clip({
    frames: 41,
    layers: [
      ...hand,
      place(Symbol15, GRAINS[to]).set(12, { once: 0 }).during([12, 39]),
      ...holdingHand,
      forearm,
      place(bowl, { x, y, scale: [0.629, 0.697] }).as('sauce1'),
      holdingForearm,
      ...[...HEAD, ...DRESSED].flatMap((part) => parts[part] ?? []),
    ],
    scripts: { 40: thrown },
  });
}
