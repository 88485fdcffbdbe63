import { clip, place } from '../clip.ts';
import { states } from '../families.ts';
import { hitarea } from '../shared/pointers.ts';
import { drinkingUncle } from '../shared/uncle-drinking.ts';
import { CALM, IMPATIENT, LAUGHING, SITTING, sitting } from '../shared/uncle-sitting.ts';
import { Mc_Unclebuneating, tableFront } from './uncle-bun.ts';

// The uncle at the breakfast table.

const atTable = (mood: typeof CALM) => sitting(mood, { holds: { table: tableFront() }, order: ['table', ...SITTING] });
export const Mc_Unclenormalcopy = atTable(CALM);
export const Mc_Uncletensecopy = atTable(IMPATIENT);
export const Mc_Unclelaughcopy = atTable(LAUGHING);
export const Mc_Uncledrinkingwater01copy = drinkingUncle('drinkUDone', [tableFront()]);

export const Mc_UnclesittinginS3 = states(
  [
    ['normal', Mc_Unclenormalcopy],
    ['tense', Mc_Uncletensecopy],
    ['laugh', Mc_Unclelaughcopy],
    ['bun', Mc_Unclebuneating],
    ['drink', Mc_Uncledrinkingwater01copy],
  ],
  { x: 28.1, y: -52.5 },
  [
    place('_454', { x: -45, y: 2, scale: 0.555 }),
    place(hitarea, { x: -0.9, y: -136, scale: [0.936, 0.902] }).as('hit'),
  ],
);
void clip;
