import assert from 'node:assert/strict';
import { afterEach, mock, test } from 'node:test';
import type { Page } from '../src/game/shell.ts';
import { checkOrientation, followApp, onTap } from '../src/shell/lifecycle.ts';
import { startGame, startLevel } from './playing.ts';

afterEach(() => mock.timers.reset());

/** The game in an app that tells of events a little before it is ready for what follows. */
function inApp({ game, heard, asked }: ReturnType<typeof startGame>) {
  const { shell } = game;
  const app = new EventTarget();
  Object.assign(globalThis, { document: app, window: { adPlugin: {} } });
  followApp(shell, game);
  return {
    look: () => ({
      heard: heard(),
      covered: asked.findLast((what) => what.startsWith('showBlackPatch')) === 'showBlackPatch 2',
    }),
    events: {
      pause: () => app.dispatchEvent(new Event('pause')),
      /** Comes back and goes again at once. */
      peep: () => app.dispatchEvent(new Event('resume')) && app.dispatchEvent(new Event('pause')),
      resume: () => app.dispatchEvent(new Event('resume')),
      tap: () => onTap(shell, game),
      upright: () => checkOrientation(shell, true),
      flat: () => checkOrientation(shell, false),
      adCloses() {
        game.isAdPlaying = false;
        game.callUnpause();
      },
    },
  };
}

type Happening = keyof ReturnType<typeof inApp>['events'];
const cases: [string, Partial<Page>, Happening[], 'heard' | 'silent', 'covered' | 'open'][] = [
  ['a pause covers the game', {}, ['pause'], 'silent', 'covered'],
  ['coming back does not end the pause', {}, ['pause', 'resume'], 'silent', 'covered'],
  ['a tap ends the pause', {}, ['pause', 'resume', 'tap'], 'heard', 'open'],
  ['a tap with sound off', { isSound: false }, ['pause', 'resume', 'tap'], 'silent', 'open'],
  ['upright', {}, ['upright'], 'silent', 'open'],
  ['upright and back', {}, ['upright', 'upright', 'flat'], 'heard', 'open'],
  ['upright and back with sound off', { isSound: false }, ['upright', 'flat'], 'silent', 'open'],
  ['turned while paused', {}, ['pause', 'resume', 'upright'], 'silent', 'open'],
  ['turned and back while paused', {}, ['pause', 'resume', 'upright', 'flat'], 'silent', 'covered'],
  ['away and back while upright', {}, ['upright', 'pause', 'resume'], 'silent', 'open'],
  ['turned back while away', {}, ['upright', 'pause', 'flat'], 'silent', 'open'],
  ['turned back while away, then back', {}, ['upright', 'pause', 'flat', 'resume'], 'heard', 'open'],
  ['back only for a moment, while upright', {}, ['upright', 'pause', 'peep', 'flat'], 'silent', 'open'],
  ['away during an advertisement', { isAdPlaying: true }, ['pause', 'resume'], 'silent', 'open'],
  ['an advertisement that closes while away', { isAdPlaying: true }, ['pause', 'adCloses'], 'silent', 'open'],
  ['back after an advertisement', { isAdPlaying: true }, ['pause', 'adCloses', 'resume'], 'heard', 'open'],
  ['turned during an advertisement', { isAdPlaying: true }, ['upright', 'flat'], 'silent', 'open'],
];
for (const [name, state, happening, sound, cover] of cases) {
  test(name, () => {
    const play = startLevel(1);
    const { look, events } = inApp(play);
    Object.assign(play.game, state);
    for (const event of happening) {
      events[event]();
      mock.timers.tick(600);
    }
    assert.deepEqual(look(), { heard: sound === 'heard', covered: cover === 'covered' });
  });
}

test('a screen that opens after the app was left makes no sound until it is back', () => {
  mock.timers.enable({ apis: ['setTimeout'] });
  const play = startGame();
  const { look, events } = inApp(play);
  play.click('welcome.BtnPlay');
  events.pause();
  play.run(8);
  assert.deepEqual([play.screen(), look().heard], [['tutorial'], false]);
  events.resume();
  mock.timers.tick(500);
  assert.equal(look().heard, true);
});
