/*
 * Fetches the page files, article archives and single articles of an edition and reports them to
 * the store. runEditionDownload is given two stages: loadPages brings the pages, the first one
 * ahead of the rest, and loadArticles adds the articles where they are wanted. Pages and archives
 * have a queue each, so a page doesn't wait for its archive, but the first stage ends only when
 * both are through. Failures become results instead of exceptions, so one bad page doesn't stop
 * the others.
 */
import { selectBackend } from '@/backends/backends';
import { loadZipFile } from '@/files/zipDownload';
import { getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { getArticleFolder } from '@/foundation/paths';
import type { PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { isDeviceFull } from '@/platform/documents/isDeviceFull';
import { createQueue } from '@/platform/downloads/createQueue';
import { batch } from '@/store/batch';
import { setPageData, setPagePDFLoaded, setPagePreviewLoaded } from '@/store/slices/contentData';
import type { AppThunk } from '@/store/types';
import type { AbortHolder, DownloadedEdition, DownloadNetwork, EditionDownload } from './editionDownload';
import { loadPageArticles } from './loadPageArticles';
import { isCutOff, loadPage, noteFailure, titleFileOf } from './pageFiles';
import { runEditionDownload } from './runEditionDownload';
import { storeTitles } from './storeTitles';

const log = applog.extend('editionHugoFiles');

/** As many as keep all connections busy. The others have not begun, so that they can still be left out. */
const PAGES_AT_ONCE = 6;
/** Fewer would leave the storage idle; they are small enough to be held in memory. */
const ARCHIVES_AT_ONCE = 8;

/** Fetches the articles of a page in one archive. False when they are missing and that could not be noted. */
async function loadPageZip(page: PageEntry, imageFolder: string, run: EditionDownload): Promise<boolean> {
  const { pubday, edition, files, dispatch } = run;
  const unpackPage = selectBackend(run.getState())?.unpackPage;
  // True here means that nothing has failed: without an unpacker, after a stop or offline, no
  // archive is asked for and no failure is noted.
  if (!unpackPage || run.isStopped() || !files.isOnline) return true;
  const { name } = edition;
  const titleFile = titleFileOf(files, page);
  // Becomes true only after the title file is written, so an error in fetching, unpacking or
  // writing leaves it false. An error after that point is logged but doesn't undo the success.
  let hasTitles = false;
  const read = async (archive: string) => {
    const unpacked = await unpackPage(archive, getArticleFolder(pubday, name), imageFolder);
    const { titles, countArticles, countImages } = unpacked;
    await documents.write(titleFile, JSON.stringify({ pubday, uuid: page.id, titles }));
    hasTitles = true;
    dispatch(setPageData(pubday, page.id, titles));
    log.info(`page ${page.page}: unzipped ${countArticles} articles, ${countImages} images.`);
  };
  try {
    await loadZipFile({ url: page.zip, edition: name, id: page.id, log, read });
  } catch (error) {
    log.warn(`page ${page.page}, articles: `, error);
    // Once true it stays true, whatever later errors say.
    files.isFull ||= isDeviceFull(error);
  }
  // Being cut off is not held against the page. Otherwise the result is whether the failure could
  // be noted under the title file's path, the same key that a later success removes.
  if (!hasTitles) return (await isCutOff(files)) || noteFailure(titleFile, files);
  await files.failures.remove(titleFile);
  return true;
}

type LoadArchive = (page: PageEntry) => void;

async function downloadCompletePage(page: PageEntry, run: EditionDownload, loadArchive: LoadArchive): Promise<boolean> {
  const { pubday, pages, files, dispatch, progressMode, advance } = run;
  if (run.isStopped()) return false;
  try {
    const { hasView, hasPreview, hasTitles, isReplaced } = await loadPage(page, files, {
      // In mode 'all' a page's share is split in three, the last third being added with its
      // articles. With 20 pages a file then counts 100 / 20 / 3, about 1.7, and in the other modes
      // 100 / 20 / 2 = 2.5.
      onFile: () => advance(100 / pages.length / (progressMode === 'all' ? 3 : 2)),
    });
    // A replaced page is taken down before its flags are set, so that what the batch reports is
    // the new files.
    if (isReplaced) await run.takeDown(page.id);
    batch(() => {
      if (hasView) dispatch(setPagePDFLoaded(pubday, page.id, true));
      if (hasPreview) dispatch(setPagePreviewLoaded(pubday, page.id, true));
    });
    if (page.zip && !hasTitles) loadArchive(page);
    return hasView && hasPreview;
  } catch (error) {
    // Caught here, because a rejection would end the Promise.all over the pages at once while the
    // others are still loading.
    log.warn(`page ${page.page}: `, error);
    return false;
  }
}

/** The first page is there before any other begins, so that reading can. */
async function downloadPageWiseStrategy(run: EditionDownload): Promise<boolean> {
  const [first, ...others] = run.pages;
  if (!first) return true;
  const pagesInTurn = createQueue(PAGES_AT_ONCE);
  const archivesInTurn = createQueue(ARCHIVES_AT_ONCE);
  const archives: Promise<boolean>[] = [];
  const imageFolder = await getImageFolder(run.pubday, run.edition.name);
  const loadArchive = (page: PageEntry) => archives.push(archivesInTurn(() => loadPageZip(page, imageFolder, run)));
  const hasFirst = await downloadCompletePage(first, run, loadArchive);
  const load = (page: PageEntry) => pagesInTurn(() => downloadCompletePage(page, run, loadArchive));
  const results = await Promise.all(others.map(load));
  // The archives are collected only now: pages add to the list while they load, and an earlier
  // Promise.all would miss those added later.
  results.push(hasFirst, ...(await Promise.all(archives)));
  return results.every(Boolean);
}

async function loadArticleAndImagesAsync(run: EditionDownload): Promise<void> {
  const { pages, isAborted, progressMode, advance } = run;
  const loadArticles = async (page: PageEntry) => {
    if (isAborted() || !page.boxlist?.length) return [];
    // Counted before the request, so the progress moves on even if the articles fail. Pages
    // without boxes have returned already and add nothing.
    if (progressMode === 'all') advance(100 / pages.length / 3);
    const hasArticles = await loadPageArticles(run, page);
    // An archive that failed is fetched again all the same: it holds more.
    return hasArticles && !page.zip ? [page] : [];
  };
  const complete = await Promise.all(pages.map(loadArticles));
  // After an abort the list would lack pages that were skipped, so no titles are stored then.
  if (!isAborted()) await storeTitles(run, complete.flat());
}

/** Brings an edition of the Hugo or the fCMS server onto the device. */
export const downloadJsonEditionFiles = (
  netInfo: DownloadNetwork,
  uuid: string,
  pubday: string,
  edition: DownloadedEdition,
  pages: PageEntry[],
  abortRef: AbortHolder,
  withProgress: boolean,
  callerName: string,
  loadArticles: boolean,
): AppThunk<Promise<void>> =>
  runEditionDownload(
    { netInfo, uuid, pubday, edition, pages, abortRef, withProgress, callerName },
    {
      log,
      loadPages: downloadPageWiseStrategy,
      loadArticles: loadArticles ? loadArticleAndImagesAsync : undefined,
    },
  );
