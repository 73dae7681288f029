import { type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View, type ViewStyle } from 'react-native';
import { keptViews } from '@/platform/pageView';
import type { PageMap, PageMapEntry } from '../pages/pageMap';
import { placeKey } from './placeKey';
import { settledIndex } from './settledIndex';
import type { Travel } from './usePagePlace';

type Props = {
  pageMap: PageMap;
  width: number;
  height: number;
  index: number;
  /** Browsers can't move a strip that lies below another screen. */
  isShown: boolean;
  /** How the strip gets to another `index`. */
  travel: Travel;
  /** The reader has swiped to another position. */
  onSettle: (index: number) => void;
  renderEntry: (entry: PageMapEntry, index: number) => ReactElement;
};

/** Browsers don't tell when a swipe has come to rest: it has when nothing moved for this long. */
const REST = 80;
/** How far from where the strip stands there are pages or pictures of them. */
const REACH = 2;
/** Where browsers let a swipe come to rest; Android counts the widths itself. */
const stop = { position: 'absolute', top: 0, scrollSnapAlign: 'start' } as ViewStyle;

/** All positions side by side; only those near the one on show are drawn. Made anew for another map or width. */
export function PageStrip({ pageMap, width, height, index, isShown, travel, onSettle, renderEntry }: Props) {
  const strip = useRef<ScrollView>(null);
  const [start] = useState({ x: index * width, y: 0 });
  /** The position that is passing by. */
  const [passing, setPassing] = useState(index);
  /** Where the strip is or is going. */
  const place = useRef<number>(undefined);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** On its way to `place` by itself: the page that it leaves or passes hasn't been chosen by the reader. */
  const isTravelling = useRef(false);

  useLayoutEffect(() => {
    if (!isShown || place.current === index) return;
    // The reader has swiped further meanwhile.
    if (travel === 'swipe' && place.current !== undefined) return;
    const animated = travel === 'glide' && place.current !== undefined;
    place.current = index;
    isTravelling.current = animated;
    clearTimeout(rest.current);
    strip.current?.scrollTo({ x: index * width, animated });
  }, [index, width, isShown, travel]);

  useEffect(() => () => clearTimeout(rest.current), []);

  const settle = (offset: number) => {
    isTravelling.current = false;
    const reached = settledIndex(offset, width);
    if (reached === undefined || reached === place.current || !pageMap[reached]) return;
    place.current = reached;
    onSettle(reached);
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Browsers tell a strip that is gone already that it stands at its start.
    if (!strip.current) return;
    const { x } = nativeEvent.contentOffset;
    clearTimeout(rest.current);
    const position = Math.round(x / width);
    setPassing(position);
    const isAtPage = Math.abs(x - position * width) < 1;
    if (isAtPage && (!isTravelling.current || position === place.current)) settle(x);
    else rest.current = setTimeout(() => settle(x), REST);
  };

  const places = pageMap
    .flatMap((entry, position) => {
      const isClose = Math.abs(position - index) <= 1 || Math.abs(position - passing) <= REACH;
      return isClose ? [{ entry, position, key: placeKey(position, index, keptViews) }] : [];
    })
    // Always in the same order: a view that changed its place among the others would be taken off the screen for a moment.
    .sort((a, b) => (a.key < b.key ? -1 : 1));

  return (
    <ScrollView
      ref={strip}
      style={{ width, height, flexGrow: 0 }}
      contentContainerStyle={{ width: pageMap.length * width, height }}
      contentOffset={start}
      horizontal
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      {places.map(({ entry, position, key }) => (
        <View key={key} style={[stop, { left: position * width }]}>
          {renderEntry(entry, position)}
        </View>
      ))}
    </ScrollView>
  );
}
