/** Every clip by its name, for the viewer and the tests. */
export * from './shared/animal-leaves.ts';
export * from './shared/baby-eyes-front.ts';
export * from './shared/baby-front.ts';
export * from './shared/baby-leaves.ts';
export * from './shared/baby-moods.ts';
export * from './shared/baby-states.ts';
export * from './shared/prop-leaves.ts';
export * from './shared/scenery-leaves.ts';
export * from './shared/uncle-leaves.ts';
