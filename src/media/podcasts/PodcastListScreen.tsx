/*
 * Lists all podcasts from the store, sorted, with the configured ads among them. The screen itself
 * starts loading whenever it is in focus with a working connection; the results come back through
 * the store and not through the call. PodcastEntries does the scrolling, the ads and the pull to
 * refresh, and a gradient can lie over the list if the config asks for one.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { locale } from '@/foundation/texts/locale';
import { GridGradient } from '@/grid/components/GridGradient';
import { useMainHeader } from '@/navigation/header/useMainHeader';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { screenTestID } from '@/ui/kit/testIds';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { PodcastEntries } from './components/PodcastEntries';
import { PodcastListItem } from './components/PodcastListItem';
import { loadPodcasts } from './feeds/loadPodcasts';
import { sortFeeds } from './sortFeeds';

/** All podcasts of the paper, as a tab or on a screen of its own. */
export function PodcastListScreen({ navigation, route }: ScreenProps<'PodcastListScreen'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Unknown reachability counts as offline, so the first load waits until the connection is
  // confirmed.
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const feeds = useAppSelector((state) => state.podcasts.feeds);
  const ads = useConfig('ads.podcasts');
  // Without this config block the opacity is 0 and no gradient is drawn. The remaining keys stay
  // together in fade, from which the gradient takes its colour and location.
  const { backgroundColor, borderOpacity = 0, ...fade } = useConfig('podcastsUI') ?? {};
  const { breaks, leftNavBar, rightNavBar } = useConfig('commonGui.headerButtons') ?? {};
  const mainColor = useListingMainBgndColor();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Opened as a tab, the screen passes no title of its own to the header; opened in any other way,
  // it passes the translated one.
  const title = route.params?.openedViaTabNav ? undefined : locale('global.section_screen_PodcastListScreen');
  useMainHeader({ navigation, routeName: route.name, title, breaks, leftNavBar, rightNavBar });

  // Loads on each return to the screen, and again if the connection comes back while it is in
  // focus. Losing focus or connection also runs the effect, but loads nothing.
  useEffect(() => {
    if (isFocused && isOnline) void dispatch(loadPodcasts(true));
  }, [dispatch, isFocused, isOnline]);

  return (
    <View
      style={[styles.screen, { backgroundColor: getColorFromConfig(customColors, backgroundColor, scheme, mainColor) }]}
      {...screenTestID('podcasts')}
    >
      <PodcastEntries
        items={sortFeeds(feeds)}
        keyOf={({ name }) => name}
        renderItem={({ name, feed }) => <PodcastListItem podcastId={name} podcastConfig={feed} />}
        ads={ads}
      />
      {borderOpacity > 0 ? (
        <GridGradient
          gradientColor={fade.borderGradientColor}
          backgroundColor={backgroundColor}
          borderOpacityHeight={borderOpacity}
          borderLocation={fade.borderLocation}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
