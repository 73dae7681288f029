/*
 * Puts one grid of 200 cells into the app's configuration, scrolls through it in a fresh browser
 * context per round, and compares the median of the longest main-thread tasks with the limit. The
 * configuration has to be replaced before a page loads it. A round whose page lacks some of the
 * texts ends the run, since fewer cells would give too good a time.
 */
import type { Page } from 'playwright-core';
import { breakpoints, everywhere, page } from '../../publisher/config/grids/frame';
import { longestTask, median, report } from '../measure';
import { startApp } from '../startApp.mjs';

// How long a grid page of many cells holds up a frame while a reader scrolls: npm run bench -- grid
const CELLS = 200;
const ROUNDS = 3;
const ALLOWED = 50;

const kinds = [
  { contentType: 'text', text: 'Ein Text', fontSize: 16, backgroundColor: '%card%', padding: 8, border: { radius: 8 } },
  { contentType: 'link', linkConfig: { text: 'Ein Verweis', iconName: 'star', navigateTo: 'ausgaben' } },
  {
    contentType: 'link',
    linkConfig: { imageUrl: 'bilder/hilfe.jpg', title: 'Bild', navigateTo: 'ausgaben', layout: { title: {} } },
  },
  { contentType: 'ad', adConfig: { imageURL: 'bilder/hilfe.jpg', destinationURL: '/konto/angebot' } },
];
/**
 * Cells fill four columns row by row while the four kinds repeat at the same pace. Index 5 gives x
 * 1, y 1 and the second kind, so each column holds a single kind.
 */
const cells = Array.from({ length: CELLS }, (_, index) => ({
  ...{ x: index % 4, y: Math.floor(index / 4), columns: 1, rows: 1 },
  ...(kinds[index % kinds.length] ?? { contentType: 'empty' }),
}));
const content = page({ columns: 4, rows: 7 }, cells);

async function scrollThrough(screen: Page): Promise<void> {
  // Wheel events go to what lies under the mouse.
  await screen.mouse.move(200, 400);
  for (let step = 0; step < 60; step++) {
    await screen.mouse.wheel(0, 120);
    await screen.waitForTimeout(16);
  }
}

const app = await startApp();
await app.desk('documents', { path: '/config/grids/heute.json', replace: { breakpoints, grids: everywhere(content) } });

const times: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  const context = await app.browser.newContext({ viewport: { width: 412, height: 915 } });
  const screen = await context.newPage();
  await screen.goto(app.address());
  await screen.getByText('Ein Text').first().waitFor();
  // Work left over from loading would otherwise count as a long task.
  await screen.waitForTimeout(1000);
  times.push(await longestTask(screen, () => scrollThrough(screen)));
  const drawn = await screen.getByText('Ein Text').count();
  // 200 / 4 = 50 texts, so CELLS has to be a multiple of the number of kinds.
  if (drawn !== CELLS / kinds.length) throw new Error(`${drawn} texts are there.`);
  await context.close();
}
await app.stop();
report(`milliseconds of the longest frame while ${CELLS} cells scroll by`, median(times), ALLOWED);
