import { level1 } from './level1.ts';
import type { Road } from './road.ts';

export const roads: readonly Road[] = [...level1];
