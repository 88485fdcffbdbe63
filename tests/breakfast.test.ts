import assert from 'node:assert/strict';
import { after, mock, test } from 'node:test';
import { startGame } from '../src/game/screens.ts';
import { update } from '../src/game/update.ts';
import { startLevel } from './playing.ts';

after(() => mock.reset());

/** The same numbers at every run. */
let seed = 1;
const random = () => {
  seed = (seed * 16807) % 2147483647;
  return seed / 2147483647;
};

/** Answers come quickly or after up to 17 seconds. */
const wait = () => (random() < 0.5 ? 400 : 60) * random();

/** What is given to whom, for how long it is eaten, and what the eater's clip then tells. */
const COURSES: Record<string, readonly [thing: string, eater: string, ticks: number, ending: string]> = {
  bun_u: ['plate', 'unclesit.hit', 240, 'bunDone'],
  spoon_u: ['spoonU', 'unclesit.hit', 197, 'soupUDone'],
  banana_h: ['banana', 'baby1.hit1', 169, 'bananaDone'],
  spoon_h: ['spoonH', 'baby1.hit1', 239, 'soupHDone'],
};

test('breakfast ends with the bottle after four courses, however long each answer takes', () => {
  mock.method(Math, 'random', random);
  const { game, child, press } = startLevel(3);
  const morning = () => {
    startGame(game);
    const bubbles = [child('hintH'), child('hintU')];
    const courses: string[] = [];
    const eating = new Map<string, number>();
    let patience = wait();
    for (let ticks = 0; ticks < 5000; ticks++) {
      update(game);
      for (const bubble of bubbles) bubble.advance();
      for (const [ending, left] of eating) {
        eating.set(ending, left - 1);
        if (left > 0) continue;
        eating.delete(ending);
        game[ending as 'bunDone']();
      }
      const open = bubbles.filter(({ currentLabel }) => currentLabel === 'canAct');
      assert.ok(open.length < 2, courses.join());
      const asked = open[0] && child(`${open[0].name}.hint`).currentLabel;
      if (!asked || --patience > 0) continue;
      patience = wait();
      if (asked === 'bottle_h') return courses;
      if (asked === 'machine_u') press('hitMachine');
      else {
        const [thing, eater, time, ending] = COURSES[asked] as (typeof COURSES)[string];
        press(thing);
        press(eater);
        assert.equal(game.dragObject, null, asked);
        courses.push(asked);
        eating.set(ending, time);
      }
    }
    return [...courses, 'and then nothing'];
  };
  const orders = new Set(Array.from({ length: 250 }, () => morning().join()));
  for (const order of orders) {
    assert.equal(order.split(',').sort().join(), 'banana_h,bun_u,spoon_h,spoon_u', order);
    assert.ok(order.indexOf('bun_u') < order.indexOf('spoon_u'), order);
  }
  assert.ok(orders.size > 6, [...orders].join('; '));
});
