/*
 * Checks what the analytics services receive when screens are opened offline, when the app
 * restarts in between and when one service fails. The tests act in the page and then ask the
 * harness again and again, through a shared polling function, until the list holds what they look
 * for. Only then do they compare order and content, as events arrive some time after the act.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as pause } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { openScreen } from './harness/openScreen';

const harness = setUpHarness();

type Told = { matomo: { action_name: string }[]; upscore: object[]; snowplow: object[] };

/** What the services were told, once they know of what is looked for. */
async function told(isComplete: (list: Told) => boolean): Promise<Told> {
  // The first 101 misses are each followed by a pause of 200 ms, so it gives up after about 20
  // seconds and shows the start of what did arrive.
  for (let count = 0; ; count++) {
    const list = await harness.read<Told>('analytics');
    if (isComplete(list)) return list;
    if (count > 100) throw new Error(`Not told: ${JSON.stringify(list).slice(0, 2000)}`);
    await pause(200);
  }
}
const screens = ({ matomo }: Told) => matomo.map(({ action_name }) => action_name);
const tabs = (page: Page) => page.getByRole('tab').first().waitFor();

test('what is read offline arrives once and in its order, also after a restart', async (t) => {
  const page = await harness.open(t);
  await tabs(page);
  const start = await told((list) => screens(list).length > 1);
  assert.equal(screens(start)[0], 'App / start');

  await goOffline(page);
  for (const name of ['medien', 'hilfe']) {
    await openScreen(page, name, {});
    await page.waitForTimeout(1000);
  }
  // Restarts while still offline, so the first two screens must outlive the page that recorded
  // them.
  await page.reload();
  await tabs(page);
  await openScreen(page, 'titelseiten', {});
  await page.waitForTimeout(500);
  await page.context().setOffline(false);
  // The screen opened last is the one to wait for: if the order is kept, the others are there by
  // then.
  const all = await told((list) => screens(list).includes('Screen / titelseiten'));
  // Leaves out the start and other screens but keeps repeats, so a screen told twice would break
  // the comparison.
  const offline = screens(all).filter((name) => /medien|hilfe|titelseiten/.test(name));
  assert.deepEqual(offline, ['Screen / medien', 'Screen / hilfe', 'Screen / titelseiten']);
});

test('an article counts with every service, and its ads show and lead on', async (t) => {
  // One that fails costs only its own events.
  await harness.desk('faults', { path: '/messung/matomo', status: 500 });
  const page = await harness.open(t, { path: '/article/20270115101001' });
  const [picture, web] = [page.getByTestId('test_article_ad').first(), page.getByTestId('test_article_ad').nth(1)];
  await web.frameLocator('iframe').locator('[data-scale="1"]').waitFor();
  // The defaults turn a missing request into an empty path, which fails the match below instead of
  // throwing here.
  const [{ path = '' } = {}] = await harness.requests('anzeigen/seite');
  assert.match(path, /^\/anzeigen\/seite\?ausgabe=[^<&]+&massstab=1$/);

  // Whoever is gone within a second hasn't read it.
  await page.waitForTimeout(1000);
  await picture.scrollIntoViewIfNeeded();
  await picture.click();
  await page.getByTestId('test_screen_webview').waitFor();
  await page.getByRole('heading', { name: 'Anzeige' }).waitFor();
  await page.goBack();
  await goOffline(page);
  await web.getByText('Keine Verbindung').waitFor();
  await page.context().setOffline(false);
  await page.goBack();

  // Matomo answers with 500 in this test, so only the other two are waited for.
  const list = await told(({ upscore, snowplow }) => upscore.length > 0 && snowplow.length > 0);
  assert.equal(Object.keys(list.upscore[0] ?? {})[0], 'hit_id');
  assert.doesNotMatch(JSON.stringify(list), /ticket=/);
});
