/*
 * Interrupts the download of an edition at three different steps, in four different ways, and
 * checks that it still becomes complete. `lookUp` reads the files that the app keeps in the
 * browser's private file system, and `until` repeats that until a condition holds. Each test goes
 * through the days of `steps` one after the other in the same page, and finally reads the last one
 * without a network. The server is slowed down so that a step lasts long enough to be met.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import type { Page } from 'playwright-core';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { setVisible } from './harness/visibility';

const harness = setUpHarness();
beforeEach(() => harness.openToAll());

const EDITION = 'birkenfurt';
const OTHER = '/reading/2027-01-15/birkenfurt';

type Listed = { id: string; boxlist?: { type?: string; uuid?: string }[] };

/** What the device holds of an edition. */
async function lookUp(page: Page, day: string) {
  const { files, list } = await page.evaluate(
    async (path) => {
      const found = { files: [] as string[], list: '' };
      try {
        let folder = await navigator.storage.getDirectory();
        for (const name of path) folder = await folder.getDirectoryHandle(name);
        for await (const [name, entry] of folder.entries()) {
          found.files.push(name);
          if (!(entry instanceof FileSystemDirectoryHandle)) continue;
          for await (const [file, handle] of entry.entries()) {
            found.files.push(`${name}/${file}`);
            if (name === 'edition') found.list = await (await (handle as FileSystemFileHandle).getFile()).text();
          }
        }
      } catch {
        // not there yet, or just being replaced
      }
      // A missing folder or a vanished file ends the search early, and what was found so far goes
      // out. With nothing found the counts are 0 and the marks false, so the caller simply looks
      // again.
      return found;
    },
    ['documents', 'pubdays', day, EDITION],
  );
  const present = new Set(files);
  const pages: Listed[] = list ? JSON.parse(list).pages : [];
  // A page without articles needs two files, its PDF and its picture. One with two articles needs
  // five: those two, both article files and its own entry in `page`. Boxes of another type, or
  // without a `uuid`, ask for nothing.
  const isWhole = ({ id, boxlist = [] }: Listed) => {
    const articles = boxlist.flatMap(({ type, uuid }) => (type === 'AR' && uuid ? `article/${uuid}.json` : []));
    const wanted = [`pdf/${id}.pdf`, `medium/${id}_medium.jpg`, ...articles];
    if (articles.length > 0) wanted.push(`page/${id}.json`);
    return wanted.every((file) => present.has(file));
  };
  const countIn = (folder: string) => files.filter((file) => file.startsWith(`${folder}/`)).length;
  const isMarked = (ending: string) => present.has(`${day}_${EDITION}.${ending}`);
  return {
    pages: pages.length,
    views: countIn('pdf'),
    titles: countIn('page'),
    whole: pages.filter(isWhole).length,
    hasPages: isMarked('hideprogress'),
    isComplete: isMarked('exists') && !isMarked('failed'),
  };
}
type Found = Awaited<ReturnType<typeof lookUp>>;

async function until(page: Page, day: string, holds: (found: Found) => boolean, what: string): Promise<void> {
  // Kept outside the loop so that the failure can tell how far the download had come.
  let found: Found | undefined;
  for (const end = Date.now() + 40_000; Date.now() < end; ) {
    found = await lookUp(page, day);
    if (holds(found)) return;
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
  assert.fail(`${what} never came:  ${JSON.stringify(found)}`);
}

const firstPage = (page: Page) => page.getByTestId('test_pdf_page_1').locator('canvas');

/** As the browser goes to an address of its history. */
const goTo = (page: Page, path: string) =>
  page.evaluate((address) => {
    // `pushState` changes the address without telling anyone, so the event that the app listens
    // for is sent by hand.
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);

/**
 * For each day the step at which it is interrupted: with more than three pages there, with all
 * pages marked as there, and with the first file in `page`. Separate days are needed because a
 * finished edition can't be interrupted again.
 */
const steps: Record<string, [string, (found: Found) => boolean]> = {
  '2027-01-14': ['pages', ({ views }) => views > 3],
  '2027-01-13': ['articles', ({ hasPages }) => hasPages],
  '2027-01-12': ['titles', ({ titles }) => titles > 0],
};

const ways: Record<string, (page: Page, path: string) => Promise<void>> = {
  async 'another edition is opened'(page, path) {
    await goTo(page, OTHER);
    await firstPage(page).waitFor();
    // Comes back to the first edition, as its files are what the test waits for next.
    await goTo(page, path);
  },
  async 'the app is left'(page) {
    await setVisible(page, 'hidden');
    await page.waitForTimeout(300);
    await setVisible(page, 'visible');
  },
  async 'the network goes'(page) {
    await page.context().setOffline(true);
    await page.waitForTimeout(1000);
    await page.context().setOffline(false);
  },
  async 'the page is reloaded'(page) {
    await page.reload();
  },
};

for (const [way, interrupt] of Object.entries(ways)) {
  test(`an edition is complete though ${way} while it comes`, async (t) => {
    const page = await harness.open(t, { path: OTHER });
    await firstPage(page).waitFor();
    // An edition for each step of a download.
    for (const [day, [step, isUnderWay]] of Object.entries(steps)) {
      const digits = day.replaceAll('-', '');
      const path = `/reading/${day}/${EDITION}`;
      // The state is looked up about every 50 milliseconds. Without the delays for ten pages and
      // one archive a fast download could be over between two looks.
      await harness.desk('faults', { path: `/seite/${digits}\\d+/seite.pdf`, delay: 100, times: 10 });
      await harness.desk('faults', { path: `/${digits}/article.zip`, delay: 500, times: 1 });
      await goTo(page, path);
      await until(page, day, isUnderWay, step);
      await interrupt(page, path);
      await until(page, day, ({ isComplete }) => isComplete, `the end after the ${step}`);
      // The app's own mark isn't taken at its word: the files are compared with the list. More
      // than ten pages are demanded because an empty list would pass as well, with 0 of 0.
      await until(page, day, ({ pages, whole }) => pages > 10 && whole === pages, `all of it after the ${step}`);
    }

    await goOffline(page);
    // The address is still that of the last day in `steps`, so the reload has to bring this
    // edition from the device.
    await page.reload();
    await firstPage(page).waitFor();
    await page.touchscreen.tap(206, 650);
    const article = page.getByTestId('test_article_text');
    assert.ok((await article.innerText()).length > 300);
  });
}
