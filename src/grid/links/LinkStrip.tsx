/*
 * Shows links and ads in a list that scrolls in one direction and is several items deep in the
 * other. layoutLinks gives the size of a link and the number in a group, insertAds mixes the ads
 * in, and the mixed list is then cut into groups. The groups follow one another along the
 * scrolling direction, while the items of a group lie across it.
 */
import { type ReactElement, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import { ScrollButtons } from '@/ui/kit/ScrollButtons';
import { useScrollPlace } from '@/ui/kit/useScrollPlace';
import { useListingIconColor, useListingItemBgndColor } from '@/ui/look/listingColors';
import type { Size } from '../layoutPage';
import { insertAds } from './insertAds';
import { layoutLinks } from './layoutLinks';

type Props = {
  config: GridCellConfig;
  size: Size;
  links: ReactElement[];
  /** Each as high as it wants to be. */
  ads: ReactElement[];
};

/** Links side by side that scroll, in groups across the direction of the list. */
export function LinkStrip({ config, size, links, ads }: Props) {
  const { space = 0, direction } = config;
  const isHorizontal = direction === 'horizontal';
  const list = useRef<ScrollView>(null);
  const color = useListingIconColor();
  const backgroundColor = useListingItemBgndColor();
  // A horizontal strip 210 high with 2 elements and a space of 10 gets links (210 - 10) / 2 = 100
  // high. The gaps below must use the same space, or a group would not fill the strip.
  const { item, groupSize } = layoutLinks(size, config);
  const items = insertAds(
    links.map((link) => (
      <View key={link.key} style={item}>
        {link}
      </View>
    )),
    ads.map((ad) => (
      <View key={ad.key} style={{ width: item.width }}>
        {ad}
      </View>
    )),
  );
  // Ads are in the list by now, so an ad takes up a place in its group. Seven items in groups of 3
  // make groups of 3, 3 and 1.
  const groups = Array.from({ length: Math.ceil(items.length / groupSize) }, (_, index) =>
    items.slice(index * groupSize, (index + 1) * groupSize),
  );
  const along = isHorizontal ? 'row' : 'column';
  const across = isHorizontal ? 'column' : 'row';
  const hasButtons = isHorizontal && config.scrollButtons === true;
  const place = useScrollPlace(hasButtons);
  return (
    <>
      <ScrollView
        ref={list}
        horizontal={isHorizontal}
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        {...place.list}
        contentContainerStyle={{ flexDirection: along, gap: space }}
      >
        {groups.map((group) => (
          <View key={group[0]?.key} style={{ flexDirection: across, gap: space }}>
            {group}
          </View>
        ))}
      </ScrollView>
      {hasButtons ? (
        <ScrollButtons
          config={{ enabled: true, color, backgroundColor, opacity: 0.9, border: { radius: 24 } }}
          scrollView={list}
          scrollType="scrollview"
          contDims={size}
          {...place.buttons}
        />
      ) : null}
    </>
  );
}
