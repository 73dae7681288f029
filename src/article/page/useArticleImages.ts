import { useEffect, useRef, useState } from 'react';
import { canBeFetched, fetchArticleImages } from '@/backends/articles/fetchArticleImages';
import { addressOf } from '@/files/arrivals';
import type { ElementSetting } from '@/foundation/elementData';
import { exists } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import type { ArticleMedia, ArticleObject, ArticleRef } from '@/foundation/records/article';
import { measureImage } from '@/platform/imageSize';
import { pause } from '@/platform/turns';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { type ArticleImageEntry, findMediaFile, listArticleImages } from './listArticleImages';
import { findImageFolder } from './loadArticle';

const log = applog.extend('ArticleView');

export type ArticleImages = {
  imageList: ArticleImageEntry[];
  /** Width divided by height of the first one; unset when there is none. */
  ratio?: number;
  /** The first one has its place, and is still to come. */
  isAwaited?: boolean;
};

type Options = {
  article: ArticleRef;
  articleData: ArticleObject;
  elements: ElementSetting[] | undefined;
  online: boolean;
  /** Pictures that are there are fetched anew. */
  force: boolean;
};

const withoutImages: ArticleImages = { imageList: [] };

/** Milliseconds that the words wait for the first picture. */
const PATIENCE = 2000;
/** Of the place that a picture gets before its size is known. */
const USUAL_RATIO = 1.5;

/** Has the pictures that go with an article fetched, and waits for the first one, which stands between the words. */
const prepareImages =
  ({ article, articleData, elements, online, force }: Options): AppThunk<Promise<ArticleImages>> =>
  async (dispatch) => {
    const { uuid, imageFolder } = article;
    const hasOwnFolder = imageFolder !== undefined;
    const folder = await findImageFolder(article);
    if (!folder) return withoutImages;
    const imageList = listArticleImages(articleData, elements, folder, hasOwnFolder);
    const [first] = imageList;
    if (!first) return withoutImages;

    const { mediadata = [], pubday } = articleData;
    const isFirst = (item: ArticleMedia) => findMediaFile(item, folder, hasOwnFolder) === first.url;
    const fetchThose = (media: ArticleMedia[]) =>
      dispatch(fetchArticleImages(folder, uuid, { pubday, mediadata: media }, force, online));
    let isAwaited = mediadata.some((item) => isFirst(item) && canBeFetched(item));
    if (online) {
      const arrival = fetchThose(mediadata.filter(isFirst)).then(() => false);
      isAwaited = await Promise.race([arrival, pause(PATIENCE).then(() => isAwaited)]);
      void fetchThose(mediadata.filter((item) => !isFirst(item)));
    }
    if (!(await exists(first.url))) {
      if (isAwaited) return { imageList, ratio: USUAL_RATIO, isAwaited };
      log.error(`article ${uuid} is shown without its picture ${first.url}`);
      return withoutImages;
    }
    try {
      const { width, height } = await measureImage(addressOf(first.url));
      return { imageList, ratio: height ? width / height : 1 };
    } catch (error) {
      log.error('Image.getSize: ', error);
      return withoutImages;
    }
  };

/**
 * Fetches what is missing when the network is back. A download that had lost it may still hang, and would take this one
 * along when it gives up: so there is a second try.
 */
const fetchMissingImages =
  ({ article, articleData }: Options): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const folder = await findImageFolder(article);
    for (let attempt = 0; folder && attempt < 2; attempt++) {
      await dispatch(fetchArticleImages(folder, article.uuid, articleData, false, true));
    }
  };

/**
 * The pictures of an article; unset until it is known whether there are any. Those that are missing come when there is a
 * network, but don't move words that are being read.
 */
export function useArticleImages(
  article: ArticleRef,
  articleData: ArticleObject | undefined,
  isRenewed: boolean | undefined,
  elements: ElementSetting[] | undefined,
): ArticleImages | undefined {
  const dispatch = useAppDispatch();
  const online = useNetInfo()?.isInternetReachable === true;
  const [images, setImages] = useState<{ of: ArticleObject; found: ArticleImages }>();
  /** Its layout is settled. Inside `memo`, an effect event would keep the values of the first render until React 19.3. */
  const laidOut = useRef<ArticleObject>(undefined);

  useEffect(() => {
    if (!articleData) return;
    const options = { article, articleData, elements, online, force: isRenewed === true };
    if (laidOut.current === articleData) {
      if (online) void dispatch(fetchMissingImages(options));
      return;
    }
    let isCurrent = true;
    void dispatch(prepareImages(options)).then((found) => {
      if (!isCurrent) return;
      laidOut.current = articleData;
      setImages({ of: articleData, found });
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, article, articleData, isRenewed, elements, online]);

  return images && images.of === articleData ? images.found : undefined;
}
