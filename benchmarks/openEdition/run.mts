/*
 * Measures in each round how long the app takes from the tap to a drawn first page, then lets the
 * PDF renderer draw the same file at the same size on an otherwise empty page. The app has to go
 * first, because its canvas size and its PDF are the input of the second measurement. The result
 * is the median of the ratios, so the app may take a tenth longer than the renderer.
 */
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import type { BrowserContextOptions } from 'playwright-core';
import { median, report } from '../measure';
import { startApp } from '../startApp.mjs';

// From the tap on a stored edition's cover to its first page, against the PDF renderer alone with the same file:
// npm run bench -- openEdition
const ROUNDS = 7;
const ALLOWED = 1.1;
/**
 * Both measurements use these settings; a different pixel ratio or viewport on one side would make
 * the times incomparable.
 */
const phone: BrowserContextOptions = {
  viewport: { width: 412, height: 915 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
};

const app = await startApp();
const renderer = join(dirname(createRequire(import.meta.url).resolve('pdfjs-dist/package.json')), 'legacy/build');

type Opened = { time: number; width: number; height: number; file: Buffer };

/** Opens the edition in the app, as after a start with the edition on the device. */
async function openInApp(): Promise<Opened> {
  const context = await app.browser.newContext(phone);
  const page = await context.newPage();
  const addresses: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/seite.pdf')) addresses.push(request.url());
  });
  await page.goto(app.address());
  // A new context has nothing stored, so the edition has to arrive first. The button to remove it
  // serves as the sign that it has.
  await page.getByTestId('test_edition_remove').waitFor({ timeout: 60_000 });
  await page.waitForTimeout(1000);
  // The clock runs inside the page, which keeps the round trips between this process and the
  // browser out of the time.
  const result = await page.evaluate(async () => {
    const cover = document.querySelector<HTMLElement>('[data-testid=test_edition_item]');
    const begin = performance.now();
    cover?.click();
    for (;;) {
      await new Promise(requestAnimationFrame);
      const drawn = document.querySelector<HTMLCanvasElement>('[data-testid=test_pdf_page_1] canvas');
      if (drawn) return { time: performance.now() - begin, width: drawn.width, height: drawn.height };
    }
  });
  await context.close();
  // Sorting makes the choice independent of the order in which the requests went out. The name
  // below localhost is replaced because this fetch runs in Node, not in the browser.
  const answer = await fetch((addresses.sort()[0] ?? '').replace('tidegram.localhost', '127.0.0.1'));
  return { ...result, file: Buffer.from(await answer.arrayBuffer()) };
}

/** Draws the same file as large with nothing else around. */
async function drawAlone({ width, height, file }: Opened): Promise<number> {
  const context = await app.browser.newContext(phone);
  const page = await context.newPage();
  // Every request is answered here, so the host needs no server: the PDF, an empty document, or a
  // file from the renderer's folder.
  await page.route('**/*', (route) => {
    const { pathname } = new URL(route.request().url());
    if (pathname === '/page.pdf') return route.fulfill({ body: file, contentType: 'application/pdf' });
    if (pathname === '/') return route.fulfill({ body: '<!doctype html>', contentType: 'text/html' });
    return route.fulfill({ path: join(renderer, pathname), contentType: 'text/javascript' });
  });
  await page.goto('http://renderer.localhost/');
  const time = await page.evaluate(
    async (size) => {
      const begin = performance.now();
      // As a variable, the address is not resolved by the type checker, which could not find a
      // path that exists only in the page.
      const address = '/pdf.min.mjs';
      const pdfjs: typeof import('pdfjs-dist') = await import(address);
      pdfjs.GlobalWorkerOptions.workerSrc = '/pdf.worker.min.mjs';
      const pdf = await pdfjs.getDocument('/page.pdf').promise;
      const first = await pdf.getPage(1);
      const canvas = Object.assign(document.createElement('canvas'), size);
      // A page 595 wide at scale 1 and a canvas of 1190 give scale 2, so the page fills the app's
      // width exactly.
      const viewport = first.getViewport({ scale: size.width / first.getViewport({ scale: 1 }).width });
      await first.render({ canvas, viewport }).promise;
      document.body.append(canvas);
      // The app's time also ends in an animation frame, after its canvas is in the document.
      await new Promise(requestAnimationFrame);
      return performance.now() - begin;
    },
    { width, height },
  );
  await context.close();
  return time;
}

const times = { app: [] as number[], alone: [] as number[] };
for (let round = 0; round < ROUNDS; round++) {
  const opened = await openInApp();
  times.app.push(opened.time);
  times.alone.push(await drawAlone(opened));
}
await app.stop();

// Round by round, since other work on the machine slows both.
const ratio = median(times.app.map((time, round) => time / (times.alone[round] ?? Number.NaN)));
// These medians are taken separately, so their quotient can differ from the ratio reported below.
console.log(`tap to first page: ${median(times.app).toFixed(0)} ms, alone: ${median(times.alone).toFixed(0)} ms`);
report('tap to first page against the renderer alone', ratio, ALLOWED);
