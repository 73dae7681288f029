import type { Page } from 'playwright-core';

export const setVisible = (page: Page, state: 'visible' | 'hidden') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** On a busy computer the page has seen what went before, which it may not have after the same time outside. */
export const waitInPage = (page: Page, time: number) =>
  page.evaluate((pause) => new Promise((done) => setTimeout(done, pause)), time);

/** The reader looks at another app for a moment. */
export async function leaveAndReturn(page: Page): Promise<void> {
  for (const state of ['hidden', 'visible'] as const) {
    await setVisible(page, state);
    await waitInPage(page, 300);
  }
}
