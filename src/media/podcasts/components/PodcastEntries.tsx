/*
 * Renders a scrolling list for podcasts as well as for episodes; the caller supplies the key and
 * the look of an item. Items and ads are wrapped into entries of one shape and merged by insertAds
 * before they reach the list. Pulling down dispatches the loading of all podcasts, and the store's
 * loading flag drives the spinner.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ListAd as ListAdConfig } from '@/config/formats/remoteConfig/media';
import { ListAd } from '@/grid/components/ListAd';
import { insertAds } from '@/grid/links/insertAds';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { RefreshControl } from '@/ui/kit/RefreshControl';
import { useListingBorderColor, useListingLightLabelColor } from '@/ui/look/listingColors';
import { loadPodcasts } from '../feeds/loadPodcasts';
import { PLAYER_ROOM } from '../player/PodcastPlayerUiSmall';

type Props<Item> = {
  items: readonly Item[];
  /**
   * Must be unique within the list, because FlatList identifies its rows by the key of each entry.
   */
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  /** Spread between the items. */
  ads: readonly ListAdConfig[] | undefined;
  header?: ReactElement;
  /**
   * Counts only while no episode is in the player; otherwise the room for the player replaces it
   * and is not added to it.
   */
  spaceBelow?: number;
};

/**
 * Holds either an ad or an item, and renderItem tells them apart by looking for the ad first.
 */
type Entry<Item> = { key: string; ad?: ListAdConfig; item?: Item };

const MOST_WIDTH = 800;

function Separator() {
  const backgroundColor = useListingBorderColor();
  return <View style={[styles.separator, { backgroundColor }]} />;
}

/** Podcasts or episodes with the publisher's ads among them. A pull loads all podcasts anew. */
export function PodcastEntries<Item>({ items, keyOf, renderItem, ads = [], header, spaceBelow = 0 }: Props<Item>) {
  const dispatch = useAppDispatch();
  // Without a confirmed connection pulling is disabled, and the spinner stays hidden even if the
  // store says it is loading.
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const isLoading = useAppSelector((state) => state.podcasts.loadingPodcasts);
  const hasPlayer = useAppSelector((state) => state.podcasts.currentEpisode !== undefined);
  const color = useListingLightLabelColor();
  // In landscape the rows are held to 800: a window of 1000 by 700 gets 100 on each side. In
  // portrait there is no side padding, however wide the window.
  const { width, height } = useWindowDimensions();
  // The index in an ad's key keeps two ads of the same content type apart.
  const entries: Entry<Item>[] = insertAds(
    items.map((item) => ({ key: keyOf(item), item })),
    ads.map((ad, index) => ({ key: `${ad.contentType}${index}`, ad })),
  );
  return (
    <FlatList
      data={entries}
      renderItem={({ item: { ad, item } }) => (ad ? <ListAd ad={ad} /> : item ? renderItem(item) : null)}
      ListHeaderComponent={header}
      ItemSeparatorComponent={Separator}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      windowSize={7}
      overScrollMode="never"
      refreshControl={
        <RefreshControl
          enabled={isOnline}
          refreshing={isLoading && isOnline}
          onRefresh={() => void dispatch(loadPodcasts(true, true))}
          colors={[color]}
          tintColor={color}
        />
      }
      contentContainerStyle={{
        paddingHorizontal: width > height ? Math.max((width - MOST_WIDTH) / 2, 0) : 0,
        paddingBottom: hasPlayer ? PLAYER_ROOM : spaceBelow,
      }}
    />
  );
}

const styles = StyleSheet.create({ separator: { height: 1, marginHorizontal: 16 } });
