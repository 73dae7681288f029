import {
  Children,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { fillUnlessSized } from '@/platform/fillUnlessSized';
import { PageIndicator } from './PageIndicator';
import { useMeasuredSize } from './useMeasuredSize';
import { usePull } from './usePull';

export type PagerHandle = {
  /** Goes there by way of the pages between, or at once. */
  setPage(index: number, animated?: boolean): void;
};

type Event<Values> = { nativeEvent: Values };

type Props = {
  ref?: Ref<PagerHandle>;
  /** Each child is a page. Only those near the current one are mounted. */
  children?: ReactNode;
  initialPage?: number;
  orientation?: 'horizontal' | 'vertical';
  scrollEnabled?: boolean;
  /** How many pages are mounted on each side of the current one; 1 by default. */
  neighbours?: number;
  /** Whether the pages can be pulled beyond the first and the last. */
  overdrag?: boolean;
  /** Such a pull has ended: -1 before the first page, 1 behind the last. */
  onPullBeyond?: (direction: 1 | -1) => void;
  overScrollMode?: 'auto' | 'always' | 'never';
  showPageIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPageSelected?: (event: Event<{ position: number }>) => void;
  onPageScroll?: (event: Event<{ position: number; offset: number }>) => void;
  onPageScrollStateChanged?: (event: Event<{ pageScrollState: 'idle' | 'dragging' | 'settling' }>) => void;
};

/** Browsers don't tell when a swipe has come to rest: it has when nothing moved for this long. */
const REST = 80;

/** Pages to swipe through. */
export function ZarnViewPager(props: Props) {
  const { ref, children, initialPage = 0, scrollEnabled = true, onPageSelected, onPageScroll } = props;
  const isHorizontal = props.orientation !== 'vertical';
  const pages = Children.toArray(children) as ReactElement[];
  const { size, measured } = useMeasuredSize();
  const [position, setPosition] = useState(initialPage);
  const list = useRef<FlatList<ReactElement>>(null);
  const current = useRef(initialPage);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const length = size ? (isHorizontal ? size.width : size.height) : 0;

  useImperativeHandle(ref, () => ({
    setPage: (index, animated = true) => list.current?.scrollToOffset({ offset: index * length, animated }),
  }));

  // The page stays when the window turns.
  useLayoutEffect(() => {
    list.current?.scrollToOffset({ offset: current.current * length, animated: false });
  }, [length]);

  useEffect(() => () => clearTimeout(rest.current), []);

  const pull = usePull(isHorizontal, () => {
    if (current.current === pages.length - 1) props.onPullBeyond?.(1);
    else if (current.current === 0) props.onPullBeyond?.(-1);
  });

  const tellState = (pageScrollState: 'idle' | 'dragging' | 'settling') =>
    props.onPageScrollStateChanged?.({ nativeEvent: { pageScrollState } });

  const select = (index: number) => {
    tellState('idle');
    if (index === current.current) return;
    current.current = index;
    setPosition(index);
    onPageSelected?.({ nativeEvent: { position: index } });
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset } = nativeEvent;
    pull.move();
    const place = (isHorizontal ? contentOffset.x : contentOffset.y) / length;
    const first = Math.floor(place);
    onPageScroll?.({ nativeEvent: { position: first, offset: place - first } });
    clearTimeout(rest.current);
    rest.current = setTimeout(() => select(Math.min(Math.max(Math.round(place), 0), pages.length - 1)), REST);
  };

  return (
    <View {...measured} style={[styles.view, fillUnlessSized(props.style)]} testID={props.testID}>
      {size ? (
        <FlatList
          ref={list}
          data={pages}
          renderItem={({ item }) => <View style={size}>{item}</View>}
          keyExtractor={(page, index) => String(page.key ?? index)}
          getItemLayout={(_, index) => ({ length, offset: length * index, index })}
          initialScrollIndex={pages.length > 0 ? Math.min(initialPage, pages.length - 1) : undefined}
          initialNumToRender={1}
          windowSize={2 * (props.neighbours ?? 1) + 1}
          horizontal={isHorizontal}
          pagingEnabled
          scrollEnabled={scrollEnabled}
          bounces={props.overdrag === true}
          overScrollMode={props.overScrollMode}
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          {...pull.touches}
          onScrollBeginDrag={() => {
            pull.begin();
            tellState('dragging');
          }}
          onScrollEndDrag={() => {
            pull.end();
            tellState('settling');
          }}
        />
      ) : null}
      {props.showPageIndicator && pages.length > 1 ? <PageIndicator count={pages.length} position={position} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ view: { overflow: 'hidden' } });
