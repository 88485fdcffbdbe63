import type { Level2 } from '../../clips/level2/scene.ts';

/** The scene's children by name. */
export type Child = keyof (typeof Level2)['named'] & string;
