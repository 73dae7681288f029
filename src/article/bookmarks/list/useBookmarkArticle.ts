/*
 * Supplies the texts and the picture of one bookmark, read from its copy on the device. The copy
 * is read on mounting, again when the id or day changes, and again when `onCopyArrival` names this
 * article. Until a read succeeds, the values come from the record or stay undefined.
 */
import { useEffect, useState } from 'react';
import { buildArticleTitle } from '@/backends/articles/articleTitles';
import { elementDataByName } from '@/foundation/elementData';
import { exists } from '@/foundation/folders/makeFolder';
import { _getBookmarkImageFolder } from '@/foundation/paths';
import type { ArticleObject } from '@/foundation/records/article';
import { useArticleConfig } from '../../articleConfig';
import { listArticleImages } from '../../page/listArticleImages';
import type { BookmarkRecord } from '../bookmarkRecord';
import { readBookmarkCopy } from '../files/bookmarkFiles';
import { onCopyArrival } from '../files/fetchMissingCopies';

type Stored = { article: ArticleObject; mediaUrl: string };

async function readStored(uuid: string): Promise<Stored | undefined> {
  const article = await readBookmarkCopy(uuid);
  if (!article) return undefined;
  // Only the first picture is tried. If its file is missing, `mediaUrl` is empty even when later
  // pictures are stored.
  const [image] = listArticleImages(article, undefined, _getBookmarkImageFolder(), true);
  return { article, mediaUrl: image && (await exists(image.url)) ? image.url : '' };
}

/** What a list shows of a bookmark. Until its article is on the device that is little. */
export function useBookmarkArticle(record: BookmarkRecord) {
  const elements = useArticleConfig()?.elementSettings;
  const [stored, setStored] = useState<Stored>();
  const { uuid, pubday } = record;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the copy has come with the day
  useEffect(() => {
    // A read may end after the row has gone or shows another id; the flag then drops its result.
    let isCurrent = true;
    const read = () =>
      void readStored(uuid).then((found) => {
        if (isCurrent && found) setStored(found);
      });
    // Reading and subscribing happen in the same synchronous run, so no arrival can slip in
    // between.
    read();
    const stop = onCopyArrival((arrived) => {
      if (arrived === uuid) read();
    });
    return () => {
      isCurrent = false;
      stop();
    };
  }, [uuid, pubday]);

  const { article, mediaUrl = '' } = stored ?? {};
  const textOf = (name: string) => {
    // Anything but a string counts as absent, so the title then falls back to the record's.
    const text = article && elementDataByName(article, elements, name);
    return typeof text === 'string' ? text : undefined;
  };
  return {
    uuid,
    edition: record.edition,
    pubday: pubday || article?.pubday,
    title: textOf('title') || record.title,
    shortTitle: article && buildArticleTitle(article, elements),
    kicker: textOf('kicker'),
    teaser: textOf('teaser'),
    text: textOf('story'),
    channel: article?.channel ?? record.channel,
    mediaUrl,
  };
}
