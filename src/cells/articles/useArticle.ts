/*
 * Loads the single article behind a configured address and keeps it in the state of the hook. The
 * address is built from the template and the main edition, fetched as a feed and read into a node
 * or a problem. Each answer is stored with its source and day, which together decide whether it
 * still holds or has to be asked for again.
 */
import { useState } from 'react';
import { selectGlobalUrl } from '@/config/accessors/globalUrl';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { useAskUntilAnswered } from '@/navigation/useAskUntilAnswered';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useToday } from '@/ui/device/useToday';
import { fetchFeed } from '../fetchFeed';
import { type DynArticleNode, readArticleDocument } from './articleDocument';

const log = applog.extend('GridArticle');

/**
 * isFinal is true when the answer didn't come with the status "offline", even if it holds a
 * problem. Failed requests leave it unset, so they are tried again.
 */
type Answer = { node?: DynArticleNode; problem?: string; isFinal?: boolean };

/** The one article of a list. Nothing when the answer is no list at all. */
const loadArticle =
  (url: string, online: boolean): AppThunk<Promise<Answer | undefined>> =>
  async (dispatch) => {
    log.info(`start request for article: ${url}`);
    const { status, content } = await dispatch(fetchFeed(url, { online }));
    if (status === 'failed') {
      log.error(`An error occured during reading from ${url} with status ${status}`);
      return { problem: locale('article.networkerror') };
    }
    const isFinal = status !== 'offline';
    const document = readArticleDocument(content);
    if (!document) {
      log.error(`${url}: no list of articles`);
      return undefined;
    }
    // Exactly one article is wanted: a count of 0 and a count of 2 both end as "no data".
    if (document.count !== 1) {
      log.error(`no article found with query ${url}`);
      return { problem: locale('article.nodata'), isFinal };
    }
    const [node] = document.nodes ?? [];
    return node ? { node, isFinal } : { problem: locale('article.invaliddata'), isFinal };
  };

/** The article behind a configured address, for the main edition and the issue day on show, anew each day. */
export function useArticle(template: string | undefined): Answer {
  const dispatch = useAppDispatch();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  // Without a main edition there is no address and nothing is loaded. The name is given through a
  // function because replace would read signs such as "$&" in a plain text as patterns.
  const url = useAppSelector((state) => {
    const edition = state.settingsReducer.mainEdition?.name;
    return (
      edition &&
      selectGlobalUrl(
        state,
        template?.replace('%EDITION%', () => edition),
      )
    );
  });
  const today = useToday();
  const [answer, setAnswer] = useState<Answer & { source?: string; day?: string }>({});
  // The issue day belongs to the source, so a change of day loads anew even where the address
  // stays the same.
  const source = `${url} ${pubday}`;
  const isLoaded = answer.isFinal === true && answer.source === source && answer.day === today;

  useAskUntilAnswered('load the article', [url, source, isLoaded, isOnline, today], async (isOver) => {
    if (!url || isLoaded) return true;
    const found = await dispatch(loadArticle(url, isOnline));
    // An answer that comes after the question is over is dropped, so it can't replace that of a
    // newer address.
    if (isOver()) return true;
    // The updater sees the answer now on show, which may have changed during the wait. If the
    // content was no list, an article on show stays without a problem; only an empty place gets
    // the message.
    setAnswer((shown) => {
      if (!found) return { ...shown, problem: shown.node ? undefined : locale('article.invaliddata') };
      // Yesterday's article stays until the server can be asked.
      const isKept = found.problem && !found.isFinal && shown.node && shown.source === source;
      return isKept ? shown : { ...found, source, day: today };
    });
    // Offline, one try is enough, because isOnline is among the dependencies. Online, only a final
    // answer ends the asking.
    return !isOnline || found?.isFinal === true;
  });

  return answer;
}
