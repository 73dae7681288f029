/*
 * Runs the platform modules in Chromium against a test server that hands out their bundle, and
 * checks what the browser stores, refuses and shares between tabs. One server and one browser
 * serve the whole run, while every test works in a context of its own, so that stored data does
 * not pass from one test to another. The checks travel into the page through `evaluate`, use the
 * globals `platform` and `platformContract` there, and send back plain values, which Node then
 * compares.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { startFaultServer } from '../../src/platform/contract/faultServer';
import { bundlePlatform } from './bundle';

// The functions that a test hands to the page have been through a compiler that wraps them in __name().
const html = `<!doctype html><title>Platform</title>
  <script>globalThis.__name = (wrapped) => wrapped</script><script src="/page.js"></script>`;
/**
 * Looked up by what follows the first dot of the path. `/page.js` gives `js`, which is not listed,
 * so a bundled file like it goes out as JavaScript.
 */
const types: Record<string, string> = { wasm: 'application/wasm', html: 'text/html' };

let server: Awaited<ReturnType<typeof startFaultServer>>;
let browser: Browser;

before(async () => {
  const files = await bundlePlatform();
  server = await startFaultServer(({ url = '/' }, response) => {
    // A path outside the bundle gets the HTML page, so `/some/screen` and `/article/1` start the
    // same script as `/`.
    const file = files.get(url);
    response.setHeader('Content-Type', file ? (types[url.split('.')[1] ?? ''] ?? 'text/javascript') : 'text/html');
    response.end(file ?? html);
  });
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--no-sandbox'],
  });
});
after(async () => {
  await browser.close();
  server.stop();
});

async function open(context: BrowserContext, path = ''): Promise<Page> {
  const page = await context.newPage();
  await page.goto(server.address + path);
  return page;
}

async function withContext(work: (context: BrowserContext) => Promise<void>): Promise<void> {
  const context = await browser.newContext();
  try {
    await work(context);
  } finally {
    await context.close();
  }
}

test('the browser does what every platform does', () =>
  withContext(async (context) => {
    const page = await open(context);
    const failures = await page.evaluate(async (address) => {
      const found: string[] = [];
      for (const [facility, behaviours] of Object.entries(platformContract)) {
        for (const [name, check] of Object.entries(behaviours)) {
          // The checks run one after the other because they share the page's storage. A rejection
          // is noted instead of thrown, so one run names all the behaviours that fail.
          await check(address).catch((error) => found.push(`${facility} ${name}: ${error.message}`));
        }
      }
      return found;
    }, server.address);
    assert.deepEqual(failures, []);
  }));

test('documents have addresses of their own, in parts too, and outlive a reload', () =>
  withContext(async (context) => {
    const page = await open(context);
    await page.evaluate(async () => {
      await platform.documents.ready();
      // The space, the umlauts and the question mark need escaping in an address; a bare `?` would
      // cut the name off and begin a query.
      await platform.documents.write('/documents/a b/größe?.txt', '0123456789');
    });
    // The reload empties the page's memory, so the text must come from storage afterwards.
    await page.reload();
    const answers = await page.evaluate(async () => {
      await platform.documents.ready();
      const url = platform.documents.toUrl('/documents/a b/größe?.txt');
      const ask = async (range: string) => {
        const answer = await fetch(url, { headers: range ? { Range: range } : {} });
        return [answer.status, answer.headers.get('content-range'), await answer.text()];
      };
      // The server's handler would send the HTML page for this path, so a 404 shows that the
      // answer did not come from there.
      const missing = await fetch('/documents/nothing.txt');
      // Both ends of a range count: `bytes=2-4` is three characters. `bytes=-2` means the last
      // two, 8 and 9 of ten. The empty string sends no Range header and must bring the whole text.
      return [await ask(''), await ask('bytes=2-4'), await ask('bytes=7-'), await ask('bytes=-2'), missing.status];
    });
    assert.deepEqual(answers, [
      [200, null, '0123456789'],
      [206, 'bytes 2-4/10', '234'],
      [206, 'bytes 7-9/10', '789'],
      [206, 'bytes 8-9/10', '89'],
      404,
    ]);
  }));

test('the app starts without a network after the first visit', () =>
  withContext(async (context) => {
    const page = await open(context);
    await page.evaluate(async () => {
      await platform.documents.ready();
      await platform.keepApp();
      // Without the start page in a cache, the visit below would have nothing to load once the
      // network is gone.
      while (!(await caches.match('/'))) await new Promise((resolve) => setTimeout(resolve, 20));
    });
    await context.setOffline(true);
    // This address was never visited, so the kept start page has to answer for it too.
    await page.goto(`${server.address}some/screen`);
    const state = await page.evaluate(async () => {
      await platform.documents.ready();
      return platform.network.fetch();
    });
    assert.deepEqual(state, { type: 'none', isConnected: false, isInternetReachable: false });
  }));

test('a full disk is an error, and the old file stays', () =>
  withContext(async (context) => {
    const page = await open(context);
    const session = await context.newCDPSession(page);
    const origin = new URL(server.address).origin;
    const outcome = await page.evaluate(() => platform.documents.write('/documents/file', 'old'));
    assert.equal(outcome, undefined);
    // The old file is written before the limit falls to a million bytes. The three million
    // characters below cannot fit.
    await session.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 1_000_000 });
    const results = await page.evaluate(async (address) => {
      // Turns success and failure alike into a string, so the second attempt still runs after the
      // first has failed.
      const name = (work: Promise<unknown>) =>
        work.then(
          () => 'fine',
          (error: Error) => error.name,
        );
      return [
        await name(platform.download(`${address}big`, '/documents/file')),
        await name(platform.documents.write('/documents/file', 'x'.repeat(3_000_000))),
        await platform.documents.readText('/documents/file'),
      ];
    }, server.address);
    assert.deepEqual(results, ['QuotaExceededError', 'QuotaExceededError', 'old']);
  }));

test('only one tab runs the app, and gets the links of the others', () =>
  withContext(async (context) => {
    const claim = (page: Page, takeOver = false) =>
      page.evaluate(
        (take) =>
          platform.claimActiveTab({
            takeOver: take,
            onLost: () => {
              document.title = 'lost';
            },
          }),
        takeOver,
      );
    const leaving = await open(context);
    await leaving.evaluate(() => {
      // Holds the lock for a second and a half, like a tab that is slow to go. The promise is not
      // awaited, so the next tab makes its claim while the lock is still held, and has to wait for
      // it rather than give up.
      void navigator.locks.request('tidegram-active-tab', () => new Promise((resolve) => setTimeout(resolve, 1500)));
    });
    const first = await open(context);
    assert.equal(await claim(first), true);
    await first.reload();
    assert.equal(await claim(first), true);
    // Listeners end with the page, so this one is set only after the reload.
    await first.evaluate(() => {
      platform.links.onLink((url) => {
        document.title = url;
      });
    });

    const second = await open(context, 'article/1');
    assert.equal(await claim(second), false);
    assert.equal(
      await second.evaluate(async () => platform.links.handOver((await platform.links.initial()) ?? '')),
      true,
    );
    // The title is read once, without waiting: when `handOver` answers true, the link must already
    // have arrived.
    assert.equal(await first.title(), `${server.address}article/1`);

    assert.equal(await claim(second, true), true);
    await first.waitForFunction(() => document.title === 'lost');
    await first.reload();
    assert.equal(await claim(first), false);
    // The second tab runs the app now but has set no `onLink` listener, so nobody takes the link.
    assert.equal(await first.evaluate(() => platform.links.handOver('x')), false);
  }));

test('secrets lie encrypted in the browser', () =>
  withContext(async (context) => {
    const page = await open(context);
    await page.evaluate(() => platform.secureStorage.set('password', 'open sesame'));
    await page.reload();
    assert.equal(await page.evaluate(() => platform.secureStorage.get('password')), 'open sesame');
    const stored = await page.evaluate(async () => {
      const texts: string[] = [];
      const wait = <T>(request: IDBRequest<T>) =>
        new Promise<T>((resolve, reject) => {
          request.onsuccess = () => resolve(request.result);
          request.onerror = () => reject(request.error);
        });
      for (const { name = '' } of await indexedDB.databases()) {
        // Opened without a version, a database keeps the one it has and is not upgraded.
        const database = await wait(indexedDB.open(name));
        for (const store of database.objectStoreNames) {
          for (const value of await wait(database.transaction(store).objectStore(store).getAll())) {
            // JSON shows an ArrayBuffer as `{}`, so its bytes are decoded separately; otherwise
            // readable text in them would go unnoticed.
            const data = value.data instanceof ArrayBuffer ? new TextDecoder().decode(value.data) : '';
            texts.push(`${JSON.stringify(value)} ${data} ${value instanceof CryptoKey && value.extractable}`);
          }
        }
      }
      return texts;
    });
    // An empty list would pass the loop below unchecked. There, `true` would betray a key that can
    // be exported.
    assert.equal(stored.length, 2);
    for (const text of stored) assert.doesNotMatch(text, /sesame|true/);
  }));
