import assert from 'node:assert/strict';
import { after, afterEach, before, test } from 'node:test';
import type { Page } from 'playwright-core';
import { breakpoints, everywhere, page as gridPage } from '../publisher/config/grids/frame';
import { Harness } from './harness/app';
import { touch } from './harness/touch';

let harness: Harness;
before(async () => {
  harness = await Harness.start();
});
after(() => harness.stop());
afterEach(() => harness.desk('reset'));

const home = (page: Page) => page.getByTestId('test_screen_grid').first();
const frontPage = (page: Page) => page.getByTestId('test_edition_item').first();

test('the home screen turns with the device and keeps what it shows', async (t) => {
  const page = await harness.open(t);
  await frontPage(page).waitFor();
  await page.evaluate('globalThis.__name = (wrapped) => wrapped'); // the test runner wraps functions in it
  await home(page).evaluate((screen) => {
    const sizes: string[] = [];
    const frame = screen.querySelector('[data-testid=test_edition_item]');
    const look = () => {
      const { width, height } = screen.getBoundingClientRect();
      const shown = frame?.isConnected ? frame.getBoundingClientRect() : undefined;
      // The front page is as high as the screen lets it be in either layout, never as high as in the other one.
      const fits = shown !== undefined && shown.height > 0 && shown.height <= height;
      const line = `${width > height ? 'across' : 'upright'} ${fits}`;
      if (sizes.at(-1) !== line) sizes.push(line);
      requestAnimationFrame(look);
    };
    look();
    Object.assign(window, { sizes });
  });
  await page.setViewportSize({ width: 915, height: 412 });
  await page.waitForTimeout(500);
  assert.deepEqual(await page.evaluate(() => Reflect.get(window, 'sizes')), ['upright true', 'across true']);
});

test('a pull at the top asks for the latest issue', async (t) => {
  const page = await harness.open(t);
  await page.getByText('Titelseite').first().waitFor();
  await page.waitForTimeout(1000);
  const asked = page.waitForRequest(/\/epaper\/ausgaben/);
  await touch(page, [[120, 100]], [[130, 420]]);
  await asked;
});

test('pages turn under their names, in the order of the document', async (t) => {
  const pages = ['Politik', 'Sport', 'Kultur'].map((name) =>
    gridPage({ name, rows: 4 }, [
      { x: 0, y: 0, columns: 12, rows: 1, contentType: 'text', text: `Alles über ${name}` },
    ]),
  );
  const pageBar = { bar: { height: 40 }, active: { color: '#a00', fontSize: 16 }, inactive: { color: '#555' } };
  const [variant] = everywhere(gridPage({ rows: 1 }, []));
  const grids = [{ ...variant, pages, pageBar }];
  await harness.desk('documents', { path: '/config/grids/heute.json', replace: { breakpoints, grids } });
  const page = await harness.open(t);
  const tabs = page.getByRole('tab').filter({ hasText: /Politik|Sport|Kultur/ });
  await tabs.first().waitFor();
  assert.deepEqual(await tabs.allTextContents(), ['Politik', 'Sport', 'Kultur']);
  await tabs.nth(1).click();
  await page.waitForFunction(() => document.title.startsWith('Sport'));
  await touch(page, [[340, 500]], [[40, 500]]);
  await page.waitForFunction(() => document.title.startsWith('Kultur'));
  assert.equal(await tabs.nth(2).getAttribute('aria-selected'), 'true');
});
