/*
 * Shows articles in a scrolling list, vertical or horizontal, whose teasers are sized from the
 * measured room. The outer view is measured first, and the list appears only once a size is known.
 * Section titles and ads are drawn within the item of the article they precede, so the list's
 * indexes stay those of `nodes`. Scroll events feed both the shared `scrollY` value and the hook
 * behind the scroll buttons.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import type { ArticleListAd, ArticleListConfig } from '@/config/formats/cells/articleList';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { GridHtml } from '@/grid/GridHtml';
import { ScrollButtons } from '@/ui/kit/ScrollButtons';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useScrollPlace } from '@/ui/kit/useScrollPlace';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import type { DynArticleNode } from '../articleDocument';
import { ArticleTeaser } from '../teaser/ArticleTeaser';
import { ArticleSectionTitle } from './ArticleSectionTitle';
import { type ArticleListData, chooseContentBox, getTeaserSize, placeAds } from './listLayout';
import { useListRefresh } from './useListRefresh';

type Props = {
  config: ArticleListConfig;
  articleData: ArticleListData;
  onRefresh: () => Promise<void>;
  pagename: string;
  onJump?: (index: number) => void;
};

/** Articles in a list that scrolls, with titles and ads between them. */
export function ArticleListScrollView({ config, articleData: { nodes, count }, onRefresh, pagename, onJump }: Props) {
  const { direction, scrollable, space = 0, layout, sections, adList = [] } = config;
  const isHorizontal = direction === 'horizontal';
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { size: room, measured } = useMeasuredSize();
  // Starts with the first measurement, if there is one. Setting it during a render makes React
  // render again at once, and the comparison of widths ends that. A change from 400 by 800 to 400
  // by 500 keeps the old size.
  const [size, setSize] = useState(room);
  // Bars and keyboards come and go below the list: its teasers follow its width only.
  if (room && room.width !== size?.width) setSize(room);
  const list = useRef<FlashListRef<DynArticleNode>>(null);
  const refreshControl = useListRefresh(onRefresh);
  // The initializer creates the value once, so that teasers keep following the same one across
  // renders.
  const [scrollY] = useState(() => new Animated.Value(0));

  // The box chosen for the first article decides about the buttons of the whole list, and they
  // appear only in a horizontal one.
  const buttons = chooseContentBox(layout, 0)?.scrollButtons;
  const hasButtons = isHorizontal && buttons?.enabled === true;
  const place = useScrollPlace(hasButtons);
  // `scrollY` reaches the teasers only with an animation value above 0.
  const hasParallax = (layout?.contentBox?.image?.animationValue ?? 0) > 0;
  const adPlaces = placeAds(adList, nodes.length);

  // Takes the place of the handler in `place.list`, so it has to pass the event on, or the hook
  // would no longer learn of scrolling.
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrollY.setValue(event.nativeEvent.contentOffset.y);
    place.list.onScroll?.(event);
  };

  const renderItem = ({ item: node, index }: { item: DynArticleNode; index: number }) => {
    if (!size) return null;
    const section = sections?.find((entry) => entry.index === index);
    // `adPlaces` runs parallel to `adList`: the position of this index there is the position of
    // the ad. Without a match `indexOf` gives -1, and the ad is undefined.
    const ad = adList[adPlaces.indexOf(index)];
    const teaser = getTeaserSize(size, config, count, index);
    // The last article gets no gap. This goes by `count`, so while fewer nodes than that are
    // loaded, the last one shown keeps its gap.
    const gap = index === count - 1 ? 0 : space;
    return (
      <>
        {section ? <ArticleSectionTitle sectionElem={section} onJump={onJump} /> : null}
        {ad ? <Ad config={ad} /> : null}
        <View style={[teaser, isHorizontal ? { marginRight: gap } : { marginBottom: gap }]}>
          <ArticleTeaser
            node={node}
            nodes={nodes}
            layout={layout}
            contentBox={chooseContentBox(layout, index)}
            editionAccess={config.editionAccess}
            accessWithAnyEdition={config.accessWithAnyEdition}
            pagename={pagename}
            index={index}
            itemHeight={teaser.height}
            scrollY={hasParallax ? scrollY : undefined}
          />
        </View>
      </>
    );
  };

  // `onScroll` must come after the spread of `place.list`, or the spread would replace `follow`.
  // `extraData` names what `renderItem` reads besides the nodes. Keys are indexes, so they stay
  // unique even if an article occurs twice. Pulling to refresh is left out for horizontal lists
  // and for those that may not scroll.
  return (
    <View {...measured} style={styles.fill}>
      {size ? (
        <FlashList
          // Another direction is another list.
          key={direction}
          ref={list}
          data={nodes}
          extraData={[size, config, count]}
          renderItem={renderItem}
          keyExtractor={(_, index) => String(index)}
          horizontal={isHorizontal}
          scrollEnabled={scrollable !== false}
          nestedScrollEnabled
          overScrollMode="never"
          refreshControl={isHorizontal || scrollable === false ? undefined : refreshControl}
          {...place.list}
          onScroll={follow}
          style={{
            backgroundColor: config.backgroundColor
              ? getConfigBackgroundColor(customColors, config, scheme)
              : undefined,
          }}
        />
      ) : null}
      {size && hasButtons ? (
        <ScrollButtons config={buttons} scrollView={list} contDims={size} {...place.buttons} />
      ) : null}
    </View>
  );
}

/**
 * Types other than `html` draw nothing. Without a configured size the frame is 0 by 0, apart from
 * its paddings.
 */
function Ad({ config }: { config: ArticleListAd }) {
  const { width = 0, height = 0 } = config.htmlConfig?.size ?? {};
  if (config.type !== 'html') return null;
  return (
    <View style={[styles.ad, { width, height }, getMarginStyles(config), getPaddingStyles(config)]}>
      <GridHtml config={config} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, ad: { alignSelf: 'center' } });
