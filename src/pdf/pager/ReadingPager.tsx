/*
 * Lays out an edition for reading: a strip of pages to swipe through, with the section bar, the
 * turn buttons and the interstitials around it. Positions in the page map, not page numbers, drive
 * it: swipes, keys, buttons, section bar and interstitials end in `settleAt`, `moveBy` or
 * `moveTo`, and the new index comes back down as props. Each change of the page on show goes to
 * the store as the current page, while the edition's own stored page is written when the reader
 * leaves by the header's back button.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { handleAccessDenied } from '@/account/handleAccessDenied';
import { useConfigEdition } from '@/config/accessors/configEdition';
import { useConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { pageNumber, storedPageNumber } from '@/foundation/pageNumber';
import type { InterstitialEntry } from '@/foundation/records/interstitial';
import type { PageEntry } from '@/foundation/records/page';
import { headerGoBack } from '@/navigation/headerGoBack';
import { openRoute } from '@/navigation/openRoute';
import type { AppNavigation } from '@/navigation/routes';
import { keptViews } from '@/platform/pageView';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setEditionPageno } from '@/store/slices/editionlist';
import { setCurrentPage } from '@/store/slices/pageReducer';
import type { AppThunk } from '@/store/types';
import { useTurnKeys } from '@/ui/kit/useTurnKeys';
import { useReaderHeader } from '../header/useReaderHeader';
import { PDFInterstitial } from '../interstitials/PDFInterstitial';
import { findAllowedEntries } from '../pages/allowedPages';
import { getPageMap, mainPageOf, type PageMapEntry, pagesOf } from '../pages/pageMap';
import type { ReadingEdition } from '../readingEdition';
import { PDFSectionList } from '../sections/PDFSectionList';
import { openShare } from '../sharing/openShare';
import { PageStrip } from './PageStrip';
import { PDFPageItem } from './PDFPageItem';
import { PDFScrollButtonNext, PDFScrollButtonPrev } from './PDFScrollButton';
import { useShowDoublePage, useSinglePageFullWidth } from './pageLayout';
import { getNeighborCount, isNeighbour } from './startPosition';
import { usePagePlace } from './usePagePlace';

const log = applog.extend('PDFViewPager');

/** The neighbours are drawn when the first page had this time for itself. */
const FIRST_PHASE = 500;
/**
 * Stands in when the preview options name no blur; a configured 0 stays 0.
 */
const BLUR = 50;

export type PagerProps = {
  /** Negative for an inlay page, 0 for none. */
  startPage: number;
  /**
   * Settles which page is meant where the number in `startPage` comes twice.
   */
  startPageId: PageEntry['id'] | undefined;
  interstitials: InterstitialEntry[] | undefined;
  /** Another time stamp makes an open reader jump to `startPage`. */
  date: number | undefined;
  mainHistory: unknown;
  /** The reader has no access, and sees the edition in part. */
  previewMode: boolean;
};

type Props = PagerProps & {
  reading: ReadingEdition;
  /** The room for the pages. */
  width: number;
  height: number;
  isLandscape: boolean;
  /** The room for the section bar above them. */
  sectionHeight: number;
};

/**
 * Dispatched rather than selected, so that it reads the store at the moment of the turn and not at
 * the last render. A position without a main page id counts as loaded and can't block the way; a
 * page that has no record in the store yet doesn't.
 */
const isLoaded =
  (entry: PageMapEntry | undefined): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const id = mainPageOf(entry)?.id;
    return !id || getState().contentData.pagelist[id]?.pdfLoaded === true;
  };

/** The pager once it knows its size. */
export function ReadingPager({ reading, width, height, isLandscape, sectionHeight, ...props }: Props) {
  const { startPage, startPageId, date, previewMode, interstitials, mainHistory } = props;
  const { editionInfo: edition, pages } = reading;
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const pdfView = useConfig('pdfView');
  const previewOptions = useConfig('previewOptions');
  const pageno = useAppSelector(({ editionlist }) => editionlist.data[edition.uuid]?.pageno);
  const askedPage = useAppSelector(({ editionlist }) => editionlist.data[edition.uuid]?.askedPage);
  const hasButtons = useAppSelector(({ settingsReducer }) => settingsReducer.showNextButton) !== false;
  const isFullWidth = useSinglePageFullWidth() && isLandscape;
  // Full width wins over double pages, and upright screens get neither.
  const isDouble = useShowDoublePage() && isLandscape && !isFullWidth;
  // Has to be the same object as long as pages and layout are the same: `usePagePlace` sets its
  // state during render whenever the map is another one, so a fresh map on each render would never
  // come to rest.
  const pageMap = getPageMap(pages, isDouble);
  const { index, travel, moveTo, moveBy, settleAt } = usePagePlace(pageMap, {
    pageno,
    askedPage,
    startPage,
    startPageId,
    date,
  });
  const neighborCount = useNeighborCount(pdfView?.scrollViewNeighborCount);
  // Runs parallel to the positions of `pageMap`. Without preview mode it is undefined, which the
  // checks for `=== false` below read as allowed.
  const allowed = previewMode ? findAllowedEntries(pageMap, previewOptions) : undefined;
  const page = mainPageOf(pageMap[index]);

  const editionTitle = useConfigEdition(edition.name)?.title;

  const currentPage = page ? storedPageNumber(page) : 0;
  // Depends on the id as well as the number, since two pages of one edition can have the same
  // number.
  useEffect(() => {
    dispatch(setCurrentPage(currentPage, page?.id));
  }, [dispatch, currentPage, page?.id]);

  const storePage = () => {
    if (!page) return;
    log.info(`stored pageNo ${currentPage}`);
    dispatch(setEditionPageno(edition.publicationDay, edition.name, edition.uuid, currentPage, page.id));
  };

  useReaderHeader({
    width,
    height,
    paper: edition.paper,
    onBack: () => {
      storePage();
      headerGoBack(navigation);
    },
    onButton: (action) => {
      if (action === 'share') {
        // A page that is shown blurred isn't shared; the button then does nothing.
        if (allowed?.[index] !== false) void dispatch(openShare(edition, page));
        return;
      }
      log.info(`GoTo: ${action}`);
      openRoute(navigation, action, { editionInfo: edition, pages, startPage, interstitials, main: true, mainHistory });
    },
  });

  // Goes round at both ends, and stays where it is while the target's main page isn't loaded.
  // Swipes and `moveTo` don't ask for that.
  const turn = (step: 1 | -1) => moveBy(step, (entry) => dispatch(isLoaded(entry)));
  useTurnKeys(isFocused, turn);
  const openPage = (wanted: PageEntry) => {
    // Looks for the very object, not its id, so `wanted` has to come from the `pages` that the map
    // was built from. With double pages, either page of a pair leads to their common position.
    const target = pageMap.findIndex((entry) => pagesOf(entry).includes(wanted));
    if (target >= 0) moveTo(target);
  };

  const onDenied = () => void dispatch(handleAccessDenied(navigation, undefined, undefined, editionTitle));

  // The strip may also draw positions further off than the neighbours, as they pass by; these get
  // `isNear` false. With 10 positions and a count of 1, positions 1 and 9 are near position 0.
  const renderEntry = (entry: PageMapEntry, position: number) => (
    <PDFPageItem
      entry={entry}
      edition={edition}
      width={width}
      height={height}
      isFullWidth={isFullWidth}
      isCurrent={position === index}
      isNear={isNeighbour(position, index, neighborCount, pageMap.length)}
      previewMode={previewMode}
      onDenied={onDenied}
      blur={allowed?.[position] === false ? (previewOptions?.blur ?? BLUR) : undefined}
    />
  );

  const buttonHeight = height + sectionHeight;
  // The strip takes its starting offset once, when it mounts, so its key holds whatever changes
  // the offsets: width, layout and number of positions. Interstitials turn without going round, as
  // there is no entry before the first position or after the last. A group hands them NaN, which
  // equals no page number.
  return (
    <>
      {sectionHeight > 0 && pdfView?.sectionList ? (
        <PDFSectionList
          conf={pdfView.sectionList}
          pages={pages}
          page={page}
          curIdx={isDouble ? 2 * index : index}
          setPosition={openPage}
        />
      ) : null}
      <View>
        <PageStrip
          key={`${width} ${isDouble} ${pageMap.length}`}
          pageMap={pageMap}
          width={width}
          height={height}
          index={index}
          isShown={isFocused}
          travel={travel}
          onSettle={settleAt}
          renderEntry={renderEntry}
        />
      </View>
      {hasButtons ? (
        <>
          <PDFScrollButtonPrev
            accessibilityLabel={pdfView?.accessibleLeft ?? 'Seite zurück'}
            viewHeight={buttonHeight}
            onPress={() => turn(-1)}
          />
          <PDFScrollButtonNext
            accessibilityLabel={pdfView?.accessibleRight ?? 'Seite vorwärts'}
            viewHeight={buttonHeight}
            onPress={() => turn(1)}
          />
        </>
      ) : null}
      {interstitials ? (
        <PDFInterstitial
          interstitials={interstitials}
          leftPage={pageMap[index]?.isGroup ? Number.NaN : pageNumber(page?.page)}
          containerSize={{ width, height }}
          edition={edition.name}
          pubday={edition.publicationDay}
          onTurn={(step) => pageMap[index + step] && moveTo(index + step)}
        />
      ) : null}
    </>
  );
}

/**
 * Zero at first, so that only the page on show is near; after that the configured count, limited
 * to what the kept views can serve. With 3 views, 'all' gives min(2, 1) = 1: the page itself and
 * one on each side, the same range in which `placeKey` hands out view keys.
 */
function useNeighborCount(configured: number | 'all' | undefined): number {
  const [isFirstPhase, setIsFirstPhase] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsFirstPhase(false), FIRST_PHASE);
    return () => clearTimeout(timer);
  }, []);
  return isFirstPhase ? 0 : Math.min(getNeighborCount(configured), Math.floor(keptViews / 2));
}
