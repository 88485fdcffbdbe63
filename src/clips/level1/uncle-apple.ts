import { clip, ellipse, type Layer, type Placing, place, Shape } from '../clip.ts';
import { posed, poses, prop } from '../families.ts';
import { Smoke } from '../shared/effects.ts';
import { APPLEDSDSDS } from '../shared/farm-props.ts';
import { Mc_KnifeTop, mc_plate, mc_platecopy2, mc_platecopy3, mc_platecopy4 } from '../shared/prop-leaves.ts';
import { mc_uncleeyeblinkclosemirel } from '../shared/uncle-face.ts';
import { CALM, HEAD, IMPATIENT, type Mood, sitting, sittingUncle } from '../shared/uncle-sitting.ts';
import { apple_cutting_Anim1234, Mc_appleplate, Mc_appleplate1, sliced } from './apple-plate.ts';

// The uncle on the sofa with an apple on a plate. What he holds casts no shadow.

const plate = (what = mc_plate) => place(what, { y: -0.9, scale: 0.81 });

export const Mc_appleplate1copy = poses(5, {
  0: [place(APPLEDSDSDS, { x: -0.1, y: -6, scale: 0.64 }), plate(mc_platecopy2)],
  1: [],
});
export const Mc_appleplate1copy2 = poses(5, { 0: [], 2: [...sliced(), plate(mc_platecopy3)], 3: [] });
export const Mc_appleplate1copy3 = poses(5, { 0: [], 3: [...sliced(1), plate(mc_platecopy4)], 4: [] });
export const Mc_appleplate1copy4 = poses(5, { 0: [], 4: [...sliced(2), plate()] });

/** The apple before it is cut and after. */
const cut = (whole: typeof Mc_appleplate1, slices: typeof Mc_appleplate1) =>
  poses(34, {
    0: place(whole, { x: -0.3, y: 0.9, scale: 1.003, held: 0 }),
    30: place(slices, { x: -0.3, y: 0.9, scale: 1.003, held: 2 }),
  });
export const apple_cutting_Anim1234copy2 = cut(Mc_appleplate1copy, Mc_appleplate1);
export const apple_cutting_Anim1234copy3 = cut(Mc_appleplate1, Mc_appleplate1copy2);

export const Mc_appleplatecopy3 = prop(5, {
  0: place(apple_cutting_Anim1234copy2, { y: -0.8, held: 0 }),
  1: place(apple_cutting_Anim1234copy3, { y: -0.8, held: 30 }),
  2: place(Mc_appleplate1copy3, { x: -0.3, scale: 1.003, held: 3 }),
  3: place(Mc_appleplate1copy4, { x: -0.3, scale: 1.003, held: 4 }),
  4: place(apple_cutting_Anim1234, { y: -0.8 }),
});

const shadow = new Shape([{ path: ellipse(0, 4, 37.5, 20), fill: 'rgba(0,0,0,0.302)' }]);
export const Mc_appleplatecopy = poses(2, {
  0: [...sliced(), plate(), place('_67', { x: -25, y: -9, scale: [0.197, 0.287] })],
  1: [...sliced(), plate(), place(shadow, { x: -0.2, y: 1.8, scale: [0.659, 0.507] })],
});

const HOLDING = {
  rightForearm: { x: -68.1, y: 13, turn: -18.4 },
  rightPalm: { x: -28, y: 48.7, turn: -18.1, held: 2 },
};
const inHisLap = (what: typeof mc_plate) => place(what, { x: 27.3, y: 37.4, scale: 2.074 });

const BREATH = {
  face: { x: -23.6, y: -155.7, turn: -5.5 },
  eyes: { x: -20.8, y: -150.1, turn: -5.5 },
  mouth: { x: -21.4, y: -124.5, turn: -5.5 },
  rightArm: { dy: -1.6, scaleY: 1.01 },
  leftArm: { dy: -1.6, scaleY: 1.01 },
  body: { y: 183.7, scaleY: 1.01 },
  rightForearm: {},
};

const holding = (mood: Mood, what: typeof mc_plate, leftForearm: Placing) =>
  sitting(mood, {
    pose: {
      ...HOLDING,
      leftForearm: { x: 53.8, y: 4.3, scale: [0.999, 1.002], skew: [0.4, -1.9] },
      leftPalm: { x: 87.1, y: 35.1, skew: [-2.8, -5.1] },
    },
    holds: { plate: inHisLap(what) },
    order: [
      ...(['rightForearm', 'rightPalm', 'plate', 'leftForearm', 'leftPalm'] as const),
      ...(['rightArm', ...HEAD, 'body', 'leftArm'] as const),
    ],
    moves: { ...BREATH, leftForearm },
  });
const calmly = (what: typeof mc_plate) => holding({ ...CALM, beats: [11, 24] }, what, { y: 4, scaleY: 1.02 });
const tensely = (what: typeof mc_plate) => holding(IMPATIENT, what, { x: 53.5, y: 3.2, skew: [-0.6, 0.9] });

export const Mc_Unclenormalwithplate = calmly(Mc_appleplatecopy3);
export const Mc_Uncletensewithplate = tensely(Mc_appleplate);
export const Mc_Unclenormalwithapplecut = calmly(Mc_appleplatecopy);
export const Mc_Uncletensewithapplecut = tensely(Mc_appleplatecopy);

/** Five cuts. */
function cuts(what: Layer, down: Placing, aside: Placing) {
  for (const cut of [0, 14, 28, 42, 56]) what.to(cut + 7, down).back(cut + 14);
  return what.to(77, aside);
}

const uncle = posed(sittingUncle(mc_uncleeyeblinkclosemirel), HOLDING);

export const Mc_Unclecuttingapple = clip({
  frames: 78,
  layers: [
    place(Smoke, { x: 24.7, y: 20.4, scale: 0.49, turn: 0.2, alpha: 0.93 })
      .wait(56)
      .to(63, { alpha: 0.461 })
      .to(70, { alpha: 0 })
      .during([0, 69]),
    cuts(
      uncle.leftForearm.from({ x: 47.8, y: -57.1, scale: [0.744, 0.767], skew: [-46.4, 156], pivot: [-20.9, -30.7] }),
      { x: 46.6, y: -45.7 },
      { skew: [-16.4, 186] },
    ),
    cuts(
      uncle.leftPalm.from({ x: 54.7, y: -19.5, scale: [0.901, 0.9], skew: [53.2, 51], pivot: [-1.5, -12.8], held: 3 }),
      { x: 53.5, y: -12.4 },
      { x: 30.6, y: -24, skew: [89.2, 87] },
    ),
    cuts(
      place(Mc_KnifeTop, { x: 48.2, y: -17.2, scale: [0.629, 0.377], skew: [-142.6, 37.4], pivot: [0.7, 113] }),
      { x: 47.1, y: -10.3, scale: [0.6, 0.35], skew: [-139.2, 34.1] },
      { x: 24.1, y: -21.7, scale: [0.62, 0.42], skew: [-99.4, 68.6] },
    ),
    uncle.rightForearm,
    uncle.rightPalm,
    inHisLap(Mc_appleplate).poses({ 0: 0, 70: 1 }),
    uncle.rightArm,
    uncle.eyes.from({ x: -16.8, y: -142.2, turn: 6.5 }),
    uncle.mouth.from({ x: -22.7, y: -117.3, turn: 6.5 }),
    uncle.face.from({ x: -18.5, y: -148.3, turn: 6.5 }),
    uncle.body,
    cuts(
      uncle.leftArm.from({ x: 7.9, y: -86, scaleY: 0.729, skew: [-32.8, -26.2], pivot: [-9, -39.3] }),
      { x: 10, scaleY: 0.84, skew: [-25.5, -26.2] },
      { x: 10, scaleY: 0.84, skew: [-25.5, -26.2] },
    ),
  ],
});
