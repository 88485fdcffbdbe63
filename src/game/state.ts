import type { Game as Heard, SceneChild } from '../clips/game.ts';
import type { CreditScreen } from '../clips/screens/credits.ts';
import type { Instruction } from '../clips/screens/instruction.ts';
import type { Levelup } from '../clips/screens/level-up.ts';
import type { Welcome } from '../clips/screens/title.ts';
import type { Tutorial } from '../clips/screens/tutorial.ts';
import type { YouWin } from '../clips/screens/win.ts';
import type { SoundId } from '../generated/sounds.ts';
import type { Clip, Made } from '../stage/index.ts';
import type { SoundHandle } from '../stage/sound.ts';
import type { Tweens } from '../stage/tweens.ts';
import type { Effect, Level } from './rules.ts';
import type { Page, Game as Routed, Shell } from './shell.ts';
import type { Music } from './sound.ts';

/** The baby and her uncle, as the names of their flags and requests end: in an H or a U. */
export type Asker = 'H' | 'U';

type Digit = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;
/** The places where the baby and the uncle can stand. */
type Place = `posH${Digit}` | `posU${1 | 2 | 3 | 4 | 5}`;
/** The flag of someone's place, counted from 0. */
export const placeFlag = (who: Asker, index: number) => `pos${who}${index + 1}` as Place;

const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => [`${name}${i + 1}`, false]);
const places = () => Object.fromEntries([...numbered('posH', 9), ...numbered('posU', 5)]) as Record<Place, boolean>;

/** What frame scripts read and count. */
type Noted = {
  [K in Exclude<keyof Heard, 'currentLevel'> as Heard[K] extends number | string | boolean ? K : never]: Heard[K];
};
const noted = (): Noted => ({
  /** The request that is open or comes next. */
  nextAction: '',
  /** Nothing is asked for; else, for how long it has been. */
  isWaitingH: true,
  responseTimeH: 0,
  /** Passes of looping animations. */
  loopCnt1: 0,
  drinkCnt: 0,
  eatHen: 0,
  eatDuck: 0,
  goHen: false,
  henStop: false,
  henShow: false,
  tapDone: false,
});

/** What every level begins with. */
export const fresh = () => ({
  ...noted(),
  ...places(),
  /** Animals that go on by themselves, and for how many ticks they have been as they are. */
  alone: {} as Record<string, number>,
  /** What was put off, and for how many ticks. */
  coming: [] as { ticks: number; readonly next: Effect }[],
  isWaitingU: true,
  responseTimeU: 0,
  /** The copy that follows the pointer. */
  dragObject: null as Clip | null,
  /** The drawn hand may follow the mouse. */
  showHand: true,
  /** The first request is still to come, and for how long it has been awaited. */
  canShow: false,
  orderWait: 0,
  /** A request waits to be shown, and for how long. */
  showBubbleH: false,
  showBubbleU: false,
  bubbleCntH: 0,
  bubbleCntU: 0,
  /** Requests that may come in any order. */
  randomArray1: [] as readonly string[],
  hintArray: [] as readonly string[],
  hintArrayU: [] as readonly string[],
  hintArrayH: [] as readonly string[],
  /** The level is over. */
  levelupDone: false,
  /** The title's menu is open. */
  setting_open: false,
});
export type Fresh = ReturnType<typeof fresh>;

/** The screens, null while they are not shown. Only the level-up panel shows over another. */
export interface Screens {
  welcome: Made<typeof Welcome> | null;
  instruction: Made<typeof Instruction> | null;
  creditScreen: Made<typeof CreditScreen> | null;
  tutorial: Made<typeof Tutorial> | null;
  currentStep: (Clip & Record<SceneChild, Clip>) | null;
  levelUp: Made<typeof Levelup> | null;
  youWin: Made<typeof YouWin> | null;
  /** The one that shows, under the panel if that is up. */
  currentScreen: Clip | null;
}

/** All that the game knows. */
export interface State
  extends Fresh,
    Screens,
    Page,
    Routed,
    Omit<Heard, keyof Fresh | 'currentStep'>,
    Partial<Record<Exclude<Music, keyof Page>, SoundHandle | null>> {
  readonly shell: Shell;
  readonly tweens: Tweens;
  /** What was last heard of each sound. */
  readonly sounding: Partial<Record<SoundId, SoundHandle>>;
  currentLevel: number;
  /** The rules of the level in play. */
  level: Level;
  /** A pressed button is about to lead to another screen. */
  isLeaving: boolean;
}
