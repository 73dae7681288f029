/*
 * Backs web views with real browser pages, one for a tag. Whenever the screen changes, the pages
 * of vanished views are closed and new views get theirs. Messages from a page go to its view as
 * `topMessage` events, and `run` brings scripts the other way. All pages share one browser
 * context, so `close` ends them together.
 */
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Browser, Page } from 'playwright-core';
import { addBridge, phone } from '../../packed/packedFrame';
import type { Screen, View } from './screen';

const assets = pathToFileURL(join(import.meta.dirname, '../../../dist/android/')).href;
const NAME = 'ViewManagerAdapter_ExpoDomWebViewModule';

/** Gives each of Expo's web views on the screen a page in Chromium. */
export async function createWebViews(browser: Browser, screen: Screen) {
  const context = await browser.newContext(phone);
  const pages = new Map<number, Promise<Page>>();

  async function open({ tag, props }: View): Promise<Page> {
    const { uri } = props.source as { uri: string };
    const page = await context.newPage();
    await addBridge(page, String(props.injectedJavaScriptObject), (data) => {
      // Looked up at the time of the message, since React may have replaced the view by a newer
      // version since the page was opened. If the view is gone, the message is dropped.
      const view = [...screen.all()].find((shown) => shown.tag === tag);
      if (view) screen.send(view, 'topMessage', { title: '', url: uri, data });
    });
    await page.goto(uri.replace('file:///android_asset/', assets));
    return page;
  }

  screen.onChange(() => {
    const shown = new Map([...screen.all()].filter(({ name }) => name === NAME).map((view) => [view.tag, view]));
    for (const [tag, page] of pages) {
      if (shown.has(tag)) continue;
      pages.delete(tag);
      void page.then((opened) => opened.close());
    }
    // The promise is stored at once, before the page has loaded, so a further change of the screen
    // in the meantime doesn't open a second one.
    for (const [tag, view] of shown) if (!pages.has(tag)) pages.set(tag, open(view));
  });

  return {
    pages: () => Promise.all(pages.values()),
    close: () => context.close(),
    /** A script that finds no page is lost, as on the phone. */
    async run(tag: number, script: string) {
      const page = await pages.get(tag);
      await page?.evaluate(script).catch(() => undefined);
    },
  };
}

export type WebViews = Awaited<ReturnType<typeof createWebViews>>;
