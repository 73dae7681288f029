import { selectRequestSettings } from '@/config/loading/requestSettings';
import { type CachedFetchOptions, fetchXmlFile } from '@/files/cachedFetch/fetchDocument';
import type { FetchResult } from '@/foundation/records/fetchResult';
import type { AppThunk } from '@/store/types';

/** An XML document of the publisher or of a service; a stored copy answers while it is current, and offline. */
export const fetchFeed =
  (url: string, options: Pick<CachedFetchOptions, 'online' | 'force'>): AppThunk<Promise<FetchResult>> =>
  (_dispatch, getState) =>
    fetchXmlFile(url, { ...selectRequestSettings(getState()), ...options });
