/*
 * Lists hits that open their printed page. The row's width and height are worked out here and
 * handed to each ResultHugoItem, while ResultRows does the scrolling and asks for more. A press
 * goes to useOpenPageHit and a bookmark to useBookmarkHit, both of which check access first.
 */
import { useState } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import { calcCellItemHeight } from '@/foundation/cellItemHeight';
import type { FoundHit } from '@/foundation/records/search';
import { useAppSelector } from '@/store/hooks';
import { writeEditionPage } from './hugoRow';
import { ResultHugoItem } from './ResultHugoItem';
import { type ResultListProps, ResultRows } from './ResultRows';
import { useBookmarkHit } from './useArticleHits';
import { useOpenPageHit } from './useOpenPageHit';
import { useRowHeight } from './useRowHeight';

/** Hits that lead to their printed pages. */
export function ResultHugoList(props: ResultListProps & { result: readonly FoundHit[] }) {
  // `parentWidth` and `margin` are taken out for the width of the rows: 400 with a margin of 8
  // gives 384, while 1200 gives 1184 and is cut to a `maxWidth` of 1000.
  const { result, query, radius, parentWidth, margin, ...list } = props;
  const ui = useConfig('search.UI') ?? {};
  // Computed on the first render only, so a later change of `search.UI` doesn't alter it. A change
  // of the font scale still acts through useRowHeight.
  const [height] = useState(() => calcCellItemHeight(ui));
  const cellHeight = useRowHeight(height);
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition?.title);
  const open = useOpenPageHit();
  const bookmark = useBookmarkHit();
  return (
    <ResultRows
      {...list}
      hits={result}
      keyOf={({ article }, index) => `${article?.uuid}_${index}`}
      drawRow={(hit) => (
        <ResultHugoItem
          key={hit.article?.uuid}
          uuid={String(hit.article?.uuid)}
          title={hit.title}
          text={hit.text}
          publication={hit.publication}
          editionPage={writeEditionPage(ui.editionPage, edition, hit.pageNumber)}
          imageUrl={hit.imageUrl}
          radius={radius}
          cellHeight={cellHeight}
          width={Math.min(parentWidth - 2 * margin, list.maxWidth)}
          keywordlist={query.split(' ')}
          onPressOpen={() => void open(hit)}
          onPressBookmark={() => hit.article && bookmark(hit.article)}
        />
      )}
    />
  );
}
