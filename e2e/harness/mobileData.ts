/*
 * Gives a page a made-up cellular connection before the app's own scripts run, and later turns it
 * into Wi-Fi. The second step needs the first, since it changes the object that the init script
 * put on `navigator`.
 */
import type { TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import type { Harness } from './app';

/** The app on a fresh device that has no Wi-Fi. */
export async function openOverMobileData(harness: Harness, t: TestContext): Promise<Page> {
  const context = await harness.device(t);
  await context.addInitScript(() => Object.defineProperty(navigator, 'connection', { value: { type: 'cellular' } }));
  const page = await context.newPage();
  await page.goto(harness.address());
  return page;
}

export const findWifi = (page: Page) =>
  page.evaluate(() => {
    Object.assign((navigator as Navigator & { connection: object }).connection, { type: 'wifi' });
    window.dispatchEvent(new Event('online'));
  });
