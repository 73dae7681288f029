import { useState } from 'react';
import { selectBackend } from '@/backends/backends';
import type { SupplementsCellConfig } from '@/config/formats/cells/supplementsCell';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { SupplementItem } from '@/foundation/records/supplement';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { fetchFeed } from '../fetchFeed';
import { readComintoSupplements } from './readComintoSupplements';

const log = applog.extend('GridSupplements');

/** None when the feed can't be read. */
const loadFeed =
  (url: string, edition: EditionDefinition): AppThunk<Promise<SupplementItem[]>> =>
  async (dispatch) => {
    const { status, content } = await dispatch(fetchFeed(url, { online: true }));
    if (status === 'failed') return [];
    const items = readComintoSupplements(content, edition);
    log.info(`executed request for: ${url}, found ${items.length} supplements for edition ${edition.name}.`);
    return items;
  };

/** What the e-paper server has told with its lists already; undefined when the supplements are told elsewhere. */
function useKnownSupplements(config: SupplementsCellConfig): SupplementItem[] | undefined {
  const known = useAppSelector((state) => selectBackend(state)?.selectSupplements?.(state, config), deepEqual);
  if (config.interface === 'cominto') return undefined;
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
  const [loaded, setLoaded] = useState<SupplementItem[]>();
  const [isLoading, setIsLoading] = useState(false);
  const isKnown = known !== undefined;

  useReaction('load the supplements', [isKnown, source, edition, isOnline], () => {
    if (isKnown || !edition || !isOnline || !source) return;
    const load = isFeed && config.url ? loadFeed(config.url, edition) : ofServer?.load();
    if (!load) return;
    // An answer for another day or edition comes too late.
    let isWanted = true;
    setIsLoading(true);
    void dispatch(load).then((next) => {
      if (!isWanted) return;
      setIsLoading(false);
      setLoaded((held) => (deepEqual(held, next) ? held : next));
    });
    return () => {
      isWanted = false;
    };
  });

  return { supplements: known ?? loaded, isLoading };
}
