import type { Page } from 'playwright-core';
import { whenKept } from './whenKept';

/** Takes the network from a device that has the whole app. Before that, a browser can neither start it nor open its reader. */
export async function goOffline(page: Page): Promise<void> {
  await whenKept(page);
  await page.context().setOffline(true);
}
