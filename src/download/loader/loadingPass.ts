import type { IssuedEdition } from '@/foundation/records/edition';
import type { NetworkStatus } from '@/foundation/records/network';
import type { AppStateName } from '@/platform/appState/types';
import { setProgress } from '@/store/slices/progress';
import type { AppStore } from '@/store/types';

/** What the loader knew when it was last rendered. */
export type LoaderMoment = {
  edition: IssuedEdition | undefined;
  /** Loading of the edition is wanted; without it every further step stops. */
  isRunning: boolean;
  doLoading: boolean;
  callerName: string;
  accessAllowed: boolean | undefined;
  previewMode: boolean;
  network: NetworkStatus | undefined;
  appState: AppStateName | undefined;
};

/** One loader with its current pass. Tasks take the signal of the controller that is in place when they start. */
export type LoadingPass = {
  store: AppStore;
  moment: LoaderMoment;
  abortRef: { current: AbortController | undefined };
  setRunning: (isRunning: boolean) => void;
  /** The dialog about mobile data was opened for this loader. */
  waitingForPermission: boolean;
  /** The last page list was asked for without a network, and came from the device. */
  isListFromDevice: boolean;
  /** The controller of the pass whose inlay editions are being looked up. */
  inlaysLoading: AbortController | undefined;
};

export const createLoadingPass = (
  store: AppStore,
  moment: LoaderMoment,
  setRunning: (isRunning: boolean) => void,
): LoadingPass => ({
  store,
  moment,
  setRunning,
  abortRef: { current: new AbortController() },
  waitingForPermission: false,
  isListFromDevice: false,
  inlaysLoading: undefined,
});

export function updateMoment(pass: LoadingPass, moment: LoaderMoment): void {
  pass.moment = moment;
}

export const loadStateOf = ({ store }: LoadingPass, edition: IssuedEdition | undefined) =>
  edition && store.getState().editionlist.data[edition.uuid];

export const readingDataOf = ({ store }: LoadingPass, edition: IssuedEdition | undefined) =>
  edition && store.getState().readingData.data[edition.uuid];

export const permissionsOf = ({ store }: LoadingPass) => {
  const { settingsReducer, session } = store.getState();
  return { mobileDownloadEdition: settingsReducer.mobileDownloadEdition, allowDownload: session.allowDownload };
};

/** Stops the tasks under way; those that start from now on belong to a new pass. */
export function renewController(pass: LoadingPass): void {
  pass.abortRef.current?.abort();
  pass.abortRef.current = new AbortController();
}

export function showProgress({ store }: LoadingPass, edition: IssuedEdition | undefined, progress: number): void {
  if (!edition) return;
  store.dispatch(setProgress({ pubday: edition.publicationDay, uuid: edition.uuid, progress }));
}
