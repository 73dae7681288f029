import type { RootState } from '../types';

export type Slice = keyof RootState;

const own = <Name extends Slice>(slice: Name, leftOut: readonly (keyof RootState[Name] & string)[]) => ({
  slice,
  leftOut: new Set<string>(leftOut),
});

/** Slices with a record of their own, and the fields that start anew in every run. */
export const ownRecords: readonly { slice: Slice; leftOut: ReadonlySet<string> }[] = [
  own('config', ['isLoading', 'loaded', 'loadingError', 'loadConfigData', 'loadingDone']),
  own('loginReducer', [
    'errorMsg',
    'errorCode',
    'error',
    'isLoading',
    'noAuthData',
    'nextScreen',
    'checkPurchaseLoading',
    'code',
  ]),
  own('tracking', []),
  own('paperData', ['loadingError', 'isOutdated']),
  own('readingData', ['data']),
  own('editionlist', []),
  own('contentData', []),
  own('fcmsReducer', ['supplements']),
  own('bookmarks', ['isBookmarkLoading']),
  own('podcasts', [
    'loadingPodcasts',
    'largePlayer',
    'currentlyLoading',
    'isPlaying',
    'isBuffering',
    'switchedEpisode',
  ]),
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

/** Credentials: they live in the secure storage alone, one entry each. */
const secrets: Partial<Record<Slice, readonly string[]>> = {
  loginReducer: ['password', 'token', 'userData', 'plakorticket'],
  hugoReducer: ['jwt'],
};

export const secretsOf = (slice: Slice): readonly string[] => secrets[slice] ?? [];

/** What readers collect: a restore that comes late adds to it instead of losing either side. */
export const collections: Partial<Record<Slice, readonly string[]>> = {
  bookmarks: ['bookmarkList'],
  articleReadList: ['data'],
  podcasts: ['startedEpisodes', 'playedEpisodes', 'loadedEpisodes'],
  tracking: ['trackingEvents'],
  settingsReducer: ['sectionList', 'searchWordList', 'consentZarnSettings'],
  screenData: ['data'],
};

export const recordKey = (name: string): string => `persist:${name}`;
