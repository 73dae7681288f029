import type { Page } from 'playwright-core';

/** Resolves when the browser has stored the whole app: from then on it starts without a network. */
export const whenKept = (page: Page): Promise<void> =>
  page.evaluate(async () => {
    while (!(await caches.match('/'))) await new Promise((resolve) => setTimeout(resolve, 50));
  });
