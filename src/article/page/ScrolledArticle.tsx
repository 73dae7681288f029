/*
 * Scrolls an article and passes its offset on at different rates. Each scroll event sets
 * `scrollY`, which needs no render, while the `position` state follows at intervals and feeds the
 * progress line and the reading report. Changes of the offset go to the header's callback, but
 * only for the visible article. `last` remembers the offset between events; code that scrolls by
 * itself must update it first, or the header would take the jump for the reader's movement.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type NativeScrollEvent, type ScrollView, StyleSheet } from 'react-native';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { selectConfig, useConfig } from '@/config/accessors/configValue';
import type { ArticleRef } from '@/foundation/records/article';
import type { EditionInfo } from '@/foundation/records/edition';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { trackArticle } from '@/tracking/trackArticle';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { RefreshControl } from '@/ui/kit/RefreshControl';
import { selectArticleConfig, useArticleConfig } from '../articleConfig';
import { ReadProgress } from './ReadProgress';
import { getReadShare, useArticleTracking } from './useArticleTracking';

/** Milliseconds between two reports of the position. */
const PAUSE = 100;

/**
 * The state is read when the report is dispatched, so it carries the configuration of that moment.
 * An edition missing from the configuration is reported as the article names it, and the page
 * number stays unset without an edition that was read.
 */
const reportReading =
  (article: ArticleRef, readEdition: EditionInfo | undefined, seconds: number, share: number): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    trackArticle(
      article,
      selectArticleConfig(state)?.elementSettings,
      selectConfig(state, 'analytics'),
      selectConfig(state, 'object'),
      getConfigEdition(state.paperConfig.editions, article.edition) ?? article.edition,
      readEdition ? state.editionlist.data[readEdition.uuid]?.pageno : undefined,
      seconds,
      share,
      dispatch,
    );
  };

type Props = {
  article: ArticleRef;
  isVisible: boolean;
  editionInfo: EditionInfo | undefined;
  viewSize: { width: number; height: number };
  /**
   * Only used to notice that the lines have moved; the text itself is styled by the children.
   */
  textSize: number | undefined;
  headerHeight: number;
  /** How far the header has made room for the text. */
  headerShift: Animated.AnimatedInterpolation<number>;
  onHeaderVisibilityChange: (change: number, offset: number) => void;
  refreshing: boolean;
  onRefresh: () => void;
  scrollY: Animated.Value;
  children: ReactNode;
};

/** What is seen of an article, and for how long. */
export function ScrolledArticle({ article, isVisible, refreshing, onRefresh, children, ...props }: Props) {
  const { uuid } = article;
  const { viewSize, headerHeight, headerShift, scrollY, onHeaderVisibilityChange } = props;
  const dispatch = useAppDispatch();
  const config = useArticleConfig();
  // An unknown state counts as offline here, which disables pulling but leaves the control in
  // place.
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const isSmooth = useConfig('commonGui.animation.imageView') === true;
  const scroller = useRef<ScrollView>(null);
  const [position, setPosition] = useState(0);
  // Still the old height while `onContentSizeChange` runs, which is what the new offset is
  // calculated from.
  const [contentHeight, setContentHeight] = useState(0);
  // 0 until the first layout; until then the content takes its least height from `viewSize`.
  const [viewHeight, setViewHeight] = useState(0);
  const last = useRef({ offset: 0, time: 0 });
  /** Another width or text size moves every line. */
  const lines = `${viewSize.width} ${props.textSize}`;
  // The lines that the last measured height belongs to.
  const knownLines = useRef(lines);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an article begins at its top whenever it is turned to
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ y: 0, animated: false });
    // With the offset cleared, the scroll event that follows counts as no movement and leaves the
    // header alone.
    last.current.offset = 0;
    scrollY.setValue(0);
  }, [isVisible, uuid, scrollY]);

  useArticleTracking(uuid, isVisible, (seconds) =>
    dispatch(reportReading(article, props.editionInfo, seconds, getReadShare(contentHeight, viewHeight, position))),
  );

  const onScroll = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
    const { y } = nativeEvent.contentOffset;
    scrollY.setValue(y);
    const { offset, time } = last.current;
    const now = Date.now();
    // Each `setPosition` renders the component, so events in between are left out: of events 0, 60
    // and 120 ms after a first one, the last is the next to count.
    if (now - time > PAUSE) {
      setPosition(y);
      last.current.time = now;
    }
    // Positive when the reader moves down the text. An article out of sight is also scrolled to
    // its top, and must not move the header by that.
    if (isVisible && Math.abs(y - offset) > 0.1) onHeaderVisibilityChange(y - offset, y);
    last.current.offset = y;
  };

  const onContentSizeChange = (_width: number, height: number) => {
    const { offset } = last.current;
    // Content that grows for another reason, such as a picture, keeps its offset. So does a text
    // at its top, and one not measured before, which would mean dividing by 0.
    if (knownLines.current !== lines && offset > 0 && contentHeight > 0) {
      // Keeps the same share of the text above the edge: offset 600 of 2000 becomes 900 when the
      // height grows to 3000.
      const y = (offset * height) / contentHeight;
      // The reader hasn't scrolled, so the header stays as it is.
      last.current.offset = y;
      scroller.current?.scrollTo({ y, animated: false });
    }
    // Set after the comparison, so that one change of width or text size moves the text only once.
    knownLines.current = lines;
    setContentHeight(height);
  };

  return (
    <>
      <Animated.ScrollView
        ref={scroller}
        style={styles.fill}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={isSmooth ? 10 : 16}
        onScroll={onScroll}
        onContentSizeChange={onContentSizeChange}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => setViewHeight(nativeEvent.layout.height)}
        refreshControl={
          // There also without a network: the text would jump to its top when this comes or goes.
          config?.allowRefreshContent === false ? undefined : (
            <RefreshControl
              enabled={isOnline}
              refreshing={refreshing}
              onRefresh={onRefresh}
              progressViewOffset={headerHeight}
            />
          )
        }
      >
        <Animated.View
          style={[
            styles.content,
            {
              minHeight: viewHeight || viewSize.height,
              paddingTop: headerHeight,
              transform: [{ translateY: headerShift }],
            },
          ]}
        >
          {children}
        </Animated.View>
      </Animated.ScrollView>
      <Animated.View
        pointerEvents="none"
        style={[styles.progress, { top: headerHeight, transform: [{ translateY: headerShift }] }]}
      >
        <ReadProgress width={viewSize.width} share={position / (contentHeight - viewHeight)} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { alignItems: 'center' },
  progress: { position: 'absolute', left: 0 },
});
