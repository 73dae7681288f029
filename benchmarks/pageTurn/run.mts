import { touch } from '../../e2e/harness/touch';
import { longestTask, median, report } from '../measure';
import { startApp } from '../startApp.mjs';

// How long turning pages holds up a slow phone while the edition is still arriving: npm run bench -- pageTurn
const ROUNDS = 3;
const TURNS = 6;
const SLOW_PROCESSOR = 4;
/** Nearly all of it is the browser's own: it hands photos over from the renderer, and copies a finished page for the screen. */
const ALLOWED = 130;

const app = await startApp();
const times: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  await app.desk('reset');
  await app.openToAll();
  // The last pages come after the turns.
  await app.desk('faults', { path: '/seite.pdf', delay: 1800 });
  const context = await app.browser.newContext({
    viewport: { width: 412, height: 915 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  await page.goto(app.address());
  await page.getByTestId('test_edition_item').click();
  await page.locator('[data-testid=test_pdf_page_2] canvas').first().waitFor({ state: 'attached', timeout: 60_000 });
  const client = await context.newCDPSession(page);
  await client.send('Emulation.setCPUThrottlingRate', { rate: SLOW_PROCESSOR });
  times.push(
    await longestTask(page, async () => {
      for (let turn = 0; turn < TURNS; turn++) {
        await touch(page, [[350, 450]], [[60, 450]]);
        await page.waitForTimeout(900);
      }
    }),
  );
  await context.close();
}
await app.stop();
report('milliseconds of the longest task while pages are turned', median(times), ALLOWED);
