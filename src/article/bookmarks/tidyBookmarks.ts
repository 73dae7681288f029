import { hasArticleId } from '@/backends/articles/fetchArticle';
import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { applog } from '@/foundation/log/applog';
import { _buildBookmarkUri, _getBookmarkImageFolder, _getBookmarksFolder, articleFileName } from '@/foundation/paths';
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import { documents } from '@/platform/documents';
import { setBookmarkIssue } from '@/store/slices/bookmarks';
import type { AppThunk } from '@/store/types';
import { findStoredIssue } from '../page/findStoredIssue';
import { listStoredImages } from '../page/listStoredImages';
import { findArticleFile } from '../page/loadArticle';
import { inTurn } from './changeBookmarks';
import { copyBookmarkFiles, readBookmarkCopy, removeBookmarkFiles } from './files/bookmarkFiles';

const log = applog.extend('bookmarks(actions)');

async function removeLeftCopies(bookmarks: BookmarkEntry[]): Promise<void> {
  const folder = _getBookmarksFolder();
  const kept = new Set(bookmarks.map(({ uuid }) => articleFileName(uuid)));
  for (const name of await documents.list(folder)) {
    if (`${folder}${name}/` !== _getBookmarkImageFolder() && !kept.has(name))
      await removeBookmarkFiles(name, bookmarks);
  }
}

/** A server that is asked without a day gives an article of that same day, and some don't write it into the article. */
async function readDayOfCopy(uuid: string): Promise<string | undefined> {
  const file = await documents.info(_buildBookmarkUri(uuid));
  return file.exists ? dayjs(file.modified).format(PUBDAY_FORMAT) : undefined;
}

/** Earlier versions saved articles of links and messages without their day, and thus without a copy. */
const findLostDay =
  ({ uuid, edition }: BookmarkEntry): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const issue = await dispatch(findStoredIssue({ uuid }));
    const copy = await readBookmarkCopy(uuid);
    if (issue && !copy) {
      const article = { uuid, ...issue };
      const mediadata = await dispatch(listStoredImages(article));
      await copyBookmarkFiles({ uuid, fileUri: await findArticleFile(article), mediadata });
    }
    const pubday = copy?.pubday || issue?.pubday || (await readDayOfCopy(uuid));
    if (pubday) dispatch(setBookmarkIssue(uuid, { pubday, edition: edition ?? issue?.edition }));
  };

/** Puts the bookmarks in order while none of them is read. */
export const tidyBookmarks = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  inTurn(async () => {
    const { bookmarkList } = getState().bookmarks;
    // An empty list may be one that could not be read yet, and some of the articles are nowhere else any more.
    if (bookmarkList.length > 0) await removeLeftCopies(bookmarkList);
    for (const entry of bookmarkList) if (!entry.pubday && hasArticleId(entry)) await dispatch(findLostDay(entry));
  }).catch((error: unknown) => log.error('bookmarks could not be put in order: ', error));
