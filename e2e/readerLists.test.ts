/*
 * Checks what surrounds the plain pages of the reader: full-page ads between pages, printed ads
 * shown by themselves, and the table of contents. openReader writes the access settings into the
 * app's configuration, opens the edition and waits for page 1. The ad tests then use jumpTo, which
 * picks a page from the overview and waits until it is drawn in the window. The contents test
 * stays with the section list and compares an article that is free with one that is not.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { type BackendKind, backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { touch } from './harness/touch';

const harness = setUpHarness();

/** Opens today's edition; everybody may read these many pages. */
async function openReader(t: TestContext, pageCount: number, backend?: BackendKind): Promise<Page> {
  // pageCount is the number of pages that everybody may read. It is merged before the app is
  // opened, so that the app starts with it.
  const merge = { previewOptions: { pageCount, showArticle: true } };
  await harness.desk('documents', { path: '/config/config.json', merge });
  const page = await harness.open(t, { backend });
  await page.getByTestId('test_edition_remove').waitFor();
  await page.getByTestId('test_edition_item').tap();
  await stands(page, 1);
  return page;
}

/** Waits until the page stands in the window. */
const stands = (page: Page, number: number) =>
  page.waitForFunction((id) => {
    // This function runs in the browser, where the variables of the test don't exist. The id
    // therefore comes in as an argument.
    const view = document.querySelector(`[data-testid="${id}"]`);
    return view?.querySelector('canvas') && Math.abs(view.getBoundingClientRect().left) < 1;
  }, `test_pdf_page_${number}`);

async function jumpTo(page: Page, number: number): Promise<void> {
  await page.getByTestId('test_pdf_header_seiten').tap();
  const preview = page.getByTestId(`test_pdf_overview_${number}`);
  await page.getByTestId('test_pdf_overview').waitFor();
  // The overview gets time to come to rest, so that the search below starts from where the list
  // stays.
  await page.waitForTimeout(700);
  // A preview far down may not be in the document until the list is scrolled near it. The search
  // goes downward only, so the wanted page must not lie above the place where the list opens.
  while (!(await preview.count())) {
    // The wheel acts on what is under the mouse, so the mouse has to be over the list first.
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(100);
  }
  await preview.tap();
  await stands(page, number);
}

test('a full-page ad comes up behind its page and can be closed', async (t) => {
  const page = await openReader(t, 99);
  await jumpTo(page, 3);
  const ad = page.getByTestId('test_pdf_interstitial');
  assert.equal(await ad.count(), 0);
  // The ad has its place between pages 3 and 4: the step on from 3 brings the ad, and closing it
  // leaves page 4 in the window.
  await page.getByTestId('test_pdf_nav_next').tap();
  await ad.waitFor();
  await page.getByTestId('test_button_close').tap();
  await ad.waitFor({ state: 'detached' });
  await stands(page, 4);
});

test('a swipe that begins on a full-page ad turns the page', async (t) => {
  const page = await openReader(t, 99);
  await jumpTo(page, 3);
  await page.getByTestId('test_pdf_nav_next').tap();
  await page.getByTestId('test_pdf_interstitial').waitFor();
  // The finger goes to the right, from x 60 to x 300, which turns back. Page 3 therefore comes
  // again and not page 4.
  await touch(page, [[60, 300]], [[300, 300]], 6);
  await stands(page, 3);
  await page.getByTestId('test_pdf_interstitial').waitFor({ state: 'detached' });
});

test('printed ads are shown by themselves, one after the other', async (t) => {
  const page = await openReader(t, 99);
  await jumpTo(page, 15);
  await page.waitForTimeout(500);
  const section = await page.getByTestId('test_pdf_section_list').getByRole('tab', { selected: true }).boundingBox();
  // After the jump from page 1 to 15 the selected tab must lie wholly inside the window. A tab at
  // x 380 with a width of 60 would end at 440 and fail.
  assert.ok(section && section.x >= 0 && section.x + section.width <= 412, 'the section bar has followed');
  await page.touchscreen.tap(150, 540);
  const picture = page.getByTestId('test_pdf_ad').getByRole('img', { name: 'Anzeige' });
  await picture.waitFor();
  /** The page's picture lies so that the ad fills the screen. */
  const place = async () => JSON.stringify(await picture.boundingBox());
  // The box is kept as text, so two places compare by value. Different text means the picture has
  // moved or been scaled to show another ad.
  const first = await place();
  await page.getByTestId('test_button_ad_chevron-right').tap();
  assert.notEqual(await place(), first);
  await page.getByTestId('test_button_ad_chevron-left').tap();
  // One step on and one step back must give exactly the first box again, not just something close
  // to it.
  assert.equal(await place(), first);
});

for (const backend of backendKinds) {
  test(`the contents lead to articles, and to the login where these are not free (${backend})`, async (t) => {
    // With two free pages the contents hold articles of both kinds, those that open and those that
    // ask for a login.
    const page = await openReader(t, 2, backend);
    await page.getByTestId('test_pdf_header_SectionListScreen').tap();
    const list = page.getByTestId('test_screen_section_list');
    const section = (name: string) => list.getByRole('button', { name, exact: true });
    const closed = list.getByText('Der Talweg ist der schönste Wanderweg des Landes');

    await section('Das Tal').tap();
    await closed.tap();
    await page.getByTestId('test_screen_login').waitFor();
    await page.goBack();
    await section('Meinung').tap();
    // Opening the second section has to close the first, so the row of the closed article leaves
    // the document.
    await closed.waitFor({ state: 'detached' });
    await list.getByText('Ein Dorf ohne Laden ist nur eine Adresse').tap();
    await page.waitForURL('**/article/**');
  });
}
