/*
 * Hands the loading of a page list to the backend that belongs to a kind of server. The arguments
 * are gathered into one request, and the backend's answer is dispatched as an action and awaited,
 * so its failure rejects this promise, too. A backend that needs the address of the pages is not
 * called without one. In that case progress and running state are set back here, since no loading
 * will do it.
 */
import type { InterfaceType } from '@/config/formats/remoteConfig/interfaceType';
import { applog } from '@/foundation/log/applog';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { setProgress } from '@/store/slices/progress';
import type { setReadingEditionData } from '@/store/slices/readingData';
import type { AppDispatch } from '@/store/types';
import { findBackend } from './backends';

const log = applog.extend('fetchPageList');

/** Loads an edition's page list from the given kind of server. */
export async function fetchPageList(
  edition: IssuedEdition,
  pubday: string,
  usePdf: boolean,
  abortRef: { current: AbortController | null | undefined },
  online: boolean | null | undefined,
  setRecord: typeof setReadingEditionData,
  pagesUrl: string | undefined,
  dispatch: AppDispatch,
  interfaceType: InterfaceType,
  setEditionProgress?: typeof setProgress,
  setRunning?: (isRunning: boolean) => void,
): Promise<void> {
  const { name, paper, uuid, publicationDay } = edition;
  log.info(`call fetchPageList (${name}/${pubday}, ${paper})`);
  const backend = findBackend(interfaceType);
  if (!backend) return;
  // An empty address counts as missing, like undefined.
  if (backend.needsPagesUrl && !pagesUrl) {
    log.warn('startGetPageList: no valid load condition.');
    // Progress is reset under the edition's own publication day and uuid, not under the pubday
    // argument.
    if (setEditionProgress) dispatch(setEditionProgress({ pubday: publicationDay, uuid, progress: 0 }));
    setRunning?.(false);
    return;
  }
  // The signal is taken once. A controller that is put into the ref later does not abort this
  // request.
  const signal = abortRef.current?.signal;
  const request = { pubday, edition, usePdf, signal, online, setReadingEditionData: setRecord, paper };
  // The address can be missing here just for backends that do not need it, and they get an empty
  // text.
  await dispatch(backend.fetchPageList(request, pagesUrl ?? ''));
}
