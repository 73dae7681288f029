/*
 * Reads the article of a hit from its file on the device and lays the article's texts and picture
 * over the hit. Publication day, edition and uuid lead to the file, and the article settings in
 * the store help to pick the texts. A file that can't be read or parsed gives undefined instead of
 * an error, so a caller can read many hits at once without one of them stopping the rest.
 */
import { selectArticleConfig } from '@/article/articleConfig';
import { elementDataByName } from '@/foundation/elementData';
import { getArticleFile } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import type { ArticleObject } from '@/foundation/records/article';
import type { SearchHit } from '@/foundation/records/search';
import { documents } from '@/platform/documents';
import type { AppThunk } from '@/store/types';

const log = applog.extend('useSearchResult');

/** The hit with the texts and the picture of its article on the device; nothing when the article isn't there. */
export const readStoredHit =
  (hit: SearchHit): AppThunk<Promise<SearchHit | undefined>> =>
  async (_dispatch, getState) => {
    const { pubday, edition, uuid } = hit;
    if (!pubday || !edition) return undefined;
    try {
      const article: ArticleObject | null = JSON.parse(await documents.readText(getArticleFile(pubday, edition, uuid)));
      if (!article) return undefined;
      const settings = selectArticleConfig(getState())?.elementSettings;
      // An empty text counts as missing: the title then falls back to that of the hit, while
      // teaser and author stay unset.
      const textOf = (name: string) => {
        const value = elementDataByName(article, settings, name);
        return typeof value === 'string' && value ? value : undefined;
      };
      const picture = article.mediadata?.find(({ type }) => type === 'localimage')?.url;
      return {
        ...hit,
        pageDocId: undefined,
        title: textOf('title') ?? hit.title,
        teaser: textOf('teaser'),
        author: textOf('author'),
        mediaUrl: picture ?? hit.mediaUrl,
      };
    } catch (error) {
      log.debug(`article ${uuid} isn't on the device: `, error);
      return undefined;
    }
  };
