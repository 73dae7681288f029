/*
 * Waits for the first screen to be drawn, then compares the store's version with the installed one
 * and keeps it in state if it is newer. A failed lookup is logged and leaves the state as it was.
 */
import { useEffect, useState } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import { getEnvVersion } from '@/foundation/buildValues';
import { firstScreenIsDrawn } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import { useAppState } from '@/ui/device/AppStateProvider';
import { lookUpStoreVersion } from './lookUpStoreVersion';

const log = applog.extend('useRemoteVersion');

/** The store's version once it is newer than this one. Asked for on the first tab, at each return to the app. */
export function useRemoteVersion(isFirstTab: boolean): string | undefined {
  const isEnabled = useConfig('versioncheck.enabled') === true;
  const storePage = useConfig('versioncheck.androidStore');
  const isActive = useAppState() === 'active';
  // Isn't reset: after a find, a later answer of 'current' keeps the earlier version.
  const [version, setVersion] = useState<string>();
  const isDue = isEnabled && isFirstTab && isActive;

  // Leaving the app makes isDue false and returning makes it true, and that change starts the next
  // lookup.
  useEffect(() => {
    if (!isDue) return;
    firstScreenIsDrawn()
      .then(() => lookUpStoreVersion(getEnvVersion(), storePage))
      .then(
        ({ result, storeVersion }) => {
          if (result === 'new') setVersion(storeVersion);
        },
        (error) => log.warn(`version check: ${error}`),
      );
  }, [isDue, storePage]);

  return version;
}
