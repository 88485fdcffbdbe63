import { level1 } from './level1/index.ts';
import { level2 } from './level2/index.ts';
import { level3 } from './level3/index.ts';
import type { Level } from './rules.ts';

export const levels: readonly Level[] = [level1, level2, level3];
