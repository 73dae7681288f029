import { InterfaceType } from '@/config/accessors/interfaceType';
import { fcmsSearch } from './fcmsSearch';
import { hugoSearch } from './hugoSearch';
import type { SearchServer } from './searchServer';
import { zarnSearch } from './zarnSearch';

export const searchServers: Partial<Record<InterfaceType, SearchServer>> = {
  [InterfaceType.InterfaceZarn]: zarnSearch,
  [InterfaceType.InterfaceHugo]: hugoSearch,
  [InterfaceType.InterfaceFCMS]: fcmsSearch,
};
