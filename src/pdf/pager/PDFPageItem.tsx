import { memo, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import type { IssuedEdition } from '@/foundation/records/edition';
import { pdfTestID } from '@/ui/kit/testIds';
import { getPageFile } from '../pages/pageFiles';
import { mainPageOf, type PageMapEntry, pagesOf } from '../pages/pageMap';
import { useLoadedPages } from '../pages/useLoadedPages';
import { PagePreviews } from '../pageViews/PagePreviews';
import { getPdfInsets } from '../pageViews/pageGeometry';
import { DeniedPage } from './DeniedPage';
import { describePages } from './describePages';
import { PDFPageScreen } from './PDFPageScreen';

type Props = {
  entry: PageMapEntry;
  edition: IssuedEdition;
  width: number;
  height: number;
  /** A single page takes the whole width, and is scrolled. */
  isFullWidth: boolean;
  isCurrent: boolean;
  /** The real pages are shown; else small pictures of them. */
  isNear: boolean;
  previewMode: boolean;
  /** Strength of the blur, for pages that the reader has no access to. */
  blur?: number;
  /** Such pages were tapped. */
  onDenied: () => void;
};

/** One position of the reader. */
export const PDFPageItem = memo(function PDFPageItem(props: Props) {
  const { entry, edition, width, height, isCurrent, isNear, previewMode, blur, onDenied } = props;
  const { top = 0, bottom = 0, left = 0, right = 0 } = getPdfInsets(useConfig('pdfView'));
  const isDenied = blur !== undefined;
  const page = mainPageOf(entry);
  const loaded = useLoadedPages(entry);
  const hasView = isNear && !isDenied;
  const shown = hasView ? loaded.map((one) => getPageFile(edition, one)).join() : '';
  /** The files that the view has drawn. One that has got another page still holds the last one. */
  const [drawn, setDrawn] = useState('');
  if (drawn && drawn !== shown) setDrawn('');
  const scroll = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page begins at its top
  useLayoutEffect(() => scroll.current?.scrollTo({ y: 0, animated: false }), [page?.id]);
  const isFullWidth = props.isFullWidth && Boolean(page?.sizeRelation);
  const contentHeight = isFullWidth ? width * (page?.sizeRelation ?? 0) : height;
  const frame = { width: width - left - right, height: contentHeight - top - bottom };
  const content = (
    <View style={frame}>
      {hasView ? (
        <PDFPageScreen
          entry={entry}
          edition={edition}
          containerSize={{ width, height }}
          frame={frame}
          isFullWidth={isFullWidth}
          isCurrent={isCurrent}
          previewMode={previewMode}
          pages={loaded}
          onDrawn={() => setDrawn(shown)}
        />
      ) : null}
      {drawn ? null : <PagePreviews pages={pagesOf(entry)} edition={edition} frame={frame} blur={blur} />}
      {isCurrent ? (
        <View
          accessible
          accessibilityRole="header"
          accessibilityLabel={describePages(pagesOf(entry))}
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {isDenied ? (
        <DeniedPage height={height - top - bottom} edition={edition.name} isCurrent={isCurrent} onOpen={onDenied} />
      ) : null}
    </View>
  );
  return (
    <View
      style={{
        width,
        height,
        paddingTop: top,
        paddingBottom: bottom,
        paddingLeft: left,
        paddingRight: right,
        overflow: 'hidden',
      }}
      {...pdfTestID(
        `page_${pagesOf(entry)
          .map((shown) => shown.page)
          .join('-')}`,
      )}
    >
      {isFullWidth ? <ScrollView ref={scroll}>{content}</ScrollView> : content}
    </View>
  );
});
