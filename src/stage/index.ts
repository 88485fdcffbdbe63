/** The platform: clips and their timelines, drawing, pointer, tweens and sound. It knows nothing of this game. */
export { Clip, type Pointing } from './clip.ts';
export { words } from './define.ts';
export { Definition } from './definition.ts';
export { adjust, blur, halo, tint } from './filters.ts';
export { picturesOf } from './gallery.ts';
export { images } from './pictures.ts';
export type { Placing } from './pose.ts';
export { ellipse, type Gradient, rectangle, Shape } from './shape.ts';
export { type Made, Stage } from './stage.ts';
export { Mask, Track } from './track.ts';
