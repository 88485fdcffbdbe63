import { Level1 } from '../../clips/level1/scene.ts';
import type { Level } from '../rules.ts';
import type { Child } from './child.ts';
import { drops } from './drops.ts';
import { hints } from './hints.ts';
import { picks } from './picks.ts';
import { setting } from './setting.ts';
import { endings, first } from './story.ts';

/** At home: the doll, breakfast, dressing up, and out to the tractor. */
export const level1: Level<Child> = {
  ...setting,
  scene: Level1,
  first,
  hints,
  picks,
  drops,
  endings,
};
