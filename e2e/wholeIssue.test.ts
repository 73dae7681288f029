/*
 * Checks that today's issue can still be read offline when the reader opens something else while
 * it is being fetched. Each row of a table gives one way to open the other item and the backend to
 * run against, and becomes one test. The order of steps matters: today's pages stay slow until the
 * other item shows, and the network stays until the storing is done.
 */
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import type { BackendKind } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { isStored } from './harness/isStored';

const harness = setUpHarness();

/** The home screen's comes before the archive's. */
const cover = (page: Page) => page.getByTestId('test_edition_item').filter({ visible: true }).first();
const firstPage = (page: Page) => page.getByTestId('test_pdf_page_1').locator('canvas').first();

/** Follows a link in the running app, as another app or a message would do. */
async function follow(page: Page, path: string): Promise<void> {
  // This tab shares the browser context, and so the storage, of the running app. Its text says
  // that the link was opened in the other tab, after which it can close.
  const second = await page.context().newPage();
  await second.goto(new URL(path, page.url()).href);
  await second.getByText('Der Link wurde dort geöffnet.').waitFor();
  await second.close();
}

const ways: [way: string, backend: BackendKind, openOther: (page: Page) => Promise<void>][] = [
  [
    'an issue of the archive',
    'fcms',
    async (page) => {
      await page.getByTestId('test_bottom_tab_ausgaben').tap();
      await page.getByRole('button', { name: 'Birkenfurt, 14. Januar 2027', exact: true }).tap();
    },
  ],
  ['an issue by a link', 'zarn', (page) => follow(page, '/reading/2027-01-14/birkenfurt')],
  ['a magazine', 'hugo', (page) => follow(page, '/reading/2027-01-09/104')],
];

for (const [way, backend, openOther] of ways) {
  test(`today's issue can be read offline though the reader opened ${way} while it came (${backend})`, async (t) => {
    await harness.openToAll();
    await harness.desk('faults', { path: '/20270115\\d+/seite\\.pdf', delay: 1000 });
    const page = await harness.open(t, { backend });
    // Begun before the other item opens, but awaited only just before the network goes.
    const stored = isStored(page);
    await page.waitForRequest(/20270115\d+\/seite\.pdf/);
    await openOther(page);
    await firstPage(page).waitFor();
    await harness.clearFaults();
    await page.getByTestId('test_pdf_header_back').tap();
    await page.waitForURL((url) => !url.pathname.startsWith('/reading/'));
    await page.getByTestId('test_bottom_tab_heute').tap();
    await stored;
    await goOffline(page);
    await cover(page).tap();
    await firstPage(page).waitFor();
  });
}
