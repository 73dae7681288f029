/*
 * Lays the pages side by side in a horizontally paging scroll view, with the tab bar above or
 * below them. The index from outside decides which page is in view: when it changes, the view is
 * scrolled there without animation. A swipe goes the other way, as its resting place is turned
 * into a page name for onOpen, and the caller is expected to answer with a new index.
 */
import { type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import type { TabbarConfig, TabConfig, TopTabbarConfig } from '@/config/formats/remoteConfig/tabbar';
import { hasOldPages, useResizedPages } from '@/ui/kit/resizedPages';
import { TopTabBar } from './TopTabBar';

type Page = { key: string; name: string; tab: TabConfig | undefined; render: (() => ReactElement) | undefined };
type Props = { bar: TopTabbarConfig | TabbarConfig; index: number; pages: Page[]; onOpen: (name: string) => void };

/** Browsers don't tell when a swipe has come to rest. */
const REST = 80;

/** A page is built when it is first opened, unless it is to be ready from the start, and then stays. */
export function TopTabView({ bar, index, pages, onOpen }: Props) {
  const [width, setWidth] = useState(0);
  const [opened, setOpened] = useState<string[]>([]);
  const scroller = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Being lazy is the default: only an explicit false builds every page at once. A single tab can
  // still opt out with its own lazy: false.
  const isWholeBarLazy = !('lazy' in bar) || bar.lazy !== false;
  const canSwipe = !('swipeEnabled' in bar) || bar.swipeEnabled !== false;
  const openKey = pages[index]?.key;
  // Set while rendering, so React renders again before showing anything; the includes check ends
  // the repetition. Keys are only added, which is why a page stays built after the reader leaves
  // it.
  if (openKey && !opened.includes(openKey)) setOpened([...opened, openKey]);

  const goToTab = () => scroller.current?.scrollTo({ x: index * width, animated: false });
  // Runs before painting, and also when the width changes: page 2 begins at 720 with a width of
  // 360, but at 1600 with 800.
  useLayoutEffect(goToTab, [index, width]);
  const onContentSizeChange = useResizedPages(width, goToTab);
  useEffect(() => () => clearTimeout(rest.current), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (hasOldPages(nativeEvent, pages.length)) return;
    // Rounds to the nearest page: an offset of 700 at a width of 360 gives 1.94, so page 2.
    const target = Math.round(nativeEvent.contentOffset.x / width);
    clearTimeout(rest.current);
    // Each scroll event restarts the timer, so only the last position counts. A target without a
    // page opens nothing, nor does the current index, where scrolling by goToTab ends.
    rest.current = setTimeout(() => {
      const page = pages[target];
      if (page && target !== index) onOpen(page.name);
    }, REST);
  };

  const tabBar = <TopTabBar bar={bar} tabs={pages} index={index} onOpen={onOpen} />;
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}>
      {bar.position === 'bottom' ? null : tabBar}
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        scrollEnabled={canSwipe}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={onContentSizeChange}
        style={styles.fill}
        contentContainerStyle={styles.pages}
      >
        {pages.map(({ key, tab, render }) => (
          <View key={key} style={{ width, height: '100%' }}>
            {width > 0 && (opened.includes(key) || !isWholeBarLazy || tab?.lazy === false) ? render?.() : null}
          </View>
        ))}
      </ScrollView>
      {bar.position === 'bottom' ? tabBar : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, pages: { height: '100%' } });
