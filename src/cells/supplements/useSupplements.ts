/*
 * Supplies the supplements cell with its items and a loading flag. What the backend's state
 * already holds wins and suppresses any request; otherwise the feed or the backend's own loader is
 * asked once there is an edition, a source and a connection. Both loaders answer with items and a
 * failure flag, which decides whether the answer replaces the held list and whether to ask again.
 */
import { useState } from 'react';
import { selectBackend } from '@/backends/backends';
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { SupplementItem, SupplementsAnswer } from '@/foundation/records/supplement';
import { useAskUntilAnswered } from '@/navigation/useAskUntilAnswered';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { fetchFeed } from '../fetchFeed';
import { readComintoSupplements } from './readComintoSupplements';

const log = applog.extend('GridSupplements');

/**
 * A failed fetch is reported as a flag beside an empty list, so the caller can tell it from a feed
 * that has nothing for the edition.
 */
const loadFeed =
  (url: string, edition: EditionDefinition): AppThunk<Promise<SupplementsAnswer>> =>
  async (dispatch) => {
    const { status, content } = await dispatch(fetchFeed(url, { online: true }));
    if (status === 'failed') return { items: [], hasFailed: true };
    const items = readComintoSupplements(content, edition);
    log.info(`executed request for: ${url}, found ${items.length} supplements for edition ${edition.name}.`);
    return { items, hasFailed: false };
  };

/** What the e-paper server has told with its lists already; undefined when the supplements are told elsewhere. */
function useKnownSupplements(config: SupplementsCellConfig): SupplementItem[] | undefined {
  // The selector may build a new array each time; comparing by content avoids renders for equal
  // lists. It stands before the early return because hooks must run in the same order on every
  // render.
  const known = useAppSelector((state) => selectBackend(state)?.selectSupplements?.(state, config), deepEqual);
  if (config.interface === 'cominto') return undefined;
  // With 'fcms' and a type, a missing list counts as a known empty one, so nothing is loaded.
  // Otherwise undefined leaves the way free for a request.
  return known ?? (config.interface === 'fcms' && config.type ? [] : undefined);
}

/**
 * The supplements of the main edition; undefined until somebody has told of any. They have one source: the configured
 * feed or the e-paper server.
 */
export function useSupplements(config: SupplementsCellConfig) {
  const dispatch = useAppDispatch();
  const isFeed = config.interface === 'cominto';
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const ofServer = useAppSelector((state) => selectBackend(state)?.supplements);
  const source = useAppSelector((state) => (isFeed ? config.url : ofServer?.selectSource(state)), deepEqual);
  const known = useKnownSupplements(config);
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  // Marks which edition and day a held list was loaded for, so a failure can only preserve a list
  // of the same issue.
  const issue = `${edition?.name} ${pubday}`;
  const [held, setHeld] = useState<{ items: SupplementItem[]; issue: string }>();
  const [isLoading, setIsLoading] = useState(false);
  const isKnown = known !== undefined;

  // True means the matter is settled, false that another try is needed. A change of edition,
  // source, connection or of what is known starts it afresh.
  useAskUntilAnswered('load the supplements', [isKnown, source, edition, isOnline], async (isOver) => {
    // Nothing to ask or no way to ask also counts as settled; the values listed above bring it
    // back when that changes.
    if (isKnown || !edition || !isOnline || !source) return true;
    const load = isFeed && config.url ? loadFeed(config.url, edition) : ofServer?.load();
    if (!load) return true;
    setIsLoading(true);
    const { items, hasFailed } = await dispatch(load);
    // An answer for another day or edition comes too late.
    if (isOver()) return true;
    setIsLoading(false);
    // With five items on show for this issue, a failed answer with three is ignored, while one
    // with six replaces them. A successful answer is taken whatever its length, even an empty one.
    setHeld((shown) => {
      // Where some can't be had, those on show are more than what has come.
      if (hasFailed && shown?.issue === issue && shown.items.length >= items.length) return shown;
      // Keeps the old array when the contents are equal, so those who compare by reference see no
      // change.
      return { items: shown && deepEqual(shown.items, items) ? shown.items : items, issue };
    });
    // A partial answer may be on show already and is still asked for again.
    return !hasFailed;
  });

  return { supplements: known ?? held?.items, isLoading };
}
