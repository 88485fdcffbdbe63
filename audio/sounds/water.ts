// Water, milk and soap.
import { curve, mix, mixLoop, scale, silence, TICK } from '../synth/signal.ts';
import { filter, noise, tone } from '../synth/sources.ts';
import { bubble, FRAME, rub, water } from '../synth/textures.ts';
import { EFFECT, loop, once, QUIET } from './kinds.ts';

// Poured from a jug or bucket: low, gurgling.
export const WaterPour = loop(EFFECT, () =>
  water(84 * FRAME, { bubbles: 70, low: 380, high: 1500, rush: 0.16, rushPitch: 900, seed: 2 }),
);

// The tap runs into a bucket: a finer, steadier stream. It may run long, so it is quiet.
export const TapSound = loop(QUIET, () =>
  water(125 * FRAME, { bubbles: 110, low: 600, high: 2400, rush: 0.3, rushPitch: 1500, seed: 3 }),
);

// A brook.
export const WaterSound = loop(QUIET, () =>
  water(167 * FRAME, { bubbles: 45, low: 450, high: 1800, rush: 0.1, rushPitch: 700, seed: 4 }),
);

// One press of the soap bottle, over within 12 ticks.
export const SpraySound = once(EFFECT, () => {
  const mist = filter(filter(noise(0.32, 5), 'band', curve([0, 3600], [0.3, 2200]), 0.7), 'low', 6000);
  const out = mix(silence(0.34), scale(mist, curve([0, 0], [0.03, 1], [0.16, 0.7], [0.31, 0])));
  return mix(out, bubble(520, 0.05), 0, 0.4);
});

/** A jet of milk into the pail, which rings a little. */
function jet(pitch: number, seed: number) {
  const out = mix(silence(0.4), rub(0.3, 1300, 2300, { seed, sharp: 1.2 }));
  return mix(out, scale(tone(0.35, pitch, [1, 0, 0.3]), curve([0, 0], [0.08, 0.12], [0.35, 0])), 0.04);
}

// Milking by hand: two jets in turn.
export const MilkSound = loop(EFFECT, () => {
  const out = silence(24 * TICK);
  mixLoop(out, jet(620, 1), 0);
  return mixLoop(out, jet(540, 2), 12 * TICK, 0.85);
});
