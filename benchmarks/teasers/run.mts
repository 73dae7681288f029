import { createRequire } from 'node:module';
import { type CDPSession, chromium, type Page } from 'playwright-core';
import { breakpoints, everywhere, page } from '../../publisher/config/grids/frame';
import { cardTeaser } from '../../publisher/config/grids/teasers';
import { buildWeb } from '../../scripts/lib/buildWeb.mjs';
import { median, report } from '../measure';

// What scrolling costs in a long list of teasers, measured against a short one: npm run bench -- teasers
const FEW = 50;
const MANY = 500;
const ROUNDS = 5;
const STEPS = 90;
const ALLOWED = 1.2;

const list = (count: number) => ({
  breakpoints,
  grids: everywhere(
    page({ rows: 1 }, [
      {
        ...{ x: 0, y: 0, columns: 12, rows: 1 },
        contentType: 'articleList',
        articleListConfig: { url: `/online/viele.xml?${count}`, space: 10, layout: { contentBox: cardTeaser } },
      },
    ]),
  ),
});

const node = (index: number, origin: string) => `<node xmdId="${index}" name="Online"><channel name="Online">
<publication>2027-01-15T08:00:00</publication><Title>Meldung ${index} von der Brahle und ihren Ufern</Title>
<image url="${origin}/online/bild/river-${index % 20}-150"/></channel></node>`;
const document = (count: number, origin: string) =>
  `<nodes><count>${count}</count>${Array.from({ length: count }, (_, index) => node(index, origin)).join('')}</nodes>`;

/** Seconds that the page's own thread was busy so far. */
async function busyTime(client: CDPSession): Promise<number> {
  const { metrics } = await client.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN;
}

async function scrollThrough(screen: Page): Promise<void> {
  await screen.mouse.move(200, 400);
  for (let step = 0; step < STEPS; step++) {
    await screen.mouse.wheel(0, 120);
    await screen.waitForTimeout(16);
  }
}

const build = await buildWeb({ ENABLE_TEST_IDS: 'true' });
if (build.code !== 0) throw new Error(build.output);
// The newspaper looks for its files beside its own.
const { startPublisher }: typeof import('../../publisher/main') = createRequire(import.meta.url)(
  '../../publisher/main',
);
const publisher = await startPublisher({ port: 0, host: '127.0.0.1' });
const origin = `http://tidegram.localhost:${publisher.ports.zarn}`;
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
const headers = { 'Content-Type': 'application/json' };

async function measure(count: number): Promise<number> {
  const body = JSON.stringify({ path: '/config/grids/heute.json', replace: list(count) });
  await fetch(`http://127.0.0.1:${publisher.ports.zarn}/_desk/documents`, { method: 'POST', headers, body });
  const screen = await context.newPage();
  await screen.route('**/online/viele.xml*', (route) =>
    route.fulfill({ contentType: 'application/xml', body: document(count, origin) }),
  );
  await screen.goto(origin);
  await screen.getByText('Meldung 1 von').first().waitFor();
  await screen.waitForTimeout(1500);
  const client = await context.newCDPSession(screen);
  await client.send('Performance.enable');
  const before = await busyTime(client);
  await scrollThrough(screen);
  const time = (await busyTime(client)) - before;
  if ((await screen.getByText('Meldung 1 von').count()) > 0) throw new Error('The list has not scrolled.');
  await screen.close();
  return time;
}

// The first round fetches the pictures.
await measure(FEW);
const ratios: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  const few = await measure(FEW);
  ratios.push((await measure(MANY)) / few);
}
await browser.close();
await publisher.stop();
report(`scrolling through ${MANY} teasers, times that of ${FEW}`, median(ratios), ALLOWED);
