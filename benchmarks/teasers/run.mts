/*
 * Scrolls through a list of 50 teasers and one of 500 with the same wheel movements, and reports
 * the median ratio of their times. Each measurement replaces the grid document, opens a new page
 * in the shared context and answers the request for the list itself. One round before the counted
 * ones fills what the context keeps.
 */
import type { Page } from 'playwright-core';
import { breakpoints, everywhere, page } from '../../publisher/config/grids/frame';
import { cardTeaser } from '../../publisher/config/grids/teasers';
import { median, report, timeBusy } from '../measure';
import { startApp } from '../startApp.mjs';

// What scrolling costs in a long list of teasers, measured against a short one: npm run bench -- teasers
const FEW = 50;
const MANY = 500;
const ROUNDS = 5;
const STEPS = 90;
const ALLOWED = 1.2;

/**
 * The count in the query only gives each length an address of its own. How many teasers come is
 * decided by the route in measure.
 */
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

/**
 * The remainder lets all teasers share twenty pictures: number 43 shows river-3.
 */
const node = (index: number, origin: string) => `<node xmdId="${index}" name="Online"><channel name="Online">
<publication>2027-01-15T08:00:00</publication><Title>Meldung ${index} von der Brahle und ihren Ufern</Title>
<image url="${origin}/online/bild/river-${index % 20}-150"/></channel></node>`;
const document = (count: number, origin: string) =>
  `<nodes><count>${count}</count>${Array.from({ length: count }, (_, index) => node(index, origin)).join('')}</nodes>`;

async function scrollThrough(screen: Page): Promise<void> {
  // Wheel events go to whatever lies under the pointer, so it has to stand over the list first.
  await screen.mouse.move(200, 400);
  // 90 turns of 120 pixels ask for 10,800 pixels in both lists, so only their length differs.
  for (let step = 0; step < STEPS; step++) {
    await screen.mouse.wheel(0, 120);
    await screen.waitForTimeout(16);
  }
}

const app = await startApp();
const origin = app.address();
const context = await app.browser.newContext({ viewport: { width: 412, height: 915 } });

async function measure(count: number): Promise<number> {
  await app.desk('documents', { path: '/config/grids/heute.json', replace: list(count) });
  const screen = await context.newPage();
  // The route has to stand before the page is opened, or the first request for the list would pass
  // it by.
  await screen.route('**/online/viele.xml*', (route) =>
    route.fulfill({ contentType: 'application/xml', body: document(count, origin) }),
  );
  await screen.goto(origin);
  await screen.getByText('Meldung 1 von').first().waitFor();
  await screen.waitForTimeout(1500);
  const time = await timeBusy(screen, () => scrollThrough(screen));
  // The list takes rows far out of sight off the page. If the second teaser is still there, the
  // wheel moved nothing and the time would mean nothing.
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
await app.stop();
report(`scrolling through ${MANY} teasers, times that of ${FEW}`, median(ratios), ALLOWED);
