import type { Page } from 'playwright-core';
import { openScreen } from '../../e2e/harness/openScreen';
import { median, report } from '../measure';
import { startApp } from '../startApp.mjs';

// Whether a long podcast and a large gallery open as fast as small ones: npm run bench -- media
const ROUNDS = 7;
const ALLOWED = 1.5;

const app = await startApp();
const origin = app.address();
const context = await app.browser.newContext({ viewport: { width: 1280, height: 800 } });
// The compiler gives functions their names with a helper that pages lack.
await context.addInitScript('globalThis.__name = (value) => value');
const page = await context.newPage();
await page.goto(origin);
await page.getByTestId('test_bottom_tab_podcasts').click();
await page.getByTestId('test_podcast_glockenschlag').waitFor();
await page.waitForTimeout(2000);

/** Milliseconds from the call until the page shows something, measured in the page itself. */
async function timeUntil(open: (page: Page) => Promise<void>, selector: string): Promise<number> {
  await page.evaluate((wanted) => {
    const isShown = () => {
      const element = document.querySelector(wanted);
      return element instanceof HTMLImageElement ? element.complete && element.naturalWidth > 0 : element !== null;
    };
    const measure = new Promise<number>((done) => {
      const start = performance.now();
      const look = () => (isShown() ? done(performance.now() - start) : requestAnimationFrame(look));
      look();
    });
    Object.assign(window, { measure });
  }, selector);
  await open(page);
  const time = await page.evaluate(() => (window as unknown as { measure: Promise<number> }).measure);
  await page.waitForTimeout(300);
  await page.goBack();
  // The list asks for new episodes whenever readers come back to it.
  await page.waitForTimeout(1500);
  return time;
}

const openPodcast = (podcastId: string) =>
  timeUntil((screen) => openScreen(screen, 'PodcastScreen', { podcastId }), '[data-testid="test_episode"]');

const picture = (index: number) => `${origin}/galerien/harbour-${index}.jpg`;
const openGallery = (count: number) => {
  const imagelist = Array.from({ length: count }, (_, index) => ({ url: picture(index + 1), subtitle: 'Am Hafen' }));
  return timeUntil(
    (screen) => openScreen(screen, 'GalleryScreen', { imagelist }),
    `[data-testid="test_screen_gallery"] img[src="${picture(1)}"]`,
  );
};

const small = { episodes: [] as number[], pictures: [] as number[] };
const large = { episodes: [] as number[], pictures: [] as number[] };
// The first round of each draws the newspaper's pictures and loads the code.
await openPodcast('hafenrunde');
await openGallery(60);
await page.waitForTimeout(8000);
for (let round = 0; round < ROUNDS; round++) {
  small.episodes.push(await openPodcast('hafenrunde'));
  large.episodes.push(await openPodcast('glockenschlag'));
  small.pictures.push(await openGallery(3));
  large.pictures.push(await openGallery(60));
}
await app.stop();

for (const [name, kind] of [
  ['500 episodes by 10', 'episodes'],
  ['60 pictures by 3', 'pictures'],
] as const) {
  const [few, many] = [median(small[kind]), median(large[kind])];
  report(`${name} (${many.toFixed(0)} and ${few.toFixed(0)} ms)`, many / few, ALLOWED);
}
