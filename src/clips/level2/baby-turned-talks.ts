import { clip, place } from '../clip.ts';
import { ends, plays, stops } from '../scripts.ts';
import { lipsingcopy2 } from '../shared/baby-side.ts';
import { DRESSED, dressed, EYES, HEAD, ORDER, tilt, turned } from '../shared/baby-turned.ts';
import { speech } from '../shared/balloon.ts';
import { tex15, tex15copy, tex18copy } from './baby-balloons.ts';

// Mirel turns her head and says something.

const small = { scale: [0.361, 0.398], skew: [0.5, -179.5] } as const;
const large = { scale: [1.81, 1.99] } as const;

/** One phrase of her mouth that begins on this frame. */
const phrase = (start: number) => ({ [start]: 4, [start + 6]: 0, [start + 13]: 1, [start + 20]: 0 });

function saysOk() {
  const baby = turned(EYES.atUncle, 0);
  for (const part of HEAD) baby[part].away([0, 11], [46, 54], tilt(7.7)[part]);
  baby.mouth.poses(phrase(25));
  return clip({
    frames: 55,
    layers: [
      speech({
        balloon: tex15copy,
        pages: [{ opens: [9, 24], closes: [46, 54] }],
        small: { x: 126.3, y: -35, ...small },
        large: { x: 308.7, y: -152.8, ...large },
      }),
      ...ORDER.map((part) => baby[part]),
    ],
    scripts: {
      24: plays('OkSound'),
      54: ends('swingOkDone'),
    },
  });
}
export const bodyBaby34lookingatunclesayok_L2copy = saysOk();

function hasCleaned() {
  const baby = turned(EYES.upwards, 0);
  for (const part of HEAD) baby[part].to(11, tilt(7.7)[part]);
  for (const start of [25, 53, 80, 107, 133]) baby.mouth.poses(phrase(start));
  return clip({
    frames: 160,
    layers: [
      speech({
        balloon: tex15,
        pages: [{ opens: [9, 24] }],
        small: { x: 201, y: -69, ...small },
        large: { x: 383.4, y: -186.7, ...large },
      }),
      ...ORDER.map((part) => baby[part]),
    ],
  });
}
export const bodyBaby34lookingatunclesayIcleaned = hasCleaned();

/** From the pigs she sees that the sheep has no water. */
function missesWater() {
  const baby = {
    ...dressed(EYES.atHenHouse, 0),
    mouth: place(lipsingcopy2, { x: -19.7, y: -6, scale: 0.999, skew: [-0.3, 0], held: 0 })
      .set(13, { synched: 0 })
      .poses({ 66: 53, 79: 0 }),
  };
  for (const part of HEAD) baby[part].away([0, 9], [71, 79], tilt(3.3)[part]);
  return clip({
    frames: 80,
    layers: [
      speech({
        balloon: tex18copy,
        pages: [{ opens: [0, 9], closes: [71, 79] }],
        small: { x: 166.3, y: -123.2, ...small },
        large: { x: 302.5, y: -252, scale: [2.05, 2] },
      }),
      ...DRESSED.map((part) => baby[part]),
    ],
    scripts: {
      9: plays('TalkSound', true),
      66: stops('TalkSound'),
      79: ends('noWaterGiven'),
    },
  });
}
export const bodyBaby34normallookatsheep_L2 = missesWater();
