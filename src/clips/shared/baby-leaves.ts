import { clip, leaf, place } from '../clip.ts';
import { poses } from '../families.ts';

// The single pictures that Mirel is made of.

export const Baby34Dress = leaf('_194', 0.575, { x: -38, y: -61 });
export const Baby34Dress02 = leaf('xvbgd', [0.521, 0.534], { x: -46, y: -77, skew: [-1.2, 0] });
export const Baby34Dresscopy = leaf('_434', 0.581, { x: -39, y: -62 });
export const Baby34Dressinright = leaf('_9', 0.826, { x: -37.4, y: -59.8, turn: 0.7 });
export const babyhead_milkcopy = leaf('_120', 0.999, { x: -93, y: -32 });
export const bclbodycopy = leaf('_8', 0.839, { x: -46, y: -58 });
export const boot01 = leaf('_68', 0.59, { x: -52, y: -49 });
export const c_body = leaf('_45', 0.596, { x: -39, y: -43 });
export const eyedropshspe01 = leaf('_24', 0.43);
export const hair_bow = leaf('_2', 0.668);
export const hat852 = leaf('_72', 0.204);
export const swimdress01 = leaf('_41', 1, { x: -61, y: -43 });
export const swimdress01copy = leaf('_116', 0.595, { x: -75, y: -19 });
export const swimdress02 = leaf('_64', [1.057, 1], { x: -57, y: -44 });
export const swimdress02copy = leaf('_320', 1, { x: -57, y: -44 });
export const swimdress03 = leaf('Bitmap19', 0.575, { x: -74.4, y: -69.1 });
export const Symbol1 = leaf('_69', 0.342);
export const Symbol123 = leaf('Bitmap8', [0.273, 0.27]);
export const Symbol125 = leaf('Bitmap1copy');
export const Symbol24 = leaf('_37', 0.605, { skew: [-3.5, 176.5] });
export const Symbol43 = leaf('_49', 0.12);
export const Symbol44 = leaf('_52', 0.07);
export const Symbol48 = leaf('_61', 0.35);
export const Symbol49 = leaf('_62', 0.354);
export const Symbol50 = leaf('_49', 0.119);
export const Symbol6 = leaf('_69', 0.346, { mirror: true });
export const Symbol80 = leaf('Bitmap24', 0.352);
export const Symbol81 = leaf('Bitmap18', [0.483, 0.476], { x: -72.9, y: -137.6 });
export const Symbol9 = leaf('_37', 0.605);
export const Symbol51 = leaf('_52', 0.067, { skew: [154.6, -25.4] });
export const Symbol53 = clip({ layers: [place(babyhead_milkcopy, { x: 1.6, y: -1.5, scaleX: 0.995, turn: -0.7 })] });
/** Marks her nose in some bodies and draws nothing. */
export const nose01 = clip({ layers: [] });

export const B_leg1copy = poses(3, { 0: place('_46', { x: -30, y: -27, scale: 0.351 }), 1: [] });
export const B_leg2copy = poses(2, { 0: place('Bitmap35', { x: -19.4, y: -30.9, scale: 0.5 }), 1: [] });
export const B_leg2copy_1 = poses(2, { 0: place('_14', { x: -19, y: -31, scale: 0.672 }), 1: [] });
