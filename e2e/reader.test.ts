/*
 * Drives the reader of an edition in a real browser: turning pages by finger, button, key and
 * section tab, opening an article by touch, and what a page shows when its file is damaged or the
 * reader has no access. The tests go through openReader, which sets the number of free pages
 * before the app opens and returns once page 1 is drawn. From there they act and then wait with
 * shows, which asks where a page lies and not merely whether it exists. State set at the desk
 * comes before openReader, so the app meets it from its start.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { type AppOptions, setUpHarness } from './harness/app';
import { touch } from './harness/touch';

const harness = setUpHarness();

/** Opens today's edition without its full-page ads. Everybody may read some pages. */
async function openReader(t: TestContext, pageCount: number, options?: AppOptions): Promise<Page> {
  await harness.openToAll(pageCount);
  const page = await harness.open(t, options);
  await page.getByTestId('test_edition_remove').waitFor();
  // tap() is strict in Playwright: it fails if more than one edition item is on show, so this also
  // demands a single edition.
  await page.getByTestId('test_edition_item').tap();
  await shows(page, '1');
  return page;
}

const pageView = (page: Page, name: string) => page.getByTestId(`test_pdf_page_${name}`);

/** Waits until the page stands in the window, drawn from its file. */
async function shows(page: Page, name: string): Promise<void> {
  await page.waitForFunction((id) => {
    const view = document.querySelector(`[data-testid="${id}"]`);
    // The canvas tells a drawn page from one that has no more than a preview picture. The left
    // edge tells a page at rest from one still sliding: at 40 the wait goes on, at 0.4 it ends.
    return view?.querySelector('canvas') && Math.abs(view.getBoundingClientRect().left) < 1;
  }, `test_pdf_page_${name}`);
}

/**
 * The finger goes 310 pixels to the left at one height, which brings the next page.
 */
const swipe = (page: Page) => touch(page, [[350, 300]], [[40, 300]], 6);

for (const backend of backendKinds) {
  test(`the page stays through turns of the device, and for the next time (${backend})`, async (t) => {
    const page = await openReader(t, 99, { backend });
    await swipe(page);
    await shows(page, '2');
    // The button leads only to pages that have arrived.
    await pageView(page, '3').locator('canvas').first().waitFor({ state: 'attached' });
    await page.getByTestId('test_pdf_nav_next').tap();
    await shows(page, '3');
    await page.keyboard.press('ArrowLeft');
    await shows(page, '2');
    await page.keyboard.press('ArrowRight');
    await shows(page, '3');
    // In landscape two pages stand side by side under one name, so page 3 is now looked for as the
    // right half of 2-3.
    await page.setViewportSize({ width: 915, height: 412 });
    await shows(page, '2-3');
    await page.getByTestId('test_pdf_section_3').tap();
    await shows(page, '4-5');
    // Upright again, the pair 4-5 comes apart and its left page stays on show.
    await page.setViewportSize({ width: 412, height: 915 });
    await shows(page, '4');

    // The edition is left and opened anew. It has to come up at page 4, where it was left, and not
    // at page 1.
    await page.getByTestId('test_pdf_header_back').tap();
    await page.getByTestId('test_edition_item').tap();
    await shows(page, '4');
  });
}

test('swiped through quickly, every page is there at once', async (t) => {
  const page = await openReader(t, 99);
  await page.waitForTimeout(1000);
  for (let number = 2; number <= 20; number++) {
    await swipe(page);
    // Either picture will do here, a preview or the drawn page. isVisible answers at once without
    // waiting, so something must be there as soon as the swipe is over.
    const picture = pageView(page, String(number)).locator('img, canvas').first();
    assert.ok(await picture.isVisible(), `page ${number}`);
    await page.waitForTimeout(150);
  }
  await shows(page, '20');
});

for (const backend of backendKinds) {
  test(`an article opens from its place on the page (${backend})`, async (t) => {
    const page = await openReader(t, 99, { backend });
    // With a window 412 wide, x 206 is its middle; an article has to lie under this point of page
    // 1.
    await page.touchscreen.tap(206, 400);
    const text = await page.getByTestId('test_article_text').innerText();
    assert.ok(text.length > 300, text);
  });
}

test('a damaged page says so, and the others are shown', async (t) => {
  await harness.desk('documents', { path: '/epaper/seite/20270115101002/seite.pdf', replace: '%PDF-1.4 nothing' });
  const page = await openReader(t, 99);
  // The wait for the log line begins before the swipe and is awaited after it. Begun later, it
  // could miss a line that was already written.
  const logged = page.waitForEvent('console', (line) => /page 2 can't be shown: .*Invalid PDF/.test(line.text()));
  await swipe(page);
  await pageView(page, '2').getByText('Diese Seite kann nicht angezeigt werden.').waitFor();
  await logged;
  await swipe(page);
  await shows(page, '3');
});

test('without access, the pages behind the first are blurred', async (t) => {
  const page = await openReader(t, 1);
  await swipe(page);
  const picture = pageView(page, '2').locator('img');
  await picture.waitFor();
  // A canvas that was merely late would have a second to arrive, so the count of 0 below means
  // that none is coming.
  await page.waitForTimeout(1000);
  assert.match(await picture.evaluate((image) => getComputedStyle(image).filter), /blur/);
  assert.equal(await pageView(page, '2').locator('canvas').count(), 0);
  await pageView(page, '2').getByText('Diese Seite lesen Sie mit einem Abo.').waitFor();
  const button = pageView(page, '2').getByRole('button', { name: 'Anmelden und weiterlesen' });
  await button.focus();
  // A browser scrolls whatever gets the focus into sight. Twelve steps with Tab would pull a
  // neighbouring page in if its controls could be reached, and x would no longer be 0.
  for (let press = 0; press < 12; press++) await page.keyboard.press('Tab');
  await page.waitForTimeout(500);
  assert.equal((await pageView(page, '2').boundingBox())?.x, 0, 'the keyboard has turned the page');
  await button.tap();

  // Her subscription has ended.
  const login = page.getByTestId('test_screen_login');
  await login.getByLabel('Benutzername').fill('frauke');
  await login.getByLabel('Passwort', { exact: true }).fill('sandbank');
  await login.getByRole('button', { name: 'Anmelden' }).tap();
  const reason = 'Sie sind angemeldet, aber Ihr Abo enthält die Ausgabe Birkenfurt nicht.';
  await pageView(page, '2').getByText(reason).waitFor();
  // count() doesn't wait, so it is read after the new reason has appeared. By then the button to
  // log in has to be gone, as the reader is logged in already.
  assert.equal(await pageView(page, '2').getByRole('button').count(), 0);
});
