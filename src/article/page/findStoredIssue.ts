/*
 * Searches the day folders on the device for an article's file and turns the folder found back
 * into an edition's name.
 */
import { hasArticleId } from '@/backends/articles/fetchArticle';
import { getArticleFile } from '@/foundation/folders/filePaths';
import { getPubdayBaseFolder, NO_EDITION } from '@/foundation/paths';
import type { ArticleRef } from '@/foundation/records/article';
import { replaceUmlautsAndSpaces } from '@/foundation/umlauts';
import { documents } from '@/platform/documents';
import type { AppThunk } from '@/store/types';

type StoredIssue = { pubday: string; edition?: string };

async function findInDay(pubday: string, uuid: string): Promise<{ pubday: string; folder: string }[]> {
  const folders = await documents.list(getPubdayBaseFolder() + pubday);
  // `Promise.all` keeps the order of `folders`, so each answer can be matched by its index.
  const isThere = await Promise.all(folders.map((folder) => documents.exists(getArticleFile(pubday, folder, uuid))));
  return folders.filter((_folder, index) => isThere[index]).map((folder) => ({ pubday, folder }));
}

/**
 * The newest issue on the device that has the article. The folder of articles that came by themselves, and so belong to none,
 * is the last choice.
 */
export const findStoredIssue =
  (article: ArticleRef): AppThunk<Promise<StoredIssue | undefined>> =>
  async (_dispatch, getState) => {
    if (!hasArticleId(article)) return undefined;
    // Newest first, provided that the listing is ascending; the parallel search below keeps this
    // order.
    const days = (await documents.list(getPubdayBaseFolder())).reverse();
    const places = (await Promise.all(days.map((day) => findInDay(day, article.uuid)))).flat();
    // An older issue with an edition wins over a newer day without one.
    const place = places.find(({ folder }) => folder !== NO_EDITION) ?? places[0];
    if (!place) return undefined;
    const { pubday, folder } = place;
    // The missing `edition` tells `loadArticle` that a newer text may exist on the server.
    if (folder === NO_EDITION) return { pubday };
    const { editions } = getState().paperConfig;
    // Folder names have their umlauts replaced, so `Suedstadt` has to be compared with the
    // converted `Südstadt`. A folder that no configured edition matches serves as the name itself.
    return { pubday, edition: editions.find(({ name }) => replaceUmlautsAndSpaces(name) === folder)?.name ?? folder };
  };
