import type { TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import type { AppOptions, Harness } from './app';
import { isStored } from './isStored';

/** Opens the first article of today's front page by its place there, once all articles are on the device. */
export async function openStoredArticle(harness: Harness, t: TestContext, options?: AppOptions): Promise<Page> {
  await harness.openToAll();
  const page = await harness.open(t, options);
  await isStored(page);
  await page.getByTestId('test_edition_item').first().tap();
  await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
  await page.touchscreen.tap(206, 400);
  await page.getByTestId('test_article_text').waitFor();
  await page.getByTestId('test_article_header').waitFor();
  return page;
}
