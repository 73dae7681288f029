/*
 * Plays a new release of the web app against a browser that still has the former one open. The
 * build is copied to a folder of its own, which the harness serves, and release renames the
 * scripts there and the references to them. openBeforeRelease puts a mark on the body of the
 * running document. openLogin then walks to further screens and returns that mark: it is still
 * there if the app went on running, and gone if the app has loaded itself anew.
 */
import assert from 'node:assert/strict';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { setUpHarness } from './harness/app';
import { whenKept } from './harness/whenKept';

/**
 * The variable is read here for the finished build and overwritten two lines below with the folder
 * of the copy. In the other order the path of the build would be lost.
 */
const build = process.env.WEB_ROOT ?? 'dist/web';
const served = mkdtempSync(join(tmpdir(), 'release-'));
process.env.WEB_ROOT = served;
after(() => rmSync(served, { recursive: true }));
const harness = setUpHarness();

/** Releases differ in the names of their scripts. Twice renamed, a text is what it was. */
const rename = (text: string) =>
  text
    .replace(/(?<=-)[0-9a-f]{32}(?=\.js)/g, (hash) => [...hash].reverse().join(''))
    .replace(/(?<=VERSION = ')\w+/, (version) => [...version].reverse().join(''));

function renameFile(path: string): void {
  // Text and file name go through the same renaming, so references keep fitting their files.
  // VERSION = 'abc1' becomes '1cba', and a second pass makes it 'abc1' again.
  const text = rename(readFileSync(path, 'utf8'));
  // index.html and sw.js keep their names. Were the old file removed after the writing, the new
  // one would go with it.
  rmSync(path);
  writeFileSync(rename(path), text);
}

/** The newspaper has only the scripts of the new release. */
function release(): void {
  const scripts = join(served, '_expo/static/js/web');
  for (const name of readdirSync(scripts)) renameFile(join(scripts, name));
  for (const name of ['index.html', 'sw.js']) renameFile(join(served, name));
}

const open = async (t: TestContext): Promise<Page> => {
  // An earlier test has renamed files in this folder, so it is filled anew from the build for each
  // test.
  rmSync(served, { recursive: true });
  cpSync(build, served, { recursive: true });
  const page = await harness.open(t);
  await page.getByTestId('test_bottom_tab_heute').waitFor();
  return page;
};

/** The browser has learned of the new release while the app was open. */
async function openBeforeRelease(t: TestContext): Promise<Page> {
  const page = await open(t);
  await whenKept(page);
  release();
  await page.evaluate(async () => {
    // The listener stands before the update is started, because the change of the controlling
    // worker may come while update() is still awaited.
    const isReplaced = new Promise((resolve) => {
      navigator.serviceWorker.addEventListener('controllerchange', resolve, { once: true });
    });
    await (await navigator.serviceWorker.ready).update();
    await isReplaced;
    // The mark belongs to this document alone. A reload builds a new body without it.
    document.body.setAttribute('data-release', 'former');
  });
  // With the browser's own cache emptied, a script of the former release can come only from what
  // the service worker has kept.
  await (await page.context().newCDPSession(page)).send('Network.clearBrowserCache');
  return page;
}

async function openLogin(page: Page): Promise<string | undefined> {
  await page.getByTestId('test_bottom_tab_mehr').tap();
  await page.getByTestId('test_bottom_tab_konto').tap();
  await page.getByTestId('test_screen_login').waitFor();
  return page.evaluate(() => document.body.dataset.release);
}

test('an open app keeps its parts when the newspaper has a new release', async (t) => {
  const page = await openBeforeRelease(t);
  assert.equal(await openLogin(page), 'former');
});

for (const isOffline of [false, true]) {
  test(`an app whose parts are gone loads itself anew${isOffline ? ', also without a network' : ''}`, async (t) => {
    const page = await openBeforeRelease(t);
    await page.evaluate(async () => {
      // The first cache is taken for that of the former release. The loop goes on until its name
      // is gone from the list, so the former scripts are out of reach before the app needs another
      // one.
      const [former] = await caches.keys();
      navigator.serviceWorker.controller?.postMessage('keep');
      while ((await caches.keys()).includes(former ?? '')) await new Promise((resolve) => setTimeout(resolve, 50));
    });
    // The network goes after the former cache has gone. In this case the reload has to manage with
    // what the new worker has stored.
    await page.context().setOffline(isOffline);
    assert.equal(await openLogin(page), undefined);
  });
}

test('servers with different releases don’t send the app to and fro', async (t) => {
  const page = await open(t);
  release();
  // The former scripts are laid beside the renamed ones, as if servers of both releases were
  // answering.
  cpSync(join(build, '_expo'), join(served, '_expo'), { recursive: true });
  await harness.desk('faults', { path: '/MoreScreen-', status: 404 });
  let loads = 0;
  page.on('load', () => {
    loads += 1;
    // With each load index.html changes to the other release, since renaming twice gives back the
    // first text. An app that reloaded at every mismatch would go on without end.
    renameFile(join(served, 'index.html'));
  });
  await page.getByTestId('test_bottom_tab_mehr').tap();
  // Six requests for the part that can't be had show that the app has tried again and again. Only
  // then is the number of loads judged.
  while ((await harness.requests('/MoreScreen-')).length < 6) await page.waitForTimeout(100);
  assert.ok(loads <= 2, `${loads} loads`);
});
