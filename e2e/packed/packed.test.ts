/*
 * Runs the packed web components in Chromium and checks what they draw and what they tell the app.
 * `before` starts one browser and stores three pages for all tests; each test opens its own frame,
 * changes its values with `update` and closes it again. The components answer in their own time,
 * so the tests wait on signals that gather every message, and then compare the messages and the
 * colours on the canvas.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Browser, chromium } from 'playwright-core';
import type { ComponentProps } from 'react';
import type ImageFrame from '@/platform/pageImage/ImageFrame.dom';
import { browserArgs, countColours, createSignal, openPackedFrame } from './packedFrame';
import { openPageFrame, readVersion, storePages } from './pageFrame';

/**
 * Waiting for a signal has no end of its own, so this limit is what stops a test whose message
 * never comes.
 */
const limit = { timeout: 60_000 };

let browser: Browser;
let stored: Awaited<ReturnType<typeof storePages>>;
before(async () => {
  // Browser and pages don't depend on each other, so they are prepared side by side. `CHROMIUM`
  // can name another executable.
  [browser, stored] = await Promise.all([
    chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium', args: browserArgs }),
    storePages(3),
  ]);
});
after(async () => {
  await browser.close();
  await stored.remove();
});

/** Texts as ids come with their quotes. */
const id = JSON.stringify('a "17"');
/**
 * The first box covers only a corner of 10 by 10, so the tap at 70 % of the height below misses
 * it.
 */
const boxes = [
  { boxId: 'other', type: 'AR', x: 0, y: 0, width: 10, height: 10 },
  { boxId: id, type: 'AR', x: 0, y: 500, width: 720, height: 520 },
];

test('the packed page view draws a stored page, tells a tapped box, and shows another page', limit, async () => {
  const [first = '', second = ''] = stored.files;
  const frame = await openPageFrame(browser, { source: [first], boxes });
  await frame.ready.atLeast(1);
  assert.deepEqual(frame.ready.told[0], { onReady: true, pageNr: 1, source: [first] });
  assert.ok((await frame.page.evaluate(countColours)) > 20);

  await frame.page.touchscreen.tap(frame.size.width / 2, frame.size.height * 0.7);
  assert.deepEqual(await frame.taps.atLeast(1), [1]);

  await frame.update({ source: [second], pagenr: 2 });
  // The count includes all messages since the frame was opened, so 2 means one more than before.
  await frame.ready.atLeast(2);
  assert.deepEqual(frame.ready.told[1], { onReady: true, pageNr: 2, source: [second] });
  assert.ok((await frame.page.evaluate(countColours)) > 20);
  assert.deepEqual(frame.errors, []);
  await frame.close();
});

test(
  'a page chosen while the packed page view is loading is the one that it shows; a missing one is told',
  limit,
  async () => {
    const [first = '', , third = ''] = stored.files;
    const frame = await openPageFrame(browser, { source: [first] });
    // Sent without waiting for `loading`, so the choice falls into the start of the frame.
    await frame.update({ source: [third], pagenr: 3 });
    await frame.loading;
    // Whether the first page is still told before the third is open, so the number of messages
    // isn't fixed. Each round waits for one more than there are, until the latest is about page 3.
    while (frame.ready.told.at(-1)?.pageNr !== 3) await frame.ready.atLeast(frame.ready.told.length + 1);
    assert.deepEqual(frame.ready.told.at(-1), { onReady: true, pageNr: 3, source: [third] });

    await frame.update({ source: ['/no/such page.pdf'], pagenr: 4 });
    while (frame.ready.told.at(-1)?.pageNr !== 4) await frame.ready.atLeast(frame.ready.told.length + 1);
    assert.equal(frame.ready.told.at(-1)?.onReady, false);
    await frame.page.getByText("Can't be shown").waitFor();
    await frame.close();
  },
);

test('a packed page view beside the screen, which gets no frames, draws its page', limit, async () => {
  // The replacement returns a number, as the real function does, but never calls back. Drawing
  // that waited for a frame would hang here.
  const noFrames = 'let frames = 0; window.requestAnimationFrame = () => ++frames;';
  const frame = await openPageFrame(browser, { source: [stored.files[1] ?? ''], isfocused: false }, noFrames);
  await frame.ready.atLeast(1);
  assert.ok((await frame.page.evaluate(countColours)) > 20);
  await frame.close();
});

test('a packed frame cuts a picture from a page, and tells of one that it can’t draw', limit, async () => {
  const outcome = createSignal<string>();
  const order: ComponentProps<typeof ImageFrame> = {
    file: stored.files[0] ?? '',
    pageIndex: 0,
    scale: 1,
    readVersion,
    // The first three bytes are enough to recognise a JPEG, which begins with `ffd8ff`.
    tellImage: async (data, width, height) =>
      outcome.tell(`${width} ${height} ${Buffer.from(data, 'base64').toString('hex', 0, 3)}`),
    tellFailure: async (message) => outcome.tell(message),
  };
  // Both runs share one signal, and each frame is closed before the next opens. So the first
  // message belongs to the stored page and the second to the missing file.
  for (const file of [order.file, '/no/such page.pdf']) {
    const frame = await openPackedFrame(browser, 'src/platform/pageImage/ImageFrame.dom.tsx', { ...order, file });
    await outcome.atLeast(outcome.told.length + 1);
    await frame.close();
  }
  assert.equal(outcome.told[0], '1440 2040 ffd8ff');
  assert.match(outcome.told[1] ?? '', /Error/);
});
