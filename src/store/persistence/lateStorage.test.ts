/*
 * Checks that stored choices survive when storage fails, answers late or doesn't finish writing.
 * usedDevice first lets one app run write the reader's choices into a map; its start function then
 * creates further runs on the same map, with faults as wanted. useApp plays what happens in such a
 * run: defaults filled in, a configuration arriving, a new bookmark. Most tests end with one more
 * run without faults, because what counts is what was written, not just what is in memory.
 */
import { configureStore } from '../configureStore';
import { fillIn } from '../fillIn';
import { setConfig, setMainName } from '../sharedActions';
import { setArticleAlreadyRead } from '../slices/articleReadList';
import { addBookmark } from '../slices/bookmarks';
import { setFavoriteEditionList } from '../slices/favEditionListReducer';
import { setHashedUsername, setUsername } from '../slices/loginReducer';
import { storePodcastProgress } from '../slices/podcasts';
import { setScreenData } from '../slices/screenData';
import { addTrackingProvider, setIsEditionsLoading } from '../slices/session';
import { setAppID, setArchivedDeleteDays, setColorScheme, setSectionList } from '../slices/settingsReducer';

// Delays of several seconds pass by advancing the clock, without real waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wellhafen = { name: 'wellhafen' };
const birkenfurt = { name: 'birkenfurt' };
const nordhang = { name: 'nordhang' };

/** What a reader has chosen over the years. */
const choices = [
  setAppID('installation'),
  setColorScheme('dark'),
  setMainName(wellhafen),
  setFavoriteEditionList([wellhafen]),
  setArchivedDeleteDays(30),
  setSectionList([{ name: 'Sport', key: 0, visible: true }], 'Heute'),
  setScreenData('ausgaben', 'selectedEditions', ['wellhafen']),
  addBookmark({ uuid: 'a-1' }),
  setArticleAlreadyRead('a-1'),
  storePodcastProgress('e-1', 120),
  setUsername('wiebke'),
];
/**
 * Compared with toMatchObject, so further fields may exist, but a list must have the same length.
 * Bookmarks are missing here because useApp adds one; the tests compare that list separately.
 */
const chosen = {
  settingsReducer: {
    appID: 'installation',
    colorScheme: 'dark',
    mainEdition: wellhafen,
    archivedDeleteDays: 30,
    sectionList: { Heute: [{ name: 'Sport' }] },
  },
  favEditionListReducer: { favoriteEditionList: [wellhafen] },
  screenData: { data: { ausgaben: { selectedEditions: ['wellhafen'] } } },
  articleReadList: { data: { 'a-1': { uuid: 'a-1' } } },
  podcasts: { startedEpisodes: { 'e-1': 120 } },
  loginReducer: { username: 'wiebke' },
};

type Storage = Pick<typeof emptyStorage, 'get' | 'set'>;
/**
 * Finds nothing and forgets everything. It also serves as the secure storage of every run.
 */
const emptyStorage = {
  get: async (_key: string): Promise<string | null> => null,
  getMany: async (keys: string[]) => keys.map(() => null),
  set: async (_key: string, _value: string) => {},
  remove: async (_key: string) => {},
};

/** A device on which the reader's choices are stored. */
async function usedDevice() {
  const texts = new Map<string, string>();
  const storage: Storage = {
    get: async (key) => texts.get(key) ?? null,
    set: async (key, value) => void texts.set(key, value),
  };
  // Later spreads win: a fault replaces the map's get or set, and these replace the empty ones.
  // getMany and remove stay those of the empty storage.
  const start = (faults: Partial<Storage> = {}) => {
    const keyValueStore = { ...emptyStorage, ...storage, ...faults };
    const app = configureStore({ keyValueStore, secureStorage: emptyStorage });
    // The rest is restored as soon as the first part is, without the test having to ask for it.
    void app.persistence.restored.then(app.persistence.restoreRest);
    return app;
  };
  const { store, persistence } = start();
  // The choices come after both restoring steps, and the flush makes sure that they are in the map
  // before another run reads it.
  await persistence.restored;
  await persistence.restoreRest();
  for (const action of choices) store.dispatch(action);
  await persistence.flush();
  return { texts, storage, start };
}

/** What every start chooses for a newcomer, and what the reader does meanwhile. */
function useApp({ store }: ReturnType<typeof configureStore>) {
  // The conditions fill in just what is missing. If a record is late, its fields are still empty
  // here, the defaults go in, and they must give way once the stored values arrive.
  fillIn(() => {
    if (!store.getState().settingsReducer.appID) store.dispatch(setAppID('new'));
    if (!store.getState().settingsReducer.colorScheme) store.dispatch(setColorScheme('system'));
    if (store.getState().settingsReducer.archivedDeleteDays === undefined) store.dispatch(setArchivedDeleteDays(14));
    if (!store.getState().favEditionListReducer.favoriteEditionList) {
      store.dispatch(setMainName(birkenfurt));
      store.dispatch(setFavoriteEditionList([birkenfurt]));
    }
  });
  // The tab has the same name as the stored section list but another section. The expected state
  // still has Sport under Heute, so the configuration must not push the reader's list out.
  const tabs = [{ name: 'Heute', sectionbar: { sections: [{ name: 'Wetter' }] } }];
  store.dispatch(setConfig({ tabbar: { tabs } }));
  // From here on it is the reader who acts, outside fillIn, so these values must not give way to
  // stored ones.
  store.dispatch(addBookmark({ uuid: 'a-2' }));
  store.dispatch(setHashedUsername('hash'));
}

const records = ['appdata', 'bookmarks', 'podcasts', 'loginReducer', 'paperData', 'config'];

// Every test in this block runs once for each record, with the fault on that record's key alone.
describe.each(records)('the record %s', (record) => {
  const key = `persist:${record}`;

  it.each([
    ['fails once', 1],
    ['fails throughout the start', 6],
  ])('loses nothing when its reading %s', async (_name, failures) => {
    const { storage, start } = await usedDevice();
    let left = failures;
    const get = async (name: string) => {
      // The name is checked first, so reads of other records don't use up the count. With failures
      // at 1 the first read of this key throws and the second gets through.
      if (name === key && left-- > 0) throw new Error('busy');
      return storage.get(name);
    };
    const app = start({ get });
    await jest.advanceTimersByTimeAsync(4000);
    // The app is used after 4000 ms, whether or not the record has been read by then; 5000 ms more
    // leave time for further attempts.
    useApp(app);
    await jest.advanceTimersByTimeAsync(5000);
    await app.persistence.flush();
    // A fresh run without faults shows whether the late record was joined with the new values
    // before it was written back.
    const again = start();
    await again.persistence.restored;
    await again.persistence.restoreRest();
    expect(again.store.getState()).toMatchObject(chosen);
    // Both bookmarks are there, the newer one first: the stored list must neither replace the new
    // one nor be replaced by it.
    expect(again.store.getState().bookmarks.bookmarkList).toEqual([{ uuid: 'a-2' }, { uuid: 'a-1' }]);
  });

  it('loses nothing when it comes late', async () => {
    const { storage, start } = await usedDevice();
    const get = async (name: string) => {
      // The delay of 6000 ms is longer than the 4001 ms after which the app already counts as
      // restored, so useApp meets a state without this record.
      if (name === key) await new Promise((resolve) => setTimeout(resolve, 6000));
      return storage.get(name);
    };
    const app = start({ get });
    await jest.advanceTimersByTimeAsync(4001);
    expect(app.persistence.isRestored()).toBe(true);
    useApp(app);
    await jest.advanceTimersByTimeAsync(3000);
    // Checked in the running app first, then after a new start: the late values must show without
    // a restart.
    expect(app.store.getState()).toMatchObject(chosen);
    await app.persistence.flush();
    const again = start();
    await again.persistence.restored;
    await again.persistence.restoreRest();
    expect(again.store.getState()).toMatchObject(chosen);
    expect(again.store.getState().bookmarks.bookmarkList).toEqual([{ uuid: 'a-2' }, { uuid: 'a-1' }]);
  });

  it('loses nothing older when the app is stopped before it is written', async () => {
    const { texts, storage, start } = await usedDevice();
    const before = texts.get(key);
    // Writing this one record never ends, as if the app were stopped in the middle; the other
    // records reach the map as usual.
    const app = start({ set: (name, value) => (name === key ? new Promise(() => {}) : storage.set(name, value)) });
    await app.persistence.restored;
    useApp(app);
    await jest.advanceTimersByTimeAsync(2000);
    // The old text must still be there untouched, since a new run has nothing else to read.
    expect(texts.get(key)).toBe(before);
    const again = start();
    await again.persistence.restored;
    await again.persistence.restoreRest();
    expect(again.store.getState()).toMatchObject(chosen);
    // The new bookmark is lost if its own record was the one not written. With any other record
    // stuck it has to be there.
    const hasNew = record !== 'bookmarks';
    expect(again.store.getState().bookmarks.bookmarkList).toEqual([
      ...(hasNew ? [{ uuid: 'a-2' }] : []),
      { uuid: 'a-1' },
    ]);
  });
});

it('keeps what the reader has chosen before the stored choices came, and leaves the last run’s busy flags behind', async () => {
  const { storage, start } = await usedDevice();
  const earlier = start();
  // This run leaves a loading flag and a tracking provider behind in its state; the next one must
  // start without them.
  await earlier.persistence.restored;
  earlier.store.dispatch(setIsEditionsLoading(true));
  earlier.store.dispatch(addTrackingProvider('matomo'));
  await earlier.persistence.flush();

  // Here all records are slow, not just one.
  const get = async (name: string) => {
    await new Promise((resolve) => setTimeout(resolve, 6000));
    return storage.get(name);
  };
  const app = start({ get });
  await jest.advanceTimersByTimeAsync(4001);
  useApp(app);
  // These replace the values that useApp has filled in, but outside fillIn, so they count as the
  // reader's own.
  app.store.dispatch(setMainName(nordhang));
  app.store.dispatch(setFavoriteEditionList([nordhang]));
  app.store.dispatch(setColorScheme('light'));
  await jest.advanceTimersByTimeAsync(3000);
  // Each rule shows in one record: appID and archivedDeleteDays were filled in and give way to the
  // stored 'installation' and 30, while 'light' and nordhang were chosen by the reader and win
  // over the stored 'dark' and wellhafen.
  expect(app.store.getState()).toMatchObject({
    settingsReducer: { appID: 'installation', colorScheme: 'light', mainEdition: nordhang, archivedDeleteDays: 30 },
    favEditionListReducer: { favoriteEditionList: [nordhang] },
    session: { isEditionsLoading: false, trackingProvider: [] },
  });
});
