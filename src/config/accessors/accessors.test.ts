/*
 * Checks the functions and selectors that read configuration, addresses, editions and bookmarks.
 * Cases for the pure functions pass plain values; the others dispatch actions to a store built on
 * the testing storages and read `getState()`, so reducer and selector are tested together. Each
 * test that needs a store makes its own, and no dispatched state reaches the next test.
 */
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '@/store/configureStore';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setConfig, setMainName } from '@/store/sharedActions';
import { addBookmark } from '@/store/slices/bookmarks';
import { setEditionIsRead } from '@/store/slices/editionlist';
import { setHashedUsername, setPlakorTicket } from '@/store/slices/loginReducer';
import { addCalendarData } from '@/store/slices/paperData';
import { setHashedAppID } from '@/store/slices/settingsReducer';
import { getConfigEdition } from './configEdition';
import { selectConfig } from './configValue';
import { selectCurrentEdition, selectCurrentEditionState } from './currentEdition';
import { getEditionInfo } from './editionInfo';
import { getEpaperUrl, selectEpaperUrl } from './epaperUrl';
import { getGlobalUrl, selectUrlFromConfig } from './globalUrl';
import { selectIsBookmarked } from './isBookmarked';

// Timers started during a test land on the fake clock and can't fire in a later test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Without a config nothing is dispatched, which lets a test look at the state before any
 * configuration has arrived.
 */
const createStore = (config?: Record<string, unknown>) => {
  const { store } = configureStore({ keyValueStore, secureStorage });
  if (config) store.dispatch(setConfig(config));
  return store;
};

// The default comes only for undefined: a path that runs on through a primitive, as `a.b` does
// where `a` is 0, ends there, while a null at the end of the path is returned. A numeric segment
// picks an array element.
it.each([
  [undefined, 'general.timeout', 5000],
  [{ general: {} }, 'general.timeout', 5000],
  [{ general: { timeout: 0 } }, 'general.timeout', 0],
  [{ a: 0 }, 'a.b', 5000],
  [{ a: '' }, 'a.b', 5000],
  [{ a: { b: null } }, 'a.b', null],
  [{ tabs: [{ name: 'x' }] }, 'tabs.0.name', 'x'],
])('reads %j at %s', (config, path, expected) => {
  expect(selectConfig<unknown>(createStore(config).getState(), path, 5000)).toBe(expected);
});

const CONFIG = 'https://c.example/b/config.json';

it.each([
  ['https://s.example/', '/x.json', 'https://s.example/x.json'],
  ['https://s.example', '/x.json', 'https://s.example/x.json'],
  ['https://s.example', 'x.json', 'https://c.example/b/x.json'],
  ['https://s.example', 'http://o.example/x.json', 'http://o.example/x.json'],
  ['https://s.example', '', ''],
  ['https://s.example', undefined, undefined],
])('makes a reference absolute: %s %s', (servername, reference, expected) => {
  expect(getGlobalUrl(servername, reference, CONFIG)).toBe(expected);
});

it('takes the default reference only where the way to it is missing', () => {
  const state = createStore({ servername: 'https://s.example', pages: {} }).getState();
  expect(selectUrlFromConfig(state, 'help.url', '/help.html')).toBe('https://s.example/help.html');
  // `pages` exists and merely lacks `url`, so the default isn't used; in the line before, `help`
  // itself is missing.
  expect(selectUrlFromConfig(state, 'pages.url', '/help.html')).toBeUndefined();
});

// The second row already contains the ticket's text and gets no second parameter. In the first,
// the query that is there makes the separator `&`.
it.each([
  ['guest', '/list?d=1', 'https://e.example/list?d=1&guest=true'],
  ['guest', 'https://e.example/list?d=1&guest=true', 'https://e.example/list?d=1&guest=true'],
  ['T1', '/list', 'https://e.example/list?alf_ticket=T1'],
  ['', '/alfresco/d/d/x', 'https://e.example/alfresco/gd/d/x'],
])('adds the ticket %s to %s', (ticket, address, expected) => {
  expect(getEpaperUrl('https://e.example/', 'https://s.example', ticket, address)).toBe(expected);
});

it('adds the hashed identifiers only when the configuration asks for them', () => {
  const store = createStore({ servername: 'https://s.example', analytics: { appendUrlParam: true } });
  store.dispatch(setPlakorTicket('T1'));
  store.dispatch(setHashedAppID('app'));
  store.dispatch(setHashedUsername('user'));
  expect(selectEpaperUrl(store.getState(), '/x')).toBe('https://s.example/x?alf_ticket=T1&uuid1=app&uuid2=user');
  // The string 'true' isn't the boolean that the selector compares with, so the identifiers stay
  // away although both are still in the state.
  store.dispatch(setConfig({ servername: 'https://s.example', analytics: { appendUrlParam: 'true' } }));
  expect(selectEpaperUrl(store.getState(), '/x')).toBe('https://s.example/x?alf_ticket=T1');
});

it('finds an edition definition by name before short name', () => {
  // The number 12 is compared as '12'. The first entry has it as short name, yet the second wins
  // because all names are tried before any short name.
  const editions = [{ name: '7', shortname: '12' }, { name: '12' }];
  expect(getConfigEdition(editions, 12)).toBe(editions[1]);
  expect(getConfigEdition(editions.slice(0, 1), 12)).toBe(editions[0]);
  expect(getConfigEdition(editions, undefined)).toBeUndefined();
});

// Newest day first, as the search for the oldest day relies on this order.
describe('the edition of a day', () => {
  const list = [
    { pubday: '2024-05-03', edition: [{ id: 'a', uuid: 'a3' }] },
    { pubday: '2024-05-02', edition: [{ id: 'b', uuid: 'b2', name: 'B' }] },
  ];

  it('is a completed copy, the same one each time', () => {
    const found = getEditionInfo(list, 'a', '2024-05-03');
    expect(found).toEqual({ id: 'a', uuid: 'a3', name: 'a', publicationDay: '2024-05-03' });
    // Identity matters here, not just equality: selectors return this object, and a new copy each
    // time would make their components render again.
    expect(getEditionInfo(list, 'a', '2024-05-03')).toBe(found);
    expect(list[0]?.edition[0]).toEqual({ id: 'a', uuid: 'a3' });
  });

  it('comes from the oldest day that a shorter text begins', () => {
    // Both days begin with '2024-05', and the last in the list, 2024-05-02, is taken. It holds
    // only `b`, so `a` isn't found even though the other day has it.
    expect(getEditionInfo(list, 'a', '2024-05')).toBeUndefined();
    expect(getEditionInfo(list, 'b', '2024-05')).toMatchObject({ uuid: 'b2', name: 'B', publicationDay: '2024-05' });
    expect(getEditionInfo(list, 'a', '2024-06-01')).toBeUndefined();
  });
});

it('answers from the state of the day and of the bookmarks', () => {
  const store = createStore();
  store.dispatch(setMainName({ name: 'a' }));
  store.dispatch(setPublicationDay('2026-01-02'));
  // The day and the main edition are set, but no list holds that day yet.
  expect(selectCurrentEdition(store.getState())).toBeUndefined();
  store.dispatch(addCalendarData({ pubday: '2026-01-02', edition: { id: 'a', uuid: 'u' } }));
  store.dispatch(setEditionIsRead('2026-01-02', 'a', 'u', true));
  expect(selectCurrentEdition(store.getState())).toMatchObject({ uuid: 'u', publicationDay: '2026-01-02' });
  // The load state is found through the uuid of the current edition, so it needs the calendar data
  // as well as the read mark.
  expect(selectCurrentEditionState(store.getState())?.isread).toBe(true);
  store.dispatch(addBookmark({ uuid: 'x' }));
  expect(selectIsBookmarked(store.getState(), 'x')).toBe(true);
  expect(selectIsBookmarked(store.getState(), 'y')).toBe(false);
});
