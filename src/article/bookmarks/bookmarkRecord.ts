import { _buildBookmarkUri, _getBookmarkImageFolder } from '@/foundation/paths';
import type { ArticleRef } from '@/foundation/records/article';
import type { BookmarkEntry } from '@/foundation/records/bookmark';

/** A bookmark as the article reader turns to it; its texts are in its file. */
export type BookmarkRecord = ArticleRef & { fileUri: string; imageFolder: string };

export const toBookmarkRecord = ({ uuid, href, channel, pubday, edition, title }: BookmarkEntry): BookmarkRecord => ({
  uuid,
  href,
  channel,
  pubday,
  edition,
  title,
  // Wherever the entry was made: the folder is that of this device.
  fileUri: _buildBookmarkUri(uuid),
  imageFolder: _getBookmarkImageFolder(),
});
