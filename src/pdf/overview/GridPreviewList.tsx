/*
 * Lists the pages of an edition in rows of facing pages and opens the reader at the page that is
 * tapped. The pages become rows, the measured width of the outer view gives the width of a page,
 * and only when both are there is the list drawn. Shortly afterwards it scrolls to the row of the
 * page held in the store. In preview mode, pages outside the allowed set are blurred.
 */
import { useNavigation } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useEditionPreviewMode } from '@/account/previewMode';
import { useConfigEdition } from '@/config/accessors/configEdition';
import { useConfig } from '@/config/accessors/configValue';
import { useCurrentEdition } from '@/config/accessors/currentEdition';
import type { PreviewListConfig } from '@/config/formats/cells/previewList';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles, getPaddingWidth } from '@/config/look/insets';
import type { PageEntry } from '@/foundation/records/page';
import type { GridCellProps } from '@/grid/gridParts';
import { openRoute } from '@/navigation/openRoute';
import type { AppNavigation, PDFViewParams } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { HeaderView } from '@/ui/kit/HeaderView';
import { pdfTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { findAllowedPages } from '../pages/allowedPages';
import { jumpTarget } from '../pages/jumpTarget';
import { type PageMapEntry, pagesOf } from '../pages/pageMap';
import { usePages } from '../pages/usePages';
import { buildOverviewRows, findRow, pageWidth, rowKey } from './overviewRows';
import { PagePreview } from './PagePreview';

const BLUR = 50;
/** The rows need this long to find their places. */
const SETTLING = 80;

/** All pages of an edition, two by two as in the printed paper. Opens at the page that the reader shows. */
export function GridPreviewList({ config, params }: GridCellProps) {
  // The settings may lie under `previewlistConfig` or directly in the cell's configuration.
  const block: PreviewListConfig = config.previewlistConfig ?? (config as object);
  const current = useCurrentEdition();
  const edition = params.editionInfo ?? current;
  const [pages] = usePages(edition);
  const definition = useConfigEdition(edition?.name);
  const isPreview = useEditionPreviewMode(edition);
  const previewOptions = useConfig('previewOptions');
  const currentPage = useAppSelector(({ pageReducer }) => pageReducer);
  const navigation = useNavigation<AppNavigation>();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { bottom } = useSafeAreaInsets();
  const { size, measured } = useMeasuredSize();
  const list = useRef<FlashListRef<PageMapEntry>>(null);

  // Leaving out `showInterstitials` counts as true; only an explicit false drops the inlay pages
  // from the rows.
  const rows = pages ? buildOverviewRows(pages, block.showInterstitials !== false) : [];
  // Stays undefined outside preview mode. The blur below therefore asks for `=== false`: a plain
  // negation would blur all pages when there is no set.
  const allowed = pages && isPreview ? findAllowedPages(pages, previewOptions) : undefined;
  const row = findRow(rows, currentPage);
  // Turns true once the size is known and there are rows. The effect that scrolls waits for this
  // change.
  const isFilled = size !== undefined && rows.length > 0;

  // Lets the timer below read the newest row without the scrolling effect depending on it. The
  // effect that renews it stands before the one that scrolls and so runs first.
  const startRow = useRef(row);
  useEffect(() => {
    startRow.current = row;
  });
  // Depends on `isFilled` alone, so the list scrolls when it is first filled and not again
  // whenever the current page changes. With `row` among the dependencies, the list would move away
  // under the user's finger.
  useEffect(() => {
    if (!isFilled) return;
    // A `viewPosition` of 0 is the top and 1 the bottom, so 0.4 puts the row a little above the
    // middle. The list may not be mounted, hence the optional call.
    const timer = setTimeout(() => {
      void list.current?.scrollToIndex({ index: startRow.current, viewPosition: 0.4, animated: true });
    }, SETTLING);
    // Drops the pending scroll when the overview goes away within the delay.
    return () => clearTimeout(timer);
  }, [isFilled]);

  const jumpToPage = (page: PageEntry) => {
    if (!edition) return;
    // `jumpTarget` says which page to show and is spread over the edition's fields, so it wins
    // where they share a key. The time sets the parameters of one jump apart from those of an
    // earlier jump to the same page.
    const route: PDFViewParams = {
      pubday: edition.publicationDay,
      paper: edition.paper,
      editionId: edition.uuid,
      pageInfo: edition,
      configEdition: definition,
      ...jumpTarget(page),
      date: Date.now(),
    };
    openRoute(navigation, 'PDFViewScreen', route);
  };

  // Answers undefined for an element without a background of its own, so that what lies beneath
  // shows through instead of a default colour.
  const colorOf = (element: { backgroundColor?: unknown } | undefined) =>
    element?.backgroundColor ? getConfigBackgroundColor(customColors, element, scheme) : undefined;
  // Before the first measurement the width counts as 0, so the room is at most 0 unless a padding
  // is negative, and the check on `width` below keeps the list from being drawn. Without paddings
  // or a maximum, a width of 401 gives pages 200 wide.
  const room = (size?.width ?? 0) - getPaddingWidth(block) - getPaddingWidth(block.list);
  const width = pageWidth(room, block.maxPageWidth);
  // Built once per render and shared by all rows. Later entries win, so paddings and margins from
  // the configuration can add to the plain row but the background comes last.
  const rowStyle = [
    styles.row,
    getJustifyStyles(block.list?.row),
    getMarginStyles(block.list?.row),
    getPaddingStyles(block.list?.row),
    { backgroundColor: colorOf(block.list?.row) },
  ];

  // The outer view is rendered in any case, because it is the one that gets measured; putting
  // `measured` inside the condition would leave the size unknown for good. Its bottom padding
  // comes after the configured ones, so the safe area's inset replaces theirs. A page without
  // `sizeRelation` borrows that of the first page, and a configured blur of 0 is kept.
  return (
    <View
      {...measured}
      style={[styles.cell, { backgroundColor: colorOf(block) }, getPaddingStyles(block), { paddingBottom: bottom }]}
      {...pdfTestID('overview')}
    >
      {isFilled && edition && width > 0 ? (
        <>
          {block.title?.text ? <HeaderView titleConfig={block.title} /> : null}
          <FlashList
            ref={list}
            data={rows}
            keyExtractor={rowKey}
            renderItem={({ item }) => (
              <View style={rowStyle}>
                {pagesOf(item).map((page) => (
                  <PagePreview
                    key={page.id}
                    page={page}
                    edition={edition}
                    width={width}
                    shape={page.sizeRelation || pages?.[0]?.sizeRelation || 0}
                    config={block.page}
                    blur={allowed?.has(page) === false ? (previewOptions?.blur ?? BLUR) : undefined}
                    isCurrent={page.id === currentPage.curPageId}
                    jumpToPage={jumpToPage}
                  />
                ))}
              </View>
            )}
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ cell: { flex: 1 }, row: { flexDirection: 'row' } });
