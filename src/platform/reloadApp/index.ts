/*
 * Stores the reload mark before it reloads, because the running script ends then.
 */
import { reloadAppAsync } from 'expo';
import { keyValueStore } from '../keyValueStore';
import { RELOADED } from './reloaded';
import type { ReloadApp } from './types';

export const reloadApp: ReloadApp = async () => {
  await keyValueStore.set(RELOADED, 'true');
  await reloadAppAsync();
};
