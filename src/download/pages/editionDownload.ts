import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { setEditionExistFile, setPdfLoadedFile } from '@/files/markers';
import { exists } from '@/foundation/folders/makeFolder';
import type { Logger } from '@/foundation/log/applog';
import { getEditionHideProgressBarFile } from '@/foundation/paths';
import type { EditionDefinition, EditionInfo } from '@/foundation/records/edition';
import type { NetworkStatus } from '@/foundation/records/network';
import type { PageEntry } from '@/foundation/records/page';
import { nextTurn } from '@/platform/turns';
import { batch } from '@/store/batch';
import { setPagePDFLoaded } from '@/store/slices/contentData';
import {
  setEditionContentIsLoading,
  setEditionHasToLoad,
  setEditionIsInFilesystem,
  setEditionIsLoaded,
  setEditionLoadContent,
  setEditionSpaceLeft,
} from '@/store/slices/editionlist';
import { setProgress } from '@/store/slices/progress';
import { setAllowDownload, setAllowDownloadShowed } from '@/store/slices/session';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { isCutOff, openPageFiles, type PageFiles } from './pageFiles';

/** Holds the controller of the current loading pass; a download keeps the one that it starts with. */
export type AbortHolder = { readonly current: AbortController | null | undefined } | undefined;
export type DownloadNetwork = Pick<NetworkStatus, 'isInternetReachable'> | undefined;
export type DownloadedEdition = Pick<EditionDefinition, 'name' | 'paper' | 'tenant' | 'channel'> &
  Pick<EditionInfo, 'type' | 'pages'>;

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
  /** No further page may begin: the download was aborted, or the device has lost its network or is full. */
  isStopped: () => boolean;
  /** `pdfView.showProgress`. */
  progressMode: string;
  /** Adds percent to the edition's progress. */
  advance: (step: number) => void;
  /** A page that the reader looks at is drawn anew when its flag comes back. */
  takeDown: (page: PageEntry['id']) => Promise<void>;
};

export type DownloadSteps = {
  log: Logger;
  /** Tells whether every page has its files, be they placeholders. */
  loadPages: (run: EditionDownload) => Promise<boolean>;
  loadArticles?: (run: EditionDownload) => Promise<void>;
  /** The edition counts as loaded while its articles are still on their way. */
  articlesComeLater?: boolean;
};

/** How somebody else can end a download. */
export type DownloadControl = {
  isAborted: () => boolean;
  /** From now on it ends by itself, or when its edition is taken off the device. */
  letGo: () => void;
};

/** Nothing of the edition is to be loaded now. */
export const stopLoading =
  ({ pubday, edition: { name }, uuid }: Pick<DownloadRequest, 'pubday' | 'edition' | 'uuid'>): AppThunk =>
  (dispatch) =>
    batch(() => {
      dispatch(setEditionHasToLoad(pubday, name, uuid, false));
      dispatch(setEditionContentIsLoading(pubday, name, uuid, false));
      dispatch(setEditionLoadContent(pubday, name, uuid, false));
    });

/** Gets the pages of an edition, then its articles. */
export const downloadEdition =
  (request: DownloadRequest, steps: DownloadSteps, { isAborted, letGo }: DownloadControl): AppThunk<Promise<void>> =>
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
    let progress = 1;
    const run: EditionDownload = {
      ...request,
      files,
      log,
      dispatch,
      getState,
      isAborted,
      isStopped: () => isAborted() || files.isCutOff || files.isFull,
      progressMode,
      advance(step) {
        progress += step;
        report(progress);
      },
      takeDown(page) {
        dispatch(setPagePDFLoaded(pubday, page, false));
        return nextTurn();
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

    if (!hasAllFiles && files.isFull) {
      log.warn(`no space left, the edition is incomplete: ${pubday}, ${name}`);
      batch(() => {
        dispatch(setEditionSpaceLeft(pubday, name, uuid, 0));
        dispatch(stopLoading(request));
        report(0);
      });
      return;
    }

    const complete = async () => {
      await loadArticles?.(run);
      if ((await isCutOff(files)) || !hasAllFiles || isAborted()) return false;
      // Without its first marker the edition was taken off the device meanwhile.
      return (await exists(getEditionHideProgressBarFile(pubday, name))) && setEditionExistFile(pubday, name);
    };
    // Pages can be read without their articles, which come when there is space.
    const noteLackOfSpace = () => {
      if (files.isFull) dispatch(setEditionSpaceLeft(pubday, name, uuid, 0));
    };
    const isStored = articlesComeLater ? hasAllFiles : await complete();
    if (isAborted()) return;
    report(100);
    batch(() => {
      dispatch(setEditionIsLoaded(pubday, name, uuid, true));
      dispatch(setEditionIsInFilesystem(pubday, name, uuid, isStored));
      // What the lost network has cut off goes on when it is back.
      dispatch(setEditionHasToLoad(pubday, name, uuid, files.isCutOff));
      dispatch(setEditionContentIsLoading(pubday, name, uuid, false));
      dispatch(setEditionLoadContent(pubday, name, uuid, false));
      dispatch(setAllowDownloadShowed(false));
      dispatch(setAllowDownload(false));
      noteLackOfSpace();
    });
    report(0);
    if (articlesComeLater) {
      letGo();
      if (!(await complete()) && !isAborted()) {
        batch(() => {
          dispatch(setEditionIsInFilesystem(pubday, name, uuid, false));
          if (files.isCutOff) dispatch(setEditionHasToLoad(pubday, name, uuid, true));
          noteLackOfSpace();
        });
      }
    }
    log.info(`Finished for: ${pubday}, ${name}`);
  };
