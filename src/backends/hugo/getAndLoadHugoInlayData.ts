import { fetchFile } from '@/files/cachedFetch/fetchFile';
import { db } from '@/files/downloadDatabase';
import { findStamp } from '@/files/findStamp';
import { dayjs } from '@/foundation/dayjs';
import { buildEditionUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { exists } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import { getEditionExistsFile, getEditionHideProgressBarFile } from '@/foundation/paths';
import type { NetworkStatus } from '@/foundation/records/network';
import type { EditionRecord, InlayRef, PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { clearChangedPages } from '../pageList/clearChangedPages';
import { deleteFiles } from '../pageList/deletePageFiles';
import { getHugoRequestHeader } from './client';
import type { HugoEdition, HugoEditionsDocument } from './documents';
import { storePageStamps } from './pageStamps';
import { getPagesFromPageJson, type HugoPageKeys } from './pages';

const log = applog.extend('getAndLoadHugoInlayData');

/** Deletes the files of an inlay edition's changed pages. */
export const clearPagesOnModified = (
  signal: AbortSignal | undefined,
  pubday: string,
  edition: string,
  pages: PageEntry[],
  onChanged?: (page: PageEntry) => void,
): Promise<void> =>
  clearChangedPages(pages, { pubday, edition, log, isAborted: () => signal?.aborted === true, onChanged });

/** A last day without a time counts whole. */
function isValidNow({ validFrom, validTo }: HugoEdition): boolean {
  const end = typeof validTo === 'string' && validTo.length === 10 ? dayjs(validTo).endOf('day') : dayjs(validTo);
  return !(validFrom && dayjs().isBefore(validFrom)) && !(validTo && dayjs().isAfter(end));
}

async function readStoredInlay(file: string): Promise<EditionRecord | undefined> {
  try {
    return JSON.parse(await documents.readText(file));
  } catch (error) {
    log.warn(`${file}: `, error);
    return undefined;
  }
}

/** The page list of an inlay edition; nothing while it isn't valid, can't be had or after an abort. */
export async function getAndLoadHugoInlayData(
  inlay: InlayRef,
  signal: AbortSignal | undefined,
  servername: string,
  token: string,
  timeout: number,
  usePdf: boolean,
  pageKeys: HugoPageKeys,
  netInfo: Pick<NetworkStatus, 'isInternetReachable'>,
  appName: string,
  /** Told before the files of a changed page go. */
  onChanged?: (page: PageEntry) => void,
): Promise<EditionRecord | undefined> {
  const { name, uuid, publicationDay } = inlay;
  const url = `${servername}editions/${name}/${publicationDay}`;
  const isAborted = () => {
    if (signal?.aborted) log.info(`ABORTED getAndLoadHugoInlayData: ${publicationDay},${name}`);
    return signal?.aborted === true;
  };
  try {
    const file = await buildEditionUriByPubdayAndUuid(publicationDay, name, uuid, '.json');
    if (netInfo.isInternetReachable !== true) return await readStoredInlay(file);
    log.info(`do request: ${url}`);
    const result = await fetchFile(url, { type: 'json', ...getHugoRequestHeader(token), timeout, appName, log });
    if (isAborted()) return undefined;
    if (result.status === 'failed') {
      log.error(`An error occured during loading remote pages from ${url}: ${result.message}`);
      return await readStoredInlay(file);
    }
    const { editions, pageDocs } = (result.content || {}) as HugoEditionsDocument;
    const issue = editions?.[0];
    if (!issue) return undefined;
    if (!isValidNow(issue)) {
      log.info(`Inlay edition is not valid: ${publicationDay}, ${name}`);
      return undefined;
    }
    const { pages, modified } = getPagesFromPageJson(issue, pageDocs, usePdf, pageKeys);
    const stamp = await findStamp(publicationDay, uuid);
    const isChanged = Boolean(stamp && modified && stamp !== modified);
    if (isChanged) {
      log.info(`edition/inlay is modified: clear modified data in filesystem: ${name}/${publicationDay}`);
      const markers = [getEditionExistsFile, getEditionHideProgressBarFile];
      await deleteFiles(
        markers.map((markerOf) => ({ label: 'marker', path: () => markerOf(publicationDay, name) })),
        log,
      );
      await clearPagesOnModified(signal, publicationDay, name, pages, onChanged);
    }
    if (isAborted()) return undefined;
    const record: EditionRecord = { edition: name, pubday: publicationDay, uuid, pages, modified, paper: 'INLAY' };
    if (isChanged || !(await exists(file))) {
      await documents.write(file, JSON.stringify(record));
      log.info(`Edition file written: ${file}`);
    }
    await db.setModified(publicationDay, uuid, modified).catch(() => {});
    await storePageStamps(publicationDay, pages);
    log.info(`stored ${pages.length} page structures.`);
    return record;
  } catch (error) {
    log.error(`inlay ${url}: `, error);
    return undefined;
  }
}
