/*
 * Shows stored and published editions as tiles in rows, with the filters as the list's header. The
 * chosen period and option are state of this component and go into useFilteredEditionList; the
 * issues it returns are cut into rows, and toEntry joins each one with its configured definition
 * before ArchiveTile draws it. The edition filter gets only the grid's name, so its choice is not
 * held here. The list is drawn once the inner view has a size, because the width of a tile is
 * computed from it.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FilteredPublicationListConfig } from '@/config/formats/cells/filteredPublicationList';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles, getPaddingWidth } from '@/config/look/insets';
import { GridError } from '@/grid/components/GridError';
import type { GridCellProps } from '@/grid/gridParts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { NoConnection } from '@/ui/kit/NoConnection';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { ArchiveHeader } from './archive/ArchiveHeader';
import { ArchiveTile } from './archive/ArchiveTile';
import { cutIntoRows, toEntry } from './archive/archiveRows';
import { EmptyArchive } from './archive/EmptyArchive';
import type { PoolIssue } from './archive/editionPool';
import { LOADED, useFilteredEditionList } from './archive/useFilteredEditionList';
import { CalendarTimePeriod } from './filters/CalendarTimePeriod';
import { EditionFilter } from './filters/EditionFilter';
import { EditionOptionFilter } from './filters/EditionOptionFilter';
import { findDefaultPeriod } from './filters/periods';
import { checkFilteredList } from './lists/checkListConfig';
import { removeStoredEdition } from './removal/removeStoredEdition';

/** The archive: rows of editions, chosen by filters above them. */
export function GridFilteredPublicationList({ config, gridname, params }: GridCellProps) {
  // The keys may stand in a block of their own or directly in the cell; in the second case the
  // cell's config itself is read as the block.
  const block: FilteredPublicationListConfig = config.filteredPublicationListConfig ?? (config as object);
  // A missing editionCount means one edition per row, which also keeps the divisions by it below
  // defined.
  const { calendarFilterConfig, editionOptionFilterConfig, editionFilterConfig, editionCount = 1 } = block;
  // Without a block of its own the cell has drawn its frame already.
  const frame = config.filteredPublicationListConfig;
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Only a definite false counts as offline. While reachability is still unknown, the screen goes
  // on as if there were a network.
  const isOffline = useNetInfo()?.isInternetReachable === false;
  // An empty list counts as known here; only undefined means that there is none yet.
  const isListKnown = useAppSelector(({ paperData }) => paperData.editions.publicationList !== undefined);
  const definitions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const { size, measured } = useMeasuredSize();
  // The initializer runs on the first render only, so a later change of the configuration doesn't
  // overwrite what the reader has picked.
  const [period, setPeriod] = useState(() => findDefaultPeriod(calendarFilterConfig?.periodList));
  const [option, setOption] = useState(() => editionOptionFilterConfig?.optionList?.find((entry) => entry.default));
  const { issues, isLoading, hasFailed, refreshEditionList } = useFilteredEditionList(period, option?.value, gridname);

  // The early returns have to stay below all the hooks above, since React needs the same hooks in
  // the same order on each render.
  const problem = checkFilteredList(block);
  if (problem) return <GridError message={problem} />;
  // Being offline replaces the screen only while no list is known. With a list in the store the
  // archive stays usable.
  if (!isListKnown && isOffline) return <NoConnection />;

  // Issues that aren't known yet and an empty result both give no rows. EmptyArchive tells the two
  // apart through isKnown.
  const rows = issues ? cutIntoRows(issues, editionCount) : [];
  // The id of an issue's edition is looked up among the names of the definitions. Where none
  // matches, toEntry gets undefined and falls back to the id.
  const byName = new Map(definitions.map((definition) => [definition.name, definition]));
  // With a size of 390, a padding width of 30 and three editions per row, each tile is (390 - 30)
  // / 3 = 120 wide. Before the size is known the result is meaningless, but no tile is drawn then.
  const width = ((size?.width ?? 0) - getPaddingWidth(block)) / editionCount;
  const remove = async ({ pubday, edition }: PoolIssue) => {
    // The removal has to be finished before the refresh, or the list could be read again while the
    // edition is still stored.
    await dispatch(removeStoredEdition(pubday, edition.id));
    refreshEditionList();
  };
  const header = (
    <ArchiveHeader
      config={block}
      filters={{
        calendarFilter: (
          <CalendarTimePeriod config={calendarFilterConfig} selectedPeriod={period} setPeriod={setPeriod} />
        ),
        editionOptionFilter: (
          <EditionOptionFilter config={editionOptionFilterConfig} selectedOption={option} setOption={setOption} />
        ),
        editionFilter: <EditionFilter config={editionFilterConfig} gridname={gridname} />,
      }}
    />
  );
  // Decides two things: only with this option do the tiles get a delete action, and an empty list
  // can then be explained by nothing being stored.
  const isLoadedOnly = option?.value === LOADED;
  const nothing = (
    <EmptyArchive
      gridname={gridname}
      isLoadedOnly={isLoadedOnly}
      isKnown={issues !== undefined}
      isLoading={isLoading}
      hasFailed={hasFailed}
    />
  );
  // The measured view lies inside the framed one, so the margin of the frame is already left out
  // of the size that the tile width comes from.
  return (
    <View style={[styles.cell, getMarginStyles(frame), getBoxStyles(customColors, frame, scheme)]}>
      <View {...measured} style={styles.cell}>
        {size ? (
          <FlashList
            data={rows}
            keyExtractor={({ start }) => String(start)}
            ListHeaderComponent={header}
            ListEmptyComponent={nothing}
            overScrollMode="never"
            nestedScrollEnabled
            style={{ backgroundColor: getConfigBackgroundColor(customColors, block.list, scheme) }}
            contentContainerStyle={getPaddingStyles(block)}
            renderItem={({ item }) => (
              <View style={styles.row}>
                {item.issues.map((issue, place) => {
                  const { pubday, edition } = issue;
                  // An issue without a preview gets no tile, yet its place still counts: in a row
                  // that starts at 6, skipping the middle one of three leaves the indexes 6 and 8.
                  if (!edition.previewUuid) return null;
                  return (
                    <ArchiveTile
                      key={`${edition.uuid}/${pubday}`}
                      entry={toEntry(issue, byName.get(edition.id))}
                      itemIndex={item.start + place}
                      width={width}
                      config={block}
                      gridname={gridname}
                      mainTitle={params.name}
                      onDelete={isLoadedOnly ? () => void remove(issue) : undefined}
                    />
                  );
                })}
              </View>
            )}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1 },
  row: { flexDirection: 'row' },
});
