/*
 * Gives a grid variant its frame and decides how its pages are shown. The variant's margins and
 * paddings are taken off the given size, and what remains is the area that the pages are laid out
 * in. A single page is drawn directly and several go to GridPager, both with the same refresh
 * control.
 */
import { StyleSheet, View } from 'react-native';
import type { GridVariant } from '@/config/formats/grid';
import {
  getInnerHeight,
  getMarginHeight,
  getMarginStyles,
  getMarginWidth,
  getPaddingStyles,
  getPaddingWidth,
} from '@/config/look/insets';
import { useBoxLook } from './components/useBoxLook';
import { GridPage } from './GridPage';
import { GridPager } from './GridPager';
import type { GridCellProps } from './gridParts';
import type { Size } from './layoutPage';
import { useRefresh } from './useRefresh';

type Props = Pick<GridCellProps, 'gridname' | 'params'> & { variant: GridVariant; size: Size };

/** One page, or several under a bar with their names. */
export function GridLayout({ variant, size, ...place }: Props) {
  const { pages = [], pageBar } = variant;
  const look = useBoxLook(variant);
  // The hook is called in either case and is told whether pulling is wanted. Grids outside a tab
  // have no such setting and count as false.
  const refreshControl = useRefresh(place.params.tab?.pullToRefresh === true);
  // Must match the margin and padding styles on the view below, or pages would not fit: a width of
  // 400 with 20 of margin and 10 of padding leaves 370.
  const area = {
    width: size.width - getMarginWidth(variant) - getPaddingWidth(variant),
    height: size.height - getMarginHeight(variant) - getInnerHeight(variant),
  };
  const [page] = pages;
  const content = () => {
    if (pages.length > 1) {
      // Several pages are drawn just when the variant has a bar for them.
      return pageBar ? <GridPager {...place} variant={variant} area={area} refreshControl={refreshControl} /> : null;
    }
    return page ? (
      <GridPage {...place} page={page} pagename={page.name ?? ''} area={area} refreshControl={refreshControl} />
    ) : null;
  };
  return <View style={[styles.fill, look, getMarginStyles(variant), getPaddingStyles(variant)]}>{content()}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
