/*
 * Drives the archive, its calendar and the favourites in a real browser against the sample
 * newspaper, many of the tests once for each kind of backend. Small helpers find tiles, covers and
 * days by test id or accessible name, and the tests combine them with faults, changed documents
 * and a network that is switched off. Most checks first wait for a cover with a known name,
 * because counting elements does not wait: a count taken too early would prove nothing.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { isStored } from './harness/isStored';
import { issueLists } from './harness/issueLists';

const harness = setUpHarness();

const tile = (page: Page, index = 0) => page.getByTestId(`test_edition_item_${index}`);
/** A tile names its edition and its day as soon as its cover is there. */
const cover = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const choice = (page: Page, title: string) => page.getByRole('checkbox', { name: title });
const day = (page: Page, date: string) => page.getByTestId(`test_calendar_day_${date}`);

/** A month knows its days a moment after it has been opened. */
const isEnabled = (page: Page, date: string) =>
  day(page, date).and(page.locator(':not([aria-disabled=true])')).waitFor();

async function showYear(page: Page, year: number) {
  await page.getByTestId('test_calendar_year').tap();
  await page.getByTestId(`test_calendar_choice_${year}`).tap();
}

/**
 * The days are given as month and day, '01-11', and get the year put in front. They may come in
 * any order, and with none the button is tapped without a new choice.
 */
async function chooseRange(page: Page, year: number, ...days: string[]) {
  await page.getByTestId('test_dropdown_period').tap();
  const entry = page.getByText('Zeitraum wählen', { exact: true });
  // The count below doesn't wait, so the open menu has to be certain before it is taken.
  await entry.waitFor();
  // The calendar is there at once when the last choice was made in it.
  if ((await page.getByTestId('test_calendar_year').count()) === 0) await entry.tap();
  await showYear(page, year);
  for (const date of days) await day(page, `${year}-${date}`).tap();
  await page.getByTestId('test_button_period_select').tap();
}

async function chooseOption(page: Page, index: number) {
  await page.getByTestId('test_dropdown_zeitraum').tap();
  await page.getByTestId(`test_dropdown_item_${index}`).tap();
}

/** Addresses that are asked for from now on. */
function watch(page: Page, part: string): string[] {
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes(part)) asked.push(request.url());
  });
  // The list is handed out while it is still empty and grows with each request, so callers read
  // its length later.
  return asked;
}

for (const backend of backendKinds) {
  test(`the archive shows any days of any editions (${backend})`, async (t) => {
    const page = await harness.open(t, { backend, path: '/ausgaben' });
    await cover(page, 'Birkenfurt, 15. Januar 2027').waitFor();

    // The later day is tapped first on purpose. The period from 7 to 11 January includes both
    // ends, which makes five issues: tile 4 is the last, and there is no tile 5.
    await chooseRange(page, 2025, '01-11', '01-07');
    await cover(page, 'Birkenfurt, 11. Januar 2025').waitFor();
    await tile(page, 4).waitFor();
    assert.equal(await tile(page, 5).count(), 0);

    await page.getByTestId('test_filter_editions').tap();
    for (const title of ['Wellhafen', 'Oberlauen']) await choice(page, title).tap();
    await page.getByTestId('test_button_header_back').last().tap();
    // The two editions join Birkenfurt, which was shown from the start, so the filter counts
    // three.
    await page.getByText('3 Ausgaben', { exact: true }).waitFor();
    await cover(page, 'Wellhafen, 11. Januar 2025').waitFor();
  });

  test(`the archive says why it is empty, and fills by itself (${backend})`, async (t) => {
    const page = await harness.open(t, { backend, path: '/ausgaben' });
    await cover(page, 'Birkenfurt, 15. Januar 2027').waitFor();
    // The fault comes only after the first covers are there, so it hits the new period and not the
    // start of the app.
    await harness.desk('faults', { path: issueLists[backend], status: 500 });
    await chooseRange(page, 2025, '01-07', '01-11');
    await page.getByText('Daten konnten nicht vom Server gelesen werden.').waitFor();
    // Nothing is tapped after this. The cover can only appear if the archive asks again of its own
    // accord.
    await harness.desk('reset');
    await cover(page, 'Birkenfurt, 11. Januar 2025').waitFor();

    await goOffline(page);
    await chooseRange(page, 2024, '01-09', '01-12');
    await page.getByText('Keine Verbindung zur Morgenglocke').waitFor();
    // The same without a network: once it is back, the issues have to come without another tap.
    await page.context().setOffline(false);
    await cover(page, 'Birkenfurt, 12. Januar 2024').waitFor();
    // The second entry of this menu limits the list to what is on the device. Nothing of the
    // chosen period was stored, so the message has to differ from that of a missing network.
    await chooseOption(page, 1);
    await page.getByText('Für diese Auswahl ist nichts auf dem Gerät.').waitFor();
  });

  test(`the calendar leads back two years (${backend})`, async (t) => {
    const page = await harness.open(t, { backend });
    await cover(page, 'Birkenfurt, 15. Januar 2027').waitFor();
    await page.getByTestId('test_button_text_showCalendar').tap();
    // Only the year is changed. The calendar stays in January, so the day of 2025 can be tapped
    // without turning any months.
    await showYear(page, 2025);
    await day(page, '2025-01-14').tap();
    await page.getByTestId('test_button_select_pubday').tap();
    await cover(page, 'Birkenfurt, 14. Januar 2025').waitFor();
  });

  test(`the calendar opens with all issues of its month (${backend})`, async (t) => {
    await harness.desk('documents', { path: '/config/config.json', merge: { epaper: { preselectedPublication: 3 } } });
    const page = await harness.open(t, { backend });
    await cover(page, 'Birkenfurt, 15. Januar 2027').waitFor();
    await page.getByTestId('test_button_text_showCalendar').tap();
    // The issue on screen is that of the 15th. A day well before it shows that the whole month was
    // asked for, not just the latest issues.
    await isEnabled(page, '2027-01-04');
    await isEnabled(page, '2027-01-15');

    // Here the address and not today's date decides which month opens. The 30th lies after the
    // addressed day, so the month must be filled in both directions.
    await page.goto(`${harness.address(backend)}/pubday/2026-11-12`);
    await cover(page, 'Birkenfurt, 12. November 2026').waitFor();
    await page.getByTestId('test_button_text_showCalendar').tap();
    await isEnabled(page, '2026-11-12');
    await isEnabled(page, '2026-11-30');
  });
}

test('the calendar keeps the days that it knows when its month does not come', async (t) => {
  await harness.desk('documents', { path: '/config/config.json', merge: { epaper: { preselectedPublication: 3 } } });
  const page = await harness.open(t, { backend: 'fcms' });
  await cover(page, 'Birkenfurt, 15. Januar 2027').waitFor();
  // Set after the cover has come: the latest issues are known by then, and only the request for
  // the whole month fails.
  await harness.desk('faults', { path: '/fcms/tagesausgaben', status: 500 });
  await page.getByTestId('test_button_text_showCalendar').tap();
  await isEnabled(page, '2027-01-14');
  // The 14th is enabled before the failure has arrived, too. Looking again after four seconds
  // shows that the failure doesn't take the day away.
  await page.waitForTimeout(4000);
  await isEnabled(page, '2027-01-14');
  // The 4th is known only from the month that failed, so it must stay disabled.
  assert.equal(await day(page, '2027-01-04').isDisabled(), true);
});

for (const backend of backendKinds) {
  test(`"Geladen" shows what is on the device, also without a network, and takes it off (${backend})`, async (t) => {
    const page = await harness.open(t, { backend });
    // The edition has to be on the device completely before the network goes, or there would be
    // nothing to show later.
    await isStored(page);
    await page.getByText('Ausgaben', { exact: true }).tap();
    await tile(page, 5).waitFor();
    await chooseOption(page, 1);
    await page.getByRole('button', { name: 'Löschen', exact: true }).waitFor();
    // Six tiles were there before the choice; only the stored one may be left.
    assert.equal(await tile(page, 1).count(), 0);

    await goOffline(page);
    // The reload throws away whatever the page held in memory, so the covers and the list below
    // have to come from the device.
    await page.reload();
    await cover(page, 'Birkenfurt, 15. Januar 2027').waitFor();
    await tile(page, 5).waitFor();
    await chooseOption(page, 1);
    await page.getByRole('button', { name: 'Löschen', exact: true }).tap();
    await tile(page).waitFor({ state: 'detached' });
    // Taking off the last edition empties the list, but the menu must stay, or the reader couldn't
    // leave this choice.
    await page.getByTestId('test_dropdown_zeitraum').waitFor();
  });
}

test('one tapped day is a period, and none leaves the period as it was', async (t) => {
  const page = await harness.open(t, { path: '/ausgaben' });
  // The calendar and its button have to be usable in a window only 360 pixels high, too.
  await page.setViewportSize({ width: 740, height: 360 });
  await cover(page, 'Birkenfurt, 15. Januar 2027').waitFor();
  const period = page.getByTestId('test_dropdown_period');
  // No day is tapped here, so the button must leave the 14 days as they were.
  await chooseRange(page, 2027);
  await period.getByText('14 Tage').waitFor();
  // A single day is both the start and the end of the period, which leaves exactly one tile.
  await chooseRange(page, 2027, '01-09');
  await period.getByText('Zeitraum').waitFor();
  await cover(page, 'Birkenfurt, 9. Januar 2027').waitFor();
  assert.equal(await tile(page, 1).count(), 0);
});

test('without a network the calendar offers only what is on the device', async (t) => {
  const page = await harness.open(t);
  await isStored(page);
  await goOffline(page);
  await page.getByTestId('test_button_text_showCalendar').tap();
  await isEnabled(page, '2027-01-15');
  // The 14th has an issue, but it was not stored, so it can't be offered now.
  assert.equal(await day(page, '2027-01-14').isDisabled(), true);
});

test('a month that fails leaves the calendar usable and is asked for again, an answered one is not', async (t) => {
  const page = await harness.open(t);
  await cover(page, 'Birkenfurt, 15. Januar 2027').waitFor();
  const asked = watch(page, '/epaper/ausgaben?from=14&');
  // The path is read as a pattern, so its question mark is escaped; watch looks for the same
  // address as plain text.
  await harness.desk('faults', { path: '/epaper/ausgaben\\?from=14&', status: 500 });
  await page.getByTestId('test_button_text_showCalendar').tap();
  const [previous, next] = [page.getByTestId('test_calendar_previous'), page.getByTestId('test_calendar_next')];
  await previous.tap();
  // Each pass waits for one more request and then looks at the list again, until the failing month
  // has been asked for four times.
  while (asked.length < 4) await page.waitForRequest((request) => request.url().includes('/epaper/ausgaben?from=14&'));
  assert.equal(await day(page, '2026-12-01').isDisabled(), true);
  assert.equal(asked.length, 4);

  await harness.desk('reset');
  // Leaving the month and coming back is what has it asked for again. This fifth request is
  // answered and enables the day.
  await next.tap();
  await previous.tap();
  await isEnabled(page, '2026-12-01');
  await next.tap();
  await previous.tap();
  // A further request would need a moment to show up. The number stays at five, because the
  // answered month is not asked for a second time.
  await page.waitForTimeout(500);
  assert.equal(asked.length, 5);
});

test('a height of 0 leaves the favourites their covers', async (t) => {
  const path = '/config/grids/titelseiten.json';
  const document = await (await fetch(`http://127.0.0.1:${harness.publisher.ports.zarn}${path}`)).text();
  // The comma belongs to the searched text: a height of 1 is replaced, one of 10 or 1.5 is not.
  await harness.desk('documents', { path, replace: document.replaceAll('"height":1,', '"height":0,') });
  const page = await harness.open(t, { path: '/ausgaben' });
  await tile(page).waitFor();
  await page.getByTestId('test_button_header_titelseiten').tap();
  const picture = cover(page, 'Birkenfurt, 15. Januar 2027').locator('img').first();
  const shareInSight = await picture.evaluate(
    (image) =>
      new Promise<number>((done) => {
        // An observer reports once right after it starts to observe, so the share in sight is
        // known without any scrolling. It runs from 0 to 1, and the test allows less than a tenth
        // to be hidden.
        new IntersectionObserver(([entry]) => done(entry?.intersectionRatio ?? 0)).observe(image);
      }),
  );
  assert.ok(shareInSight > 0.9, String(shareInSight));
});

for (const backend of backendKinds) {
  test(`the favourite that the reader swipes to becomes the main edition (${backend})`, async (t) => {
    const page = await harness.open(t, { backend, path: '/ausgaben' });
    await tile(page).waitFor();
    await page.getByTestId('test_button_header_titelseiten').tap();
    await cover(page, 'Birkenfurt, 15. Januar 2027').waitFor();
    await page.getByText('Auswählen', { exact: true }).tap();
    await choice(page, 'Wellhafen').tap();
    await page.getByTestId('test_button_header_back').last().tap();
    const second = cover(page, 'Wellhafen, 15. Januar 2027');
    await second.waitFor();
    // Scrolling the second cover to the start of its row stands in for the swipe.
    await second.evaluate((element) => element.scrollIntoView({ inline: 'start' }));
    // The favourites were waited for with their covers of the 15th. One of the day before shows
    // that the issues of the main edition now come from Wellhafen.
    await cover(page, 'Wellhafen, 14. Januar 2027').waitFor();
  });
}

test('a wrong configuration is named in its cell', async (t) => {
  const cell = { x: 0, columns: 1, rows: 1 };
  // The first cell has no editionCount, and the second writes 'elements' where the message asks
  // for 'element'. The third is correct and shows that its faulty neighbours don't keep it from
  // being drawn.
  const cells = [
    { ...cell, y: 0, contentType: 'filteredPublicationList', scrolldirection: 'vertical' },
    { ...cell, y: 1, contentType: 'favPublicationList', elements: { from: 0, to: 1 } },
    { ...cell, y: 2, contentType: 'text', text: 'Heil' },
  ];
  // The same cells go into both orientations and both sizes, so the result doesn't depend on which
  // of these grids is picked.
  const grids = ['portrait', 'landscape'].map((orientation) => ({
    orientation,
    size: ['smallSmartphone', 'largeSmartphone'],
    pages: [{ name: '', columns: 1, rows: 3, cells }],
  }));
  await harness.desk('documents', { path: '/config/grids/ausgaben.json', merge: { grids } });
  const page = await harness.open(t, { path: '/ausgaben' });
  await page.getByText('Missing editionCount').waitFor();
  await page.getByText("Missing 'element' information.").waitFor();
  await page.getByText('Heil').waitFor();
});
