import { clip, ellipse, place } from '../clip.ts';
import { type Moves, pair, poses, states, swaying } from '../families.ts';
import {
  ear1,
  ear2,
  pigbody,
  pigface,
  pigleg,
  pigleg2,
  pigleg3,
  pigtail,
  Symbol66,
  Symbol67,
  Symbol68,
  Symbol69,
  Symbol70,
} from '../shared/animal-leaves.ts';
import { Tween15, Tween16, Tween17, Tween18 } from '../shared/scenery-leaves.ts';
import { blinking, HALF, OPEN, SHUT } from './eyes.ts';

/** The snout: shut, chewing, and with an apple in it. */
export const pigmouth = poses(3, {
  0: place('_241', { x: -32, y: -26, scale: 0.606 }),
  1: place('_252', { x: -31, y: -26, scale: 0.349 }),
  2: [
    place('_253', { x: -31, y: -26, scale: 0.35 }),
    place('_205', { x: -19.6, y: 18.1, scale: 0.165, turn: -71 }),
    place('_254', { x: -21, y: 3, scale: 0.354 }),
  ],
});

const eyePair = (eye: typeof Symbol67) => pair(eye, [-23.7, 0.6], [23.7, 6.5]);

export const pigeye = blinking({
  frames: 50,
  lids: { 0: OPEN, 4: HALF, 7: SHUT, 11: HALF, 14: OPEN },
  brows: pair(Symbol66, [-24.2, -20.2], [24.3, -14.2]),
  dips: [1.8, 3.5],
  pupils: pair(Symbol70, [-22.8, 6.3], [21.2, 11]),
  eyes: [eyePair(Symbol67), eyePair(Symbol68), eyePair(Symbol69)],
  openings: [
    ellipse(-23.7, 2.1, 12.8, 15) + ellipse(23.7, 8, 12.8, 15),
    'M-36.5 3Q-23.7-8.4-10.9 3a12.8 14.1 0 0 1-25.6 0ZM10.9 8.9Q23.7-2.5 36.5 8.9a12.8 14.1 0 0 1-25.6 0Z',
  ],
});

const pig = () => ({
  tail: place(pigtail, { x: 71.1, y: -95 }),
  farEar: place(ear2, { x: -100.6, y: -65.5 }),
  nearEar: place(ear1, { x: 4.7, y: -54.7 }),
  middleLeg: place(pigleg2, { x: 9.8, y: 66.6 }),
  snout: place(pigmouth, { x: -63.3, y: -4.5, held: 0 }),
  eyes: place(pigeye, { x: -57.8, y: -46.3 }),
  face: place(pigface, { x: -55.4, y: -19.9 }),
  body: place(pigbody, { x: 0.2, y: -12.2 }),
  rearLeg: place(pigleg3, { x: 88.7, y: 23.2 }),
  frontLeg: place(pigleg, { x: -47.1, y: 68.8 }),
});
type Part = keyof ReturnType<typeof pig>;
const ORDER = Object.keys(pig()) as Part[];

const shadow = () => place('_67', { x: -86, y: 61.7, scale: [0.796, 0.807], skew: [-20.8, -11.2] });

const risen = { dy: -5.8 };
export const pignormal = swaying({ ...pig(), shadow: shadow() }, [...ORDER, 'shadow'], [14, 29], {
  farEar: risen,
  nearEar: risen,
  snout: risen,
  eyes: risen,
  face: risen,
  body: { dy: -2.7, scaleY: 1.04 },
  tail: { x: 74.7, y: -99.9 },
});

/** The pig as a picture. */
export const pignormalcopy = clip({
  layers: ORDER.map((part) => (part === 'eyes' ? pig().eyes.set(0, { held: 0 }) : pig()[part])),
});

/** How far each part goes from rest to reach the ground. */
const DOWN: Moves<Part> = {
  tail: { dx: 6.1, dy: 6.2 },
  farEar: { dx: -35, dy: 59.3, dturn: -10 },
  nearEar: { dx: -34.8, dy: 40.9, dturn: -10 },
  snout: { dx: -15.5, dy: 76.1, dturn: -13.7 },
  eyes: { dx: -29.1, dy: 72.2, dturn: -13.5 },
  face: { dx: -27.8, dy: 50.8, dturn: -10 },
  body: { dx: -12, dy: 10.8, scaleX: 1.15, skew: [0, -6.2] },
};
/** Where it has got to after each of its three steps. */
const STEPS = [
  [-12.2, 9.8],
  [-31.8, 17.2],
  [-60, 13.8],
] as const;
const SWINGS: Readonly<Partial<Record<Part, readonly number[]>>> = {
  middleLeg: [-23.7, 32.8, 0],
  rearLeg: [-13.7, 16.8, 0],
  frontLeg: [15.5, -6, 0],
};
const HEAD: readonly Part[] = ['farEar', 'nearEar', 'snout', 'eyes', 'face'];

function eating() {
  const parts = pig();
  for (const part of ORDER) {
    const layer = parts[part];
    const bend = (start: number, x: number, y: number) => {
      const down = DOWN[part];
      if (!down) return;
      layer.wait(start).to(start + 9, { ...down, dx: x + (down.dx ?? 0), dy: y + (down.dy ?? 0) });
      layer.wait(start + 13).to(start + 23, { dx: x, dy: y, dturn: 0, scale: 1 });
    };
    bend(0, 0, 0);
    layer.wait(90);
    for (const [i, [dx, dy]] of STEPS.entries()) {
      const dturn = SWINGS[part]?.[i] ?? (HEAD.includes(part) && i < 2 ? 6.5 : 0);
      layer.to(94 + 4 * i, { dx, dy, dturn });
    }
    bend(109, -60, 13.8);
  }
  parts.snout.poses({ 0: 1 });
  for (const apple of [13, 122]) {
    parts.snout.poses({ [apple]: 2 });
    for (let bite = 14; bite < 54; bite += 10) parts.snout.poses({ [apple + bite]: 1, [apple + bite + 5]: 0 });
    parts.snout.poses({ [apple + 54]: 1 });
  }
  const walked = { scale: 0.921 };
  return clip({
    frames: 181,
    layers: [
      ...ORDER.map((part) => parts[part]),
      shadow().during([0, 89]),
      place(Tween15, { ...walked, x: 18.4, y: 71.3 })
        .during([90, 93])
        .wait(90)
        .to(94, { x: -0.3, y: 75 }),
      place(Tween16, { ...walked, x: -0.3, y: 75 })
        .during([94, 97])
        .wait(94)
        .to(98, { x: -22.8, y: 85 }),
      place(Tween17, { ...walked, x: -22.8, y: 85 })
        .during([98, 101])
        .wait(98)
        .to(102, { x: -52.8, y: 85 }),
      place(Tween18, { ...walked, x: -52.8, y: 85 }).during([102]),
    ],
    // It walks only once, and then finds one apple after the other.
    scripts: { 180: (pig) => pig.gotoAndPlay(109) },
  });
}
export const pigeatingapple = eating();

const spot = { x: 9.3, y: 5.4 };
const aside = () => place(pignormal, { x: -49.5, y: 20.1 });
/** The pig in its pen, in the second level. */
export const Mc_Pigins2 = states(
  [
    ['normal', pignormal],
    ['eat', pigeatingapple],
    ['normal2', aside()],
  ],
  spot,
);
export const Mc_Pig = states(
  [
    ['normal', pignormal],
    ['noraml1', pignormal],
    ['eat', pigeatingapple],
    ['normal2', aside()],
  ],
  spot,
);
