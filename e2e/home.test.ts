/*
 * Plays what a reader does with the edition on the home screen: opening, removing and exchanging
 * it, with and without a network, Wi-Fi or access. The tests share one harness, and what they
 * change on its server through `desk` is in place before the page is opened. The small helpers at
 * the top return locators, which look again at each use and so outlast a reload. Where a log line
 * or a request matters, listening starts before the step that brings it about.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { isStored } from './harness/isStored';
import { findWifi, openOverMobileData } from './harness/mobileData';

const harness = setUpHarness();

const cover = (page: Page) => page.getByTestId('test_edition_item');
const firstPage = (page: Page) => page.getByTestId('test_pdf_page_1').locator('canvas');
const removeButton = (page: Page) => page.getByTestId('test_edition_remove');

/** The edition of the day is on show, with its cover. */
const coverIsThere = (page: Page) => cover(page).locator('img').first().waitFor();

/** Addresses of page files that are asked for from now on. */
function watchPages(page: Page): string[] {
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/epaper/seite/')) asked.push(request.url());
  });
  // The listener goes on filling this same array after the return, so a test can compare it at
  // several moments without asking again.
  return asked;
}

for (const backend of backendKinds) {
  test(`a newcomer taps today's cover and reads the first page (${backend})`, async (t) => {
    const page = await harness.open(t, { backend });
    await coverIsThere(page);
    assert.equal(await cover(page).getAttribute('aria-label'), 'Birkenfurt, 15. Januar 2027');
    await cover(page).tap();
    await firstPage(page).waitFor();
  });
}

test('the front page and its date are seen whole at each start', async (t) => {
  const page = await harness.open(t);
  // The first round meets a fresh device, the second one that has already started the app once.
  for (let start = 0; start < 2; start++) {
    await removeButton(page).waitFor();
    await page.waitForFunction(() => {
      const picture = document.querySelector('[data-testid=test_edition_item] img');
      let opacity = picture ? 1 : 0;
      // An ancestor's opacity doesn't show in the computed style of the picture, so the values are
      // multiplied up to the root: a picture at 1 inside a box at 0.5 gives 0.5, and the wait goes
      // on. Without a picture the product starts at 0 and stays there.
      for (let part = picture; part; part = part.parentElement) opacity *= Number(getComputedStyle(part).opacity);
      return opacity === 1;
    });
    const date = await page.getByText('Freitag, 15. Januar 2027').first().elementHandle();
    // A line that is wider inside than its box is cut off. The width is worth measuring once the
    // document knows of fonts, as another font changes it.
    await page.waitForFunction((line) => line && line.scrollWidth <= line.clientWidth && document.fonts.size > 0, date);
    await page.reload();
  }
});

for (const backend of backendKinds) {
  test(`publishers find nothing in the log that isn't their mistake (${backend})`, async (t) => {
    // A page without the app, so that nothing of the start is missed.
    const page = await harness.open(t, { backend, path: '/cache-test-object.html' });
    const complaints: string[] = [];
    page.on('console', (line) => {
      // A busy computer may be late for what the browser has fetched ahead.
      const isHint = line.text().includes('preloaded using link preload but not used within');
      if (['warning', 'error'].includes(line.type()) && !isHint) complaints.push(line.text());
    });
    await page.goto(harness.address(backend));
    // The wait is set up before the edition is touched. A console line that came earlier than its
    // listener would be lost, and the test would run into the time limit.
    const stored = isStored(page);
    await coverIsThere(page);
    await cover(page).tap();
    await firstPage(page).waitFor();
    await stored;
    assert.deepEqual(complaints, []);
  });
}

test('an edition without a cover can be opened all the same', async (t) => {
  // The server refuses the cover pictures, so the date as text is what the reader has to tap on.
  await harness.desk('faults', { path: '^/epaper/titel/', status: 404 });
  const page = await harness.open(t);
  await cover(page).getByText('15. Januar 2027').waitFor();
  await cover(page).tap();
  await firstPage(page).waitFor();
});

test('a removed edition is gone until it is opened, and not to be had offline', async (t) => {
  const page = await harness.open(t);
  await removeButton(page).tap();
  await page.getByTestId('test_button_remove_no').tap();
  // The button can be tapped a second time because the refusal before it left the edition on the
  // device.
  await removeButton(page).tap();
  // Counting starts here, as the pages loaded when the app started are no concern of this test.
  const asked = watchPages(page);
  await page.getByTestId('test_button_remove_yes').tap();
  await removeButton(page).waitFor({ state: 'detached' });
  await coverIsThere(page);

  await goOffline(page);
  await cover(page).tap();
  await page.getByRole('alertdialog').getByRole('button').tap();
  await page.context().setOffline(false);
  // Neither the removal nor the tap without a network has asked for a page. The list is filled by
  // the next tap, which finds the network back.
  assert.deepEqual(asked, []);

  await cover(page).tap();
  await firstPage(page).waitFor();
  assert.notDeepEqual(asked, []);
});

for (const backend of backendKinds) {
  test(`a stored edition opens without a network (${backend})`, async (t) => {
    const page = await harness.open(t, { backend });
    // The button to remove an edition stands for one that is on the device. Going offline before
    // it shows could cut the download short.
    await removeButton(page).waitFor();
    await goOffline(page);
    await cover(page).tap();
    await firstPage(page).waitFor();
  });
}

test('over mobile data the reader is asked first, and the answer opens the edition', async (t) => {
  const page = await openOverMobileData(harness, t);
  const question = page.getByTestId('test_modal_allowDownload');
  await question.waitFor();
  const asked = watchPages(page);
  await question.getByText('Abbrechen').tap();
  await question.waitFor({ state: 'detached' });

  await cover(page).tap();
  await question.waitFor();
  // Up to here the reader has declined once and been asked again, and no page file was requested
  // in between.
  assert.deepEqual(asked, []);
  await question.getByText('Jetzt laden', { exact: true }).tap();
  await firstPage(page).waitFor();
});

test('the question about mobile data goes by itself when there is Wi-Fi, and the edition is loaded', async (t) => {
  const page = await openOverMobileData(harness, t);
  const question = page.getByTestId('test_modal_allowDownload');
  await question.waitFor();
  // Set up before the Wi-Fi comes, since the download that ends with this line may begin at once.
  const stored = isStored(page);
  await findWifi(page);
  await question.waitFor({ state: 'detached' });
  await stored;
});

test('without access the cover leads through the login to the first page', async (t) => {
  // With no pages to preview, a tap on the cover has to lead to the login.
  await harness.desk('documents', { path: '/config/config.json', merge: { previewOptions: { pageCount: 0 } } });
  const page = await harness.open(t);
  await coverIsThere(page);
  await cover(page).tap();
  const login = page.getByTestId('test_screen_login');
  await login.getByLabel('Benutzername').fill('wiebke');
  await login.getByLabel('Passwort', { exact: true }).fill('gezeiten');
  await login.getByRole('button', { name: 'Anmelden' }).tap();
  await firstPage(page).waitFor();
  await page.getByTestId('test_pdf_header_back').tap();
  await coverIsThere(page);
  // Gives a late navigation time to happen: the address is compared once, and right after the tap
  // it could still be correct by chance.
  await page.waitForTimeout(1000);
  assert.equal(new URL(page.url()).pathname, '/heute');
});

test('another edition takes the place of the one on show', async (t) => {
  const page = await harness.open(t);
  await coverIsThere(page);
  await page.getByTestId('test_button_text_showEdition').tap();
  const choice = page.getByTestId('test_modal_editions');
  await choice.getByRole('button').nth(1).tap();
  await choice.waitFor({ state: 'detached' });
  await page.waitForFunction(
    () => !document.querySelector('[data-testid=test_edition_item]')?.ariaLabel?.startsWith('Birkenfurt'),
  );
  // The condition above also holds while there is no cover at all, because `!undefined` is true.
  // This makes sure that another one has come.
  await coverIsThere(page);
});

test('a link to an issue day shows that day and opens its edition', async (t) => {
  await harness.desk('anonymous', { granted: true });
  const page = await harness.open(t, { path: '/pubday/2027-01-13' });
  await firstPage(page).waitFor();
  // The link names a day and no edition; the address shows which edition was chosen for it.
  assert.equal(new URL(page.url()).pathname, '/reading/2027-01-13/birkenfurt');
});

test('a link to an edition that does not exist says so', async (t) => {
  const page = await harness.open(t, { path: '/reading/2027-01-15/niemand' });
  await page.getByRole('alertdialog', { name: 'Diese Ausgabe ist nicht verfügbar' }).waitFor();
});
