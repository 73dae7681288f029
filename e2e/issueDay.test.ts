/*
 * Checks which issue the home screen, the lists and the favourites show when a day passes, a
 * filter changes or a range is chosen. The helpers at the top find covers by their full name,
 * edition and date together, so a wait for one is also the check that the right issue is there.
 * Time passes through `sleepUntil`, which sets the page's clock while the app is hidden.
 * `listAhead` changes the server's documents and therefore comes before the page is opened.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { setVisible, waitInPage } from './harness/visibility';

const harness = setUpHarness();

const named = (page: Page, edition: string, day: number) =>
  page.getByRole('button', { name: `${edition}, ${day}. Januar 2027`, exact: true });
/** The cover at home, or one of the favourites. It names what it opens. */
const cover = (page: Page, edition: string, day: number) =>
  named(page, edition, day).and(page.locator(':not([data-testid^=test_edition_item_] *)'));
/** The first cover of a list. */
const newest = (page: Page, edition: string, day: number) =>
  page
    .getByTestId('test_edition_item_0')
    .and(page.locator(':visible'))
    .filter({ has: named(page, edition, day) });
const tab = (page: Page, name: string) => page.getByTestId(`test_bottom_tab_${name}`);
const openFavourites = (page: Page) => page.getByTestId('test_button_header_titelseiten').tap();
/**
 * Screens further down may still have their own button in the document; the last match is taken.
 */
const goBack = (page: Page) => page.getByTestId('test_button_header_back').last().tap();

/** The reader sleeps with the app in the background. */
async function sleepUntil(page: Page, time: string): Promise<void> {
  await setVisible(page, 'hidden');
  // The app gets a moment to notice that it is hidden before the clock jumps, and finds the new
  // time when it is shown again.
  await waitInPage(page, 300);
  await page.context().clock.setSystemTime(new Date(time));
  await setVisible(page, 'visible');
}

/** A document as the newspaper has it. */
const read = async (path: string) => (await fetch(`http://127.0.0.1:${harness.publisher.ports.zarn}${path}`)).text();

/** The maker's server lists the next day's issue in the evening; it is ready at five. */
async function listAhead(): Promise<void> {
  await harness.desk('publish', { day: '2027-01-16' });
  await harness.desk('documents', { path: '/config/config.json', merge: { epaper: { area: { from: -1 } } } });
  // The document is taken as the server has it and goes back with the ready time changed. The
  // search is by exact text: were it written with a space, nothing would be replaced and the issue
  // would be ready at once.
  const replace = (await read('/konto/papers')).replaceAll('"readyTime":0', '"readyTime":"+5"');
  await harness.desk('documents', { path: '/konto/papers', replace });
}

test('an issue that was listed in the evening is there in the morning', async (t) => {
  await listAhead();
  const page = await harness.open(t, { now: new Date('2027-01-15T21:00:00+01:00') });
  await cover(page, 'Birkenfurt', 15).waitFor();
  // At four the new issue is listed but not ready, so the old one has to stay. At seven the same
  // return brings the new one.
  await sleepUntil(page, '2027-01-16T04:00:00+01:00');
  await cover(page, 'Birkenfurt', 15).waitFor();
  await sleepUntil(page, '2027-01-16T07:00:00+01:00');
  await cover(page, 'Birkenfurt', 16).waitFor();
});

test('after a night the lists begin with the new issue', async (t) => {
  const lists = ['titelseiten', 'ausgaben'].map((name) => `/config/grids/${name}.json`);
  for (const path of lists) {
    // Makes both lists run downwards and begin with item 0, so that the new issue belongs at their
    // very top. Here too the pieces must match the served text exactly, or the lists stay as they
    // are.
    const replace = (await read(path))
      .replaceAll(
        '"scrolldirection":"horizontal","elements":{"from":1',
        '"scrolldirection":"vertical","elements":{"from":0',
      )
      .replaceAll('"end":1', '"end":0');
    await harness.desk('documents', { path, replace });
  }
  await listAhead();
  const page = await harness.open(t, { path: '/ausgaben', now: new Date('2027-01-15T21:00:00+01:00') });
  await newest(page, 'Birkenfurt', 15).waitFor();
  await openFavourites(page);
  // The issue that isn't ready yet has the first number.
  await page
    .getByTestId('test_edition_item_1')
    .filter({ has: named(page, 'Birkenfurt', 15) })
    .waitFor();
  await sleepUntil(page, '2027-01-16T07:00:00+01:00');
  const item = newest(page, 'Birkenfurt', 16);
  await item.waitFor();
  // It came in at the beginning of a list that showed another one there.
  const isInSight = (element: Element) =>
    new Promise<boolean>((done) => {
      // An observer reports once on its own after it starts, also for an element out of sight, so
      // the promise is settled either way.
      new IntersectionObserver(([entry]) => done((entry?.intersectionRatio ?? 0) > 0)).observe(element);
    });
  // Waiting for an element doesn't say that it is in view: it may be there and scrolled out above
  // the list.
  assert.ok(await item.evaluate(isInSight));
  await goBack(page);
  await newest(page, 'Birkenfurt', 16).waitFor();
});

test('an edition of the filter whose list fails once comes by itself', async (t) => {
  const page = await harness.open(t, { backend: 'hugo', path: '/ausgaben' });
  await newest(page, 'Birkenfurt', 15).waitFor();
  await harness.desk('faults', { path: '^/hugo/editions/102/', status: 500 });
  await page.getByTestId('test_filter_editions').tap();
  await page.getByRole('checkbox', { name: 'Wellhafen' }).tap();
  await goBack(page);
  // The faults may go only after the list has been asked for. If they went earlier, the request
  // would succeed at the first try and the test would show nothing.
  while ((await harness.requests('/hugo/editions/102/')).length === 0) await page.waitForTimeout(100);
  await harness.clearFaults();
  // No tap comes before this, so the app must have asked again by itself.
  await named(page, 'Wellhafen', 15).waitFor();
});

// The third server has no weekly magazine.
for (const backend of ['zarn', 'hugo'] as const) {
  test(`the favourites take no issue off the home screen (${backend})`, async (t) => {
    const page = await harness.open(t, { backend, path: '/ausgaben' });
    await newest(page, 'Birkenfurt', 15).waitFor();
    await page.getByTestId('test_filter_editions').tap();
    await page.getByRole('checkbox', { name: 'Atempause' }).tap();
    // Takes the daily paper out of the filter again, which leaves the magazine with its issue of
    // the 9th.
    await page.getByRole('checkbox', { name: 'Birkenfurt' }).tap();
    await goBack(page);
    await newest(page, 'Atempause', 9).waitFor();

    await openFavourites(page);
    // The favourites show the daily paper of the 15th although the filter leaves it out. On the
    // way back this must not replace the magazine's issue at home.
    await cover(page, 'Birkenfurt', 15).waitFor();
    await goBack(page);
    await tab(page, 'heute').tap();
    await cover(page, 'Atempause', 9).waitFor();
    await page.getByText('Samstag, 9. Januar 2027').first().waitFor();
  });
}

for (const backend of backendKinds) {
  test(`a range leads to its first issue, on the favourites as at home (${backend})`, async (t) => {
    const page = await harness.open(t, { backend, path: '/ausgaben' });
    await newest(page, 'Birkenfurt', 15).waitFor();
    await openFavourites(page);
    await cover(page, 'Birkenfurt', 15).waitFor();
    await page.getByRole('button', { name: 'Zeitraum wählen' }).tap();
    const day = (date: string) => page.getByTestId(`test_calendar_day_2027-01-${date}`);
    // A Sunday, on which nothing came out.
    await day('10').and(page.locator('[aria-disabled=true]')).waitFor();
    // The later day is tapped first. The range still runs from the 11th to the 13th, and its first
    // issue is that of the 11th.
    await day('13').tap();
    await day('11').tap();
    await cover(page, 'Birkenfurt', 11).waitFor();
    await goBack(page);
    await tab(page, 'heute').tap();
    // The range was chosen on the favourites, and the home screen has to follow it.
    await cover(page, 'Birkenfurt', 11).waitFor();
  });
}
