import { buildArticleUriByPubdayAndUuid, getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import type { ArticleObject } from '@/foundation/records/article';
import { documents } from '@/platform/documents';
import type { AppThunk } from '@/store/types';
import { selectArticleConfig } from '../articleConfig';
import { listArticleImages } from '../page/listArticleImages';
import type { SectionArticleRow } from '../sections/sectionGroup';
import { toggleBookmark } from './changeBookmarks';

const log = applog.extend('SectionItem');

async function readArticle(file: string): Promise<ArticleObject | undefined> {
  try {
    return JSON.parse(await documents.readText(file));
  } catch (error) {
    log.warn(`no article in ${file}: ${error}`);
    return undefined;
  }
}

/** Sets or deletes the bookmark of an article in a table of contents, which may not be on the device yet. */
export const toggleSectionArticle =
  ({ uuid, title, pubday, edition }: SectionArticleRow): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    log.info(`bookmark article  ${title} ${uuid}`);
    try {
      const fileUri = await buildArticleUriByPubdayAndUuid(pubday, edition, uuid);
      const article = await readArticle(fileUri);
      const folder = await getImageFolder(pubday.slice(0, 10), edition);
      const elements = selectArticleConfig(getState())?.elementSettings;
      const mediadata = article ? listArticleImages(article, elements, folder, false) : [];
      await dispatch(toggleBookmark({ fileUri, uuid, title, channel: 'Online', pubday, edition, mediadata }));
    } catch (error) {
      log.error(`doBookmark error: ${error}`);
    }
  };
