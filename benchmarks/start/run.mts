import { gzipSync } from 'node:zlib';
import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { whenKept } from '../../e2e/harness/whenKept';
import { median, report } from '../measure';
import { type Asked, startSlowLine } from '../slowLine';
import { startApp } from '../startApp.mjs';

// From the start of the app to the front page on the home screen: npm run bench -- start
// Later starts against an empty page with the same script, the first one against a bare page with the same files.
const LATER_STARTS = 7;
const FIRST_STARTS = 3;
const SLOW_PROCESSOR = 4;
const MOBILE = { latency: 60, bytesPerSecond: 9_000_000 / 8 };
/**
 * The empty page runs the same script. What a later start takes beyond that goes into the stored state, the publisher's
 * documents and the drawing of the home screen. A quiet machine shows 2.2. A first start shows 1.03 on a fast computer
 * and 1.14 on one that takes three times as long for the script.
 */
const ALLOWED = { later: 2.5, first: 1.25, script: 450 };

const phone: BrowserContextOptions = {
  viewport: { width: 412, height: 915 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
  locale: 'de-DE',
};

const app = await startApp();

/** Milliseconds from the start of the page to the frame in which the picture is there. */
async function timeToPicture(page: Page, address: string, picture: string): Promise<number> {
  await page.goto(address, { waitUntil: 'commit' });
  const time = await page.waitForFunction(
    (selector) => {
      const image = document.querySelector<HTMLImageElement>(selector);
      return image?.complete && image.naturalWidth > 0 && performance.now();
    },
    picture,
    { timeout: 120_000 },
  );
  return Number(await time.jsonValue());
}

const COVER = '[data-testid=test_edition_item] img';
const EMPTY = '#empty';

/** Whoever has no lock never starts, so that of the app only its script is left. */
const withoutApp = `
  navigator.locks.request = () => new Promise(() => {});
  addEventListener('DOMContentLoaded', () => {
    const image = Object.assign(document.createElement('img'), { id: 'empty' });
    image.src = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=';
    document.body.append(image);
  });`;

async function open(context: BrowserContext, slower: number): Promise<Page> {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slower });
  return page;
}

async function compareLaterStarts(slower: number): Promise<number> {
  const context = await app.browser.newContext(phone);
  const first = await context.newPage();
  await timeToPicture(first, app.address(), COVER);
  await whenKept(first);
  // Its edition is on the device, too.
  await first.getByTestId('test_edition_remove').waitFor({ timeout: 60_000 });
  await first.close();
  const times = { app: [] as number[], empty: [] as number[] };
  for (let round = 0; round < LATER_STARTS; round++) {
    const empty = await open(context, slower);
    await empty.addInitScript(withoutApp);
    times.empty.push(await timeToPicture(empty, app.address(), EMPTY));
    await empty.close();
    const page = await open(context, slower);
    times.app.push(await timeToPicture(page, app.address(), COVER));
    await page.waitForTimeout(1000);
    await page.close();
  }
  await context.close();
  console.log(`cover: ${median(times.app).toFixed(0)} ms, empty page: ${median(times.empty).toFixed(0)} ms`);
  return median(times.app.map((time, round) => time / (times.empty[round] ?? Number.NaN)));
}

/** In which order a page that knows nothing yet learns of the addresses. */
function stageOf({ path }: Asked): number {
  if (/^\/(_expo|assets|pdfjs|cache-test)|config\/config\.json/.test(path)) return 0;
  if (path.includes('/ausgaben?')) return 2;
  return /titel|cover|vorschau/.test(path) ? 3 : 1;
}

/** A page that loads the app's script, then the files, and shows the cover. */
function barePage(start: string, asked: Asked[]): string {
  const files = asked.filter(({ path }) => path !== '/' && path !== '/sw.js' && !start.includes(`"${path}"`));
  const stages = [0, 1, 2, 3].map((stage) => files.filter((file) => stageOf(file) === stage));
  const script = `${withoutApp}
    addEventListener('DOMContentLoaded', async () => {
      const all = [];
      for (const files of ${JSON.stringify(stages)}) {
        const loads = files.map(({ method, path, headers, body }) =>
          fetch(path, { method, headers, body: body || undefined }).then((answer) => answer.blob()));
        all.push(...loads);
        const isLast = files.some(({ path }) => path.includes('/ausgaben?'));
        // The issue list wants the ticket, the others only what names them.
        await (isLast ? Promise.all(loads) : loads.find((_load, index) => /config.json|ticket/.test(files[index].path)));
      }
      const [cover] = (await Promise.all(all)).slice(-1);
      document.body.append(Object.assign(new Image(), { id: 'cover', src: URL.createObjectURL(cover) }));
    });`;
  return start.replace('<head>', () => `<head><script>${script.replaceAll('</', '<\\/')}</script>`);
}

async function compareFirstStarts(): Promise<number> {
  const port = app.publisher.ports.zarn;
  const line = await startSlowLine(port, MOBILE);
  const address = `http://tidegram.localhost:${line.port}`;
  const start = await (await fetch(`http://127.0.0.1:${port}/`)).text();
  const times = { app: [] as number[], bare: [] as number[] };
  for (let round = 0; round < FIRST_STARTS; round++) {
    for (const kind of ['app', 'bare'] as const) {
      const context = await app.browser.newContext(phone);
      const page = await context.newPage();
      if (kind === 'app') {
        line.asked.length = 0;
        times.app.push(await timeToPicture(page, address, COVER));
        line.pages.set('/bare', barePage(start, [...line.asked]));
      } else times.bare.push(await timeToPicture(page, `${address}/bare`, '#cover'));
      await context.close();
    }
  }
  line.stop();
  console.log(`cover: ${median(times.app).toFixed(0)} ms, bare page: ${median(times.bare).toFixed(0)} ms`);
  return median(times.app.map((time, round) => time / (times.bare[round] ?? Number.NaN)));
}

/** Thousands of bytes that the first screen waits for, as they come over the line. */
async function measureScript(): Promise<number> {
  const address = `http://127.0.0.1:${app.publisher.ports.zarn}`;
  const page = await (await fetch(address)).text();
  const [, path] = /<script src="([^"]+\/index-[^"]+)" defer>/.exec(page) ?? [];
  const script = await (await fetch(address + path)).arrayBuffer();
  return gzipSync(new Uint8Array(script)).length / 1000;
}

report('kilobytes of the first script, compressed', await measureScript(), ALLOWED.script);
const later = await compareLaterStarts(1);
report('a later start against an empty page', later, ALLOWED.later);
report('the same with a slower processor', await compareLaterStarts(SLOW_PROCESSOR), ALLOWED.later);
report('the first start on a mobile network against a bare page', await compareFirstStarts(), ALLOWED.first);
await app.stop();
