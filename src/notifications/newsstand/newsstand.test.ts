/*
 * Runs the background task against a local server that hands out zip archives made in memory, and
 * looks at the files, the database and the notifications that result. What an app would have left
 * behind is written to the key-value store before each test. The stamp in an archive is also the
 * text of its pages, so that a file's content tells which archive it came from. Some tests then
 * open a store and take up the arrived issue, to see what a reader with the app open would get.
 */
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { strToU8, type Zippable, zipSync } from 'fflate';
import { openTestStore } from '@/backends/openTestStore.testing';
import { db } from '@/files/downloadDatabase';
import { startTestServer } from '@/files/testServer.testing';
import { documents } from '@/platform/documents';
import { keyValueStore } from '@/platform/keyValueStore';
import { takeShown } from '@/platform/localNotifications/testing';
import { setPagePDFLoaded } from '@/store/slices/contentData';
import { setEditionIsInFilesystem, setEditionIsLoaded } from '@/store/slices/editionlist';
import { setReadingEditionData } from '@/store/slices/readingData';
import { handleNewsstandBackgroundTask } from './handleNewsstandBackgroundTask';
import { takeUpArrivedIssues } from './takeUpArrivedIssues';

// With this size, a crop region that has only a height of 300 becomes 1000 wide and 300 high.
jest.mock('@/platform/imageSize', () => ({ measureImage: async () => ({ width: 1000, height: 1400 }) }));

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

/**
 * The folder has the edition's name in plain letters, Süd Stadt as Sued_Stadt, while the files in
 * it keep the name as it is.
 */
const folder = `${documents.root}pubdays/2027-01-15/Sued_Stadt/`;
/**
 * Each slice is a string inside a string, the form in which redux-persist stores them.
 */
const record = (slices: object) =>
  JSON.stringify(Object.fromEntries(Object.entries(slices).map(([name, value]) => [name, JSON.stringify(value)])));

/** What the app had stored when it was last open. */
async function store({ usePdf = true, purchaselist = [{ edition: 'Süd Stadt' }], settings = {} } = {}): Promise<void> {
  // The archive's address is built from globalPurchase, whose server is the local one, and not
  // from the outer servername. The first service has no newsstand part, so the announcement's
  // texts have to come from the second.
  const data = {
    servername: 'https://paper',
    globalPurchase: { servername: server.root, newsstandzip: '/<tenant>/<paper>/<edition>/<pubday>/<type>.zip' },
    notifications: [
      { enabled: true, type: 'cleverpush', id: 'x' },
      {
        enabled: true,
        type: 'firebase',
        newsstand: {
          enabled: true,
          title: 'Neu: %EDITION%',
          text: '%EDITION%!',
          cropRegion: { x: 0, y: 0, height: 300 },
        },
      },
    ],
  };
  await keyValueStore.set('persist:config', record({ data }));
  await keyValueStore.set('persist:loginReducer', record({ purchaselist }));
  await keyValueStore.set(
    'persist:appdata',
    record({
      settingsReducer: { appID: 'device', mainEdition: { name: 'Süd Stadt', title: 'Süd' }, ...settings },
      session: { usePdf },
      paperConfig: { freeeditions: [] },
    }),
  );
}

/**
 * One stamp serves the edition and both pages. The addresses come in several forms, full, from the
 * server's root, and with a query, since all of them must end up as full ones.
 */
const pagesXml = (stamp: string) => `<newsstandedition publicationDay="2027-01-15T00:00:00" modified="${stamp}"><Pages>
  <Page id="p1" page="1" url="/seite/1.pdf" previewSmall="https://files/SMALL.jpg" modified="${stamp}"/>
  <Page id="p2" page="2" url="/seite/2.pdf?a=1" previewSmall="/SMALL.jpg" modified="${stamp}"/>
</Pages></newsstandedition>`;
const article = (title: string) =>
  `<channel name="Online"><element name="title">${title}</element><element name="body"><p>x</p></element></channel>`;

/**
 * Entries in more win over those of the same name, as they are spread last. The file image/a has
 * no extension on purpose: it is expected on the device as a.jpg.
 */
const archive = (text = 'new', more: Zippable = {}): Zippable => ({
  'edition.xml': strToU8('<edition id="Süd Stadt" uuid="u1"><preview uuid="c1"/></edition>'),
  'pages.xml': strToU8(pagesXml(text)),
  'edition.jpg': strToU8('cover'),
  'article/7_Online.xml': strToU8(article(text)),
  'image/a': strToU8('picture'),
  'image/b.png': strToU8('picture'),
  'medium/p1_medium.jpg': strToU8(text),
  'medium/p2_medium.jpg': strToU8(text),
  'pdf/p1.pdf': strToU8(text),
  'pdf/p2.pdf': strToU8(text),
  ...more,
});
/**
 * The edition's name is percent-encoded, and the day is written without hyphens.
 */
const path = (type = 'pdf') => `/t/p/${encodeURIComponent('Süd Stadt')}/20270115/${type}.zip`;
/**
 * Replaces the answer at that address, so a test can serve an old archive first and a new one
 * later.
 */
const serve = (files: Zippable, type?: string) => {
  server.answers[path(type)] = { body: Buffer.from(zipSync(files)) };
};
const push = { data: { content_available: '1', pubday: '20270115', tenant: 't', paper: 'p' } };
const readJson = async (file: string) => JSON.parse(await documents.readText(file));

// Clears the folders and empties the recorded requests and notifications, so that each test sees
// only its own. Tests that need other settings store them again over these.
beforeEach(async () => {
  await documents.remove(`${documents.root}pubdays`);
  await documents.remove(`${documents.root}newsstand`);
  server.takeRequests();
  takeShown();
  await store();
});
// Holds after each test, whether the download succeeded or failed: the fetched archive must be
// gone from the temporary folder.
afterEach(async () => expect(await documents.list(`${documents.root}tmp`)).toEqual([]));

test('the task puts an announced issue in place, tells the reader, and the next start lists it', async () => {
  // One more entry climbs two folders up by its name; below, the test makes sure that no such file
  // turns up in the documents root.
  serve(archive('new', { '../../evil.txt': strToU8('x') }));
  // Both calls are for the same issue. The second finds the first under way and waits for it, so
  // the server sees one request and the reader one notification.
  await Promise.all([handleNewsstandBackgroundTask(push), handleNewsstandBackgroundTask(push)]);

  expect(server.takeRequests()).toEqual([`GET ${path()}`]);
  expect(server.received[`GET ${path()}`]).toMatchObject({ 'x-marlex-app-id': 'device', accept: 'application/json' });
  const file = await readJson(`${folder}edition/u1.json`);
  // The order of the keys counts in this comparison, too.
  expect(Object.keys(file)).toEqual(['paper', 'edition', 'pubday', 'uuid', 'pages', 'modified', 'usePdf']);
  expect(file.pages).toMatchObject([
    { id: 'p1', url: `${server.root}/seite/1.pdf`, preview: 'https://files/SMALL.jpg' },
    { id: 'p2', url: `${server.root}/seite/2.pdf?a=1`, preview: `${server.root}/SMALL.jpg` },
  ]);
  expect(await documents.list(`${folder}pdf`)).toEqual(['p1.pdf', 'p2.pdf']);
  expect(await documents.list(`${folder}image`)).toEqual(['a.jpg', 'b.png']);
  expect(await readJson(`${folder}article/7.json`)).toMatchObject({ title: 'new' });
  expect(await documents.exists(`${folder}2027-01-15_Süd Stadt.exists`)).toBe(true);
  expect(await documents.exists(`${documents.root}evil.txt`)).toBe(false);
  // The stamps are kept by day and uuid, for the edition itself as well as for each page.
  expect([await db.lastModified('2027-01-15', 'u1'), await db.lastModified('2027-01-15', 'p2')]).toEqual([
    'new',
    'new',
  ]);

  const picture = `${folder}editionPreviews/2027-01-15_Süd Stadt_c1.jpg.crop.jpg`;
  expect(takeShown()).toEqual([{ channel: 'default_channel', title: 'Neu: Süd', body: 'Süd!', picture }]);
  // The cropping used in tests writes the region into the picture file as JSON, so it can be read
  // back here.
  expect(await readJson(picture)).toEqual({ x: 0, y: 0, width: 1000, height: 300 });

  const app = await openTestStore({});
  await app.dispatch(takeUpArrivedIssues());
  expect(app.getState().paperData.editions.publicationList).toMatchObject([
    { pubday: '2027-01-15', edition: [{ id: 'Süd Stadt', uuid: 'u1', longEdition: 'Süd' }] },
  ]);
  // The note of an arrived issue is removed once the issue is in the list; otherwise it would be
  // taken up at each start.
  expect(await documents.list(`${documents.root}newsstand`)).toEqual([]);
});

test('a task that Android repeats ends when the first has done everything', async () => {
  serve(archive());
  // Not awaited, so that the second call meets it at work.
  const first = handleNewsstandBackgroundTask(push);
  await handleNewsstandBackgroundTask(push);
  // Checked after the second call alone has ended: by then the first must have shown its
  // notification and written its note, since Android may stop the app at that point.
  expect(takeShown()).toHaveLength(1);
  expect(await documents.list(`${documents.root}newsstand`)).toHaveLength(1);
  await first;
});

test('a task that Android repeats ends with the first, and makes up for it when that has failed', async () => {
  // The delay leaves time to change the answer while the first request is still open.
  server.answers[path()] = { status: 500, delay: 100 };
  const first = handleNewsstandBackgroundTask(push);
  const second = handleNewsstandBackgroundTask(push);
  // Waits until the first request has reached the server. Were the good archive served earlier,
  // the first call might get it and not fail at all.
  while (server.takeRequests().length === 0) await new Promise((resolve) => setTimeout(resolve, 5));
  serve(archive('new'));
  // After the failure the second call finds nothing under way any more and fetches the issue
  // itself.
  await Promise.all([first, second]);
  expect(await documents.readText(`${folder}pdf/p1.pdf`)).toBe('new');
  expect(takeShown()).toHaveLength(1);
});

test('with images as pages it asks for them, and they take the place of the PDF files', async () => {
  // The edition in newsStandDefEdition goes before mainEdition, which the title in the
  // notification shows.
  await store({ usePdf: false, settings: { newsStandDefEdition: { name: 'Süd Stadt', title: 'Eigene' } } });
  serve({ ...archive(), 'large/p1.jpg': strToU8('1'), 'large/p2.jpg': strToU8('2') }, 'jpg');
  await handleNewsstandBackgroundTask(push);
  // The archive holds PDF files as well, yet only the images from large/ are put into the pdf
  // folder.
  expect(await documents.list(`${folder}pdf`)).toEqual(['p1.jpg', 'p2.jpg']);
  expect(takeShown()).toMatchObject([{ title: 'Neu: Eigene' }]);
});

describe('an edition that is there', () => {
  beforeEach(async () => {
    // Page p9 and article 8 are missing from the archives served later, so their presence tells
    // whether the old edition was kept or replaced.
    serve(archive('old', { 'pdf/p9.pdf': strToU8('old'), 'article/8.xml': strToU8(article('old')) }));
    await handleNewsstandBackgroundTask(push);
    takeShown();
  });
  // Two marks of the edition's state: the text of a page and the list of articles.
  const texts = async () => [await documents.readText(`${folder}pdf/p1.pdf`), await documents.list(`${folder}article`)];

  test('is replaced as a whole, but for what the archive doesn’t tell of', async () => {
    const pageList = await readJson(`${folder}edition/u1.json`);
    const inlays = [{ name: 'magazin', uuid: 'm1', publicationDay: '2027-01-09' }];
    // Inlays are no part of the archive; they are added by hand to see that a replacement carries
    // them over.
    await documents.write(`${folder}edition/u1.json`, JSON.stringify({ ...pageList, inlays }));
    serve(archive('new'));
    await handleNewsstandBackgroundTask(push);
    expect(await readJson(`${folder}edition/u1.json`)).toMatchObject({ modified: 'new', inlays });
    expect(await texts()).toEqual(['new', ['7.json']]);
    expect(await documents.list(`${folder}pdf`)).toEqual(['p1.pdf', 'p2.pdf']);
  });

  test('can be read at every moment, and counts as complete only with all of the new files', async () => {
    // Reads synchronously, so that nothing can change between the files of one look.
    const read = (file: string) => {
      const path = fileURLToPath(documents.toUrl(folder + file));
      return existsSync(path) ? readFileSync(path, 'utf8') : 'none';
    };
    const moments = new Set<string>();
    let isDone = false;
    // Notes one moment as the distinct contents found, for example "incomplete: new and old", and
    // comes back on each turn of the event loop. A file that is missing for a moment would show up
    // as none, and a page list that is cut off would make JSON.parse throw.
    const look = () => {
      const isComplete = read('2027-01-15_Süd Stadt.exists') !== 'none';
      const { modified } = JSON.parse(read('edition/u1.json'));
      const files = [...['pdf/p1.pdf', 'pdf/p2.pdf', 'medium/p1_medium.jpg'].map(read), modified];
      moments.add(`${isComplete ? 'complete' : 'incomplete'}: ${[...new Set(files)].sort().join(' and ')}`);
      if (!isDone) setImmediate(look);
    };
    look();
    serve(archive('new'));
    await handleNewsstandBackgroundTask(push);
    isDone = true;
    // The allowed states in their order: the mark of completeness goes before the first file
    // changes and returns after the last.
    const sound = ['complete: old', 'incomplete: old', 'incomplete: new and old', 'incomplete: new', 'complete: new'];
    expect([...moments].filter((moment) => !sound.includes(moment))).toEqual([]);
    // Proves that the looks fell into the exchange itself; without such a moment the check before
    // it would say little.
    expect(moments).toContain('incomplete: new and old');
  });

  test('stays as it is when nothing has changed', async () => {
    // The stamp is the same although the page differs, so the page must keep its old text: the
    // stamp decides, not the content. The reader is told all the same.
    serve(archive('old', { 'pdf/p1.pdf': strToU8('same') }));
    await handleNewsstandBackgroundTask(push);
    expect(await texts()).toEqual(['old', ['7.json', '8.json']]);
    expect(takeShown()).toHaveLength(1);
  });

  test('stays, and nobody who reads it notices, when it came page by page and is current', async () => {
    // A page list that was loaded page by page has its stamp in modifiedServer instead of
    // modified, and that has to count as current too.
    const { modified: modifiedServer, ...list } = await readJson(`${folder}edition/u1.json`);
    const pageList = { ...list, modifiedServer };
    await documents.write(`${folder}edition/u1.json`, JSON.stringify(pageList));
    const app = await openTestStore({});
    app.dispatch(setReadingEditionData(pageList));
    app.dispatch(setEditionIsInFilesystem('2027-01-15', 'Süd Stadt', 'u1', true));
    app.dispatch(setPagePDFLoaded('2027-01-15', 'p1', true));
    const { pagelist } = app.getState().contentData;
    serve(archive('old', { 'pdf/p1.pdf': strToU8('same') }));
    await handleNewsstandBackgroundTask(push);
    await app.dispatch(takeUpArrivedIssues());
    expect(await texts()).toEqual(['old', ['7.json', '8.json']]);
    // Compares by identity: the very same object means that the page's entry was not rebuilt.
    expect(app.getState().contentData.pagelist.p1).toBe(pagelist.p1);
  });

  test('is shown anew to whoever had it open', async () => {
    const app = await openTestStore({});
    app.dispatch(setEditionIsLoaded('2027-01-15', 'Süd Stadt', 'u1', true));
    app.dispatch(setPagePDFLoaded('2027-01-15', 'p1', true));
    const flags: unknown[] = [];
    // Subscribed after the flag was set, so an undefined in the list can only come from the entry
    // being reset on the way.
    app.subscribe(() => flags.push(app.getState().contentData.pagelist.p1?.pdfLoaded));
    serve(archive('new'));
    await handleNewsstandBackgroundTask(push);
    await app.dispatch(takeUpArrivedIssues());
    expect(flags).toContain(undefined);
    expect(flags.at(-1)).toBe(true);
    expect(app.getState().readingData.data.u1?.modified).toBe('new');
    expect(app.getState().editionlist.data.u1).toMatchObject({ isLoaded: true, infilesystem: true });
  });

  const { 'pdf/p1.pdf': _one, 'pdf/p2.pdf': _two, ...withoutPages } = archive();
  // A zip has its directory at the end, which the first 400 bytes don't reach.
  const half = Buffer.from(zipSync(archive())).subarray(0, 400);
  test.each([
    ['a web page', { body: '<html>Wartung</html>' }],
    ['an empty answer', { body: '' }],
    ['an error', { status: 500, body: 'no' }],
    ['half an archive', { body: half }],
    ['an archive without pages', { body: Buffer.from(zipSync(withoutPages)) }],
  ])('stays when the server sends %s', async (_what, answer) => {
    // Takes the place of the old archive's answer, while the edition from that archive stays on
    // the device.
    server.answers[path()] = answer;
    await handleNewsstandBackgroundTask(push);
    expect(await texts()).toEqual(['old', ['7.json', '8.json']]);
    // The mark must outlast the failure, or the intact old edition would count as incomplete.
    expect(await documents.exists(`${folder}2027-01-15_Süd Stadt.exists`)).toBe(true);
    expect(takeShown()).toEqual([]);
  });
});

test('an archive that lacks pages is not taken for a complete edition', async () => {
  // The page list still names p2, so the one PDF file is stored but the mark of completeness is
  // withheld.
  const { 'pdf/p2.pdf': _missing, ...rest } = archive();
  serve(rest);
  await handleNewsstandBackgroundTask(push);
  expect(await documents.exists(`${folder}2027-01-15_Süd Stadt.exists`)).toBe(false);
  expect(await documents.list(`${folder}pdf`)).toEqual(['p1.pdf']);
});

// Each case lacks one condition for a download. In the one without access, the purchase ends on
// 2026-12-31, before the issue's day in January 2027.
test.each([
  ['no mark of a new issue', { pubday: '20270115' }, {}],
  ['an empty mark', { content_available: '', pubday: '20270115' }, {}],
  ['no day', { content_available: '1' }, {}],
  ['a day without access', push.data, { purchaselist: [{ edition: 'Süd Stadt', toDay: '20261231' }] }],
  ['no edition chosen', push.data, { settings: { mainEdition: undefined } }],
])('nothing is asked for with %s', async (_what, data, stored) => {
  await store(stored);
  await handleNewsstandBackgroundTask({ data });
  expect(server.takeRequests()).toEqual([]);
});

test('a day that leads elsewhere stays in the request', async () => {
  // This day holds both kinds of path separators and must not become a path of its own in the
  // documents folder.
  await handleNewsstandBackgroundTask({ data: { ...push.data, pubday: '../..\\x' } });
  expect(takeShown()).toEqual([]);
  expect(await documents.list(documents.root)).not.toContain('x');
});
