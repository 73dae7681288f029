/*
 * Shows the episodes of the podcast named in the route, with its header above them and the
 * configured ads between. The feed is read from the store on each change, so the list fills by
 * itself if the feed arrives after the screen has opened. Two effects work beside the list: one
 * clears the podcast's mark for updates, the other puts its title into the navigation header.
 */
import { decodeHTML } from 'entities';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearPodcastUpdated } from '@/store/slices/podcasts';
import { screenTestID } from '@/ui/kit/testIds';
import {
  useListingAreaBgndColor,
  useListingNavigationLabelColor,
  useListingNavigationLabelFontsize,
} from '@/ui/look/listingColors';
import { PodcastEntries } from './components/PodcastEntries';
import { PodcastEpisodeItem } from './components/PodcastEpisodeItem';
import { PodcastHeader } from './components/PodcastHeader';

/** One podcast with its episodes. Whoever opens it has seen what is new. */
export function PodcastScreen({ navigation, route }: ScreenProps<'PodcastScreen'>) {
  const { podcastId } = route.params;
  const dispatch = useAppDispatch();
  const feed = useAppSelector((state) => state.podcasts.feeds?.[podcastId]);
  const podcastsUI = useConfig('podcastsUI');
  const ads = useConfig('ads.episodes');
  const backgroundColor = useListingAreaBgndColor();
  const color = useListingNavigationLabelColor();
  const fontSize = useListingNavigationLabelFontsize();
  const { width } = useWindowDimensions();
  // Undefined without a feed, which leaves the header alone, whereas a feed without a title gives
  // an empty text that is set. HTML entities are decoded because the header shows plain text.
  const title = feed && decodeHTML(feed.title ?? '');

  // Runs on opening and when the route changes to another podcast, not when new episodes arrive
  // while the screen stays open.
  useEffect(() => {
    dispatch(clearPodcastUpdated(podcastId));
  }, [dispatch, podcastId]);

  // A layout effect sets the title before the screen is painted, so no other title flashes up. It
  // runs again when the window turns, as the title may take 70 percent of the width: 273 of 390.
  useLayoutEffect(() => {
    if (title === undefined) return;
    const style = { color, fontSize, maxWidth: width * 0.7 };
    navigation.setOptions({ title, headerTitle: () => <HeaderTitle title={title} style={style} /> });
  }, [navigation, title, color, fontSize, width]);

  return (
    <View style={[styles.screen, { backgroundColor }]} {...screenTestID('podcast')}>
      <PodcastEntries
        items={feed?.episodes ?? []}
        keyOf={({ guid }) => guid}
        renderItem={(episode) => <PodcastEpisodeItem episodeConfig={episode} podcastsUI={podcastsUI} />}
        ads={ads}
        header={<PodcastHeader feed={feed} />}
        spaceBelow={32}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
