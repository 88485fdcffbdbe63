import { clip, place, Shape } from '../clip.ts';
import { leavescopy4 } from '../shared/prop-leaves.ts';

// The flowers on the jug and the bag in the request pictures.

/** The outline of six round petals about a point. */
const petals = (x: number, y: number, across: number, down: number) =>
  Array.from({ length: 6 }, (_, i) => {
    const turn = (i * Math.PI) / 3;
    const left = x + across * Math.cos(turn) - across / 1.6;
    return `M${left.toFixed(1)} ${(y + down * Math.sin(turn)).toFixed(1)}a${across / 1.6} ${down / 1.6} 0 1 0 ${across * 1.25} 0a${across / 1.6} ${down / 1.6} 0 1 0 ${-across * 1.25} 0Z`;
  }).join('');

export const dsdfjbvbsaa = clip({
  layers: [
    place(
      new Shape([
        { path: petals(3.3, 3.8, 2, 2.3), fill: 'rgba(255,155,173,0.6)' },
        { path: petals(3.3, 3.8, 1.2, 1.4), fill: 'rgba(255,255,255,0.8)' },
      ]),
    ),
  ],
});

export const flowercopy3 = clip({
  layers: [
    place(
      new Shape([
        { path: petals(0, 0, 11.9, 13), fill: '#FF9BAD' },
        { path: petals(0, 0, 4, 4), fill: '#FFFFFF' },
      ]),
    ),
  ],
});

export const DDADABFG = clip({
  layers: [place(new Shape([{ path: 'M2 179C18 130 26 70 28 0L32 1C31 72 24 132 6 179Z', fill: '#00BB1A' }]))],
});

/** Leaves up the stem, smaller towards its top, by turns on either side. */
const leaves = Array.from({ length: 15 }, (_, i) => {
  const side = i % 2 ? 1 : -1;
  const size = 0.56 - i * 0.02;
  return place(leavescopy4, {
    x: 15 + i * 0.6 + side * 4,
    y: 172 - i * 10.5,
    scale: [size, size * 0.68],
    mirror: side < 0,
    turn: side * 15,
  });
});
export const NBCVC = clip({
  layers: [
    place(flowercopy3, { x: 20.5, y: 17.6, scale: [0.637, 0.75], mirror: true }),
    place(flowercopy3, { x: 27.5, y: 54, scale: [0.424, 0.481], mirror: true }),
    place(flowercopy3, { x: 29.5, y: 79.4, scale: [0.234, 0.245], mirror: true }),
    place(DDADABFG, { x: 21.4, y: 95.7, scale: [0.663, 0.957], pivot: [16.4, 89.6] }),
    ...leaves,
  ],
});
