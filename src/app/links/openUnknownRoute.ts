import type { NavigationAction } from '@react-navigation/native';
import type { TabbarConfig } from '@/config/formats/remoteConfig/tabbar';
import { applog } from '@/foundation/log/applog';
import { navigationRef } from '@/navigation/navigationRef';
import { openTab } from '@/navigation/openTab';
import { tabPaths } from '@/navigation/tabRouteName';

const log = applog.extend('navigation');

/** Only the bar that holds a tab knows its name: from a screen above the tabs the way there has to be found first. */
export function openUnknownRoute({ type, payload }: NavigationAction, tabbar: TabbarConfig | undefined): void {
  const name: unknown = type === 'NAVIGATE' && payload && Reflect.get(payload, 'name');
  const path = tabPaths(tabbar).find((names) => names.at(-1) === name);
  if (path) openTab(navigationRef, path);
  else log.warn(`nothing to open: ${type} ${name}`);
}
