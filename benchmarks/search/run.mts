import { strToU8, zipSync } from 'fflate';
import { median, report } from '../measure';
import { startApp } from '../startApp.mjs';

// How much longer the twentieth block of hits takes than the second one, when all articles are on the device:
// npm run bench -- search
const ROUNDS = 3;
const BLOCK = 30;
const BLOCKS = 20;
const ALLOWED = 1.5;

const app = await startApp();
await app.desk('anonymous', { granted: true });
const context = await app.browser.newContext({ viewport: { width: 412, height: 915 } });
const screen = await context.newPage();

type Hit = { articleId: number; pageDocId: number; title: string };
const pages = new Map<string, Hit[]>();
await context.route('**/hugo/searchResults*', async (route) => {
  // Only the browser finds the names below localhost.
  const url = route.request().url().replace('tidegram.localhost', '127.0.0.1');
  const response = await route.fetch({ url });
  const { searchResultEntities }: { searchResultEntities: Hit[] } = await response.json();
  for (const hit of searchResultEntities) {
    const page = String(hit.pageDocId);
    pages.set(page, [...(pages.get(page) ?? []), hit]);
  }
  await route.fulfill({ response });
});
// Their articles without the pictures, which would take the newspaper minutes to draw.
await context.route('**/hugo/files/*/seite.zip', (route) => {
  const hits = pages.get(route.request().url().split('/').at(-2) ?? '') ?? [];
  const files = hits.map((hit) => [`${hit.articleId}.json`, strToU8(JSON.stringify(hit))]);
  return route.fulfill({ contentType: 'application/zip', body: Buffer.from(zipSync(Object.fromEntries(files))) });
});

/** Searches, scrolls on to the last block, and gives the time of each. */
async function search(): Promise<number[]> {
  await screen.getByTestId('test_button_search_history').click();
  await screen.getByTestId('test_input_search').fill('Hafen');
  await screen.getByTestId('test_input_search').press('Enter');
  await screen.getByTestId('search_result_item_0').waitFor();
  const times = [0];
  for (let block = 1; block < BLOCKS; block++) {
    await screen.waitForTimeout(700);
    const time = screen.evaluate(async (first) => {
      let list: Element | null = document.querySelector('[data-testid^=search_result_item_]');
      while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
      const begin = performance.now();
      while (!document.querySelector(`[data-testid=search_result_item_${first}]`)) {
        if (performance.now() - begin > 30_000) throw new Error(`No hit ${first}`);
        // Rows get their true heights only when they are seen. The list's scrollTo is the framework's, not the browser's.
        if (list) list.scrollTop = list.scrollHeight;
        await new Promise(requestAnimationFrame);
      }
      return performance.now() - begin;
    }, block * BLOCK);
    times.push(await time);
  }
  return times;
}

await screen.goto(`${app.address('hugo')}/ausgaben`);
await screen.getByTestId('test_button_header_archivsuche').click();
// The first search puts the articles on the device.
await search();
const rounds: number[][] = [];
for (let round = 0; round < ROUNDS; round++) rounds.push(await search());
await app.stop();

const timeOf = (block: number) => median(rounds.map((times) => times[block - 1] ?? Number.NaN));
console.log(`block 2: ${timeOf(2).toFixed(0)} ms, block ${BLOCKS}: ${timeOf(BLOCKS).toFixed(0)} ms`);
report(`block ${BLOCKS} of the hits, times the second one`, timeOf(BLOCKS) / timeOf(2), ALLOWED);
