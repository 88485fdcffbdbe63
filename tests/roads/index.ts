import { level1 } from './level1.ts';
import { level2 } from './level2.ts';
import { level3 } from './level3.ts';
import type { Road } from './road.ts';

export const roads: readonly Road[] = [...level1, ...level2, ...level3];
