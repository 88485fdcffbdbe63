import { pictures } from '../generated/pictures.ts';
import { words } from '../stage/index.ts';
import type { Game } from './game.ts';

export { adjust, blur, halo, Mask, rectangle, Shape, tint } from '../stage/index.ts';
export const { clip, place, leaf } = words<Game, keyof typeof pictures>(pictures);
