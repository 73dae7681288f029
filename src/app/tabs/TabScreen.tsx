/*
 * Turns a tab's configuration into its screen: the content type selects a component from
 * `tabScreens`, and `tabParams` passes the settings on as route parameters. A 'topbar' tab holds
 * further tabs, for which the component calls itself.
 */
import { useNavigationState } from '@react-navigation/native';
import { useConfig } from '@/config/accessors/configValue';
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';
import { useMainHeader } from '@/navigation/header/useMainHeader';
import type { AppNavigation, TabParams } from '@/navigation/routes';
import { NotAvailableScreen } from '../screens/NotAvailableScreen';
import { TopTabs } from './TopTabs';
import { tabScreens } from './tabScreens';

type Route = { key: string; name: string };

/** What a tab hands to its screen. */
export const tabParams = (tab: TabConfig, tabIndex: number): TabParams => ({
  url: tab.url,
  name: tab.name ?? '',
  tab,
  tabIndex,
  colors: tab.colors,
  sectionbar: tab.sectionbar,
  openedViaTabNav: true,
});

type Props = { tab: TabConfig; tabIndex: number; navigation: AppNavigation; route: Route; isDroppedOnLeave?: boolean };

/** The content of a tab, under the app's header with the logo unless the content brings a header of its own. */
export function TabScreen({ tab, tabIndex, navigation, route, isDroppedOnLeave }: Props) {
  const breaks = useConfig('commonGui.headerButtons.breaks');
  // Compared by key, which is unique to a route.
  const isOpen = useNavigationState((state) => state.routes[state.index]?.key === route.key);
  const { contentType = 'grid' } = tab;
  // These types go without the main header, or two would stand one above the other.
  const hasOwnHeader = ['grid', 'topbar', 'podcasts', 'bookmark'].includes(contentType);
  useMainHeader({ navigation, routeName: route.name, breaks, isEnabled: !hasOwnHeader });
  // Must stay below the hooks, which React needs in the same order on each render.
  if (isDroppedOnLeave && !isOpen) return null;
  if (contentType === 'topbar') {
    // `place` supplies the inner tab's own route and navigation.
    return (
      <TopTabs tab={tab} renderTab={(inner, index, place) => <TabScreen {...place} tab={inner} tabIndex={index} />} />
    );
  }
  // An unknown content type ends in `NotAvailableScreen`.
  const Screen = tabScreens[contentType] ?? NotAvailableScreen;
  return (
    <Screen navigation={navigation} route={{ key: route.key, name: route.name, params: tabParams(tab, tabIndex) }} />
  );
}
