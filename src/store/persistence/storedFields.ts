import type { RootState } from '../types';

export type Slice = keyof RootState;

/** Kept on the device, kept in the secure storage alone, or begun anew in every run. */
type Fate = 'stored' | 'secret' | 'passing';

/** Every field of a slice is named, so that somebody decides about each new one. */
const own = <Name extends Slice>(
  slice: Name,
  fields: { [Field in keyof RootState[Name] & string]-?: Fate },
): { slice: Slice; fields: Readonly<Record<string, Fate>> } => ({ slice, fields });

/** Slices with a record of their own. */
export const ownRecords = [
  own('config', {
    loadConfigUrl: 'stored',
    includeList: 'stored',
    data: 'stored',
    isLoading: 'passing',
    loaded: 'passing',
    loadingError: 'passing',
    loadConfigData: 'passing',
    loadingDone: 'passing',
  }),
  own('loginReducer', {
    username: 'stored',
    hashedUsername: 'stored',
    isloggedin: 'stored',
    purchaselist: 'stored',
    password: 'secret',
    token: 'secret',
    userData: 'secret',
    plakorticket: 'secret',
    errorMsg: 'passing',
    errorCode: 'passing',
    error: 'passing',
    isLoading: 'passing',
    noAuthData: 'passing',
    nextScreen: 'passing',
    checkPurchaseLoading: 'passing',
    code: 'passing',
  }),
  own('tracking', {
    trackingEvents: 'stored',
  }),
  own('paperData', {
    editions: 'stored',
    latestPubday: 'stored',
    loadingError: 'passing',
    isOutdated: 'passing',
    additions: 'passing',
  }),
  own('readingData', {
    edition: 'stored',
    newsstandedition: 'stored',
    data: 'passing',
  }),
  own('editionlist', {
    data: 'stored',
  }),
  own('contentData', {
    pubday: 'stored',
    edition: 'stored',
    pagelist: 'stored',
    articlelist: 'stored',
    articleImageList: 'stored',
  }),
  own('fcmsReducer', {
    supplements: 'passing',
  }),
  own('bookmarks', {
    bookmarkList: 'stored',
    version: 'stored',
    needToWrite: 'stored',
    unsentChanges: 'stored',
    account: 'stored',
    isBookmarkLoading: 'passing',
  }),
  own('podcasts', {
    feeds: 'stored',
    startedEpisodes: 'stored',
    playedEpisodes: 'stored',
    loadedEpisodes: 'stored',
    currentEpisode: 'stored',
    updatedPodcasts: 'stored',
    loadingPodcasts: 'passing',
    largePlayer: 'passing',
    currentlyLoading: 'passing',
    isPlaying: 'passing',
    isBuffering: 'passing',
    switchedEpisode: 'passing',
  }),
];

/** The record that holds whole slices. */
export const ROOT_RECORD = 'appdata';

/** `tracking` and `fcmsReducer` are in it for outside readers; the app restores them from their own records. */
export const rootSlices: readonly Slice[] = [
  'tracking',
  'session',
  'settingsReducer',
  'messages',
  'article',
  'paperConfig',
  'hugoReducer',
  'fcmsReducer',
  'favEditionListReducer',
  'screenData',
  'articleReadList',
];

/** Written for outside readers alone. The last run's busy flags are in them, and every start empties them. */
export const emptiedAtStart: readonly Slice[] = ['session', 'editionlist'];

/** Long lists that no first screen shows: they are read when it stands. */
export const readLater: readonly Slice[] = ['podcasts'];

/** Credentials: they live in the secure storage alone, one entry each. */
export function secretsOf(slice: Slice): readonly string[] {
  if (slice === 'hugoReducer') return ['jwt'];
  const fields = ownRecords.find((record) => record.slice === slice)?.fields ?? {};
  return Object.keys(fields).filter((field) => fields[field] === 'secret');
}

/** What readers collect: a restore that comes late adds to it instead of losing either side. */
export const collections: Partial<Record<Slice, readonly string[]>> = {
  bookmarks: ['bookmarkList', 'unsentChanges'],
  articleReadList: ['data'],
  podcasts: ['startedEpisodes', 'playedEpisodes', 'loadedEpisodes'],
  tracking: ['trackingEvents'],
  settingsReducer: ['sectionList', 'searchWordList', 'consentZarnSettings'],
  screenData: ['data'],
};

export const recordKey = (name: string): string => `persist:${name}`;
