import { useEffect, useState } from 'react';
import { buildArticleTitle } from '@/backends/articles/articleTitles';
import { applog } from '@/foundation/log/applog';
import type { ArticleRef } from '@/foundation/records/article';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { selectArticleConfig } from '../articleConfig';
import { readArticleFile } from '../page/loadArticle';

const log = applog.extend('ArticleScreen');

type Options = {
  list: ArticleRef[];
  index: number;
  pubday: string | undefined;
  edition: string | undefined;
  /** Nobody shows the titles otherwise. */
  isEnabled: boolean;
};

const loadArticleTitle =
  (
    article: ArticleRef,
    pubday: string | undefined,
    edition: string | undefined,
  ): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const record = await dispatch(readArticleFile({ article, pubday: article.pubday || pubday, edition }));
    if (!record) log.warn(`no title for article ${article.uuid}`);
    return record && buildArticleTitle(record, selectArticleConfig(getState())?.elementSettings);
  };

/** The titles of the articles before and after the one on show, as far as they are known; nothing when neither is. */
export function useNeighbourTitles({ list, index, pubday, edition, isEnabled }: Options) {
  const dispatch = useAppDispatch();
  const [loaded, setLoaded] = useState<Record<string, string>>({});
  const neighbours = [list[index - 1], list[index + 1]];
  const missing = isEnabled
    ? neighbours.find((entry) => entry && !entry.title && loaded[entry.uuid] === undefined)
    : undefined;

  useEffect(() => {
    if (!missing) return;
    const load = loadArticleTitle(missing, pubday, missing.edition ?? edition);
    void dispatch(load).then((title = '') => setLoaded((titles) => ({ ...titles, [missing.uuid]: title })));
  }, [dispatch, missing, pubday, edition]);

  const titleOf = (entry: ArticleRef | undefined) => entry && (entry.title || loaded[entry.uuid]);
  const [previous, next] = neighbours.map(titleOf);
  return isEnabled && (previous || next) ? { previous, next } : undefined;
}
