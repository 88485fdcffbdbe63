import { clip } from '../clip.ts';
import { poses } from '../families.ts';
import { ends } from '../scripts.ts';
import { type Speech, saying } from '../shared/balloon.ts';
import { mc_uncleeyeblinkclosemirel } from '../shared/uncle-face.ts';
import { standingTalk } from '../shared/uncle-talking.ts';

// What the uncle says to Mirel in the evening.

export const tex05 = clip({ layers: saying('duckAside', [36, 13], { x: 35.5, y: 15.3, scale: [0.848, 0.827] }) });
export const tex17copy = poses(2, {
  0: saying('gettingDark', [19.1, -6], { x: 19.1, y: 41.2, scale: [1.52, 1.543] }),
  1: saying('animalsRest', [8, 3], { x: 8, y: 34.6, scale: [1.29, 1.38] }),
});
export const tex17 = clip({ layers: saying('goBack', [9.7, -29], { x: 9.7, y: -12.3, scale: [1.116, 1.021] }) });

/** His mouth opens at these frames, a little or wide, and shuts again 6 frames later. */
const speaks = (little: readonly number[], wide: readonly number[]) => ({
  ...Object.fromEntries([...little, ...wide].map((frame) => [frame + 6, 0])),
  ...Object.fromEntries(little.map((frame) => [frame, 1])),
  ...Object.fromEntries(wide.map((frame) => [frame, 2])),
});

type Talk = Parameters<typeof standingTalk>[0];

/** He looks down at her. The balloon shows its second text from frame `turns` on. */
const toMirel = ({
  speech,
  turns,
  ...talk
}: Omit<Talk, 'speech'> & { speech: Omit<Speech, 'pages'>; turns?: number }) =>
  standingTalk({
    ...talk,
    eyes: mc_uncleeyeblinkclosemirel,
    speech: { ...speech, pages: [{ opens: [7, 19], turns }] },
  });

export const mc_unclestandtalk = toMirel({
  frames: 80,
  speech: {
    balloon: tex05,
    small: { x: 55.5, y: -143.2, scale: [0.263, 0.245], turn: -0.5 },
    large: { x: 99.5, y: -109.9, scale: [0.93, 0.87] },
  },
  mouth: speaks([19, 43], [31, 55, 67]),
});

export const mc_unclestandtalkcopy = toMirel({
  frames: 157,
  speech: {
    balloon: tex17copy,
    small: { x: 48.4, y: -148.7, scale: 0.13, turn: -0.5 },
    large: { x: 145, y: -138.9, scale: 0.85, turn: 0 },
  },
  turns: 108,
  mouth: speaks([19, 43, 85, 109], [31, 55, 61, 73, 97, 121, 133, 145]),
  scripts: { 156: ends('letsGoBack') },
});

export const mc_unclestandtalk_go_back_L3 = toMirel({
  frames: 62,
  speech: {
    balloon: tex17,
    small: { x: 56.2, y: -126.8, scale: 0.242, turn: -0.5 },
    large: { x: 162, y: -94.6, scale: 0.71 },
  },
  mouth: speaks([19], [31, 37, 49]),
  scripts: { 61: ends('letsGoMirel') },
});
