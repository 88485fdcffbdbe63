import { clip, place } from '../clip.ts';
import { ends } from '../scripts.ts';
import { Symbol34 } from '../shared/uncle-standing.ts';

/** The uncle standing on his shadow. */
export const Mc_unclestand01 = clip({
  layers: [place(Symbol34), place('_67', { x: -46, y: 143, scale: [0.408, 0.498] })],
});

/** He goes out on the left. */
export const unclegoingout = clip({
  frames: 15,
  layers: [place(Mc_unclestand01).to(14, { x: -182, y: 26, scale: 1.1 })],
  scripts: {
    0: (uncle) => uncle.stop(),
    14: ends('uncleGone'),
  },
});
