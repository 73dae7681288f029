import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import type { ArticleListConfig } from '@/config/formats/cells/articleList';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { type LoadedList, loadArticleList } from './loadArticleList';

const log = applog.extend('GridArticleList');

/** A list, and the addresses that it came from. */
type HeldList = LoadedList & { source: string };

/** An equal list is the one on show, so that nothing is rendered anew. */
const replace = (next: HeldList) => (held: HeldList | undefined) => (deepEqual(held, next) ? held : next);

/**
 * The articles behind the configured addresses. They are loaded when their page comes near, and once more only when
 * the reader pulls, or when they could not be had.
 */
export function useArticleList({ url = '', urls, count }: ArticleListConfig, isNear: boolean) {
  const dispatch = useAppDispatch();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const isFocused = useIsFocused();
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition?.name);
  // One text for all addresses: it is the same as long as they are.
  const source = useAppSelector((state) => {
    const fill = (template: string) =>
      template.replaceAll('%EDITION%', () => edition ?? '').replaceAll('%COUNT%', String(count ?? ''));
    return (urls ?? [url]).map((template) => selectGlobalUrl(state, fill(template))).join('\n');
  });
  const [held, setHeld] = useState<HeldList>();
  const isLoaded = held?.isFinal === true && held.source === source;
  const isWanted = isFocused && isNear && !isLoaded && source !== '';

  useEffect(() => {
    if (!isWanted) return;
    if (!edition) {
      log.warn(`no mainEdition, could not execute url ${source}`);
      return;
    }
    let isCurrent = true;
    const take = (list: LoadedList) => {
      if (isCurrent) setHeld(replace({ ...list, source }));
    };
    // While articles are on show, a document without any is no news.
    const tell = (list: LoadedList) => {
      if (isCurrent) setHeld((known) => (known?.nodes.length ? known : { ...list, source, isFinal: false }));
    };
    void dispatch(loadArticleList(source.split('\n'), isOnline, tell)).then(take);
    return () => {
      isCurrent = false;
    };
  }, [dispatch, isWanted, edition, source, isOnline]);

  const refresh = async () => {
    const list = await dispatch(loadArticleList(source.split('\n'), isOnline, () => {}));
    if (list.isFinal && !list.problem) setHeld(replace({ ...list, source }));
  };

  return { list: held, edition, refresh };
}
