// Measures scenes of the game in the browser.
import { Welcome } from '../../src/clips/screens/title.ts';
import { levels } from '../../src/game/levels.ts';
import { Gallery } from '../../src/stage/gallery.ts';
import { type Definition, Stage } from '../../src/stage/index.ts';
import { type Asset, loadAll, loadManifest } from '../../src/stage/preload.ts';
import { standIn } from '../viewer/show.ts';

/** The title, then the levels. */
const scenes = [Welcome, ...levels.map(({ scene }) => scene)];
const TICKS = 120;

/** Milliseconds of a run, with or without the painting, which is the graphics chip's work on a phone. */
async function time(run: () => void, context?: CanvasRenderingContext2D) {
  await new Promise(requestAnimationFrame);
  const start = performance.now();
  run();
  context?.getImageData(0, 0, 1, 1);
  return performance.now() - start;
}

const mean = (times: readonly number[]) => times.reduce((sum, one) => sum + one, 0) / times.length;

/** Notes every picture drawn in a tick, to draw the same again with nothing to work out. */
function record(context: CanvasRenderingContext2D, tick: () => void) {
  type Drawn = [matrix: DOMMatrix, alpha: number, picture: Parameters<CanvasDrawImage['drawImage']>];
  const drawn: Drawn[] = [];
  context.drawImage = (...picture: unknown[]) =>
    void drawn.push([context.getTransform(), context.globalAlpha, picture as Drawn[2]]);
  tick();
  Reflect.deleteProperty(context, 'drawImage');
  return drawn.map(([{ a, b, c, d, e, f }, alpha, picture]) => () => {
    context.setTransform(a, b, c, d, e, f);
    context.globalAlpha = alpha;
    context.drawImage(...picture);
  });
}

async function loadPictures(definition: Definition) {
  const gallery = new Gallery();
  const pictures = (await loadManifest()).filter(({ src }) => src.startsWith('images/'));
  const load = async ({ src, id }: Asset) => gallery.add(id, await (await fetch(src)).blob());
  await loadAll(pictures, load, () => {});
  await gallery.prepare([definition]);
}

/** Nothing if there is no such scene. */
export async function measure(scene: number) {
  const definition = scenes[scene];
  if (!definition) return undefined;
  await loadPictures(definition);
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [1600, 960];
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  const stage = new Stage(context, standIn);
  stage.resize(2, 2);
  const made = await time(() => {
    stage.add(definition);
    stage.draw();
  });
  // Every loop has turned over once by then, as in play.
  for (let i = 0; i < TICKS; i++) stage.tick();
  const bare = record(context, () => stage.tick());
  const draw = () => {
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, canvas.width, canvas.height);
    for (const picture of bare) picture();
  };
  /** A tick and the bare drawing in turn, so that both see the same machine. */
  const compare = async (painted?: CanvasRenderingContext2D) => {
    const [ticks, draws] = [[], []] as [number[], number[]];
    for (let i = 0; i < TICKS; i++) {
      ticks.push(await time(() => stage.tick(), painted));
      draws.push(await time(draw, painted));
    }
    return { tick: mean(ticks), bare: mean(draws) };
  };
  // Reading the canvas moves it away from the graphics chip for good, so that comes last.
  const script = await compare();
  return { made, pictures: bare.length, script, painted: await compare(context) };
}

Object.assign(globalThis, { measure });
