/*
 * Checks that a push message brings a new issue onto the device, tells the reader, and leaves
 * nothing behind when it fails. `openOnEve` prepares the scene: today's issue is withdrawn, the
 * app opens and is hidden, and only then is the issue published. A test delivers messages through
 * the browser's debugging protocol and looks at the results in three places: the notifications and
 * badges recorded in the page, the requests the harness has seen, and the files on the device.
 * Nothing reports the end of this work to the test, so `until` polls for its effects.
 */
import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { BrowserContext, Page } from 'playwright-core';
import type { BackendKind } from '../publisher/http/types';
import { setUpHarness } from './harness/app';
import { goOffline } from './harness/goOffline';
import { until } from './harness/until';
import { setVisible } from './harness/visibility';

const harness = setUpHarness();

const TODAY = '2027-01-15';
/**
 * What the backends call the same edition. The name is part of the archive's address and of the
 * folder on the device.
 */
const edition = { zarn: 'birkenfurt', hugo: '101', fcms: 'birkenfurt' };
const cover = (page: Page, day: string) => page.getByRole('button', { name: `Birkenfurt, ${day}. Januar 2027` });

type Desktop = { badges: number[]; notifications: { title: string; body?: string; hasPicture?: boolean }[] };
type Device = { context: BrowserContext; page: Page; push: (message: object) => Promise<void> };

/** The app of a reader who may read everything and wants notifications, on the evening before today's issue. */
async function openOnEve(t: TestContext, backend: BackendKind): Promise<Device> {
  await harness.desk('anonymous', { granted: true });
  await harness.desk('withdraw', { day: TODAY });
  const origin = harness.address(backend);
  const context = await harness.device(t);
  await context.grantPermissions(['notifications'], { origin });
  // The bundler wraps the functions below in a helper of its own, which the page lacks.
  await context.addInitScript('globalThis.__name = (value) => value');
  // A browser without a window has neither icons nor notifications.
  await context.addInitScript(() => {
    // The script runs at every load, so both lists are empty again after a reload.
    const desktop: Desktop = { badges: [], notifications: [] };
    Object.assign(globalThis, { desktop });
    Object.assign(navigator, { setAppBadge: async (count: number) => void desktop.badges.push(count) });
    Object.assign(ServiceWorkerRegistration.prototype, {
      // Of the icon only the answer to one question is kept: is it a PNG within the address
      // itself? Without an icon the value is undefined, which does not equal the expected `true`.
      showNotification: async (title: string, { body, icon }: NotificationOptions) =>
        void desktop.notifications.push({ title, body, hasPicture: icon?.startsWith('data:image/png') }),
    });
  });
  const page = await context.newPage();
  const browser = await context.newCDPSession(page);
  let registrationId = '';
  // Listens before the domain is enabled and the page is opened, so that the first registration is
  // not missed. A push cannot be delivered without its id; an update with an empty list keeps the
  // last one known.
  browser.on('ServiceWorker.workerRegistrationUpdated', ({ registrations }) => {
    registrationId = registrations.at(-1)?.registrationId ?? registrationId;
  });
  await browser.send('ServiceWorker.enable');
  await page.goto(origin);
  await cover(page, '14').waitFor();
  // The status shows that the request has been answered and not merely sent.
  await until(async () => (await harness.requests('/konto/berechtigungen')).some(({ status }) => status), 'the grants');
  // What the app knows is on the device as soon as it rests.
  await setVisible(page, 'hidden');
  await page.waitForTimeout(1500);
  // Published only now, so the app cannot have seen the issue while it was visible.
  await harness.desk('publish', { day: TODAY });
  const push = async (message: object) => {
    await browser.send('ServiceWorker.deliverPushMessage', { origin, registrationId, data: JSON.stringify(message) });
  };
  return { context, page, push };
}

/** The names in a folder of the device. */
const list = (page: Page, path: string) =>
  page.evaluate(async (names) => {
    const found: string[] = [];
    try {
      let folder = await navigator.storage.getDirectory();
      // A handle leads only one level down, so the path is walked name by name. A folder that does
      // not exist ends the walk and gives an empty list, the same as an empty folder.
      for (const name of names) folder = await folder.getDirectoryHandle(name);
      for await (const name of folder.keys()) found.push(name);
    } catch {
      // not there
    }
    return found.sort();
  }, `documents/${path}`.split('/').filter(Boolean));

/**
 * Exists only in the page, where the init script creates it; this line merely tells the compiler.
 */
declare const desktop: Desktop;
const shown = (page: Page) => page.evaluate(() => desktop.notifications);
const lastBadge = (page: Page) => page.evaluate(() => desktop.badges.at(-1));

const announced = { content_available: '1', pubday: TODAY, tenant: 'kuestenpresse', paper: 'morgenglocke' };
const notification = {
  title: 'Die neue Ausgabe ist da',
  body: 'Morgenglocke Birkenfurt liegt auf Ihrem Gerät bereit, auch ohne Internet.',
  hasPicture: true,
};

for (const backend of ['zarn', 'hugo'] as const) {
  test(`a push message brings the new edition, which can be read without a network (${backend})`, async (t) => {
    const { context, page, push } = await openOnEve(t, backend);
    // The same message twice at once must still lead to one notification and one request for the
    // archive.
    await Promise.all([push({ data: announced }), push({ data: announced })]);
    await until(async () => (await shown(page)).length > 0, 'the notification');
    assert.deepEqual(await shown(page), [notification]);
    await until(async () => (await lastBadge(page)) === 1, 'the badge');
    const asked = await harness.requests('pdf.zip');
    assert.deepEqual(
      asked.map(({ method, path }) => `${method} ${path}`),
      [`GET /konto/zip/morgenglocke/${edition[backend]}/${TODAY}/pdf.zip`],
    );
    assert.ok(asked[0]?.headers['x-marlex-app-id']);
    await until(async () => (await list(page, 'tmp')).length === 0, 'an empty temporary folder');
    const folder = `pubdays/${TODAY}/${edition[backend]}`;
    assert.ok((await list(page, folder)).includes(`${TODAY}_${edition[backend]}.exists`));
    const pages = await list(page, `${folder}/pdf`);
    // There must be as many entries in `medium` as in `pdf`; their names are not compared.
    assert.equal((await list(page, `${folder}/medium`)).length, pages.length);

    // The start page must be in a cache before the network goes, or the reload would find nothing.
    await page.waitForFunction(async () => (await caches.match('/')) !== undefined);
    await goOffline(page);
    await page.reload();
    await cover(page, '15').tap();
    await page.getByTestId('test_pdf_page_1').locator('canvas').waitFor();
    await context.setOffline(false);
    // The list of badges began anew with the reload, so this zero was set after it.
    await until(async () => (await lastBadge(page)) === 0, 'the cleared badge');
  });
}

test('the fCMS server is asked for the announced issue when the reader comes back', async (t) => {
  const { page, push } = await openOnEve(t, 'fcms');
  // The wait begins before the push, because the line may be logged before the delivery is
  // confirmed.
  const kept = page.waitForEvent('console', (line) => line.text().includes('in the queue'));
  await push({ data: { ...announced, epaperDate: TODAY } });
  await kept;
  // While the app is hidden the issue is only noted; the server is not asked until the reader
  // returns.
  assert.deepEqual(await harness.requests(`fs-date-start=${TODAY}&fs-date-end=${TODAY}`), []);
  await setVisible(page, 'visible');
  await until(async () => (await shown(page)).length > 0, 'the notification');
  const [asked] = await harness.requests(`fs-date-start=${TODAY}&fs-date-end=${TODAY}`);
  assert.match(asked?.path ?? '', /^\/fcms\/tagesausgaben\/\?fs-date-type=frei&fs-edition-ids=\w+&fs-date-start=/);
  // The test does not know the edition's folder name here, so it takes the first folder of the
  // day.
  const [name = ''] = await list(page, `pubdays/${TODAY}`);
  assert.ok((await list(page, `pubdays/${TODAY}/${name}`)).some((file) => file.endsWith('.exists')));
});

test('a tapped message opens its article', async (t) => {
  const { context, page } = await openOnEve(t, 'zarn');
  await setVisible(page, 'visible');
  const [worker] = context.serviceWorkers();
  // Calls the worker's own function in place of a tap on a system notification. `close` is made
  // inside the worker, because a function cannot be passed along as an argument.
  await worker?.evaluate(
    async (data) => {
      const { openApp } = globalThis as unknown as { openApp: (tapped: object) => Promise<void> };
      await openApp({ close() {}, data });
    },
    { notification: { title: 'Eilmeldung' }, data: { articleId: '20270114101001' } },
  );
  await page.getByTestId('test_article_header').getByText('Benachrichtung').waitFor();
});

test('what is no archive, or no day, leaves nothing behind', async (t) => {
  const { page, push } = await openOnEve(t, 'zarn');
  const lines: string[] = [];
  page.on('console', (line) => lines.push(line.text()));
  const fails = async (data: object, reason: RegExp) => {
    // Empties the record first, so that a line from the case before cannot pass for this one.
    lines.length = 0;
    await push({ data });
    await until(async () => lines.some((line) => reason.test(line)), String(reason));
    await until(async () => (await list(page, 'tmp')).length === 0, 'an empty temporary folder');
  };
  // JSON leaves out undefined values, so the message arrives without a day.
  await fails({ ...announced, pubday: undefined }, /missing pubday info/);
  // A day that would lead out of its folder may be turned down with either message.
  await fails({ ...announced, pubday: '../../x' }, /Background Task Error|Access not allowed/);
  await harness.desk('faults', { path: '/konto/zip/', cutAfter: 100_000 });
  await fails(announced, /Background Task Error/);
  // The seven letters stand in for the archive, so unpacking has to fail.
  await harness.desk('documents', { path: `/konto/zip/morgenglocke/birkenfurt/${TODAY}/pdf.zip`, replace: 'Wartung' });
  await fails(announced, /Background Task Error/);
  // Looked at after all four cases, so none of them may have shown a notification or left a page.
  assert.deepEqual(await shown(page), []);
  assert.deepEqual(await list(page, `pubdays/${TODAY}/birkenfurt/pdf`), []);
});
