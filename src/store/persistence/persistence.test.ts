/*
 * Runs the persistence through a whole store from `configureStore`, against storages that are
 * plain maps in memory. Stores started on the same device share its maps, so what one of them
 * flushes is what the next restores; that stands for a restart of the app. The cases look from
 * both sides: at the state after a start, and at the raw texts left in the maps. Time is faked, so
 * write delays and restore limits pass only when a case advances the clock.
 */
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import type { SecureStorage } from '@/platform/secureStorage/types';
import { configureStore } from '../configureStore';
import { setConfig } from '../sharedActions';
import { addBookmark, setIsLoading as setBookmarksLoading } from '../slices/bookmarks';
import { setLoadConfigUrl } from '../slices/config';
import { setHugoJWT, setHugoSupplements } from '../slices/hugoReducer';
import {
  setCode,
  setLoginErrorMsg,
  setPassword,
  setPlakorTicket,
  setToken,
  setUserData,
  setUsername,
} from '../slices/loginReducer';
import { setCurrentEpisode } from '../slices/podcasts';
import { setProgress } from '../slices/progress';
import { setAppID, setSetting } from '../slices/settingsReducer';
import { addTrackingEvent } from '../slices/tracking';
import { readStoredSlice } from './readStored';

// A flush needs no advancing of the clock, as it skips the pauses between pieces; a write that
// comes by itself does, as it waits for its delay.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The maps live outside `start`, so every store started from one device finds what the earlier
 * ones wrote. A second device begins empty.
 */
function createDevice() {
  const texts = new Map<string, string>();
  const secrets = new Map<string, string>();
  const storage = (map: Map<string, string>) => ({
    get: async (key: string) => map.get(key) ?? null,
    getMany: async (keys: string[]) => keys.map((key) => map.get(key) ?? null),
    set: jest.fn(async (key: string, value: string) => void map.set(key, value)),
    remove: async (key: string) => void map.delete(key),
  });
  const keyValueStore: KeyValueStore = storage(texts);
  const secureStorage: SecureStorage = storage(secrets);
  const start = async () => {
    const app = configureStore({ keyValueStore, secureStorage });
    // `restored` leaves out the records that are read later. Without `restoreRest` a case could
    // see defaults where stored values are still to come.
    await app.persistence.restored;
    await app.persistence.restoreRest();
    return app;
  };
  return { texts, secrets, keyValueStore, secureStorage, start };
}

const bookmark: BookmarkEntry = { uuid: 'a-1', title: 'Neue Brücke "eröffnet"' };

it('keeps what earlier versions stored of episodes whose ids are numbers', async () => {
  const device = createDevice();
  // Numeric ids must come back as strings wherever they stand: in lists, in the current episode
  // and within feeds. The keys of `startedEpisodes` are strings in any JSON, so that member stays
  // as it is. The feed `leer` has no episodes and must pass through unharmed.
  const record = {
    ...{ playedEpisodes: [7, 'a'], loadedEpisodes: [8], startedEpisodes: { 8: 120 } },
    currentEpisode: { guid: 8 },
    feeds: { Talgespräch: { title: 'x', episodes: [{ guid: 7, duration: 60 }, { guid: 'a' }] }, leer: {} },
  };
  // Members are texts of their own within the text of the record, hence two rounds of
  // `JSON.stringify`. A member that isn't a string would be dropped when the record is parsed.
  const members = Object.entries(record).map(([name, value]) => [name, JSON.stringify(value)]);
  device.texts.set('persist:podcasts', JSON.stringify(Object.fromEntries(members)));
  const { store } = await device.start();
  expect(store.getState().podcasts).toMatchObject({
    ...{ playedEpisodes: ['7', 'a'], loadedEpisodes: ['8'], startedEpisodes: { 8: 120 } },
    currentEpisode: { guid: '8' },
    feeds: { Talgespräch: { title: 'x', episodes: [{ guid: '7', duration: 60 }, { guid: 'a' }] }, leer: {} },
  });
});

it('starts with the defaults and comes back with what it held', async () => {
  const device = createDevice();
  const first = await device.start();
  expect(first.persistence.isRestored()).toBe(true);
  expect(first.store.getState().settingsReducer).toMatchObject({ appID: '', doublePage: true });
  // Mixes what must last with what must not: the loading flag of the bookmarks and the progress
  // are set here too, but are expected back as `false` and empty after the next start.
  const actions = [
    setLoadConfigUrl('https://example.org/config.json'),
    setConfig({ general: { timeout: 7 } }, [{ name: 'colours' }]),
    setAppID('installation'),
    setSetting('free name', 5),
    addBookmark(bookmark),
    setBookmarksLoading(true),
    setCurrentEpisode({ guid: 'e-1' }),
    addTrackingEvent({ screenType: 'start', messageInfo: {} }),
    setProgress({ pubday: '2026-01-02', uuid: 'u', progress: 50 }),
  ];
  for (const action of actions) first.store.dispatch(action);
  await first.persistence.flush();

  const { store } = await device.start();
  expect(store.getState()).toMatchObject({
    config: {
      data: { general: { timeout: 7 } },
      loadConfigUrl: 'https://example.org/config.json',
      includeList: [{ name: 'colours' }],
      loaded: false,
    },
    settingsReducer: { appID: 'installation', 'free name': 5, appendLogFile: true },
    bookmarks: { bookmarkList: [bookmark], needToWrite: true, isBookmarkLoading: false },
    podcasts: { currentEpisode: { guid: 'e-1' }, isPlaying: false, currentlyLoading: [] },
    tracking: { trackingEvents: [{ screenType: 'start', messageInfo: {} }] },
    progress: { data: {} },
  });
  expect(store.getState().config.isLoading).toBeUndefined();
});

it('keeps credentials in the secure storage alone', async () => {
  const device = createDevice();
  const first = await device.start();
  const kept = [setUsername('reader'), setPassword('secret-1'), setToken('secret-2'), setPlakorTicket('secret-3')];
  for (const action of kept) first.store.dispatch(action);
  first.store.dispatch(setUserData({ token: 'secret-4' }));
  first.store.dispatch(setHugoJWT('secret-5'));
  first.store.dispatch(setHugoSupplements('north', '2026-01-02', []));
  // Neither the code nor the error message may outlast the run. The comparison with a fresh device
  // below shows it: apart from the fields named there, the slice has to equal its defaults.
  first.store.dispatch(setCode('secret-6'));
  first.store.dispatch(setLoginErrorMsg('wrong'));
  await first.persistence.flush();

  // Shows that the login record was written at all; otherwise the next check would also pass on an
  // empty map.
  expect([...device.texts.entries()].join()).toContain('reader');
  expect([...device.texts.entries()].join()).not.toMatch(/secret-\d/);

  const { store, persistence } = await device.start();
  expect(store.getState().loginReducer).toEqual({
    ...(await createDevice().start()).store.getState().loginReducer,
    username: 'reader',
    password: 'secret-1',
    token: 'secret-2',
    plakorticket: 'secret-3',
    userData: { token: 'secret-4' },
  });
  // The two members come from different storages: `jwt` from the secure one, `supplements` from
  // the common record, whose text leaves out `jwt`. Restoring one must not wipe the other.
  expect(store.getState().hugoReducer).toEqual({
    jwt: 'secret-5',
    supplements: { north: [{ pubday: '2026-01-02', supplements: [] }] },
  });

  // Clearing a credential has to reach the secure storage, or the old one would return at the next
  // start. The token wasn't touched and must survive.
  store.dispatch(setPassword(''));
  store.dispatch(setUserData());
  await persistence.flush();
  const last = await device.start();
  expect(last.store.getState().loginReducer).toMatchObject({ password: '', token: 'secret-2' });
  expect([...device.secrets.values()].join()).not.toMatch(/secret-[14]/);
});

it('writes texts in texts, which a process without the store can read', async () => {
  const device = createDevice();
  const { store, persistence } = await device.start();
  store.dispatch(addBookmark(bookmark));
  store.dispatch(setAppID('installation'));
  await persistence.flush();
  const record = JSON.parse(device.texts.get('persist:bookmarks') ?? '');
  // Parsed once, the members are still texts, so the version is `'0'` and the blank account is a
  // pair of quotes. `toEqual` also makes sure that `isBookmarkLoading` isn't written.
  expect(record).toEqual({
    bookmarkList: JSON.stringify([bookmark]),
    version: '0',
    needToWrite: 'true',
    unsentChanges: JSON.stringify({ [bookmark.uuid]: 'added' }),
    account: '""',
  });
  expect(JSON.parse(JSON.parse(device.texts.get('persist:appdata') ?? '').settingsReducer).appID).toBe('installation');
  expect(await readStoredSlice(device.keyValueStore, 'bookmarks')).toMatchObject({ bookmarkList: [bookmark] });
  expect(await readStoredSlice(device.keyValueStore, 'settingsReducer')).toMatchObject({ appID: 'installation' });
  // Nothing was dispatched to the podcasts. Their defaults can be read all the same, because the
  // first write also puts down records that had no text yet.
  expect(await readStoredSlice(device.keyValueStore, 'podcasts')).toMatchObject({ feeds: {} });
});

it('loses only the damaged part of what was stored', async () => {
  const device = createDevice();
  // Damage at three depths: a record cut off as a whole falls back to its defaults, a broken
  // member costs only itself (`version` 3 survives beside the broken list), and a secret that
  // isn't JSON leaves the default token.
  device.texts.set('persist:config', '{"loadConfigUrl":');
  device.texts.set('persist:bookmarks', '{"bookmarkList":"[{","version":"3"}');
  device.texts.set('persist:appdata', '{"session":"{oops","favEditionListReducer":"{\\"favoriteEditionList\\":[]}"}');
  device.secrets.set('loginReducer.token', 'no JSON');
  const state = (await device.start()).store.getState();
  expect(state.config.loadConfigUrl).toBe('');
  expect(state.bookmarks).toMatchObject({ bookmarkList: [], version: 3 });
  expect(state.session.trackingProvider).toEqual([]);
  expect(state.favEditionListReducer.favoriteEditionList).toEqual([]);
  expect(state.loginReducer.token).toBe('');
});

it('replaces slices of the common record whole, and fields of the others one by one', async () => {
  const device = createDevice();
  device.texts.set('persist:appdata', '{"settingsReducer":"{\\"appID\\":\\"x\\"}","hugoReducer":"{}"}');
  device.texts.set('persist:bookmarks', '{"version":"3"}');
  const state = (await device.start()).store.getState();
  // `toEqual` is meant strictly: defaults such as `doublePage` are gone, since a slice of the
  // common record replaces the whole slice. The bookmarks, with a record of their own, keep the
  // defaults of the fields that weren't stored.
  expect(state.settingsReducer).toEqual({ appID: 'x' });
  expect(state.bookmarks).toEqual({
    bookmarkList: [],
    version: 3,
    needToWrite: false,
    isBookmarkLoading: false,
    unsentChanges: {},
    account: '',
  });
  // The stored slice is an empty object, yet `jwt` is there: secrets are taken over from the app's
  // own state when the slice is replaced.
  expect(state.hugoReducer.jwt).toBe('');
});

it('neither loses stored values nor newer ones when the storage answers late', async () => {
  const device = createDevice();
  device.texts.set('persist:bookmarks', JSON.stringify({ bookmarkList: JSON.stringify([bookmark]), version: '3' }));
  device.texts.set('persist:appdata', '{"settingsReducer":"{\\"appID\\":\\"old\\",\\"fontSize\\":20}"}');
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const slow = { ...device.keyValueStore, get: (key: string) => answered.then(() => device.keyValueStore.get(key)) };
  // Not through `device.start`, which would wait for `restored` while nobody advances the clock.
  const { store, persistence } = configureStore({ keyValueStore: slow, secureStorage: device.secureStorage });
  // The limit for a record is 4000 ms. One millisecond before it the store still waits; at 4001 it
  // has given up waiting, though the reading itself goes on.
  await jest.advanceTimersByTimeAsync(3999);
  expect(persistence.isRestored()).toBe(false);
  await jest.advanceTimersByTimeAsync(2);
  expect(persistence.isRestored()).toBe(true);

  store.dispatch(addBookmark({ uuid: 'a-2' }));
  store.dispatch(setAppID('new'));
  await persistence.flush();
  // The state doesn't hold `a-1` yet, so writing it over the stored record now would lose that
  // bookmark for good.
  expect(device.texts.get('persist:bookmarks')).toContain('a-1');

  answer();
  await jest.advanceTimersByTimeAsync(1000);
  // The list is joined, newer entries first, then the older ones whose `uuid` isn't among them.
  // `version` was not changed in this run, so the stored 3 wins over the default. By the same rule
  // `appID` stays `new` while `fontSize` becomes 20.
  expect(store.getState().bookmarks).toMatchObject({ bookmarkList: [{ uuid: 'a-2' }, bookmark], version: 3 });
  expect(store.getState().settingsReducer).toMatchObject({ appID: 'new', fontSize: 20 });
  expect(device.texts.get('persist:bookmarks')).toContain('a-2');
});

it('writes by itself, only records that changed, and again after a failure', async () => {
  const device = createDevice();
  const first = await device.start();
  first.store.dispatch(addBookmark(bookmark));
  await first.persistence.flush();

  const { store } = await device.start();
  const set = jest.mocked(device.keyValueStore.set);
  // Forgets the calls made by the first store but keeps the implementation, so that the list of
  // keys below holds only writes of the second one.
  set.mockClear();
  set.mockRejectedValueOnce(new Error('disk full'));
  store.dispatch(addBookmark({ uuid: 'a-2' }));
  await jest.advanceTimersByTimeAsync(1000);
  expect(set.mock.calls.map(([key]) => key)).toEqual(['persist:bookmarks']);
  // The flag itself isn't stored, but any dispatch starts the write timer. The bookmarks whose
  // write failed must still count as unwritten then.
  store.dispatch(setBookmarksLoading(true));
  await jest.advanceTimersByTimeAsync(1000);
  expect(device.texts.get('persist:bookmarks')).toContain('a-2');
});

it('writes long texts in several turns, but at once when the app may end', async () => {
  const device = createDevice();
  const { store, persistence } = await device.start();
  const set = jest.mocked(device.keyValueStore.set);
  // As JSON, this is 1,600,011 characters, so it is quoted in four pieces of up to 500,000. Nine
  // characters stand before the first quote and each repeat takes four, so the cut at 500,000
  // falls between the two halves of an emoji. They are escaped singly and have to join again when
  // parsed.
  const config = { text: '"😀'.repeat(400_000) };
  store.dispatch(setConfig(config));
  // Just reaches the write delay: the write has begun but waits in a pause before its first piece.
  // The flush then ends that pause and skips the others.
  await jest.advanceTimersByTimeAsync(500);
  expect(set).not.toHaveBeenCalledWith('persist:config', expect.anything());
  await persistence.flush();
  expect((await device.start()).store.getState().config.data).toEqual(config);
});

it('does not bring back a credential that was replaced while its reading took too long', async () => {
  const device = createDevice();
  device.secrets.set('loginReducer.token', '"old"');
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const secureStorage: SecureStorage = {
    ...device.secureStorage,
    // The text is fetched at once and only its delivery is held back, so the late answer carries
    // the old token even though the storage has the new one by then.
    get: (key) => device.secureStorage.get(key).then((text) => answered.then(() => text)),
  };
  const { store, persistence } = configureStore({ keyValueStore: device.keyValueStore, secureStorage });
  // Secrets have a longer limit than records, 10,000 ms, after which the start goes on without
  // them.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(persistence.isRestored()).toBe(true);
  store.dispatch(setToken('new'));
  await persistence.flush();
  answer();
  await jest.advanceTimersByTimeAsync(1000);
  expect(store.getState().loginReducer.token).toBe('new');
  // Both sides count: a late restore must change neither the state nor what the flush has stored.
  // The inner quotes belong to the JSON text of the token.
  expect(device.secrets.get('loginReducer.token')).toBe('"new"');
});
