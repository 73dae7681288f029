import { useState } from 'react';
import { useServer } from '@/backends/backends';
import { loadHugoSupplements } from '@/backends/hugo/supplements';
import { useServerAccess } from '@/backends/useServerAccess';
import { selectConfig, useConfig } from '@/config/accessors/configValue';
import { selectEpaperUrl } from '@/config/accessors/epaperUrl';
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
import {
  prepareFcmsIssueItems,
  prepareFcmsPaperItems,
  readComintoSupplements,
  readZarnSupplements,
} from './prepareItems';

const log = applog.extend('GridSupplements');

/** The supplements in a feed or in the maker's document; none when it can't be read. */
const fetchSupplementsData =
  (url: string, isFeed: boolean, edition: EditionDefinition): AppThunk<Promise<SupplementItem[]>> =>
  async (dispatch, getState) => {
    const { status, content } = await dispatch(fetchFeed(url, { online: true }));
    if (status === 'failed') return [];
    const items = isFeed
      ? readComintoSupplements(content, edition)
      : readZarnSupplements(content, (address) => selectEpaperUrl(getState(), address));
    log.info(`executed request for: ${url}, found ${items.length} supplements for edition ${edition.name}.`);
    return items;
  };

/** Where the supplements of the day are listed, unless the e-paper server has told of them with its issues. */
function useAddress(config: SupplementsCellConfig): string | undefined {
  const paper = useConfig('object');
  const isDocument = useServer().supplements === 'document';
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const template = useAppSelector((state) => selectEpaperUrl(state, selectConfig(state, 'epaper.supplements')));
  if (config.interface === 'cominto') return config.url;
  if (!isDocument || !edition || !pubday) return undefined;
  return template
    ?.replaceAll('<edition>', () => edition.name)
    .replaceAll('<tenant>', () => edition.tenant ?? '')
    .replaceAll('<paper>', () => edition.paper || paper || '')
    .replaceAll('<pubday>', () => pubday);
}

/** What the store has of the supplements already; undefined when it is told elsewhere. */
function useKnownSupplements({ type, filter, interface: source }: SupplementsCellConfig) {
  const isInIssueList = useServer().supplements === 'issueList';
  const tenant = useConfig('tenant');
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const magazines = useAppSelector(({ paperConfig }) => paperConfig.supplements);
  const brochures = useAppSelector(({ paperConfig }) => paperConfig.prospects);
  const entries = useAppSelector(
    ({ fcmsReducer, settingsReducer }) => fcmsReducer.supplements?.[settingsReducer.mainEdition?.name ?? ''],
  );
  if (source === 'cominto') return undefined;
  const ofPaper = type && { magazin: magazines, prospect: brochures }[type];
  if (ofPaper?.length) return prepareFcmsPaperItems(ofPaper, filter);
  if (source === 'fcms' && type) return [];
  if (isInIssueList && pubday && entries) return prepareFcmsIssueItems(entries, pubday, tenant);
  // An edition without any supplements has no entry.
  return isInIssueList && source === 'fcms' ? [] : undefined;
}

/**
 * The supplements of the main edition; undefined until somebody has told of any. They have one source: the configured
 * feed, the list of the paper, or the e-paper server.
 */
export function useSupplements(config: SupplementsCellConfig) {
  const dispatch = useAppDispatch();
  const areInlays = useServer().supplements === 'inlays';
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const hugoDays = useAppSelector(({ hugoReducer }) => hugoReducer.supplements[edition?.name ?? '']);
  const address = useAddress(config);
  const access = useServerAccess();
  const source = address ?? (areInlays ? access : undefined);
  const known = useKnownSupplements(config);
  const [loaded, setLoaded] = useState<SupplementItem[]>();
  const [isLoading, setIsLoading] = useState(false);
  const isKnown = known !== undefined;

  useReaction('load the supplements', [isKnown, source, hugoDays, pubday, edition, isOnline], () => {
    if (isKnown || !edition || !isOnline || !source) return;
    const inlays = hugoDays?.find((day) => day.pubday === pubday)?.supplements ?? [];
    const load = address
      ? fetchSupplementsData(address, config.interface === 'cominto', edition)
      : loadHugoSupplements(inlays);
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
