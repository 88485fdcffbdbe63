import * as animals from './sounds/animals.ts';
import * as baby from './sounds/baby.ts';
import * as buttons from './sounds/buttons.ts';
import * as eating from './sounds/eating.ts';
import * as farm from './sounds/farm.ts';
import type { Sound } from './sounds/kinds.ts';
import * as music from './sounds/music.ts';
import * as uncle from './sounds/uncle.ts';
import * as water from './sounds/water.ts';

/** Every sound under its identifier, by the file of sounds/ that defines it. */
export const sounds: Readonly<Record<string, Readonly<Record<string, Sound>>>> = {
  animals,
  baby,
  buttons,
  eating,
  farm,
  music,
  uncle,
  water,
};
