/*
 * Tries the grid of the home screen under a reader's hands: turning the device, pulling down for a
 * new issue and moving between named pages. The first two tests use the newspaper's usual grid,
 * the last puts in its own before the app opens.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { breakpoints, everywhere, page as gridPage } from '../publisher/config/grids/frame';
import { setUpHarness } from './harness/app';
import { touch } from './harness/touch';

const harness = setUpHarness();

const home = (page: Page) => page.getByTestId('test_screen_grid').first();
const frontPage = (page: Page) => page.getByTestId('test_edition_item').first();

test('the home screen turns with the device and keeps what it shows', async (t) => {
  const page = await harness.open(t);
  await frontPage(page).waitFor();
  // Holds on to the element itself. A locator would search again after the turn and be content
  // with a new one.
  const cover = await home(page).getByTestId('test_edition_item').first().elementHandle();
  assert.ok(cover);
  await page.setViewportSize({ width: 915, height: 412 });
  // The same front page, not one made anew, as high as the other layout lets it be.
  await page.waitForFunction((element) => {
    const { height } = element.getBoundingClientRect();
    return element.isConnected && height > 0 && height <= window.innerHeight;
  }, cover);
});

test('a pull at the top asks for the latest issue', async (t) => {
  const page = await harness.open(t);
  await page.getByTestId('test_button_text_showCalendar').waitFor();
  // Lets the requests of the start pass, as one of them could otherwise be taken for the answer to
  // the pull.
  await page.waitForTimeout(1000);
  // Begins to listen before the gesture and is awaited after it, so a quick request isn't missed.
  const asked = page.waitForRequest(/\/epaper\/ausgaben/);
  await touch(page, [[120, 100]], [[130, 420]]);
  await asked;
});

test('pages turn under their names, in the order of the document', async (t) => {
  const pages = ['Politik', 'Sport', 'Kultur'].map((name) =>
    gridPage({ name, rows: 4 }, [
      { x: 0, y: 0, columns: 12, rows: 1, contentType: 'text', text: `Alles über ${name}` },
    ]),
  );
  const pageBar = { bar: { height: 40 }, active: { color: '#a00', fontSize: 16 }, inactive: { color: '#555' } };
  // Takes only the first grid that `everywhere` yields, as a frame; its empty page is then
  // replaced by the three above.
  const [variant] = everywhere(gridPage({ rows: 1 }, []));
  const grids = [{ ...variant, pages, pageBar }];
  await harness.desk('documents', { path: '/config/grids/heute.json', replace: { breakpoints, grids } });
  const page = await harness.open(t);
  // Other tabs of the app have the same role, so only those with the pages' names are kept.
  const tabs = page.getByRole('tab').filter({ hasText: /Politik|Sport|Kultur/ });
  await tabs.first().waitFor();
  assert.deepEqual(await tabs.allTextContents(), ['Politik', 'Sport', 'Kultur']);
  await tabs.nth(1).click();
  await page.waitForFunction(() => document.title.startsWith('Sport'));
  // From "Sport", a finger moving 300 pixels to the left leads to the next page, "Kultur". The
  // title is awaited first, because the attribute below is read just once.
  await touch(page, [[340, 500]], [[40, 500]]);
  await page.waitForFunction(() => document.title.startsWith('Kultur'));
  assert.equal(await tabs.nth(2).getAttribute('aria-selected'), 'true');
});
