import type { AdKind, Game, Shell } from '../game/shell.ts';
import type { AdPlugin } from './phone.ts';

const RETRY = 15_000;
const NEXT_REWARD = 20_000;
const BACK_ONLINE = 5_000;

type Page = Pick<Shell, 'page' | 'updateSound' | 'showBlackPatch'>;

/** Keeps one advertisement of each kind loaded, shows them, and lets the game start once the network has answered. */
export class Ads {
  private isSDK = false;
  private isFirstTime = true;
  /** False while an advertisement of the kind is asked for or loaded. */
  private readonly canLoad = { interstitial: false, reward: false };
  private readonly retries: Partial<Record<AdKind, ReturnType<typeof setInterval>>> = {};

  constructor(
    private readonly shell: Page,
    private readonly plugin: () => AdPlugin,
    private readonly checkConnection: () => boolean,
    private readonly loadAssets: () => void,
    private readonly game: () => Pick<Game, 'callUnpause' | 'levelupLockUnlock'> | undefined,
  ) {}

  initiatePlugin(name: 'kidozSDK' | AdKind) {
    this.plugin().initiate(
      `init${name}`,
      (answer) => this.onInitSDK(answer),
      (error) => this.onInitSDKError(error),
    );
  }

  /** The game starts without advertisements rather than never. */
  stopWaiting() {
    if (!this.isFirstTime) return;
    this.isFirstTime = false;
    this.loadAssets();
  }

  loadAd(kind: AdKind) {
    if (!this.isSDK) this.initiatePlugin('kidozSDK');
    else if (this.canLoad[kind]) {
      this.canLoad[kind] = false;
      this.plugin().load(
        kind,
        (answer) => {
          if (answer === 'ready') this.onLoaded(kind);
        },
        (error) => this.onLoadFailed(kind, error),
      );
    }
  }

  showAd(kind: AdKind) {
    if (this.isSDK) this.shell.page.isAdPlaying = true;
    // The player is rewarded whether or not there is anything to show.
    if (kind === 'reward') this.game()?.levelupLockUnlock();
    if (!this.isSDK) return this.initiatePlugin('kidozSDK');
    this.plugin().show(
      kind,
      (answer) => this.onClose(kind, answer),
      (error) => this.onShowFailed(kind, error),
    );
  }

  onOnline() {
    if (!this.isSDK) this.initiatePlugin('kidozSDK');
    else if (this.canLoad.reward) setTimeout(() => this.loadAd('reward'), BACK_ONLINE);
  }

  private onInitSDK(answer: string) {
    if (answer === 'sdk initialized') {
      this.isSDK = true;
      this.canLoad.interstitial = true;
      this.canLoad.reward = true;
      if (this.isFirstTime) this.stopWaiting();
      else this.loadAd('reward');
    }
    if (answer === 'initInterstitial') this.load('interstitial');
    if (answer === 'initReward') this.load('reward');
  }

  private onInitSDKError(error: string) {
    if (error !== 'Init SDK Errror') return console.debug(error);
    this.isSDK = false;
    this.stopWaiting();
  }

  /** Loads whatever was asked for before. */
  private load(kind: AdKind) {
    this.canLoad[kind] = true;
    this.loadAd(kind);
  }

  private onLoaded(kind: AdKind) {
    this.canLoad[kind] = false;
    clearInterval(this.retries[kind]);
  }

  private onLoadFailed(kind: AdKind, error: string) {
    this.canLoad[kind] = true;
    if (error === 'not initialised') {
      clearInterval(this.retries[kind]);
      this.retries[kind] = setTimeout(() => this.initiatePlugin(kind), RETRY);
    }
    if (error === 'failed' || error === 'no offers') this.offerCheckTimer(kind);
  }

  private offerCheckTimer(kind: AdKind) {
    clearInterval(this.retries[kind]);
    // Back online, a rewarded one is loaded anyway.
    if (kind === 'reward' && !this.checkConnection()) return;
    this.retries[kind] = setInterval(() => {
      const { Paused, isAdPlaying } = this.shell.page;
      if (Paused || isAdPlaying || (kind === 'interstitial' && !this.checkConnection())) return;
      this.loadAd(kind);
    }, RETRY);
  }

  private onClose(kind: AdKind, answer: string) {
    this.shell.page.isAdPlaying = false;
    if (answer !== 'closed') return;
    this.canLoad[kind] = true;
    if (kind === 'interstitial') {
      this.game()?.callUnpause();
      this.shell.showBlackPatch(1);
    } else {
      this.shell.updateSound();
      setTimeout(() => this.loadAd('reward'), NEXT_REWARD);
    }
  }

  private onShowFailed(kind: AdKind, error: string) {
    this.shell.page.isAdPlaying = false;
    if (kind === 'interstitial') this.canLoad.interstitial = true;
    if (error === 'not initialised') this.initiatePlugin(kind);
    if (error === 'not loaded') this.load(kind);
  }
}
