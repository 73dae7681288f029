/*
 * Checks what the reader sees while data can't be had, and that the app goes on by itself once the
 * server answers properly. Each test breaks or replaces an answer, waits for the message, resets
 * the server and waits for the cover or page without reloading. The page list tests run once for
 * each backend, as each has its own paths.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import type { BackendKind } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { isStored } from './harness/isStored';

const harness = setUpHarness();

const todaysCover = (page: Page) => page.getByLabel('Birkenfurt, 15. Januar 2027').locator('img').first();

test('without a ticket the home screen says so, and goes on when the server is well again', async (t) => {
  await harness.desk('faults', { path: '/konto/ticket', status: 500 });
  const page = await harness.open(t);
  await page.getByText('Daten konnten nicht vom Server gelesen werden.').waitFor();
  await harness.desk('reset');
  // Nothing prompts the app after the reset, so the long limit leaves room for its own next
  // attempt.
  await todaysCover(page).waitFor({ timeout: 70_000 });
});

test('a newspaper without issues says so', async (t) => {
  await harness.desk('documents', { path: '/epaper/ausgaben', replace: '<newsstandeditions/>' });
  const page = await harness.open(t);
  // Screens lying beneath may hold the same text, and waiting on a locator with several matches
  // throws. It is looked up afresh at each use and so serves the second screen too.
  const reason = page.getByText('Diese Ausgabe ist nicht verfügbar').filter({ visible: true });
  // The count below doesn't wait, so the message has to be on show before a missing button means
  // anything.
  await reason.waitFor();
  // There is no day to tell, and nothing to choose from.
  assert.equal(await page.getByTestId('test_button_text_showCalendar').count(), 0);
  await page.getByTestId('test_bottom_tab_ausgaben').tap();
  await page.getByTestId('test_button_header_titelseiten').tap();
  await reason.waitFor();
  await page.goBack();
  await page.getByTestId('test_bottom_tab_heute').tap();
  await harness.desk('reset');
  await todaysCover(page).waitFor({ timeout: 70_000 });
});

// Each backend with a pattern for its page lists. Where a day is part of the path, [45] covers the
// 14th and the 15th.
for (const [backend, list] of [
  ['zarn', '/epaper/seiten'],
  ['hugo', '/hugo/editions/101/2027-01-1[45]'],
  ['fcms', '/fcms/ausgaben/2027011[45]101'],
] satisfies [BackendKind, string][]) {
  test(`the reader says that a page list does not come, and shows the pages as soon as it does (${backend})`, async (t) => {
    await harness.desk('faults', { path: list, status: 500 });
    // The link names the edition in words for one backend and by number for the other two.
    const edition = backend === 'zarn' ? 'birkenfurt' : '101';
    const page = await harness.open(t, { backend, path: `/reading/2027-01-14/${edition}` });
    await page.getByText('Daten konnten nicht vom Server gelesen werden.').last().waitFor();
    await harness.desk('reset');
    await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
  });

  test(`so does the reader of an edition that was removed from the device (${backend})`, async (t) => {
    const page = await harness.open(t, { backend });
    const stored = isStored(page);
    const removeButton = page.getByTestId('test_edition_remove');
    // The edition must be stored completely before it is removed, or a download still under way
    // could interfere.
    await stored;
    await removeButton.tap();
    await page.getByTestId('test_button_remove_yes').tap();
    await removeButton.waitFor({ state: 'detached' });
    // Set only now, because the first download needed the same list to succeed.
    await harness.desk('faults', { path: list, status: 500 });
    await page.getByTestId('test_edition_item').tap();
    // The message is looked for within the first page's place, where the canvas must later appear.
    const place = page.getByTestId('test_pdf_page_1');
    await place.getByText('Daten konnten nicht vom Server gelesen werden.').waitFor();
    await harness.desk('reset');
    await place.locator('canvas').waitFor();
  });
}
