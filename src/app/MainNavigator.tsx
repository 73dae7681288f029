import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { NavigationState } from '@react-navigation/native';
import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useSignOnReturn } from '@/account/useSignOnReturn';
import { useConfig } from '@/config/accessors/configValue';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import { chooseStartTab } from '@/navigation/chooseTabs';
import { navigationRef } from '@/navigation/navigationRef';
import type { AppNavigation, ScreenProps } from '@/navigation/routes';
import { tabRouteName } from '@/navigation/tabRouteName';
import { useReadingLink } from '@/publications/links/useReadingLink';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setHelpPageIndex } from '@/store/slices/messages';
import { setHelpPageShowed } from '@/store/slices/session';
import { useReachable } from '@/ui/device/useReachable';
import { useReaction } from '@/ui/useReaction';
import { features } from './features';
import { isHelpDue } from './isHelpDue';
import { openLinks } from './links/arrivedLinks';
import { handleDeepUrl } from './links/handleDeepUrl';
import { screenLayout } from './screenLayout';
import { BottomTabBar } from './tabs/BottomTabBar';
import { TabScreen, tabParams } from './tabs/TabScreen';
import { useTabs } from './tabs/useTabs';
import { isLeadingStep } from './useLeadingSteps';

const Tab = createBottomTabNavigator();

type Place = { navigation: AppNavigation; route: { key: string; name: string } };

/** A message or a question that should have come before the tabs has come up over them. */
const isCovered = ({ routes }: Pick<NavigationState, 'routes'>) => routes.some(({ name }) => isLeadingStep(name));

/**
 * The tabs, with a button in the bar or behind "more". What happens to links stands in `walks/node/app/Links.tsx` once
 * more, for readers without screens.
 */
function Tabs({ navigation }: { navigation: AppNavigation }) {
  const dispatch = useAppDispatch();
  useSignOnReturn(navigation);
  useReadingLink(navigation);
  // On the very first start the editions that a link names may come after the tabs.
  const hasEditions = useAppSelector((state) => state.paperConfig.editions.length > 0);
  // A link that opened now would take the message away, unread.
  const mustWait = useSyncExternalStore(
    // The tabs' own navigation isn't told when a message goes because it is no longer due.
    (tell) => navigationRef.addListener('state', tell),
    () => isCovered(navigation.getState()),
  );
  useReaction('open links', [hasEditions, mustWait], () =>
    openLinks((link) => !isCovered(navigation.getState()) && dispatch(handleDeepUrl(link, navigation))),
  );

  const { shown, more } = useTabs();
  const isDroppedOnLeave = useConfig('tabbar.unmountOnBlur', false);
  const startTabItem = useAppSelector((state) => state.settingsReducer.startTabItem);
  const tabs = [...shown, ...more];
  if (tabs.length === 0) return null;
  return (
    <Tab.Navigator
      initialRouteName={chooseStartTab(tabs, startTabItem)}
      backBehavior="history"
      screenOptions={{ headerShown: false }}
      screenLayout={screenLayout}
      tabBar={(props: BottomTabBarProps) => <BottomTabBar {...props} tabs={shown} />}
    >
      {tabs.map((tab, index) => (
        <Tab.Screen
          key={tabRouteName(tab)}
          name={tabRouteName(tab)}
          initialParams={tabParams(tab, index)}
          options={{ title: tab.name, lazy: tab.lazy !== false }}
        >
          {(place: Place) => <TabScreen {...place} tab={tab} tabIndex={index} isDroppedOnLeave={isDroppedOnLeave} />}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}

/** The tabs, after the publisher's help pages where those are due. */
export function MainNavigator({ navigation }: ScreenProps<'MainNavigator'>) {
  const dispatch = useAppDispatch();
  const info = useMessagesConfig()?.startupInfo;
  const isOnline = useReachable() === true;
  const isDueNow = useAppSelector(isHelpDue);
  // Decided once: help that becomes due while the reader is reading can wait for the next start.
  const [isDue, setIsDue] = useState<boolean>();
  if (isDue === undefined && info) setIsDue(isDueNow);
  const [isRefused, setIsRefused] = useState(false);

  const { HelpPages } = features;
  const urlList = isDue && isOnline ? info?.item : undefined;
  const hasHelp = urlList !== undefined;
  useLayoutEffect(() => {
    if (!hasHelp) return;
    // The header is the tabs', and would be empty.
    navigation.setOptions({ headerShown: false });
    return () => navigation.setOptions({ headerShown: true });
  }, [navigation, hasHelp]);

  if (!urlList) return <Tabs navigation={navigation} />;
  const close = () => {
    setIsDue(false);
    batch(() => {
      if (isRefused) dispatch(setHelpPageIndex(info?.index ?? 0));
      dispatch(setHelpPageShowed(true));
    });
  };
  return <HelpPages urlList={urlList} showAgain={setIsRefused} onClose={close} />;
}
