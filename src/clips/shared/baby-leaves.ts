import { leaf } from '../clip.ts';

export const eyedropshspe01 = leaf('_24', 0.43);
export const Symbol43 = leaf('_49', 0.12);
export const Symbol44 = leaf('_52', 0.07);
export const Symbol48 = leaf('_61', 0.35);
export const Symbol49 = leaf('_62', 0.354);
export const Symbol50 = leaf('_49', 0.119);
export const Symbol51 = leaf('_52', 0.067, { skew: [154.6, -25.4] });
export const Symbol81 = leaf('Bitmap18', [0.483, 0.476], { x: -72.9, y: -137.6 });
export const Symbol9 = leaf('_37', 0.605);
export const Symbol24 = leaf('_37', 0.605, { skew: [-3.5, 176.5] });
