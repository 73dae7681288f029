import { useIsBookmarked } from '@/config/accessors/isBookmarked';
import { applog } from '@/foundation/log/applog';
import type { ArticleRef } from '@/foundation/records/article';
import { useAppDispatch } from '@/store/hooks';
import { unsetBookmark } from '@/store/slices/bookmarks';
import type { AppThunk } from '@/store/types';
import { deleteBookmark, setBookmark } from '../bookmarks/changeBookmarks';
import type { ArticleImageEntry } from '../page/listArticleImages';
import { listStoredImages } from '../page/listStoredImages';
import { findArticleFile } from '../page/loadArticle';

const log = applog.extend('useArticleBookmark');

type Options = { article: ArticleRef; channel: string; images?: ArticleImageEntry[] };

export const bookmarkArticle =
  ({ article, channel, images }: Options): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { uuid, href, title, pubday, edition } = article;
    const fileUri = await findArticleFile(article);
    // Those that are still on their way are fetched for the bookmark.
    const mediadata = images?.length ? images : await dispatch(listStoredImages(article));
    await dispatch(setBookmark({ uuid, href, title, pubday, channel, edition, fileUri, mediadata }));
  };

/** An article that is read from its bookmark's copy keeps that until the reader is back in the list, which tidies up. */
const forgetArticle =
  ({ uuid, fileUri }: ArticleRef): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (fileUri) dispatch(unsetBookmark(uuid));
    else await dispatch(deleteBookmark(uuid));
  };

/** The bookmark of the article on show. */
export function useArticleBookmark({ article, ...options }: Partial<Options> & Pick<Options, 'channel'>) {
  const dispatch = useAppDispatch();
  const artIsBookmarked = useIsBookmarked(article?.uuid);
  const toggleBookmark = () => {
    if (!article) return;
    const change = artIsBookmarked ? forgetArticle(article) : bookmarkArticle({ ...options, article });
    dispatch(change).catch((error) => log.error(`bookmark of article ${article.uuid}: ${error}`));
  };
  return { artIsBookmarked, toggleBookmark };
}
