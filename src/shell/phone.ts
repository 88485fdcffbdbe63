import type { AdKind } from '../game/shell.ts';

type Hear = (text: string) => void;

/** The app's advertisements. Every request is answered, sooner or later, by one of its two callbacks. */
export interface AdPlugin {
  initiate(name: string, answer: Hear, error: Hear): void;
  load(kind: AdKind, answer: Hear, error: Hear): void;
  show(kind: AdKind, answer: Hear, error: Hear): void;
}

/**
 * What the app puts into the page: `adPlugin` before the page's load event, and `device` once it knows the phone. It
 * tells the document of `deviceready`, `pause`, `resume` and `online`.
 */
declare global {
  interface Window {
    adPlugin?: AdPlugin;
    device?: object;
  }
  interface Navigator {
    readonly connection?: { readonly type?: string };
  }
}

const noAds: AdPlugin = {
  initiate: (_name, _answer, error) => error('Init SDK Errror'),
  load: (_kind, _answer, error) => error('not initialised'),
  show: (_kind, _answer, error) => error('not initialised'),
};

export const adPlugin = () => window.adPlugin ?? noAds;

export const checkConnection = () => navigator.connection?.type !== 'none';

/** Some phones tell of events before they are ready for what follows; they lack `device` then. */
export const whenSettled = (act: () => void, delay: number) =>
  setTimeout(act, window.adPlugin && !window.device ? delay : 0);

/** In a plain browser there is no app to tell when the page may start and when it goes out of sight. */
export function standInForApp() {
  if (window.adPlugin) return;
  const tell = (event: string) => document.dispatchEvent(new Event(event));
  document.addEventListener('visibilitychange', () => tell(document.hidden ? 'pause' : 'resume'));
  tell('deviceready');
}
