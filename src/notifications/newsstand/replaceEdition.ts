import { importPictures } from '@/download/articles/importPictures';
import { processArticleData } from '@/download/articles/processArticleData';
import { findStoredPages } from '@/download/pages/findStoredPages';
import { createPageStamps } from '@/download/pages/pageStamps';
import { db } from '@/files/downloadDatabase';
import { setEditionExistFile } from '@/files/markers';
import { buildEditionUriByPubdayAndUuid, getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import {
  getArticleFolder,
  getEditionExistsFile,
  getEditionFailuresFile,
  getEditionHideProgressBarFile,
  getEditionPreviewFile,
  getPreviewMediumFolder,
  getPubdayEditionFolder,
  getPubdayPageFolder,
  getPubdayPdfFolder,
} from '@/foundation/paths';
import type { EditionInfo } from '@/foundation/records/edition';
import type { EditionRecord } from '@/foundation/records/page';
import { documents } from '@/platform/documents';

const log = applog.extend('newsstandzip');

/** A reader who opens the edition meanwhile, or after an interruption, finds old files or new ones, never both. */
async function removeOldEdition(pubday: string, edition: string): Promise<void> {
  await documents.remove(getEditionExistsFile(pubday, edition));
  const folders = [getPubdayPdfFolder, getPreviewMediumFolder, getPubdayPageFolder, getArticleFolder];
  const rest = [
    ...folders.map((of) => of(pubday, edition)),
    `${getPubdayEditionFolder(pubday, edition)}image/`,
    `${getPubdayEditionFolder(pubday, edition)}edition/`,
    getEditionHideProgressBarFile(pubday, edition),
    getEditionFailuresFile(pubday, edition),
  ];
  await Promise.all(rest.map((address) => documents.remove(address)));
}

const moveFiles = async (from: string, to: string) =>
  Promise.all((await documents.list(from)).map((name) => documents.move(from + name, to + name)));

/** Marks the edition as complete, if it is: what the archive lacks is fetched when the reader opens it. */
async function noteComplete({ pubday, edition, pages }: EditionRecord): Promise<void> {
  const find = await findStoredPages(pubday, edition);
  const stamps = createPageStamps(pubday);
  const stored = pages.filter((page) => {
    const { hasView, hasPreview } = find(page);
    return hasView && hasPreview;
  });
  for (const page of stored) stamps.add(page);
  await stamps.stored();
  if (stored.length === pages.length) await setEditionExistFile(pubday, edition);
  else log.warn(`the archive lacks files of ${pages.length - stored.length} pages: ${edition}/${pubday}`);
}

/** Puts the files of an unpacked archive into their places and answers where the cover is. */
export async function replaceEdition(
  folder: string,
  { previewUuid }: EditionInfo,
  record: EditionRecord,
  /** Told when nothing stands in the way, and before the first file is written. */
  onBegin: () => void,
): Promise<string> {
  const { pubday, edition, uuid, modified, usePdf } = record;
  const pageFolder = usePdf ? 'pdf' : 'large';
  // Nothing of the old edition goes for an archive that can't take its place.
  for (const name of ['edition.jpg', 'medium', pageFolder]) {
    if (!(await documents.exists(folder + name))) throw new Error(`the archive has no ${name}`);
  }
  const cover = getEditionPreviewFile(pubday, edition, previewUuid);
  await documents.makeFolder(getPubdayEditionFolder(pubday, edition));
  onBegin();
  await removeOldEdition(pubday, edition);

  db.setModified(pubday, uuid, modified).catch((error) => log.warn(`Failed to set modified: ${error}`));
  await documents.write(await buildEditionUriByPubdayAndUuid(pubday, edition, uuid, '.json'), JSON.stringify(record));
  await documents.move(`${folder}edition.jpg`, cover);
  await processArticleData(`${folder}article/`, getArticleFolder(pubday, edition));
  await importPictures(`${folder}image/`, await getImageFolder(pubday, edition));
  await moveFiles(`${folder}medium/`, getPreviewMediumFolder(pubday, edition));
  await moveFiles(`${folder}${pageFolder}/`, getPubdayPdfFolder(pubday, edition));
  await noteComplete(record);
  return cover;
}
