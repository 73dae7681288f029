import { selectRequestSettings } from '@/config/loading/requestSettings';
import { type FetchFileOptions, fetchFile } from '@/files/cachedFetch/fetchFile';
import { buildEditionUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { exists } from '@/foundation/folders/makeFolder';
import { getLocalContent } from '@/foundation/localContent';
import type { Logger } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { EditionRecord } from '@/foundation/records/page';
import { locale } from '@/foundation/texts/locale';
import { showAlert } from '@/platform/alert';
import { isDeviceFull } from '@/platform/documents/isDeviceFull';
import { batch } from '@/store/batch';
import {
  setEditionAbortLoading,
  setEditionContentIsLoading,
  setEditionDataIsLoading,
  setEditionHasToLoad,
  setEditionLoadContent,
  setEditionSpaceLeft,
} from '@/store/slices/editionlist';
import type { setReadingEditionData } from '@/store/slices/readingData';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { renewTicket } from '../renewTicket';

/** What the loader of editions hands to the page-list step of any backend. */
export type PageListRequest = {
  pubday: string;
  edition: IssuedEdition;
  /** Pages are shown as PDF, else as images. */
  usePdf: boolean;
  signal: AbortSignal | undefined;
  online: boolean | null | undefined;
  setReadingEditionData: typeof setReadingEditionData;
  paper: string | undefined;
};

export type PageListStep = PageListRequest & {
  log: Logger;
  dispatch: AppDispatch;
  getState: () => RootState;
  /** The edition's own file. */
  fileUri: string;
  isAborted: () => boolean;
};

type StepOptions<Result> = {
  name: string;
  log: Logger;
  url: string;
  fetch: Pick<FetchFileOptions, 'type' | 'headers'>;
  /** Tells the reader about a list that can't be loaded. */
  alertsFailure: boolean;
  /** Runs before the list is asked for, and may give an address that holds since. */
  prepare?: () => Promise<string | undefined>;
  handleList: (content: unknown, step: PageListStep) => Promise<Result>;
};

/** Editions whose lists could not be had. They are asked for again and again, but the reader is told once. */
const reported = new Set<string>();

/**
 * Gets an edition's page list from the server, or offline from the device, while the edition is marked as loading.
 * An edition that is being loaded already is left alone. Never rejects.
 */
export const runPageListStep =
  <Result>(
    request: PageListRequest,
    { name, log, url, fetch, alertsFailure, prepare, handleList }: StepOptions<Result>,
  ): AppThunk<Promise<Result | EditionRecord | undefined>> =>
  async (dispatch, getState) => {
    const { pubday, edition, signal, online, paper } = request;
    const { uuid } = edition;
    const isAborted = () => signal?.aborted === true;
    // This code may have come too late for the request. The edition's marks are those of the next one by now.
    if (isAborted()) return undefined;
    const loadState = getState().editionlist.data[uuid];
    if (loadState?.isLoading || loadState?.contentIsLoading) return undefined;

    let stopWaiting = () => {};
    const stopped = new Promise<undefined>((resolve) => {
      stopWaiting = () => resolve(undefined);
    });
    const abort = () => {
      log.info(`ABORTED ${name}: (${edition.name}/${pubday})`);
      batch(() => {
        dispatch(setEditionHasToLoad(pubday, edition.name, uuid, false));
        dispatch(setEditionContentIsLoading(pubday, edition.name, uuid, false));
        dispatch(setEditionLoadContent(pubday, edition.name, uuid, false));
        dispatch(setEditionAbortLoading(pubday, uuid, true));
      });
      stopWaiting();
    };
    dispatch(setEditionDataIsLoading(pubday, edition.name, uuid, true));
    signal?.addEventListener('abort', abort);
    try {
      const fileUri = await buildEditionUriByPubdayAndUuid(pubday, edition.name, uuid, '.json');
      if (online !== true) {
        if (!(await exists(fileUri))) {
          log.info(`the device has no pages of ${edition.name}/${pubday}`);
          return undefined;
        }
        return await getLocalContent(fileUri, edition.name, paper, request.setReadingEditionData, dispatch);
      }
      const address = (await prepare?.()) ?? url;
      if (isAborted()) return undefined;
      // The edition may be asked for again at once, so an abort doesn't wait for a slow server.
      const onInvalidTicket = () => void dispatch(renewTicket());
      const answer = fetchFile(address, { ...selectRequestSettings(getState()), ...fetch, log, onInvalidTicket });
      const result = await Promise.race([answer, stopped]);
      if (!result || isAborted()) return undefined;
      if (result.status === 'failed') {
        log.error(`An error occured during loading remote pages from ${address}: ${result.message}`);
        if (alertsFailure && !reported.has(uuid)) {
          void showAlert(locale('global.readingerrortitle'), locale('global.readingerrortext'));
        }
        reported.add(uuid);
        return undefined;
      }
      reported.delete(uuid);
      return await handleList(result.content, { ...request, log, dispatch, getState, fileUri, isAborted });
    } catch (error) {
      log.error(`pages ${url}: `, error);
      if (isDeviceFull(error)) dispatch(setEditionSpaceLeft(pubday, edition.name, uuid, 0));
      return undefined;
    } finally {
      signal?.removeEventListener('abort', abort);
      if (isAborted()) log.info(`finally ${name}: doAbort = true`);
      batch(() => {
        dispatch(setEditionDataIsLoading(pubday, edition.name, uuid, false));
        dispatch(setEditionAbortLoading(pubday, uuid, false));
      });
    }
  };
