import { imageUrlWithExtension } from '@/backends/articles/imageUrlWithExtension';
import { type ElementSetting, elementDataByName } from '@/foundation/elementData';
import { pathSegment } from '@/foundation/pathSegment';
import { getFilenameByUrl } from '@/foundation/paths';
import type { ArticleMedia, ArticleObject } from '@/foundation/records/article';

/** A picture of an article; `url` is its file on the device. */
export type ArticleImageEntry = { url: string; subtitle?: string; uuid?: string };

/** Pictures are stored under the last part of their address. */
export function findImageFile(folder: string, url: string): string | undefined {
  try {
    return folder + pathSegment(imageUrlWithExtension(getFilenameByUrl(url)));
  } catch {
    return undefined;
  }
}

/** Only pictures in a folder of the article's own, as of a bookmark, were moved. */
export function findMediaFile({ type, url }: ArticleMedia, folder: string, hasOwnFolder: boolean): string | undefined {
  if (!url) return undefined;
  if (type === 'image') return findImageFile(folder, url);
  if (type !== 'localimage') return undefined;
  return hasOwnFolder ? findImageFile(folder, url) : url;
}

/** The pictures of an article in their order. */
export const listArticleImages = (
  { mediadata = [] }: ArticleObject,
  elements: ElementSetting[] | undefined,
  folder: string,
  hasOwnFolder: boolean,
): ArticleImageEntry[] =>
  mediadata.flatMap((item) => {
    const url = findMediaFile(item, folder, hasOwnFolder);
    if (!url) return [];
    const mapped = elementDataByName(item, elements, 'subtitle');
    const caption = item.type === 'localimage' ? (item.caption ?? mapped) : mapped;
    return [
      {
        url,
        subtitle: typeof caption === 'string' ? caption : undefined,
        uuid: item.uid === undefined ? undefined : String(item.uid),
      },
    ];
  });
