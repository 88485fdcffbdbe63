import assert from 'node:assert/strict';
import { test } from 'node:test';
import { bodyBabyeatingapple } from '../src/clips/level1/baby-sofa-meals.ts';
import { bodyBabyeatingbanana, bodyBabysoupeating } from '../src/clips/level3/baby-meals.ts';
import { Stage } from '../src/stage/index.ts';

test('Mirel is heard while she eats, and no longer when she has eaten', () => {
  for (const [meal, ending] of [
    [bodyBabyeatingapple, 'appleDone1'],
    [bodyBabyeatingbanana, 'bananaDone'],
    [bodyBabysoupeating, 'soupHDone'],
  ] as const) {
    const sounding = new Set<string>();
    const heard: boolean[] = [];
    let eaten = false;
    const game = {
      loopCnt1: 0,
      playSound: (sound: string) => sounding.add(sound),
      stopSound: (sound: string) => sounding.delete(sound),
      [ending]: () => {
        eaten = true;
      },
    };
    const mirel = new Stage({} as CanvasRenderingContext2D, game).add(meal);
    for (let tick = 0; tick < 300 && !eaten; tick++) {
      mirel.advance();
      heard.push(sounding.size > 0);
    }
    assert.ok(eaten, ending);
    assert.equal(heard.pop(), false, ending);
    // Three bites or spoonfuls, with a pause after each.
    assert.equal(heard.filter((loud, i) => loud && !heard[i - 1]).length, 3, ending);
  }
});
