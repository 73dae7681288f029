/*
 * Drives picture galleries, the media screen and the video, podcast and list cells of the home
 * screen. Gallery tests open the screen directly through `openGallery` or come from an article,
 * then follow the title that counts the pictures. Cell tests go through `openCells`, which puts a
 * grid of their own in place of the home screen's before the app starts and answers for the video
 * services itself.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { breakpoints, type Cell, everywhere, page as gridPage } from '../publisher/config/grids/frame';
import { setUpHarness } from './harness/app';
import { openScreen } from './harness/openScreen';
import { touch } from './harness/touch';
import { until } from './harness/until';

const harness = setUpHarness();

/**
 * The order counts: the sixth is `sea-4`, which a test looks for after jumping to picture 6.
 */
const names = ['harbour-5', 'hills-7', 'bridge-3', 'market-9', 'snow-2', 'sea-4', 'church-1'];

async function openGallery(t: TestContext, count: number): Promise<Page> {
  const page = await harness.open(t);
  await page.getByTestId('test_edition_item').first().waitFor();
  // The second picture gets no subtitle, to show that its caption is left out. The others carry
  // markup and an entity: `<b>Bild 1</b> &amp; mehr` has to appear as "Bild 1 & mehr".
  const imagelist = names.slice(0, count).map((name, index) => ({
    url: `${harness.address()}/galerien/${name}.jpg`,
    subtitle: index === 1 ? '' : `<b>Bild ${index + 1}</b> &amp; mehr`,
  }));
  await openScreen(page, 'GalleryScreen', { imagelist });
  await page.getByTestId('test_screen_gallery').waitFor();
  return page;
}

/**
 * Fits the upright phone only: at y = 450 the finger would be outside a screen that is 412 high.
 */
const swipe = (page: Page) => touch(page, [[340, 450]], [[60, 450]], 8);
const title = (page: Page, text: string) => page.getByRole('heading', { name: text, exact: true }).waitFor();

test('an article’s pictures are swiped, zoomed and jumped to, and stay when the device turns', async (t) => {
  // Without a title of its own in the configuration, the gallery counts "1 / 7"; the test that
  // leaves the configuration alone expects "1 von 7".
  await harness.desk('documents', { path: '/config/config.json', merge: { gallery: { title: null, thumb: null } } });
  const page = await openGallery(t, 7);
  await title(page, '1 / 7');
  await page.getByText('Bild 1 & mehr').waitFor();
  await swipe(page);
  await title(page, '2 / 7');
  assert.equal(await page.getByTestId('test_gallery_caption').count(), 0);
  await swipe(page);
  await title(page, '3 / 7');

  // Zoomed, the picture is moved and not turned.
  await touch(
    page,
    [
      [180, 450],
      [230, 450],
    ],
    [
      [60, 450],
      [350, 450],
    ],
  );
  // The two fingers above went from 50 to 290 pixels apart, so the picture is enlarged and the
  // same swipe must no longer turn to the next one.
  await swipe(page);
  // The title already reads "3 / 7", so without this pause the check would pass before a wrong
  // turn could show.
  await page.waitForTimeout(400);
  await title(page, '3 / 7');

  await page.getByRole('button', { name: '6', exact: true }).click();
  await title(page, '6 / 7');
  await page.setViewportSize({ width: 915, height: 412 });
  await page.getByText('Bild 6 & mehr').waitFor();
  // After the turn, picture 6 must lie wholly within the new width, not half beside it. `right >
  // left` rules out images without any width, and one match is enough if several images have this
  // source.
  await page.waitForFunction(() => {
    const pictures = [...document.querySelectorAll('img')].filter(({ src }) => src.includes('sea-4'));
    return pictures.some((picture) => {
      const { left, right } = picture.getBoundingClientRect();
      return left >= 0 && right <= window.innerWidth && right > left;
    });
  });
  await title(page, '6 / 7');
});

test('captions have their room under the picture on every screen', async (t) => {
  // A single picture is shown without a title, so its layout is tried as well as that of seven.
  for (const count of [1, 7]) {
    const page = await openGallery(t, count);
    for (const [width, height] of [
      [412, 915],
      [915, 412],
      [800, 1280],
      [1280, 800],
    ] as const) {
      await page.setViewportSize({ width, height });
      await page.waitForTimeout(500);
      await until(async () => {
        const caption = await page.getByTestId('test_gallery_caption').boundingBox();
        const picture = await page.getByTestId('test_screen_gallery').locator('img').first().boundingBox();
        // Allows less than a pixel of overlap for rounding: a picture ending at 600 passes with a
        // caption at 599.5 but not at 599. A box is null as long as its element isn't visible,
        // which counts as not there yet.
        return caption !== null && picture !== null && picture.y + picture.height < caption.y + 1;
      }, `a caption below the picture, ${count} on ${width} × ${height}`);
    }
  }
});

test('the picture of an article leads to all seven', async (t) => {
  const page = await harness.open(t, { path: '/article/20270115101001' });
  await page.getByTestId('test_article_image').first().click();
  await title(page, '1 von 7');
  // The title can be there before the picture, so the swipe waits until the first one has loaded.
  await page.waitForFunction(() => {
    const [picture] = document.querySelectorAll<HTMLImageElement>('[data-testid="test_screen_gallery"] img');
    return picture?.complete && picture.naturalWidth > 0;
  });
  await swipe(page);
  await title(page, '2 von 7');
});

test('a single picture has no title', async (t) => {
  const page = await openGallery(t, 1);
  // The caption shows that the gallery is up; only then does counting no titles prove anything.
  await page.getByText('Bild 1 & mehr').waitFor();
  assert.equal(await page.getByText(/1 (von|\/) 1/).count(), 0);
});

test('a gallery of the web site opens over the screen and closes again', async (t) => {
  const page = await harness.open(t, { size: 'tablet' });
  await page.getByTestId('test_edition_item').first().waitFor();
  await openScreen(page, 'medien', {});
  await page.getByTestId('test_media_tile').first().click();
  await page.frameLocator('iframe[title^="Hafenfest"]').getByRole('heading').waitFor();
  await page.getByText('Schließen').click();
  // The gallery opened next has the same button. If the first were still there, the last line
  // would pass without a second one.
  await page.getByText('Schließen').waitFor({ state: 'detached' });
  await page.getByTestId('test_gallery_picture').first().click();
  await page.getByText('Schließen').waitFor();
});

async function openCells(t: TestContext, cells: object[]): Promise<Page> {
  // Stacks the cells, each a full row of 12 columns: three cells get y = 0, 1 and 2 in a grid of
  // three rows. The cell is spread last, so it may override its place.
  const placed = cells.map((cell, y) => ({ x: 0, y, columns: 12, rows: 1, ...cell })) as Cell[];
  const grids = everywhere(gridPage({ rows: cells.length }, placed));
  await harness.desk('documents', { path: '/config/grids/heute.json', replace: { breakpoints, grids } });
  // Takes the bare device and not `harness.open`, because the route must be in place before the
  // app loads its first player.
  const context = await harness.device(t, { size: 'tablet' });
  // A player of the video services tells where it is and who it is.
  await context.route(/^https:\/\/(www\.youtube|player\.vimeo)\.com\//, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<body><script>document.body.append('Film ' + location.href + ' ' + origin)</script>`,
    }),
  );
  const page = await context.newPage();
  await page.goto(harness.address());
  return page;
}

const size = { width: 16, height: 9 };

test('videos play with an origin of their own, and a publisher’s page stays locked in', async (t) => {
  const page = await openCells(t, [
    { contentType: 'youtube', url: 'https://youtu.be/abc?t=1&x="', size },
    { contentType: 'vimeo', url: 'https://vimeo.com/12/34', size },
    { contentType: 'youtube', url: 'https://youtu.be/abc', size, html: '<script>document.write(origin)</script>' },
  ]);
  const frame = (index: number) => page.frameLocator(`iframe >> nth=${index}`);
  await frame(0).getByText('Film https://www.youtube.com/embed/abc?t=1&x=%22 https://www.youtube.com').waitFor();
  await frame(1).getByText('Film https://player.vimeo.com/video/12/34 https://player.vimeo.com').waitFor();
  // This cell has `html` besides its `url`, and the `html` is what gets shown. A document locked
  // into a sandbox without its origin reports "null".
  await frame(2).getByText('null', { exact: true }).waitFor();
});

test('cells say what is wrong with them', async (t) => {
  const fault = "Fehlerhafte Zellenkonfiguration: Parameter 'url'";
  // Complete but for an address that exists, so that reading the list is the only thing that can
  // fail. The cells replace `listUrl` with a full address at the newspaper.
  const listConfig = { listUrl: '/nirgends.json', item: { container: { space: 1 }, title: { fontSize: 12 } } };
  const page = await openCells(t, [
    { contentType: 'podcasts' },
    { contentType: 'podcasts', podcastName: 'x' },
    { contentType: 'gallery' },
    { contentType: 'gallery', images: 'a.jpg' },
    { contentType: 'galleryList', galleryListConfig: { item: {} } },
    { contentType: 'galleryList', galleryListConfig: { ...listConfig, listUrl: `${harness.address()}/nirgends.json` } },
    { contentType: 'youtubeList', youtubeListConfig: { item: {} } },
    { contentType: 'youtubeList', youtubeListConfig: { ...listConfig, listUrl: `${harness.address()}/nichts.json` } },
    { contentType: 'youtube' },
    { contentType: 'youtube', url: 'http://youtu.be/abc', size },
    { contentType: 'youtube', url: 'https://youtu.be/abc' },
    { contentType: 'vimeo' },
    { contentType: 'vimeo', url: 'http://vimeo.com/1', size },
  ]);
  const errors = page.getByTestId('test_grid_error');
  // Thirteen cells with one fault each, so the last error has index 12. Some appear only after a
  // failed request, so reading the texts earlier could miss them.
  await errors.nth(12).waitFor();
  // The texts come in the order of the document, which is that of the cells; a new cell needs its
  // message at the same position.
  assert.deepEqual(await errors.allTextContents(), [
    'GridPodcast: missing podcastName attribute',
    'GridPodcast: unknown podcast "x"',
    'missing image urls.',
    'images value should be an array of strings.',
    'missing listUrl parameter as input for gallery list description.',
    'could not read gallery description.',
    'missing listUrl parameter as input for youtube list description.',
    'could not read youtube description.',
    `${fault} fehlt.`,
    `${fault} enthält keine gültige YouTube URL. (http://youtu.be/abc)`,
    "Fehlerhafte Zellenkonfiguration: Parameter 'size'",
    `${fault} fehlt.`,
    `${fault} enthält keine gültige Vimeo URL.`,
  ]);
});
