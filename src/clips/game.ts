import type { SoundId } from '../generated/sounds.ts';
import type { Clip } from '../stage/index.ts';
import type { SoundHandle } from '../stage/sound.ts';

/** Children of the live scene that frame scripts speak to. */
export type SceneChild =
  | 'baby1'
  | 'baby3'
  | 'uncle1'
  | 'hand'
  | 'pond'
  | 'nest_d'
  | 'nest_h'
  | 'hen'
  | 'duck'
  | 'duck1'
  | 'duck2'
  | 'duck3'
  | 'seed'
  | 'basket2'
  | 'glass'
  | 'cow'
  | 'sheep'
  | 'brush'
  | 'soap_drop';

/** Children of the scene's children. */
interface Within {
  /** The patches of mud on the cow. */
  cow: { c1: Record<'m1' | 'm2' | 'm3' | 'm4', Clip> };
  /** The ducklings in their nest. */
  nest_d: Record<'d1' | 'd2', Clip>;
}

/** What clips call when an animation is over, by level. */
type AtHome =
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
  | 'atTractor'
  | 'driven';

type InTheYard =
  | 'reachedFarm'
  | 'pouredWaterU'
  | 'cowGotUp'
  | 'grassEatDone'
  | 'letsCleanCow'
  | 'hurrayDone'
  | 'brushDone'
  | 'soapDropped'
  | 'startedRubbing'
  | 'spongeDone'
  | 'giveOrderU'
  | 'giveOrderH'
  | 'washedCowU'
  | 'waterDone'
  | 'uncle2TalkDone1'
  | 'swingOkDone'
  | 'uncleGone2'
  | 'thinkDone'
  | 'grassCleaned'
  | 'noWaterGiven'
  | 'appleThrown'
  | 'sheepBucektDone'
  | 'seedDone'
  | 'eatHenDone'
  | 'duckBackInNest'
  | 'duckGoingToEat'
  | 'eatDuckDone'
  | 'sitOnEgg'
  | 'brilliantKid'
  | 'mirelSaidThanx';

type UntilDusk =
  | 'bananaDone'
  | 'soupHDone'
  | 'bunDone'
  | 'soupUDone'
  | 'drinkHDone'
  | 'drinkUDone'
  | 'talkDone3'
  | 'mirelSaidOk'
  | 'objDisappeared'
  | 'putBucketC'
  | 'milkCollected'
  | 'thinkSwingDone'
  | 'placedEgg'
  | 'mirelShocked'
  | 'soCute'
  | 'duckingCame'
  | 'woolDone'
  | 'woolDone1'
  | 'duskFell'
  | 'letsGoBack'
  | 'mirel2SaidOk'
  | 'eggDisappeared'
  | 'letsGoMirel'
  | 'mirel2SaidOkB';

export type Ending = AtHome | InTheYard | UntilDusk;

/** All that frame scripts may ask of the game and tell it. */
export interface Game extends Record<Ending, () => void> {
  playSound(id: SoundId, loop?: boolean): SoundHandle;
  stopSound(id: SoundId): void;
  /** Points the hand at what the open request needs. */
  actHint(): void;
  /** The live scene. */
  readonly currentStep: Record<SceneChild, Clip> & Within;
  /** The open request. */
  nextAction: string;
  isWaitingH: boolean;
  responseTimeH: number;
  /** Passes of the looping animation that is under way. */
  loopCnt1: number;
  drinkCnt: number;
  readonly currentLevel: number;
  /** How often these have eaten. */
  eatHen: number;
  eatDuck: number;
  /** The hen goes on eating. */
  goHen: boolean;
  henStop: boolean;
  /** Seed lies in the yard. */
  henShow: boolean;
  /** The tap is shut again: the uncle can stop rubbing the cow. */
  tapDone: boolean;
}
