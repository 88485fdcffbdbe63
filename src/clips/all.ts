/** Every clip by its name, for the viewer and the tests. */
export * from './shared/baby-eyes-front.ts';
export * from './shared/baby-front.ts';
export * from './shared/baby-leaves.ts';
export * from './shared/baby-moods.ts';
export * from './shared/prop-leaves.ts';
