import type { Page } from 'playwright-core';

/** Presses the browser's back, which may only close a dialog. `page.goBack()` would wait for another address. */
export async function pressBack(page: Page): Promise<void> {
  const browser = await page.context().newCDPSession(page);
  const { currentIndex, entries } = await browser.send('Page.getNavigationHistory');
  const former = entries[currentIndex - 1];
  if (!former) throw new Error('There is nowhere to go back to.');
  await browser.send('Page.navigateToHistoryEntry', { entryId: former.id });
  await browser.detach();
}
