import { Level3 } from '../../clips/level3/scene.ts';
import type { Level } from '../rules.ts';
import type { Child } from './child.ts';
import { drops } from './drops.ts';
import { hints } from './hints.ts';
import { picks } from './picks.ts';
import { setting } from './setting.ts';
import { alone, endings, first } from './story.ts';

/** Breakfast outside, the yard until dusk, and the way home. */
export const level3: Level<Child> = {
  ...setting,
  scene: Level3,
  first,
  hints,
  picks,
  drops,
  endings,
  alone,
};
