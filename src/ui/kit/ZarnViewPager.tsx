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
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { fillUnlessSized } from '@/platform/fillUnlessSized';
import { PageIndicator } from './PageIndicator';
import { hasOldPages, useResizedPages } from './resizedPages';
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

/** Browsers would let a quick swipe pass over pages. */
const eachInTurn = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

/**
 * Pages to swipe through. One list inside another of the same direction would neither scroll nor know its place, but
 * pagers stand inside pagers: so this is a scroll view that draws its pages itself.
 */
export function ZarnViewPager(props: Props) {
  const { ref, children, initialPage = 0, scrollEnabled = true, onPageSelected, onPageScroll } = props;
  const isHorizontal = props.orientation !== 'vertical';
  const pages = Children.toArray(children) as ReactElement[];
  const { size, measured } = useMeasuredSize();
  const [position, setPosition] = useState(initialPage);
  /** The page that is nearest while the pages move. */
  const [nearest, setNearest] = useState(initialPage);
  const [isShown, setIsShown] = useState(false);
  /** The first page is there before its neighbours are drawn. */
  const reach = isShown ? (props.neighbours ?? 1) : 0;
  const list = useRef<ScrollView>(null);
  const current = useRef(initialPage);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const length = size ? (isHorizontal ? size.width : size.height) : 0;

  const placeOf = (index: number) => (isHorizontal ? { x: index * length, y: 0 } : { x: 0, y: index * length });
  useImperativeHandle(ref, () => ({
    setPage: (index, animated = true) => list.current?.scrollTo({ ...placeOf(index), animated }),
  }));

  // The page stays when the window turns.
  const goBack = () => list.current?.scrollTo({ ...placeOf(current.current), animated: false });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another size moves the pages
  useLayoutEffect(goBack, [length, isHorizontal]);
  const onContentSizeChange = useResizedPages(length, goBack);

  useEffect(() => {
    if (length === 0) return;
    const frame = requestAnimationFrame(() => setIsShown(true));
    return () => cancelAnimationFrame(frame);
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
    if (hasOldPages(nativeEvent, pages.length, isHorizontal ? 'width' : 'height')) return;
    const { contentOffset } = nativeEvent;
    pull.move();
    const place = (isHorizontal ? contentOffset.x : contentOffset.y) / length;
    const first = Math.floor(place);
    setNearest(Math.round(place));
    onPageScroll?.({ nativeEvent: { position: first, offset: place - first } });
    clearTimeout(rest.current);
    rest.current = setTimeout(() => select(Math.min(Math.max(Math.round(place), 0), pages.length - 1)), REST);
  };

  return (
    <View {...measured} style={[styles.view, fillUnlessSized(props.style)]} testID={props.testID}>
      {size ? (
        <ScrollView
          ref={list}
          contentOffset={placeOf(Math.min(initialPage, Math.max(pages.length - 1, 0)))}
          horizontal={isHorizontal}
          pagingEnabled
          nestedScrollEnabled
          scrollEnabled={scrollEnabled}
          bounces={props.overdrag === true}
          overScrollMode={props.overScrollMode}
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          onContentSizeChange={onContentSizeChange}
          {...pull.touches}
          onScrollBeginDrag={() => {
            pull.begin();
            tellState('dragging');
          }}
          onScrollEndDrag={() => {
            pull.end();
            tellState('settling');
          }}
        >
          {pages.map((page, index) => (
            <View key={page.key ?? index} style={[size, eachInTurn]}>
              {Math.abs(index - nearest) <= reach ? page : null}
            </View>
          ))}
        </ScrollView>
      ) : null}
      {props.showPageIndicator && pages.length > 1 ? <PageIndicator count={pages.length} position={position} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ view: { overflow: 'hidden' } });
