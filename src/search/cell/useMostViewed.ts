import { selectBackend } from '@/backends/backends';
import { useServerAccess } from '@/backends/useServerAccess';
import type { SearchState } from '@/foundation/records/search';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setMostViewedArticles } from '@/store/slices/session';
import { useReaction } from '@/ui/useReaction';

const onTheirWay = new Set<string>();

/** What others read most, fetched once per run as soon as the server lets the app in. */
export function useMostViewed(address: string | undefined): SearchState | undefined {
  const dispatch = useAppDispatch();
  const load = useAppSelector((state) => selectBackend(state)?.loadMostViewed);
  const url = load && address;
  const access = useServerAccess();
  const mostViewed = useAppSelector(({ session }) => session.mostViewedArticles);
  const isWanted = Boolean(url && access && !mostViewed);

  useReaction('get the most viewed articles', [isWanted, url], () => {
    if (!isWanted || !url || !load || onTheirWay.has(url)) return;
    onTheirWay.add(url);
    void dispatch(load(url))
      // Without any article, the next cell asks again, and this one when the network is back.
      .then((state) => state.articleList?.length && dispatch(setMostViewedArticles(state)))
      .finally(() => onTheirWay.delete(url));
  });
  return url ? mostViewed : undefined;
}
