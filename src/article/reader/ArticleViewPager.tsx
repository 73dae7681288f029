import { type Ref, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import type { ArticleRef } from '@/foundation/records/article';
import { type PagerHandle, ZarnViewPager } from '@/ui/kit/ZarnViewPager';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useArticleConfig } from '../articleConfig';
import { ArticleView, type ArticleViewProps } from '../page/ArticleView';
import { growNeighborCount, isNear } from './articleList';

type Props = {
  pagerRef: Ref<PagerHandle>;
  list: ArticleRef[];
  index: number;
  isRound: boolean;
  onSelected: (position: number) => void;
  turn: (step: 1 | -1) => void;
  /** The room that is kept free below. */
  bottom: number;
  /** The pages are being moved. */
  onMove: () => void;
  /** What all articles have in common. */
  page: Omit<ArticleViewProps, 'article' | 'isVisible' | 'isLoaded' | 'openNextArticle' | 'openPreviousArticle'>;
};

/** Milliseconds that the first article has for itself. */
const HEAD_START = 100;
/** Share of a page that rounding may make of none. */
const AT_REST = 0.01;

/** How many articles are drawn ahead: none before the first one is there, and after a turn of the device. */
function useNeighborCount(viewSize: { width: number; height: number }) {
  const { maxPreloadedNeighbors } = useArticleConfig() ?? {};
  const frame = `${viewSize.width} ${viewSize.height}`;
  const [known, setKnown] = useState({ frame, count: 0 });
  const [isFirstShown, setIsFirstShown] = useState(false);
  const count = known.frame === frame ? known.count : 0;
  const isLoaded = () => {
    setKnown((state) => ({
      frame,
      count: growNeighborCount(state.frame === frame ? state.count : 0, maxPreloadedNeighbors),
    }));
    // The first report is that of the article on show: no other is drawn before.
    setTimeout(() => setIsFirstShown(true), HEAD_START);
  };
  return { count: isFirstShown ? count : 0, isLoaded };
}

export function ArticleViewPager({ pagerRef, list, index, isRound, onSelected, turn, onMove, bottom, page }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { count, isLoaded } = useNeighborCount(page.viewSize);
  // A turn waits for no further neighbour, which can be very long.
  const drawnAround = useDeferredValue(index);
  const { mainFrame } = page.artLayoutConf;
  const slotStyle = [
    styles.slot,
    { backgroundColor: getConfigBackgroundColor(customColors, mainFrame, scheme) },
    getMarginStyles(mainFrame),
    getPaddingStyles(mainFrame),
  ];
  // A turn of the device puts the page back into its place, which is no move.
  const onPageScroll = ({
    nativeEvent: { position, offset },
  }: {
    nativeEvent: { position: number; offset: number };
  }) => {
    if (Math.abs(position + offset - index) > AT_REST) onMove();
  };
  const openNextArticle = () => turn(1);
  const openPreviousArticle = () => turn(-1);
  return (
    <ZarnViewPager
      ref={pagerRef}
      style={[styles.pager, { marginBottom: bottom }]}
      initialPage={index}
      neighbours={count + 1}
      overdrag
      overScrollMode="never"
      onPageScroll={onPageScroll}
      onPageSelected={({ nativeEvent }) => onSelected(nativeEvent.position)}
      onPullBeyond={turn}
    >
      {list.map((article, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an article may come back later in the list
        <View key={`${article.page ?? article.edition} ${article.uuid} ${position}`} style={slotStyle}>
          {position === index || isNear(position, drawnAround, count) ? (
            <ArticleView
              {...page}
              article={article}
              isVisible={position === index}
              isLoaded={isLoaded}
              openNextArticle={isRound || position < list.length - 1 ? openNextArticle : undefined}
              openPreviousArticle={isRound || position > 0 ? openPreviousArticle : undefined}
            />
          ) : null}
        </View>
      ))}
    </ZarnViewPager>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 }, slot: { flex: 1, overflow: 'hidden' } });
