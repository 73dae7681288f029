import { fetchArticleDataFromPage } from '@/backends/articles/fetchArticleDataFromPage';
import type { PageEntry } from '@/foundation/records/page';
import type { EditionDownload } from './editionDownload';
import { isCutOff, noteFailure, titleFileOf } from './pageFiles';

/** Fetches the articles of one page, each by itself. What fails is tried again next time, and costs only this page. */
export async function loadPageArticles(run: EditionDownload, page: PageEntry): Promise<boolean> {
  const { netInfo, pubday, edition, files, dispatch, log } = run;
  if (run.isStopped()) return false;
  try {
    const network = netInfo ?? { isInternetReachable: null };
    if (await fetchArticleDataFromPage(dispatch, network, pubday, edition, page.boxlist)) return true;
    if (files.isOnline && !(await isCutOff(files))) await noteFailure(titleFileOf(files, page), files);
  } catch (error) {
    log.error(`Error in loading article data: ${pubday}, ${edition.name}, ${page.page}: `, error);
  }
  return false;
}
