import { buildArticleUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import type { AppThunk } from '@/store/types';
import { listStoredImages } from '../page/listStoredImages';
import type { SectionArticleRow } from '../sections/sectionGroup';
import { toggleBookmark } from './changeBookmarks';

const log = applog.extend('SectionItem');

/** Sets or deletes the bookmark of an article in a table of contents, which may not be on the device yet. */
export const toggleSectionArticle =
  ({ uuid, title, pubday, edition }: SectionArticleRow): AppThunk<Promise<void>> =>
  async (dispatch) => {
    log.info(`bookmark article  ${title} ${uuid}`);
    try {
      const fileUri = await buildArticleUriByPubdayAndUuid(pubday, edition, uuid);
      const mediadata = await dispatch(listStoredImages({ uuid, pubday, edition }));
      await dispatch(toggleBookmark({ fileUri, uuid, title, channel: 'Online', pubday, edition, mediadata }));
    } catch (error) {
      log.error(`doBookmark error: ${error}`);
    }
  };
