/*
 * Runs loadZarnPaperConfig against a local test server and a real store. Each test publishes a
 * paper list under a folder of its own, loads it and looks at the state that results. The first
 * test goes through a chain of answers on one store, so its steps depend on their order. The
 * second uses two stores to show that a list already on the device reaches an empty store.
 */
import { startTestServer } from '@/files/testServer.testing';
import { setEditionData, setMainName } from '@/store/sharedActions';
import { setIsLatestPubday } from '@/store/slices/paperData';
import { setReadingEditionData } from '@/store/slices/readingData';
import { openTestStore } from '../openTestStore.testing';
import { loadZarnPaperConfig } from './loadZarnPaperConfig';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

const OLD = 'Mon, 01 Jan 2024 00:00:00 GMT';
const NEW = 'Tue, 02 Jan 2024 00:00:00 GMT';

let folder = '';
let count = 0;
/** Each test is a newspaper of its own. */
beforeEach(() => {
  // Gives /paper1, /paper2 and so on, so answers and cached files of one test don't meet those of
  // another.
  folder = `/paper${++count}`;
});

/**
 * Publishing the same name again replaces the answer; a later stamp marks it as new.
 */
const publish = (name: string, content: unknown, stamp = OLD) => {
  server.answers[`${folder}/${name}`] = { stamp, body: JSON.stringify(content) };
};

describe('the papers', () => {
  // A function, because the server's root and the folder are set only in the hooks, after this
  // block has been read.
  const configure = () => ({
    epaper: { interface: 'zarn' },
    globalPurchase: { servername: server.root, getPapersAndEditions: `${folder}/papers`, accessid: { android: 'app' } },
  });
  const editions = [
    { name: 'a', title: 'A', free: false },
    { name: 'b', title: 'B', free: true },
  ];

  it('come from the maker’s server, renew the main edition, and are kept after a failure', async () => {
    // The query belongs to the name, since the loader appends the appid from accessid to the
    // address.
    publish('papers?appid=app', [{ name: 'p', tenant: 't', Editions: editions }]);
    const store = await openTestStore(configure());
    store.dispatch(setMainName({ name: 'b', title: 'old' }));
    store.dispatch(setIsLatestPubday(false));
    store.dispatch(setEditionData({ id: 'a', uuid: 'open', name: 'a' }));
    store.dispatch(setReadingEditionData({ edition: 'a', pubday: '2026-01-02', uuid: 'open', pages: [] }));
    await store.dispatch(loadZarnPaperConfig());
    const { paperConfig, settingsReducer, paperData, readingData } = store.getState();
    // Another edition may be open.
    expect(readingData.data.open).toBeDefined();
    // An older day that the reader has chosen stays.
    expect(paperData.latestPubday).toBe(false);
    expect(paperConfig.editions).toEqual(editions.map((edition) => ({ ...edition, paper: 'p', tenant: 't' })));
    expect(settingsReducer.mainEdition?.title).toBe('B');

    // The extra key x isn't among the compared ones, so the state must remain the very same object
    // despite the new stamp.
    publish('papers?appid=app', [{ name: 'p', tenant: 't', Editions: editions.map((e) => ({ ...e, x: 1 })) }], NEW);
    await store.dispatch(loadZarnPaperConfig());
    expect(store.getState().paperConfig).toBe(paperConfig);
    // A paper without Editions is refused: the error is set and the editions loaded before stay.
    publish('papers?appid=app', [{ name: 'p' }], 'Wed, 03 Jan 2024 00:00:00 GMT');
    await store.dispatch(loadZarnPaperConfig());
    expect(store.getState().paperConfig).toMatchObject({ editions: paperConfig.editions, loadingError: /./ });
    // The list exists, but nothing is left once null is filtered out, so this is refused as well.
    publish('papers?appid=app', [{ name: 'p', Editions: [null] }], 'Thu, 04 Jan 2024 00:00:00 GMT');
    await store.dispatch(loadZarnPaperConfig());
    expect(store.getState().paperConfig.editions).toBe(paperConfig.editions);
    // Null entries beside a usable edition are dropped without an error, and the shorter list
    // replaces the old one.
    publish('papers?appid=app', [null, { name: 'p', Editions: [null, editions[1]] }], 'Fri, 05 Jan 2024 00:00:00 GMT');
    await store.dispatch(loadZarnPaperConfig());
    expect(store.getState().paperConfig.editions).toEqual([{ ...editions[1], paper: 'p' }]);
  });

  it('are there when the app was closed before it stored them', async () => {
    publish('papers?appid=app', [{ name: 'p', Editions: editions }]);
    await (await openTestStore(configure())).dispatch(loadZarnPaperConfig());
    const store = await openTestStore(configure());
    // Discards the requests of the first load, so that the check below sees those of the second
    // store alone.
    server.takeRequests();
    await store.dispatch(loadZarnPaperConfig());
    // A single HEAD request means that the list itself wasn't transferred again.
    expect(server.takeRequests()).toEqual([`HEAD ${folder}/papers?appid=app`]);
    expect(store.getState().paperConfig.editions).toHaveLength(2);
  });
});
