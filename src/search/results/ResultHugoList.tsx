import { useState } from 'react';
import { useConfig } from '@/config/accessors/configValue';
import { calcCellItemHeight } from '@/foundation/cellItemHeight';
import { useAppSelector } from '@/store/hooks';
import { type HugoHit, hugoSearch } from '../requests/hugoSearch';
import { writeEditionPage } from './hugoRow';
import { ResultHugoItem } from './ResultHugoItem';
import { type ResultListProps, ResultRows } from './ResultRows';
import { useBookmarkHit } from './useArticleHits';
import { useOpenPageHit } from './useOpenPageHit';
import { useRowHeight } from './useRowHeight';

/** Hits of the Hugo server, which lead to their printed pages. */
export function ResultHugoList(props: ResultListProps & { result: readonly HugoHit[] }) {
  const { result, query, radius, parentWidth, margin, ...list } = props;
  const ui = useConfig('search.UI') ?? {};
  const [height] = useState(() => calcCellItemHeight(ui));
  const cellHeight = useRowHeight(height);
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition?.title);
  const open = useOpenPageHit();
  const bookmark = useBookmarkHit();
  const saveHit = (hit: HugoHit) => {
    const article = hugoSearch.toArticle(hit, undefined);
    if (article) bookmark(article);
  };
  return (
    <ResultRows
      {...list}
      hits={result}
      keyOf={({ articleId }, index) => `${articleId}_${index}`}
      drawRow={(hit) => (
        <ResultHugoItem
          key={hit.articleId}
          uuid={String(hit.articleId)}
          title={hit.title}
          text={hit.body}
          publication={hit.publicationDate}
          editionPage={writeEditionPage(ui.editionPage, edition, hit.pageNumber)}
          imageUrl={hit.thumbnailUrl}
          radius={radius}
          cellHeight={cellHeight}
          width={Math.min(parentWidth - 2 * margin, list.maxWidth)}
          keywordlist={query.split(' ')}
          onPressOpen={() => void open(hit)}
          onPressBookmark={() => saveHit(hit)}
        />
      )}
    />
  );
}
