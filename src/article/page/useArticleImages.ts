import { useEffect, useEffectEvent, useState } from 'react';
import { fetchArticleImages } from '@/backends/articles/fetchArticleImages';
import type { ElementSetting } from '@/foundation/elementData';
import { exists } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import type { ArticleObject } from '@/foundation/records/article';
import { documents } from '@/platform/documents';
import { measureImage } from '@/platform/imageSize';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { type ArticleImageEntry, listArticleImages } from './listArticleImages';
import { type ArticlePlace, findImageFolder } from './loadArticle';

const log = applog.extend('ArticleView');

export type ArticleImages = {
  imageList: ArticleImageEntry[];
  /** Width divided by height of the first one; unset when there is none. */
  ratio?: number;
};

type Options = ArticlePlace & { articleData: ArticleObject; elements: ElementSetting[] | undefined; online: boolean };

const withoutImages: ArticleImages = { imageList: [] };

/** The pictures that go with an article. It is shown without them when the first one can't be had. */
const prepareImages =
  ({ articleData, elements, online, ...place }: Options): AppThunk<Promise<ArticleImages>> =>
  async (dispatch) => {
    const { uuid, imageFolder } = place.article;
    const folder = await dispatch(findImageFolder(place));
    if (!folder) return withoutImages;
    const imageList = listArticleImages(articleData, elements, folder, imageFolder !== undefined);
    const [first] = imageList;
    if (!first) return withoutImages;
    if (online && !(await exists(first.url))) {
      await dispatch(fetchArticleImages(folder, uuid, articleData, false, online));
    }
    if (!(await exists(first.url))) {
      log.error(`article ${uuid} is shown without its picture ${first.url}`);
      return withoutImages;
    }
    try {
      const { width, height } = await measureImage(documents.toUrl(first.url));
      return { imageList, ratio: height ? width / height : 1 };
    } catch (error) {
      log.error('Image.getSize: ', error);
      return withoutImages;
    }
  };

/** The pictures of an article; unset until it is known whether there are any. */
export function useArticleImages(
  place: ArticlePlace,
  articleData: ArticleObject | undefined,
  elements: ElementSetting[] | undefined,
): ArticleImages | undefined {
  const { article, pubday, edition } = place;
  const dispatch = useAppDispatch();
  const network = useNetInfo();
  const [images, setImages] = useState<{ of: ArticleObject; found: ArticleImages }>();
  const isOnline = useEffectEvent(() => network?.isInternetReachable === true);

  useEffect(() => {
    if (!articleData) return;
    let isCurrent = true;
    const options = { article, pubday, edition, articleData, elements, online: isOnline() };
    void dispatch(prepareImages(options)).then((found) => {
      if (isCurrent) setImages({ of: articleData, found });
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, article, pubday, edition, articleData, elements]);

  return images && images.of === articleData ? images.found : undefined;
}
