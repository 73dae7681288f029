import { useLayoutEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { issueOf } from '@/foundation/issueOf';
import { applog } from '@/foundation/log/applog';
import { pageNumber } from '@/foundation/pageNumber';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import { ZarnPDF } from '@/platform/pageView';
import { MissingPages } from '../MissingPages';
import { getPageFile } from '../pages/pageFiles';
import { PageArticles } from './PageArticles';
import { calcPdfNativeScale, combineBoxes, getPageSize } from './pageGeometry';
import { useIsMissing } from './useIsMissing';
import { useLinkedBoxes } from './useLinkedBoxes';
import { usePageLook } from './usePageLook';
import { usePageTaps } from './usePageTaps';

const log = applog.extend('PDFNativeView');

type Size = { width: number; height: number };
type Props = {
  /** Those of them that are on the device, the left one first. */
  pages: readonly PageEntry[];
  edition: IssuedEdition;
  containerSize: Size;
  /** The room for the pages; higher than the container when these are shown in full width. */
  frame: Size;
  isFullWidth: boolean;
  isCurrent: boolean;
  previewMode: boolean;
  /** Told when the pages are on show. */
  onDrawn: () => void;
};

/** One page or two, as soon as a file of them is on the device. */
export function ShownPages({ pages: [left, right], ...props }: Props) {
  return left ? <LoadedPages {...props} left={left} right={right} /> : <MissingPages edition={props.edition} />;
}

/** Nothing can be opened on the sign that stands in for a missing page. */
const withoutBoxes = (page: PageEntry): PageEntry => ({ ...page, boxlist: [] });

type LoadedProps = Omit<Props, 'pages'> & { left: PageEntry; right: PageEntry | undefined };

function LoadedPages({ left, right, edition, frame, isCurrent, onDrawn, ...props }: LoadedProps) {
  const { containerSize, isFullWidth, previewMode } = props;
  const files = (right ? [left, right] : [left]).map((page) => getPageFile(edition, page));
  const { maximumZoom, native } = usePageLook();
  const start = useRef(0);
  const shown = files.join();
  const isLeftMissing = useIsMissing(left, edition);
  const isRightMissing = useIsMissing(right, edition);
  const plainBoxes = useMemo(
    () =>
      combineBoxes(isLeftMissing ? withoutBoxes(left) : left, right && isRightMissing ? withoutBoxes(right) : right),
    [left, right, isLeftMissing, isRightMissing],
  );
  const boxes = useLinkedBoxes(plainBoxes, issueOf(left, edition));
  const size = getPageSize(left, ...(right ? [right] : []));
  const rightSize = right && getPageSize(right, left);
  const maximumscale = calcPdfNativeScale(maximumZoom, containerSize);

  const leftCount = isLeftMissing ? 0 : (left.boxlist?.length ?? 0);
  const pageOf = (box: PageBox) =>
    right && boxes.indexOf(box) >= leftCount ? { page: right, pageStart: size.width } : { page: left, pageStart: 0 };
  usePageTaps({ isCurrent, previewMode, boxes, pageOf });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useLayoutEffect(() => {
    start.current = Date.now();
  }, [shown]);

  return (
    <View style={styles.frame}>
      <ZarnPDF
        {...native}
        style={frame}
        source={files}
        pagenr={pageNumber(left.page)}
        pagetype={left.pageType ?? right?.pageType}
        pdfwidth={size.width}
        pdfheight={size.height}
        rightsize={rightSize}
        sizerelation={left.sizeRelation ?? right?.sizeRelation}
        containerWidth={containerSize.width}
        containerHeight={isFullWidth ? frame.height : containerSize.height}
        boxes={boxes}
        maximumscale={maximumscale}
        doubletapzoomscale={isFullWidth ? maximumscale : maximumscale / 2}
        isfocused={isCurrent}
        onReady={({ onReady, reason }) => {
          if (onReady) log.debug(`page ${left.page} is ready: ${(Date.now() - start.current) / 1000} secs`);
          else log.warn(`page ${left.page} can't be shown: ${reason}`);
          onDrawn();
        }}
      />
      {isCurrent ? (
        <PageArticles
          pages={right ? [left, right] : [left]}
          boxes={boxes}
          pageSizes={rightSize ? [size, rightSize] : [size]}
          frame={frame}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { position: 'absolute', left: 0, top: 0 } });
