import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import { getTempFolder } from '@/foundation/paths';
import type { JsonRecord } from '@/foundation/records/document';
import type { EditionInfo } from '@/foundation/records/edition';
import type { EditionRecord, PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { unzip } from '@/platform/zip';
import { sendNewsstandNotificationWithPreview } from '../local/sendNewsstandNotificationWithPreview';
import type { NewsstandZipOptions } from './planNewsstandZip';
import { readNewsstandArchive } from './readNewsstandArchive';
import type { NewsstandPushData } from './readNewsstandPush';
import { replaceEdition } from './replaceEdition';

const log = applog.extend('newsstandzip');

/** How the store learns of the edition. Without the store there is nobody to tell. */
export type NewsstandZipCallbacks = {
  onCalendarDataAdd?: (value: { pubday: string; edition: EditionInfo }) => void;
  onEditionProcessed?: (pubday: string, name: string, uuid: string, record: EditionRecord) => void;
  onPageTitlesLoad?: (pubday: string, name: string, pages: PageEntry[]) => void;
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

/** The values come from outside: none of them may lead to another folder. */
export const unpackFolderOf = (pubday: string, edition: string): string =>
  `${getTempFolder()}${`${pubday}_${edition}`.replace(/[/\\]/g, '_')}/`;

/** Puts the issue of an archive on the device. Rejects when that fails; nothing temporary is left either way. */
export async function processNewsstandZipFile(
  archive: string,
  push: NewsstandPushData,
  options: NewsstandZipOptions,
  callbacks: NewsstandZipCallbacks = {},
): Promise<ProcessedNewsstandZip> {
  const { zipEdition, notificationConfig } = options;
  const folder = unpackFolderOf(push.pubday, zipEdition.name);
  try {
    const { skipped } = await unzip(archive, folder);
    if (skipped.length > 0) log.warn(`entries outside of the archive's folder skipped: ${skipped.join(', ')}`);
    const { edition, record } = await readNewsstandArchive(folder, push.paper, options);
    const { pubday, edition: name, uuid, pages } = record;
    const cover = await replaceEdition(folder, edition, record, () =>
      callbacks.onCalendarDataAdd?.({ pubday, edition }),
    );
    callbacks.onEditionProcessed?.(pubday, name, uuid, record);
    callbacks.onPageTitlesLoad?.(pubday, name, pages);

    const { longEdition = '' } = edition;
    const announced = sendNewsstandNotificationWithPreview(cover, notificationConfig, longEdition, log);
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
  } finally {
    await documents.remove(folder).catch((error) => log.warn(`could not delete folder ${folder}: ${error}`));
  }
}
