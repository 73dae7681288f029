import type { Page } from 'playwright-core';

/** Resolves when the browser has stored the whole app: from then on it starts without a network. */
export const whenKept = (page: Page): Promise<void> =>
  page.evaluate(async () => {
    for (const end = Date.now() + 60_000; Date.now() < end; ) {
      if (await caches.match('/')) return;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    throw new Error('The browser has not stored the whole app.');
  });
