import { useLayoutEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { applog } from '@/foundation/log/applog';
import { pageNumber } from '@/foundation/pageNumber';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import { ZarnPDF } from '@/platform/pageView';
import { useAppSelector } from '@/store/hooks';
import { MissingPages } from '../MissingPages';
import { getPageFile } from '../pages/pageFiles';
import { PageArticles } from './PageArticles';
import { calcPdfNativeScale, combineBoxes, getPageSize } from './pageGeometry';
import { useLinkedBoxes } from './useLinkedBoxes';
import { useMissingFiles } from './useMissingFiles';
import { usePageLook } from './usePageLook';
import { usePageTaps } from './usePageTaps';

const log = applog.extend('PDFNativeView');

type Size = { width: number; height: number };
type Props = {
  left: PageEntry;
  right?: PageEntry;
  edition: IssuedEdition;
  containerSize: Size;
  /** The room for the pages; higher than the container when these are shown in full width. */
  frame: Size;
  isFullWidth: boolean;
  isCurrent: boolean;
  previewMode: boolean;
  /** Told when the pages are on show, and when they aren't any more. */
  onDrawn: (isDrawn: boolean) => void;
};

const useIsLoaded = (page: PageEntry | undefined) =>
  useAppSelector(({ contentData }) => page !== undefined && contentData.pagelist[page.id]?.pdfLoaded === true);

/** One page or two, as soon as a file of them is on the device. */
export function ShownPages(props: Props) {
  const isLeftLoaded = useIsLoaded(props.left);
  const isRightLoaded = useIsLoaded(props.right);
  const [left, right] = [isLeftLoaded && props.left, isRightLoaded && props.right].filter((page) => !!page);
  if (!left) return <MissingPages edition={props.edition} />;
  const files = [left, right].flatMap((page) => (page ? [getPageFile(props.edition, page)] : []));
  return <LoadedPages {...props} files={files} left={left} right={right} />;
}

/** Nothing can be opened on the sign that stands in for a missing page. */
const withoutBoxes = (page: PageEntry): PageEntry => ({ ...page, boxlist: [] });

function LoadedPages({
  left,
  right,
  edition,
  files,
  frame,
  isCurrent,
  onDrawn,
  ...props
}: Props & { files: string[] }) {
  const { containerSize, isFullWidth, previewMode } = props;
  const { maximumZoom, native } = usePageLook();
  const start = useRef(0);
  const shown = files.join();
  const missing = useMissingFiles(edition, files);
  const isLeftMissing = missing.includes(getPageFile(edition, left));
  const isRightMissing = right !== undefined && missing.includes(getPageFile(edition, right));
  const plainBoxes = useMemo(
    () =>
      combineBoxes(isLeftMissing ? withoutBoxes(left) : left, right && isRightMissing ? withoutBoxes(right) : right),
    [left, right, isLeftMissing, isRightMissing],
  );
  const boxes = useLinkedBoxes(plainBoxes, edition);
  const size = getPageSize(left, ...(right ? [right] : []));
  const rightSize = right && getPageSize(right, left);
  const maximumscale = calcPdfNativeScale(maximumZoom, containerSize);

  const leftCount = isLeftMissing ? 0 : (left.boxlist?.length ?? 0);
  const pageOf = (box: PageBox) =>
    right && boxes.indexOf(box) >= leftCount ? { page: right, pageStart: size.width } : { page: left, pageStart: 0 };
  usePageTaps({ isCurrent, previewMode, boxes, pageOf });

  // Before the screen is drawn: a view that has got another page still holds the last one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useLayoutEffect(() => {
    start.current = Date.now();
    return () => onDrawn(false);
  }, [onDrawn, shown]);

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
          onDrawn(true);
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
