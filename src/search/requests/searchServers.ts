import { InterfaceType, selectInterface } from '@/config/accessors/interfaceType';
import type { RootState } from '@/store/types';
import { fcmsSearch } from './fcmsSearch';
import { hugoSearch } from './hugoSearch';
import type { SearchServer } from './searchServer';
import { zarnSearch } from './zarnSearch';

const searchServers: Partial<Record<InterfaceType, SearchServer>> = {
  [InterfaceType.InterfaceZarn]: zarnSearch,
  [InterfaceType.InterfaceHugo]: hugoSearch,
  [InterfaceType.InterfaceFCMS]: fcmsSearch,
};

/** Nothing for a server that can't be searched. */
export const selectSearchServer = (state: RootState): SearchServer | undefined => searchServers[selectInterface(state)];
