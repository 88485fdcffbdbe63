// Mirel's voice and hands. Her loops keep time with the drawn bodies: she laughs and claps every 11 ticks.

import { clap } from '../synth/instruments.ts';
import { mixLoop, silence, TICK } from '../synth/signal.ts';
import { say } from '../synth/speech.ts';
import { type Speaker, speak } from '../synth/voice.ts';
import { GENTLE, loop, once, VOICE } from './kinds.ts';

const mirel = { size: 1.2, bright: 3, breath: 0.06, rough: 0.12, wobble: 0.012 };

/** A spoken text in a loop of so many ticks. */
const loopOf = (ticks: number, speaker: Speaker, text: string, seed: number) =>
  mixLoop(silence(ticks * TICK), speak(speaker, text, seed));

/** One "ha" lasts half a clapping beat: 229 milliseconds. */
const ha = (pitch: number, loudness: number, vowel = 'a') =>
  `h:75:${pitch}:${loudness * 0.6}
   ${vowel}:100:${pitch}/${pitch * 1.08}/${pitch * 0.9}:${loudness}/${loudness}/${loudness * 0.5} -:54.2`;

// The laugh is over after 60 ticks, when the game stops it; then she draws breath.
export const LaughSound = loop(VOICE, () => {
  const laugh = [ha(430, 0.7, 'e'), ha(520, 0.9), ha(560, 1), ha(540, 1), ha(500, 0.95), ha(470, 0.85), ha(500, 0.8)];
  return loopOf(66, mirel, `${laugh.join(' ')} ${ha(440, 0.65)} ${ha(390, 0.45)} -:120 h:220:350:.1/.45/0`, 2);
});

// The body's hands meet at tick 5 of every 11. The clap comes half a tick later, as the game may stop it right then.
export const ClapSound = loop(GENTLE, () => {
  const out = silence(44 * TICK);
  [1, 0.85, 0.95, 0.8].forEach((strength, i) => {
    mixLoop(out, clap(1.35, i + 1), (5.5 + 11 * i) * TICK, strength);
  });
  return out;
});

// Wordless chatter: questions, discoveries and a little sermon, with a pause wherever the game stops it.
export const TalkSound = loop(VOICE, () => {
  const chatter = `
    b:50:330 a:130:350/390 d:45 a:120:380/350 b:50 u:220:360/430/400 -:245
    g:50:350 u:60:370 g:50 a:110:400/480/420 -:120
    m:70:320 a:110:350 n:60 e:100:370 y:60 a:240:380/340/430 -:90
    n:50:350 a:80:380 n:50 i:140:400/450 -:140
    w:60:360 a:120:400 d:45 i:110:430/400 d:45 a:200:380/330/300`;
  return loopOf(84, mirel, chatter, 3);
});

export const OkSound = once(VOICE, () => say('okay!', 1.35, 340, 370, 420, 490, 440, 350));

export const ThanksSound = once(VOICE, () => say('thank you!', 1.35, 360, 400, 380, 430, 480, 420, 330));

// Within the third pass of her cheering
export const HurraySound = once(VOICE, () => say('hoo-ray!', 1.9, 330, 370, 430, 500, 510, 470, 380));

// "Mm? Ooh?": she has noticed that nobody has come yet.
export const WatchSound = once(VOICE, () =>
  speak(mirel, 'm:220:320/300/370:.5/1/.4 -:140 u:100:330/350 o:360:350/380/470:1/1/.2', 7),
);

// "Neh! N-neh!": she grows impatient.
export const TensedSound = once(VOICE, () =>
  speak(
    { ...mirel, rough: 0.25 },
    'n:80:360 e:240:390/450/380:.9/1/.4 -:130 n:100:370 e:200:420/480 ah:300:470/400/330:1/.8/.1',
    8,
  ),
);

/** A sob of 19 ticks (792 milliseconds): a soft whimper that sinks, then two sniffs. */
const sob = (pitch: number, loudness: number) =>
  `m:50:${pitch}:${loudness} ah:300:${pitch}/${pitch * 1.1}/${pitch * 0.82}:${loudness}/${loudness}/.15
   -:60 h:80:${pitch}:.5 -:40 h:120:${pitch}:.6/.1 -:141.7`;

export const SobSound = loop(GENTLE, () => {
  const speaker = { ...mirel, bright: 2, breath: 0.14, bleat: 0.35, rate: 8 };
  return loopOf(76, speaker, `${sob(430, 0.9)} ${sob(400, 0.8)} ${sob(450, 1)} ${sob(380, 0.65)}`, 9);
});

/** "Wa-aah", then a long breath in: 34 ticks. */
const wail = (pitch: number) =>
  `w:80:${pitch * 0.85} a:750:${pitch}/${pitch * 1.12}/${pitch * 1.08}/${pitch * 0.85}:.9/1/.9/.2
   -:100 h:280:${pitch}:.2/.6/0 -:206.7`;

export const CrySound = loop(GENTLE, () =>
  loopOf(68, { ...mirel, rough: 0.3, wobble: 0.015, bleat: 0.15, rate: 7 }, `${wail(430)} ${wail(400)}`, 10),
);

// A gasp, then "oh!": the egg has moved.
export const ShockSound = once(VOICE, () =>
  speak({ ...mirel, breath: 0.1 }, 'h:300:400:.3/2.5/2 -:60 o:340:430/560/500/400:1/1/.7/.1', 11),
);

// "Nuh-uh."
export const NoSound = once(VOICE, () => speak(mirel, 'n:70:380 ah:170:420/400 -:70 ah:260:340/300/270:1/.8/.1', 12));
