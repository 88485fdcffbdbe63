import { CreditScreen } from '../clips/screens/credits.ts';
import { Instruction } from '../clips/screens/instruction.ts';
import { Levelup } from '../clips/screens/level-up.ts';
import { Welcome } from '../clips/screens/title.ts';
import { Tutorial } from '../clips/screens/tutorial.ts';
import { YouWin } from '../clips/screens/win.ts';
import type { Clip, Definition, Made } from '../stage/index.ts';
import { move, press } from './input.ts';
import { levels } from './levels.ts';
import { act, child, type Level } from './rules.ts';
import type { LinkBar } from './shell.ts';
import { decideMusic, LEVEL_MUSIC, playMusic, prepareMusic, setSound, silence, stopOtherMusic } from './sound.ts';
import { fresh, type Screens, type State } from './state.ts';

export function createWelcome(game: State): void {
  game.currentLevel = 1;
  game.welcome = change(game, Welcome, Tutorial, Instruction, CreditScreen);
  setSound(game);
  const { BtnPlay, BtnInstruction, BtnCredit, BtnSetting, BtnSound } = game.welcome;
  prepareMusic(game, 'ingame1MSC');
  beat(game, BtnPlay);
  BtnPlay.onClick = () => leave(game, BtnPlay, createLevelInstruction);
  BtnInstruction.onClick = () => leave(game, BtnInstruction, createInstruction);
  BtnCredit.onClick = () => leave(game, BtnCredit, createCreditScreen);
  BtnSound.onClick = () => {
    // The next screen has no switch to turn the sound on again.
    if (game.isLeaving) return;
    dip(game, BtnSound, () => {
      game.isSound = !game.isSound;
      setSound(game);
    });
  };

  const menu = [
    [BtnCredit, 352.55],
    [BtnInstruction, 289.95],
    [BtnSound, 226.4],
  ] as const;
  const toggle = () => {
    game.setting_open = !game.setting_open;
    for (const [button, y] of menu) {
      if (game.setting_open) {
        button.visible = true;
        game.tweens.to(button, { y }, 300, 'sineOut');
      } else {
        game.tweens.to(button, { y: BtnSetting.y }, 300, 'backIn', () => {
          button.visible = false;
        });
      }
    }
  };
  BtnSetting.onClick = () => {
    game.playSound('ClickSound');
    dip(game, BtnSetting);
    toggle();
  };
  game.welcome.onClick = ({ target }) => {
    if (game.setting_open && !target.name) toggle();
  };
}

function createInstruction(game: State): void {
  game.instruction = change(game, Instruction, Welcome);
  const { BtnBack } = game.instruction;
  BtnBack.onClick = () => leave(game, BtnBack, createWelcome);
}

function createCreditScreen(game: State): void {
  game.creditScreen = change(game, CreditScreen, Welcome);
  const { BtnBack } = game.creditScreen;
  BtnBack.onClick = () => leave(game, BtnBack, createWelcome);
}

function createLevelInstruction(game: State): void {
  game.tutorial = change(game, Tutorial, (levels[game.currentLevel - 1] as Level).scene);
  game.tutorial.gotoAndStop(game.currentLevel - 1);
  decideMusic(game);
  const { BtnStart } = game.tutorial;
  BtnStart.onClick = () => leave(game, BtnStart, startGame);
}

export function startGame(game: State): void {
  const level = levels[game.currentLevel - 1] as Level;
  game.level = level;
  const scene = change(game, level.scene, Levelup) as NonNullable<State['currentStep']>;
  game.currentStep = scene;
  game.canShow = true;
  for (const name of level.hidden) child(game, name).visible = false;
  for (const [name, effect] of Object.entries(level.endings)) Object.assign(game, { [name]: () => act(game, effect) });
  act(game, level.start);
  scene.onPress = (pointing) => press(game, pointing);
  game.stage.onMove = (x, y) => move(game, x, y);
  setTimeout(() => game.shell.loadAd('reward'), 10_000);
}

/** The level is over: a panel drops over its scene. */
export function showLevelUp(game: State): void {
  const { shell, tweens } = game;
  silence(game);
  game.showHand = false;
  child(game, 'bighand').visible = false;
  prepareMusic(game, LEVEL_MUSIC[game.currentLevel] ?? 'winMSC');
  shell.showMouse();
  game.levelUp = game.stage.add(Levelup);
  shell.preparePictures([game.level.scene, Levelup, Welcome, game.currentLevel < levels.length ? Tutorial : YouWin]);
  const { mc, alphaPatch } = game.levelUp;
  nameChildren(mc);
  tweens.to(mc, { y: 0 }, 1000, 'backOut');
  tweens.to(alphaPatch, { alpha: 0.5 }, 500, 'backOut');

  const { BtnNext, BtnReplay, BtnHome, lockMC } = mc;
  const next = () => {
    if (lockMC.currentLabel === 'lock') shell.showAd('reward');
    else leave(game, BtnNext, goOn, () => setTimeout(() => shell.loadAd('interstitial'), 5000));
  };
  BtnNext.onPress = next;
  lockMC.onPress = next;
  const replay = () => {
    decideMusic(game);
    startGame(game);
  };
  const goHome = () => {
    playMusic(game, 'welcomeMSC');
    createWelcome(game);
  };
  BtnReplay.onPress = () => leave(game, BtnReplay, replay, () => stopOtherMusic(game));
  BtnHome.onPress = () => leave(game, BtnHome, goHome, () => prepareMusic(game, 'welcomeMSC'));
}

function goOn(game: State): void {
  game.currentLevel++;
  if (game.currentLevel <= levels.length) createLevelInstruction(game);
  else createWinScreen(game);
}

function createWinScreen(game: State): void {
  playMusic(game, 'winMSC');
  prepareMusic(game, 'welcomeMSC');
  game.youWin = change(game, YouWin, Welcome);
  const { BtnPlayAgain } = game.youWin;
  // Off the stage for a while, so that nobody leaves before looking.
  BtnPlayAgain.x = 1000;
  game.tweens.to(BtnPlayAgain, { x: 1000 }, 1500, 'linear', () =>
    game.tweens.to(BtnPlayAgain, { x: 735 }, 300, 'backOut', () => {
      BtnPlayAgain.onClick = () => {
        playMusic(game, 'welcomeMSC');
        createWelcome(game);
        game.shell.showAd('interstitial');
      };
    }),
  );
}

/** Puts one screen in the place of all others; the play begins anew with it. `next` are those that it leads to. */
function change<D extends Definition>(game: State, definition: D, ...next: readonly Definition[]): Made<D> {
  for (const screen of [game.currentScreen, game.levelUp]) if (screen) game.stage.remove(screen);
  game.stage.onMove = undefined;
  silence(game);
  const shown: Screens = {
    welcome: null,
    instruction: null,
    creditScreen: null,
    tutorial: null,
    currentStep: null,
    levelUp: null,
    youWin: null,
    currentScreen: null,
  };
  Object.assign(game, shown, fresh(), { isLeaving: false });
  const screen = game.stage.add(definition);
  game.currentScreen = screen;
  game.shell.preparePictures([definition, ...next]);
  nameChildren(screen);
  game.shell.allBtnName(screen as unknown as LinkBar);
  setSound(game);
  return screen;
}

/** A press anywhere on a named child is a press on the child itself. */
function nameChildren(clip: Clip): void {
  for (const { name } of clip.definition.layers) {
    if (!name) continue;
    const named = (clip as unknown as Record<string, Clip>)[name] as Clip;
    named.name = name;
    named.mouseChildren = false;
  }
}

/** A button shrinks under the finger and springs back; then it acts. */
function dip(game: State, button: Clip, then?: () => void): void {
  game.tweens.to(button, { scaleX: 0.9, scaleY: 0.9 }, 100, 'linear', () =>
    game.tweens.to(button, { scaleX: 1, scaleY: 1 }, 100, 'backOut', then),
  );
}

/**
 * The first button that leads to another screen decides; those pressed while it springs back don't count. `meanwhile`
 * happens at the press.
 */
function leave(game: State, button: Clip, to: (game: State) => void, meanwhile?: () => void): void {
  if (game.isLeaving) return;
  game.isLeaving = true;
  game.playSound('ClickSound');
  meanwhile?.();
  dip(game, button, () => game.shell.whenReady(() => to(game)));
}

/** Draws the eye to a button, for as long as it is shown and not pressed. */
function beat(game: State, button: Clip): void {
  const to = (scale: number, then: () => void) =>
    game.tweens.to(button, { scaleX: scale, scaleY: scale }, 700, 'quadInOut', then);
  if (button.onStage) to(0.9, () => to(1, () => beat(game, button)));
}
