/*
 * Checks the slices for configuration, language files, papers and issue days. Reducers are called
 * directly with a state and an action; only the language test builds a whole store, because it
 * needs a subscriber. Many checks use `toBe` where the same object has to come back, since
 * `toEqual` would not notice a copy.
 */
import type { EditionInfo, PubdayEntry } from '@/foundation/records/edition';
import { locale } from '@/foundation/texts/locale';
import { keyValueStore } from '@/platform/keyValueStore/testing';
import { secureStorage } from '@/platform/secureStorage/testing';
import { configureStore } from '../configureStore';
import { resetSessionData, setConfig } from '../sharedActions';
import { config, setLoadConfigData } from './config';
import { setLanguage } from './language';
import { paperConfig, setPaperConfig } from './paperConfig';
import {
  addCalendarData,
  calendarToExtend,
  paperData,
  renewCalendarData,
  resetCalendarData,
  setCalendarData,
  setIsLatestPubday,
} from './paperData';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('config', () => {
  const document = { grid: { tabs: [1, { a: null }] } };
  // Both tests below start from this state, which already holds an include list.
  const first = config(undefined, setConfig(document, [{ name: 'a' }]));

  it('keeps the very document when the same content comes again', () => {
    // Raises `loadConfigData`, so that the `false` expected below proves that the configuration
    // took it back. The second `setConfig` names no include list, and the first one has to stay.
    const asked = config(first, setLoadConfigData(true));
    const next = config(asked, setConfig({ grid: { tabs: [1, { a: null }] } }));
    expect(next.data).toBe(document);
    expect(next).toMatchObject({ loaded: true, loadConfigData: false, includeList: [{ name: 'a' }] });
  });

  // Each case differs in one point: `null` against 0, a shorter array, an object with the array's
  // indices as keys, and an additional key.
  it.each([
    { grid: { tabs: [1, { a: 0 }] } },
    { grid: { tabs: [1] } },
    { grid: { tabs: { 0: 1, 1: { a: null } } } },
    { grid: { tabs: [1, { a: null }] }, more: false },
  ])('takes a document that differs: %j', (changed) => {
    expect(config(first, setConfig(changed, [])).data).toBe(changed);
  });
});

it('lays a language file over the table of its language and gives its texts at once', () => {
  const { store } = configureStore({ keyValueStore, secureStorage });
  const before = store.getState().language.translations;
  let heard = '';
  // The text is looked up while the dispatch is still notifying subscribers, so the new table must
  // be in use by then and not a moment later.
  store.subscribe(() => {
    heard = locale('global.offline');
  });
  store.dispatch(setLanguage('de', { global: { offline: 'Kein Netz' } }));
  const { translations } = store.getState().language;
  expect(translations.de).toMatchObject({ article: before.de?.article, global: { offline: 'Kein Netz' } });
  expect(translations.en).toBe(before.en);
  expect(heard).toBe('Kein Netz');
  // No other French texts are expected: the file alone makes up the table.
  store.dispatch(setLanguage('fr', { global: { offline: 'Hors ligne' } }));
  expect(store.getState().language.translations.fr).toEqual({ global: { offline: 'Hors ligne' } });
});

it('lists the editions of all papers with their paper', () => {
  const papers = [
    { name: 'P1', tenant: 't1', Editions: [{ name: 'a', free: true }, { name: 'b' }] },
    { name: 'P2', Editions: [{ name: 'c', free: 'true' }] },
  ];
  const state = paperConfig(undefined, setPaperConfig(papers));
  expect(state.editions.map(({ name, paper, tenant }) => [name, paper, tenant])).toEqual([
    ['a', 'P1', 't1'],
    ['b', 'P1', 't1'],
    ['c', 'P2', undefined],
  ]);
  // Only the boolean `true` makes an edition free; `c` carries the string and stays out.
  expect(state.freeeditions).toEqual([{ edition: 'a' }]);
  // A single paper instead of a list takes the first place: P3 replaces P1, and P2 stays.
  const one = paperConfig(state, setPaperConfig({ name: 'P3', Editions: [] }));
  expect(one.papers.map(({ name }) => name)).toEqual(['P3', 'P2']);
});

describe('issue days', () => {
  // The `uuid` follows the `id` unless a test has to tell two versions of one edition apart.
  const issue = (id: string, uuid = id): EditionInfo => ({ id, uuid });
  const day = (pubday: string, ...edition: EditionInfo[]): PubdayEntry => ({ pubday, edition });
  // The days go in oldest first, yet the state lists them newest first, so index 0 is 2026-01-03
  // in the tests below.
  const start = paperData(
    undefined,
    addCalendarData({ publicationList: [day('2026-01-01', issue('a')), day('2026-01-03', issue('a'))] }),
  );

  it.each([
    ['a known edition is replaced', '2026-01-03', issue('a', 'new'), [['new'], ['a']]],
    ['a new edition is appended', '2026-01-03', issue('b'), [['a', 'b'], ['a']]],
    ['a new day finds its place', '2026-01-02', issue('b'), [['a'], ['b'], ['a']]],
  ])('%s', (_case, pubday, edition, uuids) => {
    const { editions } = paperData(start, addCalendarData({ pubday, edition }));
    expect(editions.publicationList?.map((entry) => entry.edition.map(({ uuid }) => uuid))).toEqual(uuids);
    expect(editions.publDates).toEqual(editions.publicationList?.map((entry) => entry.pubday));
    // Sorting works in place, hence the copy. ISO days sort as text in the order of time.
    expect([...(editions.publDates ?? [])].sort().reverse()).toEqual(editions.publDates);
  });

  it('stay the same objects when nothing is new', () => {
    expect(paperData(start, addCalendarData({ pubday: '2026-01-01', edition: issue('a') }))).toBe(start);
    const changed = paperData(start, addCalendarData({ pubday: '2026-01-01', edition: issue('b') }));
    // The change concerns 2026-01-01, so the entry of 2026-01-03 must remain the same object.
    expect(changed.editions.publicationList?.[0]).toBe(start.editions.publicationList?.[0]);
  });

  it('survive the start of a session but not their own reset', () => {
    // The flag is set to `false` so that both resets have something to undo.
    const older = paperData(start, setIsLatestPubday(false));
    expect(paperData(older, resetSessionData())).toEqual(start);
    expect(paperData(older, resetCalendarData())).toEqual({ editions: {}, latestPubday: true });
  });

  it('of an earlier run stay until there are new ones', () => {
    const old = paperData(start, renewCalendarData());
    // Stands for a load that brought nothing: the calendar to extend is set again just as it was
    // given, and the old days must stay.
    const afterFailure = paperData(old, setCalendarData(calendarToExtend(old)));
    expect(afterFailure.editions).toBe(start.editions);
    const fresh = { publDates: ['2026-01-05'], publicationList: [day('2026-01-05', issue('a'))] };
    const renewed = paperData(afterFailure, setCalendarData(fresh));
    // Now the old days go completely; 2026-01-03 and 2026-01-01 are not merged into the new list.
    expect(renewed.editions).toEqual(fresh);
    expect(calendarToExtend(renewed)).toEqual(fresh);
  });

  it('that were added to an old list stay when it goes', () => {
    // One day is missing from the fresh list, the other is in it with an edition `a` of its own.
    const added = [day('2025-06-01', issue('b')), day('2026-01-05', issue('b'), issue('a', 'old'))];
    const old = paperData(paperData(start, renewCalendarData()), addCalendarData({ publicationList: added }));
    const fresh = { publDates: ['2026-01-05'], publicationList: [day('2026-01-05', issue('a'))] };
    const { editions } = paperData(old, setCalendarData(fresh));
    // On 2026-01-05 the fresh `a` replaces the one with uuid `old`, while the added `b` stays. The
    // added day of 2025 survives as well, but the two days of `start` are gone.
    expect(editions.publicationList).toEqual([
      day('2026-01-05', issue('b'), issue('a')),
      day('2025-06-01', issue('b')),
    ]);
    expect(editions.publDates).toEqual(['2026-01-05', '2025-06-01']);
  });
});
