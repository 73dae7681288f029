import type { BrowserContext, Page } from 'playwright-core';
import { median, report } from '../measure';
import { startApp } from '../startApp.mjs';

// How soon the first of many bookmarks are on show, measured against a few: npm run bench -- bookmarks
const FEW = 20;
const MANY = 2000;
const ROUNDS = 7;
const ALLOWED = 1.5;

const entries = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    uuid: `gemerkt-${index}`,
    title: `Gemerkt ${index}`,
    channel: 'Online',
    pubday: '2027-01-15',
    edition: '101',
  }));
const article = (uuid: string) => `<channel name="Online"><meta><publication>2027-01-15T05:00</publication></meta>
<element name="headline">Artikel ${uuid}</element><element name="body">${'An der Brahle. '.repeat(200)}</element></channel>`;

const app = await startApp();
const origin = app.address();

/** A reader who logs in on a new device. The articles are still on their way while the list is measured. */
async function openReader(count: number): Promise<{ context: BrowserContext; page: Page }> {
  const context = await app.browser.newContext({ viewport: { width: 412, height: 915 }, locale: 'de-DE' });
  await context.route('**/konto/merkliste?*', (route) =>
    route.fulfill({ json: { version: 1, content: JSON.stringify(entries(count)) } }),
  );
  await context.route('**/epaper/artikel/gemerkt-*', (route) =>
    route.fulfill({
      contentType: 'application/xml',
      body: article(/gemerkt-\d+/.exec(route.request().url())?.[0] ?? ''),
    }),
  );
  const page = await context.newPage();
  await page.goto(`${origin}/konto`);
  const login = page.getByTestId('test_screen_login');
  await login.getByLabel('Benutzername').fill('wiebke');
  await login.getByLabel('Passwort', { exact: true }).fill('gezeiten');
  await login.getByRole('button', { name: 'Anmelden' }).click();
  await login.getByRole('button', { name: 'Abmelden' }).waitFor();
  // The login is stored a moment later.
  await page.waitForTimeout(1500);
  await page.goto(`${origin}/merkliste`);
  await page.getByText('gemerkt-0').or(page.getByText('Gemerkt 0')).first().waitFor();
  // The list is stored a moment later.
  await page.waitForTimeout(1500);
  return { context, page };
}

/** Milliseconds from the press on the tab until its first rows are drawn, after a new start. */
async function measure(page: Page): Promise<number> {
  await page.goto(`${origin}/heute`);
  await page.getByTestId('test_edition_item').first().waitFor();
  await page.waitForTimeout(1000);
  return page.evaluate(async () => {
    const start = performance.now();
    document.querySelector<HTMLElement>('[data-testid=test_bottom_tab_merkliste]')?.click();
    while (!document.querySelector('[data-testid=test_search_result_item_3]')?.textContent?.includes('emerkt')) {
      await new Promise(requestAnimationFrame);
    }
    return performance.now() - start;
  });
}

const [few, many] = [await openReader(FEW), await openReader(MANY)];
const ratios: number[] = [];
for (let round = 0; round < ROUNDS; round++) {
  const short = await measure(few.page);
  ratios.push((await measure(many.page)) / short);
}
await app.stop();
report(`opening ${MANY} bookmarks, times ${FEW}`, median(ratios), ALLOWED);
