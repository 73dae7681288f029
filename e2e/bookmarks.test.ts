/*
 * Exercises saved articles in a real browser: saving from an article, a table of contents or a
 * search hit, reading offline, deleting, and sharing them between two devices of one account. All
 * tests use one harness, and the helpers drive whichever page they are given. A tap changes the
 * screen at once but is stored a little later, so anything that leaves or reloads the page has to
 * wait first. Several tests also leave the bookmarks tab and come back, which is when they expect
 * news from the network.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { type AppOptions, setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { openScreen } from './harness/openScreen';
import { openStoredArticle } from './harness/openStoredArticle';
import { touch } from './harness/touch';

/**
 * Has to stand at module level, because it registers the hooks that start and stop the browser and
 * the newspaper. `harness.address()` works only inside tests, since the ports are unknown until
 * the first hook has run.
 */
const harness = setUpHarness();

const tab = (page: Page, name: string) => page.getByTestId(`test_bottom_tab_${name}`).tap();
/**
 * The rows carry the same test ids as search results, so the search is confined to the bookmarks
 * screen.
 */
const rows = (page: Page) => page.getByTestId('test_screen_bookmarks').getByTestId(/^test_search_result_item_/);
/** By its place on the screen, which says nothing about its place in the page. */
const row = (page: Page, index: number) =>
  page.getByTestId('test_screen_bookmarks').getByTestId(`test_search_result_item_${index}`);
const save = (page: Page) => page.getByTestId('test_button_article_bookmark').tap();

/** Starts the app anew. What has just changed is stored a moment later. */
async function restart(page: Page, address: string): Promise<void> {
  // Leaving at once would end the page while its last change is still waiting to be stored.
  await page.waitForTimeout(1500);
  await page.goto(address);
}

/**
 * Goes through `restart`, so a bookmark saved just before is stored when the account comes in. It
 * returns only once the button for logging out is there, so callers can rely on a finished login.
 */
async function logIn(page: Page): Promise<void> {
  await restart(page, `${harness.address()}/konto`);
  const login = page.getByTestId('test_screen_login');
  await login.getByLabel('Benutzername').fill('wiebke');
  await login.getByLabel('Passwort', { exact: true }).fill('gezeiten');
  await login.getByRole('button', { name: 'Anmelden' }).tap();
  await login.getByRole('button', { name: 'Abmelden' }).waitFor();
}

const openArticle = (t: TestContext, options?: AppOptions) => openStoredArticle(harness, t, options);

/** Only pictures of articles count, and only those that have really been drawn. */
const hasPicture = (page: Page) =>
  page.waitForFunction(() => {
    // A picture that has failed or is still loading has a `naturalWidth` of 0, so an `img` element
    // alone is not enough.
    const images = document.querySelectorAll<HTMLImageElement>('img[src*="/bookmarks/image/"]');
    return [...images].some(({ naturalWidth }) => naturalWidth > 0);
  });

// The backend is part of the test's name, which also names the screenshots of a failure, so the
// runs don't overwrite each other's pictures.
for (const backend of backendKinds) {
  test(`what is saved stays without its edition and without a network (${backend})`, async (t) => {
    const page = await openArticle(t, { backend });
    // One finger goes left from x = 370 to x = 40 and turns to the next article. Waiting for its
    // "3 Bilder" keeps `save` from hitting the article before it.
    await touch(page, [[370, 600]], [[40, 600]], 6);
    await page.getByText('3 Bilder').waitFor();
    await save(page);
    await page.getByTestId('test_article_header_back').tap();

    await page.getByTestId('test_pdf_header_SectionListScreen').tap();
    const contents = page.getByTestId('test_screen_section_list');
    await contents.getByTestId('test_pdf_section_item').first().tap();
    // `aria-current` tells saved from unsaved. The locators are evaluated anew at each use, so
    // after the tap below the same `icons(true)` finds two instead of one.
    const icons = (isSaved: boolean) => contents.locator(`[data-testid=test_button_bookmark][aria-current=${isSaved}]`);
    await icons(true).first().waitFor();
    assert.equal(await icons(true).count(), 1);
    await icons(false).first().tap();
    await icons(true).nth(1).waitFor();

    await restart(page, harness.address(backend));
    await page.getByTestId('test_edition_remove').first().tap();
    await page.getByTestId('test_button_remove_yes').tap();
    // `first()` stands for whichever button is first at that moment, so this waits until no
    // edition is left to remove.
    await page.getByTestId('test_edition_remove').first().waitFor({ state: 'detached' });
    // Offline, the reload can only get the start page from the cache, so it must be in there
    // before the network goes.
    await page.waitForFunction(async () => (await caches.match('/')) !== undefined);
    await page.waitForTimeout(700);
    await goOffline(page);
    await page.reload();
    await tab(page, 'merkliste');
    await rows(page).nth(1).waitFor();
    await hasPicture(page);
    // The older one, whose pictures the reader has seen.
    await row(page, 1).tap();
    await page.getByTestId('test_article_text').getByTestId('test_article_image').first().waitFor();
    const picture = page.getByTestId('test_article_text').getByTestId('test_article_image').locator('img').first();
    assert.ok(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth > 0));
    // Drops what the page held in memory; the article and its picture must now come from the
    // device's storage, still without a network.
    await page.reload();
    await page.getByTestId('test_article_text').getByTestId('test_article_image').first().waitFor();
  });
}

// Each backend serves its pictures under a different path, so each needs its own pattern for the
// fault.
for (const [backend, pictures] of [
  ['zarn', '/epaper/bild/'],
  ['hugo', '/hugo/files/[^/]+.jpg'],
  ['fcms', '/fcms/bilder/'],
] as const) {
  test(`pictures of a saved search hit that failed come later (${backend})`, async (t) => {
    await harness.desk('anonymous', { granted: true });
    await harness.desk('faults', { path: pictures, status: 503 });
    const page = await harness.open(t, { backend });
    await page.getByTestId('test_edition_item').first().waitFor();
    await tab(page, 'suche');
    await page.getByTestId('test_input_search').fill('Hafen');
    await page.getByTestId('test_input_search').press('Enter');
    for (const index of [0, 1, 2]) {
      // Focus and Enter reach the button without the swipe that it belongs to.
      await page.getByTestId('test_button_swipe_bookmark').nth(index).focus();
      await page.keyboard.press('Enter');
    }
    await tab(page, 'merkliste');
    await rows(page).nth(2).waitFor();
    // Gives the app time to try for the pictures while they still fail. If the fault were lifted
    // sooner, a first attempt could succeed and the test would show nothing.
    await page.waitForTimeout(2000);
    await harness.desk('reset');
    // The page is not reloaded: leaving the tab and returning must be enough to fetch what failed.
    await tab(page, 'heute');
    await tab(page, 'merkliste');
    await hasPicture(page);
  });
}

test('a swipe deletes without a question, the cell asks first', async (t) => {
  const page = await openArticle(t);
  await save(page);
  await touch(page, [[370, 600]], [[40, 600]], 6);
  await page.getByText('3 Bilder').waitFor();
  await save(page);
  await restart(page, harness.address());
  await tab(page, 'merkliste');
  await rows(page).nth(1).waitFor();
  // Moves to the right this time, from x = 120 to x = 330 over the topmost row, which uncovers its
  // delete button. The pause after it lets the row come to rest before the tap.
  await touch(page, [[120, 130]], [[330, 134]]);
  await page.waitForTimeout(500);
  await row(page, 0).getByTestId('test_button_swipe_delete').tap();
  await rows(page).nth(1).waitFor({ state: 'detached' });
  assert.equal(await rows(page).count(), 1);

  // One of two bookmarks is left after the swipe, so the cell starts at 1. Cancelling has to leave
  // it there; only the confirmed second round brings it to 0.
  await openScreen(page, 'merkzettel', {});
  await page.getByText('Gemerkt: 1').waitFor();
  await page.getByTestId('test_button_bookmark').tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Abbrechen' }).tap();
  await page.getByText('Gemerkt: 1').waitFor();
  await page.getByTestId('test_button_bookmark').tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Löschen' }).tap();
  await page.getByText('Gemerkt: 0').waitFor();
});

test('two devices with one account have the same bookmarks, whatever each did alone', async (t) => {
  // Each call opens a device with storage of its own, so the two share nothing until both have
  // logged in.
  const [phone, tablet] = [await openArticle(t), await openArticle(t)];
  await touch(tablet, [[370, 600]], [[40, 600]], 6);
  await tablet.getByText('3 Bilder').waitFor();
  for (const page of [phone, tablet]) {
    // Saving comes before the login, so each device brings a bookmark that the account doesn't
    // know yet. They are of different articles, as the tablet has swiped on: one and one make the
    // two rows expected below.
    await save(page);
    await logIn(page);
  }
  for (const page of [phone, tablet]) {
    await tab(page, 'merkliste');
    await rows(page).nth(1).waitFor();
  }
  const written = await harness.requests('/konto/merkliste/');
  // A `Set` keeps the order of first appearance, so repeated requests don't matter: paths ending
  // in 1, 1, 2 become 1, 2. Later paths are cut off and not checked.
  assert.deepEqual([...new Set(written.map(({ path }) => path))].slice(0, 2), [
    '/konto/merkliste/1',
    '/konto/merkliste/2',
  ]);
  assert.ok(written.every(({ headers }) => headers.authorization === 'Bearer …'));

  await phone.getByTestId('test_button_swipe_delete').first().focus();
  await phone.keyboard.press('Enter');
  await rows(phone).nth(1).waitFor({ state: 'detached' });
  // Time for the deletion to reach the newspaper before the tablet asks again.
  await phone.waitForTimeout(1000);
  await tab(tablet, 'heute');
  await tab(tablet, 'merkliste');
  await rows(tablet).nth(1).waitFor({ state: 'detached' });
  assert.equal(await rows(tablet).count(), 1);
});
