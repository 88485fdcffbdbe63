import type { SoundId } from '../generated/sounds.ts';
import type { Clip } from '../stage/index.ts';
import type { SoundHandle } from '../stage/sound.ts';

/** The sounds that can be stopped by name: what plays under it, or played last. */
export type SoundSlot =
  | 'watchSND'
  | 'tenseSND'
  | 'crySND'
  | 'sobbingSND'
  | 'clapSND'
  | 'laughSND'
  | 'swingSND'
  | 'drinkSND'
  | 'eatSND'
  | 'dollMilkSND'
  | 'talkSND'
  | 'okSND'
  | 'waterPourSND'
  | 'tractorMSND';

/** Children of the live scene that frame scripts speak to. */
export type SceneChild = 'baby1' | 'baby3' | 'uncle1' | 'hand' | 'tractor' | 'pond' | 'nest_d';

/** What clips call when an animation is over. */
export type Ending =
  | 'giveOrderU'
  | 'giveOrderH'
  | 'orderUncle'
  | 'cupFilled'
  | 'cutApple'
  | 'coffeeDone'
  | 'callMirel'
  | 'mFeeding'
  | 'milkDone1'
  | 'milkDone3'
  | 'keptDoll'
  | 'appleDone1'
  | 'drinkUDone1'
  | 'uPlay'
  | 'mirelHurray'
  | 'getReady'
  | 'mirelOk'
  | 'uncleGone'
  | 'shoesDone'
  | 'hatDone'
  | 'IMReady'
  | 'eatHenDone'
  | 'eggDisappeared'
  | 'eatDuckDone';

/** All that frame scripts may ask of the game and tell it. */
export interface Game extends Record<SoundSlot, SoundHandle | null>, Record<Ending, () => void> {
  playSound(id: SoundId, loop?: boolean): SoundHandle;
  stopSound(sound: SoundHandle | null | undefined): void;
  /** Points the hand at what the open request needs. */
  actHint(): void;
  /** The live scene. */
  readonly currentStep: Record<SceneChild, Clip>;
  /** The open request. */
  nextAction: string;
  isWaitingH: boolean;
  responseTimeH: number;
  /** Passes of the looping animation that is under way. */
  loopCnt1: number;
  drinkCnt: number;
  /** Ticks of the delayed steps, and the steps that are under way. */
  loopCnt: number;
  isCan6: boolean;
  isCan7: boolean;
  posH5: boolean;
  readonly currentLevel: number;
  /** How often these have eaten. */
  eatPig: number;
  eatHen: number;
  eatDuck: number;
  /** The hen goes on eating. */
  goHen: boolean;
  henStop: boolean;
}
