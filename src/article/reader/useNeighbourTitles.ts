import { useEffect, useEffectEvent, useState } from 'react';
import { buildArticleTitle } from '@/backends/articles/articleTitles';
import { applog } from '@/foundation/log/applog';
import type { ArticleRef } from '@/foundation/records/article';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { selectArticleConfig } from '../articleConfig';
import { readArticleFile } from '../page/loadArticle';

const log = applog.extend('ArticleScreen');

type Options = {
  list: ArticleRef[];
  index: number;
  /** Nobody shows the titles otherwise. */
  isEnabled: boolean;
};

const loadArticleTitle =
  (article: ArticleRef): AppThunk<Promise<string | undefined>> =>
  async (_dispatch, getState) => {
    const record = await readArticleFile(article);
    if (!record) log.warn(`no title for article ${article.uuid}`);
    return record && buildArticleTitle(record, selectArticleConfig(getState())?.elementSettings);
  };

/** Reads the title from the article's file, again when the article has been drawn ahead and stored. */
function useLoadedTitle(article: ArticleRef | undefined, add: (uuid: string, title: string) => void): void {
  const dispatch = useAppDispatch();
  const isStored = useAppSelector(({ contentData }) => article && contentData.articlelist[article.uuid]?.articleLoaded);
  const found = useEffectEvent(add);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a file that has just been written can be read
  useEffect(() => {
    if (!article) return;
    void dispatch(loadArticleTitle(article)).then((title) => {
      if (title) found(article.uuid, title);
    });
  }, [dispatch, article, isStored]);
}

/** The titles of the articles before and after the one on show, as far as they are known; nothing when neither is. */
export function useNeighbourTitles({ list, index, isEnabled }: Options) {
  const [loaded, setLoaded] = useState<Record<string, string>>({});
  const add = (uuid: string, title: string) => setLoaded((titles) => ({ ...titles, [uuid]: title }));
  const titleOf = (entry: ArticleRef | undefined) => entry && (entry.title || loaded[entry.uuid]);
  const titles = { previous: titleOf(list[index - 1]), next: titleOf(list[index + 1]) };

  const missing = (entry: ArticleRef | undefined, title: string | undefined) =>
    isEnabled && !title ? entry : undefined;
  useLoadedTitle(missing(list[index - 1], titles.previous), add);
  useLoadedTitle(missing(list[index + 1], titles.next), add);
  return isEnabled && (titles.previous || titles.next) ? titles : undefined;
}
