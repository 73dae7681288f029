/*
 * Checks the page view in a real Chromium, with touch gestures on a phone and a tablet. One
 * browser and one server serve all tests, while `show` gives each test a browser context of its
 * own, stores its files there and waits for the first reports. The tests then judge by what the
 * page exposes: its canvases, its visible text and the records in `reader`.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { touch } from '../harness/touch';
import type { Spread } from './page';
import { servePages } from './servePages';

/**
 * With two device pixels to each CSS pixel, a canvas that fills this screen sharply has 800 by
 * 1600 pixels.
 */
const phone = { viewport: { width: 400, height: 800 }, deviceScaleFactor: 2, isMobile: true, hasTouch: true };
const tablet = { ...phone, viewport: { width: 1200, height: 800 }, deviceScaleFactor: 1 };

let browser: Browser;
let server: Awaited<ReturnType<typeof servePages>>;
before(async () => {
  [browser, server] = await Promise.all([
    chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium', args: ['--no-sandbox'] }),
    servePages(),
  ]);
});
after(async () => {
  await browser.close();
  server.stop();
});

/** Shows the pages and waits until as many of them are ready as the pager draws at first. */
async function show(size: BrowserContextOptions, spreads: Spread[], work: (page: Page) => Promise<void>) {
  // A new context starts with empty storage, so no stored or prepared page of an earlier test can
  // help a later one.
  const context = await browser.newContext(size);
  try {
    const page = await context.newPage();
    await page.goto(server.address);
    // `missing.pdf` is never stored, though its spread still names it; that is what makes it
    // missing.
    const files = spreads.flatMap((spread) => spread.files).filter((file) => file !== 'missing.pdf');
    await page.evaluate((names) => reader.store(names), [...files, 'mark.svg']);
    await page.evaluate((all) => reader.show(all), spreads);
    // The pager first draws the spreads 0 and 1, hence at most two reports. Failed pages count as
    // well, because they report with `onReady: false`.
    await page.waitForFunction((count) => reader.ready.length >= count, Math.min(2, spreads.length));
    await work(page);
  } finally {
    await context.close();
  }
}

/**
 * Lists the canvases in document order. `width` is the size on the screen after zooming, `pixels`
 * the size of the drawing buffer, so the two together tell a stretched canvas from a sharp one.
 */
const places = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('canvas')].map((canvas) => {
      const { x, width } = canvas.getBoundingClientRect();
      return { x: Math.round(x), width: Math.round(width), pixels: canvas.width * canvas.height };
    }),
  );

async function doubleTap(page: Page, x: number, y: number) {
  await page.touchscreen.tap(x, y);
  await page.touchscreen.tap(x, y);
}

test('a whole page is swiped away, a zoomed one is moved; only what is seen of it is drawn sharply', () =>
  show(phone, [{ files: ['1.pdf'] }, { files: ['2.pdf'] }, { files: ['3.pdf'] }], async (page) => {
    // Two fingers move apart from about 57 to about 447 pixels, nearly eightfold. The zoom stops
    // at `maximumscale` 4, so the page becomes 4 * 400 = 1600 wide.
    await touch(
      page,
      [
        [180, 380],
        [220, 420],
      ],
      [
        [100, 200],
        [300, 600],
      ],
    );
    // Two canvases belong to the two drawn pages; the third is the sharp part. It covers just the
    // screen, however large the zoomed page is.
    await page.waitForFunction(() => document.querySelectorAll('canvas').length === 3);
    const [zoomed, sharp] = await places(page);
    assert.equal(zoomed?.width, 1600);
    assert.deepEqual(sharp, { x: 0, width: 400, pixels: 800 * 1600 });

    await touch(page, [[300, 400]], [[100, 400]]);
    const [moved] = await places(page);
    assert.ok(moved && zoomed && moved.x < zoomed.x - 150, `moved from ${zoomed?.x} to ${moved?.x}`);
    // Turning the pager would have drawn page 3 and added a third report.
    assert.equal(await page.evaluate(() => reader.ready.length), 2, 'the pager stays');

    // Zooms back out, which takes the sharp canvas away. The same kind of swipe now turns the
    // pager, and page 3 comes within its reach.
    await doubleTap(page, 200, 400);
    await page.waitForFunction(() => document.querySelectorAll('canvas').length === 2);
    await touch(page, [[350, 400]], [[50, 400]]);
    await page.waitForFunction(() => reader.ready.some(({ pageNr }) => pageNr === 3));
  }));

test('a tap finds the box under it on both pages and at every zoom, and the mark of a link', () => {
  // Boxes are measured across the whole spread: the right page starts at x = 720, behind the 720
  // of the left one.
  const boxes = [
    { boxId: 'left', type: 'AR', x: '0', y: '0', width: '720', height: '1020' },
    { boxId: 'right', type: 'AR', x: '720', y: '0', width: '720', height: '500' },
    { boxId: 'ad', type: 'GR', mediaUrl: 'https://shop.example', x: '720', y: '510', width: '720', height: '510' },
  ];
  return show(tablet, [{ files: ['2.pdf', '3.jpg'], boxes }], async (page) => {
    const tap = async (x: number, y: number) => {
      // Counts before tapping, so that an earlier tap on the same box isn't taken for this one.
      const count = await page.evaluate(() => reader.taps.length);
      await page.touchscreen.tap(x, y);
      await page.waitForFunction((before) => reader.taps.length > before, count);
      return page.evaluate(() => reader.taps.at(-1));
    };
    assert.equal(await tap(300, 700), 'left');
    assert.equal(await tap(700, 300), 'right');
    assert.equal(await tap(900, 700), 'ad');
    // With the spread of 1440 by 1020 fitted and centred, the scale is 800 / 1020 = 0.784 and the
    // left margin 35. The tap thus falls on (733, 529), just inside the corner of `ad` at (720,
    // 510), where the mark is.
    assert.equal(await tap(610, 415), 'link of ad');
    await doubleTap(page, 600, 400);
    // Zooming adds canvases to those of the two pages. Tapping earlier could still meet the old
    // zoom.
    await page.waitForFunction(() => document.querySelectorAll('canvas').length === 4);
    assert.equal(await tap(500, 780), 'left');
    assert.equal(await tap(700, 100), 'right');
    assert.equal(await tap(1100, 780), 'ad');
  });
});

for (const file of ['damaged.pdf', 'empty.pdf', 'locked.pdf', 'missing.pdf']) {
  test(`${file} is reported, its neighbours are shown`, () =>
    show(tablet, [{ files: ['1.pdf', file] }, { files: ['2.pdf'] }], async (page) => {
      const ready = await page.evaluate(() => reader.ready.map(({ pageNr, onReady }) => [pageNr, onReady]));
      // One bad page makes the report of its whole spread false. The reports are sorted because
      // the spreads may finish in either order.
      assert.deepEqual(ready.sort(), [
        [1, false],
        [2, true],
      ]);
      assert.equal(await page.getByText("Can't be shown").count(), 1);
      assert.equal((await places(page)).length, 2);
    }));
}

test('a page that never ends drawing is reported, and the others are shown', () =>
  show(phone, [{ files: ['endless.pdf'] }, { files: ['2.pdf'] }], async (page) => {
    // `show` has already waited for both reports, so the drawing must have been given up before
    // Playwright's own time limit.
    const ready = await page.evaluate(() => reader.ready.map(({ pageNr, onReady }) => [pageNr, onReady]));
    assert.deepEqual(ready.sort(), [
      [1, false],
      [2, true],
    ]);
    assert.equal(await page.getByText("Can't be shown").count(), 1);
  }));

test('a prepared page is not drawn again', () =>
  show(phone, [{ files: ['1.pdf'] }], async (page) => {
    await page.evaluate(() => reader.store(['2.pdf', '3.pdf']));
    const drawings = async (file: string, isPrepared: boolean) => {
      if (isPrepared) await page.evaluate((name) => reader.prepare(name), file);
      return page.evaluate(async (name) => {
        const create = document.createElement;
        let count = 0;
        // Counts new canvases as a sign of drawing. It starts after the preparation, so only the
        // work of showing the page is counted.
        document.createElement = function (this: Document, tag: string) {
          if (tag === 'canvas') count++;
          return create.call(this, tag);
        };
        // Drops the reports of the page shown before; otherwise the loop below would end at once.
        reader.ready.length = 0;
        reader.show([{ files: [name] }]);
        while (reader.ready.length === 0) await new Promise(requestAnimationFrame);
        document.createElement = create;
        return count;
      }, file);
    };
    assert.equal(await drawings('2.pdf', true), 0);
    // The counterpart without preparation proves that the counter notices a drawing at all.
    assert.notEqual(await drawings('3.pdf', false), 0);
  }));

test('a page becomes an image file', () =>
  show(phone, [{ files: ['1.pdf'] }], async (page) => {
    const image = await page.evaluate(async () => {
      const { address, width, height } = await reader.renderImage('1.pdf');
      const bitmap = await createImageBitmap(await (await fetch(address)).blob());
      return [width, height, bitmap.width, bitmap.height];
    });
    // Twice the page's 720 by 1020. The file is decoded too, so the reported size must match the
    // real one.
    assert.deepEqual(image, [1440, 2040, 1440, 2040]);
  }));
