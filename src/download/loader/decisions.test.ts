/*
 * Pins down the loader's decisions as tables: each row holds an expected step and the state that
 * leads to it. Most rows differ from a working base case in one or two flags, which shows the
 * order in which the functions test them. The functions take plain values, so no store, network or
 * file is needed.
 */
import { findBackend } from '@/backends/backends';
import { commonTraits } from '@/backends/serverTraits';
import type { NetworkStatus } from '@/foundation/records/network';
import type { EditionLoadState } from '@/store/slices/editionlist';
import {
  chooseContentStep,
  choosePageListStep,
  chooseRestoreStep,
  findPageListObstacle,
  isPageListMissing,
  mayDownload,
} from './decisions';
import { isListLoadDue } from './listDecisions';

const wifi: NetworkStatus = {
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  wifiConnect: true,
  loadConfigUrl: '',
};
/**
 * Differs from wifi only in type and wifiConnect, so it is reachable and only the reader's
 * permission is open.
 */
const mobile: NetworkStatus = { ...wifi, type: 'cellular', wifiConnect: false };
/**
 * Both have to be exactly false to forbid mobile data; an undefined one counts as consent.
 */
const no = { mobileDownloadEdition: false, allowDownload: false };

// The order matters where a row meets two conditions. A newpreviewLoaded of 0 with isLoaded true
// still waits for its cover, as 0 is falsy and the cover is tested before isLoaded. The typed
// first column makes a misspelt step a compile error.
it.each<[ReturnType<typeof chooseRestoreStep>, EditionLoadState | undefined, boolean?]>([
  ['stopped', { newpreviewLoaded: 5 }, false],
  ['is being restored', { loadingFromFilesystem: true }],
  ['waits for its cover', undefined],
  ['waits for its cover', { newpreviewLoaded: 0, isLoaded: true }],
  ['is busy', { newpreviewLoaded: 1, isLoading: true }],
  ['is busy', { newpreviewLoaded: 1, contentIsLoading: true }],
  ['check for changes', { newpreviewLoaded: 1, isLoaded: true }],
  ['restore', { newpreviewLoaded: 1 }],
])('an edition %s: %j', (step, state, isRunning = true) => {
  expect(chooseRestoreStep(state, isRunning)).toBe(step);
});

// When contentIsLoading and isLoading are both set, the content is named. An unset
// loadingFromFilesystem holds the list up just as true does, since only false clears it;
// abortLoading plays no part.
it.each<[string | undefined, EditionLoadState]>([
  ['preview not available.', { loadingFromFilesystem: false }],
  ['content is loading busy.', { newpreviewLoaded: 1, contentIsLoading: true, isLoading: true }],
  ['isLoading busy.', { newpreviewLoaded: 1, isLoading: true, loadingFromFilesystem: false }],
  ['loading from filesystem busy.', { newpreviewLoaded: 1, loadingFromFilesystem: true }],
  ['loading from filesystem busy.', { newpreviewLoaded: 1 }],
  [undefined, { newpreviewLoaded: 1, loadingFromFilesystem: false, abortLoading: true }],
])('the page list is held up by %s: %j', (obstacle, state) => {
  expect(findPageListObstacle(state)).toBe(obstacle);
});

// With doLoading false, either infilesystem or hasToLoad is enough to go on. hasToLoad also
// outweighs isLoaded, so a loaded edition can be fetched again.
it.each<[ReturnType<typeof choosePageListStep>, EditionLoadState, boolean?, boolean?]>([
  ['stopped', { hasToLoad: true }, false],
  ['not wanted', {}, true, false],
  ['load', { infilesystem: true }, true, false],
  ['load', { hasToLoad: true, isLoaded: true }, true, false],
  ['nothing to load', { isLoaded: true }],
  ['load', {}],
])('the page list: %s for %j', (step, state, isRunning = true, doLoading = true) => {
  expect(choosePageListStep(state, isRunning, doLoading)).toBe(step);
});

// With isLoading false, 0 pages are missing at once. With 20 known pages it depends on the flags:
// loadContent or infilesystem alone gives false, but hasToLoad gives true even for a stored and
// loaded edition.
it.each<[boolean, EditionLoadState | undefined, number, boolean?]>([
  [false, undefined, 0],
  [false, { isLoading: true }, 0],
  [true, { isLoading: false }, 0],
  [true, { isLoading: false }, 20],
  [false, { isLoading: false }, 20, false],
  [false, { isLoading: false, loadContent: true }, 20],
  [false, { isLoading: false, infilesystem: true }, 20],
  [true, { isLoading: false, infilesystem: true, isLoaded: true, hasToLoad: true }, 20],
])('the page list is missing: %s for %j with %d known pages', (isMissing, state, pageCount, isWanted = true) => {
  expect(isPageListMissing(state, pageCount, isWanted)).toBe(isMissing);
});

describe('the page files', () => {
  // isLoading has to be false and not merely unset, because an unset one means that the page list
  // was never checked.
  const ready: EditionLoadState = { isLoading: false, loadContent: true };
  const moment = {
    ...no,
    state: ready,
    isRunning: true,
    network: wifi,
    appState: 'active' as const,
    accessAllowed: true,
    previewMode: false,
    isRefused: false,
  };
  // Rows with several flags fix the order of the tests. Denied access wins although loadContent is
  // unset, and a loaded edition is 'is loaded' even on mobile data, before any permission is
  // looked at. On mobile data without consent a stored edition waits, where one that is not stored
  // leads to the question.
  it.each<[ReturnType<typeof chooseContentStep>, Partial<Parameters<typeof chooseContentStep>[0]>]>([
    ['load', {}],
    ['stopped', { isRunning: false }],
    ['wait', { appState: 'background' }],
    ['wait', { network: undefined }],
    ['wait', { network: { ...wifi, isInternetReachable: null } }],
    ['wait', { state: { loadContent: true } }],
    ['wait', { state: { ...ready, isLoading: true } }],
    ['deny', { accessAllowed: false, state: { isLoading: false } }],
    ['load', { accessAllowed: false, previewMode: true }],
    ['load', { accessAllowed: undefined }],
    ['wait', { state: { isLoading: false } }],
    ['wait', { state: { ...ready, loadingFromFilesystem: true } }],
    ['is being loaded', { state: { ...ready, contentIsLoading: true, isLoaded: true } }],
    ['is loaded', { state: { ...ready, isLoaded: true }, network: mobile }],
    ['wait', { network: { ...wifi, type: 'unknown' } }],
    ['ask', { network: mobile }],
    ['refused', { network: mobile, isRefused: true }],
    ['load', { network: mobile, isRefused: true, allowDownload: true }],
    ['wait', { network: mobile, state: { ...ready, infilesystem: true } }],
    ['load', { network: mobile, allowDownload: true }],
    ['load', { network: mobile, mobileDownloadEdition: undefined }],
    ['restore', { state: { ...ready, infilesystem: true } }],
  ])('%s: %j', (step, change) => {
    // The merge is shallow: a state in a row replaces the whole base state, which is why many rows
    // spread ready again.
    expect(chooseContentStep({ ...moment, ...change })).toBe(step);
  });

  it('of a stored edition are mended only where a download is allowed', () => {
    const offline: NetworkStatus = { ...wifi, isInternetReachable: false };
    // Without permissions only Wi-Fi passes: mobile fails for lack of consent, offline because it
    // is not reachable, and undefined because there is no network to use.
    expect([wifi, mobile, offline, undefined].map((network) => mayDownload(network, no))).toEqual([
      true,
      false,
      false,
      false,
    ]);
  });
});

describe('the issue list', () => {
  // Falls back to the common traits when no backend or no traits are found for the kind.
  const traitsOf = (kind: 'zarn' | 'hugo' | 'fcms') => findBackend(kind)?.traits ?? commonTraits;
  const moment = {
    server: traitsOf('zarn'),
    token: undefined,
    mainEdition: undefined,
    loadEditions: true,
    editionsIsLoading: false,
    appState: 'active' as const,
    isOnline: true,
    isConfigBusy: false,
    title: 'paper',
    plakorticket: '',
  };
  const hugo = { server: traitsOf('hugo'), token: '', plakorticket: undefined };
  // What makes the list due depends on the server. The zarn base case stops being due without a
  // plakorticket, the fcms one is due with a mainEdition and no plakorticket, and for hugo the row
  // that is due has both a token and a mainEdition.
  it.each<[boolean, Partial<Parameters<typeof isListLoadDue>[0]>]>([
    [true, {}],
    [false, { loadEditions: false }],
    [false, { editionsIsLoading: true }],
    [false, { appState: 'background' }],
    [false, { isOnline: false }],
    [false, { isConfigBusy: true }],
    [false, { title: undefined }],
    [false, { plakorticket: undefined }],
    [false, { server: traitsOf('fcms') }],
    [true, { server: traitsOf('fcms'), plakorticket: undefined, mainEdition: 'a' }],
    [false, { ...hugo, token: 'token' }],
    [false, { ...hugo, mainEdition: 'a' }],
    [true, { ...hugo, token: 'token', mainEdition: 'a' }],
  ])('is loaded: %s (%#)', (isDue, change) => {
    expect(isListLoadDue({ ...moment, ...change })).toBe(isDue);
  });
});
