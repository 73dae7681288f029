/*
 * Puts the merged platform modules and the contract on the page's global object, where functions
 * that a test evaluates in the browser can reach them without an import.
 */
import * as activeTab from '@/platform/activeTab';
import * as appState from '@/platform/appState';
import { contract } from '@/platform/contract/contract';
import * as documents from '@/platform/documents';
import * as downloads from '@/platform/downloads';
import * as keyValueStore from '@/platform/keyValueStore';
import * as links from '@/platform/links';
import * as network from '@/platform/network';
import * as offlineStart from '@/platform/offlineStart';
import * as secureStorage from '@/platform/secureStorage';

/**
 * Where two modules export the same name, the later spread wins.
 */
const facilities = {
  ...activeTab,
  ...appState,
  ...documents,
  ...downloads,
  ...keyValueStore,
  ...links,
  ...network,
  ...offlineStart,
  ...secureStorage,
};

declare global {
  var platform: typeof facilities;
  var platformContract: typeof contract;
}

globalThis.platform = facilities;
globalThis.platformContract = contract;
