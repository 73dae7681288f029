import { pictureName } from '@/backends/newsstand/pictures';
import { type ArticleText, storeArticles } from '@/backends/newsstand/processArticleData';
import { findStoredPages } from '@/download/pages/findStoredPages';
import { createPageStamps } from '@/download/pages/pageStamps';
import { db } from '@/files/downloadDatabase';
import { setEditionExistFile } from '@/files/markers';
import { buildEditionUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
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
import { unzip } from '@/platform/zip';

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

type NewIssue = { archive: string; articles: ArticleText[]; edition: EditionInfo; record: EditionRecord };

/** Puts the files of an archive into their places and answers where the cover is. */
export async function replaceEdition(
  { archive, articles, edition: { previewUuid }, record }: NewIssue,
  /** Told when nothing stands in the way, and before the first file is written. */
  onBegin: () => void,
): Promise<string> {
  const { pubday, edition, uuid, modified, usePdf } = record;
  const folder = getPubdayEditionFolder(pubday, edition);
  const cover = getEditionPreviewFile(pubday, edition, previewUuid);
  const places = Object.entries({
    'edition.jpg': cover,
    'medium/': getPreviewMediumFolder(pubday, edition),
    [usePdf ? 'pdf/' : 'large/']: getPubdayPdfFolder(pubday, edition),
  }).map(([from, to]) => ({ from, to: to.slice(folder.length) }));
  const rename = (entry: string) => {
    const place = places.find(({ from }) => entry.startsWith(from));
    if (place) return place.to + entry.slice(place.from.length);
    const picture = pictureName(entry);
    return picture && `image/${picture}`;
  };
  const prepare = async (paths: string[]) => {
    // Nothing of the old edition goes for an archive that can't take its place.
    const missing = places.find(({ to }) => !paths.some((path) => path.startsWith(to)));
    if (missing) throw new Error(`the archive has no ${missing.from}`);
    await documents.makeFolder(folder);
    onBegin();
    await removeOldEdition(pubday, edition);

    db.setModified(pubday, uuid, modified).catch((error) => log.warn(`Failed to set modified: ${error}`));
    await documents.write(await buildEditionUriByPubdayAndUuid(pubday, edition, uuid, '.json'), JSON.stringify(record));
    await storeArticles(articles, getArticleFolder(pubday, edition));
  };
  const { skipped } = await unzip(archive, folder, { rename, prepare });
  if (skipped.length > 0) log.warn(`entries that lead outside of their folder skipped: ${skipped.join(', ')}`);
  await noteComplete(record);
  return cover;
}
