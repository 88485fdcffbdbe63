import { Mask, place } from '../clip.ts';
import { poses } from '../families.ts';
import { type Saying, spoken } from '../shared/balloon.ts';
import { textbox } from '../shared/scenery-leaves.ts';
import { CALM, IMPATIENT, LAUGHING, type Mood, SITTING, sitting } from '../shared/uncle-sitting.ts';
import { TO_HER, talkingUncle } from '../shared/uncle-talking.ts';

// The uncle at the breakfast table: his moods, and what he says after it.

/** The near part of the table, which hides his lap. */
export const tableFront = () =>
  place('_425', { x: -37.5, y: 23.9, scale: [1.602, 1.61], skew: [0, 0.2] }).within(
    new Mask('M-90.3 300V23.3Q-9 19.7 84.9 21.8Q120.3 3.2 104.9 300Z'),
  );

const atTable = (mood: Mood) => sitting(mood, { holds: { table: tableFront() }, order: ['table', ...SITTING] });
export const Mc_Unclenormalcopy = atTable(CALM);
export const Mc_Uncletensecopy = atTable(IMPATIENT);
export const Mc_Unclelaughcopy = atTable(LAUGHING);

const saying = (say: Saying, middle: number) => [
  place(spoken(say), { x: middle, y: 18.5 }),
  place(textbox, { x: 12.3, y: 34.3, scale: [1.121, 0.996], mirror: true }),
];
export const tex04copy = poses(2, { 0: saying('playOnSwing', 7), 1: saying('fetchMilk', 11) });

export const Mc_Unclenormal_talk_anim_L3copy = talkingUncle(
  {
    frames: 200,
    speech: {
      balloon: tex04copy,
      small: { x: -109, y: -106.2, scale: 0.241 },
      large: { x: -223.8, y: -177.5, scale: 1.22 },
      pages: [
        { page: 0, opens: [7, 15], closes: [84, 93] },
        { page: 1, opens: [102, 111], closes: [190, 199] },
      ],
    },
    mouth: { 15: { synched: 0 }, 87: { held: 2 }, 109: { synched: 2 }, 183: { held: 4 } },
    turns: [9, 190, 199],
    moves: TO_HER,
    done: 'talkDone3',
  },
  [tableFront()],
);
