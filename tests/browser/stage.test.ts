import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { build } from 'esbuild';
import type { Page } from 'playwright-core';
import type * as Platform from '../../src/stage/index.ts';
import { inProject } from '../../tools/files.ts';
import { type Site, startSite } from '../browser.ts';

declare const stage: typeof Platform;

let site: Site;
let page: Page;
before(async () => {
  site = await startSite();
  ({ page } = await site.open('style.css'));
  const { outputFiles } = await build({
    entryPoints: [inProject('src/stage/index.ts')],
    bundle: true,
    write: false,
    globalName: 'stage',
  });
  await page.addScriptTag({ content: outputFiles[0]?.text ?? '' });
});
after(() => site.close());

test('whatever is drawn at all is hit, and a press goes to the frontmost clip that takes it', async () => {
  const found = await page.evaluate(() => {
    const { clip, place } = stage.words<unknown, never>({});
    const box = (x: number, fill: string) =>
      place(clip({ layers: [place(new stage.Shape([{ path: stage.rectangle(x, 0, 10, 10), fill }]))] }));
    const half = new stage.Mask(stage.rectangle(60, 0, 5, 10));
    const holder = clip({ layers: [box(40, '#000').as('inner')] });
    const context = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
    const screen = new stage.Stage(context, undefined).add(
      clip({
        layers: [
          box(0, 'rgba(0,0,0,0)').as('clear'),
          box(0, 'rgba(0,0,0,0.008)').as('faint'),
          box(20, '#000').as('deaf'),
          box(20, '#000').as('hidden'),
          box(20, '#000').as('behind'),
          place(holder).as('open'),
          place(holder, { x: 10 }).as('closed'),
          box(60, '#000').within(half).as('masked'),
          box(0, '#000').set(0, { x: 80, turn: 90 }).as('turned'),
          place(new stage.Shape([{ path: stage.rectangle(80, 0, 10, 10), fill: '#000' }], true)).as('unseen'),
        ],
      }),
    );
    screen.deaf.mouseEnabled = false;
    screen.hidden.visible = false;
    screen.closed.mouseChildren = false;
    const children = Object.entries(screen).filter(([, child]) => child instanceof stage.Clip);
    const names = new Map<unknown, string>(children.map(([name, child]) => [child, name]));
    names.set(screen.open.inner, 'inner');
    const at = (x: number) => names.get(screen.stage.at(x, 5)) ?? 'nothing';
    return {
      pressed: [5, 15, 25, 45, 55, 62, 67, 75, 85].map(at),
      covered: [screen.behind.covers(25, 5), screen.clear.covers(5, 5), screen.deaf.covers(25, 5)],
    };
  });
  assert.deepEqual(found, {
    pressed: ['faint', 'nothing', 'behind', 'inner', 'closed', 'masked', 'nothing', 'turned', 'unseen'],
    covered: [true, false, true],
  });
});

test('a cached child stays the picture taken at first, through its filters, and still moves and fades', async () => {
  const colours = await page.evaluate(() => {
    const { clip, place } = stage.words<unknown, never>({});
    const box = (fill: string) => new stage.Shape([{ path: stage.rectangle(0, 0, 10, 10), fill }]);
    const changing = clip({ frames: 2, layers: [place(box('#f00')).during([0, 0]), place(box('#00f')).during([1])] });
    const area = [-10, -10, 30, 30] as const;
    const layers = [
      place(changing, { x: 20 }).cached(area).to(1, { x: 60 }),
      place(changing, { x: 100 }).cached(area, stage.tint([0, 1, 1, 1], [0, 255, 0, 0])),
      place(changing, { x: 140 }).cached(area, stage.adjust({ saturation: -100 })),
      place(changing, { x: 180 }).cached(area, stage.blur(8)),
      place(changing, { x: 220 }).cached(area, stage.halo([0, 0, 255], 4, { strength: 4 })),
      place(changing, { x: 260 }),
    ];
    const context = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
    const screen = new stage.Stage(context, undefined);
    screen.add(clip({ frames: 2, layers }));
    screen.tick();
    const at = (x: number) => [...context.getImageData(x, 5, 1, 1).data];
    return { moved: [at(25), at(65)], filtered: [105, 145, 265].map(at), blurred: at(178), halo: [at(225), at(218)] };
  });
  const [grey] = colours.filtered[1] ?? [];
  assert.deepEqual(colours.moved, [
    [0, 0, 0, 0],
    [255, 0, 0, 255],
  ]);
  assert.deepEqual(colours.filtered, [
    [0, 255, 0, 255],
    [grey, grey, grey, 255],
    [0, 0, 255, 255],
  ]);
  const [red = 0, , , soft = 0] = colours.blurred;
  assert.ok(red > 250 && soft > 10 && soft < 200, `a soft edge without a dark rim: ${colours.blurred}`);
  const [inside, around = []] = colours.halo;
  assert.deepEqual(inside, [255, 0, 0, 255]);
  assert.ok((around[2] ?? 0) > 250 && (around[3] ?? 0) > 50, `light around it: ${around}`);
});

test('scenery kept as one picture looks as it did, also after the screen changes its size', async () => {
  const differences = await page.evaluate(async () => {
    const { clip, place } = stage.words<unknown, 'a' | 'b'>({ a: [60, 40], b: [40, 40] });
    for (const [id, colour] of [
      ['a', '#c60'],
      ['b', 'rgba(0,90,200,0.5)'],
    ] as const) {
      const picture = new OffscreenCanvas(120, 80);
      const context = picture.getContext('2d') as OffscreenCanvasRenderingContext2D;
      context.fillStyle = colour;
      context.fillRect(8, 8, 90, 60);
      stage.images.set(id, picture);
    }
    const context = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
    const screen = new stage.Stage(context, undefined);
    const moving = clip({ frames: 9, layers: [] });
    screen.add(
      clip({
        layers: [
          place('b', { x: 30, y: 9, turn: 20 }),
          place('a', { x: -7.3, y: 5 }),
          place(moving),
          place('a', { x: 90 }),
        ],
      }),
    );
    const pixels = () => context.getImageData(0, 0, 300, 150).data;
    return [1, 1.7].map((scale) => {
      screen.resize(scale, scale);
      const fresh = pixels();
      for (let i = 0; i < 20; i++) screen.tick();
      return pixels().reduce((most, value, i) => Math.max(most, Math.abs(value - (fresh[i] ?? 0))), 0);
    });
  });
  assert.ok(Math.max(...differences) <= 3, `pixels differ by up to ${differences}`);
});
