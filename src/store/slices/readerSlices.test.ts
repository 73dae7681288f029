/*
 * Checks the slices that hold the reader's own data by calling their reducers directly with the
 * actions of their creators, without a store. Longer stories are told by reducing a list of
 * actions over a first state. Where an action should change nothing, `toBe` asks for the very same
 * object, since an equal copy would still count as a change to subscribers.
 */
import { resetSessionData, setConfig } from '../sharedActions';
import { articleReadList, reorgArticleReadList } from './articleReadList';
import {
  addBookmark,
  type BookmarksAction,
  bookmarks,
  startBookmarkSync,
  unsetBookmark,
  updateBookmarksList,
  updateBookmarkVersion,
} from './bookmarks';
import { addFcmsSupplements, fcmsReducer } from './fcmsReducer';
import { hugoReducer, setHugoSupplements } from './hugoReducer';
import {
  addLoadedEpisode,
  podcasts,
  pushListenedEpisode,
  removeLoadedEpisode,
  setCurrentEpisode,
  setIsPlaying,
  storePodcast,
  storePodcastProgress,
} from './podcasts';
import { screenData, setScreenData } from './screenData';
import { addLoadedMonth, addTrackingProvider, session, setSupplementDeepLink, setZipIsLoading } from './session';
import {
  setSearchWordList,
  setSectionList,
  setSetting,
  settingsReducer,
  toggleSinglePageInLandscape,
} from './settingsReducer';

describe('settings', () => {
  // Builds a configuration in which tab A has the named sections and tab B has no section bar, so
  // B must not turn up in the section list.
  const tabs = (...sections: string[]) => ({
    tabbar: { tabs: [{ name: 'A', sectionbar: { sections: sections.map((name) => ({ name })) } }, { name: 'B' }] },
  });
  const start = settingsReducer(undefined, setConfig(tabs('x', 'y')));

  it('takes the sections from the configuration once', () => {
    expect(start.sectionList).toEqual({
      A: [
        { name: 'x', key: 0, visible: true },
        { name: 'y', key: 1, visible: true },
      ],
    });
    // A already has its list, so the new section z is not taken over and the state stays the same
    // object.
    expect(settingsReducer(start, setConfig(tabs('x', 'y', 'z')))).toBe(start);
    // Once the list of A is given up, the next configuration fills it again, here with z alone.
    const emptied = settingsReducer(start, setSectionList(undefined, 'A'));
    expect(emptied.sectionList).toEqual({});
    expect(settingsReducer(emptied, setConfig(tabs('z'))).sectionList.A).toHaveLength(1);
  });

  // The reader's choice wins over the configuration, as the last two rows show. Without a choice
  // the configured value counts, and without either the arrows are shown.
  it.each([
    [undefined, undefined, true],
    [undefined, false, false],
    [true, false, true],
    [false, true, false],
  ])('shows the arrows: chosen %s, configured %s, result %s', (showNextButton, showArrows, expected) => {
    const state = settingsReducer({ ...start, showNextButton }, setConfig({ pdfView: { showArrows } }));
    expect(state.showNextButton).toBe(expected);
  });

  it('keeps free values beside its own fields', () => {
    // The third argument marks the value as variable in a second entry, `x-variable`. Setting x
    // again without it must clear that mark, or the 2 would still pass for a variable value.
    const number = settingsReducer(start, setSetting('x', 5, true));
    expect(number).toMatchObject({ x: 5, 'x-variable': true });
    const option = settingsReducer(number, setSetting('x', 2));
    expect(option).toMatchObject({ x: 2, 'x-variable': undefined });
  });

  it('flips an unset switch to on', () => {
    // An unset switch counts as off, so the first toggle turns it on.
    const { doublePage } = settingsReducer({ ...start, doublePage: undefined }, toggleSinglePageInLandscape());
    expect(doublePage).toBe(true);
    expect(settingsReducer(start, setSearchWordList(['Brücke'])).searchWordList).toEqual(['Brücke']);
  });
});

it('gives up everything of a session at once', () => {
  // The session starts from a reset, and the repeated actions show what the reducer does with
  // duplicates: a tracking provider is entered once, a loaded month as often as it is reported.
  const state = [
    setZipIsLoading(true),
    addTrackingProvider('matomo'),
    addTrackingProvider('matomo'),
    addLoadedMonth('2026-01'),
    addLoadedMonth('2026-01'),
    setSupplementDeepLink('Magazin', '2026-01-02'),
  ].reduce(session, session(undefined, resetSessionData()));
  expect(state).toMatchObject({
    trackingProvider: ['matomo'],
    loadedCalendarMonth: ['2026-01', '2026-01'],
    supplementDeepLink: { title: 'Magazin', publicationDay: '2026-01-02' },
  });
  // Without arguments the creator clears the link.
  expect(session(state, setSupplementDeepLink()).supplementDeepLink).toBeUndefined();
  // The key itself has to be gone after a reset; a value of false would not do.
  expect(session(state, resetSessionData())).not.toHaveProperty('zipIsLoading');
});

describe('bookmarks', () => {
  const [a, b] = [{ uuid: 'a' }, { uuid: 'b' }];
  // A state with nothing left to send, so that any `needToWrite` or unsent change in a result
  // comes from the action under test.
  const synced = { needToWrite: false, isBookmarkLoading: false, unsentChanges: {}, account: 'x' };
  const start = { ...synced, bookmarkList: [a], version: 3 };

  // The last column names just the fields that differ from `start`. A known bookmark is recognised
  // by its `uuid`, so the other title in the second row has no effect. In the last row the account
  // changes from x to y: the version falls back to 0 and the existing bookmark a counts as added,
  // to be written to the new account.
  it.each<[string, BookmarksAction, object]>([
    [
      'a new one comes first',
      addBookmark(b),
      { bookmarkList: [b, a], needToWrite: true, unsentChanges: { b: 'added' } },
    ],
    ['a known one changes nothing', addBookmark({ ...a, title: 'x' }), {}],
    [
      'deleting an unknown one still asks for a write',
      unsetBookmark('b'),
      { needToWrite: true, unsentChanges: { b: 'deleted' } },
    ],
    ['the same version changes nothing', updateBookmarksList({ content: [b], version: 3 }), {}],
    [
      'another version replaces the list',
      updateBookmarksList({ content: [b], version: 4 }),
      { bookmarkList: [b], version: 4 },
    ],
    ['no version is version 0', updateBookmarksList({}), { bookmarkList: [], version: 0 }],
    ['a write agrees on a version', updateBookmarkVersion(4), { version: 4 }],
    [
      'what changed during a write is still to be written',
      updateBookmarkVersion(4, { a: 'added' }),
      { version: 4, needToWrite: true, unsentChanges: { a: 'added' } },
    ],
    [
      'all bookmarks are new to another account',
      startBookmarkSync('y'),
      { version: 0, account: 'y', needToWrite: true, unsentChanges: { a: 'added' } },
    ],
  ])('%s', (_case, action, change) => {
    const next = bookmarks(start, action);
    expect(next).toEqual({ ...start, ...change });
    // `toEqual` would accept a copy, so a row with an empty change also asks for the same object.
    if (Object.keys(change).length === 0) expect(next).toBe(start);
  });
});

it('forgets read marks after seven days', () => {
  // Counts back in calendar days and keeps the time of day. `setDate` accepts zero and negative
  // days and moves into the month before, so this works early in a month too.
  const daysAgo = (days: number) => new Date().setDate(new Date().getDate() - days);
  const mark = (uuid: string, days: number) => ({ [uuid]: { uuid, time: daysAgo(days) } });
  const state = { data: { ...mark('today', 0), ...mark('seven', 7), ...mark('eight', 8) } };
  const kept = articleReadList(state, reorgArticleReadList());
  // The limit is inclusive: the mark of seven days ago stays, the one of eight days ago goes. A
  // second run finds nothing to drop and returns the same state.
  expect(Object.keys(kept.data)).toEqual(['today', 'seven']);
  expect(articleReadList(kept, reorgArticleReadList())).toBe(kept);
});

it('follows an episode from its start to its end', () => {
  // Any harmless action on an undefined state yields the defaults.
  const start = podcasts(undefined, setIsPlaying(false));
  const episode = { guid: 'e', title: 'Folge 1' };
  const playing = podcasts(start, setCurrentEpisode(episode));
  expect(playing).toMatchObject({ isPlaying: true, switchedEpisode: true });
  // The spread makes another object with the same content, which must not count as a switch.
  expect(podcasts(playing, setCurrentEpisode({ ...episode })).switchedEpisode).toBe(false);

  // The order matters: the position of 60 seconds is stored first, so that marking the episode as
  // heard has something to remove.
  const heard = [storePodcastProgress('e', 60), addLoadedEpisode('e'), pushListenedEpisode('e')].reduce(
    podcasts,
    playing,
  );
  expect(heard).toMatchObject({ startedEpisodes: {}, playedEpisodes: ['e'], loadedEpisodes: ['e'] });
  // Listening again takes the episode off the played list and stores the new position of 5
  // seconds.
  const again = podcasts(heard, storePodcastProgress('e', 5));
  expect(again).toMatchObject({ startedEpisodes: { e: 5 }, playedEpisodes: [] });
  expect(podcasts(again, removeLoadedEpisode('e'))).toMatchObject({ startedEpisodes: {}, loadedEpisodes: [] });

  const stored = podcasts(start, storePodcast('news', { episodes: [episode] }));
  expect(podcasts(stored, storePodcast('news', { episodes: [{ ...episode }] }))).toBe(stored);
});

it('keeps one list of supplements for each issue, and one entry for each fCMS supplement', () => {
  // The third action names the same issue as the first. Its list replaces that one in place, so id
  // 3 stands where id 1 was and the order of the days holds.
  const hugo = [
    setHugoSupplements('a', '2026-01-02', [{ id: 1 }]),
    setHugoSupplements('a', '2026-01-03', [{ id: 2 }]),
    setHugoSupplements('a', '2026-01-02', [{ id: 3 }]),
  ].reduce(hugoReducer, { jwt: '', supplements: {} });
  expect(hugo.supplements.a).toEqual([
    { pubday: '2026-01-02', supplements: [{ id: 3 }] },
    { pubday: '2026-01-03', supplements: [{ id: 2 }] },
  ]);
  // The supplement brings a day of its own, 2026-01-01, that differs from the issue's. The
  // expected entries show that the day of the issue wins.
  const supplement = (uuid: string, name: string) =>
    addFcmsSupplements('a', '2026-01-02', { uuid, name, pubday: '2026-01-01', edition: 'a' });
  // The supplement s comes twice under different names; the later name is taken and the entry
  // keeps its first place.
  const fcms = [supplement('s', 'old'), supplement('t', 'other'), supplement('s', 'new')].reduce(fcmsReducer, {});
  expect(fcms.supplements?.a?.map(({ uuid, name, pubday }) => [uuid, name, pubday])).toEqual([
    ['s', 'new', '2026-01-02'],
    ['t', 'other', '2026-01-02'],
  ]);
  expect(fcmsReducer(fcms, supplement('s', 'new'))).toBe(fcms);
});

it('keeps the values of a screen side by side', () => {
  // The second value for the same screen must be added to the first, not replace it.
  const state = [setScreenData('home', 'a', 1), setScreenData('home', 'b', 2)].reduce(screenData, { data: {} });
  expect(state.data).toEqual({ home: { a: 1, b: 2 } });
});
