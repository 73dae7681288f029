/*
 * Checks when the app asks for consent, what it remembers and whether the question can be avoided.
 * The tests change the messages document at the newspaper's desk, then start, reload or return to
 * the app so that it reads the document again. The app's tabs serve as the sign that the reader
 * has got past the dialog.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { setUpHarness } from './harness/app';
import { openScreen } from './harness/openScreen';
import { leaveAndReturn } from './harness/visibility';

const harness = setUpHarness();

/**
 * Merges into the document, so fields that are not named keep their values until the desk is
 * reset.
 */
const change = (merge: object) => harness.desk('documents', { path: '/config/messages.json', merge });
const dialog = (page: Page) => page.getByTestId('test_screen_consent');
const tabs = (page: Page) => page.getByRole('tab').first();
/**
 * Gives the states in the order of the document, so the position in the array matters.
 */
const switches = (page: Page) =>
  page.getByRole('switch').evaluateAll((all) => all.map((one) => one instanceof HTMLInputElement && one.checked));

test('asks once, keeps the choices, and asks again for a new version', async (t) => {
  await change({ version: 3, startupRequest: { enabled: true } });
  const page = await harness.open(t);
  await dialog(page).getByText('Ihre Daten, Ihre Wahl').waitFor();
  assert.deepEqual(await switches(page), [false, true]);
  // Turns the first switch on: [false, true] becomes [true, true], which is what the next version
  // has to start from.
  await page.getByRole('switch', { name: 'Prospekte der Geschäfte' }).click();
  await page.getByTestId('test_button_consent_submit').click();
  await tabs(page).waitFor();

  await page.waitForTimeout(1500); // until the answer is stored
  await page.reload();
  await tabs(page).waitFor();
  // `count()` doesn't wait, so this means something only after the tabs have appeared.
  assert.equal(await dialog(page).count(), 0);

  // Only the version changes; `enabled` is still true from the first merge.
  await change({ version: 4 });
  await page.reload();
  await dialog(page).waitFor();
  assert.deepEqual(await switches(page), [true, true]);
  // Leaves [true, false], yet the button for accepting everything must override it: the settings
  // show [true, true] afterwards.
  await page.getByRole('switch', { name: 'Karten in Artikeln' }).click();
  await page.getByTestId('test_button_consent_submitall').click();
  await tabs(page).waitFor();

  await openScreen(page, 'ConsentBannerSettingsScreen', { titleConfig: { text: 'Datenschutz' } });
  await dialog(page).waitFor();
  assert.deepEqual(await switches(page), [true, true]);
  assert.equal(await page.getByTestId('test_button_consent_submit').count(), 0);
});

test('the page of a consent platform asks, and keeps nobody out who can’t load it', async (t) => {
  await change({ version: 1, startupRequest: { enabled: true, type: 'traffective', domain: 'morgenglocke.example' } });
  await harness.desk('faults', { path: '/einwilligung/cmp.js', status: 503 });
  const page = await harness.open(t);
  // With the platform's script failing, this button is the way into the app. It doesn't count as
  // an answer, as the reload further down asks again.
  await page.getByTestId('test_button_consent_later').click();
  await tabs(page).waitFor();

  // The reset lifts the fault but also undoes the changed document, so the same change is made
  // once more.
  await harness.desk('reset');
  await change({ version: 1, startupRequest: { enabled: true, type: 'traffective', domain: 'morgenglocke.example' } });
  await page.reload();
  const platform = dialog(page).frameLocator('iframe');
  await platform.getByText('morgenglocke.example möchte wissen').waitFor();
  await platform.getByRole('button', { name: 'Zustimmen' }).click();
  await tabs(page).waitFor();
  await page.waitForTimeout(1500); // until the answer is stored
  await page.reload();
  await tabs(page).waitFor();
  assert.equal(await dialog(page).count(), 0);
});

test('a question that comes up while the reader is in the app can’t be left unanswered', async (t) => {
  const page = await harness.open(t);
  await tabs(page).waitFor();
  // Puts a second entry into the history, so that `history.back()` below has somewhere to go.
  await page.getByTestId('test_bottom_tab_ausgaben').click();
  await page.waitForURL('**/ausgaben');
  await change({ version: 3, startupRequest: { enabled: true } });
  await leaveAndReturn(page);
  await dialog(page).waitFor();
  await page.evaluate(() => history.back());
  // Time for the dialog to vanish if going back could close it. Afterwards it must still take the
  // answer, and the reader must still be at the editions.
  await page.waitForTimeout(500);
  await dialog(page).getByTestId('test_button_consent_submitall').click();
  await page.getByTestId('test_bottom_tab_ausgaben').waitFor();
  await page.waitForURL('**/ausgaben');
});
