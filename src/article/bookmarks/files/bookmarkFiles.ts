import { buildBookmarkUri, getBookmarkImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { _buildBookmarkUri, _getBookmarkImageFolder, _getBookmarksFolder, articleFileName } from '@/foundation/paths';
import type { ArticleObject } from '@/foundation/records/article';
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import { documents } from '@/platform/documents';
import { findImageFile } from '../../page/listArticleImages';

const log = applog.extend('bookmarks(actions)');

/** The article that was copied for a bookmark; nothing while there is none that can be read. */
export async function readBookmarkCopy(uuid: string): Promise<ArticleObject | undefined> {
  try {
    const article: unknown = JSON.parse(await documents.readText(_buildBookmarkUri(uuid)));
    return typeof article === 'object' && article !== null ? (article as ArticleObject) : undefined;
  } catch {
    return undefined;
  }
}

async function copy(from: string, to: string): Promise<void> {
  try {
    if (from !== to) await documents.copy(from, to);
  } catch (error) {
    log.warn(`could not copy article/image for bookmark: ${error}`);
  }
}

/** Copies an article and its pictures out of the folder of its edition. What fails is fetched later. */
export async function copyBookmarkFiles({ uuid, fileUri, mediadata }: BookmarkEntry): Promise<void> {
  if (!fileUri) return;
  const file = await buildBookmarkUri(uuid);
  const folder = await getBookmarkImageFolder();
  log.info(`create article bookmark file ${file}`);
  await copy(fileUri, file);
  for (const { url } of mediadata ?? []) {
    const image = findImageFile(folder, url);
    log.info(`create article bookmark image file ${image}`);
    if (image) await copy(url, image);
  }
}

const listImages = (mediadata: { url?: string }[] = [], folder: string): string[] =>
  mediadata.flatMap(({ url }) => (url && findImageFile(folder, url)) || []);

/** Deletes an article's copy and those of its pictures that no other bookmark shows. */
export async function removeBookmarkFiles(uuid: string, others: BookmarkEntry[]): Promise<void> {
  try {
    const file = _buildBookmarkUri(uuid);
    const folder = _getBookmarkImageFolder();
    log.info(`delete article bookmark file ${file}`);
    const article = await readBookmarkCopy(uuid);
    const unused = new Set(listImages(article?.mediadata, folder));
    for (const other of others) {
      if (unused.size === 0) break;
      const media = other.mediadata?.length ? other.mediadata : (await readBookmarkCopy(other.uuid))?.mediadata;
      for (const image of listImages(media, folder)) unused.delete(image);
    }
    for (const image of unused) {
      log.info(`delete article bookmark image file ${image}`);
      await documents.remove(image);
    }
    await documents.remove(file);
  } catch (error) {
    log.warn(`deleteBookmark: ${error}`);
  }
}

type StoredParts = {
  hasArticle: boolean;
  hasAll: boolean;
  /** Where the missing pictures come from, only the server's article tells. */
  needsArticleAnew?: boolean;
};

/** Tells what of a bookmark is on the device. Its file is opened only when its own list of pictures isn't enough. */
export async function findStoredBookmarks(): Promise<(entry: BookmarkEntry) => Promise<StoredParts>> {
  const folder = _getBookmarkImageFolder();
  const images = new Set((await documents.list(folder)).map((name) => folder + name));
  const articles = new Set(await documents.list(_getBookmarksFolder()));
  const isMissing = (picture: { url?: string }) => listImages([picture], folder).some((image) => !images.has(image));
  return async ({ uuid, mediadata }) => {
    if (!articles.has(articleFileName(uuid))) return { hasArticle: false, hasAll: false };
    if (mediadata && !mediadata.some(isMissing)) return { hasArticle: true, hasAll: true };
    // Search hits are saved without a list of their pictures.
    const article = await readBookmarkCopy(uuid);
    const pictures = article?.mediadata?.filter(({ type }) => type === 'image' || type === 'localimage') ?? [];
    const missing = pictures.filter(isMissing);
    return {
      hasArticle: true,
      hasAll: article !== undefined && missing.length === 0,
      needsArticleAnew: missing.some(({ type, source }) => type === 'localimage' && !source),
    };
  };
}
