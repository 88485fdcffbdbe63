/** A piece of lettering. It is drawn as outlines, so the game needs no font. */
export interface Lettering {
  /** One text a line. With `width`, texts that are too long go on in further lines. */
  readonly lines: readonly string[];
  readonly size: number;
  readonly width?: number;
  /** From one baseline to the next; 1.1 times the size when not given. */
  readonly leading?: number;
  /** Lines are centred on x = 0, or start there. */
  readonly align?: 'center' | 'left';
}

/** All words that the game shows. `words` of `src/generated/words.ts` holds their outlines under the same names. */
export const words = {
  thankYou: { lines: ['Thank you'], size: 54 },
  dirtyGrass: {
    lines: ['This grass is dirty.', 'I will clean it up with', 'my little shovel.'],
    size: 33,
    leading: 38,
  },
  eatWithUncle: { lines: ['Come, Mirel,', 'let us eat our', 'breakfast together.'], size: 19.5, leading: 23 },
  playWithAnimals: { lines: ['Mirel, do you', 'want to play with', 'all the animals?'], size: 19.5, leading: 23 },
  littleFarmer: { lines: ['Ok, my little', 'farmer!'], size: 25, leading: 28 },
  getReady: { lines: ['Hurray!', 'Get ready!'], size: 27, leading: 30 },
  tractorOutside: { lines: ['I will be outside', 'with my big', 'red tractor.'], size: 19.5, leading: 23 },
  ok: { lines: ['Ok'], size: 32 },
  okInWideBalloon: { lines: ['Ok'], size: 68 },
  soCute: { lines: ['So cute'], size: 60 },
  seeTheDucks: { lines: ['Let us see', 'the ducks'], size: 54, leading: 56 },
  iAmReady: { lines: ['I am ready'], size: 52 },
  feedingMyDoll: {
    lines: ['Uncle, I am coming', 'in two minutes, I am', 'busy feeding', 'my doll bottle milk'],
    size: 24,
    leading: 28,
  },
  sleepMyDoll: { lines: ['Go off to sleep', 'my doll'], size: 21, leading: 26.8 },
  thankYouUncle: { lines: ['Thank you uncle.'], size: 28 },
  comeAlong: { lines: ['I also want to come', 'along with you'], size: 30, leading: 38.7 },
  okUncle: { lines: ['Ok, Uncle'], size: 46 },
  cleanTheCow: { lines: ['Let’s clean the cow'], size: 19 },
  playOnTheSwing: {
    lines: ['Now she is clean!', 'Mirel, would you', 'like to go on', 'the swing?'],
    size: 20.5,
    leading: 23.5,
  },
  brilliant: { lines: ['Brilliant, Mirel!', 'You took good care', 'of all the animals.'], size: 20.5, leading: 25 },
  lookAround: { lines: ['Look around, Mirel!', 'All these animals', 'live on my farm.'], size: 19, leading: 24 },
  mirel: { lines: ['Mirel!'], size: 18 },
  noWater: {
    lines: ['Poor little sheep!', 'She has had no water', 'today, and she is', 'very thirsty.'],
    size: 19.5,
    leading: 22.5,
  },
  cleanedUp: { lines: ['Uncle, I have cleaned up', 'all the dirty grass myself!'], size: 19, leading: 25 },
  seeTheAnimals: { lines: ['Uncle, come with me', 'to see all the animals.'], size: 17, leading: 25 },
  playOnSwing: { lines: ['Mirel, can you', 'play on swing?'], size: 22, leading: 25 },
  fetchMilk: { lines: ['Meanwhile I fetch', "cow's milk"], size: 21, leading: 25 },
  duckAside: { lines: ['Keep duck aside'], size: 18 },
  gettingDark: {
    lines: ["Oh! It's getting dark", 'now. We need to return', 'home. Put all the duck,', 'ducklings and'],
    size: 23,
    leading: 25,
  },
  animalsRest: { lines: ['the hen in their pen.', 'All the animals', 'need to rest now'], size: 23, leading: 25 },
  goBack: { lines: ['Mirel', 'lets go back'], size: 29, leading: 31 },
  tutorial1: {
    lines: [
      'It is a bright and sunny day. Uncle Vur wants to show his farm',
      'to Baby Mirel. Help Baby Mirel put her doll to sleep and',
      'complete her breakfast as soon as possible.  Be quick.',
      'Otherwise Uncle Vur may get late to his farm.',
    ],
    size: 18.4,
    leading: 25.35,
    align: 'left',
  },
  tutorial2: {
    lines: [
      'Wow!!  Baby Mirel and Uncle Vur have reached the farm. It',
      'is so pleasant to hear the cows mooing and the sheep',
      'bleating. Be with Baby Mirel, while she feeds the farm',
      'animals. Also bath the cow and clean the farm. Help Baby',
      'Mirel to keep farm animals happy.',
    ],
    size: 19,
    leading: 26.5,
    align: 'left',
  },
  tutorial3: {
    lines: [
      'It is mid noon and Baby Mirel and Uncle Vur are a bit tired',
      'working at farm. So, they are having their meal before',
      'continuing with rest of the work. Can you help Baby Mirel',
      'and uncle to complete rest of the work before sun sets?',
      'Fetch cow’s milk and keep it in the tractor. Help uncle shave',
      'off wool from sheep and also help Mirel collect eggs. Keep',
      'Baby Mirel and uncle happy by fulfilling all their needs.',
    ],
    size: 19,
    leading: 26.5,
    align: 'left',
  },
  instructions: { lines: ['Instructions'], size: 31 },
  aboutTheGame: {
    lines: [
      'Mirel loves animals, and today her uncle takes her to his farm. She has never been there before! Will you come along and help them? Feed the cow and wash it until it shines. Give the sheep, the pig, the hen and the ducks their food. Gather soft wool, fresh milk and warm eggs. Every animal needs something else, and on this long day at the farm you will find out what it is. Hooray for the farm and for all who live there!',
    ],
    size: 18.5,
    width: 466,
    leading: 23.65,
    align: 'left',
  },
} as const satisfies Record<string, Lettering>;
