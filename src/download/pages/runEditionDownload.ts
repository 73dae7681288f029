import { setEditionIsLoaded } from '@/store/slices/editionlist';
import type { AppThunk } from '@/store/types';
import { type DownloadRequest, type DownloadSteps, downloadEdition, stopLoading } from './editionDownload';

type Download = { isAborted: () => boolean; done: Promise<void> };

const underWay = new Map<string, Download>();

/** The download of an edition, until its articles are there too, or until the last transfer of an aborted one is over. */
export const findDownload = (uuid: string): Download | undefined => underWay.get(uuid);

/** Brings the files of an edition onto the device. Never rejects, and never leaves the edition marked as loading. */
export const runEditionDownload =
  (request: DownloadRequest, steps: DownloadSteps): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { uuid, pubday, edition, abortRef, callerName } = request;
    const { name } = edition;
    const { log } = steps;
    const signal = abortRef?.current?.signal;
    const abort = () => {
      log.info(`edition download ABORTED! (${callerName}): ${pubday}, ${name}`);
      dispatch(stopLoading(request));
    };
    if (signal?.aborted) return abort();
    signal?.addEventListener('abort', abort);

    let isOnItsOwn = false;
    const letGo = () => {
      isOnItsOwn = true;
      signal?.removeEventListener('abort', abort);
    };
    const isRemoved = () => getState().editionlist.data[uuid] === undefined;
    const isAborted = () => (isOnItsOwn ? isRemoved() : signal?.aborted === true);

    const earlier = underWay.get(uuid);
    const work = async () => {
      // The transfers of an aborted download run out first: what they bring need not be fetched again.
      await earlier?.done;
      if (!isAborted()) await dispatch(downloadEdition(request, steps, { isAborted, letGo }));
    };
    const done = work().catch((error) => {
      log.error(`edition download failed: ${pubday}, ${name}: `, error);
      if (isAborted()) return;
      // An edition that doesn't count as loaded would be tried again at once, and without end.
      dispatch(setEditionIsLoaded(pubday, name, uuid, true));
      dispatch(stopLoading(request));
    });
    const download = { isAborted, done };
    underWay.set(uuid, download);
    await done;
    if (underWay.get(uuid) === download) underWay.delete(uuid);
    signal?.removeEventListener('abort', abort);
  };
