import { useIsBookmarked } from '@/config/accessors/isBookmarked';

type ArticleBookmark = {
  artIsBookmarked: boolean;
  /** Saves or forgets the article; absent where the app can't, and then there is no button for it. */
  toggleBookmark?: () => void;
};

/** The bookmark of the article on show. */
export const useArticleBookmark = (uuid: string | undefined): ArticleBookmark => ({
  artIsBookmarked: useIsBookmarked(uuid),
});
