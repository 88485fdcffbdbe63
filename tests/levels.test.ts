import assert from 'node:assert/strict';
import { afterEach, mock, test } from 'node:test';
import { levels } from '../src/game/levels.ts';
import type { Effect } from '../src/game/rules.ts';
import type { Definition } from '../src/stage/index.ts';
import { startLevel } from './playing.ts';
import { roads } from './roads/index.ts';
import { type Step, setChance } from './roads/road.ts';

afterEach(() => {
  mock.restoreAll();
  mock.timers.reset();
});

/** For how many ticks the player looks on before each press. */
const PLAYERS = { quick: 0, slow: 500 };

for (const [player, dawdles] of Object.entries(PLAYERS))
  for (const road of roads) {
    test(`a ${player} player gets to the end of level ${road.level}: ${road.name}`, () => {
      setChance(road.draws);
      const { game, child, press, request, run, wait, sounds } = startLevel(road.level);
      const music = `IngameSound${road.level}`;
      const isReady = ({ asked, hand }: Step) =>
        asked ? request() === asked : !request() && child('hand').currentLabel === hand;
      let due = road.begins;
      // Who eats slowly is asked in another order.
      for (const left = new Set(road.steps); left.size; ) {
        const waited = wait(() => [...left].some(isReady));
        const step = [...left].find(isReady) as Step;
        const { asked, hand = 'empty', press: picked, drop, shows, sounds: loops = [], ticks } = step;
        const name = asked ?? hand;
        if (!dawdles) {
          assert.equal(step, [...left][0], name);
          assert.ok(Math.abs(waited - due) <= 2, `${name} came after ${waited} ticks, not ${due}`);
        }
        left.delete(step);
        run(dawdles);
        assert.equal(child('hand').currentLabel, hand, name);
        press(picked[0]);
        if (drop) {
          const { dragObject } = game;
          assert.ok(dragObject, name);
          press(picked[0]);
          run(dawdles);
          assert.equal(game.dragObject, dragObject, 'stays in the hand until it is put where it belongs');
          press(drop[0]);
        }
        assert.deepEqual([game.dragObject, request(), child('hand').currentFrame], [null, undefined, 0], name);
        for (const [figure, state] of Object.entries(shows)) {
          const clip = child(figure);
          assert.equal(typeof state === 'string' ? clip.currentLabel : clip.currentFrame, state, `${name}: ${figure}`);
        }
        assert.deepEqual(sounds(), [...loops, music].sort(), name);
        due = ticks;
      }
      const waited = wait(() => game.levelUp !== null);
      assert.ok(Math.abs(waited - due) <= 2, `the panel came after ${waited} ticks, not ${due}`);
      assert.deepEqual(sounds(), [music]);
    });
  }

test('however a level is left, nothing of it is heard afterwards', () => {
  let loud = 0;
  for (const [i, { scene }] of levels.entries()) {
    const { game, child, click, run, sounds } = startLevel(i + 1);
    const music = [`IngameSound${i + 1}`];
    for (const { name } of scene.layers) {
      // A tractor that drives off ends the level by itself.
      if (!name || name === 'tractor') continue;
      for (const [label] of child(name).definition.labelled) {
        child(name).visible = true;
        child(name).gotoAndStop(label);
        run(30);
        if (sounds().length > 1) loud++;
        game.levelupDone = true;
        run(1);
        click('levelUp.mc.BtnReplay');
        run(8);
        assert.deepEqual([sounds(), game.levelUp], [music, null], `${name} ${label}`);
      }
    }
    mock.timers.reset();
  }
  assert.ok(loud > 0, 'nothing could be heard at all');
});

test('every child, state and hint that the rules name exists', () => {
  const missing: string[] = [];
  for (const [i, level] of levels.entries()) {
    const find = (path: string, from = level.scene as Definition | undefined) =>
      path
        .split('.')
        .reduce((of, name) => of?.layers.find((layer) => layer.name === name)?.content as Definition | undefined, from);
    const look = (path: string, state: string | number = 0) => {
      const clip = find(path);
      if (!clip || (typeof state === 'string' ? clip.frameOf(state) === undefined : state >= clip.frames))
        missing.push(`level ${i + 1}: ${path} ${state}`);
    };
    const withNext = (effect: Effect): Effect[] => [effect, ...Object.values(effect.after ?? {}).flatMap(withNext)];
    const alone = Object.values(level.alone ?? {}).flatMap((next) => Object.values(next ?? {}));
    const effects = [
      level.start,
      level.first,
      ...level.picks,
      ...level.drops,
      ...Object.values(level.endings),
      ...alone,
    ];
    for (const effect of effects.flatMap(withNext)) {
      for (const path of [...(effect.hide ?? []), ...(effect.show ?? [])]) look(path);
      for (const [path, state] of Object.entries({ ...effect.go, ...effect.play })) look(path, state);
      if (effect.hand) look('hand', effect.hand);
      if (effect.askH) look(`${level.bubbles.H}.hint`, effect.askH);
      if (effect.askU) look(`${level.bubbles.U}.hint`, effect.askU);
    }
    for (const { on } of level.drops) look(on);
    for (const spot of Object.values(level.hints)) if (typeof spot === 'string') look('hand', spot);
    for (const [name, states] of Object.entries(level.alone ?? {}))
      for (const state of Object.keys(states ?? {})) look(name, state);
  }
  assert.deepEqual(missing, []);
});
