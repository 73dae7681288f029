import { chromium, type Page } from 'playwright-core';
import { servePages } from '../../e2e/pageView/servePages';
import { median, report } from '../measure';

// How long the reader waits for a page, against the PDF renderer alone: npm run bench -- pageView
const ROUNDS = 25;
/** Before the renderer begins, React sets up the pager and the page's view. A quiet machine shows 1.12. */
const ALLOWED_FIRST = 1.25;
const ALLOWED_NEXT = 0.1;
const firstFile = '1.pdf';
const files = [firstFile, '2.pdf'];

const server = await servePages();
const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: ['--no-sandbox'],
});
const context = await browser.newContext({ viewport: { width: 412, height: 915 }, deviceScaleFactor: 2 });

/** Does the work in a page of its own, as after a start. */
async function inNewPage(work: (page: Page) => Promise<number>): Promise<number> {
  const page = await context.newPage();
  await page.goto(server.address);
  await page.evaluate((names) => reader.store(names), files);
  const result = await work(page);
  await page.close();
  return result;
}

async function show(page: Page, names: string[]) {
  await page.evaluate((all) => reader.show(all.map((name) => ({ files: [name] }))), names);
  await page.waitForFunction((count) => reader.ready.length === count, names.length);
}

const bare = () => inNewPage((page) => page.evaluate((name) => reader.bare(name), firstFile));
const showFirst = () =>
  inNewPage(async (page) => {
    await show(page, [firstFile]);
    return page.evaluate(() => reader.ready[0]?.time ?? Number.NaN);
  });
const turn = () =>
  inNewPage(async (page) => {
    await show(page, files);
    return page.evaluate(() => reader.turnTo(1));
  });

const first: number[] = [];
const next: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  // One right after the other: a busy machine then slows all.
  const alone = await bare();
  first.push((await showFirst()) / alone);
  next.push((await turn()) / alone);
}
await browser.close();
server.stop();

report('first page against the renderer alone', median(first), ALLOWED_FIRST);
report('next page against the renderer alone', median(next), ALLOWED_NEXT);
