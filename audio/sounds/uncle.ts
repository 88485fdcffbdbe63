// The uncle laughs from the belly: "ho ho ho", with the baby's laugh and as long.
import { mixLoop, silence, TICK } from '../synth/signal.ts';
import { speak } from '../synth/voice.ts';
import { loop, VOICE } from './kinds.ts';

const uncle = { size: 0.74, bright: 4, breath: 0.08, rough: 0.12, wobble: 0.01 };

const ho = (pitch: number, loudness: number) =>
  `h:80:${pitch}:${loudness * 0.6}
   o:150:${pitch}/${pitch * 1.06}/${pitch * 0.88}:${loudness}/${loudness}/${loudness * 0.5} -:60`;

export const LaughUSound = loop(VOICE, () => {
  const laugh = [
    ho(150, 0.8),
    ho(178, 1),
    ho(185, 1),
    ho(172, 1),
    ho(160, 0.9),
    ho(148, 0.75),
    ho(135, 0.55),
    ho(122, 0.35),
  ];
  return mixLoop(silence(66 * TICK), speak(uncle, laugh.join(' ')));
});
