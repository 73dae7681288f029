/*
 * Runs the archive search inside a grid cell, from the submitted word to the list of hits. A
 * config that lacks a needed part is answered with an error before the searching component is
 * mounted. The submitted word, the period and the edition names go into useSearchResult, and the
 * state that comes back feeds the header, the list and the opening of a hit. A filter appears only
 * if the server can search by it, the config describes it and the cell's content names it.
 */
import { FlashList } from '@shopify/flash-list';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArticleItem } from '@/article/items/ArticleItem';
import { selectBackend, useServer } from '@/backends/backends';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { useConfig } from '@/config/accessors/configValue';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getColorFromConfig, getConfigBackgroundColor } from '@/config/look/colors';
import { getPaddingStyles, getPaddingWidth } from '@/config/look/insets';
import { GridError } from '@/grid/components/GridError';
import type { GridCellProps } from '@/grid/gridParts';
import { showAlert } from '@/platform/alert';
import { CalendarTimePeriod } from '@/publications/filters/CalendarTimePeriod';
import { EditionFilter } from '@/publications/filters/EditionFilter';
import { findDefaultPeriod } from '@/publications/filters/periods';
import { useSelectedEditions } from '@/publications/filters/useSelectedEditions';
import { useAppSelector } from '@/store/hooks';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useReaction } from '@/ui/useReaction';
import { SearchBar } from './bar/SearchBar';
import { SearchHeader } from './cell/SearchHeader';
import { SearchIndicator } from './cell/SearchIndicator';
import { useOpenHit } from './cell/useOpenHit';
import { useSearchResult } from './cell/useSearchResult';
import { SearchError } from './SearchError';

/** What the cell can't do without. */
function findFault({ searchBarConfig, articleItemConfig }: GridCellConfig): string | undefined {
  // Only the first missing part is reported, so a config without both names the search bar.
  if (!searchBarConfig) return 'GridSearch: missing searchBarConfig attribute';
  return articleItemConfig ? undefined : 'GridSearch: missing articleItemConfig attribute';
}

export function GridSearch(props: GridCellProps) {
  // The check sits outside SearchCell because that component calls hooks, which must not be
  // skipped by an early return. Past this point both configs are present.
  const fault = findFault(props.config);
  return fault ? <GridError message={fault} /> : <SearchCell {...props} />;
}

/** The names that the edition filter leaves over; all of them while nothing is selected. */
function useSearchedEditions(gridname: string, isFiltered: boolean): string[] {
  // Both hooks run whatever isFiltered says, since React needs the same hooks on each render. An
  // empty selection falls back to all editions, so clearing the filter widens the search instead
  // of leaving it without names.
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const selected = useSelectedEditions(gridname);
  return (isFiltered && selected?.length ? selected : editions).map(({ name }) => name);
}

/** The archive search in a cell, with the filters that its server knows. */
function SearchCell({ config, gridname, params }: GridCellProps) {
  const { calendarFilterConfig, editionFilterConfig, mostViewedConfig, articleItemConfig, content } = config;
  const { searchesPeriods, searchesEditions } = useServer();
  const hasMostViewed = useAppSelector((state) => selectBackend(state)?.loadMostViewed !== undefined);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { size, measured } = useMeasuredSize();
  const keepSearching = useConfig('search.query.keepSearching') === true;
  const definitions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  // The initializer runs on the first render only; a periodList that changes later does not
  // replace the period in use.
  const [period, setPeriod] = useState(() => findDefaultPeriod(calendarFilterConfig?.periodList));
  // The word is wrapped in an object so that each submission is a new value. With a bare string,
  // React would see no change when the same word is submitted twice.
  const [submitted, setSubmitted] = useState({ word: '' });
  const { word } = submitted;

  // The keys are the names by which the cell's content asks for a filter. One that the server or
  // the config doesn't support is null and drops out below.
  const filters: Record<string, ReactNode> = {
    calendarFilter:
      searchesPeriods && calendarFilterConfig ? (
        <CalendarTimePeriod config={calendarFilterConfig} selectedPeriod={period} setPeriod={setPeriod} />
      ) : null,
    editionFilter:
      searchesEditions && editionFilterConfig ? (
        <EditionFilter config={editionFilterConfig} gridname={gridname} />
      ) : null,
  };
  // The order in content is the order on screen. Checking for own keys keeps a name such as
  // 'toString' from finding something inherited, and a cell without content shows no filters.
  const shown = content?.filter((name) => Object.hasOwn(filters, name) && filters[name]) ?? [];
  // The edition selection counts only while its filter is on screen; otherwise readers would get
  // narrowed results with nothing visible to explain or undo it.
  const { state, isSearching, doNextSearch, offlineText, error } = useSearchResult({
    topListUrl: mostViewedConfig?.url,
    period,
    editions: useSearchedEditions(gridname, shown.includes('editionFilter')),
    submitted,
    isOneIssue: params.pages !== undefined,
  });
  const openHit = useOpenHit(state);
  // The text is the dependency, so the alert belongs to a change of it and not to each render. The
  // check inside covers the case that the text is gone again.
  useReaction('say that there is no network', [offlineText], () => {
    if (offlineText) void showAlert('Info', offlineText);
  });

  const articles = state?.articleList;
  const hasHits = Boolean(articles?.length);
  // One element serves two places that exclude each other: the header while there are no hits yet,
  // and the footer once hits are there and more are being fetched.
  const indicator = <SearchIndicator config={config.circleProgressConfig} />;
  // This is an element, not a component defined here. An inline component would be a new type on
  // each render, and the search bar would be mounted anew and lose what is being typed.
  const header = (
    <SearchHeader config={config} mostViewedTitle={hasMostViewed ? mostViewedConfig?.title : undefined} state={state}>
      <SearchBar
        config={config.searchBarConfig}
        searchElement={word}
        startSearch={(text) => setSubmitted({ word: text })}
        rightIconPressed={() => setSubmitted({ word: '' })}
      />
      {shown.length > 0 ? (
        <View style={styles.filters}>
          {shown.map((name) => (
            <View key={name} style={styles.filter}>
              {filters[name]}
            </View>
          ))}
        </View>
      ) : null}
      {isSearching && !hasHits ? indicator : null}
      {error ? <SearchError message={error} isAlone={false} /> : null}
    </SearchHeader>
  );

  const line = articleItemConfig?.separationLine;
  const padding = getPaddingStyles(articleItemConfig);
  // The line starts where the article's content does, taking the most specific left padding that
  // is set. In a cell 360 wide with a padding width of 20 it is 340 long.
  const drawLine = () => (
    <View
      style={{
        marginLeft: padding.paddingLeft ?? padding.paddingHorizontal ?? padding.padding,
        width: (size?.width ?? 0) - getPaddingWidth(articleItemConfig),
        height: line?.height ?? 1,
        backgroundColor: getColorFromConfig(customColors, line?.color, scheme, 'orange'),
      }}
    />
  );
  // The outer view is drawn at once because it is the one being measured; the list follows when
  // both sides exceed 2. Reaching the end loads more only if keepSearching is configured.
  return (
    <View
      {...measured}
      style={[
        styles.cell,
        getJustifyStyles(config),
        { backgroundColor: getConfigBackgroundColor(customColors, config, scheme) },
      ]}
    >
      {size && size.width > 2 && size.height > 2 ? (
        <FlashList
          data={articles}
          extraData={scheme}
          keyExtractor={(_, index) => String(index)}
          ListHeaderComponent={header}
          ListFooterComponent={isSearching && hasHits ? indicator : null}
          ItemSeparatorComponent={line ? drawLine : undefined}
          renderItem={({ item, index }) => (
            <ArticleItem
              article={item}
              config={articleItemConfig}
              configEdition={getConfigEdition(definitions, item.edition)}
              keywordlist={word ? [word] : undefined}
              onPressOpen={() => openHit(item)}
              index={index}
            />
          )}
          onEndReached={keepSearching ? doNextSearch : undefined}
          onEndReachedThreshold={0.8}
          keyboardShouldPersistTaps="handled"
          nestedScrollEnabled
          overScrollMode="never"
          style={styles.list}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1 },
  list: { flex: 1, width: '100%' },
  filters: { flexDirection: 'row', flexWrap: 'wrap' },
  filter: { flexShrink: 1 },
});
