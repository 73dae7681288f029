/*
 * Tests the settings and what else the reader decides once and expects to last: design, font size,
 * order of tabs and sections, downloaded editions, the welcome, messages, and the hint at a newer
 * version. Many tests follow one path: they make a choice in the app, end it with restart, and
 * look whether the choice still holds. restart hides the page first and gives the app time to
 * write, then reloads it. What the publisher decides is changed through the harness, partly while
 * the app is open.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { backendKinds } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { slide } from './harness/slide';
import { leaveAndReturn, setVisible } from './harness/visibility';
import { whenKept } from './harness/whenKept';

const harness = setUpHarness();

const MESSAGES = '/config/messages.json';

const tab = (page: Page, name: string) => page.getByTestId(`test_bottom_tab_${name}`);
const row = (page: Page, name: string) => page.getByTestId(`test_settings_select_${name}`);
/**
 * The screens lie on top of each other, and those underneath may still have their back button in
 * the document. The last one belongs to the screen on show.
 */
const back = (page: Page) => page.getByTestId('test_button_header_back').last().tap();

async function openSettings(page: Page): Promise<void> {
  await tab(page, 'mehr').tap();
  await tab(page, 'einstellungen').tap();
  // Waits for a text of the settings, so that callers may tap a row at once.
  await page.getByText('Mein Abo').waitFor();
}

/** As devices end an app that the reader has left. What has changed is written then at the latest. */
async function restart(page: Page): Promise<void> {
  await setVisible(page, 'hidden');
  // The time is for the writing that follows when the page is hidden. A reload right away could
  // cut it off.
  await page.waitForTimeout(1500);
  await page.reload();
}

test('choices survive a restart and show in their rows', async (t) => {
  const page = await harness.open(t);
  await openSettings(page);
  await row(page, 'DesignScreen').tap();
  await page.getByRole('radio', { name: 'Hell' }).tap();
  await back(page);
  await row(page, 'FontSizeScreen').tap();
  await slide(page.getByRole('slider'), 1);
  await back(page);
  await row(page, 'DeleteEditionsAfterScreen').tap();
  await slide(page.getByRole('slider'), 1);
  // The new value has to show before the screen is left, so the choice is known to have been
  // taken.
  await page.getByText('nach 60 Tagen').waitFor();
  await back(page);
  await page.getByTestId('test_settings_switch_pageFullWidth').getByRole('switch').tap();
  await page.getByText('Mein Leseziel: 12 Seiten').waitFor();
  // The button carries the present goal in its name. One tap raises it from 12 to 13, and 13 is
  // what has to be there after the restart.
  await page.getByRole('button', { name: 'Mein Leseziel: 12 Seiten +' }).tap();

  await restart(page);
  await openSettings(page);
  await row(page, 'DesignScreen').getByText('Hell').waitFor();
  await row(page, 'DeleteEditionsAfterScreen').getByText('nach 60 Tagen').waitFor();
  await page.getByText('Mein Leseziel: 13 Seiten').waitFor();
  assert.equal(await page.getByTestId('test_settings_switch_pageFullWidth').getByRole('switch').isChecked(), true);
  await row(page, 'FontSizeScreen').tap();
  await page.getByRole('slider', { name: '175 %' }).waitFor();
});

test('a row that the publisher has spoilt leaves the others alone', async (t) => {
  // One row for each way to be spoilt: null, an empty object, an unknown type, known types without
  // any content, and a target screen that doesn't exist. The last row is sound and has to work in
  // spite of its neighbours.
  const elements = [
    null,
    {},
    { type: 'cellunknown', label: { text: 'Unbekannt' } },
    ...['cellselect', 'cellswitch', 'celloption', 'celloptionnumber', 'cellbutton', 'cellservice', 'celltitle'].map(
      (type) => ({ type }),
    ),
    { type: 'cellseparator' },
    { type: 'cellcontainer' },
    { type: 'cellselect', label: { text: 'Nirgendwohin' }, component: 'NoSuchScreen' },
    { type: 'cellselect', label: { text: 'Design' }, component: 'DesignScreen' },
  ];
  const cell = { x: 0, y: 0, columns: 1, rows: 1, contentType: 'settingsTable', settingsConfig: { elements } };
  const page = await harness.open(t);
  const address = `${harness.address()}/config/grids/einstellungen.json`;
  // Browsers resolve names that end in localhost by themselves, while Node asks the system, which
  // may not know them. The test therefore uses the loopback address for its own request.
  const grid = await (await fetch(address.replace('tidegram.localhost', '127.0.0.1'))).json();
  // The whole grid is read, changed and put back, so its other settings stay as they are. The
  // single cell takes the place of all cells on the first page of each variant.
  for (const variant of grid.grids) variant.pages[0].cells = [cell];
  // The app is open by now, but its settings screen is not. The new grid is in place before the
  // tab is tapped.
  await harness.desk('documents', { path: '/config/grids/einstellungen.json', replace: grid });
  await tab(page, 'mehr').tap();
  await tab(page, 'einstellungen').tap();
  // The row with the unknown screen is tapped first. The list must still be usable afterwards, as
  // the next tap shows.
  await page.getByText('Nirgendwohin').tap();
  await page.getByText('Design', { exact: true }).tap();
  await page.getByRole('radio', { name: 'Dunkel' }).waitFor();
});

/** Keeps a tab pressed until the editor of the bar opens, however busy the app is. */
async function openTabEditor(page: Page, name: string): Promise<void> {
  await tab(page, name).hover();
  // The button is held until the editor has opened and not for a fixed time. A release too early
  // would count as a plain tap on the tab.
  await page.mouse.down();
  await page.getByText('Einträge der unteren Leiste').waitFor();
  await page.mouse.up();
}

test('tabs can be hidden and moved, and the bar follows at once', async (t) => {
  const page = await harness.open(t);
  await openTabEditor(page, 'merkliste');
  const handle = page.getByTestId('test_settings_order_handle_Ausgaben');
  await handle.focus();
  // The arrow keys move the entry whose handle has the focus, one place at a time.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');

  // By hand: the last shown tab goes to the top.
  const from = await page.getByTestId('test_settings_order_handle_Suche').boundingBox();
  const to = await page.getByTestId('test_settings_order_handle_Heute').boundingBox();
  // A box is null when its element isn't visible. The check stops the test there, before
  // coordinates are worked out from nothing.
  assert.ok(from && to);
  await page.mouse.move(from.x + 20, from.y + 20);
  await page.mouse.down();
  // The way starts with 40 pixels upwards in small steps, so that the list takes the movement for
  // a drag before the long way to the top begins.
  await page.mouse.move(from.x + 20, from.y - 20, { steps: 4 });
  await page.mouse.move(to.x + 20, to.y + 18, { steps: 6 });
  await page.mouse.up();
  await page.getByRole('switch', { name: 'Merkliste' }).tap();
  await back(page);
  const names = () => page.getByRole('tab').allInnerTexts();
  // Suche is first after the drag and Merkliste is switched off. Podcasts, which the standard bar
  // doesn't show, has moved up into the free place.
  assert.deepEqual(await names(), ['Suche', 'Heute', 'Ausgaben', 'Podcasts', 'Mehr']);

  await restart(page);
  // The editor is opened from the tab Suche this time, as Merkliste is no longer in the bar.
  await openTabEditor(page, 'suche');
  for (const name of ['Suche', 'Heute', 'Ausgaben', 'Podcasts', 'Konto', 'Einstellungen']) {
    await page.getByRole('switch', { name, exact: true }).tap();
  }
  const left = page.getByRole('switch', { checked: true });
  // Merkliste has been off since before the restart, and six more switches were tapped. One is
  // still on, so the reader can't empty the bar altogether.
  assert.equal(await left.count(), 1);
  await page.getByText('Standard wiederherstellen').tap();
  await tab(page, 'merkliste').waitFor();
  // The standard brings back both the order and the hidden tab. names() reads the bar anew at each
  // call, so this is its present state.
  assert.deepEqual(await names(), ['Heute', 'Ausgaben', 'Merkliste', 'Suche', 'Mehr']);
});

test('sections are arranged alike, and change when the reader has left', async (t) => {
  const page = await harness.open(t);
  await page.getByText('Alle Nachrichten').first().tap();
  const section = page.getByTestId('test_top_tab_magazin');
  await section.waitFor();
  await page.getByTestId('test_button_header_TickerOrderScreen').tap();
  await page.getByText('Ressortverwaltung').waitFor();
  await page.getByRole('switch', { name: 'Magazin' }).tap();
  await back(page);
  // The section goes once the screen with the switches has been left.
  await section.waitFor({ state: 'detached' });
  await page.getByTestId('test_button_header_TickerOrderScreen').tap();
  await page.getByText('Standard wiederherstellen').tap();
  await section.waitFor();
});

/** Whether an edition is complete on the device. Runs in the page, where it can have no functions of its own. */
async function hasMarker(): Promise<boolean> {
  // The search begins at the root of the storage that the browser keeps for this origin alone.
  const waiting = [await navigator.storage.getDirectory()];
  // The array grows while the loop runs over it, and for-of also visits what is added meanwhile.
  // All folders are reached this way without a recursive function, which could not come along into
  // the page.
  for (const folder of waiting) {
    for await (const entry of folder.values()) {
      // The first name with this ending settles the answer, so the rest of the folders isn't read.
      if (entry.name.endsWith('.exists')) return true;
      if (entry.kind === 'directory') waiting.push(entry as FileSystemDirectoryHandle);
    }
  }
  return false;
}

for (const backend of backendKinds) {
  test(`downloaded editions open without a network, and go one by one or together (${backend})`, async (t) => {
    const page = await harness.open(t, { backend });
    await page.getByTestId('test_edition_item').locator('img').first().waitFor();
    await page.getByTestId('test_edition_item').tap();
    const firstPage = page.getByTestId('test_pdf_page_1').locator('canvas');
    await firstPage.waitFor();
    // A file may go while the folders are read.
    const marker = () => page.evaluate(hasMarker).catch(() => false);
    // The page on show may be there long before the edition is complete. Going on without the
    // marker could leave later pages missing once the network is gone.
    while (!(await marker())) await page.waitForTimeout(500);
    await whenKept(page);
    await page.goBack();
    await openSettings(page);
    // What the app still has to write gets its time before the reload.
    await page.waitForTimeout(1500);
    await goOffline(page);
    // This load happens without a network, so the app itself and the list of editions have to come
    // from the device.
    await page.reload();
    await openSettings(page);
    await row(page, 'DownloadedEditionsScreen').tap();
    const edition = page.getByTestId('test_settings_edition_0');
    // The size is given in whole megabytes or with one decimal, such as '12 MB' or '3.4 MB'.
    await edition.getByText(/^\d+(\.\d)? MB$/).waitFor();
    await edition.getByText('Freitag, 15. Januar 2027').waitFor();
    await edition.tap();
    await firstPage.last().waitFor();
    await page.goBack();
    await page.context().setOffline(false);

    // One backend deletes the single edition in its row and ends here. The others go on and delete
    // everything together.
    if (backend === 'zarn') {
      await page.getByTestId('test_settings_edition_delete_0').tap();
      // The confirmation comes on top of the list and so stands last among the buttons of this
      // name.
      await page.getByRole('button', { name: 'Löschen', exact: true }).last().tap();
      await page.getByText('Keine Ausgabe auf dem Gerät').waitFor();
      // The row is gone from the list, and the files have to be gone too: no marker is left in the
      // storage.
      assert.equal(await marker(), false);
      return;
    }
    await back(page);
    await row(page, 'DeleteEditionsAfterScreen').tap();
    // A size in KB or MB shows that something is stored. Otherwise the '0 Bytes' at the end would
    // prove nothing.
    await page.getByText(/Belegt: [\d.]+ [KM]B/).waitFor();
    await page.getByTestId('test_settings_delete_all').tap();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Löschen' }).tap();
    await page.getByText('Alle archivierten Ausgaben wurden gelöscht.').waitFor();
    await page.getByText('Belegt: 0 Bytes').waitFor();
  });
}

test('the welcome asks each thing once and stays away until the publisher wants it again', async (t) => {
  // The counter is how the publisher asks for the welcome again. It starts at 0 here and is raised
  // to 1 at the end.
  const switchOn = (counter: number) =>
    harness.desk('documents', {
      path: MESSAGES,
      merge: { onboarding: { enabled: true, counter }, startupRequest: { enabled: true } },
    });
  await switchOn(0);
  const page = await harness.open(t);
  // The pages of the welcome stand in the document side by side, and several have a button
  // 'Weiter'. Hidden ones are left out, and first() or last() picks among the rest.
  const next = (title: string) => page.getByText(title, { exact: true }).filter({ visible: true });
  await page.getByText('Guten Morgen!').waitFor();
  await next('Weiter').first().tap();
  // This tap leaves no edition chosen, as the request to choose one shows after the next step.
  await page.getByTestId('test_onboarding_edition_birkenfurt').tap();
  await next('Weiter').last().tap();
  await page.getByText('Bitte zunächst eine Ausgabe auswählen!').waitFor();
  await page.getByRole('button', { name: 'OK' }).tap();
  // A different edition is chosen now. Its name has to appear at the end, which shows that the
  // choice has reached the app.
  await page.getByTestId('test_onboarding_edition_wellhafen').tap();
  await next('Weiter').last().tap();
  await page.getByText('Auswählen und weiter').tap();
  await page.getByTestId('test_button_consent_submitall').tap();
  // A tap would itself bring a page into sight that the app had left aside.
  const last = await page.getByText('Ja, gern').elementHandle();
  // The button must come into the window by itself: its right edge has to be less than the
  // window's width. The element handle is passed on as an argument, since the function runs in the
  // page.
  await page.waitForFunction((button) => button && button.getBoundingClientRect().right < innerWidth, last);
  await last?.tap();
  await page
    .getByRole('button', { name: /^Wellhafen/ })
    .first()
    .waitFor();

  await restart(page);
  await tab(page, 'heute').waitFor();
  // count() doesn't wait, so a welcome that comes late gets a second to show itself.
  await page.waitForTimeout(1000);
  assert.equal(await page.getByText('Guten Morgen!').count(), 0);
  await switchOn(1);
  await page.reload();
  await page.getByText('Guten Morgen!').waitFor();
});

test('message and help pages come in this order, until the reader puts them aside', async (t) => {
  // Two messages that differ in their number and address, and both may be put aside for good. The
  // first restart has to show the second one.
  const message = { item: [1, 2].map((no) => ({ url: `${harness.address()}/konto/hilfe?${no}`, no, suppress: true })) };
  await harness.desk('documents', { path: MESSAGES, merge: { message, startupInfo: { enabled: true } } });
  const page = await harness.open(t);
  const putAside = async (name: string) => {
    const refusal = page.getByTestId(`test_screen_${name}`).getByRole('switch');
    await refusal.tap();
    // Matches the same switch once it is checked. The screen is closed after that, when the
    // refusal has been taken.
    await refusal.and(page.getByRole('switch', { checked: true })).waitFor();
  };
  await putAside('list_message');
  await page.getByTestId('test_button_list_message_close').tap();
  await page.getByTestId('test_button_help_right').tap();
  await putAside('help');
  await page.getByTestId('test_button_help_wait').tap();
  await tab(page, 'heute').waitFor();

  await restart(page);
  // The second message is another one.
  await page.getByTestId('test_button_list_message_close').tap();
  await tab(page, 'heute').waitFor();
  // The help was put aside in the first run, so after the message the app goes straight to its
  // tabs.
  assert.equal(await page.getByTestId('test_screen_help').count(), 0);
  await restart(page);
  await tab(page, 'heute').waitFor();
  await page.waitForTimeout(1000);
  // After the second restart neither message comes again. The second of waiting gives a late one
  // its chance.
  assert.equal(await page.getByTestId('test_screen_list_message').count(), 0);
});

test('a newer version in the store is offered again after each return to the app', async (t) => {
  // The version is set far higher than the app's own, so the store has something newer to offer
  // whatever the app's number is.
  await harness.desk('store', { version: '9999.1' });
  const page = await harness.open(t);
  const prompt = page.getByText('Neue App Version verfügbar!');
  await prompt.waitFor();
  await page.getByText('Aktuelle Version beibehalten').tap();
  // The prompt has to be gone before the reader leaves. Otherwise the wait after the return would
  // be met by the old one.
  await prompt.waitFor({ state: 'detached' });
  await leaveAndReturn(page);
  await prompt.waitFor();
  await page.getByText('Aktuelle Version beibehalten').tap();
  await openSettings(page);
  await row(page, 'VersionScreen').tap();
  await page.getByText('Version 9999.1 ist da.').waitFor();
  await back(page);
  // A store page without a version tells of this one at least.
  await harness.desk('faults', { path: '^/laden/', status: 500 });
  // The screen is opened again after the store has begun to fail, so it has to do without an
  // answer.
  await row(page, 'VersionScreen').tap();
  await page.getByText('Versionsinformation').waitFor();
});

test('without a mail app the reader is told so', async (t) => {
  const page = await harness.open(t);
  await openSettings(page);
  await page.getByRole('button', { name: 'E-Mail' }).tap();
  // A browser that opens no window returns null. Put in place before the button is tapped, this
  // lets the app see the failure.
  await page.evaluate('window.open = () => null');
  await page.getByTestId('test_settings_send_mail').tap();
  await page.getByText('Mail Client konnte nicht gestartet werden').waitFor();
  await page.getByRole('button', { name: 'Abbrechen' }).tap();
  // The message belongs to the form and goes with it when the reader cancels.
  await page.getByText('Mail Client konnte nicht gestartet werden').waitFor({ state: 'detached' });
});
