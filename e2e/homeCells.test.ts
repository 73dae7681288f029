/*
 * Checks what the cells of the home screen show and open: magazines, weather, articles, contents
 * and brochures. Many tests first put a layout of their own on the server with `show` or `showAll`
 * and then open the page, which reads it from there. Faults and replaced documents let the
 * newspaper fail, recover or reach the next day while the app is running. Results are read from
 * the screen, so a wait for content comes before a count, which takes the page as it is at that
 * moment.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { magazines, widget } from '../publisher/config/grids/brochures';
import { breakpoints, type Cell, everywhere, page as gridPage } from '../publisher/config/grids/frame';
import { weatherConfig } from '../publisher/config/grids/weather';
import { sectionlist } from '../publisher/config/reader';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { findWifi, openOverMobileData } from './harness/mobileData';
import { setVisible } from './harness/visibility';

const harness = setUpHarness();

/** The issue day on show is that of the front page. */
const frontPage: Cell = { x: 0, y: 6, columns: 12, rows: 6, contentType: 'publication' };

/**
 * Writes one page of twelve rows for all breakpoints, in the order of the cells given, which
 * matters where two cells compete. It has to be awaited before the page is opened, or the app may
 * start with the former layout.
 */
const showAll = (cells: Cell[]) => {
  const replace = { breakpoints, grids: everywhere(gridPage({ rows: 12 }, cells)) };
  return harness.desk('documents', { path: '/config/grids/heute.json', replace });
};
/** Replaces the home screen by these cells above the front page. */
const show = (...cells: Cell[]) => showAll([...cells, frontPage]);

/**
 * Keeps everything of the magazine cell but its `supplementsConfig`, which is replaced as a whole:
 * nothing of the former one is merged in.
 */
const list: Cell = {
  ...magazines,
  supplementsConfig: { scrollview: { enabled: true, direction: 'vertical', elements: 2 }, title: { fontSize: 14 } },
};
const supplement = (page: Page) => page.getByRole('button', { name: 'Atempause' });
/** Of a magazine inside an issue there is another one. */
const firstPage = (page: Page) => page.getByTestId('test_pdf_page_1').locator('canvas').first();

test('a magazine of the maker’s server opens page by page', async (t) => {
  await show(list);
  const page = await harness.open(t);
  await supplement(page).first().tap();
  await firstPage(page).waitFor();
});

test('the magazines of an fCMS paper stand in a carousel', async (t) => {
  await show(magazines);
  const page = await harness.open(t, { backend: 'fcms' });
  await supplement(page).first().tap();
  await firstPage(page).waitFor();
});

test('a Hugo issue brings its supplements along', async (t) => {
  await harness.desk('anonymous', { granted: true });
  await show(list);
  const page = await harness.open(t, { backend: 'hugo', path: '/pubday/2027-01-09' });
  await firstPage(page).waitFor();
  await page.getByTestId('test_pdf_header_back').tap();
  // The tap finds the supplement on the home screen after the way back from the issue, and the
  // first page awaited next is that of the supplement.
  await supplement(page).tap();
  await firstPage(page).waitFor();
});

test('what a screen lacks comes by itself when the newspaper is well again', async (t) => {
  // The cells below fill the page exactly: 4 rows of magazines, then 2 each for weather, list,
  // article and front page make 12.
  const place = { x: 0, columns: 12, rows: 2 };
  const list = '%ORIGIN%/online/artikel/%EDITION%.xml';
  const articleListConfig = { url: `${list}?anzahl=3`, space: 0, layout: {} };
  const cells: Cell[] = [
    { ...magazines, rows: 4 },
    { ...place, y: 4, contentType: 'weather', weatherConfig },
    { ...place, y: 6, contentType: 'articleList', articleListConfig },
    { ...place, y: 8, contentType: 'article', articleUrl: `${list}?anzahl=1`, layout: {} },
    { ...frontPage, y: 10, rows: 2 },
  ];
  // Emptying the origin turns the addresses into paths such as `/online/artikel/%EDITION%.xml`.
  // The mark for the edition stays in the document that the app receives.
  await showAll(JSON.parse(JSON.stringify(cells).replaceAll('%ORIGIN%', '')));
  const fail = (path: string) => harness.desk('faults', { path, status: 503 });
  // At first the layout itself is refused, so that the app has no cells to show at all.
  await fail('/config/grids/heute.json');
  const page = await harness.open(t);
  await page.getByText('layoutConfig error').waitFor();

  // The sources of the cells fail before the layout is let through. The other way round, a cell
  // could load its content in between and never show an error.
  await fail('/online/|/beilagen/');
  // The same path without a status: the layout can be had again, and the app has to fetch it with
  // no help from the reader.
  await harness.desk('faults', { path: '/config/grids/heute.json' });
  await page.getByText('Keine Beilagen verfügbar').waitFor();
  // The weather, the list and the single article.
  const errors = page.getByTestId('test_grid_error');
  // The third match, counted from 0. When it is there, all three cells have reported their error.
  await errors.nth(2).waitFor();

  await harness.clearFaults();
  await page.getByText('Freitag, 15. Januar').waitFor();
  await supplement(page).first().waitFor();
  // The list and the single article both have an item with the number 0, so it takes the second
  // match to know that both have recovered.
  await page.getByTestId('test_article_item_0').nth(1).waitFor();
  // Counting doesn't wait, which is why the content of the cells is awaited first.
  assert.equal(await errors.count(), 0);
});

test('a link opens the supplement of a day, once', async (t) => {
  await show(magazines);
  const page = await harness.open(t, { path: '/opensupplement/Atempause/2027-01-02' });
  await firstPage(page).waitFor();
  await page.getByTestId('test_pdf_header_back').tap();
  await supplement(page).first().waitFor();
  // An absence can't be awaited. The pause gives the link time to open the supplement again, and
  // the count then shows that it didn't.
  await page.waitForTimeout(3500);
  assert.equal(await firstPage(page).count(), 0);
});

test('over mobile data the reader is asked before a supplement opens', async (t) => {
  await show(magazines);
  const page = await openOverMobileData(harness, t);
  const question = page.getByTestId('test_modal_allowDownload');
  // The first time it is about the edition of the day.
  await question.getByText('Abbrechen').tap();
  await question.waitFor({ state: 'detached' });
  // The question is a new one: declining the edition of the day must not count as an answer for
  // the supplement.
  await supplement(page).first().tap();
  await question.getByText('Jetzt laden', { exact: true }).tap();
  await firstPage(page).waitFor();
});

for (const wanted of ['edition', 'supplement'] as const) {
  test(`with Wi-Fi the ${wanted} opens that the reader was asked about, and none that was declined`, async (t) => {
    // If both opened, the later cell would win.
    await showAll(wanted === 'edition' ? [frontPage, magazines] : [magazines, frontPage]);
    const page = await openOverMobileData(harness, t);
    const question = page.getByTestId('test_modal_allowDownload');
    const tiles = { edition: page.getByTestId('test_edition_item'), supplement: supplement(page).first() };
    const decline = async () => {
      await question.getByText('Abbrechen').tap();
      await question.waitFor({ state: 'detached' });
    };
    // The first time it is about the edition of the day.
    await decline();
    // For `edition` this taps the supplement and declines it, then taps the edition and leaves the
    // question open. For `supplement` the parts are exchanged. So when the Wi-Fi comes, one
    // question is waiting and two were declined.
    await tiles[wanted === 'edition' ? 'supplement' : 'edition'].tap();
    await decline();
    await tiles[wanted].tap();
    await question.waitFor();
    await findWifi(page);
    await firstPage(page).waitFor();
    // The address of an edition has its name in it and that of a supplement doesn't, so one
    // comparison serves both runs: it expects true for the first and false for the second.
    assert.equal(new URL(page.url()).pathname.includes('birkenfurt'), wanted === 'edition');
  });
}

test('the weather of a cell opens with the days to come', async (t) => {
  const page = await harness.open(t, { size: 'tablet' });
  await page.getByTestId('test_button_weather').click();
  const screen = page.getByTestId('test_screen_weather');
  await screen.getByText('7-Tage-Vorhersage').waitFor();
  await screen.getByText('Heute').waitFor();

  // The reader leaves the app there, and comes back on the next day.
  await setVisible(page, 'hidden');
  // The clock moves while the page is hidden, and the feed is exchanged before it shows again. The
  // app then has to notice the new day from the return alone.
  await page.context().clock.setSystemTime(new Date('2027-01-16T07:00:00+01:00'));
  const replace = '<data><weather><date>2027-01-16</date></weather></data>';
  await harness.desk('documents', { path: '/online/wetter.xml', replace });
  await setVisible(page, 'visible');
  await screen.getByText('Samstag, 16. Januar').waitFor();
});

test('the weather comes with the network, and a broken feed says so', async (t) => {
  await harness.desk('faults', { path: '/online/wetter', status: 500 });
  const page = await harness.open(t, { size: 'tablet' });
  await page.getByText('Die Wetterdaten konnten nicht abgerufen werden.').waitFor();
});

for (const size of ['phone', 'tablet'] as const) {
  test(`every day in the weather drawer has its picture, also when the weather stays as it is (${size})`, async (t) => {
    const day = (date: string, warmth: number) =>
      `<weather><date>${date}</date><maxtempC>${warmth}</maxtempC><mintempC>${warmth - 4}</mintempC><hourly><weatherCode>113</weatherCode></hourly></weather>`;
    // Four days with maxima of 20 to 23 degrees and minima of 16 to 19. As no maximum appears
    // twice, each day can be found by its own number below, and all of them share one weather code
    // and so one picture.
    const days = ['15', '16', '17', '18'].map((date, index) => day(`2027-01-${date}`, index + 20));
    await harness.desk('documents', { path: '/online/wetter.xml', replace: `<data>${days.join('')}</data>` });
    // They are all asked for before the first one is there.
    await harness.desk('faults', { path: '/config/weather/113.png', delay: 300 });
    const page = await harness.open(t, { size });
    await page.getByText('Alle Nachrichten').click();
    await page.getByTestId('test_button_weather_drawer').click();
    for (const index of days.keys()) await page.getByText(`${index + 20} ˚C`).waitFor();
    // This runs inside the page and can't see the variables of the test, so the count is handed
    // over as an argument. An image that hasn't loaded or is broken has a natural width of 0.
    const areDrawn = (count: number) => {
      const pictures = document.querySelectorAll<HTMLImageElement>('img[src$="/static/113.png"]');
      return pictures.length === count && [...pictures].every(({ naturalWidth }) => naturalWidth > 0);
    };
    await page.waitForFunction(areDrawn, days.length);
  });
}

for (const backend of backendKinds) {
  test(`the contents open an article, and the edition then opens on its page (${backend})`, async (t) => {
    await harness.desk('anonymous', { granted: true });
    await show({ x: 0, y: 0, columns: 12, rows: 6, contentType: 'sectionList', sectionlistConfig: sectionlist });
    const page = await harness.open(t, { backend });
    const section = page.getByRole('button', { name: 'Das Tal' });
    // The contents can be on show before their pictures. They get a minute, as the edition has to
    // arrive first.
    await page.waitForFunction(() => document.querySelector('[data-testid=test_pdf_section_item] img'), undefined, {
      timeout: 60_000,
    });
    await section.click();
    await page.getByText('Das Trinkwasser kommt').click();
    await page.getByTestId('test_screen_article').first().waitFor();
    await page.goBack();
    await page.getByTestId('test_edition_item').click();
    // The edition was opened by its cover, which would otherwise lead to page 1. Page 3 shows that
    // the app remembers where the article stands.
    await page.getByTestId('test_pdf_page_3').locator('canvas').waitFor();
  });
}

test('brochures show once the reader has agreed', async (t) => {
  await harness.desk('documents', { path: '/config/messages.json', merge: { startupRequest: { enabled: true } } });
  const origin = harness.address();
  // The cell gets the full address of the harness here, mark by mark, in contrast to the bare
  // paths of the articles above.
  await show(JSON.parse(JSON.stringify({ ...widget, y: 0 }).replaceAll('%ORIGIN%', origin)));
  const page = await harness.open(t);
  const dialog = page.getByTestId('test_screen_consent');
  await dialog.getByTestId('test_button_consent_submit').click();
  await dialog.waitFor({ state: 'detached' });
  // The same button a second time: the first one closed the dialog at the start, this one belongs
  // to the cell and lets the brochures in.
  await page.getByTestId('test_button_consent_submit').click();
  const frame = page.frameLocator('iframe');
  await frame.getByText('Backstube Morgenrot').click();
  const brochure = page.getByTestId('test_screen_webview');
  await brochure.frameLocator('iframe').getByRole('heading', { name: 'Backstube Morgenrot' }).waitFor();
  await page.goBack();
  await brochure.waitFor({ state: 'detached' });
  await frame.getByText('Backstube Morgenrot').waitFor();
});
