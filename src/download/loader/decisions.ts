import type { NetworkStatus } from '@/foundation/records/network';
import type { AppStateName } from '@/platform/appState/types';
import type { EditionLoadState } from '@/store/slices/editionlist';

/*
 * What the edition loader does next. Unset flags count: a page list that was never checked (`isLoading` unset) holds up
 * the download, an edition that was never looked for on the device (`loadingFromFilesystem` unset) the page list.
 */

type State = EditionLoadState | undefined;

/** How an edition is taken up. */
export function chooseRestoreStep(state: State, isRunning: boolean) {
  if (!isRunning) return 'stopped';
  if (state?.loadingFromFilesystem) return 'is being restored';
  if (!state?.newpreviewLoaded) return 'waits for its cover';
  if (state.contentIsLoading || state.isLoading) return 'is busy';
  return state.isLoaded ? 'check for changes' : 'restore';
}

/** Whether anything keeps the page list from being asked for. */
export function findPageListObstacle(state: State): string | undefined {
  if (!state?.newpreviewLoaded) return 'preview not available.';
  if (state.contentIsLoading) return 'content is loading busy.';
  if (state.isLoading) return 'isLoading busy.';
  return state.loadingFromFilesystem === false ? undefined : 'loading from filesystem busy.';
}

/**
 * Whether nothing more comes of an edition because its page list could not be had. An earlier one may still be known. One
 * that is wanted is under way, or on the device in the end, where it may have to be checked for changes.
 */
export function isPageListMissing(state: State, pageCount: number, isWanted: boolean): boolean {
  if (state?.isLoading !== false || state.loadingFromFilesystem || state.contentIsLoading) return false;
  if (pageCount === 0) return true;
  const isStored = state.isLoaded || state.infilesystem;
  return isWanted && !state.loadContent && (state.hasToLoad === true || !isStored);
}

/** Whether the loader still has to do with an edition. What it can't go on with has no such mark. */
export const isOnItsWay = ({
  spaceLeft,
  hasToLoad,
  loadingFromFilesystem,
  isLoading,
  loadContent,
  contentIsLoading,
}: EditionLoadState = {}): boolean =>
  spaceLeft === undefined &&
  Boolean(hasToLoad || loadingFromFilesystem || isLoading || loadContent || contentIsLoading);

export function choosePageListStep(state: State, isRunning: boolean, doLoading: boolean) {
  if (!isRunning) return 'stopped';
  if (!doLoading && !state?.hasToLoad && !state?.infilesystem) return 'not wanted';
  // At once the same would happen again.
  if (state?.spaceLeft !== undefined && !state.hasToLoad) return 'no space';
  return state?.isLoaded && !state.hasToLoad ? 'nothing to load' : 'load';
}

export type Permissions = { mobileDownloadEdition: boolean | undefined; allowDownload: boolean | undefined };

const isUsable = (network: NetworkStatus | undefined): network is NetworkStatus =>
  network !== undefined && !['unknown', 'none'].includes(network.type);

/** Without Wi-Fi the reader has to agree. */
const isAllowed = ({ wifiConnect }: NetworkStatus, { mobileDownloadEdition, allowDownload }: Permissions) =>
  wifiConnect || mobileDownloadEdition !== false || allowDownload !== false;

export const mayDownload = (network: NetworkStatus | undefined, permissions: Permissions): boolean =>
  isUsable(network) && network.isInternetReachable === true && isAllowed(network, permissions);

type ContentMoment = Permissions & {
  state: State;
  isRunning: boolean;
  network: NetworkStatus | undefined;
  appState: AppStateName | undefined;
  /** Undefined while it isn't known, which denies nothing. */
  accessAllowed: boolean | undefined;
  previewMode: boolean;
  /** The reader has already answered that no mobile data are to be used. */
  isRefused: boolean;
};

/** What happens to the page files once the page list is in place. */
export function chooseContentStep({ state, isRunning, network, appState, ...moment }: ContentMoment) {
  if (!isRunning) return 'stopped';
  if (network?.isInternetReachable !== true || appState !== 'active') return 'wait';
  if (state?.isLoading !== false) return 'wait';
  if (moment.accessAllowed === false && !moment.previewMode) return 'deny';
  if (!state.loadContent || state.loadingFromFilesystem) return 'wait';
  if (state.contentIsLoading) return 'is being loaded';
  if (state.isLoaded) return 'is loaded';
  if (!isUsable(network)) return 'wait';
  if (!isAllowed(network, moment)) {
    if (state.infilesystem) return 'wait';
    return moment.isRefused ? 'refused' : 'ask';
  }
  return state.infilesystem ? 'restore' : 'load';
}
