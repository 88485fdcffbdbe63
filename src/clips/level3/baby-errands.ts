import type { Definition } from '../../stage/index.ts';
import { babyducknormal } from '../animals/ducklings.ts';
import { clip, type Placing, place } from '../clip.ts';
import type { Scripts } from '../scripts.ts';
import { errand, leaning, THERE } from '../shared/baby-leans.ts';
import { bodyBaby34normalkikballcopy } from '../shared/baby-walk.ts';
import { egg02 } from './baby-works.ts';

// Mirel walks over to the nests, bends down and comes back.

/** Her hand in her step. */
const SWING = [
  [-66, 124],
  [-82, 122],
  [-92, 115],
  [-108, 107],
  [-94, 117],
  [-73, 124],
] as const;

function carrying(thing: Definition, how: Placing) {
  const carried = place(thing, how);
  for (const [i, [x, y]] of [...SWING, SWING[0]].entries()) carried.to(4 * i, { x, y });
  return clip({ frames: 24, layers: [carried, place(bodyBaby34normalkikballcopy, { synched: 0 })] });
}

interface Fetching {
  readonly thing: Definition;
  readonly how: Placing;
  /** Whether she takes it there or fetches it. */
  readonly brings: boolean;
  /** When she turns back, and her last frame. */
  readonly back: number;
  readonly last: number;
  readonly scripts: Scripts;
}

/** She is at the nest from frame 29 on, and lets go of the thing or takes it on frame 50. */
function taking({ thing, how, brings, back, last, scripts }: Fetching) {
  const loaded = carrying(thing, how);
  const frames = back - THERE;
  const held = place(thing, { ...how, x: -66, y: 124 })
    .to(20, { x: -128, y: 190 })
    .wait(23)
    .to(frames - 1, { x: -66, y: 124 })
    .during(brings ? [0, 20] : [23]);
  const bent = leaning({
    frames,
    far: { 0: 'rest', 20: [-118, 172], 23: [-118, 172], [frames - 1]: 'rest' },
    grips: [20, 23],
    lean: 14,
    thing: held,
  });
  return clip({
    frames: last + 1,
    layers: errand({ way: 80, leans: bent, back, home: last, [brings ? 'there' : 'returns']: loaded }),
    scripts,
  });
}

export const bodyBabykeepingduckling = taking({
  thing: babyducknormal,
  how: { scale: 0.374 },
  brings: true,
  back: 65,
  last: 93,
  scripts: { 50: (_, { currentStep }) => currentStep.nest_d.gotoAndStop('normal3') },
});
export const bodyBabycollectingeggs = taking({
  thing: egg02,
  how: { scale: 1.2 },
  brings: false,
  back: 72,
  last: 101,
  scripts: { 52: (_, { currentStep }) => currentStep.nest_h.gotoAndStop(0), 101: (baby) => baby.stop() },
});
