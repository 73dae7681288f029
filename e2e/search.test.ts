/*
 * Tests the search of articles in its three places: the search tab, the search screen opened by
 * its path, and the search cell behind the archive button. Most tests grant access first, open the
 * app, type a word with search and wait for the count of hits before they open one. watch gathers
 * the search requests as they are sent, so a test can judge how often and with which parameters
 * the server was asked. The differences between the backends are part of what is checked.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { type BackendKind, backendKinds } from '../publisher/http/types';
import { type AppOptions, setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { isStored } from './harness/isStored';

const harness = setUpHarness();

const bar = (page: Page) => page.getByTestId('test_input_search');
const count = (page: Page) => page.getByTestId('test_search_result_count');
/**
 * The text is matched as a part of the count, so 'Treffer: ' fits any number and serves as a wait
 * for the first answer.
 */
const counts = (page: Page, text: string) => count(page).filter({ hasText: text }).waitFor();
const row = (page: Page, index: number) => page.getByTestId(`test_search_result_item_${index}`);
/** Behind its row lies the button that saves it. */
const hit = (page: Page, index: number) => row(page, index).getByRole('button').last();
/** The article's way back names the search. */
const wayBack = (page: Page) => page.getByTestId('test_article_header_back').filter({ hasText: 'Suche' });

async function search(page: Page, word: string) {
  await bar(page).fill(word);
  await bar(page).press('Enter');
}

/** Opens the search for a reader who may read everything. */
async function open(t: TestContext, path: string, options: AppOptions = {}): Promise<Page> {
  await harness.desk('anonymous', { granted: true });
  // The options come after the path, so a path given among them would take its place.
  const page = await harness.open(t, { path, ...options });
  await bar(page).waitFor();
  return page;
}

/** Searches that the newspaper is asked for from now on, first tries only. */
function watch(page: Page): URL[] {
  // The list is handed back empty and filled while the page goes on. Callers look into the same
  // array later, and it holds nothing from before the call.
  const asked: URL[] = [];
  page.on('request', (request) => {
    const url = new URL(request.url());
    if (/suche|searchResults/.test(url.pathname) && request.method() === 'GET') asked.push(url);
  });
  return asked;
}

/** Scrolls the list on show to its end. */
const scrollToEnd = (item: ReturnType<typeof row>) =>
  item.evaluate((element) => {
    let view: Element | null = element;
    // Climbs from the row to the nearest ancestor that scrolls. If there is none, view ends as
    // null and nothing is scrolled.
    while (view && getComputedStyle(view).overflowY !== 'auto') view = view.parentElement;
    // The browser limits the value to the largest possible one, so the full height always means
    // the end.
    if (view) view.scrollTop = view.scrollHeight;
  });

// The Hugo server is left out here because its hits lead to a page of the edition. The next test
// covers it.
for (const backend of ['zarn', 'fcms'] satisfies BackendKind[]) {
  test(`the search tab finds articles and opens them one after the other (${backend})`, async (t) => {
    await harness.desk('anonymous', { granted: true });
    const page = await harness.open(t, { backend });
    // With today's edition the search knows which issue it is about.
    await page.getByTestId('test_edition_item').first().waitFor();
    await page.getByTestId('test_bottom_tab_suche').tap();
    const asked = watch(page);
    await search(page, 'Hafen');
    await counts(page, 'Treffer: ');
    let place = 1;
    if (backend === 'zarn') {
      // A list that nobody sees asks for no more.
      await page.getByTestId('test_bottom_tab_heute').tap();
      await page.waitForTimeout(1000);
      await page.getByTestId('test_bottom_tab_suche').tap();
      // After a second on another tab the count is still that of the first block of 30.
      assert.equal(await count(page).textContent(), 'Treffer: 30');
      await scrollToEnd(row(page, 1));
      await counts(page, 'Treffer: 60');
      // The list begins with the last block after the box over it has closed.
      place = 30;
      await page.getByTestId('test_button_search_history').tap();
      await page.getByText('Letzte Suche:').waitFor();
      await page.getByTestId('test_search_word_0').tap();
      const starts = asked.map(({ searchParams }) => searchParams.get('start'));
      // Places count from 1 and a block has 30 hits, so the second one starts at 31. Neither block
      // was asked for twice, although the list was left, scrolled and covered by the history in
      // between.
      assert.deepEqual(starts, ['1', '31']);
    } else assert.match(asked[0]?.pathname ?? '', /^\/fcms\/epaper\/\d+\/bereichsuche\/$/);

    const found = hit(page, place);
    // The label is read before the tap, because the tap leaves the list. It is needed below to
    // know the right article.
    const title = await found.getAttribute('aria-label');
    await found.tap();
    await wayBack(page).waitFor();
    await page
      .getByTestId('test_article_text')
      .filter({ hasText: title ?? '?' })
      .waitFor();
  });
}

test('on the Hugo server a hit opens at its page, also without a network', async (t) => {
  await harness.desk('anonymous', { granted: true });
  const page = await harness.open(t, { backend: 'hugo' });
  // The edition has to be on the device before the search, since the hit is opened at its page
  // after the network has gone.
  await isStored(page);
  await page.getByTestId('test_bottom_tab_suche').tap();
  const asked = watch(page);
  await search(page, 'Sonntag');
  const label = row(page, 0).getByText(/^Birkenfurt, Seite \d+$/);
  await label.waitFor();
  // If nothing was asked, an address without parameters takes the place of the request. The
  // comparisons below then fail with null instead of breaking off on a missing object.
  const { searchParams } = asked[0] ?? new URL('http://unasked');
  // Start and end are the same day, so the search is limited to the issue on show.
  assert.equal(searchParams.get('publicationDateStart'), '2027-01-15');
  assert.equal(searchParams.get('publicationDateEnd'), '2027-01-15');
  // From 'Birkenfurt, Seite 7' this takes '7', which names the page that has to open.
  const number = (await label.textContent())?.match(/\d+$/)?.[0];
  await goOffline(page);
  await hit(page, 0).tap();
  await page.getByTestId(`test_pdf_page_${number}`).locator('canvas').waitFor();
});

test('the search bar takes only what can be searched for, and the last words survive a restart', async (t) => {
  const page = await open(t, '/suche');
  await search(page, '„Köln, Süd!“ 🎉');
  // Quotation marks, comma, exclamation mark and emoji are gone from the bar, while umlauts and
  // the space between the words stay. A space left at the end is allowed.
  assert.equal((await bar(page).inputValue()).trim(), 'Köln Süd');
  await counts(page, 'Treffer: 0');
  for (let index = 0; index < 10; index++) {
    // The wait is set up before the search, so a quick answer isn't missed.
    const answer = page.waitForResponse((response) => response.url().endsWith(`query=Glocke%20${index}`));
    await search(page, `Glocke ${index}`);
    // Each answer is read to its end before the next word is typed, so that no search is cut short
    // by the one after it.
    await (await answer).finished();
  }
  // The words get time to be written before the reload ends the running app.
  await page.waitForTimeout(1500);
  await page.reload();
  await page.getByTestId('test_button_search_history').tap();
  await page.getByText('Letzte Suchen:').waitFor();
  await page.getByText('Glocke 9').waitFor();
  // Eleven different searches were made, 'Köln Süd' and ten with 'Glocke'. Ten words are kept, so
  // the oldest has dropped out.
  assert.equal(await page.getByTestId(/^test_search_word_/).count(), 10);
});

test('after a failure, a refused ticket and a time without a network the same word is searched for again', async (t) => {
  const page = await open(t, '/suche');
  await harness.desk('faults', { path: '^/epaper/suche', status: 500 });
  const asked = watch(page);
  await search(page, 'Sonnenfinsternis');
  await page.getByText('Internal Server Error').waitFor();
  await page.waitForTimeout(1000);
  // One search gives four requests: the first and three more tries. The second waited above would
  // let a fifth one show itself.
  assert.equal(asked.length, 4);

  await harness.desk('reset');
  // The access is granted anew after the reset, so that the refused ticket is the only thing in
  // the way.
  await harness.desk('anonymous', { granted: true });
  await harness.desk('expire', { tickets: true });
  const ticket = page.waitForResponse((response) => response.url().includes('/konto/ticket'));
  await bar(page).press('Enter');
  // The network is taken away after the ticket has fully arrived. Thus the next attempt fails for
  // want of a network and not over the ticket.
  await (await ticket).finished();
  await goOffline(page);
  await page.waitForTimeout(300);
  await bar(page).press('Enter');
  // Without a network the search answers with a dialog, which has to be closed before the bar can
  // be used again.
  await page.getByRole('alertdialog').getByRole('button').tap();
  // The answer to this request is the sign that the app can reach the server again. The wait
  // begins before the network returns, as the request may follow at once.
  const reached = page.waitForResponse((response) => response.url().includes('/cache-test-object'));
  await page.context().setOffline(false);
  await reached;
  await page.waitForTimeout(300);
  // Enter alone is enough: the word is still in the bar after all three failures.
  await bar(page).press('Enter');
  await counts(page, 'Treffer: 1');
});

for (const backend of backendKinds) {
  test(`a search cell has what its server knows, and its hits open (${backend})`, async (t) => {
    await harness.desk('anonymous', { granted: true });
    const page = await harness.open(t, { backend, path: '/ausgaben' });
    await page.getByTestId('test_button_header_archivsuche').tap();
    await bar(page).waitFor();
    // The screen under this one has filters, too.
    const filter = (id: string) => page.getByTestId(id).filter({ visible: true });
    const [period, editions] = [filter('test_dropdown_period'), filter('test_filter_editions')];
    // count() doesn't wait. On the Hugo server this heading is awaited first, so that the filters
    // are counted on a finished screen.
    if (backend === 'hugo') await page.getByText('Meistgelesen').waitFor();
    // The choice of a period is missing on the zarn server alone, and the choice of editions
    // exists on the Hugo server alone.
    assert.equal(await period.count(), backend === 'zarn' ? 0 : 1);
    assert.equal(await editions.count(), backend === 'hugo' ? 1 : 0);

    await search(page, 'Sonnenfinsternis');
    // The cell words its count the other way round from the search tab, which writes 'Treffer: 1'.
    await counts(page, '1 Treffer');
    const found = page.getByTestId('search_result_item_0').getByRole('button').first();
    await found.waitFor();
    // On the Hugo server the page of the hit comes first.
    if (backend === 'hugo') await page.waitForTimeout(4000);
    await found.tap();
    await wayBack(page).waitFor();
    await page.getByTestId('test_article_text').filter({ hasText: 'Schutzbrillen' }).waitFor();
  });
}

test('the most viewed articles come without one that is gone, and later when none could be had at first', async (t) => {
  // The fault is set before the app opens, so at first every article of the list fails.
  await harness.desk('faults', { path: '^/hugo/editions/.*/article/', status: 500 });
  const page = await harness.open(t, { backend: 'hugo', path: '/ausgaben' });
  const openSearch = () => page.getByTestId('test_button_header_archivsuche').tap();
  const rows = page.getByTestId(/^search_result_item_/);
  await openSearch();
  await bar(page).waitFor();
  const asked = () => harness.requests('/article/');
  // Each is tried four times.
  while ((await asked()).length < 20) await page.waitForTimeout(200);
  // Twenty requests are five articles with four tries each. The first path asked for is kept, to
  // be the one article that is gone in the second half.
  const [{ path: gone } = { path: '' }] = await asked();
  await page.waitForTimeout(500);
  assert.equal(await rows.count(), 0);

  await harness.desk('reset');
  await harness.desk('faults', { path: gone, status: 404 });
  await page.goBack();
  // The screen is left and opened again, which makes it ask for the articles that failed before.
  await openSearch();
  // Index 3 is the fourth row. Its arrival is awaited, and then the count has to be exactly 4:
  // five articles less the one that answers 404.
  await rows.nth(3).waitFor();
  assert.equal(await rows.count(), 4);
});

test('without access a hit leads to the login, and a cell names what it misses', async (t) => {
  const page = await harness.open(t, { path: '/suche' });
  await search(page, 'Hafen');
  await hit(page, 0).tap();
  await page.getByTestId('test_screen_login').waitFor();

  // The cell has a search bar but no articleItemConfig. The message at the end has to name just
  // that.
  const cell = { x: 0, y: 0, columns: 1, rows: 1, contentType: 'search', searchBarConfig: {} };
  // Both orientations and both phone sizes get the same single cell, so the size of the test's
  // window doesn't matter.
  const grids = ['portrait', 'landscape'].map((orientation) => ({
    orientation,
    size: ['smallSmartphone', 'largeSmartphone'],
    pages: [{ name: '', columns: 1, rows: 1, cells: [cell] }],
  }));
  await harness.desk('documents', { path: '/config/grids/ausgaben.json', merge: { grids } });
  // The app is opened a second time, because the changed grid has to be there when the screen is
  // built.
  const other = await harness.open(t, { path: '/ausgaben' });
  await other.getByText('GridSearch: missing articleItemConfig attribute').waitFor();
});
