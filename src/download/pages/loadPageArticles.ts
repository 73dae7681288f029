import { fetchArticleDataFromPage } from '@/backends/articles/fetchArticleDataFromPage';
import type { PageEntry } from '@/foundation/records/page';
import type { EditionDownload } from './editionDownload';

/** Fetches the articles of one page, each by itself. A failure costs only this page its articles. */
export async function loadPageArticles(run: EditionDownload, { page, boxlist = [] }: PageEntry): Promise<void> {
  const { netInfo, pubday, edition, dispatch, log } = run;
  try {
    await fetchArticleDataFromPage(dispatch, netInfo ?? { isInternetReachable: null }, pubday, edition, boxlist);
  } catch (error) {
    log.error(`Error in loading article data: ${pubday}, ${edition.name}, ${page}: `, error);
  }
}
