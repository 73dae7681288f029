import { type ReactElement, useEffect, useLayoutEffect, useRef } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import type { PageMap, PageMapEntry } from '../pages/pageMap';
import { settledIndex } from './settledIndex';

type Props = {
  pageMap: PageMap;
  width: number;
  height: number;
  index: number;
  /** How the strip gets to another `index`. */
  isAnimated: boolean;
  /** The reader has swiped to another position. */
  onSettle: (index: number) => void;
  renderEntry: (entry: PageMapEntry, index: number) => ReactElement;
};

/** Browsers don't tell when a swipe has come to rest: it has when nothing moved for this long. */
const REST = 80;
/** All positions side by side; only those near the one on show are drawn. Made anew for another map or width. */
export function PageStrip({ pageMap, width, height, index, isAnimated, onSettle, renderEntry }: Props) {
  const list = useRef<FlatList<PageMapEntry>>(null);
  /** Where the strip is or is going. */
  const place = useRef<number>(undefined);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** On its way to `place` by itself: the page that it leaves or passes hasn't been chosen by the reader. */
  const isTravelling = useRef(false);

  useLayoutEffect(() => {
    if (place.current === index) return;
    const animated = isAnimated && place.current !== undefined;
    place.current = index;
    isTravelling.current = animated;
    clearTimeout(rest.current);
    list.current?.scrollToOffset({ offset: index * width, animated });
  }, [index, width, isAnimated]);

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
    if (!list.current) return;
    const { x } = nativeEvent.contentOffset;
    clearTimeout(rest.current);
    const position = Math.round(x / width);
    const isAtPage = Math.abs(x - position * width) < 1;
    if (isAtPage && (!isTravelling.current || position === place.current)) settle(x);
    else rest.current = setTimeout(() => settle(x), REST);
  };

  return (
    <FlatList
      ref={list}
      style={{ width, height, flexGrow: 0 }}
      data={pageMap}
      extraData={renderEntry}
      renderItem={(item) => renderEntry(item.item, item.index)}
      keyExtractor={(_, position) => String(position)}
      getItemLayout={(_, position) => ({ length: width, offset: width * position, index: position })}
      initialScrollIndex={index}
      initialNumToRender={1}
      windowSize={5}
      horizontal
      pagingEnabled
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
    />
  );
}
