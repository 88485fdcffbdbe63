import assert from 'node:assert/strict';
import { beforeEach, mock, test } from 'node:test';
import { startGame } from './playing.ts';

beforeEach(() => {
  mock.timers.reset();
  mock.timers.enable({ apis: ['setTimeout'] });
});

/** Ticks until a pressed button has acted; until a panel or menu has come to rest. */
const ACTED = 8;
const AT_REST = 30;

type Play = ReturnType<typeof startGame>;

function click(play: Play, ...buttons: string[]) {
  for (const button of buttons) {
    play.click(button);
    play.run(ACTED);
  }
}

function finishLevel(play: Play) {
  play.game.levelupDone = true;
  play.run(AT_REST);
}

const toLevel = ['welcome.BtnPlay', 'tutorial.BtnStart'];
const panel = (button: string) => `levelUp.mc.Btn${button}`;

test('each button leads to its screen, with its music', () => {
  const ways: [path: string[], screen: string, music: string][] = [
    [[], 'welcome', 'WelcomeSound'],
    [['welcome.BtnInstruction'], 'instruction', 'WelcomeSound'],
    [['welcome.BtnInstruction', 'instruction.BtnBack'], 'welcome', 'WelcomeSound'],
    [['welcome.BtnCredit'], 'creditScreen', 'WelcomeSound'],
    [['welcome.BtnCredit', 'creditScreen.BtnBack'], 'welcome', 'WelcomeSound'],
    [['welcome.BtnPlay'], 'tutorial', 'IngameSound1'],
    [toLevel, 'currentStep', 'IngameSound1'],
  ];
  for (const [path, screen, music] of ways) {
    const play = startGame();
    click(play, ...path);
    assert.deepEqual([play.screen(), play.sounds()], [[screen], [music]], path.join());
    assert.equal(play.game.stage.screens.length, 1);
    // Nothing that moves on a screen may need a level in play.
    if (screen !== 'currentStep') play.run(3000);
  }
});

test('of two buttons pressed together the first one counts', () => {
  const pairs: [path: string[], together: string[], screen: string][] = [
    [[], ['welcome.BtnPlay', 'welcome.BtnCredit'], 'tutorial'],
    [[], ['welcome.BtnInstruction', 'welcome.BtnPlay'], 'instruction'],
    [toLevel, [panel('Replay'), panel('Home')], 'currentStep'],
    [toLevel, [panel('Home'), panel('Replay')], 'welcome'],
  ];
  for (const [path, together, screen] of pairs) {
    const play = startGame();
    click(play, ...path);
    if (path.length) finishLevel(play);
    for (const button of together) play.click(button);
    play.run(2 * ACTED);
    assert.deepEqual([play.screen(), play.sounds().length], [[screen], 1], together.join());
  }
});

test('after a level the panel is locked once, then leads on, again or home', () => {
  const play = startGame();
  click(play, ...toLevel);
  play.game.posH3 = true;
  finishLevel(play);
  const { game } = play;
  assert.deepEqual([play.screen(), game.levelUp?.mc.y], [['levelUp', 'currentStep'], 0]);
  click(play, panel('Replay'));
  assert.deepEqual(
    [play.screen(), game.currentLevel, game.levelupDone, game.posH3],
    [['currentStep'], 1, false, false],
  );

  finishLevel(play);
  click(play, panel('Next'));
  assert.deepEqual([play.screen().length, game.levelUp?.mc.lockMC.currentLabel], [2, 'unlock']);
  assert.ok(play.asked.includes('showAd reward'));
  click(play, panel('Next'));
  assert.deepEqual([play.screen(), game.tutorial?.currentFrame, play.sounds()], [['tutorial'], 1, ['IngameSound2']]);

  const home = startGame();
  click(home, ...toLevel);
  finishLevel(home);
  click(home, panel('Home'));
  assert.deepEqual([home.screen(), home.sounds(), home.game.currentLevel], [['welcome'], ['WelcomeSound'], 1]);
});

test('the win screen can be left only after a look at it', () => {
  const play = startGame();
  click(play, ...toLevel);
  play.game.currentLevel = 3;
  finishLevel(play);
  click(play, panel('Next'), panel('Next'));
  assert.deepEqual([play.screen(), play.sounds()], [['youWin'], ['WinSound']]);
  click(play, 'youWin.BtnPlayAgain');
  assert.deepEqual(play.screen(), ['youWin']);
  play.run(45);
  assert.equal(play.game.youWin?.BtnPlayAgain.x, 735);
  click(play, 'youWin.BtnPlayAgain');
  assert.deepEqual(
    [play.screen(), play.sounds(), play.asked.at(-1)],
    [['welcome'], ['WelcomeSound'], 'showAd interstitial'],
  );
});

test('the menu shows its buttons while it is open, however fast it is pressed', () => {
  const { game, click, run } = startGame();
  const { welcome } = game;
  assert.ok(welcome);
  const menu = [welcome.BtnCredit, welcome.BtnInstruction, welcome.BtnSound];
  const look = () => menu.map((button) => (button.visible ? Math.round(button.y) : 'hidden'));
  const open = [353, 290, 226];
  const closed = ['hidden', 'hidden', 'hidden'];
  const background = () => welcome.onClick?.({ x: 1, y: 1, target: welcome });
  const setting = () => click('welcome.BtnSetting');
  const cases: [presses: (() => void)[], after: unknown[]][] = [
    [[setting], open],
    [[background], closed],
    [[background], closed],
    [[setting], open],
    [[setting, () => run(2), setting], open],
    [[setting], closed],
  ];
  for (const [presses, after] of cases) {
    for (const press of presses) press();
    run(AT_REST);
    assert.deepEqual(look(), after);
  }
});

test('the sound switch silences all screens until it is pressed again', () => {
  const play = startGame();
  const faces = () => [play.game.welcome?.BtnSound.s1.visible, play.game.welcome?.BtnSound.s2.visible];
  assert.deepEqual([play.heard(), faces()], [true, [true, false]]);
  click(play, 'welcome.BtnSound');
  assert.deepEqual([play.heard(), faces()], [false, [false, true]]);
  click(play, 'welcome.BtnInstruction', 'instruction.BtnBack');
  assert.deepEqual([play.heard(), faces()], [false, [false, true]]);
  click(play, 'welcome.BtnSound');
  assert.deepEqual([play.heard(), faces()], [true, [true, false]]);
});

test('a pause covers a level in play, and only that', () => {
  const play = startGame();
  const { game, page, asked } = play;
  const covered = () => asked.splice(0).includes('showBlackPatch 2');
  game.callPause();
  assert.deepEqual([page.Paused, covered()], [false, false]);
  click(play, ...toLevel);
  game.callPause();
  assert.deepEqual([page.Paused, covered()], [true, true]);
  page.lockGame = 1;
  game.callUnpause();
  assert.deepEqual([page.Paused, play.heard()], [false, false], 'no sound under the hint to turn the screen');
  finishLevel(play);
  game.callPause();
  assert.deepEqual([page.Paused, covered()], [false, false]);
});
