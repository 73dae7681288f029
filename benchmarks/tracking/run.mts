import type { Page } from 'playwright-core';
import { median, report, timeBusy } from '../measure';
import { startApp } from '../startApp.mjs';

// What three analytics services cost while one reads, one of them without an answer: npm run bench -- tracking
const ROUNDS = 5;
const ALLOWED = 1.2;
const PAGES = 20;

const app = await startApp();

/** Goes through the pages and back again at a reader's pace. */
async function read(page: Page): Promise<void> {
  for (let count = 0; count < PAGES; count++) {
    await page.keyboard.press(count < PAGES / 2 ? 'ArrowRight' : 'ArrowLeft');
    await page.waitForTimeout(700);
  }
}

/** Milliseconds for which reading keeps the main thread busy. */
async function run(isCounted: boolean): Promise<number> {
  await app.desk('reset');
  await app.openToAll();
  if (!isCounted) await app.desk('documents', { path: '/config/config.json', merge: { analytics: null } });
  await app.desk('faults', { path: '/messung/matomo', stall: true });
  const context = await app.browser.newContext({
    viewport: { width: 412, height: 915 },
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  await page.goto(app.address());
  await page.getByTestId('test_edition_remove').first().waitFor();
  await page.getByTestId('test_edition_item').first().tap();
  await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
  await page.waitForTimeout(3000);

  const time = await timeBusy(page, () => read(page));
  await context.close();
  return time;
}

// The first one has the pages drawn, which the newspaper keeps.
await run(false);
const plain: number[] = [];
const counted: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  plain.push(await run(false));
  counted.push(await run(true));
}
await app.stop();
console.log(`${PAGES} pages: ${median(plain).toFixed(0)} ms without analytics, ${median(counted).toFixed(0)} ms with`);
report('reading with analytics to reading without', median(counted) / median(plain), ALLOWED);
