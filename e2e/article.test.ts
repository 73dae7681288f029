/*
 * Drives the article screen in a real browser page and checks what a reader meets there: turning,
 * scrolling, text size, reading aloud, links, sharing, and a server or network that fails. A test
 * that needs other documents or faults from the start sets them through harness.desk first, and
 * only then opens the page. It reaches its article through openArticle, a stored edition,
 * openScreen or a path in the address. From there it acts by touch or mouse and waits for what
 * shows in the page, with fixed pauses where a change has to settle before it is measured.
 */
import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness, testNow } from './harness/app';
import { goOffline } from './harness/goOffline';
import { openScreen } from './harness/openScreen';
import { openStoredArticle } from './harness/openStoredArticle';
import { slide } from './harness/slide';
import { touch } from './harness/touch';
import { until } from './harness/until';

const harness = setUpHarness();

/**
 * A locator is looked up anew at each use, so after a swipe the same call finds the article that
 * is then on show.
 */
const text = (page: Page) => page.getByTestId('test_article_text');
const shows = (page: Page, words: string) => text(page).filter({ hasText: words }).waitFor();

/** Opens these articles of today's front page to turn over, without waiting for an edition. */
async function openArticle(t: TestContext, places = [1, 2], params: object = {}): Promise<Page> {
  // The front page has to show an edition item before openScreen is called, so that the app has
  // started by then. The text and the header are both awaited at the end, since the tests touch
  // the buttons in the header straight away.
  const page = await harness.open(t);
  await page.getByTestId('test_edition_item').first().waitFor();
  const pubday = '2027-01-15';
  // The place becomes the last digit of the id: place 2 gives 20270115101002. Places from 10 on
  // would make the id one digit longer.
  const articleList = places.map((place) => ({ uuid: `2027011510100${place}`, pubday }));
  const { uuid } = articleList[0] ?? {};
  // The params come last and so win over the defaults. With places [3, 1, 2] and the uuid ending
  // in 1, the article in the middle of the list opens, and one swipe leads on to the one ending in
  // 2.
  await openScreen(page, 'ArticleScreen', { uuid, articleList, channel: 'Online', pubday, ...params });
  await text(page).waitFor();
  await page.getByTestId('test_article_header').waitFor();
  return page;
}

/**
 * Swipes to the left and waits until the text differs from the one read before. The reading must
 * come before the swipe, or there would be nothing to compare with. Two neighbours with the same
 * words would keep it waiting until the timeout.
 */
const next = async (page: Page) => {
  const shown = await text(page).textContent();
  await touch(page, [[370, 600]], [[40, 600]], 6);
  await page.waitForFunction(
    (before) => document.querySelector<HTMLElement>('[data-testid=test_article_text]')?.textContent !== before,
    shown,
  );
};

/** Scrolls the article on show. */
const scroll = (page: Page, top: number) =>
  text(page).evaluate((element, offset) => {
    // Climbs from the text to the nearest element that scrolls, beginning with the text itself,
    // and sets its offset. The browser limits an offset beyond the end to the last possible one.
    // If no such element is found, nothing moves.
    let view: Element | null = element;
    while (view && getComputedStyle(view).overflowY !== 'auto') view = view.parentElement;
    if (view) view.scrollTop = offset;
  }, top);

/** Waits until this page of the edition is the one on show. */
const showsPage = (page: Page, number: number) =>
  page.waitForFunction((place) => {
    // A page counts only once it has a canvas and its left edge is less than one pixel from that
    // of the window. A page still sliding in, or a neighbour beside it, doesn't pass.
    const shown = document.querySelector(`[data-testid=test_pdf_page_${place}]`);
    return shown?.querySelector('canvas') && Math.abs(shown.getBoundingClientRect().left) < 1;
  }, number);

for (const backend of backendKinds) {
  test(`a stored edition is read on without a network, and its pages follow (${backend})`, async (t) => {
    const page = await openStoredArticle(harness, t, { backend });
    await goOffline(page);
    // Holds the whole text of each article, so five entries at the end mean that no swipe came
    // back to an article already read.
    const titles = new Set<string>();
    // The fifth article stands on the second page.
    for (let count = 1; count <= 5; count++) {
      titles.add(await text(page).innerText());
      if (count === 2) {
        await shows(page, 'Was jetzt wichtig ist');
        await page.getByText('3 Bilder').waitFor();
        const picture = text(page).getByTestId('test_article_image').locator('img');
        // An image that failed to load has a natural width of 0, so this shows that the picture
        // itself was at hand without the network.
        assert.ok(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth > 0));
      }
      if (count === 3) {
        await shows(page, 'Oberlauen');
        assert.equal(await text(page).getByTestId('test_article_image').count(), 0);
      }
      // Five articles need four swipes; the last round stays on the fifth, so that going back
      // starts from there.
      if (count < 5) await next(page);
    }
    assert.equal(titles.size, 5);
    await page.getByTestId('test_article_header_back').tap();
    await showsPage(page, 2);
    // The promise is kept and awaited three times below, which gives the same result each time and
    // reads the page once. There must be several areas, and none may carry the bare label
    // 'Artikel' in place of a name of its own.
    const names = page.getByTestId(/^test_pdf_article_/).evaluateAll((areas) => areas.map((area) => area.ariaLabel));
    assert.ok((await names).length > 1 && !(await names).includes('Artikel'), String(await names));
  });
}

test('a link in an article leads to another page of its edition', async (t) => {
  const page = await openStoredArticle(harness, t, {});
  // Two swipes lead from the first article to the third, which holds the link.
  await next(page);
  await next(page);
  await text(page).getByText('Seite 5').tap();
  await showsPage(page, 5);
  // The article must have left the page altogether, not merely lie behind the edition.
  assert.equal(await text(page).count(), 0);
});

test('the header makes room while one reads on, and comes back at the top', async (t) => {
  const page = await openArticle(t, [1, 2], { headerTitle: 'Suche' });
  assert.equal(await page.getByTestId('test_article_header').getByText('Suche').count(), 1);
  // Measures the lower edge of the header: above 40 while it shows, and below 0 once it has moved
  // wholly out of the window.
  const top = () => page.getByTestId('test_article_header').evaluate((header) => header.getBoundingClientRect().bottom);
  assert.ok((await top()) > 40);
  await scroll(page, 300);
  await until(async () => (await top()) < 0, 'more room');
  await scroll(page, 0);
  await until(async () => (await top()) > 40, 'the header');
});

/** Has the app show its own panel for the text size, not the bar of this newspaper. */
const showPanel = () =>
  harness.desk('documents', { path: '/config/artikel.json', merge: { baseFontSize: { fontSizeModal: null } } });

test('a turn of the device, and another text size, keep the place in a long article', async (t) => {
  // Set before the page opens, so that the app finds the setting when it loads the document.
  await showPanel();
  const page = await openArticle(t, [6]);
  await scroll(page, 20_000);
  await page.waitForTimeout(300);
  // Keeps a handle to the first line below the upper edge of the window, so that later
  // measurements follow this very line however the text is laid out anew. If no line qualifies,
  // the article itself stands in.
  const line = await text(page).evaluateHandle((article) => {
    const lines = [...article.querySelectorAll('div[dir=auto]')];
    return lines.find((element) => element.getBoundingClientRect().top > 0) ?? article;
  });
  // The distance counts in both directions, whether the line has moved above the upper edge of the
  // window or below it.
  const distance = () => line.evaluate((element) => Math.abs(element.getBoundingClientRect().top));
  await page.setViewportSize({ width: 915, height: 412 });
  // Right after the change of size the line may still stand at its old place, which would pass the
  // check at once. The pause lets the new layout, and any scrolling that follows, happen first.
  await page.waitForTimeout(1000);
  await until(async () => (await distance()) < 600, 'the line, on the turned device');
  await page.setViewportSize({ width: 412, height: 915 });
  await page.waitForTimeout(1000);
  await until(async () => (await distance()) < 600, 'the line, on the device turned back');

  // The header comes back.
  await scroll(page, 19_900);
  await page.getByTestId('test_button_article_settings').tap();
  await slide(page.getByRole('slider'), 1);
  await page.getByText('Schriftgröße: 200 %').waitFor();
  await page.waitForTimeout(1000);
  // The limit is wider than for the turns, as letters of twice the size make everything above the
  // line much taller.
  await until(async () => (await distance()) < 3000, 'the line, in larger letters');
});

test('the text grows with the reader’s choice, which is kept', async (t) => {
  const page = await openArticle(t);
  const size = () =>
    text(page)
      .getByText('Heizung')
      .last()
      .evaluate((element) => Number.parseFloat(getComputedStyle(element).fontSize));
  // Later sizes are compared with this one, so the test doesn't depend on the size in pixels. From
  // 16 pixels, for example, the larger text has to lie between 22.4 and 25.6.
  const before = await size();
  await page.getByTestId('test_button_article_settings').tap();
  const slider = page.getByRole('slider');
  await slide(slider, 1);
  await until(async () => Math.abs((await size()) / before - 1.5) < 0.1, 'the larger text behind the bar');
  // A tap away from the slider closes the bar. The test waits until the slider is gone, since the
  // next tap on the button has to open the bar again.
  await page.touchscreen.tap(60, 800);
  await slider.waitFor({ state: 'detached' });

  await page.getByTestId('test_button_article_settings').tap();
  // A trial tap waits until the slider could be tapped but leaves it alone. So the bar is opened
  // and closed without a new choice, and the size must still be 1.5 times the first.
  await slider.tap({ trial: true });
  await page.touchscreen.tap(60, 800);
  await slider.waitFor({ state: 'detached' });
  assert.ok(Math.abs((await size()) / before - 1.5) < 0.1);
});

test('a mouse draws the slider of the text size at the first try', async (t) => {
  await showPanel();
  const page = await openArticle(t);
  await page.getByTestId('test_button_article_settings').tap();
  const slider = page.getByRole('slider');
  // Waits until the panel has come to rest.
  await slider.click({ trial: true });
  // The bounding box is null if the slider isn't visible; the test then fails here instead of
  // reckoning with missing numbers.
  const { x, y, width, height } = (await slider.boundingBox()) ?? assert.fail();
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  // The pointer is pressed in the middle and drawn to one pixel before the right edge, so it stays
  // on the slider. The steps send moves in between, as a hand would.
  await page.mouse.move(x + width - 1, y + height / 2, { steps: 5 });
  await page.mouse.up();
  await page.getByText('Schriftgröße: 200 %').waitFor();
});

test('an article is read aloud, sentence by sentence, until it is left', async (t) => {
  // The article opened stands second of three, so there is still one to turn to when the speech
  // has to end.
  const page = await openArticle(t, [3, 1, 2], { uuid: '20270115101001' });
  // The compiler gives functions their names with a helper that pages lack.
  await page.evaluate('globalThis.__name = (value) => value');
  // Browsers without a screen have no voice.
  await page.evaluate(() => {
    // Each sentence is kept as its rate, a space and its text, such as '1 15. Januar 2027'. The
    // current utterance is undefined while the voice is silent.
    const said: string[] = [];
    let current: SpeechSynthesisUtterance | undefined;
    const voice = {
      speak: (utterance: SpeechSynthesisUtterance) => {
        // The utterance is noted before its start is reported, so a handler that stops the voice
        // at once finds something to stop.
        current = utterance;
        said.push(`${utterance.rate} ${utterance.text}`);
        utterance.onstart?.(new Event('start') as SpeechSynthesisEvent);
      },
      // Some engines report a stopped sentence as done.
      cancel: () => {
        // The current one is cleared before its end is reported. If the handler starts another
        // sentence, that one stays current and isn't wiped afterwards.
        const stopped = current;
        current = undefined;
        stopped?.onend?.(new Event('end') as SpeechSynthesisEvent);
      },
    };
    // The browser's own property can't be replaced by a plain assignment, so it is defined anew on
    // the window.
    Object.defineProperty(window, 'speechSynthesis', { value: voice });
    const voiceTest = {
      said,
      // Reports the end but leaves the utterance current. The next sentence takes its place, and
      // only a cancel makes the voice silent, which the last check of the test relies on.
      finish: () => current?.onend?.(new Event('end') as SpeechSynthesisEvent),
      isSilent: () => current === undefined,
    };
    Object.assign(window, { voiceTest });
  });
  type Voice = { voiceTest: { said: string[]; finish: () => void; isSilent: () => boolean } };
  const said = () => page.evaluate(() => (window as unknown as Voice).voiceTest.said);
  const finish = () => page.evaluate(() => (window as unknown as Voice).voiceTest.finish());
  const waitForCount = (count: number) =>
    page.waitForFunction((least) => (window as unknown as Voice).voiceTest.said.length >= least, count);

  await page.getByTestId('test_button_article_speech').tap();
  await waitForCount(1);
  await finish();
  await waitForCount(2);
  // The title is still being spoken here. The new speed makes the app say it again, so the third
  // entry comes without a call of finish; the fourth comes only after one.
  await page.getByLabel('Sprechtempo').tap();
  await slide(page.getByTestId('test_speech_speed_slider'), 1);
  await waitForCount(3);
  await finish();
  await waitForCount(4);
  const [day, title, faster, teaser = ''] = await said();
  assert.equal(day, '1 15. Januar 2027');
  // The third entry must be the second at the new speed: '1 ' at the front becomes '1.5 ' and the
  // words stay the same.
  assert.equal(faster, title?.replace(/^1 /, '1.5 '));
  assert.ok(teaser.startsWith('1.5 ') && teaser !== faster);

  await page.getByLabel('Text mitlesen').tap();
  // Cuts off the four characters of '1.5 ' to get the bare sentence, which must stand in bold
  // while it is spoken.
  const spoken = page.getByTestId('test_speech_reader').getByText(teaser.slice(4));
  assert.equal(await spoken.evaluate((element) => getComputedStyle(element).fontWeight), '700');
  await page.getByLabel('Text mitlesen').tap();
  // The panel has to outlast a turn of the device and back, while turning to the next article must
  // close it and stop the voice.
  await page.setViewportSize({ width: 915, height: 412 });
  await page.waitForTimeout(500);
  await page.setViewportSize({ width: 412, height: 915 });
  await page.waitForTimeout(500);
  assert.ok(await page.getByTestId('test_speech_panel').isVisible());
  await next(page);
  await page.getByTestId('test_speech_panel').waitFor({ state: 'detached' });
  assert.ok(await page.evaluate(() => (window as unknown as Voice).voiceTest.isSilent()));
});

test('a device without a voice says so, and doesn’t go on speaking', async (t) => {
  const page = await openArticle(t);
  // No voice is put in place here, unlike in the test before, so the browser's own lack of one is
  // what the app meets.
  await page.getByTestId('test_button_article_speech').tap();
  await page.getByText('Vorlesen ist gerade nicht möglich.').waitFor();
  await page.getByTestId('test_speech_panel').waitFor({ state: 'detached' });
});

test('a video ends when its article is left', async (t) => {
  const page = await openArticle(t, [4, 2]);
  const player = page.locator('iframe[src*="youtube"]');
  // Waits for the frame to be in the page, not to be visible, as it may lie below the part on
  // show. Its removal after the swipe is what ends the video.
  await player.waitFor({ state: 'attached' });
  await next(page);
  await player.waitFor({ state: 'detached' });
});

test('a wide table is moved to the side without turning the articles, which a pull beyond the last does', async (t) => {
  const cells = Array.from({ length: 12 }, (_, column) => `<td>Spalte ${column}</td>`).join('');
  const article = `<channel name="Online"><element name="title">Breit</element><element name="body"><p>Ein Text</p><table><tr>${cells}</tr></table></element></channel>`;
  await harness.desk('documents', { path: '/epaper/artikel/20270115101001.xml', replace: article });
  // The article with the table is the last of the two. With round paging, a pull beyond it leads
  // to the first in the list, the one ending in 2.
  const page = await openArticle(t, [2, 1], { uuid: '20270115101001', doRoundPaging: true });
  const first = text(page).getByText('Spalte 0', { exact: true });
  const { x, y } = (await first.boundingBox()) ?? assert.fail();
  await touch(page, [[350, y + 5]], [[60, y + 5]]);
  // The cell must move more than 100 pixels to the left. While it has no box, its old x is used,
  // so the comparison fails and the waiting goes on.
  await until(async () => ((await first.boundingBox())?.x ?? x) < x - 100, 'the next columns');
  // The same pull, but at 850 and not on the row of the table, has to turn the article.
  await touch(page, [[350, 850]], [[60, 850]]);
  await shows(page, 'Was jetzt wichtig ist');
});

test('an article that can’t be had leaves the floating bar where it is', async (t) => {
  const navigationIsland = { enabled: true, icons: [{ name: 'volume-up', size: 24, function: 'speech' }] };
  await harness.desk('documents', { path: '/config/artikel.json', merge: { navigationIsland } });
  await harness.desk('faults', { path: '/epaper/artikel/20270115101001.xml', status: 500 });
  const page = await harness.open(t, { path: '/article/20270115101001' });
  await page.getByText('Dafür braucht es eine Verbindung zur Morgenglocke.').waitFor();
  await page.getByRole('button', { name: 'Vorlesen' }).tap();
  // Being visible is asked once, without waiting, so the pause gives the bar the time in which it
  // would disappear.
  await page.waitForTimeout(300);
  assert.ok(await page.getByTestId('test_article_floating_toolbar').isVisible());
});

test('articles wait for the document that says how they look, and come with it', async (t) => {
  await harness.desk('faults', { path: '/config/artikel.json', status: 503 });
  const page = await harness.open(t, { path: '/article/20270115101001' });
  await page.getByTestId('test_screen_article').getByRole('progressbar').waitFor();
  await page.waitForTimeout(3000);
  // The fault ends while the screen is still waiting. Nothing reloads the page, so the app has to
  // ask for the document again by itself.
  await harness.desk('reset');
  await text(page).waitFor();
});

test('an article is passed on as a PDF with real text', async (t) => {
  const page = await openArticle(t);
  // Without canShare the app hands over the PDF as a download, which the test can catch and read.
  await page.evaluate(() => Object.assign(navigator, { canShare: undefined }));
  const title = await page.getByTestId('test_article_text').innerText();
  // The wait for the download begins before the tap, so that a quick one isn't missed.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByTestId('test_button_article_share').tap(),
  ]);
  const name = download.suggestedFilename().replace(/\.pdf$/, '');
  // The name of the file has to be a piece of the article's own text and longer than ten
  // characters, not a general word.
  assert.ok(name.length > 10 && title.includes(name));
  const file = await readFile(await download.path());
  assert.equal(file.subarray(0, 5).toString(), '%PDF-');
  // FontFile2 is the PDF key for an embedded TrueType font, so the text is set in letters and
  // isn't just part of a picture.
  assert.ok(file.includes('/FontFile2') && file.includes('/Image'));
});

test('links lead to pages of the edition and of the web, never to a script', async (t) => {
  // The bold element is never closed, and the second link has a line break inside its scheme,
  // which browsers drop when they read an address. The words must still appear, and no script may
  // run.
  const body =
    '<p>Nur <b>Text.</p><script>document.title = "!"</script><p><a href="#" data-fcms-epaper_channel-action="gotoPage" ' +
    'data-fcms-epaper_channel-action-args="5">Seite 5</a> <a href=" Java&#10;script:document.title=1">Falle</a> ' +
    '<a href="http://tidegram.localhost/konto/hilfe">Hilfe</a></p>';
  const path = '/epaper/artikel/20270115101001.xml';
  const article = `<channel name="Online"><element name="title">Offen</element><element name="body">${body}</element></channel>`;
  await harness.desk('documents', { path, replace: article });
  const merge = { epaper: { articleZip: null } };
  await harness.desk('documents', { path: '/config/config.json', merge });
  const page = await harness.open(t, { path: '/article/20270115101001' });
  await shows(page, 'Nur Text.');
  // Each further tap needs the article to be still on show, so the first link must not have led
  // away from it.
  await page.getByText('Falle').tap();
  await page.getByText('Seite 5').tap();
  await page.getByText('Hilfe', { exact: true }).tap();
  await page.getByTestId('test_screen_webview').waitFor();
  // This is the title that the script element in the body would have set.
  assert.notEqual(await page.title(), '!');
});

test('sizes that an editor’s programme has left in the text take no words away', async (t) => {
  const path = '/epaper/artikel/20270115101001.xml';
  const body =
    '<p/><p><span style="font-size:14px">Rat</span> &amp; Tat</p><p style="line-height:2">für T&uuml;r &amp; Tor</p>';
  const article = `<channel name="Online"><element name="title">Offen</element><element name="body">${body}</element></channel>`;
  await harness.desk('documents', { path, replace: article });
  const page = await harness.open(t, { path: '/article/20270115101001' });
  // An exact match needs an element whose whole text is these words. So the part in the span, the
  // part after it and the decoded characters must stand together in one piece.
  for (const words of ['Rat & Tat', 'für Tür & Tor']) await text(page).getByText(words, { exact: true }).waitFor();
});

test('an article comes although the server wants a new ticket for it', async (t) => {
  await harness.desk('anonymous', { granted: true });
  const page = await harness.open(t);
  await page.getByTestId('test_edition_item').first().waitFor();
  await page.waitForTimeout(1000);
  // The app asks for one in a minute at most.
  await page.clock.setSystemTime(new Date(testNow.getTime() + 120_000));
  // The ticket runs out only after the front page has loaded, and after the clock has moved two
  // minutes on, so that the app may ask for a new one.
  await harness.desk('expire');
  await openScreen(page, 'ArticleScreen', { uuid: '20270114101001', channel: 'Online', pubday: '2027-01-14' });
  await text(page).waitFor();
});

test('an article that can’t be had says so, and comes when the network does', async (t) => {
  const path = '/epaper/artikel/20270115101001.xml';
  await harness.desk('faults', { path, status: 500 });
  const page = await harness.open(t, { path: '/article/20270115101001' });
  await page.getByText('Dafür braucht es eine Verbindung zur Morgenglocke.').waitFor();
  // The server is well again before the network goes, so from here on only the return of the
  // network is left to bring the article.
  await harness.desk('reset');
  await goOffline(page);
  await page.waitForTimeout(500);
  await page.context().setOffline(false);
  await text(page).waitFor();
});
