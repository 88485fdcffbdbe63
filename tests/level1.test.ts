import assert from 'node:assert/strict';
import { afterEach, mock, test } from 'node:test';
import { level1 } from '../src/game/level1/index.ts';
import type { Effect } from '../src/game/rules.ts';
import { Clip, type Definition } from '../src/stage/index.ts';
import { road } from './level1-road.ts';
import { startGame } from './playing.ts';

afterEach(() => {
  mock.restoreAll();
  mock.timers.reset();
});

function startLevel() {
  mock.timers.enable({ apis: ['setTimeout'] });
  const play = startGame();
  play.click('welcome.BtnPlay');
  play.run(8);
  play.click('tutorial.BtnStart');
  while (!play.game.currentStep) play.run(1);
  const { game, run } = play;
  const child = (name: string) => play.child(`currentStep.${name}`);
  const press = (name: string, on = name) => {
    mock.method(Clip.prototype, 'covers', function covers(this: Clip) {
      return this === child(on);
    });
    game.currentStep?.onPress?.({ x: 1, y: 1, target: child(name) });
  };
  const request = () =>
    ['hint', 'hintU']
      .filter((bubble) => child(bubble).currentLabel === 'canAct')
      .map((b) => child(`${b}.hint`).currentLabel)[0];
  /** Ticks until the step can be taken. */
  const wait = (isReady: () => boolean) => {
    for (let ticks = 0; ; ticks++) {
      if (isReady()) return ticks;
      assert.ok(ticks < 2000, 'the game stands still');
      run(1);
    }
  };
  return { ...play, child, press, request, wait };
}

for (const [random, first, drink] of [
  [0, 'doll', 'glass'],
  [0.99, 'magazine', 'bottle'],
] as const) {
  test(`level 1 can be played to its end, beginning with the ${first}`, () => {
    mock.method(Math, 'random', () => random);
    const { game, child, press, request, wait, sounds } = startLevel();
    let due = 35;
    for (const { asked, hand = 'empty', press: picked, drop, shows, sounds: loops = [], ticks } of road(first, drink)) {
      const name = asked ?? hand;
      const waited = wait(() => (asked ? request() === asked : child('hand').currentLabel === hand));
      assert.ok(Math.abs(waited - due) <= 2, `${name} came after ${waited} ticks, not ${due}`);
      assert.equal(child('hand').currentLabel, hand, name);
      press(picked[0]);
      if (drop) {
        const { dragObject } = game;
        assert.ok(dragObject, name);
        press(picked[0]);
        assert.equal(game.dragObject, dragObject, 'stays in the hand until it is put where it belongs');
        press(picked[0], drop[0]);
      }
      assert.deepEqual([game.dragObject, request(), child('hand').currentFrame], [null, undefined, 0], name);
      for (const [figure, state] of Object.entries(shows)) {
        const clip = child(figure);
        assert.equal(typeof state === 'string' ? clip.currentLabel : clip.currentFrame, state, `${name}: ${figure}`);
      }
      assert.deepEqual(sounds(), [...loops, 'IngameSound1'].sort(), name);
      due = ticks;
    }
    const waited = wait(() => game.levelUp !== null);
    assert.ok(Math.abs(waited - due) <= 2, `the panel came after ${waited} ticks, not ${due}`);
    assert.deepEqual(sounds(), ['IngameSound1']);
  });
}

test('whoever waits for an answer grows impatient step by step', () => {
  mock.method(Math, 'random', () => 0);
  const { game, child, request, wait, run, sounds, asked } = startLevel();
  const baby = child('baby1');
  const uncle = child('uncle1');
  const steps = (clip: Clip, from: string) => {
    clip.gotoAndStop(from);
    return [1, 2, 3, 4].map(() => {
      run(150);
      return clip.currentLabel;
    });
  };
  wait(() => request() === 'doll_h');
  run(5);
  assert.deepEqual(steps(baby, 'normal'), ['watch', 'tense', 'sob', 'tense']);
  assert.deepEqual(asked.slice(-3), ['WatchSound', 'TensedSound', 'TensedSound']);
  assert.deepEqual(steps(baby, 'normal_doll1'), ['tense_doll1', 'sob_doll1', 'tense_doll1', 'sob_doll1']);
  assert.deepEqual([sounds(), uncle.currentLabel], [['IngameSound1', 'SobSound'], 'normal']);

  game.posH1 = false;
  game.posH4 = true;
  assert.deepEqual(steps(child('baby4'), 'normal_hat'), ['watch_hat', 'tense_hat', 'sob_hat', 'tense_hat']);
  // Nothing is asked for while she waits for a press on the Go sign.
  child('hint').gotoAndStop(0);
  assert.deepEqual(steps(child('baby4'), 'normal_hat'), ['watch_hat', 'normal_hat', 'watch_hat', 'normal_hat']);

  game.isWaitingH = true;
  game.isWaitingU = false;
  run(5);
  assert.deepEqual(steps(uncle, 'normal_omlet'), Array(4).fill('tense_omlet'));
  assert.equal(child('baby4').currentLabel, 'normal_hat');
});

test('however a level is left, nothing of it is heard afterwards', () => {
  const { game, child, click, run, sounds } = startLevel();
  const loud: string[] = [];
  for (const { name } of level1.scene.layers) {
    if (!name || name === 'tractor') continue;
    for (const [label] of child(name).definition.labelled) {
      child(name).visible = true;
      child(name).gotoAndStop(label);
      run(30);
      if (sounds().length > 1) loud.push(label);
      game.levelupDone = true;
      run(1);
      click('levelUp.mc.BtnReplay');
      run(8);
      assert.deepEqual([sounds(), game.levelUp], [['IngameSound1'], null], `${name} ${label}`);
    }
  }
  assert.deepEqual(loud, ['talk', 'apple']);
});

test('every child, state and hint that the rules name exists', () => {
  const { scene, hints, picks, drops, endings, first } = level1;
  const part = (of: Definition, name: string) => of.layers.find((layer) => layer.name === name)?.content as Definition;
  const withNext = (effect: Effect): Effect[] => [effect, ...Object.values(effect.after ?? {}).flatMap(withNext)];
  const effects = [...picks, ...drops, first, ...Object.values(endings)].flatMap(withNext);
  const missing: string[] = [];
  const look = (name: string, state: string | number) => {
    const clip = part(scene, name);
    if (typeof state === 'string' ? clip.frameOf(state) === undefined : state >= clip.frames)
      missing.push(`${name} ${state}`);
  };
  for (const { go = {}, hand, askH, askU } of effects) {
    for (const [name, state] of Object.entries(go)) look(name, state as string);
    if (hand) look('hand', hand);
    if (askH && part(part(scene, 'hint'), 'hint').frameOf(askH) === undefined) missing.push(askH);
    if (askU && part(part(scene, 'hintU'), 'hint').frameOf(askU) === undefined) missing.push(askU);
  }
  for (const spot of Object.values(hints)) look('hand', spot as string);
  assert.deepEqual(missing, []);
});
