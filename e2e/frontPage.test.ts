/*
 * Checks the start of the app from both ends: a first start must not fetch a document twice, and a
 * later one must show the front page at once from what is stored, even if the newspaper takes
 * seconds to answer.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setUpHarness } from './harness/app';
import { whenKept } from './harness/whenKept';

const harness = setUpHarness();

/**
 * Also pasted between single quotes into the script below, so it must not contain any itself.
 */
const COVER = '[data-testid=test_edition_item] img';

/** Notes what stands on the home screen in the frame in which it appears. */
const watchHomeScreen = `(() => {
  const look = () => {
    const cover = document.querySelector('${COVER}');
    if (document.querySelector('[data-testid=test_screen_grid]')) globalThis.firstPicture = cover?.complete === true;
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
})()`;

test('the first start gets no document twice', async (t) => {
  const page = await harness.open(t);
  await page.locator(COVER).first().waitFor();
  const requests = await harness.requests();
  const isDocument = /^\/(config|konto|epaper)\//;
  const documents = requests.filter(({ method, path }) => method === 'GET' && isDocument.test(path));
  // A path is a repetition where `indexOf` finds it earlier: in a, b, a the last one has index 2
  // but is found at 0.
  const paths = documents.map(({ path }) => path);
  assert.deepEqual(
    paths.filter((path, index) => paths.indexOf(path) !== index),
    [],
  );
});

test('the front page stands on the home screen from its first picture on, however slow the newspaper is', async (t) => {
  // Both pages need the same device, since the second start lives on what the first has stored.
  // `harness.open` would make a fresh one.
  const context = await harness.device(t);
  const page = await context.newPage();
  await page.goto(harness.address());
  await page.locator(COVER).first().waitFor();
  // By then everything has been stored.
  await whenKept(page);
  await page.close();

  await harness.desk('faults', { path: '^/(config|epaper|konto)/', delay: 5000 });
  const later = await context.newPage();
  // Must be set before `goto`, so that it is watching before the app draws anything.
  await later.addInitScript(watchHomeScreen);
  await later.goto(harness.address());
  await later.waitForFunction('globalThis.firstPicture !== undefined');
  assert.equal(await later.evaluate('globalThis.firstPicture'), true);
});
