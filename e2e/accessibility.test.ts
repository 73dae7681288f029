/*
 * Runs the axe-core rules on one screen after another and fails with a line for each faulty
 * element. The checker's source is read once and evaluated in the page, where it stays while the
 * tests move from screen to screen. Each check waits for loading to end, tests all levels in light
 * colours, then only the contrast in dark ones. A second test reaches an article with Tab and
 * Enter alone and checks the screens on its way.
 */
import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { before, type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { setUpHarness } from './harness/app';
import { openScreen } from './harness/openScreen';

const harness = setUpHarness();
let checker: string;
before(async () => {
  // Kept as text, because it has to run inside the browser and not in this process.
  checker = await readFile(require.resolve('axe-core/axe.min.js'), 'utf8');
});

const levels = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** Colours that publishers can't choose, although they are hard to read: where they stand, and why they stay. */
const fixedColours: { place: string; reason: string }[] = [
  { place: 'span[role=link]', reason: 'addresses in a text that can be opened out have one blue in all papers' },
];

type Found = { id: string; nodes: { html: string; failureSummary?: string }[] };
type Checker = { run(context: object, options: object): Promise<{ violations: Found[] }> };

/** What is wrong on the screen, one line for each element. */
const findFaults = (page: Page, rules: string[]): Promise<string[]> =>
  page.evaluate(
    async ([tags, exclude]) => {
      const { axe } = window as unknown as { axe: Checker };
      // A single entry is taken for the name of a rule, several for tags: ['color-contrast'] runs
      // one rule, the five levels run all rules that carry one of them. A list with just one tag
      // would be misread.
      const runOnly = tags.length === 1 ? { type: 'rule', values: tags } : { type: 'tag', values: tags };
      const options = { runOnly, resultTypes: ['violations'], iframes: false };
      const { violations } = await axe.run({ include: [['body']], exclude }, options);
      return violations.flatMap(({ id, nodes }) =>
        nodes.map(({ html, failureSummary = '' }) => `${id}: ${html.slice(0, 300)} ${failureSummary}`),
      );
    },
    [rules, fixedColours.map(({ place }) => [place])] as const,
  );

/** Nothing on the screen is still on its way. */
const isComplete = (page: Page) =>
  page.waitForFunction(
    () =>
      ![...document.querySelectorAll('[role=progressbar]')].some((wait) => {
        // The middle of the indicator decides. Outside the window elementFromPoint gives null, and
        // under another screen it gives an element of that one; contains is false for both, so
        // neither holds up the check.
        const { left, top, width, height } = wait.getBoundingClientRect();
        // Screens below this one may go on waiting.
        return wait.contains(document.elementFromPoint(left + width / 2, top + height / 2));
      }),
    undefined,
    { timeout: 10_000 },
  );

/** Every rule in the light, and what the other colours change in the dark. */
async function check(t: TestContext, page: Page, name: string): Promise<void> {
  // An indicator that never goes away leaves only a note after ten seconds, and the screen is
  // checked as it is.
  await isComplete(page).catch(() => t.diagnostic(`${name} is still loading`));
  let faults = await findFaults(page, levels);
  if (faults.length > 0) {
    // On a busy machine a list may still have been without its rows.
    await page.waitForTimeout(1000);
    // The second result replaces the first, so only faults that are still there a second later
    // count.
    faults = await findFaults(page, levels);
  }
  await page.emulateMedia({ colorScheme: 'dark' });
  await page.waitForTimeout(300);
  faults.push(...(await findFaults(page, ['color-contrast'])).map((fault) => `dark, ${fault}`));
  // The next screen is opened in the same page and has to start in light colours again.
  await page.emulateMedia({ colorScheme: 'light' });
  // Comparing with an empty list makes a failure print all faults at once, not just their number.
  assert.deepEqual(faults, [], name);
  // An error message in place of the content could pass all the rules, so it is ruled out
  // separately.
  assert.equal(await page.getByTestId('test_screen_error').count(), 0, `${name} is broken`);
}

const tabs = ['ausgaben', 'merkliste', 'suche', 'podcasts', 'konto', 'einstellungen', 'mehr'];

const picture = { url: '/galerien/harbour-5.jpg', subtitle: 'Der Hafen am Morgen' };
const screens: [name: string, params: object][] = [
  ['nachrichten', {}],
  ['titelseiten', {}],
  ['medien', {}],
  ['ausgabenwahl', {}],
  ['angebot', {}],
  ['PodcastScreen', { podcastId: 'hafenrunde' }],
  ['GalleryScreen', { imagelist: [picture] }],
];

test('no screen keeps anybody out', async (t) => {
  const page = await harness.open(t);
  await page.getByTestId('test_edition_remove').first().waitFor({ timeout: 60_000 });
  // Evaluating the source sets window.axe, which a reload would lose. The screens below therefore
  // have to open within the same document.
  await page.evaluate(checker);
  await check(t, page, 'heute');
  for (const screen of tabs) {
    await openScreen(page, 'MainNavigator', { screen });
    await page.waitForTimeout(300);
    await check(t, page, screen);
  }
  for (const [name, params] of screens) {
    await openScreen(page, name, params);
    await page.waitForTimeout(500);
    await check(t, page, name);
    // Going back keeps the screens from piling up, so each one opens from the same place.
    await page.goBack();
    await page.waitForTimeout(300);
  }
});

test('the keyboard alone leads to an article', async (t) => {
  await harness.openToAll();
  const page = await harness.open(t);
  await page.getByTestId('test_edition_remove').first().waitFor({ timeout: 60_000 });
  await page.evaluate(checker);
  const goTo = async (testId: RegExp) => {
    const focused = () => page.evaluate(() => document.activeElement?.getAttribute('data-testid') ?? '');
    // Focus moves on from where it is, by at most 60 steps, and not at all if it already fits.
    // When the steps run out, the assertion below names the element that was reached.
    for (let step = 0; step < 60 && !testId.test(await focused()); step++) await page.keyboard.press('Tab');
    assert.match(await focused(), testId);
    await page.keyboard.press('Enter');
  };
  await goTo(/^test_edition_item/);
  await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
  await page.getByRole('heading', { name: 'Seite 1, Titelseite' }).waitFor();
  await check(t, page, 'the reader');
  await goTo(/^test_pdf_article_/);
  await page.getByTestId('test_article_text').first().waitFor();
  await check(t, page, 'an article');
});
