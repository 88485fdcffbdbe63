import { level1 } from './level1/index.ts';
import type { Level } from './rules.ts';

export const levels: readonly Level[] = [level1];
