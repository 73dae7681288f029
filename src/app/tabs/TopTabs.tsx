/*
 * Builds a navigator of top tabs inside one tab. The bar's entries, as far as chooseInnerTabs
 * keeps them, each become a screen, and the screen passes its entry, position and place to
 * renderTab, so the caller decides what a page shows.
 */
import type { ReactNode } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import { chooseInnerTabs } from '@/navigation/chooseTabs';
import type { AppNavigation } from '@/navigation/routes';
import { tabRouteName } from '@/navigation/tabRouteName';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { createTopTabNavigator } from './createTopTabNavigator';

const Top = createTopTabNavigator();

type Place = { navigation: AppNavigation; route: { key: string; name: string } };
type Props = { tab: TabConfig; renderTab: (tab: TabConfig, tabIndex: number, place: Place) => ReactNode };

/** A tab that holds tabs of its own; without a bar of its own it shows those of the main one. */
export function TopTabs({ tab, renderTab }: Props) {
  const main = useConfig('tabbar');
  const bar = tab.tabbar ?? main;
  const inner = chooseInnerTabs(bar?.tabs ?? [], useDeviceType());
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!bar || inner.length === 0) return null;
  // The first entry marked as default wins, else the first of all. It only sets where the
  // navigator begins and doesn't move a reader later.
  const start = inner.find((entry) => entry.default === true) ?? inner[0];
  return (
    <Top.Navigator bar={bar} initialRouteName={start && tabRouteName(start)}>
      {inner.map((entry, index) => (
        <Top.Screen key={tabRouteName(entry)} name={tabRouteName(entry)} options={{ tab: entry }}>
          {(place: Place) => renderTab(entry, index, place)}
        </Top.Screen>
      ))}
    </Top.Navigator>
  );
}
