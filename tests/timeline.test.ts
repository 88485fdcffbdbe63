import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Clip, images, Mask, type Placing, Stage, words } from '../src/stage/index.ts';

const { clip, place } = words<string[], 'dot'>({ dot: [10, 10] });

/** A stage that notes where it draws its pictures, rounded to tenths. */
function stage(log: string[] = []) {
  let transform: number[] = [];
  let alpha = 1;
  const drawn: string[] = [];
  const context = {
    canvas: { width: 800, height: 480 },
    clearRect: () => drawn.splice(0),
    setTransform: (...matrix: number[]) => {
      transform = matrix;
    },
    drawImage: () => drawn.push([...transform, alpha].map((n) => Math.round(n * 10) / 10 + 0).join(' ')),
    set globalAlpha(value: number) {
      alpha = value;
    },
  };
  images.set('dot', {} as CanvasImageSource);
  const made = new Stage(context as unknown as CanvasRenderingContext2D, log);
  return Object.assign(made, {
    drawn,
    /** Ticks, and tells the x of every picture, back to front. */
    run(ticks: number) {
      for (let i = 0; i < ticks; i++) made.tick();
      return drawn.map((at) => Number(at.split(' ')[4]));
    },
  });
}

/** A clip whose frame can be read off where it draws: frame f draws at x = 10 f. */
const counter = (frames: number, scripts = {}) =>
  clip({ frames, layers: [place('dot').to(frames - 1, { x: 10 * (frames - 1) })], scripts });

test('a clip shows each frame for one tick and plays over and over until a script stops it', () => {
  const s = stage();
  s.add(counter(3));
  assert.deepEqual(
    [1, 2, 3, 4].map(() => s.run(1)[0]),
    [10, 20, 0, 10],
  );

  const stopping = stage();
  stopping.add(counter(5, { 2: (me: Clip) => me.stop() }));
  assert.deepEqual(stopping.run(5), [20]);
});

test('children run on their own clock, held, synched or once through', () => {
  const parent = clip({
    frames: 8,
    layers: [
      place(counter(3)).as('own').during([0, 4], [6]),
      place(counter(3), { held: 1 }).set(6, { held: 2 }),
      place(counter(3), { synched: 2 }),
      place(counter(3), { once: 1 }),
    ],
  });
  const s = stage();
  const me = s.add(parent);
  const own = () => me.own.currentFrame;
  const frames = [];
  for (let tick = 1; tick <= 9; tick++) {
    const xs = s.run(1);
    // Drawn back to front: once, synched, held, own.
    const [once, synched, held] = xs.map((x) => x / 10);
    frames.push([me.currentFrame, once, synched, held, own()]);
  }
  assert.deepEqual(frames, [
    [1, 2, 0, 1, 1],
    [2, 2, 1, 1, 2],
    [3, 2, 2, 1, 0],
    [4, 2, 0, 1, 1],
    [5, 2, 1, 1, 1], // off stage: stands
    [6, 2, 2, 2, 0], // back: starts afresh
    [7, 2, 0, 2, 1],
    [0, 1, 2, 1, 2], // stays across its parent's loop
    [1, 2, 0, 1, 0],
  ]);
  me.stop();
  s.run(1);
  assert.deepEqual([me.currentFrame, own()], [1, 1], 'only the child on its own clock goes on');
});

test('held and synched children run no scripts, those inside them play on', () => {
  const log: string[] = [];
  const say = (what: string) => (_: Clip, game: string[]) => void game.push(what);
  const inner = clip({ frames: 2, layers: [], scripts: { 1: say('inner') } });
  const holder = clip({ frames: 3, layers: [place(inner)], scripts: { 0: say('holder'), 1: say('holder') } });
  stage(log)
    .add(clip({ frames: 9, layers: [place(holder, { held: 1 }), place(holder, { synched: 0 })] }))
    .stage.tick();
  assert.deepEqual(log, ['inner', 'inner']);
});

test('off stage a clip stands still; hidden it plays and runs its scripts', () => {
  const log: string[] = [];
  const child = counter(9, { 2: (_: Clip, game: string[]) => void game.push('two') });
  const s = stage(log);
  const me = s.add(clip({ frames: 2, layers: [place(child).as('a').during([0, 0]), place(child).as('b')] }));
  me.gotoAndStop(1);
  me.b.visible = false;
  me.a.gotoAndStop(2);
  assert.deepEqual([s.run(3), me.a.currentFrame, me.b.currentFrame, log], [[], 2, 3, ['two']]);
});

test('poses move steadily, other things change at the end of a step', () => {
  const slow = (part: number) => part * part;
  const s = stage();
  s.add(
    clip({
      frames: 9,
      layers: [
        place('dot', { x: 100 }).to(4, { x: 140, alpha: 0.5 }).set(6, { x: 0 }),
        place('dot', { x: 5 }).to(4, { dx: 16 }, slow).back(8),
        place(counter(5), { x: 200, held: 0 }).to(4, { dx: 40, held: 3 }),
      ],
    }),
  );
  const at = Array.from({ length: 7 }, () => [...s.run(1)].reverse());
  assert.deepEqual(at, [
    [110, 6, 210],
    [120, 9, 220],
    [130, 14, 230],
    [140, 21, 270],
    [140, 17, 270],
    [0, 13, 270],
    [0, 9, 270],
  ]);
});

test('a move that ends where a wait begins arrives steadily, and the next one starts from there', () => {
  const s = stage();
  s.add(clip({ frames: 9, layers: [place('dot').to(2, { x: 20 }).wait(2).wait(4).to(6, { x: 40 })] }));
  assert.deepEqual(
    Array.from({ length: 6 }, () => s.run(1)[0]),
    [10, 20, 20, 20, 30, 40],
  );
});

test('going to a frame places its children and runs its script at once, and no script on the way', () => {
  const log: string[] = [];
  const say = (what: string) => (_: Clip, game: string[]) => void game.push(what);
  const child = clip({ layers: [], scripts: { 0: say('child') } });
  const s = stage(log);
  const me = s.add(
    clip({
      frames: 6,
      labels: { there: 4, twice: [1, 3] },
      layers: [place(child).as('late').during([4])],
      scripts: { 0: say('0'), 2: say('2'), 4: (clip, game) => game.push(`4 ${clip.currentLabel}`) },
    }),
  );
  log.length = 0;
  me.gotoAndStop('there');
  assert.deepEqual(log, ['child', '4 there']);
  me.gotoAndStop('there');
  me.gotoAndPlay('nowhere');
  me.gotoAndPlay(77);
  s.run(2);
  assert.deepEqual([log.length, me.currentFrame], [2, 4], 'nothing happens twice, nor on unknown frames');
  me.gotoAndStop('twice');
  assert.deepEqual([me.currentFrame, me.currentLabel], [3, 'twice']);
  me.gotoAndStop(0);
  assert.equal(me.currentLabel, undefined);
});

test('a child that a script brings on is seen on its first frame, and only the frame finally reached is drawn', () => {
  const s = stage();
  s.add(
    clip({
      frames: 6,
      layers: [place(counter(4), { x: 100 }).during([3]), place('dot', { x: 1 }).during([2, 2])],
      scripts: { 2: (me) => me.gotoAndStop(3) },
    }),
  );
  assert.deepEqual([s.run(2), s.run(1)], [[100], [110]]);
});

test('a child lies by its pivot, then grows, then turns or skews, then moves', () => {
  const cases: [Placing, string][] = [
    [{ x: 3, y: 4, scale: 2 }, '2 0 0 2 3 4 1'],
    [{ x: 3, turn: 90 }, '0 1 -1 0 3 0 1'],
    [{ pivot: [5, 5], scale: [2, 1], turn: 90 }, '0 2 -1 0 5 -10 1'],
    [{ mirror: true }, '-1 0 0 1 0 0 1'],
    [{ mirror: true, turn: 90 }, '0 -1 -1 0 0 0 1'],
    [{ flip: true, scale: 2 }, '2 0 0 -2 0 0 1'],
    [{ skew: [90, 0], scale: [1, 3] }, '1 0 -3 0 0 0 1'],
    [{ alpha: 0.5 }, '1 0 0 1 0 0 0.5'],
  ];
  for (const [how, expected] of cases) {
    const s = stage();
    s.add(clip({ layers: [place('dot', how)] }));
    s.run(1);
    assert.deepEqual(s.drawn, [expected], JSON.stringify(how));
  }
});

test('the game can move a child until its timeline gives it a new place', () => {
  const s = stage();
  const me = s.add(clip({ frames: 9, layers: [place(counter(1), { x: 5 }).as('a').set(4, { x: 50 })] }));
  me.a.x = 300;
  assert.deepEqual([s.run(3), s.run(1)], [[300], [50]]);
});

test('in a tick all clips move, then the update runs, then the stage is drawn', () => {
  const s = stage();
  const a = s.add(counter(9));
  const b = s.add(counter(9));
  const seen: unknown[] = [];
  s.onTick = () => {
    seen.push(a.currentFrame, b.currentFrame);
    a.gotoAndStop(5);
  };
  assert.deepEqual(
    [s.run(1), seen],
    [
      [50, 10],
      [1, 1],
    ],
  );
});

test('a mask can be all that changes from one frame to the next', () => {
  const bitten = new Mask(undefined).outline(1, 'M0 0H5V10H0Z').outline(2, undefined);
  const bun = clip({ frames: 3, layers: [place('dot').within(bitten)] });
  assert.deepEqual(
    [0, 1, 2].map((frame) => bun.at(frame).items[0]?.region?.outline),
    [undefined, 'M0 0H5V10H0Z', undefined],
  );
});
