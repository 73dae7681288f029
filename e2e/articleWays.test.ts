/*
 * Checks that an article is whole whichever way it is reached, and that a saved one can be opened
 * again later. The table of ways holds functions that each bring an article on show; one shared
 * test runs for each way with each backend, and there reads the day, shares, listens, saves and
 * reopens without a network. Further tests follow single paths: an older magazine, the emptied
 * list, links in a saved article, and the end of the preview. Bookmarks are mostly checked after a
 * fresh load of the app, so that what counts is what the device has kept.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { type BackendKind, backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { isStored } from './harness/isStored';
import { issueLists } from './harness/issueLists';
import { openScreen } from './harness/openScreen';
import { openStoredArticle } from './harness/openStoredArticle';
import { touch } from './harness/touch';
import { until } from './harness/until';
import { leaveAndReturn } from './harness/visibility';

const harness = setUpHarness();

const text = (page: Page) => page.getByTestId('test_article_text');
const icon = (page: Page) => page.getByTestId('test_button_article_bookmark');

/** Saves the article, or takes it from the list again, and waits until that is on the device. */
async function turnBookmark(page: Page, isSaved: boolean): Promise<void> {
  // A tap only flips the state, so the article must be in the opposite state beforehand. Otherwise
  // the icon ends up wrong and the wait below runs into its timeout.
  await icon(page).tap();
  await icon(page)
    .and(page.locator(`[aria-current=${isSaved}]`))
    .waitFor();
  // The icon doesn't prove that everything has been written, and loading the page anew straight
  // afterwards could cut that short.
  await page.waitForTimeout(1500);
}
const tab = (page: Page, name: string) => page.getByTestId(`test_bottom_tab_${name}`).tap();
const list = (page: Page) => page.getByTestId('test_screen_bookmarks');
/**
 * Looks only inside the screen of the bookmarks, so results with the same kind of id on another
 * screen aren't counted.
 */
const rows = (page: Page) => list(page).getByTestId(/^test_search_result_item_/);

/** Today's second article, which has three pictures. */
const PATH = '/article/20270115101002';
const TITLE = 'Was jetzt wichtig ist';

/**
 * Leaves the second article on show, opened from the list and saved. The swipe leads to it, and
 * its count of pictures confirms the arrival before the bookmark is set. Going to the address
 * starts the app anew, so the list comes from the device.
 */
async function openBookmark(t: TestContext, backend: BackendKind): Promise<Page> {
  const page = await openStoredArticle(harness, t, { backend });
  await touch(page, [[370, 600]], [[40, 600]], 6);
  await page.getByText('3 Bilder').waitFor();
  await turnBookmark(page, true);
  await page.goto(harness.address(backend));
  await tab(page, 'merkliste');
  await rows(page).first().tap();
  await text(page).getByText(TITLE).waitFor();
  return page;
}

/**
 * Each way has to end with the article on show and not saved, because the shared test then taps
 * the bookmark to save it.
 */
const ways: [string, (t: TestContext, backend: BackendKind) => Promise<Page>][] = [
  [
    'a link, on the first start of a day',
    async (t, backend) => {
      // The list of issues fails, so the article has to open from its link alone, before the app
      // knows of an issue.
      await harness.desk('faults', { path: issueLists[backend], status: 503 });
      const page = await harness.open(t, { backend, path: PATH });
      await text(page).getByText(TITLE).waitFor();
      // The app takes up the new issue behind the article.
      await harness.clearFaults();
      // Once the faults are cleared, coming back to the app is what makes it look for the issue
      // again.
      await leaveAndReturn(page);
      // The item lies behind the article, so it is awaited as attached; waiting for it to be
      // visible could fail.
      await page.getByTestId('test_edition_item').first().waitFor({ state: 'attached' });
      await page.waitForTimeout(1000);
      return page;
    },
  ],
  [
    'its address, without a network',
    async (t, backend) => {
      const page = await openStoredArticle(harness, t, { backend });
      // Gives the app time to finish storing before the network goes, since the next load has
      // nothing but the device to draw on.
      await page.waitForTimeout(1500);
      await goOffline(page);
      await page.goto(harness.address(backend) + PATH);
      return page;
    },
  ],
  [
    'the list of bookmarks, from which it has been taken',
    async (t, backend) => {
      const page = await openBookmark(t, backend);
      // Opening from the list needs a saved article, and the shared test needs an unsaved one, so
      // the bookmark is taken away while the article stays open.
      await turnBookmark(page, false);
      return page;
    },
  ],
];

for (const backend of backendKinds) {
  for (const [way, open] of ways) {
    test(`an article has its day and can be heard, passed on and saved: ${way} (${backend})`, async (t) => {
      const page = await open(t, backend);
      await text(page)
        .getByText(/15\. Januar 2027/)
        .waitFor();
      // Makes sharing end in a download. The wait for it starts together with the tap, so that a
      // quick one isn't missed.
      await page.evaluate(() => Object.assign(navigator, { canShare: undefined }));
      await Promise.all([page.waitForEvent('download'), page.getByTestId('test_button_article_share').tap()]);
      // It has found the words, but browsers without a screen have no voice.
      await page.getByTestId('test_button_article_speech').tap();
      await page.getByText('Vorlesen ist gerade nicht möglich.').waitFor();
      // The message has to be closed first, as it would keep the next tap from the bookmark.
      await page.getByRole('alertdialog').getByRole('button').tap();
      await turnBookmark(page, true);
      // From here on the article, its day and its picture have to come from what saving has put on
      // the device.
      await goOffline(page);
      await page.goto(harness.address(backend));
      await tab(page, 'merkliste');
      await rows(page).first().tap();
      await text(page).getByText(TITLE).waitFor();
      await text(page)
        .getByText(/15\. Januar 2027/)
        .waitFor();
      const picture = text(page).getByTestId('test_article_image').locator('img').first();
      await picture.waitFor();
      // A picture that couldn't be loaded has a natural width of 0, so its element alone would
      // prove nothing.
      assert.ok(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth > 0));
    });
  }
}

/** How many articles of an issue are on the device. */
const countStored = (page: Page, folder: string) =>
  page.evaluate(async (path) => {
    // Walks down the browser's private file system one folder at a time; '2027-01-09/104' leads
    // through documents, pubdays, 2027-01-09 and 104 to article. A folder that is missing throws,
    // and the count stays 0, so the function can be asked again and again while the storing is
    // still under way.
    let count = 0;
    try {
      let found = await navigator.storage.getDirectory();
      for (const name of path) found = await found.getDirectoryHandle(name);
      for await (const _name of found.keys()) count++;
    } catch {
      // not there yet
    }
    return count;
  }, `documents/pubdays/${folder}/article`.split('/'));

test('articles of a magazine that came out earlier are read, and saved, without a network', async (t) => {
  await harness.desk('bind', { day: '2027-01-09' });
  await harness.openToAll();
  const page = await harness.open(t, { backend: 'hugo' });
  await isStored(page);
  // The network may go only when the articles are there. More than 20 shows that the storing has
  // got well beyond the first few.
  await until(async () => (await countStored(page, '2027-01-09/104')) > 20, 'the articles of the magazine');
  await goOffline(page);
  await page.getByTestId('test_edition_item').first().tap();
  await page.getByTestId('test_pdf_header_SectionListScreen').tap();
  const contents = page.getByTestId('test_screen_section_list');
  // The article is reached through the contents of the magazine, by its section and its title, all
  // without a network.
  await contents.getByRole('button', { name: 'Küche', exact: true }).tap();
  await contents.getByText('Ein Topf für alle').tap();
  await text(page)
    .getByText(/9\. Januar 2027/)
    .waitFor();
  await turnBookmark(page, true);
  await page.goto(harness.address('hugo'));
  await tab(page, 'merkliste');
  await rows(page).first().tap();
  await text(page).getByText('Ein Topf für alle').waitFor();
});

test('the list of bookmarks fills again after its last one was deleted in the article', async (t) => {
  const page = await openBookmark(t, 'zarn');
  await turnBookmark(page, false);
  await page.getByTestId('test_article_header_back').tap();
  // The list must notice that its last entry was deleted in the article above it.
  await list(page).getByText('Noch nichts gemerkt').waitFor();
  // The app isn't loaded anew here, so the list that has just shown itself empty has to take up
  // the new entry when the reader comes back to it.
  await openScreen(page, 'ArticleScreen', { uuid: '20270115101001' });
  await text(page).waitFor();
  await turnBookmark(page, true);
  await page.getByTestId('test_article_header_back').tap();
  await rows(page).first().waitFor();
});

test('a link in a saved article leads to the page of its issue', async (t) => {
  const page = await openStoredArticle(harness, t);
  await touch(page, [[370, 600]], [[40, 600]], 6);
  await touch(page, [[370, 600]], [[40, 600]], 6);
  await text(page).getByText('Oberlauen').waitFor();
  await turnBookmark(page, true);
  // The fresh start closes the edition, so the link has to find its issue by way of the saved
  // article.
  await page.goto(harness.address());
  await tab(page, 'merkliste');
  await rows(page).first().tap();
  await text(page).getByText('Seite 5').tap();
  await page.getByTestId('test_pdf_page_5').locator('canvas').waitFor();
});

/** Turns from article to article until one comes again. */
async function countArticles(page: Page): Promise<number> {
  const seen = new Set<string>();
  // Ends as soon as a text is met again, whether the last article stays put or the turning begins
  // again at the first. With articles A, B and C, the fourth reading repeats one of them and the
  // result is 3.
  for (let words = await text(page).innerText(); !seen.has(words); words = await text(page).innerText()) {
    seen.add(words);
    await touch(page, [[370, 600]], [[40, 600]], 6);
    // A reading before the turn has finished would find the same text again and end the count too
    // early.
    await page.waitForTimeout(700);
  }
  return seen.size;
}

test('without access the articles of the contents end with the preview, and the login brings the others', async (t) => {
  // The local section begins on the last open page with three articles, and has six more.
  await harness.openToAll(7);
  const page = await harness.open(t);
  await page.getByTestId('test_edition_item').first().tap();
  await page.getByTestId('test_pdf_header_SectionListScreen').tap();
  const contents = page.getByTestId('test_screen_section_list');
  await contents.getByRole('button', { name: 'Birkenfurt', exact: true }).tap();
  // The articles are told from the other buttons of the contents by having no test id.
  const articles = contents.locator('[role=button]:not([data-testid])');
  await articles.first().tap();
  await text(page).waitFor();
  assert.equal(await countArticles(page), 3);
  await page.goBack();
  // Index 5 is the sixth article, beyond the three that are open, so the login appears instead of
  // the text.
  await articles.nth(5).tap();
  const login = page.getByTestId('test_screen_login');
  await login.getByLabel('Benutzername').fill('wiebke');
  await login.getByLabel('Passwort', { exact: true }).fill('gezeiten');
  await login.getByRole('button', { name: 'Anmelden' }).tap();
  await text(page).waitFor();
  // After the login the three open articles and the six others can all be turned through, which
  // makes 9.
  assert.equal(await countArticles(page), 9);
});
