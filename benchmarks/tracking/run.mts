import { createRequire } from 'node:module';
import { chromium, type Page } from 'playwright-core';
import { buildWeb } from '../../scripts/lib/buildWeb.mjs';
import { median, report } from '../measure';

// What three analytics services cost while one reads, one of them without an answer: npm run bench -- tracking
const ROUNDS = 5;
const ALLOWED = 1.2;
const PAGES = 20;

const build = await buildWeb({ ENABLE_TEST_IDS: 'true' });
if (build.code !== 0) throw new Error(build.output);
// The newspaper looks for its files beside its own.
const { startPublisher }: typeof import('../../publisher/main') = createRequire(import.meta.url)(
  '../../publisher/main',
);
const publisher = await startPublisher({ port: 0, host: '127.0.0.1' });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });

async function desk(task: string, order: object): Promise<void> {
  const answer = await fetch(`http://127.0.0.1:${publisher.ports.zarn}/_desk/${task}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(order),
  });
  if (!answer.ok) throw new Error(await answer.text());
}

/** Goes through the pages and back again at a reader's pace. */
async function read(page: Page): Promise<void> {
  for (let count = 0; count < PAGES; count++) {
    await page.keyboard.press(count < PAGES / 2 ? 'ArrowRight' : 'ArrowLeft');
    await page.waitForTimeout(700);
  }
}

/** Milliseconds for which reading keeps the main thread busy. */
async function run(isCounted: boolean): Promise<number> {
  await desk('reset', {});
  const merge = {
    previewOptions: { pageCount: 99, showArticle: true },
    globalPurchase: { interstitials: null },
    ...(!isCounted && { analytics: null }),
  };
  await desk('documents', { path: '/config/config.json', merge });
  await desk('faults', { path: '/messung/matomo', stall: true });
  const context = await browser.newContext({ viewport: { width: 412, height: 915 }, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  await page.goto(`http://tidegram.localhost:${publisher.ports.zarn}`);
  await page.getByTestId('test_edition_remove').first().waitFor();
  await page.getByTestId('test_edition_item').first().tap();
  await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
  await page.waitForTimeout(3000);

  const client = await context.newCDPSession(page);
  await client.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busy = async () => {
    const { metrics } = await client.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000;
  };
  const before = await busy();
  await read(page);
  const time = (await busy()) - before;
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
await browser.close();
await publisher.stop();
console.log(`${PAGES} pages: ${median(plain).toFixed(0)} ms without analytics, ${median(counted).toFixed(0)} ms with`);
report('reading with analytics to reading without', median(counted) / median(plain), ALLOWED);
