import { clip, place } from '../clip.ts';
import { ends, rests } from '../scripts.ts';
import { foamremove, gathering } from '../shared/foam.ts';
import { Symbol86, Symbol87, Symbol88 } from '../shared/scenery-leaves.ts';

// Soap on the cow: sprayed on, rubbed into foam and rinsed off.

export const dots01 = clip({
  frames: 13,
  layers: [
    place(Symbol86, { x: 0.8, y: 0.8 })
      .to(6, { x: 1, y: 0.9, scale: 1.51, pivot: [0.1, 0.1] })
      .to(12, { x: 0.6, y: 0.5, scale: 1, pivot: [0, 0] }),
  ],
});

/** A drop that bursts. */
export const Mc_Shampooanim1 = clip({
  frames: 6,
  layers: [
    place(dots01, { x: 65.8, y: 51 }).during([0, 0]),
    place(Symbol87, { x: 61.8, y: 37.7 })
      .during([1])
      .wait(1)
      .to(4, { x: 67.8, y: 58, scale: 9.61, pivot: [0, 0.5] }),
  ],
  scripts: { 0: (drop) => drop.stop(), 5: ends('soapDropped') },
});

/** A patch of soap swells and turns into foam. */
export const Mc_Shampooanim1copy2 = clip({
  frames: 30,
  layers: [place(Symbol88, { x: 67.8, y: 53.1 }).to(29, { y: 58.8, scale: 1.19, alpha: 0 })],
  scripts: { 29: (patch) => patch.stop() },
});

export const shampoofolm = gathering(30);
const FOAM = { x: -72.2, y: -58.1 };
/** Where the drops fall and the patches swell. */
const SPOTS = [
  { x: -165.3, y: 7.1, scale: 1.32 },
  { x: -58.8, y: -69.6, scale: 1.2 },
  { x: -46.9, y: 58.2, scale: 1.32 },
] as const;
const [first, second, third] = SPOTS;

/** Drops, foam, foam that runs off, and patches of soap. */
export const Mc_Babyshampooani = clip({
  frames: 4,
  layers: [
    place(shampoofolm, FOAM).during([1, 1]),
    place(foamremove, FOAM).during([2, 2]),
    ...SPOTS.map((spot) => place(Mc_Shampooanim1, spot).during([0, 0])),
    place(Mc_Shampooanim1copy2, first).as('b1').during([1, 1]),
    place(Mc_Shampooanim1copy2, second).as('b2').during([1, 1]),
    place(Mc_Shampooanim1copy2, third).as('b3').during([1, 1]),
    place('_282', { x: -5, y: 107, scale: 0.483 }).during([3]),
    place('_282', { x: -122, y: 59, scale: 0.44 }).during([3]),
    place('_282', { x: -21, y: -25, scale: 0.44 }).during([3]),
  ],
  scripts: { 0: rests },
});
