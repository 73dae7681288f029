import { applog } from '@/foundation/log/applog';
import type { NetworkStatus } from '@/foundation/records/network';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import type { AppNavigation } from '@/navigation/routes';
import type { AppThunk } from '@/store/types';
import type { ReadingEdition } from '../readingEdition';

const log = applog.extend('openClickedElement');

export type ClickedElement = {
  box: PageBox;
  /** The page that the box belongs to. */
  page: PageEntry;
  /** All boxes in view, with their links; those of a right page lie beside the left one. */
  boxes: PageBox[];
  /** The mark of a link was tapped. */
  openWebview: boolean;
  readingEdition: ReadingEdition;
  network: NetworkStatus | undefined;
};

/** Follows a tap on an area of a page. */
export const openClickedElement =
  ({ box, readingEdition }: ClickedElement, navigation: AppNavigation): AppThunk<Promise<void>> =>
  async () => {
    const { editionInfo, pages } = readingEdition;
    if (box.type === 'AR' && box.uuid && !box.mediaUrl) {
      log.info(`openClickedElement, uuid=${JSON.stringify(box.uuid)}`);
      navigation.navigate('ArticleScreen', {
        editionInfo,
        pages,
        article: box,
        uuid: box.uuid,
        channel: 'Online',
        pubday: editionInfo.publicationDay,
        title: '',
        isEpaperArticle: true,
      });
      return;
    }
    log.warn(`unknown box found: ${JSON.stringify(box)}`);
  };
