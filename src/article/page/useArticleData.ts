import { useEffect, useState } from 'react';
import { applog } from '@/foundation/log/applog';
import type { ArticleRef } from '@/foundation/records/article';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { type LoadedArticle, loadArticle } from './loadArticle';

const log = applog.extend('ArticleView');

type Options = {
  article: ArticleRef;
  channel: string | undefined;
  isVisible: boolean;
};

/**
 * The record of an article, and the issue that it belongs to. One that can't be had is tried again when it is turned to,
 * when it has arrived by other ways, when the network changes and when the server has given out a new ticket.
 */
export function useArticleData({ article, channel, isVisible }: Options) {
  const dispatch = useAppDispatch();
  const online = useNetInfo()?.isInternetReachable;
  const ticket = useAppSelector(({ loginReducer }) => loginReducer.plakorticket);
  const isStored = useAppSelector(({ contentData }) => contentData.articlelist[article.uuid]?.articleLoaded);
  const [loaded, setLoaded] = useState<LoadedArticle & { isRenewed: boolean }>();
  const [hasFailed, setHasFailed] = useState(false);
  const [refreshing, setRefreshing] = useState(false);

  const isNeeded = !loaded;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is another chance
  useEffect(() => {
    if (!isNeeded) return;
    let isCurrent = true;
    const load = loadArticle({ article, channel, online, force: refreshing });
    void dispatch(load).then((found) => {
      if (!isCurrent) return;
      setLoaded(found && { ...found, isRenewed: refreshing });
      // While it isn't known whether there is a network, nothing has failed yet.
      setHasFailed(!found && typeof online === 'boolean');
      setRefreshing(false);
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, isNeeded, article, channel, online, refreshing, isStored, isVisible, ticket]);

  const onRefresh = () => {
    log.info(`Force loading article ${article.uuid}`);
    setLoaded(undefined);
    setRefreshing(true);
  };
  return { ...loaded, hasFailed: hasFailed && isNeeded, refreshing, onRefresh };
}
