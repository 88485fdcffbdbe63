import { clip, leaf, place, rectangle, Shape } from '../clip.ts';

// Single pictures of land, buildings, shadows and effects.

export const b1 = leaf('_199', 0.07);
export const bbxcbxc = leaf('_67', [0.465, 0.526]);
export const bottompart = leaf('_376', 1, { x: -131, y: -92 });
export const cloudshape = leaf('_391', 1, { x: 102, y: -82, mirror: true });
export const dshaa = leaf('_67', [0.222, 0.278]);
export const eng = leaf('_390');
export const frontpart01 = leaf('_375', 1.277, { x: -56, y: -104 });
export const grass2frgggh = leaf('_228', 0.576, { x: -171, y: -45 });
export const Grasspatch = leaf('_333', 0.591);
export const Landpatchcopy = leaf('_229', 1, { x: -246, y: -87 });
export const level_2 = leaf('step02', 1.01);
export const Mc_Baloon11 = leaf('_73', 1, { x: -78, y: -43 });
export const Mc_Bubble1245 = leaf('_283', 0.12);
export const mc_fingercopy = leaf('_0128pngcopy', 0.5);
export const MC_FullScreen1 = leaf('FullScreen1', 0.5);
export const MC_FullScreen2 = leaf('FullScreen2', 0.5);
export const mc_handcopy = leaf('_0127pngcopy', 0.5);
export const MC_Tutorial_Patchcopy = leaf('BG_LevelUpjpgcopy', 1.02, { x: 0, y: 0 });
export const mc_wave_2_handcursorcopy = leaf('_0129pngcopy', 0.5);
export const mc_wave_handcursorcopy = leaf('_0130pngcopy', 0.5);
export const mccloud = leaf('_297', 0.349);
export const nmcykv = leaf('_230', [0.29, 0.364], { x: -2.6, y: -28.3, skew: [0, -27.8] });
export const nmcykvsasa = leaf('_230', 0.347);
export const sg061 = leaf('_113', 0.355, { x: -26, y: -35 });
export const sg071 = leaf('_112', [0.363, 0.462], { turn: 150.6 });
export const sg081 = leaf('_113', 0.3, { turn: 95.5 });
export const sg091 = leaf('_112', 0.345);
export const sg10 = leaf('_113', 0.265, { x: -20, y: -25.4, turn: 3.7 });
export const sg101 = leaf('_113', 0.266, { x: -16.6, y: -27.3, turn: 10.2 });
export const sg111 = leaf('_113', 0.341, { x: -41.8, y: -11.4, turn: -33.4 });
export const sg121 = leaf('_113', 0.347, { x: -12.4, y: -38.4, turn: 21.5 });
export const shasasd = leaf('_323', [0.549, 1.898], { x: -158.5, y: 12.8, skew: [-73.5, -30.3] });
export const shdoftractor = leaf('_89', [1.468, 0.805], { x: 183.8, y: -37.7, skew: [-2.8, 177.6] });
export const sheepkupcopy = leaf('Bitmap27', 0.531);
export const sidepart = leaf('_374', 1, { x: -64, y: -69 });
export const smoke01 = leaf('_386', 0.354);
export const Symbol119 = leaf('_24_1', [0.523, 1.103], { skew: [-66.8, -35.7] });
export const Symbol120 = leaf('_67', [0.42, 0.479]);
export const Symbol28 = leaf('_387', 1.107);
export const Symbol29 = leaf('_388', 1.105);
export const Symbol3 = leaf('_384', 0.592);
export const Symbol35bhhg = leaf('Bitmap7_1', [1.01, 0.808], { x: 6, y: -696.4 });
export const Symbol52 = leaf('_89', 0.648);
export const Symbol57 = leaf('_389', 1.127);
export const Symbol5_1 = leaf('_18_1', [0.444, 0.46]);
export const Symbol65 = leaf('_67', [0.5, 0.432]);
export const Symbol71 = leaf('_204');
export const Symbol72 = leaf('_67', [0.418, 0.527]);
export const Symbol73 = leaf('_258', 0.607);
export const Symbol74 = leaf('_259', 0.596);
export const Symbol75 = leaf('_260', 0.587);
export const Symbol76 = leaf('_67', [0.417, 0.523]);
export const Symbol78 = leaf('_262');
export const Symbol79 = leaf('_263');
export const Symbol82 = leaf('_280', 0.006, { turn: 15 });
export const Symbol86 = leaf('_281', 0.206);
export const Symbol88 = leaf('_282', 0.365);
export const Symbol98 = leaf('_67', [0.248, 0.276]);
export const tback = leaf('_382');
export const tent = leaf('_373');
export const textbox = leaf('_34_', [0.53, 0.506], { x: -99, y: -59 });
export const litTextbox = leaf('_34_lit', [0.53, 0.506], { x: -105.4, y: -65.1 });
export const ttent = leaf('_383', 1.01);
export const Tween15 = leaf('_67', [0.795, 0.842], { skew: [0, -9.9] });
export const Tween16 = leaf('_67', [0.795, 0.842], { skew: [0, -9.9] });
export const Tween17 = leaf('_67', [0.795, 0.842], { skew: [0, -9.9] });
export const Tween18 = leaf('_67', [0.795, 0.842], { skew: [0, -9.9] });
export const Tween8 = leaf('_347', 0.174);
export const vxxvvZX = leaf('_67', [0.182, 0.175]);
export const water = leaf('_265', 1, { x: -2, y: 0 });

export const Symbol77 = clip({ layers: [place(Symbol76)] });
export const Symbol87 = clip({ layers: [] });
export const Blackpacth = clip({
  layers: [place(new Shape([{ path: rectangle(-400, -240, 800, 480), fill: '#000000' }]))],
});
/** A fleck too small to be seen. */
export const sg12 = clip({
  layers: [place(new Shape([{ path: rectangle(12.9, -28.2, 0.1, 0), fill: 'rgba(255,255,255,0.898)' }]))],
});
