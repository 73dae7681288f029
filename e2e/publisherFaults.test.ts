/*
 * Checks what the reader still gets when the publisher's configuration, list of papers or whole
 * server fails. The tests order a fault at the harness desk, start or reload the app, and wait for
 * the cover of a certain day as the sign that it works. Where the app is to live on its stored
 * copy, `whenKept` comes before the reload; without it there might be nothing to fall back on. A
 * `reset` at the desk mends the publisher again.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { leaveAndReturn } from './harness/visibility';
import { whenKept } from './harness/whenKept';

const harness = setUpHarness();

const CONFIG = '/config/config.json';
const TODAY = 15;
const isoDay = (day: number) => `2027-01-${String(day).padStart(2, '0')}`;

/**
 * Returns a function, so that the order is placed when a test calls it and not when the table is
 * built.
 */
const replaced = (replace: unknown) => () => harness.desk('documents', { path: CONFIG, replace });
/** What publishers have let become of their `config.json`. */
const faults: [name: string, order: () => Promise<void>][] = [
  ['an HTML page', replaced('<html>Wartung</html>')],
  ['a list', replaced([])],
  ['an empty object', replaced({})],
  ['a notice in JSON', replaced({ error: 'maintenance' })],
  ['half a document', replaced('{"tabbar": {"tabs": [')],
  ['an error', () => harness.desk('faults', { path: `^${CONFIG}`, status: 500 })],
  ['an answer without an end', () => harness.desk('faults', { path: `^${CONFIG}`, stall: true })],
];

const homeTab = (page: Page) => page.getByTestId('test_bottom_tab_heute');
/**
 * Waits for the picture inside the button, so an issue that is listed without its cover is not
 * enough.
 */
const cover = (page: Page, day: number) =>
  page
    .getByRole('button', { name: `Birkenfurt, ${day}. Januar 2027` })
    .locator('img')
    .first();

test('whatever comes in place of the stored configuration, the reader gets the day’s edition', async (t) => {
  // One issue appears after the other, each while the configuration is broken in another way. Sundays have none.
  const days = [8, 9, 11, 12, 13, 14, TODAY];
  for (const day of days) await harness.desk('withdraw', { day: isoDay(day) });
  const page = await harness.open(t);
  await cover(page, 7).waitFor();
  await whenKept(page);
  for (const [index, day] of days.entries()) {
    const [name, order] = faults[index] ?? [];
    t.diagnostic(`${name}`);
    // The configuration breaks before the issue appears, so the reload has to find the new day in
    // spite of it.
    await order?.();
    await harness.desk('publish', { day: isoDay(day) });
    await page.reload();
    await cover(page, day).waitFor();
  }
  await goOffline(page);
  await page.reload();
  await cover(page, TODAY).waitFor();
});

test('whatever comes on a first start, the app says what is missing, and goes on by itself', async (t) => {
  for (const [name, order] of faults) {
    t.diagnostic(name);
    await order();
    const page = await harness.open(t);
    // The answer without an end has to be given up by the app first, hence the long limit.
    await page.getByText('kann nicht geladen werden').waitFor({ timeout: 60_000 });
    // The page with the last fault stays open, to show that the app recovers after the reset
    // without a reload.
    if (order !== faults.at(-1)?.[1]) {
      await page.close();
      continue;
    }
    await harness.desk('reset');
    await cover(page, TODAY).waitFor({ timeout: 60_000 });
  }
});

test('a first start without the list of papers says so, and goes on by itself', async (t) => {
  await harness.desk('faults', { path: '^/konto/papers', status: 500 });
  const page = await harness.open(t);
  await page.getByText('Die Liste der Ausgaben ist gerade nicht zu bekommen.').waitFor();
  await harness.desk('reset');
  await cover(page, TODAY).waitFor();
});

test('a test page that the publisher has moved keeps nobody offline', async (t) => {
  await harness.desk('withdraw', { day: isoDay(TODAY) });
  // The configuration kept on the device names this address, which later answers 404. The fault's
  // pattern ends in `?alt`, so the test page without it can still be reached.
  const old = { reachability: { url: `${harness.address()}/cache-test-object.html?alt`, status: 200 } };
  await harness.desk('documents', { path: CONFIG, merge: old });
  const page = await harness.open(t);
  await cover(page, TODAY - 1).waitFor();
  await whenKept(page);
  await harness.desk('reset');
  // Ordered after the reset, which would otherwise take the fault away again.
  await harness.desk('faults', { path: 'html\\?alt$', status: 404 });
  await page.reload();
  // The device knows only the issue of the 14th, so the cover of the 15th proves that the app has
  // asked the network.
  await cover(page, TODAY).waitFor();
});

test('wrong entries cost only themselves, and are back when the publisher has mended them', async (t) => {
  const tab = { name: 'Heute', urlPath: 'heute', contentType: 'grid', url: 'grids/heute.json' };
  const merge = {
    icons: { name: 'wait' },
    customColors: 'red',
    gridscreens: [null, { name: 'LoginScreen', url: 'x.json' }, { name: 'hilfe', url: 'a.json' }, { name: 'hilfe' }],
    includeFiles: [null],
    notifications: 5,
    tabbar: { tabs: [null, tab, tab, { name: 'Neu', urlPath: 'neu', contentType: 'unknown' }] },
  };
  await harness.desk('documents', { path: CONFIG, merge });
  const page = await harness.open(t);
  await cover(page, TODAY).waitFor();
  await page.getByTestId('test_bottom_tab_neu').tap();
  await homeTab(page).tap();

  await harness.desk('reset');
  await leaveAndReturn(page);
  // This tab is not in the broken list, so it can only come from the mended configuration, here
  // without a reload.
  await page.getByTestId('test_bottom_tab_ausgaben').waitFor();
  await cover(page, TODAY).waitFor();
});

test('with everything stored, a server that answers nothing holds the start up for a second', async (t) => {
  const page = await harness.open(t);
  await cover(page, TODAY).waitFor();
  await whenKept(page);
  await page.reload();
  await cover(page, TODAY).waitFor();

  // Stalls all paths except those that begin with a listed word, and the bare `/`, which the `$`
  // lets through. The app itself still loads, while `/config/config.json` hangs.
  await harness.desk('faults', { path: '^/(?!cache-test|$|_expo|assets|sw|pdfjs)', stall: true });
  const started = Date.now();
  await page.reload();
  await homeTab(page).waitFor();
  const waited = Date.now() - started;
  t.diagnostic(`home screen after ${waited} ms`);
  // Without the limit it takes more than half a minute; the rest is the start itself on a busy machine.
  assert.ok(waited < 12_000);
  await cover(page, TODAY).waitFor();
});

test('a change that comes after the start moves nothing under the reader’s finger', async (t) => {
  const page = await harness.open(t);
  await cover(page, TODAY).waitFor();
  await whenKept(page);
  await harness.desk('documents', { path: CONFIG, merge: { tabbar: { showLabel: false } } });
  await harness.desk('faults', { path: `^${CONFIG}`, method: 'GET', delay: 3000 });
  await page.reload();
  const label = homeTab(page).getByText('Heute');
  await label.waitFor();
  // A touch that lasts over several steps needs the protocol, because a tap would lift the finger
  // at once.
  const session = await page.context().newCDPSession(page);
  // Beside the cover, which a long press would open.
  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 5, y: 300 }] });
  // Longer than the delay of three seconds, so the change has time to arrive while the finger is
  // down. It may show only after the finger is lifted.
  await page.waitForTimeout(5000);
  assert.equal(await label.isVisible(), true);
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await label.waitFor({ state: 'detached' });
});
