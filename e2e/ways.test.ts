/*
 * Follows ways through the app: from links to tabs, overlays and web pages, and back again. Most
 * tests first publish a grid of cells as a configuration document, then open the page and tap
 * through it. Documents have to be in place before the page is opened, since the links tapped come
 * from them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { breakpoints, type Cell, everywhere, page as gridPage } from '../publisher/config/grids/frame';
import { setUpHarness } from './harness/app';
import { pressBack } from './harness/pressBack';
import { leaveAndReturn } from './harness/visibility';

const harness = setUpHarness();

/**
 * The values come last and add the target, either a screen in navigateTo or a web address in
 * destUrl; they could also replace the text or size.
 */
const link = (text: string, values: object) => ({ contentType: 'link', linkConfig: { text, fontSize: 18, ...values } });

/** Has the newspaper show these cells one below the other. */
const publish = (grid: string, cells: Pick<Cell, 'contentType'>[]) =>
  harness.desk('documents', {
    path: `/config/grids/${grid}.json`,
    replace: {
      breakpoints,
      grids: everywhere(
        gridPage(
          { rows: cells.length },
          cells.map((cell, y) => ({ x: 0, y, columns: 12, rows: 1, ...cell })),
        ),
      ),
    },
  });

test('a screen above the tabs leads to a tab, and a closed overlay lies over nothing', async (t) => {
  const overlays = [
    { name: 'angebot', url: 'grids/angebot.json', modal: true, dismissible: true, cleanNavigation: false },
  ];
  await harness.desk('documents', { path: '/config/config.json', merge: { overlays } });
  // Each cell fills a row of its own, 12 columns wide, with its index as y: Angebot stands at 0
  // and Hilfe at 1 in a grid of two rows.
  await publish('heute', [link('Angebot', { navigateTo: 'angebot' }), link('Hilfe', { navigateTo: 'hilfe' })]);
  await publish('hilfe', [link('Zum Konto', { navigateTo: 'konto' })]);
  const page = await harness.open(t);
  // The second round shows that a closed overlay leaves nothing behind that would catch the tap or
  // keep it from opening again.
  for (const _time of ['first', 'second']) {
    await page.getByText('Angebot', { exact: true }).tap();
    const overlay = page.getByRole('dialog');
    await overlay.waitFor();
    await page.keyboard.press('Escape');
    await overlay.waitFor({ state: 'detached' });
  }
  await page.getByText('Hilfe', { exact: true }).tap();
  // This link stands on a screen above the tabs and names a tab, so the app has to leave the one
  // to show the other.
  await page.getByText('Zum Konto').tap();
  await page.waitForURL('**/konto');
  await page.getByTestId('test_screen_login').waitFor();
});

test('a web page is still there when the reader has looked at another app', async (t) => {
  await publish('heute', [link('Anmelden', { destUrl: `${harness.address('hugo')}/konto/hilfe` })]);
  const page = await harness.open(t);
  await page.getByText('Anmelden', { exact: true }).tap();
  await page.frameLocator('iframe').getByText('So geht die App').waitFor();
  // Taken once its text is visible, when the newest frame is the one of the web page.
  const frame = page.frames().at(-1);
  // A mark that lives only in the loaded document. If the frame were loaded again, the new
  // document would lack it.
  await frame?.evaluate(() => document.body.setAttribute('data-code', '1234'));
  await leaveAndReturn(page);
  await page.waitForTimeout(1000);
  // Should the frame have been missing, the optional call gives undefined and the comparison
  // fails.
  assert.equal(await frame?.evaluate(() => document.body.dataset.code), '1234');
});

test('a page overview on a tab opens the reader, which leads back to the tab', async (t) => {
  await publish('ausgaben', [{ contentType: 'previewList' }]);
  const page = await harness.open(t);
  await page.getByTestId('test_edition_remove').waitFor();
  await page.getByTestId('test_bottom_tab_ausgaben').tap();
  await page.getByTestId('test_pdf_overview_2').tap();
  await page.getByTestId('test_pdf_page_2').locator('canvas').waitFor();
  await page.getByTestId('test_pdf_header_back').tap();
  // The reader must return to the tab it was opened from and not to the home screen.
  await page.waitForURL('**/ausgaben');
});

test('the browser’s back closes the dialog on show, and not the screen below', async (t) => {
  // The overlay takes its content from the grid named hilfe, which is why that grid is published
  // below with the link Antwort.
  const overlays = [{ name: 'frage', url: 'grids/hilfe.json', modal: true, dismissible: false }];
  await harness.desk('documents', { path: '/config/config.json', merge: { overlays } });
  await publish('heute', [link('Frage', { navigateTo: 'frage' })]);
  await publish('hilfe', [link('Antwort', { navigateTo: 'konto' })]);
  const page = await harness.open(t);
  // Goes back twice: the first must take away the dialog alone, the second the screen under it.
  // Had the first also left the screen, the second would lead past the place expected.
  const closesBeforeScreen = async (dialog: Locator, below: string) => {
    await dialog.waitFor();
    await pressBack(page);
    await dialog.waitFor({ state: 'detached' });
    await pressBack(page);
    await page.waitForURL(`**/${below}`);
  };
  await page.getByTestId('test_bottom_tab_ausgaben').tap();
  await page.getByTestId('test_dropdown_period').tap();
  await closesBeforeScreen(page.getByRole('dialog'), 'heute');

  await page.getByTestId('test_bottom_tab_mehr').tap();
  await page.getByTestId('test_bottom_tab_einstellungen').tap();
  await page.getByTestId('test_settings_select_PushSettingScreen').tap();
  await page.getByTestId('test_settings_push_system').tap();
  // The dialog belongs to the push settings, so the second step back has to end at the list of
  // settings.
  await closesBeforeScreen(page.getByRole('alertdialog'), 'einstellungen');
  await page.getByTestId('test_bottom_tab_heute').tap();

  await page.getByText('Frage', { exact: true }).tap();
  await page.getByRole('dialog').waitFor();
  // This overlay can't be dismissed, so going back must leave it standing. The tap on Antwort
  // proves it, as that link is inside the overlay.
  await pressBack(page);
  await page.getByText('Antwort', { exact: true }).tap();
  await page.getByTestId('test_screen_login').waitFor();
});
