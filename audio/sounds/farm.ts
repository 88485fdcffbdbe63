// Doors, swings, brushes, machines and the tractor.

import { musicBox } from '../synth/instruments.ts';
import { curve, dice, hit, mix, mixLoop, scale, silence, TICK } from '../synth/signal.ts';
import { filter, noise, tone } from '../synth/sources.ts';
import { creak, FRAME, rub, thud } from '../synth/textures.ts';
import { EFFECT, loop, once, QUIET } from './kinds.ts';

// The hen house opens: a latch, then a friendly creak.
export const DoorSound = once(EFFECT, () => {
  const out = silence(1);
  mix(out, thud(430, 0.06), 0, 0.5);
  return mix(out, creak(0.8, curve([0, 45], [0.45, 95], [0.8, 60]), { board: 480 }), 0.1);
});

// It is shut at once: a thud, then the latch.
export const DoorClose = once(EFFECT, () => {
  const out = silence(0.35);
  mix(out, thud(150, 0.2), 0, 0.5);
  mix(out, thud(390, 0.1), 0, 0.6);
  return mix(out, thud(430, 0.06), 0.08, 0.35);
});

/** A rope or hinge that sings softly: down and up, or up and down. */
const squeak = (from: number, to: number, seconds: number) =>
  scale(
    tone(seconds, curve([0, from], [seconds, to]), [1, 0.35, 0.2, 0.08]),
    (t) => Math.sin((Math.PI * t) / seconds) ** 2,
  );

// One swing of 34 ticks: towards us and back, each with a breath of wind and a soft squeak.
export const SwingSound = once(QUIET, () => {
  const out = silence(32 * TICK - 0.15);
  [
    [0, 560, 690],
    [15 * TICK, 640, 520],
  ].forEach(([at, from, to], i) => {
    mix(out, rub(13 * TICK, 350, 800, { seed: i + 1 }), at, 0.5);
    mix(out, squeak(from, to, 0.24), at + 0.12, 0.16);
  });
  return out;
});

// The doll's cradle rocks every 20 ticks under a slow chime.
export const CribSound = loop(QUIET, () => {
  const out = silence(40 * TICK);
  [784, 659.3, 880, 659.3].forEach((pitch, i) => {
    mixLoop(
      out,
      creak(0.28, curve([0, 50], [0.28, 75]), { board: i % 2 ? 420 : 500, seed: i + 1 }),
      (10 * i + 0.5) * TICK,
      0.25,
    );
    mixLoop(out, musicBox(pitch), (10 * i + 0.5) * TICK, 0.5);
  });
  return out;
});

// A shovel of dry grass drawn over the ground; silent after 20 ticks, when the first two strokes are stopped.
export const BroomSound = loop(EFFECT, () => {
  const out = silence(27 * TICK);
  mixLoop(out, rub(0.5, 900, 2000, { seed: 1, grain: 0.6 }), 0);
  return mixLoop(out, rub(0.34, 1700, 1000, { seed: 2, grain: 0.6 }), 0.46, 0.6);
});

// Four wet scrubs, one for each patch of mud, 9 ticks apart.
export const MudRemove = once(EFFECT, () => {
  const out = silence(40 * TICK - 0.15);
  for (let i = 0; i < 4; i++) {
    mix(out, rub(0.2, 600, 1500, { seed: i + 1, sharp: 1.3, grain: 0.4 }), 9 * i * TICK);
    mix(out, rub(0.17, 1300, 700, { seed: i + 9, sharp: 1.3, grain: 0.4 }), 9 * i * TICK + 0.18, 0.8);
  }
  return out;
});

// The clippers: a soft purr that swells with the stroke.
export const WoolMachine = once(QUIET, () => {
  const seconds = 36 * TICK;
  const purr = tone(seconds, (t) => 118 + 5 * Math.sin(t * 4), [0.5, 0.7, 0.6, 0.5, 0.35, 0.3, 0.2, 0.15, 0.1, 0.06]);
  const blades = scale(filter(noise(seconds, 3), 'band', 2400, 1), (t) => 0.4 + 0.4 * Math.sin(2 * Math.PI * 24 * t));
  return scale(mix(purr, blades, 0, 0.8), curve([0, 0], [0.12, 0.7], [0.7, 1], [1.25, 0.7], [seconds, 0]));
});

// The milking machine: hum, "pish", "tock", once a second.
export const MilkMachine = loop(QUIET, () => {
  const seconds = 84 * FRAME;
  const out = tone(seconds, 222 / seconds, [0.1, 0.12, 0.08, 0.06, 0.03]);
  for (const at of [0, seconds / 2]) {
    mixLoop(out, rub(0.35, 900, 1900, { seed: at + 1 }), at + 0.1, 0.6);
    mixLoop(out, thud(330, 0.1), at + 0.55, 0.5);
  }
  return out;
});

/** An old tractor: "putt putt putt", a knock of the engine and a puff from the pipe each time. */
function tractor(seconds: number, putts: number, pitch: number) {
  const random = dice(putts);
  const out = silence(seconds);
  for (let i = 0; i < putts; i++) {
    const at = (i * seconds) / putts;
    const strength = (i % 2 ? 0.75 : 1) * random(0.92, 1.08);
    mixLoop(out, thud(pitch, 0.13), at, strength * 0.5);
    mixLoop(out, thud(pitch * 3.1, 0.07), at + 0.004, strength * 0.45);
    const puff = filter(noise(0.1, i + 1), 'band', pitch * 5, 1.5);
    mixLoop(out, scale(puff, hit(0.008, 0.09)), at + 0.015, strength * 1.8);
  }
  return out;
}

// It drives up at an easy pace and drives off a little faster.
export const TractorMSound = loop(EFFECT, () => tractor(2, 16, 115));
export const TractorSSound = loop(EFFECT, () => tractor(2, 20, 128));
