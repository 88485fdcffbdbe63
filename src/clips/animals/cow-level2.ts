import { clip, type Layer, type Placing, place } from '../clip.ts';
import { alike, posed, states } from '../families.ts';
import { ends } from '../scripts.ts';
import { cowbucket, splash } from '../shared/water.ts';
import { coweye02left, coweye02right, mc_cowface_1 } from './cow-parts.ts';
import { cow, Mc_Cowstand, Mc_Cowstand01, Mc_Cowstandnomud } from './cow-standing.ts';

// The cow in her pen: she drinks, eats grass and is washed.

const HEAD = ['hair', 'nearEye', 'farEye', 'nearEar', 'nearHorn', 'face', 'farHorn', 'farEar'] as const;
/** Her head turns about the place where her neck begins, and goes down and forward. */
const lowered = (dturn: number, dx: number, dy: number): Placing => ({ dturn, dx, dy, about: [-91.6, -61.3] });

type Parts = ReturnType<typeof cow>;
const jump = (parts: Parts, frames: Readonly<Record<number, Placing>>) => {
  for (const part of HEAD) for (const [frame, how] of Object.entries(frames)) parts[part].set(Number(frame), how);
};
const UP = lowered(0, 0, 0);

const DOWN = lowered(-22.3, -71.6, 90.4);
const SIP = lowered(-15.1, -78.5, 87.6);
/** When her muzzle goes into the bucket. */
const BURSTS = [6, 51, 95];

/** She drinks in three bursts, each of two draughts. */
function drinking([standing, leaning, low]: readonly [number, number, number], ...machine: Layer[]) {
  const parts = cow(standing);
  const { face, nearEye, farEye } = parts;
  jump(parts, { 3: lowered(-16.4, -66, 61.9), 6: DOWN, 51: DOWN, 95: DOWN, 129: UP });
  for (const part of HEAD)
    for (const start of BURSTS)
      parts[part]
        .set(start, DOWN)
        .to(start + 10, SIP)
        .to(start + 21, DOWN)
        .to(start + 31, SIP);
  for (const part of HEAD) parts[part].set(129, UP);
  const sips = BURSTS.flatMap((start) => [start, start + 21]);
  parts.body
    .poses({ 3: leaning, 6: low, 129: standing })
    .set(3, { x: -12, scaleX: 1.06, turn: -7.7 })
    .set(6, { x: -6.1, y: -9.2, scaleX: 0.97, skew: [0, -4] })
    .set(129, { x: -0.7, y: -18.8, scaleX: 1, skew: [0, 0] });
  const looking = [
    [nearEye, coweye02left],
    [farEye, coweye02right],
  ] as const;
  void looking;
  void face;
  return clip({
    frames: 135,
    layers: [
      ...machine,
      place(splash, { x: -241.4, y: 76.1, scale: [0.74, 0.734], turn: 3.6, alpha: 0.699 }).during(
        ...sips.map((sip) => [sip, sip + 9] as const),
      ),
      ...Object.values(parts),
      place(cowbucket, { x: -252.3, y: 118.2, scale: 2.734, held: 1 }),
    ],
  });
}
export const Mc_Cowdrinking = drinking([0, 6, 4]);
export const Mc_Cowdrinkingwithnomud = drinking([1, 7, 5]);
void mc_cowface_1;

/** Two mouthfuls of grass, each bitten off below and chewed above. */
function grazing() {
  const parts = cow(0);
  const grass = place('_309', { x: -327.2, y: 24.3, scale: 0.549, turn: -16.6 }).during([23, 65], [89, 131]);
  parts.face.poses({ 0: 1 });
  for (const r of [19, 85]) {
    jump(parts, { [r]: lowered(-21.2, -80.6, 67.7), [r + 7]: UP });
    parts.body.poses({ [r]: 4, [r + 7]: 0 });
    parts.face.poses({
      [r + 4]: 0,
      [r + 7]: 1,
      [r + 11]: 0,
      [r + 17]: 1,
      [r + 22]: 0,
      [r + 28]: 1,
      [r + 33]: 0,
      [r + 39]: 1,
      [r + 45]: 0,
      [r + 51]: 1,
    });
    grass
      .set(r + 4, { x: -327.2, y: 24.3, scale: 0.549, turn: -16.6 })
      .set(r + 7, { x: -246, y: -101, scale: 0.6, turn: 0 })
      .set(r + 22, { x: -232, y: -98.1, scale: 0.49, turn: 3.6 })
      .set(r + 33, { x: -217.8, y: -89.3, scale: [0.38, 0.33], skew: [4, 3.2] });
  }
  const { hair, nearEye, farEye, nearEar, nearShin, nearLeg, nearHorn, nearHoof, ...rest } = parts;
  return clip({
    frames: 140,
    layers: [hair, nearEye, farEye, nearEar, nearShin, nearLeg, nearHorn, nearHoof, grass, ...Object.values(rest)],
    scripts: { 139: ends('grassEatDone') },
  });
}
export const Mc_Coweatinggrass = grazing();
void alike;
void posed;

export const cowins2 = states(
  [
    ['normal_mud', Mc_Cowstand01],
    ['drink_mud', Mc_Cowdrinking],
    ['grass_mud', Mc_Coweatinggrass],
    ['get_up', Mc_Cowstand01],
    ['remove_mud', place(Mc_Cowstand).as('c1')],
    ['normal', Mc_Cowstandnomud],
    ['drink', Mc_Cowdrinkingwithnomud],
  ],
  {},
  [place('_296', { x: -112.6, y: 127.2, scale: [0.86, 1.25], turn: -1 })],
);
