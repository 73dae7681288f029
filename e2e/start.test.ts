/*
 * Drives a browser through starts of the app: first and later ones, with the network gone, with
 * answers that fail or come late, through links and beside a second tab. The tests share one
 * harness. They open a page from it and use its desk to break, delay or change what the server
 * answers. Most checks are waits, since a locator or URL that doesn't come in time rejects and
 * fails the test. Faults meant for the first requests have to be set before the page is opened,
 * and those for a later start before the reload.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { openScreen } from './harness/openScreen';
import { leaveAndReturn, setVisible, waitInPage } from './harness/visibility';
import { whenKept } from './harness/whenKept';

const harness = setUpHarness();

const tab = (page: Page, name: string) => page.getByTestId(`test_bottom_tab_${name}`);
/**
 * Drops origin and query and undoes percent-encoding, so that a test can compare with the path as
 * one reads it.
 */
const pathOf = (page: Page) => decodeURIComponent(new URL(page.url()).pathname);
/**
 * The pattern leaves the origin open but must match to the end: /heute passes, /heute?x=1 doesn't.
 */
const home = (page: Page) => page.waitForURL('**/heute');

test('the first start leads through the loading screen to the tabs, and back goes back', async (t) => {
  const page = await harness.open(t);
  await page.getByTestId('test_screen_loading').waitFor();
  await tab(page, 'heute').waitFor();
  await home(page);
  assert.equal(await page.title(), 'Heute · Morgenglocke');

  // Each of the two taps must leave a history entry of its own, as going back passes /mehr before
  // it reaches /heute.
  await tab(page, 'mehr').click();
  await tab(page, 'konto').click();
  await page.getByTestId('test_screen_login').waitFor();
  assert.equal(pathOf(page), '/konto');
  await page.goBack();
  await page.waitForURL('**/mehr');
  await page.goBack();
  await home(page);
});

test('a later start needs no network', async (t) => {
  const page = await harness.open(t);
  await tab(page, 'heute').waitFor();
  await goOffline(page);
  // From here on the page has nothing but what the browser stored during the first load.
  await page.reload();
  await tab(page, 'ausgaben').click();
  await page.waitForURL('**/ausgaben');
});

test('an app whose network went while it was being kept is kept when it is back', async (t) => {
  // Only the reader asks for this file; here it is the browser that keeps the app.
  await harness.desk('faults', { path: '^/pdfjs/pdf.worker', status: 503, times: 1 });
  const page = await harness.open(t);
  await tab(page, 'heute').waitFor();
  // Asks the harness for the requests that named the worker and looks for the refused one.
  const hasFailed = async () => (await harness.requests('pdf.worker')).some(({ status }) => status === 503);
  // The network may go only after the 503 has been given. Going offline earlier could stop the
  // request itself, and the case of a failed file would not be tested.
  while (!(await hasFailed())) await page.waitForTimeout(100);
  // Off and on again at once: the page sees the connection return, and as the fault was good for
  // one request, the file can now be had.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await whenKept(page);
});

test('a first start without the newspaper says so, and goes on by itself when it is back', async (t) => {
  // Without a number of times the fault lasts until the reset below. The pattern covers all paths
  // under /config/ and those that start with /cache-test.
  await harness.desk('faults', { path: '^/(config/|cache-test)', status: 503 });
  const page = await harness.open(t);
  await page.getByText('kann nicht geladen werden').waitFor();
  await harness.desk('reset');
  // Nothing is reloaded or tapped after the reset, so the tabs can come only if the app tries
  // again of its own accord.
  await tab(page, 'heute').waitFor({ timeout: 30_000 });
});

test('code that doesn’t come on a first start is asked for again', async (t) => {
  await harness.desk('faults', { path: '/RequestedEdition-', status: 503 });
  // Anchored at both ends, this pattern meets the bare root path and not the /reading/ path that
  // the test opens.
  await harness.desk('faults', { path: '^/$', stall: true });
  const page = await harness.open(t, { path: '/reading/2027-01-14/birkenfurt' });
  // The code must have been asked for at least once before the faults are lifted, or the first
  // attempt would already succeed and nothing would be asked for again.
  while ((await harness.requests('/RequestedEdition-')).length === 0) await page.waitForTimeout(100);
  await harness.desk('reset');
  await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
});

test('links open what they name, on top of the tabs', async (t) => {
  const page = await harness.open(t, { path: '/reading/2027-01-15/birkenfurt' });
  // Attached but hidden: the tabs are already in the document while the reader lies over them.
  await tab(page, 'heute').waitFor({ state: 'attached' });
  await tab(page, 'heute').waitFor({ state: 'hidden' });
  assert.equal(pathOf(page), '/reading/2027-01-15/birkenfurt');
  // The page never visited /heute by itself. Going back can lead there only because the app laid
  // the tabs beneath the linked screen.
  await page.goBack();
  await home(page);
  await tab(page, 'heute').waitFor();

  const second = await page.context().newPage();
  // Both pages belong to one browser context and so share their storage. The link entered in the
  // second is opened by the first, whose URL changes without a touch.
  await second.goto(`${harness.address()}/article/20270115101001`);
  await second.getByText('Der Link wurde dort geöffnet.').waitFor();
  await page.waitForURL('**/article/20270115101001');

  await second.getByTestId('test_button_take_over').click();
  // Attached is enough here, since the second tab may show the article above its tabs.
  await tab(second, 'heute').waitFor({ state: 'attached' });
  await page.getByTestId('test_screen_other_tab').waitFor();
});

test('a tab that takes the app over keeps its own screen', async (t) => {
  const page = await harness.open(t);
  // The first tab leaves the home screen so that the two can be told apart: a screen handed over
  // would show as /ausgaben in the second.
  await tab(page, 'ausgaben').click();
  await page.waitForURL('**/ausgaben');
  const second = await page.context().newPage();
  await second.goto(harness.address());
  await second.getByTestId('test_button_take_over').click();
  await page.getByText('Sie läuft bereits').waitFor();
  await home(second);
  await second.waitForTimeout(1500); // the first tab would have handed its screen over by now
  // A plain comparison after the pause. Waiting for the URL would pass at once and miss a change
  // that comes later.
  assert.equal(pathOf(second), '/heute');
});

test('a browser that keeps no files for the app is told of in one sentence, in its own language', async (t) => {
  const context = await harness.device(t, { locale: 'en-US' });
  // An init script runs before the scripts of the page, so the app meets the refusal at its very
  // first attempt. It must be added before the page is loaded.
  await context.addInitScript(() => {
    navigator.storage.getDirectory = () => Promise.reject(new DOMException('Refused', 'SecurityError'));
  });
  const page = await context.newPage();
  await page.goto(harness.address());
  await page.getByText('This browser doesn’t let the app store anything.').waitFor();
});

test('a link to an edition waits for the editions on the first start', async (t) => {
  // The list of papers comes four seconds late, so the start has to hold on to the name in the
  // link until it can be looked up.
  await harness.desk('faults', { path: '/konto/papers', delay: 4000 });
  const page = await harness.open(t, { path: '/edition/wellhafen' });
  await page.getByText('Wellhafen', { exact: true }).waitFor();
});

test('a link to nowhere changes nothing', async (t) => {
  // The path names no screen, and the query ends in a broken escape: %A lacks its second digit,
  // and decodeURIComponent throws a URIError on such text.
  const page = await harness.open(t, { path: '/unsinn/12?x=%E0%A4%A' });
  await tab(page, 'heute').waitFor();
  await home(page);
});

test('the emergency page stands before the tabs once per start', async (t) => {
  const merge = { emergencyUrl: `${harness.address()}/konto/hilfe` };
  await harness.desk('documents', { path: '/config/messages.json', merge });
  const page = await harness.open(t);
  await tab(page, 'heute').waitFor();
  await page.waitForTimeout(1500); // until the document is stored: the next start looks for the page of this one
  // The first start showed the tabs although the document already named a page. It is the second
  // start that must put the emergency page before them.
  await page.reload();
  await page.getByTestId('test_screen_emergency').waitFor();
  await page.frameLocator('iframe').getByText('So geht die App').waitFor();
  await page.getByTestId('test_button_emergency_close').click();
  await tab(page, 'heute').waitFor();
  // Waits until the page is out of the document, not merely covered or invisible.
  await page.getByTestId('test_screen_emergency').waitFor({ state: 'detached' });

  // The emergency is over, and the next start learns of it only on its way.
  await harness.desk('documents', { path: '/config/messages.json', merge: { emergencyUrl: '' } });
  await page.reload();
  await tab(page, 'heute').waitFor();
});

test('headings have the publisher’s words as soon as these can be had', async (t) => {
  const texts = '/config/sprachen/de.json';
  await harness.desk('documents', { path: texts, merge: { global: { section_screen_LoginScreen: 'Mein Abo' } } });
  // The changed words exist on the server but can't be fetched yet, so the screen has to open with
  // the heading that the app brings along.
  await harness.desk('faults', { path: texts, status: 503 });
  const page = await harness.open(t);
  await tab(page, 'heute').waitFor();
  await openScreen(page, 'LoginScreen', {});
  await page.getByRole('heading', { name: 'Anmeldung', exact: true }).waitFor();
  // Lifts the faults and leaves the changed document in place. The heading must then change on the
  // open screen, without a reload.
  await harness.clearFaults();
  await page.getByRole('heading', { name: 'Mein Abo', exact: true }).waitFor();
});

test('new icons are drawn when they arrive', async (t) => {
  const icons = ['home', 'newspaper'].map((name) => ({ name, filename: 'icons/search.png' }));
  await harness.desk('documents', { path: '/config/config.json', merge: { icons } });
  const page = await harness.open(t);
  await tab(page, 'heute').waitFor();
  await page.waitForTimeout(1500); // until the start is stored: the next one doesn't wait for the icons
  // Takes back the changed icons, so that the stored start and the server now differ. The delay
  // set next lets the tabs appear well before the new pictures arrive.
  await harness.desk('reset');
  await harness.desk('faults', { path: '^/config/icons/', delay: 1500 });
  await page.reload();
  await tab(page, 'heute').waitFor();
  // A picture that hasn't loaded or has failed has a natural width of 0. The count of five is
  // needed as well, because every() is true for an empty list.
  await page.waitForFunction(() => {
    const drawn = [...document.querySelectorAll<HTMLImageElement>('[data-testid^=test_bottom_tab] img')];
    return drawn.length === 5 && drawn.every(({ naturalWidth }) => naturalWidth > 0);
  });
});

/** The cover of a January day on the home screen. */
const issue = (page: Page, day: string) =>
  page.getByTestId('test_edition_item').and(page.getByLabel(`, ${day}. Januar 2027`));

for (const backend of backendKinds) {
  test(`today's issue comes after a start without a network (${backend})`, async (t) => {
    // Must come before the page is opened, so that the issue of the 14th is the newest one the app
    // can find and store.
    await harness.desk('withdraw');
    const page = await harness.open(t, { backend });
    // The label is matched in part, from the comma on, so the day is found whatever the edition:
    // "Birkenfurt, 14. Januar 2027" fits.
    await issue(page, '14').waitFor();

    await goOffline(page);
    await page.reload();
    await issue(page, '14').waitFor();
    // Hidden before the issue appears and the network returns, so that the app learns of both
    // while nobody is looking and must act once it is visible again.
    await setVisible(page, 'hidden');
    await harness.desk('publish');
    await page.context().setOffline(false);
    await setVisible(page, 'visible');
    await issue(page, '15').waitFor({ timeout: 12_000 });
  });

  test(`today's issue comes though the reader left while the configuration was checked (${backend})`, async (t) => {
    await harness.desk('withdraw');
    const page = await harness.open(t, { backend });
    await issue(page, '14').waitFor();

    await harness.desk('faults', { path: '/config/config.json', delay: 800 });
    await page.reload();
    await issue(page, '14').waitFor();
    await leaveAndReturn(page);
    // Published between two returns: the first finds nothing new, and having asked then must not
    // keep the second from asking again.
    await harness.desk('publish');
    await leaveAndReturn(page);
    await issue(page, '15').waitFor({ timeout: 12_000 });
  });

  test(`today's issue comes though the configuration is always late (${backend})`, async (t) => {
    await harness.desk('withdraw');
    const page = await harness.open(t, { backend });
    await issue(page, '14').waitFor();

    // Longer than the stays before the issue is published: the two waits make 2400 ms, while one
    // answer takes 3000. The app must not make the new issue depend on a check that ends within a
    // single stay.
    await harness.desk('faults', { path: '/config/config.json', delay: 3000 });
    await page.reload();
    await issue(page, '14').waitFor();
    await waitInPage(page, 1200);
    await leaveAndReturn(page);
    await waitInPage(page, 1200);
    await harness.desk('publish');
    await leaveAndReturn(page);
    // More time than in the tests above, as each answer for the configuration alone takes three
    // seconds.
    await issue(page, '15').waitFor({ timeout: 20_000 });
  });
}
