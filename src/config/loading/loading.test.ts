/*
 * Runs the loading thunks against a local test server, with a fresh store for each start of the
 * app. The download database and the static folder outlive a store, so a second start within a
 * test finds what the first one has stored, as after a restart of the app. Tests publish
 * documents, start, dispatch the thunks and then compare the state and the requests that the
 * server has seen. Changing what is published between two loads shows what happens on updates,
 * broken answers and missing files.
 */
import { startTestServer } from '@/files/testServer.testing';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import { locale, setI18nConfig } from '@/foundation/texts/locale';
import { documents } from '@/platform/documents/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setConfig } from '@/store/sharedActions';
import { setLoadConfigData, setLoadConfigUrl } from '@/store/slices/config';
import { loadArticleConfig } from './article/loadArticleConfig';
import { checkEmergencyUrl } from './checkEmergencyUrl';
import { loadGridDefinition } from './loadGridDefinition';
import { loadMessagesConfig } from './loadMessagesConfig';
import { loadRemoteConfig } from './loadRemoteConfig';
import { loadRemoteLanguage } from './loadRemoteLanguage';
import { loadStaticFiles } from './loadStaticFiles';
import { isEverythingStored } from './missingFiles';
import { resolveConfigIncludes } from './resolveConfigIncludes';
import { takeKeptTexts } from './textsAhead';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

/**
 * Stamps for successive versions of a document. A test that replaces the content gives it a later
 * stamp, so that the change is noticed.
 */
const OLD = 'Mon, 01 Jan 2024 00:00:00 GMT';
const NEW = 'Tue, 02 Jan 2024 00:00:00 GMT';

let folder = '';
let count = 0;
/** Each test is a newspaper of its own. */
beforeEach(() => {
  // Stored copies are found by their addresses. A new folder for each test, /paper1, /paper2 and
  // so on, keeps it from finding the copies of another.
  folder = `/paper${++count}`;
});

/** Without tabs no configuration is taken. */
const tabbar = { tabs: [{ name: 'Heute' }] };

/**
 * A string is sent as it is, which allows broken JSON and pages in HTML; anything else is
 * serialized. Publishing a name again replaces its answer.
 */
const publish = (name: string, content: unknown, stamp = OLD) => {
  server.answers[`${folder}/${name}`] = {
    stamp,
    body: typeof content === 'string' ? content : JSON.stringify(content),
  };
};
/**
 * Takes the requests since the last call. They are sorted because parallel loads reach the server
 * in no fixed order.
 */
const requests = () =>
  server
    .takeRequests()
    .map((request) => request.replace(`${folder}/`, ''))
    .sort();

/** Nothing of one test is restored in the next. */
const keyValueStore = {
  get: async () => null,
  getMany: async (keys: string[]) => keys.map(() => null),
  set: async () => {},
  remove: async () => {},
};

/** A run of the app with what an earlier one has stored in the database. */
function start(data?: Record<string, unknown>) {
  // Only the store is new. Calling this twice in a test stands for two runs of the app on the same
  // device.
  const { store } = configureStore({ keyValueStore, secureStorage });
  // Without data the store has no configuration at all, so whatever shows up later comes from the
  // server or the download database.
  if (data) store.dispatch(setConfig(data));
  store.dispatch(setLoadConfigUrl(`${server.root}${folder}/config.json`));
  store.dispatch(setLoadConfigData(true));
  // Drops what earlier runs have asked for, so that requests() tells of this run alone.
  server.takeRequests();
  return store;
}

describe('config.json', () => {
  it('is applied, and kept as the same object while nothing changes', async () => {
    // Written as a string because of the comment in it, which JSON.stringify couldn't produce and
    // the reader has to accept.
    publish(
      'config.json',
      '{ "servername": "https://s.example", /* note */ "tabbar": { "tabs": [{ "name": "Heute" }] } }',
    );
    const store = start();
    const load = store.dispatch(loadRemoteConfig(true));
    // Checked before the await: the loading state must be set as soon as the thunk is dispatched.
    expect(store.getState().config).toMatchObject({ isLoading: true, loaded: false });
    await load;
    const { config } = store.getState();
    expect(config).toMatchObject({ isLoading: false, loaded: true, loadConfigData: false });
    expect(config.data).toEqual({ servername: 'https://s.example', tabbar });
    await store.dispatch(loadRemoteConfig(true));
    // Compares identity, not content: an equal but newly built object would fail here.
    expect(store.getState().config.data).toBe(config.data);
    // The first load takes the document, the second only asks with HEAD whether it has changed.
    expect(requests()).toEqual(['GET config.json', 'HEAD config.json']);
  });

  // Some of these bodies can't be read, others are proper JSON but no usable configuration. In the
  // last one nothing defines the include that should bring the tabs, so the lack shows only after
  // resolving.
  it.each([
    ['a cut off document', '{"a":'],
    ['a list', '[]'],
    ['an error page', '<html></html>'],
    ['an empty object', '{}'],
    ['a notice in JSON', '{"error":"maintenance"}'],
    ['one without tabs', '{"tabbar":{"tabs":[]}}'],
    ['one with tabs of a wrong kind', '{"tabbar":{"tabs":"heute"}}'],
    ['one whose include files bring no tabs', '{"includes":["none"],"tabbar":{"@include":["bar"]}}'],
  ])('stays in use when %s comes', async (_name, body) => {
    publish('config.json', { a: 1, tabbar });
    // This run puts the good document into the download database; its store is not used again.
    await start().dispatch(loadRemoteConfig(true));
    publish('config.json', body, NEW);
    const store = start({ a: 1, tabbar });
    await store.dispatch(loadRemoteConfig(true));
    expect(store.getState().config).toMatchObject({ isLoading: false, loaded: true, data: { a: 1, tabbar } });
    expect(store.getState().config.loadingError).toBeTruthy();
    // A third run with an empty store and no network can only show the stored copy. It proves that
    // the bad answer has not overwritten the good document.
    const offline = start();
    await offline.dispatch(loadRemoteConfig(false));
    expect(offline.getState().config.data).toEqual({ a: 1, tabbar });
  });

  it('may have its tabs in an include file', async () => {
    const includeFiles = [{ name: 'base', url: 'base.json' }];
    // Two steps lead to the tabs: includes picks the file base, and its entry bar fills tabbar. A
    // check for tabs before the includes are resolved would turn this configuration down.
    publish('config.json', { includes: ['base'], includeFiles, tabbar: { '@include': ['bar'] } });
    publish('base.json', { includes: [{ name: 'bar', values: tabbar }] });
    const store = start();
    await store.dispatch(loadRemoteConfig(true));
    expect(store.getState().config.data?.tabbar).toEqual(tabbar);
  });

  it('loses only what is wrong in it', async () => {
    // Entries of a wrong type go, and so does the number in breaks, while the tab around it stays.
    // The gridscreens are an object instead of a list and are dropped as a whole.
    const tabs = [null, { name: 'Heute', breaks: 5 }, 'x'];
    const gridscreens = { name: 'a' };
    publish('config.json', { tabbar: { tabs }, icons: [null, { name: 'a' }], gridscreens, staticFiles: [7, 'b.png'] });
    const store = start();
    await store.dispatch(loadRemoteConfig(true));
    expect(store.getState().config.data).toEqual({ tabbar, icons: [{ name: 'a' }], staticFiles: ['b.png'] });
  });

  it('is not waited for when the server is slow and one is stored, and takes its place when it comes', async () => {
    publish('config.json', { a: 1, tabbar });
    const store = start({ a: 0, tabbar });
    // The delay of 1500 ms is longer than PATIENCE with its 1000 ms, so the load returns with the
    // stored a: 0 about half a second before the answer comes.
    server.answers[`${folder}/config.json`] = { ...server.answers[`${folder}/config.json`], delay: 1500 };
    const onLateNews = jest.fn();
    await store.dispatch(loadRemoteConfig(true, onLateNews));
    expect(store.getState().config).toMatchObject({ isLoading: false, loaded: true, data: { a: 0 } });
    expect(onLateNews).not.toHaveBeenCalled();
    // Asks for another load while the late answer is still under way. Its arrival must not clear
    // this request.
    store.dispatch(setLoadConfigData(true));
    // Polls until the callback has run; if it never does, the time limit of the test ends the
    // wait.
    while (onLateNews.mock.calls.length === 0) await new Promise((resolve) => setTimeout(resolve, 20));
    // Who has returned meanwhile still gets what is new since then.
    expect(store.getState().config).toMatchObject({ loadConfigData: true, data: { a: 1, tabbar } });
  });

  it('comes from the stored copy without network, with the includes of the last load', async () => {
    // The document is stored with its reference unresolved, so the next start has to fill it in
    // again.
    publish('config.json', { a: { '@include': ['x'] }, tabbar });
    await start().dispatch(loadRemoteConfig(true));
    const store = start();
    // The second argument is the list of include entries from the last load. Its entry x turns the
    // reference in a into b: 2, with no include file fetched, while old: true gives way to the
    // stored document.
    store.dispatch(setConfig({ old: true }, [{ name: 'x', values: { b: 2 } }]));
    await store.dispatch(loadRemoteConfig(false));
    expect(store.getState().config).toMatchObject({ isLoading: false, loadConfigData: false, data: { a: { b: 2 } } });
    expect(requests()).toEqual([]);
  });

  // Nothing is published or loaded in either case, so the download database has no copy. The
  // message depends on whether the store holds a configuration, and that one must stay untouched.
  it.each([
    ['nothing is stored', undefined, false, 'offline and no cached data', false],
    ['only the store has it', { a: 1 }, false, 'no internet connection', false],
  ])('tells what is wrong without network when %s', async (_name, data, online, error, isLoading) => {
    const store = start(data);
    await store.dispatch(loadRemoteConfig(online));
    expect(store.getState().config).toMatchObject({ loadingError: error, isLoading });
    expect(store.getState().config.data).toEqual(data);
  });

  it('is not asked for without an address', async () => {
    const store = start();
    store.dispatch(setLoadConfigUrl(''));
    const before = store.getState();
    await store.dispatch(loadRemoteConfig(true));
    // The very same state object means that no action has changed anything, not even the loading
    // flag.
    expect(store.getState()).toBe(before);
    await store.dispatch(loadRemoteConfig(false));
    expect(store.getState().config).toMatchObject({ loadingError: 'no internet connection', isLoading: false });
  });
});

it('starts the second time without getting a document, and the third without network', async () => {
  // The configuration holds duplicates and gaps on purpose: base is listed twice, missing has no
  // file, two icons share one picture and a third has none.
  publish('config.json', {
    tabbar,
    includes: ['base', 'missing'],
    includeFiles: [
      { name: 'base', url: 'old.json' },
      { name: 'base', url: 'base.json' },
    ],
    messagesConfig: 'messages.json',
    articleConfig: 'article.json',
    i18n: { de: 'de.json', en: 'en.json' },
    staticFiles: ['logo.png'],
    icons: [{ name: 'a', filename: 'icon.png' }, { name: 'b', filename: 'icon.png' }, { name: 'c' }],
    gridscreens: [{ name: 'home', url: 'home.json' }],
    look: { size: 1, '@include': ['frame'], color: 'red' },
  });
  // Lacks the entry frame. If the first file named base were taken instead of the last, look would
  // keep size 1.
  publish('old.json', { includes: [] });
  publish('base.json', { includes: [{ name: 'frame', values: { size: 2, color: 'blue' } }] });
  publish('messages.json', { version: 3 });
  publish('article.json', { elementSettings: [] });
  publish('de.json', { global: { offline: 'Kein Netz' } });
  publish('home.json', { grids: [] });
  publish('logo.png', 'logo');
  publish('icon.png', 'icon');

  // Each call is a start with a new store, so only what lies on the device carries over from one
  // to the next.
  const load = async (online: boolean) => {
    const store = start();
    await store.dispatch(loadRemoteConfig(online));
    if (online) {
      await Promise.all([
        store.dispatch(loadRemoteLanguage()),
        store.dispatch(loadMessagesConfig()),
        store.dispatch(loadArticleConfig()),
        store.dispatch(loadStaticFiles()),
      ]);
      expect(store.getState().session).toMatchObject({ messageConfigLoaded: true, staticFilesLoaded: true });
      expect(store.getState().messages.messagesJSONConfig).toEqual({ version: 3 });
      expect(store.getState().article.config).toEqual({ elementSettings: [] });
      expect(locale('global.offline')).toBe('Kein Netz');
    } else await store.dispatch(takeKeptTexts(Promise.resolve()));
    // Runs after the other loads and, when offline, has to find the include files among the stored
    // documents.
    await store.dispatch(resolveConfigIncludes(online));
    return store.getState().config.data?.look;
  };
  // Keys apply in their order: the include replaces the size before it, 1 by 2, and its blue is in
  // turn replaced by the red after it.
  expect(await load(true)).toEqual({ size: 2, color: 'red' });
  const documentNames = ['article', 'base', 'config', 'de', 'home', 'messages', 'old'].map((name) => `${name}.json`);
  // One GET for each address, although icon.png is named twice and base.json is needed by more
  // than one loader. en.json is not asked for, as the device's language is German.
  const first = requests();
  expect(first.filter((request) => request.startsWith('GET'))).toEqual(
    [...documentNames, 'icon.png', 'logo.png'].map((name) => `GET ${name}`).sort(),
  );
  expect(await load(true)).toEqual({ size: 2, color: 'red' });
  // Every document and file is already there, so at most HEAD requests may go out.
  expect(requests().filter((request) => !request.startsWith('HEAD'))).toEqual([]);
  // The texts live outside the store and would survive into the next start. Emptying them makes
  // sure that the offline run takes them from what was kept.
  setI18nConfig({});
  expect(await load(false)).toEqual({ size: 2, color: 'red' });
  expect(locale('global.offline')).toBe('Kein Netz');
  expect(requests()).toEqual([]);
  // Leaves no German texts behind for the tests that follow.
  setI18nConfig({});
});

it('shows a changed include after the next load, and keeps the old one when it breaks', async () => {
  publish('config.json', {
    tabbar,
    includes: ['base'],
    includeFiles: [{ name: 'base', url: 'base.json' }],
    look: { '@include': ['frame'] },
  });
  publish('base.json', { includes: [{ name: 'frame', values: { size: 1 } }] });
  // One store serves all loads here, so a later load meets a configuration whose references are
  // already resolved. The size can change to 2 only if resolving begins again from the document as
  // it was sent.
  const store = start();
  const load = async () => {
    await store.dispatch(loadRemoteConfig(true));
    await store.dispatch(resolveConfigIncludes(true));
    return store.getState().config.data?.look;
  };
  expect(await load()).toEqual({ size: 1 });
  publish('base.json', { includes: [{ name: 'frame', values: { size: 2 } }] }, NEW);
  expect(await load()).toEqual({ size: 2 });
  // The newer stamp makes the broken page count as a change. It must replace neither the stored
  // include file nor the values in use.
  publish('base.json', '<html>', 'Wed, 03 Jan 2024 00:00:00 GMT');
  expect(await load()).toEqual({ size: 2 });

  const { config } = store.getState();
  publish('base.json', { includes: [] }, 'Thu, 04 Jan 2024 00:00:00 GMT');
  // The signal is aborted before the run begins. Though base.json has lost its entry by now, the
  // configuration must remain the same object.
  await store.dispatch(resolveConfigIncludes(true, AbortSignal.abort()));
  expect(store.getState().config).toBe(config);
});

describe('static files', () => {
  it('end the start-up even when all of them fail, and keep what was there', async () => {
    const logo = buildLocalStaticFileUri('logo.png') ?? '';
    // Stands for the copy of an earlier start, which a failed download must not destroy.
    await documents.write(logo, 'old logo');
    // None of these files is published, so each request fails. Mixed in are entries that must not
    // lead to a request at all.
    const store = start({
      staticFiles: ['logo.png', 'x/'],
      fontFiles: [{ name: 'f', url: 'f.ttf' }],
      overlays: [{}, { url: 'o.json' }],
      tabbar: { tabs: [{ url: '.json' }, { url: 'tab.json' }, { url: 'page' }] },
    });
    await store.dispatch(loadStaticFiles());
    expect(store.getState().session.staticFilesLoaded).toBe(true);
    // Among the tabs only tab.json is fetched: page has no .json in it, and in .json it stands at
    // position 0, where the filter wants it further on. The overlay without an address is skipped
    // as well.
    expect(requests()).toEqual(['GET f.ttf', 'GET logo.png', 'GET o.json', 'GET tab.json']);
    expect(await documents.readText(logo)).toBe('old logo');
  });

  it('are waited for by later starts unless the server has said that it lacks them', async () => {
    const state = (store: ReturnType<typeof start>) => store.getState();
    publish('late.png', 'late');
    // gone.png and m.json are never published, so the server keeps answering that it lacks them.
    const store = start({
      staticFiles: ['x/', 'gone.png'],
      icons: [{ filename: 'late.png' }],
      messagesConfig: 'm.json',
    });
    const load = () => Promise.all([store.dispatch(loadMessagesConfig()), store.dispatch(loadStaticFiles())]);
    expect(await isEverythingStored(state(store))).toBe(false);
    // A 503 doesn't say that the file is gone. It stays among the files worth waiting for, unlike
    // one that is answered with 404.
    server.answers[`${folder}/late.png`] = { status: 503 };
    await load();
    expect(await isEverythingStored(state(store))).toBe(false);
    publish('late.png', 'late');
    await load();
    // late.png is stored now. The two others are still missing but noted as not to be had, which
    // is enough.
    expect(await isEverythingStored(state(store))).toBe(true);
  });

  it('fill the progress at once when there are none', async () => {
    // An empty configuration has no files to count, so the single step is 100 / 1 = 100.
    const store = start({});
    await store.dispatch(loadStaticFiles());
    expect(store.getState().progressSimple.progress).toBe(100);
  });
});

describe('a grid definition', () => {
  it('takes the first include file of a name and says what is missing', async () => {
    // Neither the file none nor the entry y exists. The grid still comes, with x filled in, and
    // the error names the entry.
    publish('grid.json', { includes: ['a', 'none'], grids: [{ '@include': ['x', 'y'] }] });
    publish('1.json', { includes: [{ name: 'x', values: { n: 1 } }] });
    publish('2.json', { includes: [{ name: 'x', values: { n: 2 } }] });
    // Both files go by the name a. The first one wins here, hence n: 1, whereas the includes of
    // the configuration take the last.
    const includeFiles = ['1.json', '2.json'].map((url) => ({ name: 'a', url }));
    const store = start({ includeFiles });
    const grid = await store.dispatch(loadGridDefinition(`${server.root}${folder}/grid.json`, true));
    expect(grid).toEqual({
      definition: { includes: ['a', 'none'], grids: [{ n: 1 }] },
      error: 'include y not found!',
    });
  });

  it('lacks only the cells and pages that are none', async () => {
    const cell = { contentType: 'text', config: { cells: [null, { x: 1 }] } };
    // Wrong entries are removed at each level, also in the cells nested in a cell's config. Where
    // cells is no list, the key goes and the page stays as an empty object.
    publish('grid.json', { grids: [null, { pages: [{ cells: [null, 5, cell] }, { cells: 'x' }] }] });
    const grid = await start({}).dispatch(loadGridDefinition(`${server.root}${folder}/grid.json`, true));
    const mended = { contentType: 'text', config: { cells: [{ x: 1 }] } };
    expect(grid.definition).toEqual({ grids: [{ pages: [{ cells: [mended] }, {}] }] });
  });

  it('is the stored one when the server sends a broken one', async () => {
    const url = `${server.root}${folder}/grid.json`;
    const store = start({});
    publish('grid.json', { grids: [] });
    await store.dispatch(loadGridDefinition(url, true));
    // Valid JSON but a list, where an object is expected. The caller gets the stored definition
    // together with the error.
    publish('grid.json', '[1]', NEW);
    expect(await store.dispatch(loadGridDefinition(url, true))).toEqual({
      definition: { grids: [] },
      error: `layoutConfig error: ${url}`,
    });
  });
});

// A 204 is a success in HTTP, yet it brings no page to show and counts as invalid.
it.each([
  [200, true],
  [204, false],
  [404, false],
])('shows the emergency page when it answers %s: %s', async (status, isValid) => {
  // This address lies outside the test's folder, so each case has to set its answer anew.
  server.answers['/help'] = { status };
  publish('messages.json', { emergencyUrl: `${server.root}/help` });
  const store = start({ messagesConfig: 'messages.json' });
  await store.dispatch(loadMessagesConfig());
  await store.dispatch(checkEmergencyUrl());
  expect(store.getState().messages.emergencyUrlIsValid).toBe(isValid);
});
