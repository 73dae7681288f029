import { getAdsFolder } from '@/foundation/folders/filePaths';
import { pathSegment } from '@/foundation/pathSegment';
import type { FileId } from '@/foundation/paths';
import { documents } from '@/platform/documents';

/** The picture of a page from which its ads are cut out; it may not be there yet. */
export async function localAdFile(pubday: string, edition: string, id: FileId) {
  const address = (await getAdsFolder(pubday, edition)) + pathSegment(`${id}.jpg`);
  return { address, info: await documents.info(address) };
}
