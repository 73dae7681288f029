/*
 * Lays out one page of cells in the given area and draws them in a scroll view. layoutPage gives
 * the sizes and a box for each cell, and useCellReach turns the scroll position into a limit down
 * to which cells are mounted. Cells of type "publication" go first, the others follow once the
 * page has been drawn. The page also passes its aspects on to its cells and sets the screen's
 * title while it is on show.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useContext, useEffect, useMemo } from 'react';
import { type RefreshControlProps, ScrollView, StyleSheet, View } from 'react-native';
import type { GridPageConfig } from '@/config/formats/gridPage';
import { getPaddingStyles } from '@/config/look/insets';
import { useIsDrawn } from '@/ui/kit/useIsDrawn';
import { addBackgroundGradient, addBackgroundImage } from '@/ui/look/backgrounds';
import { GridGradient } from './components/GridGradient';
import { useBoxLook } from './components/useBoxLook';
import { GridCell } from './GridCell';
import { type GridCellProps, TemplatesContext } from './gridParts';
import { layoutPage, type Size } from './layoutPage';
import { useCellReach } from './useCellReach';

type Props = Omit<GridCellProps, 'config'> & {
  page: Partial<GridPageConfig>;
  /**
   * Compared by identity: a new object with the same numbers lays out the page again and gives the
   * cells new boxes.
   */
  area: Size;
  refreshControl?: ReactElement<RefreshControlProps>;
};

/** A page of cells, which scrolls when they need more than its height. */
export function GridPage({ page, area, refreshControl, ...place }: Props) {
  const { templates, aspects } = useContext(TemplatesContext);
  // Kept by hand: the compiler keeps nothing that a later hook depends on, and new boxes would draw every cell anew.
  const placed = useMemo(() => layoutPage(area, page), [area, page]);
  // The height that can be seen and the height of all cells, from which the reach is worked out.
  const heights = { view: placed.page.height, content: placed.content.height };
  const { reach, scrollTo } = useCellReach(heights, page.visibleContentOffset);
  // The shadow belongs to the grid of cells, which scrolls. The rest of the look belongs to the
  // page, which stands still.
  const { shadow, ...ground } = page;
  const look = useBoxLook(ground);
  const gridLook = useBoxLook({ shadow });
  const { name, borderOpacity = 0 } = page;

  const navigation = useNavigation();
  // A page outside a pager has neither index, and since undefined equals undefined it counts as on
  // show.
  const isOnShow = place.pageIndex === place.curIndex;
  // In a pager several pages may be mounted at once, so without the test a neighbour could set its
  // name as the title.
  useEffect(() => {
    if (name && isOnShow) navigation.setOptions({ title: name });
  }, [navigation, name, isOnShow]);

  // The front page is drawn first, what surrounds it right after.
  const isDrawn = useIsDrawn();
  // A cell is mounted once its upper edge lies above the reach: with a reach of 900 a cell at 899
  // is drawn and one at 900 waits for scrolling.
  const reached = placed.cells.filter(({ box }) => box.top < reach);
  const covers = reached.filter(({ cell }) => cell.contentType === 'publication');
  // Without a publication within reach there is nothing to prefer, and all reached cells are drawn
  // at once.
  const cells = isDrawn || covers.length === 0 ? reached : covers;
  // A page that fits does not bounce, unless it can be refreshed, as iOS needs the bounce for
  // pulling.
  const content = (
    <ScrollView
      style={styles.fill}
      contentContainerStyle={getPaddingStyles(page)}
      bounces={placed.isScrolling || refreshControl !== undefined}
      overScrollMode={placed.isScrolling ? 'auto' : 'never'}
      refreshControl={refreshControl}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => scrollTo(nativeEvent.contentOffset.y)}
      nestedScrollEnabled
    >
      <View style={[placed.content, gridLook]}>
        {cells.map(({ key, cell, box }) => (
          <GridCell key={key} cell={cell} box={box} {...place} />
        ))}
      </View>
    </ScrollView>
  );
  return (
    <TemplatesContext value={{ templates, aspects: page.aspects ? [...aspects, ...page.aspects] : aspects }}>
      <View style={[styles.page, placed.page, look]}>
        {addBackgroundImage(addBackgroundGradient(content, page), page)}
        {borderOpacity > 0 ? (
          <GridGradient
            gradientColor={page.borderGradientColor}
            backgroundColor={page.backgroundColor}
            borderOpacityHeight={borderOpacity}
            borderLocation={page.borderLocation}
          />
        ) : null}
      </View>
    </TemplatesContext>
  );
}

const styles = StyleSheet.create({ page: { alignSelf: 'center' }, fill: { flex: 1 } });
