import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Game, Page, Shell } from '../src/game/shell.ts';
import { checkOrientation, onPause, onResume, onTap } from '../src/shell/lifecycle.ts';

/** A page in play, whose game pauses and goes on as the real one does. */
function setUp(state: Partial<Page>) {
  const page = { isSound: true, Paused: false, active: true, isAdPlaying: false, lockGame: null, ...state };
  const seen = { heard: page.isSound, covered: false };
  const shell = {
    page,
    playSound: () => ({ volume: 1, stop() {} }),
    mute: () => {
      seen.heard = false;
    },
    unmute: () => {
      seen.heard = true;
    },
    showBlackPatch: (value: 1 | 2) => {
      seen.covered = value === 2;
    },
  } as unknown as Shell;
  const game = {
    callPause() {
      page.Paused = true;
      shell.showBlackPatch(2);
    },
    callUnpause() {
      page.Paused = false;
      if (page.isSound && !page.isAdPlaying && !page.lockGame) shell.unmute();
    },
  } as Game;
  const events = {
    pause: () => onPause(shell, game),
    resume: () => onResume(shell),
    tap: () => onTap(shell, game),
    upright: () => checkOrientation(shell, true),
    flat: () => checkOrientation(shell, false),
    adCloses: () => {
      page.isAdPlaying = false;
    },
  };
  return { page, seen, events };
}

type Event = keyof ReturnType<typeof setUp>['events'];
const cases: [string, Partial<Page>, Event[], 'heard' | 'silent', 'covered' | 'open'][] = [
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
  ['away during an advertisement', { isAdPlaying: true }, ['pause', 'resume'], 'silent', 'open'],
  ['back after an advertisement', { isAdPlaying: true }, ['pause', 'adCloses', 'resume'], 'heard', 'open'],
  ['turned during an advertisement', { isAdPlaying: true }, ['upright', 'flat'], 'silent', 'open'],
];
for (const [name, state, happening, sound, cover] of cases) {
  test(name, () => {
    const { seen, events } = setUp(state);
    for (const event of happening) events[event]();
    assert.deepEqual(seen, { heard: sound === 'heard', covered: cover === 'covered' });
  });
}
