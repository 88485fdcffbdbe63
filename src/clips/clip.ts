import { pictures } from '../generated/pictures.ts';
import { words } from '../stage/index.ts';
import type { Game } from './game.ts';

export { adjust, blur, ellipse, halo, Mask, rectangle, Shape, tint } from '../stage/index.ts';
export const { clip, place, leaf } = words<Game, keyof typeof pictures>(pictures);

export type PictureId = keyof typeof pictures;
/** One child and what becomes of it. */
export type Layer = ReturnType<typeof place>;
/** How a child lies and which of its frames it shows. */
export type Placing = NonNullable<Parameters<typeof place>[1]>;
