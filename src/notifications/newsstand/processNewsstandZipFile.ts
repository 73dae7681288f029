import { isArticle, processArticleData } from '@/backends/newsstand/processArticleData';
import { isDescription, readNewsstandArchive } from '@/backends/newsstand/readNewsstandArchive';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import { getEditionPreviewFile } from '@/foundation/paths';
import type { EditionInfo } from '@/foundation/records/edition';
import type { EditionRecord } from '@/foundation/records/page';
import { readArchive } from '@/platform/zip';
import { noteArrivedIssue } from './arrivedIssues';
import type { NewsstandZipOptions } from './planNewsstandZip';
import type { NewsstandPushData } from './readNewsstandPush';
import { isUpToDate, replaceEdition } from './replaceEdition';

const log = applog.extend('newsstandzip');

export type ProcessedNewsstandZip = {
  success: true;
  pubday: string;
  edition: EditionInfo;
  editionObject: EditionRecord;
  /** Shows the edition when the reader is told of it. */
  cover: string;
};

/**
 * Puts the issue of an archive on the device, unless it is there as it is, and leaves a note for the app. Rejects when
 * that fails; nothing temporary is left either way.
 */
export async function processNewsstandZipFile(
  archive: string,
  push: NewsstandPushData,
  options: NewsstandZipOptions,
): Promise<ProcessedNewsstandZip> {
  try {
    const texts = await readArchive(archive, (entry) => isDescription(entry) || isArticle(entry));
    const { edition, record } = await readNewsstandArchive(texts, push.paper, options);
    const { pubday, edition: name } = record;
    const cover = getEditionPreviewFile(pubday, name, edition.previewUuid);
    if (!(await isUpToDate(record))) {
      const articles = await processArticleData(texts);
      await replaceEdition({ archive, articles, cover, record });
    }
    await noteArrivedIssue({ pubday, name, edition });
    addBreadcrumb('newsstand', `newsstand download finished: ${edition.longEdition}/${push.pubday}`);
    return { success: true, pubday, edition, editionObject: record, cover };
  } catch (error) {
    log.error('processing zipped data: ', error);
    throw error;
  }
}
