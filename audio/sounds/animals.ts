// The farm's animals, spoken with the same voice machine in other sizes.
import { curve, mix, scale, silence } from '../synth/signal.ts';
import { tone } from '../synth/sources.ts';
import { speak } from '../synth/voice.ts';
import { GENTLE, once, QUIET } from './kinds.ts';

export const CowSound = once(GENTLE, () =>
  speak(
    { size: 0.78, bright: 4, breath: 0.05, rough: 0.1, wobble: 0.006, rate: 4 },
    'm:320:112/128:.3/.9 u:450:135/152 o:750:155/150/132:1/1/.7 u:300:128/108:.6/.05',
  ),
);

export const SheepSound = once(GENTLE, () =>
  speak(
    { size: 0.85, bright: 2, breath: 0.1, rough: 0.2, wobble: 0.035, bleat: 0.65, rate: 8.5 },
    'm:90:215/230 ae:750:240/250/235/205:1/1/.9/.3 e:150:200/185:.3/0',
  ),
);

/** A pig's grunt: low, uneven and full of air. */
const oink = (pitch: number, length: number, loudness: number) =>
  `n:50:${pitch}:${loudness} o:${length}:${pitch}/${pitch * 1.35}:${loudness}
   e:${length}:${pitch * 1.3}/${pitch * 0.8}:${loudness}/${loudness * 0.1} -:110`;

export const PigSound = once(GENTLE, () =>
  speak(
    { size: 0.95, bright: 2, breath: 0.4, rough: 0.9, wobble: 0.05, rate: 23 },
    `${oink(105, 70, 0.8)} ${oink(98, 80, 1)} ${oink(120, 110, 1)} ${oink(90, 75, 0.6)}`,
  ),
);

const bok = (pitch: number, pause: number) =>
  `b:20:${pitch}:.5 o:65:${pitch}/${pitch * 1.2}/${pitch * 0.85}:1/.9/0 -:${pause}`;

export const HenSound = once(GENTLE, () =>
  speak(
    { size: 1.25, bright: 1.6, breath: 0.12, rough: 0.3, wobble: 0.02, rate: 14 },
    `${bok(370, 150)} ${bok(390, 130)} ${bok(380, 200)} ${bok(400, 100)}
     b:20:420 a:100:430/500 g:30:520 ae:260:640/690/560/430:1/1/.8/.1`,
  ),
);

/** A duckling's peep: a soft whistle that hops up and slides down. Real ones are twice as high, and shrill. */
function peep(pitch: number, seconds: number) {
  const slide = curve([0, pitch * 0.8], [seconds * 0.3, pitch], [seconds, pitch * 0.72]);
  const shape = curve([0, 0], [0.012, 1], [seconds * 0.6, 0.8], [seconds, 0]);
  return scale(tone(seconds, slide, [1, 0.18, 0.05]), shape);
}

export const BabyDuck = once(QUIET, () => {
  const out = silence(1.15);
  mix(out, peep(2100, 0.09), 0);
  mix(out, peep(2250, 0.09), 0.15);
  mix(out, peep(2350, 0.13), 0.3);
  mix(out, peep(2150, 0.09), 0.66);
  return mix(out, peep(2400, 0.16), 0.81);
});
