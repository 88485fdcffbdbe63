// The clip viewer: any clip of the library, playing or standing at a frame.
import type { Definition } from '../../src/stage/index.ts';
import { startTicker } from '../../src/stage/ticker.ts';
import { library } from '../library.ts';
import { type Area, loadPictures, markOrigin, SCREEN, Show, union } from './show.ts';

const element = <T extends HTMLElement>(id: string) => document.getElementById(id) as T;
const list = element<HTMLSelectElement>('list');
const labels = element<HTMLSelectElement>('labels');
const at = element<HTMLInputElement>('at');
const zoom = element<HTMLInputElement>('zoom');
const isScreen = element<HTMLInputElement>('screen');
const filter = element<HTMLInputElement>('filter');

/**
 * Undefined until the first clip has loaded, so the handlers below have to allow for that.
 */
let show: Show | undefined;
let area: Area = SCREEN;
let playing = false;

/** What the clip covers over its whole length, so that the view stands still while it plays. */
function extent(definition: Definition) {
  // Takes at most 12 samples: 100 frames give a step of 9 and frames 0, 9 up to 99; 12 frames or
  // fewer are all measured. What shows only between samples can fall outside the area.
  const step = Math.ceil(definition.frames / 12);
  const frames = Array.from({ length: Math.ceil(definition.frames / step) }, (_, i) => i * step);
  const found = frames.flatMap((frame) => {
    const sample = new Show(definition);
    sample.go(String(frame));
    return sample.bounds() ?? [];
  });
  const { x, y, width, height } = union(found.length ? found : [{ x: -20, y: -20, width: 40, height: 40 }]);
  return { x: x - 10, y: y - 10, width: width + 20, height: height + 20 };
}

async function open(name: string) {
  const definition = library[name];
  if (!definition) return;
  location.hash = name;
  // extent measures drawn pixels, so pictures that arrived later would be missed.
  await loadPictures(definition);
  area = extent(definition);
  show = new Show(definition);
  element('view').replaceChildren(show.canvas);
  at.max = String(definition.frames - 1);
  labels.replaceChildren(
    new Option('labels', ''),
    ...definition.labelled.map(([label, frame]) => new Option(`${frame} ${label}`, String(frame))),
  );
  draw();
}

function draw() {
  if (!show) return;
  const view = isScreen.checked ? SCREEN : area;
  show.draw(view, Number(zoom.value));
  markOrigin(show.canvas.getContext('2d') as CanvasRenderingContext2D, view, Number(zoom.value));
  const { currentFrame, currentLabel } = show.clip;
  at.value = String(currentFrame);
  const label = currentLabel === undefined ? '' : `, "${currentLabel}"`;
  // The facts describe the clip's own area even in screen view, with the margin of 10 that extent
  // added on each side taken off again.
  const { x, y, width, height } = area;
  element('facts').textContent =
    `frame ${currentFrame} of ${show.definition.frames}${label}; covers about ${width - 20} by ${height - 20} from ${x + 10}, ${y + 10}`;
}

function goTo(frame: string) {
  // Otherwise the ticker would move the clip on from the frame just chosen.
  play(false);
  show?.go(frame);
  draw();
}

/**
 * Sets only the flag that the ticker reads and the button's text; the clip's own play() is called
 * by the click handlers.
 */
function play(on: boolean) {
  playing = on;
  element('play').textContent = on ? 'Stop' : 'Play';
}

function fillList() {
  const names = Object.keys(library).filter((name) => name.toLowerCase().includes(filter.value.toLowerCase()));
  list.replaceChildren(...names.map((name) => new Option(name, name)));
}

filter.oninput = fillList;
list.onchange = () => open(list.value);
at.oninput = () => goTo(at.value);
// The heading option has an empty value, so choosing it does nothing.
labels.onchange = () => labels.value && goTo(labels.value);
zoom.oninput = draw;
isScreen.oninput = draw;
element('play').onclick = () => {
  // goTo leaves the clip stopped by gotoAndStop, so it must be set playing again before ticks can
  // advance it.
  if (!playing) show?.clip.play();
  play(!playing);
};
element('step').onclick = () => {
  play(false);
  show?.clip.play();
  show?.tick();
  draw();
};
startTicker(() => {
  if (!playing) return;
  show?.tick();
  draw();
});
fillList();
const wanted = location.hash.slice(1) || list.options[0]?.value;
if (wanted) {
  // Setting the value from a script fires no change event, hence the explicit open.
  list.value = wanted;
  open(wanted);
}
