import { Welcome } from '../clips/screens/title.ts';
import { start } from '../game/index.ts';
import { type Game, isHeard, newPage, type Shell } from '../game/shell.ts';
import { Gallery } from '../stage/gallery.ts';
import { listen } from '../stage/pointer.ts';
import { type Asset, loadAll, loadAsset, loadManifest } from '../stage/preload.ts';
import { SoundPlayer } from '../stage/sound.ts';
import { startTicker } from '../stage/ticker.ts';
import { Ads } from './ads.ts';
import { fit } from './fitting.ts';
import { checkOrientation, followApp, onTap } from './lifecycle.ts';
import { adPlugin, checkConnection, standInForApp, whenSettled } from './phone.ts';

/** How long the game waits for the advertisements to get ready before it starts without them. */
const PATIENCE = 5_000;

const element = (id: string) => document.getElementById(id) as HTMLElement;

/** iPads call themselves Macs, but no Mac has a touch screen. */
const isMobile = ({ userAgent, maxTouchPoints }: Navigator) =>
  /iphone|ipad|ipod|android/i.test(userAgent) || (userAgent.includes('Macintosh') && maxTouchPoints > 1);

/** Brings the page to life: waits for the app, loads everything, starts the game and keeps it fitted to the screen. */
export function init() {
  const canvas = element('canvas') as HTMLCanvasElement;
  const sounds = new SoundPlayer();
  const pictures = new Gallery();
  let game: Game | undefined;

  const page = newPage(isMobile(navigator));
  const shell: Shell & { sounds: SoundPlayer } = {
    page,
    sounds,
    playSound: (id, loop) => sounds.play(id, loop),
    stopSound: (sound) => sound?.stop(),
    preparePictures: (screens) => void pictures.prepare(screens),
    whenReady: (then) => pictures.whenReady(then),
    prepareMusic: (id) => void sounds.prepare(id),
    updateSound() {
      sounds.volume = isHeard(page) ? 1 : 0.0001;
    },
    hideMouse() {
      document.documentElement.style.cursor = 'none';
    },
    showMouse() {
      document.documentElement.style.cursor = 'default';
    },
    showBlackPatch(value) {
      element('blackpatch').classList.toggle('shown', value !== 1);
    },
    loadAd: (kind) => ads.loadAd(kind),
    showAd: (kind) => ads.showAd(kind),
    allBtnName(screen) {
      for (const name of ['BtnFacebook', 'BtnYouTube', 'BtnQZT', 'moreBtn', 'fullScreenBtn'] as const) {
        const button = screen[name];
        button.name = name;
        button.visible = name === 'BtnQZT';
        button.mouseEnabled = false;
      }
    },
  };
  const ads = new Ads(shell, adPlugin, checkConnection, loadAssets, () => game);

  async function loadAssets() {
    const load = async (asset: Asset, signal: AbortSignal) => {
      await loadAsset(pictures, sounds, asset, signal);
      if (asset.id === 'WelcomeSound') await sounds.prepare(asset.id);
    };
    const progress = (done: number) => {
      element('progress_count').textContent = `${Math.floor(done * 100)}%`;
    };
    await loadAll(await loadManifest(), load, progress, loadManifest);
    await pictures.prepare([Welcome]);
    play();
  }

  function play() {
    element('preloader_mirel').hidden = true;
    element('animation_container').hidden = false;
    page.welcomeMSC = shell.playSound('WelcomeSound', true);
    page.welcomeMSC.volume = 0.2;
    const playing = start(canvas.getContext('2d') as CanvasRenderingContext2D, shell);
    const { stage } = playing;
    game = playing;
    // Computers show the game smaller than phones do and have the time to draw it smoothly.
    if (!page.isMobile) stage.smoothing = 'medium';
    Object.assign(window, { game });

    const rescale = () => {
      const { x, y } = fit(innerWidth, innerHeight, page.isMobile);
      const ratio = devicePixelRatio || 1;
      const { style } = element('animation_container');
      style.width = `${800 * x}px`;
      style.height = `${480 * y}px`;
      canvas.width = Math.round(800 * x * ratio);
      canvas.height = Math.round(480 * y * ratio);
      stage.resize(x * ratio, y * ratio);
    };
    // Phones tell of a turn before the window has its new size.
    const onResize = () =>
      setTimeout(() => {
        rescale();
        const { clientWidth, clientHeight } = element('container');
        const isPortrait = clientHeight > clientWidth;
        element('portraitHint').hidden = !isPortrait;
        checkOrientation(shell, isPortrait);
      }, 100);
    rescale();
    onResize();
    addEventListener('resize', onResize);

    followApp(shell, playing);
    element('blackpatch').addEventListener('click', () => onTap(shell, playing));

    // Whoever touches the game sees no advertisement, even if the app forgot to tell of its end.
    canvas.addEventListener('pointerdown', () => {
      if (!page.isAdPlaying && page.active) return;
      page.isAdPlaying = false;
      page.active = true;
      shell.updateSound();
    });
    listen(canvas, stage);
    startTicker((now) => stage.tick(now));
  }

  addEventListener('contextmenu', (event) => event.preventDefault());
  document.addEventListener(
    'deviceready',
    () => {
      whenSettled(() => ads.initiatePlugin('kidozSDK'), 1000);
      document.addEventListener('online', () => ads.onOnline());
    },
    { once: true },
  );
  setTimeout(() => ads.stopWaiting(), PATIENCE);
  standInForApp();
}
