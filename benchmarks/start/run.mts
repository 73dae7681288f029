import { createServer } from 'node:http';
import { createRequire } from 'node:module';
import type { AddressInfo } from 'node:net';
import { chromium, type Page } from 'playwright-core';
import { bundleParts } from '../../e2e/platform/bundle';
import { buildWeb } from '../../scripts/lib/buildWeb.mjs';
import { median, report } from '../measure';

// From the stored configuration to the home screen, against an empty page of the same framework: npm run bench -- start
const ROUNDS = 9;
const ALLOWED_RATIO = 2;

const build = await buildWeb({ ENABLE_TEST_IDS: 'true' });
if (build.code !== 0) throw new Error(build.output);
const files = await bundleParts({ page: 'benchmarks/start/page.tsx' }, { minify: true });
const server = createServer(({ url = '/' }, response) => {
  const file = files.get(url);
  response.writeHead(200, { 'Content-Type': file ? 'text/javascript' : 'text/html', 'Cache-Control': 'max-age=600' });
  response.end(file ?? '<!doctype html><div id="root"></div><script src="/page.js" defer></script>');
});
await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
const empty = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

// The newspaper looks for its files beside its own.
const { startPublisher }: typeof import('../../publisher/main') = createRequire(import.meta.url)(
  '../../publisher/main',
);
const publisher = await startPublisher({ port: 0, host: '127.0.0.1' });
const app = `http://tidegram.localhost:${publisher.ports.zarn}`;
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const context = await browser.newContext({ viewport: { width: 412, height: 915 }, isMobile: true, hasTouch: true });
context.setDefaultTimeout(60_000);

/** Milliseconds from the start of the page to the frame in which the element is there. */
async function timeToDraw(page: Page, address: string, testId: string): Promise<number> {
  await page.goto(address, { waitUntil: 'commit' });
  const selector = `[data-testid="${testId}"]`;
  const time = await page.waitForFunction((wanted) => document.querySelector(wanted) && performance.now(), selector);
  return Number(await time.jsonValue());
}

const page = await context.newPage();
const home = 'test_screen_grid';
await timeToDraw(page, app, home);
await page.waitForFunction(async () => (await caches.match('/')) !== undefined);
await page.waitForTimeout(2000);

const times: Record<'empty' | 'stored' | 'checked', number[]> = { empty: [], stored: [], checked: [] };
for (let round = 0; round < ROUNDS; round++) {
  times.empty.push(await timeToDraw(page, empty, 'drawn'));
  await context.setOffline(true);
  times.stored.push(await timeToDraw(page, app, home));
  await context.setOffline(false);
  times.checked.push(await timeToDraw(page, app, home));
  await page.waitForTimeout(300);
}
await browser.close();
await publisher.stop();
server.close();

const [base, stored, checked] = [median(times.empty), median(times.stored), median(times.checked)];
const ratio = stored / base;
console.log(`empty page: ${base.toFixed(0)} ms`);
console.log(`home screen from the stored configuration: ${stored.toFixed(0)} ms, ${ratio.toFixed(2)} times`);
console.log(`the same with the newspaper asked for news first: ${checked.toFixed(0)} ms`);
report('home screen against an empty page', ratio, ALLOWED_RATIO);
