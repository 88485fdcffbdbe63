// A voice: a buzzing throat and breath, sent through the resonances (formants) of a mouth.
// The same machine speaks for the baby, her uncle and the animals; only size and roughness differ.
import { along, dice, RATE, silence } from './signal.ts';

// Mouth shapes: the first three formants of a ten-year-old in hertz, then how much voice and breath sound.
const PHONES = {
  a: [1030, 1500, 3170, 0.8, 0],
  ah: [850, 1590, 3360, 0.9, 0], // as in "hut"
  ae: [960, 2200, 3320, 1.1, 0], // as in "hat"
  e: [620, 2600, 3570, 1.3, 0],
  i: [370, 3100, 3730, 1.6, 0],
  o: [620, 1060, 3180, 1, 0],
  u: [420, 1050, 3200, 1.4, 0],
  m: [280, 1150, 2700, 1, 0],
  n: [290, 1850, 2900, 1, 0],
  b: [260, 900, 2300, 0.08, 0],
  d: [270, 2150, 3300, 0.08, 0],
  g: [270, 2350, 2800, 0.08, 0],
  w: [340, 780, 2500, 0.55, 0],
  y: [330, 2950, 3600, 0.6, 0],
  l: [390, 1500, 3300, 0.55, 0],
  r: [430, 1350, 1900, 0.6, 0],
  h: [800, 1600, 3300, 0, 1.4],
  k: [1100, 2500, 3400, 0, 1.6],
  t: [900, 3300, 4600, 0, 2],
  '-': [600, 1600, 3200, 0, 0],
};

export interface Speaker {
  /** How much higher than a ten-year-old's the formants are: a baby 1.2, a man 0.72. */
  size: number;
  /** How strong the buzz is above 1000 hertz: 1 is a plain throat, less is gentler. */
  bright?: number;
  /** Breath mixed into the voice, 0 to 1. */
  breath?: number;
  /** How uneven the buzz is, 0 to 1. */
  rough?: number;
  /** Depth of the pitch's wavering, as a part of the pitch. */
  wobble?: number;
  /** Depth of the loudness's trembling, 0 to 1. */
  bleat?: number;
  /** Waverings or tremblings per second. */
  rate?: number;
}

type Phone = keyof typeof PHONES;

/** A piece of speech: the phone, its seconds, and the pitches and loudnesses it passes through. */
type Sound = readonly [phone: Phone, seconds: number, hertz: number[] | undefined, loudness: number[]];

const SWELL = [0.85, 1, 0.8];
const END: Sound = ['-', 1, undefined, [0]];

const isPhone = (text: string): text is Phone => text in PHONES;
const isVowel = (phone: Phone | undefined) => /^[aeiou]/.test(phone ?? '');

/** Reads "a:130:350/390:1/.2" into its parts; see speak. */
function readSound(sign: string): Sound {
  const [phone, milliseconds, pitch, loudness] = sign.split(':');
  if (!isPhone(phone)) throw new Error(`"${phone}" in "${sign}" is no sound`);
  const list = (text?: string) => text?.split('/').map(Number);
  return [phone, Number(milliseconds) / 1000, list(pitch), list(loudness) ?? SWELL];
}

/**
 * Speaks a text of sounds, each written phone:milliseconds:pitch:loudness.
 * Pitch (hertz) and loudness may be several values between "/", passed through evenly. Without a pitch the voice keeps
 * its last; without a loudness it swells and sinks a little. The sound "-" is silence.
 */
export function speak(speaker: Speaker, text: string, seed = 1) {
  const { size, bright = 1, breath = 0.05, rough = 0.1, wobble = 0.01, bleat = 0, rate = 5.5 } = speaker;
  const random = dice(seed);
  const row = text.trim().split(/\s+/).map(readSound);
  const out = silence(row.reduce((sum, [, seconds]) => sum + seconds, 0.08));
  // Every mouth resonates far up: with only five formants the voice sounded as if under a blanket.
  const upper = Array.from({ length: 20 }, (_, n) => (4400 + 1400 * n) * size).filter((frequency) => frequency < 20000);
  const formants = [0, 0, 0, ...upper].map((frequency) => ({
    frequency,
    a: 0,
    b: 0,
    c: 0,
    y1: 0,
    y2: 0,
  }));
  const dull = 1 - Math.exp((-2 * Math.PI * 1000) / RATE);
  const step = RATE / 1000; // the mouth moves once a millisecond

  let pitch = row.find(([, , hertz]) => hertz)?.[2]?.[0] ?? 200;
  let voiced = 0;
  let breathed = 0;
  let phase = 0;
  let strength = 1;
  let drift = 0;
  let low = 0;
  let index = 0;
  let phoneStart = 0;

  for (let i = 0; i < out.length; i++) {
    const t = i / RATE;
    if (i % step === 0) {
      while (index < row.length && t >= phoneStart + row[index][1]) {
        if ('bdg'.includes(row[index][0])) breathed += 0.8; // the lips or tongue let go with a little puff
        phoneStart += row[index++][1];
      }
      const [phone, seconds, hertz, loudness] = row[index] ?? END;
      const mouth = PHONES[phone];
      const haste = isVowel(phone) && isVowel(row[index - 1]?.[0]) ? 0.015 : 0.07; // "ay" is one slow glide
      const point = Math.min(1, (t - phoneStart) / seconds);
      const loud = along(loudness, point);
      if (hertz) pitch += (along(hertz, point) - pitch) * 0.08;
      const wanted = mouth[3] * loud;
      voiced += (wanted - voiced) * (wanted > voiced ? 0.1 : 0.05);
      breathed += (mouth[4] * loud + mouth[3] * breath * loud - breathed) * 0.15;
      drift += random(-1, 1) * 0.05 - drift * 0.02;
      formants.forEach((formant, n) => {
        if (n < 3) {
          const target = mouth[n] * size;
          formant.frequency = i === 0 ? target : formant.frequency + (target - formant.frequency) * haste;
        }
        const width = (110 * size + formant.frequency * 0.05) / RATE;
        formant.c = -Math.exp(-2 * Math.PI * width);
        formant.b = 2 * Math.exp(-Math.PI * width) * Math.cos((2 * Math.PI * formant.frequency) / RATE);
        formant.a = 1 - formant.b - formant.c;
      });
    }

    // The throat opens for six tenths of each swing and snaps shut; the snap is rounded to keep it clean.
    const wave = Math.sin(2 * Math.PI * rate * t);
    const swing = (pitch * (1 + wobble * wave + drift * rough * 0.4)) / RATE;
    phase += swing;
    if (phase >= 1) {
      phase -= 1;
      strength = 1 + rough * random(-0.5, 0.5);
    }
    const open = phase / 0.6;
    let flow = open < 1 ? 2 * open - 3 * open * open : 0;
    const past = (phase - 0.6) / swing;
    if (past >= 0 && past < 1) flow -= (1 - past) ** 2 / 2;
    else if (past < 0 && past > -1) flow += (1 + past) ** 2 / 2;
    low += dull * (flow * strength - low);
    const buzz = low + bright * (flow * strength - low);

    const air = random(-1, 1) * 0.25 * (open < 1 ? 1 : 0.5);
    let sound = (buzz * voiced + air * breathed) * (1 - (bleat * (1 + wave)) / 2);
    for (const formant of formants) {
      const y = formant.a * sound + formant.b * formant.y1 + formant.c * formant.y2;
      formant.y2 = formant.y1;
      formant.y1 = y;
      sound = y;
    }
    out[i] = sound;
  }
  return out;
}
