/*
 * Checks in a real browser which issue the home screen shows after a return to the app, after a
 * change of edition and after lists that fail or come late. Each test opens its own page with
 * `harness.open`, alters what the server delivers with `harness.desk`, and then waits for a cover
 * whose label names edition and day. Faults are set before an edition is chosen, so that the
 * choice runs into them. The loop registers its tests once for each backend; the last test needs
 * `hugo` alone.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { issueLists } from './harness/issueLists';
import { leaveAndReturn } from './harness/visibility';

const harness = setUpHarness();

/** The edition of the day, on the home screen. */
const issue = (page: Page, edition: string, day: string) =>
  page.getByTestId('test_edition_item').and(page.getByLabel(`${edition}, ${day}. Januar 2027`));

/**
 * `index` counts the buttons of the dialog from 0; the tests rely on 1 being Wellhafen and 2
 * Oberlauen. Waiting until the dialog is detached keeps the next gesture from landing on it.
 */
async function chooseEdition(page: Page, index: number): Promise<void> {
  await page.getByTestId('test_button_text_showEdition').tap();
  const choice = page.getByTestId('test_modal_editions');
  await choice.getByRole('button').nth(index).tap();
  await choice.waitFor({ state: 'detached' });
}

for (const backend of backendKinds) {
  test(`whoever returns in the morning finds the new issue (${backend})`, async (t) => {
    await harness.desk('withdraw');
    const page = await harness.open(t, { backend });
    await issue(page, 'Birkenfurt', '14').waitFor();
    await harness.desk('publish');
    await leaveAndReturn(page);
    await issue(page, 'Birkenfurt', '15').waitFor({ timeout: 10_000 });
  });

  test(`another edition begins with its newest issue and has its older ones (${backend})`, async (t) => {
    const page = await harness.open(t, { backend, size: 'tablet', path: '/pubday/2027-01-13' });
    await issue(page, 'Birkenfurt', '13').waitFor();
    await chooseEdition(page, 1);
    await issue(page, 'Wellhafen', '15').waitFor({ timeout: 10_000 });
    // Wheel events go to whatever lies under the pointer, so it has to stand over the list first.
    await page.mouse.move(250, 400);
    await page.mouse.wheel(0, 800);
    await page.getByLabel('Wellhafen, 13. Januar 2027').waitFor();
  });

  test(`an edition that was chosen in vain comes as soon as it can (${backend})`, async (t) => {
    const page = await harness.open(t, { backend });
    await issue(page, 'Birkenfurt', '15').waitFor();
    await harness.desk('faults', { path: issueLists[backend], status: 500 });
    await chooseEdition(page, 1);
    // The failure must have been seen before the reset below, or the test could pass without one.
    // For `zarn` no message is awaited.
    if (backend !== 'zarn') await page.getByText('Daten konnten nicht vom Server gelesen werden.').waitFor();
    await harness.desk('reset');
    await issue(page, 'Wellhafen', '15').waitFor();

    await goOffline(page);
    await chooseEdition(page, 2);
    if (backend !== 'zarn') await page.getByText('Keine Verbindung zur Morgenglocke').waitFor();
    // Nothing is tapped from here on: the return of the network alone has to bring the edition.
    await page.context().setOffline(false);
    await issue(page, 'Oberlauen', '15').waitFor();
  });
}

test('says that an edition loads for as long as its list is on the way', async (t) => {
  const page = await harness.open(t, { backend: 'hugo' });
  await issue(page, 'Birkenfurt', '15').waitFor();
  await harness.desk('faults', { path: issueLists.hugo, delay: 3000 });
  await chooseEdition(page, 1);
  await page.getByText('Die Ausgabe wird geladen …').waitFor();
  // `count()` doesn't wait, so this looks at the very moment when the loading text is up; the
  // delay of 3000 ms holds that moment open.
  assert.equal(await page.getByText('Diese Ausgabe ist nicht verfügbar').count(), 0);
  await issue(page, 'Wellhafen', '15').waitFor();
});
