import { clip, type Layer, Mask, place, rectangle, Shape } from '../clip.ts';
import { mc_unclebody, mc_uncleneck } from './uncle-body.ts';
import { mc_uncleeyeblink, mc_unclelips } from './uncle-face.ts';
import { mc_uncleface, mc_uncleleftarm, mc_unclerightarm } from './uncle-leaves.ts';

// The uncle's head and shoulders in the thought bubbles, inside a cloud.

const CLOUD =
  'M-47 18C-52 4-48-10-42-16C-46-36-38-52-22-53C-14-61 10-61 18-56C34-58 48-44 43-26C52-18 52 2 47 12C48 26 40 38 28 37C18 42 4 41-2 38C-14 42-26 40-30 36C-42 36-48 28-47 18Z';

/** `eyes` are those parts that make them, front to back; `raised` is how far up the whole figure lies. */
function portrait(raised: number, eyes: readonly Layer[], behind: readonly Layer[] = []) {
  const cloud = new Mask(CLOUD, { y: -raised });
  return clip({
    layers: [
      place(mc_unclerightarm, { x: -37.4, y: 45.4 - raised, scale: 0.658 }),
      ...eyes,
      place(mc_unclelips, { x: 4.3, y: -3.7 - raised, scale: 0.64, held: 0 }),
      place(mc_uncleface, { x: 4.8, y: -23.8 - raised, scale: 0.64, pivot: [0, -0.1] }),
      place(mc_uncleneck, { x: 2.9, y: 16.2 - raised, scale: 0.64, pivot: [0, -0.1], held: 0 }),
      place(mc_uncleleftarm, { x: 38.1, y: 44.9 - raised, scale: 0.625 }),
      place(mc_unclebody, { x: -2.3, y: 45.2 - raised, scale: 0.64, held: 0 }),
      ...behind,
    ].map((part) => part.within(cloud)),
  });
}

/** Open eyes that don't blink, and what lies behind the figure. */
const openEyes = (raised: number) =>
  [
    [
      place('_5_1', { x: 22.1, y: -23.4 - raised, scale: [0.143, 0.193], skew: [19.4, -164] }),
      place('_5_1', { x: -8.3, y: -27.2 - raised, scale: [0.162, 0.2], skew: [0, 1.1] }),
      place('_147', { x: 12.1, y: -19.6 - raised, scale: 0.041, turn: 7.7 }),
      place('_147', { x: -5.4, y: -21 - raised, scale: 0.041, turn: 7.7 }),
      place('_6_1', { x: 9.3, y: -23.4 - raised, scale: [0.127, 0.126] }),
      place('_2_1', { x: -8.4, y: -25.5 - raised, scale: 0.127 }),
    ],
    [place(new Shape([{ path: rectangle(-20, -6, 40, 12), fill: '#000000' }]), { x: 5.5, y: -18.6 - raised })],
  ] as const;

export const dadmaskcopy = portrait(0, [place(mc_uncleeyeblink, { x: 6.3, y: -20, scale: 0.64, held: 0 })]);
export const dadmaskcopy2 = portrait(0, ...openEyes(0));
export const mc_uncle02 = portrait(13.5, ...openEyes(13.5));
/** He looks the other way. */
export const dadmask = clip({ layers: [place(dadmaskcopy2, { mirror: true })] });
