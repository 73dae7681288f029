/*
 * Finds a page by its id and answers with its PDF or an image of it, either one dated by the
 * page's own time of change. An unknown page, size or file name gives undefined.
 */
import { file } from './http/answers';
import type { Answer } from './http/types';
import type { Newsroom } from './newsroom';
import { isPageSize, type PressFiles } from './pressFiles';

/** `seite.pdf`, or a page image named by its size. */
export async function pageFile(
  newsroom: Newsroom,
  files: PressFiles,
  pageId = '',
  name = '',
): Promise<Answer | undefined> {
  const found = newsroom.page(pageId);
  if (!found) return undefined;
  const { issue, page } = found;
  const modified = newsroom.pageModified(issue, page);
  if (name === 'seite.pdf') return file(name, await files.pagePdf(issue, page), modified);
  // Only capital letters directly before `.jpg` are read as a size, and isPageSize then decides
  // whether it exists.
  const size = /^([A-Z]+)\.jpg$/.exec(name)?.[1] ?? '';
  return isPageSize(size) ? file(name, await files.pageImage(issue, page, size), modified) : undefined;
}
