/*
 * Lists the view and preview folders of an edition once and returns a function that answers for
 * each page from that snapshot, without touching the disk again. Files that arrive later are not
 * seen until it is called anew.
 */
import {
  getPdfPathWithId,
  getPreviewMediumFolder,
  getPreviewMediumFromPathWithId,
  getPubdayPdfFolder,
} from '@/foundation/paths';
import type { PageEntry } from '@/foundation/records/page';
import { documents } from '@/platform/documents';

export type StoredPage = { hasView: boolean; hasPreview: boolean };

/** Looks up which page files of an edition are on the device, be they placeholders. */
export async function findStoredPages(pubday: string, edition: string): Promise<(page: PageEntry) => StoredPage> {
  const folders = [getPubdayPdfFolder(pubday, edition), getPreviewMediumFolder(pubday, edition)];
  const list = async (folder: string) => (await documents.list(folder)).map((name) => folder + name);
  // One set serves both folders, since its entries are full paths. If either listing fails, the
  // whole call rejects.
  const files = new Set((await Promise.all(folders.map(list))).flat());
  const hasFile = (path: () => string) => {
    try {
      return files.has(path());
    } catch {
      return false; // an id that names no file
    }
  };
  // The default 'jpg' has to match the one in loadPage, or stored previews would not be found.
  return ({ id, typeUrl, typePreview = 'jpg' }) => ({
    hasView: hasFile(() => getPdfPathWithId(pubday, edition, id, typeUrl)),
    hasPreview: hasFile(() => getPreviewMediumFromPathWithId(getPreviewMediumFolder(pubday, edition), id, typePreview)),
  });
}
