/*
 * Tests editions in which two pages bear the same name, such as a second book that counts from 1
 * again or magazines of different days. Since the name can't tell such pages apart, a page is
 * known here by the list of its articles. jumpTo picks the upper or the lower of the two in the
 * overview and returns that list. readHere then opens an article from the page and again from the
 * contents, and checks with shows that the way back ends on the same page.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { isStored } from './harness/isStored';
import { until } from './harness/until';

const harness = setUpHarness();

/** The articles of the page on show, which tell it from another page of its number. */
const articles = (page: Page) => page.locator('[data-testid^="test_pdf_article_"]');
/**
 * The ids joined to one text are the page's mark. With no article in the document the text is
 * empty, which jumpTo takes as not there yet.
 */
const listArticles = (page: Page) =>
  articles(page).evaluateAll((areas) => areas.map((area) => area.getAttribute('data-testid')).join());

/** The page with these articles is on show, and stays there. */
async function shows(page: Page, wanted: string, way: string): Promise<void> {
  await until(async () => (await listArticles(page)) === wanted, way);
  // The second look, 300 ms later, catches a right page that was merely passing by on the way to
  // another.
  await page.waitForTimeout(300);
  assert.equal(await listArticles(page), wanted, way);
}

/** Chooses the first or the second page of this name among all pages. */
async function jumpTo(page: Page, name: string, place: 0 | 1): Promise<string> {
  const before = await listArticles(page);
  await page.getByTestId('test_pdf_header_seiten').tap();
  const previews = page.getByTestId(`test_pdf_overview_${name}`);
  await until(async () => (await previews.count()) === 2, `two pages named ${name}`);
  // The list settles, and its rows may stand in any order in the document.
  await page.waitForTimeout(700);
  const edges = await previews.evaluateAll((views) => views.map((view) => view.getBoundingClientRect().top));
  const isFirstAbove = (edges[0] ?? 0) < (edges[1] ?? 0);
  // place counts from the top of the screen, nth from the top of the document. With edges at 900
  // and 300 the second preview is the upper one, so place 0 becomes nth(1).
  await previews.nth(isFirstAbove ? place : 1 - place).tap();
  await page.getByTestId('test_pdf_overview').waitFor({ state: 'detached' });
  // The wait ends when the articles differ from those before the jump. The wanted page must
  // therefore not be the one already on show, or the wait would fail.
  await until(async () => ![before, ''].includes(await listArticles(page)), `another page than ${before}`);
  // The pages in between pass by first.
  const edge = async () => (await articles(page).first().boundingBox())?.x ?? -1;
  // The left edge has to lie inside the window, which is 412 wide. A missing box counts as -1 and
  // keeps the wait going.
  await until(async () => (await edge()) >= 0 && (await edge()) < 412, 'the page in the window');
  await page.waitForTimeout(500);
  return listArticles(page);
}

async function closeArticle(page: Page): Promise<void> {
  const text = await page.getByTestId('test_article_text').innerText();
  assert.ok(text.length > 300, text);
  await page.goBack();
}

/** Opens an article of the page on show from its place there and from the contents, and comes back to the page. */
async function readHere(page: Page, way: string): Promise<void> {
  const here = await listArticles(page);
  const article = articles(page).first();
  const readHeadline = async () => (await article.getAttribute('aria-label')) ?? '';
  // Until the headline is known the area is labelled just 'Artikel'. Read too early, that word
  // would be looked for in the contents below and never lead to the article.
  await until(async () => (await readHeadline()) !== 'Artikel', 'the headline');
  const headline = await readHeadline();
  const section = page.getByTestId('test_pdf_section_list').getByRole('tab', { selected: true });
  const name = await section.innerText();
  await article.press('Enter');
  await closeArticle(page);
  await shows(page, here, `${way}, back from an article of the page`);

  await page.getByTestId('test_pdf_header_SectionListScreen').tap();
  const contents = page.getByTestId('test_screen_section_list');
  const row = contents.getByText(headline, { exact: true });
  // Sections may repeat like the pages do, so there can be several buttons of this name.
  const sections = contents.getByRole('button', { name, exact: true });
  await sections.first().waitFor();
  // The sections of this name are opened in turn until the headline shows up. If it is in sight
  // from the start, none is tapped.
  for (let place = 0; (await row.count()) === 0 && place < (await sections.count()); place++) {
    await sections.nth(place).tap();
    await page.waitForTimeout(700);
  }
  await row.tap();
  await closeArticle(page);
  // The way back from this article leads to the contents first, and a second step back leads to
  // the page.
  await contents.waitFor();
  await page.goBack();
  await shows(page, here, `${way}, back from an article of the contents`);
  // Coming back must not have left a page that couldn't be read.
  assert.equal(await page.getByText('Diese Seite kann nicht angezeigt werden.').count(), 0);
}

for (const backend of backendKinds) {
  test(`a second book that counts from 1 again has pages of its own (${backend})`, async (t) => {
    await harness.openToAll();
    await harness.desk('books', { page: 4 });
    const page = await harness.open(t, { backend });
    await isStored(page);
    await page.getByTestId('test_edition_item').first().tap();
    await articles(page).first().waitFor({ state: 'attached' });
    const first = await jumpTo(page, '2', 0);
    // Both jumps use the name '2'. Different article lists prove that two pages were opened and
    // not one page twice.
    const second = await jumpTo(page, '2', 1);
    assert.notEqual(second, first);
    await readHere(page, 'second book');
  });
}

test('magazines of other days are read from the device, and each is itself', async (t) => {
  const days = ['2027-01-09', '2027-01-02'];
  await harness.openToAll();
  for (const day of days) await harness.desk('bind', { day });
  const page = await harness.open(t, { backend: 'hugo', path: '/reading/2027-01-15/101' });
  // The waits for both days are set up together, so the two downloads may finish in either order.
  // Each has up to a minute.
  const stored = days.map((day) =>
    page.waitForEvent('console', {
      predicate: (line) => line.text().includes(`Finished for: ${day}`),
      timeout: 60_000,
    }),
  );
  await Promise.all(stored);
  for (const network of ['online', 'offline']) {
    if (network === 'offline') await goOffline(page);
    // The lower magazine comes first and the upper one last. The round without a network then
    // begins with the lower again, so each jump leads to another page than the one on show, as
    // jumpTo requires.
    for (const place of [1, 0] as const) {
      const shown = await jumpTo(page, '1_inlay', place);
      // The upper preview, place 0, belongs to the newer day: 2027-01-09 becomes 20270109, and the
      // ids must contain article_20270109104.
      assert.match(shown, new RegExp(`article_${days[place]?.replaceAll('-', '')}104`));
      await readHere(page, `${network}, magazine of ${days[place]}`);
    }
  }
  // No article was asked of the server, not even in the round with a network, so the texts came
  // from the device.
  assert.deepEqual(
    (await harness.requests('/article/')).map(({ path }) => path),
    [],
  );
});
