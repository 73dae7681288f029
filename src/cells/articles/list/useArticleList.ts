import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import type { ArticleListConfig } from '@/config/formats/cells/articleList';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import { useAskUntilAnswered } from '@/navigation/useAskUntilAnswered';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useToday } from '@/ui/device/useToday';
import { type LoadedList, loadArticleList } from './loadArticleList';

const log = applog.extend('GridArticleList');

/** A list, the addresses that it came from, and the day on which it did. */
type HeldList = LoadedList & { source: string; day: string };

/** Takes over what has come, with the nodes on show where they are equal: nothing is rendered anew without need. */
const replace =
  (next: HeldList) =>
  (held: HeldList | undefined): HeldList => {
    const isSameSource = held?.source === next.source;
    // Articles stay until others can be had, or more of them.
    if (isSameSource && (next.problem || !next.isFinal) && held.nodes.length >= Math.max(next.nodes.length, 1))
      return held;
    if (isSameSource && deepEqual(held.nodes, next.nodes)) return { ...next, nodes: held.nodes };
    return next;
  };

/**
 * The articles behind the configured addresses. They are loaded when their page comes near, and once more only when
 * the reader pulls or comes back on another day, or when they could not be had.
 */
export function useArticleList({ url = '', urls, count }: ArticleListConfig, isNear: boolean) {
  const dispatch = useAppDispatch();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const isFocused = useIsFocused();
  const today = useToday();
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition?.name);
  // One text for all addresses: it is the same as long as they are.
  const source = useAppSelector((state) => {
    const fill = (template: string) =>
      template.replaceAll('%EDITION%', () => edition ?? '').replaceAll('%COUNT%', String(count ?? ''));
    return (urls ?? [url]).map((template) => selectGlobalUrl(state, fill(template))).join('\n');
  });
  const [held, setHeld] = useState<HeldList>();
  const isLoaded = held?.isFinal === true && held.source === source && held.day === today;
  const isWanted = isFocused && isNear && !isLoaded && source !== '';

  useAskUntilAnswered('load the articles', [isWanted, edition, source, isOnline, today], async (isOver) => {
    if (!isWanted) return true;
    if (!edition) {
      log.warn(`no mainEdition, could not execute url ${source}`);
      return true;
    }
    // While articles are on show, a document without any is no news.
    const tell = (list: LoadedList) => {
      if (!isOver())
        setHeld((known) => (known?.nodes.length ? known : { ...list, source, day: today, isFinal: false }));
    };
    const list = await dispatch(loadArticleList(source.split('\n'), isOnline, tell));
    if (!isOver()) setHeld(replace({ ...list, source, day: today }));
    return !isOnline || !list.hasFailed;
  });

  const refresh = async () => {
    const list = await dispatch(loadArticleList(source.split('\n'), isOnline, () => {}));
    setHeld(replace({ ...list, source, day: today }));
  };

  return { list: held, edition, refresh };
}
