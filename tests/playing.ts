import assert from 'node:assert/strict';
import { mock } from 'node:test';
import { start } from '../src/game/index.ts';
import { isHeard, newPage, type Page, type Shell } from '../src/game/shell.ts';
import type { State } from '../src/game/state.ts';
import { Clip } from '../src/stage/index.ts';

/** The game without a page: nothing is drawn, and sounds are only noted. */
export function startGame(state: Partial<Page> = {}) {
  const page: Page = { ...newPage(false), ...state };
  /** What sounds now; what was asked of the page. */
  const sounding = new Map<object, string>();
  const asked: string[] = [];
  let heard = true;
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
    updateSound() {
      heard = isHeard(page);
    },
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
    heard: () => heard,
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

/** A level that has just begun. Time passes only where the test says so. */
export function startLevel(level: number) {
  mock.timers.enable({ apis: ['setTimeout'] });
  const play = startGame();
  const { game, run } = play;
  game.currentLevel = level;
  play.click('welcome.BtnPlay');
  run(8);
  play.click('tutorial.BtnStart');
  while (!game.currentStep) run(1);
  const child = (name: string) => play.child(`currentStep.${name}`);
  return {
    ...play,
    child,
    /** Presses where nothing but the one child lies. */
    press(name: string) {
      const target = child(name);
      mock.method(Clip.prototype, 'covers', function covers(this: Clip) {
        return this === target;
      });
      game.currentStep?.onPress?.({ x: 1, y: 1, target });
    },
    /** What the open bubble asks for. */
    request: () =>
      Object.values(game.level.bubbles)
        .filter((bubble) => child(bubble).currentLabel === 'canAct')
        .map((bubble) => child(`${bubble}.hint`).currentLabel)[0],
    /** Ticks until it is so. */
    wait(isReady: () => boolean) {
      for (let ticks = 0; ; ticks++) {
        if (isReady()) return ticks;
        assert.ok(ticks < 2000, 'the game stands still');
        run(1);
      }
    },
  };
}
