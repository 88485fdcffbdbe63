import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Tweens } from '../src/stage/tweens.ts';

test('a press shrinks a button and lets it grow back beyond its size before it acts', () => {
  const tweens = new Tweens();
  const button = { scaleX: 1 };
  const seen: number[] = [];
  let acted = 0;
  tweens.to(button, { scaleX: 0.9 }, 100, 'linear', () =>
    tweens.to(button, { scaleX: 1 }, 100, 'backOut', () => acted++),
  );
  for (let now = 1000; now <= 1400; now += 25) {
    tweens.advance(now);
    seen.push(button.scaleX);
  }
  assert.deepEqual(
    seen.slice(0, 5).map((scale) => scale.toFixed(3)),
    ['1.000', '0.975', '0.950', '0.925', '0.900'],
  );
  assert.ok(Math.max(...seen.slice(5)) > 1);
  assert.equal(button.scaleX, 1);
  assert.equal(acted, 1);
});

test('a newer tween of the same property wins, and the older one never ends', () => {
  const tweens = new Tweens();
  const menu = { y: 400, x: 0 };
  let closed = false;
  tweens.to(menu, { y: 400, x: 10 }, 300, 'backIn');
  tweens.to(menu, { y: 0 }, 300, 'sineOut', () => {
    closed = true;
  });
  tweens.advance(0);
  tweens.advance(100);
  tweens.to(menu, { y: 200 }, 300, 'sineOut');
  for (const now of [200, 300, 600]) tweens.advance(now);
  assert.deepEqual({ ...menu, closed }, { y: 200, x: 10, closed: false });
});
