import { isArticle, processArticleData } from '@/backends/newsstand/processArticleData';
import { isDescription, readNewsstandArchive } from '@/backends/newsstand/readNewsstandArchive';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import type { JsonRecord } from '@/foundation/records/document';
import type { EditionInfo } from '@/foundation/records/edition';
import type { EditionRecord, PageEntry } from '@/foundation/records/page';
import { readArchive } from '@/platform/zip';
import { sendNewsstandNotificationWithPreview } from '../local/sendNewsstandNotificationWithPreview';
import type { NewsstandZipOptions } from './planNewsstandZip';
import type { NewsstandPushData } from './readNewsstandPush';
import { replaceEdition } from './replaceEdition';

const log = applog.extend('newsstandzip');

/** How the store learns of the edition. Without the store there is nobody to tell. */
export type NewsstandZipCallbacks = {
  onCalendarDataAdd?: (value: { pubday: string; edition: EditionInfo }) => void;
  onEditionProcessed?: (pubday: string, name: string, uuid: string, record: EditionRecord) => void;
  onPageTitlesLoad?: (pubday: string, name: string, pages: PageEntry[]) => void;
  /** Whoever wants the same issue meanwhile waits for the end of this, too. */
  onArrival?: (issue: ProcessedNewsstandZip) => Promise<void>;
  onTrackScreen?: (event: { screenName: string; screenTitle: string; data: JsonRecord }) => void;
};

export type ProcessedNewsstandZip = {
  success: true;
  pubday: string;
  edition: EditionInfo;
  editionObject: EditionRecord;
  /** Settles when the reader has been told. */
  announced: Promise<void>;
};

/** Puts the issue of an archive on the device. Rejects when that fails; nothing temporary is left either way. */
export async function processNewsstandZipFile(
  archive: string,
  push: NewsstandPushData,
  options: NewsstandZipOptions,
  callbacks: NewsstandZipCallbacks = {},
): Promise<ProcessedNewsstandZip> {
  try {
    const texts = await readArchive(archive, (entry) => isDescription(entry) || isArticle(entry));
    const { edition, record } = await readNewsstandArchive(texts, push.paper, options);
    const articles = await processArticleData(texts);
    const { pubday, edition: name, uuid, pages } = record;
    const cover = await replaceEdition({ archive, articles, edition, record }, () =>
      callbacks.onCalendarDataAdd?.({ pubday, edition }),
    );
    callbacks.onEditionProcessed?.(pubday, name, uuid, record);
    callbacks.onPageTitlesLoad?.(pubday, name, pages);

    const { longEdition = '' } = edition;
    const announced = sendNewsstandNotificationWithPreview(cover, options.notificationConfig, longEdition, log);
    callbacks.onTrackScreen?.({
      screenName: 'NewsStand',
      screenTitle: `NewsStand | ${longEdition || '-'} | ${push.pubday}`,
      data: { newsstand: { edition: longEdition, pubday: push.pubday, tenant: push.tenant, paper: push.paper } },
    });
    addBreadcrumb('newsstand', `newsstand download finished: ${longEdition}/${push.pubday}`);
    return { success: true, pubday, edition, editionObject: record, announced };
  } catch (error) {
    log.error('processing zipped data: ', error);
    throw error;
  }
}
