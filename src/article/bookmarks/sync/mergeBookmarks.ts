import { hasArticleId } from '@/backends/articles/fetchArticle';
import { isObject } from '@/foundation/deepMerge';
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import type { BookmarkChanges } from '@/store/slices/bookmarks';

/** The entries of the server's text, each article once. `isPruned` when some were none. Throws when it holds no list. */
export function readServerList(content: unknown): { entries: BookmarkEntry[]; isPruned: boolean } {
  const list: unknown = content ? JSON.parse(String(content)) : [];
  if (!Array.isArray(list)) throw new Error('the content is no list');
  const entries = new Map<string, BookmarkEntry>();
  for (const entry of list) {
    // Other apps write ids that are numbers as such.
    const uuid = isObject(entry) && ['string', 'number'].includes(typeof entry.uuid) ? String(entry.uuid) : '';
    if (hasArticleId({ uuid }) && !entries.has(uuid)) entries.set(uuid, { ...entry, uuid });
  }
  return { entries: [...entries.values()], isPruned: entries.size < list.length };
}

/** The server's list with what this device has added and deleted since both last agreed. */
export function mergeBookmarks(listed: BookmarkEntry[], local: BookmarkEntry[], changes: BookmarkChanges) {
  const onServer = new Set(listed.map(({ uuid }) => uuid));
  const added = local.filter(({ uuid }) => changes[uuid] === 'added' && !onServer.has(uuid));
  const kept = listed.filter(({ uuid }) => changes[uuid] !== 'deleted');
  const deleted = listed.filter(({ uuid }) => changes[uuid] === 'deleted');
  const unsentChanges: BookmarkChanges = Object.fromEntries([
    ...added.map(({ uuid }) => [uuid, 'added']),
    ...deleted.map(({ uuid }) => [uuid, 'deleted']),
  ]);
  return { content: [...added, ...kept], unsentChanges };
}
