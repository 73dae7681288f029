import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { setEditionExistFile, setPdfLoadedFile } from '@/files/markers';
import type { Logger } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { NetworkStatus } from '@/foundation/records/network';
import type { PageEntry } from '@/foundation/records/page';
import { batch } from '@/store/batch';
import { setPagePDFLoaded } from '@/store/slices/contentData';
import {
  setEditionContentIsLoading,
  setEditionHasToLoad,
  setEditionIsInFilesystem,
  setEditionIsLoaded,
  setEditionLoadContent,
} from '@/store/slices/editionlist';
import { setProgress } from '@/store/slices/progress';
import { setAllowDownload, setAllowDownloadShowed } from '@/store/slices/session';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { hasLostNetwork, hasPlaceholder, openPageFiles, type PageFiles } from './pageFiles';

/** Holds the controller of the current loading pass; a download keeps the one that it starts with. */
export type AbortHolder = { readonly current: AbortController | null | undefined } | undefined;
export type DownloadNetwork = Pick<NetworkStatus, 'isInternetReachable'> | undefined;
export type DownloadedEdition = Pick<EditionDefinition, 'name' | 'paper' | 'tenant' | 'channel'>;

export type DownloadRequest = {
  netInfo: DownloadNetwork;
  uuid: string;
  pubday: string;
  edition: DownloadedEdition;
  pages: PageEntry[];
  abortRef: AbortHolder;
  withProgress: boolean;
  callerName: string;
};

export type EditionDownload = DownloadRequest & {
  files: PageFiles;
  log: Logger;
  dispatch: AppDispatch;
  getState: () => RootState;
  isAborted: () => boolean;
  /** No further page may begin: the download was aborted or the device has lost its network. */
  isStopped: () => boolean;
  /** `pdfView.showProgress`. */
  progressMode: string;
  /** Adds percent to the edition's progress. */
  advance: (step: number) => void;
};

type Steps = {
  log: Logger;
  /** Tells whether every page has its files, be they placeholders. */
  loadPages: (run: EditionDownload) => Promise<boolean>;
  loadArticles?: (run: EditionDownload) => Promise<void>;
  /** The edition counts as loaded while its articles are still on their way. */
  articlesComeLater?: boolean;
};

const underWay = new Map<string, Promise<void>>();

/** Also while its articles are still on their way. */
export const isDownloading = (uuid: string): boolean => underWay.has(uuid);

const downloadEdition =
  (request: DownloadRequest, steps: Steps, isAborted: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { netInfo, uuid, pubday, edition, pages, withProgress } = request;
    const { name } = edition;
    const { log, loadPages, loadArticles, articlesComeLater } = steps;
    const progressMode = selectConfig(getState(), 'pdfView.showProgress') || 'pdf';
    const report = (progress: number) => {
      if (withProgress && progressMode !== 'no' && !isAborted()) dispatch(setProgress({ pubday, uuid, progress }));
    };
    const { appName } = selectRequestSettings(getState());
    const isOnline = netInfo?.isInternetReachable === true;
    const files = await openPageFiles({ pubday, edition: name, appName, isOnline, log });
    // A page that the reader looks at is drawn anew when the flag comes back.
    batch(() => {
      const missing = isOnline ? pages.filter((page) => hasPlaceholder(page, files)) : [];
      for (const { id } of missing) dispatch(setPagePDFLoaded(pubday, id, false));
    });
    let progress = 1;
    const run: EditionDownload = {
      ...request,
      files,
      log,
      dispatch,
      getState,
      isAborted,
      isStopped: () => isAborted() || files.isCutOff,
      progressMode,
      advance(step) {
        progress += step;
        report(progress);
      },
    };

    const startTime = Date.now();
    const hasAllFiles = await loadPages(run);
    await files.stamps.stored();
    await setPdfLoadedFile(pubday, name);
    const seconds = (Date.now() - startTime) / 1000;
    log.info(`finished loading publication, time used: ${seconds} secs for ${pages.length} pages.`);
    if (isAborted()) return;
    if (!hasAllFiles && (!isOnline || files.isCutOff)) {
      // `hasToLoad` stays, so that the edition goes on loading when the network is back.
      log.warn(`no network, the edition is incomplete: ${pubday}, ${name}`);
      batch(() => {
        dispatch(setEditionContentIsLoading(pubday, name, uuid, false));
        dispatch(setEditionLoadContent(pubday, name, uuid, false));
        report(0);
      });
      return;
    }

    const complete = async () => {
      await loadArticles?.(run);
      if (!hasAllFiles || isAborted() || (await hasLostNetwork())) return false;
      return setEditionExistFile(pubday, name);
    };
    const isStored = articlesComeLater ? hasAllFiles : await complete();
    if (isAborted()) return;
    report(100);
    batch(() => {
      dispatch(setEditionIsLoaded(pubday, name, uuid, true));
      dispatch(setEditionIsInFilesystem(pubday, name, uuid, isStored));
      dispatch(setEditionHasToLoad(pubday, name, uuid, false));
      dispatch(setEditionContentIsLoading(pubday, name, uuid, false));
      dispatch(setEditionLoadContent(pubday, name, uuid, false));
      dispatch(setAllowDownloadShowed(false));
      dispatch(setAllowDownload(false));
    });
    report(0);
    if (articlesComeLater && !(await complete()) && !isAborted()) {
      dispatch(setEditionIsInFilesystem(pubday, name, uuid, false));
    }
    log.info(`Finished for: ${pubday}, ${name}`);
  };

/** Brings the files of an edition onto the device. Never rejects, and never leaves the edition marked as loading. */
export const runEditionDownload =
  (request: DownloadRequest, steps: Steps): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { uuid, pubday, edition, abortRef, callerName } = request;
    const { name } = edition;
    const { log } = steps;
    const signal = abortRef?.current?.signal;
    const stopLoading = () =>
      batch(() => {
        dispatch(setEditionHasToLoad(pubday, name, uuid, false));
        dispatch(setEditionContentIsLoading(pubday, name, uuid, false));
        dispatch(setEditionLoadContent(pubday, name, uuid, false));
      });
    const abort = () => {
      log.info(`edition download ABORTED! (${callerName}): ${pubday}, ${name}`);
      stopLoading();
    };
    if (signal?.aborted) return abort();
    signal?.addEventListener('abort', abort);

    const isAborted = () => signal?.aborted === true;
    const earlier = underWay.get(uuid);
    const work = async () => {
      // The transfers of an aborted download run out first: what they bring need not be fetched again.
      await earlier;
      if (!isAborted()) await dispatch(downloadEdition(request, steps, isAborted));
    };
    const done = work().catch((error) => {
      log.error(`edition download failed: ${pubday}, ${name}: `, error);
      if (isAborted()) return;
      // An edition that doesn't count as loaded would be tried again at once, and without end.
      dispatch(setEditionIsLoaded(pubday, name, uuid, true));
      stopLoading();
    });
    underWay.set(uuid, done);
    await done;
    if (underWay.get(uuid) === done) underWay.delete(uuid);
    signal?.removeEventListener('abort', abort);
  };
