import { clip, ellipse, place, Shape } from '../clip.ts';
import { prop } from '../families.ts';
import { Glass, Mc_Banana_1 } from '../shared/prop-leaves.ts';

// Breakfast things as they are carried.

export const Mc_Bananabunchdrag = clip({ layers: [place(Mc_Banana_1, { x: 27.7, y: -18.2, scale: 0.886 })] });
export const bundrag = clip({ layers: [place('_417', { x: -16, y: -9, scale: 0.161 })] });

const spoon = () => clip({ layers: [place('_415', { x: 31.5, y: 2.1, scale: 0.21, mirror: true, turn: 42.4 })] });
export const Mc_spoondragH = spoon();
export const Mc_spoondragU = spoon();

export const bbnvcx = clip({ layers: [place(new Shape([{ path: ellipse(0, 0, 8.9, 9.1), fill: '#ff0000' }]))] });
const DOTS = [-6, 0, 6].flatMap((x) => [-8, 2].map((y) => place(bbnvcx, { x, y, scale: 0.2, alpha: 0.398 })));
export const Mc_Waterglassdrag = prop(2, {
  0: place(Glass, { x: 3.2, y: -0.3, scale: 0.6 }),
  1: [...DOTS, place('_98', { x: -12, y: -26, scale: 0.233 })],
});

export const Symbol41 = clip({ layers: [place('_453', { x: -29, y: -57, scale: 0.611 })] });
