import type { PageEntry } from '@/foundation/records/page';
import type { EditionDownload } from './editionDownload';
import { loadPageTitles } from './loadPageTitles';
import { lacksArticles, titleFileOf } from './pageFiles';

/** Gives every page its titles, anew where articles were missing. Those of `complete` pages are then there for good. */
export async function storeTitles(run: EditionDownload, complete: PageEntry[]): Promise<void> {
  const { pubday, edition, pages, files, dispatch } = run;
  const renewed = new Set(pages.filter((page) => lacksArticles(page, files)));
  await dispatch(loadPageTitles(pubday, edition.name, pages, renewed));
  for (const page of complete) if (renewed.has(page)) await files.failures.remove(titleFileOf(files, page));
}
