import type { Logger } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import {
  buildPageUriByPageFolder,
  getPdfPathWithId,
  getPreviewMediumFolder,
  getPreviewMediumFromPathWithId,
  getPubdayEditionFolder,
  getPubdayPageFolder,
} from '@/foundation/paths';
import type { PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';

export type FileToDelete = { label: string; path: () => string };

/** A file that can't be deleted, or whose name leads elsewhere, doesn't keep the others. */
export async function deleteFiles(files: FileToDelete[], log: Logger): Promise<void> {
  const remove = async ({ label, path }: FileToDelete) => {
    try {
      await documents.remove(path());
    } catch (error) {
      log.error(`${label} not deleted: `, error);
    }
  };
  await Promise.all(files.map(remove));
}

/** View file, preview and titles of a page, and the picture out of which its ads are cut. */
export const filesOfPage = (
  pubday: string,
  edition: string,
  { id, page, typeUrl, typePreview = 'jpg' }: PageEntry,
): FileToDelete[] => [
  { label: `page ${page} pdf`, path: () => getPdfPathWithId(pubday, edition, id, typeUrl) },
  {
    label: `page ${page} preview`,
    path: () => getPreviewMediumFromPathWithId(getPreviewMediumFolder(pubday, edition), id, typePreview),
  },
  {
    label: `page ${page} title file`,
    path: () => buildPageUriByPageFolder(getPubdayPageFolder(pubday, edition), id, '.json'),
  },
  {
    label: `page ${page} ad picture`,
    path: () => `${getPubdayEditionFolder(pubday, edition)}ads/${pathSegment(`${id}.jpg`)}`,
  },
];
