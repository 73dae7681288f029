/*
 * Shows the favourite editions as tiles to swipe through and keeps the store in step with the one
 * at rest. Issues come from the favourites hook, tile sizes from the measured cell. A swipe ends
 * in `useRestingPage`, whose callback remembers the tile's name and dispatches the issue.
 * Configuration or loading errors, a missing connection and an empty list each have their own
 * display.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCurrentEdition } from '@/config/accessors/currentEdition';
import type { PublicationListConfig } from '@/config/formats/cells/publicationCell';
import { useShownEdition } from '@/download/shown/useShownEdition';
import { GridError } from '@/grid/components/GridError';
import type { GridCellProps } from '@/grid/gridParts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { NoConnection } from '@/ui/kit/NoConnection';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useActivityColor } from '@/ui/look/listingColors';
import { useReaction } from '@/ui/useReaction';
import { showFavourite } from './favourites/showFavourite';
import { useFavEditionList } from './favourites/useFavEditionList';
import { useRestingPage } from './favourites/useRestingPage';
import { checkFavourites } from './lists/checkListConfig';
import { MissingIssue } from './MissingIssue';
import { PublicationView } from './tile/PublicationView';

/** Of the list's width, so that the next tile peeps in. */
const TILE_SHARE = 0.8;
/**
 * Part of the scrolling step, so every offset has to count it along with the tile's width.
 */
const GAP = 10;

/** The favourites side by side. The one that the reader swipes to becomes the main edition. */
export function GridFavPublicationList({ config, gridname, params }: GridCellProps) {
  // Without a nested list configuration, the cell's own configuration is taken as one.
  const block: PublicationListConfig = config.publicationListConfig ?? (config as object);
  const dispatch = useAppDispatch();
  const activityColor = useActivityColor();
  // Only an explicit false counts as offline. While the state is unknown, the list goes on as if
  // connected.
  const isOffline = useNetInfo()?.isInternetReachable === false;
  const isFocused = useIsFocused();
  const loadingError = useAppSelector(({ paperData }) => paperData.loadingError);
  const current = useCurrentEdition();
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const { issues, areKnown } = useFavEditionList();
  const { size, measured } = useMeasuredSize();
  const list = useRef<ScrollView>(null);
  // Kept by name rather than by position, so that the page stays right when the favourites change
  // their order.
  const [restingName, setRestingName] = useState<string>();
  // An unknown name gives -1, which becomes the first page. That covers the start and a favourite
  // that was removed.
  const page = Math.max(
    issues.findIndex(({ name }) => name === restingName),
    0,
  );

  const isAlone = issues.length < 2;
  const gap = isAlone ? 0 : GAP;
  // A cell 400 wide gives tiles of 320 and steps of 330 with the gap. A single tile takes all 400.
  // Before measuring, the width is 0.
  const tileWidth = (size?.width ?? 0) * (isAlone ? 1 : TILE_SHARE);

  useShownEdition(current);
  useReaction('go back to the first tile', [isFocused], () => {
    // Runs on losing focus too, hence the check. The list may not be there yet either.
    if (isFocused) list.current?.scrollTo({ x: 0, animated: true });
  });
  useReaction('stay with the tile when the device is turned', [tileWidth], () => {
    // The old offset would fall between tiles after the width changes. Page 2 with tiles of 320
    // lies at 660.
    list.current?.scrollTo({ x: page * (tileWidth + gap), animated: false });
  });
  const onScroll = useRestingPage(tileWidth, (next) => {
    const issue = issues[next];
    // Resting on the same tile again must not dispatch anew, and a page beyond the last issue has
    // nothing to show.
    if (next === page || !issue) return;
    setRestingName(issue.name);
    dispatch(showFavourite(issue));
  });

  // The early returns start here, below all hooks. A fault in the configuration takes precedence
  // over a loading error.
  const problem = checkFavourites(block) ?? loadingError;
  if (problem) return <GridError message={problem} />;
  const isEmpty = issues.length === 0;
  // Issues that are already known stay visible without a connection.
  if (isEmpty && isOffline) return <NoConnection />;
  // This view has to be drawn even without a size, because measuring it is what provides one. The
  // tiles wait for that.
  return (
    <View {...measured} style={styles.cell}>
      {isEmpty ? <ActivityIndicator size="large" color={activityColor} style={styles.cell} /> : null}
      {isEmpty && (areKnown || !pubday) ? <MissingIssue /> : null}
      {size && !isEmpty ? (
        <ScrollView
          ref={list}
          horizontal
          pagingEnabled
          snapToInterval={tileWidth + gap}
          scrollEnabled={!isAlone}
          showsHorizontalScrollIndicator={false}
          overScrollMode="never"
          nestedScrollEnabled
          scrollEventThrottle={16}
          onScroll={onScroll}
        >
          {issues.map((issue) => (
            <View key={issue.name} style={{ width: tileWidth, height: size.height, marginLeft: gap }}>
              <PublicationView
                editionInfo={issue}
                defedition={issue}
                curPublDate={issue.publicationDay}
                config={block.element ?? {}}
                isHorizontal={block.scrolldirection === 'horizontal'}
                gridname={gridname}
                mainTitle={params.name}
                showImage
                showProgress
              />
            </View>
          ))}
        </ScrollView>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ cell: { flex: 1 } });
