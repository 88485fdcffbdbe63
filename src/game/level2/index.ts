import { Level2 } from '../../clips/level2/scene.ts';
import type { Level } from '../rules.ts';
import type { Child } from './child.ts';
import { drops } from './drops.ts';
import { hints } from './hints.ts';
import { picks } from './picks.ts';
import { setting } from './setting.ts';
import { alone, endings, first } from './story.ts';

/** In the yard: the cow, the pig, the sheep and the hens. */
export const level2: Level<Child> = {
  ...setting,
  scene: Level2,
  first,
  hints,
  picks,
  drops,
  endings,
  alone,
};
