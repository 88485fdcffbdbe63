import { start } from '../src/game/index.ts';
import { newPage, type Page, type Shell } from '../src/game/shell.ts';
import type { State } from '../src/game/state.ts';
import type { Clip } from '../src/stage/index.ts';

/** The game without a page: nothing is drawn, and sounds are only noted. */
export function startGame(state: Partial<Page> = {}) {
  const page: Page = { ...newPage(false), ...state };
  /** What sounds now; what was asked of the page. */
  const sounding = new Map<object, string>();
  const asked: string[] = [];
  const note =
    (what: string) =>
    (...details: unknown[]) =>
      void asked.push([what, ...details].join(' '));
  const shell: Shell = {
    page,
    playSound(id, loop) {
      const handle = { volume: 1, stop: () => sounding.delete(handle) };
      // Sounds that end by themselves count for the moment that they start in.
      if (loop) sounding.set(handle, id);
      else asked.push(id);
      return handle;
    },
    stopSound: (sound) => sound?.stop(),
    prepareMusic() {},
    preparePictures() {},
    whenReady: (then) => then(),
    mute: note('mute'),
    unmute: note('unmute'),
    hideMouse: note('hideMouse'),
    showMouse: note('showMouse'),
    showBlackPatch: note('showBlackPatch'),
    loadAd: note('loadAd'),
    showAd(kind) {
      asked.push(`showAd ${kind}`);
      if (kind === 'reward') game.levelupLockUnlock();
    },
    allBtnName() {},
  };
  page.welcomeMSC = shell.playSound('WelcomeSound', true);
  const game = start({} as CanvasRenderingContext2D, shell) as State;
  game.stage.draw = () => {};

  const child = (path: string) =>
    path
      .split('.')
      .reduce<Clip>((clip, name) => (clip as unknown as Record<string, Clip>)[name] as Clip, game as never);
  return {
    game,
    page,
    asked,
    child,
    sounds: () => [...sounding.values()].sort(),
    run(ticks: number) {
      for (let i = 0; i < ticks; i++) game.stage.tick();
    },
    /** Clicks a button, as the pointer would if nothing lay over it. */
    click(path: string) {
      const target = child(path);
      for (const event of ['onPress', 'onClick'] as const) {
        for (let clip: Clip | undefined = target; clip; clip = clip.parent) clip[event]?.({ x: 0, y: 0, target });
      }
    },
    screen: () =>
      (['youWin', 'levelUp', 'currentStep', 'tutorial', 'creditScreen', 'instruction', 'welcome'] as const).filter(
        (name) => game[name],
      ),
  };
}
