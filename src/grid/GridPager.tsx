/*
 * Shows several pages to swipe through, with a bar above that names them. choosePages picks the
 * pages from the variant and the reader's stored list. The pager leads and the state follows: a
 * press on the bar moves the pager, whose selection event then sets the index for bar and pages.
 * The swipe offset runs through an animated value, so pages can shrink on the way without drawing
 * React components anew.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Animated, type RefreshControlProps, StyleSheet, View } from 'react-native';
import type { GridVariant } from '@/config/formats/grid';
import { fillIn } from '@/store/fillIn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSectionList } from '@/store/slices/settingsReducer';
import { type PagerHandle, ZarnViewPager } from '@/ui/kit/ZarnViewPager';
import { GridError } from './components/GridError';
import { GridPage } from './GridPage';
import type { GridCellProps } from './gridParts';
import type { Size } from './layoutPage';
import { choosePages } from './pager/choosePages';
import { SectionBar } from './pager/SectionBar';
import { usePageBar } from './pager/usePageBar';

type Props = Pick<GridCellProps, 'gridname' | 'params'> & {
  variant: GridVariant;
  area: Size;
  refreshControl?: ReactElement<RefreshControlProps>;
};

/** Pages to swipe through, under a bar with their names. */
export function GridPager({ variant, area, refreshControl, ...place }: Props) {
  const { gridname } = place;
  const dispatch = useAppDispatch();
  const list = useAppSelector((state) => state.settingsReducer.sectionList[gridname]);
  // The names serve as keys of the pages below, so they must differ from each other.
  const { pages, freshList } = choosePages(variant.pages ?? [], list);
  const { bar, problem } = usePageBar(variant.pageBar);
  const pager = useRef<PagerHandle>(null);
  const [index, setIndex] = useState(0);
  // Made once by the initialiser and kept, so that the scale stays tied to the same value across
  // draws.
  const [swipe] = useState(() => new Animated.Value(0));

  // Writing to the store has to wait until after drawing. Without a fresh list nothing is written.
  useEffect(() => {
    if (freshList) fillIn(() => dispatch(setSectionList(freshList, gridname)));
  }, [freshList, gridname, dispatch]);

  // The list may become shorter than the index: 4 with three pages gives 2. With no pages the
  // upper limit is -1, and the outer bound brings it back to 0.
  const curIndex = Math.max(Math.min(index, pages.length - 1), 0);
  if (problem !== undefined) return <GridError message={problem} />;
  const { swipeScaleAnimation: scaling = 0 } = variant;
  // Pages are smallest halfway through a swipe: a scaling of 0.2 gives 1 at rest, 0.95 at a
  // quarter, 0.9 in the middle and 1 again at the end. Values outside 0 to 1, and both ends,
  // switch the effect off.
  const scale =
    scaling > 0 && scaling < 1
      ? swipe.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1 - scaling / 2, 1] })
      : 1;
  // The bar takes its height from the pages: 600 with a bar of 40 leaves 560.
  const pageArea = { width: area.width, height: area.height - (bar?.height ?? 0) };
  // Leaves the index alone on purpose, as it changes when the pager reports the page.
  const onJump = (next: number) => pager.current?.setPage(next);
  return (
    <View style={styles.fill}>
      {bar ? (
        <SectionBar bar={bar} names={pages.map(({ name }) => name ?? '')} index={curIndex} onJump={onJump} />
      ) : null}
      {pages.length > 0 ? (
        <ZarnViewPager
          ref={pager}
          style={styles.fill}
          onPageSelected={({ nativeEvent }) => setIndex(nativeEvent.position)}
          onPageScroll={({ nativeEvent }) => swipe.setValue(nativeEvent.offset)}
        >
          {pages.map((page, pageIndex) => (
            <Animated.View key={page.name} style={[styles.fill, { transform: [{ scale }] }]}>
              <GridPage
                {...place}
                page={page}
                area={pageArea}
                pagename={page.name ?? ''}
                pageIndex={pageIndex}
                curIndex={curIndex}
                onJump={onJump}
                refreshControl={refreshControl}
              />
            </Animated.View>
          ))}
        </ZarnViewPager>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
