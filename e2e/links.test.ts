/*
 * Follows links into the app and checks where they end: in the reader, on the home screen, at an
 * article, or where the user already was. `follow` opens a link in a second tab while the first
 * keeps running, and `isOnFirstPage` or a wait for a URL then looks at the first tab. Whether a
 * day opens in the reader depends on the access granted through `harness.desk`, which is set
 * before the page opens. Tests that depend on the backend are registered once for each kind.
 */
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { type BackendKind, backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { leaveAndReturn } from './harness/visibility';

const harness = setUpHarness();

const tab = (page: Page, name: string) => page.getByTestId(`test_bottom_tab_${name}`);

/**
 * The URL pattern fixes the day but takes any edition after it. The canvas is awaited as well,
 * since the address alone doesn't show that page 1 is there.
 */
async function isOnFirstPage(page: Page, day: string): Promise<void> {
  await page.waitForURL(`**/reading/${day}/*`);
  await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
}

async function leaveReader(page: Page): Promise<void> {
  await page.getByTestId('test_pdf_header_back').tap();
  await page.waitForURL((url) => !url.pathname.startsWith('/reading/'));
}

/** Follows a link in the running app, as another app or a message would do. */
async function follow(page: Page, path: string): Promise<void> {
  // A page of the same context shares storage with the first, as two tabs of one browser do. The
  // path starts with a slash, so only the origin of the current address is kept. The text is
  // awaited before closing, because it tells that the link has been handed over.
  const second = await page.context().newPage();
  await second.goto(new URL(path, page.url()).href);
  await second.getByText('Der Link wurde dort geöffnet.').waitFor();
  await second.close();
}

/**
 * `satisfies` makes a backend kind without an entry here a type error.
 */
const editions = { zarn: 'birkenfurt', hugo: '101', fcms: '101' } satisfies Record<BackendKind, string>;

for (const backend of backendKinds) {
  test(`links to an edition and to a day end at the first page, however they are followed (${backend})`, async (t) => {
    await harness.desk('anonymous', { granted: true });
    const yesterday = `/reading/2027-01-14/${editions[backend]}`;
    const page = await harness.open(t, { backend, path: yesterday });
    await isOnFirstPage(page, '2027-01-14');
    await page.reload();
    await isOnFirstPage(page, '2027-01-14');

    await leaveReader(page);
    await tab(page, 'mehr').tap();
    await follow(page, '/pubday/2026-10-01');
    await isOnFirstPage(page, '2026-10-01');
    await follow(page, '/pubday/2027-01-13');
    await isOnFirstPage(page, '2027-01-13');
    // The same link is followed twice, first with another day open in the reader and then after
    // leaving it. An app that ignores a link equal to the last one would fail at the second.
    await follow(page, yesterday);
    await isOnFirstPage(page, '2027-01-14');
    await leaveReader(page);
    await follow(page, yesterday);
    await isOnFirstPage(page, '2027-01-14');

    await goOffline(page);
    await page.reload();
    await isOnFirstPage(page, '2027-01-14');
  });
}

test('without access a link to a day or an edition ends at the home screen, whatever was open', async (t) => {
  const page = await harness.open(t);
  // Without the filter, `first()` could pick a cover from a screen that is in the document but
  // hidden.
  const cover = page.getByTestId('test_edition_item').filter({ visible: true });
  // `and` needs one element to match both, so the issue has to be the first visible cover, not
  // just somewhere in the list.
  const isOnShow = async (issue: string) => {
    await page.waitForURL('**/heute');
    await cover.first().and(page.getByLabel(issue)).waitFor();
  };
  await tab(page, 'ausgaben').tap();
  await follow(page, '/pubday/2027-01-13');
  await isOnShow('Birkenfurt, 13. Januar 2027');
  // This puts the reader on top, so that the next link arrives over an open issue instead of a
  // tab.
  await cover.first().tap();
  await isOnFirstPage(page, '2027-01-13');
  await follow(page, '/pubday/2027-01-14');
  await isOnShow('Birkenfurt, 14. Januar 2027');
  await tab(page, 'ausgaben').tap();
  await follow(page, '/edition/wellhafen');
  await isOnShow('Wellhafen, 15. Januar 2027');
});

for (const backend of backendKinds) {
  test(`a link may call an edition by its short name (${backend})`, async (t) => {
    // `wellhafen` stands where `hugo` and `fcms` otherwise take a number such as `101`.
    await isOnFirstPage(await harness.open(t, { backend, path: '/reading/2027-01-14/wellhafen' }), '2027-01-14');
  });
}

test('a link that comes while a question is open opens when that is answered', async (t) => {
  const page = await harness.open(t);
  await tab(page, 'heute').waitFor();
  const merge = { version: 3, startupRequest: { enabled: true } };
  await harness.desk('documents', { path: '/config/messages.json', merge });
  // The changed messages are in place before the return, which is what makes the running app ask
  // its question.
  await leaveAndReturn(page);
  const answer = page.getByTestId('test_button_consent_submitall');
  await answer.waitFor();
  // This resolves while the question is still open; the address is only expected to change after
  // the answer.
  await follow(page, '/article/20270115101001');
  await answer.click();
  await page.waitForURL('**/article/20270115101001');
});

test('a link to a day that nobody has changes nothing', async (t) => {
  const page = await harness.open(t, { backend: 'hugo', path: '/pubday/2030-01-01' });
  // A tap needs exactly one match, so the dialog must have a single button.
  await page.getByRole('alertdialog').getByRole('button').tap();
  await page.getByLabel('Birkenfurt, 15. Januar 2027').waitFor();
});

test('links that need no editions work without them', async (t) => {
  await harness.desk('faults', { path: '/konto/papers', status: 503 });
  const page = await harness.open(t, { path: '/ausgaben' });
  // The app was opened at this address, so the URL check could pass at once. Waiting for the tab
  // first makes it a check that the started app hasn't moved elsewhere.
  await tab(page, 'ausgaben').waitFor();
  await page.waitForURL('**/ausgaben');
});
