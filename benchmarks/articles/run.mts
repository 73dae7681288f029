import type { BrowserContextOptions, CDPSession, ConsoleMessage, Page } from 'playwright-core';
import { openScreen } from '../../e2e/harness/openScreen';
import { median, report } from '../measure';
import { startApp } from '../startApp.mjs';

// Articles against each other: the next one against the first, a long one against a short one, and the memory after many.
// npm run bench -- articles
const ROUNDS = 3;
const phone: BrowserContextOptions = {
  viewport: { width: 412, height: 915 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
};
const today = '2027-01-15';

const app = await startApp(today);
const origin = app.address();

const SHOWN = '[data-testid=test_article_text]';

/** Milliseconds from the end of a touch to the article that it opens. */
async function timeTouch(page: Page, x: number, y: number): Promise<number> {
  // The touch could overtake a listener that nobody has waited for.
  await page.evaluate((selector) => {
    const opening = new Promise<number>((resolve) => {
      const watch = async () => {
        const begin = performance.now();
        while (!document.querySelector(selector) && performance.now() - begin < 30_000) {
          await new Promise(requestAnimationFrame);
        }
        resolve(performance.now() - begin);
      };
      addEventListener('touchend', () => void watch(), { once: true, capture: true });
    });
    Object.assign(window, { opening });
  }, SHOWN);
  await page.touchscreen.tap(x, y);
  return page.evaluate(() => (window as unknown as { opening: Promise<number> }).opening);
}

/** Milliseconds from a press on "next" to the next article. */
const timeTurn = (page: Page) =>
  page.evaluate(async (selector) => {
    const before = document.querySelector(selector);
    const begin = performance.now();
    before?.querySelector<HTMLElement>('[data-testid=test_article_nav_next]')?.click();
    for (;;) {
      await new Promise(requestAnimationFrame);
      const shown = document.querySelector(selector);
      if (shown && shown !== before) return performance.now() - begin;
      if (performance.now() - begin > 30_000) throw new Error('There is no next article.');
    }
  }, SHOWN);

/** Milliseconds from a link that arrives in the open app to its article. */
const timeLink = (page: Page, path: string) =>
  page.evaluate(
    async ([selector = '', link = '']) => {
      const before = document.querySelector(selector);
      const begin = performance.now();
      const channel = new BroadcastChannel('tidegram-links');
      channel.postMessage({ link, id: link });
      for (;;) {
        await new Promise(requestAnimationFrame);
        const shown = document.querySelector(selector);
        if (performance.now() - begin > 30_000) throw new Error(`No article at ${link}`);
        if (!shown || shown === before) continue;
        channel.close();
        return performance.now() - begin;
      }
    },
    [SHOWN, origin + path],
  );

async function usedMemory(session: CDPSession): Promise<number> {
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize;
}

/** Articles of the same kind but for their length. */
async function writeArticles(length: number, first: number): Promise<string[]> {
  const paragraph = `<p>${'Der Fluss trat in der Nacht über das Ufer und zog sich am Morgen zurück. '.repeat(6)}</p>`;
  const story = paragraph.repeat(Math.ceil(length / paragraph.length));
  const ids = Array.from({ length: ROUNDS }, (_, round) => `20270115102${String(first + round).padStart(3, '0')}`);
  for (const id of ids) {
    const replace = `<channel name="Online"><element name="title">${id}</element><element name="body">${story}</element></channel>`;
    await app.desk('documents', { path: `/epaper/artikel/${id}.xml`, replace });
  }
  return ids;
}

await app.openToAll();
const context = await app.browser.newContext(phone);
// The compiler gives functions their names with a helper that pages lack.
await context.addInitScript('globalThis.__name = (value) => value');
await context.clock.setSystemTime(new Date(`${today}T09:00:00+01:00`));
const page = await context.newPage();
await page.goto(origin);
const isStored = (line: ConsoleMessage) => line.text().includes(`Finished for: ${today}`);
await page.waitForEvent('console', { predicate: isStored, timeout: 120_000 });

const ratios: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  await page.goto(origin);
  await page.getByTestId('test_edition_item').first().tap();
  await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
  await page.waitForTimeout(2000);
  const first = await timeTouch(page, 206, 400);
  await page.waitForTimeout(2000);
  const next = await timeTurn(page);
  console.log(`first article: ${first.toFixed(0)} ms, next: ${next.toFixed(0)} ms`);
  ratios.push(next / first);
}

// All of the day, begun so that the very long one is near neither of the two that count.
const articleList = Array.from({ length: 50 }, (_, index) => {
  const number = ((index + 11) % 50) + 1;
  return { uuid: `20270115101${String(number).padStart(3, '0')}`, pubday: today };
});
await page.goto(origin);
await page.getByTestId('test_edition_item').first().waitFor();
await openScreen(page, 'ArticleScreen', { uuid: articleList[0]?.uuid, articleList, channel: 'Online', pubday: today });
await page.locator(SHOWN).waitFor();
const session = await context.newCDPSession(page);
const memory: number[] = [];
for (let count = 2; count <= 50; count++) {
  await page.waitForTimeout(500);
  await timeTurn(page);
  if (count !== 10 && count !== 50) continue;
  await page.waitForTimeout(3000);
  memory.push(await usedMemory(session));
}
const [early = Number.NaN, late = Number.NaN] = memory;
console.log(`memory: ${memory.map((size) => `${(size / 1e6).toFixed(1)} MB`).join(', ')}`);

const [short, long] = [await writeArticles(4000, 1), await writeArticles(40_000, 11)];
const lengths: number[] = [];
for (const [round, id] of short.entries()) {
  const quick = await timeLink(page, `/article/${id}`);
  await page.waitForTimeout(1000);
  const slow = await timeLink(page, `/article/${long[round]}`);
  await page.waitForTimeout(1000);
  console.log(`4,000 characters: ${quick.toFixed(0)} ms, 40,000: ${slow.toFixed(0)} ms`);
  lengths.push(slow / quick);
}
await app.stop();

// It shows 0.09, and 0.19 when all articles are drawn anew.
report('next article against the first', median(ratios), 0.13);
report('article of 40,000 characters against one of 4,000', median(lengths), 10);
report('memory after 50 articles against that after 10', late / early, 1.3);
