import { pictureName } from '@/backends/newsstand/pictures';
import { type ArticleText, storeArticles } from '@/backends/newsstand/processArticleData';
import { findStoredPages } from '@/download/pages/findStoredPages';
import { createPageStamps } from '@/download/pages/pageStamps';
import { db } from '@/files/downloadDatabase';
import { findStamp } from '@/files/findStamp';
import { setEditionExistFile } from '@/files/markers';
import { buildEditionUriByPubdayAndUuid } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import {
  getArticleFolder,
  getEditionExistsFile,
  getEditionFailuresFile,
  getEditionHideProgressBarFile,
  getPreviewMediumFolder,
  getPubdayEditionFolder,
  getPubdayPageFolder,
  getPubdayPdfFolder,
} from '@/foundation/paths';
import type { EditionRecord } from '@/foundation/records/page';
import { documents } from '@/platform/documents';
import { unzip } from '@/platform/zip';

const log = applog.extend('newsstandzip');

const recordFileOf = ({ pubday, edition, uuid }: EditionRecord) =>
  buildEditionUriByPubdayAndUuid(pubday, edition, uuid, '.json');

/** The page list that the device has of the edition. There may be none. */
async function readStored(record: EditionRecord): Promise<Partial<EditionRecord>> {
  try {
    return JSON.parse(await documents.readText(await recordFileOf(record)));
  } catch {
    return {};
  }
}

/** Whether the device has all of the edition, and as it is now. */
export async function isUpToDate(record: EditionRecord): Promise<boolean> {
  const { pubday, edition, uuid, modified, usePdf } = record;
  if (!modified || !(await documents.exists(getEditionExistsFile(pubday, edition)))) return false;
  // Also when it came page by page: such a page list has its stamp elsewhere.
  return (await findStamp(pubday, uuid)) === modified && (await readStored(record)).usePdf === usePdf;
}

/** Removes what the edition had before, and no longer has. */
async function removeRest({ pubday, edition }: EditionRecord, files: Set<string>): Promise<void> {
  const folder = getPubdayEditionFolder(pubday, edition);
  const folders = [
    getPubdayPdfFolder(pubday, edition),
    getPreviewMediumFolder(pubday, edition),
    getArticleFolder(pubday, edition),
    `${folder}image/`,
    `${folder}edition/`,
  ];
  const stored = await Promise.all(
    folders.map(async (address) => (await documents.list(address)).map((name) => address + name)),
  );
  const old = stored.flat().filter((file) => !files.has(file));
  // Titles are taken from the articles again.
  const rest = [...old, getPubdayPageFolder(pubday, edition), getEditionFailuresFile(pubday, edition)];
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

type NewIssue = { archive: string; articles: ArticleText[]; cover: string; record: EditionRecord };

/**
 * Puts the files of an archive into their places. The edition may be open meanwhile, so each takes that of the old one,
 * and what is left over goes at the end. The system may stop the app at any moment: until everything is there, the
 * edition doesn't count as complete, and is known by its old page list.
 */
export async function replaceEdition({ archive, articles, cover, record }: NewIssue): Promise<void> {
  const { pubday, edition, uuid, modified, usePdf } = record;
  const folder = getPubdayEditionFolder(pubday, edition);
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
    await documents.remove(getEditionExistsFile(pubday, edition));
    await documents.remove(getEditionHideProgressBarFile(pubday, edition));
    await storeArticles(articles, getArticleFolder(pubday, edition));
  };
  const { written, skipped } = await unzip(archive, folder, { rename, prepare });
  if (skipped.length > 0) log.warn(`entries that lead outside of their folder skipped: ${skipped.join(', ')}`);

  const recordFile = await recordFileOf(record);
  // The archive doesn't tell what is bound into the edition.
  const { inlays } = await readStored(record);
  await documents.write(recordFile, JSON.stringify({ ...record, inlays }));
  await db.setModified(pubday, uuid, modified).catch((error) => log.warn(`Failed to set modified: ${error}`));
  const articleFiles = articles.map(({ fileName }) => getArticleFolder(pubday, edition) + fileName);
  await removeRest(record, new Set([recordFile, ...articleFiles, ...written.map((path) => folder + path)]));
  await noteComplete(record);
}
