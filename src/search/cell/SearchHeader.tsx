/*
 * Puts together the part above the hits: an optional title, then the children, then one line of
 * text. That line either counts the hits or names the most viewed articles, depending on whether
 * the search state has a startItem. It needs searchResultCountConfig for its look in both cases,
 * and nothing is shown before there is a list of articles.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import type { SearchState } from '@/foundation/records/search';
import { HeaderView } from '@/ui/kit/HeaderView';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { CountLine, writeCount } from '../CountLine';

type Props = {
  config: GridCellConfig;
  /** Title of the most viewed articles. */
  mostViewedTitle: string | undefined;
  state: SearchState | undefined;
  /** The search bar, the filters and what the search is doing. */
  children: ReactNode;
};

/** What stands above the hits of a search cell, and scrolls away with them. */
export function SearchHeader({ config, mostViewedTitle, state, children }: Props) {
  const { list, containerTitle, searchResultCountConfig: count } = config;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { articleList, startItem, totalCount } = state ?? {};
  // A total that is missing or 0 gives way to the number of articles at hand: 20 articles with a
  // total of 0 are counted as 20.
  const found = count && articleList ? writeCount(count, totalCount || articleList.length) : undefined;
  // A state without a startItem is taken for the most viewed list, which gets its title instead of
  // a count.
  const text = startItem === undefined ? mostViewedTitle : found;
  return (
    <View
      style={[
        getMarginStyles(list),
        getPaddingStyles(list),
        { backgroundColor: getConfigBackgroundColor(customColors, list, scheme) },
      ]}
    >
      {containerTitle ? <HeaderView titleConfig={containerTitle} /> : null}
      {children}
      {count && articleList && text ? <CountLine config={count} text={text} /> : null}
    </View>
  );
}
