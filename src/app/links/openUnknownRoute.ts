import type { NavigationAction } from '@react-navigation/native';
import { applog } from '@/foundation/log/applog';
import { navigationRef } from '@/navigation/navigationRef';
import { openTab } from '@/navigation/openTab';
import { selectTabPaths } from '@/navigation/selectTabs';
import type { AppThunk } from '@/store/types';

const log = applog.extend('navigation');

/** Only the bar that holds a tab knows its name: from a screen above the tabs the way there has to be found first. */
export const openUnknownRoute =
  ({ type, payload }: NavigationAction): AppThunk =>
  (_dispatch, getState) => {
    const name: unknown = type === 'NAVIGATE' && payload && Reflect.get(payload, 'name');
    const path = selectTabPaths(getState()).find((names) => names.at(-1) === name);
    if (path) openTab(navigationRef, path);
    else log.warn(`nothing to open: ${type} ${name}`);
  };
