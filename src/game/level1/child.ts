import type { Level1 } from '../../clips/level1/scene.ts';

/** The scene's children by name. */
export type Child = keyof (typeof Level1)['named'] & string;
