/*
 * Drives the podcast screens in a browser: the list with its marks, playing, downloading, and what
 * remains when a feed, a stream or the network fails. The harness opens the app, and its desk
 * changes what the publisher delivers in the middle of a test. Sound is judged by the audio
 * element itself: `watchSound` leaves it on `window` together with the media session's handlers,
 * and `hears` and `isSilent` poll it there. That has to be installed before the page loads, so
 * tests that listen take a bare device from the harness and go to the address themselves.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page, Response } from 'playwright-core';
import { type AppOptions, setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { touch } from './harness/touch';
import { leaveAndReturn } from './harness/visibility';

const harness = setUpHarness();

/**
 * Episodes repeat the same buttons, so a name alone means the topmost one on the page. For a
 * certain episode, look inside its `row`.
 */
const button = (page: Page, name: string) => page.getByTestId(`test_button_${name}`).first();
const row = (page: Page, title: RegExp) => page.getByTestId('test_episode').filter({ hasText: title });
const updateMark = (page: Page) => page.getByTestId('test_podcast_updated');

/** The podcast list on a tablet, where it has a tab of its own. */
async function openPodcasts(page: Page): Promise<void> {
  await page.getByTestId('test_bottom_tab_podcasts').click();
  await page.getByTestId('test_podcast_hafenrunde').waitFor();
}

async function openPodcast(t: TestContext, name: string, options: AppOptions = {}): Promise<Page> {
  const page = await harness.open(t, { size: 'tablet', ...options });
  await openPodcasts(page);
  await page.getByTestId(`test_podcast_${name}`).click();
  await page.getByTestId('test_episode').first().waitFor();
  return page;
}

/** What the audio element of the app does; it is in no document. */
async function watchSound(page: Page): Promise<void> {
  // An init script runs again at every load, so the app is watched after a reload too.
  await page.addInitScript(() => {
    const play = HTMLMediaElement.prototype.play;
    // A `function` and not an arrow, because `this` is the element that plays. It becomes known
    // only with its first `play()`, and the real method still does the work.
    HTMLMediaElement.prototype.play = function () {
      Object.assign(window, { sound: this });
      return play.call(this);
    };
    const actions: Record<string, unknown> = {};
    // Bound, because the browser's method throws when it is called without its object.
    const listen = navigator.mediaSession.setActionHandler.bind(navigator.mediaSession);
    navigator.mediaSession.setActionHandler = (action, handler) => {
      actions[action] = handler;
      listen(action, handler);
    };
    Object.assign(window, { actions });
  });
}

type Watched = { sound: HTMLAudioElement; actions: Record<string, (details: object) => void> };

/**
 * Positions are in seconds. The sound runs on between two looks, so a span is accepted:
 * `hears(page, 30)` is content with 30 to 50. As long as nothing has played there is no element,
 * and the wait goes on.
 */
const hears = (page: Page, from: number, to = from + 20) =>
  page.waitForFunction(
    ([low, high]) => {
      const { sound } = window as unknown as { sound?: HTMLAudioElement };
      return sound && !sound.paused && sound.currentTime >= low && sound.currentTime <= high;
    },
    [from, to] as const,
  );
/**
 * Needs an element that has played since the last load; before that `sound` is undefined and the
 * look itself throws.
 */
const isSilent = (page: Page) =>
  page.waitForFunction(() => (window as unknown as { sound: HTMLAudioElement }).sound.paused);

test('podcasts stand newest first, tell of new episodes and are there after a restart, online and offline', async (t) => {
  const page = await harness.open(t, { size: 'tablet' });
  await openPodcasts(page);
  await page.getByText('10 Folgen, 10 neu').waitFor();
  const titles = await page
    .locator('[data-testid^="test_podcast_"]')
    .evaluateAll((rows) => rows.map((element) => element.getAttribute('data-testid')));
  assert.deepEqual(titles, ['test_podcast_glockenschlag', 'test_podcast_hafenrunde', 'test_podcast_moorgeschichten']);
  // Ten new episodes on a first visit raise no mark; it takes one that arrives later.
  assert.equal(await updateMark(page).count(), 0);

  await harness.desk('episodes', { podcast: 'hafenrunde' });
  // A pull of 350 pixels down the list, after which the new episode must show.
  await touch(page, [[600, 150]], [[600, 500]]);
  await updateMark(page).waitFor();
  await page.getByText('11 Folgen, 11 neu').waitFor();
  // Gives the app time to store the mark, which must survive the reload.
  await page.waitForTimeout(1000);
  await page.reload();
  await openPodcasts(page);
  await updateMark(page).waitFor();

  await page.getByTestId('test_podcast_hafenrunde').click();
  await row(page, /#11/).waitFor();
  await button(page, 'header_back').click();
  // Opening the podcast clears the mark but not the count: all eleven episodes are still new
  // below.
  await updateMark(page).waitFor({ state: 'detached' });

  await page.waitForTimeout(1000);
  await goOffline(page);
  await page.reload();
  await openPodcasts(page);
  await page.getByText('11 Folgen, 11 neu').waitFor();
});

/** The newest episode sounds, on a fresh device. */
async function hearEpisode(t: TestContext): Promise<Page> {
  const context = await harness.device(t, { size: 'tablet' });
  const page = await context.newPage();
  await watchSound(page);
  await page.goto(harness.address());
  await openPodcasts(page);
  await page.getByTestId('test_podcast_hafenrunde').click();
  await button(page, 'episode_play').click();
  // Half a second in, the sound is really running and does not merely stand at zero.
  await hears(page, 0.5);
  return page;
}

test('an episode plays while one reads on, obeys the browser’s controls and goes on after a restart', async (t) => {
  const page = await hearEpisode(t);
  await button(page, 'podcast_cover').click();
  await button(page, 'podcast_forward').click();
  await hears(page, 30);
  await button(page, 'podcast_back').click();
  // From beyond 30 seconds the way back must end between 0 and 15, which leaves room for the
  // seconds that pass while clicking.
  await hears(page, 0, 15);
  await button(page, 'podcast_cover').click();

  await button(page, 'header_back').click();
  await page.getByTestId('test_bottom_tab_heute').click();
  // Calls the handler that the app gave the browser, as a headset or lock screen would. If there
  // were none, nothing would happen here and the next wait would fail.
  await page.evaluate(() => (window as unknown as Watched).actions.seekforward?.({}));
  await hears(page, 30);
  await page.evaluate(() => (window as unknown as Watched).actions.pause?.({}));
  await isSilent(page);
  await button(page, 'podcast_cover').click();
  // One tap is enough, because the app knows of the pause.
  await button(page, 'podcast_toggle').click();
  await hears(page, 30, 50);
  await page.waitForTimeout(6500);
  const heard = await page.evaluate(() => (window as unknown as Watched).sound.currentTime);

  await page.reload();
  await button(page, 'podcast_cover').click();
  await button(page, 'podcast_toggle').click();
  // A restart may lose up to six seconds. If 38 was heard last, a position from 32 to 41 will do.
  await hears(page, heard - 6, heard + 3);

  // The end of the slider is the end of the episode.
  await page.evaluate(() => {
    const { sound } = window as unknown as Watched;
    // Half a second is left, so that the element reaches its end by playing and not by the jump.
    sound.currentTime = sound.duration - 0.5;
  });
  await button(page, 'podcast_cover').waitFor({ state: 'detached' });
  await openPodcasts(page);
  // The episode heard to its end no longer counts as new, which leaves nine of ten.
  await page.getByText('10 Folgen, 9 neu').waitFor();
  await page.getByTestId('test_podcast_hafenrunde').click();
  await page.getByTestId('test_episode_status').getByText('Gespielt', { exact: true }).waitFor();
});

test('an episode that still sounds can be stopped after the publisher has given up the podcasts', async (t) => {
  const page = await hearEpisode(t);
  await harness.desk('documents', { path: '/config/config.json', merge: { podcasts: null } });
  const isNew = (answer: Response) => answer.url().endsWith('/config.json') && answer.request().method() === 'GET';
  // The wait begins together with the return to the app; begun afterwards, it could miss a quick
  // answer.
  await Promise.all([page.waitForResponse(isNew), leaveAndReturn(page)]);
  await page.waitForTimeout(1000);
  await button(page, 'podcast_cover').click();
  await button(page, 'podcast_toggle').click();
  await isSilent(page);
});

test('a downloaded episode plays without a network, the others are dimmed', async (t) => {
  const context = await harness.device(t, { size: 'phone' });
  const page = await context.newPage();
  await watchSound(page);
  await page.goto(harness.address());
  await page.getByTestId('test_bottom_tab_mehr').click();
  await page.getByText('Podcasts').click();
  await page.getByTestId('test_podcast_moorgeschichten').click();
  const [newest, next] = [row(page, /#6/), row(page, /#5/)];
  // A broken line leaves no half episode behind.
  await harness.desk('faults', { path: 'wav', cutAfter: 50_000 });
  await next.getByTestId('test_button_episode_download').click();
  await next.getByTestId('test_button_episode_download').waitFor();
  // The remove button appears once an episode is stored, as with the complete download below, so
  // there must be none here.
  assert.equal(await next.getByTestId('test_button_episode_remove').count(), 0);
  await harness.desk('reset');

  await newest.getByTestId('test_button_episode_download').click();
  await newest.getByTestId('test_button_episode_remove').waitFor();
  await goOffline(page);
  // The dimmed button shows that the app has noticed the lost network before the stored episode is
  // played.
  await next.getByTestId('test_button_episode_play').and(page.locator('[aria-disabled="true"]')).waitFor();
  await newest.getByTestId('test_button_episode_play').click();
  await hears(page, 1);
});

test('a podcast that fails leaves the others alone, and a stream that fails shows as silent', async (t) => {
  await harness.desk('documents', { path: '/podcasts/glockenschlag.xml', replace: '<html>Wartung</html>' });
  // Matches the sound files of this podcast but not its feed, so the podcast can be opened and
  // only the stream fails.
  await harness.desk('faults', { path: 'hafenrunde.*wav', status: 404 });
  const page = await openPodcast(t, 'hafenrunde');
  await button(page, 'episode_play').click();
  await button(page, 'podcast_cover').waitFor();
  await page.getByTestId('test_button_episode_pause').waitFor({ state: 'detached' });
  await button(page, 'header_back').click();
  assert.equal(await page.getByTestId('test_podcast_glockenschlag').count(), 0);
  await page.getByTestId('test_podcast_moorgeschichten').waitFor();
});
