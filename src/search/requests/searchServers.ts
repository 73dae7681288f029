/*
 * Picks the search implementation for the current server by that server's `hits` trait.
 */
import { selectServer } from '@/backends/backends';
import type { ServerTraits } from '@/backends/serverTraits';
import type { RootState } from '@/store/types';
import { fcmsSearch } from './fcmsSearch';
import { hugoSearch } from './hugoSearch';
import type { SearchServer } from './searchServer';
import { zarnSearch } from './zarnSearch';

/**
 * The Record type makes a new kind of hits a type error until it has an entry here.
 */
const searchServers: Record<ServerTraits['hits'], SearchServer | undefined> = {
  articles: zarnSearch,
  pages: hugoSearch,
  pageParts: fcmsSearch,
  none: undefined,
};

/** Nothing for a server that can't be searched. */
export const selectSearchServer = (state: RootState): SearchServer | undefined =>
  searchServers[selectServer(state).hits];
