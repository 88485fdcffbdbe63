import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { browserCommand } from '../tools/chromium.ts';
import { inProject } from '../tools/files.ts';
import { filesOf, startServer } from '../tools/server.ts';

/** Where many tests run at once the game takes minutes to start. */
const PATIENCE = 600_000;

/** A page of the built game, and what went wrong in it. */
export interface OpenPage {
  readonly page: Page;
  readonly errors: readonly string[];
}

export interface Site {
  readonly url: string;
  readonly browser: Browser;
  /** Opens the game, or another of the site's addresses, in a window of the stage's size unless told otherwise. */
  open(path?: string, options?: BrowserContextOptions): Promise<OpenPage>;
  close(): Promise<void>;
}

/** Serves the built game to a browser of its own, which may want a touch before it lets the game sound. */
export async function startSite(silent = false): Promise<Site> {
  const { path, args, env } = await browserCommand();
  const [browser, server] = await Promise.all([
    chromium.launch({
      timeout: PATIENCE,
      executablePath: path,
      args: args.map((arg) => (silent ? arg.replace('no-user-gesture', 'document-user-activation') : arg)),
      env,
    }),
    startServer(filesOf(process.env.GAME ?? inProject('dist'))),
  ]);
  return {
    url: server.url,
    browser,
    async open(path = '', options = {}) {
      const page = await browser.newPage({ viewport: { width: 800, height: 480 }, ...options });
      page.setDefaultTimeout(PATIENCE);
      // The loader of TypeScript marks inner functions with this; those that run in the page need it there.
      await page.addInitScript('globalThis.__name = (inner) => inner');
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
      page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
      await page.goto(server.url + path);
      return { page, errors };
    },
    async close() {
      server.close();
      await browser.close();
    },
  };
}
