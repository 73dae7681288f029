import { useIsBookmarked } from '@/config/accessors/isBookmarked';
import { buildArticleUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { NO_EDITION } from '@/foundation/paths';
import type { ArticleRef } from '@/foundation/records/article';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { deleteBookmark, setBookmark } from '../bookmarks/changeBookmarks';
import type { ArticleImageEntry } from '../page/listArticleImages';
import { listStoredImages } from '../page/listStoredImages';

const log = applog.extend('useArticleBookmark');

type Options = {
  article: ArticleRef | undefined;
  channel: string;
  pubday: string | undefined;
  /** Name of the edition that is read. */
  edition: string | undefined;
  images: ArticleImageEntry[] | undefined;
};

/** Articles from messages and links have no day; they lie under the one that they got when they were stored. */
export const bookmarkArticle =
  ({ article, channel, images, ...reader }: Options & { article: ArticleRef }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { uuid, href, title } = article;
    const ownDay = article.pubday || reader.pubday;
    const pubday = ownDay || getState().contentData.articlelist[uuid]?.pubday;
    const edition = article.edition || (ownDay ? reader.edition : undefined);
    const folder = (ownDay && edition) || NO_EDITION;
    const fileUri = pubday && (await buildArticleUriByPubdayAndUuid(pubday, folder, uuid));
    // Those that are still on their way are fetched for the bookmark.
    const mediadata = images?.length ? images : await dispatch(listStoredImages({ article, pubday, edition: folder }));
    await dispatch(setBookmark({ uuid, href, title, pubday, channel, edition, fileUri, mediadata }));
  };

/** The bookmark of the article on show. */
export function useArticleBookmark(options: Options) {
  const dispatch = useAppDispatch();
  const { article } = options;
  const artIsBookmarked = useIsBookmarked(article?.uuid);
  const toggleBookmark = () => {
    if (!article) return;
    const change = artIsBookmarked ? deleteBookmark(article.uuid) : bookmarkArticle({ ...options, article });
    dispatch(change).catch((error) => log.error(`bookmark of article ${article.uuid}: ${error}`));
  };
  return { artIsBookmarked, toggleBookmark };
}
