import type { SoundId } from '../generated/sounds.ts';
import type { Definition, Stage } from '../stage/index.ts';
import type { SoundHandle } from '../stage/sound.ts';

/** What the page and the game both know and change. */
export interface Page {
  /** The player's sound switch. */
  isSound: boolean;
  /** The game is under the pause cover. */
  Paused: boolean;
  /** The app is in the foreground. */
  active: boolean;
  /** An advertisement was asked for and has not closed yet. */
  isAdPlaying: boolean;
  /** 1 while the screen is taller than wide. */
  lockGame: 1 | null;
  /** A phone or tablet. */
  readonly isMobile: boolean;
  /** The title music. */
  welcomeMSC: SoundHandle | null;
}

/** The page before anything has happened. */
export const newPage = (isMobile: boolean): Page => ({
  isSound: true,
  Paused: false,
  active: true,
  isAdPlaying: false,
  lockGame: null,
  isMobile,
  welcomeMSC: null,
});

/** The player wants sound, and nothing wants silence. */
export const isHeard = ({ isSound, Paused, active, isAdPlaying, lockGame }: Page) =>
  isSound && !Paused && active && !isAdPlaying && !lockGame;

export type AdKind = 'interstitial' | 'reward';

export interface LinkButton {
  name: string | null;
  visible: boolean;
  mouseEnabled: boolean;
  mouseChildren: boolean;
}
export type LinkBar = Record<'BtnFacebook' | 'BtnYouTube' | 'BtnQZT' | 'moreBtn' | 'fullScreenBtn', LinkButton>;

/** What the game asks of the page it runs in. */
export interface Shell {
  readonly page: Page;
  playSound(id: SoundId, loop?: boolean): SoundHandle;
  stopSound(sound: SoundHandle | null | undefined): void;
  /** Makes the pictures of these screens ready, which are shown or may come next, and of no others. */
  preparePictures(screens: readonly Definition[]): void;
  /** Goes on as soon as they are. */
  whenReady(then: () => void): void;
  /** Takes the wait out of music that is likely to come next. */
  prepareMusic(id: SoundId): void;
  /** Lets all sound be heard or not, as the page now is. What plays goes on unheard. */
  updateSound(): void;
  /** The system's mouse pointer, over the whole page. */
  hideMouse(): void;
  showMouse(): void;
  /** The pause cover: 1 hides it, 2 shows it. */
  showBlackPatch(value: 1 | 2): void;
  loadAd(kind: AdKind): void;
  showAd(kind: AdKind): void;
  /** Names the link buttons of a new screen and leaves only the logo, which takes no presses. */
  allBtnName(screen: LinkBar): void;
}

/** What the page asks of the game. */
export interface Game {
  readonly stage: Stage;
  callPause(): void;
  callUnpause(): void;
  levelupLockUnlock(): void;
}
