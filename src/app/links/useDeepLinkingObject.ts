import type { LinkingOptions } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { navigationRef } from '@/navigation/navigationRef';
import { linkPrefixes, readLink } from '@/navigation/readLink';
import type { RootStackParams } from '@/navigation/routes';
import { selectTabPaths } from '@/navigation/selectTabs';
import type { RootState } from '@/store/types';
import { findLinkTarget } from './findLinkTarget';
import { getPathFromState, getStateFromTarget } from './screenPaths';

/** How screens and addresses belong together. Links that arrive are followed by `handleDeepUrl`. */
export function useDeepLinkingObject(): LinkingOptions<RootStackParams> {
  const store = useStore<RootState>();
  const prefixes = linkPrefixes();
  return {
    prefixes,
    getInitialURL: () => null,
    subscribe: () => () => {},
    getPathFromState,
    getStateFromPath(path) {
      // Before there are screens, it is the address that the app was opened with.
      if (!navigationRef.isReady()) return undefined;
      const link = readLink((prefixes.at(-1) ?? '') + path);
      return getStateFromTarget(link && findLinkTarget(link, selectTabPaths(store.getState())));
    },
  };
}
