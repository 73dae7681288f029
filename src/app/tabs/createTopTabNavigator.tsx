/*
 * Connects React Navigation's tab router with TopTabView. The router owns the state; its routes
 * become pages, each with the tab option and render function of its descriptor. Opening a page
 * calls jumpTo, and the changed state comes back to the view as a new index.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { TabbarConfig, TabConfig, TopTabbarConfig } from '@/config/formats/remoteConfig/tabbar';
import { TopTabView } from './TopTabView';

export type TopTabOptions = { tab?: TabConfig };
type State = TabNavigationState<ParamListBase>;
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  TopTabOptions,
  Record<never, never>,
  unknown
> &
  TabRouterOptions & { bar: TopTabbarConfig | TabbarConfig };

function TopTabNavigator({ bar, ...options }: Props) {
  // The default stands before the spread, so a caller's backBehavior replaces it. With 'none',
  // going back doesn't walk through the tabs visited before but is left to the navigator around
  // this one.
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TopTabOptions,
    Record<never, never>
  >(TabRouter, { backBehavior: 'none', ...options });
  return (
    <NavigationContent>
      <TopTabView
        bar={bar}
        index={state.index}
        pages={state.routes.map(({ key, name }) => ({
          key,
          name,
          tab: descriptors[key]?.options.tab,
          render: descriptors[key]?.render,
        }))}
        onOpen={(name) => navigation.jumpTo(name)}
      />
    </NavigationContent>
  );
}

/** Tabs above (or below) their pages, which can be swiped. */
export const createTopTabNavigator = createNavigatorFactory(TopTabNavigator);
