import { clip, ellipse, type Layer, Mask, place } from '../clip.ts';
import { prop } from '../families.ts';
import { ends, rests } from '../scripts.ts';
import { pressArea } from '../shared/pointers.ts';
import { APPLEDSDSDScopy, fgfjjhuuii0p0 } from '../shared/prop-leaves.ts';
import { waternormal_1 } from '../shared/water.ts';

// Things that are carried about the yard: as they lie there, and in the hand.

const shown = (...layers: Layer[]) => prop(2, { 0: layers, 1: [] });
const held = (...layers: Layer[]) => clip({ layers });

export const brush = shown(
  place('_276', { x: 20, y: -8, scale: [0.403, 0.396], skew: [0, -169.7] }),
  place('_326', { x: -22, y: -8, scale: 0.348 }),
);
export const brushcopy = held(place('_276', { x: 22, y: -9, scale: [0.449, 0.44], skew: [0, -168.3] }));
export const soapspray = shown(
  place('_279', { x: -12, y: -38, scale: 0.507 }),
  place('_67', { x: -15, y: 32, scale: 0.127 }),
);
export const soapspraycopy = held(place('_279', { x: -13, y: -11, scale: 0.549 }));
export const sponge = shown(
  place('_261', { x: -23, y: -18, scale: 0.366 }),
  place('_327', { x: -22, y: -12, scale: 0.363 }),
);
export const spongecopy2 = held(place('_261', { x: -24, y: -19, scale: 0.38 }));
export const Mc_broom = held(pressArea(-29, -84, 58, 168), place('_266', { x: -24, y: -80, scale: 0.979 }));
export const Mc_broomcopy = held(place('_266', { x: -26, y: -86, scale: 1.05 }));
export const Mc_gardenshovel = shown(
  pressArea(-45, -65, 91, 130),
  place('_234', { x: -24.4, y: 21, scale: [0.409, 0.307] }),
  place('_233', { x: -0.4, y: 40.8, scale: [0.259, 0.422], turn: -90 }),
  place('_316', { x: -29, y: -62, scale: 0.572 }),
);
/** A patch of dirty grass. */
export const bushescopy2 = shown(place('Bitmap30', { x: -283.8, y: -188.7, scale: 0.498 }));
export const Symbol42 = held(place(fgfjjhuuii0p0, { scale: [0.289, 0.314], skew: [-40.7, -29.9] }));
export const MC_APPLE_drag_L2 = held(
  place(APPLEDSDSDScopy, { x: 12.4, y: -3.6, scale: 0.922 }),
  place(APPLEDSDSDScopy, { x: 3.7, y: 4.6, scale: 0.922, turn: -6 }),
  place(APPLEDSDSDScopy, { x: -9.2, y: -1.5, scale: 0.922, turn: -51.7 }),
);

const shadow = () => place('_67', { x: -35, y: 18, scale: [0.312, 0.472] });
const bucket = (...water: Layer[]) => [
  place('_202', { x: -40, y: -29, scale: [0.395, 0.396] }),
  ...water,
  place('_203', { x: 41, y: -47.5, scale: [0.392, 0.428], mirror: true }),
  shadow(),
];
export const buckett = prop(3, {
  0: bucket(),
  1: bucket(place(waternormal_1, { x: 1, y: -24.3, scale: [0.248, 0.197] })),
  2: [],
});

/** The bucket that is emptied over its left side, frame by frame. */
export const Mc_Bucket002copy = clip({
  frames: 39,
  layers: [
    place('_202', { x: 41, y: -29, scale: [0.41, 0.411], mirror: true }),
    place(waternormal_1, { x: 0.3, y: -21.7, scale: [0.25, 0.2] })
      .during([0, 37])
      .to(9, { x: -6, turn: 4 })
      .to(37, { x: -74, turn: 18 })
      .within(new Mask(ellipse(0.1, -21.7, 38, 8))),
    place('_203', { x: -41, y: -47.5, scale: [0.407, 0.444] }),
  ],
});

export const water_anim111 = held(place('_67', { x: -29, y: -18, scale: [0.238, 0.502] }));
/** A puddle that is swept away. */
export const water_broom_anim = clip({
  frames: 3,
  layers: [place(water_anim111, { x: -4, y: -6 }).to(2, { x: 166.1, y: 249.1 })],
  scripts: { 0: rests, 2: ends('waterDone') },
});
