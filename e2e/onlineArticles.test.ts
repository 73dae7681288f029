/*
 * Checks the online articles from the teasers in the home screen's grid to the reader and its
 * gallery, with slow, missing and broken answers, without access and without a network. Most tests
 * open the screen as the server has it; others first put their own cells there with `show`, built
 * by `articles`, or replace the grid document themselves. Such documents have to be in place
 * before `harness.open`, because the page reads them as it starts. Faults come before it when they
 * concern the lists, but after the first teaser when only an opened article should meet them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { breakpoints, type Cell, everywhere, page as gridPage } from '../publisher/config/grids/frame';
import { leadTeaser, rowTeaser, sectionTitle } from '../publisher/config/grids/teasers';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { touch } from './harness/touch';
import { leaveAndReturn, setVisible } from './harness/visibility';

const harness = setUpHarness();

/**
 * `show` strips `%ORIGIN%`, which leaves a path on the server itself. `%EDITION%` stays in the
 * document for the app to fill in; the tests that replace the list do so under `birkenfurt.xml`.
 */
const list = '%ORIGIN%/online/artikel/%EDITION%.xml';
const teaser = (page: Page, index: number) => page.getByTestId(`test_article_item_${index}`);
/** The article that is open; its neighbours begin to tell of it, too. */
const inReader = (page: Page, beginning: string) => page.getByTestId('test_article_text').getByText(beginning);
const firstTitle = 'Das Heimatmuseum räumt auf und findet ein Schiff';
/**
 * A passage from the body of the first article: it proves that the text is there, and `comeLate`
 * measures its position.
 */
const words = (page: Page) => inReader(page, 'Eigentlich sollte nur die Heizung');

/**
 * The given config is spread last and only one level deep, so a `layout` passed in replaces the
 * default with `rowTeaser` as a whole. An empty object yields a list without any address.
 */
const articles = (y: number, rows: number, articleListConfig: object): Cell => ({
  ...{ x: 0, y, columns: 12, rows },
  contentType: 'articleList',
  articleListConfig: { space: 0, layout: { contentBox: rowTeaser }, ...articleListConfig },
});

/** Replaces the home screen by these cells. */
const show = (...cells: Cell[]) => {
  const replace = { breakpoints, grids: everywhere(gridPage({ rows: 12 }, cells)) };
  // Replacing in the JSON text reaches the addresses at whatever depth they stand in the cells.
  const text = JSON.stringify(replace).replaceAll('%ORIGIN%', '');
  return harness.desk('documents', { path: '/config/grids/heute.json', replace: JSON.parse(text) });
};

for (const backend of backendKinds) {
  test(`a press on a teaser of the home screen opens its article (${backend})`, async (t) => {
    await harness.desk('anonymous', { granted: true });
    // One backend runs on a tablet, so both sizes are covered without doubling the tests.
    const page = await harness.open(t, { backend, size: backend === 'hugo' ? 'tablet' : 'phone' });
    await teaser(page, 0).getByText(firstTitle).click();
    await words(page).waitFor();
  });
}

/** Those of the first article, whichever server they are on. */
const pictures = '-(401533|510353|129756|385241|905184|508564|592208)-.*jpg';
/**
 * Limited to the text of the article, so that pictures in the gallery or in teasers don't count.
 */
const leadPicture = (page: Page) => page.getByTestId('test_article_text').getByTestId('test_article_image');

/** Waits for the pictures of the article, which were not there yet, and for all of them in the gallery. */
async function comeLate(page: Page): Promise<void> {
  // Measured while the pictures are still missing, to be compared at the end.
  const place = await words(page).boundingBox();
  // Runs inside the browser, so it can't use variables of this module. It serves twice: once to
  // ask about the present, once to wait.
  const isDrawn = () => {
    const images = document.querySelectorAll<HTMLImageElement>('[data-testid=test_article_image] img');
    return [...images].some((image) => image.naturalWidth > 0);
  };
  // If a picture were already drawn here, the rest would prove nothing about late ones.
  assert.equal(await page.evaluate(isDrawn), false);
  // The place of the picture has to take a tap even while it is empty.
  await leadPicture(page).tap();
  await page.waitForFunction(() => {
    const images = document.querySelectorAll<HTMLImageElement>('[data-testid=test_screen_gallery] img');
    // `every` is true for an empty list, so the length is checked as well: at least three
    // pictures, all of them loaded.
    return images.length > 2 && [...images].every((image) => image.naturalWidth > 0);
  });
  await page.goBack();
  await page.waitForFunction(isDrawn);
  // The box has position and size within the window, so both a shift by the pictures and a lost
  // scroll position after the gallery would show.
  assert.deepEqual(await words(page).boundingBox(), place);
}

for (const backend of backendKinds) {
  test(`the words of an article don’t wait for its pictures, which move nothing (${backend})`, async (t) => {
    await harness.desk('anonymous', { granted: true });
    const page = await harness.open(t, { backend });
    // The home screen is complete before the pictures slow down; only the opened article is meant
    // to wait for them.
    await teaser(page, 0).getByText(firstTitle).waitFor();
    await harness.desk('faults', { path: pictures, delay: 6000 });
    await teaser(page, 0).getByText(firstTitle).click();
    await words(page).waitFor();
    await comeLate(page);
  });

  test(`pictures that are missing offline come with the network (${backend})`, async (t) => {
    await harness.desk('anonymous', { granted: true });
    const page = await harness.open(t, { backend });
    await teaser(page, 0).getByText(firstTitle).waitFor();
    // The article is opened once online with failing pictures, so its words have been fetched but
    // its pictures haven't. Offline, it must open again from what was kept.
    await harness.desk('faults', { path: pictures, status: 500 });
    await teaser(page, 0).getByText(firstTitle).click();
    await words(page).waitFor();
    await page.goBack();
    await goOffline(page);
    await teaser(page, 0).getByText(firstTitle).click();
    await words(page).waitFor();
    // The fault is lifted while the page is still offline, so that the first attempt after the
    // network returns can succeed.
    await harness.desk('reset');
    // The delay of one second lets `comeLate` take its measurement and find no picture drawn
    // before the network is back. It isn't awaited, because both have to run side by side.
    setTimeout(() => void page.context().setOffline(false), 1000);
    await comeLate(page);
  });
}

test('a picture that the server lacks is asked for once, and the article does without', async (t) => {
  await harness.desk('anonymous', { granted: true });
  const page = await harness.open(t);
  await teaser(page, 0).getByText(firstTitle).waitFor();
  await harness.desk('faults', { path: pictures, status: 404 });
  await teaser(page, 0).getByText(firstTitle).click();
  await words(page).waitFor();
  // Gives repeated requests time to happen before they are counted.
  await page.waitForTimeout(500);
  assert.equal(await leadPicture(page).count(), 0);
  assert.equal((await harness.requests('/epaper/bild/harbour-401533')).length, 1);
});

test('a swipe in the reader leads to the next teaser’s article, and what was read is marked', async (t) => {
  await harness.desk('anonymous', { granted: true });
  const page = await harness.open(t);
  await teaser(page, 0).getByText(firstTitle).click();
  await words(page).waitFor();
  // The finger moves 330 px to the left at a constant height, which brings the article of teaser
  // 1.
  await touch(page, [[360, 600]], [[30, 600]]);
  await inReader(page, 'In Kaltenrain läutete').waitFor();
  await page.goBack();
  await teaser(page, 0).getByText('Gelesen').waitFor();
});

test('without access a teaser leads through the login to its article', async (t) => {
  const page = await harness.open(t);
  await teaser(page, 1).click();
  const login = page.getByTestId('test_screen_login');
  await login.getByLabel('Benutzername').fill('wiebke');
  await login.getByLabel('Passwort', { exact: true }).fill('gezeiten');
  await login.getByRole('button', { name: 'Anmelden' }).tap();
  // The login has to remember which teaser was pressed: this is the article of teaser 1, not the
  // first one.
  await inReader(page, 'In Kaltenrain läutete').waitFor();
});

test('one article a page, to swipe through', async (t) => {
  await show(
    articles(0, 12, { url: `${list}?anzahl=3`, direction: 'horizontal-paged', layout: { contentBox: leadTeaser } }),
  );
  const page = await harness.open(t);
  await teaser(page, 0).getByText(firstTitle).waitFor();
  await touch(page, [[340, 500]], [[40, 500]]);
  await page.waitForFunction(() => {
    // The second teaser may be in the document before the swipe, beyond the right edge. Only a
    // left edge between 0 and 40 px shows that its page has come to rest; as long as there is no
    // such element, the wait goes on.
    const left = document.querySelector('[data-testid=test_article_item_1]')?.getBoundingClientRect().left;
    return left !== undefined && left >= 0 && left < 40;
  });
});

test('a section title leads to another page of the screen', async (t) => {
  const sport = articles(0, 12, {
    url: `/online/artikel/birkenfurt.xml?anzahl=1`,
    sections: [sectionTitle(0, 'Sport', 1)],
  });
  const other: Cell = { x: 0, y: 0, columns: 12, rows: 1, contentType: 'text', text: 'Die andere Seite' };
  const second = gridPage({ name: 'Mehr vom Sport', rows: 12 }, [other]);
  const grids = everywhere(gridPage({ name: 'Sport', rows: 12 }, [sport]));
  // `show` builds a single page, so the document is put together here. The second page is added to
  // every grid, whichever breakpoint applies.
  const replace = {
    breakpoints,
    grids: grids.map((grid) => ({ ...grid, pageBar: {}, pages: [...grid.pages, second] })),
  };
  await harness.desk('documents', { path: '/config/grids/heute.json', replace });
  const page = await harness.open(t, { size: 'tablet' });
  // The exact match keeps out the name of the other page, `Mehr vom Sport`.
  await page.getByText('Mehr', { exact: true }).tap();
  await page.waitForFunction(() => {
    const text = [...document.querySelectorAll('div')].find((element) => element.textContent === 'Die andere Seite');
    // The text can be in the document while its page is off screen, so its left edge has to lie
    // within the window.
    const left = text?.getBoundingClientRect().left;
    return left !== undefined && left >= 0 && left < innerWidth;
  });
});

test('documents that deliver are joined in their order, and a pull fetches them anew', async (t) => {
  await harness.desk('faults', { path: 'ressort=Kultur', status: 500 });
  // The middle document fails. The first and the last give one article each, and these must become
  // teasers 0 and 1 without a gap.
  const urls = [`${list}?anzahl=1`, `${list}?ressort=Kultur`, `${list}?ressort=Sport&anzahl=1`];
  await show(articles(0, 12, { urls, sections: [sectionTitle(1, 'Sport')] }));
  const page = await harness.open(t);
  await teaser(page, 0).getByText(firstTitle).waitFor();
  await teaser(page, 1).getByText('Elf Tore').waitFor();
  await page.getByRole('heading', { name: 'Sport' }).waitFor();

  // The wait starts before the gesture and is awaited after it; started later, it could miss the
  // request.
  const asked = page.waitForRequest(/ressort=Sport/);
  await touch(page, [[200, 300]], [[200, 700]]);
  await asked;
  await teaser(page, 1).getByText('Elf Tore').waitFor();
});

test('each cell says itself what is wrong with it, and the others stay', async (t) => {
  // The pattern matches the addresses of the second and the fourth list, which therefore fail
  // alike although their `direction` differs. The third gets the document below, which announces 3
  // articles and contains none.
  await harness.desk('faults', { path: 'anzahl=4', status: 500 });
  await harness.desk('documents', {
    path: '/online/artikel/birkenfurt.xml',
    replace: '<nodes><count>3</count></nodes>',
  });
  await show(
    articles(0, 2, {}),
    articles(2, 2, { url: `${list}?anzahl=4` }),
    articles(4, 2, { url: list }),
    articles(6, 2, { url: `${list}?anzahl=4`, direction: 'pool' }),
    { x: 0, y: 8, columns: 12, rows: 2, contentType: 'text', text: 'Ein Nachbar' },
  );
  const page = await harness.open(t);
  await page.getByText('Ein Nachbar').waitFor();
  await page.getByText('Artikeldaten unvollständig!').waitFor();
  const errors = page.getByTestId('test_grid_error');
  // `allTextContents` doesn't wait, so all four errors must be there first. They are then compared
  // in the order of the cells.
  await page.waitForFunction(() => document.querySelectorAll('[data-testid=test_grid_error]').length === 4);
  assert.deepEqual(await errors.allTextContents(), [
    'GridArticleList: missing articleListConfig.url or articleListConfig.urls',
    'Dafür braucht es eine Verbindung zur Morgenglocke.',
    'Artikeldaten unvollständig!',
    'Dafür braucht es eine Verbindung zur Morgenglocke.',
  ]);
});

test('a teaser that stands in several lists has its picture in each', async (t) => {
  await harness.desk('faults', { path: '/online/bild/', delay: 300 });
  // The rows 0, 3, 6 and 9 ask for 12, 15, 18 and 21 articles. The four addresses differ, so each
  // list has a document of its own, but all begin with the same article.
  await show(...[0, 3, 6, 9].map((y) => articles(y, 3, { url: `${list}?anzahl=${12 + y}` })));
  const page = await harness.open(t);
  await page.waitForFunction(() => {
    const teasers = [...document.querySelectorAll('[data-testid=test_article_item_0]')];
    const pictures = teasers.map((teaser) => teaser.querySelector<HTMLImageElement>('img[src*="/dyn/image/"]'));
    // The length makes sure that all four lists are there; a list without a picture gives `null`
    // and keeps the wait going.
    return pictures.length === 4 && pictures.every((picture) => picture && picture.naturalWidth > 0);
  });
});

test('the morning after brings new articles and weather; the old ones stay until then, also without a network', async (t) => {
  const page = await harness.open(t, { size: 'tablet' });
  await teaser(page, 0).getByText(firstTitle).waitFor();
  const weatherCell = page.getByTestId('test_button_weather');
  await weatherCell.getByText('Freitag, 15. Januar').waitFor();
  // Only the lists and the weather count, not the pictures that lie under the same path.
  const asked = async () => (await harness.requests('/online/')).filter(({ path }) => path.includes('.xml')).length;
  const before = await asked();
  await leaveAndReturn(page);
  await page.waitForTimeout(1000);
  // A return on the same day must not ask again.
  assert.equal(await asked(), before);

  // Clock, documents and network change while the page is hidden, so the app meets all of it at
  // once when it is shown again. The offset in the time makes the moment the same whatever the
  // zone of the machine.
  await setVisible(page, 'hidden');
  await page.context().clock.setSystemTime(new Date('2027-01-16T07:00:00+01:00'));
  const story = `<node xmdId="7"><channel name="Online"><publication>2027-01-16T06:00:00</publication><Title>Der Schnee ist da</Title></channel></node>`;
  // The count agrees with the single node; a count that doesn't match is told as incomplete data,
  // as the test of the faulty cells shows.
  await harness.desk('documents', {
    path: '/online/artikel/birkenfurt.xml',
    replace: `<nodes><count>1</count>${story}</nodes>`,
  });
  const weather = `<current_condition><temp_C>-7</temp_C></current_condition><weather><date>2027-01-16</date></weather>`;
  await harness.desk('documents', { path: '/online/wetter.xml', replace: `<data>${weather}</data>` });
  await page.context().setOffline(true);
  await setVisible(page, 'visible');
  // Leaves time for an attempt to fail, after which yesterday's content must still stand and no
  // cell may show an error.
  await page.waitForTimeout(3000);
  await teaser(page, 0).getByText(firstTitle).waitFor();
  await weatherCell.getByText('Freitag, 15. Januar').waitFor();
  assert.equal(await page.getByTestId('test_grid_error').count(), 0);

  // No further return or gesture follows: the network alone has to set off the update.
  await page.context().setOffline(false);
  await teaser(page, 0).getByText('Der Schnee ist da').waitFor();
  await weatherCell.getByText('Samstag, 16. Januar').waitFor();
  await weatherCell.getByText('-7 °C').waitFor();
});

test('a list that could not be had offline comes with the network', async (t) => {
  const page = await harness.open(t);
  await teaser(page, 0).getByText(firstTitle).waitFor();
  await goOffline(page);
  // After the reload the app has to start without a network; the cell then tells that its list is
  // missing.
  await page.reload();
  await page.getByText('Dafür braucht es eine Verbindung zur Morgenglocke.').waitFor();
  await page.context().setOffline(false);
  await teaser(page, 0).getByText(firstTitle).waitFor();
});
