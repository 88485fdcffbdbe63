import { adjust, clip, leaf, place, rectangle, Shape } from '../clip.ts';

// Single pictures of things, food and tools.

export const APPLEDSDSDScopy = leaf('_205', 0.204, { x: -14, y: -12 });
export const b_f = leaf('_411', [0.444, 0.366], { x: -56, y: -32 });
export const backpart = leaf('_105', 0.204);
export const BB = leaf('_412', [0.425, 0.354], { x: -54, y: -34 });
export const buncopy2 = leaf('_417', 0.12);
export const buncopy3 = leaf('_417', 0.12);
export const buncopy4 = leaf('_417', 0.12);
export const buncopy5 = leaf('_417', 0.12);
export const buncopy6xfgf = leaf('_417', 0.12);
export const chairbaby = leaf('_1_1', [0.836, 0.834], { x: -144.7, y: -193.7 });
export const coffee = leaf('_102', 0.585, { x: -33, y: -24 });
export const DSDSFCVDD = leaf('_227', 0.227);
export const fgfjjhuuii0p0 = leaf('_324', 1, { x: -88, y: -57 });
export const fghdfghdfgh = leaf('Bitmap41');
export const fishfood = leaf('_23_1', 0.049);
export const Fork = leaf('_99', 0.122);
export const Glass = leaf('_97', 0.594, { x: -27, y: -44 });
export const mc_apple_001 = leaf('_110', 0.582, { x: 16, y: 0 });
export const mc_apple_001copy = leaf('_110', 0.593, { x: 15, y: 0 });
export const Mc_Banana_1 = leaf('_418');
export const Mc_Bucket002copy2 = leaf('_442', 0.924, { x: -44, y: -72 });
export const Mc_Chairtable = leaf('_10', 0.84, { x: -102, y: -58 });
export const Mc_comb01 = leaf('_28', 0.447);
export const Mc_gardenshovelcopy = leaf('_19_1', 0.342);
export const Mc_KnifeTop = leaf('_111', 1, { x: -5, y: -48 });
export const Mc_KnifeTop1 = leaf('_111', 1, { x: -4, y: -48 });
export const mc_plate = leaf('_100', 0.206);
export const mc_platecopy = leaf('_100', 0.206);
export const mc_platecopy2 = leaf('_100', 0.206);
export const mc_platecopy3 = leaf('_100', 0.206);
export const mc_platecopy4 = leaf('_100', 0.206);
export const mc_platecopy5 = leaf('_100', 0.206);
export const Mc_waterbottledrag = leaf('_416', 0.232);
export const milkbottle = leaf('_29', 0.449);
export const OMLETE = leaf('_101', 0.206);
export const PRISTORYBOOK = leaf('_152', 0.582);
export const sheepmachinecopy = leaf('_410', 0.211);
export const shovel01 = leaf('_234', 1.149);
export const shovel02 = leaf('_233', [0.599, 0.556]);
export const soup = leaf('_413');
export const soup952 = leaf('_413', 0.661, { x: -69, y: -54 });
export const spongecopy = leaf('_261', 0.352, { x: -23, y: -18 });
export const swingbackpart = leaf('_87');
export const swingplate = leaf('_317', [0.35, 0.374]);
export const swingthread01 = leaf('_318', 0.689);
export const swingthread02 = leaf('_318', 0.598, { x: -6, y: -64 });
export const swingupperpart = leaf('_88');
export const Symbol110 = leaf('_81', 0.431);
export const Symbol16_1 = leaf('_83', 0.191);
export const Symbol32copy = leaf('_426', 0.623, { x: -37, y: -41 });
export const Symbol35_1 = leaf('_84', 0.207);
export const Symbol43_1 = leaf('_85', 0.121);
export const Symbol58a = leaf('_86a', 0.07);
export const Symbol5b = leaf('_82', 0.295);
export const Symbol7 = leaf('_425', [2.503, 2.515], { x: -264.4, y: -210.2, skew: [0, 0.2] });
export const Symbol8 = leaf('_405', [0.431, 0.41]);
export const Symbol92 = leaf('_321', 0.202);
export const tableonst1 = leaf('Bitmap9', [0.648, 0.529], { x: -27.8, y: 3 });
export const upperpart = leaf('_104', 0.351);
export const vsanvasv = leaf('_271', 0.363);
export const water11 = leaf('_423', 0.202);
export const water3 = leaf('_424', 0.348, { x: -24, y: -39 });
export const waterjug_up = leaf('_421', 0.348);
export const xfghfxghfgh = leaf('_30', 0.466);
export const xfghfxghfghcopy = leaf('_30', [0.464, 0.456]);

const leafShape = new Shape([{ path: 'M-10 2C-8-8 2-10 10-9C10 0 4 9-4 9C-8 9-10 6-10 2Z', fill: '#00BB1A' }]);
export const leavescopy4 = clip({ layers: [place(leafShape)] });
/** A clear patch that shows nothing and takes no presses. */
export const Symbol32 = clip({
  layers: [place(new Shape([{ path: rectangle(-350, -275, 800, 482), fill: 'rgba(204,125,9,0)' }]))],
});
/** An empty slot in the drag copies. */
export const handcursor = clip({ frames: 4, layers: [] });
/** Turns the soup into mashed banana. */
export const mashed = adjust({ brightness: 41, contrast: -11, saturation: 21 });
