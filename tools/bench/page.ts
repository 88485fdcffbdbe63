// Measures scenes of the game in the browser.
import { Level1 } from '../../src/clips/level1/scene.ts';
import { Welcome } from '../../src/clips/screens/title.ts';
import { type Definition, images, Stage } from '../../src/stage/index.ts';
import { type Asset, fetchFile, loadAll } from '../../src/stage/preload.ts';
import { standIn } from '../viewer/show.ts';

const scenes: Readonly<Record<string, Definition>> = { Welcome, Level1 };
const TICKS = 240;

/** The processor's time for a run, without the painting itself, which is the graphics chip's work on a phone. */
async function time(run: () => void) {
  await new Promise(requestAnimationFrame);
  const start = performance.now();
  run();
  return performance.now() - start;
}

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

async function loadPictures() {
  const { manifest } = (await (await fetchFile('manifest')).json()) as { manifest: Asset[] };
  const pictures = manifest.filter(({ src }) => src.startsWith('images/'));
  const load = async ({ src, id }: Asset) =>
    void images.set(id, await createImageBitmap(await (await fetchFile(src)).blob()));
  await loadAll(pictures, load, () => {});
}

export async function measure(name: string) {
  const definition = scenes[name] as Definition;
  await loadPictures();
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [1600, 960];
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  const stage = new Stage(context, standIn);
  stage.resize(2, 2);
  const made = await time(() => {
    stage.add(definition);
    stage.draw();
  });
  const ticking = () => time(() => stage.tick());
  // Every loop has turned over once by then, as in play.
  for (let i = 0; i < TICKS / 2; i++) stage.tick();
  const bare = record(context, () => stage.tick());
  const drawing = () =>
    time(() => {
      context.setTransform(1, 0, 0, 1, 0, 0);
      context.clearRect(0, 0, canvas.width, canvas.height);
      for (const draw of bare) draw();
    });
  // One after the other, so that both see the same machine.
  const [ticks, draws] = [[], []] as [number[], number[]];
  for (let i = 0; i < TICKS; i++) {
    ticks.push(await ticking());
    draws.push(await drawing());
  }
  const middle = (times: number[]) => times.sort((a, b) => a - b)[TICKS / 2] as number;
  return { made, tick: middle(ticks), bare: middle(draws), pictures: bare.length };
}

Object.assign(globalThis, { measure });
