/*
 * Supplies the page step and the article step that runEditionDownload carries out for an edition.
 * Pages are fetched strictly one after another, and their flags reach the store in growing
 * batches. Articles follow as one archive or, if that fails, page by page, and the pages that came
 * through go on to storeTitles. Both steps share `run.files`: loadPage fills its `titled` set,
 * which the article step reads to skip finished pages, so the pages have to go first.
 */
import { renewTicket } from '@/backends/renewTicket';
import { isForeignEdition, selectPageUrl } from '@/config/accessors/epaperUrl';
import { applog } from '@/foundation/log/applog';
import type { PageEntry } from '@/foundation/records/page';
import { batch } from '@/store/batch';
import { setPagePDFLoaded, setPagePreviewLoaded } from '@/store/slices/contentData';
import type { AppThunk } from '@/store/types';
import { loadNewsstandArticleZipFile } from '../articles/loadNewsstandArticleZipFile';
import type { AbortHolder, DownloadedEdition, DownloadNetwork, EditionDownload } from './editionDownload';
import { inGrowingBatches } from './growingBatches';
import { loadPageArticles } from './loadPageArticles';
import { isCutOff, loadPage, type PageAccess } from './pageFiles';
import { runEditionDownload } from './runEditionDownload';
import { storeTitles } from './storeTitles';

const log = applog.extend('editionFiles');

/** One page after another, as this server wants it. */
async function loadPageWise(run: EditionDownload): Promise<boolean> {
  const { pubday, edition, pages, files, dispatch, getState, advance } = run;
  const withTicket: PageAccess = {
    // The ticket may end, and be renewed, while the pages are on their way.
    toUrl: (address) => selectPageUrl(getState(), edition, address),
    renew: () => dispatch(renewTicket()),
  };
  // Without access loadPage uses the listed addresses as they are, and a 401 counts as an ordinary
  // failure with no renewal.
  const access = isForeignEdition(getState(), edition) ? undefined : withTicket;

  type Result = { id: PageEntry['id']; pdfExists: boolean; previewExists: boolean };
  const results = inGrowingBatches((list: Result[]) =>
    batch(() => {
      for (const { id, pdfExists, previewExists } of list) {
        // Only true is ever sent from here: a file that is missing leaves its flag as it was.
        if (pdfExists) dispatch(setPagePDFLoaded(pubday, id, true));
        if (previewExists) dispatch(setPagePreviewLoaded(pubday, id, true));
      }
    }),
  );
  let hasAll = true;
  for (const page of pages) {
    // Must come before the check for a stop, which is also true after an abort. An abort drops the
    // results still waiting, whereas a stop for lack of network or space leaves the loop and
    // flushes them.
    if (run.isAborted()) return false;
    if (run.isStopped()) break;
    const { id } = page;
    try {
      log.info(`load highres/pdf and preview for page ${page.page}`);
      // A page without a number can't be had.
      const listed = page.page ? page : { ...page, url: undefined, preview: undefined };
      const { hasView, hasPreview, isReplaced } = await loadPage(listed, files, { access });
      // Has to precede `results.add`: the flag goes to false, a turn passes, and only then can a
      // batch set it to true again.
      if (isReplaced) await run.takeDown(id);
      results.add({ id, pdfExists: hasView, previewExists: hasPreview });
      hasAll &&= hasView && hasPreview;
      // With 40 pages each one adds 2.5 percent; a page that throws adds nothing.
      advance(100 / pages.length);
    } catch (error) {
      hasAll = false;
      log.error(`Error while loading pdf file of page ${page.page} | ${id}: `, error);
    }
  }
  results.flush();
  // Leaving the loop early keeps `hasAll` true although the remaining pages were never tried, so
  // the stop must count here too.
  return hasAll && !run.isStopped();
}

/** In one archive or, when that can't be had, page by page. Answers with the pages that are complete. */
async function loadArticles(run: EditionDownload): Promise<PageEntry[]> {
  const { pubday, edition, pages, files, dispatch } = run;
  const { name, paper, tenant } = edition;
  // A page without boxes that carry a uuid has no articles to wait for, and is never missing.
  const isMissing = ({ id, boxlist }: PageEntry) => boxlist?.some(({ uuid }) => uuid) && !files.titled.has(id);
  const missing = pages.filter(isMissing);
  if (missing.length === 0) return [];
  try {
    await dispatch(loadNewsstandArticleZipFile({ pubday, edition: name, paper, tenant }));
    return missing;
  } catch (error) {
    log.error('error in loading article zip file: ', error);
  }
  const complete: PageEntry[] = [];
  // Asks for the network anew, as its loss may be why the archive failed; then no page is tried.
  if (await isCutOff(files)) return complete;
  for (const page of missing) if (await loadPageArticles(run, page)) complete.push(page);
  return complete;
}

const loadArticleAndImagesAsync = async (run: EditionDownload): Promise<void> =>
  storeTitles(run, await loadArticles(run));

/** Brings an edition of the maker's server onto the device. */
export const downloadZarnEditionFiles = (
  netInfo: DownloadNetwork,
  uuid: string,
  pubday: string,
  edition: DownloadedEdition,
  pages: PageEntry[],
  loadArticles: boolean,
  abortRef: AbortHolder,
  withProgress: boolean,
  callerName: string,
): AppThunk<Promise<void>> =>
  runEditionDownload(
    { netInfo, uuid, pubday, edition, pages, abortRef, withProgress, callerName },
    {
      log,
      loadPages: loadPageWise,
      loadArticles: loadArticles ? loadArticleAndImagesAsync : undefined,
      articlesComeLater: true,
    },
  );
