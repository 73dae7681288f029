/*
 * Looks at what the app leaves in the browser's storage, and at how it starts when that storage is
 * slow or a service worker is never ready. One test gathers the tickets seen in request URLs and
 * searches the private file system and IndexedDB for them. The others replace parts of the
 * browser's own interfaces through init scripts, which have to be added before the load they
 * should affect.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { setUpHarness } from './harness/app';

const harness = setUpHarness();

const cover = (page: Page, edition: string) => page.getByRole('button', { name: `${edition}, 15. Januar 2027` });

/** The names of everything stored in the browser in which one of the texts stands. */
async function placesOf(page: Page, texts: string[]): Promise<string[]> {
  // The bundler wraps the functions below in a helper of its own, which the page lacks.
  await page.evaluate('globalThis.__name = (value) => value');
  // This function is sent to the page as text and can't see variables of the test, so the texts go
  // along as an argument.
  return page.evaluate(async (secrets) => {
    const found: string[] = [];
    const look = (place: string, content: string) => {
      if (secrets.some((secret) => content.includes(secret))) found.push(place);
    };
    // Goes down through the folders, carrying the path with a slash at its end: a file b in a
    // folder a is reported as /a/b.
    async function walk(folder: FileSystemDirectoryHandle, path: string): Promise<void> {
      for await (const [name, entry] of folder.entries()) {
        if (entry.kind === 'directory') await walk(entry as FileSystemDirectoryHandle, `${path}${name}/`);
        else {
          // The app goes on working, and a file may be gone by now.
          const file = await (entry as FileSystemFileHandle).getFile().catch(() => new Blob());
          // Reading can fail even after the file was opened. An empty buffer then stands in, in
          // which nothing is found, and the walk goes on.
          const bytes = await file.arrayBuffer().catch(() => new ArrayBuffer(0));
          // This encoding turns every byte into one character, so binary files can be searched too
          // and plain ASCII text in them stays recognisable.
          look(path + name, new TextDecoder('latin1').decode(bytes));
        }
      }
    }
    await walk(await navigator.storage.getDirectory(), '/');
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await new Promise<IDBDatabase>((resolve) => {
        // Opened without a version, an existing database keeps the one it has, so looking at it
        // sets off no upgrade under the running app.
        const request = indexedDB.open(name);
        request.onsuccess = () => resolve(request.result);
      });
      for (const store of database.objectStoreNames) {
        const values = await new Promise<unknown[]>((resolve) => {
          const request = database.transaction(store).objectStore(store).getAll();
          request.onsuccess = () => resolve(request.result);
        });
        // Objects are searched as JSON, which reaches nested fields as well.
        for (const value of values) look(`${name}.${store}`, typeof value === 'string' ? value : JSON.stringify(value));
      }
      // A connection left open could block the app when it wants to upgrade or delete the
      // database.
      database.close();
    }
    return found;
  }, texts);
}

test('the access ticket lies nowhere in the open', async (t) => {
  const context = await harness.device(t);
  const page = await context.newPage();
  const tickets = new Set<string>();
  // Listens before the first navigation so that no early request is missed. The set keeps a ticket
  // used many times just once.
  page.on('request', (request) => {
    const ticket = new URL(request.url()).searchParams.get('alf_ticket');
    if (ticket) tickets.add(ticket);
  });
  await harness.desk('anonymous', { granted: true });
  await page.goto(harness.address());
  await page.getByTestId('test_edition_remove').waitFor();
  await cover(page, 'Birkenfurt').tap();
  await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
  // Gives the app time to write what it wants to keep before the search begins.
  await page.waitForTimeout(1500);
  // Without a single ticket the search would find nothing and the next check would pass without
  // having tested anything.
  assert.ok(tickets.size > 0);
  assert.deepEqual(await placesOf(page, [...tickets]), []);
});

/** The browser gives the common record back only after these milliseconds. */
const delayCommonRecord = (milliseconds: number) => {
  // Runs in the page as an init script and therefore uses nothing from outside but its argument.
  const { get } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.get = function (this: IDBObjectStore, key: IDBValidKey) {
    const request = get.call(this, key);
    if (key !== 'persist:appdata') return request;
    // A property on the request itself hides the one of the prototype. Assigning onsuccess then
    // registers a listener that calls the given function late; the result can still be read from
    // the request by then.
    Object.defineProperty(request, 'onsuccess', {
      set(listener: () => void) {
        request.addEventListener('success', () => setTimeout(listener, milliseconds));
      },
    });
    return request;
  };
};

test('an edition that the storage remembers late is still the reader’s', async (t) => {
  const page = await harness.open(t);
  await cover(page, 'Birkenfurt').waitFor();
  await page.getByTestId('test_button_text_showEdition').tap();
  await page.getByTestId('test_modal_editions').getByRole('button').nth(1).tap();
  await cover(page, 'Wellhafen').waitFor();
  await page.waitForTimeout(1000);

  // Takes effect with the reload, as the page already loaded isn't touched.
  await page.addInitScript(delayCommonRecord, 7000);
  // Begun before the reload and awaited after it, or the line could be written before anyone
  // listens.
  const isLate = page.waitForEvent('console', (line) => line.text().includes('appdata was not restored within'));
  await page.reload();
  await isLate;
  await cover(page, 'Wellhafen').locator('img').first().waitFor();
  await cover(page, 'Wellhafen').tap();
  await page.waitForURL('**/reading/2027-01-15/wellhafen');
  await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
});

test('a browser that never readies what serves stored files shows the home screen all the same', async (t) => {
  const context = await harness.device(t);
  await context.addInitScript(() => {
    // A promise that never settles: whatever awaits it without a limit of its own would hang, and
    // the home screen with it.
    Object.defineProperty(ServiceWorkerContainer.prototype, 'ready', { value: new Promise(() => {}) });
  });
  const page = await context.newPage();
  await page.goto(harness.address());
  await page.getByTestId('test_bottom_tab_heute').waitFor();
});
