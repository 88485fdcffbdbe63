import type { Level3 } from '../../clips/level3/scene.ts';

/** The scene's children by name. */
export type Child = keyof (typeof Level3)['named'] & string;
